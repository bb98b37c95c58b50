/// <summary>Keeps looking at something.</summary>
public class LookToTarget : Component
{
    public SceneObject? target;

    /// <summary>If true, finds the target at the start, by <see cref="targetName"/>.</summary>
    public bool shouldAutoDetectTarget;

    public string targetName = "";

    /// <summary>The parent turns sideways, and this object only up and down, like a camera on its stand.</summary>
    public bool isCamPivotOnParent;

    protected override void OnStart()
    {
        if (shouldAutoDetectTarget && World.WithName(targetName) is { } found)
            target = found;
    }

    protected override void OnFrame()
    {
        if (!target.Exists())
            return;
        Object.LookAt(target.Position);
        if (!isCamPivotOnParent || Object.Parent is not { } stand)
            return;
        var yaw = Object.Angles.Y;
        Object.LocalAngles = Object.LocalAngles with { Y = 0 };
        stand.Angles = new(0, yaw, 0);
    }
}
