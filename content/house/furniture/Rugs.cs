/*
 * Makes floor coverings that lie with their underside at y = 0: rectangular rugs drawn as one
 * quad, an oval of stacked discs, and a mat with a roll at one end. The rectangular ones get their
 * tassels from Fringe, which lays a row along x and sets its own material, so it is called after
 * the quad is drawn.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Loose carpets, 8 mm thick.</summary>
static class Rugs
{
    const double Thickness = 0.008;

    /// <summary>A long carpet with a border, running along z.</summary>
    public static Piece Long(string name, double width, double length) =>
        new(
            name,
            m =>
            {
                m.Use(Runner);
                var left = (float)(-width / 2);
                var right = (float)(width / 2);
                float near = (float)(-length / 2),
                    far = (float)(length / 2);
                // The texture runs once across the width and once for each 1.1 of length, so a
                // longer carpet repeats the pattern instead of stretching it: a length of 3.3
                // gives v = 3.
                m.Quad(
                    m.Point(new(left, (float)Thickness, near), Vector3.UnitY, new(0, 0)),
                    m.Point(new(right, (float)Thickness, near), Vector3.UnitY, new(1, 0)),
                    m.Point(new(right, (float)Thickness, far), Vector3.UnitY, new(1, (float)(length / 1.1))),
                    m.Point(new(left, (float)Thickness, far), Vector3.UnitY, new(0, (float)(length / 1.1)))
                );
                foreach (var end in BothSides)
                    Fringe(m, width, end * length / 2, end);
            }
        );

    public static readonly Piece Large = new(
        "Rug",
        m =>
        {
            m.Use(Rug);
            m.Quad(Corner(-1, -1), Corner(1, -1), Corner(1, 1), Corner(-1, 1));
            // The quarter turn takes the rows to the short ends at x = -1.45 and 1.45. The 2.1 is
            // the full depth there, twice the 1.05 in Corner.
            foreach (var end in BothSides)
                using (m.At(0, 0, 0, yaw: 90))
                    Fringe(m, 2.1, end * 1.45, end);

            int Corner(int x, int z) =>
                m.Point(new(x * 1.45f, (float)Thickness, z * 1.05f), Vector3.UnitY, new((x + 1) / 2f, (1 - z) / 2f));
        }
    );

    public static Piece Oval(string name, double width, double depth, Color color, Color rim) =>
        new(
            name,
            m =>
            {
                for (var ring = 0; ring < 3; ring++)
                {
                    // The sizes are 1, 0.87 and 0.74. Each smaller disc also lies 0.002 higher,
                    // because tops at the same height would fight for the same pixels.
                    var size = 1 - ring * 0.13;
                    m.Use(Carpet, ring == 1 ? rim : color);
                    using (m.At(0, ring * 0.002, 0))
                    using (m.Stretched(width / 2 * size, 1, depth / 2 * size))
                        m.Lathe(0, 0, 0, [(1, 0), (0.995, Thickness), (0, Thickness)], 30, exact: true);
                }
            }
        );

    static void Fringe(MeshBuilder m, double width, double at, double end)
    {
        m.Use(Matt, OldLace);
        // The cast drops the fraction, and the tassels are then spread over the full width: 0.98
        // gives 19 of them, 0.0516 apart. A width below 0.05 gives none.
        var count = (int)(width / 0.05);
        for (var i = 0; i < count; i++)
            m.Box((i + 0.5) * width / count - width / 2, 0, at + end * 0.02, 0.022, 0.005, 0.045, 0, Faces.Bottom);
    }

    public static readonly Piece Mat = new(
        "Mat",
        static m =>
        {
            m.Use(Satin, Bottle);
            m.Box(0, 0, 0, 0.62, 0.014, 1.60, 0.005, Faces.Bottom);
            // The roll of 90 degrees lays the lathe's axis along x, so its length of 0.62 spans
            // the width of the mat.
            using (m.Tipped(0, 0.035, 0.82, roll: 90))
                m.Lathe(0, -0.31, 0, [(0, 0), (0.036, 0.002), (0.036, 0.618), (0, 0.62)], 12);
        }
    );
}
