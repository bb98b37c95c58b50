/// <summary>A mouse trap that leaps at its victim.</summary>
public class AddForceOnMouseTrap : Component
{
    public SceneObject? ForceDirection;
    public float DelayToThrow;
    public PushKind fmode;

    protected override void OnEnabled() => Run(ThrowObject());

    public IEnumerator<Wait> ThrowObject()
    {
        // The detaching and the push come only after this wait, so until then the trap still
        // follows its parent.
        yield return Wait.Seconds(DelayToThrow);
        Object.Detach();
        // Without an aim object the trap leaps along its own up axis.
        var direction = ForceDirection is { } aim ? aim.Position - Position : Object.Up;
        // A direction shorter than 0.001 can't be normalized to a usable heading.
        if (Get<Body>() is not { } body || direction.LengthSquared() < 1e-6f)
            yield break;
        body.IsFixed = false;
        body.HasGravity = true;
        body.Push(Vector3.Normalize(direction) * 220, fmode);
    }
}
