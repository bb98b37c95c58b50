namespace Whiskrun;

/// <summary>The state of the cat game while it runs.</summary>
public static partial class ConstantCat
{
    public static bool FirstTimeAdShow = true;

    /// <summary>Costumes cost coins in place of a rewarded ad.</summary>
    public static bool CostumeBuy;
}
