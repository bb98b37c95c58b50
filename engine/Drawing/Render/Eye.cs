using System.Numerics;

namespace Engine;

/// <summary>The position that a picture is drawn from, and what can be seen from there.</summary>
readonly struct Eye
{
    // The house, the ground and the sky can be seen up to this distance, whatever the camera's own limit is.
    const float Horizon = 600;

    public readonly Vector3 Position,
        Forward;

    /// <summary>True if the camera draws without perspective.</summary>
    public readonly bool IsFlat;

    public readonly Matrix4x4 ToClip;

    /// <summary>The direction to the lower left corner of the picture, and how it changes along the picture's edges.</summary>
    public readonly Vector3 Corner,
        Across,
        Up;

    /// <summary>Turns a depth from -1 to 1 into metres: X / (Y - depth).</summary>
    public readonly Vector2 Range;

    readonly Vector4 left,
        right,
        bottom,
        top,
        near;

    public Eye(Matrix4x4 pose, Camera camera, float aspect)
    {
        Position = pose.Translation;
        IsFlat = camera.FlatHeight > 0;
        Forward = Vector3.Normalize(new(pose.M31, pose.M32, pose.M33));
        var up = Vector3.Normalize(new(pose.M21, pose.M22, pose.M23));
        var view = Matrix4x4.CreateLookToLeftHanded(Position, Forward, up);
        ToClip = view * (camera.FlatHeight > 0 ? Flat(camera.FlatHeight, aspect) : Perspective(camera.FieldOfView, aspect, camera.Near));

        var half = camera.FlatHeight > 0 ? 0.001f : MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        Across = Vector3.Cross(up, Forward) * (half * aspect * 2);
        Up = up * (half * 2);
        Corner = Forward - Across / 2 - Up / 2;

        Range = new Vector2(2 * Horizon * camera.Near, Horizon + camera.Near) / (Horizon - camera.Near);

        Vector4 x = Column(ToClip, 0),
            y = Column(ToClip, 1),
            z = Column(ToClip, 2),
            w = Column(ToClip, 3);
        left = w + x;
        right = w - x;
        bottom = w + y;
        top = w - y;
        near = w + z;
    }

    Eye(in Eye whole, Vector4 part)
    {
        this = whole;
        Vector4 x = Column(ToClip, 0),
            y = Column(ToClip, 1),
            w = Column(ToClip, 3);
        left = x - w * part.X;
        right = w * part.Z - x;
        bottom = y - w * part.Y;
        top = w * part.W - y;
    }

    /// <summary>The same eye, narrowed to a part of its picture: left, bottom, right and top from -1 to 1.</summary>
    public Eye Through(Vector4 part) => new(this, part);

    public bool Sees(in Box bounds)
    {
        Vector3 center = bounds.Center,
            half = bounds.Size / 2;
        return IsBefore(left, center, half)
            && IsBefore(right, center, half)
            && IsBefore(near, center, half)
            && IsBefore(bottom, center, half)
            && IsBefore(top, center, half);
    }

    /// <summary>True if something is smaller than this fraction of its distance.</summary>
    public bool IsTiny(in Box bounds, float least) =>
        !IsFlat && bounds.Size.LengthSquared() < Vector3.DistanceSquared(bounds.Center, Position) * (least * least);

    /// <summary>Copies the planes that bound what can be seen, facing inwards: left, right, bottom, top, near and far.</summary>
    public void CopyPlanes(Span<Vector4> to) =>
        ((ReadOnlySpan<Vector4>)[left, right, bottom, top, near, Column(ToClip, 3) - Column(ToClip, 2)]).CopyTo(to);

    /// <summary>The part of the picture that a four-sided surface covers: left, bottom, right
    /// and top from -1 to 1. Empty if all of it is behind the eye.</summary>
    public Vector4 Frame((Vector3 A, Vector3 B, Vector3 C, Vector3 D) rim)
    {
        const float Ahead = 0.02f;
        ReadOnlySpan<Vector4> corners = [Clip(rim.A), Clip(rim.B), Clip(rim.C), Clip(rim.D)];
        Vector2 least = new(float.MaxValue),
            most = new(float.MinValue);
        for (var i = 0; i < 4; i++)
        {
            Vector4 from = corners[i],
                to = corners[(i + 1) % 4];
            if (from.W >= Ahead)
                Take(from);
            // Of an edge that passes behind the eye, only the part in front counts.
            if (from.W >= Ahead != to.W >= Ahead)
                Take(Vector4.Lerp(from, to, (Ahead - from.W) / (to.W - from.W)));
        }
        return new(least, most.X, most.Y);

        void Take(Vector4 corner)
        {
            var at = new Vector2(corner.X, corner.Y) / corner.W;
            least = Vector2.Min(least, at);
            most = Vector2.Max(most, at);
        }
    }

    /// <summary>The part of the picture that a box can cover.</summary>
    public Vector4 Frame(in Box bounds)
    {
        var around = new Vector4(1, 1, -1, -1);
        for (var side = -1; side <= 1; side += 2)
        {
            // Together, the top, the bottom and two of the walls contain all twelve edges.
            var y = side < 0 ? bounds.Min.Y : bounds.Max.Y;
            Add(
                ref around,
                Frame(
                    (
                        new(bounds.Min.X, y, bounds.Min.Z),
                        new(bounds.Max.X, y, bounds.Min.Z),
                        new(bounds.Max.X, y, bounds.Max.Z),
                        new(bounds.Min.X, y, bounds.Max.Z)
                    )
                )
            );
            var x = side < 0 ? bounds.Min.X : bounds.Max.X;
            Add(
                ref around,
                Frame(
                    (
                        new(x, bounds.Min.Y, bounds.Min.Z),
                        new(x, bounds.Max.Y, bounds.Min.Z),
                        new(x, bounds.Max.Y, bounds.Max.Z),
                        new(x, bounds.Min.Y, bounds.Max.Z)
                    )
                )
            );
        }
        return around;

        static void Add(ref Vector4 around, Vector4 part)
        {
            if (part.X > part.Z)
                return;
            around = new(
                MathF.Min(around.X, MathF.Max(part.X, -1)),
                MathF.Min(around.Y, MathF.Max(part.Y, -1)),
                MathF.Max(around.Z, MathF.Min(part.Z, 1)),
                MathF.Max(around.W, MathF.Min(part.W, 1))
            );
        }
    }

    Vector4 Clip(Vector3 point) => Vector4.Transform(new Vector4(point, 1), ToClip);

    static bool IsBefore(Vector4 plane, Vector3 center, Vector3 half)
    {
        var normal = new Vector3(plane.X, plane.Y, plane.Z);
        return Vector3.Dot(normal, center) + Vector3.Dot(Vector3.Abs(normal), half) + plane.W >= 0;
    }

    static Vector4 Column(in Matrix4x4 m, int index) => new(m[0, index], m[1, index], m[2, index], m[3, index]);

    static Matrix4x4 Perspective(float fieldOfView, float aspect, float near)
    {
        var scale = 1 / MathF.Tan(fieldOfView * MathF.PI / 360);
        return new(
            scale / aspect,
            0,
            0,
            0,
            0,
            scale,
            0,
            0,
            0,
            0,
            (Horizon + near) / (Horizon - near),
            1,
            0,
            0,
            -2 * Horizon * near / (Horizon - near),
            0
        );
    }

    static Matrix4x4 Flat(float height, float aspect) =>
        new(2 / (height * aspect), 0, 0, 0, 0, 2 / height, 0, 0, 0, 0, 2 / Horizon, 0, 0, 0, -1, 1);
}
