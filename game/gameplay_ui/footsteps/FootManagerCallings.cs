/// <summary>Tells the footsteps guide, as soon as it is shown, that its target is used.</summary>
public class FootManagerCallings : Component
{
    public bool onEnable;

    /// <summary>The target; this object when unset.</summary>
    public SceneObject? footStepTargetTransform;

    /// <summary>While the ladder was not picked up, the two targets about it are passed over.</summary>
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
