/*
 * Builds the objects of a flag hunt in code and wires them to the game's managers. Add is the
 * entry point: it first creates the flag manager, the power-up rules and the timer, then the parts
 * of the HUD, and last the screens for choosing power-ups, viewing badges and buying tickets. That
 * order counts, because later steps hand the managers made earlier to their buttons. The power-ups
 * and badges come from FlagHuntLooks, and the finished labels, buttons and popups are stored in
 * fields of the hub, the HUD and the components, which fill and switch them during play.
 */
using Content.Menus;
using Content.Scenes;
using Content.Screens;

namespace Content.FlagHunt;

/// <summary>The screens that a flag hunt adds: the page before it; its clock, counter and power-up buttons; and the badges.</summary>
static class FlagHuntScreens
{
    /// <summary>
    /// The length of the hunt, and also how long the sheet, the shoes and the magnet last. The
    /// rules on the choice screen say "three minutes" in plain text, so change them along with this
    /// number.
    /// </summary>
    const float Seconds = 180;

    /// <param name="single">The object that holds everything for a single player.</param>
    public static void Add(GameManager hub, SceneObject single)
    {
        var hud = hub.mhud;
        var sheet = hud.Object.Child(GameplayHud.SinglePlay)!;
        var rules = single.Part("Flag hunt");
        // Created inactive, because SeenThroughWalls does its work as soon as it is enabled, and
        // it needs the flag manager, which is only assigned below. Switching this object on marks
        // the flags that are in currentFlags at that moment.
        var seeing = new SceneObject("See-through") { Active = false };
        seeing.Add<SeenThroughWalls>();
        seeing.Under(rules);
        hub.flagManager = rules.Add(new FlagManager { highlightEffect = seeing, securedSound = Clip("task_done") });
        // These power-ups last for the rest of the hunt.
        // Their buttons can't be pressed again for just as long, so that the player doesn't waste a second power-up.
        hub.eventsPowerUps = rules.Add(
            new EventsPowerUps
            {
                baseMoveSpeed = 3,
                stealthDuration = Seconds,
                sprintDuration = Seconds,
                magnetDuration = Seconds,
            }
        );
        // Has to exist before LessonStart is added below, because Call.To receives the timer
        // itself and doesn't look it up in the hub later.
        hub.levelTimer = rules.Add(
            new LevelTimer
            {
                levelDuration = Seconds,
                tickAudioSource = rules.Add<AudioSource>(),
                dangerTickClip = Clip("danger_tick"),
            }
        );
        // Warns him, because her first walk takes her to where he is standing.
        // A newcomer who tried out his power-ups there would be caught at once.
        var warning = Lessons.Card(hud.HUDITems, "She is coming down.\nGet out of the hall!", 0, 270);
        // Two things can end the warning, whichever comes first: its time runs out, or he leaves
        // the hall that it warns him about.
        warning.Add(new DisableAfterTime { disableTime = 6 });
        warning.Add(new EndsOutside { Room = HouseParts.Plan.Hall.Name });
        hud.InstructionText.Get<SilentDuring>()!.Others.Add(warning);
        // The clock isn't started by building it. It starts together with the warning, when the
        // lesson start fires onBegin.
        rules.Add(new LessonStart { onBegin = new(Call.To(hub.levelTimer, t => t.StartTimer()), Call.Switch(warning, true)) });
        rules.Add(new BadgeManager { allBadges = FlagHuntLooks.Badges, badgePopupPrefab = NewBadge(sheet, hud) });
        FlagHuntLevel.Base(hub).Under(rules);

        // These parts of the HUD are switched off, because in a hunt he carries nothing but flags, and buys nothing with stars.
        new[] { hud.InventoryTray, hud.hintsBtn.Object, hud.economystarspanel, HouseParts.Parts.Find(single, "Lying about") }.Switch(false);
        // Cleared only after the line above has read it to switch the panel off. The other way
        // round, the panel would stay visible, and the list would contain a null.
        hud.economystarspanel = null;
        hud.reviveEventbase = hud.revivePopup;
        hub.Get<Gloomhall_5.EnergyManager>()!.tutorial = null;
        AddCounters(hud);
        AddPowerUpButtons(hud, hub.eventsPowerUps);

        // Needs hub.flagManager, because the start button is tied to it while the screen is being
        // built.
        AddChoice(sheet, hub);
        hud.badgesColelction = Collection(sheet);
        var tickets = Copy("Popups/TicketStore").Under(sheet);
        hub.ticketStorePopup = tickets.Get<TicketStorePopup>();
    }

    // -- during the hunt

    static void AddCounters(HUD hud)
    {
        var items = hud.HUDITems;
        hud.timerText = items.Counter("Clock", MenuStickers.Clock, -660, 462, 250);
        // Shows the full time from the beginning, as the timer isn't running yet.
        hud.timerText.Text = LevelTimer.FormatTime(Seconds);
        // Counter returns only the label, so the parent is what has to be tied to the corner;
        // otherwise the text would be placed apart from its strip and picture.
        hud.timerText.Object.Parent!.Keeps(-1, 1);
        hud.noOfFlagsPlaced = items.Counter("Flags", MenuStickers.Flag, -660, 372, 250);
        var flags = hud.noOfFlagsPlaced.Object.Parent!.Keeps(-1, 1);
        var carried = items.Strip("Carried", -660, 290, 250, 60).Keeps(-1, 1);
        hud.noOfFlagsCarried = carried.Text("", 34, 0, 0, 220, 50);
        // The strip is hidden as a whole while he carries nothing, so setting the text of the
        // label isn't enough to make it appear.
        carried.Active = false;
        // The animation is added disabled, so the flag in the counter keeps its normal size until
        // something enables it to swell to 1.3.
        hud.FlagOnUi = flags
            .Child("Picture")!
            .Add(
                new AnimateScale
                {
                    Enabled = false,
                    StartScale = Vector3.One,
                    ScaleToAnimate = new(1.3f),
                }
            );

        // Starts hidden in the middle of the screen, and has the flag counter as its destination,
        // so the counter must be made first.
        hud.particleImageFlag = items.Show("Secured flag", MenuStickers.Flag, 0, 100, 260, 260).Object.Hidden();
        hud.particleImageFlag.Add(new FliesAway { To = flags });
        hud.FirstFlagPicked = Lessons.Card(items, "Your base is in the hall, by the back door. Bring as many as you dare!", 0, 270);

        // A pale frame that leaves the middle of the view clear. The rectangle lies outside the
        // picture, and only the inner half of its stroke of 70 reaches in: on the left, -20 + 35
        // gives 15 of the 320 units, and at the top, -22 + 35 gives 13 of 180. The round corners
        // make the frame much deeper there, about 51 units along the diagonal.
        var veil = new Picture(
            "ghost sheet",
            320,
            180,
            canvas =>
            {
                using var cloth = Brush.Soft(Color.White.WithAlpha(0.5f), 12);
                cloth.Style = SkiaSharp.SKPaintStyle.Stroke;
                cloth.StrokeWidth = 70;
                canvas.DrawRoundRect(-20, -22, 360, 224, 110, 110, cloth);
            }
        );
        hud.invisibilityEffectImage = items.Whole("Under the sheet").Hidden();
        hud.invisibilityEffectImage.Add(
            new Image
            {
                Picture = veil,
                Stretches = true,
                TakesPointer = false,
            }
        );
        // Puts the veil before its siblings, although the counters were made earlier, so that it
        // doesn't lie over them.
        hud.invisibilityEffectImage.SiblingIndex = 0;
    }

    /// <summary>
    /// Makes one button for each power-up and registers it with the rules, which get the count
    /// label and the cooldown ring to update. The label starts empty for that reason.
    /// </summary>
    static void AddPowerUpButtons(HUD hud, EventsPowerUps powerUps)
    {
        var row = hud.HUDITems.Row("Power-ups", 0, -440, gap: 40).Keeps(0, -1);
        foreach (var (index, data) in FlagHuntLooks.PowerUps.powerUps.Index())
        {
            var button = row.Press(data.displayName, Tone.Sky, 0, 0, 128, 120, Key.None);
            button.Object.Show("Picture", data.icon, 0, 4, 108, 108);
            var rest = button.Object.Show("Rest", Round.Arc, 0, 4, 132, 132);
            rest.Fill = FillKind.Round;
            // The assignment inside the call sets the shortcut and passes the same key on to the
            // cap, so the two can't differ. Index 2, the magnet, gets D3. The digits run out after
            // nine power-ups.
            button.Object.Cap((button.Key = Key.D1 + index).Cap(), left: true);
            button.Object.Add<FadeGroup>();
            button.Object.Add<PaleWhileUnusable>();
            button.Object.Add<StaysUncovered>();
            button.ClicksAtOnce = true;
            powerUps.powerUpButtons.Add(
                new()
                {
                    type = data.type,
                    button = button,
                    countText = button.Object.Badge("", Tone.Mint, 52, 52, 64),
                    cooldownFiller = rest,
                }
            );
        }
    }

    // -- before the hunt

    static void AddChoice(SceneObject sheet, GameManager hub)
    {
        var hud = hub.mhud;
        // The label goes straight into the field of the HUD through the out parameter, so the next
        // lines can already use it.
        var screen = WholeScreen(sheet, "Power-up choice", "The flag hunt", out hud.ticketCountText, Call.To(hud, h => h.MainMenuScene()));
        hud.powerupSelectionPanelCanvas = screen;
        hud.ticketCountText.Plus(Call.To(hub, h => h.ShowTicketStore()));

        var rules = screen.Strip("Rules", 0, 300, 1380, 110);
        rules.Show("Flag", MenuStickers.Flag, -600, 6, 130, 130);
        // All cards share this label. It opens with the rules, and each PowerUpSelectionUI gets it
        // as the place for its news.
        var news = rules.Text("Eight flags, three minutes: get them to your base uncaught!", 38, 50, 0, 1180, 90);

        // One popup serves all the cards, so it is built before them.
        var info = Info(sheet);
        var cards = screen.Row("Cards", 0, -50, gap: 34);
        foreach (var (index, data) in FlagHuntLooks.PowerUps.powerUps.Index())
        {
            var card = cards.Press(data.displayName, Tone.Cream, 0, 0, 300, 470, Key.D1 + index);
            var choice = card.Object.Add(
                new PowerUpSelectionUI
                {
                    type = data.type,
                    powerUpInfoPopupPrefab = info,
                    news = news,
                }
            );
            // A click on the card and a click on its plus sign call different methods: this one is
            // meant for a power-up that he has run out of, the other opens the popup on request.
            card.OnClick.Add(Call.To(choice, c => c.OpenInfoPopupOnCount0()));
            choice.powerUpUnlockImage = card.Object.Area("Light", 0, 84, 260, 260);
            // Made before the picture, so that the rays lie behind it, and deaf to the pointer, so
            // that a click there still reaches the card.
            choice.powerUpUnlockImage.Add(new Sunburst { Tone = Tone.Sky, TakesPointer = false });
            card.Object.Show("Picture", data.icon, 0, 84, 220, 220);
            card.Object.Text(data.displayName, 40, 0, -84, 280, 56);
            choice.powerupCount = card.Object.Badge("", Tone.Cream, -104, 196, 92, 58);
            card.Object.Sign(
                "More " + data.displayName,
                "plus",
                Tone.Mint,
                112,
                198,
                62,
                Key.None,
                Call.To(choice, c => c.InfoPopupShowLog())
            );
            card.Object.Note("Take it", 26, -66, -168, 140, 70);
            choice.slider = card.Object.Toggle("Take " + data.displayName, 66, -168, Call.To(choice, c => c.OnSliderChanged()));
        }

        screen.Button("Badges", Tone.Plum, -330, -430, 320, 116, Key.B, Call.To(hud, h => h.ShowBadgesCollection()));
        screen.Button("Start the hunt", Tone.Honey, 190, -430, 560, 136, Key.Enter, Call.To(hub.flagManager!, m => m.StartMatch()));
    }

    /// <summary>
    /// Builds the shop for a single power-up. Title, picture and description start empty, because
    /// the handler fills them from the database for whichever card opened it.
    /// </summary>
    static PowerUpInfoPopupHandler Info(SceneObject sheet)
    {
        var dialog = sheet.Dialog("Power-up", "", 1200, 700, Tone.Sky, SheetLayer.Question);
        var page = dialog.Page;
        var info = dialog.Screen.Add(
            new PowerUpInfoPopupHandler
            {
                database = FlagHuntLooks.PowerUps,
                title = dialog.Title,
                icon = page.Showpiece(null, -380, 30, 300, 300, Tone.Sky),
                description = page.Text("", 44, 170, 30, 720, 260).Left(),
            }
        );
        dialog.Cross(Call.To(info, i => i.ClosePopup()));
        page.AdButton("1 free", -390, -240, 320, 110, Key.V, Call.To(info, i => i.OnAdButtonClick())).Offers("PowerUpPurchase");
        // The amounts on the price buttons are only what he reads: 3 for 10 tickets, or 10 for 25.
        // The calls pass no numbers, so a change here must be matched in PowerUpInfoPopupHandler.
        page.PriceButton("3 for", FlagHuntLooks.Ticket, 10, -20, -240, 350, 110, Key.None, Call.To(info, i => i.OnTicketLessButtonClick()));
        page.PriceButton(
            "10 for",
            FlagHuntLooks.Ticket,
            25,
            370,
            -240,
            370,
            110,
            Key.None,
            Call.To(info, i => i.OnTicketMoreButtonClick())
        );
        return info;
    }

    /// <summary>A hidden screen with the hall as its background, a title, a back button and the number of tickets.</summary>
    static SceneObject WholeScreen(SceneObject sheet, string name, string title, out Label tickets, params Call[] back)
    {
        var screen = sheet.Shade(name);
        Backdrop.Add(screen);
        screen.Title(title, back);
        tickets = screen.Counter("Tickets", FlagHuntLooks.Ticket, 780, MenuWords.Top, 270);
        tickets.Object.Parent!.Keeps(1, 1);
        return screen;
    }

    // -- badges

    public static SceneObject Collection(SceneObject sheet)
    {
        var screen = WholeScreen(sheet, "Badge collection", "Your badges", out var tickets);
        var collection = screen.Add(new BadgeScreenUI { ticketCount = tickets });
        // The back button is wired only now, because its target is a component of the screen that
        // WholeScreen has just returned. This relies on Title making a child called "Back" even
        // when it is given no calls.
        screen.Child("Back")!.Get<Button>()!.OnClick.Add(Call.To(collection, c => c.BackPressed()));
        var grid = screen.Panel("Page", 0, -70, 1680, 820, Tone.Sky).Grid("Badges", 0, 0, columns: 4, gap: 26);
        // Selecting also builds: each call of Slot adds a card to the grid, and the collection
        // expression runs through them at once, in the order of the badges. A badge that CanEarn
        // rejects gets neither a card nor a slot.
        collection.slots = [.. FlagHuntLooks.Badges.Where(badge => FlagManager.CanEarn(badge.type)).Select(Slot)];
        return screen;

        BadgeSlotUI Slot(BadgeData badge)
        {
            var card = grid.Card(badge.title, 0, 0, 376, 352);
            card.Text(badge.title, 42, 0, -42, 340, 56);
            card.Note(badge.description, 28, 0, -114, 336, 84).Height = 0;
            return card.Add(
                new BadgeSlotUI
                {
                    badgeType = badge.type,
                    icon = card.Show("Badge", badge.icon, 0, 76, 184, 184),
                    lockPanel = card.Show("Lock", Stickers.Lock, 62, 30, 84, 84).Object,
                }
            );
        }
    }

    /// <summary>
    /// Texts and picture stay empty until BadgePopupUI fills them. The button calls ShowNext, so
    /// that several new badges can follow one another in the same dialog, and onClosed then leads
    /// on to the page for the end of the hunt.
    /// </summary>
    static BadgePopupUI NewBadge(SceneObject sheet, HUD hud)
    {
        var dialog = sheet.Dialog("New badge", "A new badge!", 1100, 660, Tone.Honey);
        var page = dialog.Page;
        dialog.Screen.Whole("Confetti").Add<Confetti>();
        dialog.Screen.Source("star").PlaysOnWake = true;
        dialog.Screen.Add<StopsTheClock>();
        var popup = dialog.Screen.Add(
            new BadgePopupUI
            {
                badgeIcon = page.Showpiece(null, -300, -50, 380, 380),
                badgeTitle = page.Text("", 62, 220, 110, 580, 90).Left(),
                badgeDesc = page.Note("", 40, 220, 14, 580, 110).Left(),
                reward = page.Counter("Tickets", FlagHuntLooks.Ticket, 70, -100, 240),
                onClosed = new(Call.To(hud, h => h.ShowEventsBasedLevelWin())),
            }
        );
        page.Button("Pin it on", Tone.Honey, 260, -230, 420, 116, Key.Enter, Call.To(popup, p => p.ShowNext())).OnEscape();
        return popup;
    }
}
