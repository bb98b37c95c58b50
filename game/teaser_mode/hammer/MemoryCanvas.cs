/// <summary>A button of the hammer game that leads to another scene, or starts the game again.</summary>
public class MemoryCanvas : Component
{
    public string Scene_ = "";

    protected override void OnStart() => InChildren<Button>()!.OnClick.AddListener(() => Scenes.Load(Scene_));
}
