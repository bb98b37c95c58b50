/// <summary>Stores the broken chair for a level to find. It has no visible effect.</summary>
[Spare("Nothing reads what it stores")]
public class LinkEnvironmentUtility : Component
{
    public SceneObject? brokenChair;
}
