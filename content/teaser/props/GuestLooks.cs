using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Teaser;

/// <summary>The shapes of the guests who come to see her when a prank is over.</summary>
static class GuestLooks
{
    /// <summary>A chick that takes after her.</summary>
    public static void Heir(MeshBuilder m)
    {
        m.Use(Satin, "FFD52E");
        m.Ball(0, 0.08, 0, 0.15, 4);
        m.Ball(0, 0.19, 0.01, 0.15, 5);
        foreach (var side in BothSides)
        {
            m.Use(Satin, "F7BE1C");
            using (m.Tipped(side * 0.08, 0.1, 0.01, roll: side * -35))
                m.Puff(0, 0, 0, 0.03, 0.085, 0.075, 2, 3);
            m.Use(Satin, Color.White);
            m.Puff(side * 0.033, 0.2, 0.066, 0.052, 0.056, 0.04, 2, 4);
            m.Use(Gloss, "5E9A2E");
            m.Puff(side * 0.031, 0.2, 0.084, 0.026, 0.028, 0.012, 2, 3);
            m.Use(Matt, Ink);
            m.Puff(side * 0.031, 0.2, 0.09, 0.013, 0.014, 0.006, 2, 2);
            m.Bar((side * 0.012, 0.228, 0.092), (side * 0.058, 0.248, 0.075), 0.0065, 6);
            m.Use(Gloss, "E8392E");
            m.Tube(RingAcross(V(side * 0.034, 0.2, 0.088), V(side * 0.18, 0, 1), 0.032, 16), 0.006, 6, closed: true);
            m.Use(Satin, "F27A1A");
            m.Puff(side * 0.035, 0.006, 0.03, 0.045, 0.014, 0.07, 2, 3);
        }
        using (m.Tipped(0, 0.165, 0.076, pitch: 90))
            m.Lathe(0, 0, 0, [(0.02, 0), (0, 0.04)], 8, exact: true);
        using (m.At(0, 0.25, 0, scale: 0.62))
            Bonkfest.Booth.Bun(m);
    }

    /// <summary>A cockroach that has been brought up well. It stands on the origin.</summary>
    public static void Gentleman(MeshBuilder m)
    {
        m.Use(Gloss, "6A2E12");
        m.Puff(0, 0.13, -0.025, 0.15, 0.22, 0.08, 2, 5);
        m.Use(Satin, "C77A3E");
        m.Puff(0, 0.125, 0.012, 0.115, 0.19, 0.06, 2, 5);
        m.Use(Gloss, "7E3A18");
        m.Puff(0, 0.265, 0.005, 0.125, 0.105, 0.1, 2, 5);
        foreach (var side in BothSides)
        {
            m.Use(Gloss, "4A2210");
            m.Tube(Curve.Through(3, (side * 0.03, 0.3, 0.02), (side * 0.075, 0.345, 0.03), (side * 0.12, 0.335, 0.04)), 0.0045, 5);
            if (side < 0)
                m.Tube(Curve.Line((-0.05, 0.19, 0.02), (-0.115, 0.165, 0.03), (-0.085, 0.115, 0.055)), 0.009, 5);
            m.Tube(Curve.Line((side * 0.045, 0.11, 0.02), (side * 0.1, 0.085, 0.03), (side * 0.105, 0.04, 0.04)), 0.008, 5);
            m.Tube(Curve.Line((side * 0.03, 0.05, 0.01), (side * 0.04, 0.008, 0.01), (side * 0.06, 0.006, 0.04)), 0.01, 5);
            m.Use(Satin, Color.White);
            m.Puff(side * 0.03, 0.28, 0.046, 0.048, 0.052, 0.03, 2, 4);
            m.Use(Gloss, Ink);
            m.Ball(side * 0.025, 0.278, 0.06, 0.02, 3);
            m.Use(Matt, "241008");
            m.Tube(
                Curve.Through(3, (0, 0.246, 0.058), (side * 0.03, 0.238, 0.058), (side * 0.055, 0.254, 0.045)),
                0.009,
                6,
                swell: t => 1.2 - t
            );
            m.Use(Satin, Tomato);
            m.Puff(side * 0.022, 0.205, 0.045, 0.042, 0.036, 0.02, 2.5, 3);
        }
    }

    /// <summary>One of the cockroach's arms, hanging at his side. <see cref="ArmUp"/> replaces it while he is lifting his hat.</summary>
    public static void ArmDown(MeshBuilder m)
    {
        m.Use(Gloss, "4A2210");
        m.Tube(Curve.Line((0.05, 0.19, 0.02), (0.115, 0.165, 0.03), (0.085, 0.115, 0.055)), 0.009, 5);
    }

    public static void ArmUp(MeshBuilder m)
    {
        m.Use(Gloss, "4A2210");
        m.Tube(Curve.Line((0.05, 0.19, 0.02), (0.15, 0.22, 0.035), (0.155, 0.35, 0.04)), 0.009, 5);
        m.Ball(0.155, 0.352, 0.045, 0.03, 3);
    }

    /// <summary>A penguin in a striped scarf, with one flipper up like a pupil in class.</summary>
    public static void Penguin(MeshBuilder m) => Penguin(m, isHolding: false);

    /// <summary>The penguin with both flippers on its food.</summary>
    public static void EatingPenguin(MeshBuilder m) => Penguin(m, isHolding: true);

    /// <summary>An icicle that hangs down from her nose, at the origin.</summary>
    public static void NoseIcicle(MeshBuilder m)
    {
        m.Use(Gloss, "8EDCFF");
        m.Lathe(
            0,
            -0.23,
            0,
            Curve.Soft(3, (0, 0), (0.006, 0.05), (0.013, 0.1), (0.015, 0.135), (0.022, 0.18), (0.024, 0.22), (0, 0.235)),
            14
        );
        // A streak of light down the icicle's side.
        m.Use(Glow, Color.White);
        m.Tube(Curve.Through(4, (-0.009, -0.025, 0.02), (-0.007, -0.07, 0.0145), (-0.004, -0.12, 0.011)), 0.0045, 6);
    }

    /// <summary>An ice lolly: the icicle from her nose, on a pencil from her bun.</summary>
    public static void IceLolly(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, roll: 180))
        using (m.Stretched(1.5, 1, 1.5))
            NoseIcicle(m);
        m.Use(Satin, Sun);
        m.Bar((0, -0.1, 0), (0, 0.02, 0), 0.013, 8);
        m.Use(Satin, "F78AA0");
        m.Bar((0, -0.125, 0), (0, -0.1, 0), 0.014, 8);
    }

    /// The scarf is dark, so that the penguin's food stands out against it.
    static readonly Color wine = "7E1736";

    /// <summary>One turn of a scarf around a neck, with the same stripes as the ends.</summary>
    static void Collar(MeshBuilder m, double y, double z, double reach, double radius)
    {
        const int Stripes = 10;
        var ring = Curve.Ring(0, y, z, reach, Stripes * 3);
        for (var i = 0; i < Stripes; i++)
        {
            m.Use(Satin, i % 2 == 0 ? Tomato : wine);
            m.Tube([.. Enumerable.Range(i * 3, 4).Select(at => ring[at % ring.Length])], radius, 9);
        }
    }

    /// <summary>One end of a scarf: flat and broad, with stripes and a fringe. It hangs down from the origin.</summary>
    static void ScarfEnd(MeshBuilder m, double width, double length)
    {
        const int Stripes = 5;
        var high = length / (Stripes + 1);
        for (var i = 0; i < Stripes; i++)
        {
            m.Use(Satin, i % 2 == 0 ? Tomato : wine);
            m.Puff(0, -(i + 0.5) * high, 0, width, high * 1.12, width * 0.2, 7, 4);
        }
        m.Use(Satin, wine);
        for (var i = -2; i <= 2; i++)
            m.Bar((i * width * 0.21, -Stripes * high, 0), (i * width * 0.24, -length * 1.04, 0), width * 0.06, 5);
    }

    static void Penguin(MeshBuilder m, bool isHolding)
    {
        m.Use(Satin, "26324E");
        m.Puff(0, 0.12, 0, 0.17, 0.24, 0.15, 2, 10);
        m.Ball(0, 0.255, 0.005, 0.135, 10);
        m.Use(Satin, Color.White);
        m.Puff(0, 0.11, 0.032, 0.125, 0.185, 0.11, 2, 9);
        foreach (var side in BothSides)
        {
            using (m.At(0, 0.255, 0.005, yaw: side * 23))
            {
                m.Use(Satin, Color.White);
                m.Puff(0, 0.01, 0.064, 0.052, 0.062, 0.022, 2, 5);
                m.Use(Gloss, Ink);
                m.Puff(0, 0.008, 0.074, 0.032, 0.038, 0.014, 2, 4);
                m.Use(Glow, Color.White);
                m.Ball(0.006, 0.018, 0.08, 0.01, 3);
            }
            m.Use(Satin, "26324E");
            if (isHolding)
                m.Tube(Curve.Through(8, (side * 0.075, 0.165, 0.02), (side * 0.085, 0.13, 0.08), (side * 0.014, 0.13, 0.135)), 0.017, 10);
            else
                using (m.Tipped(side * 0.09, 0.15, 0.01, roll: side * (side > 0 ? 115 : 28)))
                    m.Puff(0, side > 0 ? 0.05 : -0.03, 0, 0.035, 0.13, 0.06, 2, 5);
            m.Use(Satin, "F79A1E");
            m.Puff(side * 0.038, 0.006, 0.035, 0.055, 0.016, 0.085, 2, 3);
        }
        using (m.Tipped(0, 0.24, 0.066, pitch: 90))
            m.Lathe(0, 0, 0, [(0.02, 0), (0, 0.045)], 16, exact: true);
        Collar(m, 0.195, 0.005, 0.072, 0.018);
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.022, 0.195, 0.08, pitch: -6))
                ScarfEnd(m, 0.046, 0.09);
    }

    /// <summary>One of the stars that she sees after a blow.</summary>
    public static void Star(MeshBuilder m)
    {
        StarOf(m, StarOutline);
        m.Use(Matt, Ink);
        foreach (var side in BothSides)
            m.Puff(side * 0.022, 0.012, 0.018, 0.014, 0.026, 0.008, 2, 3);
        m.Tube(Curve.Through(3, (-0.03, -0.018, 0.019), (0, -0.036, 0.02), (0.03, -0.018, 0.019)), 0.0045, 6);
    }

    /// <summary>A star that has been bitten. It didn't expect that.</summary>
    public static void BittenStar(MeshBuilder m)
    {
        StarOf(
            m,
            [
                StarCorner(0),
                (-0.01, 0.094),
                (-0.01, 0.072),
                (-0.034, 0.06),
                (-0.026, 0.034),
                (-0.046, 0.022),
                (-0.036, -0.002),
                (-0.062, -0.014),
                (-0.062, -0.036),
                .. Enumerable.Range(4, 6).Select(StarCorner),
            ]
        );
        using (m.At(0.016, -0.006, 0))
            Appalled(m);
    }

    /// <summary>A star that has seen another one being bitten.</summary>
    public static void ScaredStar(MeshBuilder m)
    {
        StarOf(m, StarOutline);
        Appalled(m);
    }

    static void Appalled(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Satin, Color.White);
            m.Puff(side * 0.022, 0.016, 0.018, 0.034, 0.042, 0.012, 2, 4);
            m.Use(Matt, Ink);
            m.Ball(side * 0.02, 0.016, 0.025, 0.011, 3);
        }
        m.Puff(0, -0.03, 0.018, 0.026, 0.032, 0.008, 2, 4);
    }

    public static (double, double)[] StarOutline => [.. Enumerable.Range(0, 10).Select(StarCorner)];

    static (double, double) StarCorner(int i)
    {
        var reach = i % 2 == 0 ? 0.125 : 0.066;
        return (Math.Sin(-i * Math.PI / 5) * reach, Math.Cos(i * Math.PI / 5) * reach);
    }

    static void StarOf(MeshBuilder m, (double, double)[] outline)
    {
        m.Use(Gloss, Sun);
        m.Plate(outline, -0.014, 0.016, 0.008, hasBack: true);
    }
}
