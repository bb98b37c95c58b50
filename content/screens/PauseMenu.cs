namespace Content.Screens;

/// <summary>A page over the silent house, on which the player can continue, start again, change the settings, or leave.</summary>
static class PauseMenu
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        var page = sheet.PausePage("Shh ... pause");
        hud.PauseScreen = page.Screen;
        var pause = page.Screen.Add(new PauseScreen());
        var resume = page.Offers(
            "Keep sneaking",
            Call.To(pause, p => p.OnResumePressed()),
            PauseWay.Again(Call.To(pause, p => p.OnRetryPressed())),
            PauseWay.Settings(Call.Switch(SettingsPage.Add(sheet, SettingsPage.Keys), true)),
            PauseWay.Home(Call.To(pause, p => p.OnHomePressed()))
        );
        resume.Object.Add(new ButtonClickEvent { targetScale = new(0.97f) });
    }
}
