using badStundent;
using static badStundent.InSchool;

/// <summary>The player's scratch: he swipes his hand at anybody in front of him.</summary>
public class OurThirdPersonController : Component
{
    [Required]
    public SceneObject slapTrigger = null!;

    public bool isAttacking;

    public void Slap()
    {
        Object.TurnTo(Hub.playerCam.Angles.Y, 0.1f);
        InChildren<Animator>()!.Trigger("Slap");
        isAttacking = slapTrigger.Active = true;
        Board.genericAudioSource.PlayOnce(Board.throwSound);
        Later(nameof(DisableAttack), 0.3f);
    }

    public void DisableAttack() => isAttacking = slapTrigger.Active = false;
}
