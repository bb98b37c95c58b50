namespace Gloomhall_5;

/// <summary>Something the player can pick up and carry.</summary>
public class ItemCollection : InteractableItem
{
    /// <summary>What the footsteps guide knows this by; the object itself when unset.</summary>
    public SceneObject? footStepTargetTransform;
}
