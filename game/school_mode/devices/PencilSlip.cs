using badStundent;
using static badStundent.InSchool;

/// <summary>Pencils from a geometry box, or a banana peel from a dustbin: everybody slips on them, the player too.</summary>
public class PencilSlip : SlipTrap
{
    /// <summary>So many classmates come to see what lies there.</summary>
    public int lured = 5;

    /// <summary>What whoever falls on it has in his hair afterwards.</summary>
    public Mesh? leftInHair;

    protected override void OnEnabled() => RedirectToMe(lured);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag)
            other.Object.InChildren<PlayerKidReactions>()!.MakePlayerKidSlipPencil(slipPos);
        else if (other.Tag == TeacherTag)
            Teacher.MakeDameVorlaSlipBanana(slipPos);
        else
            KidOf(other)?.MoveKidToPencilSlipPosition(slipPos, leftInHair);
        if (other.Tag is TeacherTag or KidTag)
            Shows(other.Object);
    }
}
