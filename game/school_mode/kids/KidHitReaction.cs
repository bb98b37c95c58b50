using badStundent;
using static badStundent.InSchool;

/// <summary>What pranks do to a classmate.
/// Each prank interrupts his day and starts a clip, whose events end in <see cref="RestartKidAI"/>.</summary>
public partial class KidHitReaction : Component
{
    [Required]
    public Animator anim = null!;

    [Required]
    public AiLocomotionKid kidLocomotion = null!;

    public bool isInCafe,
        isInPlayArea;
    public int playCountGP,
        flailCount,
        beeCount,
        microwaveRunCount,
        ketchupRunCount,
        scaredRunCount,
        taskCount;

    /// <summary>True from the moment of a prank until he goes back to his day.</summary>
    public bool IsReacting { get; private set; }

    SceneObject Kid => kidLocomotion.Object;

    bool Sits => anim.Acting() is "Task1" or "Task2" or "Task3" or "Task15" or "Giggle";

    protected override void ContactBegan(Collider other)
    {
        isInCafe |= other.Tag == "Cafe";
        isInPlayArea |= other.Tag == "PlayArea";
        kidLocomotion.shouldClimbSlide |= other.Tag == "SlideTrigger";
    }

    protected override void ContactEnded(Collider other)
    {
        isInCafe &= other.Tag != "Cafe";
        isInPlayArea &= other.Tag != "PlayArea";
    }

    // -- interrupting his day, and going back to it

    public void DisableKidBeforeAction()
    {
        StopAll();
        CancelAll();
        ClearEffects();
        mess.Active = false;
        IsReacting = true;
        kidLocomotion.Interrupt();
        kidLocomotion.isInWaterPuddle = kidLocomotion.isHorseRiding = kidLocomotion.isDancing = false;
    }

    /// <summary>Starts a reaction. Returns false while he is lying on the floor, where nothing can reach him.</summary>
    bool React(string trigger, bool facesPlayer = false, Mesh? leftWith = null)
    {
        if (kidLocomotion.IsLimp || !Object.ActiveInScene)
            return false;
        var sits = Sits;
        DisableKidBeforeAction();
        // Moves him off his seat; otherwise he would stand in the middle of it.
        if (sits)
            Kid.Glide(Kid.Position + Kid.Right * (Vector3.Dot(Hub.player.Position - Kid.Position, Kid.Right) > 0 ? 0.45f : -0.45f), 0.25f);
        if (facesPlayer)
            Kid.Face(Hub.player.Position);
        anim.Trigger(trigger);
        IsLeftWith(leftWith);
        return true;
    }

    /// <summary>True while he is lying on the floor or is getting up.</summary>
    public bool IsDown => Object.ActiveInScene && (kidLocomotion.IsLimp || anim.Acting() == "GetUp");

    public void RestartKidAI()
    {
        if (!Object.ActiveInScene || anim.Acting() == "GetUp" && !kidLocomotion.IsLimp)
            return;
        if (kidLocomotion.IsLimp)
            RestartAfterRagDollEffect();
        else
            Recover();
    }

    /// <summary>Makes him get up where he lies.
    /// If he has landed where nobody can walk, he gets up at the school's respawn point.</summary>
    public void RestartAfterRagDollEffect()
    {
        const float SeenFor = 4;
        if (!kidLocomotion.IsLimp || !Object.ActiveInScene)
            return;
        // After the film of the prank, the player gets some time to see what it has done to the classmate.
        if (SchoolFilm.Current != null)
        {
            Later(nameof(RestartAfterRagDollEffect), SeenFor);
            return;
        }
        var hips = kidLocomotion.ragDollRigidBodies[0].Position;
        CancelAll();
        kidLocomotion.ToggleRigidBodies(true);
        Kid.Position = Navigation.Nearest(hips with { Y = 0 }, 2) ?? Hub.respawnPosition.Position;
        anim.Act("GetUp");
    }

    /// <summary>Called when he is on his feet again. Sends him back to his day.</summary>
    public void Recover()
    {
        StopAll();
        CancelAll();
        ClearEffects();
        IsReacting = false;
        kidLocomotion.isInWaterPuddle = kidLocomotion.isHorseRiding = kidLocomotion.isKetchupHit = kidLocomotion.isFoodFighting = false;
        Board.screamAudioSource.Stop();
        if (Hub.isFoodFight && isInCafe)
        {
            StartFoodFight();
            return;
        }
        kidLocomotion.Enabled = kidLocomotion.NavAgent.Enabled = true;
        kidLocomotion.StartKidAI();
    }

    /// <summary>Makes him go limp, so that the caller can throw him. He gets up after the given number of seconds.
    /// Returns false if he is already down.</summary>
    public bool KnockOver(float seconds, Vector3? awayFrom = null)
    {
        if (kidLocomotion.IsLimp || !Object.ActiveInScene)
            return false;
        DisableKidBeforeAction();
        if (awayFrom is { } source)
            Kid.Face(Kid.Position * 2 - source, seconds: 0);
        kidLocomotion.ToggleRigidBodies(false);
        countingStarsFx.Switch(true);
        PlayScreamSound();
        Later(nameof(RestartAfterRagDollEffect), seconds);
        return true;
    }

    // -- thrown things

    public void OnKetchupHitReaction() => kidLocomotion.isKetchupHit = React("KetchupReaction", facesPlayer: true);

    public void MakeKidCount() => React("CalculatorCount", facesPlayer: true);

    public void KidPlungerHit() => React("PlungerHit", facesPlayer: true);

    public void KidSneezeReaction() => React("KidSneeze", facesPlayer: true, chalk);

    public void MoveKidToBananaSlipPosition()
    {
        if (kidLocomotion.isInWaterPuddle || !React("BananaSlip", facesPlayer: true))
            return;
        kidLocomotion.isInWaterPuddle = true;
        peel.Switch(true);
    }

    public void KidFartBombReaction()
    {
        if (React("FartBomb", facesPlayer: true))
            MakePassedKidsLaugh(Hub.libraryKids);
    }

    public void OnColorBottleHit()
    {
        var drawn = Chance.Between(0, paints.Length);
        if (!React("ColorRun", facesPlayer: true, paints[drawn]))
            return;
        Board.PlayAudioClip(Board.hitSound);
        paintSplats[drawn].Flash();
    }

    public void OnHitReactionKid(bool isDiscoBall, bool isBeeHive)
    {
        Hub.isObjectThrownByPlayer &= !isDiscoBall && !isBeeHive;
        if (isDiscoBall)
        {
            Hub.MakeKidsDance();
            EnableDiscoBall();
        }
        else if (!isBeeHive)
            CryOrRage(Chance.Between(0, 4));
        else if (React("KidBeeHive", facesPlayer: true))
            EnableBeeHive();
    }

    void CryOrRage(int drawn)
    {
        if (React((drawn < 2 ? "KidCry" : "KidAngry") + drawn, facesPlayer: true))
            kidAudioSource.Play(drawn < 2 ? Board.kidCrySound : Board.kidAngrySound);
    }

    public void OnSlapReaction() => Run(SlapReactionEffect(isHit: false));

    IEnumerator<Wait> SlapReactionEffect(bool isHit)
    {
        yield return Wait.Seconds(0.2f);
        Board.PlayAudioClip(isHit ? Board.hitSound : Board.slapSound);
        Board.PlayRandomKidDialogue();
        var drawn = Chance.Between(0, 4);
        if (drawn >= 2)
            CryOrRage(drawn);
        else if (KnockOver(3))
            kidLocomotion.AddForceToRagdollNew(15, 15);
    }

    public void DanceIndiaDance()
    {
        if (React("KidDance0", facesPlayer: true))
            kidLocomotion.isDancing = true;
    }

    // -- devices and traps

    public void OnMicrowaveBlastReaction() => React("BlastReaction");

    public void OnSodaBlast() => React("SodaBlast");

    public void OnSandTubBlastReaction() => React("SandBlastReaction");

    public void MoveKidToWaterSlipPosition(SceneObject slipPos) => Slip("WaterSlip", slipPos);

    public void MoveKidToPencilSlipPosition(SceneObject slipPos, Mesh? leftInHair = null) => Slip("PencilSlip", slipPos, leftInHair);

    void Slip(string trigger, SceneObject towards, Mesh? leftInHair = null)
    {
        if (kidLocomotion.isInWaterPuddle || !React(trigger))
            return;
        kidLocomotion.isInWaterPuddle = true;
        // What he slipped on gets stuck in his hair only once he has landed in it.
        if (leftInHair != null)
            this.After(0.8f, () => IsLeftWith(leftInHair));
        // There is only room for one person at the centre of a trap. Anybody else falls where he is.
        if (
            !Hub.kidsToDance.Exists(other =>
                other != this && other.kidLocomotion.isInWaterPuddle && Vector3.Distance(other.Position, towards.Position) < 1
            )
        )
            Kid.Glide(towards.Position with { Y = Kid.Position.Y }, 0.5f);
    }

    public void MoveKidToSeeSawPosition(SceneObject seesawPos, SceneObject rotatePos)
    {
        if (!React("KidFlail"))
            return;
        kidLocomotion.isHorseRiding = kidLocomotion.isInWaterPuddle = true;
        Kid.Glide(seesawPos.Position, 0.3f);
        Kid.TurnTo(Turn.PitchYaw(rotatePos.Position - seesawPos.Position).Yaw, 0.3f);
    }

    public void KidFlail()
    {
        const int Loops = 10,
            AfterTheFilm = 8;
        flailCount++;
        if (SchoolFilm.Current != null)
            flailCount = Math.Min(flailCount, Loops - AfterTheFilm);
        if (flailCount < Loops)
            return;
        flailCount = 0;
        MakePassedKidsLaugh(Hub.PlayAreaKids);
        RockingHorseReaction.instance!.ThrowKid();
    }

    /// <summary>Sends him up the ladder of the slide and straight down again.</summary>
    public void MoveKidToSlide(SceneObject slidePos) => kidLocomotion.Get<AINavigation>()!.GoSliding(slidePos);

    public void MoveKidToConfettiBlastPosition()
    {
        if (!React("PeerIn"))
            return;
        Kid.Glide(Hub.confettiBlastPos!.Position, 0.3f);
        Kid.TurnTo(Turn.PitchYaw(Hub.confettiRotatePos!.Position - Hub.confettiBlastPos.Position).Yaw, 0.2f);
        Hub.After(ConfettiLauncherReaction.PeersFor, PlayConfettiAnimation);
    }

    public void PlayConfettiAnimation() => ConfettiLauncherReaction.instance!.ThrowKid();

    public void MakePassedKidsLaugh(List<KidHitReaction> kids)
    {
        foreach (var other in kids)
            if (other != this && other.kidLocomotion.IsFree)
                other.Answer("Laugh", Kid);
    }

    /// <summary>Makes him turn to somebody and react.</summary>
    public void Answer(string trigger, SceneObject whom)
    {
        if (React(trigger))
            Kid.Face(whom.Position, 0.2f);
    }

    /// <summary>
    /// Makes him laugh at somebody near him who has been hit. If he is sitting, he stays seated.
    /// If he is on his way somewhere, he ignores it.
    /// </summary>
    public void LaughAt(SceneObject victim)
    {
        var task = anim.Acting();
        if (!kidLocomotion.IsFree || !task.StartsWith("Task") || task == "Task10" || Vector3.Distance(victim.Position, Kid.Position) > 7)
            return;
        var laugh = Sits ? "Giggle" : "Jeer";
        anim.Act(laugh);
        Get<Figure>()!.LooksAt = FaceOf(victim);
        Hub.After(
            Chance.Between(3f, 4f),
            () =>
            {
                Get<Figure>()!.LooksAt = null;
                if (anim.Acting() == laugh)
                    anim.Act(task);
            }
        );
    }

    public void MakeKidsLaugh() => MakePassedKidsLaugh([.. Hub.PlayAreaKids.Take(5)]);

    /// <summary>Calls four classmates from the playground to watch him.</summary>
    public void MoveOtherKidsToPos()
    {
        foreach (var other in Hub.PlayAreaKids.Take(4))
            if (other != this && other.kidLocomotion.IsFree)
                other.kidLocomotion.ComeTo(Hub.laughPos!.Position, Hub.laughRot!.Position, 0.8f);
    }

    /// <summary>Called by a task's clip each time it loops. Outside the cafeteria, the tenth loop ends the task.</summary>
    public void ResetKidSpeed()
    {
        ResetSpeed();
        if (isInCafe || ++taskCount < 10)
            return;
        taskCount = 0;
        RestartKidAI();
    }

    public void ResetSpeed() => kidLocomotion.SetNavMeshSpeed(0);

    // -- called during the film of the prank that he plays in the mini game

    public void EnableRageDoll()
    {
        kidLocomotion.ToggleRigidBodies(false);
        kidLocomotion.AddForceToRagdollTowardsTeacher(14, 9);
    }

    public void ResetOnlyRagDolls() => kidLocomotion.ToggleRigidBodies(true);

    public void ResetKidRagdoll()
    {
        ResetOnlyRagDolls();
        Hub.kidCutsceneManager!.DisableCinematics();
    }

    // -- running about: the clip of each run calls one of these methods in each loop

    public void MicrowaveRunAnim()
    {
        if (RunsOn(ref microwaveRunCount, 10))
            kidLocomotion.GetRandomWaypointForBurgerEndRun(isMicrowaveBlast: true);
    }

    public void KetchupRunAnim()
    {
        if (RunsOn(ref ketchupRunCount, 7))
            kidLocomotion.GetRandomWaypointForBurgerEndRun(isKetchup: true);
    }

    public void SodaBlastRun()
    {
        if (RunsOn(ref playCountGP, 10))
            kidLocomotion.GetRandomWaypointForBurgerEndRun(isSodaBlast: true);
    }

    public void SandBlastRun()
    {
        if (RunsOn(ref playCountGP, 10))
            kidLocomotion.GetRandomWaypointForBurgerEndRun(isSandBlast: true);
    }

    public void KidScaredRun()
    {
        if (scaredRunCount % 2 == 0)
            PlayScreamSound();
        if (RunsOn(ref scaredRunCount, 12, allScream: false))
            kidLocomotion.GetRandomWaypointForBurgerEndRun(isPlungerRun: true);
    }

    public void BeeHiveRunAnim()
    {
        if (beeCount == 0)
        {
            Board.PlayAudioClip(Board.kidRunSound);
            PlayScreamSound();
        }
        if (RunsOn(ref beeCount, 12, allScream: false))
            kidLocomotion.GetRandomWaypointForBurgerEndRun();
    }

    /// <summary>Counts one loop of a run, and ends the run after the last loop.</summary>
    bool RunsOn(ref int count, int loops, bool allScream = true)
    {
        if (count == 0 && allScream)
            Board.PlayKidScreamChaosSound();
        if (++count < loops)
            return true;
        count = 0;
        kidLocomotion.AnimateOnHit();
        RestartKidAI();
        return false;
    }

    public void MiniGameKidRun()
    {
        if (playCountGP++ > 0 || !React("MinigameRun"))
            return;
        Board.PlayKidScreamChaosSound();
        kidLocomotion.GetRandomWaypointForBurgerEndRun();
    }
}
