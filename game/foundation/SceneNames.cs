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

/// <summary>Loads a scene, or tells whether it is the current one.</summary>
public static class SceneNamesLoading
{
    /// <summary>Loads the scene: <c>SceneNames.Menu.Load()</c>.</summary>
    public static SceneLoading Load(this SceneNames scene) => Scenes.Load(scene.ToString());

    /// <summary>Returns whether this is the current scene.</summary>
    public static bool IsActive(this SceneNames scene) => Scenes.Active == Enum.GetName(scene);
}
