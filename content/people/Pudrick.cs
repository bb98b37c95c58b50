/*
 * Builds the figure of Pudrick: his measures, his colours, the shape of his face and the solid
 * body that carries them. Model makes one Sculpture and hands it to one method after another,
 * which shape lumps of Clay or tubes, tie them to bones and add them with a dye. Places on the
 * head are counted from Face and the joints of the legs are read from Bones.Rest, so those two
 * hold the pieces together. Dyes are looked up by name, so a name used while building has to be
 * listed in Dyes.
 */
using static Content.People.Forms;

namespace Content.People;

/// <summary>Pudrick, a teapot on legs: he wears his tea cosy as a hat.</summary>
static class Pudrick
{
    const double Face = 0.9;

    /// <summary>
    /// These have to stand above FaceShape, which mixes its own colours from them: static fields
    /// are set in the order they are written.
    /// </summary>
    static readonly Color skin = "f5c3a0",
        blush = "ea7d66";

    public static readonly Biped Bones = new(
        new()
        {
            Ankle = 0.05f,
            Knee = 0.15f,
            Hip = 0.25f,
            Waist = 0.36f,
            Chest = 0.52f,
            Shoulder = 0.66f,
            Neck = 0.72f,
            Head = 0.74f,
            Face = (float)Face,
            HipWidth = 0.105f,
            ShoulderWidth = 0.205f,
            UpperArm = 0.18f,
            Forearm = 0.17f,
            Hand = 0.14f,
            Foot = 0.2f,
            ArmsDown = 38,
        }
    );

    public static readonly Dyes Dyes = new(
        "Pudrick's clothes",
        """
        white: ffffff
        cream: fff1da
        waistcoat: c8793a
        edge: 9a5526
        moustache: a9643a
        cosy: ee8434 2, 2a9d8f 2, fbeed6 1
        teal: 2f9c95
        china: f3ead8
        brass: e9b04a
        coral: f0705a
        trousers: 6c5a78
        """
    );

    /// <summary>
    /// Each call makes new clay, so Head can press a nose and ears into its own copy while
    /// FaceShape goes on measuring distances to the bare skull. The balls are centred at 0.92 and
    /// 0.83, and the melt of 0.08 joins them into one pear shape.
    /// </summary>
    static Clay Skull() =>
        new Clay(0.07)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.02, -0.01), V(0.155, 0.15, 0.145))
            .Ball(V(0, Face - 0.07, 0.015), V(0.185, 0.105, 0.15), melt: 0.08);

    public static readonly FaceShape FaceShape = new()
    {
        Surface = new(new(0, (float)Face), new(0.18f, 0.2f), 0.4f, Skull().Distance),
        Eye = V(0.052, Face + 0.03, 0.116),
        EyeSize = V(0.034, 0.042, 0.03),
        EyeYaw = 14,
        PupilSize = 0.4f,
        IrisSize = 0.62f,
        BrowHeight = 0.06f,
        BrowFrom = 0.014f,
        BrowLength = 0.078f,
        BrowThickness = 0.017f,
        BrowLift = 0.012f,
        BrowTravel = 0.03f,
        Mouth = V(0, Face - 0.112, 0),
        MouthWidth = 0.046f,
        MouthHeight = 0.06f,
        LipThickness = 0.004f,
        JawDrop = 0.02f,
        JawSoftness = 0.04f,
        Skin = skin,
        Iris = "5a7f94",
        Lid = skin.Towards(blush, 0.4f),
        Lash = "4a2618",
        Brow = "a9643a",
        Lip = "a8544a",
        Sounds = Cast.Sounds,
    };

    /// <summary>
    /// Head runs while the model name is "Face", the rest after it has become "Body", so a new
    /// piece has to be called on the proper side of that switch.
    /// </summary>
    public static Sculpture Model()
    {
        var body = new Sculpture { Model = "Face" };
        Head(body);
        body.Model = "Body";
        Moustache(body);
        Teapot(body);
        Waistcoat(body);
        Both(
            (side, _) =>
            {
                // Here side is the step from a left-hand bone to its partner, as in Bone.LeftFoot
                // + side below, so this code relies on the order of the bones in the enum.
                body.AddSleeve(Bones, side, (_, _) => Dyes.Plain("cream"), Dyes.Plain("cream"), 0.06, 0.044, 300);
                body.AddHand(Bones, side, Dyes.Tinted(skin), 1.18, 340);
                body.AddShoe(Bones, side, Dyes.Plain("coral"), Dyes.Plain("cream"), 0.058);
                body.Add(
                    Pompom(
                        new Clay(0.006).On(Bone.LeftFoot + side),
                        V(Bones.Rest[(int)Bone.LeftFoot + side].X, 0.106, 0.11),
                        0.012,
                        0.018,
                        0.015,
                        8
                    ),
                    Dyes.Plain("cream"),
                    0.011,
                    160
                );
            }
        );
        Trousers(body);
        return body;
    }

    static void Head(Sculpture body)
    {
        // The nose reaches z = 0.226 and the lower ball of the skull only 0.165. The small melt
        // keeps it a round knob; a melt like the skull's 0.08 would smear it into the face.
        var head = Skull().Ball(V(0, Face - 0.018, 0.182), V(0.05, 0.042, 0.044), melt: 0.02);
        // The turns are multiplied by sign as well as the x position, otherwise the ears would not
        // mirror each other.
        Both((_, sign) => head.Ball(V(sign * 0.17, Face - 0.02, -0.01), V(0.018, 0.042, 0.032), Turn.Of(0, sign * 30, sign * -10), 0.014));
        body.Add(
            head,
            FaceShape.Coat(at =>
            {
                // The colour is handed on from spot to spot: first the two cheeks, then the nose,
                // each painted over the result so far. Starting from skin again would wipe out the
                // earlier spots.
                var tone = skin;
                Both((_, sign) => tone = tone.Spot(blush, 0.75, at, V(sign * 0.12, Face - 0.055, 0.115), 0.015, 0.07));
                return tone.Spot(blush, 0.85, at, V(0, Face - 0.02, 0.215), 0.02, 0.07);
            }),
            0.0115,
            900,
            also: FaceShape.WithChin
        );
        body.Shade(FaceShape.Eyeballs());
    }

    /// A moustache like two loaves of bread, which moves with his chin.
    static void Moustache(Sculpture body)
    {
        var hair = new Clay(0.02).On(Bone.Jaw);
        Both(
            (_, sign) =>
            {
                // Each half starts 0.018 from the middle with a radius of 0.03, so the two overlap
                // across the centre line and leave no gap under the nose.
                Vector3 root = V(sign * 0.018, Face - 0.068, 0.18),
                    middle = V(sign * 0.088, Face - 0.09, 0.168),
                    bend = V(sign * 0.158, Face - 0.07, 0.128);
                // Each cone begins with the radius at which the one before it ended (0.034, then
                // 0.022), so the loaf has no steps.
                hair.Cone(root, middle, 0.03, 0.034)
                    .Cone(middle, bend, 0.034, 0.022, 0.01)
                    .Cone(bend, V(sign * 0.188, Face - 0.03, 0.12), 0.022, 0.007, 0.01);
            }
        );
        // The grooves fan out from a point 0.02 below Face, one for every 360 / 34, or about 10.6,
        // degrees. Abs makes the right half a mirror image of the left.
        hair.Relief = at => 0.0022f * MathF.Cos(MathF.Atan2(at.Y - (float)Face + 0.02f, MathF.Abs(at.X)) * 34);
        body.Add(hair, Dyes.Plain("moustache"), 0.0085, 700);
    }

    static void Teapot(Sculpture body)
    {
        // The cosy, its rim, spout, handle and pompom are placed from this point, so moving it
        // moves the whole hat.
        var pot = V(0, Face + 0.226, -0.022);
        // The ball reaches 0.118 below its middle and the cut takes away what lies lower than
        // 0.088, which leaves a flat underside. The teal ring, 0.004 above the cut, hides the
        // edge.
        var cosy = new Clay(0.03).On(Bone.Hat).Ball(pot, V(0.162, 0.118, 0.158)).Cut(pot - V(0, 0.088, 0), V(0, -1, 0), 0.01);
        cosy.Relief = at =>
        {
            var from = new Vector2(at.X, at.Z - pot.Z);
            // Eighteen ribs run round the upright axis. They fade out between 0.08 and 0.02 from
            // it, because near the axis they would crowd together and the angle has no meaning.
            return 0.0045f * MathF.Cos(MathF.Atan2(from.X, from.Y) * 18) * Smooth(0.02, 0.08, from.Length());
        };
        body.Add(cosy, Dyes.Stripes("cosy", at => (at.Y - pot.Y) / 0.125 + 0.3), 0.0125, 800);
        body.Add(
            Bone.Hat,
            Dyes.Plain("teal"),
            m => m.Tube(RingAcross(pot - V(0, 0.084, 0), Vector3.UnitY, 0.126, 26), 0.022, 8, closed: true)
        );
        body.Add(
            Bone.Hat,
            Dyes.Plain("china"),
            m =>
            {
                // The spout thins from a radius of 0.04 to 0.04 * 0.42 = 0.0168 at its tip. The
                // brass ring below is set by hand at that tip, so the two have to move together.
                m.Tube(
                    Curve.Through(12, At(-0.12, -0.035), At(-0.2, -0.02), At(-0.225, 0.04), At(-0.285, 0.098)),
                    0.04,
                    10,
                    swell: t => Mix(1, 0.42, Math.Pow(t, 0.6))
                );
                // The arc runs a little past a half circle at both ends, back to x = 0.139, where
                // the cosy is about 0.140 wide. So the handle ends just inside the cloth.
                m.Tube(
                    Line(10, t => pot + V(0.152 + Math.Cos(Mix(-1.75, 1.75, t)) * 0.075, Math.Sin(Mix(-1.75, 1.75, t)) * 0.06, 0)),
                    0.0145,
                    7
                );
            }
        );
        body.Add(
            Bone.Hat,
            Dyes.Plain("brass"),
            m => m.Tube(RingAcross(pot + V(-0.283, 0.0975, 0), V(-0.8, 0.6, 0), 0.0155, 10), 0.006, 5, closed: true)
        );
        body.Add(Pompom(new Clay(0.006).On(Bone.Hat), pot + V(0, 0.14, 0), 0.036, 0.03, 0.017, 12), Dyes.Plain("coral"), 0.01, 320);

        (double, double, double) At(double x, double y) => (pot.X + x, pot.Y + y, pot.Z);
    }

    static void Waistcoat(Sculpture body)
    {
        // The belly is kept as clay after it is added, because the shirt front, edges, buttons and
        // bow tie find their places on its surface through FrontAt. A new shape for it carries
        // them along.
        var belly = new Clay(0.08)
            .On(Bone.Spine)
            .Ball(V(0, 0.4, 0.01), V(0.315, 0.2, 0.285))
            .On(Bone.Chest)
            .Ball(V(0, 0.58, 0), V(0.235, 0.165, 0.205), melt: 0.12)
            .Cut(V(0, 0.235, 0), V(0, -1, 0), 0.03);
        body.Add(belly, Dyes.Plain("waistcoat"), 0.02, 900, softness: 0.06);

        // Half the width of the neck opening: 0.125 at the top, about 0.059 halfway and 0.002 at
        // the point. The shirt and the bands share it, so the bands keep covering the shirt's
        // edge.
        double Opening(double t) => Mix(0.125, 0.002, Math.Pow(t, 0.9));
        body.AddOn(
            belly,
            Dyes.Plain("cream"),
            m => m.Sheet(10, 10, (u, t) => belly.FrontAt((u * 2 - 1) * Opening(t), Mix(0.715, 0.47, t), 0.004), flipped: true),
            0.06
        );
        body.AddOn(
            belly,
            Dyes.Plain("edge"),
            m =>
            {
                Both(
                    (_, sign) => m.Band(belly, Line(8, t => belly.FrontAt(sign * (Opening(t) + 0.002), Mix(0.712, 0.47, t))), 0.016, 0.008)
                );
                m.Band(belly, Line(6, t => belly.FrontAt(0.003, Mix(0.47, 0.25, t))), 0.016, 0.008);
                // The loop stops at 30/31 of a turn because closed joins the last point to the
                // first. A full turn would put two points in one place.
                m.Band(
                    belly,
                    Line(30, t => V(Math.Sin(t * 30 / 31 * Math.Tau) * 0.28, 0.245, Math.Cos(t * 30 / 31 * Math.Tau) * 0.25)),
                    0.02,
                    0.012,
                    closed: true
                );
            },
            0.06
        );
        body.AddOn(
            belly,
            Dyes.Plain("brass"),
            m =>
            {
                for (var i = 0; i < 3; i++)
                    m.Button(belly.FrontAt(0.003, 0.44 - i * 0.065, 0.008), 0.018);
            },
            0.06
        );
        body.AddOn(
            belly,
            Dyes.Plain("teal"),
            m =>
            {
                // Each half of the bow tie swells from 0.35 of its thickness at the knot to full
                // size outside, and the button covers the spot where they meet.
                var knot = belly.FrontAt(0, 0.69, 0.016);
                Both(
                    (_, sign) =>
                        m.Tube(
                            [knot + V(sign * 0.004, 0, 0), knot + V(sign * 0.03, 0.002, 0), knot + V(sign * 0.062, 0.004, -0.006)],
                            0.03,
                            8,
                            swell: t => 0.35 + 0.65 * t
                        )
                );
                m.Button(knot + V(0, 0, 0.008), 0.016);
            },
            0.06
        );
    }

    static void Trousers(Sculpture body)
    {
        var cloth = new Clay(0.03).On(Bone.Hips).Ball(V(0, 0.27, 0.005), V(0.235, 0.085, 0.215));
        Both(
            (side, _) =>
            {
                Vector3 hip = Bones.Rest[(int)Bone.LeftThigh + side],
                    knee = Bones.Rest[(int)Bone.LeftShin + side],
                    ankle = Bones.Rest[(int)Bone.LeftFoot + side];
                // Both legs go into the same clay as the seat, so they melt into one garment, and
                // it is added only once they are done. The cones share the radius 0.064 at the
                // knee; the lower one stops 0.035 above the ankle, where the shoe takes over.
                cloth.On(Bone.LeftThigh + side).Cone(hip, knee, 0.078, 0.064, 0.02);
                cloth.On(Bone.LeftShin + side).Cone(knee, ankle + V(0, 0.035, 0), 0.064, 0.058, 0.01);
            }
        );
        body.Add(cloth, Dyes.Plain("trousers"), 0.016, 420, softness: 0.03);
    }
}
