using Content.Screens;

namespace Content.Widgets;

/// <summary>
/// A page that pops up over a shade. Nothing below it can be pressed.
/// Escape presses the page's way out, or does nothing if it has none.
/// </summary>
/// <example><code>
/// var quit = sheet.Dialog("Quit", "Leaving already?", 800, 420, state: MenuStates.GAME_QUIT);
/// quit.Page.Button("Stay", Tone.Honey, 0, -100, 320, 110, Key.Enter, quit.Close).OnEscape();
/// sheet.Sign("Quit", "cross", Tone.Plum, 0, 0, 92, Key.Q, quit.Open);
/// </code></example>
/// <param name="Screen">Shade and page together; hidden at first.</param>
sealed record Dialog(SceneObject Screen, SceneObject Page, Label Title)
{
    public Call Open => Call.Switch(Screen, true);
    public Call Close => Call.Switch(Screen, false);

    /// <summary>The cross on the page's corner, which Escape presses too. Without calls it just hides the dialog.</summary>
    public Button Cross(params Call[] pressed)
    {
        var corner = Page.Get<Rect>()!.SizeDelta / 2 - new Vector2(18);
        return Page.Sign("Close", "cross", Tone.Tomato, corner.X, corner.Y, 88, Key.Escape, pressed.Length > 0 ? pressed : [Close]);
    }
}

/// <summary>Shorthand for building pages that appear over the game.</summary>
static class Dialogs
{
    /// <param name="parent">Null for a template's root.</param>
    /// <param name="state">What the scene's <see cref="BackButtonHandler"/>, if any, is told when the dialog opens or closes.</param>
    public static Dialog Dialog(
        this SceneObject? parent,
        string name,
        string heading,
        float width,
        float height,
        Tone? cover = null,
        SheetLayer layer = SheetLayer.Dialog,
        MenuStates? state = null
    )
    {
        cover ??= Tone.Plum;
        var screen = parent.Shade(name, layer, state);
        var page = screen.Panel("Page", 0, 0, width, height, cover);
        page.Add(new Pops { FromBelow = 60 });
        var title = page.Heading(heading, 84, 0, height / 2 - 88, width - 150, 120, cover);
        title.Wraps = false;
        return new(screen, page, title);
    }

    /// <summary>A dialog without a page, for screens that fill the whole window themselves. Hidden at first.</summary>
    public static SceneObject Shade(
        this SceneObject? parent,
        string name,
        SheetLayer layer = SheetLayer.Dialog,
        MenuStates? state = null,
        Color? color = null
    )
    {
        var screen = new SceneObject(name) { Active = false };
        screen.Add(
            new Rect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                SizeDelta = default,
            }
        );
        screen.SetParent(parent, keepWorldPose: false);
        screen.Add(new Canvas { Order = (int)layer });
        screen.Add(new Image { Color = color ?? Tone.Night.WithAlpha(0.62f) });
        screen.Add<Modal>();
        if (state is { } told)
            screen.Add(new TellsBackKey { State = told });
        return screen;
    }

    /// <summary>Covers everything, and swallows every key, while the next scene loads. Hidden at first.</summary>
    public static SceneObject Curtain(this SceneObject parent)
    {
        var curtain = parent.Shade("Waiting", SheetLayer.Curtain, color: Tone.Night);
        Waiting.Add(curtain);
        return curtain;
    }

    /// <summary>
    /// Asks whether the player really wants to leave, in a dialog of 900 by 480.
    /// Enter, which many players press for everything, means that he stays.
    /// </summary>
    /// <remarks>The way out is on Y in every mode. No game is played with Y, so nobody leaves by accident.</remarks>
    public static Label AskToLeave(this Dialog dialog, string question, string leave, Call stays, params Call[] leaves)
    {
        var asks = dialog.Page.Text(question, 44, 0, 20, 780, 120);
        dialog.Page.Button("Stay", Tone.Honey, -200, -140, 320, 112, Key.Enter, stays).OnEscape();
        dialog.Page.Button(leave, Tone.Plum, 200, -140, 320, 112, Key.Y, leaves);
        return asks;
    }

    /// <summary>Asks for confirmation before a key starts an ad.</summary>
    public static Dialog AskForAd(this SceneObject sheet, string name, string says, params Call[] watches) =>
        QuestionForAd(sheet, name, says, watches).Question;

    static (Dialog Question, Label Promise) QuestionForAd(SceneObject sheet, string name, string says, params Call[] watches)
    {
        var question = sheet.Dialog(name, "Watch an ad?", 760, 400, Tone.Mint, SheetLayer.Question);
        var promise = question.Page.Text(says, 38, 0, 10, 660, 90);
        question.Page.Button("No", Tone.Plum, -180, -110, 240, 100, Key.Enter, question.Close).OnEscape();
        question.Page.AdButton("Yes", 150, -110, 300, 110, Key.V, [question.Close, .. watches]);
        return (question, promise);
    }

    /// <summary>
    /// Like <see cref="AskForAd"/>, but for help that is sometimes free, so the game's own code decides when to ask.
    /// It calls <c>Ask</c> on the result, and passes what "Yes" should do.
    /// </summary>
    public static AdQuestion AdQuestion(this SceneObject sheet, string says)
    {
        var asks = new AdQuestion();
        var (question, promise) = QuestionForAd(sheet, "Help for an ad", says, Call.To(asks, a => a.Watch()));
        asks.promise = promise;
        question.Screen.Add<StopsTheClock>();
        return question.Screen.Add(asks);
    }

    /// <summary>
    /// Lets Enter press the way out of a page that offers an ad, so that a player
    /// who presses Enter for everything gets rid of it.
    /// </summary>
    public static Button OnEnter(this Button wayOut) => wayOut.Also(Key.Enter);

    /// <summary>Lets another key, besides Escape, press the button that closes a page.</summary>
    public static Button Also(this Button wayOut, Key key)
    {
        wayOut.Key = key;
        wayOut.IsWayBack = true;
        return wayOut;
    }

    /// <summary>Lets Escape press a button, besides its own key if it has one, and shows this on the button's other corner.</summary>
    public static Button OnEscape(this Button button)
    {
        button.IsWayBack = true;
        button.Object.Cap(Key.Escape.Cap(), left: button.Key != Key.None);
        return button;
    }
}
