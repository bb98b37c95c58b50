using badStundent;
using static badStundent.InSchool;

/// <summary>Takes a classmate up the ladder of the slide and down the chute, if his path leads there.</summary>
public class AINavigation : Component
{
    /// <summary>How long a slide takes, from sitting down to the end of the chute, in seconds.</summary>
    const float SlideSeconds = 2.35f;

    [Required]
    public AiLocomotionKid kid = null!;

    public float climbDuration = 2;
    public bool isHandlingLink,
        canSlide;

    bool isOnErrand;

    Agent Agent => kid.NavAgent;

    protected override void OnFrame()
    {
        if (isHandlingLink || !Agent.Enabled || !kid.shouldClimbSlide)
            return;
        if (Agent.OnLink is { } link)
            Run(Cross(link, isUp: link.End.Y > link.Start.Y));
        else if (isOnErrand && canSlide)
            kid.Walk(Hub.slideEnd!.Position, 0.9f);
    }

    /// <summary>Sends him up to the top of the slide and straight down again.</summary>
    public void GoSliding(SceneObject top)
    {
        kid.ComeTo(top.Position, top.Position, 1.2f);
        isOnErrand = true;
    }

    IEnumerator<Wait> Cross(WayLink link, bool isUp)
    {
        isHandlingLink = true;
        Agent.Enabled = false;
        Object.TurnTo(Turn.PitchYaw(link.End - link.Start).Yaw, 0.25f);
        kid.animator.Trigger(isUp ? "SlideClimb" : "Slide");
        SoapSlideReaction? soap = null;
        var start = link.Start;

        var seconds = isUp ? climbDuration : SlideSeconds;
        for (var time = 0f; time < seconds && !kid.IsLimp; time += Time.Delta)
        {
            // He slips even if the soap comes when he is already on the chute.
            if (!isUp && soap == null && SoapSlideReaction.instance is { isTampered: true } slide)
            {
                if (time > 0)
                    (start, time) = (Position, 0);
                soap = slide;
                soap.Begin(kid.Reaction);
            }
            // On the chute he hardly moves for a moment, and then gets faster and faster.
            var share = isUp ? time / seconds : MathF.Pow(time / seconds, soap == null ? 2.5f : 7);
            Position = Vector3.Lerp(start, link.End, share);
            yield return Wait.NextFrame;
        }

        isHandlingLink = false;
        canSlide = isUp && !kid.IsLimp;
        isOnErrand &= canSlide;
        if (kid.IsLimp)
            yield break;
        Position = link.End;
        Agent.Enabled = true;
        if (!kid.Reaction.IsReacting)
            kid.animator.Act("Movement");
        if (soap is { isTampered: true })
            soap.ThrowKid();
    }
}
