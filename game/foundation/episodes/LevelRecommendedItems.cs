/// <summary>The items that help in each level. The objective screen offers them to the player.</summary>
public class LevelRecommendedItems : Asset
{
    public List<LevelWithRecommendations> levelRecommendedItems = [];

    /// <summary>
    /// Searches from the end, so if two entries name the same episode and level, the later one
    /// wins. Null if none matches.
    /// </summary>
    public LevelWithRecommendations? OfCurrentLevel =>
        levelRecommendedItems.FindLast(l => l.EpisodeIndex == Constant.currentEpisode && l.LevelIndex == Constant.CurrLevel);

    /// <summary>
    /// Here i is a position in the list from 0, not a level number; out of range throws.
    /// </summary>
    public LevelWithRecommendations LevelRecommendation(int i) => levelRecommendedItems[i];

    public List<ItemName> RecommendedItems(int i) => levelRecommendedItems[i].levelRecommendedItems;

    public List<ItemName> ImportantItems(int i) => levelRecommendedItems[i].importantLevelItems;
}

public class LevelWithRecommendations
{
    public string LevelName = "";
    /// <summary>
    /// Level within the episode, counted from 1 like Constant.CurrLevel.
    /// </summary>
    public int LevelIndex,
        EpisodeIndex = 1;
    public List<ItemName> levelRecommendedItems = [],
        importantLevelItems = [];
}
