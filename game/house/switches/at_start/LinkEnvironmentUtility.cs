/// <summary>Keeps the broken chair for a level to find; nothing of it is seen.</summary>
public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
