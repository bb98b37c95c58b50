/*
 * Builds the booster data and the scene objects that use it: the page for choosing a booster, the
 * HUD's booster button with its brewing twin and lesson, and the short film about faster shoes.
 * Popup and SpeedFilm are templates that return a finished object, while Add hangs its objects on
 * a sheet and a HUD that the caller already has. The parts are joined by Call.To and by writing
 * references into BoosterPopup and HUD fields, so a component must exist before anything that
 * calls or copies from it is built.
 */
using Content.Screens;

namespace Content.Boosters;

/// <summary>The page on which the player chooses a booster, the booster button in the corner, and the lesson about boosters.</summary>
static class BoosterScreens
{
    /// <summary>
    /// Being a constant, it is ready for the static pictures below, whatever order the fields are
    /// initialised in.
    /// </summary>
    const float Edge = 4.5f;

    /// <summary>
    /// The order matters, because the popup receives this array together with the indexes 0, 2 and
    /// 4. Those places now hold the laughing potion, the dancing potion and the ice bucket.
    /// </summary>
    static readonly BoosterData[] all =
    [
        Booster(
            BoosterType.LaughingGasBooster,
            "Laughing potion",
            "She laughs until she cries, and sees nothing for a while.",
            Potion("laughing", Tone.Honey.Face, "M-14 8Q-10 2-6 8M6 8Q10 2 14 8M-13 18Q0 34 13 18z")
        ),
        Booster(
            BoosterType.SneezingGasBooster,
            "Sneezing potion",
            "One sniff, and she has eyes only for her own nose.",
            Potion("sneezing", "6FBF3A", "M-15 4-7 8-15 12M15 4 7 8 15 12M-6 25a6 6 0 1 0 12 0a6 6 0 1 0-12 0")
        ),
        Booster(
            BoosterType.DancingGasBooster,
            "Dancing potion",
            "Her feet decide that it is Saturday night.",
            Potion("dancing", "F062A8", "M-15 26a4 3 0 1 0 8 0V4L13-1V21a4 3 0 1 0-8 0")
        ),
        Booster(
            BoosterType.WednesdayDancingGasBooster,
            "Wednesday potion",
            "Gloomiest day of the week: she dances, and doesn't enjoy it.",
            Potion("gloomy", "4A3560", "M-16 8H-5M5 8H16M-10 8V12M10 8V12M-8 25H8")
        ),
        Booster(
            BoosterType.IceBucketBooster,
            "Ice bucket",
            "Out of the blue, and then she is blue herself.",
            Puffed.Picture(
                "ice bucket",
                Edge,
                new Puff("8F9BB0", "M-31-8Q0-72 31-8", Line: 5),
                new Puff("CDEEFF", "M-24-28-6-32-2-12-20-8z M2-26 22-30 26-10 6-8z", Soft: 6),
                new Puff(Tone.Sky.Face, "M-31-10H31L23 40H-23z", Soft: 8),
                new Puff(Tone.Sky.Light, "M-34-12H34V-5H-34z", Soft: 7, Thick: 6),
                new Puff(Tone.Chalk, "M0 6V32M-11 12 11 26M11 12-11 26", Line: 4.5f)
            ),
            probability: 2
        ),
    ];

    /// <summary>
    /// One Picture instance serves as both icon and smallIcon. The potions keep the default
    /// probability of 3, and the ice bucket passes 2.
    /// </summary>
    static BoosterData Booster(BoosterType type, string name, string description, Picture icon, int probability = 3) =>
        new()
        {
            type = type,
            name = name,
            description = description,
            icon = icon,
            smallIcon = icon,
            probability = probability,
        };

    /// <summary>
    /// The sign must fit on the liquid, which is an arc of radius 27 cut off flat at y = -3. It
    /// reaches down to about y = 40 and is widest near y = 13. The glass has a radius of 31, which
    /// leaves a rim of about 4 around the liquid.
    /// </summary>
    static Picture Potion(string name, Color color, string sign) =>
        Puffed.Picture(
            name + " potion",
            Edge,
            new Puff(Tone.Wood.Face, "M-8-45H8V-30H-8z", Soft: 5),
            new Puff("E4F3FA", "M-10-32H10V-16A31 31 0 1 1-10-16z", Soft: 4),
            new Puff(color, "M-22-3H22A27 27 0 1 1-22-3z", Soft: 2),
            new Puff(Tone.Chalk, sign, Line: 4.5f)
        );

    // -- the page for choosing a booster

    [Template(BoosterPopup.Template)]
    static SceneObject Popup()
    {
        // Distance between card centres. Cards are 360 wide, so 410 leaves a gap of 50. The info
        // positions use the same number and stay in line with the cards.
        const float Pitch = 410;
        var dialog = Dialogs.Dialog(null, "BoostersPopup", "A trick up your sleeve?", 1380, 800, Tone.Mint, SheetLayer.Offer);
        dialog.Screen.Active = true;
        dialog.Screen.Add<StopsTheClock>();
        var page = dialog.Page;
        // Must come before the cards and the cross, since their calls are bound to this instance
        // and Card appends to its face arrays.
        var popup = dialog.Screen.Add(
            new BoosterPopup
            {
                data = all,
                tutorialBoostersIndex = [0, 2, 4],
                infoPopupPositions = [-Pitch, 0, Pitch],
            }
        );
        page.Text("Take one with you. It gets her the moment you press B, even in a chase.", 36, 0, 228, 1240, 56).Color = Tone.Mint.Lip;
        // Elements are evaluated from left to right, so adFaces and freeFaces are filled in slot
        // order and index 0 belongs to the first card in all three arrays.
        popup.availableBoosters = [Card(0), Card(1), Card(2)];
        popup.closeBtn = dialog.Cross(Call.To(popup, p => p.OnClickCloseButton())).Object;
        popup.adQuestion = dialog.Screen.AdQuestion("Then this trick is yours.");
        popup.tutorialObj = Lessons.Card(dialog.Screen, "The first one is free. Pick what you like!", 0, -462);

        // One strip serves all three cards. It starts in the middle with an empty text.
        var info = page.Strip("Info", 0, 20, 380, 200);
        // The strip is itself the button that hides it, so it has to receive the pointer.
        info.Get<Strip>()!.TakesPointer = true;
        info.Get<Strip>()!.HasTapes = false;
        info.Add(new Button { OnClick = new(Call.To(popup, p => p.HideInfoPopup())) });
        popup.infoText = info.Text("", 34, 0, 0, 330, 180);
        popup.infoPopup = info.Get<Rect>()!;
        return dialog.Screen;

        // Slots 0, 1 and 2 land at x = -410, 0 and 410. Picture and name stay empty here, because
        // the popup holds the data.
        SceneObject Card(int slot)
        {
            var card = page.Area("Card " + (slot + 1), (slot - 1) * Pitch, -84, 360, 520);
            card.Add(new Tile { Tone = Tone.Cream, Corner = 40 });
            card.Show("Picture", null, 0, 96, 290, 290).Object.Add(new Bobs { By = 6 });
            card.Text("", 38, 0, -84, 330, 60);
            // Key.D1 + slot gives the keys 1, 2 and 3 for slots 0, 1 and 2.
            var take = card.Press(
                "Take booster " + (slot + 1),
                Tone.Mint,
                0,
                -182,
                280,
                96,
                Key.D1 + slot,
                Call.To(popup, p => p.OnClickEquipButton(slot))
            ).Object;
            // Both faces lie on the same button, and the popup gets each in its own array. "Take"
            // is moved right to 40 to make room for the sticker: the sticker spans -117 to -35,
            // and the word's box runs from -35 to 115.
            var forAd = take.Word("Take", Tone.Mint, 44, 40, 2, 150, 80).Object;
            forAd.Show("Ad", Stickers.Ad, -116, 0, 82, 82);
            popup.adFaces = [.. popup.adFaces, forAd];
            popup.freeFaces = [.. popup.freeFaces, take.Word("Free!", Tone.Mint, 48, 0, 2, 220, 80).Object];
            card.Button("?", Tone.Plum, 140, 220, 60, 60, Key.None, Call.To(popup, p => p.OnClickInfoButton(slot)))
                .InChildren<Label>()!
                .Size = 40;
            return card;
        }
    }

    // -- the booster button on the HUD

    public static void Add(SceneObject sheet, HUD hud)
    {
        sheet.Add<BoosterController>();
        var extras = hud.extras[0]!;
        var button = extras.Helper("Booster", null, Tone.Tomato, 2, Key.B);
        var shiny = button.Object.Show("Glint", Stickers.Star, 52, 50, 46, 46).Object;
        shiny.Add<ScaleAnim>();
        // Stored in the HUD at once, because the call below and the three Brewing components
        // further down all read hud.boosterBtn.
        hud.boosterBtn = button.Object.Add(
            new BoosterButtonHandler
            {
                btn = button,
                icon = button.InChildren<Image>()!,
                shiny = shiny,
            }
        );
        // The same call serves this button and the one in the lesson, so both apply the booster in
        // the same way.
        var pressed = Call.To(hud.boosterBtn, b => b.ApplyBooster());
        button.OnClick.Add(pressed);
        button.ClicksAtOnce = true;
        button.Object.Add<FadeGroup>();
        button.Object.Add<PaleWhileUnusable>();
        button.Object.Active = false;

        // A twin that stands for the booster while it isn't ready. Its key is cleared and it is
        // made unusable, so B is left to the real button.
        var brewing = extras.Helper("Brewing", null, Tone.Locked, 2, Key.B);
        brewing.Key = Key.None;
        brewing.IsUsable = false;
        // Fetched before "Filled" is added, so the search can't return that picture instead.
        var pale = brewing.InChildren<Image>()!;
        pale.Color = Color.White.WithAlpha(0.3f);
        var filled = brewing.Object.Show("Filled", null, 0, 4, 108, 108);
        filled.Fill = FillKind.Up;
        // Seconds stays 0 here, so the pale picture is whole from the start. The copy above it
        // fills over 12 seconds: a quarter after 3, half after 6. Brewing changes just the picture
        // and its fill; it doesn't make the booster usable.
        brewing.Object.Add(new Brewing { Of = hud.boosterBtn.icon, Copy = pale });
        filled.Object.Add(
            new Brewing
            {
                Of = hud.boosterBtn.icon,
                Copy = filled,
                Seconds = 12,
            }
        );
        hud.boosterLoadingBtn = brewing.Object;
        brewing.Object.Active = false;

        var lesson = sheet.Shade("Booster lesson", SheetLayer.Offer, color: Tone.Night.WithAlpha(0.4f));
        Lessons.Card(lesson, "Your booster is ready. Press B: now, or when she gets close!", 440, 20, 820).Keeps(1, -1).Active = true;
        var keep = lesson.Button("Keep it", Tone.Plum, 250, -260, 250, 110, Key.Escape, Call.To(hud, h => h.BoosterTutorialComplete()));
        keep.Object.Keeps(1, -1);
        var first = Lessons.PointAt(lesson.Helper("Try the booster", null, Tone.Tomato, 2, Key.B, pressed).Object);
        // Copies the icon each frame, so the lesson shows the booster that the real button shows.
        first.Add(new Brewing { Of = hud.boosterBtn.icon, Copy = first.InChildren<Image>()! });
        lesson.Add<StopsTheClock>();
        hud.boosterTutorialObj = lesson;
    }

    // -- the faster-shoes film

    [Template("Boosters/SpeedPlayerCinematic")]
    static SceneObject SpeedFilm()
    {
        var film = new SceneObject("SpeedPlayerCinematic");
        // Waking the object doesn't start the film; something has to play it.
        film.Add(new VideoPlayer { Clip = shoeFilm, PlaysOnWake = false });
        return film;
    }

    public static readonly Picture WingedShoe = Puffed.Picture(
        "winged shoe",
        Edge,
        new Puff(Tone.Mint.Face, "M-26-14H-4Q0 4 22 8Q42 12 42 26H-26z", Soft: 7),
        new Puff(Tone.Chalk, "M-28 25H43V32H-28z", Soft: 7, Thick: 6),
        new Puff(Tone.Chalk, "M0 0 6-5M9 5 14 0", Line: 4),
        new Puff(Tone.Gold, "M-12 10Q-14-22-44-34Q-48-22-38-16Q-46-8-34-3Q-36 8-12 10z", Soft: 3)
    );

    /// <summary>
    /// Stage is a lambda, so the banner is built when the film asks for it and not when the class
    /// is initialised.
    /// </summary>
    static readonly Video shoeFilm = new() { Length = 1.6f, Stage = () => Banner.Of(WingedShoe, "Faster shoes!", "whoosh_big") };
}
