using System.Numerics;

namespace Engine;

/// <summary>Where the joints of one body are now.</summary>
sealed class Joints(Skeleton skeleton)
{
    public readonly Vector3[] Place = (Vector3[])skeleton.Rest.Clone();
    public readonly Quaternion[] Turn = Enumerable.Repeat(Quaternion.Identity, (int)Bone.Count).ToArray();

    /// Limbs that can't reach their target get longer and thinner. Each stretches in the direction in which it points at rest.
    readonly Vector3[] along = new Vector3[(int)Bone.Count];
    readonly float[] stretch = Enumerable.Repeat(1f, (int)Bone.Count).ToArray();

    /// <summary>How much taller and thinner than usual the whole body is, and the head on top of that.</summary>
    public float Squash = 1,
        HeadSquash = 1;

    public void Set(Bone bone, Vector3 place, Quaternion turn)
    {
        Place[(int)bone] = place;
        Turn[(int)bone] = turn;
    }

    public Vector3 At(Bone bone) => Place[(int)bone];

    public Quaternion TurnOf(Bone bone) => Turn[(int)bone];

    /// <summary>Returns the current position of a point that was beside a bone in the rest pose, before any stretching.</summary>
    public Vector3 Beside(Bone bone, Vector3 atRest) =>
        Place[(int)bone] + Vector3.Transform(atRest - skeleton.Rest[(int)bone], Turn[(int)bone]);

    /// <summary>Attaches a bone to its carrier, with a rotation of its own.</summary>
    public void Hang(Bone bone, Bone carrier, Quaternion turn) =>
        Set(bone, Beside(carrier, skeleton.Rest[(int)bone]), Turn[(int)carrier] * turn);

    public void HalfWay(Bone helper, Bone joint, Bone before) =>
        Set(helper, Place[(int)joint], Quaternion.Slerp(Turn[(int)before], Turn[(int)joint], 0.5f));

    void Stretch(Bone bone, Vector3 way, float by)
    {
        along[(int)bone] = way;
        stretch[(int)bone] = by;
    }

    /// <summary>Lays both parts of an arm or leg along a bent limb, and returns the rotation of the lower part.</summary>
    /// <remarks>Each part takes the shortest turn from the one above it, so that sleeves don't twist.</remarks>
    /// <param name="upperWay">The direction in which the upper part points at rest; `lowerWay` is the same for the lower part.</param>
    public Quaternion Lay(in Limb limb, Bone top, Bone middle, Vector3 from, Quaternion carrier, Vector3 upperWay, Vector3 lowerWay)
    {
        var upper = Limb.Arc(Vector3.Transform(upperWay, carrier), limb.Middle - from) * carrier;
        var lower = Limb.Arc(Vector3.Transform(lowerWay, upper), limb.End - limb.Middle) * upper;
        Set(top, from, upper);
        Set(middle, limb.Middle, lower);
        Stretch(top, upperWay, limb.Stretch);
        Stretch(middle, lowerWay, limb.Stretch);
        return lower;
    }

    /// <summary>Turns a bone about its joint, with everything that it carries.</summary>
    public void TurnWithCarried(Bone bone, Quaternion by)
    {
        var pivot = Place[(int)bone];
        for (var i = 0; i < Place.Length; i++)
        {
            if (!IsCarriedBy((Bone)i, bone))
                continue;
            Place[i] = pivot + Vector3.Transform(Place[i] - pivot, by);
            Turn[i] = by * Turn[i];
        }
    }

    /// <summary>Puts a bone somewhere else, with everything that it carries.</summary>
    public void PutWithCarried(Bone bone, Vector3 place, Quaternion turn)
    {
        TurnWithCarried(bone, turn * Quaternion.Inverse(Turn[(int)bone]));
        var way = place - Place[(int)bone];
        for (var i = 0; i < Place.Length; i++)
            if (IsCarriedBy((Bone)i, bone))
                Place[i] += way;
        stretch[(int)bone] = 1;
    }

    static bool IsCarriedBy(Bone bone, Bone carrier)
    {
        for (; bone != carrier; bone = Skeleton.Carrier(bone))
            if (bone == Bone.Hips)
                return false;
        return true;
    }

    /// <summary>Writes the matrices that move the model's vertices from the rest pose to the body's current pose.</summary>
    public void WriteSkin(Matrix4x4[] skin)
    {
        var head = HeadScaled();
        for (var i = 0; i < skin.Length; i++)
            skin[i] = SkinOf((Bone)i, head);
    }

    /// <summary>Returns the current position of a vertex that moves with this bone.</summary>
    public Vector3 OnSkin(Bone bone, Vector3 atRest) => Vector3.Transform(atRest, SkinOf(bone, HeadScaled()));

    Matrix4x4 SkinOf(Bone bone, in Matrix4x4 head)
    {
        var i = (int)bone;
        var to = Matrix4x4.CreateFromQuaternion(Turn[i]);
        if (stretch[i] != 1)
            to = Lengthened(along[i], stretch[i]) * to;
        to.Translation = Place[i] - Vector3.TransformNormal(skeleton.Rest[i], to);
        if (bone is >= Bone.Head and <= Bone.Glasses or Bone.LeftEar or Bone.RightEar)
            to *= head;
        return Squash == 1 ? to : to * Matrix4x4.CreateScale(1 / MathF.Sqrt(Squash), Squash, 1 / MathF.Sqrt(Squash));
    }

    Matrix4x4 HeadScaled()
    {
        if (skeleton.HeadScale == 1 && HeadSquash == 1)
            return Matrix4x4.Identity;
        var thin = 1 / MathF.Sqrt(HeadSquash);
        return Around(Place[(int)Bone.Head], TurnOf(Bone.Head), skeleton.HeadScale * new Vector3(thin, HeadSquash, thin));
    }

    static Matrix4x4 Around(Vector3 center, Quaternion turn, Vector3 scale)
    {
        var to = Matrix4x4.CreateFromQuaternion(turn);
        var scaled = Matrix4x4.Transpose(to) * Matrix4x4.CreateScale(scale) * to;
        scaled.Translation = center - Vector3.TransformNormal(center, scaled);
        return scaled;
    }

    /// Makes a shape longer in one direction and thinner across it.
    static Matrix4x4 Lengthened(Vector3 way, float by)
    {
        var thin = 1 / MathF.Sqrt(by);
        var more = by - thin;
        return new(
            thin + more * way.X * way.X,
            more * way.X * way.Y,
            more * way.X * way.Z,
            0,
            more * way.X * way.Y,
            thin + more * way.Y * way.Y,
            more * way.Y * way.Z,
            0,
            more * way.X * way.Z,
            more * way.Y * way.Z,
            thin + more * way.Z * way.Z,
            0,
            0,
            0,
            0,
            1
        );
    }
}
