/// <summary>An egg or a ball: only her face tells.</summary>
public class SmallItemsHitReaction : ItemHitReaction
{
    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag != Constant.TAG.FACE)
            return;
        WithoutPendingCalls(() =>
        {
            TurnToPlayer();
            Speak(propHitOnFaceDialogue);
            Teacher?.animationController?.ChangeFaceAnimation(Enemy_Face_States.LowHitOnFace);
            SetFaceLayer(1);
        });
        Later(nameof(DisableMesh), 0.2f);
        EndWithHit();
    }

    public void DisableMesh()
    {
        if (Object.ChildCount > 0)
            Object.Child(0).Active = false;
    }

    public void DestroyObject() => Object.Destroy();
}
