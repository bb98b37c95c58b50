using System.Numerics;

namespace Engine;

/// <summary>Stores the geometry of a mesh in a prepared file. Materials aren't stored; whoever reads the file adds them.</summary>
static class MeshFile
{
    public static void Write(BinaryWriter file, Mesh mesh)
    {
        file.WriteAll(mesh.Positions);
        file.WriteAll(mesh.Normals);
        file.WriteAll(mesh.Uv);
        file.WriteAll(mesh.Colors);
        file.WriteAll(mesh.Shade);
        file.WriteAll(mesh.Bones);
        file.WriteAll(mesh.Triangles);
        file.WriteAll(mesh.Parts);
    }

    public static Mesh Read(BinaryReader file) =>
        new()
        {
            Positions = file.ReadAll<Vector3>(),
            Normals = file.ReadAll<Vector3>(),
            Uv = file.ReadAll<Vector2>(),
            Colors = file.ReadAll<Color>(),
            Shade = file.ReadAll<float>(),
            Bones = file.ReadAll<BoneWeights>(),
            Triangles = file.ReadAll<int>(),
            Parts = file.ReadAll<MeshPart>(),
        };
}
