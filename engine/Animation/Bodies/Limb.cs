using System.Numerics;

namespace Engine;

/// <summary>An arm or leg bent so that its end reaches a target. If it is too short, it grows by up to a third.</summary>
readonly record struct Limb(Vector3 Middle, Vector3 End, Vector3 Across, float Stretch)
{
    const float Longest = 1.35f;

    /// <param name="bendsTo">The direction in which the elbow or knee points.</param>
    /// <param name="swing">How far the elbow or knee swings from there about the line to the target, in degrees.</param>
    public static Limb Reach(Vector3 from, Vector3 target, float upper, float lower, Vector3 bendsTo, float swing = 0)
    {
        var way = target - from;
        var distance = way.Length();
        if (distance < 0.02f)
        {
            way = new(0, -0.02f, 0.001f);
            distance = 0.02f;
        }
        way /= way.Length();

        var stretch = 1f;
        var reach = (upper + lower) * 0.995f;
        if (distance > reach)
        {
            stretch = MathF.Min(distance / reach, Longest);
            distance = MathF.Min(distance, reach * stretch);
            upper *= stretch;
            lower *= stretch;
        }
        distance = MathF.Max(distance, MathF.Abs(upper - lower) + 0.01f);

        bendsTo = Vector3.Transform(bendsTo, Quaternion.CreateFromAxisAngle(way, swing * MathF.PI / 180));
        var side = bendsTo - way * Vector3.Dot(bendsTo, way);
        if (side.LengthSquared() < 1e-8f)
            side = Vector3.UnitZ - way * way.Z;
        side = Vector3.Normalize(side);
        var along = (upper * upper + distance * distance - lower * lower) / (2 * distance);
        var out_ = MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
        return new(from + way * along + side * out_, from + way * distance, Vector3.Normalize(Vector3.Cross(way, side)), stretch);
    }

    /// <summary>The shortest turn that makes one direction point like another.</summary>
    public static Quaternion Arc(Vector3 from, Vector3 to)
    {
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var dot = Vector3.Dot(from, to);
        return dot < -0.9995f
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI)
            : Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + dot));
    }

    /// <summary>A turn whose first axis follows a limb and whose second axis points across its bend.</summary>
    public static Quaternion Frame(Vector3 along, Vector3 across)
    {
        along = Vector3.Normalize(along);
        across = Vector3.Normalize(across - along * Vector3.Dot(across, along));
        var third = Vector3.Cross(along, across);
        return Quaternion.CreateFromRotationMatrix(
            new(along.X, along.Y, along.Z, 0, across.X, across.Y, across.Z, 0, third.X, third.Y, third.Z, 0, 0, 0, 0, 1)
        );
    }
}
