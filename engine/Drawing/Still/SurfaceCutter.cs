/*
 * Turns one part of a mesh into world-space vertices and triangles and decides where its light is
 * kept. Each call of Cut starts new point and triangle lists; Take fills them, FindPatches and
 * Divide change them, and copies go into a new entry of Pieces. FindPatches has to run before
 * Divide: it marks the vertices of large flat groups with the index of their patch, and Divide
 * leaves triangles with such vertices whole. Patches grows from call to call, so a point's Patch
 * counts through all pieces of this cutter, and is -1 without a patch.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Takes one still thing apart: large flat pieces become patches of the light map;
/// the rest is divided until its vertices can carry the light.
/// </summary>
/// <param name="near">Things outside this box are so far away that nobody misses a shadow on them.</param>
sealed class SurfaceCutter(Matrix4x4 toWorld, bool isIndoors, Box near)
{
    /// <summary>
    /// Both limits apply: a strip of 1 by 0.12 has enough area but is narrower than 0.15, so it
    /// gets no patch.
    /// </summary>
    const float LeastArea = 0.1f,
        LeastWidth = 0.15f;

    public readonly record struct Piece(SurfaceLook Look, StillPoint[] Points, int[] Triangles);

    public readonly List<Piece> Pieces = [];

    /// <summary>The patches of all pieces, not yet placed on the light map.</summary>
    public readonly List<Patch> Patches = [];

    List<StillPoint> points = [];
    List<int> triangles = [];

    public void Cut(Mesh mesh, MeshPart part, Material material)
    {
        points = [];
        triangles = [];
        Take(mesh, part, material);
        if (material.Kind != SurfaceKind.Flat)
        {
            if (material.Kind == SurfaceKind.Solid && material.Glow <= 0)
                FindPatches();
            Divide();
        }
        Pieces.Add(new(SurfaceLook.Of(material), [.. points], [.. triangles]));
    }

    void Take(Mesh mesh, MeshPart part, Material material)
    {
        // Leads from a vertex of the mesh to its place in points. Vertices shared in the mesh stay
        // shared here; Divide needs that, because it knows a common edge by its two indices.
        var taken = new Dictionary<int, int>();
        var tint = new Vector3(material.Tint.R, material.Tint.G, material.Tint.B);
        // The triangles of a mirrored thing are reversed; otherwise the thing would be inside out.
        var isMirrored = toWorld.GetDeterminant() < 0;
        for (var i = part.Start; i < part.Start + part.Count; i++)
        {
            // In a mirrored thing the corners are read backwards: i = 3, 4, 5 gives 5, 4, 3. This
            // needs a part.Start that is a multiple of 3.
            var index = mesh.Triangles[isMirrored ? i - i % 3 + 2 - i % 3 : i];
            if (!taken.TryGetValue(index, out var place))
            {
                taken[index] = place = points.Count;
                var color = index < mesh.Colors.Length ? mesh.Colors[index] : Color.White;
                var normal = index < mesh.Normals.Length ? mesh.Normals[index] : Vector3.UnitY;
                // Shine ends at 0.4 or more for metal and at 0.39 or less for the rest, so the
                // number alone tells them apart. Opacity is -1 unless the surface is Clear or
                // Light.
                points.Add(
                    new()
                    {
                        Position = Vector3.Transform(mesh.Positions[index], toWorld),
                        Normal = Vector3.Normalize(Vector3.TransformNormal(normal, toWorld)),
                        Uv = index < mesh.Uv.Length ? mesh.Uv[index] : default,
                        Paint = new Vector3(color.R, color.G, color.B) * tint,
                        Shine = material.Metal ? MathF.Max(material.Shine, 0.4f) : MathF.Min(material.Shine, 0.39f),
                        Roughness = material.Roughness,
                        Glow = material.Glow,
                        Opacity = material.Kind is SurfaceKind.Clear or SurfaceKind.Light ? color.A * material.Tint.A : -1,
                        Patch = -1,
                    }
                );
            }
            triangles.Add(place);
        }
    }

    // -- flat pieces

    void FindPatches()
    {
        // Triangle is the place of a first corner in the triangles list. MakePatch may overwrite
        // corners, but adding, removing or reordering triangles there would spoil the places held
        // by the remaining groups.
        var flat = new List<(int Triangle, Vector3 Normal, float Area)>();
        for (var t = 0; t < triangles.Count; t += 3)
        {
            StillPoint a = points[triangles[t]],
                b = points[triangles[t + 1]],
                c = points[triangles[t + 2]];
            var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            var area = normal.Length() / 2;
            // Also keeps the division below from dividing by zero. The cross product is twice as
            // long as the area, hence area * 2.
            if (area < 0.002f)
                continue;
            normal /= area * 2;
            // Each corner's normal may lean about 6 degrees from the true plane. Smoothly shaded
            // curves lean further and get no patch.
            if (Vector3.Dot(a.Normal, normal) > 0.995f && Vector3.Dot(b.Normal, normal) > 0.995f && Vector3.Dot(c.Normal, normal) > 0.995f)
                flat.Add((t, normal, area));
        }
        if (flat.Count == 0)
            return;

        foreach (var group in Connected(flat))
        {
            var area = 0f;
            foreach (var index in group)
                area += flat[index].Area;
            if (area >= LeastArea)
                MakePatch(group.ConvertAll(i => flat[i].Triangle), flat[group[0]].Normal, area);
        }
    }

    /// <summary>Groups of triangles that share edges and lie in one plane.</summary>
    IEnumerable<List<int>> Connected(List<(int Triangle, Vector3 Normal, float Area)> flat)
    {
        // Each entry points towards the triangle that stands for its group; a leader points to
        // itself.
        var leaders = new int[flat.Count];
        var edges = new Dictionary<((int, int, int), (int, int, int)), int>();
        for (var i = 0; i < flat.Count; i++)
        {
            leaders[i] = i;
            for (var corner = 0; corner < 3; corner++)
            {
                // Edges are matched by position, rounded to a thousandth, because corners in one
                // place can have different indices. Neighbours may run along their common edge in
                // opposite directions, so its ends are sorted.
                var from = Key(points[triangles[flat[i].Triangle + corner]].Position);
                var to = Key(points[triangles[flat[i].Triangle + (corner + 1) % 3]].Position);
                var edge = from.CompareTo(to) < 0 ? (from, to) : (to, from);
                if (!edges.TryAdd(edge, i) && IsSamePlane(Leader(i), Leader(edges[edge])))
                    leaders[Leader(i)] = Leader(edges[edge]);
            }
        }
        var groups = new Dictionary<int, List<int>>();
        for (var i = 0; i < flat.Count; i++)
        {
            if (!groups.TryGetValue(Leader(i), out var group))
                groups[Leader(i)] = group = [];
            group.Add(i);
        }
        return groups.Values;

        int Leader(int i)
        {
            while (leaders[i] != i)
                i = leaders[i] = leaders[leaders[i]];
            return i;
        }

        // Compares the first triangles of two groups. On a gentle curve, any two neighbours are almost in one plane,
        // so if neighbours were compared, the whole curve would count as flat.
        bool IsSamePlane(int a, int b)
        {
            // Similar normals aren't enough. The first test allows a tilt of about 1 degree, which
            // adds up to a step over a long distance, so the offset from the plane is limited too.
            var between = points[triangles[flat[a].Triangle]].Position - points[triangles[flat[b].Triangle]].Position;
            return Vector3.Dot(flat[a].Normal, flat[b].Normal) > 0.9998f && MathF.Abs(Vector3.Dot(between, flat[a].Normal)) < 0.002f;
        }

        static (int, int, int) Key(Vector3 p) => ((int)MathF.Round(p.X * 1000), (int)MathF.Round(p.Y * 1000), (int)MathF.Round(p.Z * 1000));
    }

    /// <summary>
    /// If a test fails, the group keeps Patch -1 and is left to Divide. That is why all tests come
    /// before the first change to points or triangles.
    /// </summary>
    void MakePatch(List<int> group, Vector3 normal, float area)
    {
        // Cushions and quilts get no patch. They bulge gently, so parts of a flat one would be inside them, where it is dark.
        var level = Vector3.Dot(points[triangles[group[0]]].Position, normal);
        foreach (var t in group)
            for (var corner = 0; corner < 3; corner++)
                if (MathF.Abs(Vector3.Dot(points[triangles[t + corner]].Position, normal) - level) > 0.003f)
                    return;

        // A lone triangle fills half of its frame and passes the test for holes. A square ring of
        // 1 by 1 with sides 0.07 wide covers only 0.26 and fails.
        var (across, least, size) = SmallestFrame(group, normal);
        // Frames and rings get no patch, because their holes would waste space on the light map.
        if (MathF.Min(size.X, size.Y) < LeastWidth || area < size.X * size.Y * 0.3f)
            return;
        if (!group.Exists(t => near.Contains(points[triangles[t]].Position)))
            return;

        var up = Vector3.Cross(normal, across);
        var density =
            !isIndoors ? 14f
            : normal.Y > 0.9f ? 32f
            : 22f;
        // Keeps the longer side to about 1000 cells indoors and 500 outdoors. An indoor wall of 4
        // by 2.5 stays at 22 and gets 89 by 56 cells; an outdoor piece 50 long drops from 14 to 10
        // and gets 501.
        density = MathF.Min(density, (isIndoors ? 1000 : 500) / MathF.Max(size.X, size.Y));
        var patch = new Patch
        {
            Corner = across * least.X + up * least.Y + normal * Vector3.Dot(points[triangles[group[0]]].Position, normal),
            Across = across * size.X,
            Up = up * size.Y,
            Normal = normal,
            Width = Math.Max(4, (int)MathF.Ceiling(size.X * density) + 1),
            Height = Math.Max(4, (int)MathF.Ceiling(size.Y * density) + 1),
        };

        // Corners are copied, because one may also belong to a triangle outside the group, which
        // must keep Patch -1. Within the group the copies stay shared.
        var moved = new Dictionary<int, int>();
        foreach (var t in group)
            for (var corner = 0; corner < 3; corner++)
            {
                var index = triangles[t + corner];
                if (!moved.TryGetValue(index, out var place))
                {
                    moved[index] = place = points.Count;
                    var point = points[index];
                    point.Patch = Patches.Count;
                    // Runs from 0 to Width - 1 and Height - 1, so the rim lies on the outermost
                    // cells. At a Width of 89, a point halfway across gets 44.
                    point.MapPlace = (On(point.Position, across, up) - least) / size * new Vector2(patch.Width - 1, patch.Height - 1);
                    points.Add(point);
                }
                triangles[t + corner] = place;
            }
        // Must come after the loop, which uses Patches.Count as the index of this patch.
        Patches.Add(patch);
    }

    /// <summary>Finds the smallest rectangle in the plane that encloses the group. One of its sides is parallel to an edge.</summary>
    (Vector3 Across, Vector2 Least, Vector2 Size) SmallestFrame(List<int> group, Vector3 normal)
    {
        var best = (Across: Vector3.UnitX, Least: Vector2.Zero, Size: new Vector2(float.MaxValue));
        // Tries the edges of the first four triangles at most, which bounds the work for large
        // groups. Edge 5, for example, starts at the last corner of the second triangle.
        for (var edge = 0; edge < Math.Min(group.Count * 3, 12); edge++)
        {
            var t = group[edge / 3];
            var corner = edge % 3;
            var across = Vector3.Normalize(points[triangles[t + (corner + 1) % 3]].Position - points[triangles[t + corner]].Position);
            var up = Vector3.Cross(normal, across);
            Vector2 least = new(float.MaxValue),
                most = new(float.MinValue);
            foreach (var each in group)
                for (var i = 0; i < 3; i++)
                {
                    var place = On(points[triangles[each + i]].Position, across, up);
                    least = Vector2.Min(least, place);
                    most = Vector2.Max(most, place);
                }
            var size = most - least;
            if (size.X * size.Y < best.Size.X * best.Size.Y * 0.999f)
                best = (across, least, size);
        }
        return best;
    }

    static Vector2 On(Vector3 position, Vector3 across, Vector3 up) => new(Vector3.Dot(position, across), Vector3.Dot(position, up));

    // -- surfaces that store their light at the vertices

    /// <summary>Halves long edges, so that light stored at the vertices is fine enough.
    /// Two triangles that share an edge are cut at the same point.</summary>
    void Divide()
    {
        var longest = isIndoors ? 0.55f : 1.2f;
        // A pass halves an edge once at most, so six passes make up to 64 parts. An indoor edge of
        // 4 becomes 2, 1, then 0.5, which is below 0.55.
        for (var pass = 0; pass < 6; pass++)
        {
            var middles = new Dictionary<(int, int), int>();
            var cut = new List<int>(triangles.Count);
            for (var t = 0; t < triangles.Count; t += 3)
            {
                int a = triangles[t],
                    b = triangles[t + 1],
                    c = triangles[t + 2];
                // One corner is enough to tell, because MakePatch moves all three together.
                if (points[a].Patch >= 0)
                {
                    Add(a, b, c);
                    continue;
                }
                var most = IsSliver(a, b, c) ? longest * 4 : longest;
                int ab = Middle(a, b, most),
                    bc = Middle(b, c, most),
                    ca = Middle(c, a, most);
                // Each cut edge adds one triangle. All cases list the corners in the direction of
                // a, b, c, so that no triangle is turned over.
                switch (ab >= 0, bc >= 0, ca >= 0)
                {
                    case (false, false, false):
                        Add(a, b, c);
                        break;
                    case (true, false, false):
                        Add(a, ab, c, ab, b, c);
                        break;
                    case (false, true, false):
                        Add(a, b, bc, a, bc, c);
                        break;
                    case (false, false, true):
                        Add(a, b, ca, ca, b, c);
                        break;
                    case (true, true, false):
                        Add(ab, b, bc, a, ab, bc, a, bc, c);
                        break;
                    case (false, true, true):
                        Add(bc, c, ca, a, b, bc, a, bc, ca);
                        break;
                    case (true, false, true):
                        Add(a, ab, ca, ab, b, c, ab, c, ca);
                        break;
                    default:
                        Add(a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca);
                        break;
                }
            }
            triangles = cut;
            if (middles.Count == 0)
                return;

            // Thin triangles, such as those of rounded edges, are cut less often, because finer light wouldn't show on them.
            bool IsSliver(int a, int b, int c)
            {
                const float Thin = 0.03f;
                Vector3 one = points[b].Position - points[a].Position,
                    other = points[c].Position - points[a].Position;
                var longest = MathF.Max(MathF.Max(one.Length(), other.Length()), (other - one).Length());
                // The cross product's length is the longest side times the height above it, so
                // this asks whether the height is below 0.03. Such a triangle is cut indoors only
                // where an edge exceeds 2.2. Here longest is the triangle's own side, not the
                // limit outside.
                return Vector3.Cross(one, other).Length() < Thin * longest;
            }

            void Add(params ReadOnlySpan<int> corners) => cut.AddRange(corners);

            int Middle(int from, int to, float most)
            {
                StillPoint a = points[from],
                    b = points[to];
                // An edge that leaves the near box stays whole, however long it is.
                if (
                    Vector3.DistanceSquared(a.Position, b.Position) <= most * most
                    || !near.Contains(a.Position)
                    || !near.Contains(b.Position)
                )
                    return -1;
                var key = from < to ? (from, to) : (to, from);
                if (middles.TryGetValue(key, out var middle))
                    return middle;
                middles[key] = middle = points.Count;
                // What isn't listed comes from a, including Patch -1, so later passes can divide
                // the new triangles again.
                points.Add(
                    a with
                    {
                        Position = (a.Position + b.Position) / 2,
                        Normal = Vector3.Normalize(a.Normal + b.Normal),
                        Uv = (a.Uv + b.Uv) / 2,
                        Paint = (a.Paint + b.Paint) / 2,
                    }
                );
                return middle;
            }
        }
    }
}
