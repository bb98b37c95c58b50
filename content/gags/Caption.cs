namespace Content.Gags;

/// <summary>The bad news at the end of a film, on a page that slides in below the picture, so that it covers nobody.</summary>
static class Caption
{
    [Template("Punchlines/Caption")]
    static SceneObject Build()
    {
        const float High = 92,
            Bleeds = 60;
        var sheet = Sheets.Sheet("Caption", SheetLayer.Overlay);
        var page = sheet.Panel("Page", 0, 0, 2 * Bleeds, High + Bleeds, Tone.Tomato);
        var rect = page.Get<Rect>()!;
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.UnitX);
        rect.AnchoredPosition = new(0, (High - Bleeds) / 2);
        page.Get<Page>()!.Ruled = 0;
        page.Add(new Pops { FromBelow = High });
        var word = page.Heading("", 104, 0, 118, 1500, 130).Object;
        word.LocalAngles = new(0, 0, 2);
        page.Area("Advice", 0, 26, 1600, 62).Text("", 42, 0, 0, 1600, 58);
        return sheet;
    }
}
