namespace Content.Widgets;

/// <summary>Floats up and down a little. It moves and never grows, so that it stays sharp.</summary>
sealed class Bobs : Component
{
    public float By = 5,
        Seconds = 2.6f;

    float lifted;

    protected override void OnFrame()
    {
        var lift = By * MathF.Sin(Time.RealNow * MathF.Tau / Seconds);
        Get<Rect>()!.AnchoredPosition += new Vector2(0, lift - lifted);
        lifted = lift;
    }
}
