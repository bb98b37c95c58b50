using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What the lower part of a room's walls is covered with.</summary>
enum Dado
{
    Panelled,
    Tiles,
    Skirting,
    Bare,
}

/// <summary>How a room is decorated.</summary>
sealed record Decor(Material Paper, Material Floor)
{
    public Dado Dado { get; init; } = Dado.Panelled;
    public double DadoHeight { get; init; } = 0.86;
    public Color Wood { get; init; } = Walnut;
    public Color Paint { get; init; } = Color.White;
    public Color Stain { get; init; } =
        Floor == Parquet ? Honey
        : Floor == Surfaces.Planks ? Pine
        : Color.White;
    public Color Ceiling { get; init; } = Ivory;
    public bool HasCornice { get; init; } = true;

    /// <summary>Direction of the sunlight (pitch down, yaw), chosen to make each room look its best.</summary>
    public Vector2 Sun { get; init; } = new(28, 200);

    public float SunStrength { get; init; } = 1;
    public float Exposure { get; init; } = 1.8f;
    public float Echo { get; init; } = 0.45f;

    /// <summary>Parts of walls that are covered by other things and need no panels.</summary>
    public (double Side, double From, double To)[] Bare { get; init; } = [];
}

/// <summary>Floor, walls and ceiling of a room, with holes for its doors and windows.</summary>
static class Shell
{
    public static void Build(Site site, RoomPlan room, Decor decor)
    {
        site.Build("Floor", m => Floor(m, room, decor));
        site.Build("Ceiling", m => Ceiling(m, room, decor));
        Area inner = new(room.InnerWest, room.InnerSouth, room.InnerEast, room.InnerNorth);
        // The floor continues under the walls, so that nobody stumbles in a doorway.
        Area whole = new(
            2 * room.West - inner.West,
            2 * room.South - inner.South,
            2 * room.East - inner.East,
            2 * room.North - inner.North
        );
        foreach (var part in Around(whole, Holes(room, below: true)))
            site.Block(part.West, -0.2, part.South, part.East, 0, part.North);
        if (room.Storey == Storey.Upper)
            site.Block(inner.West, Plan.Ceiling, inner.South, inner.East, Plan.Ceiling + 0.2, inner.North);

        foreach (var side in (ReadOnlySpan<double>)[Compass.North, Compass.East, Compass.South, Compass.West])
        {
            var wall = new Wall(room, side);
            var openings = Openings(wall);
            site.Build(
                $"Wall {side}",
                m =>
                {
                    var (x, z) = wall.At(wall.Middle);
                    using (m.At(x, 0, z, wall.Yaw))
                        Face(m, wall, decor, openings);
                }
            );
            Block(site, wall, openings);
        }
    }

    /// <summary>A door or window in a wall, measured along the wall's local x axis.</summary>
    /// <param name="IsOpen">True if a player can get through it once it is open.</param>
    internal readonly record struct Gap(Hole Hole, bool IsDoor, bool IsOpen);

    static List<Gap> Openings(Wall wall)
    {
        var gaps = new List<Gap>();
        foreach (var door in wall.Room.Elsewhere?.Doors ?? Plan.Doors)
            if (wall.Has(door.Storey, door.X, door.Z, door.Width))
                Add(door.X, door.Z, door.Width, 0, door.Height, true, true);
        foreach (var window in wall.Room.Elsewhere?.Windows ?? Plan.Windows)
            if (wall.Has(window.Storey, window.X, window.Z, window.Width))
                Add(window.X, window.Z, window.Width, window.Sill, window.Head, false, window.Opens);
        return gaps;

        void Add(double x, double z, double width, double low, double high, bool isDoor, bool isOpen)
        {
            var own = wall.Own(wall.RunsNorth ? z : x);
            gaps.Add(new(new(own - width / 2, low, own + width / 2, high), isDoor, isOpen));
        }
    }

    static void Face(MeshBuilder m, Wall wall, Decor decor, List<Gap> gaps)
    {
        var half = wall.Length / 2;
        Hole[] holes = [.. gaps.Select(static g => g.Hole)];
        var dado = decor.Dado is Dado.Skirting or Dado.Bare ? 0 : decor.DadoHeight;
        m.Use(decor.Paper, decor.Paint);
        m.Wall(-half, half, dado, wall.Room.Height, holes);
        switch (decor.Dado)
        {
            case Dado.Panelled:
                m.Use(Wood, decor.Wood);
                m.Wall(-half, half, 0, dado, holes);
                foreach (var (from, to) in Free(wall, decor, gaps, 0.17, dado))
                    m.Panels(from, to, 0.17, dado - 0.015);
                foreach (var (from, to) in Free(wall, decor, gaps, 0, 0.15))
                    m.Run(from, to, 0, Woodwork.Skirting);
                foreach (var (from, to) in Free(wall, decor, gaps, dado, dado))
                    m.Run(from, to, dado - 0.02, Woodwork.Rail);
                // The panels under low windows are shorter.
                foreach (var (hole, isDoor, _) in gaps)
                    if (!isDoor && hole.Bottom - BelowSill < dado)
                        m.Panels(hole.Left - Casing, hole.Right + Casing, 0.17, hole.Bottom - BelowSill);
                break;

            case Dado.Tiles:
                m.Use(WallTiles);
                m.Wall(-half, half, 0, dado - 0.09, holes);
                m.Use(Gloss, Plum);
                m.Wall(-half, half, dado - 0.09, dado - 0.035, holes);
                m.Use(Gloss, Cream);
                m.Wall(-half, half, dado - 0.035, dado, holes);
                foreach (var (from, to) in Free(wall, decor, gaps, dado, dado))
                    m.Run(from, to, dado - 0.02, [(0, 0), (0.016, 0.004), (0.022, 0.018), (0.014, 0.032), (0, 0.036)]);
                break;

            case Dado.Skirting:
                m.Use(Wood, decor.Wood);
                foreach (var (from, to) in Free(wall, decor, gaps, 0, 0.15))
                    m.Run(from, to, 0, Woodwork.Skirting);
                break;
        }
        foreach (var gap in gaps)
            Trim(m, wall, decor, gap);
        if (!decor.HasCornice)
            return;
        m.Use(Matt, decor.Ceiling);
        if (Holes(wall.Room, below: false) is not { } well || wall.Side != Compass.East)
            m.Run(-half, half, wall.Room.Height - 0.142, Woodwork.Cornice);
        else
        {
            m.Run(-half, wall.Own(well.South), wall.Room.Height - 0.142, Woodwork.Cornice, capped: true);
            m.Run(wall.Own(well.North), half, wall.Room.Height - 0.142, Woodwork.Cornice, capped: true);
        }
    }

    /// <summary>The casing round a hole, and the hole's lining as far as the wall's centre line, where the door or sash sits.</summary>
    static void Trim(MeshBuilder m, Wall wall, Decor decor, Gap gap)
    {
        var left = gap.Hole.Left;
        var bottom = gap.Hole.Bottom;
        var right = gap.Hole.Right;
        var top = gap.Hole.Top;
        m.Use(Wood, decor.Wood);
        m.Frame([(right, bottom), (right, top), (left, top), (left, bottom)], Woodwork.Casing, closed: false);
        Lining((left, bottom), (left, top), Vector3.UnitX);
        Lining((right, bottom), (right, top), -Vector3.UnitX);
        Lining((left, top), (right, top), -Vector3.UnitY);
        if (gap.IsDoor)
        {
            Lining((left, bottom), (right, bottom), Vector3.UnitY);
            m.Crest((left + right) / 2, top + 0.10, right - left + 0.26, Math.Min(0.20, 0.10 + 0.06 * (right - left)), 0.045);
        }
        else
        {
            // The sill, a board that sticks out.
            m.Box(
                (left + right) / 2,
                bottom - 0.03,
                (0.05 - wall.Depth) / 2,
                right - left - 0.002,
                0.03,
                wall.Depth + 0.05,
                0.006,
                Faces.Back
            );
            m.Box((left + right) / 2, bottom - 0.03, 0.03, right - left + 0.26, 0.03, 0.06, 0.008, Faces.Back);
            m.Box((left + right) / 2, bottom - 0.10, 0.010, right - left + 0.20, 0.07, 0.020, 0.006, Faces.Back | Faces.Top);
        }

        void Lining((double X, double Y) from, (double X, double Y) to, Vector3 normal)
        {
            int a = Corner(from, 0),
                b = Corner(to, 0),
                c = Corner(to, -wall.Depth),
                d = Corner(from, -wall.Depth);
            m.Quad(a, b, c, d);
            int Corner((double X, double Y) at, double z) =>
                m.Point(new((float)at.X, (float)at.Y, (float)z), normal, new Vector2((float)(at.X + at.Y), (float)z) / Wood.Tile);
        }
    }

    /// <summary>How far the casing extends to each side of a hole, and how far the boards below a sill extend down.</summary>
    const double Casing = 0.108,
        BelowSill = 0.12;

    /// <summary>The stretches of a wall where, between two heights, there is no casing or anything else in the way.</summary>
    static List<(double From, double To)> Free(Wall wall, Decor decor, List<Gap> gaps, double low, double high)
    {
        var taken = gaps.Where(g => g.Hole.Bottom - (g.IsDoor ? 0 : BelowSill) < high + 0.001 && g.Hole.Top > low)
            .Select(g => (From: g.Hole.Left - Casing, To: g.Hole.Right + Casing))
            .Concat(
                decor
                    .Bare.Where(b => b.Side == wall.Side)
                    .Select(b => (From: Math.Min(wall.Own(b.From), wall.Own(b.To)), To: Math.Max(wall.Own(b.From), wall.Own(b.To))))
            )
            .OrderBy(static t => t.From);
        var free = new List<(double, double)>();
        var at = -wall.Length / 2;
        foreach (var (from, to) in taken)
        {
            if (from > at + 0.02)
                free.Add((at, from));
            at = Math.Max(at, to);
        }
        if (wall.Length / 2 > at + 0.02)
            free.Add((at, wall.Length / 2));
        return free;
    }

    static void Floor(MeshBuilder m, RoomPlan room, Decor decor)
    {
        m.Use(decor.Floor, decor.Stain);
        foreach (var part in Around(new(room.InnerWest, room.InnerSouth, room.InnerEast, room.InnerNorth), Holes(room, below: true)))
            m.Floor(part.West, part.South, part.East, part.North);
    }

    static void Ceiling(MeshBuilder m, RoomPlan room, Decor decor)
    {
        m.Use(Matt, decor.Ceiling);
        foreach (var part in Around(new(room.InnerWest, room.InnerSouth, room.InnerEast, room.InnerNorth), Holes(room, below: false)))
            m.Floor(part.West, part.South, part.East, part.North, room.Height, down: true);
    }

    /// <summary>Solid boxes for the inner half of the wall. The room behind the wall adds the other half.
    /// An outer wall has no room behind it, so it gets both halves here.</summary>
    static void Block(Site site, Wall wall, List<Gap> gaps)
    {
        // Outside, a door's frame is left free, so that there is room to turn in the doorway.
        const double Frame = 0.3;
        Half(0, wall.Length / 2 + Plan.OuterWall / 2, besideDoors: 0);
        var (x, z) = wall.At(wall.Middle, away: -3 * wall.Depth);
        if (wall.Room.Elsewhere == null && !Array.Exists(Plan.Rooms, room => room.Storey == wall.Room.Storey && room.Contains(x, z)))
            Half(wall.Depth, wall.Length / 2 + Plan.OuterWall, besideDoors: Frame);

        void Half(double depth, double end, double besideDoors)
        {
            var at = -end;
            foreach (var gap in gaps.Where(static g => g.IsOpen).OrderBy(static g => g.Hole.Left))
            {
                double left = gap.Hole.Left - (gap.IsDoor ? besideDoors : 0),
                    right = gap.Hole.Right + (gap.IsDoor ? besideDoors : 0);
                Solid(at, left, 0, wall.Room.Height, depth);
                Solid(left, right, gap.Hole.Top, wall.Room.Height, depth);
                Solid(left, right, 0, gap.Hole.Bottom, depth);
                at = right;
            }
            Solid(at, end, 0, wall.Room.Height, depth);
        }

        void Solid(double left, double right, double bottom, double top, double depth)
        {
            var sign = wall.Side is Compass.South or Compass.East ? 1 : -1;
            double one = wall.Middle + left * sign,
                other = wall.Middle + right * sign;
            double from = Math.Min(one, other),
                to = Math.Max(one, other);
            var outward = wall.Side is Compass.West or Compass.South ? -1 : 1;
            double front = wall.Face + outward * depth,
                back = front + outward * wall.Depth;
            double near = Math.Min(front, back),
                far = Math.Max(front, back);
            if (wall.RunsNorth)
                site.Block(near, bottom, from, far, top, to);
            else
                site.Block(from, bottom, near, to, top, far);
        }
    }

    /// <summary>Returns the stairwell's hole in the floor (<paramref name="below"/>) or ceiling of a room; null if it has none.</summary>
    static Area? Holes(RoomPlan room, bool below)
    {
        var well = Plan.Stairs.Well;
        if (!room.Contains((well.West + well.East) / 2, (well.South + well.North) / 2))
            return null;
        return room.Storey == (below ? Storey.Basement : Storey.Upper) ? null : well;
    }

    /// <summary>The parts of a rectangle that surround a hole, cut so that no corner meets the middle of an edge.</summary>
    static IEnumerable<Area> Around(Area whole, Area? hole)
    {
        if (hole is not { } gap)
            return [whole];
        double[] xs = [whole.West, gap.West, gap.East, whole.East],
            zs = [whole.South, gap.South, gap.North, whole.North];
        return from i in Enumerable.Range(0, 3)
            from j in Enumerable.Range(0, 3)
            where (i, j) != (1, 1) && xs[i + 1] - xs[i] > 0.001 && zs[j + 1] - zs[j] > 0.001
            select new Area(xs[i], zs[j], xs[i + 1], zs[j + 1]);
    }

    /// <summary>
    /// Closes the backs of a room's walls, for houses without an outside.
    /// Otherwise the sun would shine past the edges of the walls and draw white lines down the corners.
    /// </summary>
    public static void KeepOutTheSun(Site site, RoomPlan plan, Decor decor)
    {
        foreach (var side in (ReadOnlySpan<double>)[Compass.North, Compass.East, Compass.South, Compass.West])
        {
            var wall = new Wall(plan, side);
            var (x, z) = wall.At(wall.Middle, away: -wall.Depth);
            var reach = wall.Length / 2 + wall.Depth;
            site.Build(
                $"Back of wall {side}",
                m =>
                {
                    m.Use(decor.Paper, decor.Paint);
                    using (m.At(x, 0, z, wall.Yaw))
                        m.Wall(-reach, reach, 0, plan.Height, [.. Openings(wall).Select(gap => gap.Hole)]);
                }
            );
        }
    }
}
