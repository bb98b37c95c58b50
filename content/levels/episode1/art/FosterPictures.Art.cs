/*
 * Builds a cupboard and its door, the pictures and notes of a picture hunt, and a coiled spring.
 * The printed parts go through Cell, which cuts one field out of a single sheet of four columns
 * and three rows; Framed adds the frame that the hunt's pictures share. A print lies a few
 * thousandths in front of its backing, because at the same depth the two surfaces would flicker.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class FosterPictures
{
    static void Carcass(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Bottle);
        m.Box(0, 0, 0.21, 0.78, 0.12, 0.42);
        m.Box(0, 1.28, 0.23, 0.84, 0.06, 0.46, 0.015);
        // The sides stand on the plinth at 0.12 and reach the top at 1.28. They leave an opening
        // of 0.72 by 1.16, which is the size of Leaf.
        foreach (var x in (ReadOnlySpan<double>)[-0.375, 0.375])
            m.Box(x, 0.12, 0.21, 0.03, 1.16, 0.42);
        m.Use(Surfaces.Satin, Palette.Cream);
        m.Box(0, 0.12, 0.06, 0.72, 1.16, 0.02);
        m.Box(0, 0.42, 0.22, 0.72, 0.025, 0.36);
    }

    static void Leaf(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Bottle);
        // The door reaches from x = 0 to -0.72, so its origin is on the hinge side and a turn
        // about y opens it.
        m.Box(-0.36, 0, 0, 0.72, 1.16, 0.025);
        m.Use(Surfaces.Satin, "7DB3AC");
        m.Box(-0.36, 0.08, 0.012, 0.54, 0.5, 0.02, 0.012);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Ball(-0.66, 0.64, 0.035, 0.055);
        Cell(m, 1, 2, -0.36, 0.88, 0.016, 0.46, 0.37);
    }

    /// <summary>Three pictures, fanned out.</summary>
    internal static void Photos(MeshBuilder m)
    {
        for (var i = 0; i < 3; i++)
            using (m.Tipped((1 - i) * 0.26, 0.02, i == 1 ? 0.03 : 0, roll: (i - 1) * 17))
            {
                m.Use(Surfaces.Satin, Palette.Gold);
                m.Box(0, 0, 0, 0.46, 0.5, 0.02);
                Cell(m, i, 0, 0, 0.25, 0.013, 0.41, 0.45);
            }
    }

    static void OneOfHer(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Gold);
        m.Box(0, 0, 0, 0.7, 0.62, 0.025);
        Cell(m, 2, 2, 0, 0.31, 0.016, 0.64, 0.56);
    }

    static void Note(MeshBuilder m) => Cell(m, 3, 0, 0, 0, 0, 0.6, 0.52);

    static void Riddle(MeshBuilder m) => Framed(m, 0, 2);

    static void OnTheLanding(MeshBuilder m) => Framed(m, 0, 1);

    static void InTheFosterRoom(MeshBuilder m) => Framed(m, 1, 1);

    static void InTheGuestRoom(MeshBuilder m) => Framed(m, 2, 1);

    static void InTheDressingRoom(MeshBuilder m) => Framed(m, 3, 1);

    static void Framed(MeshBuilder m, int column, int row)
    {
        m.Use(Surfaces.Satin, Palette.Teal);
        // The box is measured from its lower side, so -0.31 puts the middle of the frame at the
        // origin, where Cell centres the print.
        m.Box(0, -0.31, 0.02, 0.76, 0.62, 0.03, 0.01);
        Cell(m, column, row, 0, 0, 0.038, 0.68, 0.54);
    }

    static void Cell(MeshBuilder m, int column, int row, double x, double y, double z, double width, double height)
    {
        m.Use(paper);
        // Columns go from 0 to 3 and rows from 0 to 2. Column 1, row 2 gives 0.25 to 0.5 across
        // and 0.667 to 1 along the other axis. The f matters, as whole numbers would round down.
        m.Picture(x, y, z, width, height, new(column / 4f, row / 3f, (column + 1) / 4f, (row + 1) / 3f));
    }

    static void Spring(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Tomato);
        // Points 0.6 radians apart make nearly seven turns, up to a height of 0.568.
        m.Tube(
            [.. Enumerable.Range(0, 72).Select(i => new Vector3(MathF.Sin(i * 0.6f) * 0.08f, i * 0.008f, MathF.Cos(i * 0.6f) * 0.08f))],
            0.014
        );
    }
}
