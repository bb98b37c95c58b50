using System.Numerics;

namespace Engine;

/// <summary>Finds the visible surface that somebody is standing on: the rug, not the floor below it.</summary>
public static class Ground
{
    /// A surface a little above the feet counts too, such as the pile of a rug.
    const float Above = 0.08f;

    /// <summary>The material of all outdoor ground in snowy scenes.</summary>
    public static readonly Material Snow = new("Snow");

    /// <summary>The material of the highest still surface below the feet, or null if there is none within reach.</summary>
    public static Material? Below(Vector3 feet, float reach = 0.3f)
    {
        Material? found = null;
        var nearest = reach + Above;
        var from = feet + Vector3.UnitY * Above;
        foreach (var model in Model.Running)
        {
            if (!model.IsStill || model.Mesh is not { } mesh)
                continue;
            var bounds = model.WorldBounds;
            if (from.X < bounds.Min.X || from.X > bounds.Max.X || from.Z < bounds.Min.Z || from.Z > bounds.Max.Z)
                continue;
            if (bounds.Min.Y > from.Y || bounds.Max.Y < from.Y - nearest)
                continue;

            Matrix4x4.Invert(model.Object.ToWorld, out var toMesh);
            Vector3 start = Vector3.Transform(from, toMesh),
                down = Vector3.TransformNormal(-Vector3.UnitY, toMesh);
            foreach (var part in mesh.Parts)
                if (Drop(mesh, part, start, down, ref nearest))
                    found = Sky.Current.Snow > 0 && model.InParents<Room>() == null ? Snow : model.MaterialAt(part.Slot);
        }
        return found;
    }

    static bool Drop(Mesh mesh, MeshPart part, Vector3 start, Vector3 down, ref float nearest)
    {
        var points = mesh.Positions;
        var corners = mesh.Triangles;
        var isHit = false;
        for (var i = part.Start; i < part.Start + part.Count; i += 3)
        {
            var a = points[corners[i]];
            Vector3 ab = points[corners[i + 1]] - a,
                ac = points[corners[i + 2]] - a,
                side = Vector3.Cross(down, ac);
            var slope = Vector3.Dot(ab, side);
            if (MathF.Abs(slope) < 1e-9f)
                continue;
            Vector3 away = start - a,
                other = Vector3.Cross(away, ab);
            float u = Vector3.Dot(away, side) / slope,
                v = Vector3.Dot(down, other) / slope,
                depth = Vector3.Dot(ac, other) / slope;
            if (u < 0 || v < 0 || u + v > 1 || depth < 0 || depth >= nearest)
                continue;
            nearest = depth;
            isHit = true;
        }
        return isHit;
    }
}
