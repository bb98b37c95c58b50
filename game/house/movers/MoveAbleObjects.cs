/// <summary>The player pushes loose things out of his way.</summary>
public class MoveAbleObjects : Component
{
    public float pushForce = 1;

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Body is not { IsFixed: false } pushed)
            return;
        var away = pushed.Position - Position;
        away.Y = 0;
        if (away.LengthSquared() > 1e-6f)
            pushed.PushAt(Vector3.Normalize(away) * pushForce, Position);
    }
}
