/*
 * Builds the popups of the pin game as templates that are found by name. ByState pairs a game
 * state with a template's name, and the method with that template makes an upright sheet, adds the
 * component that carries the same state, and lays out the page around it. Popup and Ending give
 * the dialogs their common frame, and Curtain does so for the two loading screens. Buttons are
 * wired to methods of the component, often with a string that it has to know, so both sides must
 * change together. Welcome is no template: the splash scene calls it to build a panel on its own
 * sheet.
 */
using SkiaSharp;

namespace PullTheString;

/// <summary>The popups of the pull-the-pin game, one for each of its states.</summary>
static class PinPopups
{
    /// <summary>
    /// Each name is that of a template below without "Popups/", and the state is the one that
    /// template gives to its component, so a new popup needs the same pair in both places. The
    /// array is built anew on each read.
    /// </summary>
    public static MenuData[] ByState =>
        [
            new(GameState.PAUSED, "PinPause"),
            new(GameState.LEVEL_COMPLETE, "PinComplete"),
            new(GameState.LEVEL_FAILED, "PinFailed"),
            new(GameState.SETTINGS, "PinSettings"),
            new(GameState.GAME_QUIT, "PinQuit"),
            new(GameState.LOADING, "PinLoading"),
            new(GameState.LEVEL_SELECTION, "PinLevels"),
            new(GameState.CUSTOMIZATION, "PinRooms"),
            new(GameState.MAIN_LOADING, "PinLeaving"),
        ];

    /// <summary>The picture for this game's points, which it counts instead of the player's coins.</summary>
    public static readonly Picture Point = Content.Menus.MenuStickers.Pin;

    /// <summary>The counter is in the same place everywhere, so that a popup's counter covers the one behind it.</summary>
    public static Label Coins(SceneObject on) => on.Counter("Points", Point, 370, 866, 240);

    /// <summary>A dialog on an upright sheet of its own. It is open from the start.</summary>
    static (SceneObject Sheet, Dialog Dialog) Popup(string heading, float height, Tone tone, SheetLayer layer = SheetLayer.Pause)
    {
        var sheet = Sheets.Portrait(heading, layer);
        var dialog = sheet.Dialog("Popup", heading, 920, height, tone, layer);
        dialog.Screen.Active = true;
        return (sheet, dialog);
    }

    /// <summary>A popup at the bottom of the window, so that the end of the puzzle can still be seen above it.</summary>
    static (SceneObject Sheet, SceneObject Page, Label Title) Ending(string heading, float height, Tone tone)
    {
        var (sheet, dialog) = Popup(heading, height, tone, SheetLayer.Dialog);
        // The screen behind the page stays, but without colour, so it doesn't darken the puzzle.
        dialog.Screen.Get<Image>()!.Color = Color.Clear;
        // Keeps the page's lower edge at -925 whatever its height: a page of 690 is centred at
        // -580 and reaches 345 further down, one of 560 is centred at -645 and reaches 280
        // further.
        dialog.Page.Get<Rect>()!.AnchoredPosition = new(0, height / 2 - 925);
        dialog.Page.Get<Pops>()!.FromBelow = 400;
        return (sheet, dialog.Page, dialog.Title);
    }

    /// <summary>
    /// The component is added before the rest of the page, because the later lines fill its fields
    /// and the button calls refer to it.
    /// </summary>
    [Template("Popups/PinComplete")]
    static SceneObject Complete()
    {
        var (sheet, page, _) = Ending("Well pulled!", 690, Tone.Mint);
        // The counter goes on the page's parent, because its fixed place is measured from the
        // screen and not from the lowered page.
        var popup = sheet.Add(new LevelCompletePopup { state = GameState.LEVEL_COMPLETE, coinsTxt = Coins(page.Parent!) });
        // The larger middle star comes last, so that it lies over the two beside it.
        foreach (var place in (int[])[-1, 1, 0])
        {
            var star = page.Show(
                "Star",
                Stickers.Star,
                place * 190,
                place == 0 ? 440 : 405,
                place == 0 ? 230 : 180,
                place == 0 ? 230 : 180
            ).Object;
            // Fans the stars out: the left one turns by 14 degrees, the right one by -14, and the
            // middle one stays upright.
            star.LocalAngles = new(0, 0, place * -14);
            // They pop up from left to right, after 0.3, 0.5 and 0.7 seconds, although they are
            // made in another order.
            star.Add(new Pops { After = 0.5f + place * 0.2f });
        }
        page.Show("Points", Point, -330, 90, 170, 170);
        popup.coinsRewardText = page.Heading("", 104, -140, 90, 240, 130, Tone.Honey);

        popup.rewardMeter = page.Show("Meter", Meter, 230, 110, 330, 190).Object;
        // An empty part to turn the needle around. It lies 80 below the middle of the meter, which
        // is the centre of the arcs in the picture: 175 from the top of a picture 190 high.
        popup.needle = popup.rewardMeter.Area("Needle", 0, -80, 0, 0);
        // The pointer reaches from 8 below the pivot to 132 above it, so its tip ends in the
        // middle of the coloured band, whose radius is 130.
        popup.needle.Area("Point", 0, 62, 16, 140).Add(new Capsule { HasEdge = false, TakesPointer = false });
        // Turns the pivot between 90 and -90 degrees, which is just the reach of the widest band.
        popup.needle.Add<Swings>();
        popup.getRewardBtn = page.AdButton("Double", 230, 90, 390, 130, Key.V, Press("GetCoins")).Button;
        popup.getRewardBtn.Object.Active = false;
        // After two seconds, the button that doubles the points takes the place of the bonus meter.
        popup.rewardMeter.WhenShown(Call.To(popup, p => p.ShowNextButton()), Call.Switch(popup.rewardMeter, false)).delay = 2;

        popup.homebutton = page.Sign("Home", "home", Tone.Plum, -330, -170, 130, Key.H, Press("Home")).Object;
        popup.continueParent = page.Area("Onwards", 110, -170, 0, 0);
        popup.continueButton = popup.continueParent.Button("Continue", Tone.Honey, 0, 0, 600, 160, Key.Enter, Press("Continue")).Object;
        // Nothing in this method shows the button again; the component has the reference with
        // which to do it.
        popup.continueButton.Active = false;
        popup.continueButton.Add<Pops>();
        return sheet;

        Call Press(string button) => Call.To(popup, p => p.OnButtonPressed(button));
    }

    /// <summary>
    /// A half circle of three bands, with the narrowest and middle one straight up, where the
    /// needle passes at angle 0.
    /// </summary>
    static readonly Picture Meter = new(
        "pin meter",
        330,
        190,
        canvas =>
        {
            // The widest band is drawn first and the narrower ones over it, so sky is left from 65
            // to 90 degrees on each side, mint from 22 to 65, and honey within 22.
            foreach (var (tone, reach) in ((Tone, float)[])[(Tone.Sky, 90), (Tone.Mint, 65), (Tone.Honey, 22)])
            {
                using var band = Brush.Line(tone.Face, 56);
                // Flat ends stop at the exact angle; round ones would reach over into the next
                // band.
                band.StrokeCap = SKStrokeCap.Butt;
                // Skia counts angles clockwise from the right, so -90 points up. For a reach of 22
                // the arc starts at -112 and sweeps 44 degrees, to -68.
                canvas.DrawArc(new(35, 45, 295, 305), -90 - reach, 2 * reach, false, band);
            }
        }
    );

    [Template("Popups/PinFailed")]
    static SceneObject Failed()
    {
        // The popup is short, and the counter is on it, so that they don't cover anybody in the joke that is playing above them.
        var (sheet, page, title) = Ending("Oops!", 560, Tone.Tomato);
        // The heading passed to Ending is cleared, as the title is written by TellsOfLevel when it
        // starts. It stays empty if the scene has no Verdict.
        title.Text = "";
        title.Object.Add(new TellsOfLevel { Tells = TellsOfLevel.Part.Fate });
        var popup = sheet.Add(new LevelFailedPopup { state = GameState.LEVEL_FAILED });
        page.Text("", 50, 0, 108, 840, 80).Object.Add(new TellsOfLevel { Tells = TellsOfLevel.Part.Reason });
        page.Sign("Home", "home", Tone.Plum, -340, -18, 124, Key.H, Press("Home"));
        page.Button("Try again", Tone.Honey, 100, -18, 620, 136, Key.Enter, Press("Restart"));
        popup.coinsTxt = page.Counter("Points", Point, -285, -180, 230);
        // The amount is only text here. The call passes no number, so the label has to be kept in
        // step with what GetCoins pays.
        page.AdButton("+1000 points", 150, -180, 520, 104, Key.V, Press("GetCoins"));
        return sheet;

        Call Press(string button) => Call.To(popup, p => p.OnButtonPressed(button));
    }

    [Template("Popups/PinPause")]
    static SceneObject Pause()
    {
        var (sheet, (_, page, _)) = Popup("Pause", 720, Tone.Plum);
        var popup = sheet.Add(new PausePopup { state = GameState.PAUSED });
        // Enter and Escape both resume, so Escape can't leave the puzzle by accident.
        page.Button("Resume", Tone.Honey, 0, 80, 640, 160, Key.Enter, Press("Resume")).OnEscape();
        page.Sign("Restart", "again", Tone.Sky, -170, -150, 140, Key.R, Press("Restart"));
        page.Text("Again", 44, -170, -290, 300, 60);
        // The sign only opens the question; "Home" is handed to it as the call to make on leaving.
        // The global:: prefix picks the SceneNames outside all namespaces, even where a nearer one
        // has the same name.
        page.Sign("Home", "home", Tone.Plum, 170, -150, 140, Key.H, sheet.LeaveQuestion(global::SceneNames.RaveZedAve, Press("Home")).Open);
        page.Text("Home", 44, 170, -290, 300, 60);
        return sheet;

        Call Press(string button) => Call.To(popup, p => p.OnButtonPressed(button));
    }

    [Template("Popups/PinSettings")]
    static SceneObject Settings()
    {
        var (sheet, dialog) = Popup("Settings", 860, Tone.Sky);
        var popup = sheet.Add(new SettingsPopup { state = GameState.SETTINGS });
        // "sound" and "music" serve both as the name of the picture and as the string sent to
        // OnButtonClick, so renaming a picture would also change the message.
        popup.onSound = Switch("sound", "Sound", -190, Key.S);
        popup.OnMusic = Switch("music", "Music", 190, Key.M);
        dialog.Page.Button("Rate us", Tone.Honey, 0, -140, 620, 120, Key.None, Press("rateus"));
        dialog.Page.Button("Withdraw consent", Tone.Plum, 0, -305, 620, 110, Key.None, Press("withdrawConsent"));
        dialog.Cross(Press("close"));
        return sheet;

        Call Press(string button) => Call.To(popup, p => p.OnButtonClick(button));

        // The button itself has the look of the switch when off. Over it lies a mint part with the
        // same sign, which is returned so that the popup can show or hide it; the press sends the
        // same string either way.
        SceneObject Switch(string sign, string name, float x, Key key)
        {
            var button = dialog.Page.Sign(name, sign, Tone.Locked, x, 160, 170, key, Press(sign)).Object;
            dialog.Page.Text(name, 46, x, 10, 300, 60);
            var on = button.Area("On", 0, 0, 170, 170);
            // As the first child it is drawn beneath the button's other children.
            on.SiblingIndex = 0;
            on.Add(
                new Tile
                {
                    Tone = Tone.Mint,
                    Lip = 18,
                    TakesPointer = false,
                }
            );
            // Neither the tile nor this picture takes the pointer, so a press on the lit part
            // still reaches the button.
            on.Add(new Image { Picture = Signs.Of(sign, Tone.Mint), TakesPointer = false });
            return on;
        }
    }

    [Template("Popups/PinQuit")]
    static SceneObject Quit()
    {
        var (sheet, (_, page, _)) = Popup("Leaving already?", 420, Tone.Plum);
        var popup = sheet.Add(new GameQuitPopup { state = GameState.GAME_QUIT });
        page.Button("Quit", Tone.Tomato, -210, -80, 340, 130, Key.Y, Call.To(popup, p => p.OnButtonPressEvent("Quit")));
        page.Button("Stay", Tone.Honey, 210, -80, 340, 130, Key.Enter, Call.To(popup, p => p.OnButtonPressEvent("Resume"))).OnEscape();
        return sheet;
    }

    [Template("Popups/PinRooms")]
    static SceneObject Rooms()
    {
        var (sheet, dialog) = Popup("Pick a room", 720, Tone.Tomato);
        var popup = sheet.Add(new RoomPicker { state = GameState.CUSTOMIZATION });
        // The index is a new variable in each round, so each card's call keeps its own room.
        foreach (var (room, (name, picture)) in BoardPictures.Houses.Index())
        {
            // Centres four cards: rooms 0 to 3 stand at -318, -106, 106 and 318. A fifth would
            // stand at 530, beyond the page's half width of 460.
            var x = (room - 1.5f) * 212;
            // Keys 1 to 4 follow the index. Choose stores the same index as the current house, so
            // the order of Houses must match that of the backgrounds in ChangeHouseBG, which are
            // made from the same list.
            var card = dialog.Page.Press(name, Tone.Cream, x, -10, 184, 380, Key.D1 + room, Call.To(popup, p => p.Choose(room))).Object;
            card.Get<Tile>()!.Corner = 26;
            card.Show("Room", picture, 0, 0, 156, 344).Object.SiblingIndex = 0;
            dialog.Page.Text(name, 42, x, -290, 210, 60);
        }
        dialog.Cross(Call.To(popup, p => p.OnBackButtonPressed()));
        return sheet;
    }

    [Template("Popups/PinLevels")]
    static SceneObject Levels()
    {
        var (sheet, dialog) = Popup("Puzzles", 1330, Tone.Plum);
        // Five buttons 150 wide and four gaps of 22 take 838 of the page's 920.
        var grid = dialog.Page.Grid("Levels", 0, -70, columns: 5, gap: 22);
        var popup = sheet.Add(
            new LevelSelectionPopup
            {
                state = GameState.LEVEL_SELECTION,
                coinsTxt = Coins(dialog.Screen),
                lvlBtnPlaceholder = grid,
                levelBtn = LevelButton(grid),
            }
        );
        dialog.Cross(Call.To(popup, p => p.OnButtonClick("close")));
        return sheet;
    }

    /// <summary>
    /// Builds one button with all its possible parts at once. Which picture and which parts are
    /// seen for a level is left to the LevelButtonHandler.
    /// </summary>
    static SceneObject LevelButton(SceneObject grid)
    {
        var button = grid.Area("Level", 0, 0, 150, 160);
        button.Add<Button>();
        var face = button.Add<Image>();
        var spinner = button.Show("Spinner", Toys.Spark, 0, 0, 150, 150).Object;
        spinner.Add(new Sways { Spin = 60 });
        // The initialisers run from top to bottom, so the number, the star, the stars and the tick
        // become children in that order, after the spinner. Reordering them changes what covers
        // what.
        button.Add(
            new LevelButtonHandler
            {
                iconImage = face,
                lockedSprite = lockedLevel,
                unlockedSprite = doneLevel,
                currentSprite = nextLevel,
                spinner = spinner,
                levelNoTxt = button.Heading("", 84, 0, 4, 140, 120),
                GreenStar = button.Show("Star", Stickers.Star, 0, 4, 112, 112).Object,
                OrangeStars = button.Show("Stars", Toys.Stars, 0, 66, 130, 130).Object,
                tick = button.Show("Tick", Signs.Of("tick", Tone.Mint), 50, -46, 76, 76).Object,
            }
        );
        return button;
    }

    /// <summary>
    /// Made once and shared by the level buttons. The locked tile has two more shapes on it, a bow
    /// and the box below it.
    /// </summary>
    static readonly Picture doneLevel = LevelTile("done", Tone.Mint),
        nextLevel = LevelTile("next", Tone.Tomato),
        lockedLevel = LevelTile(
            "locked",
            Tone.Locked,
            new(Tone.Locked.Lip, "M-10-2V-10A10 10 0 0 1 10-10V-2", Line: 6),
            new(Tone.Locked.Lip, "M-15 0H15V20H-15z", Soft: 7, Thick: 4)
        );

    /// <summary>
    /// The tile comes first and the shapes in "on" after it, so they lie on top; without any, the
    /// tile is plain.
    /// </summary>
    static Picture LevelTile(string name, Tone tone, params Puff[] on) =>
        Puffed.Picture("pin level " + name, 4, [new(tone.Face, "M-34-34H34V34H-34z", Soft: 34, Thick: 12), .. on]);

    [Template("Popups/PinLoading")]
    static SceneObject Loading() => Curtain(GameState.LOADING, "Setting the pins ...");

    [Template("Popups/PinLeaving")]
    static SceneObject Leaving() => Curtain(GameState.MAIN_LOADING, "Back to the house ...");

    /// <summary>
    /// The two loading screens differ only in their state and their words.
    /// </summary>
    static SceneObject Curtain(GameState state, string says)
    {
        var sheet = Sheets.Portrait("Loading", SheetLayer.Curtain);
        var curtain = sheet.Shade("Curtain", SheetLayer.Curtain, color: Color.White);
        curtain.Active = true;
        // The first house is shown here, whichever room the player has chosen.
        curtain.Get<Image>()!.Picture = BoardPictures.Houses[0].Picture;
        curtain.Get<Image>()!.Stretches = true;
        curtain.Show("Hive", Toys.Hive, 0, 290, 300, 300).Object.Add(new Sways { Stretch = 0.04f, Pace = 10 });
        curtain.Show("Pin", BoardPictures.Pin(3, Tone.Honey), 0, 160, 900, 175);
        curtain.Heading(says, 84, 0, -40, 1000, 120, Tone.Plum);
        sheet.Add(new LoadingPopup { state = state, fillerImage = curtain.Bar("Bar", 0, -190, 700, 56) });
        return sheet;
    }

    /// <summary>The panel that greets the player before his first puzzle, in place of the loading bar and the people on the stage.</summary>
    public static SceneObject Welcome(SceneObject sheet, SceneObject troupe, SceneObject bar)
    {
        // Unlike the dialogs from Popup, the shade isn't opened here; the caller gets it back and
        // passes it on.
        var shade = sheet.Shade("Welcome");
        var page = shade.Panel("Page", 0, -80, 900, 860, Tone.Honey);
        page.Add<Pops>();
        page.Heading("Welcome!", 110, 0, 320, 800, 140, Tone.Honey);
        page.Show("Gift", Stickers.Gift, -190, 120, 270, 270);
        page.Heading("+" + Utilities.coinsOnWelcomeBack, 130, 130, 120, 400, 160, Tone.Honey);
        var welcome = page.Add(
            new WelcomePopupHandler
            {
                overlayBG = shade,
                teacher = troupe,
                tapToStart = bar,
            }
        );
        welcome.RewardButton = page.AdButton("Double", 0, -100, 560, 130, Key.V, Call.To(welcome, w => w.OnDoubleRewardPressed())).Object;
        welcome.continueBtn = page.Button("Continue", Tone.Honey, 0, -290, 560, 140, Key.Enter, Call.To(welcome, w => w.ContinuePressed()))
            .OnEscape()
            .Object;
        // Both buttons start hidden, and the handler has the references to show them.
        welcome.RewardButton.Active = welcome.continueBtn.Active = false;
        return shade;
    }
}
