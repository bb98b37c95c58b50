/*
 * Builds two potted plants, each a Piece made from a name and a callback that draws into the
 * MeshBuilder it is given. Pot makes the container and its earth for both, and the leaves then
 * start at the height of that earth. The builder keeps the surface and colour last set, so Use or
 * Color must come before the shapes they are meant for. The turn, size and colour of a leaf follow
 * from its index alone, without random numbers.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Green things in pots.</summary>
static class Plants
{
    /// <summary>A fern on a tall stand.</summary>
    public static readonly Piece Fern = new(
        "Fern",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Lathe(
                0,
                0,
                0,
                [
                    (0.14, 0),
                    (0.14, 0.02),
                    (0.035, 0.05),
                    (0.050, 0.20),
                    (0.028, 0.40),
                    (0.045, 0.58),
                    (0.15, 0.64),
                    (0.15, 0.665),
                    (0, 0.665),
                ],
                12
            );
            // The pot stands on the top of the stand at 0.665, and its earth lies at 0.665 + 0.19
            // * 0.92 = 0.84, where the fronds start. Change these heights together.
            Pot(m, 0.665, 0.12, 0.19, Bottle);
            Fronds(m, 0.84, 13, 0.46);
        }
    )
    {
        Solids = [new(0.3, 1.0, 0.3)],
    };

    /// <summary>A plant with stiff leaves that never needs watering.</summary>
    public static readonly Piece Aspidistra = new(
        "Plant",
        m =>
        {
            Pot(m, 0, 0.17, 0.28, Plum);
            m.Use(Surfaces.Leaf, "4F7C38");
            for (var i = 0; i < 14; i++)
            {
                // 2.399 radians is about 137.5 degrees, the golden angle, so successive leaves do
                // not line up. Lean has 4 steps and height has 3, so the same pair returns only
                // after 12 leaves.
                double turn = i * 2.399,
                    lean = 0.14 + i % 4 * 0.09,
                    height = 0.50 + i % 3 * 0.13;
                var (s, c) = Math.SinCos(turn);
                m.Color = Leaves[i % 4];
                m.Sheet(
                    2,
                    5,
                    (u, v) =>
                    {
                        var width = 0.058 * Math.Sin(Math.PI * (0.06 + 0.94 * v)) * (u - 0.5) * 2;
                        double away = lean * v * v + 0.03,
                            up = 0.26 + height * (v - 0.22 * v * v * v);
                        return new((float)(c * away - s * width), (float)(up - 0.4 * Math.Abs(width)), (float)(s * away + c * width));
                    }
                );
            }
        }
    )
    {
        Solids = [new(0.34, 0.7, 0.34)],
    };

    /// <summary>
    /// The rim ends inside at 0.92 of the radius and the earth reaches 0.94, so no gap shows
    /// between them. The earth's material is still set on return.
    /// </summary>
    static void Pot(MeshBuilder m, double y, double radius, double height, Color color)
    {
        m.Use(Gloss, color);
        m.Lathe(
            0,
            y,
            0,
            [
                (radius * 0.68, 0),
                (radius * 0.74, 0.01),
                (radius * 0.95, height * 0.78),
                (radius * 1.06, height * 0.80),
                (radius * 1.06, height),
                (radius * 0.92, height),
            ],
            16
        );
        m.Use(Matt, "4A3226");
        m.Lathe(0, y + height * 0.92, 0, [(radius * 0.94, 0), (0, 0.01)], 12);
    }

    static void Fronds(MeshBuilder m, double y, int count, double reach)
    {
        m.Use(Surfaces.Leaf, Leaves[0]);
        for (var i = 0; i < count; i++)
        {
            double length = reach * (0.7 + i % 4 * 0.11),
                rise = 0.20 + i % 3 * 0.07;
            var (s, c) = Math.SinCos(i * 2.399);
            m.Color = Leaves[i % 4];
            m.Sheet(
                2,
                7,
                (u, v) =>
                {
                    // A leaf with narrow teeth along a bent rib.
                    var width =
                        0.050
                        * Math.Sin(Math.PI * Math.Min(1, 0.10 + 0.92 * v))
                        * (0.75 + 0.25 * Math.Cos(v * Math.PI * 7))
                        * (u - 0.5)
                        * 2;
                    // The sine peaks near v = 0.63 and the cubic term then pulls the leaf down:
                    // with a rise of 0.20 the tip ends about 0.10 below y.
                    double away = length * v,
                        up = y + rise * Math.Sin(v * 2.5) - 0.22 * v * v * v - 0.5 * Math.Abs(width);
                    return new((float)(c * away - s * width), (float)up, (float)(s * away + c * width));
                }
            );
        }
    }
}
