using badStundent;
using static badStundent.InSchool;

/// <summary>What a geometry box leaves: pencils, on which everybody slips, the player too. They stay.</summary>
public class PencilSlip : SlipTrap
{
    protected override void OnEnabled() => RedirectToMe(attempts: 5);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag)
            other.Object.InChildren<PlayerKidReactions>()!.MakePlayerKidSlipPencil(slipPos);
        else if (other.Tag == TeacherTag)
            Teacher.MakeDameVorlaSlipBanana(slipPos);
        else
            KidOf(other)?.MoveKidToPencilSlipPosition(slipPos);
        if (other.Tag is TeacherTag or KidTag)
            Shows(other.Object);
    }
}
