namespace PullTheString;

/// <summary>Always points at something, like a chute at its handle.</summary>
public class PinRotator : Component
{
    [Required]
    public SceneObject lookAt = null!;

    protected override void OnFrame() => Object.LookAt(lookAt.Position);
}
