/// <summary>Each time it is shown, it stands where another thing stands.</summary>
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
