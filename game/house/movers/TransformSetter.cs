/// <summary>Copies the position, angles and size of another object each time this is shown.</summary>
public class TransformSetter : Component
{
    [Required]
    public SceneObject target = null!;

    public bool setPosition = true,
        setRotation = true,
        setScale = true;

    protected override void OnEnabled()
    {
        if (setPosition)
            Position = target.Position;
        if (setRotation)
            Rotation = target.Rotation;
        if (setScale)
            Object.LocalScale = target.LocalScale;
    }
}
