/*
 * Shapes and colours a cat as one Sculpture, with its parts measured from a shared head position.
 * Skull has two users: FaceShape keeps its distance function to lay out the face, and Model turns
 * a fresh copy into the visible head. Model then switches from the Face part to Body and adds
 * nose, ears, whiskers, trunk with legs, tail and collar. Bones describes the same animal as a
 * skeleton, so its numbers and those in Model have to change together.
 */
using Content.Pictures;
using static Content.People.Forms;

namespace Content.People;

/// <summary>Mr Ink, her cat: lilac stripes and a very low opinion of everybody.</summary>
static class Cat
{
    /// <summary>
    /// Static fields are set from top to bottom, and Bones and FaceShape read head, so it has to
    /// stay above them.
    /// </summary>
    static readonly Vector3 head = V(0, 0.315, 0.185);
    static readonly Color fur = Palette.CatsFur,
        dark = Palette.CatsStripes,
        cream = "fbf0de",
        pink = "f0958c";

    static readonly Vector3[] tail = [V(0, 0.2, -0.165), V(0, 0.245, -0.235), V(0, 0.325, -0.27), V(0, 0.405, -0.262), V(0, 0.465, -0.225)];

    /// <summary>
    /// The skeleton takes the first four tail points, while AddTail in Model shapes the tail along
    /// all five.
    /// </summary>
    public static readonly FourLegged Bones = new(0.17f, 0.2f, 0.045f, 0.055f, head, head + V(0.058, 0.075, -0.02), tail.AsSpan(0, 4));

    public static readonly Dyes Dyes = new(
        "Cat",
        """
        white: ffffff
        tail: 8a6fa0 3, 6a5284 1
        red: da4a3a
        brass: f2bd4a
        """
    );

    static Clay Skull()
    {
        var skull = new Clay(0.035).On(Bone.Head).Ball(head + V(0, 0.008, 0), V(0.098, 0.08, 0.082));
        // Ball changes the clay it is called on, so its result can be dropped; sign mirrors the
        // shape across X.
        Both((_, sign) => skull.Ball(head + V(sign * 0.04, -0.022, 0.012), V(0.062, 0.046, 0.06)));
        Both((_, sign) => skull.Ball(head + V(sign * 0.017, -0.034, 0.068), V(0.026, 0.021, 0.022), melt: 0.015));
        return skull;
    }

    public static readonly FaceShape FaceShape = new()
    {
        Surface = new(new(0, head.Y), new(0.11f, 0.1f), head.Z + 0.2f, Skull().Distance),
        Eye = head + V(0.04, 0.014, 0.058),
        EyeSize = V(0.03, 0.031, 0.024),
        EyeYaw = 16,
        PupilSize = 0.34f,
        IrisSize = 0.86f,
        Lashes = 0.1f,
        BrowHeight = 0.038f,
        BrowFrom = 0.016f,
        BrowLength = 0.03f,
        BrowThickness = 0.0052f,
        BrowLift = 0.002f,
        BrowTravel = 0.016f,
        BrowBow = 0.004f,
        Mouth = head with { Y = head.Y - 0.041f },
        MouthWidth = 0.022f,
        MouthHeight = 0.045f,
        LipThickness = 0.0022f,
        JawDrop = 0.018f,
        JawSoftness = 0.02f,
        JawBack = head.Z + 0.02f,
        Skin = fur,
        Iris = "d8d84a",
        Lid = fur.Towards(dark, 0.3f),
        Lash = "35284a",
        Brow = dark,
        Lip = "4a3a5c",
        Sounds = Cast.Sounds,
    };

    public static Sculpture Model()
    {
        var body = new Sculpture { Model = "Face", DarkestShade = 0.6f };
        // The scale turns the cream patch into an ellipsoid: full cream reaches 0.04 / 0.9 = 0.044
        // sideways but only 0.04 / 1.2 = 0.033 up and down. The edges are given high to low, so
        // cream grows as the distance shrinks.
        body.Add(
            Skull(),
            FaceShape.Coat(at => fur.Towards(cream, Smooth(0.052, 0.04, ((at - head - V(0, -0.04, 0.07)) * V(0.9, 1.2, 1)).Length()))),
            0.0075,
            800,
            softness: 0.015,
            also: FaceShape.WithChin
        );
        body.Shade(FaceShape.Eyeballs());
        body.Model = "Body";
        body.Add(Bone.Head, Dyes.Tinted(pink), m => m.Puff(0, head.Y - 0.014, head.Z + 0.09, 0.019, 0.014, 0.012));
        Both(
            (side, sign) =>
            {
                var ear = new Clay(0.01)
                    .On(Bone.LeftEar + side)
                    .Cone(head + V(sign * 0.056, 0.055, -0.012), head + V(sign * 0.088, 0.132, -0.018), 0.034, 0.007)
                    .Cut(head + V(sign * 0.05, 0.1, -0.002), V(-sign * 0.15, 0.1, 1), 0.006);
                body.Add(ear, Dyes.Tinted(fur), 0.0075, 140);
                // The pink cone is slimmer than the ear, but its cutting plane lies 0.003 further
                // forward, so it shows in front of the fur.
                var inside = new Clay(0.01)
                    .On(Bone.LeftEar + side)
                    .Cone(head + V(sign * 0.058, 0.062, -0.01), head + V(sign * 0.084, 0.116, -0.014), 0.021, 0.004)
                    .Cut(head + V(sign * 0.05, 0.1, 0.001), V(-sign * 0.15, 0.1, 1), 0.003);
                body.Add(inside, Dyes.Tinted(pink), 0.007, 70);
                body.Add(
                    Bone.Head,
                    Dyes.Tinted(cream),
                    m =>
                    {
                        // The whiskers fan out: they start 0.007 apart at the muzzle and end 0.02
                        // apart.
                        for (var i = 0; i < 3; i++)
                            m.Tube(
                                [
                                    head + V(sign * 0.036, -0.03 - i * 0.007, 0.08),
                                    head + V(sign * 0.085, -0.022 - i * 0.014, 0.082),
                                    head + V(sign * 0.13, -0.028 - i * 0.02, 0.066),
                                ],
                                0.0016,
                                4,
                                swell: t => 1 - t * 0.6
                            );
                    }
                );
            }
        );

        var trunk = new Clay(0.05)
            .On(Bone.Hips)
            .Ball(V(0, 0.195, -0.085), V(0.082, 0.082, 0.098))
            .On(Bone.Spine)
            .Ball(V(0, 0.2, 0), V(0.074, 0.072, 0.095))
            .On(Bone.Chest)
            .Ball(V(0, 0.205, 0.09), V(0.07, 0.078, 0.08))
            .On(Bone.Neck)
            .Cone(V(0, 0.24, 0.115), head - V(0, 0.02, 0.03), 0.056, 0.05, 0.04);
        // The legs join the trunk's clay, so the Tone below colours them too.
        trunk.AddLegs(Bones, 0.034, 0.026, V(0.04, 0.06, 0.056), 0.027, V(0.026, 0.02, 0.034));
        body.Add(
            trunk,
            Dyes.Tinted(fur) with
            {
                Tone = at =>
                {
                    // Stripes repeat about every 0.06 along Z (a full turn divided by 105) and
                    // fade in with height, so they stay on the back. The limit at 0.1 falls
                    // between two stripes, where the cosine of 10.5 is about -0.48, and so leaves
                    // no hard edge.
                    var stripe = at.Z < 0.1 ? Smooth(0.15, 0.19, at.Y) * Smooth(0.2, 0.7, Math.Cos(at.Z * 105)) : 0;
                    var bib = Smooth(0.055, 0.04, ((at - V(0, 0.205, 0.168)) * V(1.1, 0.75, 1)).Length());
                    // Cream is mixed in last and covers the stripes. Below 0.042 it is complete,
                    // which reaches only the paws, as the trunk ends near 0.11.
                    return fur.Towards(dark, stripe).Towards(cream, MathF.Max(Smooth(0.052, 0.042, at.Y), bib));
                },
            },
            0.0095,
            1800,
            softness: 0.03,
            also: Beasts.EachLegAlone
        );
        // Measured straight from the root, not along the bend; the pattern value reaches about 3.6
        // at the tip.
        body.AddTail(tail, 0.023, 0.019, Dyes.Stripes("tail", at => (at - tail[0]).Length() / 0.075), 260);
        // The ring's axis, 1 up to 0.75 forward, follows the slope of the neck cone, so the collar
        // sits square on it.
        body.Add(
            Bone.Neck,
            Dyes.Plain("red"),
            m => m.Tube(RingAcross(V(0, 0.262, 0.138), V(0, 1, 0.75), 0.058, 18), 0.009, 6, closed: true)
        );
        body.Add(Bone.Neck, Dyes.Plain("brass"), m => m.Button(V(0, 0.222, 0.19), 0.014));
        return body;
    }
}
