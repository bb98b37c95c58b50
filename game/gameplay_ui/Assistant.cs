using static InLevel;

/// <summary>Shown over a level's opening film: the mission in a few words, and a Skip button for anyone who has seen the film.</summary>
public class Assistant : Component
{
    [Required]
    public SceneObject Panel = null!;

    /// <summary>What the mission asks for.</summary>
    [Required]
    public Label instruction = null!;

    /// <summary>Ends the level's opening film.</summary>
    [Required]
    public SceneObject skipBtn = null!;

    /// <summary>The camera that follows a route in the level's film, if there is one. When the film ends, the controls return.</summary>
    public CameraWaypointMovement? CineCam;

    [Fresh]
    public bool startMovement;

    static LevelData? Level => Hub.levelSpawner.currentLevelObject;

    // -- the opening film

    protected override void OnFrame()
    {
        if (startMovement || CineCam is not { getReady: true })
            return;
        startMovement = true;
        Object.Active = CineCam.Object.Active = false;
    }

    /// <summary>After a while, offers to skip the film, if the level allows it and has been played before.</summary>
    public IEnumerator<Wait> CheckCinematicSkipButtonStatus(float waitTime)
    {
        var isHunt = Constant.isEventsBasedGame;
        // Waits until the player has left the objective page. That is when this play is counted
        // and the film begins. In a flag hunt, the film begins a little later.
        while (Level == null || World.Find<Gloomhall_5.LoadingScreen>() != null || isHunt && !Hub.wayPointMovement.isCameraEnlarged)
            yield return Wait.Seconds(0.1f);
        yield return Wait.Seconds(waitTime);
        if (Constant.CurrLevel == 1 && Level.IsTutorialLevel)
            yield break;
        var plays = isHunt ? Saved.HuntsPlayed.Value : Hub.enemyAI.levelPlayIterations.ElementAtOrDefault(Constant.CurrLevel - 1);
        var isOver = !Hub.wayPointMovement.isCameraEnlarged;
        EnableDisableSkipCinematicButton(plays > 1 && !isOver && Level.canSkipeCinematic);
    }

    public void EnableDisableSkipCinematicButton(bool on) => skipBtn.Switch(on);

    public void SkipCinematic()
    {
        Level?.ImmediateObjectManipulation();
        Hub.wayPointMovement.ReduceCamera();
        skipBtn.Switch(false);
    }

    // -- the mission

    public void showPanel() => Panel.Switch(true);

    /// <summary>Shows what the mission asks for; in later chapters only the objective page shows it.</summary>
    public void ShowAssistant()
    {
        string[][] chapters =
        [
            AssistantText.InstructionEp1,
            AssistantText.InstructionEp2,
            AssistantText.InstructionEp3,
            AssistantText.InstructionEp4,
        ];
        var mission = Constant.isEventsBasedGame
            ? AssistantText.FlagHunt
            : chapters.ElementAtOrDefault(Constant.currentEpisode - 1)?.ElementAtOrDefault(LevelSpawner.currentLevel - 1);
        Object.Active = true;
        Panel.Switch(mission != null);
        instruction.Text = mission?.Trim() ?? "";
    }

    /// <summary>Called when the film is over.</summary>
    public void HidePanel()
    {
        EnableDisableSkipCinematicButton(false);
        Panel.Switch(false);
    }
}
