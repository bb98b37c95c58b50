namespace PullTheString;

/// <summary>When shown, sends a mover along its path.</summary>
public class MoveObjectData : Component
{
    [Required]
    public MoveObjectInPath mover = null!;
    public SceneObject[] path = [];

    protected override void OnStart() => mover.StartMoving(path);
}
