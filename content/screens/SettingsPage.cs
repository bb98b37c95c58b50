namespace Content.Screens;

/// <summary>A line of the settings page that says what some keys do.</summary>
sealed record KeyRow(string Does, params string[] Keys);

/// <summary>How fast the view turns, how loud the game is, and which key does what.</summary>
static class SettingsPage
{
    const float KeysWidth = 740;

    /// <summary>The keys of the career, which most other modes share.</summary>
    public static readonly KeyRow[] Keys =
    [
        new("Walk", "W", "A", "S", "D"),
        new("Run", "Shift"),
        new("Crouch", "C"),
        new("Jump", "Space"),
        new("Use, take, hide", "E"),
        new("Throw", "Q"),
        new("Choose what to hold", "1", "2", "3", "4"),
        new("School bag", "I"),
        new("Hint", "H"),
        new("Footprints to the next thing", "F"),
        new("Use your booster", "B"),
        new("Her picture", "P"),
        new("Free the mouse pointer", "Tab"),
        new("Full screen", "F11"),
    ];

    /// <summary>Adds the page to a sheet, hidden at first. To open the page, show the object that this returns.</summary>
    public static SceneObject Add(SceneObject sheet, params KeyRow[] keys)
    {
        var settings = sheet.Dialog(
            "Settings",
            "Settings",
            900 + (keys.Length > 0 ? KeysWidth : 0),
            keys.Length > 0 ? 920 : 620,
            Tone.Sky,
            state: MenuStates.SETTINGS
        );
        var left = settings.Page.Area("Sliders", keys.Length > 0 ? -KeysWidth / 2 : 0, 0, 0, 0);
        AddSliders(left);
        left.Button("Done", Tone.Honey, 0, -206, 340, 116, Key.Enter, settings.Close).OnEscape();
        AddKeys(settings.Page.Area("Keys", 480 - KeysWidth / 2, 0, 0, 0), keys);
        return settings.Screen;
    }

    /// <summary>Adds a page that only lists the keys. In the main menu, a button on the settings page opens it.</summary>
    public static Dialog AddKeys(SceneObject sheet)
    {
        var keys = sheet.Dialog("Keys page", "Keys", KeysWidth + 100, 920, Tone.Sky, SheetLayer.Question);
        AddKeys(keys.Page.Area("Keys", -320, 0, 0, 0), Keys);
        keys.Cross();
        return keys;
    }

    static void AddKeys(SceneObject list, KeyRow[] keys)
    {
        const float Row = 51,
            Cap = 36,
            Gap = 8,
            Caps = 196;
        foreach (var (i, row) in keys.Index())
        {
            var y = (keys.Length / 2f - i) * Row - 82;
            var x = Caps;
            foreach (var key in row.Keys.Reverse())
            {
                var wide = KeyCap.WidthOf(key, Cap);
                list.Area(key, x - wide / 2, y, wide, Cap).Add(new KeyCap { Says = key });
                x -= wide + Gap;
            }
            list.Text(row.Does, 32, Caps + 24 + 200, y, 400, 48).Align = TextAlign.Left;
        }
    }

    public static void AddSliders(SceneObject page)
    {
        Row("Mouse speed", "mouse", 90, 0.4f, 4).Object.Add<SensitivitySlider>();
        Row("Volume", "sound", -50, 0, 1).Object.Add<VolumeSlider>();

        Slider Row(string name, string sign, float y, float min, float max)
        {
            page.Show(name, Signs.Of(sign), -330, y, 110, 110).Color = Tone.Sky.Lip;
            page.Text(name, 38, -140, y, 280, 60).Align = TextAlign.Left;
            return page.Slider(name, 215, y, 360, min, max);
        }
    }
}
