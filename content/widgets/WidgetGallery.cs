/*
 * Builds three scenes that show the widgets with sample values: a wide sheet, the same kind of
 * sheet with a dialog already open, and an upright one. Build and Opened both get their dialog
 * from the Dialog method, which leaves it to the caller to show it; Upright makes a smaller one of
 * its own. Row spreads signs and stickers evenly about the middle of the sheet.
 */
namespace Content.Widgets;

/// <summary>All widgets on one sheet, to check how they look.</summary>
static class WidgetGallery
{
    /// <summary>
    /// The order matters: the first tone gets the Enter key in Build, and the first four are the
    /// buttons of Upright.
    /// </summary>
    static readonly Tone[] tones = [Tone.Honey, Tone.Tomato, Tone.Mint, Tone.Plum, Tone.Sky, Tone.Cream, Tone.Locked, Tone.Wood];

    [Scene("WidgetGallery")]
    static IEnumerable<SceneObject> Build()
    {
        var sheet = Sheets.Sheet("Gallery");
        sheet.Cover("Wall", "35A79F");
        // Eight buttons 236 apart run from -830 to 822. Only the first listens to Enter, so that
        // one key doesn't stand for several of them.
        for (var i = 0; i < tones.Length; i++)
            sheet.Button("Sneak", tones[i], -830 + i * 236, 440, 190, 110, i == 0 ? Key.Enter : Key.None);
        Row(Signs.Names.ToList(), 310, 60, (name, x, y) => sheet.Sign(name, name, Tone.Plum, x, y, 54, Key.None));
        Row(Stickers.All, 190, 185, (picture, x, y) => sheet.Show(picture.Name, picture, x, y, 130, 130));

        var page = sheet.Panel("Page", -560, -190, 640, 480, Tone.Plum, holes: true);
        page.Heading("A page", 76, 20, 150, 560, 110, Tone.Plum);
        page.Text("Ink on ruled paper, with <b>bold</b>, <i>slanted</i> and <color=#B5333C>red</color> words.", 36, 20, 20, 500, 140);
        page.Slider("Slider", 20, -120, 460, 0, 1).Value = 0.6f;

        sheet.Strip("Strip", 230, 50, 760, 80).Text("A strip of paper with two tapes", 36, 0, 0, 700, 70);
        sheet.Counter("Coins", Stickers.Coin, -40, -70, 250).Text = "3,450";
        sheet.Counter("Stars", Stickers.Star, 260, -70, 210).Text = "87";
        var wood = sheet.Area("Tray", 150, -230, 600, 132);
        wood.Add(new Tile { Tone = Tone.Wood, Corner = 34 });
        // The pockets lie at -213, -71, 71 and 213, even about the tray's centre. The second is
        // chosen, so both looks of a hollow can be compared.
        for (var i = 0; i < 4; i++)
            wood.Area("Pocket", (i - 1.5f) * 142, 2, 124, 100).Add(new Hollow { IsChosen = i == 1 });
        var photo = sheet.Area("Photo", 730, -120, 320, 210);
        // Photo paints only a border and an inner shadow, so this plain image stands in the hole
        // as the picture.
        photo.Add(new Image { Color = Tone.Sky.Light });
        photo.Add<Photo>();
        // The width follows from the text and is at least the height of 60; the x positions are
        // set by hand to leave room for the longer words.
        foreach (var (key, x) in new[] { ("E", 60f), ("Shift", 160), ("Enter", 300) })
            sheet.Area(key, x, -400, KeyCap.WidthOf(key, 60), 60).Add(new KeyCap { Says = key });
        // The dialog is built right here, with the sheet; only its Open method is handed to the
        // button and runs on a press.
        sheet.Button("Dialog", Tone.Mint, 730, -400, 320, 110, Key.D, Dialog(sheet).Open);
        return [sheet];
    }

    [Scene("WidgetGalleryDialog")]
    static IEnumerable<SceneObject> Opened()
    {
        var sheet = Sheets.Sheet("Gallery");
        sheet.Cover("Wall", "35A79F");
        // Sets the screen active directly, so the dialog is there from the start without a press.
        Dialog(sheet).Screen.Active = true;
        return [sheet];
    }

    [Scene("WidgetGalleryPortrait")]
    static IEnumerable<SceneObject> Upright()
    {
        var sheet = Sheets.Portrait("Gallery");
        sheet.Cover("Wall", "35A79F");
        sheet.Counter("Coins", Stickers.Coin, 380, 880).Object.Parent!.Keeps(1, 1);
        var dialog = sheet.Dialog("Upright", "Upright", 900, 1100);
        dialog.Cross();
        dialog.Screen.Active = true;
        var column = dialog.Page.Column("Buttons", 0, -50, gap: 50);
        foreach (var tone in tones[..4])
            column.Button("Sneak", tone, 0, 0, 600, 140, Key.None);
        return [sheet];
    }

    /// <summary>
    /// Builds the sample dialog and the question that its ad button opens, and returns the first
    /// without showing it.
    /// </summary>
    static Dialog Dialog(SceneObject sheet)
    {
        var dialog = sheet.Dialog("A dialog", "A dialog", 1600, 900);
        dialog.Cross();
        var page = dialog.Page;

        var tabs = page.Whole("Tabs");
        var wood = page.Area("Wood", -380, -110, 720, 560);
        wood.Add(new Tile { Tone = Tone.Wood, Corner = 34 });
        SceneObject grid = wood.Whole("Down"),
            row = wood.Whole("Across");
        // The tabs come after both holders, because each tab is given the one that it stands for.
        tabs.Tabs(-380, 170, 640, ("Down", Stickers.Star, grid), ("Across", Stickers.Gift, row));
        // Fourteen buttons are too many for either list, so both have something to scroll: three
        // columns make five rows, 750 high without gaps in a space of 520, and side by side they
        // need 2380 in 680.
        Fill(grid.List("Grid", -10, 0, 640, 520, columns: 3));
        Fill(row.List("Row", 0, 0, 680, 260, columns: 0));

        var column = page.Column("Controls", 400, -60, gap: 48);
        var coins = column.Counter("Coins", Stickers.Coin, 0, 0, 280);
        coins.Text = "3,450";
        coins.Plus();
        column.PriceButton("Buy", Stickers.Coin, 320, 0, 0, 400, 110, Key.Enter).Object.Badge("3", Tone.Tomato, 190, 50);
        // The question belongs to the sheet, not to the page, and has a layer of its own. It must
        // exist before the ad button below, which takes its Open method.
        var question = sheet.Dialog("Question", "Sure?", 700, 400, Tone.Tomato, SheetLayer.Question);
        question.Page.Button("No", Tone.Honey, 0, -80, 300, 110, Key.Enter, question.Close).OnEscape();
        column.AdButton("Double it", 0, 0, 400, 110, Key.None, question.Open);
        var switches = column.Row("Switches", 0, 0);
        switches.Toggle("Off", 0, 0);
        switches.Toggle("On", 0, 0).IsOn = true;
        switches.PriceButton("", Stickers.Star, 12, 0, 0, 170, 70, Key.None);
        column.Bar("Bar", 0, 0, 500).FillAmount = 0.6f;
        return dialog;

        static void Fill(SceneObject list)
        {
            for (var i = 1; i <= 14; i++)
                list.Button($"{i}", Tone.Sky, 0, 0, 170, 150, Key.None);
        }
    }

    /// <summary>
    /// Centres the things on x = 0: eleven stickers with a pitch of 185 run from -925 to 925, and
    /// an even count leaves the middle free. An empty list puts nothing.
    /// </summary>
    static void Row<T>(IReadOnlyList<T> things, float y, float pitch, Action<T, float, float> put)
    {
        for (var i = 0; i < things.Count; i++)
            put(things[i], (i - (things.Count - 1) / 2f) * pitch, y);
    }
}
