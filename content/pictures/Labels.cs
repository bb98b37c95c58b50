using static Content.Pictures.Lettering;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Labels that run once round a tin or bottle, or cover the front of a box.</summary>
static class Labels
{
    const double Edge = 0.02;

    /// Turns the labels a little, because the small pictures of things in his pockets show them slightly from the side.
    const double Aside = 0.16;

    public static Color Cereal(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 3 - 1.5);
        var ink = new Ink(((Color)"25B7B0").Towards("159A9A", (float)v));
        if (Wrap((p - (0, 0.35)).Angle / Math.Tau * 18, 1) < 0.5)
            ink.Glaze("5AD6C8", 0.55);
        ink.Coat("FFD23E", Oval(p, (0, -0.92), 0.86, 0.40), Edge);
        ink.Coat("E8503A", Oval(p, (0, -0.92), 0.78, 0.33), Edge);
        Write(ref ink, p, "LOOPS", (0, -1.09), 0.34, "FFF8E6", weight: 0.12, centered: true, edge: Edge);
        ink.Coat("FFF8E6", Math.Max(Oval(p, (0, 0.62), 0.72, 0.62), 0.62 - p.Y), Edge);
        ink.Coat("8A4FA0", Box(p, (0, 0.62), 0.80, 0.05, 0.05), Edge);
        ReadOnlySpan<string> rings = ["E8503A", "FFD23E", "55B848", "FF9B28"];
        for (var i = 0; i < 9; i++)
            ink.Coat(
                rings[i % 4],
                Math.Abs((p - (-0.55 + i * 0.14, 0.47 - 0.24 * Math.Sin(i * 0.39) - 0.06 * (i % 2))).Length - 0.085) - 0.038,
                Edge
            );
        return ink;
    }

    public static Color Glue(double u, double v)
    {
        var p = Round(u, v);
        var ink = new Ink("1F8FD0");
        Bands(ref ink, p, Color.White);
        ink.Coat("FFD23E", Oval(p, (0, 0), 0.62, 0.66) - 0.05 * Math.Cos(p.Angle * 12), Edge);
        Write(ref ink, Narrow(p), "GLUE", (0, -0.24), 0.48, "D33A2C", weight: 0.12, centered: true, edge: Edge);
        return ink;
    }

    /// <summary>Sleeping pills: the label shows a sleeping moon, so that nobody needs to read it.</summary>
    public static Color Pills(double u, double v)
    {
        var p = Round(u, v);
        var ink = new Ink("3B4A8C");
        Bands(ref ink, p, "C9D2F2");
        ink.Coat("FFE38A", Math.Max(p.Length - 0.52, 0.44 - (p - (0.26, -0.10)).Length), Edge);
        Write(ref ink, Narrow(p), "ZZ", (0.16, -0.5), 0.42, Color.White, weight: 0.10, edge: Edge);
        return ink;
    }

    public static Drawn.Function Powder(Color color, string name) =>
        (u, v) =>
        {
            var p = Round(u, v);
            var ink = new Ink(color);
            Bands(ref ink, p, "FBF1DA");
            ink.Coat("FBF1DA", Box(p, (0, 0), 0.60, 0.50, 0.2), Edge);
            Write(ref ink, Narrow(p), name, (0, -0.27), 0.54, color, weight: 0.12, centered: true, edge: Edge);
            return ink;
        };

    /// <summary>Talcum powder: a smiling baby on the tin shows who it is for.</summary>
    public static Color Baby(double u, double v)
    {
        var p = Round(u, v);
        var ink = new Ink("35B9B4");
        Bands(ref ink, p, "FBF1DA");
        Color skin = "FFD9BC",
            dark = "4A2C2A";
        foreach (var side in BothSides)
            ink.Coat(skin, Oval(p, (side * 0.52, 0.04), 0.13, 0.15), Edge);
        ink.Coat(skin, Oval(p, (0, 0.02), 0.54, 0.6), Edge);
        // The baby's only curl.
        ink.Coat("E8823A", Math.Abs((p - (0.05, -0.5)).Length - 0.12) - 0.045, Edge);
        foreach (var side in BothSides)
        {
            ink.Coat(dark, Oval(p, (side * 0.2, -0.06), 0.07, 0.1), Edge);
            ink.Coat("FF9A8C", Oval(p, (side * 0.33, 0.2), 0.1, 0.08), Edge);
        }
        ink.Coat("D8304A", Math.Max(Oval(p, (0, 0.2), 0.17, 0.2), 0.2 - p.Y), Edge);
        return ink;
    }

    public static Color FishFood(double u, double v)
    {
        var p = Round(u, v);
        var ink = new Ink(Palette.SkyBlue);
        Bands(ref ink, p, Palette.Sun);
        ink.Coat(Palette.Orange, Math.Min(Oval(p, (-0.05, 0), 0.46, 0.30), Math.Max(Math.Abs(p.Y) - 0.9 * (p.X - 0.30), p.X - 0.68)), Edge);
        ink.Coat(Color.White, Oval(p, (-0.28, -0.07), 0.085, 0.085), Edge);
        ink.Coat("2A2030", Oval(p, (-0.30, -0.06), 0.04, 0.045), Edge);
        return ink;
    }

    public static Color Soda(double u, double v)
    {
        var p = Round(u, v);
        var ink = new Ink(Palette.Lime);
        ink.Coat(Palette.Sun, Math.Abs(p.Y + 0.35 * Math.Sin(p.X * Math.PI)) - 0.42, Edge);
        ink.Coat(Palette.Tomato, Math.Abs(p.Y + 0.35 * Math.Sin(p.X * Math.PI)) - 0.32, Edge);
        // A flash of lightning on the label.
        ink.Coat(
            Color.White,
            Math.Min(Leaf(p, (0.12, -0.85), (-0.16, 0.16), 0.13, 0.5), Leaf(p, (0.16, -0.16), (-0.12, 0.85), 0.13, 0.5)),
            Edge
        );
        return ink;
    }

    /// <summary>The label shows its picture twice round the tin; (0, 0) is close to the centre of each picture.</summary>
    static Spot Round(double u, double v) => (Tile(u * 4 + Aside, 2), v * 2 - 1);

    /// <summary>Makes words narrower, so that they can be read at a glance even though the label curves away.</summary>
    static Spot Narrow(Spot p) => (p.X * 1.6, p.Y);

    static void Bands(ref Ink ink, Spot p, Color color) => ink.Coat(color, Math.Abs(Math.Abs(p.Y) - 0.86) - 0.05, Edge);
}
