/*
 * Models a domed patchwork blanket and a hot-water bottle around their own origins, so the caller
 * decides where on a bed they lie.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>What lies on the beds in which the doll may sleep.</summary>
static class DollArt
{
    /// <summary>Patchwork, with something below it.</summary>
    public static void Blanket(MeshBuilder m)
    {
        const int Patches = 5;
        for (var across = 0; across < Patches; across++)
        for (var along = 0; along < Patches; along++)
        {
            // The lambda captures copies because a for loop shares its variables between rounds.
            // Neighbouring patches meet exactly: u = 1 in patch 0 and u = 0 in patch 1 both give x
            // = -0.6.
            var (left, near) = (across, along);
            m.Use(Drape, Palette.Toys[(across * 2 + along) % 5]);
            m.Sheet(3, 3, (u, v) => Heap((left + u) / Patches * 2 - 1, (near + v) / Patches * 2 - 1), 0.2, 0.2, flipped: true);
        }

        // With x and z from -1 to 1, the fourth powers keep the top broad yet bring the height to
        // 0 at all edges. The middle is 0.4 high.
        static Vector3 Heap(double x, double z) => new((float)(x * 0.4), (float)(0.4 * (1 - x * x * x * x) * (1 - z * z * z * z) * (1 - 0.4 * (x * x + z * z))), (float)(z * 0.45));
    }

    public static void HotWaterBottle(MeshBuilder m)
    {
        m.Use(Satin, Pink);
        m.Puff(0, 0.05, 0, 0.26, 0.1, 0.34, 4, 4);
        m.Bar((0, 0.05, -0.15), (0, 0.06, -0.25), 0.04);
    }
}
