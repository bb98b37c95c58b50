/// <summary>The round is won: its stars, and the next level is saved.</summary>
public class LevelCompletePanel : RoundEndPanel
{
    public SceneObject[] stars = [];

    [Required]
    public Label hitsText = null!;

    protected override string Told => "MainMenu:Bonkfest:GameWinPopup";

    public static LevelCompletePanel ShowUI() => Show<LevelCompletePanel>("Panels/LevelCompletePanel");

    protected override void OnWake()
    {
        var round = MiniGameControllers.instance!;
        for (var i = 0; i < stars.Length; i++)
            stars[i].Active = i <= round.starWon;
        hitsText.Text = $"{round.hits} hits in level {MiniGameControllers.Level}";
        MiniGameControllers.Level++;
    }

    public void NextLevel() => SceneNames.Bonkfest.Load();
}
