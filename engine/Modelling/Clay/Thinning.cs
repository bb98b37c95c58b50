/*
 * Reduces a triangle mesh by repeatedly merging the two ends of an edge into one vertex, cheapest
 * edge first. Thin builds the tables for a mesh, ThinTo runs the merging loop, and Packed
 * renumbers what is left. Offer prices an edge by how far the merged vertex would lie from the
 * planes gathered at both ends, and puts it in a queue. Merge changes the shared tables and raises
 * a version number, so that ThinTo can recognise queued edges that no longer hold.
 */
using System.Numerics;

namespace Engine;

/// <summary>Takes edges out of a closed mesh until few enough triangles are left. Edges that nobody will miss go first.</summary>
sealed class Thinning
{
    readonly Vector3[] points;

    /// <summary>The three vertices of each triangle, or none if the triangle is gone.</summary>
    readonly int[][] triangles;

    /// <summary>For each vertex: the triangles that it belongs to, the planes that
    /// these lie in, and how often the vertex has changed.</summary>
    readonly HashSet<int>[] around;
    /// <summary>
    /// Sums over the triangles that meet at a vertex, weighted by area. Merging adds them up, so a
    /// vertex still answers for surfaces that are already gone.
    /// </summary>
    readonly Planes[] planes;
    readonly int[] version;

    /// <summary>
    /// Outdated edges stay in here until they come out, when ThinTo drops them by their versions.
    /// </summary>
    readonly PriorityQueue<Edge, double> cheapest = new();
    /// <summary>
    /// Scratch space that IsPlain and ThinTo share; each clears it before filling it.
    /// </summary>
    readonly HashSet<int> neighbours = [];

    /// <summary>An edge that can be merged into one vertex. It is out of date once one of its ends has changed.</summary>
    readonly record struct Edge(int Kept, int Lost, int KeptVersion, int LostVersion, Vector3 To);

    Thinning(Vector3[] points, int[] corners)
    {
        // This is the caller's own array, and Merge moves points in it. The corners are copied by
        // Chunk.
        this.points = points;
        triangles = [.. corners.Chunk(3)];
        around = [.. points.Select(_ => new HashSet<int>())];
        planes = new Planes[points.Length];
        version = new int[points.Length];
        for (var i = 0; i < triangles.Length; i++)
        {
            var triangle = triangles[i];
            var normal = Normal(triangle);
            var area = normal.Length();
            foreach (var point in triangle)
            {
                around[point].Add(i);
                // A triangle with almost no area has no usable direction, and dividing by its
                // length could spoil the sums with infinities or NaN.
                if (area > 1e-12f)
                    planes[point] += Planes.Of(normal / area, -Vector3.Dot(normal / area, points[triangle[0]]), area);
            }
        }
    }

    public static (Vector3[], int[]) Thin(Vector3[] points, int[] corners, int wanted)
    {
        if (corners.Length / 3 <= wanted)
            return (points, corners);
        var mesh = new Thinning(points, corners);
        mesh.ThinTo(wanted);
        return mesh.Packed();
    }

    void ThinTo(int wanted)
    {
        // In a closed mesh, neighbouring triangles run along their common edge in opposite
        // directions, so the comparison offers it once.
        foreach (var triangle in triangles)
            for (var i = 0; i < 3; i++)
                if (triangle[i] < triangle[(i + 1) % 3])
                    Offer(triangle[i], triangle[(i + 1) % 3]);

        var left = triangles.Length;
        // A merge normally removes two triangles, so 11 with 10 wanted ends at 9. If the queue
        // runs dry first, more than wanted remain.
        while (left > wanted && cheapest.TryDequeue(out var edge, out _))
        {
            var (kept, lost, keptVersion, lostVersion, to) = edge;
            if (version[kept] != keptVersion || version[lost] != lostVersion)
                continue;
            // A refused edge is dropped, and is offered again only after a merge into one of its
            // ends.
            if (!IsPlain(kept, lost) || FoldsOver(kept, lost, to) || FoldsOver(lost, kept, to))
                continue;
            left -= Merge(kept, lost, to);
            neighbours.Clear();
            foreach (var i in around[kept])
                neighbours.UnionWith(triangles[i]);
            neighbours.Remove(kept);
            // The merge has outdated the queued edges of the kept vertex, so they are priced anew.
            foreach (var neighbour in neighbours)
                Offer(kept, neighbour);
        }
    }

    /// <summary>Merges two vertices into one. Returns how many triangles disappear.</summary>
    int Merge(int kept, int lost, Vector3 to)
    {
        var gone = 0;
        points[kept] = to;
        planes[kept] += planes[lost];
        version[kept]++;
        // Real versions start at 0 and rise, so no queued edge can match this.
        version[lost] = -1;
        // The loop removes entries from this very set, so it walks a copy.
        foreach (var i in around[lost].ToArray())
        {
            var triangle = triangles[i];
            if (triangle.Contains(kept))
            {
                foreach (var point in triangle)
                    around[point].Remove(i);
                triangles[i] = [];
                gone++;
            }
            else
            {
                // Replacing the corner in place keeps the triangle's winding.
                triangle[Array.IndexOf(triangle, lost)] = kept;
                around[kept].Add(i);
            }
        }
        around[lost].Clear();
        return gone;
    }

    void Offer(int a, int b)
    {
        var both = planes[a] + planes[b];
        var cost = double.MaxValue;
        var to = Vector3.Zero;
        // The middle comes first and wins ties, as on a flat surface where all three cost nothing.
        foreach (var place in (ReadOnlySpan<Vector3>)[(points[a] + points[b]) / 2, points[a], points[b]])
            if (both.At(place) < cost)
            {
                cost = both.At(place);
                to = place;
            }
        // If two edges cost the same, the shorter one goes first, which keeps the triangles even.
        var length2 = Vector3.DistanceSquared(points[a], points[b]);
        // Length to the fourth power scales like area times squared distance, so the balance holds
        // at any mesh size. A length of 0.1 adds 1e-7.
        cheapest.Enqueue(new(a, b, version[a], version[b], to), cost + 1e-3 * length2 * length2);
    }

    /// <summary>True if an edge can be taken out. If its ends had more than two neighbours in common, the surface would pinch.</summary>
    bool IsPlain(int a, int b)
    {
        neighbours.Clear();
        foreach (var i in around[a])
            neighbours.UnionWith(triangles[i]);
        var others = new HashSet<int>();
        foreach (var i in around[b])
            others.UnionWith(triangles[i]);
        others.Remove(a);
        others.Remove(b);
        return others.Count(neighbours.Contains) == 2;
    }

    /// <summary>
    /// Checks the triangles that survive the merge; those containing both ends vanish anyway. Both
    /// ends may move, so ThinTo asks once for each.
    /// </summary>
    bool FoldsOver(int moved, int other, Vector3 to)
    {
        foreach (var i in around[moved])
        {
            var t = triangles[i];
            if (t.Contains(other))
                continue;
            var before = Normal(t);
            Vector3 At(int k) => t[k] == moved ? to : points[t[k]];
            var after = Vector3.Cross(At(1) - At(0), At(2) - At(0));
            // Refuses a turn of more than about 75 degrees. Multiplying by the lengths avoids
            // dividing by zero.
            if (Vector3.Dot(before, after) < 0.25f * before.Length() * after.Length())
                return true;
        }
        return false;
    }

    Vector3 Normal(int[] t) => Vector3.Cross(points[t[1]] - points[t[0]], points[t[2]] - points[t[0]]);

    (Vector3[], int[]) Packed()
    {
        var packed = new List<Vector3>();
        var newIndex = new int[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            // Vertices without triangles are left out. Their new index stays 0, but nothing refers
            // to it.
            if (around[i].Count == 0)
                continue;
            newIndex[i] = packed.Count;
            packed.Add(points[i]);
        }
        return ([.. packed], [.. triangles.SelectMany(t => t).Select(i => newIndex[i])]);
    }

    /// How far a point is from many planes at once: the sum of the squared distances.
    readonly struct Planes
    {
        /// <summary>
        /// The ten different entries of a symmetric 4 by 4 matrix, where d stands for the plane's
        /// offset.
        /// </summary>
        readonly double xx,
            xy,
            xz,
            xd,
            yy,
            yz,
            yd,
            zz,
            zd,
            dd;

        Planes(double xx, double xy, double xz, double xd, double yy, double yz, double yd, double zz, double zd, double dd)
        {
            this.xx = xx;
            this.xy = xy;
            this.xz = xz;
            this.xd = xd;
            this.yy = yy;
            this.yz = yz;
            this.yd = yd;
            this.zz = zz;
            this.zd = zd;
            this.dd = dd;
        }

        /// <summary>
        /// The normal must have length 1, or At would not give squared distances.
        /// </summary>
        public static Planes Of(Vector3 normal, double offset, double weight) =>
            new(
                weight * normal.X * normal.X,
                weight * normal.X * normal.Y,
                weight * normal.X * normal.Z,
                weight * normal.X * offset,
                weight * normal.Y * normal.Y,
                weight * normal.Y * normal.Z,
                weight * normal.Y * offset,
                weight * normal.Z * normal.Z,
                weight * normal.Z * offset,
                weight * offset * offset
            );

        public static Planes operator +(Planes a, Planes b) =>
            new(
                a.xx + b.xx,
                a.xy + b.xy,
                a.xz + b.xz,
                a.xd + b.xd,
                a.yy + b.yy,
                a.yz + b.yz,
                a.yd + b.yd,
                a.zz + b.zz,
                a.zd + b.zd,
                a.dd + b.dd
            );

        /// <summary>
        /// For normal (0, 1, 0), offset -2 and weight 3, the point y = 5 gives 75 + 12 - 60 = 27,
        /// which is 3 times the squared distance 9.
        /// </summary>
        public double At(Vector3 p) =>
            xx * p.X * p.X
            + yy * p.Y * p.Y
            + zz * p.Z * p.Z
            + dd
            + 2 * (xy * p.X * p.Y + xz * p.X * p.Z + yz * p.Y * p.Z + xd * p.X + yd * p.Y + zd * p.Z);
    }
}
