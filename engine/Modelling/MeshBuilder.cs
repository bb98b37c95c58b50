using System.Numerics;

namespace Engine;

/// <summary>Makes meshes as a joiner would: take a material, then set boxes, turned posts, tubes and mouldings where they belong.</summary>
/// <remarks>
/// Measurements are in metres, written as plain numbers. A thing stands on y = 0 and faces +z. Its own right hand is +x,
/// so somebody who looks at its front sees +x on the left. Faces turn themselves to the side that their normals point to.
/// </remarks>
public sealed partial class MeshBuilder
{
    readonly List<Vector3> positions = [],
        normals = [];
    readonly List<Vector2> uv = [];
    readonly List<Color> colors = [];
    readonly List<(Material Material, List<int> Corners)> parts = [];
    readonly Stack<Matrix4x4> outer = [];

    List<int> corners = [];
    Matrix4x4 place = Matrix4x4.Identity,
        turn = Matrix4x4.Identity;

    /// <param name="seed">Chooses where wood grain begins and how leaves are turned, so that a thing always looks the same.</param>
    public MeshBuilder(int seed = 1) => Random = new(seed);

    /// <summary>A mesh that is built when it is first used.</summary>
    public static Mesh Later(string name, Action<MeshBuilder> build) =>
        new(
            name,
            mesh =>
            {
                var builder = new MeshBuilder(name.Length);
                build(builder);
                builder.FillInto(mesh);
            }
        );

    public Material Material { get; private set; } = new();
    public Color Color { get; set; } = Color.White;
    public Random Random { get; }

    /// <summary>Above 1 for things that are seen close up: their round parts get more sides.</summary>
    public float Fineness { get; init; } = 1;

    public int Corners => positions.Count;

    /// <summary>Everything that is built after this is made of the material.</summary>
    public void Use(Material material, Color? color = null)
    {
        Color = color ?? Color.White;
        if (material == Material && parts.Count > 0)
            return;
        Material = material;
        foreach (var part in parts)
            if (part.Material == material)
            {
                corners = part.Corners;
                return;
            }
        parts.Add((material, corners = []));
    }

    public double Between(double from, double to) => from + (to - from) * Random.NextDouble();

    // -- where things are put: using (m.At(1, 0, 2, yaw: 90)) { ... }

    /// <summary>Until this is disposed of, everything is placed relative to this position.</summary>
    public Placing At(double x, double y, double z, double yaw = 0, double scale = 1) =>
        Place(
            Matrix4x4.CreateScale((float)scale)
                * Matrix4x4.CreateFromQuaternion(Turn.Yaw((float)yaw))
                * Matrix4x4.CreateTranslation((float)x, (float)y, (float)z)
        );

    /// <summary>Like <see cref="At"/>, but tipped: a positive pitch nods forward, a positive roll leans to the thing's left.</summary>
    public Placing Tipped(double x, double y, double z, double pitch = 0, double yaw = 0, double roll = 0) =>
        Place(
            Matrix4x4.CreateFromQuaternion(Turn.Of((float)pitch, (float)yaw, (float)roll))
                * Matrix4x4.CreateTranslation((float)x, (float)y, (float)z)
        );

    public Placing Stretched(double x, double y, double z) => Place(Matrix4x4.CreateScale((float)x, (float)y, (float)z));

    Placing Place(Matrix4x4 by)
    {
        outer.Push(place);
        SetPlace(by * place);
        return new(this);
    }

    void SetPlace(Matrix4x4 now)
    {
        place = now;
        Matrix4x4.Invert(now, out var back);
        turn = Matrix4x4.Transpose(back);
    }

    public readonly struct Placing(MeshBuilder builder) : IDisposable
    {
        public void Dispose() => builder.SetPlace(builder.outer.Pop());
    }

    // -- points and faces

    public int Point(Vector3 position, Vector3 normal, Vector2 at = default)
    {
        positions.Add(Vector3.Transform(position, place));
        var turned = Vector3.TransformNormal(normal, turn);
        var length = turned.Length();
        normals.Add(length > 1e-9f ? turned / length : Vector3.UnitY);
        uv.Add(at);
        colors.Add(Color);
        return positions.Count - 1;
    }

    public void Triangle(int a, int b, int c)
    {
        var facing = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
        if (facing.LengthSquared() < 1e-14f)
            return;
        if (Vector3.Dot(facing, normals[a] + normals[b] + normals[c]) < 0)
            (b, c) = (c, b);
        corners.Add(a);
        corners.Add(b);
        corners.Add(c);
    }

    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    public Mesh ToMesh(string name)
    {
        var mesh = new Mesh { Name = name };
        FillInto(mesh);
        return mesh;
    }

    public void FillInto(Mesh mesh)
    {
        var used = parts.FindAll(static p => p.Corners.Count > 0);
        var triangles = new int[used.Sum(static p => p.Corners.Count)];
        var runs = new MeshPart[used.Count];
        for (int slot = 0, start = 0; slot < used.Count; start += used[slot].Corners.Count, slot++)
        {
            used[slot].Corners.CopyTo(triangles, start);
            runs[slot] = new(slot, start, used[slot].Corners.Count);
        }
        mesh.Positions = [.. positions];
        mesh.Normals = [.. normals];
        mesh.Uv = [.. uv];
        mesh.Colors = [.. colors];
        mesh.Triangles = triangles;
        mesh.Parts = runs;
        mesh.Materials = [.. used.Select(static p => p.Material)];
    }
}
