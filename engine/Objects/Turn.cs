using System.Numerics;

namespace Engine;

/// <summary>Rotations in degrees.</summary>
public static class Turn
{
    const float ToRadians = MathF.PI / 180,
        ToDegrees = 180 / MathF.PI;

    public static Quaternion Of(Vector3 angles) => Of(angles.X, angles.Y, angles.Z);

    /// <summary>Turns by the roll first, then by the pitch, then by the yaw.</summary>
    public static Quaternion Of(float pitch, float yaw, float roll = 0) =>
        Quaternion.CreateFromYawPitchRoll(yaw * ToRadians, pitch * ToRadians, roll * ToRadians);

    public static Quaternion Yaw(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * ToRadians);

    public static Quaternion Towards(Vector3 direction)
    {
        var (pitch, yaw) = PitchYaw(direction);
        return Of(pitch, yaw);
    }

    /// <summary>The pitch and yaw in degrees that look along a direction.</summary>
    public static (float Pitch, float Yaw) PitchYaw(Vector3 direction)
    {
        var flat = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        return (-MathF.Atan2(direction.Y, flat) * ToDegrees, flat < 1e-6f ? 0 : MathF.Atan2(direction.X, direction.Z) * ToDegrees);
    }

    /// <summary>Pitch, yaw and roll, each in [0, 360).</summary>
    public static Vector3 Angles(Quaternion q)
    {
        var sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float pitch,
            yaw,
            roll;
        if (MathF.Abs(sinPitch) > 0.99999f)
        {
            pitch = MathF.CopySign(90, sinPitch);
            yaw = 2 * MathF.Atan2(q.Y, q.W) * ToDegrees;
            roll = 0;
        }
        else
        {
            pitch = MathF.Asin(sinPitch) * ToDegrees;
            yaw = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees;
            roll = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees;
        }
        return new(Positive(pitch), Positive(yaw), Positive(roll));
    }

    /// <summary>The same angle in [0, 360).</summary>
    public static float Positive(float degrees)
    {
        degrees %= 360;
        if (degrees < 0)
            degrees += 360;
        return degrees >= 360 ? 0 : degrees;
    }

    /// <summary>The same angle in [-180, 180).</summary>
    public static float Signed(float degrees) => Positive(degrees + 180) - 180;
}
