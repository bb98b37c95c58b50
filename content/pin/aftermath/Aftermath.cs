namespace PullTheString;

/// <summary>Shows what happened to the loser some time after a lost puzzle, on a separate stage far to the side of the board.</summary>
/// <remarks>A click or Enter moves on to the popup.</remarks>
sealed class Aftermath : Component
{
    static readonly Vector3 besideTheBoard = new(40, 0, 0);

    static readonly string[] later = ["Ten minutes later ...", "One hour later ...", "That evening ...", "The next morning ..."];

    public int Puzzle;

    /// <summary>The height of the view's centre, as a fraction of the view's width: while the joke has the whole window to itself,
    /// and once the popup is below it.</summary>
    const float Alone = 0.65f,
        OverPopup = 0.3f;

    /// <summary>Seconds from one beat to the next.</summary>
    const float Beat = 1.05f;

    /// <summary>Seconds during which a press is ignored, because it was probably still meant for a pin.</summary>
    const float Deaf = 0.5f;

    float raised = Alone;
    FateStage? stage;

    /// <summary>Builds the likeliest ending in advance, because otherwise the picture would freeze at the cut to it.</summary>
    protected override void OnStart()
    {
        if (Fate.MadeFor(Puzzle) is { } likeliest)
            Stage(likeliest);
    }

    void Stage(Fate next)
    {
        var loser = Get<Verdict>()!.Loser;
        if (stage?.Fate == next && stage.Loses == loser)
            return;
        stage?.Root.Destroy();
        stage = new(next, loser, later[Puzzle % later.Length]);
        stage.Root.Active = false;
        stage.Root.SetParent(Object);
        stage.Root.Position = besideTheBoard;
    }

    public void Begins()
    {
        var verdict = Get<Verdict>()!;
        Stage(Fate.Of(Puzzle, verdict));
        verdict.Fate = stage!.Fate.Title;
        foreach (var bubble in Object.AllInChildren<SpeechBubble>())
            bubble.Object.Active = false;
        stage.Root.Active = true;
        Light();
        Look();
        Run(GoesOnByItself());
        Run(GoesOnWithAPress());
    }

    IEnumerator<Wait> GoesOnWithAPress()
    {
        yield return Wait.Seconds(Deaf);
        var wasPressed = false;
        while (!HasPopup)
        {
            wasPressed |= State == GameState.GAMEPLAY && (Input.PointerPressed || Input.WasPressed(Key.Enter));
            // Waits until everything is released, so that the popup doesn't react to this press or to a hasty second one.
            if (wasPressed && !(Input.IsPointerDown || Input.IsDown(Key.Enter) || Input.PointerReleased || Input.WasReleased(Key.Enter)))
            {
                References.Instance!.gameplayManager.ShowLossNow();
                yield break;
            }
            yield return Wait.NextFrame;
        }
    }

    static GameState State => GameStateManager.Instance!.GetCurrentGameState();
    static bool HasPopup => State == GameState.LEVEL_FAILED;

    IEnumerator<Wait> GoesOnByItself()
    {
        foreach (var beat in stage!.Beats)
        {
            yield return Wait.Seconds(Beat);
            foreach (var thing in beat)
                thing.Active = !thing.Active;
            if (beat.Count > 0)
                SoundsManager.Instance?.PlaySound(SoundClipName.BUTTON_CLICK);
        }
    }

    protected override void OnLateFrame()
    {
        if (stage is not { Root.Active: true })
            return;
        stage.Caption.Active = !HasPopup;
        if (HasPopup)
            raised = float.Lerp(raised, OverPopup, MathF.Min(1, 9 * Time.Delta));
        Look();
    }

    /// <summary>A lamp from the side gives people depth, and the painted room behind them stays as it is.</summary>
    static void Light()
    {
        var eye = References.Instance!.mainCamera;
        eye.Stages = 0.7f;
        eye.RimLight = 1;
        eye.Focus = eye.SharpUntil = 1000;
    }

    void Look()
    {
        var eye = References.Instance!.mainCamera;
        eye.FlatHeight = stage!.Width * Screen.Height / Screen.Width;
        var height = raised * stage.Width;
        eye.Position = besideTheBoard + new Vector3(0, height, Depth.Camera);
        stage.Caption.LocalPosition = new(0, height + 0.43f * eye.FlatHeight, 0);
    }
}
