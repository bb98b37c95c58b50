using System.Numerics;

namespace Engine;

/// <summary>Two rings of points round the legs, at the knees and at the hem, on which a skirt hangs. They lie round both legs as cloth would, so no knee comes through.</summary>
/// <param name="HipHeight">Above it the skirt belongs to the hips.</param>
/// <param name="KneeWidth">How wide the skirt falls by itself at the height of the knees, and at the hem.</param>
/// <param name="LegWidth">The room that a leg needs, from its middle to the cloth.</param>
/// <param name="Depth">How deep it is from front to back, for a width of 1.</param>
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
    /// <summary>In each ring, the first looks forward and the next ones follow to the right.</summary>
    public const int Points = 8;

    static readonly Vector3[] outward = Enumerable
        .Range(0, Points)
        .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / Points), 0, MathF.Cos(i * MathF.Tau / Points)))
        .ToArray();

    /// Cloth runs straight from one point to the next, so that a leg between them needs more room.
    const float Corner = 1.09f;

    /// The width towards one point, for a width of 1.
    float Round(int point) => (outward[point] * new Vector3(1, 0, Depth)).Length();

    internal void PutInto(Vector3[] rest)
    {
        for (var i = 0; i < Points; i++)
        {
            rest[(int)Bone.SkirtKnee + i] = outward[i] * Round(i) * KneeWidth + Vector3.UnitY * KneeHeight;
            rest[(int)Bone.SkirtHem + i] = outward[i] * Round(i) * HemWidth + Vector3.UnitY * HemHeight;
        }
    }

    /// <summary>What moves a point of the skirt: the points of the rings on either side of it, above and below.</summary>
    public List<(Bone, float)> BonesAt(Vector3 at)
    {
        var round = Turn.Positive(MathF.Atan2(at.X, at.Z) * 180 / MathF.PI) / 360 * Points;
        int left = (int)round % Points,
            right = (left + 1) % Points;
        var share = round - (int)round;
        var low = Math.Clamp((KneeHeight - at.Y) / (KneeHeight - HemHeight), 0, 1);
        var knee = Math.Clamp((HipHeight - at.Y) / (HipHeight - KneeHeight), 0, 1);
        // Below the waist the cloth first lies on the thighs, so that a lap covers them.
        var hips = 1 - Soft(knee * 4);
        knee = Soft(knee) - low;
        var lap = (1 - knee - low) * (1 - hips);
        var rightLap = Soft(at.X / 0.12f + 0.5f);
        return
        [
            (Bone.Hips, (1 - knee - low) * hips),
            (Bone.LeftHipBend, lap * (1 - rightLap)),
            (Bone.RightHipBend, lap * rightLap),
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
    /// <param name="pitch">Swings the hem back, and to the side.</param>
    internal void Follow(Joints joints, float flare, float pitch, float roll)
    {
        Vector3 leftKnee = joints.At(Bone.LeftShin),
            rightKnee = joints.At(Bone.RightShin);
        Vector3 leftFoot = joints.At(Bone.LeftFoot),
            rightFoot = joints.At(Bone.RightFoot);
        var hips = joints.TurnOf(Bone.Hips);
        var down = Vector3.Transform(-Vector3.UnitY, hips);
        var hip = (joints.At(Bone.LeftThigh) + joints.At(Bone.RightThigh)) / 2;
        Span<float> widths = stackalloc float[Points];
        widths.Fill(KneeWidth * 0.6f);

        // Each ring stands across the way that the legs go on the whole.
        var toKnees = Vector3.Normalize(Vector3.Normalize((leftKnee + rightKnee) / 2 - hip) + down * 0.2f);
        var kneeTurn = Limb.Arc(down, toKnees) * hips;
        var kneeRing = hip + toKnees * (HipHeight - KneeHeight);
        Ring(joints, Bone.SkirtKnee, hip, kneeRing, kneeTurn, KneeWidth * (1 + flare * 0.2f), widths);

        var toFeet = (leftFoot + rightFoot - leftKnee - rightKnee) / 2;
        toFeet = Vector3.Normalize(Vector3.Normalize(toFeet) + toKnees * 0.5f);
        var hemTurn = Limb.Arc(toKnees, toFeet) * kneeTurn * Turn.Of(pitch, 0, roll);
        var hemRing = kneeRing + Vector3.Transform(-Vector3.UnitY, hemTurn) * (KneeHeight - HemHeight);
        Ring(joints, Bone.SkirtHem, kneeRing, hemRing, hemTurn, HemWidth * (1 + flare * 0.35f), widths);
    }

    /// <param name="above">The middle of the ring above, or of the hips.</param>
    /// <param name="widths">How wide the ring above is at each point; gives back the same of this one.</param>
    void Ring(Joints joints, Bone first, Vector3 above, Vector3 middle, Quaternion turn, float width, Span<float> widths)
    {
        var axis = Vector3.Transform(Vector3.UnitY, turn);
        for (var i = 0; i < Points; i++)
        {
            var way = Vector3.Transform(outward[i], turn);
            // Where the skirt lies, cloth sinks down on the legs.
            var falls = 1 - 0.85f * MathF.Abs(way.Y);
            widths[i] = MathF.Max(width * Round(i) * falls, MathF.Max(Leg(0, way, widths[i]), Leg(1, way, widths[i])));
            joints.Set(first + i, middle + way * widths[i], turn);
        }

        // How wide the ring must be so that the cloth from the one above clears this leg.
        float Leg(int side, Vector3 way, float widthAbove)
        {
            Vector3 knee = joints.At(Bone.LeftShin + side),
                foot = joints.At(Bone.LeftFoot + side);
            float from = Vector3.Dot(knee - middle, axis),
                to = Vector3.Dot(foot - middle, axis);
            var share = MathF.Abs(to - from) < 1e-4f ? 0 : Math.Clamp(from / (from - to), 0, 1);
            var needed = Vector3.Dot(Vector3.Lerp(knee, foot, share) - middle, way) * Corner + LegWidth;

            var height = Vector3.Dot(above - middle, axis);
            var down = 1 - from / height;
            if (down is <= 0.2f or >= 1)
                return needed;
            var atKnee = Vector3.Dot(knee - Vector3.Lerp(above, middle, down), way) * Corner + LegWidth;
            return MathF.Max(needed, MathF.Min((atKnee - (1 - down) * widthAbove) / down, width * 2.2f));
        }
    }
}
