/// <summary>A short wait before the menu, a flag hunt or, on the very first run, the story.</summary>
public class IntermediateToMenu : Component
{
    protected override void OnStart() => Later(nameof(LoadNextScene), Constant.myPerformance == DevicePerformance.High ? 1 : 2);

    public void LoadNextScene() => NextScene.Load();

    static SceneNames NextScene =>
        Constant.isEventsBasedGame ? SceneNames.GamePlay_EventsBasedOptimizeEnv
        : PreferenceManager.GetIsGamePlayedFirstTime() ? SceneNames.LevelSelectionScreen
        : SceneNames.Menu;
}
