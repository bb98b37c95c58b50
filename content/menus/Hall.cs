/*
 * Paints the hall in code, around an origin at the picture's centre with y growing downwards.
 * `Draw` lays wallpaper, floorboards and panels over one another and shades the whole; `Blur` runs
 * the same painting at a quarter of its size through a blur and a tint, for the two ready-made
 * pictures. `Rail` and `Floor` are the borders that the layers share, so moving one moves them
 * all.
 */
using SkiaSharp;

namespace Content.Menus;

/// <summary>The painting of Dame Vorla's hall that is behind all menus: teal wallpaper, cream panels and floorboards.</summary>
static class Hall
{
    /// <summary>
    /// The picture is large enough for the widest and the tallest window.
    /// An ordinary window shows only the central 1920 x 1080 pixels.
    /// </summary>
    public const int Width = 2560,
        Height = 1440;

    /// <summary>How far below the picture's centre the wallpaper ends and the floor begins.</summary>
    public const float Rail = -14,
        Floor = 256;

    /// <summary>The hall out of focus, to go behind pages.</summary>
    public static readonly Picture Blurred = Blur("blurred hall", Color.White),
        AtNight = Blur("hall at night", "7A5FA8");

    static Picture Blur(string name, Color light) =>
        CutOut.Composed(
            name,
            480,
            270,
            canvas =>
            {
                // The blur belongs to the layer and takes effect at `Restore`, once the whole hall
                // is drawn. The tint comes after that and multiplies, so white changes nothing.
                using var blur = new SKPaint();
                blur.Filter(SKImageFilter.CreateBlur(2.2f, 2.2f));
                canvas.SaveLayer(blur);
                // 480 x 270 is a quarter of 1920 x 1080. The origin is at 160 instead of the
                // middle, 135, so the hall sits 100 of its own pixels lower. The view then runs
                // from -640 to 440, still inside the painting.
                canvas.Translate(240, 160);
                canvas.Scale(0.25f);
                Draw(canvas);
                canvas.Restore();
                canvas.DrawColor(light.ToSkia(), SKBlendMode.Modulate);
            }
        );

    /// <summary>Draws the hall with its centre at the canvas's origin.</summary>
    public static void Draw(SKCanvas canvas)
    {
        // The order counts: the panels end with a shadow that falls on the boards, so the boards
        // must be there already.
        Wallpaper(canvas);
        Boards(canvas);
        Panels(canvas);

        // Light falls on the centre; the corners are in plum shade.
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply };
        shade.Shade(
            SKShader.CreateRadialGradient(
                new(120, -40),
                1500,
                [SKColors.White, new(0xF6, 0xEE, 0xF0), new(0x9A, 0x74, 0x98)],
                [0, 0.42f, 1],
                SKShaderTileMode.Clamp
            )
        );
        canvas.DrawPaint(shade);
    }

    static void Wallpaper(SKCanvas canvas)
    {
        const int Stripe = 76;
        Band(canvas, -Height / 2f, Rail, "35B0A0", "45C2AA");
        using SKPaint darker = Brush.Fill("1B8F8C2E"),
            seam = Brush.Line("D9F0C4A0", 2.2f),
            leaf = Brush.Fill("16807E80"),
            bud = Brush.Fill("F5E7A8D0");
        // Integer division drops the fraction, so -1280 / 76 gives -16, and a stripe there would
        // start at -1216. The extra -1 starts at -1292, beyond the left edge.
        for (var column = -Width / 2 / Stripe - 1; column * Stripe < Width / 2; column++)
        {
            var left = column * Stripe;
            if (column % 2 == 0)
                canvas.DrawRect(left, -Height / 2f, Stripe, Height / 2f + Rail, darker);
            canvas.DrawLine(left, -Height / 2f, left, Rail, seam);
            // Odd columns start 52 higher, half of the 104 between sprigs. In C#, -3 % 2 is -1, so
            // without `Abs` the columns on the left would shift down, past the rail.
            for (var y = Rail - 50 - Math.Abs(column % 2) * 52; y > -Height / 2f; y -= 104)
            {
                canvas.DrawOval(left + Stripe / 2f, y, 3, 13, leaf);
                canvas.DrawOval(left + Stripe / 2f, y, 10, 3, leaf);
                canvas.DrawCircle(left + Stripe / 2f, y, 3, bud);
            }
        }
        Band(canvas, Rail - 46, Rail, "0F5A5F00", "0F5A5F40");
    }

    static void Panels(SKCanvas canvas)
    {
        const float Pitch = 200,
            Skirting = 52;
        Band(canvas, Rail, Floor, "FFE9BC", "F7D6A4");
        for (var x = -Width / 2f - 40; x < Width / 2f; x += Pitch)
        {
            // Each panel is built from the back: a soft shadow set off to the lower right, the
            // raised face, the groove and the inner field.
            canvas.Pillow(Brush.Soft("B9784E70", 4), x + 3, Rail + 55, 158, 140, 8, 0);
            canvas.Pillow(Brush.Fill("FFF3D2"), x - 2, Rail + 48, 160, 142, 8, 0);
            canvas.Pillow(Brush.Fill("E3B686"), x + 9, Rail + 59, 138, 120, 4, 0);
            canvas.Pillow(Brush.Fall(Rail + 60, Rail + 180, "F8DAA8", "FDE5B6"), x + 13, Rail + 64, 134, 115, 3, 0);
        }
        Band(canvas, Rail + 14, Rail + 40, "A8684880", "A8684800");
        Band(canvas, Rail - 6, Rail + 16, "FFF9E2", "F1CE9C");
        Band(canvas, Floor - Skirting - 5, Floor - Skirting, "A8684800", "A8684860");
        Band(canvas, Floor - Skirting, Floor, "FFF3D0", "EBC492");
        Band(canvas, Floor, Floor + 34, "6A2E2A70", "6A2E2A00");
    }

    /// <summary>The floorboards, which run towards a vanishing point at eye level.</summary>
    static void Boards(SKCanvas canvas)
    {
        const float Board = 74,
            Eye = -330;
        // The fixed seed gives the same boards at each drawing, so the sharp and the blurred halls
        // match.
        var chance = new Random(7);
        using var gap = Brush.Line("8A42286A", 2.4f);
        // The first plank of a row has a length of its own range, 30 to 189, so the joints of
        // neighbouring rows don't line up. `top` moves on by the old length before a new one is
        // drawn.
        for (var left = -Width / 2f; left < Width / 2f; left += Board)
        for (float top = Floor, length = chance.Next(30, 190); top < Height / 2f; top += length, length = chance.Next(170, 300))
        {
            using var plank = new SKPath();
            plank.AddPoly([At(left, top), At(left + Board, top), At(left + Board, top + length), At(left, top + length)]);
            using var wood = Brush.Fill(((Color)"E08C48").Towards("F2A95E", chance.NextSingle()));
            canvas.DrawPath(plank, wood);
            canvas.DrawPath(plank, gap);
        }

        // Spreads x by the distance below eye level. At the wall the factor is 1, so the rows
        // start exactly `Board` apart; at the bottom, y = 720, it is 1050 / 586, and 74 becomes
        // about 133.
        static SKPoint At(float atWall, float y) => new(atWall * (y - Eye) / (Floor - Eye), y);
    }

    static void Band(SKCanvas canvas, float top, float bottom, Color above, Color below)
    {
        using var fill = Brush.Fall(top, bottom, above, below);
        canvas.DrawRect(-Width / 2f, top, Width, bottom - top, fill);
    }
}
