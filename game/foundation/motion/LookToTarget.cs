/// <summary>Keeps the object turned towards a target.</summary>
public class LookToTarget : Component
{
    public SceneObject? target;

    /// <summary>If true, the target is found at the start by its <see cref="targetName"/>.</summary>
    public bool shouldAutoDetectTarget;

    public string targetName = "";

    /// <summary>If true, the parent turns left and right, and this object only up and down, like a camera on a tripod.</summary>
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
