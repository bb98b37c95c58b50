/*
 * Paints the story's pages and pairs each picture with its words in All, which StoryBoard reads
 * together with the size. Page wraps a painter method into a composed picture. The painters work
 * from back to front, so the order of their calls decides what covers what. They share small
 * helpers: Band for shaded strips, Shape and Disc for outlines, Write for lettering and Put for
 * stickers that stand on a given height.
 */
using Content.Pictures;
using SkiaSharp;
using static Content.Pictures.Snapshots;

namespace Content.Menus;

/// <summary>The pictures of the story: painted places with stickers of the people on them.</summary>
static class StoryPages
{
    /// <summary>
    /// The painters place most things by plain numbers meant for this size, so a change here would
    /// stretch the bands and backgrounds but leave the figures where they are.
    /// </summary>
    public const int Width = 1500,
        Height = 700;

    /// <summary>
    /// The order here is the order of the pages. Picture and words share an entry, so the caption
    /// cannot slip to another page.
    /// </summary>
    public static readonly (Picture Picture, string Says)[] All =
    [
        Page("classroom", Classroom, "Dame Vorla is the strictest teacher in town. She gives homework for breathing too loudly."),
        Page("next door", NextDoor, "And today, of all the houses in the world, she has moved into the one next door."),
        Page("plan", Plan, "Jory and Welna have had enough. They have pins, glue, a mouse trap, and a plan."),
        Page("warning", Warning, "Sneak into her house and teach her a lesson. But never, ever let her see you!"),
    ];

    static (Picture, string) Page(string name, Action<SKCanvas> draw, string says) =>
        (CutOut.Composed("story: " + name, Width, Height, draw), says);

    static void Classroom(SKCanvas canvas)
    {
        Band(canvas, 0, 560, "F9DFA4", "F0C488");
        Band(canvas, 440, 560, "5FB7A6", "3E988E");
        Band(canvas, 560, Height, "C77B45", "E09A58");
        // The shadow has the size of the board but lies 12 lower, and it is painted first, so that
        // only its soft rim shows.
        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.4f), 10), 400, 62, 820, 360, 24);
        canvas.Pillow(Brush.Fill(Tone.Wood.Face), 400, 50, 820, 360, 24);
        canvas.Pillow(Brush.Fall(70, 390, "2F6B5E", "24524C"), 422, 72, 776, 316, 12);
        // The lines are 92 apart, at 132, 224 and 316. The last one, index 2, is larger and has
        // its own colour.
        foreach (var (line, says) in new[] { "No talking.", "No laughing.", "No FUN!" }.Index())
            Write(canvas, says, line == 2 ? 96 : 66, 790, 132 + line * 92, line == 2 ? "FFB3A6" : "F4F0E0");
        canvas.Put(Shouting, 300, 690, 700);
        // Zip stops at the shorter list, so a child without a place of its own would not be drawn.
        foreach (var (child, x) in Scared.Zip([1100, 1360]))
        {
            // The child's foot is at 740, below the picture's edge at 700. The desk is painted
            // afterwards, so the child seems to sit behind it.
            canvas.Put(child, x, 740, 470);
            canvas.Pillow(Brush.Fall(600, Height, Tone.Wood.Face, Tone.Wood.Lip), x - 105, 620, 210, 120, 10);
            canvas.Pillow(Brush.Fall(590, 630, "F0BC7C", Tone.Wood.Light), x - 120, 592, 240, 40, 14);
        }
    }

    static void NextDoor(SKCanvas canvas)
    {
        // The sky ends at 545 and the ground begins at 540, so the two overlap and no gap shows
        // between them.
        Band(canvas, 0, 545, "5A3C84", "F7A878");
        Disc(canvas, "FFF3C4", 330, 130, 62);
        Disc(canvas, "6E9C5C", 250, 1130, 700);
        Band(canvas, 540, Height, "7CAE50", "5E8C3C");
        // The chimney comes before the roof, which hides its lower end.
        Shape(canvas, Palette.Timber, "M1210 60h70v150h-70z");
        Shape(canvas, Palette.Facade, "M760 250h600v340h-600z");
        Shape(canvas, Palette.Plum, "M700 270 860 90h400l160 180z");
        Shape(canvas, Palette.Facade, "M970 270V170l90-100 90 100V270z");
        Shape(canvas, Palette.Timber, "M760 400h600v12h-600z");
        // Each place is the top left corner of a pane of 70 by 90. The frame behind it is 8 larger
        // on every side, and the bars, 2 thick, start at 34 and 44 so that they cross in the
        // middle.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(1025, 150), (810, 290), (1240, 290), (810, 450), (1240, 450)])
        {
            canvas.Pillow(Brush.Fill(Palette.Timber), x - 8, y - 8, 86, 106, 10, 0);
            canvas.Pillow(Brush.Fall(y, y + 90, "FFE9A0", "FFB43F"), x, y, 70, 90, 6, 0);
            Shape(canvas, Palette.Timber, $"M{x + 34} {y}h2v90h-2zM{x} {y + 44}h70v2h-70z");
        }
        Shape(canvas, Palette.Wine, "M1005 590V470q55-70 110 0V590z");
        Shape(canvas, Palette.Sandstone, "M1005 596h110l120 110h-330z");
        canvas.Put(Peering, 1060, 690, 470);
        canvas.Put(MenuStickers.Item(ItemName.BOXCARTON), 1330, 690, 200);
        // The children's stickers are mirrored, so that they face the house.
        canvas.Save();
        // Mirroring flips the places too, so x = -470 comes out at 470. Restore has to follow
        // before the fence is drawn, or the fence would land outside the picture.
        canvas.Scale(-1, 1);
        canvas.Put(Scared[1], -470, 700, 430);
        canvas.Put(Scared[0], -210, 710, 450);
        canvas.Restore();
        // Eleven pales, each 44 wide with gaps of 20, run from -20 to 664. They begin left of the
        // picture and end below it, so no cut edge shows.
        for (var x = -20; x < 680; x += 64)
            Shape(canvas, Tone.Edge, $"M{x} 710V622l22-26 22 26V710z");
    }

    static void Plan(SKCanvas canvas)
    {
        Painting.Picture(canvas, Rays.Of("plan", "FFD66B", "EE7A3C"), SKRect.Create(Width, Height));
        canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.4f), 12), 430, 74, 640, 570, 30);
        canvas.Pillow(Brush.Fall(60, 630, Tone.Edge, "FFF1DB"), 430, 60, 640, 570, 30);
        Write(canvas, "TOP SECRET", 78, 750, 130, Tone.Tomato.Face);
        ItemName[] things = [ItemName.NEEDLE, ItemName.GLUE, ItemName.MOUSETRAP, ItemName.STINKBOMB, ItemName.CAKE, ItemName.BURGLAR_ALARM];
        // Fills rows of three: index 4 gives column 1 and row 1, so the cake stands at x = 750
        // with its foot at 600.
        foreach (var (index, thing) in things.Index())
            canvas.Put(MenuStickers.Item(thing), 555 + index % 3 * 195, 395 + index / 3 * 205, 210);
        canvas.Put(Laughing[0], 220, 710, 600);
        canvas.Put(Cheering[1], 1290, 690, 620);
    }

    static void Warning(SKCanvas canvas)
    {
        Painting.Picture(canvas, Hall.Blurred, SKRect.Create(Width, Height));
        // The shadow uses the same picture as the figure, but 900 large instead of 740 and painted
        // first, so it towers behind her and runs out over the top.
        canvas.Silhouette(Looming, SKRect.Create(130, -120, 900, 900), Tone.Plum.Deep.WithAlpha(0.35f), 8);
        canvas.Put(Looming, 330, 720, 740);
        canvas.Put(Sneaking[1], 900, 690, 450);
        canvas.Put(Sneaking[0], 1230, 690, 470);
    }

    /// <summary>Sticks a picture on, with its bottom edge at the height <paramref name="foot"/>.</summary>
    static void Put(this SKCanvas canvas, Picture picture, float x, float foot, float size) =>
        canvas.Edged(picture, SKRect.Create(x - size / 2, foot - size, size, size), (Tone.Edge, 7));

    static void Band(SKCanvas canvas, float top, float bottom, Color above, Color below)
    {
        using var fill = Brush.Fall(top, bottom, above, below);
        canvas.DrawRect(0, top, Width, bottom - top, fill);
    }

    static void Disc(SKCanvas canvas, Color color, float x, float y, float radius) => Shape(canvas, color, MenuStickers.Disc(x, y, radius));

    static void Shape(SKCanvas canvas, Color color, string outline) => new Puff(color, outline, Soft: 6).Draw(canvas, color);

    /// <summary>
    /// The point is the middle of the text's box, which is 760 wide and twice as tall as the
    /// letters. For size 78 at (750, 130) it reaches from 370 to 1130 and from 52 to 208.
    /// </summary>
    static void Write(SKCanvas canvas, string text, float size, float x, float y, Color color) =>
        Painting.Text(
            canvas,
            new()
            {
                Text = text,
                Size = size,
                Color = color,
                Dance = 1,
            },
            SKRect.Create(x - 380, y - size, 760, size * 2)
        );
}
