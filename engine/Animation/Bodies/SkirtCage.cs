using System.Numerics;

namespace Engine;

/// <summary>
/// The bones that shape a skirt: a lap on the thighs, and two rings of points, at the knees
/// and at the hem. The rings go round both legs as cloth would, so no knee pokes through.
/// </summary>
/// <param name="HipHeight">Above this height, the skirt moves with the hips.</param>
/// <param name="KneeWidth">How wide the skirt is when it hangs freely, at the height of the knees and at the hem.</param>
/// <param name="LegWidth">The room that a leg needs, from its centre to the cloth.</param>
/// <param name="Depth">How deep the skirt is from front to back, for a width of 1.</param>
public sealed record SkirtCage(
    float HipHeight,
    float KneeHeight,
    float HemHeight,
    float KneeWidth,
    float HemWidth,
    float LegWidth,
    float Depth = 1
)
{
    /// <summary>How many points a ring has. The first one is in front, and the next ones follow to the right.</summary>
    public const int Points = 8;

    /// The distance from a leg to cloth that lies on it, as a fraction of the distance to cloth that hangs beside it.
    const float Lying = 0.68f;

    /// How far a lap turns with its thigh. If it turned less, the thigh would poke
    /// through; if it turned more, the lap would stand up in front of her belly.
    const float LapTurns = 0.66f;

    /// How much the hem narrows when it falls from bent knees.
    const float FromKnees = 0.3f;

    static readonly Vector3[] outward = Enumerable
        .Range(0, Points)
        .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / Points), 0, MathF.Cos(i * MathF.Tau / Points)))
        .ToArray();

    /// The distance of one point of a ring from the ring's centre, for a width of 1.
    float Round(int point) => (outward[point] * new Vector3(1, 0, Depth)).Length();

    internal void PutInto(Vector3[] rest)
    {
        for (var i = 0; i < Points; i++)
        {
            rest[(int)Bone.SkirtKnee + i] = outward[i] * Round(i) * KneeWidth + Vector3.UnitY * KneeHeight;
            rest[(int)Bone.SkirtHem + i] = outward[i] * Round(i) * HemWidth + Vector3.UnitY * HemHeight;
        }
        for (var side = 0; side < 2; side++)
            rest[(int)Bone.LeftLap + side] = rest[(int)Bone.LeftThigh + side];
    }

    /// <summary>
    /// Returns the bones that move a vertex of the skirt, with their weights: the hips, the laps, and the nearest points of the rings.
    /// </summary>
    public List<(Bone, float)> BonesAt(Vector3 at)
    {
        var round = Turn.Positive(MathF.Atan2(at.X, at.Z) * 180 / MathF.PI) / 360 * Points;
        int left = (int)round % Points,
            right = (left + 1) % Points;
        var share = round - (int)round;
        var low = Math.Clamp((KneeHeight - at.Y) / (KneeHeight - HemHeight), 0, 1);
        var knee = Math.Clamp((HipHeight - at.Y) / (HipHeight - KneeHeight), 0, 1);
        // From just below the waist, the cloth follows the lap bones instead of the hips, so that it stays on top of raised thighs.
        var hips = 1 - Soft(knee * 4);
        knee = Soft(knee) - low;
        var lap = (1 - knee - low) * (1 - hips);
        var rightLap = Soft(at.X / 0.12f + 0.5f);
        return
        [
            (Bone.Hips, (1 - knee - low) * hips),
            (Bone.LeftLap, lap * (1 - rightLap)),
            (Bone.RightLap, lap * rightLap),
            (Bone.SkirtKnee + left, knee * (1 - share)),
            (Bone.SkirtKnee + right, knee * share),
            (Bone.SkirtHem + left, low * (1 - share)),
            (Bone.SkirtHem + right, low * share),
        ];

        static float Soft(float x)
        {
            x = Math.Clamp(x, 0, 1);
            return x * x * (3 - 2 * x);
        }
    }

    /// <param name="flare">Spreads the hem.</param>
    /// <param name="pitch">Swings the hem back.</param>
    /// <param name="roll">Swings the hem to the side.</param>
    internal void Follow(Joints joints, float flare, float pitch, float roll)
    {
        Vector3 leftKnee = joints.At(Bone.LeftShin),
            rightKnee = joints.At(Bone.RightShin);
        Vector3 leftShin = Vector3.Normalize(joints.At(Bone.LeftFoot) - leftKnee),
            rightShin = Vector3.Normalize(joints.At(Bone.RightFoot) - rightKnee);
        var hips = joints.TurnOf(Bone.Hips);
        var down = Vector3.Transform(-Vector3.UnitY, hips);
        var hip = (joints.At(Bone.LeftThigh) + joints.At(Bone.RightThigh)) / 2;

        for (var side = 0; side < 2; side++)
            joints.Set(
                Bone.LeftLap + side,
                joints.At(Bone.LeftThigh + side),
                Quaternion.Slerp(hips, joints.TurnOf(Bone.LeftThigh + side), LapTurns)
            );

        // Each ring is at right angles to the average direction of both legs. The ring at the knees turns halfway round their bend.
        var toKnees = Vector3.Normalize(Vector3.Normalize((leftKnee + rightKnee) / 2 - hip) + down * 0.1f);
        var toFeet = Vector3.Normalize(leftShin + rightShin + toKnees * 0.6f);
        var thighs = Limb.Arc(down, toKnees) * hips;
        var shins = Limb.Arc(toKnees, toFeet) * thighs;
        Ring(joints, Bone.SkirtKnee, leftKnee, rightKnee, Quaternion.Slerp(thighs, shins, 0.4f), KneeWidth * (1 + flare * 0.2f));

        var below = KneeHeight - HemHeight;
        var bend = Math.Clamp(1 - Vector3.Dot(toKnees, toFeet), 0, 1);
        Ring(
            joints,
            Bone.SkirtHem,
            leftKnee + leftShin * below,
            rightKnee + rightShin * below,
            shins * Turn.Of(pitch, 0, roll),
            HemWidth * (1 + flare * 0.35f) * (1 - FromKnees * bend)
        );
    }

    /// <summary>Puts a ring round a point on each leg. Each side follows its leg, so that a lifted shin and foot stay in sight.</summary>
    void Ring(Joints joints, Bone first, Vector3 left, Vector3 right, Quaternion turn, float width)
    {
        var middle = (left + right) / 2;
        for (var i = 0; i < Points; i++)
        {
            var way = Vector3.Transform(outward[i], turn);
            var toLeg = (right - middle) * Math.Clamp(Vector3.Dot(right - middle, way) / LegWidth, -1, 1);
            // On top of legs that lie flat, the cloth sinks down onto them. At their sides it stays round.
            var falls = way * width * Round(i);
            falls.Y = Math.Clamp(falls.Y / 2, -LegWidth * Lying, LegWidth * Lying);
            var cloth = Vector3.Normalize(falls);
            var reach = MathF.Max(LegWidth, falls.Length() - Vector3.Dot(toLeg, cloth));
            joints.Set(first + i, middle + toLeg + (cloth * reach) with { Y = falls.Y }, turn);
        }
    }
}
