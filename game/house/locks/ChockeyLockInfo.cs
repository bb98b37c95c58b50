/// <summary>A closet that a level locks.</summary>
public class ChockeyLockInfo
{
    /// <summary>The closet's index in the house's list of closets.</summary>
    public int chockeyIndex;

    public doorKeyColor chockeykeyColor;
}
