namespace Content.Screens;

/// <summary>What the first lessons show on the HUD: panels to write into, and pictures of the keys.</summary>
static class Lessons
{
    /// Each panel stands beside what it speaks of.
    static readonly (InstructionMode Mode, float X, float Y, float Width)[] panels =
    [
        (InstructionMode.JOYSTICK_MESSAGE, -430, -120, 620),
        (InstructionMode.INTERACTABLE_BUTTON_MESSAGE, 470, -150, 620),
        (InstructionMode.INVENTORY_BUTTON_MESSAGE, 0, -190, 700),
        (InstructionMode.SIMPLE_MESSAGE, 0, 330, 860),
        (InstructionMode.HINTS_MESSAGE, 560, -250, 620),
        (InstructionMode.HINT_PANEL_MESSAGE, 0, 330, 860),
        (InstructionMode.ENERGY_REFIL_MESSAGE, -560, -330, 620),
    ];

    public static void Add(SceneObject sheet, HUD hud)
    {
        hud.instructionPanels = [.. panels.Select(p => Panel(sheet, p.Mode, p.X, p.Y, p.Width))];
        hud.forwardJoystickTutorial = Screen(sheet, "Walk", "Walk through the house", ["W", "A", "S", "D"]);
        hud.rotateTutorialScreen = Screen(sheet, "Look", "Look around with the mouse", []);
        hud.RunTutorial = Screen(sheet, "Run", "Hold it to run", [Key.LeftShift.Cap()]);
    }

    static InstructionBox Panel(SceneObject sheet, InstructionMode mode, float x, float y, float width)
    {
        var strip = sheet.Strip(mode.ToString(), x, y, width, 92);
        strip.Add<Pops>();
        strip.Add<FadeGroup>();
        strip.Add<GoneInFilms>();
        strip.Active = false;
        return new()
        {
            instructionMode = mode,
            instructionBox = strip,
            instructionText = strip.Text("", 34, 0, 0, width - 70, 84),
        };
    }

    /// <summary>A card with a few keys, or the mouse, and what they do.</summary>
    static SceneObject Screen(SceneObject sheet, string name, string says, string[] keys)
    {
        const float Cap = 74,
            Gap = 14;
        var card = sheet.Strip(name, 0, 250, 620, 210);
        card.Add<Pops>();
        card.Text(says, 38, 0, -62, 560, 60);
        if (keys.Length == 0)
            card.Show("Mouse", Signs.Of("mouse", Tone.Plum), 0, 30, 110, 110);
        var left = -(keys.Sum(k => KeyCap.WidthOf(k, Cap) + Gap) - Gap) / 2;
        foreach (var key in keys)
        {
            var wide = KeyCap.WidthOf(key, Cap);
            card.Area(key, left + wide / 2, 34, wide, Cap).Add(new KeyCap { Says = key });
            left += wide + Gap;
        }
        card.Active = false;
        return card;
    }
}
