/// <summary>Opens a page outside the game.</summary>
public static class OutsidePages
{
    public static void Open(string name)
    {
        // Coming back from the browser is no reason for an ad.
        Constant.isAppOpenAd_NoDisplay = true;
        Links.Open(name);
    }
}
