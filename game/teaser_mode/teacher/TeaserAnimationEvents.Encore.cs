/// <summary>
/// The teacher's encore: what she does with a prank when it seems to be over.
/// It is played once per visit, and stops if the player wants to do something else.
/// </summary>
public partial class TeaserAnimationEvents
{
    readonly HashSet<string> playedEncores = [];
    string? encoreOf;

    /// <summary>Called by her clip when a prank seems to be over, but one more joke can follow.
    /// If that joke has been played before, the prank ends here.</summary>
    public void Encore()
    {
        encoreOf = teacherAnimator.State();
        if (!playedEncores.Add(encoreOf))
            EndEncore();
    }

    /// <summary>Ends the extra joke that can follow a prank. Does nothing while she is in the middle of the prank itself.</summary>
    public void EndEncore()
    {
        if (encoreOf == null || encoreOf != teacherAnimator.State())
            return;
        encoreOf = null;
        ResetAnimatorState();
        teacherAnimator.Resume();
        teaserAnimationController.teaserModeUIController.RemovePlacedObject();
    }
}
