namespace Content.Screens;

/// <summary>How fast the view turns, and how loud the game is.</summary>
static class SettingsPage
{
    /// <summary>Puts the page on a sheet, hidden; a call that shows it opens it.</summary>
    public static SceneObject Add(SceneObject sheet)
    {
        var settings = sheet.Dialog("Settings", "Settings", 900, 620, Tone.Sky, state: MenuStates.SETTINGS);
        AddSliders(settings.Page);
        settings.Page.Button("Done", Tone.Honey, 0, -206, 340, 116, Key.Enter, settings.Close).OnEscape();
        return settings.Screen;
    }

    public static void AddSliders(SceneObject page)
    {
        Row("Mouse speed", "mouse", 90, 0.4f, 4).Object.Add<SensitivitySlider>();
        Row("Loudness", "sound", -50, 0, 1).Object.Add<VolumeSlider>();

        Slider Row(string name, string sign, float y, float min, float max)
        {
            page.Show(name, Signs.Of(sign), -330, y, 110, 110).Color = Tone.Sky.Lip;
            page.Text(name, 38, -140, y, 280, 60).Align = TextAlign.Left;
            return page.Slider(name, 215, y, 360, min, max);
        }
    }
}
