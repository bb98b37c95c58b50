/*
 * Paints three children's drawings, each as a function from a point to a colour. A drawing takes a
 * fresh ink and a slightly displaced point from `Sheet`, lays its coats in order, so that later
 * shapes cover earlier ones, and ends in `Crayon`, which lets paper show through. Shapes are given
 * as distances that are below zero inside. Nothing is kept between calls, so points can be asked
 * for in any order.
 */
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Crayon on paper, by Jory and Welna.</summary>
static class Drawings
{
    const double Edge = 0.02;
    static readonly Color red = "E8503A",
        yellow = "FFC928",
        green = "55B848",
        blue = "2D8FD6",
        purple = "8A4FA0",
        black = "2A2430";

    public static Color House(double u, double v)
    {
        var (ink, p) = Sheet(u, v, 0);
        ink.Coat(yellow, (p - (0.2, 0.2)).Length - 0.09, Edge);
        for (var ray = 0; ray < 8; ray++)
        {
            Spot way = (Math.Cos(ray * Math.Tau / 8), Math.Sin(ray * Math.Tau / 8));
            ink.Coat(yellow, Line(p, (Spot)(0.2, 0.2) + way * 0.12, (Spot)(0.2, 0.2) + way * 0.17, 0.012), Edge);
        }
        // `v` grows downwards, so the distance falls below zero under y = 0.82, and the sine makes
        // the grass line wavy.
        ink.Coat(green, 0.82 - p.Y + 0.02 * Math.Sin(p.X * 40), Edge);
        // Taking the absolute distance less 0.014 turns the filled box into an outline, 0.014 to
        // either side of its border.
        ink.Coat(red, Math.Abs(Box(p, (0.6, 0.66), 0.17, 0.15)) - 0.014, Edge);
        // Folding x about 0.6 lets one line draw both slopes of the roof, which meet at (0.6,
        // 0.3).
        ink.Coat(blue, Line((Math.Abs(p.X - 0.6), p.Y), (0.22, 0.52), (0, 0.3), 0.016), Edge);
        ink.Coat(blue, Box(p, (0.6, 0.74), 0.045, 0.075), Edge);
        return Crayon(ink, u, v);
    }

    /// <summary>Dame Vorla as the children see her. She holds the likeness against them.</summary>
    public static Color Vorla(double u, double v)
    {
        var (ink, p) = Sheet(u, v, 1);
        // `f` is folded about the middle, so a shape drawn with it appears on both sides, while
        // one drawn with `p` appears once.
        Spot f = (Math.Abs(p.X - 0.5), p.Y);
        // The larger of two distances keeps only what lies inside both shapes. Here the half width
        // grows with y, from 0.06 at 0.62 to 0.186 at the hem, 0.92.
        ink.Coat("70405F", Math.Max(f.X - 0.06 - 0.42 * (p.Y - 0.62), Math.Max(0.60 - p.Y, p.Y - 0.92)), Edge);
        ink.Coat("2F9C95", Box(p, (0.5, 0.56), 0.09, 0.08), Edge);
        ink.Coat("2F9C95", Line(f, (0.08, 0.52), (0.30, 0.40), 0.018), Edge);
        ink.Coat("FFD3B0", Oval(p, (0.5, 0.34), 0.14, 0.16), Edge);
        ink.Coat(Palette.HerHair, Math.Max(Oval(p, (0.5, 0.30), 0.16, 0.15), p.Y - 0.27), Edge);
        ink.Coat(Palette.HerHair, Oval(p, (0.5, 0.11), 0.09, 0.07), Edge);
        ink.Coat(red, Math.Abs((f - (0.065, 0.33)).Length - 0.045) - 0.010, Edge);
        ink.Coat(black, (f - (0.06, 0.335)).Length - 0.014, Edge);
        ink.Coat(black, Line(f, (0.03, 0.27), (0.12, 0.23), 0.012), Edge);
        ink.Coat(red, Line(f, (0, 0.41), (0.06, 0.445), 0.012), Edge);
        // Steam coming out of her ears.
        for (var i = 0; i < 3; i++)
            ink.Coat("9AA0AA", Math.Abs((f - (0.22 + i * 0.07, 0.26 - i * 0.05)).Length - 0.030) - 0.008, Edge);
        return Crayon(ink, u, v);
    }

    public static Color Rainbow(double u, double v)
    {
        var (ink, p) = Sheet(u, v, 2);
        ReadOnlySpan<Color> bands = [red, "FF9B28", yellow, green, blue, purple];
        // The radius shrinks by 0.055 per band, from 0.62 for red to 0.345 for purple.
        for (var i = 0; i < bands.Length; i++)
            ink.Coat(bands[i], Math.Abs((p - (0.5, 0.85)).Length - 0.62 + i * 0.055) - 0.024, Edge);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(0.14, 0.86), (0.25, 0.88), (0.76, 0.86), (0.87, 0.88)])
            ink.Coat("9ADAF2", (p - (x, y)).Length - 0.08, Edge);
        return Crayon(ink, u, v);
    }

    /// <summary>A sheet of white paper, with coordinates that wobble like an unsteady hand.</summary>
    static (Ink, Spot) Sheet(double u, double v, int seed)
    {
        var wobble = 0.012 * (Noise.Cloud(u, v, 9, 9, 2, seed) - 0.5);
        return (new Ink("FFFBF0"), (u + wobble, v + wobble));
    }

    static Color Crayon(Ink ink, double u, double v)
    {
        // The gaps come last, over all coats, and use the undisplaced point. They cover at most a
        // quarter, and only where the noise exceeds 0.55.
        ink.Glaze("FFFBF0", 0.25 * Rise(0.55, 0.75, Noise.Cloud(u, v, 60, 60, 2, 4)));
        return ink;
    }
}
