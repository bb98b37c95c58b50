// Things that fly by themselves, and things the player pushes.

/// <summary>What all homing things fly to; the last one switched on.</summary>
public class ProjectileTarget : Component
{
    public static SceneObject? targetObject;

    protected override void OnEnabled() => targetObject = Object;
}

public class TargetedProjectile : Component
{
    public float shotSpeed = 100;

    protected override void OnEnabled() => Object.Detach();

    protected override void OnFrame()
    {
        if (ProjectileTarget.targetObject is { } target && target.Exists() && Get<Body>() is { } body)
            body.Velocity = (target.Position - Position) * (shotSpeed * Time.Delta);
    }
}

/// <summary>The player pushes loose things out of his way.</summary>
public class MoveAbleObjects : Component
{
    public float pushForce = 1;

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Body is not { IsFixed: false } pushed) return;
        var away = pushed.Position - Position;
        away.Y = 0;
        if (away.LengthSquared() > 1e-6f) pushed.PushAt(Vector3.Normalize(away) * pushForce, Position);
    }
}

/// <summary>A mouse trap that jumps at somebody.</summary>
public class AddForceOnMouseTrap : Component
{
    public SceneObject? ForceDirection;
    public float DelayToThrow;
    public PushKind fmode;

    protected override void OnEnabled() => Run(ThrowObject());

    public IEnumerator<Wait> ThrowObject()
    {
        yield return Wait.Seconds(DelayToThrow);
        Object.Detach();
        var direction = ForceDirection is { } aim ? aim.Position - Position : Object.Up;
        if (Get<Body>() is not { } body || direction.LengthSquared() < 1e-6f) yield break;
        (body.IsFixed, body.HasGravity) = (false, true);
        body.Push(Vector3.Normalize(direction) * 220, fmode);
    }
}
