/// <summary>Opens a page outside the game.</summary>
public static class OutsidePages
{
    /// <summary>Coming back from the browser is no reason for an ad.</summary>
    public static void Open(string name) => Constant.isAppOpenAd_NoDisplay |= Links.Open(name);
}
