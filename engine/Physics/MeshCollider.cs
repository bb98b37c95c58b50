using System.Numerics;

namespace Engine;

/// <summary>The triangles of a mesh, for things that never move. Each is solid only from the side that it faces.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh;

    private protected override (Vector3, Vector3) Measures => (new(Mesh?.Triangles.Length ?? 0), Mesh?.Bounds.Size ?? default);

    private protected override void Shape()
    {
        var corners = Mesh?.Triangles ?? [];
        if (Hulls.Length != corners.Length / 3)
        {
            Hulls = new Hull[corners.Length / 3];
            for (var i = 0; i < Hulls.Length; i++)
                Hulls[i] = new(this);
        }
        var toWorld = Object.ToWorld;
        for (var i = 0; i < Hulls.Length; i++)
            Hulls[i].Triangle(Corner(3 * i), Corner(3 * i + 1), Corner(3 * i + 2));

        Vector3 Corner(int i) => Vector3.Transform(Mesh!.Positions[corners[i]], toWorld);
    }
}
