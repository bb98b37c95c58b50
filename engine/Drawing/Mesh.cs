using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Triangles with everything needed to draw them. Every list that isn't empty is as long as <see cref="Positions"/>.</summary>
/// <remarks>
/// The outward normal of a triangle with the corners a, b and c is (b - a) x (c - a) in our axes (x east,
/// y up, z north). Once a mesh has been filled, it is only read, except that a living face moves its vertices.
/// </remarks>
public sealed class Mesh : Asset
{
    /// The filled meshes that can be emptied to save memory, because they know how to fill themselves again.
    /// The list stays empty while the game has no window.
    static readonly List<Mesh> filled = [];

    readonly Action<Mesh>? recipe;
    Action<Mesh>? fill;
    bool wasUsed;
    Vector3[] positions = [],
        normals = [];
    Vector2[] uv = [];
    Color[] colors = [];
    float[] shade = [];
    BoneWeights[] bones = [];
    int[] triangles = [];
    MeshPart[] parts = [];
    Material[] materials = [];

    public Mesh() { }

    /// <summary>A mesh that is filled when it is first used, so that headless play never has to build it.</summary>
    public Mesh(string name, Action<Mesh> fill)
    {
        Name = name;
        this.fill = recipe = fill;
    }

    public Vector3[] Positions
    {
        get => Filled(ref positions);
        set => positions = value;
    }
    public Vector3[] Normals
    {
        get => Filled(ref normals);
        set => normals = value;
    }

    /// <summary>Where each vertex is on the picture: 0,0 is its upper left corner, 1,1 its lower right one.</summary>
    public Vector2[] Uv
    {
        get => Filled(ref uv);
        set => uv = value;
    }
    public Color[] Colors
    {
        get => Filled(ref colors);
        set => colors = value;
    }

    /// <summary>
    /// How much soft light from the surroundings reaches each vertex, from 0 to 1.
    /// Only sculpted bodies have this list; if it is empty, everything gets full light.
    /// </summary>
    public float[] Shade
    {
        get => Filled(ref shade);
        set => shade = value;
    }

    /// <summary>Up to four bones that move each vertex, with weights that add up to 1. Empty for still things.</summary>
    public BoneWeights[] Bones
    {
        get => Filled(ref bones);
        set => bones = value;
    }

    public int[] Triangles
    {
        get => Filled(ref triangles);
        set => triangles = value;
    }

    /// <summary>Runs of <see cref="Triangles"/>, one for each material slot.</summary>
    public MeshPart[] Parts
    {
        get => Filled(ref parts);
        set => parts = value;
    }

    internal MeshPart[] WholePart => whole ??= [new(0, 0, Triangles.Length)];
    MeshPart[]? whole;

    /// <summary>The material of each slot. A model that shows the mesh can replace them.</summary>
    public Material[] Materials
    {
        get => Filled(ref materials);
        set => materials = value;
    }

    T[] Filled<T>(ref T[] list)
    {
        if (fill != null)
            Fill();
        // Many cores read the same mesh at once, and would slow each other down if each of them wrote to it.
        if (!wasUsed)
            wasUsed = true;
        return list;
    }

    void Fill()
    {
        lock (this)
        {
            // The code that fills the mesh uses the mesh's own lists, and must not set off a second filling.
            if (fill is not { } make || filling)
                return;
            filling = true;
            make(this);
            fill = null;
            filling = false;
        }
        if (recipe != null && Foresight.IsNeeded)
            lock (filled)
                filled.Add(this);
    }

    bool filling;

    /// <summary>
    /// Empties the meshes that haven't been used since the last call. No other thread may be reading a mesh meanwhile.
    /// </summary>
    internal static void GiveUpUnused()
    {
        lock (filled)
        {
            foreach (var mesh in filled.Where(static mesh => !mesh.wasUsed))
                mesh.Empty();
            filled.RemoveAll(static mesh => mesh.fill != null);
            filled.ForEach(static mesh => mesh.wasUsed = false);
        }
    }

    void Empty()
    {
        positions = normals = [];
        uv = [];
        colors = [];
        shade = [];
        bones = [];
        triangles = [];
        fill = recipe;
    }

    public Box Bounds => (bounds ??= new(Box.Around(Positions))).Value;

    /// Boxed, so that no thread reads a value that is only half written.
    StrongBox<Box>? bounds;

    /// <summary>
    /// Returns this mesh, for callers that read its vertices only once. If it is still empty,
    /// returns a filled copy instead, and this mesh keeps only the copy's bounds.
    /// </summary>
    internal Mesh Glimpse()
    {
        if (fill is not { } make)
            return this;
        var copy = new Mesh { Name = Name, fill = make };
        bounds = new(copy.Bounds);
        return copy;
    }
}

/// <summary>A run of triangle corners, beginning at <paramref name="Start"/>, that use material slot <paramref name="Slot"/>.</summary>
public readonly record struct MeshPart(int Slot, int Start, int Count);

public readonly record struct BoneWeights(byte Bone0, byte Bone1, byte Bone2, byte Bone3, Vector4 Weights);

/// <summary>A box whose edges run along the axes.</summary>
public readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public bool Contains(Vector3 p) => p.X >= Min.X && p.Y >= Min.Y && p.Z >= Min.Z && p.X <= Max.X && p.Y <= Max.Y && p.Z <= Max.Z;

    public bool Touches(Box other) =>
        Min.X <= other.Max.X
        && other.Min.X <= Max.X
        && Min.Y <= other.Max.Y
        && other.Min.Y <= Max.Y
        && Min.Z <= other.Max.Z
        && other.Min.Z <= Max.Z;

    public static Box Around(ReadOnlySpan<Vector3> points)
    {
        if (points.IsEmpty)
            return default;
        Vector3 min = points[0],
            max = points[0];
        foreach (var point in points)
        {
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }
        return new(min, max);
    }

    public Box Moved(Matrix4x4 by)
    {
        Vector3 center = Vector3.Transform(Center, by),
            half = Size / 2;
        var reach = new Vector3(
            MathF.Abs(by.M11) * half.X + MathF.Abs(by.M21) * half.Y + MathF.Abs(by.M31) * half.Z,
            MathF.Abs(by.M12) * half.X + MathF.Abs(by.M22) * half.Y + MathF.Abs(by.M32) * half.Z,
            MathF.Abs(by.M13) * half.X + MathF.Abs(by.M23) * half.Y + MathF.Abs(by.M33) * half.Z
        );
        return new(center - reach, center + reach);
    }
}
