/*
 * Builds the mini game's user interface and stores its pieces in the fields of the UI manager and
 * the hub, where the game finds them. Add is the way in: it wires the player's throwing and
 * shooting, then calls Tray, Meter and LeaveQuestion and makes the pages for anger, victory and
 * defeat through Page. Buttons act through Call objects that name a target and a method, so each
 * target must exist before its button is wired. Pieces that have to vanish in the boss fight are
 * also put in the hub's goneInBossMode list.
 */
using badStundent;
using Content.Pictures;
using Content.Screens;

namespace Content.School;

/// <summary>The mini game's tray, the meter for her temper, the lesson and the pages.</summary>
static class MiniGameScreens
{
    /// <summary>
    /// The key at index n belongs to tile n of the tray, so the order here is the order on the
    /// screen. Tray reads the array without a check, so there must be at least as many keys as
    /// items. Q, K and T are left out because shooting, the levels button and the tray's sign use
    /// them.
    /// </summary>
    static readonly Key[] slotKeys =
    [
        Key.D1,
        Key.D2,
        Key.D3,
        Key.D4,
        Key.D5,
        Key.D6,
        Key.D7,
        Key.D8,
        Key.Z,
        Key.X,
        Key.C,
        Key.G,
        Key.B,
        Key.N,
        Key.M,
        Key.L,
    ];

    public static void Add(UIManager ui, badStundent.GameManager hub, List<PickableItemNew> items)
    {
        var hand = hub.player.Get<ThrowObject>()!;
        ui.controls.throwBtn.Get<Button>()!.OnClick.Add(Call.To(hand, h => h.ThrowMiniGame()));
        // The button starts hidden, but it is built and wired now, so showing it is enough to make
        // it work.
        ui.miniGame.shootBtn = SchoolHud
            .Action(ui.hud, "Shoot", Signs.Of("bolt", Tone.Tomato), Tone.Tomato, 790, Key.Q)
            .With(new PressedByClick())
            .Hidden();
        ui.miniGame.shootBtn.Get<Button>()!.OnClick.Add(Call.To(hand, h => h.Shoot()));
        // The slap button moves under a hidden parent instead of being removed. The field in the
        // controls stays valid, and switching the button itself on still doesn't bring it into
        // view.
        ui.controls.slapBtn.SetParent(ui.hud.Whole("Not in this game").Hidden(), keepWorldPose: false);

        // This shifts the stick from where the shared layout put it, so calling Add twice would
        // shift it twice.
        hub.playerController.stick.Get<Rect>()!.AnchoredPosition += new Vector2(320, 0);
        Tray(ui, hub, items);
        Meter(ui, hub);
        // The three lessons and the slap warning all use the same place on the screen, so only one
        // may show at a time. SlapWarning keeps its own card off while the mini game's tutorial is
        // running.
        ui.miniGame.tutorialOneUI = Lessons.Card(ui.hud, "Take something from the tray: press 1", 290, -230);
        ui.miniGame.cameraSwipeTutorialUp = Lessons.Card(ui.hud, "Aim at her with the mouse", 290, -230);
        ui.miniGame.tutorialTwoUI = Lessons.Card(ui.hud, "Now click, or press Q!", 290, -230);
        ui.hud.Add(new SlapWarning { Card = Lessons.Card(ui.hud, SlapWarning.EitherSide, 290, -230) });

        // The main menu leads here first, so the button for the levels should be in plain sight, not on the pause page.
        var levels = ui
            .hud.Button("School levels", Tone.Mint, 730, 300, 380, 96, Key.K, Call.To(ui.miniGame, u => u.LeaveForLevels()))
            .Object;
        hub.goneInBossMode.Add(levels.Keeps(1, 1));
        LeaveQuestion(ui);
        ui.miniGame.timerBG = ui.canvas.Strip("Ad soon", 740, 160, 340, 110).Keeps(1, 1).Hidden();
        ui.miniGame.timerBG.Text("Ad in", 40, -60, 0, 160, 60);
        // The ring is drawn with a round fill, so changing its fill amount makes it open or close
        // like a clock. The number beside it starts empty.
        ui.miniGame.timer = ui.miniGame.timerBG.Show("Ring", Round.Arc, 80, 0, 96, 96);
        ui.miniGame.timer.Fill = FillKind.Round;
        ui.miniGame.counter = ui.miniGame.timerBG.Text("", 44, 80, 0, 70, 60);

        SchoolMenus.Pause(
            ui,
            Call.To(ui.miniGame, u => u.ClosePausePanelMiniGame()),
            ("Levels", "back", Call.To(ui.miniGame, u => u.LeaveForLevels())),
            Call.To(ui.miniGame, u => u.HomeMiniGame())
        );
        SchoolMenus.Settings(ui);
        // This page has both a way on and a cross, and they call different methods. Because it has
        // a cross, Page doesn't put Escape on its Continue button.
        ui.miniGame.teacherAngryPanel = Page(
            ui,
            "Labelled!",
            Tone.Tomato,
            Snapshots.Looming,
            "Anyone in her way gets a label, and that cheers her up.\nWhen she comes, step aside with A or D!",
            Call.To(ui.miniGame, u => u.ContinueBtnMiniGame()),
            closes: Call.To(ui.miniGame, u => u.CloseAngryTeacherPanel())
        );
        // The picture is picked once, while the page is being built: a saved character of 1 takes
        // picture 1, and any other value takes picture 0, so the index stays within the first two.
        ui.miniGame.win = Page(
            ui,
            "School's out!",
            Tone.Mint,
            Snapshots.Cheering[Saved.Character.Value == 1 ? 1 : 0],
            "Dame Vorla gives up.\nNo homework today!",
            Call.To(ui.miniGame, u => u.WinMiniGame())
        );
        ui.miniGame.fail = Page(
            ui,
            "Detention!",
            Tone.Tomato,
            Snapshots.Shouting,
            "She throws better than you.\nNext time, keep moving!",
            Call.To(ui.miniGame, u => u.FailMiniGame()),
            again: Call.To(ui.miniGame, u => u.FightAgain())
        );
    }

    /// <summary>
    /// Asks before the player gives up his progress. The dialog stops the clock while it is open.
    /// One answer just closes it, the other calls Restart on the UI manager.
    /// </summary>
    static void LeaveQuestion(UIManager ui)
    {
        var leave = ui.canvas.Dialog("Leave", "Going already?", 900, 480, layer: SheetLayer.Question);
        ui.miniGame.leaveQuestion = leave.Screen;
        leave.Screen.Add<StopsTheClock>();
        leave.AskToLeave(
            "She will calm down, and you will have to make her burst all over again.",
            "Leave",
            leave.Close,
            Call.To(ui, u => u.Restart())
        );
    }

    static void Tray(UIManager ui, badStundent.GameManager hub, List<PickableItemNew> items)
    {
        // This parent holds both the slots and the sign that opens them, so a single entry in
        // goneInBossMode removes the whole tray.
        var all = ui.hud.Whole("Tray");
        // The tray is at the bottom of the screen, where it covers nobody whom the player could hit.
        var tray = all.Area("Slots", -815, -458, 0, 0).Keeps(-1, -1);
        ui.temper.itemContainer = tray.Get<Rect>()!;
        // The open position has to be read before the container moves. The next line then puts the
        // closed position 330 lower and moves the container there, so the tray starts closed.
        ui.temper.openAnchoredPos = ui.temper.itemContainer.AnchoredPosition;
        ui.temper.itemContainer.AnchoredPosition = ui.temper.closedAnchoredPos = ui.temper.openAnchoredPos - new Vector2(0, 330);
        var holder = hub.Object.Add<ItemTrayHolder>();
        foreach (var (number, item) in items.Index())
        {
            // Tiles are 76 wide and stand 95 apart, which leaves a gap of 19. With 16 items the
            // last one sits at 15 * 95 = 1425 from the first.
            var tile = tray.Press(item.says, Tone.Cream, number * 95, 0, 76, 84, slotKeys[number]);
            tile.Object.Show("Picture", item.picture, 0, 4, 74, 74);
            var slot = tile.Object.Add(
                new SpawnedItem
                {
                    item = item,
                    adIcon = tile.Object.Show("Ad", Stickers.Ad, 0, 66, 76, 76).Object,
                    countText = tile.Object.Word("", Tone.Mint, 40, 0, 62, 80, 50),
                }
            );
            tile.OnClick.Add(Call.To(slot, s => s.Press()));
            // The slots go into the holder in the order of the items, so an index means the same
            // in both lists.
            holder.spawnedObjects.Add(slot);
        }
        // The sign hangs beside the slots and not inside them. Otherwise it would slide away with
        // the closed tray, and nobody could click it to open the tray again.
        ui.miniGame.closeButton = all.Sign("Tray", "back", Tone.Plum, -910, -458, 66, Key.T, Call.To(ui.temper, u => u.ToggleContainer()))
            .Object.Keeps(-1, -1);
        hub.goneInBossMode.Add(all);
    }

    static void Meter(UIManager ui, badStundent.GameManager hub)
    {
        var meter = ui.objectiveOverlay.Area("Her temper", -400, 465, 0, 0).Keeps(-1, 1);
        ui.temper.pressureMeter = meter.Bar("Meter", 0, 0, 600, 56, Tone.Tomato);
        ui.temper.pressureMeter.FillAmount = 0;
        meter.Show("She", HudStickers.Bun, -330, 0, 140, 140);
        ui.temper.teacherStateBox = meter.Strip("Mood", 10, -85, 440, 72);
        ui.temper.stateImage = ui.temper.teacherStateBox.Text("", 38, 0, 0, 380, 60);
        // In spite of their names, these fields hold words, and stateImage is the label that shows
        // them. Each text has to fit its width of 380.
        ui.temper.happySprite = "Make her burst!";
        ui.temper.mildSprite = "She is simmering";
        ui.temper.angrySprite = "She is about to burst!";
        // Only the strip with her mood goes into the list. The bar and her picture are not added,
        // so the boss fight can go on using them.
        hub.goneInBossMode.Add(ui.temper.teacherStateBox);

        var hearts = ui.miniGame.playerHealth = ui.objectiveOverlay.Area("Hearts", -760, -440, 0, 0).Keeps(-1, -1).Hidden();
        // The range yields -1, 0 and 1, so the three hearts stand at -110, 0 and 110, in the list
        // from left to right.
        hub.Object.Add(
            new PlayerHealthManagerBossMode
            {
                healthbars =
                [
                    .. Enumerable.Range(-1, 3).Select(i => hearts.Show("Heart", SchoolPictures.Heart, i * 110, 0, 120, 120).Object),
                ],
            }
        );
    }

    /// <summary>
    /// Builds one page with a picture, a text and one or two buttons, and returns its screen. The
    /// optional calls change the layout: "again" adds a second button above the way on, and
    /// "closes" adds a cross.
    /// </summary>
    static SceneObject Page(
        UIManager ui,
        string heading,
        Tone tone,
        Picture she,
        string says,
        Call goOn,
        Call? closes = null,
        Call? again = null
    )
    {
        var dialog = ui.canvas.Dialog(heading, heading, 1100, 680, tone, SheetLayer.Offer);
        var (screen, page, _) = dialog;
        screen.Add<StopsTheClock>();
        page.Show("She", she, -330, -30, 440, 440);
        page.Text(says, 44, 190, 70, 600, 240);
        if (again != null)
            page.Button("Fight again", Tone.Honey, 190, -108, 400, 116, Key.Enter, again);
        // Enter always goes to the most prominent button. Without "again" that is Continue; with
        // it, "Fight again" has the key and the way on becomes a smaller button without one.
        var next =
            again == null
                ? page.Button("Continue", Tone.Honey, 190, -225, 400, 116, Key.Enter, goOn)
                : page.Button("Back to class", Tone.Plum, 190, -256, 320, 72, Key.None, goOn);
        // Escape needs a single meaning on each page. Where there is no cross, it presses the way
        // on, so the player can't get stuck.
        if (closes == null)
            next.OnEscape();
        else
            dialog.Cross(closes);
        return screen;
    }
}
