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
        if (!Controls.Has(Control.Walk))
            return;
        Hub.playerController.LetGo();
        Controls.Take(this, Control.Walk | Control.Pockets);
        Get<Animator>()!.Trigger(trigger);
        Hub.player.Glide(slipPos.Position with { Y = Hub.player.Position.Y }, 0.5f);
    }

    /// <summary>Called at the end of the fall's clip. If the teacher picks him up from the floor, that never comes,
    /// but then he disappears into her hand, which ends the hold as well.</summary>
    public void ResetPlayerKid() => Controls.GiveBack(this);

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
