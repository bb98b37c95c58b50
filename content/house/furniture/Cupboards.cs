/*
 * Builds storage furniture, some of it with doors or drawers that scripts can move. Wardrobe,
 * DrawerChest and Locker place a body with Site.Against and then attach each moving part to it
 * with Site.Leaf, under a name such as "Hinge" or "Slide". Their pieces come from Kept, which
 * stores them by name, so that equal furniture shares its meshes. Drawers is simpler: it returns a
 * new Piece with no moving parts and leaves the placing to the caller. Bodies are modelled with
 * the wall at z 0 and the front at z equal to the depth.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Wardrobes and cupboards with doors that open outwards: the first turns by -90 degrees, the second by 90.</summary>
static class Cupboards
{
    /// <summary>A tall wardrobe with two doors, and a point on top like everything she owns.</summary>
    public static SceneObject Wardrobe(Site site, double side, double along, string name, Color wood, double width = 1.15)
    {
        const double Depth = 0.56,
            Height = 1.98,
            Plinth = 0.12;
        // The width of one door: the opening between the two sides, each 0.045 thick, divided by
        // two. A width of 1.15 gives 0.53.
        var leaf = width / 2 - 0.045;
        // The name is the key under which the piece is stored, so it holds both values that change
        // the shape or look. Widths that agree to two decimals share one body.
        var body = Kept(
            $"Wardrobe {width:0.00} {wood}",
            m =>
            {
                m.Use(Wood, wood);
                m.Box(0, 0, Depth / 2, width, Plinth, Depth, 0.010, Faces.Back | Faces.Bottom);
                m.Box(0, Plinth, 0.015, width - 0.06, Height - Plinth, 0.03, 0.002, Faces.Back);
                m.Box(0, Height, Depth / 2 + 0.01, width + 0.05, 0.05, Depth + 0.02, 0.014, Faces.Back);
                // The inner floor ends at z 0.51, which leaves room for the doors, whose backs are
                // at about 0.534.
                m.Box(0, Plinth, Depth / 2 - 0.02, width - 0.09, 0.02, Depth - 0.06, 0.002, Faces.Back);
                foreach (var x in BothSides)
                {
                    m.Box(x * (width / 2 - 0.0225), Plinth, Depth / 2, 0.045, Height - Plinth, Depth, 0.006, Faces.Back | Faces.UpDown);
                    // A panel is drawn facing z, so it is turned by 90 degrees to the left or
                    // right to decorate the outside of each side wall.
                    using (m.At(x * width / 2, 0, Depth / 2, yaw: 90 * x))
                        m.Panel(-Depth / 2 + 0.06, Plinth + 0.06, Depth / 2 - 0.06, Height - 0.06);
                }
                m.Crest(0, Height + 0.05, width, 0.24, 0.045, Depth - 0.045);
                m.Use(Metal, Brass);
                m.Bar((-width / 2 + 0.05, Height - 0.22, Depth / 2), (width / 2 - 0.05, Height - 0.22, Depth / 2), 0.012, 6);
                // Her dresses, all alike.
                for (var i = 0; i < 6; i++)
                {
                    // Subtracting 2.5 centres the six dresses on the rail. At a width of 1.15 they
                    // hang about 0.152 apart, from -0.379 to 0.379.
                    var x = (i - 2.5) * (width - 0.24) / 6;
                    m.Use(
                        Fabric,
                        i % 3 == 1 ? Plum
                            : i % 3 == 2 ? Bottle
                            : DarkPlum
                    );
                    // The roll alternates between -2 and 2 degrees, so the row looks less stiff.
                    // The stretch narrows each dress to about 0.10 along the rail, which is less
                    // than the spacing. The necks end at 0.62 + 1.12 = 1.74, just under the rail
                    // at 1.76.
                    using (m.Tipped(x, 0, Depth / 2, roll: 2 * (i % 2 * 2 - 1)))
                    using (m.Stretched(0.24, 1, 1))
                        m.Lathe(0, 0.62, 0, [(0.21, 0), (0.18, 0.50), (0.20, 0.82), (0.19, 0.98), (0.05, 1.08), (0.03, 1.12)], 9);
                }
            },
            new Solid(width, Height, Depth, Depth / 2)
        );
        var thing = site.Against(side, body, along, name: name);
        var doors = Kept(
            $"Wardrobe door {width:0.00} {wood}",
            m =>
            {
                m.Use(Wood, wood);
                // The hinge edge is at x 0 and the door extends towards positive x, so turning the
                // part swings the door about its edge. The 0.004 taken from the width and the 0.01
                // from the height leave narrow gaps around it.
                m.Box(leaf / 2, 0, 0, leaf - 0.004, Height - Plinth - 0.01, 0.028, 0.005);
                using (m.At(0, 0, 0.014))
                {
                    m.Panel(0.05, 0.06, leaf - 0.05, 0.62);
                    m.Panel(0.05, 0.70, leaf - 0.05, Height - Plinth - 0.07);
                }
                m.Knob(leaf - 0.045, 0.86, 0.014, 0.018);
            }
        );
        // The second door needs a mesh of its own, because it extends from its hinge towards
        // negative x and has its knob at that end.
        var others = Kept(
            $"Wardrobe second door {width:0.00} {wood}",
            m =>
            {
                m.Use(Wood, wood);
                m.Box(-leaf / 2, 0, 0, leaf - 0.004, Height - Plinth - 0.01, 0.028, 0.005);
                // Moving the origin to the door's free edge lets the panels use the same
                // coordinates as on the first door.
                using (m.At(-leaf, 0, 0.014))
                {
                    m.Panel(0.05, 0.06, leaf - 0.05, 0.62);
                    m.Panel(0.05, 0.70, leaf - 0.05, Height - Plinth - 0.07);
                }
                m.Knob(-leaf + 0.045, 0.86, 0.014, 0.018);
            }
        );
        // The hinges sit at the inner faces of the sides, and the doors meet in the middle. The
        // extra 0.005 lifts them clear of the plinth.
        Site.Leaf(thing, "Hinge", doors.Mesh, -leaf, Plinth + 0.005, Depth - 0.012);
        Site.Leaf(thing, "Hinge2", others.Mesh, leaf, Plinth + 0.005, Depth - 0.012);
        return thing;
    }

    /// <summary>
    /// One store for the whole class, so names must differ between kinds of furniture as well as
    /// between variants.
    /// </summary>
    static readonly Dictionary<string, Piece> kept = [];

    /// <summary>
    /// Returns the stored piece if the name is known, and then ignores both the callback and the
    /// solids. Anything a callback captures that alters the result must therefore be part of the
    /// name. Without solids the piece gets an empty array.
    /// </summary>
    static Piece Kept(string name, Action<MeshBuilder> make, params Solid[] solids)
    {
        if (!kept.TryGetValue(name, out var piece))
            kept[name] = piece = new(name, make) { Solids = solids, Top = (0, 0.15, 0.3) };
        return piece;
    }

    /// <summary>A chest of drawers, for linen and secrets.</summary>
    public static Piece Drawers(string name, double width, double height, double depth, int rows, Color wood) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, wood);
                m.Box(0, 0.07, depth / 2 - 0.01, width - 0.03, height - 0.10, depth - 0.02, 0.008, Faces.Back | Faces.Top);
                m.Box(0, height - 0.03, depth / 2, width, 0.03, depth, 0.010, Faces.Back);
                m.Box(0, 0, depth / 2 - 0.02, width - 0.06, 0.07, depth - 0.04, 0.006, Faces.Back | Faces.UpDown);
                for (var row = 0; row < rows; row++)
                {
                    // Shares height - 0.14 among the rows and leaves 0.02 between neighbours. With
                    // a height of 0.94 and 4 rows, the first drawer runs from 0.09 to 0.27 and the
                    // second from 0.29 to 0.47. The last one ends at height - 0.07.
                    double low = 0.09 + row * (height - 0.14) / rows,
                        high = 0.07 + (row + 1) * (height - 0.14) / rows;
                    m.Use(Wood, wood);
                    using (m.At(0, 0, depth - 0.020))
                        m.Panel(-width / 2 + 0.035, low, width / 2 - 0.035, high);
                    m.Knob(-width * 0.24, (low + high) / 2, depth - 0.010, 0.016);
                    m.Knob(width * 0.24, (low + high) / 2, depth - 0.010, 0.016);
                }
            }
        )
        {
            Solids = [new(width, height, depth, depth / 2)],
            Top = (0, height, depth / 2),
        };

    /// <summary>The part of a drawer that can be seen only while it is open.</summary>
    public const string DrawerBox = "Inside";

    /// <summary>
    /// A low chest with two drawers. Each drawer hangs on a part that is tipped forwards, so that it slides out along that part's y axis.
    /// </summary>
    public static SceneObject DrawerChest(Site site, double side, double along, string name, Color wood)
    {
        const double Width = 1.20,
            Height = 0.86,
            Depth = 0.44;
        var body = Kept(
            $"Drawer chest {wood}",
            m =>
            {
                m.Use(Wood, wood);
                foreach (var x in (ReadOnlySpan<double>)[-1, 0, 1])
                    m.Box(x * (Width / 2 - 0.03), 0.10, Depth / 2 - 0.01, 0.035, Height - 0.13, Depth - 0.02, 0.005, Faces.Back);
                m.Box(0, Height - 0.03, Depth / 2, Width + 0.03, 0.035, Depth + 0.01, 0.012, Faces.Back);
                // Fills the lower part up to 0.54. The drawers start at 0.55 and end at 0.82, just
                // under the top board at 0.83.
                m.Box(0, 0.10, Depth / 2 - 0.02, Width - 0.07, 0.44, Depth - 0.04, 0.004, Faces.Back);
                for (var i = -1; i <= 1; i += 2)
                    using (m.At(i * 0.285, 0, Depth - 0.04))
                        m.Panel(-0.25, 0.13, 0.25, 0.51);
                foreach (var x in (ReadOnlySpan<double>)[-0.53, 0.53])
                foreach (var z in (ReadOnlySpan<double>)[0.05, Depth - 0.06])
                    m.Leg(x, 0, z, 0.12, 0.030, wood);
            },
            new Solid(Width, Height, Depth, Depth / 2)
        );
        var front = Kept(
            $"Drawer {wood}",
            m =>
            {
                // Cancels the pitch of 90 degrees that Site.Leaf gives the part below. The drawer
                // can be modelled upright here and still stands upright in the chest, while the
                // part's y axis points out into the room. The inside needs the same turn.
                using (m.Tipped(0, 0, 0, pitch: -90))
                {
                    m.Use(Wood, wood);
                    m.Box(0, 0, -0.012, 0.525, 0.27, 0.024, 0.006);
                    m.Panel(-0.24, 0.03, 0.24, 0.24);
                    m.Knob(-0.12, 0.135, 0.010, 0.015);
                    m.Knob(0.12, 0.135, 0.010, 0.015);
                }
            }
        );
        var box = Kept(
            $"Inside of a drawer {wood}",
            m =>
            {
                using (m.Tipped(0, 0, 0, pitch: -90))
                {
                    m.Use(Wood, wood);
                    m.Box(0, 0.02, -0.20, 0.48, 0.02, 0.36, 0.002);
                    foreach (var x in (ReadOnlySpan<double>)[-0.235, 0.235])
                        m.Box(x, 0.02, -0.20, 0.014, 0.17, 0.36, 0.002);
                }
            }
        );
        var thing = site.Against(side, body, along, name: name);
        // Only the drawer's front is solid; it sticks out of the chest a little.
        var solid = new Solid(0, -0.02, -0.135, 0.525, 0.06, 0.27);
        // The solid is given in the tipped part's own axes, where y points forwards and z points
        // down. Its y centre of -0.02 and thickness of 0.06 let it reach 0.01 beyond the chest.
        // The inside starts hidden, so whatever opens a drawer has to show its DrawerBox part.
        foreach (var (slide, x) in (ReadOnlySpan<(string, double)>)[("Slide", -0.285), ("Slide2", 0.285)])
            Site.Leaf(thing, slide, front.Mesh, x, 0.55, Depth, solid, pitch: 90)
                .Part(DrawerBox)
                .Hidden()
                .Add(new Model { Mesh = box.Mesh });
        // Has to come after the chest is placed, because the mark takes its x and z from there.
        site.Mark(name + "/drawer", thing.LocalPosition.X, 0.62, thing.LocalPosition.Z);
        return thing;
    }

    /// <summary>A steel locker. Its door has a name, so that scripts can find it.</summary>
    public static SceneObject Locker(Site site, double side, double along)
    {
        const double Width = 0.62,
            Height = 1.85,
            Depth = 0.46;
        var thing = site.Against(
            side,
            Kept(
                "Locker",
                m =>
                {
                    m.Use(Satin, "7C8C8A");
                    m.Box(0, 0.05, 0.04, Width - 0.01, Height, 0.08, 0, Faces.Back);
                    foreach (var x in BothSides)
                        m.Box(x * (Width / 2 - 0.01), 0.05, Depth / 2, 0.02, Height, Depth, 0.003, Faces.Back);
                    // The bottom, a shelf and the top. The last one ends at 1.90, level with the
                    // sides, which start at 0.05 and are 1.85 high.
                    foreach (var y in (ReadOnlySpan<double>)[0.05, 1.45, Height + 0.03])
                        m.Box(0, y, Depth / 2, Width - 0.02, 0.02, Depth, 0.003, Faces.Back);
                    foreach (var x in (ReadOnlySpan<double>)[-0.26, 0.26])
                        m.Box(x, 0, Depth - 0.06, 0.05, 0.05, 0.05, 0, Faces.UpDown);
                    m.Use(Fabric, Bottle);
                    // The stretch halves the offset as well as the depth, so the garment hangs at
                    // z 0.20 and not 0.40. Its neck ends at 1.35, below the shelf at 1.45.
                    using (m.Stretched(1, 1, 0.5))
                        m.Lathe(0, 0.55, 0.40, [(0.20, 0), (0.17, 0.4), (0.18, 0.62), (0.05, 0.75), (0.02, 0.80)], 10);
                },
                new Solid(Width, Height, Depth, Depth / 2)
            ),
            along,
            name: "Locker"
        );
        Site.Leaf(
            thing,
            "Hinge",
            Kept(
                "Locker door",
                m =>
                {
                    m.Use(Satin, "8FA09E");
                    m.Box(Width / 2, 0, 0.010, Width - 0.006, Height - 0.01, 0.020, 0.004);
                    m.Use(Matt, Iron);
                    // Two groups of five dark strips, high and low on the door. They are not
                    // holes: each stands 0.001 proud of the door's face.
                    for (var i = 0; i < 5; i++)
                    {
                        m.Box(Width / 2, 1.52 + i * 0.045, 0.020, 0.28, 0.012, 0.002, 0, Faces.Back);
                        m.Box(Width / 2, 0.14 + i * 0.045, 0.020, 0.28, 0.012, 0.002, 0, Faces.Back);
                    }
                    m.Use(Metal, Steel);
                    m.Box(Width - 0.07, 0.86, 0.020, 0.03, 0.14, 0.014, 0.004, Faces.Back);
                }
            ).Mesh,
            -Width / 2,
            0.055,
            Depth
        );
        return thing;
    }
}
