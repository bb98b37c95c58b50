using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class BurntPizza
{
    /// <summary>Her nose, pulled as long as it will go: from her face into the pizza's mouth.</summary>
    static void LongNose(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.HerSkin);
        m.Tube(
            Curve.Through(6, (0, 0, 0), (0, -0.012, 0.14), (0, -0.012, 0.28), (0, 0, 0.42)),
            0.034,
            14,
            swell: along => 1.15 - 0.7 * Math.Sin(along * Math.PI) * 0.5
        );
    }

    static void OvenDoor(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Plum * 1.15f);
        m.Box(0, 0, 0.02, 0.72, 0.47, 0.04, 0.012);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Frame(Curve.Rectangle(-0.29, 0.06, 0.29, 0.41), [(0, 0), (0, 0.085), (0.02, 0.085), (0.02, 0)]);
    }

    static void Baking(MeshBuilder m) => Pane(m, "7A3A16", "E0A050", "FFD95E", Palette.Tomato);

    static void Ablaze(MeshBuilder m) => Pane(m, "A83006", "2A1814", "C47A22", "7E1A16");

    static void Pane(MeshBuilder m, Color light, Color crust, Color cheese, Color salami)
    {
        m.Use(Surfaces.Glow, light);
        m.Box(0, 0.06, 0.04, 0.58, 0.35, 0.004, 0);
        // The inside of the oven is only painted on the pane: a back wall, and a rack that runs towards it.
        m.Use(Surfaces.Glow, light * 0.45f);
        m.Box(0, 0.24, 0.042, 0.42, 0.15, 0.004, 0);
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var i = -4; i <= 4; i++)
            m.Bar((i * 0.068, 0.09, 0.046), (i * 0.05, 0.24, 0.046), 0.004, 4);
        using (m.At(0, 0.18, 0.056))
        using (m.Stretched(1.4, 1.4, 0.12))
        using (m.Tipped(0, 0, 0, pitch: 24))
            Pizza(m, crust, cheese, salami);
        m.Use(Surfaces.Glass, "FFFFFF30");
        m.Box(0, 0.06, 0.078, 0.58, 0.35, 0.002, 0);
    }

    static void Pizza(MeshBuilder m, Color crust, Color cheese, Color salami)
    {
        m.Use(Surfaces.Satin, crust);
        m.Tube(Curve.Ring(0, 0.012, 0, 0.15, 20), 0.02, closed: true);
        for (var i = 0; i < 3; i++)
            using (m.At(0, 0.014, 0, yaw: i * 60))
                m.Box(0, 0, 0, 0.3, 0.004, 0.008, 0);
        m.Use(Surfaces.Satin, cheese);
        m.Lathe(0, 0, 0, [(0.15, 0), (0.15, 0.014), (0, 0.015)], 20);
        m.Use(Surfaces.Satin, salami);
        foreach (
            var (x, z) in (ReadOnlySpan<(double, double)>)
                [(0, 0.112), (0.108, -0.01), (-0.108, -0.01), (0.062, -0.1), (-0.062, -0.1), (0, 0)]
        )
            m.Puff(x, 0.018, z, 0.046, 0.012, 0.046, 2, 3);
        // Two olives on mozzarella, which look like eyes.
        foreach (var x in (ReadOnlySpan<double>)[-0.047, 0.047])
        {
            m.Use(Surfaces.Satin, "FFF6E0");
            m.Puff(x, 0.02, 0.055, 0.068, 0.026, 0.074, 2.2, 5);
            m.Use(Surfaces.Gloss, "241C28");
            m.Puff(x + 0.01, 0.034, 0.05, 0.034, 0.014, 0.034, 2, 4);
        }
    }

    static void OvenMouth(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "C8401A");
        m.Box(0, 0.02, 0.012, 0.66, 0.43, 0.01, 0);
    }

    static void UpperHalf(MeshBuilder m)
    {
        Half(m, 1, [(-0.118, 0.085), (0.03, 0.152)], [(-0.065, 0.14), (-0.08, 0.03)]);
        // The eyes are slices of mozzarella with olives, and the brows are burnt rinds.
        foreach (var (x, brow) in (ReadOnlySpan<(double, double)>)[(-0.025, -14), (0.085, 22)])
        {
            m.Use(Surfaces.Satin, "FFFBEE");
            m.Puff(x, 0.085, 0.046, 0.105, 0.115, 0.05, 2, 8);
            m.Use(Surfaces.Gloss, "241C28");
            m.Puff(x + 0.02, 0.08, 0.068, 0.05, 0.06, 0.03, 2, 6);
            m.Use(Surfaces.Matt, "2A1F22");
            using (m.Tipped(x, 0.15, 0.058, roll: brow))
                m.Puff(0, 0, 0, 0.11, 0.028, 0.03, 2.4, 5);
        }
    }

    static void LowerHalf(MeshBuilder m) =>
        Half(m, -1, [(-0.125, -0.08), (-0.03, -0.125), (0.065, -0.09), (0.14, -0.06)], [(-0.04, -0.055), (0.022, -0.155)]);

    /// <summary>The inside of the pizza's mouth, seen between its teeth.</summary>
    static void Throat(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "6A1420");
        m.Puff(0, 0, 0, 2 * Radius - 0.03, 2 * Radius - 0.03, 0.016, 2, 10);
    }

    /// <summary>One half of a burnt pizza, above or below its mouth. It has teeth, and turns about the centre of the pizza.</summary>
    static void Half(MeshBuilder m, int side, (double X, double Y)[] salami, (double X, double Y)[] basil)
    {
        Color cheese = "F0A230";
        // The lower half slips behind the upper one when the mouth opens.
        using var depth = m.At(0, 0, side > 0 ? 0.004 : 0);
        m.Use(Surfaces.Gloss);
        m.Sheet(
            24,
            8,
            (u, v) =>
            {
                var (x, y) = Round(u, v * (Radius - 0.01));
                return new((float)x, (float)y, (float)(0.02 + 0.012 * Math.Sqrt(1 - v * v)));
            },
            flipped: side < 0,
            paint: (_, v) => cheese.Towards("5A2C14", (float)Math.Pow(v, 5))
        );
        // The rind is black, except in a few places.
        m.Use(Surfaces.Satin);
        m.Sheet(
            48,
            10,
            (u, v) =>
            {
                var (up, outwards) = Math.SinCos(v * Math.Tau);
                var (x, y) = Round(u, Radius + outwards * 0.03);
                return new((float)x, (float)y, (float)(0.016 + up * 0.03));
            },
            flipped: side < 0,
            paint: (u, _) => ((Color)"2E1C18").Towards("8A4A20", (float)Math.Pow(Math.Sin(u * 11 + side), 8))
        );
        foreach (var (x, y) in salami)
        {
            m.Use(Surfaces.Satin, "A8201C");
            m.Puff(x, y, 0.03, 0.084, 0.084, 0.02, 2, 7);
            m.Use(Surfaces.Satin, "E8402E");
            m.Puff(x, y, 0.034, 0.068, 0.068, 0.02, 2, 7);
        }
        m.Use(Surfaces.Satin, "3F9A3A");
        foreach (var (x, y) in basil)
            using (m.Tipped(x, y, 0.036, roll: x * 900))
                m.Puff(0, 0, 0, 0.06, 0.03, 0.014, 1.6, 5);
        m.Use(Surfaces.Gloss, "FFFDF2");
        for (var i = 0; i < 4; i++)
            using (m.Tipped(0.03 + i * 0.05 + (side < 0 ? 0.025 : 0), side * 0.008, 0.04, roll: side > 0 ? 180 : 0))
                m.Lathe(0, 0, 0, [(0.027, 0), (0.019, 0.022), (0, 0.046)], 8, exact: true);

        // `u` runs along the outline, from the back of the pizza's head (0), over the top or the chin, to its lips (1).
        (double X, double Y) Round(double u, double away)
        {
            var (sin, cos) = Math.SinCos(u * Math.PI);
            return (-cos * away, side * sin * away);
        }
    }
}
