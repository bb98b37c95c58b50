/*
 * Builds the pages that a player sees before a match. AddSearch makes the search screen, whose
 * waiting and meeting areas are both driven by one ConnectingPopupTextHandling. AddRoles makes the
 * page that tells a player his role, and with it the plan and the choice of traps that open from
 * there. The methods store what they make in the MultiplayerUIController, and they read its
 * gameManagerMultiplayer while they build, so that has to be set before they are called.
 */
using Content.Pictures;

namespace Content.Match;

/// The search for a rival, the meeting face to face, and what each player is told before he is let in.
static partial class MatchScreens
{
    static readonly Picture versusLight = Rays.Of("versus", "B368C2", "3A1840", from: 0.5f);

    static void AddSearch(SceneObject sheet, MultiplayerUIController screens)
    {
        var screen = screens.ConnectingMultiplayerPopup = sheet.Shade("Search", color: Tone.Night);
        screen.Whole("Light").Add(new Image { Picture = versusLight, Stretches = true });
        // This component is made first, because the buttons below call it. The rest of its fields
        // are filled in as the objects come into being.
        var search = screen.Add(
            new ConnectingPopupTextHandling
            {
                multiplayerUIController = screens,
                mGameManagerMultiplayer = screens.gameManagerMultiplayer,
                theifSprites = Snapshots.Sneaking,
                neighbourSprite = she,
                texts =
                [
                    "Looking for somebody to play with ...",
                    "Whoever got here first is the thief.",
                    "The thief takes one gift box and runs.",
                    "Dame Vorla only has to grab the thief.",
                    "Hold Shift to run. Nobody ever gets tired.",
                    "The small picture shows your opponent.",
                    "Watch your step: she pours glue.",
                    "After five minutes it is a draw.",
                    "Still nobody? She is putting on her shoes.",
                    "Then she will come for you herself.",
                ],
            }
        );
        screen.Heading("Thief against teacher", 104, 0, 420, 1400, 150, Tone.Plum).Wraps = false;
        search.myImage = Rival(-440, out search.myImageReferencePosition);
        search.OtherImage = Rival(440, out search.otherImageReferencePosition);
        // Rival makes its picture empty, so both are filled here: the player as the thief and the
        // opponent as Dame Vorla, before anyone's role is known.
        search.myImage.Get<Image>()!.Picture = TheThief;
        search.OtherImage.Get<Image>()!.Picture = she;

        AddWaiting(screen, search);
        AddMeeting(screen, search);
        search.VSText = screen.Heading("VS", 230, 0, 60, 420, 280).Object;
        // The letters start hidden, and the search component gets the object to show them with.
        search.VSText.Active = false;

        var offline = Notice(sheet, "No connection", "A match needs the network, even if it's just you and her.");
        screens.InternetNotAvailablePopup = offline.Screen;
        // The button calls the search component instead of the notice's own Close, so it is up to
        // InternetNotAvailable to take the notice away.
        offline.Page.Button("OK", Tone.Honey, 0, -120, 320, 116, Key.Enter, Call.To(search, s => s.InternetNotAvailable())).OnEscape();

        SceneObject Rival(float x, out SceneObject from)
        {
            // An empty area that only marks a place in the wings, three times as far out as the
            // picture and on the same side: for x = -440 it is at -1320.
            from = screen.Area("Wings", x * 3, 20, 0, 0);
            var picture = screen.Show("Rival", null, x, 20, 600, 600).Object;
            // The picture is already laid out where its animation ends. The animation is off, so
            // nothing moves until it is enabled.
            picture.Add(
                new ImageAnimation
                {
                    Enabled = false,
                    finalPosition = new(x, 20),
                    time = 0.6f,
                    easeType = Ease.OutBack,
                }
            );
            return picture;
        }
    }

    static void AddWaiting(SceneObject screen, ConnectingPopupTextHandling search)
    {
        // The timer, messages and buttons belong to this area and not to the screen, so they all
        // go when the area is hidden.
        var searching = search.searching = screen.Whole("Searching");
        searching.Show("Dial", Round.Disc, 0, 60, 240, 240);
        var spinner = searching.Show("Spinner", Round.Arc, 0, 60, 300, 300);
        spinner.Fill = FillKind.Round;
        // Only 30% of the ring is drawn, because a full ring would look the same however far it
        // had turned.
        spinner.FillAmount = 0.3f;
        spinner.Object.Add(new Rotate { rotateAngle = -Vector3.UnitZ, speed = 200 });
        // Shows what is at stake while the search goes on.
        searching
            .Show("At stake", Stickers.Gift, 0, -152, 120, 120)
            .Object.Add(
                new ChangeImagesAnimation
                {
                    spritesForAnimation = [Stickers.Gift, .. new[] { ItemName.GLUE, ItemName.BEAR_TRAP }.Select(Menus.MenuStickers.Item)],
                }
            );
        search.mtimerText = searching.Text("0", 110, 0, 64, 200, 140);
        search.MessageText = searching.Strip("Message", 0, -300, 1000, 90).Text("", 40, 0, 0, 940, 80);
        // The error text is between the heads of the two players.
        search.errorText = searching.Word("", Tone.Tomato, 32, 0, 284, 400, 90);
        // Without wrapping, a long message would run across both faces.
        search.errorText.Wraps = true;
        searching.Button("Cancel", Tone.Plum, -230, -436, 320, 104, Key.Escape, Call.To(search, s => s.CancelBtnPressed()));
        searching.Button("Play against her", Tone.Honey, 190, -436, 460, 116, Key.Enter, Call.To(search, s => s.PlayTheBot()));
        search.RetryPanel = searching
            .Sign("Try again", "again", Tone.Sky, 500, -436, 104, Key.R, Call.To(search, s => s.RetryBtnPressed()))
            .Object;
    }

    static void AddMeeting(SceneObject screen, ConnectingPopupTextHandling search)
    {
        // Starts hidden, because it takes the place of the searching area. The names stand at x =
        // -440 and 440, under the pictures that Rival put there.
        var found = search.found = screen.Whole("Found").Hidden();
        found.Word("You", Tone.Honey, 76, -440, -330, 400, 100).Color = Tone.Honey.Light;
        search.rivalText = found.Word("Opponent", Tone.Plum, 76, 440, -330, 600, 100);
        found.Word("Starting in", Tone.Plum, 44, 0, -230, 360, 60);
        search.startingTimerText = found.Heading("5", 130, 0, -340, 200, 160, Tone.Plum);
    }

    static void AddRoles(SceneObject sheet, MultiplayerUIController screens)
    {
        var screen = screens.gameModePopup = sheet.Shade("Role");
        var page = screen.Panel("Page", 0, 0, 1300, 700);
        page.Add(new Pops { FromBelow = 60 });
        // Both panels are built whichever role the player gets, and neither is hidden here: the
        // choice is left to GameModePopup. The countdown is on the page itself, so it shows for
        // both roles.
        var role = screen.Add(
            new GameModePopup
            {
                mUIController = screens,
                mGameManagerMultiplayer = screens.gameManagerMultiplayer,
                theifPanel = Role(
                    "You are the thief",
                    TheThief,
                    $"Steal one of her gift boxes and get away with it, and {Constant.MultiplayerWinRewardForTheif} coins are yours.\nShe may come at any moment: when the radar shows her face, keep out of sight. If she sees you, run!"
                ),
                NeighborPanel = Role(
                    "You are Dame Vorla",
                    she,
                    $"A brat is after your gift boxes. Lay some traps, then grab the thief.\nDo it, and {Constant.MultiplayerWinRewardForTeacher} coins are yours."
                ),
                timerText = Seconds(page),
            }
        );
        // Set after the component is made, because the button has to call it. The neighbour's
        // button also listens to Enter, which works as long as one panel is shown at a time.
        role.startButton = role
            .theifPanel.Button("Start", Tone.Honey, 390, -220, 320, 116, Key.Enter, Call.To(role, r => r.Launch()))
            .Object;
        // Kept in computerPlaysHer, so that the line can be hidden when a real opponent plays her.
        var rival = role.theifPanel.Text("Nobody else is here, so the computer plays her.", 30, 230, 172, 760, 40);
        rival.Color = Tone.Plum.Face;
        role.computerPlaysHer = rival.Object;
        // One call for two buttons: it comes first both when the thief opens the plan and when the
        // neighbour goes on to her traps.
        var placeBoxes = Call.To(screens, s => s.ShowGameLaunchPopup());
        role.theifPanel.Button("The plan", Tone.Sky, 40, -220, 320, 116, Key.H, placeBoxes, Call.To(screens, s => s.showObjectivePopup()));
        // Unlike the plan, the choice of traps replaces this page, which is switched off.
        // Otherwise, Enter would belong to this button and to Ready at once.
        role.NeighborPanel.Button(
            "Lay traps",
            Tone.Honey,
            230,
            -220,
            420,
            116,
            Key.Enter,
            placeBoxes,
            Call.Switch(screen, false),
            Call.To(screens, s => s.ShowTrapSelectScrean())
        );
        AddPlan(sheet, screens);
        AddTrapChoice(sheet, screens);

        SceneObject Role(string name, Picture picture, string says)
        {
            var panel = page.Whole(name);
            panel.Heading(name, 92, 0, 256, 1000, 130, Tone.Plum).Wraps = false;
            panel.Show("Who", picture, -370, -60, 520, 520);
            panel.Text(says, 40, 230, 20, 740, 300);
            return panel;
        }
    }

    /// <summary>A countdown in the corner of a page.</summary>
    static Label Seconds(SceneObject page)
    {
        // Places count from the middle of the page, so half its size is its corner. A page of 1300
        // by 700 gives (626, 326), and the badge, 124 across, sticks out over both edges by 38.
        var corner = page.Get<Rect>()!.SizeDelta / 2 - new Vector2(24);
        return page.Badge("", Tone.Tomato, corner.X, corner.Y, 124, 124);
    }

    /// The plan opens over the page about the thief's role.
    /// That page's countdown keeps running, because a thief who came late would count as missing.
    static void AddPlan(SceneObject sheet, MultiplayerUIController screens)
    {
        var plan = sheet.Dialog("The plan", "The plan", 1300, 700, Tone.Sky);
        screens.ObjectivePopup = plan.Screen;
        plan.Page.Show("Gift", Stickers.Gift, -420, 10, 280, 280);
        plan.Page.Button("Got it", Tone.Honey, 0, -226, 340, 108, Key.Enter, plan.Close).OnEscape();
        var unseen = Seconds(plan.Page);
        // ObjectivePopUp is given a label for its time, but the countdown that counts is on the
        // page below. Hiding the label's parent hides the whole badge and not just its number.
        unseen.Object.Parent!.Active = false;
        plan.Screen.Add(
            new ObjectivePopUp
            {
                mGameManagerMultiplayer = screens.gameManagerMultiplayer,
                objective = plan.Page.Text("", 44, 150, 20, 800, 280),
                mtimerText = unseen,
            }
        );
    }

    static void AddTrapChoice(SceneObject sheet, MultiplayerUIController screens)
    {
        // The title and the limit in TrapSelect both come from this number, so they can't
        // disagree.
        const int Most = 3;
        var dialog = sheet.Dialog("Traps", $"Pour glue in {Most} places", 1440, 860, Tone.Tomato);
        screens.selectTrapPopup = dialog.Screen;
        // Ten places in five columns make two rows. A row is 5 * 228 + 4 * 38 = 1292 wide, which
        // fits the page of 1440.
        var places = dialog.Page.Grid("Places", 0, 16, columns: 5, gap: 38);
        var choice = dialog.Screen.Add(
            new TrapSelect
            {
                maxTrap = Most,
                // She has only a few seconds to choose where to pour her glue, because the thief doesn't wait for her.
                mTimer = 10,
                mGameManagerMultiplayer = screens.gameManagerMultiplayer,
                mtimerText = Seconds(dialog.Page),
                Hand = dialog.Page.Show("Hand", Screens.HudStickers.Finger, -610, 20, 130, 130).Object,
            }
        );
        dialog.Page.Button("Ready", Tone.Honey, 0, -326, 360, 108, Key.Enter, Call.To(choice, c => c.OKBtnPressed())).OnEscape();
        // The id is the place's index in Traps. MatchPlaces numbers the puddles from the same
        // list, so a button and its puddle match whatever the order of the list.
        foreach (var (id, (name, _)) in MatchPlaces.Traps.Index())
        {
            // Ids 0 to 8 get the keys 1 to 9, and id 9 gets 0, as on a keyboard. An eleventh place
            // would share the key 0 with the tenth.
            var button = places.Press(name, Tone.Cream, 0, 0, 228, 196, id < 9 ? Key.D1 + id : Key.D0);
            button.Object.Text(name, 30, 0, -34, 200, 84);
            var trap = button.Object.Add(
                new ToggleButton
                {
                    id = id,
                    mTrapSelect = choice,
                    disableState = button.Object.Show("Free", Screens.HudStickers.Patch(Tone.Locked), 0, 46, 64, 64).Object,
                    enableState = button
                        .Object.Show("Glue", Resources.Get<Picture>($"ItemPictures/{ItemName.GLUE}"), 0, 70, 116, 116)
                        .Object,
                }
            );
            trap.enableState.Add<Pops>();
            // No place is chosen at first, so the glue is hidden and the small patch shows.
            trap.enableState.Active = false;
            // Wired last, because the button and its toggle need each other: the toggle holds
            // pictures that are on the button, and the click calls the toggle.
            button.OnClick.Add(Call.To(trap, t => t.onTap()));
        }
    }
}
