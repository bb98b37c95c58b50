namespace Content.Screens;

/// <summary>A page over the silent house: go on, begin again, change the settings, or leave.</summary>
static class PauseMenu
{
    static readonly KeyRow[] keys =
    [
        new("Walk", "W", "A", "S", "D"),
        new("Run", "Shift"),
        new("Crouch", "C"),
        new("Jump", "Space"),
        new("Use, take, hide", "E"),
        new("Throw", "Q"),
        new("Take in hand", "1", "2", "3", "4"),
        new("School bag", "I"),
        new("Hint", "H"),
        new("Footprints to the next thing", "F"),
        new("Call her with a booster", "B"),
        new("Her picture", "V"),
        new("Free the pointer", "Tab"),
        new("Whole screen", "F11"),
    ];

    public static void Add(SceneObject sheet, HUD hud)
    {
        var page = sheet.PausePage("Shh ... pause");
        hud.PauseScreen = page.Screen;
        var pause = page.Screen.Add(new PauseScreen { hudItem = hud.HUDITems, joystick = hud.JoyStick });
        var resume = page.Offers(
            "Keep sneaking",
            Call.To(pause, p => p.OnResumePressed()),
            PauseWay.Again(Call.To(pause, p => p.OnRetryPressed())),
            PauseWay.Settings(Call.Switch(SettingsPage.Add(sheet, keys), true)),
            PauseWay.Home(Call.To(pause, p => p.OnHomePressed()))
        );
        resume.Object.Add(new ButtonClickEvent { targetScale = new(0.97f) });
    }
}
