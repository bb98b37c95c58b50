/// <summary>The way into a mode on a panel that advertises it. It costs the same as on the mode's tile in the menu.</summary>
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
