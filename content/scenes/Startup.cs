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
        return [.. Lasting.Things(), sheet, .. Services.Privacy.OnSplash(motto)];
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
