using System.Numerics;

namespace Engine;

/// <summary>Two rings of points round the legs, at the knees and at the hem, on which a skirt hangs. They lie round both legs as cloth would, so no knee comes through.</summary>
/// <param name="HipHeight">Above it the skirt belongs to the hips.</param>
/// <param name="KneeWidth">How wide the skirt falls by itself at the height of the knees, and at the hem.</param>
/// <param name="LegWidth">The room that a leg needs, from its middle to the cloth.</param>
public sealed record SkirtCage(float HipHeight, float KneeHeight, float HemHeight, float KneeWidth, float HemWidth, float LegWidth)
{
    /// <summary>In each ring, the first looks forward and the next ones follow to the right.</summary>
    public const int Points = 8;

    static readonly Vector3[] outward = Enumerable.Range(0, Points)
        .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / Points), 0, MathF.Cos(i * MathF.Tau / Points))).ToArray();

    internal void PutInto(Vector3[] rest)
    {
        for (var i = 0; i < Points; i++)
        {
            rest[(int)Bone.SkirtKnee + i] = outward[i] * KneeWidth + Vector3.UnitY * KneeHeight;
            rest[(int)Bone.SkirtHem + i] = outward[i] * HemWidth + Vector3.UnitY * HemHeight;
        }
    }

    /// <summary>What moves a point of the skirt: the points of the rings on either side of it, above and below.</summary>
    public List<(Bone, float)> BonesAt(Vector3 at)
    {
        var round = Turn.Positive(MathF.Atan2(at.X, at.Z) * 180 / MathF.PI) / 360 * Points;
        int left = (int)round % Points, right = (left + 1) % Points;
        var share = round - (int)round;
        var low = Math.Clamp((KneeHeight - at.Y) / (KneeHeight - HemHeight), 0, 1);
        var knee = Math.Clamp((HipHeight - at.Y) / (HipHeight - KneeHeight), 0, 1);
        // The hips let go softly, so that a lifted knee makes no edge.
        knee = knee * knee * (3 - 2 * knee) - low;
        return
        [
            (Bone.Hips, 1 - knee - low),
            (Bone.SkirtKnee + left, knee * (1 - share)), (Bone.SkirtKnee + right, knee * share),
            (Bone.SkirtHem + left, low * (1 - share)), (Bone.SkirtHem + right, low * share),
        ];
    }

    /// <param name="flare">Spreads the hem.</param>
    /// <param name="pitch">Swings the hem back, and to the side.</param>
    internal void Follow(Joints joints, float flare, float pitch, float roll)
    {
        Vector3 leftKnee = joints.At(Bone.LeftShin), rightKnee = joints.At(Bone.RightShin);
        Vector3 leftFoot = joints.At(Bone.LeftFoot), rightFoot = joints.At(Bone.RightFoot);
        var hips = joints.TurnOf(Bone.Hips);
        var down = Vector3.Transform(-Vector3.UnitY, hips);
        var hip = (joints.At(Bone.LeftThigh) + joints.At(Bone.RightThigh)) / 2;

        // Each ring stands across the way that the legs go on the whole.
        var toKnees = Vector3.Normalize(Vector3.Normalize((leftKnee + rightKnee) / 2 - hip) + down * 0.2f);
        var kneeTurn = Limb.Arc(down, toKnees) * hips;
        var kneeRing = hip + toKnees * (HipHeight - KneeHeight);
        Ring(joints, Bone.SkirtKnee, kneeRing, kneeTurn, KneeWidth * (1 + flare * 0.2f), leftKnee, rightKnee, leftKnee, rightKnee);

        var toFeet = (leftFoot + rightFoot - leftKnee - rightKnee) / 2;
        toFeet = Vector3.Normalize(Vector3.Normalize(toFeet) + toKnees * 0.5f);
        var hemTurn = Limb.Arc(toKnees, toFeet) * kneeTurn * Turn.Of(pitch, 0, roll);
        var hemRing = kneeRing + Vector3.Transform(-Vector3.UnitY, hemTurn) * (KneeHeight - HemHeight);
        Ring(joints, Bone.SkirtHem, hemRing, hemTurn, HemWidth * (1 + flare * 0.35f), leftKnee, rightKnee, leftFoot, rightFoot);
    }

    void Ring(Joints joints, Bone first, Vector3 middle, Quaternion turn, float width, Vector3 leftKnee, Vector3 rightKnee, Vector3 leftFoot, Vector3 rightFoot)
    {
        var axis = Vector3.Transform(Vector3.UnitY, turn);
        Vector3 left = Through(leftKnee, leftFoot), right = Through(rightKnee, rightFoot);
        for (var i = 0; i < Points; i++)
        {
            var way = Vector3.Transform(outward[i], turn);
            var legs = MathF.Max(Vector3.Dot(left, way), Vector3.Dot(right, way)) + LegWidth;
            joints.Set(first + i, middle + way * MathF.Max(width, legs), turn);
        }

        // Where a shin goes through the plane of the ring, from its middle.
        Vector3 Through(Vector3 knee, Vector3 foot)
        {
            float from = Vector3.Dot(knee - middle, axis), to = Vector3.Dot(foot - middle, axis);
            var share = MathF.Abs(to - from) < 1e-4f ? 0 : Math.Clamp(from / (from - to), 0, 1);
            return Vector3.Lerp(knee, foot, share) - middle;
        }
    }
}
