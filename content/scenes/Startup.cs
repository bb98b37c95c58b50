namespace Content.Scenes;

/// <summary>The first pictures of the game.</summary>
static class Startup
{
    [Scene("SplashScene")]
    static IEnumerable<SceneObject> SplashScene()
    {
        var sheet = Sheets.Sheet("Splash");
        sheet.Add<Splash>();
        sheet.Cover("Night", "3B2440");
        sheet.Text("Dame Vorla", 190, 0, 60, 1500, 260).Color = "FFC233";
        sheet.Text("Sneak in. Prank her. Run.", 54, 0, -110, 1200, 90).Color = "FFF8E6";
        var version = sheet.Text("V", 28, 820, -500, 240, 50);
        version.Color = "B39ABB";
        version.Object.Add<VersionUpdate>();
        return [.. Lasting.Things(), sheet, Privacy()];
    }

    /// <summary>Asked on the very first start; what starts the analytics service waits for the answer.</summary>
    static SceneObject Privacy()
    {
        var sheet = Sheets.Sheet("Privacy", order: 10);
        var analytics = new SceneObject("Analytics") { Active = false };
        analytics.SetParent(sheet);
        analytics.Add<GameAnalyticsRemoteConfigs>();

        var panel = sheet.Panel("Question", 0, 0, 1240, 640);
        panel.Active = false;
        var asks = sheet.Add<GDPRPanelHandler>(p => (p.mGameAnalytics, p.GDPR_Panel) = (analytics, panel));
        panel.Text("Before you sneak in", 72, 0, 230, 1100, 100);
        panel.Text("The game notes what you do in it, such as levels begun and won, in a file on this computer. Nothing is sent anywhere. May it?", 44, 0, 50, 1080, 260);
        panel.Button("Privacy policy", 0, -130, 420, 80, Call.To(asks, a => a.OnPrivacyPolicy()));
        panel.Button("Accept", 230, -240, 400, 110, Call.To(asks, a => a.OnAccept()));
        panel.Button("Decline", -230, -240, 400, 110, Call.To(asks, a => a.OnDecline()));
        return sheet;
    }

    [Scene("IntermediateToMenu")]
    static IEnumerable<SceneObject> IntermediateScene()
    {
        var sheet = Sheets.Sheet("Waiting");
        sheet.Add<IntermediateToMenu>();
        sheet.Cover("Night", "3B2440");
        sheet.Text("She is putting the kettle on ...", 54, 0, 0, 1200, 90).Color = "FFF8E6";
        return [.. Lasting.Things(), sheet];
    }
}
