namespace Gloomhall_5;

/// <summary>Something that a carried item can be used on.</summary>
public class ItemPlacer : InteractableItem
{
    /// <summary>What the footsteps guide knows this by; the object itself when unset.</summary>
    public SceneObject? footStepTargetTransform;
}
