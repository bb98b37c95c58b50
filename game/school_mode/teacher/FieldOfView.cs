/*
 * Runs a chase from the first step to the grab and back to normal play. The chase routine keeps
 * sending her after the player and re-arms her collider, and a contact during the chase starts the
 * grab. Hub.slapByAI tells whether she holds the bully or the player, so it must be set before the
 * grab begins. A bully's grab finishes in EndOfAIAnimation, a player's goes through
 * EndOfHitAnimation and ShowRevivePanel to LevelFailed, which moves her away.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>The reach of the teacher's arms. In a chase, anybody she touches is lifted by the collar.</summary>
public partial class FieldOfView : Component
{
    [Required]
    public AiLocomotion locomotion = null!;

    [Required]
    public BoxCollider boxCollider = null!;

    [Required]
    public AudioSource _chaseAudioSource = null!;

    /// <summary>Places where she may continue after the player has wriggled free.</summary>
    public List<SceneObject> spawnPostions = [];

    public bool canSeePlayer,
        WasDistracted,
        isAlert,
        PlayerIsInCollider,
        aIIsInCollider;

    /// <summary>
    /// A caught player sets PlayerIsInCollider, which makes this false, so one grab can't set off a
    /// second while he is still held.
    /// </summary>
    bool IsChasing => locomotion is { IsPranked: true, TeacherState: TeacherState.ChasePropSound } && !PlayerIsInCollider;

    /// <summary>Returns the horizontal direction of an angle, measured from the north or from the direction she is facing.</summary>
    public Vector3 DirFromAngle(float angleInDegrees, bool angleIsGlobal) =>
        Vector3.Transform(Vector3.UnitZ, Turn.Yaw(angleInDegrees + (angleIsGlobal ? 0 : Object.Angles.Y)));

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag && IsChasing && !Hub.slapByAI && !IsFilming)
        {
            PlayerIsInCollider = true;
            PlayerCaughtScenerio();
        }
        else if (other.Tag == BullyTag && IsChasing && !IsFilming && !Hub.isFoodFight)
        {
            // A player who leads her past the bully gets away, because she grabs the bully instead.
            Hub.kidPos = other.Object;
            // Both flags come before the call, because AlertBehaviour and the grab routine read
            // slapByAI to choose whom she lifts.
            aIIsInCollider = Hub.slapByAI = true;
            AICaughtScenerio();
        }
        else if (locomotion.isMiniGame)
            TouchInMiniGame(other);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == PlayerTag)
            PlayerIsInCollider = false;
    }

    // -- the chase; both routines run on her component, so anything that interrupts her ends them too

    public IEnumerator<Wait> TeacherChaseCatOnPropHit()
    {
        while (locomotion.IsPranked && !Ui.offers.vgpPanelEnabled && !ThisLevel.allTasksCompleted)
        {
            // The grab has taken over, so the routine leaves without the usual chase ending.
            // LevelFailed reaches that ending later, through RespawnDameVorla.
            if (PlayerIsInCollider)
                yield break;
            if (!_chaseAudioSource.IsPlaying)
            {
                _chaseAudioSource.Play();
                Band.ToggleGameplayMusic(false);
            }
            // Normally the chase is renewed about five times a second. While she holds the bully,
            // the next round waits 3.2 seconds.
            yield return Wait.Seconds(Hub.slapByAI ? 3.2f : 0.2f);
            if (IsFilming)
            {
                locomotion.BreakOffChase();
                yield break;
            }
            ChasePlayer();
        }
        yield return Wait.NextFrame;
        locomotion.AfterChaseEndingScenerio();
    }

    public IEnumerator<Wait> TeacherNoChaseCatOnPropHit()
    {
        yield return Wait.NextFrame;
        locomotion.AfterChaseEndingScenerio();
    }

    public void ChasePlayer()
    {
        locomotion.ChasePlayerToCaught();
        // Makes the collider notice a player who is already right beside her.
        boxCollider.Enabled = false;
        boxCollider.Enabled = true;
    }

    public void EndChaseMusic()
    {
        _chaseAudioSource.Stop();
        Band.ToggleGameplayMusic(true);
    }

    // -- the grab

    public void PlayerCaughtScenerio() => AlertBehaviour(Hub.player);

    public void AICaughtScenerio() => AlertBehaviour(Hub.kidPos);

    public void AlertBehaviour(SceneObject? target)
    {
        if (!target.Exists())
            return;
        // Only a player's grab raises this flag. With slapByAI true the right side is false, and
        // the flag keeps the value it had.
        Hub.isPlayerCaught |= !Hub.slapByAI;
        isAlert = canSeePlayer = WasDistracted = true;
        locomotion.Distracted(target);
        _chaseAudioSource.Stop();
        Run(PlayAnimAndFailLevel());
    }

    public IEnumerator<Wait> PlayAnimAndFailLevel()
    {
        // Read once before the wait, so that the whole grab stays with one victim even if slapByAI
        // changes in the meantime.
        var isPlayer = !Hub.slapByAI;
        if (isPlayer)
            Controls.Take(this, Control.Screen);
        else
            Hub.closeUp.Of(Hub.teacher);
        (isPlayer ? Hub.player : Hub.kidPos!).InChildren<Animator>()!.Act("Caught");
        yield return Wait.Seconds(1);

        // The figure in her hand is a clone that stands in for the victim, who is switched off
        // just below. Whoever ends the grab must destroy the clone and switch the victim on again,
        // as LevelFailed and EndOfAIAnimation do.
        locomotion.kidInsideHand = (isPlayer ? locomotion.kidInsideHandPrefab : locomotion.kidAIInsideHandPrefab)!.Clone(
            locomotion.dameVorlaRightHand
        );
        if (isPlayer)
        {
            Hub.ToggleCam(false);
            Ui.EnableFailCamera();
        }
        (isPlayer ? Hub.playerControllerTP : Hub.kidPos!).Active = false;
        locomotion.animator.Trigger("HeldKid");
        if (!isPlayer)
            SchoolFilm.Play(Hub.wrongOneFilm, doubled: Hub.teacher);
        locomotion.PlayCatchSound();
        Later(nameof(AtiveParticle), 0.5f);
    }

    public void AtiveParticle()
    {
        locomotion.HitParticles.Flash();
        Later(nameof(OffHitParticles), 1.5f);
    }

    public void OffHitParticles() => locomotion.HitParticles.Switch(false);

    public void EndOfHitAnimation()
    {
        Band.ToggleGameplayMusic(true);
        SchoolFilm.PlayDetention();
        Later(nameof(ShowRevivePanel), 2);
    }

    /// <summary>
    /// Undoes the bully's grab. Clearing slapByAI lets her catch the player again. No controls are
    /// given back here, since only a player's grab takes them.
    /// </summary>
    public void EndOfAIAnimation()
    {
        Hub.slapByAI = aIIsInCollider = false;
        locomotion.kidInsideHand?.Destroy();
        locomotion.AfterChaseEndingScenerio();
        Hub.kidPos!.Active = true;
        Hub.kidPos.InChildren<KidHitReaction>()?.RestartKidAI();
        Hub.kidPos.InChildren<BullyHitReaction>()?.IsLetGo();
    }

    public void ShowRevivePanel()
    {
        SchoolFilm.Current?.End();
        // With all tasks done there is no offer to revive, and the player is released straight
        // away.
        if (ThisLevel.allTasksCompleted)
        {
            LevelFailed();
            return;
        }
        Ui.DisableFailCamera();
        Hub.ToggleCam(true);
        ScreenFade.instance?.FadeIn();
        Controls.Take(this, Control.Legs);
        Ui.ToggleReviveScreen(true);
    }

    /// <summary>Called when the player has wriggled free. The level continues.</summary>
    public void LevelFailed()
    {
        Ui.DisableFailCamera();
        Ui.ToggleReviveScreen(false);
        Controls.GiveBack(this);
        Hub.ToggleCam(true);
        Hub.playerControllerTP.Active = true;
        Hub.playerController.LetGo();
        ScreenFade.instance?.FadeIn();

        // While PlayerIsInCollider stays true, IsChasing is false and a new chase routine quits in
        // its first round, so it is reset here without waiting for ContactEnded.
        Hub.isPlayerCaught = PlayerIsInCollider = false;
        locomotion.kidInsideHand?.Destroy();
        locomotion.EnableNormalModelBoxCollider();
        RespawnDameVorla();
    }

    public void RespawnDameVorla()
    {
        // Picks the place farthest from the player: of places 4, 9 and 15 away, the last. The list
        // needs at least one entry, because there is no fallback place.
        locomotion.NavAgent.Warp(spawnPostions.MaxBy(place => Vector3.Distance(place.Position, Hub.player.Position))!.Position);
        locomotion.AfterChaseEndingScenerio();
    }
}
