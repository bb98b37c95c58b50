using static badStundent.InSchool;

/// <summary>The flailing arms of somebody who is running blind. They knock over every classmate in the way.</summary>
public class KetchupSlapReactions : Component
{
    public static bool isfirstSlap;

    protected override void OnStart() => isfirstSlap = false;

    protected override void OnDisabled() => badStundent.GameManager.instance?.ResetAllKidsAfterRagdoll();

    protected override void ContactBegan(Collider other)
    {
        if (InParents<Agent>()!.Velocity.Length() < 1)
            return;
        if (KidOf(other) is not { } kid || Object.IsInside(other.Object) || !kid.KnockOver(8, awayFrom: Position))
            return;
        Hub.kidsAfterRagdoll.Add(kid);
        kid.kidLocomotion.AddForceToRagdollNewCustom(10, 6);
        if (!isfirstSlap)
            Board.PlayAudioClip(Board.slapSound);
        isfirstSlap = true;
    }
}
