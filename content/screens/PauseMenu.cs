namespace Content.Screens;

/// <summary>A page over the silent house: go on, begin again, change the settings, or leave.</summary>
static class PauseMenu
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        var (screen, page, _) = sheet.Dialog("Pause", "Shh ... pause", 760, 640, layer: SheetLayer.Pause);
        hud.PauseScreen = screen;
        var pause = screen.Add(new PauseScreen { hudItem = hud.HUDITems, joystick = hud.JoyStick });

        var resume = page.Button("Keep sneaking", Tone.Honey, 0, 70, 560, 136, Key.Enter, Call.To(pause, p => p.OnResumePressed()));
        resume.OnEscape().Object.Add(new ButtonClickEvent { targetScale = new(0.97f) });

        Small("Again", "again", Tone.Sky, -210, Key.R, Call.To(pause, p => p.OnRetryPressed()));
        Small("Settings", "gear", Tone.Mint, 0, Key.O, Call.Switch(SettingsPage.Add(sheet), true));
        Small("Home", "home", Tone.Plum, 210, Key.H, Call.To(pause, p => p.OnHomePressed()));

        void Small(string name, string sign, Tone tone, float x, Key key, Call pressed)
        {
            page.Sign(name, sign, tone, x, -106, 124, key, pressed);
            page.Text(name, 32, x, -226, 220, 44);
        }
    }
}
