/// <summary>
/// A prop that hovers in front of her until the player clicks her. Then it flies at her, and takes effect if it hits her face or body.
/// </summary>
public abstract class ThrownProp : PropGenericReaction
{
    [Required]
    public AudioClip throwItemClip = null!;

    public float forceToHit = 200;

    /// <summary>Bends the prop's flight until it hits.</summary>
    public Vector3 constantForce;

    [Fresh]
    public bool IsObjectHit;

    bool isThrown;

    /// <summary>Where the prop flies after a click.</summary>
    protected virtual Vector3 Target(RayHit hit) => hit.Point;

    protected virtual float Life(string zone) => DestroyTimeFor(zone);

    public override void ApplyObject(RayHit hit)
    {
        if (isThrown)
            return;
        // A prop that costs something isn't wasted on her feet.
        if (ListIndex != null && !IsFaceOrBody(hit.Object.Tag))
        {
            Teaser.ResetValues();
            return;
        }
        UseOnePiece();
        Throw(Target(hit), forceToHit);
        Later(nameof(DestroyObject), Life(hit.Object.Tag));
    }

    public virtual void Throw(Vector3 at, float force)
    {
        isThrown = true;
        Get<FloatingEffect>()?.Enabled = false;
        Get<Rotate>()?.Enabled = false;
        SoundManager.instance?.PlaySingle(throwItemClip, 1);
        Get<Body>()!.Push((at - Position) * force);
    }

    protected override void OnStep()
    {
        if (isThrown && !IsObjectHit)
            Get<Body>()!.Push(constantForce);
    }

    protected override void ContactBegan(Collider other)
    {
        if (!isThrown || IsObjectHit)
            return;
        hitSource.Play();
        if (!IsFaceOrBody(other.Tag))
            return;
        IsObjectHit = true;
        Get<Collider>()!.IsTrigger = false;
        Get<Body>()!.HasGravity = true;
        React(other.Tag);
        Hits(other.Tag);
    }

    protected virtual void Hits(string zone) => SayLine(zone);
}

/// <summary>A stick of chalk; there is always another.</summary>
public class ChalkAction : ThrownProp
{
    protected override int PropIndex => 0;
}

/// <summary>A paper plane. Like the chalk, it costs nothing. It sticks in her bun or her cardigan.</summary>
public class PaperAction : ThrownProp
{
    protected override int PropIndex => 1;

    protected override float Life(string zone) => 6;

    protected override void Hits(string zone)
    {
        base.Hits(zone);
        Object.Child(0).Active = false;
    }
}

/// <summary>A sheet of paper crumpled into a ball. The teacher takes it without a word.</summary>
[Spare("A sheet of paper flies folded")]
public class PaperBallAction : ThrownProp
{
    protected override int PropIndex => 1;

    protected override void Hits(string zone) { }
}
