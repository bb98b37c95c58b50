namespace PullTheString;

/// <summary>A rock or a cake, which hits anybody it falls or rolls on. Once it lies still, characters can walk past it.</summary>
public sealed class Missile : Component
{
    public Mishap Does;
    public bool IsUsedUp;

    protected override void ContactBegan(Collider other)
    {
        var body = Get<Body>()!;
        if (other.Get<Actor>() is not { } victim || body.Velocity.Length() < 1)
            return;
        victim.Suffer(Does);
        if (IsUsedUp)
            Object.Destroy();
        else
        {
            // The missile bounces off the victim's head, and stays where it lands.
            body.Velocity = new(Position.X > 0 ? 1.1f : -1.1f, 2.2f, 0);
            body.Friction = 1;
            body.KeepsRotation = true;
            body.Spin = default;
            Destroy();
        }
    }

    protected override void Collided(Collision collision)
    {
        if (collision.Speed > 2)
            SoundsManager.Instance?.PlaySound(SoundClipName.ITEM_DROPPED);
    }
}
