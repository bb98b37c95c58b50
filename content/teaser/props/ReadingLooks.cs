/*
 * Draws a light bulb, its glow, a newspaper and a list as meshes. Each public method fills the
 * MeshBuilder it is given; Use chooses the material for the shapes that follow, so the order of
 * the calls matters. The printed pages and the glow take their pictures from the materials further
 * down, which draw them in code.
 */
using SkiaSharp;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Teaser;

/// <summary>Things for her to read, and a lamp to read by.</summary>
static class ReadingLooks
{
    /// <summary>
    /// Shares its shape with LitBulb, so one can replace the other without a shift. Only the
    /// colours and the thickness of the wire differ.
    /// </summary>
    public static void Bulb(MeshBuilder m) => Bulb(m, "EAF4FFA0", Steel, 0.004);

    /// <summary>The bulb lights up as soon as somebody who is electrically charged holds it.</summary>
    public static void LitBulb(MeshBuilder m) => Bulb(m, "FFC430B6", "FFFFFF", 0.0095);

    /// <summary>A light bulb: glass round a wire. It stands on the origin.</summary>
    static void Bulb(MeshBuilder m, Color glass, Color glow, double wire)
    {
        m.Use(Metal, "C48A34");
        m.Lathe(0, 0, 0, [(0, 0), (0.016, 0.001), (0.03, 0.014), (0.03, 0.064), (0.037, 0.072), (0, 0.073)], 24);
        // The rings lie at heights 0.022, 0.037 and 0.052, on the straight part of the cap, and
        // their radius of 0.031 lets them stand out from its wall of 0.03.
        for (var thread = 0; thread < 3; thread++)
            m.Tube(Curve.Ring(0, 0.022 + thread * 0.015, 0, 0.031, 24), 0.0065, 6, closed: true);
        m.Use(Satin, Steel);
        m.Lathe(0, 0.07, 0, [(0.015, 0), (0.009, 0.03), (0.011, 0.045), (0, 0.05)], 12);
        // The two supports end at x -0.036 and 0.036 and height 0.18, where Wire begins and ends.
        foreach (var side in BothSides)
            m.Tube(Curve.Through(3, (side * 0.006, 0.11, 0), (side * 0.03, 0.145, 0), (side * 0.036, 0.18, 0)), 0.0035, 5);
        m.Use(hot, glow);
        m.Tube(Line(50, Wire), wire, 6);
        m.Use(Glass, glass);
        m.Lathe(0, 0.068, 0, Curve.Soft(6, (0.034, 0), (0.038, 0.02), (0.068, 0.068), (0.088, 0.115), (0.07, 0.17), (0, 0.198)), 64);
        m.Use(Glow, Color.White);
        // The streak of light lies just inside the glass. It swells from 0.3 of its thickness at
        // the ends to 1.3 in the middle.
        m.Tube(Line(8, t => V(-0.074 + t * 0.022, 0.185 + t * 0.05, 0.032)), 0.006, 6, swell: t => 0.3 + Math.Sin(t * Math.PI));
    }

    /// <summary>
    /// A coil of about seven turns, since 44 is roughly seven times two pi, on a low arch. At t =
    /// 0.5 it is at x 0 and about 0.194 high.
    /// </summary>
    static Vector3 Wire(double t) =>
        V((t * 2 - 1) * 0.036, 0.18 + Math.Sin(t * Math.PI) * 0.014 + Math.Sin(t * 44) * 0.007, Math.Cos(t * 44) * 0.007);

    /// <summary>The glow that the bulb makes in the air.</summary>
    public static void Lamplight(MeshBuilder m)
    {
        // The glow is centred on the origin, but the bulb's glass is widest near 0.18, so the glow
        // has to be placed separately.
        m.Use(halo, "FFA01E");
        m.Picture(0, 0, 0.12, 0.6, 0.6, new(0, 0, 1, 1));
    }

    /// <summary>A newspaper held open in both hands. Its front faces the player, and its centre is at the origin.</summary>
    public static void Newspaper(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.At(0, 0, 0, yaw: side * 13))
            {
                m.Use(PropLooks.Paper, "E4D8BE");
                // The page reaches 0.003 past the middle, so no gap opens at the fold.
                m.Box(side * 0.127, -0.172, -0.006, 0.26, 0.338, 0.006, 0.001);
                m.Use(frontPage, Color.White);
                // Seen from the front, positive x is on the left, so that page gets the left half
                // of the print.
                m.Picture(side * 0.125, 0, 0, 0.25, 0.33, side > 0 ? new(0, 0, 0.5f, 1) : new(0.5f, 0, 1, 1));
            }
    }

    static readonly Material frontPage = Printed(
        "Front page",
        840,
        555,
        canvas =>
        {
            canvas.Clear(((Color)"FBF4E2").ToSkia());
            canvas.Write("DAILY FROWN", 58, "5A5560", 420, 48);
            canvas.Write("POWER BILLS", 118, Ink, 420, 162);
            canvas.Write("UP AGAIN!", 132, "D8281E", 420, 292);
            using var print = Brush.Line("A09AA2", 9);
            // Seven rows in four columns stand for small print. The remainder makes the line ends
            // ragged: 160 long at y 390, 152 at y 414.
            for (var y = 390; y < 540; y += 24)
            for (var x = 40; x < 800; x += 196)
                canvas.DrawLine(x, y, x + 170 - y * 7 % 40, y, print);
        }
    );

    /// <summary>Her list of those who have been naughty. It hangs from her hand by its upper rod.</summary>
    public static void NaughtyList(MeshBuilder m)
    {
        m.Use(list, Color.White);
        m.Picture(0, -0.215, 0.004, 0.3, 0.42, new(0, 0, 1, 1));
        m.Use(PropLooks.Paper, "F2E2BC");
        m.Box(0, -0.425, -0.002, 0.3, 0.42, 0.006, 0.001);
        foreach (var y in (ReadOnlySpan<double>)[0, -0.43])
        {
            // The knobs change the material, so the second rod has to choose paper again.
            m.Use(PropLooks.Paper, "F2E2BC");
            m.Bar((-0.15, y, 0), (0.15, y, 0), 0.018);
            m.Use(Satin, Tomato);
            foreach (var side in BothSides)
                m.Ball(side * 0.165, y, 0, 0.042, 4);
        }
    }

    static readonly Material list = Printed(
        "Naughty list",
        420,
        588,
        canvas =>
        {
            canvas.Clear(((Color)"FBF0D2").ToSkia());
            canvas.Write("NAUGHTY", 84, "D8281E", 210, 70);
            foreach (var (i, word) in ((string[])["1. YOU", "2. YOU", "3. YOU!"]).Index())
                canvas.Write(word, 104, Ink, 210, 205 + i * 138);
        }
    );

    /// <summary>
    /// The size in pixels should have the proportions of the surface, or the letters are stretched:
    /// 420 by 588 suits 0.3 by 0.42.
    /// </summary>
    static Material Printed(string name, int width, int height, Action<SKCanvas> print) =>
        new(name)
        {
            Roughness = 0.95f,
            Glow = 0.2f,
            Picture = new(name, width, height, print),
        };

    static readonly Material hot = new("Hot wire") { Kind = SurfaceKind.Flat };

    static readonly Material halo = new("Lamplight")
    {
        Kind = SurfaceKind.Light,
        TwoSided = true,
        Glow = 1,
        Picture = new(
            "Lamplight",
            64,
            64,
            static () =>
            {
                var pixels = new byte[64 * 64 * 4];
                for (var i = 0; i < 64 * 64; i++)
                {
                    // The distance is about 0 in the middle and 1.39 in the corners. Max is needed
                    // because squaring a negative number would light the corners up again. Halfway
                    // out, the alpha is about 11 of 45.
                    var away = new Vector2(i % 64 - 31.5f, i / 64 - 31.5f).Length() / 32;
                    pixels.AsSpan(i * 4, 3).Fill(255);
                    pixels[i * 4 + 3] = (byte)(45 * MathF.Pow(MathF.Max(0, 1 - away), 2));
                }
                return pixels;
            }
        ),
    };
}
