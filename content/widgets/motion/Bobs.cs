namespace Content.Widgets;

/// <summary>Moves up and down, or flaps, for as long as it is shown, even while the game is paused.</summary>
sealed class Bobs : Component
{
    public float By = 12,
        Flaps,
        TimesASecond = 0.8f;

    Vector2 home;

    protected override void OnWake() => home = Get<Rect>()!.AnchoredPosition;

    protected override void OnFrame()
    {
        var wave = MathF.Sin(Time.RealNow * TimesASecond * MathF.Tau);
        Get<Rect>()!.AnchoredPosition = home + new Vector2(0, wave * By);
        if (Flaps > 0)
            Object.LocalScale = new(1, 1 + wave * Flaps, 1);
    }
}
