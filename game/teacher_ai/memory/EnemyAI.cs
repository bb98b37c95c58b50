using System.Globalization;
using System.Text.Json;

/// <summary>What the teacher remembers from one play to the next: how often each level was tried, and what she fell for.</summary>
public class EnemyAI : Component
{
    const int MostPlaysCounted = 3;

    /// <summary>Everything that she is able to notice.</summary>
    public List<ItemName> itemsCanObserved = [];

    /// <summary>The higher this is, the nearer she stays to the player.</summary>
    public int enemyAI_Level = 1;

    /// <summary>How likely she is to go to each thing that she notices, from 0 to 100.</summary>
    [Fresh]
    public Dictionary<ItemName, float> enemyObservedItems = [];

    /// <summary>How often each level number was played, whatever the episode; at most 3.</summary>
    [Fresh]
    public List<int> levelPlayIterations = [];

    bool isLoaded;

    protected override void OnStart()
    {
        enemyObservedItems = ReadChances();
        // A save from an earlier version may lack some of the things that she can notice now.
        if (!itemsCanObserved.TrueForAll(enemyObservedItems.ContainsKey))
            FillEnemyObservedItemDetails();

        levelPlayIterations = Saved.LevelPlays.ReadList<int>();
        if (levelPlayIterations.Count == 0)
            FillLevelPlayIterationsDetails();
        while (levelPlayIterations.Count < Constant.totalNumberOfLevels)
            levelPlayIterations.Add(0);

        isLoaded = true;
        CalculateEnemyAiLevel();
    }

    protected override void OnDisabled()
    {
        if (!isLoaded)
            return;
        SetTrackOfLevelPlayIterations();
        SetTrackOfEnemyObservedItem();
    }

    public void FillEnemyObservedItemDetails()
    {
        foreach (var item in itemsCanObserved)
            enemyObservedItems.TryAdd(item, 100);
        SetTrackOfEnemyObservedItem();
    }

    public void FillLevelPlayIterationsDetails()
    {
        levelPlayIterations = [.. new int[Constant.totalNumberOfLevels]];
        SetTrackOfLevelPlayIterations();
    }

    public void CalculateEnemyAiLevel()
    {
        if (Constant.isEventsBasedGame)
            return;
        var unlocked = PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode);
        enemyAI_Level =
            Constant.CurrLevel + levelPlayIterations.ElementAtOrDefault(Constant.CurrLevel - 1) + (unlocked - Constant.CurrLevel) / 2;
    }

    public void IncreaseLevelPlayIterations()
    {
        var at = Constant.CurrLevel - 1;
        if (at < 0 || at >= levelPlayIterations.Count)
        {
            Log.Error($"Exception At, CurrLevel:{Constant.CurrLevel}");
            return;
        }
        Log.Write($"Level {Constant.CurrLevel} was played {levelPlayIterations[at]} times");
        if (levelPlayIterations[at] < MostPlaysCounted)
            levelPlayIterations[at]++;
    }

    // -- whether she goes to a thing that she notices

    public bool ShouldEncounterWithObservedItem(ItemName item) => enemyObservedItems.GetValueOrDefault(item) > Chance.Between(0, 100);

    public void SetProbabilityForObservedItems(ItemName item) =>
        enemyObservedItems[item] = enemyObservedItems.GetValueOrDefault(item) * 0.75f;

    // -- saved as text

    public void SetTrackOfLevelPlayIterations() => Saved.LevelPlays.WriteList(levelPlayIterations);

    /// <summary>Always writes numbers with a decimal point, as earlier versions did.</summary>
    public void SetTrackOfEnemyObservedItem() =>
        PreferenceManager.SetTrackOfEnemyObservedItem(
            "{" + string.Join(",", enemyObservedItems.Select(e => $"\"{e.Key}\":{Written(e.Value)}")) + "}"
        );

    static string Written(float chance)
    {
        var text = chance.ToString("R", CultureInfo.InvariantCulture);
        return text.IndexOfAny(['.', 'E', 'e']) < 0 ? text + ".0" : text;
    }

    static Dictionary<ItemName, float> ReadChances()
    {
        Dictionary<ItemName, float> chances = [];
        if (Saved.NoticedItems.Value.Length == 0)
            return chances;
        try
        {
            foreach (var (name, chance) in JsonSerializer.Deserialize<Dictionary<string, float>>(Saved.NoticedItems.Value) ?? [])
                if (Enum.TryParse<ItemName>(name, out var item))
                    chances[item] = chance;
        }
        catch (JsonException e)
        {
            Saved.NoticedItems.SetAside(e.Message);
        }
        return chances;
    }
}
