/// <summary>The scenes in the order of their build numbers. The main game loads a scene by its member's name.</summary>
public enum SceneNames
{
    SplashScene,
    IntermediateToMenu,
    Menu,
    MenuStore,
    FortuneWheel,
    LevelSelectionScreen,
    GamePlay_OptimizeEnv,
    GamePlay_Halloween,
    GamePlayTeaserMode,
    LoadingScene,
    Bonkfest,
    RaveZedAve,
    LevelCompleteFail,
    GamePlayCat,
    SplashSceneCat,
    GamePlay_EventsBasedOptimizeEnv,
    MiniGame,
}

public static class SceneNamesLoading
{
    /// <summary>Loads the scene, for example <c>SceneNames.Menu.Load()</c>.</summary>
    public static SceneLoading Load(this SceneNames scene) => Scenes.Load(scene.ToString());

    public static bool IsActive(this SceneNames scene) => Scenes.Active == Enum.GetName(scene);
}
