using SkiaSharp;

namespace PullTheString;

/// <summary>The rooms in which fates are staged, painted pale and soft, so that the people stand out.</summary>
static class FateSets
{
    /// <summary>Metres from side to side.</summary>
    public const float Width = 4;

    const float Top = 5.2f,
        Bottom = -3.2f,
        FloorEnds = 0.42f;

    const int Sharpness = 140;

    public static readonly Vector2 Middle = new(0, (Top + Bottom) / 2);

    public static readonly Picture Kitchen = Room("kitchen", "F8DFA6", "C98F5E", PaintKitchen),
        Bathroom = Room("bathroom", "BFE6EA", "8FB4C8", PaintBathroom),
        Parlour = Room("parlour", "EDB7AE", "A9694E", PaintParlour),
        School = Room("school", "CFE0B4", "B98A5E", PaintSchool),
        Gallery = Room("gallery", "CDB8E4", "8E6AA8", PaintGallery),
        Garden = Outside("garden", "8FD4F2", "DDF4FA", "86C65A", "FFF0A0"),
        Night = Outside("night", "3A3F7E", "7E6FB0", "4C7A6A", "FFF6D0");

    /// <summary>Where something touches the floor.</summary>
    public static readonly Picture FloorShadow = new(
        "fate floor shadow",
        256,
        64,
        static canvas =>
        {
            using var dark = Brush.Soft(Tone.Night.WithAlpha(0.5f), 9);
            canvas.DrawOval(128, 32, 96, 13, dark);
        }
    );

    /// <summary>A picture that is painted in metres, with the floor's middle at 0.</summary>
    static Picture Set(string name, Action<SKCanvas> paint) =>
        new(
            "fate set " + name,
            (int)(Width * Sharpness),
            (int)((Top - Bottom) * Sharpness),
            canvas =>
            {
                canvas.Translate(Width / 2 * Sharpness, Top * Sharpness);
                canvas.Scale(Sharpness, -Sharpness);
                paint(canvas);
            }
        );

    static Picture Room(string name, Color wall, Color floor, Action<SKCanvas> furnish) =>
        Set(
            name,
            canvas =>
            {
                Box(canvas, -2, FloorEnds, 4, Top, wall);
                furnish(canvas);
                using (var lamp = Brush.Soft(Color.White.WithAlpha(0.4f), 0.6f))
                    canvas.DrawOval(0, 2, 1.1f, 1.3f, lamp);
                Box(canvas, -2, Bottom, 4, FloorEnds - Bottom, floor);
                using var gap = Brush.Line(floor.Towards(Tone.Plum.Lip, 0.28f), 0.02f);
                for (var board = -7; board <= 7; board++)
                    canvas.DrawLine(board * 0.36f, FloorEnds, board * 1.1f, Bottom, gap);
                var rug = wall.Towards(floor, 0.25f);
                Dot(canvas, 0, -0.3f, 1.72f, 0.5f, rug.Towards(Tone.Plum.Lip, 0.25f));
                Dot(canvas, 0, -0.28f, 1.7f, 0.48f, rug);
                Dot(canvas, 0, -0.28f, 1.5f, 0.4f, rug.Towards(Color.White, 0.45f));
                Dot(canvas, 0, -0.28f, 1.42f, 0.37f, rug);
                Box(canvas, -2, FloorEnds, 4, 0.16f, wall.Towards(Color.White, 0.6f));
                Box(canvas, -2, FloorEnds - 0.03f, 4, 0.05f, floor.Towards(Tone.Plum.Lip, 0.4f));
            }
        );

    static Picture Outside(string name, Color sky, Color horizon, Color grass, Color light) =>
        Set(
            name,
            canvas =>
            {
                using (var air = Brush.Fall(Top, FloorEnds, sky, horizon))
                    canvas.DrawRect(-2, FloorEnds, 4, Top, air);
                using (var glow = Brush.Soft(light.WithAlpha(0.6f), 0.2f))
                    canvas.DrawCircle(1.35f, 3.5f, 0.42f, glow);
                Dot(canvas, 1.35f, 3.5f, 0.3f, 0.3f, light);
                foreach (var (x, y) in ((float, float)[])[(-1.3f, 3.6f), (0.2f, 3.85f), (-1.75f, 2.6f)])
                    for (var puff = -1; puff <= 1; puff++)
                        Dot(
                            canvas,
                            x + puff * 0.2f,
                            y + (puff == 0 ? 0.07f : 0),
                            0.2f,
                            0.13f,
                            horizon.Towards(Color.White, 0.5f).WithAlpha(0.8f)
                        );
                Dot(canvas, -1.2f, 0.3f, 1.7f, 1.1f, grass.Towards(horizon, 0.45f));
                Dot(canvas, 1.4f, 0.3f, 1.5f, 0.85f, grass.Towards(horizon, 0.3f));
                var fence = horizon.Towards(Color.White, 0.6f);
                Box(canvas, -2, 0.62f, 4, 0.08f, fence);
                for (var x = -1.9f; x < 2; x += 0.34f)
                {
                    Box(canvas, x - 0.07f, FloorEnds, 0.14f, 0.5f, fence);
                    Dot(canvas, x, FloorEnds + 0.5f, 0.07f, 0.08f, fence);
                }
                Box(canvas, -2, Bottom, 4, FloorEnds - Bottom, grass);
                using var blade = Brush.Line(grass.Towards(Tone.Night, 0.25f), 0.025f);
                for (var i = 0; i < 34; i++)
                {
                    float x = i * 17 % 40 * 0.1f - 2,
                        y = FloorEnds - 0.15f - i * 0.1f;
                    canvas.DrawLine(x, y, x - 0.04f, y + 0.09f, blade);
                    canvas.DrawLine(x, y, x + 0.05f, y + 0.08f, blade);
                }
            }
        );

    static void PaintKitchen(SKCanvas canvas)
    {
        Tiles(canvas, 1.7f, "FFF6E0", "E9C98E");
        Box(canvas, -2, 1.7f, 4, 0.07f, "6DBBA8");
        Box(canvas, -1.85f, 3.2f, 3.7f, 0.09f, "B8713E");
        Color[] jars = ["E9826A", "6DBBA8", "F7C34F", "A78BC8"];
        for (var i = 0; i < 8; i++)
        {
            var x = -1.6f + i * 0.45f;
            Box(canvas, x - 0.13f, 3.29f, 0.26f, 0.3f + i % 3 * 0.07f, jars[i % 4].Towards("F8DFA6", 0.35f));
            Box(canvas, x - 0.15f, 3.59f + i % 3 * 0.07f, 0.3f, 0.06f, "C98F5E");
        }
    }

    static void PaintBathroom(SKCanvas canvas)
    {
        Tiles(canvas, 3, "E4F6F6", "A4D3DA");
        Box(canvas, -2, 3, 4, 0.1f, "5FA8C0");
        Dot(canvas, -1.2f, 3.55f, 0.4f, 0.4f, "FFFFFF");
        Dot(canvas, -1.2f, 3.55f, 0.32f, 0.32f, "8FD4F2");
        Box(canvas, -1.53f, 3.53f, 0.66f, 0.04f, "FFFFFF");
        Box(canvas, -1.22f, 3.22f, 0.04f, 0.66f, "FFFFFF");
    }

    static void PaintParlour(SKCanvas canvas)
    {
        for (var x = -2f; x < 2; x += 0.5f)
            Box(canvas, x, FloorEnds, 0.25f, Top, "F3C8BE");
        Box(canvas, -1.85f, 2.2f, 1, 1.55f, "FFF8EC");
        Box(canvas, -1.77f, 2.28f, 0.84f, 1.39f, "A9DFF2");
        Box(canvas, -1.38f, 2.28f, 0.06f, 1.39f, "FFF8EC");
        Box(canvas, -1.95f, 2.1f, 0.26f, 1.75f, "C9606A");
        Box(canvas, -1.01f, 2.1f, 0.26f, 1.75f, "C9606A");
        Dot(canvas, 1.3f, 3.3f, 0.34f, 0.42f, "B8713E");
        Dot(canvas, 1.3f, 3.3f, 0.27f, 0.35f, "F8E6C4");
        Dot(canvas, 1.3f, 3.2f, 0.13f, 0.17f, "8E7BB0");
        Dot(canvas, 1.3f, 3.42f, 0.1f, 0.1f, "8E7BB0");
    }

    static void PaintSchool(SKCanvas canvas)
    {
        Box(canvas, -2, FloorEnds, 4, 1.1f, "A9BE86");
        Box(canvas, -2, 1.5f, 4, 0.07f, "8A6A44");
        for (var x = -1.8f; x < 2; x += 0.75f)
            Box(canvas, x, 0.75f, 0.6f, 0.6f, "B7CB95");
    }

    static void PaintGallery(SKCanvas canvas)
    {
        using (var spot = new SKPath())
        {
            spot.AddPoly([new(-0.3f, Top), new(0.3f, Top), new(1.6f, FloorEnds), new(-1.6f, FloorEnds)]);
            using var beam = Brush.Soft(((Color)"FFF6D0").WithAlpha(0.5f), 0.08f);
            canvas.DrawPath(spot, beam);
        }
        foreach (var side in (float[])[-1, 1])
            for (var fold = 0; fold < 3; fold++)
            {
                var color = (Color)(fold % 2 == 0 ? "B8404E" : "D25A62");
                Box(canvas, side * (1.9f - fold * 0.17f) - 0.1f, FloorEnds, 0.2f, Top, color);
            }
    }

    static void Tiles(SKCanvas canvas, float top, Color tile, Color joint)
    {
        Box(canvas, -2, FloorEnds, 4, top - FloorEnds, tile);
        using var line = Brush.Line(joint, 0.015f);
        for (var y = top; y > FloorEnds; y -= 0.33f)
            canvas.DrawLine(-2, y, 2, y, line);
        for (var x = -1.98f; x < 2; x += 0.33f)
            canvas.DrawLine(x, top, x, FloorEnds, line);
    }

    static void Box(SKCanvas canvas, float left, float bottom, float width, float height, Color color)
    {
        using var paint = Brush.Fill(color);
        canvas.DrawRect(left, bottom, width, height, paint);
    }

    static void Dot(SKCanvas canvas, float x, float y, float across, float up, Color color)
    {
        using var paint = Brush.Fill(color);
        canvas.DrawOval(x, y, across, up, paint);
    }
}
