using badStundent;
using static badStundent.InSchool;

/// <summary>Pencils from a geometry box, or a banana peel from a dustbin. Everybody slips on them, even the player.</summary>
public class PencilSlip : SlipTrap
{
    /// <summary>How many classmates come to see what is lying there.</summary>
    public int lured = 5;

    /// <summary>What gets stuck in the hair of anybody who falls here.</summary>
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
