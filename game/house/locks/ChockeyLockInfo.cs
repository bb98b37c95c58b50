/// <summary>A closet that a level locks.</summary>
public class ChockeyLockInfo
{
    /// <summary>The closet's index in the list of the house.</summary>
    public int chockeyIndex;

    public doorKeyColor chockeykeyColor;
}
