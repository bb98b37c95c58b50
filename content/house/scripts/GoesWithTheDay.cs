namespace Content.HouseParts;

/// <summary>
/// The tall clock in the hall is always right. A quarter of an hour of her day passes in a minute of play.
/// The clock strikes the quarters, and outdoors the cool light of morning grows warmer.
/// </summary>
sealed class GoesWithTheDay : Component
{
    const float FirstHour = 9,
        SecondsInAnHour = 240;

    /// The clock goes ting at each quarter, and plays its whole tune on the hour.
    const int Ting = 0,
        Tune = 1;

    [Required]
    public SceneObject HourHand = null!,
        MinuteHand = null!;

    [Required]
    public PropSoundEffects Strikes = null!;

    [Required]
    public DayNightCycle Day = null!;

    public mColorValues Light = new();

    [Required]
    public Sky Sky = null!;

    float played;
    int quarters;

    protected override void OnStart() => ChangeLight();

    protected override void OnFrame()
    {
        played += Time.Delta;
        var hour = FirstHour + played / SecondsInAnHour;
        HourHand.LocalAngles = new(0, 0, hour * 30);
        MinuteHand.LocalAngles = new(0, 0, hour % 1 * 360);

        if ((int)(played / SecondsInAnHour * 4) == quarters)
            return;
        quarters++;
        Strikes.PlaySoundEffect(quarters % 4 == 0 ? Tune : Ting);
        ChangeLight();
    }

    /// Called only now and then, because it makes each room recompute its light.
    void ChangeLight()
    {
        Day.setTime(FirstHour + quarters / 4f);
        var light = DayNightCycle.ColorAt(Light, Day.Timeline);
        Sky.Daylight = new(light.R, light.G, light.B);
    }
}
