/*
 * Describes the meshes for spills, swarms, foam, sand and other leftovers as static fields of a
 * shared partial class. Each field gives Of a name and a function, which picks a material with Use
 * and then adds shapes to the MeshBuilder. A place set with At or Tipped lasts until its using
 * ends, and nested ones build on each other, so their order matters. Splat and Swarm return whole
 * meshes, while Insect and Starfish only draw where their caller has placed the builder. Scattered
 * pieces take position and colour from the loop index instead of chance, so a mesh has the same
 * shape on every run.
 */
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What pranks leave on the floor and in the air.</summary>
static partial class Looks
{
    /// <summary>Something wet that has burst on a floor or a wall: flat, with drops around it.</summary>
    public static Mesh Splat(string name, Color color, double radius) =>
        Of(
            name,
            m =>
            {
                m.Use(Gloss, color);
                // The outline factor swings between 0.57 and 1.03 times the radius. Whole
                // multiples of the angle, 5 and 7, let it close without a step after a full turn.
                m.Lathe(
                    0,
                    0,
                    0,
                    [(radius, 0), (radius * 0.97, 0.008), (radius * 0.9, 0.012), (0, 0.014)],
                    70,
                    a => 0.8 + 0.13 * Math.Sin(a * 5) + 0.1 * Math.Sin(a * 7 + 1),
                    exact: true
                );
                // The drops sit at 1.1, 1.25 or 1.4 times the radius, beyond the outline's largest
                // reach of 1.03, so they stay apart from the blot. For a radius of 0.24 that is
                // 0.264, 0.3 and 0.336.
                for (var i = 0; i < 7; i++)
                    m.Puff(
                        Math.Sin(i * 0.95) * radius * (1.1 + i % 3 * 0.15),
                        0.003,
                        Math.Cos(i * 0.95) * radius * (1.1 + i % 3 * 0.15),
                        radius * 0.2,
                        0.016,
                        radius * 0.2,
                        2,
                        2
                    );
            }
        );

    public static readonly Mesh[] FoodSplats =
    [
        Splat("Sauce", "FF8A2E", 0.24),
        Splat("Icing", "FF8FBE", 0.24),
        Splat("Greens", "7FB848", 0.24),
    ];

    public static readonly Mesh[] Inks = [Splat("Blue ink", "2F5FD0", 0.24), Splat("Violet ink", "8A3FD0", 0.24)];

    /// <summary>A slightly raised puddle, with a thick round rim that reflects the windows.</summary>
    public static readonly Mesh Puddle = Of(
            "Puddle",
            m =>
            {
                const double Wide = 0.62;
                // The rim, the water and the white streaks all take their outline from here, so
                // they keep following each other when it changes. The result lies between 0.635
                // and 1.005.
                static double Rim(double angle) =>
                    0.82 + 0.07 * Math.Sin(angle * 3) + 0.07 * Math.Sin(angle * 5 + 1) + 0.045 * Math.Sin(angle * 8 + 2);
                m.Use(Gloss, "58BDF2");
                m.Lathe(0, 0, 0, [(Wide, 0), (0.995 * Wide, 0.012), (0.96 * Wide, 0.022), (0.9 * Wide, 0.02)], 70, Rim, exact: true);
                // The water begins at the very point where the rim's profile ends, 0.9 * Wide
                // across and 0.02 high. Change both together, or a gap or step appears between
                // them. From there it sinks to 0.016 in the middle.
                m.Use(Water, "4CBCF4D8");
                m.Lathe(0, 0, 0, [(0.9 * Wide, 0.02), (0.6 * Wide, 0.017), (0, 0.016)], 70, Rim, exact: true);
                foreach (
                    var (angle, away, size) in ((double, double, double)[])
                        [(0.5, 1.12, 0.16), (2.2, 1.1, 0.11), (3.9, 1.15, 0.14), (5.3, 1.12, 0.1)]
                )
                    m.Puff(Math.Sin(angle) * away * Wide, 0.004, Math.Cos(angle) * away * Wide, size, 0.03, size * 0.8, 2, 4);
                m.Use(Satin, Color.White);
                // Each streak is an arc of nine points with both ends included: from 0.4 to 1 in
                // steps of 0.075. At 0.78 of the outline it runs over the water, which starts at
                // 0.9, and its height of 0.018 is close to the water's there. The swell thins the
                // ends to 0.3 of the thickness.
                foreach (
                    var (from, to, thick) in ((double, double, double)[])
                        [(0.4, 1, 0.016), (1.15, 1.3, 0.014), (2.1, 2.5, 0.014), (3.5, 4.2, 0.016), (5.2, 5.7, 0.014)]
                )
                    m.Tube(
                        [
                            .. Enumerable
                                .Range(0, 9)
                                .Select(i => from + (to - from) * i / 8)
                                .Select(angle => new Vector3(
                                    (float)(Math.Sin(angle) * Rim(angle) * Wide * 0.78),
                                    0.018f,
                                    (float)(Math.Cos(angle) * Rim(angle) * Wide * 0.78)
                                )),
                        ],
                        thick,
                        6,
                        swell: t => 0.3 + 0.7 * Math.Sin(t * Math.PI)
                    );
            }
        ),
        Scorch = Splat("Scorch", Soot, 0.85),
        Pop = Splat("Pop", "B05CE0", 0.7);

    public static readonly Mesh Pencils = Of(
        "Pencils",
        m =>
        {
            // Steps of 2.4 radians with a distance that grows with the square root of i spread the
            // pencils evenly, from the centre out to about 0.54. Toys needs at least five colours.
            for (var i = 0; i < 18; i++)
                using (m.At(Math.Sin(i * 2.4) * 0.13 * Math.Sqrt(i), 0, Math.Cos(i * 2.4) * 0.13 * Math.Sqrt(i), i * 47, 1.3))
                    Pencil(m, Palette.Toys[i % 5]);
        }
    );

    public static readonly Mesh Stars = Of(
        "Stars",
        m =>
        {
            m.Use(Glow, Sun);
            // The outer At only turns, so the inner one moves each star 0.228 outwards in its own
            // direction and they form a ring. Heights alternate between 0 and 0.03, except that
            // the last star and the first are neighbours at the same height.
            for (var i = 0; i < 5; i++)
                using (m.At(0, 0, 0, i * 72))
                    // Two crossed stars, because a single one would be edge-on when seen from the side.
                    foreach (var turn in (int[])[0, 90])
                        using (m.At(0, 0, 0.228, turn))
                            m.Plate(Star(0, i % 2 * 0.03, 0.055), -0.0075, 0.0075, 0.002, hasBack: true);
        }
    );

    public static readonly Mesh Bees = Swarm("Bees", Sun, 12, 0.085),
        Flies = Swarm("Flies", Soot, 5, 0.058);

    static Mesh Swarm(string name, Color color, int count, double size) =>
        Of(
            name,
            m =>
            {
                // Heights run from -0.15 to 0.21, so the swarm surrounds its origin. The first At
                // turns and the second moves out along the turned z, by 0.28, 0.37 or 0.46. An
                // insect's own x then points along the circle, so it flies round the middle and
                // not towards it.
                for (var i = 0; i < count; i++)
                    using (m.At(0, i % 5 * 0.09 - 0.15, 0, i * 137))
                    using (m.At(0, 0, 0.28 + i % 3 * 0.09))
                        Insect(m, color, size);
            }
        );

    /// <summary>An insect that flies along x.</summary>
    static void Insect(MeshBuilder m, Color color, double size)
    {
        m.Use(Satin, color);
        m.Puff(0, 0, 0, size, size * 0.7, size * 0.7, 2, 2);
        m.Use(Satin, Soot);
        // This band is shorter than the body along x but slightly thicker, 0.76 against 0.7, so it
        // shows as a dark stripe round it.
        m.Puff(0, 0, 0, size * 0.3, size * 0.76, size * 0.76, 2, 2);
        m.Use(Satin, Color.White);
        // Two wings, and two eyes at the front.
        foreach (var side in BothSides)
            using (m.Tipped(0, size * 0.3, 0, pitch: side * -38))
                m.Puff(-size * 0.1, 0, side * size * 0.75, size * 0.6, size * 0.1, size * 1.3, 2, 3);
        // Eyes in Soot would vanish on a Soot body, so the flies get Tomato ones. Only a colour
        // equal to Soot switches them.
        m.Use(Gloss, color == Soot ? Tomato : Soot);
        foreach (var side in BothSides)
            m.Ball(size * 0.42, size * 0.12, side * size * 0.2, size * 0.34, 2);
    }

    public static readonly Mesh DanceFloor = Of(
        "Dance floor",
        m =>
        {
            for (var i = 0; i < 36; i++)
            {
                // Here i / 6 is the row, in whole numbers. One tile to the side moves the colour
                // on by 1 and one row by 3, modulo 5, so touching tiles differ, even diagonally:
                // tiles 0, 1, 6 and 7 take colours 0, 1, 3 and 4.
                m.Use(Glow, Palette.Toys[(i + i / 6 * 2) % 5].Towards(Pink, 0.15f));
                // Tiles are 0.46 wide at a spacing of 0.5, which leaves gaps of 0.04. The floor
                // reaches from -1.48 to 1.48 both ways, so it is centred on the origin.
                m.Floor(i % 6 * 0.5 - 1.48, i / 6 * 0.5 - 1.48, i % 6 * 0.5 - 1.02, i / 6 * 0.5 - 1.02);
            }
        }
    );

    public static readonly Mesh ConfettiCarpet = Of(
        "Confetti carpet",
        m =>
        {
            // The same spiral as for the pencils, but with a larger factor for z than for x, which
            // makes an oval of about 1.5 by 1.8 from centre to edge.
            for (var i = 0; i < 420; i++)
                using (m.At(Math.Sin(i * 2.4) * 0.075 * Math.Sqrt(i), 0, Math.Cos(i * 2.4) * 0.09 * Math.Sqrt(i), i * 47))
                {
                    m.Use(Satin, Palette.Toys[i % 5]);
                    m.Floor(-0.045, -0.028, 0.045, 0.028);
                }
        }
    );

    public static readonly Mesh FoamHeap = Of(
        "Foam heap",
        m =>
        {
            using (m.At(0, 0, 0, scale: 1.4))
                Gags.TraceLooks.FoamPool(m);
        }
    );

    /// <summary>A bubble bath around somebody who is sitting: soft mounds of foam over her legs.</summary>
    public static readonly Mesh BathFoam = Of(
        "Bath foam",
        m =>
        {
            // One mound of foam is higher, to hide the tip of her shoe.
            ReadOnlySpan<(Vector3 At, float Radius)> mounds =
            [
                (new(0.06f, 0, 0.4f), 0.3f),
                (new(-0.26f, 0, 0.44f), 0.33f),
                (new(0.13f, 0, 0.66f), 0.39f),
                (new(0.24f, 0.18f, 0.7f), 0.21f),
                (new(-0.2f, 0, 0.74f), 0.38f),
                (new(-0.56f, 0, 0.66f), 0.22f),
                (new(0.04f, 0, 1), 0.2f),
                (new(0.36f, 0, 0.96f), 0.14f),
                (new(-0.46f, 0, 1), 0.15f),
            ];
            var foam = new Clay(0.03);
            foreach (var (at, radius) in mounds)
            {
                foam.Ball(at, radius);
                // Fourteen smaller balls roughen the upper half of each mound. Since aside is
                // derived from up, the direction has length 1, and 0.93 puts the centres just
                // under the mound's surface. Their sizes cycle through 0.2, 0.32, 0.24, 0.36 and
                // 0.28 of the radius.
                for (var i = 0; i < 14; i++)
                {
                    var up = (i + 0.5f) / 14;
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    var aside = MathF.Sqrt(1 - up * up);
                    foam.Ball(at + new Vector3(sin * aside, up, cos * aside) * radius * 0.93f, radius * (0.2 + i * 3 % 5 * 0.04));
                }
            }
            // All the mounds reach below y = 0, so the foam is cut off flat at the floor after the
            // last ball has been added.
            Gags.TraceLooks.Whipped(m, foam.Cut(default, -Vector3.UnitY));
        }
    );

    public static readonly Mesh SandHeap = Of(
        "Sand heap",
        m =>
        {
            m.Use(Machines.Sand, Machines.WetSand);
            m.Sheet(40, 12, Slope, width: 3.6, length: 0.66, closed: true);
            // A starfish and two pebbles that were in the sand.
            using (m.Tipped(-0.17, 0.26, 0.23, pitch: -50, yaw: -36))
                Starfish(m);
            Lump(m, SkyBlue, 0.2, 0.25, 0.2, 0.09, 0.07, 0.07);
            Lump(m, Ivory, 0.05, 0.2, 0.35, 0.07, 0.05, 0.05);

            // The shape of sand that has trickled down: steep, pointed, and spreading out at the foot.
            static Vector3 Slope(double around, double down)
            {
                var angle = around * Math.Tau;
                var (sin, cos) = Math.SinCos(angle);
                // At the top, down is 0 and so is away, so all 40 columns meet in one point. At
                // the foot the radius varies between about 0.53 and 0.67. The angle's whole
                // multiples make the closed sheet meet itself at the seam.
                var away = 0.6 * down * (1 + 0.07 * down * Math.Sin(angle * 5 + 1) + 0.04 * down * Math.Sin(angle * 11));
                // The 0.0036 under the root blunts the peak, which ends up about 0.45 high. The
                // ripples fade out at peak and foot through down * (1 - down), and the foot lies
                // just under 0, so no gap shows above the floor.
                var up = 0.48 * (1 - Math.Sqrt(down * down + 0.0036) + 0.06 * down * (1 - down) * Math.Sin(angle * 7 + down * 4));
                return V(cos * away, up, sin * away);
            }
        }
    );

    /// <summary>
    /// The arms are rolled round z, so the starfish stands upright in the xy plane with its thin
    /// side along z. Callers have to tip it to lay it on a surface.
    /// </summary>
    static void Starfish(MeshBuilder m)
    {
        m.Use(Satin, Tomato);
        for (var arm = 0; arm < 5; arm++)
            using (m.Tipped(0, 0, 0, roll: arm * 72))
                m.Puff(0, 0.045, 0, 0.045, 0.11, 0.03, 2, 3);
    }
}
