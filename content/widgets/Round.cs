using SkiaSharp;

namespace Content.Widgets;

/// <summary>Small round pictures: the crosshair, the joystick, cells of a bar.</summary>
static class Round
{
    /// <summary>An empty picture, for images that show something only now and then.</summary>
    public static readonly Picture Nothing = new("nothing", 8, 8, static _ => { });

    public static readonly Picture Disc = new(
        "disc",
        100,
        100,
        static canvas =>
        {
            Circle(canvas, Brush.Soft(Tone.Ink.WithAlpha(0.35f), 4), 44, 3);
            Circle(canvas, Brush.Fall(0, 100, Tone.Chalk, "FFEED2"), 43);
        }
    );

    /// <summary>A ring that shows how much time is left, and the track behind it.</summary>
    public static readonly Picture Arc = Band("arc", Tone.Honey.Face),
        Track = Band("track", Tone.Cream.Lip.WithAlpha(0.6f));

    static Picture Band(string name, Color color) => new(name, 100, 100, canvas => Circle(canvas, Brush.Line(color, 11), 42));

    public static readonly Picture Ring = new(
        "ring",
        100,
        100,
        static canvas =>
        {
            Circle(canvas, Brush.Fill(Tone.Ink.WithAlpha(0.25f)), 48);
            Circle(canvas, Brush.Line(Tone.Chalk, 3), 47);
        }
    );

    /// <summary>A thin ring with a soft shadow, so that it shows up on light and dark backgrounds.</summary>
    public static readonly Picture Aim = new(
        "aim",
        100,
        100,
        static canvas =>
        {
            Circle(canvas, Halo(14), 40);
            Circle(canvas, Brush.Line(Color.White, 9), 40);
        }
    );

    public static readonly Picture Dot = new(
        "dot",
        100,
        100,
        static canvas =>
        {
            Circle(canvas, Brush.Soft(Tone.Ink.WithAlpha(0.5f), 8), 40);
            Circle(canvas, Brush.Fill(Color.White), 34);
        }
    );

    /// <summary>The head of an arrow, pointing up.</summary>
    public static readonly Picture Tip = new(
        "tip",
        60,
        100,
        static canvas =>
        {
            using var head = SKPath.ParseSvgPathData("M30 8 54 62 30 50 6 62z");
            using SKPaint rim = Brush.Line(Tone.Ink.WithAlpha(0.6f), 10),
                fill = Brush.Fill(Color.White);
            canvas.DrawPath(head, rim);
            canvas.DrawPath(head, fill);
        }
    );

    /// <summary>The shadow under a standing thing. It is round here, and flattened where it is used.</summary>
    public static readonly Picture Shadow = new("shadow", 100, 100, static canvas => Circle(canvas, Brush.Soft("1E0C1499", 9), 32));

    /// <summary>Patches behind the number of things that the player owns.</summary>
    public static readonly Picture NoneOwned = Patch(Tone.Tomato),
        SomeOwned = Patch(Tone.Mint);

    static Picture Patch(Tone tone) =>
        new(
            "patch",
            100,
            100,
            canvas =>
            {
                Circle(canvas, Brush.Fill(Tone.Edge), 48);
                Circle(canvas, Brush.Fall(0, 100, tone.Light, tone.Face, 0.6f), 41);
            }
        );

    public static readonly Picture NoCell = Block(Tone.Night, "3A1F37");

    public static Picture Cell(Tone tone) => Block(tone.Light, tone.Face);

    static Picture Block(Color above, Color below) =>
        new("cell", 30, 40, canvas => canvas.Pillow(Brush.Fall(0, 40, above, below), 1, 1, 28, 38, 9, 1));

    static SKPaint Halo(float width)
    {
        var paint = Brush.Soft(Tone.Ink.WithAlpha(0.55f), 4);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        return paint;
    }

    static void Circle(SKCanvas canvas, SKPaint paint, float radius, float lower = 0)
    {
        using (paint)
            canvas.DrawCircle(50, 50 + lower, radius, paint);
    }
}
