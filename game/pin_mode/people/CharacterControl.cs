/*
 * Moves a character in the newer puzzles through two routines, one for walking and one for
 * turning, which can run side by side. A WayPoint sets the animation, the angle and
 * destinationPoint, then calls moveThePlayer. OnFrame refreshes the ground check that Walk reads
 * to decide between stepping and falling. Starting either routine stops its predecessor, so two
 * walks or two turns do not compete.
 */
namespace PullTheString;

/// <summary>The values of "State" in a character's animator.</summary>
// csharpier-ignore
public enum AnimState
{
    /// <summary>
    /// Tells setAnimatorStates to leave the current animation alone.
    /// </summary>
    NoAnimation = -1,
    idle,
    walk,
    run,
    fall,
    catchAnim,
    Win,
    HitByFridge,
    beesAttack,
    fireTheMatch,
    BouqueAnim,
    cutCake,
    bombBlast,
    Slingshot_throw,
    JoryFallonSpikeAnim,
    JorySlingShotAnim,
    GorillaRoar,
    GorillaEatBanana,
    TeacherGiveBanana,
    Fear,
    TeacherSitAndWatchTV,
    TeacherSitAndCry,
    pickItemFromGround,
    WelnaCry,
    RockDroponDameVorla,
    DameVorlaFlyAbove,
    JoryCry,
    JoryRunScaredofCrow,
    TeacherAfterCrow,
    TeacherHurtAndJump,
    BeehivewallhitReaction,
    HoldingGunIdle,
    GunShoot,
    BulletHitAndFall,
    DameVorlaSniffandFall,
    GorillaHit,
    JoryScaredFromGhost,
}

/// <summary>Directions, in degrees around the vertical axis.</summary>
public enum CharacterMoveType
{
    FaceTargetLeft = -90,
    FaceCamera = -180,
    FaceTargetRight = 90,
}

/// <summary>A character in the newer pin puzzles. He walks to a waypoint, falls where the floor ends, and turns.</summary>
public class CharacterControl : Component
{
    public Characters playerType = Characters.TEACHER;
    public int currentAnimState,
        oldAnimState;

    [Required]
    public Animator animator = null!;
    public float MoveSpeed = 1.5f,
        RotationSpeed = 12,
        groundDistance = 0.2f;
    public bool isCharacterGrounded;
    public SkinnedModel[] skinMeshes = [];
    public int GroundLayer;
    public WayPoint? destinationPoint;
    public float rotationValue;

    /// <summary>
    /// One slot is enough, because only whether anything was found matters. Reusing the array
    /// avoids an allocation per frame.
    /// </summary>
    readonly Collider[] ground = new Collider[1];
    Routine? walking,
        turning;

    protected override void OnFrame() => isCharacterGrounded = Physics.InSphere(Position, groundDistance, ground, GroundLayer) > 0;

    public void setAnimatorStates(int i)
    {
        if (i == (int)AnimState.NoAnimation || !animator.Object.ActiveInScene)
            return;
        currentAnimState = i;
        animator.Set("State", i);
    }

    public void moveThePlayer()
    {
        if (!Object.ActiveInScene)
            return;
        Stop(walking);
        walking = Run(Walk());
    }

    IEnumerator<Wait> Walk()
    {
        // The animation must be chosen before the walk starts, because this is the one that the
        // walk keeps returning to.
        oldAnimState = currentAnimState;
        while (true)
        {
            yield return Wait.EndOfFrame;
            // Ends the walk when the waypoint is gone, already reached, or no more than 0.2 away.
            if (destinationPoint is not { isReached: false } || this.DistanceTo(destinationPoint.Object) <= 0.2f)
                yield break;
            animator.Set("State", isCharacterGrounded ? currentAnimState : (int)AnimState.fall);
            // In the air he plays the fall animation and takes no step, but the loop goes on, so
            // he resumes walking once he lands.
            if (!isCharacterGrounded)
                continue;
            this.WalkTo(destinationPoint.Object, MoveSpeed);
            // An animation set by others during the walk therefore lasts only until the next step
            // on the ground, after which the remembered one returns.
            currentAnimState = oldAnimState;
        }
    }

    /// <summary>Turns the character to an angle, and cancels any turn still in progress.</summary>
    public void PlayerRotation(int angle)
    {
        // Stored even if the object is inactive, although no turn starts then.
        rotationValue = angle;
        if (!Object.ActiveInScene)
            return;
        Stop(turning);
        turning = Run(TurnRound());
    }

    IEnumerator<Wait> TurnRound()
    {
        // Each step covers only a share of the remaining angle, so the loop settles for one
        // degree. At speed 12 and a frame of 0.02 seconds the share is 0.24, which takes 90
        // degrees to about 68.
        while (MathF.Abs(Turn.Signed(Object.Angles.Y - rotationValue)) > 1)
        {
            Rotation = Quaternion.Slerp(
                Rotation,
                Turn.Of(Object.Angles with { Y = rotationValue }),
                MathF.Min(1, Time.Delta * RotationSpeed)
            );
            yield return Wait.NextFrame;
        }
    }
}
