/// <summary>What the teacher remembers from play to play.</summary>
public class EnemyAI : Component
{
    /// <summary>How often each level was played, at most 3.</summary>
    [Fresh] public List<int> levelPlayIterations = [];

    /// <summary>Counts one more play of the current level.</summary>
    public void IncreaseLevelPlayIterations()
    {
        var level = Constant.CurrLevel - 1;
        if (level < 0) return;
        while (levelPlayIterations.Count <= level) levelPlayIterations.Add(0);
        if (levelPlayIterations[level] <= 2) levelPlayIterations[level]++;
    }
}
