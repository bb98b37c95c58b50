/// <summary>A thrown cake, which sticks to the teacher.</summary>
public class CakeHitReaction : ItemHitReaction
{
    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag is not (Constant.TAG.BODY or Constant.TAG.FACE))
            return;
        var inTheFace = other.Tag == Constant.TAG.FACE;
        TurnToPlayer();
        // A cake in the face counts for 7 seconds and one on the body for 9, whereas a heavy thing
        // counts for longer in the face.
        Teacher.EnemyActionsOnItemHitting(inTheFace ? 7 : 9);
        Speak(inTheFace ? propHitOnFaceDialogue : propHitOnBodyDialogue);
        Play(inTheFace ? animationsOnFaceHit : animationsOnBodyHit);
        SetFaceLayer(0);
        ShowHit(other);
        // Comes last, because it marks the cake as spent and destroys it.
        EndWithHit();
    }

    public void DestroyObject() => Object.Destroy();
}
