/// <summary>Opens a page outside the game.</summary>
public static class OutsidePages
{
    /// <summary>Opens the page. When he comes back from the browser, he sees no ad.</summary>
    public static void Open(string name) => Constant.isAppOpenAd_NoDisplay |= Links.Open(name);
}
