/// <summary>How the player got into a side mode. The member's name is passed to the mode through <see cref="Constant"/>.</summary>
public enum TeaserModeEntryMethod
{
    None,
    FreeTeaserMode,
    EnterTeaserModeByRad,
    EnterTeaserModeByCoins,
}

public enum RaveZedAveModeEntryMethod
{
    None,
    FreeRaveZedAveMode,
    EnterRaveZedAveModeByRad,
    EnterRaveZedAveModeByCoins,
    EnterRaveZedAveModeTutorial,
}

public enum WhiskrunModeEntryMethod
{
    None,
    FreeWhiskrunMode,
    EnterWhiskrunModeByRad,
    EnterWhiskrunModeByCoins,
}

public enum DivAdizediModeEntryMethod
{
    None,
    FreeDivAdizediMode,
    EnterDivAdizediModeByRad,
    EnterDivAdizediModeByCoins,
}

/// <summary>What it currently takes to get into a side mode.</summary>
public enum EntryPrice
{
    /// <summary>Nobody gets in until the price is known; otherwise a player could be charged a price that no tag had shown.</summary>
    Unknown,
    Locked,
    Free,

    /// <summary>Free this time only.</summary>
    FreeOnce,
    Pass,
    Ad,
    Coins,
}

/// <summary>A side mode's tile in the menu; a tag on it says what it costs to get in.</summary>
public class ModeButton : Component
{
    /// <summary>The tags, by price from <see cref="EntryPrice.Locked"/> on.</summary>
    public SceneObject?[] tags = [];

    /// <summary>The hand that points newcomers to the mode.</summary>
    [Required]
    public SceneObject hand = null!;

    public EntryPrice Price { get; private set; }

    /// <returns>True if the price has changed.</returns>
    public bool Show(EntryPrice price)
    {
        if (price == Price)
            return false;
        Price = price;
        Get<Button>()!.IsUsable = price != EntryPrice.Unknown;
        for (var i = 0; i < tags.Length; i++)
            tags[i].Switch(i == price - EntryPrice.Locked);
        return true;
    }
}
