using System.Numerics;

namespace Engine;

/// Methods that make things moulded from clay.
public sealed partial class MeshBuilder
{
    /// <summary>Soft stuff in one piece: cream, glue, sand. Its lumps flow into each
    /// other, and drops hang from it without a seam.</summary>
    /// <param name="fineness">The size of its triangles in metres. Nothing can be thinner
    /// than that. Half the size takes eight times as long.</param>
    /// <param name="paint">Returns the colour of each vertex.</param>
    public void Moulded(Clay clay, double fineness, Func<Vector3, Color>? paint = null)
    {
        var (points, normals, corners) = Prepared.Get(
            "soft stuff",
            $"{clay.Recipe()} {fineness}",
            () => ClayMesh.Of(clay, (float)fineness, triangles: int.MaxValue),
            static (to, made) =>
            {
                to.WriteAll(made.Points);
                to.WriteAll(made.Normals);
                to.WriteAll(made.Triangles);
            },
            static from => (Points: from.ReadAll<Vector3>(), Normals: from.ReadAll<Vector3>(), Triangles: from.ReadAll<int>())
        );
        var first = Corners;
        for (var i = 0; i < points.Length; i++)
        {
            Color = paint?.Invoke(points[i]) ?? Color;
            Point(points[i], normals[i]);
        }
        for (var i = 0; i < corners.Length; i += 3)
            Triangle(first + corners[i], first + corners[i + 1], first + corners[i + 2]);
    }
}
