using System.Numerics;

namespace Engine;

/// <summary>Waves that run down a sheet.</summary>
/// <param name="Height">In metres.</param>
/// <param name="Past">How many have run through.</param>
readonly record struct Waves(float Height, float Past)
{
    /// In radians a metre: down the sheet, and aslant, as cloth falls.
    const float Down = 8,
        Across = 10;

    /// <summary>Moves a point of the sheet and turns its normal.</summary>
    public void Bend(ref Vector3 place, ref Vector3 normal)
    {
        var (sin, cos) = MathF.SinCos(place.Y * Down + place.X * Across + Past * MathF.Tau);
        // Seen from the front they show in the outline and in the light. Higher ones would let the lining through.
        place += new Vector3(0.6f * cos, 0.6f * cos, 0.25f * sin) * Height;
        normal = Vector3.Normalize(normal - new Vector3(Across, Down, 0) * (2 * Height * cos * normal.Z));
    }
}
