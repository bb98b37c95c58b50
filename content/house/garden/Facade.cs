/*
 * Builds the outside of the house from the measures in Plan: a mesh for each of the four walls,
 * one for the roof and one for the porch. Face works in the coordinates of a single wall, where x
 * runs along it, y up and z outwards; Build moves the builder there first. Face gathers the
 * openings before it draws, since plaster, beams, posts and trim all depend on the same list of
 * holes. Walls and roof fit together because both take their measures from Eaves and slope.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The house from outside: plaster between dark timbers, and a steep roof with a clock over the door.</summary>
static class Facade
{
    /// <summary>
    /// Out is half the outer wall, so the bounds below lie on its outer face, while those in Plan
    /// run through its middle.
    /// </summary>
    const double Out = Plan.OuterWall / 2,
        Eaves = 6.3,
        Plinth = 0.42,
        RoofAngle = 34,
        Overhang = 0.55;
    const double West = Plan.West - Out,
        East = Plan.East + Out,
        South = Plan.South - Out,
        North = Plan.North + Out;
    /// <summary>
    /// The rise of the roof per unit of depth, about 0.67. It must stand above low, which uses it:
    /// static fields are set in the order of the text, and a slope declared later would still be 0
    /// there.
    /// </summary>
    static readonly double slope = Math.Tan(RoofAngle * Math.PI / 180);

    public static void Build(Site site)
    {
        foreach (var side in (ReadOnlySpan<double>)[Compass.North, Compass.East, Compass.South, Compass.West])
            site.Build(
                $"Facade {side}",
                m =>
                {
                    var runsNorth = side is Compass.East or Compass.West;
                    var half = (runsNorth ? North - South : East - West) / 2;
                    // Puts the origin on the ground, at the middle of the wall's outer face, and
                    // turns it by side. Add converts the openings to this same frame, so the two
                    // must change together.
                    using (
                        m.At(
                            side == Compass.West ? West
                                : side == Compass.East ? East
                                : (West + East) / 2,
                            0,
                            side == Compass.South ? South
                                : side == Compass.North ? North
                                : (South + North) / 2,
                            side
                        )
                    )
                        Face(m, side, half);
                }
            );
        site.Build("Roof", Roof);
        site.Object.Add(
            new Bulk { Space = new(new((float)Plan.West, 0, (float)Plan.South), new((float)Plan.East, (float)Eaves, (float)Plan.North)) }
        );
        site.Build("Porch", Porch);
        // Blocks for the posts that Porch draws 1.05 to either side of the middle and 1.25 from
        // the wall. The x values are plain numbers, so they fit only while the middle of the house
        // is at 8.
        foreach (var x in (ReadOnlySpan<double>)[6.95, 9.05])
            site.Block(x - 0.07, 0, North + 1.18, x + 0.07, 2.5, North + 1.32);
    }

    /// <summary>
    /// Draws one wall. The parameter half is half the length of this wall, and hides the field
    /// half, which belongs to the roof and includes its overhang.
    /// </summary>
    static void Face(MeshBuilder m, double side, double half)
    {
        var holes = new List<Hole>();
        // Facing this way is not enough: a window must also lie on the edge of the plan, or one in
        // an inner wall would cut a hole here.
        foreach (var window in Plan.Windows)
            if (window.Facing == side && window.Storey != Storey.Basement && IsOnEdge(window.X, window.Z))
                Add(window.X, window.Z, window.Width, Up(window.Storey) + window.Sill, Up(window.Storey) + window.Head);
        // Windows are added before doors, so this count is all that tells Trim later which holes
        // are windows.
        var windows = holes.Count;
        foreach (var door in Plan.Doors)
            if (door.Facing == side && IsOnEdge(door.X, door.Z))
                Add(door.X, door.Z, door.Width, 0, door.Height);

        m.Use(Brick);
        // The plinth sticks out, so it must be longer to meet its neighbour at the corner.
        m.Wall(-half - 0.03, half + 0.03, 0, Plinth, holes, 0.03);
        m.Use(Plaster, Facade.Paint);
        m.Wall(-half, half, Plinth, Eaves, holes);
        m.Use(Wood, Timber);
        Between(Plinth, (from, to) => m.Box((from + to) / 2, Plinth - 0.02, 0, to - from, 0.10, 0.07, 0.010, Faces.Back));
        m.Box(0, 3.02, 0, half * 2 + 0.06, 0.20, 0.07, 0.012, Faces.Back);
        m.Box(0, Eaves - 0.2, 0, half * 2 + 0.06, 0.20, 0.07, 0.012, Faces.Back);
        foreach (var x in (ReadOnlySpan<double>)[-half + 0.09, half - 0.09])
            m.Box(x, Plinth, 0, 0.20, Eaves - Plinth, 0.075, 0.012, Faces.Back);
        // Posts and braces where no door or window is in the way.
        for (var x = -half + 2.0; x < half - 1.2; x += 1.9)
            foreach (var (low, high) in (ReadOnlySpan<(double, double)>)[(Plinth, 3.02), (3.22, Eaves - 0.2)])
                if (IsFree(x, low < 1 ? 0.45 : 0.68, low, high))
                    m.Box(x, low, 0, 0.15, high - low, 0.06, 0.010, Faces.Back | Faces.UpDown);
        // A brace 2.95 long at 16 degrees leans inwards by 2.95 * sin 16 = 0.81. Its middle is
        // therefore about 0.70 + 0.41 = 1.11 from the end of the wall, which is where IsFree
        // looks.
        foreach (var end in BothSides)
            if (IsFree(end * (half - 1.1), 0.95, 3.22, Eaves - 0.2))
                using (m.Tipped(end * (half - 0.70), 3.20, 0.001, roll: end * 16))
                    m.Box(0, 0, 0, 0.14, 2.95, 0.055, 0.010, Faces.Back | Faces.UpDown);

        for (var i = 0; i < holes.Count; i++)
            Trim(m, holes[i], isWindow: i < windows);
        if (side is not (Compass.East or Compass.West))
            return;

        // The gable.
        var top = half * slope;
        m.Use(Plaster, Facade.Paint);
        // The triangle fits right under the roof. The roof starts lower by Overhang * slope and
        // further out by Overhang, so it crosses the wall at Eaves, and both peak at the same
        // height.
        m.Plate([(-half, Eaves), (half, Eaves), (0, Eaves + top)], -0.02, 0, 0);
        m.Use(Wood, Timber);
        // The studs follow the roof, each 2.0 * slope = 1.35 shorter than its neighbour towards
        // the middle. The outer two stand at 6.0, so half must be above about 6.15 for their
        // height to stay positive.
        for (var i = -3; i <= 3; i++)
            m.Box(i * 2.0, Eaves, 0, 0.16, (half - Math.Abs(i) * 2.0) * slope - 0.1, 0.06, 0.010, Faces.Back | Faces.UpDown);
        m.Box(0, Eaves + 1.7, 0, (half - 1.7 / slope) * 2, 0.18, 0.065, 0.010, Faces.Back | Faces.Ends);

        bool IsOnEdge(double x, double z) =>
            Math.Abs(
                side switch
                {
                    Compass.West => x - Plan.West,
                    Compass.East => x - Plan.East,
                    Compass.South => z - Plan.South,
                    _ => z - Plan.North,
                }
            ) < 0.01;

        // Turns a place on the plan into x along this wall, whose direction depends on the side. A
        // window 2 north of the middle lands at 2 on the west wall and at -2 on the east wall.
        void Add(double x, double z, double width, double low, double high)
        {
            var at = side switch
            {
                Compass.North => x - (West + East) / 2,
                Compass.South => (West + East) / 2 - x,
                Compass.East => (South + North) / 2 - z,
                _ => z - (South + North) / 2,
            };
            holes.Add(new(at - width / 2, low, at + width / 2, high));
        }

        // Tells whether x keeps its distance from the holes that share its height; one that merely
        // touches the range does not count. Upstairs the posts ask for 0.68, because shutters end
        // 0.11 + 0.20 + 0.19 = 0.50 from the opening and a post is 0.075 wide to each side.
        bool IsFree(double x, double around, double low, double high) =>
            !holes.Exists(h => x > h.Left - around && x < h.Right + around && h.Top > low && h.Bottom < high);

        // Calls make for each stretch of beam between the openings that cross this height, going
        // from left to right, hence the sorting. With half = 5 and a door from -0.5 to 0.5 it
        // makes -5 to -0.55 and 0.55 to 5; without openings it makes a single beam.
        void Between(double height, Action<double, double> make)
        {
            // The ends of a beam are hidden under the window frames; otherwise they would show in the reveals.
            const double Below = 0.05;
            var at = -half;
            foreach (var hole in holes.Where(h => h.Bottom < height && h.Top > height).OrderBy(static h => h.Left))
            {
                make(at, hole.Left - Below);
                at = hole.Right + Below;
            }
            make(at, half);
        }
    }

    /// <summary>
    /// The qualifier is needed: inside this namespace plain Facade means the class, which hides the
    /// color of the same name.
    /// </summary>
    static readonly Color Paint = Palette.Facade;

    static double Up(Storey storey) => (int)storey * Plan.StoreyHeight;

    static void Trim(MeshBuilder m, Hole hole, bool isWindow)
    {
        double width = hole.Right - hole.Left,
            middle = (hole.Left + hole.Right) / 2;
        var isUpstairs = hole.Bottom > 3;
        m.Use(Satin, Ivory);
        // The four sides of the opening, from the outside of the wall in to the sash.
        foreach (
            var (from, to, normal) in (ReadOnlySpan<((double, double), (double, double), Vector3)>)
                [
                    ((hole.Left, hole.Bottom), (hole.Left, hole.Top), Vector3.UnitX),
                    ((hole.Right, hole.Bottom), (hole.Right, hole.Top), -Vector3.UnitX),
                    ((hole.Left, hole.Top), (hole.Right, hole.Top), -Vector3.UnitY),
                    ((hole.Left, hole.Bottom), (hole.Right, hole.Bottom), Vector3.UnitY),
                ]
        )
            m.Quad(Corner(from, 0.03, normal), Corner(to, 0.03, normal), Corner(to, -Out, normal), Corner(from, -Out, normal));
        m.Frame(
            [(hole.Right, hole.Bottom), (hole.Right, hole.Top), (hole.Left, hole.Top), (hole.Left, hole.Bottom)],
            [(0, 0), (0, 0.045), (0.10, 0.045), (0.11, 0)],
            closed: false
        );
        if (!isWindow)
            return;

        m.Box(middle, hole.Bottom - 0.06, 0, width + 0.34, 0.06, 0.13, 0.010, Faces.Back);
        m.Use(Wood, Timber);
        m.Crest(middle, hole.Top + 0.10, width + 0.40, 0.12 + width * 0.05, 0.09);
        if (width < 0.8)
            return;
        if (isUpstairs)
            foreach (var end in BothSides)
            {
                // Beyond the opening come 0.11 of frame, a gap of 0.01 and 0.19 for half the
                // shutter.
                var x = middle + end * (width / 2 + 0.11 + 0.20);
                m.Use(Satin, Shutter);
                m.Box(x, hole.Bottom, 0, 0.38, hole.Top - hole.Bottom, 0.035, 0.008, Faces.Back);
                using (m.At(x, 0, 0.035))
                {
                    m.Panel(-0.15, hole.Bottom + 0.05, 0.15, hole.Bottom + 0.66);
                    // The upper panel takes whatever height is left, so the opening must be more
                    // than 0.77 high.
                    m.Panel(-0.15, hole.Bottom + 0.72, 0.15, hole.Top - 0.05);
                }
            }

        // A window box. It is so shallow that nobody who leans against the wall has his eyes in the flowers.
        m.Use(Wood, Timber);
        m.Box(middle, hole.Bottom - 0.25, 0.02, width + 0.10, 0.19, 0.14, 0.010, Faces.Back);
        m.Use(Foliage, HedgeBody);
        // The greenery reaches up to the flowers; otherwise they would seem to float when seen from indoors.
        m.Box(middle, hole.Bottom - 0.10, 0.03, width + 0.02, 0.165, 0.13, 0.030, Faces.Bottom);
        for (var x = hole.Left + 0.04; x < hole.Right; x += 0.13)
        {
            // The color follows from the position in whole hundredths, so it needs no chance.
            // Remainders 2 and 3 both give gold: x = 0.305 gives 30 & 3 = 2. Left of the middle x
            // is negative, and & still yields 0 to 3, where % would not.
            m.Use(
                Matt,
                ((int)(x * 100) & 3) switch
                {
                    0 => Lilac,
                    1 => Ivory,
                    _ => Gold,
                }
            );
            // Some flowers face the room, and some the street.
            using (
                m.Tipped(
                    x,
                    hole.Bottom + 0.045 + m.Between(0, 0.03),
                    0.09 + m.Between(-0.03, 0.03),
                    pitch: m.Between(-55, 55),
                    roll: m.Between(-20, 20)
                )
            )
            {
                // The factor swings between 0.55 and 1 and peaks every 72 degrees, which makes
                // five petals. The 20 steps of 18 degrees land on each peak and each dip.
                m.Lathe(
                    0,
                    0,
                    0,
                    [(0.008, 0), (0.046, 0.024), (0.014, 0.018), (0, 0.018)],
                    20,
                    static a => 0.55 + 0.45 * Math.Abs(Math.Cos(a * 2.5))
                );
                m.Use(Matt, Mustard);
                m.Ball(0, 0.02, 0, 0.016, 1);
            }
        }

        int Corner((double X, double Y) at, double z, Vector3 normal) => m.Point(new((float)at.X, (float)at.Y, (float)z), normal);
    }

    const double middle = (South + North) / 2,
        half = (North - South) / 2 + Overhang,
        wide = (East - West) / 2 + 0.45;
    /// <summary>
    /// length is measured along the slope from the lower edge to the ridge, and low is the height
    /// of that edge: 6.3 - 0.55 * 0.67 = 5.93.
    /// </summary>
    static readonly double length = half / Math.Cos(RoofAngle * Math.PI / 180),
        low = Eaves - Overhang * slope;

    /// <summary>Adds a layer to one slope of the main roof.</summary>
    static void OnRoof(MeshBuilder m, bool isNorth, double from, double to)
    {
        // The builder goes to the middle of the house first and then out to the lower edge, where
        // the upright plate is tipped back by 56 degrees. From there y runs up the slope. The tip
        // is relative to the turn, so the two usings can't swap places.
        using (m.At((West + East) / 2, low, middle, isNorth ? 0 : 180))
        using (m.Tipped(0, 0, half, pitch: RoofAngle - 90))
            m.Plate([(-wide, 0), (wide, 0), (wide, length), (-wide, length)], from, to, 0.01, hasBack: true);
    }

    static void Roof(MeshBuilder m)
    {
        m.Use(RoofTiles, RoofTile);
        foreach (var isNorth in (ReadOnlySpan<bool>)[true, false])
            OnRoof(m, isNorth, 0, 0.12);
        m.Use(Wood, Timber);
        foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
            using (m.At((West + East) / 2, low, middle, yaw))
            using (m.Tipped(0, 0, half, pitch: RoofAngle - 90))
                m.Box(0, -0.04, 0.02, wide * 2, 0.05, 0.16, 0.010);
        // Boards along the gables, and the underside of the eaves.
        m.Use(Satin, Ivory);
        foreach (var x in BothSides)
        foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
            using (m.At((West + East) / 2, low, middle, yaw))
            using (m.Tipped(0, 0, half, pitch: RoofAngle - 90))
                m.Box(x * (wide + 0.02), -0.05, 0, 0.05, length + 0.05, 0.24, 0.010);
        m.Use(Satin, Cream);
        m.Floor(West - 0.45, North - 0.02, East + 0.45, North + Overhang, low + 0.02, down: true);
        m.Floor(West - 0.45, South - Overhang, East + 0.45, South + 0.02, low + 0.02, down: true);
        m.Use(Wood, Gilt);
        m.Box((West + East) / 2, low + half * slope + 0.10, middle, wide * 2 + 0.06, 0.14, 0.22, 0.05);

        Gable(m);
        foreach (var (x, z) in (ReadOnlySpan<(double, double)>)[(1.4, 15.2), (13.8, 18.6)])
            Chimney(m, x, z);
    }

    /// <summary>The clock gable over the door.</summary>
    static void Gable(MeshBuilder m)
    {
        const double Half = 2.5,
            Steep = 1.15;
        // back must carry this roof into the main one. It ends about 4.75 inside the wall, where
        // the main roof is near 9.5 high and this ridge only about 8.95, so the open end is
        // buried.
        double rise = Half * Steep,
            back = 5.2;
        using (m.At((West + East) / 2, Eaves - 0.25, North + 0.03))
        {
            m.Use(Plaster, Paint);
            m.Plate([(-Half, 0), (Half, 0), (0, rise)], -0.02, 0.02, 0);
            m.Use(Wood, Timber);
            m.Box(0, 0, 0, Half * 2, 0.16, 0.09, 0.010, Faces.Back);
            foreach (var x in (ReadOnlySpan<double>)[-1.5, -0.85, 0.85, 1.5])
                m.Box(x, 0.1, 0.02, 0.13, (Half - Math.Abs(x)) * Steep - 0.14, 0.05, 0.010, Faces.Back | Faces.UpDown);
            m.Box(0, 1.95, 0.02, 0.13, rise - 2.05, 0.05, 0.010, Faces.Back | Faces.UpDown);
            m.Use(Paintings.Material);
            m.OvalPicture(0, 1.12, 0.060, 1.10, 1.10, Paintings.Clock);
            m.Use(Wood, Timber);
            m.Frame(Curve.Oval(0, 1.12, 1.10, 1.10, 28), [(0, 0.05), (0, 0.09), (0.07, 0.10), (0.10, 0.02)], round: true);

            var length = (Half + 0.35) * Math.Sqrt(1 + Steep * Steep);
            foreach (var side in BothSides)
                using (m.Tipped(side * (Half + 0.35), -0.35 * Steep + 0.02, 0.42, yaw: side * 90))
                using (m.Tipped(0, 0, 0, pitch: Math.Atan(Steep) * 180 / Math.PI - 90))
                {
                    // Here y runs up the slope, and x runs back from the front.
                    m.Use(RoofTiles, RoofTile);
                    // Behind the front wall, the lower edge of this roof is higher up; otherwise it would stick into the rooms upstairs.
                    const double Front = 0.42,
                        Above = 0.95;
                    // Yaw turns the two slopes opposite ways, so going back is positive x on one
                    // and negative on the other. Above lifts the lower edge by 0.95 * sin 49 =
                    // 0.72, from about 5.67 to 6.38, just over the eaves at 6.3.
                    var front = side > 0 ? Front : -Front;
                    m.Plate(
                        [(0, 0), (front, 0), (front, Above), (side * back, Above), (side * back, length), (0, length)],
                        0,
                        0.10,
                        0.01,
                        hasBack: true
                    );
                    m.Use(Satin, Ivory);
                    m.Box(0, -0.04, -0.06, 0.06, length + 0.06, 0.24, 0.010);
                }
            m.Use(Metal, Brass);
            m.Lathe(0, rise + 0.14, 0.40, [(0.05, 0), (0.09, 0.06), (0.03, 0.16), (0.05, 0.22), (0, 0.55)], 10);
        }
    }

    static void Chimney(MeshBuilder m, double x, double z)
    {
        m.Use(Brick);
        // The shaft has no visible foot of its own: the roof must be higher than Eaves + 1 at this
        // x and z to cover it. Its top at Eaves + 6.4 is where the cap begins.
        m.Box(x, Eaves + 1, z, 0.95, 5.4, 0.70, 0.010, Faces.Bottom);
        m.Use(Matt, Sandstone);
        m.Box(x, Eaves + 6.4, z, 1.10, 0.14, 0.86, 0.020);
        m.Use(Matt, Terracotta);
        foreach (var pot in (ReadOnlySpan<double>)[-0.25, 0.25])
            m.Lathe(x + pot, Eaves + 6.54, z, [(0.14, 0), (0.11, 0.40), (0.14, 0.44), (0.10, 0.46)], 10);
    }

    /// <summary>A small roof on two posts, with her initial.</summary>
    static void Porch(MeshBuilder m)
    {
        const double Half = 1.35,
            Depth = 1.35,
            Height = 2.62,
            Steep = 0.95;
        using (m.At((West + East) / 2, 0, North))
        {
            foreach (var side in BothSides)
            {
                m.Use(Wood, Timber);
                m.Box(side * 1.05, 0, Depth - 0.10, 0.14, Height - 0.14, 0.14, 0.012, Faces.UpDown);
                m.Tube(
                    Curve.Through(
                        4,
                        (side * 1.05, Height - 0.62, Depth - 0.10),
                        (side * 0.98, Height - 0.34, Depth - 0.10),
                        (side * 0.62, Height - 0.17, Depth - 0.10)
                    ),
                    0.045,
                    6
                );
                m.Box(side * 1.05, Height - 0.16, Depth / 2, 0.14, 0.16, Depth, 0.012);
                m.Use(Matt, Sandstone);
                m.Box(side * 1.05, 0, Depth - 0.10, 0.24, 0.12, 0.24, 0.015, Faces.Bottom);
                var length = Half * Math.Sqrt(1 + Steep * Steep) + 0.06;
                using (m.Tipped(side * (Half + 0.04), Height - 0.02, Depth + 0.12, yaw: side * 90))
                using (m.Tipped(0, 0, 0, pitch: Math.Atan(Steep) * 180 / Math.PI - 90))
                {
                    // As the slopes are turned opposite ways, the wall lies towards positive x on
                    // one and negative x on the other. Keeping from below to in both cases keeps
                    // the corners of the plate in the same order.
                    double from = side > 0 ? 0 : -Depth - 0.12,
                        to = side > 0 ? Depth + 0.12 : 0;
                    m.Use(RoofTiles, RoofTile);
                    m.Plate([(from, 0), (to, 0), (to, length), (from, length)], 0, 0.08, 0.01, hasBack: true);
                    m.Use(Satin, Ivory);
                    m.Box(0, -0.03, -0.04, 0.05, length + 0.04, 0.16, 0.010);
                }
            }
            m.Use(Wood, Timber);
            m.Box(0, Height - 0.16, Depth - 0.10, 2.3, 0.16, 0.14, 0.012);
            m.Use(Plaster, Ivory);
            // It has the same Steep as the roof but is narrower, 1.22 against 1.35, so its edges
            // run parallel to the slopes and stay beneath them.
            m.Plate([(-1.22, Height), (1.22, Height), (0, Height + 1.22 * Steep)], Depth - 0.14, Depth - 0.06, 0);
            m.Use(Metal, Brass);
            foreach (var side in BothSides)
                m.Bar((0, Height + 0.28, Depth - 0.03), (side * 0.17, Height + 0.66, Depth - 0.03), 0.032, 6);
            m.Lathe(0, Height + 1.36 * Steep, Depth + 0.04, [(0.03, 0), (0.06, 0.04), (0.02, 0.10), (0, 0.28)], 8);

            m.Use(Matt, Sandstone);
            m.Box(0, 0, Depth / 2 + 0.05, 2.5, 0.02, Depth + 0.2, 0.01, Faces.Bottom);
        }
    }
}
