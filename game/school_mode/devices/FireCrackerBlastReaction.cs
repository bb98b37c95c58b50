using static badStundent.InSchool;

namespace badStundent;

/// <summary>A firecracker in the sandpit: the fuse burns, the playground comes to look, and they all go up with the sand.</summary>
public class FireCrackerBlastReaction : TimedBlast
{
    /// <summary>The angle of the throw in degrees: 90 is straight up, 0 is horizontally away from the pit.</summary>
    public float throwAngle = 90;

    public override PickableTypes Needs => PickableTypes.Firecracker;
    protected override TaskKind Counts => TaskKind.Sandpit;
    protected override string Reported => "Sandpit";
    protected override float LiesFor => 10;

    protected override void ShowWhatItNeeds() => Ui.controls.ShowToastSandpit();

    protected override void Arm()
    {
        prop.Active = true;
        redirectionScript.RedirectToMeFireCracker();
        Run(DelayedBlast(6));
    }

    protected override void Panic()
    {
        prop.Active = false;
        Hub.PlayKidsBlastReactionPlayArea();
    }

    protected override void Launch(KidHitReaction kid)
    {
        if (Floor(kid, LiesFor))
            kid.kidLocomotion.ragDollRigidBodies.Push(Lobbed((kid.Position - Position) with { Y = 0 }, throwAngle) * 2500, twist: 10);
    }
}
