namespace Content.Bonkfest;

/// <summary>A hand that is still hammering when the round ends must not press the page away unseen.</summary>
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
