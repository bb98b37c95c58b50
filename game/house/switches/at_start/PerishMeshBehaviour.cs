/// <summary>Detaches itself from its parent, and can disappear after a while.</summary>
public class PerishMeshBehaviour : Component
{
    public bool setUnParent = true,
        getParentPosition = true,
        getParentRotation,
        disableAfterSometime;
    /// <summary>
    /// Only a source for position and rotation; leaving it empty skips both copies but not the
    /// detaching or the timer.
    /// </summary>
    public SceneObject? parent;
    public float disableTime = 1;

    protected override void OnStart() => PerishMeshBehaviourOnStart();

    /// <summary>
    /// Subclasses can override this to change what happens at the start. Detaching comes before the
    /// copying, which happens once only.
    /// </summary>
    public virtual void PerishMeshBehaviourOnStart()
    {
        if (setUnParent)
            Object.Detach();
        if (parent != null && getParentPosition)
            Position = parent.Position;
        if (parent != null && getParentRotation)
            Rotation = parent.Rotation;
        if (disableAfterSometime)
            Later(nameof(DisableObject), disableTime);
    }

    public void DisableObject() => Object.Active = false;
}
