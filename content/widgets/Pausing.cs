namespace Content.Widgets;

/// <summary>One of the small buttons of a pause page. Each has the same sign, colour and key in every mode.</summary>
/// <param name="Leaves">True if the button ends the current game, and so asks first.</param>
sealed record PauseWay(string Says, string Sign, Tone Tone, Key Key, Call[] Pressed, bool Leaves = false)
{
    /// <summary>The mode that the button leaves, if the player may have to pay to get into it again.</summary>
    public SceneNames? PaidMode;

    public static PauseWay Again(params Call[] pressed) => new("Again", "again", Tone.Sky, Key.R, pressed);

    public static PauseWay Settings(params Call[] pressed) => new("Settings", "gear", Tone.Mint, Key.O, pressed);

    public static PauseWay Home(params Call[] pressed) => new("Home", "home", Tone.Plum, Key.H, pressed, Leaves: true);
}

/// <summary>The pause button and the pause page, which look the same in every mode.</summary>
static class Pausing
{
    public static Button PauseButton(this SceneObject parent, Key key, Call pressed)
    {
        var button = parent.Sign("Pause", "pause", Tone.Plum, -874, 460, 92, key, pressed);
        button.Object.Keeps(-1, 1);
        return button;
    }

    public static Dialog PausePage(this SceneObject sheet, string heading, MenuStates? state = null) =>
        sheet.Dialog("Paused", heading, 800, 640, layer: SheetLayer.Pause, state: state);

    /// <summary>Adds a large button for continuing, and below it a row of small buttons with their names.</summary>
    public static Button Offers(this Dialog pause, string goesOn, Call resume, params PauseWay[] ways)
    {
        const float Pitch = 210;
        foreach (var (place, way) in ways.Index())
        {
            var x = (place - (ways.Length - 1) / 2f) * Pitch;
            var pressed = way.Leaves ? [pause.Screen.Parent!.LeaveQuestion(way.PaidMode, way.Pressed).Open] : way.Pressed;
            pause.Page.Sign(way.Says, way.Sign, way.Tone, x, -116, 124, way.Key, pressed).Object.Text(way.Says, 32, 0, -120, 200, 44);
        }
        return pause.Page.Button(goesOn, Tone.Honey, 0, 76, 560, 136, Key.Enter, resume).OnEscape();
    }

    /// <summary>Asks before the current game is given up. The question is over the pause page, which keeps the clock stopped.</summary>
    /// <param name="paidMode">The mode that he leaves, if he may have to pay to get into it again.</param>
    public static Dialog LeaveQuestion(this SceneObject sheet, SceneNames? paidMode, params Call[] leaves)
    {
        var leave = sheet.Dialog("Leave the game", "Going already?", 900, 480, layer: SheetLayer.Question);
        var question = leave.AskToLeave("This round will start over.", "Leave", leave.Close, leaves);
        if (paidMode is { } mode)
            question.TellsPriceOfReturn(mode);
        return leave;
    }

    /// <summary>Adds to a question whether he really wants to leave this mode what it will cost him to come back.</summary>
    public static void TellsPriceOfReturn(this Label question, SceneNames mode) =>
        question.Object.Add(new PriceOfReturn { Mode = mode, Question = question.Text });
}
