/// <summary>The scenes by build number; the main game loads them by their member's name.</summary>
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

/// <summary>Goes to a scene, or asks where the game is.</summary>
public static class SceneNamesLoading
{
    /// <summary>Loads the scene: <c>SceneNames.Menu.Load()</c>.</summary>
    public static SceneLoading Load(this SceneNames scene) => Scenes.Load(scene.ToString());

    /// <summary>Is this the scene that is played now?</summary>
    public static bool IsActive(this SceneNames scene) => Scenes.Active == Enum.GetName(scene);
}
