namespace PullTheString;

/// <summary>Turns the view to the end of an older level once a flag is up, because such a level has no referee.</summary>
public sealed class EndsByFlags : Component
{
    /// <summary>The person who is shown after a win. After a loss it is the boy.</summary>
    public SceneObject Winner = null!;

    /// <summary>Seconds to show what becomes of the loser.</summary>
    const float LongerAfterLoss = 1.4f;

    protected override void OnFrame()
    {
        var flags = GameManager_Old.instance!;
        var seen = flags.isLevelCompleted ? Winner : Get<LevelDataRaveZedAve>()!.Jory_!;
        if (!flags.isLevelCompleted && !flags.isPlayerCaught)
            return;
        Enabled = false;
        // Otherwise the oldest teacher would lean back to look at a falling boy, and then walk into him.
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
