namespace Content.Scenes;

/// <summary>The first pictures of the game.</summary>
static class Startup
{
    [Scene("SplashScene")]
    static IEnumerable<SceneObject> SplashScene()
    {
        var sheet = Sheets.Sheet("Splash");
        sheet.Add<Splash>();
        Backdrop.Add(sheet, isNight: true);
        sheet.Heading("Dame Vorla", 230, 0, 90, 1700, 320, Tone.Tomato);
        var motto = sheet.Strip("Motto", 0, -140, 800, 110);
        motto.Text("Sneak in. Prank her. Run!", 54, 0, 0, 760, 90);
        var version = sheet.Text("V", 28, 840, -500, 200, 50);
        version.Color = "F0D3A4";
        version.Object.Add<VersionUpdate>();
        return [.. Lasting.Things(), sheet, Privacy()];
    }

    /// <summary>Asked on the very first start; what starts the analytics service waits for the answer.</summary>
    static SceneObject Privacy()
    {
        var sheet = Sheets.Sheet("Privacy");
        var analytics = new SceneObject("Analytics") { Active = false };
        analytics.SetParent(sheet);
        analytics.Add<GameAnalyticsRemoteConfigs>();

        var (question, panel, _) = sheet.Dialog("Question", "Before you sneak in", 1240, 700, layer: SheetLayer.Notice);
        var asks = sheet.Add(new GDPRPanelHandler { mGameAnalytics = analytics, GDPR_Panel = question });
        panel.Text(
            "The game notes what you do in it, such as levels begun and won, in a file on this computer. Nothing is sent anywhere. May it?",
            46,
            20,
            50,
            1020,
            240
        );
        panel.Button("Accept", Tone.Honey, 300, -225, 400, 130, Key.Enter, Call.To(asks, a => a.OnAccept()));
        panel.Button("Decline", Tone.Plum, -120, -225, 320, 110, Key.None, Call.To(asks, a => a.OnDecline()));
        panel.Sign("Privacy policy", "eye", Tone.Sky, -440, -225, 110, Key.None, Call.To(asks, a => a.OnPrivacyPolicy()));
        return sheet;
    }

    [Scene("IntermediateToMenu")]
    static IEnumerable<SceneObject> IntermediateScene()
    {
        var sheet = Sheets.Sheet("Waiting");
        sheet.Add<IntermediateToMenu>();
        Backdrop.Add(sheet, isNight: true);
        sheet.Heading("Shhh ...", 150, 0, 40, 1200, 220, Tone.Plum);
        return [.. Lasting.Things(), sheet];
    }
}
