/// <summary>As soon as this object appears, tells the footsteps guide that the player has used one of its targets.</summary>
public class FootManagerCallings : Component
{
    public bool onEnable;

    /// <summary>The target; this object if null.</summary>
    public SceneObject? footStepTargetTransform;

    /// <summary>If true, and the ladder hasn't been picked up, the guide skips the next two targets, which are about the ladder.</summary>
    public bool dependencybasedItem;

    public Gloomhall_5.Ladder? ladder;
    public bool activated;

    protected override void OnEnabled()
    {
        if (activated)
            return;
        if (onEnable)
        {
            activated = true;
            FootManagerCall();
        }
        if (dependencybasedItem && ladder is { picked: false } && FootstepsGuideManager.instance is { } guide)
            guide.footstepCounter += 2;
    }

    public void FootManagerCall() => FootstepsGuideManager.instance?.DisableUsedFootsteps(false, footStepTargetTransform ?? Object);
}
