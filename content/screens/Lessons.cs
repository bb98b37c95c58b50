namespace Content.Screens;

/// <summary>What the first lessons show on the HUD: panels for text, and pictures of the keys.</summary>
static class Lessons
{
    /// The height of the instruction at the top of the screen. A message there doesn't cover what he is looking at or holding.
    const float AtTheTop = 468;

    /// Each panel is beside the thing that it is about.
    static readonly (InstructionMode Mode, float X, float Y, float Width, float Height)[] panels =
    [
        (InstructionMode.JOYSTICK_MESSAGE, -430, -120, 620, 92),
        (InstructionMode.INTERACTABLE_BUTTON_MESSAGE, 470, -150, 620, 92),
        (InstructionMode.INVENTORY_BUTTON_MESSAGE, -300, -240, 760, 92),
        (InstructionMode.SIMPLE_MESSAGE, 0, AtTheTop, 860, 84),
        (InstructionMode.HINTS_MESSAGE, 500, -160, 800, 92),
        (InstructionMode.HINT_PANEL_MESSAGE, 0, -470, 1000, 92),
        (InstructionMode.ENERGY_REFIL_MESSAGE, -480, -212, 820, 140),
    ];

    public static void Add(SceneObject sheet, HUD hud)
    {
        hud.instructionPanels = [.. panels.Select(p => Panel(sheet, p.Mode, p.X, p.Y, p.Width, p.Height))];
        hud.forwardJoystickTutorial = Line(sheet, "Walk", "Follow the footprints", y: AtTheTop, "W", "A", "S", "D").Keeps(0, 1);
        hud.rotateTutorialScreen = Line(sheet, "Look", "Turn round and find the arrow", y: AtTheTop).Keeps(0, 1);
        hud.RunTutorial = Line(sheet, "Run", "She has seen you! Hold it to run", y: -330, Key.LeftShift.Cap());
        // One message at a time: the instruction and the text about the thing in view are hidden until the lesson is over.
        SceneObject[] keys = [hud.forwardJoystickTutorial, hud.rotateTutorialScreen, hud.RunTutorial],
            cards = [.. hud.instructionPanels.Select(panel => panel.instructionBox!)];
        var step = cards[(int)InstructionMode.SIMPLE_MESSAGE - 1];
        step.Parent!.Silent(keys);
        hud.InstructionText.Silent([step, .. keys]);
        hud.descriptionBox.Silent([.. cards, .. keys]);
        hud.forwardJoystickTutorial.ShowsHer();
        hud.rotateTutorialScreen.ShowsHer();
        sheet.Add<RunLesson>();
        sheet.Add<ShakesHerOff>();
    }

    static void Silent(this SceneObject message, params SceneObject[] during)
    {
        message.Add<FadeGroup>();
        message.Add(new SilentDuring { Others = [.. during] });
    }

    static void ShowsHer(this SceneObject card)
    {
        card.Add<FadeGroup>();
        card.Add<LetsHerBeSeen>();
    }

    /// <summary>A few words of advice; hidden at first.</summary>
    public static SceneObject Card(SceneObject sheet, string says, float x, float y, float width = 740)
    {
        var card = sheet.Strip("Advice", x, y, width, 92);
        card.Add<Pops>();
        card.Add<StaysUncovered>();
        card.Text(says, 36, 0, 0, width - 70, 84);
        card.Active = false;
        return card;
    }

    /// <summary>Advice that pauses the game until he has read it; hidden at first.</summary>
    /// <param name="onceAs">The name under which the game remembers that he has been told.</param>
    public static SceneObject Warning(string says, Call? read = null, string onceAs = "")
    {
        var sheet = Sheets.Sheet("Warning", SheetLayer.Question).Hidden();
        sheet.Add<TutorialPanel>();
        if (onceAs != "")
            sheet.Add(new ToldOnce { key = onceAs });
        var card = sheet.Strip("Card", 0, 0, 860, 300);
        card.Text(says, 40, 0, 62, 780, 130);
        card.Button("Got it", Tone.Honey, 0, -72, 340, 100, Key.Enter, read ?? Call.Switch(sheet, false)).OnEscape();
        return sheet;
    }

    /// <summary>Adds a finger that bobs over the button.</summary>
    public static SceneObject PointAt(SceneObject button)
    {
        button.Show("Finger", HudStickers.Finger, 10, 146, 140, 140).Object.Add(new Bobs { TimesASecond = 1.6f });
        return button;
    }

    static InstructionBox Panel(SceneObject sheet, InstructionMode mode, float x, float y, float width, float height)
    {
        // The panel has a parent of its own, because each fades for its own reason:
        // the panel when it covers the teacher, and the parent while a short message is shown.
        var place = sheet.Whole("Place of " + mode);
        var strip = place.Strip(mode.ToString(), x, y, width, height);
        strip.Add<Pops>();
        // The lesson about hints explains an open page, so it has to be in front of that page.
        if (mode == InstructionMode.HINT_PANEL_MESSAGE)
            strip.On(SheetLayer.Question);
        else
            strip.ShowsHer();
        // The simple message takes the place of the level's instruction at the top edge.
        if (mode == InstructionMode.SIMPLE_MESSAGE)
            strip.Keeps(0, 1);
        else
            place.With(new FadeGroup()).Add<WaitsForNotice>();
        // These two lessons are about things that he can do at any time, so they go away once he has read them.
        if (mode is InstructionMode.HINTS_MESSAGE or InstructionMode.ENERGY_REFIL_MESSAGE)
            strip.Add<GoesWhenRead>();
        strip.Active = false;
        return new()
        {
            instructionMode = mode,
            instructionBox = strip,
            instructionText = strip.Text("", 36, 0, 0, width - 70, height - 8),
        };
    }

    /// <summary>A few keys, or the mouse, and what they do. The line is low, so that he can still see where he is going.</summary>
    static SceneObject Line(SceneObject sheet, string name, string says, float y, params string[] keys)
    {
        const float Cap = 56,
            Gap = 10,
            Words = 560;
        var signs = keys.Length == 0 ? Cap + Gap : keys.Sum(key => KeyCap.WidthOf(key, Cap) + Gap);
        var card = sheet.Strip(name, 0, y, signs + Words + 50, 76);
        card.Add<Pops>();
        var left = -(signs + Words) / 2;
        if (keys.Length == 0)
            card.Show("Mouse", Signs.Of("mouse", Tone.Plum), left + Cap / 2, 0, 66, 66);
        foreach (var key in keys)
        {
            var wide = KeyCap.WidthOf(key, Cap);
            card.Area(key, left + wide / 2, 2, wide, Cap).Add(new KeyCap { Says = key });
            left += wide + Gap;
        }
        card.Text(says, 34, signs / 2, 0, Words, 60);
        card.Active = false;
        return card;
    }
}
