/// <summary>A closet that a level locks.</summary>
public class ChockeyLockInfo
{
    /// <summary>The closet's number in the house's list of closets.</summary>
    public int chockeyIndex;

    public doorKeyColor chockeykeyColor;
}
