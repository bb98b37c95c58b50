/*
 * Builds the menu pages on a finished UIManager and stores in its fields the parts that are needed
 * later. The buttons carry calls to `ui`, `ui.settings` or `ui.miniGame`, so those must exist
 * before `Add` runs. `PausePage` and `Small` hold the common layout, and `Pause`, `Settings` and
 * `Revive` can also be called singly for a UIManager that needs only some of the pages. Pages that
 * interrupt play, such as the pause page, get StopsTheClock.
 */
using badStundent;

namespace Content.School;

/// <summary>The pages around a level: start, pause, settings, and the offer to wriggle free when the teacher has caught him.</summary>
static class SchoolMenus
{
    public static void Add(UIManager ui)
    {
        Chapter(ui);
        // "Again" calls `PauseHome`, while leaving calls `Home`, so go by the calls and not by
        // their names.
        Pause(ui, Call.To(ui, u => u.ClosePausePanel()), ("Again", "again", Call.To(ui, u => u.PauseHome())), Call.To(ui, u => u.Home()));
        ui.miniGame.leaveQuestion = ui.canvas.LeaveQuestion(paidMode: null, Call.To(ui.miniGame, u => u.MiniGameStart())).Screen;
        ui.miniGame.leaveQuestion.Add<StopsTheClock>();
        Settings(ui);
        Revive(ui);

        // The card starts with alpha 0, so that it can be faded in over the game.
        var card = ui.controls.oneEternityLater = ui
            .canvas.Shade("Much later", SheetLayer.Overlay, color: Color.White)
            .With(new FadeGroup { Alpha = 0 });
        card.Get<Image>()!.Picture = Rays.Of("much later", Tone.Sky.Light, Tone.Sky.Face);
        card.Get<Image>()!.Stretches = true;
        card.Heading("Three hundred\nburgers later ...", 150, 0, 0, 1700, 500, Tone.Plum);
    }

    static void Chapter(UIManager ui)
    {
        var screen = ui.chapterPanel = ui.canvas.Shade("Chapter", SheetLayer.Offer, color: Color.Clear);
        // This page is there from the start, while the hud is built hidden and waits for play.
        screen.Active = true;
        var page = screen.Panel("Page", -520, 0, 720, 860, Tone.Tomato, holes: true).Keeps(-1, 0).With(new Pops { FromBelow = 60 });
        page.Heading("Back to school", 80, 10, 335, 620, 120).Wraps = false;
        ui.levelNumbers.Add(page.Text("", 44, 10, 240, 600, 60));
        ui.levelTitles.Add(page.Heading("", 64, 10, 165, 600, 150, Tone.Plum));
        page.Button("Play", Tone.Honey, 10, 40, 500, 124, Key.Enter, Call.To(ui, u => u.PlayGame()));
        page.Button("Mini game", Tone.Mint, 10, -340, 420, 90, Key.K, Call.To(ui.miniGame, u => u.EnterMiniGameMainMenu()));
        ui.miniGame.loadingScreen = ui.canvas.Curtain();
        // The three small buttons are 190 apart, at -180, 10 and 200, so the middle one is in line
        // with the big buttons. At 120 wide they leave gaps of 70. Only the Menu button is kept,
        // for later use through `ui.homeButton`.
        ui.homeButton = Small(page, "Menu", "home", Tone.Plum, -180, -125, Key.Escape, Call.To(ui, u => u.Home()));
        Small(page, "Costumes", "eye", Tone.Sky, 10, -125, Key.C, Call.To(ui.settings, u => u.OpenStore()));
        Small(page, "Settings", "gear", Tone.Mint, 200, -125, Key.O, Call.To(ui.settings, u => u.OpenSettings()));
    }

    /// <summary>
    /// The caller chooses the first way out, with its words, sign and call. The others are the same
    /// for each caller, apart from what `leave` does.
    /// </summary>
    public static void Pause(UIManager ui, Call resume, (string Says, string Sign, Call Pressed) first, Call leave) =>
        ui.pausePanel = PausePage(
            ui.canvas,
            SceneNames.MiniGame,
            "Time out",
            resume,
            first,
            Call.To(ui.settings, u => u.OpenSettings()),
            leave
        );

    /// <summary>The pause page, which the cat game uses too.</summary>
    public static SceneObject PausePage(
        SceneObject sheet,
        SceneNames mode,
        string heading,
        Call resume,
        (string Says, string Sign, Call Pressed) first,
        Call settings,
        Call leave
    )
    {
        var page = sheet.PausePage(heading);
        page.Screen.Add<StopsTheClock>();
        // Starts from the usual "again" entry and replaces just its words and sign, so the rest of
        // that entry stays as on other pause pages.
        var again = PauseWay.Again(first.Pressed) with { Says = first.Says, Sign = first.Sign };
        page.Offers("Keep going", resume, again, PauseWay.Settings(settings), PauseWay.Home(leave) with { PaidMode = mode });
        return page.Screen;
    }

    public static void Settings(UIManager ui)
    {
        var settings = ui.canvas.Dialog("Settings", "Settings", 860, 620, Tone.Mint);
        ui.settings.settingsPanel = settings.Screen;
        // Each slider's call goes to `ui.settings`, which finds the slider in the field that is
        // assigned here.
        ui.settings.backgroundMusicSlider = Loudness(settings.Page, "Music", 80, Call.To(ui.settings, u => u.ChangeVolumeFromSlider()));
        ui.settings.SoundSlider = Loudness(settings.Page, "Sounds", -40, Call.To(ui.settings, u => u.ChangeSound()));
        settings.Page.Button("Privacy", Tone.Plum, 0, -200, 320, 96, Key.None, Call.To(ui.settings, u => u.OpenPrivacyPolicy()));
        settings.Cross();
    }

    public static Slider Loudness(SceneObject page, string of, float y, Call changed)
    {
        page.Text(of, 44, -270, y, 220, 60);
        var slider = page.Slider(of, 110, y, 440, 0, 1);
        // The value is set before the handler is added. The other way round, building the slider
        // could call `changed` before the caller has stored the slider in its field.
        slider.Value = 1;
        slider.OnChanged.Add(changed);
        return slider;
    }

    /// <summary>
    /// Builds the page with an offer that runs out. The ring and the offer go to ReviveTimerScript,
    /// while the two buttons below work without it.
    /// </summary>
    public static void Revive(UIManager ui)
    {
        var (screen, page, _) = ui.canvas.Dialog("Caught", "Detention!", 1240, 720, Tone.Tomato, SheetLayer.Offer);
        ui.reviveScreen = screen;
        // When the offer expires, it disappears with its button, and the row closes the gap. The buttons below keep their places.
        var news = page.Row("News", 0, 40, gap: 30);
        // The row places its children side by side, so their x is 0. With the gaps they take 340 +
        // 30 + 380 + 30 + 360 = 1140 of the page's 1240, and 750 once the offer is gone.
        news.Show("She", Pictures.Snapshots.Shouting, 0, 0, 340, 380);
        news.Text("Caught by the collar!\nAfter a prank, run till she is out of breath.", 42, 0, 0, 380, 260);
        var offer = news.Area("Offer", 0, 0, 360, 380);
        var ring = offer.Show("Time", Round.Arc, 0, 75, 230, 230);
        ring.Fill = FillKind.Round;
        offer.Text("Wriggle\nfree?", 42, 0, 75, 190, 130);
        ui.revivePanelReviveButton = offer.AdButton("Wriggle free", 0, -125, 360, 110, Key.V, Call.To(ui, u => u.ReviveKid())).Button;
        // The timer sits on the screen and not on the offer, so hiding the offer doesn't switch
        // off the timer itself.
        ui.reviveScript = screen.Add(new ReviveTimerScript { filler = ring, offer = offer });

        // "Try again" isn't on Enter, so that nobody gives up a lesson by pressing Enter in a hurry.
        page.Button("Try again", Tone.Honey, 175, -255, 380, 120, Key.R, Call.To(ui, u => u.TryAgain()));
        ui.revivePanelNoThanks = page.Button(
            "Menu",
            Tone.Plum,
            -195,
            -255,
            290,
            100,
            Key.Escape,
            Call.To(ui, u => u.NoThanksRevivePanel())
        );
    }

    /// <summary>
    /// Makes a square button of 120 with its name below it: the text's middle is 116 under the
    /// button's, so at y = -125 the name is at -241.
    /// </summary>
    public static Button Small(SceneObject page, string name, string sign, Tone tone, float x, float y, Key key, Call pressed)
    {
        page.Text(name, 32, x, y - 116, 220, 44);
        return page.Sign(name, sign, tone, x, y, 120, key, pressed);
    }
}
