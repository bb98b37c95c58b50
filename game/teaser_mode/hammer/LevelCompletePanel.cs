/// <summary>The page after a won round: its stars, and the button for the next level.</summary>
public class LevelCompletePanel : RoundEndPanel
{
    public SceneObject[] stars = [];

    [Required]
    public Label hitsText = null!;

    /// <summary>Parts that are shown only after the last level, and parts that are shown after all the others.</summary>
    public SceneObject[] afterTheLast = [],
        beforeTheNext = [];

    protected override string Told => "MainMenu:Bonkfest:GameWinPopup";

    public static LevelCompletePanel ShowUI() => Show<LevelCompletePanel>("Panels/LevelCompletePanel");

    protected override void OnWake()
    {
        var round = MiniGameControllers.instance!;
        for (var i = 0; i < stars.Length; i++)
            stars[i].Active = i <= round.starWon;
        hitsText.Text = $"{round.hits} hits in level {round.LevelPlayed}";
        var isLast = round.LevelPlayed == MiniGameControllers.Levels;
        foreach (var part in afterTheLast)
            part.Active = isLast;
        foreach (var part in beforeTheNext)
            part.Active = !isLast;
    }

    public void NextLevel() => SceneNames.Bonkfest.Load();
}
