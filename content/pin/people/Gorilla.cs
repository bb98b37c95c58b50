/*
 * Models the gorilla in code from blended balls, cones and tubes around a skeleton. The first call
 * of Person builds a template through Model and Head, and each call returns a copy of it. The
 * skeleton, skull, face and body shapes share one coordinate system with the feet near height 0
 * and the front towards positive z, so a change to the proportions in one of them usually has to
 * be followed in the others.
 */
using Content.People;
using static Content.People.Forms;

namespace PullTheString;

/// <summary>The gorilla: all shoulders, with a tuft and a red neckerchief.</summary>
static class Gorilla
{
    /// <summary>
    /// The height of the face. Skeleton, skull, features and colours are all placed relative to it,
    /// so that they move together when it changes.
    /// </summary>
    const double Face = 1.1;
    /// <summary>
    /// Static fields are initialised in the order of the text, so skin has to stand above face,
    /// which reads it.
    /// </summary>
    static readonly Color fur = "5A4C6E",
        skin = "C9A898";

    /// <summary>
    /// The legs take their joints from here and follow a change by themselves. The balls of the
    /// trunk have heights typed in Model, such as 0.42 near the hip at 0.38, and have to be
    /// adjusted by hand.
    /// </summary>
    static readonly Biped bones = new(
        new()
        {
            Ankle = 0.06f,
            Knee = 0.21f,
            Hip = 0.38f,
            Waist = 0.52f,
            Chest = 0.72f,
            Shoulder = 0.9f,
            Neck = 0.94f,
            Head = 0.97f,
            Face = (float)Face,
            HipWidth = 0.12f,
            ShoulderWidth = 0.28f,
            UpperArm = 0.3f,
            Forearm = 0.3f,
            Hand = 0.21f,
            Foot = 0.22f,
            ArmsDown = 40,
        }
    );

    /// <summary>
    /// The name "scarf" is looked up again in Model, so change it in both places.
    /// </summary>
    public static readonly Dyes Dyes = new("Gorilla's fur", "white: ffffff\nscarf: ee5a4f");

    /// <summary>
    /// Returns new clay on each call, because Head goes on to add a tuft and ears to its own, while
    /// the face measures its distance from the plain skull.
    /// </summary>
    static Clay Skull() =>
        new Clay(0.06)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.04, 0.02), V(0.17, 0.19, 0.16))
            .Ball(V(0, Face - 0.08, 0.1), V(0.165, 0.11, 0.14), melt: 0.05);

    static readonly FaceShape face = new()
    {
        Surface = new(new(0, (float)Face), new(0.18f, 0.22f), 0.45f, Skull().Distance),
        Eye = V(0.058, Face + 0.055, 0.15),
        EyeSize = V(0.04, 0.044, 0.032),
        EyeYaw = 14,
        PupilSize = 0.42f,
        IrisSize = 0.62f,
        BrowHeight = 0.055f,
        BrowFrom = 0.006f,
        BrowLength = 0.1f,
        BrowThickness = 0.022f,
        BrowLift = 0.014f,
        BrowTravel = 0.03f,
        Mouth = V(0, Face - 0.1, 0),
        MouthWidth = 0.08f,
        MouthHeight = 0.085f,
        LipThickness = 0.005f,
        JawDrop = 0.03f,
        JawSoftness = 0.04f,
        Skin = skin,
        Iris = "8A5226",
        Lid = skin * 0.85f,
        Lash = "2E1629",
        Brow = "3B3050",
        Lip = "7A5058",
        Sounds = Cast.Sounds,
    };

    /// <summary>
    /// The mount named "Head" is what PinPeople looks up to attach its "Face" part, so the name has
    /// to stay.
    /// </summary>
    static readonly Lazy<SceneObject> template = new(() =>
    {
        var gorilla = Cast.Person("Gorilla", bones, new(Model), Dyes, face, "pudrick");
        Cast.Mount(gorilla, "RightHand", Bone.RightHand);
        Cast.Mount(gorilla, "Head", Bone.Head);
        return gorilla;
    });

    /// <summary>
    /// Callers scale the result and add components to it, which must not touch the template.
    /// </summary>
    public static SceneObject Person() => template.Value.Copy();

    static Sculpture Model()
    {
        // Shapes go to the model named at that moment: the head to "Face", the rest to "Body".
        // PinPeople looks up the child "Face" by this name.
        var body = new Sculpture { Model = "Face" };
        Head(body);
        body.Model = "Body";
        var trunk = new Clay(0.1)
            .On(Bone.Hips)
            .Ball(V(0, 0.42, -0.02), V(0.21, 0.14, 0.18))
            .On(Bone.Spine)
            .Ball(V(0, 0.57, 0.02), V(0.25, 0.18, 0.22))
            .On(Bone.Chest)
            .Ball(V(0, 0.8, 0), V(0.32, 0.19, 0.22));
        body.Add(trunk, Dyes.Tinted(fur), 0.02, 1300, softness: 0.06);
        // The belly is a shape of its own, for a clean edge.
        var belly = new Clay(0.05)
            .On(Bone.Spine)
            .Ball(V(0, 0.6, 0), V(0.235, 0.2, 0.28))
            .On(Bone.Chest)
            .Ball(V(0, 0.76, 0), V(0.24, 0.18, 0.27), melt: 0.08);
        // The belly's lower ball is deeper than the trunk's, 0.28 against 0.22, but narrower,
        // 0.235 against 0.25. So it shows in front and stays inside the fur at the sides.
        body.Add(belly, Dyes.Tinted(skin), 0.02, 900, softness: 0.05);
        body.Add(
            Bone.Chest,
            Dyes.Plain("scarf"),
            m => m.Tube(RingAcross(V(0, 0.95, 0.04), V(0, 1, 0.4), 0.17, 16), 0.035, 7, closed: true)
        );
        Both(
            (side, _) =>
            {
                body.AddSleeve(bones, side, (_, _) => Dyes.Tinted(fur), Dyes.Tinted(fur), 0.125, 0.09, 360);
                body.AddHand(bones, side, Dyes.Tinted(skin * 0.8f), 1.35, 300);
                // Adding side to a left bone gives the bone of the side being built, which relies
                // on the order of the bones in the enum.
                Vector3 hip = bones.Rest[(int)Bone.LeftThigh + side],
                    knee = bones.Rest[(int)Bone.LeftShin + side],
                    ankle = bones.Rest[(int)Bone.LeftFoot + side];
                // The shin ends 0.04 above the ankle, at 0.1. The heel ball reaches up to 0.105,
                // so the two overlap without a gap.
                var leg = new Clay(0.02)
                    .On(Bone.LeftThigh + side)
                    .Cone(hip, knee, 0.115, 0.095)
                    .On(Bone.LeftShin + side)
                    .Cone(knee, ankle + V(0, 0.04, 0), 0.095, 0.075);
                body.Add(leg, Dyes.Tinted(fur), 0.018, 220, softness: 0.03);
                var foot = new Clay(0.02)
                    .On(Bone.LeftFoot + side)
                    .Ball(V(ankle.X, 0.045, 0.01), V(0.075, 0.06, 0.085))
                    .Ball(V(ankle.X, 0.04, 0.09), V(0.088, 0.05, 0.07));
                // Makes four toes, at -1.5, -0.5, 0.5 and 1.5. The square sets the outer ones back
                // by 0.018 and the inner ones by 0.002, which rounds the front of the foot.
                for (var toe = -1.5; toe <= 1.5; toe++)
                    foot.Ball(V(ankle.X + toe * 0.043, 0.03, 0.168 - toe * toe * 0.008), 0.026, melt: 0.008);
                // The heel ball reaches 0.015 below the floor; this cut gives the foot a flat
                // sole.
                foot.Cut(V(0, 0.004, 0), V(0, -1, 0), 0.006);
                body.Add(foot, Dyes.Tinted(skin * 0.8f), 0.011, 360, softness: 0.01);
            }
        );
        return body;
    }

    static void Head(Sculpture body)
    {
        var head = Skull().Cone(V(0, Face + 0.18, 0), V(0.03, Face + 0.29, 0.04), 0.06, 0.012, 0.04);
        Both(
            (_, sign) =>
                head.Ball(V(sign * 0.18, Face + 0.02, 0), V(0.035, 0.048, 0.025), melt: 0.015)
                    .Ball(V(sign * 0.028, Face - 0.012, 0.215), 0.026, 0.015)
        );
        body.Add(head, face.Coat(Tone), 0.012, 1100, also: face.WithChin);
        body.Shade(face.Eyeballs());

        // Paints the skin patch over the fur, then the dark spots. Taking the absolute X folds the
        // left half onto the right, so one spot at 0.028 also colours -0.028.
        static Color Tone(Vector3 at) =>
            fur.Spot(skin, 1, at, V(0, Face - 0.03, 0.22), 0.16, 0.2)
                .Spot("3B2036", 0.9, at with { X = MathF.Abs(at.X) }, V(0.028, Face - 0.018, 0.245), 0.012, 0.026);
    }
}
