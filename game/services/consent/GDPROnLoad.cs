/// <summary>Keeps its object alive when the scene changes.</summary>
public class GDPROnLoad : Component
{
    protected override void OnStart() => Scenes.Keep(Object);
}
