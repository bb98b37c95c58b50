/*
 * Shapes and colours a long, low dog as one Sculpture, with a lopsided coat of patches. FaceShape
 * uses the distance function of Skull to place the features, and Model builds the head from
 * another copy of the same clay, so a change to Skull moves both. After the face, Model selects
 * Body and adds nose, ears, trunk with legs, tail and collar. The numbers given to Bones describe
 * the same body and have to follow changes in Model.
 */
using static Content.People.Forms;

namespace Content.People;

/// <summary>Biscuit, the guard dog: long, low and glad about everything.</summary>
static class Dog
{
    /// <summary>
    /// Bones and FaceShape are computed from this when the class is set up, in textual order, so it
    /// has to be declared before them.
    /// </summary>
    static readonly Vector3 head = V(0, 0.35, 0.345);
    static readonly Color fur = "f3d9ad",
        brown = "b4683a",
        dark = "4a2c2a",
        cream = "fff4e0";

    static readonly Vector3[] tail = [V(0, 0.225, -0.3), V(0, 0.275, -0.345), V(0, 0.33, -0.365), V(0, 0.385, -0.36), V(0, 0.425, -0.34)];

    /// <summary>
    /// Four of the five tail points go to the skeleton; the fifth only shapes the tip in AddTail.
    /// </summary>
    public static readonly FourLegged Bones = new(0.165f, 0.46f, 0.062f, 0.064f, head, head + V(0.088, 0.06, -0.035), tail.AsSpan(0, 4));

    public static readonly Dyes Dyes = new(
        "Dog",
        """
        white: ffffff
        collar: 2f9c95
        brass: f2bd4a
        """
    );

    /// <summary>
    /// The cone forms the snout, which narrows from 0.052 to 0.044, and the last ball lies beneath
    /// it.
    /// </summary>
    static Clay Skull() =>
        new Clay(0.045)
            .On(Bone.Head)
            .Ball(head + V(0, 0.012, -0.004), V(0.094, 0.086, 0.086))
            .Cone(head + V(0, -0.024, 0.06), head + V(0, -0.034, 0.142), 0.052, 0.044, 0.04)
            .Ball(head + V(0, -0.06, 0.088), V(0.04, 0.024, 0.056), melt: 0.02);

    public static readonly FaceShape FaceShape = new()
    {
        Surface = new(new(0, head.Y), new(0.11f, 0.12f), head.Z + 0.3f, Skull().Distance),
        Eye = head + V(0.04, 0.036, 0.062),
        EyeSize = V(0.023, 0.028, 0.019),
        EyeYaw = 14,
        PupilSize = 0.5f,
        IrisSize = 0.72f,
        BrowHeight = 0.034f,
        BrowFrom = 0.014f,
        BrowLength = 0.034f,
        BrowThickness = 0.008f,
        BrowLift = 0.004f,
        BrowTravel = 0.008f,
        BrowBow = 0.004f,
        Mouth = head with { Y = head.Y - 0.05f },
        MouthWidth = 0.03f,
        MouthWidest = 0.034f,
        MouthHeight = 0.05f,
        LipThickness = 0.0026f,
        JawDrop = 0.034f,
        JawSoftness = 0.018f,
        JawBack = head.Z + 0.04f,
        Skin = fur,
        Iris = "6a3f26",
        Lid = "d9a878",
        Lash = dark,
        Brow = brown * 0.8f,
        Lip = dark,
        Sounds = Cast.Sounds,
    };

    public static Sculpture Model()
    {
        var body = new Sculpture { Model = "Face", DarkestShade = 0.6f };
        // Cream fades in towards the snout between 0.05 and 0.09 in front of the head's centre.
        // The brown spot is laid on afterwards and wins where they meet; it has no mirrored twin,
        // so only the eye at positive X gets a patch.
        body.Add(
            Skull(),
            FaceShape.Coat(at =>
                fur.Towards(cream, Smooth(head.Z + 0.05, head.Z + 0.09, at.Z))
                    .Spot(brown, 1, at, head + V(0.052, 0.042, 0.055), 0.05, 0.062)
            ),
            0.0085,
            800,
            also: FaceShape.WithChin
        );
        body.Shade(FaceShape.Eyeballs());
        body.Model = "Body";
        // The nose is separate clay with its own colour. It reaches 0.182 + 0.021 = 0.203 in front
        // of the head's centre, past the snout's 0.142 + 0.044 = 0.186.
        body.Add(
            new Clay(0.02)
                .On(Bone.Head)
                .Ball(head + V(0, -0.004, 0.182), V(0.031, 0.021, 0.021))
                .Ball(head + V(0, -0.016, 0.184), V(0.015, 0.018, 0.016)),
            Dyes.Tinted("3a2226"),
            0.006,
            160
        );
        // The upper ball sits against the head and the lower one hangs from it, further out. They
        // share one clay and one bone, so the ear swings as a whole.
        Both(
            (side, sign) =>
                body.Add(
                    new Clay(0.03)
                        .On(Bone.LeftEar + side)
                        .Ball(head + V(sign * 0.098, 0.035, -0.03), V(0.02, 0.045, 0.036), Turn.Of(0, 0, sign * 20))
                        .Ball(head + V(sign * 0.12, -0.055, -0.022), V(0.019, 0.066, 0.046), Turn.Of(0, 0, sign * 10)),
                    Dyes.Tinted(brown),
                    0.01,
                    240
                )
        );

        var trunk = new Clay(0.05)
            .On(Bone.Hips)
            .Ball(V(0, 0.205, -0.215), V(0.096, 0.088, 0.105))
            .On(Bone.Spine)
            .Ball(V(0, 0.205, -0.02), V(0.097, 0.09, 0.21))
            .On(Bone.Chest)
            .Ball(V(0, 0.215, 0.19), V(0.098, 0.1, 0.11))
            .On(Bone.Neck)
            .Cone(V(0, 0.26, 0.245), head - V(0, 0.02, 0.03), 0.07, 0.06, 0.05);
        // The legs have to be part of this clay, since the coat below also paints the paws.
        trunk.AddLegs(Bones, 0.044, 0.034, V(0.05, 0.062, 0.064), 0.034, V(0.035, 0.024, 0.045));
        // Two brown patches, one over the back and one on the rump at negative X. Taking the
        // larger value keeps an overlap from being darkened twice. Cream goes on last and is
        // complete below 0.06; the trunk ends near 0.115, so only the legs get it.
        body.Add(
            trunk,
            Dyes.Tinted(fur) with
            {
                Tone = at =>
                    fur.Towards(
                            brown,
                            MathF.Max(
                                Smooth(0.12, 0.1, ((at - V(0.02, 0.28, -0.06)) * V(0.9, 0.8, 1)).Length()),
                                Smooth(0.09, 0.07, Vector3.Distance(at, V(-0.05, 0.25, -0.27)))
                            )
                        )
                        .Towards(cream, Smooth(0.075, 0.06, at.Y)),
            },
            0.0115,
            1800,
            softness: 0.035,
            also: Beasts.EachLegAlone
        );
        body.AddTail(tail, 0.026, 0.014, Dyes.Tinted(fur), 200);
        // The ring is tipped forward by 0.9 for each 1 up, close to the slope of the neck cone,
        // which rises and advances equally.
        body.Add(
            Bone.Neck,
            Dyes.Plain("collar"),
            m => m.Tube(RingAcross(V(0, 0.292, 0.272), V(0, 1, 0.9), 0.072, 18), 0.012, 6, closed: true)
        );
        body.Add(Bone.Neck, Dyes.Plain("brass"), m => m.Button(V(0, 0.238, 0.33), 0.018));
        return body;
    }
}
