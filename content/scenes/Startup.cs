/*
 * Builds the splash screen, the notice that the game is already running, and the wait before the
 * menu, each under the name in its Scene attribute. A method returns the root objects of its
 * scene; the splash and the wait also bring in Lasting.Things(), while the notice consists of its
 * sheet alone.
 */
namespace Content.Scenes;

/// <summary>The screens that are shown while the game starts.</summary>
static class Startup
{
    [Scene("SplashScene")]
    static IEnumerable<SceneObject> SplashScene()
    {
        var sheet = Sheets.Sheet("Splash");
        sheet.Add<Splash>();
        var motto = Menus.SplashPicture.Add(sheet);
        // The label sits in the lower right corner: its edges are at 840 + 100 = 940 and -500 - 25
        // = -525, in a window that ends at 960 and -540.
        var version = sheet.Text("V", 28, 840, -500, 200, 50);
        version.Color = "F0D3A4";
        version.Object.Add<VersionUpdate>();
        return [.. Lasting.Things(), sheet, .. Services.Privacy.OnSplash(motto)];
    }

    [Scene("AlreadyRunning")]
    static IEnumerable<SceneObject> AlreadyRunning()
    {
        var sheet = Sheets.Sheet("Already running");
        // Kept in a variable, because the Leave button calls this very component.
        var waits = sheet.Add<WaitsForTheOtherGame>();
        Backdrop.Add(sheet, isNight: true);
        var page = sheet.Panel("Page", 0, 0, 1100, 640, Tone.Plum);
        page.Heading("One at a time!", 80, 0, 230, 1000, 120, Tone.Plum);
        page.Text(
            "The game is already running. Close the other window, and this one will start with everything you have there.",
            44,
            0,
            50,
            940,
            190
        );
        page.Text("For a second player, start it with --data and a folder of his own.", 34, 0, -90, 940, 60);
        page.Button("Leave", Tone.Honey, 0, -220, 320, 104, Key.None, Call.To(waits, w => w.Leave())).OnEscape();
        return [sheet];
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
