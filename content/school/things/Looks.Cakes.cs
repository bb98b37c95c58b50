using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>Cakes, and the mess they leave on a head. For a mess, the origin is the tip of the nose.</summary>
static partial class Looks
{
    /// <summary>The remains of a cake on a head: cream all over the hair, a slice on top, and a dollop on each cheek.</summary>
    public static readonly Mesh Creamed = Of(
        "Creamed",
        m =>
        {
            // The icing is pink and white, because an all-white cap would look like a wig.
            m.Use(Icing, Pink);
            m.Moulded(
                Cap([(-150, 0.1), (-108, 0.14), (-64, 0.02), (-30, -0.02), (8, 0), (44, -0.015), (70, 0.03), (112, 0.12), (165, 0.15)]),
                0.017
            );
            foreach (var yaw in (int[])[-68, -34, 0, 34, 68])
                using (m.At(0, 0.15, HeadMiddle, yaw))
                using (m.Tipped(0, 0.01, 0.145, pitch: 48))
                    Rosette(m, default, 1);

            m.Use(Icing, Whipped);
            var dollops = new Clay(0.02);
            foreach (var (side, size) in (ReadOnlySpan<(int, double)>)[(-1, 1), (1, 0.75)])
                dollops
                    .Ball(V(side * 0.098, -0.08, -0.06), V(0.036, 0.03, 0.03) * (float)size)
                    .Cone(V(side * 0.1, -0.075, -0.045), V(side * 0.115, -0.05, 0), 0.018 * size, 0.004);
            m.Moulded(dollops, 0.009);

            using (m.Tipped(-0.07, 0.235, HeadMiddle + 0.06, pitch: 16, yaw: 20, roll: 14))
                Slice(m);
            for (var i = 0; i < 16; i++)
                using (m.Tipped(0, 0.13, HeadMiddle, pitch: -20 - i % 3 * 13, yaw: i * 23 - 170, roll: i * 50))
                {
                    m.Use(Gloss, Palette.Toys[i % 5]);
                    m.Bar((-0.011, 0, 0.168), (0.011, 0, 0.168), 0.006, 5);
                }
        }
    );

    static readonly Color Whipped = "FFF4FA",
        CakeBrown = "A8683C";

    /// <summary>A dollop of cream for the tip of a nose.</summary>
    public static readonly Mesh Dollop = Of(
        "Dollop",
        m =>
        {
            using (m.Tipped(0, 0, 0, pitch: 75))
                Rosette(m, default, 1);
        }
    );

    /// <summary>A dollop of cream, piped upwards through a star-shaped nozzle.</summary>
    static void Rosette(MeshBuilder m, Vector3 at, double size)
    {
        m.Use(Icing, Whipped);
        (double Radius, double Height)[] profile = [(0.036, -0.01), (0.044, 0.012), (0.034, 0.036), (0.016, 0.056), (0, 0.072)];
        m.Lathe(
            at.X,
            at.Y,
            at.Z,
            [.. profile.Select(point => (point.Radius * size, point.Height * size))],
            24,
            angle => 1 + 0.14 * Math.Cos(angle * 6),
            exact: true
        );
    }

    static void Slice(MeshBuilder m)
    {
        m.Use(Matt, CakeBrown);
        m.Box(0, 0, 0, 0.12, 0.036, 0.09, 0.008);
        m.Box(0, 0.046, 0, 0.12, 0.036, 0.09, 0.008);
        m.Use(Icing, Whipped);
        m.Box(0, 0.032, 0, 0.124, 0.018, 0.094, 0.008);
        m.Use(Icing, Pink);
        m.Box(0, 0.078, 0, 0.126, 0.02, 0.096, 0.009);
    }

    /// <summary>The very moment of the hit: the plate is still on the face, and the cake flies in all directions.</summary>
    public static readonly Mesh CakeInTheFace = Of(
        "Cake in the face",
        m =>
        {
            var cream = new Clay(0.05).Ball(V(0, 0, 0.03), V(0.2, 0.2, 0.05));
            foreach (
                var (angle, reach, thick) in (ReadOnlySpan<(int, double, double)>)
                    [
                        (8, 0.33, 0.045),
                        (52, 0.27, 0.06),
                        (95, 0.38, 0.04),
                        (150, 0.28, 0.055),
                        (196, 0.34, 0.05),
                        (250, 0.3, 0.06),
                        (305, 0.37, 0.045),
                    ]
            )
            {
                var (sin, cos) = Math.SinCos(angle * Math.PI / 180);
                cream
                    .Cone(V(sin * 0.14, cos * 0.14, 0.03), V(sin * reach, cos * reach, 0.08), thick * 1.5, thick * 0.5)
                    .Ball(V(sin * reach, cos * reach, 0.08), thick * 0.75);
            }
            m.Use(Icing, Whipped);
            m.Moulded(cream, 0.014);
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = Math.SinCos(i * Math.Tau / 9);
                m.Use(i % 2 == 0 ? Matt : Icing, i % 2 == 0 ? CakeBrown : Pink);
                m.Puff(sin * 0.185, cos * 0.185, 0.06, 0.07, 0.06, 0.05, 3, 3);
            }
            using (m.Tipped(0, 0, 0.11, pitch: 90))
                Turned(m, "E8F2FF", (0.2, 0), (0.2, 0.012), (0.12, 0.022), (0.115, 0.034), (0.1, 0.034), (0.095, 0.024), (0, 0.024));
        }
    );

    /// <summary>A wedding cake for the biggest throw of all.</summary>
    public static readonly Mesh TieredCake = Of(
        "Tiered cake",
        m =>
        {
            Tier(m, 0, 0.32, 0.2);
            Tier(m, 0.2, 0.23, 0.18);
            Tier(m, 0.38, 0.14, 0.16);
            Candle(m, 0.54);
        }
    );

    /// <summary>The wedding cake with her in it, as its middle tier.</summary>
    public static readonly Mesh InACake = Of(
        "In a cake",
        m =>
        {
            using var _ = m.At(0, 0, HeadMiddle);
            Tier(m, -0.46, 0.33, 0.22);
            Tier(m, 0.14, 0.21, 0.17);
            Tier(m, 0.31, 0.145, 0.15);
            Candle(m, 0.46);
        }
    );

    static void Tier(MeshBuilder m, double y, double radius, double height)
    {
        m.Use(Icing, Whipped);
        m.Lathe(0, y, 0, [(0, 0), (radius, 0), (radius, height - 0.02), (radius - 0.02, height), (0, height)], 36, exact: true);
        m.Use(Icing, Pink);
        m.Lathe(
            0,
            y + height,
            0,
            [(radius + 0.012, -0.055), (radius + 0.016, -0.03), (radius + 0.004, 0.004), (radius - 0.03, 0.012), (0, 0.012)],
            44,
            angle => 1 + 0.02 * Math.Sin(angle * 11),
            exact: true
        );
        var count = (int)(radius * 38);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / count);
            Rosette(m, V(sin * (radius - 0.02), y + height + 0.012, cos * (radius - 0.02)), 0.8);
            Rosette(m, V(sin * (radius + 0.015), y, cos * (radius + 0.015)), 0.9);
        }
    }

    static void Candle(MeshBuilder m, double y)
    {
        m.Use(Gloss, SkyBlue);
        m.Bar((0, y, 0), (0, y + 0.16, 0), 0.02, 9);
    }

    /// <summary>The flame of the candle on the wedding cake. The origin is the wick.</summary>
    public static readonly Mesh CandleFlame = Of(
        "Candle flame",
        m =>
        {
            m.Use(Glow, "FF9A1E");
            m.Lathe(0, 0, 0, [(0, 0), (0.028, 0.03), (0.02, 0.07), (0, 0.13)], 12);
        }
    );
}
