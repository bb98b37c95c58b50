/*
 * Builds the hammer mode's pages in code. Build makes one sheet for the round and stores its
 * labels, slider, stars and pages in the MiniGameControllers it is given; the Add methods each put
 * one part on that sheet. The pages for a won and a lost round are templates instead, made without
 * a round at hand, so their buttons go through a panel component on the page itself. Two snapshots
 * for them are posed here by ShowsTheFlag and TakesTheHammer.
 */
using Content.Menus;
using Content.People;
using Content.Pictures;
using Content.Screens;

namespace Content.Bonkfest;

/// <summary>Clock, score and hearts around the booth, and the pages before, during and after a round.</summary>
static class BonkfestScreens
{
    static readonly Picture heart = MenuStickers.Clay(
        "heart",
        new Puff(Tone.Tomato.Face, "M0 38C-60-2-30-52 0-20C30-52 60-2 0 38z", Soft: 6)
    );

    /// <summary>
    /// Needs the round's three star scores already set, since AddScore places the stars by them and
    /// divides by thirdStarScore, which must not be zero.
    /// </summary>
    public static SceneObject Build(MiniGameControllers round)
    {
        var sheet = Sheets.Sheet("Bonkfest screen");
        sheet.Tag = "MiniGame";
        round.sheet = sheet.Get<Canvas>()!;
        round.remainingTimeText = sheet.Counter("Clock", MenuStickers.Clock, -630, 470, 270);
        // Counter returns only the label, so its parent, the whole counter, is what gets pinned.
        // The signs name the corner: -1, 1 is left and top.
        round.remainingTimeText.Object.Parent!.Keeps(-1, 1);
        round.wrongHitsText = sheet.Counter("Hearts", heart, 820, 470, 190);
        round.wrongHitsText.Object.Parent!.Keeps(1, 1);
        var sign = sheet.Card("Sign", 0, 478, 620, 104, Tone.Plum).Keeps(0, 1);
        sign.Heading("BONKFEST", 78, -70, 0, 440, 100, Tone.Plum).Wraps = false;
        sign.Add(new ShowsLevel { label = sign.Word("", Tone.Plum, 34, 218, 0, 150, 60) });
        AddScore(sheet, round);
        AddPause(sheet, round);
        AddStart(sheet, round);
        return sheet;
    }

    static void AddScore(SceneObject sheet, MiniGameControllers round)
    {
        const float Width = 900;
        var score = sheet.Area("Score", 40, -484, Width, 90).Keeps(0, -1);
        round.slider = score.Slider("Way to the stars", 0, 0, Width, 0, round.thirdStarScore);
        round.slider.IsUsable = false;
        round.slider.Object.Child("Knob")!.Active = false;
        round.hitsText = score.Counter("Bonks", MenuStickers.Mallet, -Width / 2 - 120, 0, 180);
        round.stars = [Star(round.firstStarScore), Star(round.secondStarScore), Star(round.thirdStarScore)];

        SceneObject Star(int hits)
        {
            // Places a star where the slider stands at that many hits: the third star falls at the
            // right end, 450, and one at half its score would be at 0. Without the cast, integer
            // division would push lower scores to the left end.
            var x = Width * (hits / (float)round.thirdStarScore - 0.5f);
            score.Show("No star", Stickers.NoStar, x, 4, 108, 108);
            score.Text(hits.ToString(), 32, x, 2, 70, 44);
            // The earned star is drawn last and is larger, so it covers the empty one and its
            // number. It starts hidden because its sound plays on waking, which should happen when
            // the star is won.
            var star = score.Show("Star", Stickers.Star, x, 4, 124, 124).Object.Hidden();
            star.Add<Pops>();
            star.Source("star").PlaysOnWake = true;
            return star;
        }
    }

    static void AddPause(SceneObject sheet, MiniGameControllers round)
    {
        var pause = sheet.PausePage("Hammer down");
        round.PauseScreen_ = pause.Screen;
        pause.Screen.Add<StopsTheClock>();
        pause.Offers(
            "Keep hammering",
            pause.Close,
            PauseWay.Again(),
            PauseWay.Settings(Call.Switch(SettingsPage.Add(sheet), true)),
            PauseWay.Home() with
            {
                PaidMode = SceneNames.Bonkfest,
            }
        );
        // These parts are found by name, "Again" among those that Offers has just made, so the
        // lookups must follow that call and the names must stay in step.
        Leads(pause.Page.Child("Again")!, SceneNames.Bonkfest);
        Leads(sheet.Child("Leave the game")!.Child("Page")!.Child("Leave")!, SceneNames.Menu);
        sheet.PauseButton(Key.Escape, pause.Open);
    }

    static void AddStart(SceneObject sheet, MiniGameControllers round)
    {
        var start = sheet.Dialog("Start", "Roll up, roll up!", 1100, 800, Tone.Tomato, SheetLayer.Offer);
        round.startScreen = start.Screen;
        // The page is open from the start and stops the clock, so the round stands still behind
        // it.
        start.Screen.Active = true;
        start.Screen.Add<StopsTheClock>();
        start.Page.Showpiece(Snapshots.HerGlare.Sticker(), -260, 105, 440, 290);
        start.Page.Heading("Hit her!", 58, -260, -87, 440, 80, Tone.Honey);
        // Shrunk to 170 so that Jory and Welna, 135 to either side of the middle, fit next to the
        // cat.
        start.Page.Showpiece(Snapshots.CatsFace.Sticker(), 260, 105, 440, 290, Tone.Sky).Object.Get<Rect>()!.SizeDelta = new(170);
        start.Page.Show("Jory", Snapshots.Faces[0].Sticker(), 125, 115, 210, 210);
        start.Page.Show("Welna", Snapshots.Faces[1].Sticker(), 395, 115, 210, 210);
        start.Page.Heading("Spare the rest!", 50, 260, -87, 480, 80, Tone.Sky);
        start.Page.Text("", 42, 0, -168, 980, 60).Object.Add<TellsTheNews>();
        start.Page.Button("Play", Tone.Honey, 170, -292, 420, 124, Key.Enter, Call.To(round, r => r.Play()));
        Leads(start.Page.Button("Home", Tone.Plum, -260, -292, 300, 104, Key.Escape).Object, SceneNames.Menu);
    }

    /// <summary>
    /// The enum member's name serves as the scene's name, so SceneNames.Bonkfest has to match the
    /// name in the Scene attribute.
    /// </summary>
    static void Leads(SceneObject button, SceneNames scene) => button.Add(new MemoryCanvas { Scene_ = scene.ToString() });

    /// <summary>A word that pops up beside a head.</summary>
    public static void Exclaim(SceneObject over, string word, Tone tone)
    {
        // The sheet must be called "Word", because the script in BonkfestScene.Hole shows and
        // hides it by that name.
        var sheet = Sheets.Sheet("Word").Under(over);
        sheet.Get<Canvas>()!.InWorld = true;
        var label = sheet.Heading(word, 64, -130, 70, 260, 90, tone);
        label.Color = label.Foot = tone.Light;
        label.Object.Turned(14).Add<Pops>();
    }

    // -- the pages at the end of a round

    [Template("Panels/LevelCompletePanel")]
    static SceneObject Won()
    {
        var (screen, page, title) = Ending("Won", "Smashing!", Tone.Honey, "win_fanfare");
        screen.Whole("Confetti").Add<Confetti>();
        var panel = screen.Add(
            new LevelCompletePanel { stars = [Star(-1), Star(0), Star(1)], hitsText = page.Text("", 48, 0, -70, 800, 70) }
        );
        page.Show("She has had enough", beaten.Sticker(), 615, 10, 700, 700);
        page.Home(panel);
        // Two sets of parts for the panel to choose from. Both have a button in the same place and
        // on Enter, so only one set may be active at a time; after the last level the button
        // restarts instead of going on.
        panel.beforeTheNext =
        [
            title.Object,
            page.Button("Next", Tone.Honey, 130, -220, 460, 124, Key.Enter, Call.To(panel, p => p.NextLevel())).Object,
        ];
        panel.afterTheLast =
        [
            page.Heading("Hammer champion!", 84, 0, 242, 900, 120, Tone.Honey).Object,
            page.Button("Once more", Tone.Honey, 130, -220, 460, 124, Key.Enter, Call.To(panel, p => p.Restart())).Object,
        ];
        return screen;

        SceneObject Star(int place)
        {
            // Place is -1, 0 or 1, from left to right: x becomes -210, 0 or 210, and the middle
            // star is higher and larger. The same number sets the delays below to 0.35, 0.6 and
            // 0.85, so the stars pop one after another.
            var (x, y, size) = (place * 210, place == 0 ? 90 : 70, place == 0 ? 220 : 190);
            page.Show("No star", Stickers.NoStar, x, y, size, size);
            return page.Show("Star", Stickers.Star, x, y, size, size).Object.With(new Pops { After = 0.6f + place * 0.25f });
        }
    }

    [Template("Panels/GameOverPanel")]
    static SceneObject Lost()
    {
        var (screen, page, _) = Ending("Lost", "Game over", Tone.Tomato, "fail_jingle");
        // Both reasons start hidden, for the panel to show the one that applies. The fives are
        // plain text and don't follow the round's limits.
        var panel = screen.Add(
            new GameOverPanel
            {
                tooFewHits = Why("Time's up, and she hardly felt a thing. Hit her at least five times!", Snapshots.Gloating),
                tooManyWrongHits = Why("Five bumps on your friends! Now it's their turn. Hit only Dame Vorla!", bumpedFriend),
            }
        );
        page.Home(panel);
        page.Button("Again", Tone.Honey, -60, -220, 270, 104, Key.Enter, Call.To(panel, p => p.Restart()));
        return screen;

        SceneObject Why(string says, Picture who)
        {
            var why = page.Area("Why", 0, 0, 0, 0).Hidden();
            why.Text(says, 48, -170, 30, 560, 260);
            why.Show("Who", who.Sticker(), 350, 20, 640, 640);
            return why;
        }
    }

    /// <summary>Pudrick is tired of being hit, and has got hold of the hammer.</summary>
    static readonly Picture bumpedFriend = Snapshots.Of("Pudrick", "stand+face:m_furious+rightarm:whisk_pout", 640, 12, TakesTheHammer);

    static readonly Picture beaten = Snapshots.Of("Vorla", "stand+face:m_dizzy+rightarm:school_flag~", 640, -12, ShowsTheFlag);

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Pictures() =>
        [("Snapshots/Bumped friend", () => bumpedFriend), ("Snapshots/Beaten", () => beaten)];

    static void ShowsTheFlag(SceneObject her)
    {
        her.Part(ModelPicture.Focus, new(-0.15f, 1.5f, 0)).LocalScale = new(0.75f);
        her.With(Prop(School.Looks.WhiteFlag, On(-0.44, 1.5, 0.3, 180), 0.8));
        foreach (var side in BothSides)
            Prop(CatMode.CatLooks.Bump, (side * 0.1, 0.25, 0.03), 0.75 + side * 0.15)
                .Tipped(10, side * -38)
                .Under(Role.Mount(her.Get<Figure>()!, Bone.Head));
    }

    static void TakesTheHammer(SceneObject friend)
    {
        var body = friend.Get<Figure>()!;
        Prop(CatMode.CatLooks.Bump, (0.03, 0.25, 0), 0.8).Under(Role.Mount(body, Bone.Head));
        // Booth.Mallet has its origin at the end of the handle, so it needs no offset to sit in
        // the hand.
        Prop(Booth.Mallet, default, 0.8).Tipped(0, -90).Under(Role.Mount(body, Bone.RightHand));
    }

    static Dialog Ending(string name, string heading, Tone tone, string jingle)
    {
        var dialog = Dialogs.Dialog(null, name, heading, 1040, 660, tone);
        // Opened here, so that a copy of the template appears and plays its jingle without a
        // further call.
        dialog.Screen.Active = true;
        dialog.Screen.Source(jingle).PlaysOnWake = true;
        dialog.Screen.Add<WaitsForTheHand>();
        return dialog;
    }

    static void Home(this SceneObject page, RoundEndPanel panel) =>
        page.Button("Home", Tone.Plum, -350, -220, 230, 104, Key.Escape, Call.To(panel, p => p.MainMenu()));
}
