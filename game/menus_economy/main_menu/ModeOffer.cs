/// <summary>The buttons that lead into a mode from a panel that advertises it. They cost the same as the mode's own tile.</summary>
public class ModeOffer : Component
{
    public SceneNames mode;

    /// <summary>The three buttons, of which one is shown.</summary>
    [Required]
    public SceneObject forFree = null!,
        forCoins = null!,
        forAd = null!;

    protected override void OnEnabled() => OnFrame();

    /// Checked all the time, because an ad may arrive, or turn out not to, while the player reads the page.
    protected override void OnFrame()
    {
        forFree.Active = WaysIn.IsFree(mode);
        forCoins.Active = !forFree.Active && WaysIn.TakesCoins;
        forAd.Active = !forFree.Active && !forCoins.Active;
    }
}
