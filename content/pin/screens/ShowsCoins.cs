namespace PullTheString;

/// <summary>Keeps a counter up to date with the coins of the pin game.</summary>
sealed class ShowsCoins : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (shown != PreferenceHandler.coins)
            Get<Label>()!.Text = (shown = PreferenceHandler.coins).ToString();
    }
}
