using Content.People;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>What the pranks put on her head, modelled on her rest pose.</summary>
static class HeadwearLooks
{
    const double Face = Vorla.FaceHeight;

    /// <summary>A winter hat, to go with her beard of cream.</summary>
    public static void WinterHat(MeshBuilder m)
    {
        m.Use(Carpet, "E8283E");
        // The hat is wide enough to hide the pencils in her bun.
        using (m.Tipped(0, Face + 0.3, -0.06, pitch: -14))
            m.Puff(0, 0, 0, 0.46, 0.34, 0.3, 2.3, 10);
        // The hat's tip is too heavy, and flops over.
        m.Tube(
            Curve.Through(
                5,
                (0.02, Face + 0.3, -0.06),
                (0.08, Face + 0.385, -0.055),
                (0.18, Face + 0.39, -0.05),
                (0.255, Face + 0.31, -0.04),
                (0.275, Face + 0.22, -0.03)
            ),
            0.13,
            16,
            swell: t => 1.05 - t * 0.8
        );
        m.Use(Carpet, "FFFDF6");
        m.Tube(
            Line(27, t => V(Math.Sin(t * 6.06) * 0.145, Face + 0.172, -0.05 + Math.Cos(t * 6.06) * 0.125)),
            0.036,
            9,
            closed: true,
            swell: t => 1 + 0.14 * Math.Sin(t * 44)
        );
        m.Ball(0.28, Face + 0.18, -0.025, 0.105, 4);
    }

    public static void PlaneInBun(MeshBuilder m)
    {
        using (m.Tipped(0.15, Face + 0.25, 0.1, pitch: 10, yaw: -120, roll: -55))
        using (m.At(0, 0, 0, scale: 0.85))
            PropLooks.Plane(m);
    }

    /// <summary>The paper plane after it has landed on her bun.</summary>
    public static void PlaneOnBun(MeshBuilder m)
    {
        using (m.Tipped(0.04, Face + 0.375, 0.06, pitch: 24, yaw: -72, roll: -28))
        using (m.At(0, 0, 0, scale: 1.25))
            PropLooks.Plane(m);
    }

    /// <summary>Ear muffs like those that people wear beside a runway.</summary>
    public static void EarMuffs(MeshBuilder m)
    {
        m.Use(Satin, "2E2A3A");
        m.Tube(
            Line(
                24,
                t => V(Math.Cos(t * Math.PI) * 0.142, Face + 0.02 + Math.Sin(t * Math.PI) * 0.175, -0.01 + Math.Sin(t * Math.PI) * 0.035)
            ),
            0.012,
            8
        );
        foreach (var side in BothSides)
        {
            m.Use(Satin, "2E2A3A");
            m.Puff(side * 0.135, Face + 0.005, -0.01, 0.04, 0.125, 0.1, 2.6, 6);
            m.Use(Gloss, "FFC81E");
            m.Puff(side * 0.158, Face + 0.005, -0.01, 0.05, 0.115, 0.09, 2.6, 6);
        }
    }

    public static void PlaneAsBeak(MeshBuilder m)
    {
        using (m.Tipped(0, Face - 0.085, 0.4, pitch: 14))
        using (m.At(0, 0, 0, scale: 1.1))
            PropLooks.Plane(m);
    }

    public static void ClownNose(MeshBuilder m)
    {
        m.Use(Gloss, "F0342A");
        m.Ball(0, Face - 0.026, 0.215, 0.062, 4);
    }

    public static void Frizz(MeshBuilder m)
    {
        for (var i = 0; i < 26; i++)
        {
            m.Use(Matt, i % 6 == 0 ? "E4D8E6" : "6A3F5C");
            var (sin, cos) = Math.SinCos((i / 25.0 - 0.5) * 4.2);
            var reach = 0.27 + i % 3 * 0.04;
            Vector3 At(double away, double aside) =>
                V(sin * away + cos * aside, Face + 0.12 + cos * away * 1.2 - sin * aside, -0.03 + i % 2 * 0.04);
            m.Tube([At(0.08, 0), At(reach * 0.6, 0.006), At(reach * 0.92, 0)], 0.045, 5, swell: t => 1 - t * 0.97);
        }
        // Frizzy hair in place of her bun, of which nothing is left.
        for (var i = 0; i < 15; i++)
        {
            m.Use(
                Matt,
                i % 5 == 2 ? "E4D8E6"
                    : i % 2 == 0 ? "6A3F5C"
                    : "7A4A6A"
            );
            var (sin, cos) = Math.SinCos((i * 4 % 15 / 14.0 - 0.5) * 1.9);
            var reach = 0.27 + i * 3 % 4 * 0.025;
            Vector3 At(double away) => V(sin * away * 1.05, Face + 0.13 + cos * away, 0.06 + i % 3 * 0.014);
            m.Tube([At(0.01), At(reach * 0.55), At(reach)], 0.052, 5, swell: t => 1 - t * 0.97);
        }
    }

    /// <summary>Icicles on her pencils and her glasses, and the red nose and cheeks that the cold has given her.</summary>
    public static void Icicles(MeshBuilder m)
    {
        m.Use(Satin, "F4707C");
        m.Puff(0, Face - 0.028, 0.2, 0.046, 0.044, 0.06, 2, 6);
        m.Use(Satin, "F79AA0");
        foreach (var side in BothSides)
            Stains.Dab(m, side * 0.066, -0.046, 0.042, 0.034, 0.012);
        m.Use(Gloss, "EAFAFF");
        foreach (var side in BothSides)
            Hang(side * 0.129, 0.03, 0.05, 0.14 + side * 0.015, 0.016);
        // Icicles hang from both ends of each pencil in her bun.
        Hang(0.165, 0.342, -0.01, 0.1, 0.018);
        Hang(-0.168, 0.248, -0.058, 0.13, 0.018);
        Hang(-0.142, 0.39, -0.01, 0.08, 0.017);
        Hang(0.165, 0.228, -0.058, 0.1, 0.017);

        void Hang(double x, double y, double z, double length, double radius) =>
            m.Lathe(x, Face + y - length, z, [(0, 0), (radius * 0.45, length * 0.55), (radius, length), (0, length + 0.01)], 8);
    }
}
