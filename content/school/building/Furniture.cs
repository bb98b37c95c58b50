/*
 * Describes each piece of furniture by a name, a function that draws it with a MeshBuilder, and a
 * few Solids, simple boxes that stand in for its shape when things bump into it. All pieces go
 * through Once, which keeps them by name, so equal furniture shares one piece. While drawing, a
 * material stays in use until the next Use. Standing pieces have y = 0 at the floor, those against
 * a wall have their back at z = 0, and boxes are placed by their lower edge.
 */
using Content.HouseParts;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>School furniture: child-sized, painted, and hard to break.</summary>
static class Furniture
{
    public const double Seat = 0.25;

    /// <summary>
    /// Has to stay above Bench and the other fixed pieces: static fields are initialized from top
    /// to bottom, and those call Once, which would find null here.
    /// </summary>
    static readonly Dictionary<string, Piece> made = [];

    /// <summary>
    /// If the name is known, make and solids are ignored and the caller gets the piece that was
    /// made first.
    /// </summary>
    static Piece Once(string name, Action<MeshBuilder> make, params Solid[] solids) =>
        made.TryGetValue(name, out var known) ? known : made[name] = new(name, make) { Solids = solids };

    /// <summary>
    /// The feet stand at the full width and depth, and the tops are 0.015 further in, so the legs
    /// spread a little: for a width of 0.68 they go from 0.34 to 0.325. The colour stays in use
    /// after the call.
    /// </summary>
    static void Legs(MeshBuilder m, double width, double depth, double height, Color color)
    {
        m.Use(Gloss, color);
        foreach (var x in BothSides)
        foreach (var z in BothSides)
            m.Bar((x * width / 2, 0, z * depth / 2), (x * (width / 2 - 0.015), height, z * (depth / 2 - 0.015)), 0.018, 6);
    }

    public static Piece Desk(Color paint) =>
        Once(
            $"Desk {paint}",
            m =>
            {
                // The legs end 0.005 above the underside of the desk top, so no gap shows between
                // them.
                Legs(m, 0.68, 0.36, Places.DeskHeight - 0.03, paint);
                // Still painted like the legs, as no other material has been chosen since.
                m.Box(0, Places.DeskHeight - 0.14, 0.17, 0.66, 0.11, 0.02);
                m.Use(Wood, Honey);
                m.Box(0, Places.DeskHeight - 0.035, 0, 0.8, 0.035, 0.48, 0.014);
                m.Use(Matt, Ivory);
                // Until the function ends, shapes are placed from this point on the desk top, so
                // the sheet of paper is drawn at 0 and turned as a whole.
                using var _ = m.At(0.2, Places.DeskHeight, -0.08, m.Between(-20, 20));
                m.Box(0, 0, 0, 0.18, 0.006, 0.23, 0.001, Faces.Bottom);
            },
            new Solid(0.8, Places.DeskHeight, 0.48)
        );

    public static Piece Chair(Color paint) =>
        Once(
            $"Chair {paint}",
            m =>
            {
                Legs(m, 0.28, 0.26, Seat - 0.02, Steel);
                // The posts lean back. At 0.51, the height of the back cushion, they have reached
                // z = -0.184, just behind the cushion's middle at -0.17.
                foreach (var x in (double[])[-0.12, 0.12])
                    m.Bar((x, Seat - 0.03, -0.14), (x, 0.55, -0.19), 0.014, 6);
                m.Use(Satin, paint);
                m.Puff(0, Seat - 0.015, 0, 0.35, 0.035, 0.33, 5, 2);
                m.Puff(0, 0.51, -0.17, 0.35, 0.17, 0.03, 5, 2);
            },
            new Solid(0.26, 0.55, 0.26)
        );

    public static Piece Stool(Color paint) =>
        Once(
            $"Stool {paint}",
            m =>
            {
                m.Use(Metal, Steel);
                m.Lathe(0, 0, 0, [(0.13, 0), (0.03, 0.03), (0.03, Seat - 0.05)], 10);
                m.Use(Satin, paint);
                // Each pair is a radius and a height, turned around the upright axis. Radius 0 at
                // both ends closes the seat. It begins 0.01 below the end of the post, so the two
                // overlap.
                m.Lathe(0, Seat - 0.06, 0, [(0, 0), (0.16, 0), (0.18, 0.03), (0.16, 0.06), (0, 0.065)], 14);
            },
            new Solid(0.2, 0.3, 0.2)
        );

    /// <summary>
    /// The corners of the solids lie 0.578 and 0.566 from the middle, close to the top's radius of
    /// 0.57. A table of another size needs other solids.
    /// </summary>
    public static Piece RoundTable(Color paint) =>
        Once(
            $"Round table {paint}",
            m =>
            {
                m.Use(Metal, Steel);
                m.Lathe(0, 0, 0, [(0.28, 0), (0.05, 0.05), (0.05, Places.DeskHeight - 0.05)], 12);
                m.Use(Satin, paint);
                m.Lathe(
                    0,
                    Places.DeskHeight - 0.05,
                    0,
                    [(0, 0), (0.55, 0), (0.565, 0.01), (0.57, 0.025), (0.565, 0.04), (0.55, 0.05), (0, 0.05)],
                    72,
                    exact: true
                );
            },
            // Three boxes that together are nearly round. A single box would have invisible corners, on which things could land.
            new Solid(1.06, Places.DeskHeight, 0.46),
            new Solid(0.46, Places.DeskHeight, 1.06),
            new Solid(0.8, Places.DeskHeight, 0.8)
        );

    /// <summary>
    /// Only the name tells tables apart, so callers must use a different one for each size and
    /// colour.
    /// </summary>
    public static Piece Table(string name, double width, double depth, double height, Color paint) =>
        Once(
            name,
            m =>
            {
                Legs(m, width - 0.12, depth - 0.12, height - 0.03, paint);
                // This rail ends at height - 0.03, as the legs do, and so reaches 0.005 into the
                // table top.
                m.Box(0, height - 0.11, 0, width - 0.1, 0.08, depth - 0.1);
                m.Use(Wood, Honey);
                m.Box(0, height - 0.035, 0, width, 0.035, depth, 0.014);
            },
            new Solid(width, height, depth)
        );

    public static readonly Piece Bench = Once(
        "School bench",
        m =>
        {
            Legs(m, 1.3, 0.26, Seat, Iron);
            m.Use(Wood, Honey);
            // Each plank covers 0.01 to 0.17 on its side. That leaves a gap of 0.02 and makes the
            // bench 0.34 deep, like its solid.
            foreach (var z in (double[])[-0.09, 0.09])
                m.Box(0, Seat - 0.01, z, 1.6, 0.04, 0.16, 0.012);
        },
        new Solid(1.6, 0.32, 0.34)
    );

    /// <summary>
    /// The row has its back at z = 0, so its solid, 0.37 deep, is moved forward by half of that,
    /// 0.185.
    /// </summary>
    public static Piece Lockers(int count, Color one, Color other) =>
        Once(
            $"Lockers {count}",
            m =>
            {
                m.Use(Satin, "5A6B8C");
                m.Box(0, 0, 0.17, count * 0.46 + 0.06, 1.62, 0.34, 0.012, Faces.Back | Faces.Bottom);
                for (var i = 0; i < count; i++)
                {
                    // Centres the row around 0. Dividing by 2.0 keeps the half for even counts:
                    // four lockers stand at -0.69, -0.23, 0.23 and 0.69.
                    var x = (i - (count - 1) / 2.0) * 0.46;
                    var paint = i % 3 == 1 ? other : one;
                    m.Use(Gloss, paint);
                    m.Box(x, 0.1, 0.35, 0.42, 1.46, 0.025, 0.008, Faces.Back);
                    m.Use(Matt, paint * 0.55f);
                    // The door's front is at 0.3625, so slits and name plate at 0.365 lie just
                    // before it.
                    for (var slit = 0; slit < 3; slit++)
                        m.Wall(x - 0.12, x + 0.12, 1.3 + slit * 0.06, 1.325 + slit * 0.06, [], 0.365);
                    m.Use(Matt, Ivory);
                    m.Wall(x - 0.07, x + 0.07, 1.1, 1.19, [], 0.365);
                    m.Use(Metal, Steel);
                    m.Box(x - 0.15, 0.72, 0.372, 0.035, 0.14, 0.02, 0.006, Faces.Back);
                }
            },
            new Solid(count * 0.46 + 0.06, 1.62, 0.37, 0.185)
        );

    /// <summary>The caretaker's cupboard; each level adds its door.</summary>
    public static readonly Piece Cupboard = Once(
        "Caretaker's cupboard",
        m =>
        {
            m.Use(Wood, Oak);
            m.Box(0, 0, 0.015, 0.8, 1.5, 0.03, 0.004, Faces.Back);
            foreach (var x in (double[])[-0.39, 0.39])
                m.Box(x, 0, 0.2, 0.03, 1.5, 0.4);
            // The middle shelf ends exactly at CounterHeight, where the solid ends too. The
            // compartment above it therefore stays open to things, although the cupboard is 1.5
            // high.
            foreach (var y in (double[])[0, Places.CounterHeight - 0.03, 1.47])
                m.Box(0, y, 0.2, 0.8, 0.03, 0.4);
        },
        new Solid(0.8, Places.CounterHeight, 0.4, 0.2)
    );

    public static readonly Piece ClubDoor = Once(
        "Club door",
        m =>
        {
            m.Use(Wood, Plum);
            m.Box(0, 0, 0.03, 1.3, 2.35, 0.06, 0.015, Faces.Back);
            m.Use(Gloss, Teal);
            m.Box(0, 0.02, 0.07, 1.06, 2.2, 0.03, 0.01, Faces.Back);
            m.Use(Gloss, Sun);
            // The star starts at 0.08, inside the door leaf, which ends at 0.085, so it doesn't
            // float in front of it.
            m.Plate(Looks.Star(0, 1.5, 0.34), 0.08, 0.11);
            m.Ball(0.4, 0.9, 0.13, 0.09);
        }
    );

    public static readonly Piece PinBoard = Once(
        "Pin board",
        m =>
        {
            m.Use(Wood, Oak);
            m.Box(0, 0, 0.015, 1.7, 1.1, 0.03, 0.01, Faces.Back);
            m.Use(Fabric, "D9A86C");
            m.Wall(-0.8, 0.8, 0.05, 1.05, [], 0.032);
            foreach (var (i, art) in new[] { Paintings.ChildsHouse, Paintings.ChildsVorla, Paintings.ChildsRainbow }.Index())
            {
                // Ends with each turn of the loop, so every painting is placed from the board's
                // origin and not from the one before. They hang at x = -0.52, 0 and 0.52, rolled
                // by -6, 1 and 8, slightly in front of the cloth.
                using var _ = m.Tipped((i - 1) * 0.52, 0.5 + i % 2 * 0.14, 0.036, roll: i * 7 - 6);
                m.Use(Paintings.Material);
                m.Picture(0, 0, 0, 0.46, 0.46, art);
                m.Use(Gloss, Palette.Toys[i]);
                m.Ball(0, 0.2, 0.01, 0.035, 1);
            }
        }
    );

    /// <summary>Pennants on a sagging string whose ends are at y = 0.</summary>
    public static Piece Bunting(double length) =>
        Once(
            $"Bunting {length}",
            m =>
            {
                // A parabola that is 0 at both ends and lowest in the middle: a string of length 3
                // sags by 0.24, and from length 5 on the sag stays at 0.4.
                double Sag(double x) => (x * x * 4 / (length * length) - 1) * Math.Min(0.4, length * 0.08);
                m.Use(Matt, Ivory);
                m.Tube(People.Forms.Line(12, t => People.Forms.V((t - 0.5) * length, Sag((t - 0.5) * length), 0)), 0.006, 3);
                // Only whole steps of 0.36 get a pennant. A length of 3 has eight, from x = -1.3
                // to 1.22, and a length below 0.36 has none.
                for (var i = 0; i < (int)(length / 0.36); i++)
                {
                    var x = -length / 2 + 0.2 + i * 0.36;
                    m.Use(Leaf, Palette.Toys[i % Palette.Toys.Length]);
                    m.Triangle(Corner(x - 0.13, 0), Corner(x, -0.28), Corner(x + 0.13, 0));
                }
                // The string is measured at each corner's own x, so a pennant's upper corners stay
                // on it where it slopes.
                int Corner(double x, double below) => m.Point(People.Forms.V(x, Sag(x) + below, 0), Vector3.UnitZ);
            }
        );

    /// <summary>
    /// Hangs down from its origin, so it is placed at the height of the ceiling.
    /// </summary>
    public static readonly Piece Lamp = Once(
        "School lamp",
        m =>
        {
            m.Use(Metal, Brass);
            m.Bar((0, 0, 0), (0, -0.25, 0), 0.012, 5);
            m.Use(Glow, "FFF4D8");
            m.Puff(0, -0.36, 0, 0.42, 0.26, 0.42, 2, 4);
        }
    );

    public static readonly Piece Cup = Once(
        "Prize cup",
        m =>
        {
            m.Use(Metal, Gold);
            // The last point, in the middle, is 0.02 lower than the rim, which closes the cup with
            // a shallow hollow.
            m.Lathe(0, 0, 0, [(0.09, 0), (0.09, 0.04), (0.02, 0.07), (0.025, 0.16), (0.11, 0.24), (0.13, 0.38), (0, 0.36)], 14);
        }
    );

    public static readonly Piece Counter = Once(
        "Food counter",
        m =>
        {
            const double Top = Places.CounterHeight;
            m.Use(Satin, Tomato);
            m.Box(0, 0, 0, 3.6, Top - 0.04, 0.72, 0.02, Faces.Bottom);
            m.Use(Satin, Ivory);
            // Six light panels, 0.3 wide with gaps of 0.3, from -1.65 to 1.65. They lie 0.003
            // before the counter's front at 0.36.
            for (var i = 0; i < 6; i++)
                m.Wall(-1.65 + i * 0.6, -1.35 + i * 0.6, 0.06, Top - 0.08, [], 0.363);
            m.Use(Satin, Steel);
            m.Box(0, Top - 0.04, 0.04, 3.7, 0.04, 0.9, 0.012);
            foreach (var (i, dish) in new Color[] { "7FB04A", "FFE9A8", "C8502E", "F2A03A" }.Index())
            {
                m.Use(Metal, Steel);
                m.Box(-1.26 + i * 0.84, Top, -0.14, 0.66, 0.07, 0.4, 0.012);
                m.Use(Satin, dish);
                // Six lumps in two rows of three: lump % 3 is the place in the row and lump / 3
                // the row. Both are centred on the tray, whose middle is at -1.26 + i * 0.84 and z
                // = -0.14.
                for (var lump = 0; lump < 6; lump++)
                    m.Puff(-1.44 + i * 0.84 + lump % 3 * 0.18, Top + 0.08, -0.21 + lump / 3 * 0.14, 0.22, 0.12, 0.2, 2, 2);
            }
        },
        new Solid(3.7, Places.CounterHeight, 0.9, 0.04)
    );

    /// <summary>The library's chest; the level adds its lid.</summary>
    public static readonly Piece Chest = Once(
        "Chest",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Box(0, 0, 0, 1, 0.42, 0.6, 0.02);
            m.Use(Metal, Brass);
            foreach (var x in (double[])[-0.34, 0.34])
                m.Box(x, 0, 0, 0.07, 0.425, 0.62);
            m.Box(0, 0.24, 0.31, 0.14, 0.16, 0.03);
            m.Use(Fabric, Wine);
            // The chest is a filled block that ends at 0.42. The cloth lies 0.005 higher, because
            // at the same height the two would flicker.
            m.Floor(-0.3, -0.26, 0.3, 0.26, 0.425);
        },
        new Solid(1, 0.42, 0.6)
    );
}
