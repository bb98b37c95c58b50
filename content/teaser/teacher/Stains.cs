using Content.People;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>What sticks to her or grows on her. Most are modelled on her as she stands at rest; splats for a spot lie around 0 and look along +z.</summary>
static class Stains
{
    const double Face = Vorla.FaceHeight;
    static readonly Color white = "FFFDF6",
        yolk = "FFB312",
        shell = "FFEBCB",
        icing = "F76FA8",
        sponge = "8A4E2A",
        hair = "563149",
        plaster = "F0AE7A";

    public static readonly Color[] Berries = ["7A2FD0", "D82A5C", "4A4FD8"];

    public static readonly Mesh[] BurstBerries =
    [
        .. Berries.Select((color, i) => MeshBuilder.Later($"Burst berry {i}", m => BurstBerry(m, color))),
    ];

    public static Mesh[] BerryPatches(int side) =>
        [.. Berries.Select((color, i) => MeshBuilder.Later($"Berry patch {i} {side}", m => BerryPatch(m, color, side)))];

    static readonly Material chalk = new("Chalk marks") { Roughness = 1, Glow = 0.4f };

    static readonly Dictionary<string, Mesh> worn = [];

    /// <summary>The shape, moved by one bone.</summary>
    public static Mesh On(Bone bone, Action<MeshBuilder> shape)
    {
        var name = "Worn " + shape.Method.Name;
        return worn.TryGetValue(name, out var known) ? known : worn[name] = MovedBy(name, [(bone, shape)]);
    }

    /// <summary>A lump on the skin, so far from the middle of her face.</summary>
    static void Dab(MeshBuilder m, double x, double y, double width, double height, double thick = 0.03, double proud = 0)
    {
        var z = Math.Max(0.045, Vorla.FaceShape.Surface.Depth((float)x, (float)(Face + y)));
        using (m.Tipped(x, Face + y, z + proud, pitch: -Math.Max(0, y - 0.05) * 380, yaw: x * 380))
            m.Puff(0, 0, 0, width, height, thick, 2, 5);
    }

    // -- thrown

    /// <summary>She is so angry that it fries on her forehead.</summary>
    public static void EggOnFace(MeshBuilder m)
    {
        m.Use(Satin, "D9913C");
        Spread(m, 0.004, 0.118, a => 0.094 + 0.007 * Math.Sin(a * 3) + 0.006 * Math.Sin(a * 5 + 1), 0.7, 0.008);
        m.Use(Gloss, white);
        Spread(m, 0.004, 0.118, a => 0.087 + 0.007 * Math.Sin(a * 3) + 0.006 * Math.Sin(a * 5 + 1), 0.7, 0.02);
        using (m.Tipped(-0.1, Face + 0.2, 0.055, pitch: 25, roll: 30))
            HalfShell(m);
    }

    /// <summary>The best of it, which she eats first.</summary>
    public static void FriedYolk(MeshBuilder m)
    {
        m.Use(Gloss, yolk);
        Spread(m, -0.008, 0.12, _ => 0.04, 0.85, 0.052);
    }

    /// <summary>A puddle on her skin, round a place that is told from the middle of her face.</summary>
    static void Spread(MeshBuilder m, double x, double y, Func<double, double> reach, double flat, double thick) =>
        m.Sheet(
            40,
            6,
            (u, t) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                var away = reach(u * Math.Tau) * Math.Max(t, 0.01);
                return OnSkin(x + cos * away, y + sin * away * flat, thick * Math.Sqrt(1 - 0.999 * t * t * t * t));
            },
            closed: true,
            flipped: true
        );

    static Vector3 OnSkin(double x, double y, double proud = 0.004) =>
        V(x, Face + y, Math.Max(0.04, Vorla.FaceShape.Surface.Depth((float)x, (float)(Face + y))) + proud);

    static void HalfShell(MeshBuilder m)
    {
        m.Use(Satin, shell);
        m.Lathe(0, 0, 0, [(0.04, 0), (0.038, 0.025), (0.024, 0.05), (0, 0.06)], 12, angle => 1 + 0.04 * Math.Cos(angle * 6));
    }

    public static void EggOnBody(MeshBuilder m)
    {
        Splat(m, white, 0.15);
        m.Use(Gloss, yolk);
        m.Puff(0.015, 0, 0.035, 0.105, 0.1, 0.05, 2, 6);
        Drip(m, V(0.02, -0.03, 0.04), 0.15, 0.016);
        using (m.Tipped(-0.07, 0.06, 0.02, pitch: 50, roll: 40))
            HalfShell(m);
    }

    /// <summary>Beard and moustache of cream, and a cherry for a nose.</summary>
    public static void CakeOnFace(MeshBuilder m)
    {
        m.Use(Satin, white);
        for (var i = -5; i <= 5; i++)
        {
            var aside = i / 5.0;
            var low = 1 - aside * aside;
            m.Tube(
                Curve.Through(
                    4,
                    (aside * 0.122, Face - 0.01 - low * 0.125, 0.035 + low * 0.06),
                    (aside * 0.13, Face - 0.075 - low * 0.13, 0.05 + low * 0.075),
                    (aside * 0.1 + i % 2 * 0.012, Face - 0.13 - low * 0.17, 0.045 + low * 0.07)
                ),
                0.03,
                9,
                swell: t => 0.75 + 0.5 * Math.Sin(t * 2.6) - t * t * 0.95
            );
        }
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(
                    4,
                    (side * 0.006, Face - 0.062, 0.165),
                    (side * 0.05, Face - 0.078, 0.15),
                    (side * 0.092, Face - 0.07, 0.125),
                    (side * 0.118, Face - 0.035, 0.115)
                ),
                0.021,
                9,
                swell: t => 1.1 - t * t * 0.9
            );
        m.Use(Gloss, "E8243A");
        m.Ball(0, Face - 0.026, 0.222, 0.054, 7);
    }

    /// <summary>With such a beard it is the right one.</summary>
    public static void WinterHat(MeshBuilder m)
    {
        m.Use(Carpet, "E8283E");
        // So wide that her pencils are inside.
        using (m.Tipped(0, Face + 0.3, -0.06, pitch: -14))
            m.Puff(0, 0, 0, 0.46, 0.34, 0.3, 2.3, 10);
        // Its tip is too heavy, and hangs over.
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
        m.Use(Carpet, white);
        m.Tube(
            Line(27, t => V(Math.Sin(t * 6.06) * 0.145, Face + 0.172, -0.05 + Math.Cos(t * 6.06) * 0.125)),
            0.036,
            9,
            closed: true,
            swell: t => 1 + 0.14 * Math.Sin(t * 44)
        );
        m.Ball(0.28, Face + 0.18, -0.025, 0.105, 4);
    }

    /// <summary>It has been tasted.</summary>
    public static void CreamLips(MeshBuilder m)
    {
        m.Use(Satin, white);
        foreach (var side in BothSides)
            m.Tube(Line(6, t => OnSkin(side * (0.004 + t * 0.052), -0.066 - t * t * 0.016, 0.008)), 0.014, 8, swell: t => 1.1 - t * 0.6);
        m.Use(Gloss, "E8243A");
        m.Ball(0.005, Face - 0.018, 0.225, 0.036, 5);
    }

    /// <summary>It has burst on her front, and runs down in thick tongues.</summary>
    public static void CakeOnBody(MeshBuilder m)
    {
        var icing = new Clay(0.045)
            .Ball(V(0, 0.02, 0), V(0.08, 0.06, 0.032))
            .Ball(V(-0.07, 0.055, -0.014), V(0.042, 0.036, 0.024))
            .Ball(V(0.06, 0.065, -0.01), V(0.05, 0.04, 0.026));
        foreach (
            var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.085, 0.05), (-0.045, 0.17), (0.005, 0.09), (0.052, 0.2), (0.09, 0.04)]
        )
            icing.Drips(V(x, -0.01, 0.006 - x * x * 2.5), length, 0.021);
        m.Use(Gloss, "F57FB2");
        m.Moulded(icing, 0.011);
        // One piece still holds together, and its cherry has come loose.
        using (m.Tipped(-0.02, 0.04, 0.035, pitch: 14, roll: 28))
            foreach (var (layer, color) in ((Color[])[sponge, white, sponge, white]).Index())
            {
                m.Use(Satin, color);
                m.Puff(0, (layer - 1.5) * 0.026, 0, 0.125 - layer * 0.01, 0.03, 0.055, 4, 6);
            }
        m.Use(Gloss, "E8243A");
        m.Ball(0.062, -0.025, 0.036, 0.044, 6);
    }

    static void BurstBerry(MeshBuilder m, Color color) => Splat(m, color, 0.085);

    /// <summary>It has blotted out one of her lenses, and the juice runs round her head like a ribbon.</summary>
    static void BerryPatch(MeshBuilder m, Color color, int side)
    {
        using var _ = m.At(-EyeSpot(side).X, -Face - 0.014, -EyeSpot(side).Z);
        m.Use(Matt, color.Towards(Color.Black, 0.78f));
        m.Sheet(
            36,
            4,
            (u, t) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                var away = Math.Max(t, 0.01) * (0.051 + 0.003 * Math.Sin(u * Math.Tau * 3 + 1));
                return V(
                    side * 0.054 + cos * away,
                    Face + 0.015 + sin * away * 0.95,
                    EyeSpot(side).Z + 0.012 + 0.004 * (1 - t * t) - cos * side * away * 0.25
                );
            },
            closed: true,
            flipped: true
        );
        m.Tube(Line(9, t => OnSkin(side * (0.04 - t * 0.19), 0.045 + t * 0.146, 0.034 + (1 - t) * 0.016)), 0.0125, 8);
        m.Tube(Line(5, t => OnSkin(side * (0.09 + t * 0.045), -0.012 - t * 0.03, 0.03 - t * 0.02)), 0.0125, 8);
    }

    /// <summary>From the joint of her head.</summary>
    public static Vector3 EyeSpot(int side) => V(side * 0.055, Face + 0.014 - Vorla.Bones.Measures.Head, 0.158);

    /// <summary>A soft blot that runs down.</summary>
    static void Splat(MeshBuilder m, Color color, double radius)
    {
        m.Use(Gloss, color);
        m.Sheet(
            60,
            5,
            (u, t) =>
            {
                var angle = u * Math.Tau;
                var away =
                    radius
                    * Math.Max(t, 0.01)
                    * (0.72 + 0.1 * Math.Sin(angle * 2 + 0.5) + 0.09 * Math.Sin(angle * 5 + 1) + 0.07 * Math.Sin(angle * 7 + 2.5));
                var x = Math.Cos(angle) * away;
                return V(
                    x,
                    Math.Sin(angle) * away * 0.9,
                    radius * (0.08 + 0.16 * Math.Sqrt(1 - 0.999 * t * t * t)) - x * x / radius * 0.25
                );
            },
            closed: true,
            flipped: true
        );
        foreach (
            var (x, length, wide) in (ReadOnlySpan<(double, double, double)>)[(-0.42, 0.75, 0.085), (0.02, 1.25, 0.11), (0.4, 0.5, 0.075)]
        )
            Drip(m, V(x * radius, -radius * 0.4, radius * 0.12), radius * length, radius * wide);
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(0.95, 0.8, 0.2), (-1.05, 0.45, 0.15), (-0.6, 0.95, 0.12)])
            m.Puff(x * radius, y * radius, 0, size * radius, size * radius * 1.2, size * radius * 0.6, 2, 3);
    }

    static void Drip(MeshBuilder m, Vector3 from, double length, double radius)
    {
        m.Tube(Line(6, t => from + V(Math.Sin(t * 5) * radius * 0.4, -t * length, 0)), radius, 6, swell: t => 1.2 - t * 0.7);
        m.Puff(from.X, from.Y - length, from.Z, radius * 2.2, radius * 3, radius * 2, 2, 3);
    }

    /// <summary>It has made a cat of her on its way past.</summary>
    public static void ChalkOnFace(MeshBuilder m)
    {
        m.Use(Matt, "4A9CF0");
        m.Puff(0, Face - 0.027, 0.208, 0.052, 0.05, 0.062, 2, 6);
        foreach (var side in BothSides)
        {
            for (var i = -1; i <= 1; i++)
                m.Tube(Line(5, t => OnSkin(side * (0.035 + t * 0.06), -0.066 + i * (0.008 + t * 0.018))), 0.0055, 4);
            using (m.Tipped(side * 0.1, Face + 0.145, 0.02, roll: side * -18))
            {
                m.Use(Matt, "4A9CF0");
                m.Puff(0, 0.06, 0, 0.1, 0.16, 0.05, 2, 6, Pointed);
                m.Use(Matt, "FF9AC0");
                m.Puff(0, 0.045, 0.018, 0.055, 0.1, 0.03, 2, 5, Pointed);
                m.Use(Matt, "4A9CF0");
            }
        }

        static Vector3 Pointed(Vector3 at) => at with { X = at.X * (1 - Math.Clamp(at.Y * 9, -0.4f, 0.75f)) };
    }

    /// <summary>A scrawl on her cardigan.</summary>
    public static void ChalkOnBody(MeshBuilder m)
    {
        m.Use(chalk, PropLooks.ChalkBlue.Towards(Color.White, 0.35f));
        m.Tube(Line(40, t => OnWool((t - 0.5) * 0.13, 1.1 + Math.Sin(t * 26) * 0.03)), 0.0055, 6);
    }

    static Vector3 OnWool(double x, double y)
    {
        var chest = 0.098 * Math.Sqrt(Math.Max(0, 1 - Math.Pow(x / 0.122, 2) - Math.Pow((y - 1.225) / 0.135, 2)));
        var waist = 0.078 * Math.Sqrt(Math.Max(0, 1 - Math.Pow(x / 0.09, 2) - Math.Pow((y - 1.07) / 0.1, 2)));
        return V(x, y, Math.Max(chest, waist) + 0.01);
    }

    public static void PlaneInBun(MeshBuilder m)
    {
        using (m.Tipped(0.15, Face + 0.25, 0.1, pitch: 10, yaw: -120, roll: -55))
        using (m.At(0, 0, 0, scale: 0.85))
            PropLooks.Plane(m);
    }

    /// <summary>As on a runway.</summary>
    public static void PlaneOnBun(MeshBuilder m)
    {
        using (m.Tipped(0.04, Face + 0.375, 0.06, pitch: 24, yaw: -72, roll: -28))
        using (m.At(0, 0, 0, scale: 1.25))
            PropLooks.Plane(m);
    }

    /// <summary>As worn beside a runway.</summary>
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

    // -- wet paint

    public static void WetCheeks(MeshBuilder m)
    {
        m.Use(Gloss, "FF4FA8");
        foreach (var side in BothSides)
            Dab(m, side * 0.077, -0.046, 0.05, 0.048, 0.012);
    }

    public static void ClownNose(MeshBuilder m)
    {
        m.Use(Gloss, "F0342A");
        m.Ball(0, Face - 0.026, 0.215, 0.062, 4);
    }

    public static void PaintDrops(MeshBuilder m)
    {
        m.Use(Gloss, "3AA8FF");
        m.Puff(0.03, Face + 0.28, 0.07, 0.05, 0.06, 0.03, 2, 4);
        Drip(m, V(0.03, Face + 0.27, 0.078), 0.06, 0.01);
    }

    // -- wear

    public static void Plaster(MeshBuilder m)
    {
        m.Use(Matt, plaster);
        foreach (var side in BothSides)
            using (m.Tipped(0.072, Face - 0.06, 0.112, yaw: 32, roll: side * 42))
                m.Puff(0, 0, 0, 0.072, 0.022, 0.012, 6, 2);
    }

    public static void StrayHairs(MeshBuilder m)
    {
        m.Use(Matt, hair);
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(1, 0.1), (-1, 0.13), (1, 0.24), (-1, 0.28)])
            m.Tube(
                Curve.Through(
                    3,
                    (x * 0.1, Face + y, 0),
                    (x * 0.17, Face + y + 0.03, 0),
                    (x * 0.19, Face + y - 0.03, 0.02),
                    (x * 0.24, Face + y - 0.01, 0)
                ),
                0.008,
                5,
                swell: t => 1 - t * 0.7
            );
    }

    public static void CrackedLens(MeshBuilder m)
    {
        m.Use(Glow, "F2FBFF");
        // From its lower corner, so that her eye is free.
        Crack((-0.036, -0.02), (-0.024, -0.018), (-0.018, -0.006), (-0.024, 0.006));
        Crack((-0.024, -0.018), (-0.012, -0.024), (0.002, -0.02), (0.01, -0.028));

        void Crack(params (double X, double Y)[] way) =>
            m.Tube(
                Curve.Line([.. way.Select(at => (-0.076 + at.X * 0.6, Face + 0.03 + at.Y * 0.7, 0.164 - Math.Abs(at.X) * 0.25))]),
                0.0021,
                4
            );
    }

    public static void ForeheadPlasters(MeshBuilder m)
    {
        m.Use(Matt, plaster);
        var at = OnSkin(0.045, 0.105, 0.003);
        foreach (var side in BothSides)
            using (m.Tipped(at.X, at.Y, at.Z, pitch: -30, yaw: 16, roll: 15 + side * 45))
                m.Puff(0, 0, 0, 0.074, 0.022, 0.012, 6, 3);
    }

    // -- for a moment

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
        // Over her bun, of which nothing is left.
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

    public static void BucketHat(MeshBuilder m)
    {
        using (m.Tipped(0.035, Face + 0.43, -0.06, pitch: -8, roll: 172))
        using (m.At(0, 0, 0, scale: 0.8))
            PropLooks.Bucket(m);
    }

    /// <summary>From the rim of the bucket, and what the cold does to nose and cheeks.</summary>
    public static void Icicles(MeshBuilder m)
    {
        m.Use(Satin, "F4707C");
        m.Puff(0, Face - 0.028, 0.2, 0.046, 0.044, 0.06, 2, 6);
        m.Use(Satin, "F79AA0");
        foreach (var side in BothSides)
            Dab(m, side * 0.066, -0.046, 0.042, 0.034, 0.012);
        m.Use(Gloss, "8AD4F6");
        foreach (var side in BothSides)
        {
            Hang(side * 0.125, 0.15, 0.075, 0.2 + side * 0.03, 0.021);
            Hang(side * 0.165, 0.15, 0.015, 0.12 - side * 0.025, 0.018);
        }

        void Hang(double x, double y, double z, double length, double radius) =>
            m.Lathe(x, Face + y - length, z, [(0, 0), (radius * 0.45, length * 0.55), (radius, length), (0, length + 0.01)], 8);
    }

    /// <summary>Mostly her nose: it has grown, and glows.</summary>
    public static void Stings(MeshBuilder m)
    {
        m.Use(Satin, "EE4A3C");
        m.Puff(0, Face - 0.028, 0.2, 0.08, 0.076, 0.1, 2, 9);
        m.Use(Gloss, "FFB4A4");
        m.Puff(0.017, Face - 0.008, 0.241, 0.022, 0.014, 0.012, 2, 4);
        m.Use(Satin, "F26A5A");
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-0.066, -0.05, 0.036), (0.06, -0.062, 0.03)])
            Dab(m, x, y, size, size, size, 0.002);
    }
}
