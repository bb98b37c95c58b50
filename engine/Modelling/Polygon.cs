using System.Numerics;

namespace Engine;

/// <summary>The geometry of flat outlines.</summary>
static class Polygon
{
    public static float Area(Vector2[] shape)
    {
        var twice = 0f;
        for (var i = 0; i < shape.Length; i++)
        {
            Vector2 a = shape[i],
                b = shape[(i + 1) % shape.Length];
            twice += a.X * b.Y - b.X * a.Y;
        }
        return twice / 2;
    }

    /// <summary>Cuts an anticlockwise shape into triangles, the plumpest first.</summary>
    public static List<(int A, int B, int C)> Triangles(Vector2[] shape)
    {
        var triangles = new List<(int, int, int)>(shape.Length);
        var left = Enumerable.Range(0, shape.Length).ToList();
        while (left.Count > 2)
        {
            var best = 0;
            var quality = -1f;
            for (var i = 0; i < left.Count; i++)
            {
                var (a, b, c) = Ear(i);
                var area = Side(shape[a], shape[b], shape[c]);
                if (area <= 1e-9f || left.Exists(p => p != a && p != b && p != c && IsInside(shape[p], a, b, c)))
                    continue;
                var plump =
                    area
                    / (
                        Vector2.DistanceSquared(shape[a], shape[b])
                        + Vector2.DistanceSquared(shape[b], shape[c])
                        + Vector2.DistanceSquared(shape[c], shape[a])
                    );
                if (plump > quality)
                {
                    best = i;
                    quality = plump;
                }
            }
            // If no corner can be cut off as a triangle, only a sliver without any area is left.
            if (quality >= 0)
                triangles.Add(Ear(best));
            left.RemoveAt(best);
        }
        return triangles;

        (int, int, int) Ear(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

        bool IsInside(Vector2 p, int a, int b, int c) =>
            Side(shape[a], shape[b], p) > 1e-7f && Side(shape[b], shape[c], p) > 1e-7f && Side(shape[c], shape[a], p) > 1e-7f;
    }

    /// <summary>Positive if c is on the left of the line from a to b.</summary>
    internal static float Side(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
