using System.Numerics;

namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>Soft stuff in one piece: cream, glue, sand. Its lumps flow into each other, and drops hang from it without a seam.</summary>
    /// <param name="fineness">The smallest detail in metres. Half of it takes eight times as long.</param>
    /// <param name="triangles">How many may remain.</param>
    public void Moulded(Clay clay, double fineness = 0.012, int triangles = 900)
    {
        var (points, normals, corners) = ClayMesh.Of(clay, (float)fineness, triangles);
        var first = Corners;
        for (var i = 0; i < points.Length; i++)
            Point(points[i], normals[i]);
        for (var i = 0; i < corners.Length; i += 3)
            Triangle(first + corners[i], first + corners[i + 1], first + corners[i + 2]);
    }
}
