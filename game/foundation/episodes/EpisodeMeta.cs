/// <summary>One chapter of the game. All scenes share this object, so any change at run time lasts until the game is closed.</summary>
public class EpisodeMeta : Asset
{
    public int epNum;
    public string epName = "",
        epTrailerUrl = "";

    /// <summary>True if the chapter is downloaded when it is first played.</summary>
    public bool isDLC;

    /// <summary>True if the player can unlock the chapter by watching rewarded ads.</summary>
    public bool canUnlockByRads;

    public int radNumToUnlock = 3;

    /// <summary>True if the remote configuration sets the cost of the chapter's levels.</summary>
    public bool ShouldMetaSetFromGARemoteConfig;

    /// <summary>The levels in the order in which they are played.</summary>
    public List<LevelsList> epLevels = [];
}

/// <summary>One level of a chapter.</summary>
public class LevelsList
{
    /// <summary>The level's name, which is also used in analytics events.</summary>
    public string name = "";

    public string objective = "";

    /// <summary>True if the level's template comes with the downloaded chapter.</summary>
    public bool isFromDLC;

    /// <summary>True if the level is unlocked separately by rewarded ads. Winning it doesn't unlock the next level.</summary>
    public bool isSpecialLevel;

    public int unlockByStarsCount = 12,
        unlockByRadsCount = 10,
        unlockBySpecialRadsCount = 1;

    /// <summary>The level's templates, one of which is picked at random each time. In a tutorial level, the first one
    /// is a guided version, which is played until the player has completed it.</summary>
    public List<string> levelNames = [];

    public bool isTutorialLevel;

    /// <summary>The chapter that is unlocked by winning this level, or 0 for none.</summary>
    public int opensChapter;
}
