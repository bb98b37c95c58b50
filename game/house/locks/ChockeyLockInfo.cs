/// <summary>A closet that a level locks.</summary>
public class ChockeyLockInfo
{
    /// <summary>The closet's place in the house's list.</summary>
    public int chockeyIndex;

    public doorKeyColor chockeykeyColor;
}
