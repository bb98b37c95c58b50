using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The quiet road in front of the gate, and the hills all around.</summary>
static class Street
{
    /// <summary>
    /// A strip of ground along the street: one piece in front of her grounds, and three more on either side.
    /// The outer pieces are a hair lower, so that they don't flicker where they meet the middle one.
    /// </summary>
    static void Along(MeshBuilder m, double south, double north, double y)
    {
        const double West = -12,
            East = 26,
            Far = 14;
        m.Floor(West, south, East, north, y);
        for (var i = 0; i < 3; i++)
        {
            m.Floor(West - (i + 1) * Far, south, West - i * Far, north, y - 0.004);
            m.Floor(East + i * Far, south, East + (i + 1) * Far, north, y - 0.004);
        }
    }

    public static void Build(Site street)
    {
        street.Build(
            "Road",
            static m =>
            {
                m.Use(Flags);
                Along(m, 38, 40.2, 0.02);
                m.Use(Matt, Sandstone);
                m.Box(7, -0.1, 40.28, 108, 0.14, 0.16, 0.02, Faces.Bottom | Faces.Ends);
                m.Use(Matt, "8B8794");
                Along(m, 40.3, 46.5, -0.04);
                m.Use(Matt, Ivory);
                for (var x = -52; x < 66; x += 4)
                    m.Floor(x, 43.3, x + 1.8, 43.45, -0.035);
                m.Use(Grass, Lawn);
                Along(m, 46.5, 52, 0.02);
                m.Floor(-30, 52, 44, 62, 0.016);
            }
        );
        street.Build(
            "Meadows",
            static m =>
            {
                m.Use(Grass, Lawn * 0.96f);
                m.Floor(-60, -52, -10, 38, -0.02);
                m.Floor(24, -52, 74, 38, -0.02);
                m.Floor(-10, -52, 24, -12, -0.02);
            }
        );
        street.Build(
            "Hills",
            static m =>
            {
                m.Use(Matt, "7FA66A");
                // A ring of soft hills that hides the edge of the world.
                for (var ring = 0; ring < 2; ring++)
                {
                    var color = ring == 0 ? (Color)"7FA65E" : "86A98C";
                    double radius = ring == 0 ? 62 : 120,
                        high = ring == 0 ? 7 : 22;
                    m.Color = color;
                    m.Sheet(
                        48,
                        4,
                        (u, v) =>
                        {
                            var (s, c) = Math.SinCos(u * Math.Tau);
                            var crest =
                                high * (0.55 + 0.25 * Math.Sin(u * Math.Tau * 3 + ring) + 0.20 * Math.Sin(u * Math.Tau * 7 + ring * 2));
                            return new(
                                (float)(7 + c * (radius + v * radius * 0.5)),
                                (float)(-0.1 + crest * Math.Sin(v * Math.PI / 2)),
                                (float)(13 + s * (radius + v * radius * 0.5))
                            );
                        },
                        closed: true
                    );
                }
            }
        );
        foreach (
            var (x, z, height) in (ReadOnlySpan<(double, double, double)>)
                [(-16, 50, 5.5), (3, 52, 6), (19, 50.5, 5), (33, 49, 6), (-24, 30, 6.5), (34, 24, 6)]
        )
            Greenery.Tree(street, $"Tree {height}", height, height * 0.7, x, z);
        street.Put(Greenery.Hedge("Far hedge", 60, 1.2, leaves: 4), 7, 47.4);
    }
}
