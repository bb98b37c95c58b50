using static badStundent.InSchool;

namespace badStundent;

/// <summary>What pranks do to the teacher.
/// Each starts a clip, whose events show the effects and finally call one of the recovery methods.</summary>
public partial class AiLocomotion
{
    /// <summary>The kinds of prank played on her. Any of the three makes her chase the player.</summary>
    public bool isHitByObjectByPlayer,
        hitByAbility,
        IsBreakingItem;

    public AbilityType hitAbility;

    /// <summary>True while she is running about between random places.</summary>
    public bool isRandomRunning => TeacherState == TeacherState.BurgerRun;

    /// <summary>True if a lesson told the player to play this prank. It then has no consequences: she only wonders who it was.</summary>
    public bool letsItPass;

    public SceneObject? discoProps,
        teacherBeeHive,
        plunger,
        Bees,
        HitParticles,
        AngryParticle,
        electrocutedParticle,
        teacherSlapTrigger,
        gloveStick,
        cloudVFX,
        skeleton,
        sneezeVfx,
        dustVfx;

    public AudioClip? electrocuteSfx,
        sneezeSound,
        teacherAlertAudio;

    readonly List<SceneObject> wayPointsDataForRunning = [];

    public bool IsPranked => isHitByObjectByPlayer || hitByAbility || IsBreakingItem;

    void ForgetPranks()
    {
        isHitByObjectByPlayer = hitByAbility = IsBreakingItem = false;
        hasRunFor = 0;
    }

    /// <summary>Takes her out of whatever she is doing.
    /// Returns false while she is flying through the air or holding somebody, because then nothing can reach her.</summary>
    bool Hold(TeacherState? state)
    {
        if (!IsRunning || IsLimp || TeacherState == TeacherState.CaughtPlayer)
            return false;
        if (TeacherState == TeacherState.ChasePropSound)
            fieldOfView.EndChaseMusic();
        // A slip interrupts a run or a chase, but not her rounds.
        if (state != null || TeacherState is TeacherState.ChasePropSound or TeacherState.BurgerRun)
            TeacherState = state ?? TeacherState.GetHit;
        // If a power-up's scene is cut short, its end never comes, so the new prank has to bring her back to normal.
        isHitByObjectByPlayer |= hitByAbility;
        hitByAbility = letsItPass = false;
        StopAllCorroutinesOfAI();
        IsDistracted = true;
        isDancing = false;
        NavAgent.Speed = 0;
        NavAgent.IsStopped = false;
        NavAgent.TurnsWithPath = true;
        DisableProps();
        teacherAnimHandler.ForgetRuns();
        audioSource.Stop();
        return true;
    }

    /// <summary>Turns her towards the player, and makes her react to a prank. Returns false if nothing can reach her.</summary>
    bool Suffer(string trigger, TeacherState? state = TeacherState.PerformReaction)
    {
        if (!Hold(state))
            return false;
        Hub.isObjectThrownByPlayer = false;
        Object.Face(Hub.player.Position);
        animator.Trigger(trigger);
        return true;
    }

    bool Slip(string trigger, SceneObject? towards = null)
    {
        if (animator.Acting() == trigger || !Hold(null))
            return false;
        animator.Trigger(trigger);
        if (towards != null)
            Object.Glide(towards.Position with { Y = Position.Y }, 0.5f);
        return true;
    }

    public void DistractedDameVorlaByPropSound(bool discoBallHit, bool beeHiveHit)
    {
        if (discoBallHit || beeHiveHit)
        {
            if (Suffer(discoBallHit ? "Dance" : "BeeHive"))
                RotateTowardsPlayer(discoBallHit, beeHiveHit);
        }
        else if (isHitByObjectByPlayer)
        {
            if (Suffer("Hit"))
                RotateTowardsPlayer(false, false);
        }
        else if (Hold(TeacherState.PerformReaction))
        {
            animator.Act("Movement");
            Later(nameof(AnimateOnHit), 0.5f);
        }
    }

    public void RotateTowardsPlayer(bool isDiscoBall, bool isBeeHive)
    {
        Object.Face(Hub.player.Position);
        if (isDiscoBall)
        {
            EnableDiscoProps();
            PlayDiscoDance();
            Hub.LayDiscoFloor(Position);
        }
        else if (isBeeHive)
            EnableBeeHive();
        else
        {
            TeacherState = TeacherState.GetHit;
            animator.Set("AngryReaction", Chance.Between(0, 2));
        }
    }

    public void MakeTeacherSlip() => Suffer("WaterSlip");

    public void MakeDameVorlaSlip(SceneObject slippingPos) => Slip("WaterSlip", slippingPos);

    public void MakeDameVorlaBananaSlipping()
    {
        if (!Slip("BananaSlip"))
            return;
        Object.Face(Hub.player.Position);
        teacherAnimHandler.Show(teacherAnimHandler.peel);
    }

    public void MakeDameVorlaSlipBanana(SceneObject slippingPos) => Slip("PencilSlip", slippingPos);

    public void PlayDameVorlaKetchupHitReaction() => Suffer("HotSauce", state: null);

    public void PlayDameVorlaHotSauceReaction() => Suffer("HotSauce");

    public void PlayDameVorlaPlungerReaction() => Suffer("PlungerHit");

    public void PlayDameVorlaFartLaunch() => Suffer("FartBomb");

    public void PlayDameVorlaCakeHitReaction() => Suffer("CakeHit");

    public void PlayDameVorlaIronHitReaction() => Suffer("IronHit");

    public void PlayHitAnimation() => Suffer("Hit");

    public void Scratched() => Suffer("CatScratch");

    public void DameVorlaReactionFromAi()
    {
        if (Suffer("Hit"))
            RotateTowardsPlayer(false, false);
    }

    public void ElectrocuteDameVorla()
    {
        if (!Suffer("Electrocute"))
            return;
        electrocutedParticle.Switch(true);
        Board.ToggleBackground(false);
        PlayDiscoDance();
        PlayTeacherAudio(electrocuteSfx);
    }

    public void PlayDameVorlaSneezeReaction()
    {
        if (!Suffer("Sneeze"))
            return;
        PlayTeacherAudio(sneezeSound);
        dustVfx.Flash();
        teacherAnimHandler.Show(teacherAnimHandler.chalk);
    }

    public void PlayDameVorlaStickSlapReaction()
    {
        if (!Hold(TeacherState.PerformReaction))
            return;
        animator.Act("Dreads");
        gloveStick.Switch(true);
        Run(nameof(SlapJump));
    }

    IEnumerator<Wait> SlapJump()
    {
        yield return Wait.Seconds(1);
        Board.PlayAudioClip(Board.slapSound);
        gloveStick.Switch(Suffer("CatScratch"));
        HitParticles.Flash();
        if (gloveStick is { Active: true })
            teacherAnimHandler.Show(teacherAnimHandler.handPrint);
    }

    /// <summary>Starts a power-up's scene, while she slowly turns towards the player.</summary>
    public void UndergoAbility(string trigger)
    {
        if (!Suffer(trigger))
            return;
        hitByAbility = true;
        Object.Face(Hub.player.Position, seconds: 1);
    }

    // -- running about

    /// <param name="isKetchup">Whether she runs from one classmate to another.</param>
    public void GetRandomWaypointForBurgerEndRun(bool isKetchup)
    {
        NavAgent.IsStopped = false;
        if (isRandomRunning)
            return;
        wayPointsDataForRunning.Clear();
        wayPointsDataForRunning.AddRange(isKetchup && !isMiniGame ? Hub.AIKids : [gb2!, .. gb2!.Children]);
        TeacherState = TeacherState.BurgerRun;
        NavAgent.TurnsWithPath = true;
        NavAgent.Speed = 3;
        SetNewDestination();
    }

    public void SetNewDestination()
    {
        if (wayPointsDataForRunning.Count > 1)
            NavAgent.Destination = wayPointsDataForRunning[Chance.Between(1, wayPointsDataForRunning.Count)].Position;
    }

    public void StopRunning()
    {
        if (isRandomRunning)
            TeacherState = TeacherState.PerformReaction;
    }

    // -- recovering

    public void MovementStartAgain()
    {
        isDancing = false;
        audioSource.Loop = false;
        Board.ToggleBackground(true);
        if (!hitByAbility)
            Later(nameof(AnimateOnHit), 0.5f);
    }

    /// <summary>Called when a prank has gone off within her hearing.</summary>
    public void Notice()
    {
        if (TeacherState == TeacherState.ChasePropSound || IsDistracted || !Hold(TeacherState.PerformReaction))
            return;
        isHitByObjectByPlayer = true;
        animator.Act("Movement");
        MovementStartAgain();
    }

    public void RestartDameVorlaAfterFun()
    {
        Board.ToggleBackground(true);
        Later(nameof(AnimateOnHit), 0.5f);
    }

    public void AnimateOnHit()
    {
        NavAgent.IsStopped = true;
        if (isMiniGame)
        {
            GoOnInMiniGame();
            return;
        }
        PlayTeacherAudio(teacherAlertAudio);
        Object.Face(Hub.player.Position, 0.3f);
        animator.Trigger("Alert");
        Later(nameof(MakeTeacherChase), 4);
    }

    public void MovementStartAgainForSlap()
    {
        Board.ToggleBackground(true);
        if (hitByAbility)
            return;
        if (isMiniGame)
            GoOnInMiniGame();
        else if (letsItPass)
            GiveUp();
        else
            Later(nameof(MakeTeacherChase), 0.5f);
    }

    public void EndofAbilitiesAnimation()
    {
        Board.ToggleBackground(true);
        if (!isMiniGame)
        {
            AnimateOnHitNoChase();
            return;
        }
        ActiveNormalModel();
        GoOnInMiniGame();
    }

    // -- what is attached to her after a prank

    public void EnableDiscoProps() => discoProps.Switch(true);

    public void DisableDiscoProps() => discoProps.Switch(false);

    public void DisablePlunger() => plunger.Switch(false);

    public void EnableBeeHive() => teacherBeeHive.Switch(true);

    public void DisableBeeHive() => teacherBeeHive.Switch(false);

    public void enableBees() => Bees.Switch(true);

    public void DisbaleBees() => Bees.Switch(false);

    public void DisableDiscoDance()
    {
        Hub.discoFloor.Switch(false);
        Board.DiscoMusicAudioSource.Stop();
        Board.ToggleBackground(true);
    }

    /// <summary>Ends all effects of all pranks.</summary>
    public void DisableProps()
    {
        DisableDiscoDance();
        isSlapping = false;
        foreach (
            var prop in (ReadOnlySpan<SceneObject?>)
                [plunger, discoProps, teacherBeeHive, Bees, gloveStick, electrocutedParticle, sneezeVfx, chair, AngryParticle]
        )
            prop.Switch(false);
        teacherAnimHandler.ClearEffects();
    }
}
