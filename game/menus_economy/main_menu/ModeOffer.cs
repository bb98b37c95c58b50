/// <summary>The buttons that lead into a mode from a panel that advertises it. They cost the same as the mode's own tile.</summary>
public class ModeOffer : Component
{
    public SceneNames mode;

    /// <summary>The three buttons, of which one is shown.</summary>
    [Required]
    public SceneObject forFree = null!,
        forCoins = null!,
        forAd = null!;

    protected override void OnEnabled()
    {
        forFree.Active = WaysIn.IsFree(mode);
        forCoins.Active = !forFree.Active && WaysIn.IsWellOff;
        forAd.Active = !forFree.Active && !forCoins.Active;
    }
}
