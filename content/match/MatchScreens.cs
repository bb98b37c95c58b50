/*
 * Builds the sheet that lies over a match and connects it to the game. `Add` creates one
 * MultiplayerUIController, stores it in the match and hands it to the helpers, which put what they
 * build into its fields; their buttons call back into it through `Call.To`. What belongs to play
 * itself hangs under `untilTheEnd`, while the "Nobody came" notice and the results hang on the
 * sheet directly. The HUD, its pop-ups and both radars are built switched off and wait for other
 * code to show them.
 */
using Content.Pictures;
using Content.Screens;

namespace Content.Match;

/// <summary>Everything on the screen while a match is played.</summary>
static partial class MatchScreens
{
    static readonly Picture she = Snapshots.Scolding;

    /// <summary>
    /// Read anew at each use, so it follows the player's choice of character. A static readonly
    /// field, like `she`, would keep the child who was chosen when the class was first used.
    /// </summary>
    static Picture TheThief => Snapshots.Sneaking[PreferenceManager.CurrentCharacterIndex];

    /// <summary>
    /// Both discs have their centre at (0, 2), with radii of 36 and 26, which leaves a rim 10 wide.
    /// The hands meet at that same point.
    /// </summary>
    static readonly Picture clock = Puffed.Picture(
        "match clock",
        5,
        new Puff(Tone.Tomato.Face, "M-36 2A36 36 0 1 0 36 2A36 36 0 1 0-36 2z"),
        new Puff(Tone.Cream.Face, "M-26 2A26 26 0 1 0 26 2A26 26 0 1 0-26 2z"),
        new Puff(Tone.Ink, "M0-16V2L12 10", Line: 6)
    );

    /// <summary>Marks the exits on the radar. It looks like the green arrow over each exit.</summary>
    static readonly Picture wayOut = Puffed.Picture("way out", 6, new Puff(Tone.Mint.Face, "M-15-40H15V-4H38L0 40-38-4H-15z", Thick: 8));

    public static void Add(SceneObject group, GameManagerMultiplayer match, HUD hud)
    {
        var sheet = Sheets.Sheet("Match screens");
        sheet.Under(group);
        // The controller has to exist before the helpers run, because they fill in its other
        // fields. It borrows the use button and the crosshair from `hud`, so those must be built
        // before this call.
        var screens = match.mUIControllerMultiplayer = sheet.Add(
            new MultiplayerUIController
            {
                gameManagerMultiplayer = match,
                DoorOpenCloseButton = hud.interactButton,
                crosshairImage = hud.crosshairImage,
                crosshairChild1 = hud.crosshairChild1,
            }
        );
        match.CnControls = Controls(sheet);
        var play = screens.untilTheEnd = sheet.Whole("Until the end");
        AddHud(play, screens);
        AddPause(play, screens);
        AddSearch(play, screens);
        AddRoles(play, screens);
        AddNobodyCame(sheet, screens);
        AddResults(sheet, screens);
    }

    static SceneObject Controls(SceneObject sheet)
    {
        // On a lower layer, because the look pad fills the screen and would otherwise cover the HUD's use button.
        var controls = sheet.Whole("Controls").On(SheetLayer.Markers).Hidden();
        controls.Whole("Look pad").Add<LookPad>();
        GameplayHud.Stick(controls);
        return controls;
    }

    static void AddHud(SceneObject sheet, MultiplayerUIController screens)
    {
        var items = screens.HUDItems = sheet.Whole("Playing").Hidden();
        items.PauseButton(Key.Escape, Call.To(screens, s => s.OnPauseBtnPressed()));
        screens.TimerText = items.Counter("Clock", clock, -680, 462, 210);
        // The label is only the text inside the counter, so its parent is what has to keep to the
        // corner. The signs given to `Keeps` match the position: -1 for the left, 1 for the top.
        screens.TimerText.Object.Parent!.Keeps(-1, 1);

        screens.Assistant = items.Strip("Assistant", 0, 462, 640, 72).Keeps(0, 1);
        screens.AssistantText = screens.Assistant.Text("", 35, 0, 0, 600, 64);
        screens.Caution = items.Area("Caution", 0, 350, 0, 0).Keeps(0, 1);
        screens.Caution.Heading("Run for it!", 76, 40, 0, 500, 110);
        screens.Caution.Show("Gift", Stickers.Gift, -240, 4, 120, 120);
        screens.Caution.Add<FadeGroup>();
        screens.Caution.Add<EscapeCaution>();
        screens.Caution.Active = false;

        screens.secondaryPicture = GameplayHud.HerPicture;
        screens.secondaryView = GameplayHud.SmallPicture(items);
        screens.secondaryView.Active = false;

        AddButtons(items, screens);
        var exit = (MatchPlaces.ExitBlip, wayOut);
        // The thief's radar gets two kinds of blip only. `WarnsOfHer`, added below, takes the
        // third for the neighbour's face and switches it on and off, so an exit passed as the
        // third would be overwritten.
        var thiefsRadar = RadarOf(items, Constant.TAG.PLAYER, (MatchPlaces.GiftBlip, Stickers.Gift), exit);
        var word = items.Word("She is near!", Tone.Tomato, 46, 797, -150, 300, 70).Object.Keeps(1, 0);
        word.Add<Pops>();
        word.Active = false;
        thiefsRadar.Add(new WarnsOfHer { Word = word });
        // The neighbour's radar needs all three blips, so the exits move to third place here. The
        // character index is read once, while the radar is built.
        var herRadar = RadarOf(
            items,
            Constant.TAG.ENEMY,
            (MatchPlaces.TrapBlip, HudStickers.Patch(Tone.Honey)),
            (MatchPlaces.AlarmBlip, Snapshots.Faces[PreferenceManager.CurrentCharacterIndex]),
            exit
        );
        herRadar.Add<KnowsHisFace>();
        items.Add(new ForRole { Thief = thiefsRadar, Neighbour = herRadar });
    }

    static void AddButtons(SceneObject items, MultiplayerUIController screens)
    {
        // Places count leftwards from the corner: place 0 is at 878, place 1 at 762 and place 2 at
        // 646. Signs of 84 at a pitch of 116 leave gaps of 32.
        const float Size = 84,
            Pitch = 116,
            Right = 878,
            Foot = -448;
        // Sit and Stand share place 0 and the C key, so just one of them may be active at a time.
        // Stand therefore starts switched off.
        screens.SitButton = Small("Sit", "crouch", 0, Key.C, Call.To(screens, s => s.OnSitPressed()));
        screens.StandButton = Small("Stand", "stand", 0, Key.C, Call.To(screens, s => s.OnStandPressed()));
        screens.StandButton.Active = false;
        // This button has no click call; the `Sprint` component added to it does the work.
        Small("Run", "run", 1, Key.LeftShift).Add<Sprint>();
        screens.ObjectiveButton = Small("Plan", "bulb", 2, Key.H, Call.To(screens, s => s.ShowObjectiveInGameplay()));

        var plan = screens.ObjectiveInGameplay = items.Strip("Plan", 0, -330, 900, 130).Keeps(0, -1);
        plan.Add(new PlanNow { Says = plan.Text("", 34, 0, 0, 820, 110) });
        Passing(plan, 5);

        // The hint's origin is at (728, -238), and the fingers are placed relative to it.
        // `Finger(150 - Pitch)` ends up at x = 770, over Run at 762, and `Finger(150)` at 886,
        // over Sit at 878. If the buttons move to other places, these offsets must change too.
        var hint = screens.TutorialPopup = items.Area("Start hint", Right - 150, Foot + 210, 0, 0).Keeps(1, -1);
        var card = hint.Strip("Card", -30, 0, 420, 72);
        card.Add(new Button { OnDown = new(Call.To(screens, s => s.HideStartTutorial())) });
        var lesson = new MultiplayerStartTutorial
        {
            Tutorialtext = card.Text("Hold this one to run", 34, 0, 0, 390, 64),
            Hand = Finger(150 - Pitch),
            Hand2 = Finger(150),
        };
        lesson.Hand2.Active = false;
        // One second after it begins, `lesson` replaces the text about running with one about crouching.
        // It begins two seconds late, so that he can read the first text.
        var goesOn = hint.Part("Goes on").Hidden();
        goesOn.Add(lesson);
        hint.Add(new EnableObjectAfterDelay { ObjectsToEnable = [goesOn], timeToEnable = [2] });
        // The seven seconds cover both lessons: the second text comes after about three, which
        // leaves four to read it.
        Passing(hint, 7);

        SceneObject Small(string name, string sign, int place, Key key, params Call[] clicked)
        {
            var button = items.Sign(name, sign, Tone.Sky, Right - place * Pitch, Foot, Size, Key.None, clicked);
            button.Object.Keeps(1, -1).Cap(key.Cap(), 34);
            button.Key = key;
            button.ClicksAtOnce = true;
            return button.Object;
        }

        SceneObject Finger(float x) => hint.Show("Finger", HudStickers.Finger, x + 8, -104, 120, 120).Object;

        // Makes a card that goes away by itself after `seconds`. It is switched off last, once its
        // components are in place, and waits until the controller shows it.
        static void Passing(SceneObject card, float seconds)
        {
            card.Add<Pops>();
            card.Add(new DisableAfterTime { disableTime = seconds });
            card.Active = false;
        }
    }

    static SceneObject RadarOf(
        SceneObject items,
        string middle,
        (string Tag, Picture Blip) first,
        (string Tag, Picture Blip) second,
        (string Tag, Picture Blip)? third = null
    )
    {
        var radar = RadarFace.Around(middle, first, second);
        radar.metresShown = 28;
        radar.BlipSize = 20;
        // Without a third pair, the radar's third blip is left as it was, free for another
        // component to claim.
        if (third is { } more)
        {
            radar.radarBlip3Active = true;
            radar.radarBlip3Tag = more.Tag;
            radar.radarBlip3Texture = more.Blip;
        }
        // The radar is switched off before it joins the HUD, so that the two radars never show
        // together there before `ForRole` has them.
        radar.Object.Active = false;
        radar.Object.Under(items);
        return radar.Object;
    }

    static void AddPause(SceneObject sheet, MultiplayerUIController screens)
    {
        var dialog = sheet.Dialog("Pause of the match", "Catch your breath", 860, 480);
        screens.PauseScreenMultiplayer = dialog.Screen;
        // This component sits on the first dialog's screen, but the confirmation dialog below
        // calls it as well, for leaving. "Give up" itself only opens that second dialog, so
        // leaving takes two presses.
        var pause = dialog.Screen.Add<PauseScreenMultiplayer>();
        dialog.Page.Text("The clock keeps running, and so does your opponent.", 40, 0, 30, 740, 110);
        dialog.Page.Button("Play on", Tone.Honey, 90, -120, 440, 124, Key.Enter, Call.To(pause, p => p.OnResumePressed())).OnEscape();
        dialog.Page.Sign("Give up", "home", Tone.Plum, -250, -120, 124, Key.H, Call.To(screens, s => s.ShowConfirmationPopup()));

        var sure = sheet.Dialog("Give up?", "Give up?", 900, 480, Tone.Tomato);
        screens.ConfirmationPopup = sure.Screen;
        sure.AskToLeave("If you leave, you lose, and your fee is gone.", "Leave", sure.Close, Call.To(pause, p => p.OnHomePressed()));
    }

    static void AddNobodyCame(SceneObject sheet, MultiplayerUIController screens)
    {
        var error = Notice(sheet, "Nobody came", "The two of you never met in the house. Here are your 50 coins back.");
        screens.ErrorPopup = error.Screen;
        // There is nothing to go back to, so Enter and Escape both lead home.
        error.Page.Button("Home", Tone.Honey, 0, -120, 360, 116, Key.Enter, Call.To(screens, s => s.OnHomePressed())).OnEscape();
    }

    /// <summary>A few words over any other page; the caller adds the buttons.</summary>
    public static Dialog Notice(SceneObject sheet, string heading, string says)
    {
        var dialog = sheet.Dialog(heading, heading, 900, 480, Tone.Tomato);
        dialog.Page.Text(says, 40, 0, 24, 780, 130).Object.Name = "Says";
        return dialog;
    }
}
