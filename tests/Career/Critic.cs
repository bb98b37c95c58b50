namespace Tests;

/// <summary>Watches a level for faults that no script would notice: a long wait for the joke, a film that hides her face
/// or shows the buttons, a win that isn't saved yet.</summary>
sealed class Critic : Component
{
    const float LongestWait = 20,
        LongestHidden = 0.7f,
        LongestExposed = 5;

    /// <summary>Where she last chased him, or caught him without a chase, in words; null if she did neither.</summary>
    public string? Met { get; private set; }

    public bool WasCaught { get; private set; }

    float waited,
        exposed,
        hiddenFor,
        unpaid;
    string? flaw;

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { neighbourController: { wayPointMovement: { } route } she, player: { } he })
            return;
        if (she.isAlert)
        {
            Met = $"she chased him at {he.Position:0.0} from {she.Position:0.0}, {Time.Now:0} s into the game";
            waited = 0;
        }
        WasCaught |= she.enemyAnimationEvents.cameraForLevelFail.Any(camera => camera is { Active: true });
        // If he runs into her arms, she catches him without a chase.
        if (WasCaught)
            Met ??= $"she caught him at {he.Position:0.0}";
        if (HasOnlyToWatch && !route.HasScreen && !she.alert.lineOfSight.SeesNobody && she.alert.lineOfSight.Get<Collider>()!.Enabled)
            exposed += Time.Delta;
        if (route is { IsFilmed: false, distractPoint.punchline: LevelFilm })
            waited += Time.Delta;
        if (route.IsFilmed && !HUD.Instance!.isLevelCompleted)
            unpaid += Time.Delta;
        if (GameManager.Instance.playerCam?.Get<Camera>() is { IsCovered: true } && Hand.InReach().Find(DisturbsAFilm) is { } button)
            flaw ??= $"the button \"{button.Name}\" is shown over a film, {Time.Now:0.0} s into the game; let the film take his controls";
        if (!route.IsFilmed || Traces.Of(she.Object).Playing is not { IsPlaying: true, Lens: { } lens } film)
            return;
        if (film.Now < 0.1f && Toast.current is { IsShown: true, toast_Text.Text: var message })
            flaw ??= $"\"{message}\" is still shown over the film";
        hiddenFor = she.Object.Active && lens.FaceMissing() > 0.5f ? hiddenFor + Time.Delta : 0;
        if (hiddenFor > LongestHidden)
            flaw ??= $"her face is hidden or out of the picture at second {film.Now:0.0} of the film; cut to an Insert there, or move her";
    }

    /// A puzzle may have a view of its own, which isn't a film.
    static bool DisturbsAFilm(Button button) => button.Name != "Skip" && button.Object.InParents<LevelBasedUI>() == null;

    /// Whether nothing is left for him to do, not even to hide.
    static bool HasOnlyToWatch =>
        World.Find<LevelSteps>() is { steps: [.., { hidingPlace: null, targetCount: 0 }] all }
        && Constant.InstructionsCount == all.Count - 1;

    public void Judges(string play, bool isWon, bool mayBeSlow)
    {
        Assert.True(!isWon || unpaid < 0.1f, $"{play}: a player who closes the game in the first {unpaid:0.0} s of the film loses the win");
        Assert.True(flaw == null, $"{play}: {flaw}");
        Assert.True(
            exposed < LongestExposed,
            $"{play}: he is told only to watch, although she could see him for {exposed:0} s; let him hide"
        );
        Assert.True(mayBeSlow || waited <= LongestWait, $"{play}: she takes {waited:0} s to come to the prank");
    }
}
