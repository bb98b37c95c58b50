/// <summary>A prop that does its work the moment it is chosen, and disappears when that is done.</summary>
public abstract class PlacedProp : PropGenericReaction
{
    /// <summary>What she does while the prop gets ready, if that takes a while.</summary>
    public Clip? whileItComes;

    /// <summary>How many seconds the prop keeps her from getting bored.</summary>
    protected virtual int Quiet => 30;

    protected override void OnWake()
    {
        TeaserModeUIController.timeForCheckNoInput = -Quiet;
        TeaserModeUIController.isItemApplying = true;
        UseOnePiece();
        if (whileItComes != null)
        {
            Events.ResetAnimatorState();
            Teacher.teacherAnimator.Perform(whileItComes);
        }
        Use();
    }

    /// <summary>Does the prop's work. With most props she complains and reacts, and after a while the prop disappears.</summary>
    protected virtual void Use()
    {
        Protest();
        hitSource.Play();
        React();
        Later(nameof(DestroyObject), destroyTimeForFaceHit);
    }

    protected virtual void Protest() => SayLine();
}

/// <summary>A burger with a fuse.</summary>
public class BombAction : PlacedProp
{
    protected override int PropIndex => 4;
    protected override int? ListIndex => 2;
}

/// <summary>Cockroaches, up her skirt and onto her nose.</summary>
public class CockroachAction : PlacedProp
{
    [Required]
    public AudioClip thatsNasty = null!;

    protected override int PropIndex => 6;
    protected override int? ListIndex => 4;
    protected override int Quiet => 20;

    protected override void Protest() => Say(thatsNasty);
}

/// <summary>Rats, one of which wants to be friends.</summary>
public class RatsAction : PlacedProp
{
    protected override int PropIndex => 11;
    protected override int? ListIndex => 7;
}

/// <summary>A present with a boxing glove in it.</summary>
public class PunchBoxAction : PlacedProp
{
    protected override int PropIndex => 13;
    protected override int? ListIndex => 9;
}
