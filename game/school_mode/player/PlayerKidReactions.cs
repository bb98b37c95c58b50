using badStundent;
using static badStundent.InSchool;

/// <summary>Makes the player slip on his own pencils.</summary>
public class PlayerKidReactions : Component
{
    [Required]
    public AudioSource kidAudioSource = null!;

    public AudioClip? slipSound,
        dizzySound;
    public SceneObject? waterSplashfx,
        waterCovering;

    public void MakePlayerKidSlipPencil(SceneObject slipPos) => MakePlayerKidSlipBanana(slipPos);

    public void MakePlayerKidSlipBanana(SceneObject slipPos) => Slip("BananaSlip", slipPos);

    public void MakePlayerKidSlip(SceneObject slipPos) => Slip("WaterSlip", slipPos);

    void Slip(string trigger, SceneObject slipPos)
    {
        if (Hub.playerController.lockMoveInput || Hub.isPlayerCaught)
            return;
        Hub.playerController.LetGo();
        Hub.playerController.lockMoveInput = true;
        Ui.gameplayUI.Active = false;
        Get<Animator>()!.Trigger(trigger);
        Hub.player.Glide(slipPos.Position with { Y = Hub.player.Position.Y }, 0.5f);
    }

    /// <summary>Shows the controls again when he reappears after a catch. A fall hides them until its clip ends,
    /// which never happens if the teacher picks him up from the floor.</summary>
    protected override void OnEnabled() => Ui.gameplayUI.Active = true;

    public void ResetPlayerKid()
    {
        Ui.gameplayUI.Active = true;
        Hub.playerController.lockMoveInput = false;
    }

    public void ActiveWaterSplash() => waterSplashfx.Flash();

    public void DeactiveWaterSplash() => waterSplashfx.Switch(false);

    public void SetWaterCoverStatus(int isToON)
    {
        if (isToON is 0 or 1)
            waterCovering.Switch(isToON == 1);
    }

    public void PlaySlipSound() => kidAudioSource.Play(slipSound);

    public void PlayDizzySound() => kidAudioSource.Play(dizzySound);

    public void PlayFallSound() => Board.PlayAudioClip(Board.kidWaterSplashSound);
}
