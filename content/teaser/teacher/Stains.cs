/*
 * Models egg, cake, berry juice, chalk, paint, plasters, stings and other marks as shapes written
 * into a MeshBuilder. On turns such a shape method into a mesh bound to one bone and keeps it by
 * name, while the berry meshes go through MeshBuilder.Later, once per colour. Shapes for her head
 * add Face to their heights, and many ask OnSkin or Dab for the depth of her face there; body
 * splats are built round the origin. A material set with Use stays in force for the shapes after
 * it, and Spread, Dab and Drip rely on that, so the order of calls within a shape matters.
 */
using Content.People;
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;
using static Content.Teaser.Stagecraft;

namespace Content.Teaser;

/// <summary>What sticks to her or grows on her. Most of it is modelled on her rest pose;
/// splats for a single spot have their centre at the origin and face along +z.</summary>
static class Stains
{
    const double Face = Vorla.FaceHeight;
    static readonly Color white = "FFFDF6",
        yolk = "FFB312",
        shell = "FFEBCB",
        icing = "F76FA8",
        sponge = "8A4E2A",
        hair = Palette.HerHair,
        plaster = "F0AE7A";

    /// <summary>
    /// The order is shared: index i means the same colour in BurstBerries and BerryPatches. It must
    /// stand above BurstBerries, because static fields are initialised from top to bottom and that
    /// one reads it.
    /// </summary>
    public static readonly Color[] Berries = ["7A2FD0", "D82A5C", "4A4FD8"];

    public static readonly Mesh[] BurstBerries =
    [
        .. Berries.Select((color, i) => MeshBuilder.Later($"Burst berry {i}", m => BurstBerry(m, color))),
    ];

    /// <summary>
    /// The side is 1 or -1 and mirrors x. It is part of the mesh name, so that the patches for the
    /// two lenses stay distinct. A new array is made on each call.
    /// </summary>
    public static Mesh[] BerryPatches(int side) =>
        [.. Berries.Select((color, i) => MeshBuilder.Later($"Berry patch {i} {side}", m => BerryPatch(m, color, side)))];

    static readonly Material chalk = new("Chalk marks") { Roughness = 1, Glow = 0.4f };

    static readonly Dictionary<string, Mesh> worn = [];

    /// <summary>The mesh of a shape that moves with one bone.</summary>
    public static Mesh On(Bone bone, Action<MeshBuilder> shape)
    {
        // The key is the method's name alone. Pass a named method, and the same bone each time,
        // because a second call with another bone gets the mesh of the first.
        var name = "Worn " + shape.Method.Name;
        return worn.TryGetValue(name, out var known) ? known : worn[name] = MovedBy(name, [(bone, shape)]);
    }

    /// <summary>Adds a lump to her skin. Its position is relative to the centre of her face.</summary>
    public static void Dab(MeshBuilder m, double x, double y, double width, double height, double thick = 0.03, double proud = 0)
    {
        // The lump lies on the face's surface, but no further back than 0.045. It turns with the
        // curve of the face: x = 0.077 yaws it by about 29 degrees, and it pitches only above y =
        // 0.05, so y = 0.1 gives -19 degrees.
        var z = Math.Max(0.045, Vorla.FaceShape.Surface.Depth((float)x, (float)(Face + y)));
        using (m.Tipped(x, Face + y, z + proud, pitch: -Math.Max(0, y - 0.05) * 380, yaw: x * 380))
            m.Puff(0, 0, 0, width, height, thick, 2, 5);
    }

    // -- thrown

    /// <summary>She is so angry that the egg fries on her forehead.</summary>
    public static void EggOnFace(MeshBuilder m)
    {
        // The brown layer has the same waves as the white but reaches 0.007 further and is
        // thinner, so it shows as an even, crisp rim.
        m.Use(Satin, "D9913C");
        Spread(m, 0.004, 0.118, a => 0.094 + 0.007 * Math.Sin(a * 3) + 0.006 * Math.Sin(a * 5 + 1), 0.7, 0.008);
        m.Use(Gloss, white);
        Spread(m, 0.004, 0.118, a => 0.087 + 0.007 * Math.Sin(a * 3) + 0.006 * Math.Sin(a * 5 + 1), 0.7, 0.02);
        using (m.Tipped(-0.1, Face + 0.2, 0.055, pitch: 25, roll: 30))
            HalfShell(m);
    }

    /// <summary>The best part of the egg, which she eats first.</summary>
    public static void FriedYolk(MeshBuilder m)
    {
        m.Use(Gloss, yolk);
        // At its middle the yolk stands 0.052 off the skin, well above the white's 0.02. Its edge
        // drops to under 0.002, so it sinks into the white without a gap.
        Spread(m, -0.008, 0.12, _ => 0.04, 0.85, 0.052);
    }

    /// <summary>A puddle on her skin. Its position is relative to the centre of her face.</summary>
    static void Spread(MeshBuilder m, double x, double y, Func<double, double> reach, double flat, double thick) =>
        m.Sheet(
            40,
            6,
            (u, t) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                // Here u runs round the puddle and t from its middle to its rim. The lower limit
                // keeps the innermost ring from shrinking to a single point.
                var away = reach(u * Math.Tau) * Math.Max(t, 0.01);
                // The fourth power keeps the top flat and the edge steep: at t = 0.5 about 97% of
                // the thickness is left, at the rim about 3%.
                return OnSkin(x + cos * away, y + sin * away * flat, thick * Math.Sqrt(1 - 0.999 * t * t * t * t));
            },
            closed: true,
            flipped: true
        );

    /// <summary>
    /// Follows the face's surface, but never further back than 0.04, and then adds the height above
    /// the skin.
    /// </summary>
    static Vector3 OnSkin(double x, double y, double proud = 0.004) =>
        V(x, Face + y, Math.Max(0.04, Vorla.FaceShape.Surface.Depth((float)x, (float)(Face + y))) + proud);

    /// <summary>
    /// Built at the origin, so callers place it with Tipped. It leaves the shell's material in use.
    /// </summary>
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
        // Drip sets no material, so it must come before HalfShell to be yolk-coloured.
        Drip(m, V(0.02, -0.03, 0.04), 0.15, 0.016);
        using (m.Tipped(-0.07, 0.06, 0.02, pitch: 50, roll: 40))
            HalfShell(m);
    }

    /// <summary>A beard and moustache of cream, and a cherry for a nose.</summary>
    public static void CakeOnFace(MeshBuilder m)
    {
        m.Use(Satin, white);
        for (var i = -5; i <= 5; i++)
        {
            // From -1 to 1 across the beard, while low is 1 in the middle and 0 at the sides. The
            // middle strand therefore ends 0.30 below the face's centre, the outermost ones only
            // 0.13. In C# the remainder of a negative odd number is -1, so the shift by i % 2 is
            // mirrored too.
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

    /// <summary>What is left of the cake on her face once she has tasted it.</summary>
    public static void CreamLips(MeshBuilder m)
    {
        m.Use(Satin, white);
        // Each half starts 0.004 from the middle, less than the tube's radius, so the two overlap
        // into one moustache.
        foreach (var side in BothSides)
            m.Tube(Line(6, t => OnSkin(side * (0.004 + t * 0.052), -0.066 - t * t * 0.016, 0.008)), 0.014, 8, swell: t => 1.1 - t * 0.6);
        m.Use(Gloss, "E8243A");
        m.Ball(0.005, Face - 0.018, 0.225, 0.036, 5);
    }

    /// <summary>Cake that has burst on her front, and is running down in thick drips.</summary>
    public static void CakeOnBody(MeshBuilder m)
    {
        var icing = new Clay(0.045)
            .Ball(V(0, 0.02, 0), V(0.08, 0.06, 0.032))
            .Ball(V(-0.07, 0.055, -0.014), V(0.042, 0.036, 0.024))
            .Ball(V(0.06, 0.065, -0.01), V(0.05, 0.04, 0.026));
        // Drips must be added before the clay is moulded. Those further out start further back, to
        // follow her roundness: z is 0.006 near the middle but about -0.014 at x = 0.09.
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
                // Layers are 0.026 apart but 0.03 high, so they overlap. Subtracting 1.5 centres
                // the four on the slice's origin.
                m.Puff(0, (layer - 1.5) * 0.026, 0, 0.125 - layer * 0.01, 0.03, 0.055, 4, 6);
            }
        m.Use(Gloss, "E8243A");
        m.Ball(0.062, -0.025, 0.036, 0.044, 6);
    }

    static void BurstBerry(MeshBuilder m, Color color) => Splat(m, color, 0.085);

    /// <summary>The berry has blotted out one of her lenses, and the juice runs round her head like a ribbon.</summary>
    static void BerryPatch(MeshBuilder m, Color color, int side)
    {
        // What follows is in rest-pose coordinates, and this shift brings her eye to the origin.
        // EyeSpot's Y won't do here, because it is measured from the joint of her head.
        using var _ = m.At(-EyeSpot(side).X, -Face - 0.014, -EyeSpot(side).Z);
        m.Use(Matt, color.Towards(Color.Black, 0.78f));
        m.Sheet(
            36,
            4,
            (u, t) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                var away = Math.Max(t, 0.01) * (0.037 + 0.002 * Math.Sin(u * Math.Tau * 3 + 1));
                // The last term bends the outer half of the blot back and the half by her nose
                // forward.
                return V(
                    side * 0.054 + cos * away,
                    Face + 0.015 + sin * away * 0.95,
                    EyeSpot(side).Z + 0.009 + 0.003 * (1 - t * t) - cos * side * away * 0.25
                );
            },
            closed: true,
            flipped: true
        );
        // The ribbon of juice runs over her forehead (and any egg there) and past her ear, until it dives under her hair.
        var skull = Vorla.Skull();
        Vector3 patch = V(side * 0.04, Face + 0.045, 0.15),
            hairline = V(side * -0.112, Face + 0.152, 0.045);
        // The height over the skull falls from 0.05 to about 0.026 halfway and -0.085 at the end.
        // The sixth power hardly counts until the last stretch, where it pulls the tip under.
        m.Tube(Line(9, t => skull.Onto(Vector3.Lerp(patch, hairline, (float)t), 0.05 - t * 0.045 - Math.Pow(t, 6) * 0.09)), 0.0095, 8);
        m.Tube(
            Curve.Through(
                3,
                (side * 0.082, Face, 0.158),
                (side * 0.113, Face - 0.014, 0.08),
                (side * 0.122, Face - 0.03, 0),
                (side * 0.09, Face - 0.045, -0.06)
            ),
            0.0095,
            8
        );
    }

    /// <summary>Where her eye is, relative to the joint of her head.</summary>
    public static Vector3 EyeSpot(int side) => V(side * 0.055, Face + 0.014 - Vorla.Bones.Measures.Head, 0.158);

    /// <summary>A soft blot with drips running down.</summary>
    static void Splat(MeshBuilder m, Color color, double radius)
    {
        m.Use(Gloss, color);
        m.Sheet(
            60,
            5,
            (u, t) =>
            {
                var angle = u * Math.Tau;
                // The waves keep the rim between 0.46 and 0.98 of the radius. Their counts are
                // whole numbers, so the outline meets itself after a full turn.
                var away =
                    radius
                    * Math.Max(t, 0.01)
                    * (0.72 + 0.1 * Math.Sin(angle * 2 + 0.5) + 0.09 * Math.Sin(angle * 5 + 1) + 0.07 * Math.Sin(angle * 7 + 2.5));
                var x = Math.Cos(angle) * away;
                // The blot is 0.24 of the radius thick in the middle and about 0.085 at the rim,
                // and its sides bend back round her body.
                return V(
                    x,
                    Math.Sin(angle) * away * 0.9,
                    radius * (0.08 + 0.16 * Math.Sqrt(1 - 0.999 * t * t * t)) - x * x / radius * 0.25
                );
            },
            closed: true,
            flipped: true
        );
        // All numbers are shares of the radius, so a splat keeps its look at any size.
        foreach (
            var (x, length, wide) in (ReadOnlySpan<(double, double, double)>)[(-0.42, 0.75, 0.085), (0.02, 1.25, 0.11), (0.4, 0.5, 0.075)]
        )
            Drip(m, V(x * radius, -radius * 0.4, radius * 0.12), radius * length, radius * wide);
        // Loose drops, whose centres lie more than 1.1 radii out and so clear of the rim.
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(0.95, 0.8, 0.2), (-1.05, 0.45, 0.15), (-0.6, 0.95, 0.12)])
            m.Puff(x * radius, y * radius, 0, size * radius, size * radius * 1.2, size * radius * 0.6, 2, 3);
    }

    /// <summary>
    /// Takes the material already in use. The tube wavers and thins to half its radius, and the
    /// puff at the end is wide enough to cover its tip.
    /// </summary>
    static void Drip(MeshBuilder m, Vector3 from, double length, double radius)
    {
        m.Tube(Line(6, t => from + V(Math.Sin(t * 5) * radius * 0.4, -t * length, 0)), radius, 6, swell: t => 1.2 - t * 0.7);
        m.Puff(from.X, from.Y - length, from.Z, radius * 2.2, radius * 3, radius * 2, 2, 3);
    }

    /// <summary>On its way past, the chalk has given her a cat's nose and whiskers.</summary>
    public static void ChalkOnFace(MeshBuilder m)
    {
        m.Use(Matt, "4A9CF0");
        m.Puff(0, Face - 0.027, 0.208, 0.052, 0.05, 0.062, 2, 6);
        foreach (var side in BothSides)
        {
            // The whiskers fan out: they are 0.008 apart at the root and 0.026 at the tip.
            for (var i = -1; i <= 1; i++)
                m.Tube(Line(5, t => OnSkin(side * (0.035 + t * 0.06), -0.066 + i * (0.008 + t * 0.018))), 0.0055, 4);
            using (m.Tipped(side * 0.1, Face + 0.145, 0.02, roll: side * -18))
            {
                m.Use(Matt, "4A9CF0");
                m.Puff(0, 0.06, 0, 0.1, 0.16, 0.05, 2, 6, Pointed);
                m.Use(Matt, "FF9AC0");
                m.Puff(0, 0.045, 0.018, 0.055, 0.1, 0.03, 2, 5, Pointed);
                // Back to blue for the whiskers of the next side, which would otherwise be pink.
                m.Use(Matt, "4A9CF0");
            }
        }

        // Narrows the ear as Y rises: full width at 0, a quarter from about 0.083 upwards, and at
        // most 1.4 times as wide below.
        static Vector3 Pointed(Vector3 at) => at with { X = at.X * (1 - Math.Clamp(at.Y * 9, -0.4f, 0.75f)) };
    }

    /// <summary>A scrawl on her cardigan.</summary>
    public static void ChalkOnBody(MeshBuilder m)
    {
        m.Use(chalk, PropLooks.ChalkBlue.Towards(Color.White, 0.35f));
        m.Tube(Line(40, t => OnWool((t - 0.5) * 0.13, 1.1 + Math.Sin(t * 26) * 0.03)), 0.0055, 6);
    }

    /// <summary>
    /// Her front is taken as two ellipsoids, chest and waist, and the one further forward wins. At
    /// x = 0, y = 1.1 they give 0.037 and 0.074, so z is 0.084. The limit at 0 avoids the root of a
    /// negative number outside them.
    /// </summary>
    static Vector3 OnWool(double x, double y)
    {
        var chest = 0.098 * Math.Sqrt(Math.Max(0, 1 - Math.Pow(x / 0.122, 2) - Math.Pow((y - 1.225) / 0.135, 2)));
        var waist = 0.078 * Math.Sqrt(Math.Max(0, 1 - Math.Pow(x / 0.09, 2) - Math.Pow((y - 1.07) / 0.1, 2)));
        return V(x, y, Math.Max(chest, waist) + 0.01);
    }

    // -- wet paint

    public static void WetCheeks(MeshBuilder m)
    {
        m.Use(Gloss, "FF4FA8");
        foreach (var side in BothSides)
            Dab(m, side * 0.077, -0.046, 0.05, 0.048, 0.012);
    }

    public static void PaintDrops(MeshBuilder m)
    {
        m.Use(Gloss, "3AA8FF");
        m.Puff(0.03, Face + 0.28, 0.07, 0.05, 0.06, 0.03, 2, 4);
        Drip(m, V(0.03, Face + 0.27, 0.078), 0.06, 0.01);
    }

    // -- signs of wear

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
        // The cracks start at the lower corner of the lens, so that her eye can be seen.
        Crack((-0.036, -0.02), (-0.024, -0.018), (-0.018, -0.006), (-0.024, 0.006));
        // Starts at the second point of the first crack, so that it branches off it.
        Crack((-0.024, -0.018), (-0.012, -0.024), (0.002, -0.02), (0.01, -0.028));

        // Points are relative to the middle of the lens, then shrunk and set back towards its
        // sides: (-0.036, -0.02) lands at x = -0.0976, z = 0.155.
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
        // Rolls of 60 and -30 degrees make a right-angled cross that is itself tilted by 15.
        foreach (var side in BothSides)
            using (m.Tipped(at.X, at.Y, at.Z, pitch: -30, yaw: 16, roll: 15 + side * 45))
                m.Puff(0, 0, 0, 0.074, 0.022, 0.012, 6, 3);
    }

    /// <summary>A nose swollen by bee stings, and a smaller swelling on each cheek.</summary>
    public static void Stings(MeshBuilder m)
    {
        m.Use(Satin, "EE4A3C");
        m.Puff(0, Face - 0.028, 0.2, 0.08, 0.076, 0.1, 2, 9);
        m.Use(Gloss, "FFB4A4");
        // A pale spot near the front of the swelling, up and to one side, which reads as a shine.
        m.Puff(0.017, Face - 0.008, 0.241, 0.022, 0.014, 0.012, 2, 4);
        m.Use(Satin, "F26A5A");
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-0.066, -0.05, 0.036), (0.06, -0.062, 0.03)])
            Dab(m, x, y, size, size, size, 0.002);
    }
}
