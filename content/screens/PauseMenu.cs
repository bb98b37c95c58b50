namespace Content.Screens;

/// <summary>A page over the silent house: go on, begin again, change the settings, or leave.</summary>
static class PauseMenu
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        var screen = sheet.Cover("Pause", Tone.Night.WithAlpha(0.62f));
        screen.Active = false;
        screen.Add(new Canvas { Order = 300 });
        hud.PauseScreen = screen;

        var page = screen.Panel("Page", 0, 10, 760, 640, Tone.Plum, holes: true);
        page.Add(new Pops { FromBelow = 60 });
        page.Heading("Shh ... pause", 88, 20, 230, 700, 130, Tone.Plum);
        var pause = screen.Add(new PauseScreen { hudItem = hud.HUDITems, joystick = hud.JoyStick });

        var resume = page.Button("Keep sneaking", Tone.Honey, 20, 70, 560, 136, Key.Enter, Call.To(pause, p => p.OnResumePressed()));
        resume.Object.Cap("Esc", left: true);
        // The back key presses it too.
        resume.Object.Add(new ButtonClickEvent { targetScale = new(0.97f) });

        Small("Again", "again", Tone.Sky, -190, Key.R, Call.To(pause, p => p.OnRetryPressed()));
        Small("Settings", "gear", Tone.Mint, 20, Key.O, Call.Switch(SettingsPage.Add(sheet), true));
        Small("Home", "home", Tone.Plum, 230, Key.H, Call.To(pause, p => p.OnHomePressed()));

        void Small(string name, string sign, Tone tone, float x, Key key, Call pressed)
        {
            page.Sign(name, sign, tone, x, -106, 124, key, pressed);
            page.Text(name, 32, x, -226, 220, 44);
        }
    }
}
