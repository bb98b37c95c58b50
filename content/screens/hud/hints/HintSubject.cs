namespace Content.Screens;

/// <summary>Says at the top of the page which instruction its hints are about, and in the middle whether there is a hint to get.</summary>
sealed class HintSubject : Component
{
    [Required]
    public HintManager Hints = null!;

    [Required]
    public Label Subject = null!,
        Empty = null!;

    static string HowToWatch =>
        InLevel.Hub.alertComponent.lineOfSight.SeesNobody ? "She can't see you, so just watch." : "Keep out of her sight and watch.";

    protected override void OnLateFrame()
    {
        Subject.Text = HintManager.IsChased
            ? "She is after you!"
            : HUD.Instance!.instructionManager.instructions.ElementAtOrDefault(Constant.HintCount) ?? "";
        Empty.Object.Active = !Hints.hintSlots[^1].Active && !Hints.isRevealing;
        // There is no hint to pay for here, so he isn't offered free stars.
        var isWorthPaying = Hints.hintToReveal is { } next && !Hints.CouldKnow(next);
        if (!isWorthPaying && !Hints.isRevealing)
            Hints.freeStars.Active = false;
        Empty.Text =
            Hints.contexualHints.ElementAtOrDefault(Constant.HintCount) is { happensIn: { Length: > 0 } place }
                ? $"You don't need a hint. {HowToWatch} It will happen in {place}."
            : Hints.hintToReveal == null && Adviser.Now.Move == Move.StayHidden
                ? "You don't need a hint. You are well hidden, so stay where you are."
            : Hints.hintToReveal == null ? "You don't need a hint for this one. Just do what it says!"
            : isWorthPaying ? "Stuck? A classmate has passed you a note."
            : "You could know this one already, so it is free.";
    }
}
