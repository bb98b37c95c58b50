/// <summary>A short wait between the splash, the modes and the menu.</summary>
public class IntermediateToMenu : Component
{
    protected override void OnStart() => Later(nameof(LoadNextScene), Constant.myPerformance == DevicePerformance.High ? 1 : 2);

    public void LoadNextScene() => NextScene.Load();

    static SceneNames NextScene =>
        Constant.isEventsBasedGame ? SceneNames.GamePlay_EventsBasedOptimizeEnv
        : PreferenceManager.GetIsGamePlayedFirstTime() ? SceneNames.LevelSelectionScreen
        : SceneNames.Menu;
}
