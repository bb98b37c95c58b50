/*
 * Builds sweets and their containers as Piece objects, each pairing a name with a lambda that
 * draws into a MeshBuilder; some add Solids or Top in an initializer. Shelf and the single-jar
 * piece both draw through the private Jar overload, and jars and gumballs take their tints from
 * colors. Order matters inside a lambda, because Use sets the surface and colour for the shapes
 * that follow.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Sweets in jars, in boxes and on sticks: more than a child could eat in a year.</summary>
static class Sweets
{
    static readonly Color[] colors = ["D9607A", Gold, "7FA6C9", "9DBB6A", "B48DBB", "E08A4A"];

    /// <summary>Rows of jars, each of one colour.</summary>
    public static Piece Shelf(string name, double width) =>
        new(
            name,
            m =>
            {
                const double Height = 1.95,
                    Depth = 0.32;
                Shelves.Case(m, width, Height, Depth, Ivory);
                for (var row = 0; row < 4; row++)
                {
                    var y = 0.12 + row * 0.44;
                    m.Use(Satin, Ivory);
                    m.Box(0, y - 0.02, Depth / 2, width - 0.07, 0.02, Depth - 0.03, 0.003, Faces.Back | Faces.Ends);
                    // The cast drops the fraction: width 1.2 gives 1.1 / 0.21 = 5.2, so 5 jars,
                    // centred from -0.42 to 0.42. Below a width of 0.31 the rows stay empty.
                    var count = (int)((width - 0.1) / 0.21);
                    // Colour moves on by two per row, and size cycles through 0.82, 0.94 and 1.06.
                    // Jar 3 of row 1 gets colour 5 and size 0.94; row 3 repeats row 0.
                    for (var i = 0; i < count; i++)
                        Jar(m, (i - (count - 1) / 2.0) * 0.21, y, 0.16, colors[(i + row * 2) % colors.Length], 0.82 + (i + row) % 3 * 0.12);
                }
            }
        )
        {
            // Height is local to the lambda, so its 1.95 is repeated here and must change with it.
            Solids = [new(width, 1.95, 0.34, 0.17)],
            Top = (0, 1.0, 0.2),
        };

    public static Piece Jar(string name) =>
        new(
            name,
            m =>
            {
                Jar(m, 0, 0, 0, colors[0], 1);
                for (var i = 0; i < 5; i++)
                {
                    var (s, c) = Math.SinCos(i * 1.26);
                    m.Use(Matt, Ivory);
                    m.Bar((c * 0.02, 0.10, s * 0.02), (c * 0.06, 0.30, s * 0.06), 0.004, 4);
                    // Plain Toys would bind to the class of that name in this namespace, hence the
                    // qualifier. The palette needs at least five entries.
                    m.Use(Gloss, Palette.Toys[i]);
                    m.Ball(c * 0.064, 0.325, s * 0.064, 0.056);
                }
            }
        );

    static void Jar(MeshBuilder m, double x, double y, double z, Color color, double size)
    {
        m.Use(Gloss, color);
        m.Lathe(
            x,
            y,
            z,
            [(0.055 * size, 0), (0.078 * size, 0.012), (0.080 * size, 0.15 * size), (0.055 * size, 0.19 * size)],
            9,
            static a => 1 + 0.035 * Math.Sin(a * 6)
        );
        m.Use(Gloss, Plum);
        // The lid starts at 0.188 of the size, just under the jar's rim at 0.19, so no gap opens.
        // Its heights and knob do not scale.
        m.Lathe(x, y + 0.188 * size, z, [(0.060 * size, 0), (0.060 * size, 0.024), (0.014, 0.034), (0.018, 0.052), (0, 0.060)], 7);
        m.Use(Matt, Ivory);
        m.Box(x, y + 0.055 * size, z + 0.078 * size, 0.075 * size, 0.045 * size, 0.006, 0.001);
    }

    /// <summary>An open box of chocolates, still full.</summary>
    public static readonly Piece ChocolateBox = new(
        "Chocolate box",
        m =>
        {
            m.Use(Satin, Tomato);
            m.Box(0, 0, 0, 0.34, 0.045, 0.24, 0.006);
            using (m.Tipped(0, 0.045, -0.125, pitch: -62))
                m.Box(0, 0, -0.012, 0.35, 0.25, 0.016, 0.005);
            m.Use(Satin, Gold);
            // Hinge and pitch must match the lid's, or the ribbon drifts off it. The ribbon's back
            // at z -0.005 sinks 0.001 into the lid's front at -0.004.
            using (m.Tipped(0, 0.045, -0.125, pitch: -62))
            {
                m.Box(0, 0.10, -0.003, 0.35, 0.030, 0.004, 0.001, Faces.Back);
                m.Crest(0, 0.115, 0.10, 0.07, 0.006, -0.002);
            }
            m.Use(Matt, Ivory);
            m.Box(0, 0.045, 0, 0.31, 0.003, 0.21, 0, Faces.Bottom);
            for (var i = 0; i < 15; i++)
            {
                m.Use(
                    Gloss,
                    i % 4 == 1 ? "C99060"
                        : i % 4 == 3 ? OldLace
                        : "6B3A22"
                );
                // Remainder and integer division make three rows of five: i = 7 lands in the exact
                // centre.
                m.Puff((i % 5 - 2) * 0.060, 0.060, (i / 5 - 1) * 0.064, 0.044, 0.030, 0.044, i % 2 == 0 ? 2.2 : 4, 2);
            }
        }
    )
    {
        Top = (0, 0.07, 0),
    };

    /// <summary>A gum machine that takes coins and gives advice.</summary>
    public static readonly Piece Machine = new(
        "Gum machine",
        m =>
        {
            m.Use(Gloss, Tomato);
            m.Lathe(
                0,
                0,
                0,
                [(0.19, 0), (0.18, 0.03), (0.05, 0.08), (0.045, 0.55), (0.14, 0.66), (0.17, 0.70), (0.15, 0.86), (0.12, 0.88)],
                16
            );
            m.Use(Gloss, "E4D2DC");
            m.Puff(0, 1.05, 0, 0.42, 0.40, 0.42, 2.1, 6);
            for (var i = 0; i < 60; i++)
            {
                var (s, c) = Math.SinCos(i * 2.399);
                // The balls follow an ellipsoid just inside the globe, so they poke through its
                // skin: up = 0.89 gives 0.206 * 0.6 = 0.124, and 1.05 nearly the full 0.206. Max
                // keeps Sqrt off negative numbers if up strays more than 0.20 from the centre.
                double up = 0.89 + i * 0.0042,
                    around = 0.206 * Math.Sqrt(Math.Max(0, 1 - Math.Pow((up - 1.05) / 0.20, 2)));
                m.Use(Gloss, colors[i % colors.Length]);
                m.Ball(c * around, up, s * around, 0.045, 1);
            }
            m.Use(Gloss, Tomato);
            m.Lathe(0, 1.235, 0, [(0.10, 0), (0.09, 0.03), (0.02, 0.05), (0.025, 0.08), (0, 0.10)], 12);
            m.Use(Metal, Steel);
            m.Box(0, 0.74, 0.155, 0.09, 0.08, 0.02, 0.005);
            m.Bar((-0.035, 0.78, 0.18), (0.035, 0.78, 0.18), 0.009, 5);
        }
    )
    {
        Solids = [new(0.38, 1.3, 0.38)],
    };
}
