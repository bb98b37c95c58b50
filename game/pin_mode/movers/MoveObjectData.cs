namespace PullTheString;

/// <summary>Sends a mover along its path when it is shown.</summary>
public class MoveObjectData : Component
{
    [Required]
    public MoveObjectInPath mover = null!;
    public SceneObject[] path = [];

    protected override void OnStart() => mover.StartMoving(path);
}
