using System.Numerics;

namespace Engine;

/// <summary>Where the joints of a body are when it rests, and how a pose moves them.</summary>
/// <remarks>Everything is in the body's own space: it stands on the floor at 0, 0, 0 and looks along +z. Its left side is -x.</remarks>
public abstract class Skeleton : Asset
{
    /// <summary>The joints in the rest pose, in which the shape is modelled.</summary>
    public readonly Vector3[] Rest = new Vector3[(int)Bone.Count];

    /// <summary>How much bigger the head is drawn than modelled.</summary>
    public float HeadScale { get; init; } = 1;

    /// <summary>Puts the joints where the pose wants them.</summary>
    internal abstract void Solve(ReadOnlySpan<float> pose, Joints joints);

    /// <summary>Where the palm of a hand, the sole of a foot or the pad of a paw is now.</summary>
    internal abstract Vector3 Touch(Bone limb, Joints joints);

    /// <summary>Changes a pose so that a hand or a foot moves by this much, in the body's own space.</summary>
    internal abstract void Shift(Bone limb, Vector3 by, Span<float> pose, Joints joints);

    /// <summary>Places the joints from the hips to the head. Returns where the body stands and how the whole of it is turned.</summary>
    /// <param name="length">The unit of all lengths in a pose: how long the legs are.</param>
    private protected (Vector3 Root, Quaternion Whole) SolveTrunk(ReadOnlySpan<float> pose, Joints joints, float length)
    {
        var whole = Turn.Yaw(pose[Channels.Turn]);
        var root = Vector3.Transform(Triple(pose, Channels.Root) * length, whole);
        joints.Squash = 1 + pose[Channels.Squash];
        joints.HeadSquash = 1 + pose[Channels.HeadSquash];

        joints.Set(
            Bone.Hips,
            root + Vector3.Transform(Rest[(int)Bone.Hips] + Triple(pose, Channels.Hip) * length, whole),
            whole * Turned(pose, Channels.Pelvis)
        );
        joints.Hang(Bone.Spine, Bone.Hips, Turned(pose, Channels.Spine));
        joints.Hang(Bone.Chest, Bone.Spine, Turned(pose, Channels.Chest));
        joints.Hang(Bone.Neck, Bone.Chest, Turned(pose, Channels.Neck));
        joints.Hang(Bone.Head, Bone.Neck, Turned(pose, Channels.Head));
        joints.HalfWay(Bone.NeckBend, Bone.Neck, Bone.Chest);
        return (root, whole);
    }

    private protected static Vector3 Triple(ReadOnlySpan<float> pose, int at) => new(pose[at], pose[at + 1], pose[at + 2]);

    private protected static Quaternion Turned(ReadOnlySpan<float> pose, int at) => Turn.Of(pose[at], pose[at + 1], pose[at + 2]);

    /// <summary>Corrects the helper bones after the joints have been moved one by one.</summary>
    internal virtual void Even(Joints joints)
    {
        joints.HalfWay(Bone.NeckBend, Bone.Neck, Bone.Chest);
        for (var side = 0; side < 2; side++)
        {
            joints.HalfWay(Bone.LeftShoulderBend + side, Bone.LeftArm + side, Bone.Chest);
            joints.HalfWay(Bone.LeftElbowBend + side, Bone.LeftForearm + side, Bone.LeftArm + side);
            joints.HalfWay(Bone.LeftHipBend + side, Bone.LeftThigh + side, Bone.Hips);
            joints.HalfWay(Bone.LeftKneeBend + side, Bone.LeftShin + side, Bone.LeftThigh + side);
        }
    }

    /// <summary>Where things held by a bone are attached in the rest pose, and how they are turned.</summary>
    internal virtual (Vector3 Place, Quaternion Turn) Hold(Bone bone) => (Rest[(int)bone], Quaternion.Identity);

    /// <summary>The bone that carries this one; the hips carry themselves.</summary>
    internal static Bone Carrier(Bone bone) => carriers[(int)bone];

    static readonly Bone[] carriers = Carriers();

    static Bone[] Carriers()
    {
        var carriers = new Bone[(int)Bone.Count];
        Carry(Bone.Hips, Bone.Spine, Bone.LeftThigh, Bone.RightThigh, Bone.LeftHipBend, Bone.RightHipBend, Bone.Tail1);
        Carry(Bone.Spine, Bone.Chest);
        Carry(Bone.Chest, Bone.Neck, Bone.NeckBend, Bone.LeftShoulder, Bone.RightShoulder);
        Carry(Bone.Neck, Bone.Head);
        Carry(Bone.Head, Bone.Jaw, Bone.Hair, Bone.Hat, Bone.Glasses, Bone.LeftEar, Bone.RightEar);
        Carry(Bone.Tail1, Bone.Tail2);
        Carry(Bone.Tail2, Bone.Tail3);
        Carry(Bone.Tail3, Bone.Tail4);
        for (var side = 0; side < 2; side++)
        {
            Carry(Bone.LeftShoulder + side, Bone.LeftArm + side, Bone.LeftShoulderBend + side);
            Carry(Bone.LeftArm + side, Bone.LeftForearm + side, Bone.LeftElbowBend + side);
            Carry(Bone.LeftForearm + side, Bone.LeftHand + side);
            Carry(Bone.LeftHand + side, Bone.LeftThumb + side, Bone.LeftFinger1 + side, Bone.LeftFinger2 + side, Bone.LeftFinger3 + side);
            Carry(Bone.LeftThumb + side, Bone.LeftThumbTip + side);
            Carry(Bone.LeftFinger1 + side, Bone.LeftFinger1Tip + side);
            Carry(Bone.LeftFinger2 + side, Bone.LeftFinger2Tip + side);
            Carry(Bone.LeftFinger3 + side, Bone.LeftFinger3Tip + side);
            Carry(Bone.LeftThigh + side, Bone.LeftShin + side, Bone.LeftKneeBend + side);
            Carry(Bone.LeftShin + side, Bone.LeftFoot + side);
            Carry(Bone.LeftFoot + side, Bone.LeftToes + side);
        }
        return carriers;

        void Carry(Bone carrier, params ReadOnlySpan<Bone> carried)
        {
            foreach (var bone in carried)
                carriers[(int)bone] = carrier;
        }
    }
}
