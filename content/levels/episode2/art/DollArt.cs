/*
 * Draws a chequered blanket raised in the middle, and a hot-water bottle, as meshes for a bed.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>The blankets on the beds, and what can be under them.</summary>
static class DollArt
{
    /// <summary>A patchwork blanket with a bulge.</summary>
    public static void Blanket(MeshBuilder m)
    {
        const int Patches = 8;
        for (var across = 0; across < Patches; across++)
        for (var along = 0; along < Patches; along++)
        {
            // The copies give each lambda its own values, since a for loop has one variable for
            // all rounds. Neighbouring patches meet: patch 0 at u = 1 and patch 1 at u = 0 both
            // give -0.75.
            var (left, near) = (across, along);
            m.Use(Drape, (across + along) % 2 == 0 ? Ivory : Tomato);
            m.Sheet(3, 3, (u, v) => Heap((left + u) / Patches * 2 - 1, (near + v) / Patches * 2 - 1), 0.2, 0.2, flipped: true);
        }

        // The middle rises to 0.445, and the ripple can't push the cloth below 0.01.
        static Vector3 Heap(double x, double z) =>
            new(
                (float)(x * 0.43),
                (float)(0.01 + 0.42 * Math.Exp(-Math.Pow(1.9 * (x * x + z * z), 2)) + 0.015 * (1 + Math.Sin(x * 11 + z * 7))),
                (float)(z * 0.55)
            );
    }

    public static void HotWaterBottle(MeshBuilder m)
    {
        m.Use(Satin, Pink);
        m.Puff(0, 0.05, 0, 0.26, 0.1, 0.34, 4, 4);
        m.Bar((0, 0.05, -0.15), (0, 0.06, -0.25), 0.04);
    }
}
