using System.Numerics;

namespace Engine;

/// <summary>Draws a white border around things whose material has an "_Outline": a white
/// copy behind the thing, larger by that many metres on all sides.</summary>
sealed unsafe class Outlines
{
    readonly ShaderProgram program = new("thing", "FLAT", "MARK");
    readonly List<(Matrix4x4 Pose, GpuMesh Mesh, MeshPart Part, float Width)> parts = [];

    public void Begin() => parts.Clear();

    public void Add(Matrix4x4 pose, GpuMesh mesh, MeshPart part, Material material)
    {
        if (material.Number("_Outline") is > 0 and var width)
            parts.Add((pose, mesh, part, width));
    }

    public void Draw(in Eye eye)
    {
        if (parts.Count == 0)
            return;
        program.Use();
        program.Set("toClip", eye.ToClip);
        program.Set("tint", Vector4.One);
        Gl.Enable(Gl.CullFaces);
        Gl.CullFace(Gl.Back);
        foreach (var (pose, mesh, part, width) in parts)
        {
            program.Set("toWorld", pose);
            program.Set("swell", width);
            mesh.Draw(part.Start, part.Count);
        }
        Gl.CullFace(Gl.Front);
    }
}
