using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What holds books, jars and boxes.</summary>
static class Shelves
{
    /// <summary>A carved bookcase, full to the last board but one.</summary>
    public static Piece Bookcase(string name, double width, double height = 2.12) => new(name, m =>
    {
        const double Depth = 0.32;
        var rows = (int)((height - 0.3) / 0.35);
        Case(m, width, height, Depth, DarkWalnut);
        for (var row = 0; row < rows; row++)
        {
            var y = 0.12 + row * (height - 0.24) / rows;
            m.Use(Wood, DarkWalnut);
            m.Box(0, y - 0.022, Depth / 2, width - 0.06, 0.022, Depth - 0.03, 0.003, Faces.Back | Faces.Ends);
            var gap = row == rows - 2 ? 0.26 : 0;
            m.BookRow(-width / 2 + 0.04, width / 2 - 0.04 - gap, y, 0.16, (height - 0.24) / rows - 0.05);
            if (gap == 0) continue;
            m.Use(Gloss, Bottle);
            m.Lathe(width / 2 - 0.16, y, 0.17, Curve.Soft(3, (0.04, 0), (0.07, 0.07), (0.03, 0.16), (0.045, 0.21)), 12);
        }
    }) { Solids = [new(width, height, 0.32, 0.16)] };

    /// <summary>An open rack of planks; things are put on it one by one.</summary>
    public static Piece Rack(string name, double width, double height, double depth, int rows, Color wood) => new(name, m =>
    {
        m.Use(RawWood, wood);
        foreach (var x in (ReadOnlySpan<double>)[-1, 1])
        foreach (var z in (ReadOnlySpan<double>)[0.03, depth - 0.03]) m.Box(x * (width / 2 - 0.025), 0, z, 0.05, height, 0.045, 0.005, Faces.Bottom);
        for (var row = 0; row < rows; row++) m.Box(0, RackHeight(height, rows, row) - 0.028, depth / 2, width, 0.028, depth, 0.005);
    }) { Solids = [new(width, height, depth, depth / 2)], Top = (0, RackHeight(height, rows, Math.Min(1, rows - 1)), depth / 2) };

    /// <summary>The upper side of a rack's plank.</summary>
    public static double RackHeight(double height, int rows, int row) => 0.14 + row * (height - 0.18) / Math.Max(1, rows - 1);

    /// <summary>A board on two brackets.</summary>
    public static Piece Board(string name, double width, double depth, Color wood) => new(name, m =>
    {
        m.Use(Wood, wood);
        m.Box(0, -0.026, depth / 2, width, 0.026, depth, 0.006, Faces.Back);
        foreach (var x in (ReadOnlySpan<double>)[-1, 1])
            using (m.At(x * (width / 2 - 0.10), -0.026, 0, yaw: 90)) m.Plate([(0, 0), (-depth * 0.8, 0), (-depth * 0.5, -0.05), (-0.03, -depth * 0.8), (0, -depth * 0.8)], -0.011, 0.011, 0.003, hasBack: true);
    }) { Top = (0, 0, depth / 2) };

    public static void Case(MeshBuilder m, double width, double height, double depth, Color wood)
    {
        m.Use(Wood, wood);
        m.Box(0, 0, depth / 2, width, 0.10, depth, 0.010, Faces.Back | Faces.Bottom);
        m.Box(0, 0.10, 0.010, width - 0.06, height - 0.14, 0.02, 0, Faces.Back);
        m.Box(0, height - 0.05, depth / 2 + 0.01, width + 0.05, 0.05, depth + 0.02, 0.014, Faces.Back);
        foreach (var x in (ReadOnlySpan<double>)[-1, 1]) m.Box(x * (width / 2 - 0.018), 0.10, depth / 2, 0.036, height - 0.15, depth, 0.005, Faces.Back | Faces.UpDown);
        m.Crest(0, height, width, 0.16 + width * 0.04, 0.045, depth - 0.04);
    }
}
