/*
 * Adds a small button that opens a dialog of test gifts; each press goes to HintsTestScript or,
 * for the log, to the game's ActivityIndicator.
 */
namespace Content.Menus;

/// <summary>Shown with --developer: buttons that give things away, and one that logs the player's last actions.</summary>
static class DeveloperPanel
{
    public static void Add(SceneObject game)
    {
        var sheet = Sheets.Sheet("Developer", SheetLayer.Notice);
        sheet.Under(game);
        var test = sheet.Add<HintsTestScript>();
        var panel = sheet.Dialog("Developer's panel", "For developers", 1000, 668, Tone.Sky, SheetLayer.Notice);
        panel.Cross();
        var grid = panel.Page.Grid("Gifts", 0, -60, columns: 2, gap: 44);
        Gift("5 free spins", Call.To(test, t => t.Onfreespinbuttonpressed()));
        Gift("3 drinks", Call.To(test, t => t.EnergyDrinks(0)));
        Gift("3 hints", Call.To(test, t => t.hints(0)));
        Gift("Teaser pass", Call.To(test, t => t.teasertimebuttonpressed()));
        // The indicator is looked up while the panel is being built, not at the press, so the game
        // object must already have it.
        Gift("Log the last steps", Call.To(game.Get<ActivityIndicator>()!, a => a.Print()));
        var open = sheet.Button("Dev", Tone.Sky, 0, 516, 110, 44, Key.None, panel.Open).Object.Keeps(0, 1);
        // The button is made last because it needs the panel to open, and is then moved to the
        // front of the sheet's list of children.
        open.SiblingIndex = 0;

        // The zeros are no real position: the grid places the buttons in the order of these calls,
        // two to a row.
        void Gift(string name, Call give) => grid.Button(name, Tone.Mint, 0, 0, 400, 104, Key.None, give);
    }
}
