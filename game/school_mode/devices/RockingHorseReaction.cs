using static badStundent.InSchool;

namespace badStundent;

/// <summary>Glue on the rocking horse: its next rider sticks, flails while the others laugh, and is bucked off.</summary>
public class RockingHorseReaction : PrankDevice
{
    public static RockingHorseReaction? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public SeeSawMovement seat = null!;

    [Fresh]
    public KidHitReaction? kidOnHorse;

    /// <summary>True while there is glue on the horse and nobody is stuck to it yet.</summary>
    public bool isHorseWiggling => isTampered && kidOnHorse is not { kidLocomotion.isHorseRiding: true };

    public override PickableTypes Needs => PickableTypes.Glue;
    protected override TaskKind Counts => TaskKind.Horse;
    protected override string Reported => "RockingHorse";

    protected override void OnWake() => instance = this;

    protected override void ShowWhatItNeeds() => Ui.controls.ShowToastGlue();

    protected override void Arm()
    {
        // The classmate who rides the horse in the film. Null if he spends the day indoors.
        var hero = Classmate(film.Get<SchoolFilm>()!.actor!.Name, Hub.PlayAreaKids);
        KeepCalling(isFirst =>
        {
            // The film of this prank shows one particular classmate on the horse. If he is busy at the moment, the horse waits for him.
            if (isHorseWiggling && hero is null or { kidLocomotion.IsFree: true })
                kidOnHorse = redirectionScript.RedirectToMeRockingHorse(hero ?? (isFirst ? null : kidOnHorse), isFirst);
        });
    }

    public void Mount(KidHitReaction rider)
    {
        rider.MoveKidToSeeSawPosition(seat.movePos, seat.rotatePos);
        Film(doubled: Object);
        // The prank counts now, because the film shows a double of the rider being thrown off.
        // The rider himself is thrown off some time later.
        TaskDelay();
    }

    public void ThrowKid()
    {
        Bang();
        Board.PlayAudioClip(Board.fallSound);
        seat.Rest();
        if (kidOnHorse is { } rider && rider.KnockOver(10))
            rider.kidLocomotion.ragDollRigidBodies.Push(Lobbed(rider.Object.Forward, 65) * 1500, twist: 10);
        LetHerHear();
        Disarm();
    }
}
