using static badStundent.InSchool;

namespace badStundent;

/// <summary>Methods called by the teacher's animation clips. They show props, play sounds, count her runs,
/// and finally send her back to her rounds.</summary>
public partial class AnimationHandler : Component
{
    [Required]
    public AiLocomotion teachAILocomotion = null!;

    [Required]
    public Animator teacherAnimator = null!;

    public bool isAlreadyRunning;
    public int playCount,
        playCountGP,
        plungerCount,
        hotSauceRun;

    AiLocomotion She => teachAILocomotion;

    // -- returning to her rounds

    public void MovementStartAgain() => HandBack(She.MovementStartAgain);

    public void MovementStartAgainForSlap() => HandBack(She.MovementStartAgainForSlap);

    public void EndofAbilityAnimationUsedAsPerNeed() => HandBack(She.EndofAbilitiesAnimation);

    void HandBack(Action recover)
    {
        plungerOnDameVorlaFace.Switch(false);
        ToggleHairsReverse();
        if (!Hub.SwitchToBossIfDue())
            recover();
        Hub.hitByPlayer = false;
    }

    public void RestartDameVorla()
    {
        DisableWaterCovering();
        She.RestartDameVorlaAfterFun();
    }

    public void RotateTowardsPlayer() => She.RotateTowardsPlayer(false, false);

    public void EndofDiscoDance()
    {
        She.DisableDiscoDance();
        She.DisableDiscoProps();
    }

    public void StopKidDancing()
    {
        foreach (var kid in Hub.kidsToDance)
            kid.RestartKidAI();
    }

    public void EndBeeHive() => She.DisableBeeHive();

    public void GetRandomWayointtoRun(bool isKetchup) => She.GetRandomWaypointForBurgerEndRun(isKetchup);

    public void StandStill()
    {
        She.StopRunning();
        She.NavAgent.ClearPath();
    }

    public void EndOfHit()
    {
        if (Hub.slapByAI)
        {
            // A classmate dangles from her hand for as long as the player would.
            She.fieldOfView.Later(nameof(FieldOfView.EndOfAIAnimation), 2);
            return;
        }
        She.fieldOfView.EndOfHitAnimation();
    }

    public void AttackAnimationComplete() => Hub.thirdPersonController.DisableAttack();

    public void SpawnAngryEmoji() => EmojiSpawner.instance?.SpawnAngryEmoji(Object);

    public void SpawnLaughEmoji() => EmojiSpawner.instance?.SpawnLaughEmoji(Object);

    // -- running about: the clip of each run calls one of these methods in each loop

    public void PlayRunGPAnimation()
    {
        if (playCountGP % 2 == 0)
            Board.PlayAudioClip(BurgerSniffingSound);
        if (!GoesOn(ref playCountGP, 10))
            return;
        She.enableBees();
        GetRandomWayointtoRun(isKetchup: false);
    }

    public void PlayKetchupRunAnimation()
    {
        if (playCountGP == 0)
            PlayLongScream();
        if (GoesOn(ref playCountGP, 7))
            GetRandomWayointtoRun(isKetchup: true);
    }

    public void PlayPlungerRunAnimation()
    {
        if (plungerCount % 2 == 0)
            PlayLongScream();
        if (GoesOn(ref plungerCount, 10))
            GetRandomWayointtoRun(isKetchup: true);
    }

    public void HotSauceRunAnimation()
    {
        Board.PlayAudioClip(hotSauceRun % 2 == 1 ? longScreamSound : BurgerSniffingSound);
        if (GoesOn(ref hotSauceRun, 3))
            GetRandomWayointtoRun(isKetchup: false);
    }

    public void PlayElectrocuteAnimation() => GoesOn(ref playCountGP, 4);

    /// <summary>Called by the clips of the fiery burger. She runs for two loops, and then the burger goes off.</summary>
    public void PlayRunningAnimation()
    {
        playCount = (playCount + 1) % 3;
        teacherAnimator.Act(playCount == 0 ? "Blast" : "Run");
    }

    /// <summary>Resets the counts of all runs. Otherwise, a run that was cut short would also shorten the next one.</summary>
    public void ForgetRuns() => playCount = playCountGP = plungerCount = hotSauceRun = 0;

    /// <summary>Counts one loop of a run, and ends the reaction after the last loop.</summary>
    bool GoesOn(ref int count, int loops)
    {
        if (++count < loops)
            return true;
        count = 0;
        Board.genericAudioSource.Stop();
        She.DisableProps();
        EndofAbilityAnimationUsedAsPerNeed();
        return false;
    }
}
