/// <summary>A heavy thrown thing, such as a hammer. It stops the teacher, and one time in three she throws it back.</summary>
public class BigItemsHitReaction : ItemHitReaction
{
    public ThrowableItemType throwItemType;
    public bool once;

    /// <summary>
    /// ThrowFilm.Follows reads this too, so a throw during the booster starts no film.
    /// </summary>
    public override bool IsFelt => base.IsFelt && !IsUnderSpell;

    /// <summary>
    /// Without a route the comparison is with null and gives false, so she counts as free of the
    /// spell.
    /// </summary>
    static bool IsUnderSpell => Route?.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect;

    protected override void ContactBegan(Collider other)
    {
        // Must come first, because it sets canImpactTeacher for the check below.
        base.ContactBegan(other);
        if (!canImpactTeacher || other.Tag is not (Constant.TAG.BODY or Constant.TAG.FACE))
            return;
        if (IsUnderSpell)
        {
            Logger.Log("Hit item during booster");
            Economy.Say("She didn't feel that. She is busy with something else", seconds: 3);
            DestroyObject();
            return;
        }
        // A thing of type none can't come back. For the others, only a roll of 0 out of 0, 1 and 2
        // sends it back.
        var comesBack = throwItemType != ThrowableItemType.none && Chance.Between(0, 3) == 0;
        if (comesBack)
            ThrowBackObject();
        else if (other.Tag == Constant.TAG.FACE)
            Hurt(8, propHitOnFaceDialogue, animationsOnFaceHit);
        else
            Hurt(7, propHitOnBodyDialogue, animationsOnBodyHit);
        // A thing that comes back skips the punchline, but EndWithHit still destroys it, because
        // what she throws is made from throwItemType.
        if (!comesBack)
            ShowHit(other);
        EndWithHit();
    }

    void Hurt(float seconds, AudioClip[] lines, Enemy_States[] states)
    {
        Teacher.EnemyActionsOnItemHitting(seconds);
        TurnToPlayer();
        Speak(lines);
        Play(states);
        SetFaceLayer(0);
    }

    public void ThrowBackObject()
    {
        Logger.Log("Throw back item");
        if (once)
            return;
        once = true;
        Teacher.ThrowBackItem(throwItemType, 5);
    }

    public void DestroyObject() => Object.Destroy();
}
