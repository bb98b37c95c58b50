using System.Numerics;

namespace Engine;

/// <summary>
/// A mesh whose vertices are moved in every step. The first drawing fixes their number, their colours and the triangles.
/// </summary>
sealed class LivingMesh
{
    readonly Mesh still;
    readonly FaceSurface surface;
    readonly List<Vector3> firstPositions = [],
        firstNormals = [];
    readonly List<Color> colors = [];
    readonly List<int> triangles = [];
    int next;

    /// <param name="still">The part that never changes. Its vertices come before the drawn ones.</param>
    public LivingMesh(Mesh still, FaceSurface surface)
    {
        this.still = still;
        this.surface = surface;
    }

    /// <summary>Null until the mesh has been drawn once.</summary>
    public Mesh? Mesh { get; private set; }

    public Color Color;

    public int Begin() => next = still.Positions.Length;

    public int Point(Vector3 position, Vector3 normal)
    {
        if (Mesh == null)
        {
            firstPositions.Add(position);
            firstNormals.Add(normal);
            colors.Add(Color);
        }
        else
        {
            Mesh.Positions[next] = position;
            Mesh.Normals[next] = normal;
        }
        return next++;
    }

    /// <summary>Builds a surface from vertices that were added row by row.</summary>
    public void Grid(int first, int width, int rows)
    {
        if (Mesh != null)
            return;
        for (var row = 0; row < rows - 1; row++)
        for (var i = 0; i < width - 1; i++)
        {
            var at = first + row * width + i;
            Triangle(at, at + 1, at + width + 1);
            Triangle(at, at + width + 1, at + width);
        }
    }

    /// <summary>Joins one vertex to a row of others with a fan of triangles.</summary>
    public void Fan(int middle, int first, int count)
    {
        if (Mesh != null)
            return;
        for (var i = 0; i < count; i++)
            Triangle(middle, first + i, first + i + 1);
    }

    void Triangle(int a, int b, int c)
    {
        var from = still.Positions.Length;
        var one = a - from;
        var two = b - from;
        var three = c - from;
        var facing = Vector3.Cross(firstPositions[two] - firstPositions[one], firstPositions[three] - firstPositions[one]);
        if (Vector3.Dot(facing, firstNormals[one] + firstNormals[two] + firstNormals[three]) < 0)
            (b, c) = (c, b);
        triangles.AddRange([a, b, c]);
    }

    public void End()
    {
        if (Mesh != null)
            return;
        var drawn = firstPositions.Count;
        Mesh = new()
        {
            Name = still.Name,
            Positions = [.. still.Positions, .. firstPositions],
            Normals = [.. still.Normals, .. firstNormals],
            Colors = [.. still.Colors, .. colors],
            Uv = [.. still.Uv, .. firstPositions.Select(surface.OnPicture)],
            Shade = [.. still.Shade, .. Enumerable.Repeat(1f, drawn)],
            Bones = [.. still.Bones, .. Enumerable.Repeat(new BoneWeights((byte)Bone.Head, 0, 0, 0, Vector4.UnitX), drawn)],
            Triangles = [.. still.Triangles, .. triangles],
            Parts = [new(0, 0, still.Triangles.Length + triangles.Count)],
            Materials = still.Materials,
        };
    }
}
