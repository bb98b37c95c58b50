/// <summary>Sends Pudrick to a place, and shows and hides things once he is there.</summary>
public class PudrickSetDestination : Component
{
    [Required]
    public Agent agent = null!;

    [Required]
    public SceneObject point = null!;

    /// <summary>Seconds before he sets out.</summary>
    public float time;

    public float distanceToEndNavigation = 0.01f;

    /// <summary>If true, Pudrick is put exactly on the point when he arrives, and things are shown and hidden.
    /// If false, neither happens.</summary>
    public bool setPosAndRot;

    public List<SceneObject?> objectsToEnableOnNavEnd = [],
        objectsToDisableOnNavEnd = [];
    public List<float> timeForEnableObjectsOnNavEnd = [],
        timeForDisableObjectsOnNavEnd = [];

    bool CanWalk => agent.IsRunning;

    protected override void OnEnabled() => Later(nameof(SetDest), time);

    protected override void OnDisabled() => StopAll();

    public virtual void SetDest()
    {
        if (!CanWalk)
            return;
        agent.Destination = point.Position;
        if (setPosAndRot && IsRunning)
            Run(CheckRemainingDistance());
    }

    public IEnumerator<Wait> CheckRemainingDistance()
    {
        yield return Wait.Seconds(1);
        while (CanWalk && agent.IsOnMesh && agent.Remaining > distanceToEndNavigation)
            yield return Wait.Seconds(0.1f);
        if (CanWalk && agent.IsOnMesh)
            OnAgentReached();
    }

    public virtual void OnAgentReached()
    {
        agent.Object.Position = point.Position;
        agent.Object.Angles = point.LocalAngles;
        DelayedSwitch.Run(this, objectsToEnableOnNavEnd, timeForEnableObjectsOnNavEnd, true);
        DelayedSwitch.Run(this, objectsToDisableOnNavEnd, timeForDisableObjectsOnNavEnd, false);
    }

    public IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float time, bool enableStatus) =>
        DelayedSwitch.After(thing, time, enableStatus);
}
