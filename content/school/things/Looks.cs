/*
 * Draws the school's things from a few simple shapes. A field hands Of a name and a function,
 * which draws on a MeshBuilder. The builder keeps state: Use sets the surface and colour of the
 * shapes after it, and At and Tipped move the frame until their using ends. Disc, Turned, Block
 * and Lump call Use themselves, so a shape drawn directly after them takes their colour unless Use
 * is called again. Parts often overlap or stand out from each other by a few thousandths to hide
 * joints and keep bands visible, so change neighbouring numbers together.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>The meshes of the school's things. They are larger than life,
/// so that they can be recognised from across a room. Each stands on y = 0.</summary>
static partial class Looks
{
    static Mesh Of(string name, Action<MeshBuilder> make) => MeshBuilder.Later(name, make);

    /// <summary>The mesh of an item that is also found in the house.</summary>
    public static Mesh Known(ItemName name) => Template($"Items/{name}").Get<Model>()!.Mesh!;

    /// <summary>
    /// Ten corners, 36 degrees apart, alternate between the full size and 0.45 of it, so size is
    /// the distance from the centre to a tip. The half step turns the star upright: corner 2 is a
    /// tip at 2.5 * 36 = 90 degrees, straight above the centre.
    /// </summary>
    public static (double, double)[] Star(double x, double y, double size) =>
        [
            .. Enumerable
                .Range(0, 10)
                .Select(i =>
                    (
                        x + Math.Cos((i + 0.5) * Math.Tau / 10) * size * (i % 2 == 0 ? 1 : 0.45),
                        y + Math.Sin((i + 0.5) * Math.Tau / 10) * size * (i % 2 == 0 ? 1 : 0.45)
                    )
                ),
        ];

    /// <summary>A round slice with soft edges.</summary>
    static void Disc(MeshBuilder m, Color color, double y, double radius, double height, Func<double, double>? wave = null)
    {
        // The pairs are a radius and a height above y. The slice is widest at half its height, and
        // the profile begins and ends at radius 0, which closes it below and above. The wave
        // scales the radius by the angle, so 1 leaves it unchanged.
        m.Use(Satin, color);
        m.Lathe(0, y, 0, [(0, 0), (radius * 0.92, 0), (radius, height / 2), (radius * 0.92, height), (0, height)], 16, wave);
    }

    /// <summary>
    /// Each pair is a radius and a height, turned about the axis x = z = 0; to draw elsewhere, move
    /// the frame first. A profile that doesn't reach radius 0 leaves an open end, which suits bands
    /// and ends hidden in another part.
    /// </summary>
    static void Turned(MeshBuilder m, Color color, params (double, double)[] profile)
    {
        m.Use(Gloss, color);
        m.Lathe(0, 0, 0, profile, 14);
    }

    static void Block(MeshBuilder m, Color color, double x, double y, double z, double width, double height, double depth)
    {
        m.Use(Satin, color);
        // Here y is the underside of the block, while x and z are its middle. The rounding is at
        // most a third of the height, so that the upper and lower edges don't meet on a thin
        // block: a height of 0.008 gets about 0.0027 and not 0.012.
        m.Box(x, y, z, width, height, depth, Math.Min(0.012, height / 3));
    }

    /// <summary>
    /// Unlike in Block, y is the middle of the lump, so one that rests on the ground needs y at
    /// half its height. The sizes are whole widths, not radii.
    /// </summary>
    static void Lump(MeshBuilder m, Color color, double x, double y, double z, double width, double height, double depth)
    {
        m.Use(Gloss, color);
        m.Puff(x, y, z, width, height, depth, 2, 3);
    }

    // -- things to throw

    public static readonly Mesh Burger = Of(
        "Burger",
        m =>
        {
            // The layers are stacked by hand: bun to 0.04, meat to 0.075, cheese from 0.073 and
            // lettuce from 0.08 to 0.094, where the top bun begins. A change to one height moves
            // all those above it.
            Disc(m, "E2A456", 0, 0.11, 0.04);
            Disc(m, "6B3A24", 0.04, 0.118, 0.035);
            // The cheese is square, so its corners reach 0.141 from the middle and stick out past
            // the meat at 0.118, while its sides at 0.1 stay inside.
            Block(m, Sun, 0, 0.073, 0, 0.2, 0.008, 0.2);
            Disc(m, Lime, 0.08, 0.122, 0.014, a => 1 + 0.08 * Math.Sin(a * 8));
            Turned(m, "E8A850", (0.115, 0.094), (0.105, 0.135), (0.06, 0.168), (0, 0.175));
        }
    );

    public static readonly Mesh PaperBall = Of(
        "Paper ball",
        m =>
        {
            // The paper ball is blue like a page of an exercise book, because a white one would be lost on the tray.
            m.Use(Matt, "C4DDF2");
            // The factor lies between 0.77 and 1.03 and depends only on the point itself, so
            // corners at the same place move together and the crumpled skin doesn't tear.
            m.Puff(0, 0.08, 0, 0.17, 0.17, 0.17, 2, 4, p => p * (0.9f + 0.13f * MathF.Sin(p.X * 170 + p.Y * 90) * MathF.Cos(p.Z * 130)));
        }
    );

    public static readonly Mesh DiscoBall = Of(
        "Disco ball",
        m =>
        {
            Lump(m, "6A6488", 0, 0.15, 0, 0.28, 0.28, 0.28);
            for (var i = 0; i < 90; i++)
            {
                // Equal steps in the sine, from 0.989 down to -0.989, spread the 90 mirrors evenly
                // over the ball instead of crowding them at the poles. The 137.5 degrees between
                // neighbours keep them from lining up in columns. The using undoes the turn before
                // the next mirror.
                using var _ = m.Tipped(0, 0.15, 0, Math.Asin(1 - (i + 0.5) / 45) * 180 / Math.PI, i * 137.5);
                // Every fourth mirror is coloured. As 4 and 5 share no factor, i = 0, 4, 8, 12, 16
                // picks toys 0, 4, 3, 2, 1, so all five colours appear.
                m.Use(
                    Glow,
                    i % 4 == 0 ? Palette.Toys[i % 5]
                        : i % 2 == 0 ? Color.White
                        : "B8C4E8"
                );
                // The mirrors sit at 0.145 from the middle, just outside the ball's radius of
                // 0.14, or the ball would swallow them.
                m.Wall(-0.022, 0.022, -0.022, 0.022, [], 0.145);
            }
        }
    );

    public static readonly Mesh Beehive = Of(
        "Beehive",
        m =>
        {
            // The rings start 0.062 apart but are 0.075 high, so each sinks into the next and
            // their soft edges leave grooves but no gaps.
            foreach (var (i, radius) in new[] { 0.13, 0.16, 0.16, 0.135, 0.09 }.Index())
                Disc(m, i % 2 == 0 ? "F2B238" : "E09A28", i * 0.062, radius, 0.075);
            m.Use(Matt, "6B3A12");
            m.Puff(0, 0.125, 0.15, 0.085, 0.085, 0.045, 2, 5);
        }
    );

    public static readonly Mesh Ketchup = Of("Ketchup", m => Squeezy(m, "E0281E", Ivory));

    public static readonly Mesh MustardBottle = Of("Mustard bottle", m => Squeezy(m, "FFC81E", Tomato));

    /// <summary>The stripes on the bottle show that any colour can come out.</summary>
    public static readonly Mesh Paint = Of(
        "Paint",
        m =>
        {
            Turned(m, Ivory, (0, 0), (0.075, 0), (0.075, 0.2), (0.04, 0.24));
            Turned(m, Sun, (0.042, 0.235), (0.042, 0.28), (0, 0.28));
            // Each stripe starts where the one before it ends, 0.002 outside the bottle's wall.
            // The straight part of the wall ends at 0.2, which leaves room for four stripes, the
            // last ending at 0.188.
            foreach (var (i, color) in PaintColors!.Index())
                Turned(m, color, (0.077, 0.02 + i * 0.042), (0.077, 0.062 + i * 0.042));
        }
    );

    /// <summary>
    /// The cap starts below the top of the neck and is slightly wider, which hides the bottle's
    /// open end. The label stands 0.002 out from the wall, and the lumps reach beyond it on both
    /// sides, so the picture shows from the front and the back.
    /// </summary>
    static void Squeezy(MeshBuilder m, Color color, Color cap)
    {
        Turned(m, color, (0, 0), (0.055, 0), (0.062, 0.02), (0.062, 0.19), (0.035, 0.24));
        Turned(m, cap, (0.037, 0.235), (0.037, 0.265), (0.014, 0.275), (0.007, 0.33), (0, 0.33));
        Turned(m, Ivory, (0.064, 0.07), (0.064, 0.15));
        foreach (var side in BothSides)
        {
            Lump(m, color, 0, 0.105, side * 0.058, 0.06, 0.052, 0.025);
            Lump(m, Lime, 0, 0.133, side * 0.062, 0.035, 0.014, 0.02);
        }
    }

    public static readonly Mesh Cube = Of(
        "Cube",
        m =>
        {
            // The dark core ends 0.004 inside the outer faces of the small cubes, so it shows only
            // as black lines in the 0.006 gaps between them.
            Block(m, Soot, 0, 0.004, 0, 0.172, 0.172, 0.172);
            // The index counts along x, then z, then up: i = 14 gives x 2, z 1, layer 1. The
            // colour moves on by 2, 1 or 3 places of five for a step in these directions, so cubes
            // that touch face to face never share an entry of Toys.
            for (var i = 0; i < 27; i++)
                Block(m, Palette.Toys[i * 7 % 5], (i % 3 - 1) * 0.062, i / 9 * 0.062, (i / 3 % 3 - 1) * 0.062, 0.056, 0.056, 0.056);
        }
    );

    public static readonly Mesh Triangle = Of(
        "Set square",
        m =>
        {
            m.Use(Gloss, Teal);
            // The second list is the cross-section of the bar, 0.04 by 0.02. It ends on its first
            // point to close the bar all round.
            m.Frame([(-0.08, 0.045), (0.08, 0.045), (-0.08, 0.2)], [(0, -0.01), (0, 0.01), (0.04, 0.01), (0.04, -0.01), (0, -0.01)]);
        }
    );

    public static readonly Mesh Calculator = Of(
        "Calculator",
        m =>
        {
            Block(m, "2F6FD0", 0, 0, 0, 0.19, 0.04, 0.27);
            // The display and the keys can be seen on the back, too, because the calculator turns over while it is flying.
            Block(m, "BFE8B0", 0, -0.004, -0.085, 0.15, 0.048, 0.06);
            // Whole-number division makes rows of three: key 5 is in column 2 and row 1, at x =
            // 0.052 and z = 0.042. The first column is orange.
            for (var i = 0; i < 9; i++)
                Block(m, i % 3 == 0 ? Orange : Ivory, (i % 3 - 1) * 0.052, -0.008, i / 3 * 0.052 - 0.01, 0.04, 0.058, 0.04);
            PaperRoll(m);
        }
    );

    public static readonly Mesh GeometryBox = Of(
        "Pencil box",
        m =>
        {
            Block(m, SkyBlue, 0, 0, 0, 0.32, 0.06, 0.14);
            // The spacing equals a pencil's thickness of 0.024, so the five lie side by side. They
            // start at 0.055, slightly sunk into the lid at 0.06.
            for (var i = 0; i < 5; i++)
                using (m.At(0, 0.055, (i - 2) * 0.024))
                    Pencil(m, Palette.Toys[i]);
        }
    );

    static void Pencil(MeshBuilder m, Color color)
    {
        // The pencil lies along x with its axis one radius above y = 0. The wood narrows to
        // 0.0048, where the lead takes over at 0.005, so the two cones meet without a visible
        // step.
        m.Use(Satin, color);
        m.Bar((-0.13, 0.012, 0), (0.1, 0.012, 0), 0.012, 6);
        m.Use(Satin, "F3D9B0");
        m.Tube(Curve.Line((0.1, 0.012, 0), (0.135, 0.012, 0)), 0.012, 6, swell: t => 1 - t * 0.6);
        m.Use(Satin, color);
        m.Tube(Curve.Line((0.135, 0.012, 0), (0.15, 0.012, 0)), 0.005, 6, swell: t => 1 - t * 0.8);
    }

    public static readonly Mesh Globe = Of(
        "Globe",
        m =>
        {
            Turned(m, Brass, (0, 0), (0.09, 0), (0.02, 0.03), (0.015, 0.08));
            Lump(m, SkyBlue, 0, 0.19, 0, 0.26, 0.26, 0.26);
            // The lands are lumps whose outer face reaches 0.135, just above the sea at 0.13. They
            // tilt by -40, -5 and 30 degrees in turn while going round in steps of 65, which
            // scatters them.
            for (var i = 0; i < 6; i++)
                using (m.Tipped(0, 0.19, 0, i % 3 * 35 - 40, i * 65))
                    Lump(m, Lime, 0, 0, 0.105, 0.12, 0.1, 0.06);
        }
    );

    public static readonly Mesh Dustbin = Of(
        "Dustbin",
        m =>
        {
            m.Use(Satin, Palette.Bottle);
            // The profile climbs the outside, crosses the rim and comes down to a false floor at
            // 0.34. The bin is therefore only 0.07 deep, and three balls of paper are enough to
            // fill it.
            m.Lathe(0, 0, 0, [(0, 0), (0.13, 0), (0.17, 0.38), (0.185, 0.38), (0.185, 0.41), (0.155, 0.41), (0.15, 0.34), (0, 0.34)], 16);
            for (var i = 0; i < 3; i++)
                Lump(m, Ivory, Math.Sin(i * 2.1) * 0.07, 0.4, Math.Cos(i * 2.1) * 0.07, 0.13, 0.13, 0.13);
        }
    );

    public static readonly Mesh Banana = Of(
        "Banana",
        m =>
        {
            m.Use(Satin, "FFD83A");
            // The swell gives the full thickness in the middle and about 0.37 of it at the ends.
            // The added 0.01 keeps the root's argument above zero where the sine vanishes.
            m.Tube(
                Curve.Through(4, (-0.15, 0.12, 0), (-0.07, 0.045, 0), (0.06, 0.04, 0), (0.15, 0.11, 0)),
                0.042,
                7,
                swell: t => 0.3 + 0.7 * Math.Sqrt(Math.Sin(t * Math.PI) + 0.01)
            );
            Lump(m, Bark, -0.155, 0.13, 0, 0.03, 0.04, 0.03);
        }
    );

    public static readonly Mesh Plunger = Of(
        "Plunger",
        m =>
        {
            Turned(m, "D8302A", (0, 0.01), (0.14, 0), (0.14, 0.022), (0.11, 0.026), (0.085, 0.075), (0.035, 0.1), (0.03, 0.15));
            Turned(m, Honey, (0.018, 0.13), (0.018, 0.52), (0, 0.53));
        }
    );

    public static readonly Mesh FartBomb = Of(
        "Fart bomb",
        m =>
        {
            Lump(m, "7FC040", 0, 0.1, 0, 0.21, 0.2, 0.21);
            Turned(m, Iron, (0.035, 0.19), (0.035, 0.225), (0, 0.225));
            m.Use(Matt, Cream);
            m.Tube(Curve.Through(3, (0, 0.22, 0), (0.01, 0.27, 0), (0.06, 0.28, 0)), 0.008, 5);
        }
    );

    public static readonly Mesh ChalkPowder = Of("Chalk sponge", Sponge);

    static void Sponge(MeshBuilder m)
    {
        // Without its blue colour and its waist, the sponge would look like a piece of cheese. Its underside is full of chalk.
        m.Use(Matt, "F2F6FF");
        // The radii here are multiples of Outline, which returns the real distance for each angle.
        // The chalk is 1.03 times as wide as the outline and so shows as a rim below the blue
        // part, which starts at 0.028, inside the chalk.
        m.Lathe(0, 0, 0, [(0, 0), (0.95, 0), (1.03, 0.012), (1.03, 0.03), (0.9, 0.036)], 40, Outline, exact: true);
        m.Use(Matt, "3F7DFF");
        m.Lathe(0, 0.028, 0, [(0.96, 0), (1, 0.02), (1, 0.065), (0.95, 0.085), (0.84, 0.093), (0, 0.095)], 40, Outline, exact: true);
        m.Use(Matt, "1F47B8");
        // Each round adds one pore on top and one on the side. Because 7 and 12 share no factor,
        // the top pores take twelve different distances, from 0.25 to 0.745 of the outline, and
        // stay on the flat part, which ends at 0.84.
        for (var i = 0; i < 12; i++)
        {
            var size = 0.018 + i * 5 % 4 * 0.006;
            var (angle, away) = (i * 2.4, 0.25 + i * 7 % 12 * 0.045);
            var radius = Outline(angle) * away;
            m.Puff(Math.Cos(angle) * radius, 0.122, Math.Sin(angle) * radius, size, 0.008, size, 2, 2);
            angle = i * Math.Tau / 12 + 0.2;
            radius = Outline(angle);
            m.Puff(Math.Cos(angle) * radius, 0.065 + i % 3 * 0.016, Math.Sin(angle) * radius, size, size, size * 0.6, 2, 2);
        }

        static double Outline(double angle)
        {
            var (x, z) = (Math.Abs(Math.Cos(angle)) / 0.16, Math.Abs(Math.Sin(angle)) / 0.095);
            // A rounded rectangle, 0.16 to its ends and 0.095 to its sides, is pinched by the last
            // factor. The sixth power keeps the waist narrow: nothing at 0 degrees, 4 percent at
            // 45 and 32 percent at 90, where 0.095 becomes about 0.065. The exponent needs 3.0,
            // since -1 / 3 in whole numbers is 0.
            return Math.Pow(x * x * x + z * z * z, -1 / 3.0) * (1 - 0.32 * Math.Pow(Math.Sin(angle), 6));
        }
    }

    public static readonly Mesh Spoon = Of(
        "Spoon",
        m =>
        {
            Lump(m, "DDE3EE", 0.13, 0.025, 0, 0.15, 0.04, 0.11);
            m.Tube(Curve.Through(2, (0.07, 0.025, 0), (-0.05, 0.04, 0), (-0.2, 0.02, 0)), 0.014, 6, swell: t => 0.8 + t * 0.7);
        }
    );

    public static readonly Mesh Firecracker = Of(
        "Firecracker",
        m =>
        {
            Turned(m, Tomato, (0, 0), (0.05, 0), (0.05, 0.26), (0, 0.26));
            Turned(m, Sun, (0.052, 0.05), (0.052, 0.08));
            Turned(m, Sun, (0.052, 0.18), (0.052, 0.21));
            m.Use(Matt, Soot);
            m.Tube(Curve.Through(3, (0, 0.26, 0), (0.01, 0.32, 0), (0.05, 0.35, 0)), 0.007, 5);
        }
    );

    public static readonly Mesh Confetti = Of(
        "Confetti",
        m =>
        {
            Turned(m, Pink, (0, 0), (0.08, 0), (0.11, 0.2), (0, 0.2));
            // Steps of 2.4 radians and a distance that grows with the root of i spread the bits
            // evenly over the opening. They sink from 0.25 in the middle to 0.205 at the edge,
            // which makes a heap.
            for (var i = 0; i < 16; i++)
                Lump(
                    m,
                    Palette.Toys[i % 5],
                    Math.Sin(i * 2.4) * 0.022 * Math.Sqrt(i),
                    0.25 - i * 0.003,
                    Math.Cos(i * 2.4) * 0.022 * Math.Sqrt(i),
                    0.05,
                    0.04,
                    0.05
                );
        }
    );

    public static readonly Mesh FlatIron = Of(
        "Iron",
        m =>
        {
            // Plates are drawn upright, so this pitch lays them flat and turns their thickness
            // into height. It must end before the handle and the cable, which are placed in the
            // level frame.
            using (m.Tipped(0, 0, 0, pitch: -90))
            {
                m.Use(Metal, Steel);
                m.Plate([(-0.09, 0.13), (-0.08, -0.04), (0, -0.17), (0.08, -0.04), (0.09, 0.13)], 0, 0.025, hasBack: true);
                m.Use(Gloss, "F0508A");
                m.Plate([(-0.08, 0.125), (-0.07, -0.035), (0, -0.15), (0.07, -0.035), (0.08, 0.125)], 0.025, 0.09, 0.02);
            }
            m.Use(Gloss, Ivory);
            m.Tube(Curve.Through(3, (0, 0.08, -0.11), (0, 0.19, -0.09), (0, 0.19, 0.04), (0, 0.08, 0.08)), 0.022, 6);
            m.Use(Satin, Soot);
            m.Tube(Curve.Through(4, (0, 0.12, -0.11), (0.02, 0.12, -0.16), (0.05, 0.07, -0.18), (0.06, 0.04, -0.18)), 0.008, 5);
            Block(m, Ivory, 0.06, 0.01, -0.18, 0.05, 0.035, 0.05);
        }
    );

    public static readonly Mesh Balloon = Of(
        "Water balloon",
        m =>
        {
            // Balloon calls Lathe itself to get 32 sides instead of the 14 of Turned. Its profile
            // narrows to 0.012 and flares again to form the knot's lip.
            m.Use(Gloss, "FF4F94");
            m.Lathe(
                0,
                0,
                0,
                Curve.Soft(5, (0, 0), (0.07, 0.006), (0.122, 0.09), (0.09, 0.175), (0.022, 0.228), (0.012, 0.24), (0.03, 0.268)),
                32
            );
        }
    );

    public static readonly Mesh Vase = Of(
        "Vase",
        m =>
        {
            // The last point lies 0.04 below the rim, so the top sinks inwards and looks like an
            // opening.
            Turned(m, Porcelain, (0, 0), (0.07, 0), (0.125, 0.13), (0.11, 0.22), (0.045, 0.31), (0.07, 0.38), (0, 0.34));
            Turned(m, "3E6FC0", (0.116, 0.1), (0.128, 0.13), (0.12, 0.185));
        }
    );

    public static readonly Mesh Plate = Of(
        "Plate",
        m =>
        {
            Turned(m, Porcelain, (0, 0), (0.09, 0), (0.15, 0.045), (0.09, 0.015), (0, 0.015));
            m.Use(Gloss, SkyBlue);
            // The blue ring wraps the plate's sharp rim, and the spot in the middle rises just
            // 0.003 above the floor.
            m.Tube(People.Forms.RingAcross(new(0, 0.043f, 0), Vector3.UnitY, 0.145), 0.011, 5, closed: true);
            m.Puff(0, 0.016, 0, 0.08, 0.004, 0.08);
        }
    );

    public static readonly Mesh Shard = Of(
        "Shard",
        m =>
        {
            m.Use(Gloss, Porcelain);
            m.Plate([(-0.05, 0), (0.06, 0.01), (0, 0.1)], 0, 0.012, 0.002, hasBack: true);
        }
    );

    // -- lunch

    public static readonly Mesh Tray = Of("Tray", m => Block(m, Teal, 0, 0, 0, 0.36, 0.022, 0.26));

    public static readonly Mesh Pizza = Of(
        "Pizza",
        m =>
        {
            // The cheese is narrower than the crust and ends 0.006 above it, which leaves a rim of
            // crust.
            Disc(m, "E8B060", 0, 0.13, 0.022);
            Disc(m, "FFD860", 0.01, 0.11, 0.018);
            for (var i = 0; i < 5; i++)
                Lump(m, Tomato, Math.Sin(i * 1.26) * 0.065, 0.03, Math.Cos(i * 1.26) * 0.065, 0.05, 0.012, 0.05);
        }
    );

    public static readonly Mesh Cabbage = Of(
        "Cabbage",
        m =>
        {
            // The darker leaves end at 0.13, so the pale heart, which reaches 0.16, shows at the
            // top.
            Lump(m, "A8D870", 0, 0.08, 0, 0.16, 0.16, 0.16);
            for (var i = 0; i < 3; i++)
                Lump(m, "6FB048", Math.Sin(i * 2.1) * 0.035, 0.065, Math.Cos(i * 2.1) * 0.035, 0.14, 0.13, 0.14);
        }
    );

    public static readonly Mesh Soda = Of("Soda can", m => Can(m, Tomato));

    public static void Can(MeshBuilder m, Color color)
    {
        Turned(m, color, (0, 0), (0.045, 0), (0.045, 0.14));
        Turned(m, Steel, (0.045, 0.14), (0.038, 0.155), (0, 0.15));
        Turned(m, Ivory, (0.046, 0.05), (0.046, 0.085));
    }

    // -- in a classmate's hand

    public static readonly Mesh OpenBook = Of(
        "Open book",
        m =>
        {
            foreach (var side in BothSides)
            {
                // The tilt is undone at the end of each round, so the second half starts level and
                // leans the other way. Both halves have their inner edge at x = 0, the line about
                // which they tilt.
                using var _ = m.Tipped(0, 0, 0, roll: side * 14);
                Block(m, Tomato, side * 0.075, 0, 0, 0.15, 0.008, 0.2);
                Block(m, Ivory, side * 0.07, 0.008, 0, 0.135, 0.014, 0.185);
            }
        }
    );

    public static readonly Mesh Crayon = Of("Crayon", m => Pencil(m, Orange));

    public static readonly Mesh Spade = Of(
        "Spade",
        m =>
        {
            Block(m, Tomato, 0, 0, 0.14, 0.09, 0.012, 0.11);
            m.Bar((0, 0, -0.05), (0, 0.005, 0.1), 0.011, 5);
        }
    );
}
