/*
 * Supplies the parts from which a child's body is put together: two skeletons from one set of
 * measures, a face description and extension methods that add head, legs, shoes and arms to a
 * Sculpture. The caller passes colours and a Dyes whose entries are looked up by name, here sock,
 * sleeve and cuff. Shapes are placed at the joints of the rest pose, with side 0 for left and 1
 * for right added to the left bone. Fineness above 1 asks for more detail where a limb is seen
 * close up.
 */
using static Content.People.Forms;

namespace Content.People;

/// <summary>
/// Everything that the boy and the girl have in common: measurements, heads, legs and shoes, and the arms that a player sees of himself.
/// </summary>
static class Children
{
    const double Face = 0.985; // the height of the centre of the face

    /// <summary>
    /// The shoulder height 0.735 is repeated in OwnArms and in the neck of AddHead, so change them
    /// together. OwnArms puts the eye 0.28 above the enlarged shoulder: 0.735 * 1.22 + 0.28 =
    /// 1.177.
    /// </summary>
    static readonly BipedMeasures measures = new()
    {
        Ankle = 0.062f,
        Knee = 0.265f,
        Hip = 0.455f,
        Waist = 0.535f,
        Chest = 0.635f,
        Shoulder = 0.735f,
        Neck = 0.765f,
        Head = 0.825f,
        Face = (float)Face,
        HipWidth = 0.062f,
        ShoulderWidth = 0.098f,
        UpperArm = 0.165f,
        Forearm = 0.155f,
        Hand = 0.125f,
        Foot = 0.17f,
    };

    public static readonly Biped Bones = new(measures);

    /// <summary>The player's own arms: larger than life and below the eye, so that he can see his hands.</summary>
    public static readonly Biped OwnArms = new(measures.Scaled(1.22f), eye: V(0, 0.735 * 1.22 + 0.28, -0.16));

    /// <summary>The head without nose and ears.</summary>
    public static Clay Skull() =>
        new Clay(0.06)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.02, -0.008), V(0.15, 0.15, 0.146))
            .Ball(V(0, Face - 0.062, 0.012), V(0.142, 0.096, 0.124), melt: 0.07);

    /// <summary>
    /// The parameters are what differs between the children; proportions are fixed here. Lid and
    /// lash colours are derived, the lid 35% of the way from skin to blush and the lash as a darker
    /// brow. The surface comes from the bare Skull, so nose and ears do not disturb the depth at
    /// which features are laid.
    /// </summary>
    public static FaceShape FaceShape(
        Color skin,
        Color blush,
        Color iris,
        Color brow,
        Color lip,
        double lashes,
        double browHeight,
        double browTravel,
        double browLift
    ) =>
        new()
        {
            IsYoung = true,
            Surface = new(new(0, (float)Face), new(0.16f, 0.18f), 0.35f, Skull().Distance),
            Eye = V(0.058, Face + 0.012, 0.112),
            EyeSize = V(0.04, 0.05, 0.032),
            EyeYaw = 17,
            PupilSize = 0.4f,
            IrisSize = 0.66f,
            Lashes = (float)lashes,
            BrowHeight = (float)browHeight,
            BrowFrom = 0.022f,
            BrowLength = 0.07f,
            BrowThickness = 0.0105f,
            BrowLift = (float)browLift,
            BrowTravel = (float)browTravel,
            Mouth = V(0, Face - 0.084, 0),
            MouthWidth = 0.04f,
            MouthHeight = 0.075f,
            LipThickness = 0.0034f,
            JawDrop = 0.03f,
            Cheek = V(0.088, Face - 0.062, 0.1),
            CheekSize = 0.07f,
            Skin = skin,
            Iris = iris,
            Lid = skin.Towards(blush, 0.35f),
            Lash = brow * 0.45f,
            Brow = brow,
            Lip = lip,
            Sounds = Cast.Sounds,
        };

    /// <summary>
    /// Changes the part that is being filled: it works on Face and leaves Body selected, whatever
    /// was selected before. A caller with more to add to the face has to select it again.
    /// </summary>
    public static void AddHead(this Sculpture body, FaceShape face, Color blush)
    {
        body.Model = "Face";
        // Skull makes new clay at each call, so the nose, ears and neck added here leave the
        // surface held by the face untouched.
        var head = Skull().Ball(V(0, Face - 0.03, 0.15), V(0.023, 0.019, 0.02), melt: 0.014);
        Both((_, sign) => head.Ball(V(sign * 0.158, Face - 0.018, -0.008), V(0.016, 0.04, 0.03), Turn.Of(0, sign * 32, sign * -12), 0.014));
        // The neck ends at 0.845, inside the skull, whose lower ball reaches down to 0.827, so
        // that the two join without a gap.
        head.On(Bone.Neck).Cone(V(0, 0.735, -0.01), V(0, 0.845, -0.005), 0.04, 0.042, 0.02);
        body.Add(
            head,
            face.Coat(at =>
            {
                // Both passes write to this one variable, so each spot of blush is laid over the
                // result of the one before; the nose comes last.
                var tone = face.Skin;
                Both(
                    (_, sign) =>
                        tone = tone.Spot(blush, 0.75, at, V(sign * 0.094, Face - 0.052, 0.105), 0.012, 0.06)
                            .Spot(blush, 0.5, at, V(sign * 0.165, Face - 0.018, 0), 0.01, 0.036)
                );
                return tone.Spot(blush, 0.6, at, V(0, Face - 0.03, 0.165), 0.012, 0.036);
            }),
            0.0105,
            1000,
            also: face.WithChin
        );
        body.Shade(face.Eyeballs());
        body.Model = "Body";
    }

    /// <param name="sock">Height at which the sock ends; left and right can differ.</param>
    /// <param name="fineness">1 for a whole body, more for a foot that he sees close up.</param>
    public static void AddLeg(this Sculpture body, int side, Color? skin, Dyes dyes, double sock, double stripes, double fineness = 1)
    {
        // Halving the step makes four times as many pieces on the same surface, so the step
        // shrinks with the square root while the count grows with fineness itself: at 4 the step
        // is 0.0055 and the count 640.
        var detail = 0.011 / Math.Sqrt(fineness);
        // Joints come from the children's own Bones, not from a parameter, so the leg fits only a
        // body with that skeleton.
        Vector3 knee = Bones.Rest[(int)Bone.LeftShin + side],
            ankle = Bones.Rest[(int)Bone.LeftFoot + side];
        // Without a skin colour only the sock is made. With one, the bare shin runs down to the
        // ankle inside the sock, which is wider all the way: 0.0353 against 0.0295 at the ankle.
        if (skin is { } bare)
            body.Add(
                new Clay(0.01)
                    .On(Bone.LeftThigh + side)
                    .Cone(knee + V(0, 0.07, -0.004), knee, 0.029, 0.035)
                    .On(Bone.LeftShin + side)
                    .Cone(knee, ankle, 0.036, 0.0295),
                dyes.Tinted(bare),
                detail,
                (int)(160 * fineness),
                softness: 0.018
            );
        // The sock has to end above the ankle at 0.062, where its cone finishes. Stripes are
        // counted from the ground, so they match on both legs even when the socks differ in
        // height.
        body.Add(
            new Clay(0.01)
                .On(Bone.LeftShin + side)
                .Cone(V(ankle.X, sock, 0), ankle, 0.038, 0.0353)
                .Ring(V(ankle.X, sock + 0.007, 0), 0.034, 0.034, 0.0094, 0.004),
            dyes.Stripes("sock", at => at.Y / stripes),
            detail,
            (int)(150 * fineness)
        );
    }

    /// <param name="shaft">How far up the shoe goes over the ankle.</param>
    public static void AddShoe(
        this Sculpture body,
        Biped bones,
        int side,
        Coat upper,
        Coat sole,
        double width,
        double shaft = 0,
        double fineness = 1
    )
    {
        var ankle = bones.Rest[(int)Bone.LeftFoot + side];
        double length = bones.Measures.Foot;
        // A small sideways shift that changes sign with the side, so that the shoes mirror each
        // other.
        var out_ = side == 0 ? -0.004 : 0.004;
        // The cut flattens the shoe at 0.012, halfway up the sole, which spans 0 to 0.024 and
        // hides the edge.
        body.Add(
            new Clay(0.03)
                .On(Bone.LeftFoot + side)
                .Cone(ankle + V(0, shaft, -0.005), ankle + V(0, -0.02, 0), width * 0.85, width * 0.92)
                .Ball(V(ankle.X + out_, width * 0.86, length * 0.4), V(width * 1.12, width * 0.95, length * 0.34), melt: 0.035)
                .Cut(V(0, 0.012, 0), V(0, -1, 0), 0.006),
            upper,
            length * 0.055 / Math.Sqrt(fineness),
            (int)(240 * fineness)
        );
        body.Add(
            Bone.LeftFoot + side,
            sole,
            m =>
                m.Sheet(
                    18,
                    5,
                    (u, t) =>
                    {
                        // u runs once round the outline, starting at the toe. At full size the
                        // sole reaches from 0.76 of the foot length in front to 0.28 behind, and
                        // it is wider towards the toe than at the heel.
                        var (sin, cos) = Math.SinCos(u * Math.Tau);
                        // The first and last rows shrink almost to a point and so close the sole
                        // below and above. This needs t to be exactly 0 or 1 there. In between the
                        // edge is slightly rounded: 1 at half height, 0.9925 at a quarter.
                        var size = t is 0 or 1 ? 0.02 : 1 - Math.Pow(Math.Abs(t * 2 - 1), 4) * 0.12;
                        return V(
                            ankle.X + out_ * cos + sin * width * (1 + 0.17 * Smooth(-1, 1, cos)) * size * 1.06,
                            t * 0.024,
                            length * 0.24 + cos * length * 0.52 * size
                        );
                    },
                    closed: true
                )
        );
    }

    /// <summary>Both arms with their sleeves.</summary>
    /// <param name="fineness">1 for a whole body, more for arms that fill the picture.</param>
    public static void AddArms(this Sculpture body, Biped bones, Color skin, Dyes dyes, double stripes, double fineness = 1) =>
        Both(
            (side, _) =>
            {
                // Sleeve widths and stripes are shares of the arm length, so they grow with the
                // enlarged arms. With the children's 0.32 and stripes of 0.266 the pattern repeats
                // over 0.085.
                double length = bones.Measures.UpperArm + bones.Measures.Forearm;
                // Fineness above 1 also marks arms seen close up, whose sleeves are made 12%
                // slimmer; the hands are not.
                var slim = fineness > 1 ? 0.88 : 1;
                body.AddSleeve(
                    bones,
                    side,
                    (top, along) => dyes.Stripes("sleeve", at => Vector3.Dot(at - top, along) / (stripes * length) + 0.37),
                    dyes.Plain("cuff"),
                    length * 0.144 * slim,
                    length * 0.12 * slim,
                    (int)(320 * fineness)
                );
                body.AddHand(bones, side, dyes.Tinted(skin), 1.11, (int)(340 * fineness));
            }
        );
}
