/// <summary>A panel whose button leads to another scene.</summary>
public class MemoryCanvas : Component
{
    public string Scene_ = "";

    protected override void OnStart() => InChildren<Button>()!.OnClick.AddListener(() => Scenes.Load(Scene_));
}
