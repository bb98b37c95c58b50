using static badStundent.InSchool;

namespace badStundent;

/// <summary>A can from the vending machine. It knocks over the first person it hits, unless it hits the floor first.</summary>
public class VendingReaction : Component
{
    public float throwAngle = 45;
    public bool hasHit;

    protected override void Collided(Collision collision) => hasHit |= collision.Other.Tag == FloorTag;

    protected override void ContactBegan(Collider other)
    {
        if (hasHit)
            return;
        if (other.Tag == TeacherTag)
        {
            hasHit = true;
            if (!Teacher.fieldOfView.PlayerIsInCollider && Teacher.BlowAway(Position))
                Hub.Run(Teacher.DameVorlaReset());
        }
        else if (KidOf(other) is { } kid && kid.KnockOver(14))
        {
            hasHit = true;
            Hub.kidsAfterRagdoll.Add(kid);
            Board.PlayAudioClip(Board.metalHitSodaCan);
            kid.kidLocomotion.AddForceToRagdollVendingMachine(Lobbed(Get<Body>()!.Velocity with { Y = 0 }, throwAngle));
        }
    }
}
