/// <summary>One chapter of the game. Shared by all; what changes at run time lasts until the game ends.</summary>
public class EpisodeMeta : Asset
{
    public int epNum;
    public string epName = "",
        epTrailerUrl = "";

    /// <summary>The chapter is downloaded when it is first played.</summary>
    public bool isDLC;

    /// <summary>Opens for rewarded ads.</summary>
    public bool canUnlockByRads;

    public int radNumToUnlock = 3;

    /// <summary>What its levels cost comes from the remote configuration.</summary>
    public bool ShouldMetaSetFromGARemoteConfig;

    /// <summary>The levels in play order.</summary>
    public List<LevelsList> epLevels = [];
}

/// <summary>One level of a chapter.</summary>
public class LevelsList
{
    /// <summary>Also names the level in events.</summary>
    public string name = "";

    public string objective = "";

    /// <summary>The template comes with the downloaded chapter.</summary>
    public bool isFromDLC;

    /// <summary>Unlocked on its own by rewarded ads; winning it unlocks no further level.</summary>
    public bool isSpecialLevel;

    public int unlockByStarsCount = 12,
        unlockByRadsCount = 10,
        unlockBySpecialRadsCount = 1;

    /// <summary>The templates, of which one is drawn for each play. The first one of a tutorial level is the guided one.</summary>
    public List<string> levelNames = [];

    public bool isTutorialLevel;

    /// <summary>Winning it opens this chapter; 0 for none.</summary>
    public int opensChapter;
}
