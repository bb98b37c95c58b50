namespace Content.Gags;

/// <summary>The bad news at the end of a film: the picture blushes, and a word is stamped across its foot.</summary>
static class Caption
{
    [Template("Punchlines/Caption")]
    static SceneObject Build()
    {
        var sheet = Sheets.Sheet("Caption", SheetLayer.Overlay);
        sheet
            .Whole("Blush")
            .Add(
                new Image
                {
                    Picture = Flashes.Hurt,
                    Color = Color.White.WithAlpha(0.1f),
                    TakesPointer = false,
                }
            );
        var word = sheet.Heading("", 138, 0, -336, 1400, 200).Object;
        word.LocalAngles = new(0, 0, 4);
        word.Add(
            new ScaleTween
            {
                shouldResetStartScale = true,
                startScale = new(1.4f),
                endScale = Vector3.One,
                time = 0.3f,
            }
        );
        sheet.Strip("Advice", 0, -458, 1180, 84).Text("", 44, 0, 0, 1120, 70);
        return sheet;
    }
}
