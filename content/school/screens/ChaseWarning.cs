namespace Content.School;

/// <summary>Tells the player to run while she is after him, and shows how long her breath will last.</summary>
sealed class ChaseWarning : Component
{
    [Required]
    public SceneObject Sign = null!;

    [Required]
    public Image Breath = null!;

    public static void Add(SceneObject hud)
    {
        var sign = hud.Strip("Run", 90, -440, 680, 130).Keeps(0, -1).With(new Pops()).Hidden();
        sign.Show("She", Screens.HudStickers.Bun, -255, 6, 130, 130);
        sign.Text("Run till she is out of breath!", 36, 60, 24, 520, 56);
        hud.Add(new ChaseWarning { Sign = sign, Breath = sign.Bar("Her breath", 60, -30, 460, 36, Tone.Tomato) });
    }

    protected override void OnFrame()
    {
        var she = badStundent.InSchool.Teacher;
        Sign.Active = she.IsRunning && she.IsAfterHim;
        Breath.FillAmount = she.Breath;
    }
}
