/*
 * Builds bulky and hanging props from simple shapes: a crate of balls, a school desk, stacked
 * trunks, filled sacks, strings of food and a cobweb. Each piece is a name plus a lambda that
 * draws into m around the piece's own origin. Blocks opened with m.At or m.Tipped move that origin
 * until they are disposed, and shapes after them use the piece's coordinates again. Cobweb uses a
 * texture made here: Threads paints it on a canvas and Cobweb stretches it over one quad.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What she can't use and won't give away.</summary>
static class Lumber
{
    /// <summary>Every ball that ever came over her fence.</summary>
    public static readonly Piece Balls = new(
        "Confiscated balls",
        m =>
        {
            m.Use(RawWood, Pine);
            foreach (var side in BothSides)
            {
                foreach (var y in (ReadOnlySpan<double>)[0.06, 0.32, 0.58])
                {
                    m.Box(0, y, side * 0.4, 1.1, 0.08, 0.025, 0.004);
                    m.Box(side * 0.54, y, 0, 0.025, 0.08, 0.8, 0.004);
                }
                foreach (var z in (ReadOnlySpan<double>)[-0.4, 0.4])
                    m.Box(side * 0.54, 0, z, 0.06, 0.72, 0.06, 0.006);
            }
            for (var i = 0; i < 29; i++)
            {
                m.Use(Gloss, Palette.Toys[i * 3 % Palette.Toys.Length]);
                // Twelve balls fill a layer in rows of four, so 29 make two full layers and five
                // on top. Ball 28 gives layer 2, place 4.
                var (layer, place) = Math.DivRem(i, 12);
                var shrink = 1 - layer * 0.17;
                // Upper layers shrink towards the middle. Both place / 4 and layer / 2 are integer
                // divisions, so the z shift of 0.12 applies to layer 2 alone and brings its
                // unfinished rows nearer the centre. Ball 28 lands at x = -1.5 * 0.27 * 0.66 =
                // -0.27, y = 0.71, z = 0.12.
                m.Ball(
                    (place % 4 - 1.5) * 0.27 * shrink,
                    0.17 + layer * 0.27,
                    (place / 4 - 1) * 0.25 * shrink + layer / 2 * 0.12,
                    m.Between(0.26, 0.33)
                );
            }
        }
    )
    {
        Solids = [new(1.14, 0.8, 0.86)],
    };

    public static readonly Piece SchoolDesk = new(
        "SchoolDesk",
        m =>
        {
            m.Use(Satin, Bottle);
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            {
                m.Box(x, 0, 0, 0.04, 0.04, 0.8, 0.006);
                m.Box(x, 0, 0.24, 0.04, 0.62, 0.05, 0.006);
                m.Box(x, 0, -0.34, 0.04, 0.72, 0.05, 0.006);
            }
            m.Use(Wood, Oak);
            using (m.Tipped(0, 0.58, 0.22, pitch: -9))
                m.Box(0, 0, 0, 0.84, 0.11, 0.42, 0.012);
            m.Box(0, 0.36, -0.22, 0.8, 0.035, 0.26, 0.008);
            m.Box(0, 0.56, -0.35, 0.8, 0.14, 0.025, 0.008);
            // The dunce's cap, for anybody who giggled.
            m.Use(Matt, Ivory);
            // The tilt has ended here, so the cap is placed in the desk's own coordinates: 0.58 +
            // 0.11 = 0.69 is about the board's top at its pivot. The ball goes on the tip, at 0.69
            // + 0.42 = 1.11.
            m.Lathe(0.15, 0.69, 0.22, [(0.11, 0), (0, 0.42)], 12, exact: true);
            m.Use(Matt, Tomato);
            m.Ball(0.15, 1.11, 0.22, 0.06, 2);
        }
    )
    {
        Solids = [new(0.84, 0.72, 0.84)],
        Top = (-0.2, 0.7, 0.22),
    };

    public static readonly Piece Trunks = new(
        "Trunks",
        m =>
        {
            // Running height of the stack: the trunks start at 0, 0.48 and 0.78, and the total of
            // 0.98 is the height given in Solids.
            var y = 0.0;
            foreach (
                var (width, height, yaw, color) in (ReadOnlySpan<(double, double, double, Color)>)
                    [(0.92, 0.48, 0, Wine), (0.76, 0.30, 9, Teal), (0.56, 0.2, -12, Mustard)]
            )
            {
                using (m.At(0, y, 0, yaw))
                {
                    m.Use(Satin, color);
                    m.Box(0, 0, 0, width, height, width * 0.6, 0.03);
                    m.Use(Satin, DarkWalnut);
                    foreach (var x in (ReadOnlySpan<double>)[-0.3, 0.3])
                        m.Box(x * width, 0, 0, 0.05, height + 0.006, width * 0.6 + 0.012, 0.02);
                    m.Use(Metal, Brass);
                    m.Box(0, height * 0.55, 0, 0.08, 0.07, width * 0.6 + 0.024, 0.005);
                }
                y += height;
            }
        }
    )
    {
        Solids = [new(0.92, 0.98, 0.56)],
        Top = (0, 0.99, 0),
    };

    public static readonly Piece Sacks = new(
        "Sacks",
        m =>
        {
            foreach (var (x, z, size) in (ReadOnlySpan<(double, double, double)>)[(-0.2, 0, 1), (0.24, 0.04, 0.8)])
            {
                m.Use(Fabric, "C9A877");
                using (m.At(x, 0, z, scale: size))
                    m.Lathe(
                        0,
                        0,
                        0,
                        Curve.Soft(2, (0.18, 0), (0.26, 0.14), (0.24, 0.45), (0.17, 0.6), (0.23, 0.68)),
                        12,
                        static a => 1 + 0.05 * Math.Sin(a * 5)
                    );
                m.Use(Satin, Lime);
                // These balls lie outside the scaled block, so their heights and diameters are
                // multiplied by size here. The first three are spread by 2.1 radians, about a
                // third of a turn; the fourth is raised to 0.76 and loses its z offset.
                for (var i = 0; i < 4; i++)
                    m.Ball(
                        x + Math.Cos(i * 2.1) * 0.09 * size,
                        size * (i == 3 ? 0.76 : 0.66),
                        z + Math.Sin(i * 2.1) * (i == 3 ? 0 : 0.09),
                        0.2 * size
                    );
            }
        }
    )
    {
        Solids = [new(0.9, 0.7, 0.5)],
    };

    /// <summary>A string of onions or sausages; it hangs from its upper end.</summary>
    public static Piece Hung(string name, Color color, double stretch) =>
        new(
            name,
            m =>
            {
                m.Use(Matt, Bark);
                m.Bar((0, 0, 0), (0, -0.6, 0), 0.006, 4);
                m.Use(Satin, color);
                // A larger stretch makes longer, thinner and fewer links: 1 gives 11 of them, 2
                // gives three, at 0.16, 0.34 and 0.52. The stretch must be above zero, because the
                // step is 0.045 * stretch * stretch and a step of zero never reaches 0.62.
                for (var y = 0.16; y < 0.62; y += 0.045 * stretch * stretch)
                    m.Puff(
                        Math.Cos(y * 50) * 0.04 / stretch,
                        -y,
                        Math.Sin(y * 50) * 0.04 / stretch,
                        0.11 / Math.Sqrt(stretch),
                        0.1 * stretch,
                        0.11 / Math.Sqrt(stretch),
                        2.2,
                        2
                    );
            }
        );

    static readonly Material Threads = new("Cobweb")
    {
        Kind = SurfaceKind.Clear,
        TwoSided = true,
        Picture = new(
            "cobweb",
            256,
            256,
            static canvas =>
            {
                using var thread = Brush.Line(Color.White.WithAlpha(0.85f), 2.6f);
                const int Rays = 6;
                for (var ray = 0; ray <= Rays; ray++)
                {
                    canvas.DrawLine(default, On(ray, 254), thread);
                    // Seven rays bound six sectors, so the cross threads stop before the last ray.
                    // Each is drawn as two halves that meet midway at 92 percent of the reach,
                    // which makes it sag: from 50 in to 46 and out again.
                    for (var reach = 50; reach < 250 && ray < Rays; reach += 38)
                    {
                        canvas.DrawLine(On(ray, reach), On(ray + 0.5f, reach * 0.92f), thread);
                        canvas.DrawLine(On(ray + 0.5f, reach * 0.92f), On(ray + 1, reach), thread);
                    }
                }

                static SkiaSharp.SKPoint On(float ray, float reach) =>
                    new(MathF.Cos(ray / Rays * MathF.PI / 2) * reach + 2, MathF.Sin(ray / Rays * MathF.PI / 2) * reach + 2);
            }
        ),
    };

    /// <summary>A cobweb for a corner. It spreads to the right and down from its origin.</summary>
    public static readonly Piece Cobweb = new(
        "Cobweb",
        m =>
        {
            m.Use(Threads, "E8E4F0");
            // The picture's top left corner, (0, 0), goes to the origin, and v is negated because
            // picture rows run down while y runs up. ToArray runs the lazy query once, in order,
            // so that the corners can be indexed.
            var corners = new[] { (0f, 0f), (1f, 0f), (1f, 1f), (0f, 1f) }
                .Select(c => m.Point(new(c.Item1 * 0.95f, -c.Item2 * 0.95f, 0), Vector3.UnitZ, new(c.Item1, c.Item2)))
                .ToArray();
            m.Quad(corners[0], corners[1], corners[2], corners[3]);
        }
    )
    {
        IsLoose = true,
    };
}
