/// <summary>Opens a page outside the game.</summary>
public static class OutsidePages
{
    /// <summary>Opens the page, and makes sure that no ad is shown when the player comes back from the browser.</summary>
    public static void Open(string name) => Constant.isAppOpenAd_NoDisplay |= Links.Open(name);
}
