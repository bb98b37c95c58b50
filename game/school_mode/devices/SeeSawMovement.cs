/*
 * Contact with a kid starts the rocking and OnFrame ends it, with ridingKid as the link between
 * them. A kid chosen by the glue prank is mounted and gets the prank motion, while an ordinary
 * rider gets the normal one. Rest clears both rider and motion, and RockingHorseReaction also
 * calls it when it throws the kid.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>Makes the rocking horse rock under its rider, and buck if he is glued to it.</summary>
public class SeeSawMovement : Component
{
    [Required]
    public SceneObject horse = null!,
        movePos = null!,
        rotatePos = null!;

    public Vector3 endRotation,
        prankEndRotation;
    public float duration = 1,
        prankDuration = 0.2f;

    KidHitReaction? ridingKid;

    protected virtual RockingHorseReaction? Glue => RockingHorseReaction.instance;

    protected override void ContactStays(Collider other)
    {
        if (KidOf(other) is not { } kid)
            return;
        if (Glue is { isHorseWiggling: true } glued && glued.kidOnHorse == kid && kid.kidLocomotion.IsFree)
        {
            glued.Mount(kid);
            MakeSeeSawWiggle();
            // Must come after the rocking has started, because Rock calls Rest, which clears
            // ridingKid.
            ridingKid = kid;
        }
        else if (ridingKid == null && IsRiding(kid))
        {
            Rock(endRotation, duration, Ease.InOutSine);
            ridingKid = kid;
        }
    }

    protected override void OnFrame()
    {
        if (ridingKid != null && !IsRiding(ridingKid))
            Rest();
    }

    static bool IsRiding(KidHitReaction kid) =>
        kid.kidLocomotion is { isHorseRiding: true } or { KidState: KidState.performTask, IsDistracted: false };

    public void MakeSeeSawWiggle() => Rock(prankEndRotation, prankDuration, Ease.Linear);

    void Rock(Vector3 to, float seconds, Ease ease)
    {
        Rest();
        // Starting at -to centres the swing: for 20 degrees it runs from -20 to 20 and back.
        horse.LocalAngles = -to;
        Tween.On(horse).Rotate(to, seconds, ease).Loops(LoopKind.PingPong);
    }

    public void Rest()
    {
        ridingKid = null;
        Tween.Stop(horse);
        horse.LocalRotation = Quaternion.Identity;
    }
}
