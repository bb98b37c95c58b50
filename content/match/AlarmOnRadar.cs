namespace Content.Match;

/// <summary>Makes a trap flash on the neighbour's radar while the thief is stuck in it.</summary>
sealed class AlarmOnRadar : Component
{
    [Required]
    public BlinkInRadar Alarm = null!;

    [Required]
    public SceneObject Blip = null!;

    /// The radar looks for its blips only now and then, so this one stays active and flashes by moving out of range.
    protected override void OnFrame() =>
        Blip.LocalPosition = Alarm.Enabled && Time.Now / Alarm.speed % 2 < 1.4f ? default : new(5000, 0, 0);
}
