/*
 * Fills the lesson fields of a UIManager that `SchoolHud.Build` has made, since the pointing hands
 * hang on its buttons and the cards on its hud. `Add` makes the opening first, then the three
 * notes, the hands and the guide's bubble. Nothing here decides when a lesson comes: closing a
 * page calls a method of `ui.lessons`, which takes it from there.
 */
using badStundent;
using Content.Screens;

namespace Content.School;

/// <summary>The title over the opening film, the pages after it, and the pointing hands and texts that explain the first levels.</summary>
static class SchoolLessons
{
    /// <summary>How far above the take and use buttons the pointing hand is, so that it doesn't cover their names.</summary>
    const float AboveName = 80;

    public static void Add(UIManager ui)
    {
        Opening(ui);
        ui.lessons.LetterPanel = Note(
            ui,
            "Dear parents!",
            "From today Dame Vorla teaches class 3B. No running, no giggling, and no throwing of lunch!",
            Call.To(ui.lessons, u => u.CloseLetter())
        );
        ui.lessons.objectiveTutorialPanel = Note(
            ui,
            "Homework",
            "Your pranks are listed in the corner. Do them all, and don't let her catch you by the collar.\nStuck? A short ad buys a hint.",
            Call.To(ui.lessons, u => u.CloseObjectiveTutorial())
        );
        ui.lessons.tutorialImage = Note(
            ui,
            "Scratch!",
            "F scratches anyone near you.\nThen run!",
            Call.To(ui.lessons, u => u.EnableTutorialUI())
        );

        // This card and the next one lie in the same place, so only one of them can be read at a
        // time.
        ui.lessons.cameraSwipeTutorial = Lessons.Card(ui.hud, "Aim at her, and click!", -650, -440, width: 540).Keeps(-1, -1);
        ui.lessons.JoystickHandTutorial = Lessons.Card(ui.hud, "Walk to the burger: W, A, S, D", -650, -440, width: 540).Keeps(-1, -1);
        // Each hand is a child of its button, so it moves with the button and can't be seen while
        // the button is hidden.
        ui.lessons.PickButtonHandTutorial = Hand(ui.controls.pickBtn, AboveName);
        ui.lessons.throwButtonHandTutorial = Hand(ui.controls.throwBtn);
        ui.lessons.ScratchButtonHandTutorial = Hand(ui.controls.slapBtn);
        ui.lessons.SlapTutorial = Hand(ui.controls.slapBtn);
        ui.lessons.interactionHandTutorial = Hand(ui.controls.interactionButton!, AboveName);
        // The card starts without words. Its label is kept as well, so that the text can be set
        // for each task.
        ui.lessons.tutorialObjective = SchoolHud.Advice(ui.hud, "");
        ui.lessons.tutorialObjectiveTxt = ui.lessons.tutorialObjective.InChildren<Label>();

        var bubble = ui.hud.Strip("Guide", 330, 435, 820, 130).Keeps(0, 1).Hidden();
        bubble.Show("Bulldog", SchoolPictures.Bulldog, -410, 0, 190, 190);
        ui.Object.Add(new BullDogInstructions { ChatBubbleParent = bubble, text = bubble.Text("", 34, 17, 0, 625, 120) });
    }

    static void Opening(UIManager ui)
    {
        // The end of the film and the Skip button share this call, so both leave the opening in
        // the same way.
        var ends = Call.To(ui.lessons, u => u.DisableCutscene());
        ui.lessons.introCutScene = ui.Object.Part("Opening").Hidden().Add(new VideoPlayer { Ended = new(ends) });
        var title = ui.lessons.introCinematicObject = ui.canvas.Shade("Title", SheetLayer.Overlay, color: Color.Clear);
        Cinema.Bars(title);
        // The numbers and titles are lists because the chapter page adds its own pair of labels to
        // them.
        ui.levelNumbers.Add(title.Heading("", 56, 0, -250, 1400, 80, Tone.Plum));
        ui.levelTitles.Add(title.Heading("", 120, 0, -360, 1500, 160));
        title.Button("Skip", Tone.Plum, 790, -400, 240, 92, Key.Enter, ends).OnEscape().Object.Keeps(1, -1);
    }

    /// <summary>
    /// Makes a page with one button, which also answers to Escape, so `close` is the way out by
    /// either key. The caller has to keep the returned screen to show it.
    /// </summary>
    static SceneObject Note(UIManager ui, string heading, string says, Call close)
    {
        var (screen, page, _) = ui.canvas.Dialog(heading, heading, 1200, 680);
        page.Show("She", Pictures.Snapshots.Shouting, -390, -20, 420, 420);
        page.Text(says, 42, 180, 20, 720, 340);
        page.Button("Got it", Tone.Honey, 180, -235, 340, 110, Key.Enter, close).OnEscape();
        return screen;
    }

    static SceneObject Hand(SceneObject button, float raised = 0) => Lessons.PointAt(button.Area("Hand", 0, raised, 170, 170)).Hidden();
}
