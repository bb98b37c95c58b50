/*
 * Supplies the looks of the pink-hair level: colours, dyes, two drawn pictures and a set of mesh
 * recipes. A recipe takes a MeshBuilder, picks a material with Use and then adds shapes, so a
 * shape depends on the Use before it. The film code in the same class hands recipes such as
 * Turban, Shock and Cracks to Prop, and lays the suds picture over the screen as foam. The
 * materials and pictures are static fields, built once and shared.
 */
using Content.People;
using Content.Pictures;

namespace Content.Levels;

/// What the level of the pink hair shows.
static partial class PinkHair
{
    static readonly Color pink = "FF5FB0",
        lather = "FFB0DC";

    /// <summary>
    /// Both dyes below read these rows, so her hair keeps its colour when she changes clothes. The
    /// main shade equals `pink`, which the loose curls use; change them together.
    /// </summary>
    static readonly string[] pinkRows = ["hair: ff5fb0 5, ff8fca 2", "bun: ff5fb0 7, ff8fca 4"];

    /// <summary>
    /// Static fields are set in the order they are written, so `pinkRows` has to stand above this
    /// or it would still be null here.
    /// </summary>
    static readonly Material pinkHair = Vorla.Dyes.With("Pink hair", pinkRows).Cloth,
        pinkInTheShower = Vorla.BathingDress.With("Pink hair in the shower", pinkRows).Cloth,
        floss = new("Pink curls") { Roughness = 0.8f, Glow = 0.14f };

    static readonly Picture label =
            new(
                "Shampoo label",
                240,
                160,
                canvas =>
                {
                    canvas.Clear(Palette.Ivory.ToSkia());
                    new Sketch(canvas, 3)
                        .Write("SHAMPOO", 120, 108, 30, Palette.Plum)
                        .Oval(120, 54, 32, 32, "BFE6F7")
                        .Oval(166, 66, 18, 18, "BFE6F7")
                        .Oval(80, 40, 13, 13, "BFE6F7");
                }
            ),
        suds =
            new(
                "Pink suds",
                960,
                540,
                canvas =>
                {
                    canvas.Clear(((Color)"FF9CCF").ToSkia());
                    // The fixed seed gives the same bubbles at each drawing. Adding or reordering
                    // calls to `chance` rearranges them all.
                    var chance = new Random(5);
                    using SkiaSharp.SKPaint skin = Brush.Fill("FFC2E2"),
                        rim = Brush.Line(Color.White, 3),
                        light = Brush.Fill(Color.White);
                    for (var i = 0; i < 260; i++)
                    {
                        float x = chance.Next(960),
                            y = chance.Next(540),
                            radius = chance.Next(12, 58);
                        canvas.DrawCircle(x, y, radius, skin);
                        canvas.DrawCircle(x, y, radius, rim);
                        // The glint sits up and to the left, inside the rim: a radius of 50 puts
                        // it 20 pixels each way, with a radius of 8.
                        canvas.DrawCircle(x - radius * 0.4f, y - radius * 0.4f, radius * 0.16f, light);
                    }
                }
            );

    static void Bottle(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8F6F4");
        m.Puff(0, 0.15, 0.02, 0.21, 0.3, 0.12, 4);
        m.Use(Surfaces.Gloss, Palette.Teal);
        m.Lathe(0, 0.29, 0.02, [(0.04, 0), (0.04, 0.06), (0, 0.062)]);
        m.Use(new Material("Shampoo label") { Picture = label });
        // 0.17 by 0.113 keeps the 240 by 160 shape of the picture, so the lettering isn't
        // stretched.
        m.Picture(0, 0.15, 0.086, 0.17, 0.113, new(0, 0, 1, 1));
    }

    static void Filling(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, pink);
        // Same centre as the bottle's body but slightly larger, so the pink covers the pale gloss
        // instead of flickering against it. Its front reaches 0.02 + 0.063 = 0.083, just behind
        // the label at 0.086.
        m.Puff(0, 0.15, 0.02, 0.218, 0.304, 0.126, 4);
    }

    static void Stream(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, pink);
        m.Bar((0, 0, 0.02), (0, -0.22, 0.02), 0.016);
    }

    /// <summary>Up to her chin.</summary>
    static void Curtain(MeshBuilder m)
    {
        m.Use(Surfaces.Drape, "8FDCE8");
        m.Sheet(
            96,
            2,
            static (u, v) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                // Sixteen folds move the cloth between 0.475 and 0.525 from the middle. The number
                // must be whole, or the edges at u = 0 and u = 1 wouldn't meet.
                var away = 0.5 + 0.025 * Math.Sin(u * Math.Tau * 16);
                return new((float)(sin * away), (float)(1.4 - v * 1.38), (float)(cos * away));
            },
            3,
            1.4,
            flipped: true
        );
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Tube(
            Curve.Closed(
                6,
                (0.5, 1.42, 0),
                (0.354, 1.42, 0.354),
                (0, 1.42, 0.5),
                (-0.354, 1.42, 0.354),
                (-0.5, 1.42, 0),
                (-0.354, 1.42, -0.354),
                (0, 1.42, -0.5),
                (0.354, 1.42, -0.354)
            ),
            0.014,
            closed: true
        );
        m.Use(Surfaces.Satin, "FFFDFB");
        for (var i = 0; i < 30; i++)
            m.Ball(
                Math.Sin(i * 2.4) * (0.08 + i * 0.011),
                1.38 + m.Between(-0.03, 0.04),
                Math.Cos(i * 2.4) * (0.08 + i * 0.011),
                m.Between(0.16, 0.24)
            );
    }

    static void Turban(MeshBuilder m)
    {
        // This tilt lasts until the method ends, so the five wraps lean back together, while the
        // inner one rolls a single wrap by -8 or 8 degrees.
        using var back = m.Tipped(0, 0.24, -0.03, pitch: -10);
        double[] widths = [0.36, 0.46, 0.52, 0.44, 0.28];
        foreach (var (i, width) in widths.Index())
        {
            m.Use(Surfaces.Fabric, i % 2 == 0 ? Color.White : Palette.SkyBlue);
            using (m.Tipped(0, 0.03 + i * 0.09, 0, roll: i % 2 * 16 - 8))
                m.Puff(0, 0, 0, width, 0.2, width * 0.9, 2.4, 4);
        }
    }

    static void Towel(MeshBuilder m)
    {
        // Five strips of 0.18 make one striped cloth. The shape depends on i + u, so the right
        // edge of one strip matches the left edge of the next. `foreach` gives each lambda its own
        // `i`.
        foreach (var i in Enumerable.Range(0, 5))
        {
            m.Use(Surfaces.Drape, i % 2 == 0 ? Color.White : Palette.SkyBlue);
            m.Sheet(
                6,
                4,
                (u, v) =>
                    new(
                        (float)(i + u - 2.5) * 0.18f,
                        (float)(0.25 - v * 0.5 + 0.06 * Math.Sin(i + u)),
                        (float)(0.07 * Math.Sin((i + u) * 2.2))
                    )
            );
        }
    }

    /// <summary>Her bun, sprung open: corkscrews to all sides.</summary>
    static void Shock(MeshBuilder m)
    {
        m.Use(floss, pink);
        m.Puff(0, 0.16, 0, 0.46, 0.44, 0.4, 2, 4);
        for (var i = 0; i < 64; i++)
        {
            m.Use(floss, i % 3 == 0 ? "FF8FCA" : pink);
            var length = m.Between(0.22, 0.34);
            // A corkscrew of three turns: 21 steps of 0.9 radians. It starts 0.15 out from the
            // pivot, inside the puff, so no root shows.
            var curl = Enumerable
                .Range(0, 22)
                .Select(k => new Vector3(MathF.Sin(k * 0.9f) * 0.026f, 0.15f + (float)length * k / 21, MathF.Cos(k * 0.9f) * 0.026f));
            // The square root spreads the curls evenly from the crown outwards: 0 degrees for the
            // first, 49 for number 16, about 97 for the last. Turning by 137.5 keeps them from
            // lining up in rows.
            using (m.Tipped(0, 0.16, -0.02, pitch: Math.Sqrt(i / 64.0) * 98, yaw: i * 137.5))
                m.Tube([.. curl], 0.024, 5, swell: along => 1.2 - along * 0.7);
        }
    }

    /// <summary>It grows from the top of her head, so that her face stays free at any size.</summary>
    static void CandyFloss(MeshBuilder m)
    {
        m.Use(floss, pink);
        m.Ball(0, 0.38, -0.04, 0.72, 4);
        var curl = Enumerable
            .Range(0, 14)
            .Select(k => new Vector3(
                MathF.Sin(k * 0.9f) * (0.06f - k * 0.003f),
                0.35f + k * 0.006f,
                MathF.Cos(k * 0.9f) * (0.06f - k * 0.003f)
            ))
            .ToArray();
        for (var i = 0; i < 150; i++)
        {
            m.Use(floss, i % 3 == 0 ? "FF8FCA" : pink);
            // Equal steps in height space the curls evenly over the ball: number 84 lies level,
            // and the last, at about 141 degrees, leaves the underside bare. Beyond i = 168, Acos
            // would return NaN.
            using (m.Tipped(0, 0.38, -0.04, pitch: Math.Acos(1 - i / 84.0) * 180 / Math.PI, yaw: i * 137.5))
                m.Tube(curl, 0.023, 5);
        }
    }

    static void Cracks(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, Color.White);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 11);
            var (nextSin, nextCos) = Math.SinCos((i + 1) * Math.Tau / 11);
            // Distance from the point of impact to the edge of the glass, 0.27 to the sides, 0.32
            // up and 0.44 down. The nearer edge wins. For i = 0 the sine is 0, the first quotient
            // is infinite and Min picks 0.32.
            var reach = Math.Min(0.27 / Math.Abs(sin), (cos > 0 ? 0.32 : 0.44) / Math.Abs(cos));
            m.Tube(
                Curve.Line((0, 0, 0), (sin * reach / 2 + m.Between(-0.03, 0.03), cos * reach / 2, 0), (sin * reach, cos * reach, 0)),
                0.006
            );
            m.Bar((sin * 0.1, cos * 0.13, 0), (nextSin * 0.12, nextCos * 0.14, 0), 0.005);
        }
    }

    static void Tutu(MeshBuilder m)
    {
        for (var i = 0; i < 3; i++)
        {
            m.Use(floss, i == 1 ? Color.White : "FFB3D9");
            // A copy for the lambda, since a `for` loop has one `i` for all its rounds. It shifts
            // the ruffles of each layer so that they don't coincide.
            var turn = i;
            m.Lathe(
                0,
                0.1 - i * 0.06,
                0,
                [(0.1, -0.05), (0.5 + i * 0.06, -0.02), (0.52 + i * 0.06, 0.01), (0.1, 0.05)],
                72,
                angle => 1 + 0.06 * Math.Sin(angle * 18 + turn),
                exact: true
            );
        }
    }

    static void Tiara(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // Seven spikes, 20 degrees apart, from 0.15 high in the middle to 0.075 at the ends.
        for (var i = -3; i <= 3; i++)
            using (m.At(0, 0.3, 0, yaw: i * 20))
                m.Lathe(0, 0, 0.14, [(0.028, 0), (0, 0.15 - Math.Abs(i) * 0.025)], 6);
    }
}
