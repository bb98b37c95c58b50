/// <summary>The page after a lost round, which says why it was lost.</summary>
public class GameOverPanel : RoundEndPanel
{
    [Required]
    public SceneObject tooFewHits = null!,
        tooManyWrongHits = null!;

    protected override string Told => "MainMenu:Bonkfest:GameOverPopup";

    public static GameOverPanel ShowUI() => Show<GameOverPanel>("Panels/GameOverPanel");

    protected override void OnWake() => (MiniGameControllers.instance!.allowedWrongHits > 0 ? tooFewHits : tooManyWrongHits).Active = true;
}
