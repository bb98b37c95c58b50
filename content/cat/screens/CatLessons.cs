/*
 * Hangs the intro film, three reading pages and the lesson cards on the UIManager, ready to be
 * shown later. Add does the work once; its local functions Card and Note build cards and pages,
 * while During, Finger and FingerBelow put together the lesson table. CatPages.Add has to run
 * first, because it sets hub.costumeManager, from which Add takes the costume page and a tile. The
 * fields of ui read here, such as plan, buttons, dressing and canvas, must be filled by then as
 * well.
 */
using Content.Pictures;
using Content.School;
using Content.Screens;
using Whiskrun;

namespace Content.CatMode;

/// <summary>The opening film, the three pages that explain the game, and the cards and pointing fingers of the lessons.</summary>
static class CatLessons
{
    /// <summary>Heights at which a card doesn't hide what it is about.</summary>
    const float AboveTheFloor = 250,
        BelowHerFace = -170;

    public static void Add(UIManager ui, Whiskrun.GameManager hub)
    {
        // One call serves both the film's end and the Skip button, so watching and skipping leave
        // by the same route through DisableCutscene.
        var ends = Call.To(ui.plan, u => u.DisableCutscene());
        ui.plan.introCutScene = ui.Object.Part("Opening").Hidden().Add(new VideoPlayer { Ended = new(ends) });
        // Placed under the film's own object, so hiding the film takes the bars and the Skip
        // button with it.
        var bars = Sheets.Sheet("Bars", SheetLayer.Overlay).Under(ui.plan.introCutScene.Object);
        Cinema.Bars(bars);
        bars.Button("Skip", Tone.Plum, 790, -400, 240, 92, Key.Enter, ends).OnEscape().Object.Keeps(1, -1);

        var pages = Sheets.Sheet("First pages", SheetLayer.Dialog).Under(ui.Object);
        var reader = pages.Add<TutorialHandler>();
        ui.plan.LetterPanel = Note(
            "Dear Mr Ink,",
            Snapshots.Gloating,
            "you are fat and lazy. From today the dog gets your dinner, and you get a pea.\nAnd keep your paws off my china!\nDame Vorla",
            Call.To(reader, r => r.LetterButtonClicked())
        );
        // With hands back the panel and Add hands back the new component, so the source and the
        // voice manager land on the same object and voice can be called on the next line.
        var voice = ui.plan.LetterPanel.With(new AudioSource { Clip = Clip("vorla_letter") }).Add<BaseVoiceOverManager>();
        ui.plan.LetterPanel.Add(new DelayedEventCall { callTime = 0, eventToCall = new(Call.To(voice, v => v.PlayBaseAudio())) });
        ui.plan.objectiveTutorialPanel = Note(
            "This means war",
            CatPictures.Sly,
            "The note at the top left names your next prank.\nSoon she will come for you with her bat: run, or hide in a cardboard box.",
            Call.To(reader, r => r.ObjecttiveButtonClicked())
        );
        ui.plan.tutorialImage = Note(
            "Your paws",
            CatPictures.Pouncing,
            "Walk with W A S D,\nlook with the mouse.\nSpace jumps, F scratches.\nE picks things up in your mouth.\nQ or a click throws them.",
            Call.To(reader, r => r.OnTutorialUiClick())
        );

        ui.plan.objectiveTutorialPanel.Add<StopsTheClock>();
        ui.plan.tutorialImage.Add<StopsTheClock>();

        // Each finger is made once and listed under two lessons: takes in Pick and PickForHer,
        // throws in Throw and ThrowAtHer. Moving or changing one affects both steps.
        SceneObject takes = Finger(ui.buttons.pickButton),
            throws = Finger(ui.buttons.pickItemCanvas);
        var page = hub.costumeManager.SelectButton.Parent!;
        // Sits on the costume page, found as the parent of the select button, and starts hidden
        // because it belongs to Lesson.TakeCostume alone.
        var free = page.Button(
                "Try it free",
                Tone.Honey,
                0,
                -345,
                420,
                110,
                Key.Enter,
                Call.To(ui.dressing, u => u.RewardTutorialCostume())
            )
            .Object.Hidden();
        // An entry pairs a step with everything it shows: a card, a finger, both, or a real
        // button. ChooseCostume reads tile 1, the second one, so with fewer than two tiles this
        // fails while the screens are being built.
        ui.lessons.lessonCards =
        [
            During(Lesson.Walk, Card("Hold W and follow the paw prints", AboveTheFloor)),
            During(Lesson.Look, Card("Look down at the wool with the mouse", AboveTheFloor)),
            During(Lesson.Pick, Card("Press E to take it in your mouth", AboveTheFloor), takes),
            During(Lesson.Throw, Card("Click, or press Q, to throw", AboveTheFloor), throws),
            During(Lesson.Hint, FingerBelow(ui.buttons.HintButton)),
            // The player already knows how to move. Sneaking up on her is the new part.
            During(Lesson.WalkToHer, Card("Hold W to sneak up on her", CatHud.OverTheNose)),
            // No card here, because the dog explains this step.
            During(Lesson.PickForHer, takes),
            During(Lesson.LookUp, Card("Now look up at her")),
            During(Lesson.ThrowAtHer, Card("Throw it at her!"), throws),
            During(Lesson.FreeCostume, FingerBelow(ui.buttons.StoreButton)),
            During(Lesson.ChooseCostume, Finger(hub.costumeManager.costumeToggles[1].Object)),
            During(Lesson.TakeCostume, free),
            During(Lesson.Scratch, Finger(ui.buttons.scratchBtn)),
        ];

        SceneObject Card(string says, float y = BelowHerFace) => Lessons.Card(ui.canvas, says, 0, y);

        // The same close call goes to the button and to Escape, so reader hears of the closing
        // either way.
        SceneObject Note(string heading, Picture who, string says, Call close)
        {
            var (screen, paper, _) = pages.Dialog(heading, heading, 1240, 700);
            paper.Show("Who", who, -400, -30, 420, 420);
            paper.Text(says, 42, 190, 20, 740, 340);
            paper.Button("Got it", Tone.Honey, 190, -245, 340, 110, Key.Enter, close).OnEscape();
            return screen;
        }
    }

    static LessonCard During(Lesson step, params SceneObject[] shown) => new() { step = step, shown = [.. shown] };

    static SceneObject Finger(SceneObject button) => Lessons.PointAt(button.Whole("Hand")).Hidden();

    static SceneObject FingerBelow(SceneObject button)
    {
        var finger = Finger(button);
        // Turns the hand half round in the plane of the screen, so that it reaches its button from
        // below.
        finger.LocalAngles = new(0, 0, 180);
        return finger;
    }
}
