/*
 * Builds two scenes, each as the lasting things plus one sheet. Splash shows the title and, after
 * 2.5 seconds, loads the house through the CatSplashToGameplay that Entrance adds. Seek lays out
 * the hide-and-seek game and passes its labels, sounds, boxes and end panel to HideAndSeek, which
 * receives the player's choices. Sunny paints the ray background for both.
 */
using Content.Pictures;
using Whiskrun;

namespace Content.CatMode;

/// <summary>The cat game's two other scenes: the splash screen before the house, and the arcade machine's little game.</summary>
static class CatSplash
{
    public static CatSplashToGameplay Entrance(SceneObject on) => on.Add(new CatSplashToGameplay());

    [Scene("SplashSceneCat")]
    static IEnumerable<SceneObject> Splash()
    {
        var sheet = Sheets.Sheet("Cat splash");
        Sunny(sheet, Tone.Honey);
        // The entrances are staggered: Mr Ink comes with no delay, the title after 0.25 and she
        // after 0.5, well before the scene changes.
        sheet.Show("She", Snapshots.Frightened.Sticker(), 540, 60, 720, 720).Object.Add(new Pops { After = 0.5f });
        sheet.Show("Mr Ink", CatPictures.Pouncing.Sticker(), -300, 110, 820, 820).Object.With(new Pops()).Add(new Bobs());
        sheet.Heading("Whiskrun", 230, 0, -300, 1600, 280, Tone.Plum).Object.Add(new Pops { After = 0.25f });
        sheet.Heading("Nine lives. No manners.", 60, 0, -455, 1200, 80, Tone.Tomato);
        sheet.Add(new AudioSource { Clip = Clip("cat_yowl"), PlaysOnWake = true });
        sheet.Add(new DelayedEventCall { callTime = 2.5f, eventToCall = new(Call.To(Entrance(sheet), e => e.LoadCatGameplayScene())) });
        return [.. Scenes.Lasting.Things(AdsOf.CatSplash), sheet];
    }

    static void Sunny(SceneObject sheet, Tone tone)
    {
        var rays = sheet.Cover("Rays", Color.White).Get<Image>()!;
        // The name carries the face colour, so the honey and sky rays don't end up under one name.
        rays.Picture = Rays.Of($"cat {tone.Face}", tone.Light, tone.Face);
        rays.Stretches = true;
    }

    [Scene(ArcadeTrigger.Scene)]
    static IEnumerable<SceneObject> Seek()
    {
        var sheet = Sheets.Portrait("Hide and seek");
        Sunny(sheet, Tone.Sky);
        sheet.Heading("Hide and seek", 130, 0, 720, 1000, 170, Tone.Plum);
        var game = sheet.Add(
            new HideAndSeek
            {
                clock = sheet.Counter("Seconds", Stickers.Bolt, -200, 540),
                score = sheet.Counter("Found", Stickers.Star, 200, 540),
                says = sheet.Heading("", 84, 0, 390, 1000, 110),
                found = Clip("cat_meow"),
                missed = Clip("ui_deny"),
                shuffle = Clip("whoosh"),
            }
        );
        game.score.Text = "0";
        foreach (var number in Enumerable.Range(0, 6))
        {
            // Six boxes in two rows of three. Box 4 gets x = 4 % 3 * 335 - 335 = 0 and y = 10 - 4
            // / 3 * 440 = -430, since the whole-number division gives 1.
            var box = sheet.Area("Box", number % 3 * 335 - 335, 10 - number / 3 * 440, 320, 320);
            // The area is given no picture of its own, so the cardboard is what the pointer can
            // hit.
            box.Show("Cardboard", CatPictures.Box, 0, 0, 330, 330).TakesPointer = true;
            // Boxes are added in counting order, so the number given to Choose matches the box's
            // place in game.boxes.
            game.boxes.Add(box.Add(new Button { OnClick = new(Call.To(game, g => g.Choose(number))) }));
        }
        game.cat = sheet.Show("Mr Ink", Snapshots.CatsFace.Sticker(), 0, 150, 270, 270).Object.With(new Pops()).Hidden();
        // Shared by the Back button during play and the one on the end panel, so both leave the
        // same way.
        var leave = Call.To(game, g => g.Leave());
        sheet.Text("A small taste: the full hide-and-seek game isn't part of this edition.", 38, 0, -690, 900, 110);
        sheet.Button("Back", Tone.Plum, 0, -830, 360, 110, Key.Escape, leave);
        var (screen, page, _) = sheet.Dialog("Over", "Time!", 860, 600);
        game.endPanel = screen;
        game.result = page.Text("", 54, 0, 20, 740, 160);
        page.Button("Back to the house", Tone.Honey, 0, -170, 620, 120, Key.Enter, leave).OnEscape();
        sheet.Add(
            new AudioSource
            {
                Clip = Clip("music_school_star"),
                Loop = true,
                PlaysOnWake = true,
                Volume = 0.7f,
            }
        );
        return [.. Scenes.Lasting.Things(AdsOf.Cat), sheet];
    }
}
