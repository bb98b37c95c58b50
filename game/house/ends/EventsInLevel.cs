/// <summary>Calls an event of the house in certain levels only.</summary>
public class EventsInLevel : Component
{
    public List<EpisodeLevel> levels = [];
    public SceneEvent? sceneEvent;

    protected override void OnStart()
    {
        // The loop doesn't stop at a match, so a level listed twice invokes the event twice.
        foreach (var level in levels)
            if (level.IsLevel(Constant.currentEpisode, Constant.CurrLevel))
                sceneEvent?.Invoke();
    }
}

public class EpisodeLevel
{
    public int currentLevel,
        currentEpisode;

    /// <summary>
    /// Both numbers must match: an entry for episode 2, level 3 rejects level 3 of episode 1.
    /// </summary>
    public bool IsLevel(int episode, int level) => episode == currentEpisode && level == currentLevel;
}
