/// <summary>What gifts and the wheel give. Don't rename the members, because items and props are found by these names.</summary>
// csharpier-ignore
public enum RewardItemNames
{
    Coin, Stungun, Egg, Cake, BurgerBomb, ElectricShock, Cockroaches, IceBucket, Rat, RevolvingChair, Dance, GiftBoxWithPunch, HoneyBeeHive,
    FacePaint, SlingShot, Star, BEAR_TRAP, UnlimitedEnergyForSpecificTime, FreeHints, FreeTeaserModeEntryForSpecificTime, ENERGY_DRINK,
    DoubleStar, FreeSpin, SCREWDRIVER, FreeChapter, GLUE, HAMMER,
}

public class RewardItem
{
    public RewardItemNames name;
    public int rewardQuantity;
    public Picture? rewardThumbnail;
    public bool shouldDisplayQuantity = true;

    /// <summary>The name to show; if empty, the name of the enum member is shown.</summary>
    public string RewardName = "";

    public bool RequiresetNative;
}

/// <summary>Rewards that are given together.</summary>
public class RewardItemGroup
{
    public List<RewardItem> rewardItemsList = [];

    /// <summary>If true, the daily gifts show these rewards in the mystery box.</summary>
    public bool displayInSeperatePanel;
}

/// <summary>The alternative gifts for one day of the calendar. They are given in turn.</summary>
public class RewardItemsIteration
{
    public List<RewardItemGroup> optionsRewardItemGroup = [];
    public int currentIterationIndex;
}
