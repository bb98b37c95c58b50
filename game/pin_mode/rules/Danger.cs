namespace PullTheString;

/// <summary>Spikes or flames, which hurt anybody who steps into them.</summary>
public sealed class Danger : Component
{
    public Mishap Does;

    protected override void ContactBegan(Collider other) => other.Get<Actor>()?.Suffer(Does);
}
