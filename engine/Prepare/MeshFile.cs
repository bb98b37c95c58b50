using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Keeps the points of a mesh in a prepared file. Materials are not kept: they belong to whoever asks.</summary>
static class MeshFile
{
    public static void Write(BinaryWriter file, Mesh mesh)
    {
        Put(file, mesh.Positions);
        Put(file, mesh.Normals);
        Put(file, mesh.Uv);
        Put(file, mesh.Colors);
        Put(file, mesh.Shade);
        Put(file, mesh.Bones);
        Put(file, mesh.Triangles);
        Put(file, mesh.Parts);
    }

    public static Mesh Read(BinaryReader file) =>
        new()
        {
            Positions = Take<System.Numerics.Vector3>(file),
            Normals = Take<System.Numerics.Vector3>(file),
            Uv = Take<System.Numerics.Vector2>(file),
            Colors = Take<Color>(file),
            Shade = Take<float>(file),
            Bones = Take<BoneWeights>(file),
            Triangles = Take<int>(file),
            Parts = Take<MeshPart>(file),
        };

    static void Put<T>(BinaryWriter file, T[] list)
        where T : unmanaged
    {
        file.Write(list.Length);
        file.Write(MemoryMarshal.AsBytes<T>(list));
    }

    static T[] Take<T>(BinaryReader file)
        where T : unmanaged
    {
        var count = file.ReadInt32();
        if (count is < 0 or > 10_000_000)
            throw new InvalidDataException("it has an impossible length");
        var list = new T[count];
        file.BaseStream.ReadExactly(MemoryMarshal.AsBytes<T>(list.AsSpan()));
        return list;
    }
}
