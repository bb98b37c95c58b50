/*
 * Turns a DoorPlan into a door object with one or two leaves. Hang places it in a room's site,
 * gives Site.Leaf a mesh and a blocking box for each leaf, and adds the Opening that links the
 * rooms on either side. The meshes come from Shape, which keeps them for reuse and leaves it to
 * Make to pick the parts for the kind of door. Make draws a leaf from x = 0 to width, and Shape
 * then shifts a second leaf to the left of its hinge. Details on a face are drawn for the front
 * only, and BothSides repeats them on the back.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>
/// Builds the doors. Each door is an object at the centre of its threshold, facing out of its room, with a hinge for each leaf.
/// While a leaf is closed, its hinge is neither turned nor shifted.
/// An ordinary leaf opens by turning 90 degrees, a second leaf by turning -90 degrees, and a sliding leaf by moving aside.
/// </summary>
static class Doorways
{
    /// <summary>
    /// The leaf is centred on z = 0, so its faces are at plus and minus 0.021. Most details are
    /// placed relative to that, but the ring in Knocker has fixed z values, which must change if
    /// the leaf gets thicker.
    /// </summary>
    const double Thickness = 0.042;

    /// <summary>
    /// The room in from needn't be the one that site belongs to: the basement door hangs in the
    /// hall's site, but leads from the room of the cellar stairs. A null to means that no room lies
    /// ahead of the door.
    /// </summary>
    public static SceneObject Hang(Site site, DoorPlan door, Room from, Room? to)
    {
        // The height is 0 on every storey, because the site's object is already raised to its
        // floor. x and z are plan coordinates.
        var place = site.Object.Part(door.Name, new((float)door.X, 0, (float)door.Z), (float)door.Facing);
        var leaves = door.Kind is DoorKind.Front or DoorKind.Terrace or DoorKind.Sliding or DoorKind.SecretChamber ? 2 : 1;
        var width = door.Width / leaves;
        var isSliding = door.Kind == DoorKind.Sliding;
        // Sliding leaves run along the outside of the wall.
        var away = isSliding ? Plan.OuterWall / 2 + 0.05 : 0;
        // A leaf reaches from its hinge to the right. In a front door 1.6 wide, the first hinge is
        // at -0.8 and its leaf ends at 0. In a sliding door 2.2 wide, the first hinge is at 0 and
        // its leaf ends at 1.1.
        var first = Site.Leaf(place, "Hinge", Shape(door, width, isSecond: false), isSliding ? 0 : -door.Width / 2, 0, away, Solid(width));
        // An ordinary second leaf hangs at the right edge and reaches left, so it needs the
        // mirrored shape and a negative reach. A sliding one starts at -width and reaches right to
        // 0, so it shares the first leaf's mesh and has a positive reach.
        if (leaves == 2)
            Site.Leaf(
                place,
                "Hinge2",
                Shape(door, width, isSecond: !isSliding),
                isSliding ? -width : door.Width / 2,
                0,
                away,
                Solid(isSliding ? width : -width, isSecond: true)
            );
        place.Add<Opening>(o =>
        {
            o.From = from;
            o.To = to;
            o.Size = new((float)door.Width, (float)door.Height);
            // A door with glass gets no Leaf, since one can see through it even when it is closed;
            // it counts as a window if no room lies beyond. Other doors name their first leaf,
            // even if they have two.
            if (HasGlass(door.Kind))
                o.IsWindow = to == null;
            else
                o.Leaf = first;
        });
        return place;

        // Nobody sees past a closed leaf: two leaves overlap a little, and sliding ones also overlap the wall behind them.
        Solid Solid(double reach, bool isSecond = false)
        {
            const double Overlap = 0.005,
                OverlapsWall = 0.15;
            // The box runs from -before to reach + beyond, measured from the hinge. The first
            // front leaf, with reach 0.8, gets 0 to 0.805, and the second, with reach -0.8, gets
            // -0.805 to 0, so they overlap by 0.01 in the middle. The first sliding leaf, with
            // reach 1.1, gets -0.005 to 1.25. The formula takes before as 0 whenever reach is
            // negative.
            var (before, beyond) =
                !isSliding ? (0, leaves == 2 ? Math.Sign(reach) * Overlap : 0)
                : isSecond ? (OverlapsWall, Overlap)
                : (Overlap, OverlapsWall);
            return new((reach + beyond - before) / 2, 0, 0, Math.Abs(reach + beyond + before), door.Height, Thickness);
        }
    }

    /// <summary>
    /// The panes of front, back and swing doors don't count, because they are laid on a solid body.
    /// </summary>
    static bool HasGlass(DoorKind kind) => kind is DoorKind.Terrace or DoorKind.Sliding or DoorKind.Kitchen;

    // -- leaves, each to the right of its hinge at x = 0; a second leaf is the mirror image

    static readonly Dictionary<(DoorKind, double, double, bool), Mesh> shapes = [];

    static Mesh Shape(DoorPlan door, double width, bool isSecond)
    {
        // The key must hold everything that Make's result depends on; otherwise a door would get
        // the mesh of a different one. The width is that of one leaf, not of the doorway.
        var key = (door.Kind, width, door.Height, isSecond);
        if (shapes.TryGetValue(key, out var shape))
            return shape;
        return shapes[key] = MeshBuilder.Later(
            $"{door.Kind} door {width:0.00}{(isSecond ? " second" : "")}",
            m =>
            {
                // Make draws from 0 to width in either case. The shift puts a second leaf at
                // -width to 0, so that its right edge is on the hinge.
                using (m.At(isSecond ? -width : 0, 0, 0))
                    Make(m, door.Kind, width, door.Height, isSecond);
            }
        );
    }

    static void Make(MeshBuilder m, DoorKind kind, double width, double height, bool isSecond)
    {
        // Cases that end in break go on to get a handle below; those that end in return, the swing
        // door and the secret chamber, have none.
        switch (kind)
        {
            case DoorKind.Front:
                Body(m, width, height, Shutter, (0.14, 0.62), (0.74, 1.42));
                BothSides(m, width, side => PointedLight(m, width / 2, 1.52, width - 0.28, 0.62, side));
                BothSides(m, width, _ => Knocker(m, width / 2, 1.30));
                break;
            case DoorKind.Back:
                Body(m, width, height, DarkWalnut, (0.14, 0.95));
                BothSides(m, width, _ => LeadedPane(m, width));
                break;
            case DoorKind.Terrace or DoorKind.Sliding:
                Glazed(m, width, height, kind == DoorKind.Terrace ? Ivory : Cream, 0.10, kind == DoorKind.Terrace ? 4 : 1);
                break;
            case DoorKind.Kitchen:
                Glazed(m, width, height, Cupboard, 0.95, 2);
                BothSides(m, width, _ => m.Panel(0.12, 0.16, width - 0.12, 0.86, Thickness / 2));
                break;
            case DoorKind.Swing:
                Body(m, width, height, Cupboard, (0.14, 1.05));
                BothSides(m, width, _ => Porthole(m, width));
                return;
            case DoorKind.Basement or DoorKind.Planks:
                Planks(m, width, height, DarkWalnut);
                break;
            case DoorKind.Lab:
                m.Use(Satin, "8C9BA0");
                m.Box(width / 2, 0.004, 0, width, height - 0.004, Thickness, 0.004);
                BothSides(m, width, _ => SteelPlates(m, width));
                break;
            case DoorKind.SecretChamber:
                Planks(m, width, height, "5E4A52");
                BothSides(m, width, _ => IronRing(m, isSecond ? 0.12 : width - 0.12));
                return;
            default:
                Body(m, width, height, Walnut, (0.14, 0.90), (1.08, height - 0.14));
                break;
        }
        // The handle is on the side away from the hinge.
        Handle(m, width, isSecond ? 0.065 : width - 0.065, kind == DoorKind.Front ? 1.05 : 1.0);
    }

    /// <summary>A solid door with rows of two panels on both faces.</summary>
    static void Body(MeshBuilder m, double width, double height, Color wood, params (double From, double To)[] rows)
    {
        m.Use(Wood, wood);
        m.Box(width / 2, 0.004, 0, width, height - 0.004, Thickness, 0.003, grain: Grain.Y);
        BothSides(
            m,
            width,
            _ =>
            {
                m.Use(Wood, wood);
                foreach (var (from, to) in rows)
                {
                    // A narrow leaf has room for only one panel in each row, such as the front
                    // door's leaves of 0.8. A leaf 1 wide gets panels from 0.10 to 0.47 and from
                    // 0.53 to 0.90.
                    if (width < 0.85)
                        m.Panel(0.11, from, width - 0.11, to, Thickness / 2);
                    else
                    {
                        m.Panel(0.10, from, width / 2 - 0.03, to, Thickness / 2);
                        m.Panel(width / 2 + 0.03, from, width - 0.10, to, Thickness / 2);
                    }
                }
            }
        );
    }

    /// <summary>A frame with glass above the height <paramref name="from"/>, and bars across the glass.</summary>
    static void Glazed(MeshBuilder m, double width, double height, Color paint, double from, int rows)
    {
        const double Rim = 0.10;
        m.Use(Satin, paint);
        m.Box(Rim / 2, 0.004, 0, Rim, height - 0.004, Thickness, 0.004);
        m.Box(width - Rim / 2, 0.004, 0, Rim, height - 0.004, Thickness, 0.004);
        m.Box(width / 2, 0.004, 0, width - 2 * Rim, from, Thickness, 0.004, Faces.Ends);
        m.Box(width / 2, height - Rim, 0, width - 2 * Rim, Rim, Thickness, 0.004, Faces.Ends);
        // The bars divide the glass into equal rows, and subtracting 0.012 centres each bar on its
        // dividing line. A terrace door 2.35 high has 2.15 of glass above 0.10, so its four rows
        // meet at 0.6375, 1.175 and 1.7125. With one row there are no bars at all.
        for (var row = 1; row < rows; row++)
            m.Box(width / 2, from + (height - Rim - from) * row / rows - 0.012, 0, width - 2 * Rim, 0.024, 0.026, 0.004, Faces.Ends);
        if (rows > 1)
            m.Box(width / 2, from, 0, 0.024, height - Rim - from, 0.026, 0.004, Faces.UpDown);
        m.Use(Glass, GlassTint);
        m.Wall(Rim, width - Rim, from, height - Rim, []);
    }

    public static readonly Color GlassTint = "D8ECF222";

    static void Planks(MeshBuilder m, double width, double height, Color wood)
    {
        // Rounding to whole planks and then sharing the width out leaves no gap at the edge: a
        // width of 1 gives 6 planks of about 0.167.
        var count = (int)Math.Round(width / 0.16);
        m.Use(RawWood, wood);
        for (var i = 0; i < count; i++)
            m.Box((i + 0.5) * width / count, 0.004, 0, width / count, height - 0.004, Thickness, 0.005, grain: Grain.Y);
        BothSides(
            m,
            width,
            _ =>
            {
                m.Use(Metal, Iron);
                foreach (var y in (ReadOnlySpan<double>)[0.30, height - 0.42])
                {
                    // The strap covers x from 0 to 0.84 of the width, and the crest at 0.86 forms
                    // its tip. The studs sit at 0.12, 0.40 and 0.68, halfway up the strap.
                    m.Box(width * 0.42, y, Thickness / 2, width * 0.84, 0.05, 0.006, 0.002, Faces.Back);
                    m.Crest(width * 0.86, y - 0.02, 0.09, 0.09, 0.006, Thickness / 2);
                    for (var i = 0; i < 3; i++)
                        m.Ball(width * (0.12 + i * 0.28), y + 0.025, Thickness / 2 + 0.006, 0.02, 2);
                }
            }
        );
    }

    /// <summary>A small pointed window with light behind it.</summary>
    static void PointedLight(MeshBuilder m, double x, double y, double width, double height, int side)
    {
        (double X, double Y)[] shape =
        [
            (x - width / 2, y),
            (x + width / 2, y),
            (x + width / 2, y + height * 0.55),
            (x + width * 0.28, y + height * 0.82),
            (x, y + height),
            (x - width * 0.28, y + height * 0.82),
            (x - width / 2, y + height * 0.55),
        ];
        m.Use(Gloss, side > 0 ? "3E5470" : "BFD6DE");
        // The plate starts 0.004 inside the leaf, so no gap shows behind it, and stands out by
        // 0.002.
        m.Plate(shape, Thickness / 2 - 0.004, Thickness / 2 + 0.002, 0.001);
        m.Use(Metal, Brass);
        m.Frame(shape, [(0, Thickness / 2), (0, Thickness / 2 + 0.012), (0.014, Thickness / 2 + 0.012), (0.02, Thickness / 2)]);
        m.Box(x, y, Thickness / 2, 0.012, height * 0.9, 0.010, 0.003, Faces.Back);
    }

    static void LeadedPane(MeshBuilder m, double width)
    {
        m.Use(Paintings.Material);
        // The picture is centred at 1.60 and 1.10 high, so it spans 1.05 to 2.15, exactly the
        // rectangle framed below. Change both together.
        m.Picture(width / 2, 1.60, Thickness / 2 + 0.002, width - 0.26, 1.10, Paintings.StainedGlass);
        m.Use(Wood, DarkWalnut);
        m.Frame(
            Curve.Rectangle(0.13, 1.05, width - 0.13, 2.15),
            [(0, Thickness / 2), (0, Thickness / 2 + 0.016), (0.02, Thickness / 2 + 0.016), (0.03, Thickness / 2)]
        );
    }

    /// <summary>A round window in a brass frame, and a kick plate at the bottom.</summary>
    static void Porthole(MeshBuilder m, double width)
    {
        var rim = Curve.Oval(width / 2, 1.62, 0.34, 0.34, 20);
        m.Use(Metal, Brass);
        m.Frame(rim, [(0, Thickness / 2), (0, Thickness / 2 + 0.014), (0.03, Thickness / 2 + 0.014), (0.04, Thickness / 2)], round: true);
        m.Use(Mirror, "8FA6B8");
        m.Plate(rim, Thickness / 2 - 0.004, Thickness / 2 + 0.003, 0.001, round: true);
        m.Use(Metal, Brass);
        m.Box(width / 2, 0.01, Thickness / 2, width - 0.06, 0.11, 0.004, 0.001, Faces.Back);
    }

    static void SteelPlates(MeshBuilder m, double width)
    {
        m.Use(Satin, "A9B6B8");
        for (var row = 0; row < 3; row++)
            m.Box(width / 2, 0.16 + row * 0.72, Thickness / 2, width - 0.24, 0.60, 0.012, 0.008, Faces.Back);
        m.Use(Metal, Steel);
        // Integer division gives the studs in pairs, left and right, at heights 0.14, 0.82, 1.50
        // and 2.18.
        for (var i = 0; i < 8; i++)
            m.Ball(i % 2 == 0 ? 0.06 : width - 0.06, 0.14 + i / 2 * 0.68, Thickness / 2, 0.026, 2);
    }

    static void IronRing(MeshBuilder m, double x)
    {
        const double Out = Thickness / 2;
        m.Use(Metal, Iron);
        m.Frame(
            Curve.Oval(x, 1.05, 0.12, 0.12, 14),
            [(0, Out + 0.004), (0.006, Out + 0.018), (0.014, Out + 0.018), (0.02, Out + 0.004)],
            round: true
        );
    }

    static void Knocker(MeshBuilder m, double x, double y)
    {
        m.Use(Metal, Brass);
        m.Crest(x, y, 0.09, 0.09, 0.014, Thickness / 2);
        m.Tube(
            Curve.Closed(3, (x - 0.035, y, 0.045), (x, y - 0.06, 0.05), (x + 0.035, y, 0.045), (x, y + 0.02, 0.04)),
            0.008,
            5,
            closed: true
        );
    }

    static void Handle(MeshBuilder m, double width, double x, double y) =>
        BothSides(
            m,
            width,
            side =>
            {
                // On the back, BothSides turns x into width - x. Mirroring x beforehand cancels
                // that, so both knobs are at the same edge: for width 1 and x 0.935, the back uses
                // 0.065, which lands on 0.935.
                var at = side > 0 ? x : width - x;
                m.Use(Metal, Brass);
                m.Box(at, y - 0.11, Thickness / 2, 0.045, 0.20, 0.005, 0.002, Faces.Back);
                m.Crest(at, y + 0.09, 0.045, 0.035, 0.005, Thickness / 2);
                // The tilt points the lathe's axis out of the door, so heights in the profile
                // become distances from the face.
                using (m.Tipped(at, y, Thickness / 2 + 0.004, pitch: 90))
                    m.Lathe(0, 0, 0, doorKnob, 18, exact: true);
                foreach (var screw in (ReadOnlySpan<double>)[-0.1, 0.08])
                    m.Ball(at, y + screw, Thickness / 2 + 0.005, 0.008, 2);
                m.Use(Matt, Soot);
                using (m.Tipped(at, y - 0.058, Thickness / 2 + 0.0045, pitch: 90))
                    m.Lathe(0, 0, 0, [(0.006, 0), (0.006, 0.001), (0, 0.001)], 10, exact: true);
                // The slot's top, at y - 0.058, meets the centre of the disc above, and together
                // they form the keyhole.
                m.Box(at, y - 0.08, Thickness / 2 + 0.005, 0.006, 0.022, 0.001, 0, Faces.Back);
            }
        );

    /// Players see every doorknob from very close up, so it has a rosette, a neck and a ball.
    /// Each pair is (radius, distance from the door).
    static readonly (double, double)[] doorKnob =
    [
        (0.021, 0),
        (0.020, 0.004),
        (0.012, 0.007),
        (0.009, 0.012),
        (0.009, 0.020),
        (0.016, 0.026),
        (0.023, 0.034),
        (0.026, 0.043),
        (0.024, 0.053),
        (0.018, 0.060),
        (0.009, 0.064),
        (0, 0.065),
    ];

    /// <summary>Calls <paramref name="make"/> for the front (1) and the back (-1) of a door.</summary>
    static void BothSides(MeshBuilder m, double width, Action<int> make)
    {
        make(1);
        // Half a turn about the vertical line at x = width maps x to width - x and z to -z. The
        // leaf still covers 0 to width, and what was drawn on the front face lands on the back.
        using (m.At(width, 0, 0, yaw: 180))
            make(-1);
    }
}
