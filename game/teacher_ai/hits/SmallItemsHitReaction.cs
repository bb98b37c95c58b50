/// <summary>Something light that can be thrown, such as an egg or a ball. The teacher feels it only if it hits her face.</summary>
public class SmallItemsHitReaction : ItemHitReaction
{
    public override bool IsFeltOnBody => false;

    protected override void ContactBegan(Collider other)
    {
        base.ContactBegan(other);
        if (canImpactTeacher && other.Tag == Constant.TAG.BODY)
        {
            BounceOff(other);
            // Anything that still hits her face is gone by then.
            Later(nameof(TellThatItIsUnfelt), 0.2f);
        }
        if (!canImpactTeacher || other.Tag != Constant.TAG.FACE)
            return;
        ShowHit(other);
        Speak(propHitOnFaceDialogue);
        Teacher.animationController.ChangeFaceAnimation(Enemy_Face_States.LowHitOnFace);
        SetFaceLayer(1);
        Later(nameof(DisableMesh), 0.2f);
        EndWithHit();
    }

    public void TellThatItIsUnfelt() => Economy.Say("She didn't feel that. Aim at her face!", seconds: 3);

    /// <summary>She doesn't feel light things through her cardigan, so they bounce off.
    /// Anything that hits her neck flies on to her face.</summary>
    void BounceOff(Collider body)
    {
        if (myItem!.rb is { } flying && Position.Y < body.Position.Y + 0.1f)
            flying.Velocity *= new Vector3(-0.2f, 0.2f, -0.2f);
    }

    public void DisableMesh()
    {
        if (Object.ChildCount > 0)
            Object.Child(0).Active = false;
    }

    public void DestroyObject() => Object.Destroy();
}
