using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The quiet road before the gate, and the hills around.</summary>
static class Street
{
    public static void Build(Site street)
    {
        street.Build("Road", static m =>
        {
            m.Use(Flags);
            m.Floor(-60, 38, 74, 40.2, 0.02);
            m.Use(Matt, Sandstone);
            m.Box(7, -0.1, 40.28, 134, 0.14, 0.16, 0.02, Faces.Bottom | Faces.Ends);
            m.Use(Matt, "8B8794");
            m.Floor(-60, 40.3, 74, 46.5, -0.04);
            m.Use(Matt, Ivory);
            for (var x = -58; x < 72; x += 4) m.Floor(x, 43.3, x + 1.8, 43.45, -0.035);
            m.Use(Grass, Lawn);
            m.Floor(-60, 46.5, 74, 80, 0.02);
        });
        street.Build("Meadows", static m =>
        {
            m.Use(Grass, Lawn * 0.96f);
            m.Floor(-60, -52, -10, 38, -0.02);
            m.Floor(24, -52, 74, 38, -0.02);
            m.Floor(-10, -52, 24, -12, -0.02);
        });
        street.Build("Hills", static m =>
        {
            m.Use(Matt, "7FA66A");
            // A ring of soft hills that hides the edge of the world.
            for (var ring = 0; ring < 2; ring++)
            {
                var color = ring == 0 ? (Color)"7FA65E" : "86A98C";
                double radius = ring == 0 ? 62 : 120, high = ring == 0 ? 7 : 22;
                m.Color = color;
                m.Sheet(48, 4, (u, v) =>
                {
                    var (s, c) = Math.SinCos(u * Math.Tau);
                    var crest = high * (0.55 + 0.25 * Math.Sin(u * Math.Tau * 3 + ring) + 0.20 * Math.Sin(u * Math.Tau * 7 + ring * 2));
                    return new((float)(7 + c * (radius + v * radius * 0.5)), (float)(-0.1 + crest * Math.Sin(v * Math.PI / 2)), (float)(13 + s * (radius + v * radius * 0.5)));
                }, closed: true);
            }
        });
        foreach (var (x, z, height) in (ReadOnlySpan<(double, double, double)>)[(-16, 50, 5.5), (3, 52, 6), (19, 50.5, 5), (33, 49, 6), (-24, 30, 6.5), (34, 24, 6)])
            street.Put(Greenery.Tree($"Tree {height}", height, height * 0.7), x, z);
        street.Put(Greenery.Hedge("Far hedge", 60, 1.2, leaves: 4), 7, 47.4);
    }
}
