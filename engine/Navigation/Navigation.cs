using System.Numerics;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Finds paths over the walkable mesh of the active scene.</summary>
/// <remarks>
/// The mesh is made when a path is first asked for, from the solid colliders that stand still, and
/// is kept for the next time. Call <see cref="Prepare"/> behind a loading screen to have it ready.
/// </remarks>
public static class Navigation
{
    /// <summary>How many metres off the mesh a path can begin and end, because people sit on chairs and things lie on shelves.</summary>
    internal const float Reach = 3;

    static readonly List<WayLink> links = [];
    static WalkableMesh? mesh;
    static PathFinder? finder;

    /// <summary>The mesh in use. It is made when it is first needed, unless one has already been set.</summary>
    public static WalkableMesh Mesh
    {
        get
        {
            if (mesh == null)
                Prepare();
            return mesh!;
        }
        set
        {
            mesh = value;
            finder = null;
        }
    }

    /// <summary>
    /// Fills <paramref name="corners"/> with the path, both ends included. Returns false and leaves it empty if there is no path.
    /// </summary>
    public static bool Path(Vector3 from, Vector3 to, List<Vector3> corners, IReadOnlyList<Hurdle>? hurdles = null)
    {
        if (Find(from, to, corners, null, hurdles) && finder!.ReachedGoal)
            return true;
        corners.Clear();
        return false;
    }

    /// <summary>
    /// Finds the path to a place, or to the nearest place that can be reached. Returns false if there is no ground near one of the ends.
    /// </summary>
    /// <param name="links">Filled with the links on the path and the corners at which they begin.</param>
    internal static bool Approach(Vector3 from, Vector3 to, List<Vector3> corners, List<(int Corner, WayLink Link)> links) =>
        Find(from, to, corners, links, null);

    static bool Find(
        Vector3 from,
        Vector3 to,
        List<Vector3> corners,
        List<(int Corner, WayLink Link)>? linksAt,
        IReadOnlyList<Hurdle>? hurdles
    )
    {
        corners.Clear();
        linksAt?.Clear();
        int start = Mesh.Nearest(from, Reach, out var first),
            goal = Mesh.Nearest(to, Reach, out var last);
        if (start < 0 || goal < 0)
            return false;
        if (finder == null)
        {
            foreach (var link in links)
                link.Join(Mesh);
            finder = new(Mesh, links);
        }
        finder.Hurdles = hurdles ?? [];
        finder.Find(start, first, goal, last, corners, linksAt);
        return true;
    }

    /// <summary>Returns the nearest walkable point, or null if there is none within that distance.</summary>
    public static Vector3? Nearest(Vector3 point, float within) => Mesh.Nearest(point, within, out var place) < 0 ? null : place;

    static readonly List<Vector3> measured = [];

    /// <summary>Returns the distance on foot between two places, or infinity if there is no path.</summary>
    public static float Metres(Vector3 from, Vector3 to) => Metres(from, to, measured);

    /// <param name="corners">Filled with the path.</param>
    public static float Metres(Vector3 from, Vector3 to, List<Vector3> corners) =>
        Path(from, to, corners) ? Length(corners) : float.PositiveInfinity;

    /// <summary>Returns the length of a path in metres.</summary>
    public static float Length(IReadOnlyList<Vector3> corners)
    {
        var length = 0f;
        for (var i = 1; i < corners.Count; i++)
            length += Vector3.Distance(corners[i - 1], corners[i]);
        return length;
    }

    /// <summary>Returns the place on a path after this many metres, or its end if it is shorter.</summary>
    public static Vector3 PointAt(List<Vector3> path, float metres)
    {
        for (var i = 1; i < path.Count; i++)
        {
            var length = Vector3.Distance(path[i - 1], path[i]);
            if (metres <= length && length > 0)
                return Vector3.Lerp(path[i - 1], path[i], metres / length);
            metres -= length;
        }
        return path[^1];
    }

    /// <summary>Returns how many metres along a path its nearest point to a place is.</summary>
    public static float MetresTo(List<Vector3> path, Vector3 place)
    {
        var (walked, best, least) = (0f, 0f, float.MaxValue);
        for (var i = 1; i < path.Count; i++)
        {
            var near = Geometry.NearestOfSegment(place, path[i - 1], path[i]);
            if (Vector3.Distance(near, place) is var away && away < least)
                (best, least) = (walked + Vector3.Distance(path[i - 1], near), away);
            walked += Vector3.Distance(path[i - 1], path[i]);
        }
        return best;
    }

    /// <summary>Cuts the path off after <paramref name="metres"/>. Returns false if that leaves less than one step.</summary>
    public static bool EndAt(List<Vector3> path, float metres)
    {
        const float AStep = 0.75f;
        var end = PointAt(path, metres);
        while (path.Count > 1 && Length(path) >= metres)
            path.RemoveAt(path.Count - 1);
        path.Add(end);
        return metres >= AStep;
    }

    /// <summary>Returns the distance in metres between a place and the nearest point of a path.</summary>
    public static float Distance(Vector3 place, IReadOnlyList<Vector3> corners)
    {
        var nearest = float.PositiveInfinity;
        for (var i = 1; i < corners.Count; i++)
            nearest = MathF.Min(nearest, Vector3.Distance(place, Geometry.NearestOfSegment(place, corners[i - 1], corners[i])));
        return nearest;
    }

    /// <summary>Makes the mesh from what is in the scene now, or reads a saved mesh that was made from exactly the same things.</summary>
    public static void Prepare()
    {
        var solids = Solids();
        using var shapes = new MemoryStream();
        using (var writer = new BinaryWriter(shapes, System.Text.Encoding.UTF8, leaveOpen: true))
            foreach (var solid in solids)
                solid.Write(writer);
        var sources = $"{WalkableBaker.Version} {Convert.ToHexString(SHA256.HashData(shapes.GetBuffer().AsSpan(0, (int)shapes.Length)))}";
        Vector3[] landings = [.. links.Select(link => link.Object.ToWorldPoint(link.To))];
        Mesh = Prepared.Get(
            "walkable",
            sources + string.Concat(landings),
            () => WalkableBaker.Bake(solids, landings),
            WalkableMesh.Write,
            WalkableMesh.Read
        );
    }

    /// <summary>Everything that stands still and can't be walked through.</summary>
    internal static Hull[] Solids()
    {
        Colliders.Follow();
        return Colliders
            .All.Where(c => !c.IsTrigger && c.Carrier == null && c.InParents<Passable>() is not { Enabled: true })
            .Order(Comparer<Collider>.Create(Component.Compare))
            .SelectMany(c => c.Hulls)
            .ToArray();
    }

    internal static void Add(WayLink link)
    {
        links.Add(link);
        finder = null;
    }

    internal static void Remove(WayLink link)
    {
        links.Remove(link);
        finder = null;
    }

    /// <summary>Forgets the mesh, because another scene has replaced this one.</summary>
    internal static void Forget()
    {
        mesh = null;
        finder = null;
    }

    internal static void Reset()
    {
        links.Clear();
        Forget();
    }
}
