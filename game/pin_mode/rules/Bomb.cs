namespace PullTheString;

/// <summary>Goes off when it touches a crate, a character or something hot. Its blast goes through walls.</summary>
public sealed class Bomb : Component, IHearsDrops
{
    public const string Crate = "Crate";
    const float Reach = 2.1f;

    public SceneObject Blast = null!;

    protected override void ContactBegan(Collider other)
    {
        if (other.Name == Crate || other.Get<Actor>() != null)
            GoOff();
    }

    public void Touched(Drop drop)
    {
        if (drop.Tag is PinTags.Fire or PinTags.Lava)
            GoOff();
    }

    void GoOff()
    {
        if (!Object.Active)
            return;
        Object.Active = false;
        Blast.Position = Position;
        Blast.Active = true;
        SoundsManager.Instance?.PlaySound(SoundClipName.BLAST);
        var referee = InParents<Referee>()!;
        foreach (var crate in referee.Object.Children.Where(thing => thing.Name == Crate && this.DistanceTo(thing) < Reach))
            crate.Destroy();
        // Children first, so that they lose the level before a prank on her can win it.
        foreach (var actor in referee.Cast.OrderByDescending(actor => actor.IsChild))
            if (Vector3.Distance(actor.Position + Vector3.UnitY * 0.8f, Position) < Reach)
                actor.Suffer(Mishap.Blasted);
    }
}
