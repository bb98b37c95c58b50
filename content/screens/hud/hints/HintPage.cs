/*
 * Builds the hint button on the HUD and the page of hints, and hands their objects to a
 * HintManager, which the buttons on the page call back. Add is the way in: it makes the manager
 * first, because AddNotes and AddWays fill its fields, and then the HUD button, the dialog and the
 * contents of the page. The HUD must already have its usual items and its instruction logo, since
 * AddButton looks both up and relies on finding them. The manager sits on the holder, outside the
 * dialog that it gets as its hintPanel.
 */
namespace Content.Screens;

/// <summary>The light bulb in the corner, and the page of hints that opens when the player presses it.</summary>
static class HintPage
{
    const float Width = 1180,
        Height = 780,
        NoteWidth = 980;

    /// How many hints the list has room for, plus one slot that `HintManager` never uses. Only three fit on the page, so the list scrolls.
    const int Slots = 10;

    public static void Add(SceneObject sheet, HUD hud)
    {
        var holder = sheet.Whole("Hints");
        holder.Tag = "Hint";
        var hints = holder.Add<HintManager>();
        hints.whereabouts = holder.Add<Levels.PlacesByName>();
        AddButton(hud);

        // The page is on the layer above dialogs, because it can be opened over a puzzle, which is one.
        var dialog = holder.Dialog("Hint page", "Psst ... a hint?", Width, Height, layer: SheetLayer.Question, state: MenuStates.HINTS);
        // These two sit on the dialog's screen and not on the holder, because the holder also
        // carries the manager and isn't hidden with the page.
        dialog.Screen.Add<StopsTheClock>();
        dialog.Screen.Add<TakesControls>();
        var page = dialog.Page;
        hints.hintPanel = dialog.Screen;
        // The cross calls the manager instead of closing the dialog itself, so the manager takes
        // part in the closing.
        hints.closeBtnComp = Pulse(dialog.Cross(Call.To(hints, h => h.HideHintPanel())).Object);
        hints.totalStarsCount = page.Counter("Stars", Stickers.Star, -Width / 2 + 130, Height / 2 - 6, 200);

        var subject = page.Text("", 40, 0, 208, NoteWidth, 56);
        subject.Color = Tone.Plum.Face;
        var empty = page.Text("", 42, 90, -10, 640, 170);
        // The bulb is a child of the text, so it disappears too when HintSubject switches off
        // Empty.Object.
        empty.Object.Show("Bulb", Stickers.Bulb, -440, 0, 200, 200).Object.Add<Bobs>();
        page.Add(
            new HintSubject
            {
                Hints = hints,
                Subject = subject,
                Empty = empty,
            }
        );
        AddNotes(page, hints);
        AddWays(page, hints);
    }

    /// <summary>
    /// The trigger Play leads to the wiggle clip. Its swings shrink from 14 to -12, 9 and -5 and
    /// end at 0 at .7, which is the pose of the rest clip, so the bulb doesn't jump when it comes
    /// to rest.
    /// </summary>
    static readonly AnimatorRules wiggle = AnimatorRules.Read(
        "bulb",
        "trigger Play\non:Play Wiggles = wiggle\nRests = rest",
        name =>
            PartsClip.Read(
                name,
                name == "rest"
                    ? "0 . turn 0 0 0"
                    : "0 . turn 0 0 0 | .1 . turn 0 0 14 | .25 . turn 0 0 -12 | .4 . turn 0 0 9 | .55 . turn 0 0 -5 | .7 . turn 0 0 0"
            )
    );

    static void AddButton(HUD hud)
    {
        var button = hud
            .HUDITems.Child(GameplayHud.Usual)!
            .Helper("Hint", Stickers.Bulb, Tone.Plum, 0, Key.H, Call.To(hud, h => h.ShowHintPopUp()));
        hud.hintsBtn = button;
        hud.instructionManager.InstructionLogo1.Get<SeenWithText>()!.SameAs = button.Object;
        // Now and then the bulb wiggles.
        var bulb = button.Object.Child("Picture")!;
        // The animator is on the picture, so only the bulb turns, whereas Pulse puts its ScaleAnim
        // on the whole button.
        bulb.Add(
            new PlayAnimationAfterInterval
            {
                isHintButton = true,
                intervalTime = 45,
                animator = bulb.Add(new Animator { Rules = wiggle }),
            }
        );
        hud.hintsBtnScale = Pulse(button.Object);
        // The blinker starts with the same empty picture as hintSprite1, so no disc is seen on the
        // button until hintSprite2 is swapped in.
        button.Object.Add(
            new HintBlinking
            {
                timetoWaitBeforeCheck = 30,
                hintBtnImage = button.Object.Show("Blinker", Round.Nothing, 52, 52, 40, 40),
                hintSprite1 = Round.Nothing,
                hintSprite2 = Round.Disc,
                hintBlinkingAudioSource = button.Object.Add(new AudioSource { Clip = Clip("hint_blink"), Volume = 0.4f }),
            }
        );
    }

    static void AddNotes(SceneObject page, HintManager hints)
    {
        // Notes are 100 high with gaps of 20: three need 340 and fit, but a fourth would need 460.
        const float High = 390;
        var notes = page.List("Notes", 0, -20, NoteWidth + 70, High, gap: 20);
        notes.Get<Rect>()!.SizeDelta = new(NoteWidth, High);
        notes.Get<Arrange>()!.FitsItself = false;
        // The list returned above is the content that scrolls; the scroll view itself is on its
        // parent.
        hints.myScrollRect = notes.Parent!.Get<ScrollView>()!;
        for (var i = 0; i < Slots; i++)
        {
            var note = notes.Strip("Note", 0, 0, NoteWidth, 100);
            note.Get<Strip>()!.Tape = Tone.Mint.Light;
            note.Text("", 40, 40, 0, NoteWidth - 190, 92).Align = TextAlign.Left;
            note.Show("Bulb", Stickers.Bulb, -NoteWidth / 2 + 80, 0, 84, 84);
            // The badges count down: the first slot gets 10 and the last gets 1. HintSubject reads
            // the last slot to tell whether a hint is on the page, so the slots must be added in
            // this order.
            note.Badge((Slots - i).ToString(), Tone.Plum, -NoteWidth / 2 + 108, -26, 40, 38);
            note.Add<Pops>();
            note.Active = false;
            hints.hintSlots.Add(note);
        }
    }

    static void AddWays(SceneObject page, HintManager hints)
    {
        var ways = page.Row("Ways", 0, -296, gap: 40);
        // HintSubject switches this button off again in each late frame in which there is nothing
        // to pay for and no hint is being revealed.
        hints.freeStars = ways.AdButton("Free star", 0, 0, 330, 104, Key.V, Call.To(hints, h => h.GetFreeStars())).Object;
        hints.freeStars.Add(new RadAvailableCheck { Placement = "HintPanel" });

        var reveal = ways.Press("Reveal", Tone.Honey, 0, 0, 350, 104, Key.None, Call.To(hints, h => h.RevealHint()));
        var cost = reveal.Object.Area("Cost", 100, 0, 130, 100);
        cost.Word("1", Tone.Honey, 50, 34, 2, 60, 90);
        cost.Show("Star", Stickers.Star, -26, 2, 72, 72);
        reveal.Object.Word("Reveal", Tone.Honey, 48, -60, 2, 190, 90);
        // The assignment yields Key.Enter, so the key that works the button and the cap drawn on
        // it can't differ.
        reveal.Object.Cap((reveal.Key = Key.Enter).Cap());
        hints.revealHintBtn = reveal.Object;
        hints.revealHintBtnComp = Pulse(reveal.Object);
        hints.RevealHintSound = hints.Object.Add(new AudioSource { Clip = Clip("hint") });

        hints.starsAnimation = page.Show("Paid star", Stickers.Star, -Width / 2 + 60, Height / 2 - 10, 170, 170).Object;
        // The star starts at x -530, near the counter of stars, and flies to x -410, where a note
        // has its bulb.
        hints.starsAnimation.Add(new FliesAway { To = page.Area("First note", -NoteWidth / 2 + 80, 105, 0, 0) });
        hints.starsAnimation.Active = false;

        // This button and the next both use the B key, so showing them together would give one key
        // two meanings.
        var buy = ways.Press("Buy it", Tone.Sky, 0, 0, 320, 104, Key.B, Call.To(hints, h => h.BuyInstantItem())).Object;
        hints.itemThumbnail = buy.Show("Thing", null, -108, 12, 110, 110);
        buy.Word("Buy", Tone.Sky, 44, -16, 2, 90, 90);
        buy.Show("Coin", Stickers.Coin, 56, 2, 54, 54);
        hints.costOfItemTOPurchase = buy.Word("", Tone.Sky, 44, 114, 2, 76, 90);
        var use = ways.Press("Take it", Tone.Sky, 0, 0, 320, 104, Key.B, Call.To(hints, h => h.UseInstantItem())).Object;
        hints.UseitemThumbnail = use.Show("Thing", null, -96, 12, 130, 130);
        use.Word("Take it", Tone.Sky, 44, 56, 2, 180, 90);
        hints.instantBuyBtn = buy;
        hints.instantUseBtn = use;
    }

    /// <summary>
    /// Adds the animation switched off and returns it, so that whoever keeps it can enable it when
    /// the button should draw attention. Each call adds another one, so call it once per button.
    /// </summary>
    public static ScaleAnim Pulse(SceneObject button) => button.Add(new ScaleAnim { Enabled = false, transformScale = 1.12f });
}
