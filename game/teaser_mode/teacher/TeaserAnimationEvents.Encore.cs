/// <summary>What she does with a prank when it seems to be over. It is played out once in a visit, and given up for whatever he wants next.</summary>
public partial class TeaserAnimationEvents
{
    readonly HashSet<string> playedEncores = [];
    string? encoreOf;

    /// <summary>From here on, her movement is the encore.</summary>
    public void Encore()
    {
        encoreOf = teacherAnimator.State();
        if (!playedEncores.Add(encoreOf))
            EndEncore();
    }

    /// <summary>Nothing if she is in the middle of the prank itself.</summary>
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
