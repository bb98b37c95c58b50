/// <summary>A projectile that homes in on the level's target.</summary>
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
