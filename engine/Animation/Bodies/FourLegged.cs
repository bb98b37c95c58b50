/*
 * Places the bones of a four-legged body at rest, then turns the numbers of a pose into joint
 * positions and rotations. The constructor fills Rest, and everything else measures from it, so it
 * has to be complete before a pose is solved. Solve places the trunk first, hangs head parts, ears
 * and tail on it, and lets SolveLeg bend each leg towards its paw's target. Shift works the other
 * way: it turns a wanted movement of a paw into pose values, which take effect when the pose is
 * solved again.
 */
using System.Numerics;

namespace Engine;

/// <summary>The skeleton of cats and dogs. In a pose the arms are the forelegs. A pose
/// says how far each paw is from where it stands at rest.</summary>
public sealed class FourLegged : Skeleton
{
    /// How far a paw can turn relative to its leg, in radians.
    const float MostBent = 1.5f;

    /// <summary>The unit of all lengths in a pose: the height of the shoulders.</summary>
    public float LegLength { get; }

    /// <param name="length">From shoulders to hips.</param>
    /// <param name="frontWidth">From the body's centre line to a foreleg; `hindWidth` is the same for a hind leg.</param>
    /// <param name="ear">The joint of the right ear.</param>
    /// <param name="tail">From the root to the tip: four joints.</param>
    public FourLegged(
        float legLength,
        float length,
        float frontWidth,
        float hindWidth,
        Vector3 head,
        Vector3 ear,
        ReadOnlySpan<Vector3> tail
    )
    {
        LegLength = legLength;
        // Heights are given in leg lengths and scaled by Put, but x and z are used as they are.
        Put(Bone.Hips, 0, 1.12f, -length / 2);
        Put(Bone.Spine, 0, 1.15f, -length * 0.075f);
        Put(Bone.Chest, 0, 1.12f, length * 0.375f);
        // This reads the chest's place, so the chest has to be put first.
        Rest[(int)Bone.Neck] = Rest[(int)Bone.NeckBend] = Vector3.Lerp(Rest[(int)Bone.Chest], head, 0.45f);
        Rest[(int)Bone.Head] = head + new Vector3(0, -0.03f, -0.03f);
        foreach (var bone in (ReadOnlySpan<Bone>)[Bone.Jaw, Bone.Hair, Bone.Hat, Bone.Glasses])
            Rest[(int)bone] = head;
        for (var i = 0; i < 4; i++)
            Rest[(int)Bone.Tail1 + i] = tail[i];
        // Side 0 is the left, with negative x. Adding side to a left bone gives the right one, so
        // the two must stay neighbours in Bone.
        for (var side = 0; side < 2; side++)
        {
            var sign = side == 0 ? -1 : 1;
            Put(Bone.LeftShoulder + side, sign * frontWidth, 0.95f, length / 2);
            Put(Bone.LeftArm + side, sign * frontWidth, 0.95f, length / 2);
            Put(Bone.LeftShoulderBend + side, sign * frontWidth, 0.95f, length / 2);
            // The middle joints rest slightly off the straight leg, backwards in front and
            // forwards behind, the same ways in which SolveLeg bends them.
            Put(Bone.LeftForearm + side, sign * frontWidth, 0.52f, length / 2 - 0.012f);
            Put(Bone.LeftElbowBend + side, sign * frontWidth, 0.52f, length / 2 - 0.012f);
            Put(Bone.LeftHand + side, sign * frontWidth, 0.1f, length / 2);
            Put(Bone.LeftThigh + side, sign * hindWidth, 0.95f, -length / 2);
            Put(Bone.LeftHipBend + side, sign * hindWidth, 0.95f, -length / 2);
            Put(Bone.LeftShin + side, sign * hindWidth, 0.5f, -length / 2 + 0.02f);
            Put(Bone.LeftKneeBend + side, sign * hindWidth, 0.5f, -length / 2 + 0.02f);
            Put(Bone.LeftFoot + side, sign * hindWidth, 0.1f, -length / 2);
            Rest[(int)Bone.LeftEar + side] = ear * new Vector3(sign, 1, 1);
        }

        void Put(Bone bone, float x, float legs, float z) => Rest[(int)bone] = new(x, legs * legLength, z);
    }

    internal override Vector3 Touch(Bone limb, Joints joints) =>
        joints.OnSkin(limb, Rest[(int)limb] + new Vector3(0, -0.04f, 0.1f) * LegLength);

    internal override void Shift(Bone limb, Vector3 by, Span<float> pose, Joints joints)
    {
        var isFore = limb is Bone.LeftHand or Bone.RightHand;
        var side = limb - (isFore ? Bone.LeftHand : Bone.LeftFoot);
        // These axes follow SolveLeg's blend: on the ground only the body's heading counts, in the
        // air the chest or hips carry the paw.
        var axes = Quaternion.Slerp(Turn.Yaw(pose[Channels.Turn]), joints.TurnOf(isFore ? Bone.Chest : Bone.Hips), pose[Channels.Air]);
        // Sideways values in a pose point outwards on both sides. With legs of 0.5, moving the
        // left paw by x = -0.1 adds 0.2.
        var own = Vector3.Transform(by, Quaternion.Inverse(axes)) * new Vector3(side == 0 ? -1 : 1, 1, 1) / LegLength;
        var channel = (isFore ? Channels.Arm : Channels.Leg) + 3 * side;
        (Triple(pose, channel) + own).CopyTo(pose[channel..]);
    }

    internal override void Solve(ReadOnlySpan<float> pose, Joints joints)
    {
        // Hang reads the carrier's current place and rotation, so the trunk comes before all that
        // hangs on it.
        var (root, whole) = SolveTrunk(pose, joints, LegLength);
        joints.Hang(Bone.Jaw, Bone.Head, Turn.Of(pose[Channels.Jaw] * 14, 0));
        joints.Hang(Bone.Hair, Bone.Head, Quaternion.Identity);
        joints.Hang(Bone.Hat, Bone.Head, Quaternion.Identity);
        joints.Hang(Bone.Glasses, Bone.Head, Quaternion.Identity);

        var ears = pose[Channels.Ears];
        for (var side = 0; side < 2; side++)
        {
            var sign = side == 0 ? -1 : 1;
            joints.Hang(Bone.LeftEar + side, Bone.Head, Turn.Of(-ears * 20, sign * ears * 30, -sign * ears * 35));
            joints.Hang(Bone.LeftShoulder + side, Bone.Chest, Quaternion.Identity);
            SolveLeg(side, false, pose, joints, root, whole);
            SolveLeg(side, true, pose, joints, root, whole);
        }

        var wag = pose[Channels.Tail + 2];
        // The wag is applied at all four joints, each on top of the one before: a wag of 10 alone
        // turns the last joint by 40.
        joints.Hang(Bone.Tail1, Bone.Hips, Turn.Of(pose[Channels.Tail], wag));
        for (var i = 0; i < 3; i++)
            joints.Hang(Bone.Tail2 + i, Bone.Tail1 + i, Turn.Of(pose[Channels.Tail + 1], wag));
    }

    void SolveLeg(int side, bool hind, ReadOnlySpan<float> pose, Joints joints, Vector3 root, Quaternion whole)
    {
        var sign = side == 0 ? -1 : 1;
        var air = pose[Channels.Air];
        var (carrier, top, middle, paw) = hind
            ? (Bone.Hips, Bone.LeftThigh + side, Bone.LeftShin + side, Bone.LeftFoot + side)
            : (Bone.Chest, Bone.LeftArm + side, Bone.LeftForearm + side, Bone.LeftHand + side);
        var carried = joints.TurnOf(carrier);
        Vector3 hip = Rest[(int)top],
            knee = Rest[(int)middle],
            foot = Rest[(int)paw];

        var stands = foot + Triple(pose, (hind ? Channels.Leg : Channels.Arm) + 3 * side) * new Vector3(sign, 1, 1) * LegLength;
        // With air at 0 the target ignores how chest and hips bend, so the paws stay put while the
        // trunk moves; at 1 they carry it along.
        var target = Vector3.Lerp(root + Vector3.Transform(stands, whole), joints.Beside(carrier, stands), air);
        var bendsTo = Vector3.Transform(new(sign * 0.1f, 0, hind ? 1 : -1), Quaternion.Slerp(whole, carried, 0.6f));
        var leg = Limb.Reach(joints.Beside(carrier, hip), target, (knee - hip).Length(), (foot - knee).Length(), bendsTo);

        var lower = joints.Lay(
            leg,
            top,
            middle,
            joints.Beside(carrier, hip),
            carried,
            Vector3.Normalize(knee - hip),
            Vector3.Normalize(foot - knee)
        );
        // The helper bones copy joints that Lay has just set, so they come after it.
        joints.HalfWay(hind ? Bone.LeftHipBend + side : Bone.LeftShoulderBend + side, top, carrier);
        joints.HalfWay(hind ? Bone.LeftKneeBend + side : Bone.LeftElbowBend + side, middle, top);

        var turn = (hind ? Channels.Foot : Channels.Hand) + 3 * side;
        var turned = Quaternion.Slerp(whole, lower, air) * Turn.Of(pose[turn], pose[turn + 1] * sign, pose[turn + 2]);
        // A paw on the ground is flat, but a raised paw turns with its leg; otherwise the skin between them would fold up.
        var bent = 2 * MathF.Acos(MathF.Min(MathF.Abs(Quaternion.Dot(lower, turned)), 1));
        // The paw sits at the leg's real end, which may differ from the target. A bend of 3
        // radians gives a share of 0.5, hence 1.5; a bend of 0 divides to infinity, which Min
        // turns into 1.
        joints.Set(paw, leg.End, Quaternion.Slerp(lower, turned, MathF.Min(1, MostBent / bent)));
    }
}
