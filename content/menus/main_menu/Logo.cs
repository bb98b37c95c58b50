using Content.Pictures;
using SkiaSharp;

namespace Content.Menus;

/// <summary>The game's name in fat clay letters; she glares out of the O, and her bun sticks out above it.</summary>
static class Logo
{
    const int Width = 1280,
        Height = 610,
        /// Extra room at the top for the pencils in her bun, and for the edge round them.
        Headroom = 50;

    /// <summary>The position of the O, and the size of the box around it.</summary>
    const float RingX = 452,
        RingY = 340,
        RingSize = 400;

    /// <param name="Stroke">An SVG path in a 100 by 100 box, with the origin at its centre.</param>
    sealed record Letter(char Name, string Stroke, float X, float Y, float Size, float Turn, bool IsSmall = false)
    {
        public Picture Clay { get; } =
            Puffed.Picture(
                $"letter {Name}{(IsSmall ? " small" : "")}",
                edge: 0,
                new Puff(IsSmall ? "3CC4B0" : "FFE04F", Stroke, Line: Name == 'O' ? 19 : 23)
            );
    }

    const string A = "M-27 34 0-34 27 34M-17 15H17";

    static readonly Letter[] letters =
    [
        new('D', "M-22-32V32Q28 32 28 0T-22-32z", 78, 166, 112, -12, IsSmall: true),
        new('A', A, 152, 150, 112, -8, IsSmall: true),
        new('M', "M-32 32-26-30 0 12 26-30 32 32", 236, 138, 112, -10, IsSmall: true),
        new('E', "M22-32H-18V32H22M-18 0H14", 314, 124, 112, -14, IsSmall: true),
        new('V', "M-27-34 0 34 27-34", 172, 358, 335, -6),
        new('O', MenuStickers.Disc(0, 0, 37), RingX, RingY, RingSize, 0),
        new('R', "M-20 34V-34H2Q22-34 22-15T0 3H-20M2 4 24 34", 730, 350, 320, -3),
        new('L', "M-18-34V34H18", 926, 340, 320, 2),
        new('A', A, 1132, 358, 310, 11),
    ];

    static readonly Picture bare = CutOut.Composed("letters of the logo", Width, Height, Draw);

    public static readonly Picture Picture = CutOut.Composed(
        "logo",
        Width,
        Height,
        canvas => canvas.Edged(bare, SKRect.Create(Width, Height), (Tone.Edge, 25), (Tone.Plum.Deep, 11))
    );

    [Resource("Pictures/Logo")]
    static Picture Prepared() => Picture;

    static void Draw(SKCanvas canvas)
    {
        canvas.Translate(0, Headroom);
        DrawHer(canvas);
        foreach (var letter in letters.Where(l => l.IsSmall))
            Draw(canvas, letter);

        canvas.SaveLayer();
        foreach (var letter in letters.Where(l => !l.IsSmall))
            Draw(canvas, letter);
        // The letters are orange at the bottom and yellow at the top.
        using var glow = Brush.Fall(310, 490, Color.White, "FF9060");
        glow.BlendMode = SKBlendMode.Modulate;
        canvas.DrawPaint(glow);
        canvas.Restore();
    }

    static void DrawHer(SKCanvas canvas)
    {
        const float Hole = RingSize * 0.33f,
            Size = 520;
        using (var dark = Brush.Fill(Tone.Plum.Lip))
            canvas.DrawCircle(RingX, RingY, Hole, dark);
        using var seen = new SKPath();
        seen.AddCircle(RingX, RingY, Hole);
        seen.AddRect(new(RingX - Size / 2, -Headroom, RingX + Size / 2, RingY - 40));
        canvas.Save();
        canvas.ClipPath(seen, antialias: true);
        Painting.Picture(canvas, Snapshots.HerGlare, SKRect.Create(RingX - Size / 2, RingY - Size / 2 - 84, Size, Size));
        canvas.Restore();
    }

    static void Draw(SKCanvas canvas, Letter letter)
    {
        canvas.Save();
        canvas.Translate(letter.X, letter.Y);
        canvas.RotateDegrees(letter.Turn);
        Painting.Picture(canvas, letter.Clay, SKRect.Create(-letter.Size / 2, -letter.Size / 2, letter.Size, letter.Size));
        canvas.Restore();
    }
}
