/// <summary>One chapter of the game. All scenes share this object, so what changes at run time lasts until the game ends.</summary>
public class EpisodeMeta : Asset
{
    public int epNum;
    public string epName = "",
        epTrailerUrl = "";

    /// <summary>The chapter is downloaded when it is first played.</summary>
    public bool isDLC;

    /// <summary>The player can open the chapter by watching rewarded ads.</summary>
    public bool canUnlockByRads;

    public int radNumToUnlock = 3;

    /// <summary>The remote configuration sets what the chapter's levels cost.</summary>
    public bool ShouldMetaSetFromGARemoteConfig;

    /// <summary>The levels in play order.</summary>
    public List<LevelsList> epLevels = [];
}

/// <summary>One level of a chapter.</summary>
public class LevelsList
{
    /// <summary>The level's name, which is also used in analytics events.</summary>
    public string name = "";

    public string objective = "";

    /// <summary>The template comes with the downloaded chapter.</summary>
    public bool isFromDLC;

    /// <summary>Unlocked on its own by rewarded ads; winning it unlocks no further level.</summary>
    public bool isSpecialLevel;

    public int unlockByStarsCount = 12,
        unlockByRadsCount = 10,
        unlockBySpecialRadsCount = 1;

    /// <summary>Names of the level's templates; each play picks one at random. A tutorial level begins with the guided one.</summary>
    public List<string> levelNames = [];

    public bool isTutorialLevel;

    /// <summary>The chapter that opens when this level is won; 0 if there is none.</summary>
    public int opensChapter;
}
