/*
 * Samples the clay's distance on a regular grid and turns the places where its sign changes into a
 * triangle mesh. Of drives the steps in order: Net builds vertices and triangles, Relax evens them
 * out over three rounds, Thinning reduces them, and a last PullBack puts the remaining vertices on
 * the surface before normals are taken there. Relax and the last step move vertices in place, so
 * the triangle indices stay valid.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Turns clay into a small number of even triangles: a net of cells over the surface, relaxed, then thinned where it is flat.
/// </summary>
static class ClayMesh
{
    /// <param name="cell">Size of the net's cells in metres: how small a detail can be.</param>
    /// <param name="triangles">How many triangles may remain.</param>
    public static (Vector3[] Points, Vector3[] Normals, int[] Triangles) Of(Clay clay, float cell, int triangles)
    {
        var (points, corners) = Net(clay, cell);
        for (var round = 0; round < 3; round++)
            Relax(clay, cell, points, corners);
        (points, corners) = Thinning.Thin(points, corners, triangles);
        // The normals come from the clay, not from the triangles, so even a few triangles look smooth.
        var normals = new Vector3[points.Length];
        Parallel.For(
            0,
            points.Length,
            i =>
            {
                points[i] = PullBack(clay, points[i], cell);
                // Read after the point has moved, so that the normal fits its final place. The
                // tiny upward term keeps a zero slope from normalizing to NaN.
                normals[i] = Vector3.Normalize(clay.Slope(points[i], cell * 0.5f) + new Vector3(0, 1e-6f, 0));
            }
        );
        return (points, normals, corners);
    }

    /// Puts one vertex into each cell that the surface passes through, and joins it with those of the neighbouring cells.
    static (Vector3[], int[]) Net(Clay clay, float cell)
    {
        var box = clay.Box;
        // The margin leaves empty cells round the lumps' box, since melting and relief can push
        // the surface beyond it and Join needs a neighbour on each side.
        var corner = box.Min - new Vector3(cell * 2.3f + 0.01f);
        var size = (box.Max - corner + new Vector3(cell * 2.3f + 0.01f)) / cell;
        int width = (int)size.X + 2,
            height = (int)size.Y + 2,
            depth = (int)size.Z + 2;
        int right = 1,
            up = width,
            deep = width * height;

        var field = new float[width * height * depth];
        Parallel.For(
            0,
            depth,
            z =>
            {
                // Each z fills only its own slice of the field, so the threads need no lock.
                for (int y = 0, i = z * deep; y < height; y++)
                for (var x = 0; x < width; x++, i++)
                    field[i] = clay.Distance(corner + new Vector3(x, y, z) * cell);
            }
        );

        var points = new List<Vector3>();
        var pointIn = new int[field.Length];
        Span<(int From, int Along, Vector3 At)> edges = stackalloc (int, int, Vector3)[12];
        for (var i = 0; i < 4; i++)
        {
            // The two bits of i pick one of the four parallel edges per axis: i = 1 gives a = 1, b
            // = 0, so edges[1] starts at (0, 1, 0) and runs along x.
            int a = i & 1,
                b = i >> 1;
            edges[i] = (a * up + b * deep, right, new(0, a, b));
            edges[4 + i] = (a * right + b * deep, up, new(a, 0, b));
            edges[8 + i] = (a * right + b * up, deep, new(a, b, 0));
        }
        for (var z = 0; z < depth - 1; z++)
        for (var y = 0; y < height - 1; y++)
        for (var x = 0; x < width - 1; x++)
        {
            var at = x + y * up + z * deep;
            var sum = Vector3.Zero;
            var crossings = 0;
            foreach (var (from, along, start) in edges)
            {
                float one = field[at + from],
                    two = field[at + from + along];
                // Zero counts as outside, here and in Join. Both must agree, or Join could ask for
                // a cell without a vertex.
                if (one < 0 == two < 0)
                    continue;
                var way =
                    along == right ? Vector3.UnitX
                    : along == up ? Vector3.UnitY
                    : Vector3.UnitZ;
                // Finds the crossing by linear interpolation: -0.01 and 0.03 give 0.25 of the
                // edge. The signs differ, so the divisor can't be zero.
                sum += start + way * (one / (one - two));
                crossings++;
            }
            if (crossings == 0)
                continue;
            pointIn[at] = points.Count;
            points.Add(corner + (new Vector3(x, y, z) + sum / crossings) * cell);
        }

        var corners = new List<int>();
        for (var z = 1; z < depth - 1; z++)
        for (var y = 1; y < height - 1; y++)
        for (var x = 1; x < width - 1; x++)
        {
            var at = x + y * up + z * deep;
            // The axes are passed in cyclic order, which gives the quads of all three directions
            // the same winding rule.
            Join(at, right, up, deep);
            Join(at, up, deep, right);
            Join(at, deep, right, up);
        }
        return ([.. points], [.. corners]);

        // Joins the four cells round an edge that the surface crosses.
        void Join(int at, int along, int one, int two)
        {
            if (field[at] < 0 == field[at + along] < 0)
                return;
            int a = pointIn[at - one - two],
                b = pointIn[at - two],
                c = pointIn[at],
                d = pointIn[at - one];
            // Swapping two opposite corners reverses the winding, so that triangles face out of
            // the clay whichever end of the edge is inside.
            if (field[at] >= 0)
                (b, d) = (d, b);
            // Splits the quad along its shorter diagonal, which avoids slivers.
            if (Vector3.DistanceSquared(points[a], points[c]) <= Vector3.DistanceSquared(points[b], points[d]))
                corners.AddRange([a, b, c, a, c, d]);
            else
                corners.AddRange([a, b, d, b, c, d]);
        }
    }

    /// Moves each vertex towards the centre of its neighbours, then back onto the surface.
    static void Relax(Clay clay, float cell, Vector3[] points, int[] corners)
    {
        var sums = new Vector3[points.Length];
        var counts = new int[points.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            int a = corners[i],
                b = corners[i % 3 == 2 ? i - 2 : i + 1];
            // Sums are complete before any vertex moves, so the result doesn't depend on the order
            // of the threads.
            sums[a] += points[b];
            sums[b] += points[a];
            counts[a]++;
            counts[b]++;
        }
        Parallel.For(
            0,
            points.Length,
            i =>
            {
                if (counts[i] > 0)
                    points[i] = PullBack(clay, Vector3.Lerp(points[i], sums[i] / counts[i], 0.6f), cell);
            }
        );
    }

    static Vector3 PullBack(Clay clay, Vector3 at, float cell)
    {
        for (var i = 0; i < 2; i++)
        {
            var slope = clay.Slope(at, cell * 0.3f);
            var steep = slope.LengthSquared();
            if (steep < 1e-3f)
                break;
            // A Newton step: at distance 0.01 with a slope of length 2, it moves 0.005. Dividing
            // by the squared length allows for distances that don't grow by one per metre.
            var step = slope * (clay.Distance(at) / steep);
            // No step is longer than a cell, so a shallow slope can't throw the vertex far away.
            if (step.Length() > cell)
                step = Vector3.Normalize(step) * cell;
            at -= step;
        }
        return at;
    }
}
