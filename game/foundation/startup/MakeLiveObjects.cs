public class EnableObjectsBySpecificScenes
{
    public SceneNames sceneName;
    public List<SceneObject> objectsOnEnableOnScene = [];
}

/// <summary>Lives as long as the game, and switches objects on when the scene they belong to has loaded.</summary>
public class MakeLiveObjects : Component
{
    public List<EnableObjectsBySpecificScenes> objectsToEnableBySpecificScenes = [];

    protected override void OnStart() => Scenes.Keep(Object);

    protected override void OnEnabled() => Scenes.Loaded += SwitchOn;

    protected override void OnDisabled() => Scenes.Loaded -= SwitchOn;

    void SwitchOn(string scene)
    {
        if (objectsToEnableBySpecificScenes.Find(s => s.sceneName.ToString() == scene) is { } found)
            found.objectsOnEnableOnScene.Switch(true);
    }
}
