namespace Gloomhall_5;

/// <summary>A tap and its like: used again and again.</summary>
public class FixedItemsInteractable : EnvironmentInteractable
{
    public SceneObject? footStepTargetTransform;
}
