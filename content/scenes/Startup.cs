namespace Content.Scenes;

/// <summary>The first pictures of the game.</summary>
static class Startup
{
    [Scene("SplashScene")]
    static IEnumerable<SceneObject> SplashScene()
    {
        var sheet = Sheets.Sheet("Splash");
        sheet.Add<Splash>();
        var motto = Menus.SplashPicture.Add(sheet);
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
        Waiting.Add(sheet);
        return [.. Lasting.Things(), sheet];
    }
}
