/// <summary>Stores a broken chair for a level to find, but has no visible effect.</summary>
[Spare("Nothing reads what it stores")]
public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
