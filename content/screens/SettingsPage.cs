namespace Content.Screens;

/// <summary>How fast the view turns, and how loud the game is.</summary>
static class SettingsPage
{
    /// <summary>Puts the page on a sheet, hidden; a call that shows it opens it.</summary>
    public static SceneObject Add(SceneObject sheet)
    {
        var screen = sheet.Cover("Settings", Tone.Night.WithAlpha(0.62f));
        screen.Active = false;
        screen.Add(new Canvas { Order = 400 });
        screen.Add(new TellsBackKey { State = MenuStates.SETTINGS });

        var page = screen.Panel("Page", 0, 10, 900, 620, Tone.Sky, holes: true);
        page.Add(new Pops { FromBelow = 60 });
        page.Heading("Settings", 84, 20, 230, 800, 120, Tone.Sky);
        Row("Mouse speed", "mouse", 90, 0.4f, 4).Object.Add<SensitivitySlider>();
        Row("Loudness", "sound", -50, 0, 1).Object.Add<VolumeSlider>();

        var close = page.Button("Done", Tone.Honey, 20, -206, 340, 116, Key.Enter, Call.Switch(screen, false));
        close.Object.Cap("Esc", left: true);
        close.Object.Add(new ButtonClickEvent { targetScale = new(0.97f) });
        return screen;

        Slider Row(string name, string sign, float y, float min, float max)
        {
            page.Show(name, Signs.Of(sign), -330, y, 110, 110).Color = Tone.Sky.Lip;
            page.Text(name, 38, -140, y, 280, 60).Align = TextAlign.Left;
            return page.Slider(name, 215, y, 360, min, max);
        }
    }
}
