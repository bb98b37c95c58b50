using static badStundent.InSchool;

namespace badStundent;

/// <summary>A classmate has climbed onto a desk behind her back; from here on a film moves him.</summary>
public class KidCinematic : Component
{
    [Required]
    public KidHitReaction kid = null!;

    protected override void OnEnabled()
    {
        kid.ResetOnlyRagDolls();
        kid.kidLocomotion.NavAgent.Enabled = false;
        Board.PlayRandomKidDialogue();
    }
}
