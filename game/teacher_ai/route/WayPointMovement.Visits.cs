using static InLevel;

/// Her visits: when she has left the player alone for a long time, she comes to see him.
public partial class WayPointMovement
{
    /// <summary>Seconds until she comes to see what the player is doing, and the number that the countdown starts from.</summary>
    public int remainingTimeToMoveToPlayer,
        remainingTimeValue = 80;

    /// <summary>
    /// True while she is coming to see him. If a catch or a prank interrupts the visit, this stays true, and she never visits him again.
    /// </summary>
    public bool isMovingToPlayer;

    /// <summary>Seconds until she leaves her task to see him; infinite if she won't.</summary>
    public float SecondsToVisit =>
        isMovingToPlayer || isCameraEnlarged || NeverVisits || neighborController.Doing != Doing.Working || Call != null
            ? float.PositiveInfinity
            : MathF.Max(0, remainingTimeToMoveToPlayer);

    static bool NeverVisits => Constant.currentEpisode == 1 && Constant.CurrLevel == 2;

    public void MoveToPlayerMethod() => Run(MoveToPlayer());

    /// <summary>The last seconds of the countdown, which begin only if he could hide from her.</summary>
    public const int LastSeconds = 20;

    /// <summary>
    /// Counts the seconds until her next visit, but not while he can't move, and not to the end while he couldn't hide from her,
    /// as in the far corner of the cellar. In level 2 of episode 1 she never comes.
    /// A prank or a catch ends the countdown, and <see cref="ReduceCamera"/> starts a new one.
    /// </summary>
    public IEnumerator<Wait> MoveToPlayer()
    {
        yield return Wait.Seconds(1);
        if (!IsHeHeld)
            remainingTimeToMoveToPlayer--;
        if (remainingTimeToMoveToPlayer < LastSeconds && !HidingSpot.IsNearerToHim)
            remainingTimeToMoveToPlayer = LastSeconds;
        if (
            remainingTimeToMoveToPlayer <= 0
            && !isMovingToPlayer
            && neighborController.Doing == Doing.Working
            && Call == null
            && !Hub.mhud.isLevelCompleted
            && !NeverVisits
        )
        {
            isMovingToPlayer = true;
            StartMovementToPlayer();
        }
        MoveToPlayerMethod();
    }

    /// <summary>True while a film or a page fills the screen. Her visit then has to wait, because he couldn't run from her.</summary>
    static bool IsHeHeld => Hub.playerController is { controller3DExample.isActive: false };

    public void StartMovementToPlayer()
    {
        neighborController.Begin(Doing.Visiting);
        // Her task may have kept her from looking round, but now she wants to see him.
        LookOut(true);
        enemyAnimationController.resetRotations();
        StopAll();
        enemyAnimationEvents.DisableAllHoldingItems();
        enemyAnimationController.ChangeAnimationState(Enemy_States.Walk, 1, Enemy_Face_States.HappyFace);
        navAgent.Speed = 1;
        if (navAgent.Enabled && playerObject.Exists())
            navAgent.Destination = playerObject.Position;
        lookAtTarget(Vector3.Zero, 0.3f, true);
        new Act { FaceLayer = (1, 0) }.SetLayers(this, enemyAnimationController);
        Run(TrackEnemyMovementToPlayer());
    }

    bool IsVisiting => neighborController.Doing == Doing.Visiting;

    /// <summary>Within 5 m of him she stops, looks angry, and soon goes back to her task.</summary>
    public IEnumerator<Wait> TrackEnemyMovementToPlayer()
    {
        do
        {
            yield return Wait.Seconds(1);
            if (!navAgent.IsRunning)
                yield break;
        } while (IsVisiting && navAgent.Remaining > 5);

        // If something has interrupted her visit, it will also send her on her way again, so that isn't done here.
        if (IsVisiting)
        {
            enemyAnimationController.ChangeAnimationState(Enemy_States.Idle, 1, Enemy_Face_States.AngryFace);
            navAgent.Speed = 0;
            ResumeAfter(3);
        }
        remainingTimeToMoveToPlayer = remainingTimeValue;
        yield return Wait.Seconds(2);
        isMovingToPlayer = false;
    }
}
