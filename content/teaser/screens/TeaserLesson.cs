/*
 * Builds the lesson as one inactive object that carries the TeaserModeTutorial component and has
 * the hints below it. The component holds the hints in its fields, and their buttons call back
 * into it. Hints that point at her are canvases placed in the room, while the one for the chalk
 * lies on a flat sheet, over the prop's own tile. Build stores the root in teaser.Tutorial_, which
 * TeaserScreens.Build uses for its home button, so the lesson has to be built first.
 */
using Content.Menus;
using Content.Screens;

namespace Content.Teaser;

/// <summary>The hints for a player who teases her for the first time.
/// Those that point at her hang in the room, so that they stay on her in a window of any shape.</summary>
static class TeaserLesson
{
    public static SceneObject Build(TeaserModeUIController teaser)
    {
        var root = new SceneObject("Lesson") { Active = false };
        teaser.Tutorial_ = root;
        var lesson = root.Add(
            new TeaserModeTutorial
            {
                teaserModeUIController = teaser,
                teaserAnimationController = teaser.teaserAnimationController,
                DelayToStartHitOnFace = 1.4f,
                DelayToStartSlapOnFace = 1.4f,
                DelayToStartHitOnChalk = 1.4f,
            }
        );

        var sheet = Sheets.Sheet("Over the bar", SheetLayer.Overlay);
        sheet.Under(root);

        Vector3 face = new(0, 1.42f, -0.15f);
        lesson.HitOnBellyTutorial = Tap("Belly", "Poke her in the belly!", new(0, 0.8f, -0.1f), Call.To(lesson, l => l.HitOnBelly()));
        lesson.HitOnFaceTutorial = Tap("Nose", "Now bop her on the nose!", face, Call.To(lesson, l => l.HitOnFace()));
        // Starts to one side of her face, at X -0.55, so that the hand passes over it. Unlike the
        // taps, this hint has no button that calls the lesson.
        lesson.SlapOnFaceTutorial = Swipe("Press here, and flick across her face!", face with { X = -0.55f });
        // Swipe leaves its hint without a parent, whereas Tap puts its own under the root. Without
        // this line the hint would not go on and off with the lesson.
        lesson.SlapOnFaceTutorial.Under(root);
        lesson.HitChalkOnFace = Tap("Throw", "Throw it at her face!", face, Call.To(lesson, l => l.HitChalkOnFaceButton()));

        // The lesson takes the first prop to be the chalk, so a new order in Props.All would
        // change what it teaches.
        var chalk = Props.All[0];
        var at = TeaserScreens.PlaceOf(0);
        // PlaceOf(0) is (-858, 230), where the bar has the same prop's tile. Size, side and key
        // match that tile too, so change them together with TeaserScreens.AddBar. The press goes
        // to the lesson here, not to EnableObject.
        var take = sheet.Area("Take the chalk", at.X, at.Y, 0, 0).Keeps(-1, 0).Hidden();
        take.PictureTile(chalk.Title, chalk.Picture, Tone.Mint, 0, 0, 136, 136, chalk.Key, Call.To(lesson, l => l.HitOnChalkButton()));
        Point(take, "Take the chalk!", 500, 0);
        lesson.HitOnChalkTutorial = take;
        return root;

        SceneObject Tap(string name, string says, Vector3 place, Call pressed)
        {
            var hint = InTheRoom(name + " hint", place);
            hint.Under(root);
            var ring = hint.Area(name, 0, 0, 230, 230);
            ring.Add(new Image { Picture = Round.Aim, Color = Tone.Honey.Light });
            ring.Add(new Button { OnClick = new(pressed), Key = Key.Enter });
            Point(hint, says, 380, -40);
            return hint;
        }
    }

    /// <summary>A hand that flicks to the right, again and again.</summary>
    public static SceneObject Swipe(string says, Vector3 from)
    {
        var hint = InTheRoom("Flick hint", from);
        hint.Show("Begin", Round.Aim, 0, 0, 120, 120).Color = Tone.Honey.Light;
        hint.Show("Way", Signs.Of("on", Tone.Honey), 130, 0, 150, 150);
        hint.Show("Hand", HudStickers.Finger, 0, 0, 150, 150)
            .Object.Turned(200)
            .Add(
                new MoveTween
                {
                    shouldResetStartPos = true,
                    StartPos = new(20, -70, 0),
                    EndPos = new(420, -70, 0),
                    time = 0.6f,
                    waitForNextLoop = 0.5f,
                    EaseType = Ease.InCubic,
                    loopType = LoopKind.Loop,
                }
            );
        hint.Strip("Says", -80, -230, 460, 120).Text(says, 40, 0, 0, 410, 110);
        return hint;
    }

    static SceneObject InTheRoom(string name, Vector3 place)
    {
        var hint = Sheets.Sheet(name, SheetLayer.Overlay).Hidden();
        hint.Get<Canvas>()!.InWorld = true;
        hint.LocalPosition = place;
        return hint;
    }

    static void Point(SceneObject hint, string says, float x, float y)
    {
        hint.Show("Hand", HudStickers.Finger, 44, -84, 150, 150).Object.Turned(205).Add(new Bobs { By = 12, TimesASecond = 1.6f });
        hint.Strip("Says", x, y, 440, 110).Text(says, 40, 0, 0, 390, 100);
    }
}
