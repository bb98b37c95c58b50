/*
 * Turns a pose, a flat list of numbers, into places and turns for the bones of a two-legged body.
 * The constructor lays out the rest position from the measures, and Solve then works from the
 * trunk outwards: arms need the chest, hands need the arms, and legs need the hips. Hands and feet
 * are given as fractions of the limb's length, so one pose suits bodies of different sizes. X
 * points sideways, Y up and Z forward; side 0 is the left one, at negative X, and mirrored
 * channels count outwards as positive.
 */
using System.Numerics;

namespace Engine;

/// <summary>The measurements of somebody who walks on two legs, in metres. Heights are from the floor.</summary>
public sealed record BipedMeasures
{
    /// <summary>
    /// The heights must rise from ankle to knee to hip, because the lengths of thigh and shin are
    /// taken from their differences.
    /// </summary>
    public required float Ankle { get; init; }
    public required float Knee { get; init; }
    public required float Hip { get; init; }
    public required float Waist { get; init; }
    public required float Chest { get; init; }
    public required float Shoulder { get; init; }
    public required float Neck { get; init; }

    /// <summary>The heights of the joint between neck and head, and of the centre of the face.</summary>
    public required float Head { get; init; }
    public required float Face { get; init; }

    /// <summary>Distances from the body's centre line to the hip joints and the shoulder joints.</summary>
    public required float HipWidth { get; init; }
    public required float ShoulderWidth { get; init; }

    // Lengths of the limbs.
    public required float UpperArm { get; init; }
    public required float Forearm { get; init; }
    public required float Hand { get; init; }
    public required float Foot { get; init; }

    /// <summary>How far the arms hang below the horizontal in the rest pose, in degrees.</summary>
    public float ArmsDown { get; init; } = 42;

    /// <summary>
    /// ArmsDown is left out because it is an angle. A new length must be added here, or it would
    /// keep its size when the body is scaled.
    /// </summary>
    public BipedMeasures Scaled(float by) =>
        this with
        {
            Ankle = Ankle * by,
            Knee = Knee * by,
            Hip = Hip * by,
            Waist = Waist * by,
            Chest = Chest * by,
            Shoulder = Shoulder * by,
            Neck = Neck * by,
            Head = Head * by,
            Face = Face * by,
            HipWidth = HipWidth * by,
            ShoulderWidth = ShoulderWidth * by,
            UpperArm = UpperArm * by,
            Forearm = Forearm * by,
            Hand = Hand * by,
            Foot = Foot * by,
        };
}

/// <summary>The skeleton of people. Hands and feet go where the pose puts them, and the limbs follow.</summary>
public sealed class Biped : Skeleton
{
    static readonly Vector3 down = -Vector3.UnitY;

    readonly SkirtCage? skirt;

    public BipedMeasures Measures { get; }

    /// <param name="skirt">Only for somebody who wears a skirt.</param>
    /// <param name="eye">The position of the eyes, for a body seen in first
    /// person. It becomes the body's origin, and the torso turns about it.</param>
    public Biped(BipedMeasures measures, SkirtCage? skirt = null, Vector3? eye = null)
    {
        Measures = measures;
        this.skirt = skirt;
        var m = measures;
        Put(Bone.Hips, 0, m.Hip);
        Put(Bone.Spine, 0, m.Waist);
        Put(Bone.Chest, 0, m.Chest);
        Put(Bone.Neck, 0, m.Neck, -0.01f);
        Put(Bone.Head, 0, m.Head);
        Put(Bone.Jaw, 0, m.Face);
        Put(Bone.Hair, 0, m.Face + 0.12f, -0.03f);
        Put(Bone.Hat, 0, m.Face + 0.12f, -0.03f);
        Put(Bone.Glasses, 0, m.Face, 0.1f);
        Put(Bone.NeckBend, 0, m.Neck, -0.01f);
        for (var side = 0; side < 2; side++)
        {
            var sign = Sign(side);
            // Three directions at right angles span the resting hand: along the fingers, out of
            // its back, and forward to the thumb.
            Vector3 along = ArmWay(side),
                back = HandBack(side),
                thumb = Vector3.UnitZ;
            var shoulder = new Vector3(sign * m.ShoulderWidth, m.Shoulder, 0);
            var wrist = shoulder + along * (m.UpperArm + m.Forearm);
            Rest[(int)Bone.LeftShoulder + side] = new(sign * m.ShoulderWidth * 0.35f, m.Shoulder, 0);
            // The bend bones share the place of their joint; SolveArm later gives them a turn
            // between the two bones that meet there.
            Rest[(int)Bone.LeftArm + side] = Rest[(int)Bone.LeftShoulderBend + side] = shoulder;
            Rest[(int)Bone.LeftForearm + side] = Rest[(int)Bone.LeftElbowBend + side] = shoulder + along * m.UpperArm;
            Rest[(int)Bone.LeftHand + side] = wrist;
            Rest[(int)Bone.LeftThumb + side] = wrist + (along * 0.18f + thumb * 0.17f - back * 0.02f) * m.Hand;
            Rest[(int)Bone.LeftThumbTip + side] = wrist + (along * 0.38f + thumb * 0.40f - back * 0.05f) * m.Hand;
            // Each finger takes four bones in a row: left and right root, then left and right tip.
            // The order of the Bone enum must keep to this, here and in SolveHand.
            for (var finger = 0; finger < 3; finger++)
            {
                // Gives 0.185, 0 and -0.185 of the hand's length, so finger 0 lies next to the
                // thumb.
                var across = (1 - finger) * 0.185f;
                Rest[(int)Bone.LeftFinger1 + finger * 4 + side] = wrist + (along * 0.5f + thumb * across) * m.Hand;
                Rest[(int)Bone.LeftFinger1Tip + finger * 4 + side] =
                    wrist + (along * (finger == 1 ? 0.76f : 0.72f) + thumb * across * 1.12f) * m.Hand;
            }
            Put(Bone.LeftThigh + side, sign * m.HipWidth, m.Hip);
            Put(Bone.LeftHipBend + side, sign * m.HipWidth, m.Hip);
            Put(Bone.LeftShin + side, sign * m.HipWidth, m.Knee);
            Put(Bone.LeftKneeBend + side, sign * m.HipWidth, m.Knee);
            Put(Bone.LeftFoot + side, sign * m.HipWidth, m.Ankle);
            Put(Bone.LeftToes + side, sign * m.HipWidth, m.Ankle * 0.4f, m.Foot * 0.5f);
        }
        // The skirt's bones must be in place before the origin moves below, so that they move
        // along.
        skirt?.PutInto(Rest);
        if (eye is { } zero)
        {
            for (var i = 0; i < Rest.Length; i++)
                Rest[i] -= zero;
            // Comes after the loop, which would otherwise shift the spine away from the eyes
            // again.
            Rest[(int)Bone.Spine] = default;
        }

        void Put(Bone bone, float x, float y, float z = 0) => Rest[(int)bone] = new(x, y, z);
    }

    static float Sign(int side) => side == 0 ? -1 : 1;

    /// <summary>The direction in which an arm points at rest. <see cref="HandBack"/>
    /// is the direction out of the back of its hand.</summary>
    public Vector3 ArmWay(int side)
    {
        // At 42 degrees the left arm points to about (-0.74, -0.67, 0), and the back of its hand
        // to (-0.67, 0.74, 0), at a right angle to it.
        var (sin, cos) = MathF.SinCos(Measures.ArmsDown * MathF.PI / 180);
        return new(Sign(side) * cos, -sin, 0);
    }

    public Vector3 HandBack(int side)
    {
        var (sin, cos) = MathF.SinCos(Measures.ArmsDown * MathF.PI / 180);
        return new(Sign(side) * sin, cos, 0);
    }

    internal override (Vector3 Place, Quaternion Turn) Hold(Bone bone)
    {
        if (bone is not (Bone.LeftHand or Bone.RightHand))
            return base.Hold(bone);
        var side = bone - Bone.LeftHand;
        // The sign makes the three axes a true rotation on both sides. Without it the left hand's
        // matrix would be a mirror image, which no quaternion can express.
        Vector3 fingers = ArmWay(side),
            back = HandBack(side),
            right = back * Sign(side);
        // Things are held in the palm. Their forward axis points along the fingers, and their up axis along the thumb.
        return (
            Rest[(int)bone] + (fingers * 0.36f - back * 0.16f) * Measures.Hand,
            Quaternion.CreateFromRotationMatrix(
                new(right.X, right.Y, right.Z, 0, 0, 0, 1, 0, fingers.X, fingers.Y, fingers.Z, 0, 0, 0, 0, 1)
            )
        );
    }

    /// <summary>
    /// The touching point is the palm for a hand. For a foot it is on the sole, an ankle's height
    /// below the joint and a little in front of it.
    /// </summary>
    internal override Vector3 Touch(Bone limb, Joints joints) =>
        joints.OnSkin(
            limb,
            limb is Bone.LeftHand or Bone.RightHand
                ? Hold(limb).Place
                : Rest[(int)limb] + new Vector3(0, -Measures.Ankle, Measures.Foot * 0.3f)
        );

    /// <summary>
    /// Moves a hand or foot by changing its pose channels, as the reverse of what SolveArm and
    /// SolveLeg do with them. The limb must be a hand or a foot, and the joints must already be
    /// solved, because their turns are read here.
    /// </summary>
    internal override void Shift(Bone limb, Vector3 by, Span<float> pose, Joints joints)
    {
        var isHand = limb is Bone.LeftHand or Bone.RightHand;
        var side = limb - (isHand ? Bone.LeftHand : Bone.LeftFoot);
        var axes = isHand
            ? joints.TurnOf(Bone.Chest)
            : Quaternion.Slerp(Turn.Yaw(pose[Channels.Turn]), joints.TurnOf(Bone.Hips), pose[Channels.Air]);
        var length = isHand ? Measures.UpperArm + Measures.Forearm : Measures.Hip - Measures.Ankle;
        // With an arm of 0.5 metres and an unturned chest, moving the left hand by 0.1 along X
        // adds -0.2 to its channel. SolveArm turns that back into 0.1.
        var own = Vector3.Transform(by, Quaternion.Inverse(axes)) * new Vector3(Sign(side), 1, 1) / length;
        var channel = (isHand ? Channels.Arm : Channels.Leg) + 3 * side;
        (Triple(pose, channel) + own).CopyTo(pose[channel..]);
    }

    internal override void Solve(ReadOnlySpan<float> pose, Joints joints)
    {
        var legLength = Measures.Hip - Measures.Ankle;
        // The trunk goes first: everything below hangs on its chest, head and hips, and the legs
        // also need the root and the turn of the whole body.
        var (root, whole) = SolveTrunk(pose, joints, legLength);
        LooseOnHead(pose, joints);
        for (var side = 0; side < 2; side++)
        {
            SolveArm(side, pose, joints);
            SolveHand(side, pose, joints);
            SolveLeg(side, pose, joints, root, whole, legLength);
        }
        skirt?.Follow(joints, pose[Channels.Skirt], pose[Channels.Skirt + 1], pose[Channels.Skirt + 2]);
    }

    internal override void Even(Joints joints)
    {
        base.Even(joints);
        skirt?.Follow(joints, 0, 0, 0);
    }

    /// Jaw, bun, hat and glasses slide a little on the head.
    static void LooseOnHead(ReadOnlySpan<float> pose, Joints joints)
    {
        joints.Hang(Bone.Jaw, Bone.Head, Turn.Of(pose[Channels.Jaw] * 6, 0));
        joints.Hang(Bone.Hair, Bone.Head, Turned(pose, Channels.Hair));

        float forward = pose[Channels.Hat],
            up = pose[Channels.Hat + 1];
        // A full forward channel tips the hat by 10 degrees and moves it 5 centimetres. Hang sets
        // the place and Shift adds to it, so their order matters.
        joints.Hang(Bone.Hat, Bone.Head, Turn.Of(forward * 10, 0, pose[Channels.Hat + 2]));
        Shift(Bone.Hat, new(0, up * 0.1f, forward * 0.05f));

        var down = pose[Channels.Glasses + 1];
        joints.Hang(Bone.Glasses, Bone.Head, Turn.Of(0, 0, pose[Channels.Glasses + 2]));
        // Sliding up or down also brings the glasses forward by a quarter of the way: -0.02 gives
        // 0.005.
        Shift(Bone.Glasses, new(pose[Channels.Glasses], down, MathF.Abs(down) * 0.25f));

        void Shift(Bone bone, Vector3 by) => joints.Place[(int)bone] += Vector3.Transform(by, joints.TurnOf(Bone.Head));
    }

    /// How far a shrug lifts the shoulder, as a fraction of the upper arm's length.
    const float Shrug = 0.32f;

    void SolveArm(int side, ReadOnlySpan<float> pose, Joints joints)
    {
        var sign = Sign(side);
        var chest = joints.TurnOf(Bone.Chest);
        // The shrug is scaled by the size of the body; otherwise a child's arms would grow out of its neck.
        var shrug =
            new Vector3(0, pose[Channels.Shoulder + 2 * side], pose[Channels.Shoulder + 2 * side + 1]) * (Measures.UpperArm * Shrug);
        // Must be set before the next step, which finds the arm's joint beside the shrugged
        // shoulder.
        joints.Set(Bone.LeftShoulder + side, joints.Beside(Bone.Chest, Rest[(int)Bone.LeftShoulder + side] + shrug), chest);

        var shoulder = joints.Beside(Bone.LeftShoulder + side, Rest[(int)Bone.LeftArm + side]);
        // The channels count from the shoulder in arm lengths: (0, -1, 0) lets the arm hang
        // straight down at full length, and a positive X leads outwards on both sides.
        var reach = Triple(pose, Channels.Arm + 3 * side) * new Vector3(sign, 1, 1) * (Measures.UpperArm + Measures.Forearm);
        var target = shoulder + Vector3.Transform(reach, chest);
        // Elbows tend outwards, down and back, as seen from the chest. The reach alone would leave
        // open where they point.
        var elbow = Vector3.Transform(new(sign * 0.5f, -0.75f, -0.55f), chest);
        var arm = Limb.Reach(shoulder, target, Measures.UpperArm, Measures.Forearm, elbow, -sign * pose[Channels.Elbow + side]);

        var rest = ArmWay(side);
        joints.Lay(arm, Bone.LeftArm + side, Bone.LeftForearm + side, shoulder, chest, rest, rest);
        joints.HalfWay(Bone.LeftShoulderBend + side, Bone.LeftArm + side, Bone.Chest);
        joints.HalfWay(Bone.LeftElbowBend + side, Bone.LeftForearm + side, Bone.LeftArm + side);

        // Only the hand rolls, not the forearm. The cuff hides the twist.
        var straight =
            Limb.Frame(arm.End - arm.Middle, arm.Across) * Quaternion.Inverse(Limb.Frame(rest, Vector3.Cross(rest, -Vector3.UnitZ)));
        // Three channels in degrees bend the hand, tilt it sideways and roll it. The rightmost
        // turn applies first, so the bend happens in the resting hand, and the forearm's direction
        // comes last.
        var bend = Channels.Hand + 3 * side;
        joints.Set(
            Bone.LeftHand + side,
            arm.End,
            straight
                * About(rest, sign * pose[bend + 2])
                * About(HandBack(side), -sign * pose[bend + 1])
                * About(Vector3.UnitZ, -sign * pose[bend])
        );
    }

    /// <summary>
    /// Fingers hang on the hand, so SolveArm must have placed it first.
    /// </summary>
    void SolveHand(int side, ReadOnlySpan<float> pose, Joints joints)
    {
        var sign = Sign(side);
        var back = HandBack(side);
        var hand = Bone.LeftHand + side;
        var grip = pose.Slice(Channels.Grip + 5 * side, 5);
        float curl = grip[0],
            spread = grip[1],
            thumb = grip[2],
            pointing = grip[3],
            away = grip[4];
        for (var finger = 0; finger < 3; finger++)
        {
            // Pointing takes the curl away from finger 0 only. With curl and pointing both 1 it
            // becomes -0.05, which stretches the finger about 4 degrees beyond straight, while
            // finger 2 curls 6% more than the middle one.
            var bent = finger == 0 ? curl * (1 - pointing) - pointing * 0.05f : curl * (finger == 2 ? 1.06f : 1);
            var root = Bone.LeftFinger1 + finger * 4 + side;
            // A full spread turns the outer fingers 24 degrees to either side and leaves the
            // middle one. A full curl bends the root by 83 degrees and the tip by another 100,
            // which closes the fist.
            joints.Hang(root, hand, About(back, sign * (finger - 1) * spread * 24) * About(Vector3.UnitZ, -sign * bent * 83));
            joints.Hang(root + 2, root, About(Vector3.UnitZ, -sign * bent * 100));
        }
        joints.Hang(Bone.LeftThumb + side, hand, About(ArmWay(side), sign * thumb * 57) * About(back, -sign * (spread * 17 + away * 45)));
        joints.Hang(Bone.LeftThumbTip + side, Bone.LeftThumb + side, About(back, sign * thumb * 52));
    }

    /// <summary>
    /// Air blends between two ways to place a foot: at 0 it stands relative to the whole body,
    /// however the hips tilt, and at 1 it hangs from the hips.
    /// </summary>
    void SolveLeg(int side, ReadOnlySpan<float> pose, Joints joints, Vector3 root, Quaternion whole, float length)
    {
        var sign = Sign(side);
        var hips = joints.TurnOf(Bone.Hips);
        var air = pose[Channels.Air];
        var turn = Channels.Foot + 3 * side;
        var heel = pose[turn];
        var foot = Turn.Of(heel, sign * pose[turn + 1], sign * pose[turn + 2]);

        // A foot turns about its ball when the heel is up, and about the heel when the toes are.
        var pivot = new Vector3(0, -Measures.Ankle, heel > 0 ? Measures.Foot * 0.62f : -Measures.Foot * 0.25f);
        var stands = Rest[(int)Bone.LeftFoot + side] + Triple(pose, Channels.Leg + 3 * side) * new Vector3(sign, 1, 1) * length;
        // Going to the pivot, and back from it with the foot's turn, keeps the pivot where it is
        // while the ankle moves around it. If the foot isn't turned, both steps cancel out.
        var onFloor = root + Vector3.Transform(stands + pivot + Vector3.Transform(-pivot, foot), whole);
        var target = Vector3.Lerp(onFloor, joints.Beside(Bone.Hips, stands), air);

        var hip = joints.Beside(Bone.Hips, Rest[(int)Bone.LeftThigh + side]);
        // Knees point forward and slightly outwards. On the floor the direction is half the body's
        // and half the hips'; in the air it follows the hips alone.
        var knee = Vector3.Transform(new(sign * 0.12f, 0.15f, 1), Quaternion.Slerp(whole, hips, 0.5f + air * 0.5f));
        var leg = Limb.Reach(
            hip,
            target,
            Measures.Hip - Measures.Knee,
            Measures.Knee - Measures.Ankle,
            knee,
            -sign * pose[Channels.Knee + side]
        );

        var lower = joints.Lay(leg, Bone.LeftThigh + side, Bone.LeftShin + side, hip, hips, down, down);
        joints.HalfWay(Bone.LeftHipBend + side, Bone.LeftThigh + side, Bone.Hips);
        joints.HalfWay(Bone.LeftKneeBend + side, Bone.LeftShin + side, Bone.LeftThigh + side);

        var hanging =
            Limb.Frame(leg.End - leg.Middle, leg.Across) * Quaternion.Inverse(Limb.Frame(down, Vector3.Cross(down, Vector3.UnitZ)));
        // On the floor the foot keeps its own angle whatever the shin does, so that the sole stays
        // flat. In the air it turns with the shin.
        joints.Set(Bone.LeftFoot + side, leg.End, Quaternion.Slerp(whole * foot, hanging * foot, air));
        // Bends the toes back by 70% of the heel's lift, so they stay near the floor: a heel at 40
        // degrees gives -28. Raised toes or a foot in the air get no bend.
        joints.Hang(Bone.LeftToes + side, Bone.LeftFoot + side, Turn.Of(-MathF.Max(0, heel) * 0.7f * (1 - air), 0));
    }

    /// <summary>
    /// The axis must have length 1, as those from ArmWay and HandBack do.
    /// </summary>
    static Quaternion About(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, degrees * MathF.PI / 180);
}
