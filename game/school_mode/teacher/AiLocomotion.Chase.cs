using static badStundent.InSchool;

namespace badStundent;

/// <summary>The teacher's chase. After a prank, and only then, she runs after the player for a while.</summary>
public partial class AiLocomotion
{
    const float ChaseSpeed = 1.6f;

    public float chaseTime = 12;

    /// <summary>What she holds up by the collar: the template of the player, the template of a classmate, and her current catch.</summary>
    public SceneObject? kidInsideHandPrefab,
        kidAIInsideHandPrefab,
        kidInsideHand;

    [Required]
    public SceneObject dameVorlaRightHand = null!;

    [Required]
    public Collider normalModelCollider = null!;

    /// <summary>True from a prank that she won't forgive until she has given up the chase after it.</summary>
    public bool HasItInForHim => (isHitByObjectByPlayer || IsBreakingItem) && !letsItPass && !ThisLevel.allTasksCompleted;

    /// <summary>True while she is running after him, or will be as soon as she has pulled herself together.</summary>
    public bool IsAfterHim =>
        HasItInForHim
        && (TeacherState == TeacherState.ChasePropSound || IsPending(nameof(MakeTeacherChase)) || animator.Acting() == "CatScratch");

    /// <summary>How much breath she has left: 1 when she sets off, 0 when she gives up.</summary>
    public float Breath => MathF.Max(0, 1 - hasRunFor / chaseTime);

    /// <summary>How many seconds she has run in this chase.
    /// A slip or another prank pauses the count, but doesn't let her get her breath back.</summary>
    float hasRunFor;

    public void MakeTeacherChase()
    {
        teacherAnimHandler.SetRedAlertIcon(0);
        teacherAnimHandler.DeactiveDizzyParticles();
        NavAgent.IsStopped = false;
        ActiveNormalModel();
        animator.Act("Movement");
        if (ThisLevel.allTasksCompleted)
            return;
        TeacherState = TeacherState.ChasePropSound;
        Run(CheckDisToCaughtPlayer());
        Run(fieldOfView.TeacherChaseCatOnPropHit());
    }

    public void ChasePlayerToCaught()
    {
        if (!NavAgent.Enabled || ThisLevel.allTasksCompleted)
            return;
        TeacherState = TeacherState.ChasePropSound;
        NavAgent.Destination = (Hub.slapByAI ? Hub.kidPos! : Hub.player).Position;
        NavAgent.Speed = ChaseSpeed;
        NavAgent.IsStopped = false;
    }

    /// <summary>Called when a film or a task's page interrupts her chase. After it, the chase begins again with her shout.</summary>
    public void BreakOffChase()
    {
        if (!Hold(TeacherState.PerformReaction))
            return;
        animator.Act("Movement");
        AnimateOnHit();
    }

    /// <summary>Makes her give up once she has run for long enough.</summary>
    public IEnumerator<Wait> CheckDisToCaughtPlayer()
    {
        for (; hasRunFor < chaseTime; hasRunFor += Time.Delta)
            yield return Wait.NextFrame;
        if (!fieldOfView.PlayerIsInCollider && IsPranked)
            GiveUp();
    }

    /// <summary>Called when she can't see him anywhere. She looks around, and goes back to her rounds.</summary>
    public void GiveUp()
    {
        AfterChaseEndingScenerio();
        if (ThisLevel.allTasksCompleted)
            return;
        StopAll();
        TeacherState = TeacherState.Idle;
        animator.Trigger("LookAround");
        Later(nameof(GetRandomWaypoint), 2.967f);
    }

    public void AfterChaseEndingScenerio()
    {
        ForgetPranks();
        fieldOfView.EndChaseMusic();
        teacherAnimHandler.isAlreadyRunning = false;
        animator.Act("Movement");
        if (!ThisLevel.allTasksCompleted)
            StartDameVorla();
    }

    public void AnimateOnHitNoChase()
    {
        ActiveNormalModel();
        animator.Act("Movement");
        StopRunning();
        NavAgent.Speed = 0;
        if (!ThisLevel.allTasksCompleted)
            Run(fieldOfView.TeacherNoChaseCatOnPropHit());
    }

    public void ActiveNormalModel()
    {
        normalModelCollider.Enabled = false;
        hitAbility = AbilityType.None;
        // Runs on another component, because her own delayed calls are cancelled as soon as she does something else.
        fieldOfView.After(2, EnableNormalModelBoxCollider);
    }

    public void EnableNormalModelBoxCollider() => normalModelCollider.Enabled = true;

    /// <summary>Called when she has caught somebody.</summary>
    public void Distracted(SceneObject pos)
    {
        StopAllCorroutinesOfAI();
        IsDistracted = true;
        TeacherState = TeacherState.CaughtPlayer;
        NavAgent.ClearPath();
        NavAgent.Speed = 0;
        Object.Face(pos.Position);
        animator.Act("Grab");
        Pranksound?.StopAllSounds();
        PlayTeacherAudio(Chance.Of(ChaseClips));
    }
}
