/// <summary>Lets the player push loose things out of his way.</summary>
public class MoveAbleObjects : Component
{
    public float pushForce = 1;

    protected override void OnEnabled() => Get<Walker>()?.RanInto += Shove;

    protected override void OnDisabled() => Get<Walker>()?.RanInto -= Shove;

    /// <summary>Called again and again while the player is walking into the thing, so that even heavy things give way.</summary>
    void Shove(Collision collision)
    {
        if (collision.Other.Body is not { IsFixed: false } pushed)
            return;
        var away = pushed.Position - Position;
        away.Y = 0;
        if (away.LengthSquared() > 1e-6f)
            pushed.PushAt(Vector3.Normalize(away) * pushForce, Position);
    }
}
