using static badStundent.InSchool;

namespace badStundent;

/// <summary>Too much confetti in the launcher: it ticks until somebody peers into it, and then blows everybody off their feet.</summary>
public class ConfettiLauncherReaction : PrankDevice
{
    /// <summary>How near somebody must be to the launcher's mouth to count as peering in, in metres.</summary>
    const float TooNear = 0.6f;

    /// <summary>The seconds between a classmate's first look into the launcher and the bang.</summary>
    public const float PeersFor = 2.6f;

    public static ConfettiLauncherReaction? instance
    {
        get => field.IfExists();
        private set;
    }

    public bool shouldMoveToConfettiCastle;

    public override PickableTypes Needs => PickableTypes.Confetti;
    protected override TaskKind Counts => TaskKind.Confetti;
    protected override string Reported => "ConfettiLauncher";

    protected override void OnWake() => instance = this;

    protected override void ShowWhatItNeeds() => Ui.controls.ShowToastConfettiLauncher();

    protected override void Arm()
    {
        shouldMoveToConfettiCastle = true;
        var rounds = 0;
        KeepCalling(isFirst =>
        {
            if (!shouldMoveToConfettiCastle)
                return;
            redirectionScript.RedirectToMeConfettiLauncher(isFirst);
            // Once the classmates have had time to gather, the nearest one can't resist peering in.
            if (++rounds > 2)
                Hub.PlayAreaKids.Where(kid => kid.kidLocomotion.IsFree)
                    .MinBy(DistanceOf)
                    ?.kidLocomotion.ComeTo(Hub.confettiBlastPos!.Position, Position, 0.9f);
        });
    }

    static float DistanceOf(KidHitReaction kid) => Vector3.Distance(kid.kidLocomotion.Position, Hub.confettiBlastPos!.Position);

    protected override void ContactStays(Collider other)
    {
        base.ContactStays(other);
        if (!shouldMoveToConfettiCastle || KidOf(other) is not { kidLocomotion.IsFree: true } kid || DistanceOf(kid) > TooNear)
            return;
        shouldMoveToConfettiCastle = false;
        kid.MoveKidToConfettiBlastPosition();
        AnimateBuildup(times: 4);
        Film();
    }

    public void ThrowKid()
    {
        Bang();
        Tween.On(prop).Scale(new(1.3f, 1.3f, 0.6f), 0.08f).Scale(Vector3.One, 0.5f, Ease.OutBack);
        Board.PlayAudioClip(Board.fallSound);
        foreach (var kid in Hub.PlayAreaKids)
            if (Floor(kid, 6))
                kid.kidLocomotion.AddForceToRagdollNewCustom(15, 25);
        LeaveMarks();
        if (redirectionScript.teacher == null)
            LetHerHear();
        ThrowTeacher(6);
        Disarm();
        TaskDelay();
    }
}
