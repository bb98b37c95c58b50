namespace Content.Bonkfest;

/// <summary>Keeps a page's buttons dead for a moment,
/// so that a player who is still hammering when the round ends doesn't click the page away.</summary>
sealed class WaitsForTheHand : Component
{
    protected override void OnEnabled() => Run(Hold());

    IEnumerator<Wait> Hold()
    {
        var buttons = Object.AllInChildren<Button>();
        buttons.ForEach(button => button.IsUsable = false);
        yield return Wait.RealSeconds(0.7f);
        buttons.ForEach(button => button.IsUsable = true);
    }
}
