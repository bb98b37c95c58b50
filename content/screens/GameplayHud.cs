/*
 * Assembles the sheet that lies over a running level, and ties its parts to one HUD script. Build
 * creates the sheet and the script, then calls one Add method after another. Each makes its
 * objects and stores them in fields of the shared hud, and some later ones read what earlier ones
 * stored, so the calls can't be reordered freely. What belongs to a game for one player goes into
 * a group of its own, while the crosshair, the escape offers and the pause menu lie directly on
 * the sheet. The public methods make single pieces, such as a joystick or a hint strip, that other
 * screens can use as well.
 */
using Gloomhall_5;

namespace Content.Screens;

/// <summary>
/// What is shown over the house while a level is played:
/// controls, pockets, instructions, the small picture of the teacher.
/// </summary>
static class GameplayHud
{
    /// <summary>The name of the group of HUD parts that an online match hides.</summary>
    public const string SinglePlay = "Single play";

    /// <summary>Two groups of buttons: the usual ones, and within that group the extras, which lessons leave out.</summary>
    public const string Usual = "Usual",
        Extras = "Extras";

    /// <summary>
    /// The order matters in several places. AddInstruction needs the InventoryTrayCanvas that
    /// AddPockets stores, and AddTeacher and Lessons need the groups that AddButtons makes.
    /// </summary>
    [Template("Screens/Gameplay")]
    static SceneObject Build()
    {
        var sheet = Sheets.Sheet("HUD");
        sheet.Tag = Constant.TAG.HUD;
        var hud = sheet.Add<HUD>();
        // A match has its own controls, and shares only the crosshair and the buttons beside it.
        var single = sheet.Whole(SinglePlay);
        AddLook(single, hud);
        AddEffects(single, hud);
        AddCrosshair(sheet, hud);
        AddButtons(single, hud);
        AddPockets(single, hud);
        AddInstruction(hud.InventoryTrayCanvas, hud);
        EnergyBar.Add(single, hud);
        AddStars(single, hud);
        HintPage.Add(single, hud);
        SchoolBag.Add(single, hud);
        Footsteps.Add(single, hud);
        FlyingOffers.Add(single, hud);
        CoinOffer.Add(single, hud);
        hud.WhiskrunPopUp = CatOffer.Add(single, Call.To(hud, h => h.DisableCatPopUp())).Screen;
        Boosters.BoosterScreens.Add(single, hud);
        AddTeacher(single, hud);
        Lessons.Add(hud.HUDITems, hud);
        AddFilm(single, hud);
        EscapeOffer.Add(sheet, hud);
        PauseMenu.Add(sheet, hud);
        // The HUD and the pause screen share one curtain. The pause screen has to be in its field
        // by now, or this line fails, so it stays below the call that adds the pause menu.
        hud.waitingBg = hud.PauseScreen.Get<PauseScreen>()!.waitBG = sheet.Curtain();
        return sheet;
    }

    // -- pads for looking and walking, which are shown only while the pointer is free; otherwise the mouse and the keys do this

    static void AddLook(SceneObject sheet, HUD hud)
    {
        hud.touchControls = sheet.Whole("Look pad").Add<LookPad>();

        hud.joystickControl = Stick(sheet);
        hud.JoyStick = hud.joystickControl.Object;
    }

    /// <summary>
    /// The usual place at the lower left: the ring is 260 wide, so it reaches from -890 to -630.
    /// StickAt leaves the Joystick out, so that its callers can put something else on the stick.
    /// </summary>
    public static Joystick Stick(SceneObject sheet) => StickAt(sheet, -760, -250).Add<Joystick>();

    /// <summary>The ring and knob of an on-screen joystick, seen only while the mouse pointer is free.</summary>
    public static SceneObject StickAt(SceneObject sheet, float x, float y)
    {
        var stick = sheet.Area("Stick", x, y, 260, 260).Keeps(-1, -1);
        stick.Add<FadeGroup>();
        stick.Add<SeenWithPointer>();
        stick.Add<StaysUncovered>();
        stick.Add(new Image { Picture = Round.Ring, Color = Color.White with { A = 0.6f } });
        stick.Show("Knob", Round.Disc, 0, 0, 110, 110);
        return stick;
    }

    static void AddCrosshair(SceneObject sheet, HUD hud)
    {
        hud.crosshairImage = sheet.Show("Crosshair", Round.Aim, 0, 0, 34, 34);
        hud.crosshairChild1 = hud.crosshairImage.Object.Show("Dot", Round.Dot, 0, 0, 10, 10);
        hud.focusedCrosshairColor = Tone.Honey.Light;

        var (use, verb) = sheet.UseButton("Use", 120);
        use.ClicksAtOnce = true;
        verb.Object.Add<Verb>();
        // This has to come before the next call, which reads the state once to choose the first
        // opacity. In the other order a button that is still usable would start fully visible.
        use.IsUsable = false;
        HideUnlessUsable(use);
        hud.interactButton = use;
        hud.interactionButtonScale = use.Object.Add(new ScaleAnim { Enabled = false });

        TakeOut.Add(sheet);

        var box = sheet.Strip("Description", 0, -96, 400, 56);
        box.Get<Strip>()!.HasTapes = false;
        hud.descriptionText = box.Text("", 30, 0, 0, 370, 50);
        hud.descriptionText.Wraps = false;
        // The HUD gets the box as well as its text, because the box starts switched off and the
        // text can't be seen until it is switched on.
        hud.descriptionBox = box;
        box.Active = false;
    }

    /// <summary>
    /// Hides by opacity and not by switching the object off, so the object and its scripts stay
    /// active. The first value is set here, and SeenWhileUsable is there for later changes.
    /// </summary>
    static void HideUnlessUsable(Button button)
    {
        button.Object.Add(new FadeGroup { Alpha = button.IsUsable ? 1 : 0 });
        button.Object.Add<SeenWhileUsable>();
    }

    // -- buttons

    static void AddButtons(SceneObject sheet, HUD hud)
    {
        // Right is the centre of the rightmost button: half of a width of 1920, less a margin of
        // 46 and half a button, which gives 880. The next places are at 780 and 680, with gaps of
        // 32 between the buttons.
        const float Size = 68,
            Pitch = 100,
            Right = 960 - 46 - Size / 2,
            Foot = -278;
        // The groups are nested: hiding the buttons hides the usual ones and the extras, while the
        // extras can be hidden alone. AddTeacher later puts its camera button into the extras.
        hud.HUDITems = sheet.Whole("Buttons");
        var items = hud.HUDITems.Whole(Usual);
        hud.extras = [items.Whole(Extras)];

        var pause = items.PauseButton(Key.None, Call.To(hud, h => h.OnPausePressed()));
        // The cap is only lettering. The button itself is made with no key.
        pause.Object.Cap("Esc");
        hud.pauseBtn = pause.Object;

        var run = Small("Run", "run", 0, Key.LeftShift);
        run.Object.Add<Sprint>();
        run.Object.Add(new AudioSource { Enabled = false });
        hud.runBtn = run;

        hud.jumpBtn = Small("Jump", "jump", 1, Key.Space);
        // Jumping follows the press and the release, not a click, so no click call is passed
        // above. A press first clears the mark of an earlier jump and then asks for a new one, and
        // the release takes the request back.
        hud.jumpBtn.OnDown = new(Call.To(hud, h => h.ToggleIsJumped(false)), Call.To(hud, h => h.ToggleJump(true)));
        hud.jumpBtn.OnUp = new(Call.To(hud, h => h.ToggleJump(false)));

        hud.crouchBtn = Small("Crouch", "crouch", 2, Key.C, Call.To(hud, h => h.Toggle_Crouch()));
        hud.hudSprites.crouchStateSprite = Signs.Of("crouch", Tone.Sky);
        hud.hudSprites.standStateSprite = Signs.Of("stand", Tone.Sky);

        // The jump and crouch buttons disappear once he knows their keys. The buttons that he needs when she comes always stay.
        foreach (var known in new[] { hud.jumpBtn, hud.crouchBtn })
        {
            known.Object.Add<FadeGroup>();
            known.Object.Add<SeenUntilKnown>();
        }

        // Low enough not to cover what he is hiding to see, and beside the button that puts the tray away.
        hud.unhideButton = items.KeyButton("Come out", Tone.Mint, Key.E, left: 40, y: -316, room: 170).Button;
        hud.unhideButton.ClicksAtOnce = true;
        hud.unhideButton.Object.Active = false;

        Button Small(string name, string sign, int place, Key key, params Call[] clicked)
        {
            // The button is made without a key, then gets the key and a cap with its name
            // separately. Both come from the same parameter, so they can't differ.
            var button = items.Sign(name, sign, Tone.Sky, Right - place * Pitch, Foot, Size, Key.None, clicked);
            button.Object.Keeps(1, -1).Cap(key.Cap(), 32);
            button.Object.Add<StaysUncovered>();
            button.Key = key;
            button.ClicksAtOnce = true;
            return button;
        }
    }

    /// <summary>One of the large buttons in the lower right corner. <paramref name="place"/> counts from the right. The third button
    /// is higher up, because below it there is the button that throws what he holds.</summary>
    public static Button Helper(
        this SceneObject parent,
        string name,
        Picture? picture,
        Tone tone,
        int place,
        Key key,
        params Call[] clicked
    )
    {
        // The centres are 156 apart and go left from 854: 854, 698, 542. Places 0 and 1 are in the
        // lower row at -440, and each place from 2 on is at -290.
        var button = parent.Press(name, tone, 854 - place * 156, place < 2 ? -440 : -290, 128, 120, Key.None, clicked);
        button.Key = key;
        button.Object.Keeps(1, -1).Show("Picture", picture, 0, 4, 108, 108);
        button.Object.Cap(key.Cap(), left: true);
        button.Object.Add<StaysUncovered>();
        return button;
    }

    // -- the pockets, and the instruction at the top

    static void AddPockets(SceneObject sheet, HUD hud)
    {
        var foot = sheet.Whole("Foot");
        hud.InventoryTrayCanvas = foot;
        foot.Add<Canvas>();
        foot.Add<InventoryTrayCanvas>();

        // The outer area keeps to the lower edge of the window, and the inner one is what the HUD
        // moves, so its positions count from that edge. At a height of -200 the top of the wood is
        // at -200 + 44 + 66 = -90, out of sight in any window.
        hud.InventoryTray = foot.Area("Lower edge", 0, -540, 0, 0).Keeps(0, -1).Area("Tray", 0, 52, 0, 0);
        hud.InventoryTrayMovePosition = new(0, -200, 0);

        var tray = hud.InventoryTray.Area("Wood", 0, 44, 600, 132);
        tray.Add(
            new Tile
            {
                Tone = Tone.Wood,
                Corner = 34,
                Lip = 12,
            }
        );
        tray.Add<StaysUncovered>();
        // Pocket reads this picture for its empty state, so it has to be set before the pockets
        // are made in the next line.
        hud.hudSprites.inventoryPrimitiveSprite = Round.Nothing;
        hud.inventoryTrayButtons = [.. Enumerable.Range(0, 4).Select(i => Pocket(tray, i, hud))];

        var (drop, does) = tray.KeyButton("Throw", Tone.Tomato, Key.Q, 324, 4, 118, Call.To(hud, h => h.DropItem()));
        drop.Object.Name = "Drop";
        drop.Object.Add<PressedByClick>();
        does.Object.Add<ThrowsOrDrops>();
        drop.IsUsable = false;
        HideUnlessUsable(drop);
        hud.dropItemBtn = drop;
        OutOfEarshot.Add(tray);

        // The two buttons are a pair, and only one is wanted at a time. The tray starts in view,
        // so the one that brings it back starts hidden.
        hud.InventoryTrayToggleButtonDown = Slide("Put the tray away", "down", 200, Call.To(hud, h => h.DisableInventoryTray()));
        hud.InventoryTrayToggleButtonUp = Slide("Bring the tray back", "up", 40, Call.To(hud, h => h.EnableInventoryTray())).Hidden();

        SceneObject Slide(string name, string sign, float y, Call pressed)
        {
            // The button hangs on the parent of the tray, the area at the lower edge. On the tray
            // itself it would slide out of the window too, and nobody could click to bring the
            // tray back.
            var slide = hud.InventoryTray.Parent!.Sign(name, sign, Tone.Wood, 0, y, 56, Key.None, pressed).Object;
            slide.Add<FadeGroup>();
            slide.Add<SeenWithPointer>();
            slide.Add<StaysUncovered>();
            return slide;
        }
    }

    /// <summary>Turns an area into the strip of paper that shows a revealed hint.</summary>
    public static Label HintStrip(SceneObject area)
    {
        // Everything is added to the given area itself, so a caller who keeps the area can adjust
        // it afterwards, as AddInstruction does with SecondLine. Only the label is returned, for
        // the script that writes the hint.
        area.Add(new FitsText { Letters = 28, Shortest = 200 });
        area.Add(new Strip { Tape = Tone.Mint.Light });
        return area.Add(
            new Label
            {
                Size = 28,
                Color = Tone.Ink,
                Wraps = false,
            }
        );
    }

    static void AddInstruction(SceneObject sheet, HUD hud)
    {
        // The HUD moves the instruction to fixed positions relative to its parent, so the parent is what stays at the upper edge.
        const float Rest = 138.4f;
        // Rest is taken off the parent and added to the child, so the instruction lies at 468 -
        // 138.4 + 138.4 = 468. Its other position is 200 higher, at 668, beyond the upper edge at
        // 540. A change of Rest alone moves nothing on the screen.
        hud.InstructionText = sheet.Area("Upper edge", 0, 468 - Rest, 0, 0).Keeps(0, 1).Area("Instruction", 0, Rest, 0, 0);
        hud.InstructionMovePosition = new(0, Rest + 200, 0);

        var line = hud.InstructionText.Area("Line", -21.14f, 0, 0, 0);
        // The 21.14 takes back the shift of the line, so the strip is centred again. The hint
        // below does the same, and all three numbers have to change together.
        var text = line.Area("Text", 21.14f, -0.21f, 720, 78);
        text.Add<FitsText>();
        text.Add<Strip>();
        text.Add<FadeGroup>();
        text.Add<LetsHerBeSeen>();
        var words = text.Add(
            new Label
            {
                Size = 36,
                Color = Tone.Ink,
                Wraps = false,
            }
        );
        var note = line.Area("Hint", 21.14f, -72, 560, 54);
        var hint = HintStrip(note);
        note.Get<FitsText>()!.SecondLine = 34;
        note.Add<FadeGroup>();
        note.Add<LetsHerBeSeen>();
        hud.instructionManager = line.Add(
            new InstructionsManager
            {
                instructionsText = words,
                hintText = hint,
                InstructionLogo = Logo("pencil", Stickers.Pencil),
                InstructionLogo1 = Logo("bulb", Stickers.Bulb),
            }
        );
        // The logos are made within the initializer above, so they can be switched off only here,
        // once the manager holds them.
        hud.instructionManager.InstructionLogo.Active = hud.instructionManager.InstructionLogo1.Active = false;

        SceneObject Logo(string name, Picture picture)
        {
            // The strip is 720 wide, so -366 puts the logo on its left end. It hangs on the strip
            // and keeps to that side.
            var logo = text.Show(name, picture, -366, 6, 84, 84).Object.Keeps(-1, 0);
            logo.Add<FadeGroup>();
            logo.Add<SeenWithText>();
            return logo;
        }
    }

    static Button Pocket(SceneObject tray, int index, HUD hud)
    {
        const float Pitch = 142,
            Width = 124,
            Height = 100;
        // Subtracting 1.5 centres the four pockets on the tray: indexes 0 to 3 land at -213, -71,
        // 71 and 213, with gaps of 18 between them. Another number of pockets needs another
        // middle.
        var hole = tray.Area("Pocket " + (index + 1), (index - 1.5f) * Pitch, 2, Width, Height);
        hole.Add<Hollow>();
        hole.Add(new PocketInHand { Index = index, Tool = hole.Area("Tool", 0, 0, Width, Height).Add(new Image { Enabled = false }) });
        var pocket = hole.Area("Thing", 0, 0, Width, Height);
        pocket.Add(new Image { Picture = hud.hudSprites.inventoryPrimitiveSprite });
        // "is var key" matches whatever the sum is, so the empty text is never used. The pattern
        // is there to name the key, which the button below needs as well. Index 0 gives D1, and
        // index 3 gives D4.
        pocket.Cap(Key.D1 + index is var key ? key.Cap() : "", 34);
        return pocket.Add(
            new Button
            {
                Key = key,
                ClicksAtOnce = true,
                IsUsable = false,
                OnClick = new(Call.To(hud, h => h.SelectItemAtIndex(index))),
            }
        );
    }

    // -- stars

    static void AddStars(SceneObject sheet, HUD hud)
    {
        hud.starCountText = sheet.Counter("Stars", Stickers.Star, -690, 462, 190);
        hud.economystarspanel = hud.starCountText.Object.Parent!.Keeps(-1, 1);
        hud.economystarspanel.Add<FadeGroup>();
        hud.economystarspanel.Add<GoneInFilms>();
        hud.starImage = sheet.Show("Star found", Stickers.Star, 0, 130, 260, 260);
        hud.starImage.Object.Word("x2", Tone.Honey, 90, 120, -90, 180, 120).Object.Active = false;
        // The number in the corner is updated by Arrived, at the end of the flight, so the star
        // seems to bring the new count with it.
        hud.starImage.Object.Add(new FliesAway { To = hud.economystarspanel, Arrived = new(Call.To(hud, h => h.UpdateStarsText())) });
        hud.starImage.Object.Active = false;
    }

    // -- the small picture of the teacher, which the camera behind her draws

    /// <summary>The picture has few pixels, so that it costs little to draw. Only the paper frame around it is sharp.</summary>
    public static readonly RenderPicture HerPicture = new(272, 178);

    static void AddTeacher(SceneObject sheet, HUD hud)
    {
        var frame = SmallPicture(sheet);
        frame.Add<FadeGroup>();
        frame.Add<SeenWhileFilmed>();
        frame.On(SheetLayer.Screen).Add<StaysInFront>();
        var tag = frame.Badge("", Tone.Tomato, 40, -114, 230, 46).Object;
        tag.Add<WhereSheIs>();
        tag.Add<StaysUncovered>();
        hud.secondaryCameraElements = [frame];

        // Switches the small picture of the teacher on and off. The button is below the picture, or in its place while that is off.
        var toggle = hud.extras[0]!.Sign("Watch her", "camera", Tone.Plum, 890, 470, 60, Key.None, Call.To(hud, h => h.ToggleCam()));
        toggle.PressedBy(Key.P).Object.Keeps(1, 1);
        toggle.Object.Add<StaysUncovered>();
        var place = toggle.Get<Rect>()!;
        hud.toggleCamBtn = toggle;
        // The corner position has to be read before the next line, which moves the button 280 to
        // the left and 250 down and stores the result as well. So the button starts in its place
        // below the picture, as if the picture were on.
        hud.toggleDisableBtnPos = place.AnchoredPosition;
        hud.toggleEnableBtnPos = place.AnchoredPosition += new Vector2(-280, -250);
        hud.hudSprites.toggleCamSimpleEnableSprite = hud.hudSprites.ptoggleCamSimpleEnableSprite = Signs.Of("camera", Tone.Plum);
        hud.hudSprites.toggleCamSimpleDisableSprite = hud.hudSprites.ptoggleCamSimpleDisableSprite = Signs.Of("eye", Tone.Plum);
    }

    public static SceneObject SmallPicture(SceneObject sheet)
    {
        // The frame shows the 272 by 178 pixels of HerPicture enlarged about 1.25 times. All
        // frames made here share that one picture, so change its size and this one in the same
        // proportion.
        var frame = sheet.Area("Her picture", 752, 386, 340, 222).Keeps(1, 1);
        frame.Add(new Image { Picture = HerPicture, TakesPointer = false });
        frame.Add<Photo>();
        frame.Add<StaysUncovered>();
        // A second, red frame lies over the first. It starts with an opacity of 0 and stays
        // active, so that RedInAChase can bring it up.
        var alarm = frame.Whole("She has seen him");
        alarm.Add(new Photo { Paper = (Tone.Tomato.Face, Tone.Tomato.Lip) });
        alarm.Add(new FadeGroup { Alpha = 0 });
        alarm.Add<RedInAChase>();
        frame.Get<Rect>()!.Object.LocalAngles = new(0, 0, 1.5f);
        return frame;
    }

    // -- over the opening film

    static void AddFilm(SceneObject sheet, HUD hud)
    {
        var panel = sheet.Whole("Film");
        hud.Assistant = panel;
        var assistant = panel.Add<Assistant>();
        assistant.skipBtn = panel.SkipButton(Call.To(assistant, a => a.SkipCinematic()));

        assistant.Panel = panel.Strip("Mission", -60, -440, 1240, 150).Hidden();
        assistant.instruction = assistant.Panel.Text("", 30, 0, 0, 1130, 130);
        // This sits on the panel and not on the mission strip, because the strip starts hidden and
        // the panel doesn't.
        panel.Add(new WhenLevelStarts { then = new(Call.To(hud, h => h.ShowAssistant())) });
    }

    // -- flashes over the whole screen

    static void AddEffects(SceneObject sheet, HUD hud)
    {
        hud.screenHurtEffect = Flash("Hurt", Flashes.Hurt);
        var seen = Flash("Seen", Flashes.Hurt);
        seen.Add(new FadeGroup { Alpha = 0 });
        seen.Add(new RedInAChase { First = 0.65f, Lasting = 0.2f });
        // Flash returns its object switched off. This one has to be active all the time, because
        // it is hidden by its opacity of 0 and RedInAChase works on it; the others stay off until
        // something switches them on.
        seen.Active = true;
        hud.screenElectricEffect = Flash("Shock", Flashes.Shock);
        hud.screenExplosionEffect = Flash("Explosion", Flashes.Explosion);
        hud.BombExplosionEffect = Flash("Bomb flash", Flashes.Explosion);

        // Each call makes an object of its own, so the two explosions can be shown separately
        // though they share a picture. A flash covers the whole screen, so it must not take the
        // pointer, or the buttons under it would get no clicks.
        SceneObject Flash(string name, Picture picture)
        {
            var flash = sheet.Whole(name);
            flash.Add(
                new Image
                {
                    Picture = picture,
                    Stretches = true,
                    TakesPointer = false,
                }
            );
            flash.Active = false;
            return flash;
        }
    }
}
