namespace PullTheString;

/// <summary>Turns the view to the ending of a pin puzzle of the older kind, as soon as the flags in <see cref="GameManager_Old"/>
/// say that it is won or lost. In puzzles of the newer kind, the <see cref="Referee"/> does this.</summary>
public sealed class EndsByFlags : Component
{
    /// <summary>The character who is shown after a win. After a loss, the boy is shown.</summary>
    public SceneObject Winner = null!;

    /// <summary>Extra seconds for showing what becomes of the loser.</summary>
    const float LongerAfterLoss = 1.4f;

    protected override void OnFrame()
    {
        var flags = GameManager_Old.instance!;
        var seen = flags.isLevelCompleted ? Winner : Get<LevelDataRaveZedAve>()!.Jory_!;
        if (!flags.isLevelCompleted && !flags.isPlayerCaught)
            return;
        Enabled = false;
        // Stops the teacher of the oldest levels, who would otherwise lean back to look at a falling boy, and then walk into him.
        if (!flags.isLevelCompleted && Get<LevelDataRaveZedAve>()!.teacherCharacter?.Get<MainCharacter>() is { } she)
        {
            she.Enabled = false;
            she.Rotation = Turn.Yaw(seen.Position.X > she.Position.X ? 130 : -130);
        }
        References.Instance!.gameplayManager.ShowLevelEndCamera();
        if (flags.isLevelCompleted)
            Get<CloseUp>()!.On(seen, untilPopup: flags.panelwaitTime);
        else
        {
            flags.panelwaitTime += LongerAfterLoss;
            Get<CloseUp>()!.ThenAftermath(seen);
        }
    }
}
