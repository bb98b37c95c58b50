using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Teaser;

/// <summary>The shapes of everything that her <see cref="Encores"/> need.</summary>
static class EncoreLooks
{
    static readonly Material litGlass = new("Lit glass") { Roughness = 0.3f, Glow = 0.35f },
        chalkLine = new("Chalk on slate") { Roughness = 1, Glow = 0.35f };

    /// <summary>The paper plane unfolded: it was homework, and she has marked it. The lower edge is at the origin.</summary>
    public static void Homework(MeshBuilder m)
    {
        m.Use(PropLooks.Paper, Color.White);
        m.Box(0, 0, 0, 0.27, 0.35, 0.004, 0.001);
        m.Use(Matt, "9CC4EA");
        for (var i = 0; i < 6; i++)
            m.Box(0, 0.05 + i * 0.048, 0.0025, 0.22, 0.004, 0.002, 0.0005);
        m.Use(Matt, "E0281E");
        m.Tube(Curve.Line((0.035, 0.08, 0.012), (0.035, 0.27, 0.012), (-0.06, 0.275, 0.012)), 0.0145, 6);
        m.Bar((0.035, 0.18, 0.012), (-0.04, 0.183, 0.012), 0.0145, 6);
        m.Tube(Line(26, t => V(Math.Cos(t * 7) * (0.108 + t * 0.008), 0.175 + Math.Sin(t * 7) * (0.138 + t * 0.01), 0.01)), 0.0055, 5);
    }

    /// <summary>The last piece of the cake. It stands on the origin.</summary>
    public static void Slice(MeshBuilder m)
    {
        CakeFrom(m, _ => -0.1);
        m.Use(Gloss, "E8243A");
        m.Ball(-0.03, 0.175, 0, 0.06, 5);
    }

    /// <summary>The piece of cake after she has bitten into it. Her teeth can be counted.</summary>
    public static void BittenSlice(MeshBuilder m) =>
        CakeFrom(
            m,
            y =>
                ((double[])[0.045, 0.09, 0.135, 0.18])
                    .Select(tooth => 0.028 * 0.028 - (y - tooth) * (y - tooth))
                    .Where(inside => inside > 0)
                    .Select(Math.Sqrt)
                    .DefaultIfEmpty(-0.1)
                    .Max()
        );

    /// <summary>The plate with a few crumbs. She holds it up as if there had never been any cake.</summary>
    public static void CleanPlate(MeshBuilder m)
    {
        Plate(m);
        m.Use(Satin, "8A4E2A");
        foreach (
            var (x, z, size) in (ReadOnlySpan<(double, double, double)>)[(0.03, 0.02, 0.022), (-0.04, 0.045, 0.016), (0.065, -0.03, 0.014)]
        )
            m.Puff(x, 0.014, z, size, size * 0.8, size, 3, 3);
    }

    static void Plate(MeshBuilder m)
    {
        m.Use(Gloss, Color.White);
        m.Lathe(0, 0, 0, [(0, 0), (0.075, 0), (0.135, 0.018), (0.13, 0.022), (0.075, 0.008), (0, 0.008)], 32);
        m.Use(Gloss, "3468B8");
        m.Tube(Curve.Ring(0, 0.021, 0, 0.132, 32), 0.005, 6, closed: true);
    }

    /// <summary>A slice of cake on its plate.</summary>
    /// <param name="begins">Returns the x at which the cake begins at a given height.</param>
    static void CakeFrom(MeshBuilder m, Func<double, double> begins)
    {
        Plate(m);
        var low = 0.01;
        foreach (
            var (color, high, wider) in (ReadOnlySpan<(string, double, double)>)
                [("8A4E2A", 0.046, 0), ("FFF3DC", 0.018, 0.002), ("8A4E2A", 0.046, 0), ("FF8FBC", 0.03, 0.006)]
        )
        {
            var from = low;
            m.Use(Satin, color);
            m.Plate(
                [
                    (0.1 + wider, from),
                    (0.1 + wider, from + high),
                    .. Enumerable.Range(0, 7).Select(i => from + high * (1 - i / 6.0)).Select(y => (begins(y) - wider, y)),
                ],
                -0.06 - wider,
                0.06 + wider,
                0.004,
                hasBack: true
            );
            low += high;
        }
        m.Use(Satin, "FFF3DC");
        m.Lathe(0.062, low - 0.004, 0, Curve.Soft(3, (0.034, 0), (0.038, 0.01), (0.026, 0.026), (0.01, 0.044), (0, 0.048)), 18);
    }

    /// <summary>Her winter hat, held in her hand.</summary>
    public static void HatInHand(MeshBuilder m)
    {
        using var _ = m.At(0, -People.Vorla.FaceHeight - 0.13, 0.05);
        HeadwearLooks.WinterHat(m);
    }

    /// <summary>A fork for breakfast. The grip is at the origin.</summary>
    public static void Fork(MeshBuilder m)
    {
        Handle(m);
        m.Bar((0, 0.08, 0), (0, 0.17, 0), 0.011);
        m.Puff(0, 0.19, 0, 0.085, 0.06, 0.022, 2.6, 4);
        for (var i = -1; i <= 1; i++)
            m.Bar((i * 0.032, 0.19, 0), (i * 0.032, 0.3, 0), 0.0095);
    }

    /// <summary>The fork with the yolk on it, and whatever came along with it.</summary>
    public static void ForkWithEgg(MeshBuilder m)
    {
        Fork(m);
        m.Use(Gloss, "FFFDF6");
        m.Moulded(
            new Clay(0.02)
                .Ball(V(0, 0.275, 0.01), V(0.06, 0.046, 0.02))
                .Ball(V(-0.036, 0.238, 0.012), V(0.022, 0.045, 0.014))
                .Ball(V(0.04, 0.245, 0.012), V(0.024, 0.034, 0.014)),
            0.01
        );
        m.Use(Gloss, "FFB312");
        m.Puff(0.005, 0.28, 0.03, 0.086, 0.08, 0.04, 2, 6);
    }

    public static void Knife(MeshBuilder m)
    {
        Handle(m);
        m.Plate(
            [(-0.016, 0.08), (0.018, 0.08), (0.034, 0.2), (0.03, 0.27), (0.006, 0.31), (-0.016, 0.3)],
            -0.006,
            0.006,
            0.003,
            hasBack: true
        );
    }

    static void Handle(MeshBuilder m)
    {
        m.Use(Satin, Tomato);
        m.Lathe(0, -0.07, 0, [(0, 0), (0.019, 0.006), (0.022, 0.05), (0.015, 0.155), (0, 0.16)], 12);
        m.Use(Satin, "B4C6DC");
    }

    /// <summary>A school slate. Its centre is at the origin.</summary>
    public static void Slate(MeshBuilder m)
    {
        m.Use(Matt, "24403C");
        m.Box(0, -0.16, 0, 0.46, 0.32, 0.014, 0.002);
        m.Use(Satin, "F0A640");
        foreach (var side in BothSides)
        {
            m.Bar((side * 0.235, -0.165, 0), (side * 0.235, 0.165, 0), 0.017);
            m.Bar((-0.235, side * 0.165, 0), (0.235, side * 0.165, 0), 0.017);
        }
    }

    /// <summary>A drawing of the player as she sees him: as a pig.</summary>
    public static void JoryAsPig(MeshBuilder m)
    {
        using var big = m.At(0, -0.012, 0, scale: 1.36);
        Pig(m);
        foreach (var x in (double[])[-0.025, 0, 0.025])
            Stroke(m, (x * 0.4, 0.068), (x, 0.105), (x * 1.6 + 0.012, 0.118));
    }

    public static void WelnaAsPig(MeshBuilder m)
    {
        using var big = m.At(0, -0.012, 0, scale: 1.36);
        Pig(m);
        foreach (var side in BothSides)
        {
            Stroke(m, (side * 0.1, -0.01), (side * 0.135, -0.03), (side * 0.15, -0.09));
            Stroke(m, (side * 0.1, -0.02), (side * 0.115, -0.055), (side * 0.15, -0.09));
        }
        Stroke(m, (-0.04, 0.06), (0, 0.035), (0.04, 0.06));
    }

    static void Pig(MeshBuilder m)
    {
        m.Use(chalkLine, Color.White);
        Round(0, -0.02, 0.102, 0.09);
        Round(0, -0.04, 0.038, 0.024);
        Stroke(m, (-0.036, -0.076), (0, -0.088), (0.036, -0.076));
        foreach (var side in BothSides)
        {
            m.Ball(side * 0.036, 0.016, 0.011, 0.02, 3);
            m.Puff(side * 0.014, -0.04, 0.011, 0.012, 0.022, 0.012, 2, 3);
            m.Tube(Curve.Line((side * 0.05, 0.057, 0.011), (side * 0.108, 0.098, 0.011), (side * 0.094, 0.018, 0.011)), 0.0062, 6);
        }

        void Round(double x, double y, double wide, double high) =>
            m.Tube(Line(30, t => V(x + Math.Sin(t * Math.Tau) * wide, y + Math.Cos(t * Math.Tau) * high, 0.011)), 0.0062, 6, closed: true);
    }

    static void Stroke(MeshBuilder m, params (double X, double Y)[] way) =>
        m.Tube(Curve.Through(4, [.. way.Select(at => (at.X, at.Y, 0.011))]), 0.0062, 6);

    /// <summary>The remains of the burger after the bang.</summary>
    public static void BurntBurger(MeshBuilder m)
    {
        m.Use(Matt, "8A5E3A");
        m.Puff(0, 0.022, 0, 0.21, 0.044, 0.21, 2.4, 8);
        m.Use(Matt, "2E2632");
        m.Puff(0, 0.058, 0, 0.226, 0.05, 0.226, 2.4, 8);
        m.Use(Matt, "5E7A2E");
        m.Lathe(0, 0.08, 0, [(0.09, 0), (0.118, 0.006), (0.09, 0.014)], 28, angle => 1 + 0.1 * Math.Sin(angle * 7));
        m.Use(Matt, "9A6436");
        m.Lathe(0, 0.09, 0, [(0.1, 0), (0.108, 0.012), (0.094, 0.044), (0.05, 0.062), (0.03, 0.05), (0, 0.048)], 24);
        // The stump of the dynamite in the burger has opened like a flower.
        m.Use(Satin, Tomato);
        for (var i = 0; i < 6; i++)
            using (m.At(0, 0.14, 0, i * 60))
                m.Tube(
                    Curve.Through(3, (0, 0, 0.012), (0, 0.045, 0.02), (0, 0.055, 0.055), (0, 0.03, 0.075)),
                    0.011,
                    6,
                    swell: t => 1.2 - t * 0.8
                );
    }

    /// <summary>The F that she has given the paper plane, written on its wing.</summary>
    public static void FOnWing(MeshBuilder m)
    {
        m.Use(Matt, "E0281E");
        m.Tube(Curve.Line((0.028, 0.036, 0.02), (0.028, 0.042, -0.12), (0.085, 0.046, -0.12)), 0.007, 6);
        m.Bar((0.028, 0.04, -0.05), (0.068, 0.042, -0.05), 0.007);
    }

    /// <summary>A wand like those that guide aeroplanes to their gates. The grip is at the origin.</summary>
    public static void Wand(MeshBuilder m)
    {
        m.Use(Satin, Ink);
        m.Bar((0, -0.05, 0), (0, 0.07, 0), 0.022);
        m.Use(Satin, Color.White);
        m.Lathe(0, 0.06, 0, [(0.03, 0), (0.042, 0.022), (0.042, 0.034), (0, 0.036)], 18);
        m.Use(litGlass, "FF3A16");
        m.Lathe(0, 0.09, 0, [(0.036, 0), (0.016, 0.3), (0.008, 0.312), (0, 0.314)], 18);
        m.Use(Satin, Color.White);
        m.Lathe(0, 0.2, 0, [(0.0295, 0), (0.0265, 0.045)], 18, exact: true);
    }

    /// <summary>A ruler. The grip is at the origin.</summary>
    public static void Ruler(MeshBuilder m)
    {
        // A short crosspiece turns the ruler into a sword.
        m.Use(Satin, Tomato);
        m.Box(0, 0.06, 0.012, 0.24, 0.045, 0.014, 0.004);
        m.Use(Satin, Sun);
        m.Box(0, -0.06, 0, 0.065, 0.62, 0.014, 0.004);
        m.Use(Matt, Ink);
        for (var i = 0; i < 18; i++)
            m.Box(i % 3 == 0 ? -0.017 : -0.023, 0.03 + i * 0.029, 0.0075, i % 3 == 0 ? 0.03 : 0.018, 0.005, 0.002, 0.0005);
    }

    /// <summary>The player's mark for her performance, out of ten. His fist holds it at the origin.</summary>
    public static void Score(MeshBuilder m)
    {
        m.Use(PropLooks.Paper, Color.White);
        m.Box(0, -0.1, 0, 0.25, 0.33, 0.006, 0.002);
        m.Use(Matt, "E0281E");
        m.Tube(
            Curve.Through(
                5,
                (0.06, 0.135, 0.008),
                (0.035, 0.185, 0.008),
                (-0.02, 0.19, 0.008),
                (-0.055, 0.145, 0.008),
                (-0.03, 0.085, 0.008),
                (0.06, 0.005, 0.008)
            ),
            0.0165,
            8
        );
        m.Bar((0.06, 0.005, 0.008), (-0.065, 0.005, 0.008), 0.0165, 8);
    }

    /// <summary>A trophy for the best death of the year. The stem is at the origin.</summary>
    public static void Trophy(MeshBuilder m)
    {
        m.Use(Satin, "5A2A4A");
        m.Lathe(0, -0.13, 0, [(0, 0), (0.062, 0.002), (0.058, 0.055), (0, 0.057)], 20);
        m.Use(Gloss, Sun);
        m.Lathe(
            0,
            -0.075,
            0,
            [(0.045, 0), (0.016, 0.025), (0.014, 0.08), (0.05, 0.1), (0.09, 0.15), (0.105, 0.25), (0.112, 0.26), (0.1, 0.26), (0, 0.16)],
            28
        );
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(4, (side * 0.1, 0.15, 0), (side * 0.16, 0.15, 0), (side * 0.155, 0.08, 0), (side * 0.075, 0.05, 0)),
                0.012,
                7
            );
        m.Use(Satin, Tomato);
        using (m.At(0, 0.115, 0.1, scale: 0.42))
            m.Plate(GuestLooks.StarOutline, -0.014, 0.016, 0.008, hasBack: true);
    }

    public static void Sunflower(MeshBuilder m)
    {
        m.Use(Satin, "3E9A4A");
        m.Tube(Curve.Through(4, (0, -0.2, 0), (0.008, -0.05, 0.01), (0, 0.1, 0)), 0.011, 6);
        m.Use(Satin, "FFC21E");
        for (var i = 0; i < 12; i++)
            using (m.Tipped(0, 0.13, 0, roll: i * 30))
                m.Puff(0, 0.08, i % 2 * 0.006, 0.045, 0.1, 0.016, 2, 3);
        m.Use(Satin, "7A3E1C");
        m.Puff(0, 0.13, 0.01, 0.095, 0.095, 0.04, 2, 5);
    }

    /// <summary>The hole that her bun has knocked into the ceiling, whose underside is at the origin.</summary>
    public static void CeilingHole(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, pitch: 90))
        {
            m.Use(Matt, "FBF6FC");
            m.Plate(Broken(0.335, 0.07), 0, 0.03, 0.012);
            m.Use(Matt, "33243E");
            m.Plate(Broken(0.27, 0.06), 0.02, 0.034, 0.002);
        }
        m.Use(Matt, "A295AC");
        foreach (
            var (way, length) in ((double, double)[])
                [(20, 0.42), (75, 0.26), (118, 0.5), (170, 0.32), (215, 0.36), (262, 0.24), (318, 0.46)]
        )
        {
            var angle = way * Math.PI / 180;
            Crack(angle, 0.3, length, 0.02);
            Crack(angle + 0.07, 0.3 + length * 0.45, length * 0.35, 0.011, turned: 0.6);
        }

        static (double, double)[] Broken(double across, double depth) =>
            [
                .. Enumerable
                    .Range(0, 22)
                    .Select(i =>
                    {
                        var (sin, cos) = Math.SinCos(i * Math.Tau / 22);
                        var reach = across - i % 2 * depth + i * 5 % 4 * 0.012;
                        return (cos * reach, sin * reach);
                    }),
            ];

        // The cracks consist of straight pieces, because that is how plaster breaks.
        void Crack(double angle, double from, double length, double thick, double turned = 0) =>
            m.Tube(
                Line(
                    5,
                    t =>
                    {
                        var away = from + t * length;
                        var aside = (Math.Round(t * 5) % 2 - 0.5) * 0.06 * (1 - t * 0.5) + t * length * turned;
                        var (sin, cos) = Math.SinCos(angle);
                        return V(cos * away - sin * aside, 0.004, sin * away + cos * aside);
                    }
                ),
                thick,
                4,
                swell: t => 1.05 - t
            );
    }

    /// <summary>The bun that the player adds to her drawing of him: now it is a drawing of her.</summary>
    public static void HerBun(MeshBuilder m)
    {
        m.Use(chalkLine, Addition);
        m.Puff(0, 0.112, 0.024, 0.13, 0.088, 0.018, 2.2, 5);
        m.Use(chalkLine, "FFE04A");
        m.Bar((-0.1, 0.145, 0.038), (0.1, 0.085, 0.038), 0.007);
        m.Bar((0.1, 0.145, 0.038), (-0.1, 0.085, 0.038), 0.007);
    }

    public static void RedChalk(MeshBuilder m)
    {
        m.Use(Matt, Addition);
        m.Bar((-0.04, 0, 0), (0.07, 0.05, 0), 0.016);
    }

    public static void HerGlasses(MeshBuilder m)
    {
        m.Use(chalkLine, Addition);
        foreach (var side in BothSides)
            m.Tube(
                Line(18, t => V(side * 0.042 + Math.Sin(t * Math.Tau) * 0.037, 0.008 + Math.Cos(t * Math.Tau) * 0.031, 0.02)),
                0.011,
                6,
                closed: true
            );
    }

    static readonly Color Addition = "FF4F94";

    /// <summary>Cracks in the pane of glass between her and the player, at which she knocks.</summary>
    public static void Cracks(MeshBuilder m)
    {
        for (var i = 0; i < 11; i++)
        {
            var angle = i * Math.Tau / 11 + i % 3 * 0.12;
            // The cracks are shorter towards her face, so that it can be seen.
            var length = (0.13 + i * 5 % 7 * 0.028) * (Math.Cos(angle) < -0.2 ? 0.6 : 1);
            m.Use(Glow, "F2FBFF");
            m.Tube(Line(5, t => Out(angle + (i % 2 * 2 - 1) * 0.1 * Math.Sin(t * 6), 0.008 + t * length)), 0.0046, 4, swell: t => 1.15 - t);
            m.Tube([Out(angle, 0.07 + i % 2 * 0.02), Out(angle + Math.Tau / 11, 0.08)], 0.0028, 4);
        }

        static Vector3 Out(double angle, double away) => V(Math.Cos(angle) * away, Math.Sin(angle) * away, 0);
    }

    /// <summary>A bee that is sorry for stinging her, dressed as a nurse.</summary>
    public static void Nurse(MeshBuilder m)
    {
        Bee(m);
        using var _ = m.Tipped(0, 0.085, 0.045, pitch: -8);
        m.Use(Satin, Color.White);
        m.Puff(0, 0.012, 0, 0.085, 0.05, 0.06, 4, 5);
        m.Use(Gloss, "E8243A");
        m.Puff(0, 0.014, 0.03, 0.03, 0.01, 0.006, 5, 3);
        m.Puff(0, 0.014, 0.03, 0.01, 0.03, 0.006, 5, 3);
    }

    /// <summary>A bee as large as her nose. It faces along +z.</summary>
    public static void Bee(MeshBuilder m)
    {
        m.Use(Satin, "FFC81E");
        m.Puff(0, 0, -0.05, 0.13, 0.125, 0.17, 2, 7);
        m.Ball(0, 0.03, 0.05, 0.115, 7);
        m.Use(Satin, "33243E");
        foreach (var (z, size) in (ReadOnlySpan<(double, double)>)[(-0.1, 0.108), (-0.055, 0.132), (-0.012, 0.122)])
            m.Puff(0, 0, z, size, size * 0.97, 0.024, 2.4, 6);
        m.Puff(0, 0, -0.137, 0.02, 0.02, 0.05, 2, 3);
        foreach (var side in BothSides)
        {
            m.Use(Satin, "33243E");
            m.Tube(Curve.Through(4, (side * 0.02, 0.075, 0.06), (side * 0.045, 0.12, 0.07), (side * 0.06, 0.125, 0.095)), 0.0045, 6);
            m.Ball(side * 0.06, 0.125, 0.095, 0.018, 3);
            m.Tube(Curve.Through(4, (side * 0.045, -0.02, 0.03), (side * 0.05, -0.05, 0.06), (side * 0.03, -0.06, 0.09)), 0.006, 6);
            m.Use(Gloss, Color.White);
            m.Puff(side * 0.026, 0.042, 0.09, 0.044, 0.052, 0.034, 2, 5);
            m.Use(Gloss, Ink);
            m.Puff(side * 0.023, 0.04, 0.105, 0.02, 0.026, 0.012, 2, 4);
            m.Use(Satin, "DDF3FF");
            using (m.Tipped(side * 0.03, 0.05, -0.035, pitch: -20, roll: side * -38))
                m.Puff(0, 0.07, 0, 0.075, 0.15, 0.012, 2, 5);
        }
        m.Use(Matt, "7A2A1E");
        m.Tube(Curve.Through(4, (-0.018, 0.006, 0.1), (0, -0.004, 0.104), (0.018, 0.006, 0.1)), 0.004, 6);
    }

    public static void CrossedPlasters(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.Tipped(0, 0, side * 0.002, roll: side * 42))
            {
                m.Use(Matt, "F2B27A");
                m.Puff(0, 0, 0, 0.2, 0.06, 0.008, 7, 4);
                m.Use(Matt, "FFE3C2");
                m.Puff(0, 0, 0.004, 0.062, 0.05, 0.006, 7, 3);
            }
    }
}
