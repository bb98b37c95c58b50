using System.Numerics;

namespace Engine;

/// <summary>The faces of a box, named from the thing's own point of view: +x is its right, +z its front.</summary>
[Flags]
public enum Faces
{
    None = 0,
    Left = 1,
    Right = 2,
    Bottom = 4,
    Top = 8,
    Back = 16,
    Front = 32,
    Ends = Left | Right,
    UpDown = Bottom | Top,
}

/// <summary>The direction in which the grain of wood runs.</summary>
public enum Grain
{
    Longest = -1,
    X,
    Y,
    Z,
}

/// Methods that make things with corners.
public sealed partial class MeshBuilder
{
    /// <summary>
    /// A board or block: x and z are its centre, y its underside. Each edge is a
    /// single bevel that shares the normals of the faces beside it, so that it looks rounded.
    /// </summary>
    /// <param name="hidden">Faces that touch something else. They are left out, and the box ends there without a bevel.</param>
    public void Box(
        double x,
        double y,
        double z,
        double width,
        double height,
        double depth,
        double bevel = 0.006,
        Faces hidden = Faces.None,
        Grain grain = Grain.Longest
    )
    {
        Vector3 center = new((float)x, (float)(y + height / 2), (float)z),
            half = new Vector3((float)width, (float)height, (float)depth) / 2;
        var cut = (float)Math.Min(bevel, 0.98 * Math.Min(half.X, Math.Min(half.Y, half.Z)));
        var along =
            grain != Grain.Longest ? (int)grain
            : width >= height && width >= depth ? 0
            : height >= depth ? 1
            : 2;
        // Bricks, tiles and patterns are always level, however tall the box is.
        var isLevel = grain == Grain.Longest && !Material.HasGrain;
        var begin = GrainStart();

        // Every face has its own four corners; the strips between faces reuse them.
        Span<int> corner = stackalloc int[24];
        for (var face = 0; face < 6; face++)
        {
            if (IsHidden(face))
                continue;
            int axis = face / 2,
                one = (axis + 1) % 3,
                two = (axis + 2) % 3;
            var sign = face % 2 == 0 ? -1 : 1;
            var normal = Vector3.Zero;
            normal[axis] = sign;
            for (var i = 0; i < 4; i++)
            {
                int first = i % 2,
                    second = i / 2;
                var point = Vector3.Zero;
                point[axis] = sign * half[axis];
                point[one] = (first * 2 - 1) * (half[one] - Inset(one * 2 + first));
                point[two] = (second * 2 - 1) * (half[two] - Inset(two * 2 + second));
                int u = isLevel ? (axis == 0 ? 2 : 0)
                    : along == axis ? one
                    : along,
                    v = 3 - axis - u;
                corner[face * 4 + i] = Point(center + point, normal, new Vector2(point[u], point[v]) / Material.Tile + begin);
            }
            Quad(corner[face * 4], corner[face * 4 + 1], corner[face * 4 + 3], corner[face * 4 + 2]);
        }
        if (cut < 0.0004f)
            return;

        for (var axis = 0; axis < 3; axis++)
        for (var i = 0; i < 4; i++)
        {
            int one = (axis + 1) % 3,
                two = (axis + 2) % 3,
                first = i % 2,
                second = i / 2;
            int left = one * 2 + first,
                right = two * 2 + second;
            if (IsHidden(left) || IsHidden(right))
                continue;
            // A corner's index is its face's number times 4, plus two bits: its side along each of the
            // two axes that follow the face's own axis (y and z for x, z and x for y, x and y for z).
            int l0 = left * 4 + second,
                r0 = right * 4 + first * 2;
            Quad(corner[l0], corner[l0 + 2], corner[r0 + 1], corner[r0]);
        }

        for (var i = 0; i < 8; i++)
        {
            int sx = i & 1,
                sy = i >> 1 & 1,
                sz = i >> 2;
            if (IsHidden(sx) || IsHidden(2 + sy) || IsHidden(4 + sz))
                continue;
            Triangle(corner[sx * 4 + sy + sz * 2], corner[(2 + sy) * 4 + sz + sx * 2], corner[(4 + sz) * 4 + sx + sy * 2]);
        }

        bool IsHidden(int face) => ((int)hidden >> face & 1) != 0;
        float Inset(int face) => IsHidden(face) ? 0 : cut;
    }

    /// <summary>Boards begin at different places in the picture, so that no two look the same.</summary>
    Vector2 GrainStart() => Material.HasGrain ? new(Random.NextSingle() * 5, Random.NextSingle() * 5) : Vector2.Zero;
}
