namespace Content.Widgets;

/// <summary>All widgets of the kit on one sheet, to look at them.</summary>
static class WidgetGallery
{
    static readonly Tone[] tones = [Tone.Honey, Tone.Tomato, Tone.Mint, Tone.Plum, Tone.Sky, Tone.Cream, Tone.Locked, Tone.Wood];

    [Scene("WidgetGallery")]
    static IEnumerable<SceneObject> Build()
    {
        var sheet = Sheets.Sheet("Gallery");
        sheet.Cover("Wall", "35A79F");
        for (var i = 0; i < tones.Length; i++)
            sheet.Button("Sneak", tones[i], -830 + i * 236, 440, 190, 110, i == 0 ? Key.Enter : Key.None);
        Row(Signs.Names.ToList(), 310, 66, (name, x, y) => sheet.Sign(name, name, Tone.Plum, x, y, 58, Key.None));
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
        for (var i = 0; i < 4; i++)
            wood.Area("Pocket", (i - 1.5f) * 142, 2, 124, 100).Add(new Hollow { IsChosen = i == 1 });
        var photo = sheet.Area("Photo", 730, -120, 320, 210);
        photo.Add(new Image { Color = Tone.Sky.Light });
        photo.Add<Photo>();
        foreach (var (key, x) in new[] { ("E", 60f), ("Shift", 160), ("Enter", 300) })
            sheet.Area(key, x, -400, KeyCap.WidthOf(key, 60), 60).Add(new KeyCap { Says = key });
        return [sheet];
    }

    static void Row<T>(IReadOnlyList<T> things, float y, float pitch, Action<T, float, float> put)
    {
        for (var i = 0; i < things.Count; i++)
            put(things[i], (i - (things.Count - 1) / 2f) * pitch, y);
    }
}
