/// <summary>A button that starts its level.</summary>
public class LevelButton : Component
{
    public int episode = 1,
        level = 1;

    public void Play()
    {
        // The choice has to be stored before the scene loads, because Load is given nothing that
        // names the level.
        Constant.currentEpisode = episode;
        Constant.CurrLevel = level;
        PreferenceManager.setCurrentLevel(level);
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        SceneNames.LoadingScene.Load();
    }
}
