using Gloomhall_5;
using static InLevel;

namespace Content.Screens;

/// <summary>
/// The first hint is free: the player is told about it when he has been stuck for a while, or when he presses the button by himself.
/// </summary>
sealed class HintLesson : Component
{
    const float StuckAfter = 60;

    /// <summary>The lesson itself, hidden until it begins.</summary>
    [Required]
    public SceneObject Chain = null!;

    int step;
    float stuckFor;

    static bool IsNews =>
        TutorialsHandler.instance == null
        && !PreferenceManager.IsGivenTutorialPerformed(TutorialType.REVEAL_HINT_TUTORIAL)
        && Hub.hintManager.IsHintAvailable;

    protected override void OnFrame()
    {
        if (Constant.InstructionsCount != step)
        {
            step = Constant.InstructionsCount;
            stuckFor = 0;
            // The player has found out by himself what to do, so the lesson is over.
            if (Chain.Active && TutorialsHandler.instance is { currentTutorial: TutorialType.HINT_TUTORIAL } lesson)
                lesson.CompleteCurrentTutorials();
        }
        if (Chain.Active || HUD.Instance is not { IsQuiet: true })
            return;
        stuckFor += Time.Delta;
        if (stuckFor > StuckAfter && IsNews)
            Chain.Active = true;
    }

    /// <summary>Called when the hint button is pressed, just before the page of hints opens.</summary>
    public void BeginIfNew()
    {
        if (!IsNews)
            return;
        Chain.Active = true;
        Chain.InChildren<LessonStart>()!.Begin();
    }
}
