using Content.Pictures;
using static Content.People.Forms;

namespace Content.Levels;

/// Models unique to this level.
static partial class AirRaid
{
    /// <summary>A napkin, tucked in under her chin.</summary>
    public static void Napkin(MeshBuilder m)
    {
        for (var row = 0; row < 6; row++)
        for (var column = 0; column < 6; column++)
        {
            m.Use(Surfaces.Fabric, (row + column) % 2 == 0 ? Palette.Sun : Color.White);
            m.Sheet(8, 6, (u, v) => Hangs((column + u) / 3 - 1, (row + v) / 6), flipped: true);
        }

        // The napkin is gathered at her neck, falls in folds, and curves round her.
        static Vector3 Hangs(double x, double down) =>
            V(
                x * (0.05 + 0.15 * Math.Sqrt(down)),
                0.17 - down * (0.32 + 0.025 * Math.Cos(x * 9)) - 0.03 * (1 - x * x) * (1 - down),
                0.12 + 0.035 * down - x * x * 0.06 + 0.014 * down * Math.Cos(x * 9)
            );
    }

    static void Egg(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, shell);
        m.Lathe(0, -0.05, 0, [(0, 0), (0.022, 0.006), (0.036, 0.024), (0.04, 0.044), (0.034, 0.072), (0.018, 0.097), (0, 0.104)], 24);
    }

    public static void Breakfast(MeshBuilder m) => Breakfast(m, glares: false);

    public static void GlaringBreakfast(MeshBuilder m) => Breakfast(m, glares: true);

    /// <summary>Two fried eggs in a pan, with a chick on its rim.</summary>
    /// <param name="glares">True if the eggs look just like her, down to the glasses.</param>
    static void Breakfast(MeshBuilder m, bool glares)
    {
        // The pan is modelled flat, as on a hob, and then tipped up so that the eggs can be seen.
        using (m.Tipped(0, 0, 0, pitch: 90))
        {
            m.Use(Surfaces.Satin, "3B4160");
            m.Lathe(0, 0, 0, [(0, 0), (0.56, 0), (0.63, 0.1), (0.6, 0.11), (0.54, 0.035), (0, 0.035)], 48);
            m.Use(Surfaces.Satin, Palette.Tomato);
            m.Tube(Curve.Line((0.42, 0.07, 0.45), (0.82, 0.09, 0.88)), 0.05);
            m.Use(Surfaces.Satin, Color.White);
            (double, double)[] white = [(0.48, 0.03), (0.475, 0.06), (0.44, 0.075), (0.3, 0.085), (0, 0.09)];
            m.Lathe(0, 0, 0, white, 60, angle => 1 + 0.06 * Math.Sin(angle * 5) + 0.04 * Math.Sin(angle * 3 + 1), exact: true);
            foreach (var side in BothSides)
            {
                m.Use(Surfaces.Gloss, yolk);
                m.Puff(side * 0.18, 0.09, -0.08, 0.25, 0.13, 0.25, 2, 5);
                if (!glares)
                    continue;
                m.Use(Surfaces.Gloss, Palette.Ink);
                m.Puff(side * 0.15, 0.15, -0.06, 0.07, 0.03, 0.085, 2, 4);
                m.Tube(Curve.Line((side * 0.05, 0.15, -0.21), (side * 0.33, 0.15, -0.31)), 0.022);
                m.Use(Surfaces.Gloss, "E8402E");
                m.Tube(Curve.Ring(side * 0.18, 0.13, -0.08, 0.155, 30), 0.02, closed: true);
            }
            if (!glares)
                return;
            m.Bar((-0.04, 0.14, -0.09), (0.04, 0.14, -0.09), 0.018);
            // Her mouth is a rasher of bacon.
            m.Use(Surfaces.Satin, "C8503A");
            m.Tube(Curve.Through(5, (-0.2, 0.1, 0.3), (-0.12, 0.1, 0.2), (0, 0.1, 0.22), (0.12, 0.1, 0.2), (0.2, 0.1, 0.3)), 0.036);
        }
        using (m.At(-0.44, 0.42, 0.06, yaw: 16, scale: 1.35))
            Chick(m);
    }

    /// <summary>The chick still sits in the lower half of its shell, and wears the upper half as a hat.</summary>
    public static void Chick(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FFD52E");
        m.Ball(0, 0.09, 0, 0.14, 4);
        m.Ball(0, 0.19, 0.01, 0.125, 4);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Satin, "F7BE1C");
            using (m.Tipped(side * 0.075, 0.115, 0.01, roll: side * -35))
                m.Puff(0, 0, 0, 0.03, 0.075, 0.07, 2, 3);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.036, 0.203, 0.06, 0.026, 4);
            m.Use(Surfaces.Gloss, Color.White);
            m.Ball(side * 0.036 + 0.005, 0.21, 0.071, 0.008, 2);
        }
        m.Use(Surfaces.Satin, "F27A1A");
        using (m.Tipped(0, 0.18, 0.066, pitch: 90))
            m.Lathe(0, 0, 0, [(0.02, 0), (0, 0.036)], 8, exact: true);

        m.Use(Surfaces.Satin, shell);
        m.Lathe(0, 0, 0, [(0, 0), (0.045, 0.006), (0.074, 0.034), (0.082, 0.07)], 18);
        m.Lathe(0, 0, 0, [(0.066, 0.222), (0.056, 0.25), (0.03, 0.275), (0, 0.282)], 18);
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0, 0, yaw: i * 40))
            {
                m.Lathe(0, 0.066, 0.078, [(0.024, 0), (0, 0.032)], 4, exact: true);
                m.Lathe(0, 0.196, 0.062, [(0, 0), (0.02, 0.03)], 4, exact: true);
            }
    }

    /// <summary>A raw egg that has landed on something. The rim droops, so that the egg clings to round things.</summary>
    static void BrokenEgg(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        (double, double)[] white = [(0, -0.01), (0.085, -0.035), (0.095, -0.028), (0.08, -0.006), (0.045, 0.01), (0, 0.014)];
        m.Lathe(0, 0, 0, white, 30, angle => 1 + 0.13 * Math.Sin(angle * 5) + 0.08 * Math.Sin(angle * 2), exact: true);
        m.Use(Surfaces.Gloss, yolk);
        m.Puff(0, 0.014, 0.005, 0.094, 0.062, 0.094, 2, 4);
    }

    /// <summary>Dark lenses that clip onto her own glasses.</summary>
    static void Sunglasses(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ink);
        foreach (var side in BothSides)
            using (m.At(side * 0.056, 0.01, 0.036, side * 12))
                m.Puff(0, 0, 0, 0.102, 0.098, 0.014, 2.4, 4);
    }
}
