using static badStundent.InSchool;

namespace badStundent;

/// <summary>A classmate who has climbed onto a desk behind the teacher's back. From here on, a film moves him.</summary>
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
