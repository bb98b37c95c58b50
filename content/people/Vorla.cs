using static Content.People.Forms;

namespace Content.People;

/// <summary>Dame Vorla is a school handbell: the bun is the handle, the skirt the bell. Red belongs to her glasses, hair ring and brooch alone.</summary>
static class Vorla
{
    const double Face = 1.725; // everything on the head is measured from here

    /// High enough to show her stockings: without them her boots seem to belong to nobody.
    const double Hem = 0.36;

    /// <summary>The height of the middle of her face.</summary>
    public const double FaceHeight = Face;

    static readonly Color skin = "f6d3b8",
        blush = "f0907c";

    public static readonly SkirtCage Skirt = new(
        HipHeight: 0.91f,
        KneeHeight: 0.48f,
        HemHeight: (float)Hem,
        KneeWidth: 0.245f,
        HemWidth: 0.31f,
        LegWidth: 0.12f,
        Depth: 0.88f
    );

    public static readonly Biped Bones = new(
        new()
        {
            Ankle = 0.085f,
            Knee = 0.48f,
            Hip = 0.91f,
            Waist = 1.06f,
            Chest = 1.19f,
            Shoulder = 1.335f,
            Neck = 1.385f,
            Head = 1.585f,
            Face = (float)Face,
            HipWidth = 0.07f,
            ShoulderWidth = 0.112f,
            UpperArm = 0.31f,
            Forearm = 0.30f,
            Hand = 0.19f,
            Foot = 0.23f,
            ArmsDown = 44,
        },
        Skirt
    )
    {
        HeadScale = 1.1f,
    };

    public static readonly Dyes Dyes = new(
        "Vorla's clothes",
        """
        wool: 2f7f7b 80
        edge: 1f5a5e
        cream: fbf0dc
        red: da4a3a
        brass: e9b04a
        stocking: f0a21e, fbeed6
        pencil1: f2b632
        pencil2: 3f9a94
        wood: f3d9b0
        rubber: ee8f9a
        white: ffffff
        skirt: 70405f 76, e9b04a 2, 70405f 3, 5a2c4b 16, e9b04a 3
        boot: 4a2a40
        hair: 563149 22, 4a2940 2, 5d3650 16, 4a2940 2, 563149 16, 4a2940 2, 5d3650 15, e4d8e6 5, 5d3650 2, e4d8e6 1, 4a2940 2, 563149 12, 4a2940 2, 5d3650 16, 4a2940 2, 563149 20
        bun: 563149 7, 5d3650 6, 4a2940 1, e9e0ea 3, 4a2940 1, 563149 3
        lining: 6b3558
        frill: fbf0dc
        """
    );

    /// <summary>Her bathing dress: hoops from neck to knee, bare arms and legs.</summary>
    public static readonly Dyes BathingDress = Dyes.With(
        "Vorla's bathing dress",
        "wool: " + string.Concat(Enumerable.Repeat("3d7fc4 4, ffffff 4, ", 5)) + "3d7fc4 4, f6d3b8 36",
        "edge: ffffff",
        "cream: ffffff",
        "frill: ffffff",
        "brass: ffffff",
        "stocking: f6d3b8",
        "skirt: " + string.Concat(Enumerable.Repeat("3d7fc4 6, ffffff 6, ", 5)) + "3d7fc4 6",
        "boot: 3d7fc4",
        "lining: 2c5c94"
    );

    public static readonly Material Bathing = BathingDress.Cloth;

    public static readonly Picture UsualClothes = Dyes.Cloth.Picture!;

    /// <summary>What hangs in her wardrobe beside her usual clothes. Red stays with glasses, hair ring and brooch, and the boots dark.</summary>
    public static readonly Dyes[] Costumes =
    [
        Dyes.With(
            "Vorla in blue",
            "wool: 3a86cf 80",
            "edge: 23588f",
            "stocking: 7fa9bd, f2efe0",
            "skirt: d39a35 76, fbf0dc 2, d39a35 3, a8701f 16, fbf0dc 3",
            "boot: 33303c",
            "lining: 8a5a1e"
        ),
        Dyes.With(
            "Vorla in lilac",
            "wool: 8f7ab8 80",
            "edge: 5d4a86",
            "stocking: e0c25a, fbeed6",
            "skirt: 3d6a50 76, e9d08a 2, 3d6a50 3, 2c5040 16, e9d08a 3",
            "boot: 30382f",
            "lining: 335340"
        ),
    ];

    public static Sculpture Model()
    {
        var body = new Sculpture { Model = "Face" };
        var head = Head(body);
        body.Model = "Body";
        Hair(body);
        Bun(body);
        Glasses(body);
        Blouse(body);
        Cardigan(body);
        SkirtAndPetticoat(body);
        Both((side, _) => Leg(body, side));
        Both((side, _) => body.AddHand(Bones, side, Dyes.Tinted(skin), 0.82, 330));
        return body;
    }

    /// The head without nose and ears; the drawn face lies on it.
    static Clay Skull()
    {
        var skull = new Clay(0.05)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.04, -0.005), V(0.12, 0.14, 0.128))
            .Ball(V(0, Face - 0.06, 0.022), V(0.084, 0.11, 0.09), melt: 0.06)
            .Ball(V(0, Face - 0.158, 0.066), V(0.036, 0.03, 0.032), melt: 0.055);
        Both((_, sign) => skull.Ball(V(sign * 0.068, Face - 0.042, 0.07), V(0.04, 0.032, 0.04), melt: 0.055));
        return skull;
    }

    public static readonly FaceShape FaceShape = new()
    {
        Surface = new(new(0, (float)Face), new(0.14f, 0.22f), 0.32f, Skull().Distance),
        Eye = V(0.052, Face + 0.014, 0.094),
        EyeSize = V(0.041, 0.047, 0.034),
        EyeYaw = 14,
        PupilSize = 0.25f,
        IrisSize = 0.5f,
        BrowHeight = 0.07f,
        BrowFrom = 0.014f,
        BrowLength = 0.086f,
        BrowThickness = 0.0125f,
        BrowLift = 0.02f,
        BrowTravel = 0.036f,
        Mouth = V(0, Face - 0.1, 0),
        MouthWidth = 0.038f,
        MouthHeight = 0.085f,
        LipThickness = 0.0062f,
        JawDrop = 0.075f,
        JawSoftness = 0.045f,
        Cheek = V(0.074, Face - 0.058, 0.09),
        CheekSize = 0.092f,
        Skin = skin,
        Iris = "86b554",
        Lid = "cfa3b4",
        Lash = "3a2236",
        Brow = "44253c",
        Lip = "bb3a44",
        Sounds = Cast.Sounds,
    };

    static Clay Head(Sculpture body)
    {
        var head = Skull();
        head.Cone(V(0, Face + 0.02, 0.115), V(0, Face - 0.03, 0.212), 0.013, 0.0185, 0.035);
        Both(
            (_, sign) =>
                head.Ball(V(sign * 0.016, Face - 0.036, 0.155), 0.013, 0.02)
                    .Ball(V(sign * 0.122, Face - 0.01, -0.012), V(0.014, 0.036, 0.024), Turn.Of(0, sign * 20, sign * -10), 0.012)
        );
        head.On(Bone.Neck).Cone(V(0, 1.365, -0.012), V(0, 1.605, -0.008), 0.037, 0.04, 0.03);
        body.Add(
            head,
            FaceShape.Coat(at =>
            {
                var tone = skin;
                Both(
                    (_, sign) =>
                        tone = tone.Spot(blush, 0.6, at, V(sign * 0.078, Face - 0.052, 0.095), 0.012, 0.055)
                            .Spot(blush, 0.5, at, V(sign * 0.132, Face - 0.01, 0), 0.01, 0.035)
                );
                return tone.Spot("ee7f70", 0.8, at, V(0, Face - 0.03, 0.222), 0.012, 0.05);
            }),
            0.0085,
            900,
            softness: 0.03,
            also: FaceShape.WithChin
        );
        body.Shade(FaceShape.Eyeballs());
        return head;
    }

    /// Combed back from a padded roll; one pale strand runs through roll and bun.
    static void Hair(Sculpture body)
    {
        var coat = Dyes.Round("hair", at => Math.Atan2(at.X, at.Z + 0.05) / Math.Tau + 0.5 + (at.Y - Face) * 0.45);
        var line = V(0, Face + 0.03, -0.006);
        var forward = Vector3.Normalize(V(0, -0.07, 0.125));
        var hair = new Clay(0.03)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.045, -0.014), V(0.13, 0.145, 0.13))
            .Ball(V(0, Face - 0.04, -0.065), V(0.092, 0.09, 0.062), melt: 0.05)
            .Cut(line, forward, 0.004);
        body.Add(hair, coat, 0.009, 420);

        var skull = Skull();
        var roll = Line(
            18,
            t =>
            {
                var angle = (t * 2 - 1) * 1.92;
                var at = V(Math.Sin(angle) * 0.13, Face + 0.05 + Math.Cos(angle) * 0.145, 0);
                at.Z = line.Z - (at.Y - line.Y) * forward.Y / forward.Z;
                return skull.Onto(at, 0.006);
            }
        );
        body.Add(Bone.Head, coat, m => m.Tube(roll, 0.025, 8, swell: t => 0.48 + 0.52 * Math.Sin(Math.PI * Math.Clamp(t, 0.04, 0.96))));
    }

    /// A wound ball: pointed, it would look like something else.
    static void Bun(Sculpture body)
    {
        var middle = V(0, Face + 0.262, -0.06);
        var tilt = Turn.Of(-14, 0, -24);
        var back = Quaternion.Inverse(tilt);
        double Wound(Vector3 at)
        {
            at = Vector3.Transform(at - middle, back);
            return Math.Atan2(-at.X, at.Z) / Math.Tau + at.Y * 9.5;
        }

        var bun = new Clay(0.03)
            .On(Bone.Hair)
            .Ball(middle, V(0.138, 0.118, 0.13), tilt)
            .Cone(V(0, Face + 0.13, -0.04), middle, 0.08, 0.07, 0.02);
        bun.Relief = at =>
            0.014f * (MathF.Pow(MathF.Abs(MathF.Cos((float)(Wound(at) * Math.PI))), 0.55f) - 0.8f) * Smooth(Face + 0.14, Face + 0.19, at.Y);
        body.Add(bun, Dyes.Round("bun", Wound), 0.0095, 800);

        body.Add(
            Bone.Hair,
            Dyes.Plain("red"),
            m => m.Tube(RingAcross(V(0, Face + 0.168, -0.046), V(0, 1, -0.12), 0.086, 18), 0.017, 7, closed: true)
        );
        Pencil(V(0.19, 0.085, 0.05), V(-0.18, -0.02, 0), "pencil1");
        Pencil(V(-0.15, 0.13, 0.05), V(0.18, -0.04, 0), "pencil2");

        void Pencil(Vector3 rubber, Vector3 tip, string dye)
        {
            var way = Vector3.Normalize(tip - rubber);
            rubber = rubber + middle;
            tip = tip + middle;
            body.Add(Bone.Hair, Dyes.Plain(dye), m => m.Tube([rubber, tip], 0.0085, 6, capped: false));
            body.Add(Bone.Hair, Dyes.Plain("wood"), m => m.Tube([tip, tip + way * 0.028f], 0.0085, 6, swell: t => 1 - t * 0.85));
            body.Add(Bone.Hair, Dyes.Plain("rubber"), m => m.Tube([rubber, rubber - way * 0.016f], 0.01, 6));
        }
    }

    static void Glasses(Sculpture body) =>
        Both(
            (_, sign) =>
            {
                var middle = FaceShape.Eye * V(sign, 1, 1) + V(sign * 0.002, -0.004, 0.036);
                var turn = Turn.Yaw(sign * 12);
                var rim = Line(
                    23,
                    t =>
                    {
                        var (y, x) = Math.SinCos(t * 23 / 24 * Math.Tau);
                        var wing = Math.Pow(Math.Max(0, x * 0.76 + y * 0.65), 4) * 0.021;
                        return middle + Vector3.Transform(V(sign * (x * 0.046 + wing), y * 0.047 + wing * 0.75, 0), turn);
                    }
                );
                body.Add(
                    Bone.Glasses,
                    Dyes.Plain("red"),
                    m =>
                    {
                        m.Tube(rim, 0.0055, 6, closed: true);
                        m.Tube([rim[1], V(sign * 0.126, Face + 0.03, 0.06), V(sign * 0.134, Face + 0.018, -0.01)], 0.0042, 5);
                        if (sign == 1)
                            m.Tube(
                                Line(
                                    4,
                                    t =>
                                        V(
                                            (t * 2 - 1) * 0.0125,
                                            Face + 0.03 - 0.009 * Math.Pow(t * 2 - 1, 2),
                                            0.146 - 0.006 * Math.Pow(t * 2 - 1, 2)
                                        )
                                ),
                                0.005,
                                5
                            );
                    }
                );
            }
        );

    static void Blouse(Sculpture body)
    {
        var blouse = new Clay(0.03)
            .On(Bone.Chest)
            .Ball(V(0, 1.265, 0), V(0.1, 0.105, 0.084))
            .Cone(V(0, 1.33, -0.005), V(0, 1.435, -0.008), 0.054, 0.043, 0.03);
        body.Add(blouse, Dyes.Plain("cream"), 0.012, 240, softness: 0.04);
        body.Add(
            Bone.NeckBend,
            Dyes.Plain("cream"),
            m =>
                m.Sheet(
                    24,
                    2,
                    (u, t) =>
                    {
                        var wave = Math.Cos(u * Math.Tau * 8);
                        var radius = 0.044 + 0.014 * t + 0.006 * t * wave;
                        return V(
                            Math.Sin(u * Math.Tau) * radius,
                            1.425 + 0.026 * t + 0.004 * t * wave,
                            -0.008 + Math.Cos(u * Math.Tau) * radius
                        );
                    },
                    closed: true
                )
        );
        body.Add(Bone.Chest, Dyes.Plain("red"), m => m.Button(blouse.FrontAt(0, 1.405, 0.004), 0.018));
    }

    /// <summary>Below the shoulder a sleeve follows its own bone and bends only at the elbow, or her arms would curve like hoses.</summary>
    static List<(Bone, float)> StiffSleeves(Vector3 at, List<(Bone Bone, float Weight)> bones)
    {
        var stiffness = Mix(1, 3.5, Smooth(0.17, 0.23, Math.Abs(at.X)));
        return bones.ConvertAll(bone => (bone.Bone, (float)Math.Pow(bone.Weight, stiffness)));
    }

    static void Cardigan(Sculpture body)
    {
        var wool = new Clay(0.045)
            .On(Bone.Chest)
            .Ball(V(0, 1.225, -0.002), V(0.122, 0.135, 0.098))
            .Cone(V(-0.075, 1.325, -0.008), V(0.075, 1.325, -0.008), 0.044, 0.044, 0.05)
            .On(Bone.Spine)
            .Ball(V(0, 1.07, 0), V(0.09, 0.1, 0.078), melt: 0.05)
            .On(Bone.Hips)
            .Ball(V(0, 0.935, 0), V(0.17, 0.085, 0.142), melt: 0.07);
        Both(
            (side, sign) =>
            {
                var along = Bones.ArmWay(side);
                Vector3 shoulder = Bones.Rest[(int)Bone.LeftArm + side],
                    elbow = Bones.Rest[(int)Bone.LeftForearm + side],
                    wrist = Bones.Rest[(int)Bone.LeftHand + side];
                wool.On(Bone.LeftArm + side)
                    .Ball(shoulder + along * 0.04f + V(0, 0.012, 0), V(0.066, 0.058, 0.058), Turn.Of(0, 0, -sign * 42), 0.035)
                    .Cone(shoulder + along * 0.03f, elbow, 0.047, 0.036, 0.03);
                wool.On(Bone.LeftArm + side).Ball(elbow, V(0.04, 0.04, 0.04), melt: 0.01);
                wool.On(Bone.LeftForearm + side)
                    .Ball(elbow, V(0.04, 0.04, 0.04), melt: 0.002)
                    .Cone(elbow, wrist - along * 0.02f, 0.036, 0.033, 0.01);
                body.Add(
                    Bone.LeftForearm + side,
                    Dyes.Plain("edge"),
                    m => m.Tube(RingAcross(wrist - along * 0.022f, along, 0.031, 12), 0.013, 6, closed: true)
                );
                body.Add(
                    Bone.LeftForearm + side,
                    Dyes.Plain("cream"),
                    m => m.Tube(RingAcross(wrist - along * 0.004f, along, 0.025, 12), 0.01, 5, closed: true)
                );
            }
        );
        wool.Cut(V(0, 0.895, 0), V(0, -1, 0), 0.01);
        // The row runs up the body and then down the sleeves, so that other clothes can have hoops and bare arms.
        var knit = Dyes.Stripes(
            "wool",
            at =>
                Mix(
                    0.02 + (at.Y - 0.88),
                    0.8,
                    Smooth(0.11, 0.17, Math.Abs(at.X)) * Math.Max(Smooth(1.05, 1.15, at.Y), Smooth(0.2, 0.24, Math.Abs(at.X)))
                )
        );
        body.Add(wool, knit, 0.0125, 1450, softness: 0.028, also: StiffSleeves);

        // Cloth is never cut open: a patch of blouse lies on the wool, and bands hide its edge.
        double Opening(double t) => Mix(0.06, 0.001, Math.Pow(t, 0.85));
        body.AddOn(
            wool,
            Dyes.Plain("cream"),
            m =>
                m.Sheet(
                    4,
                    7,
                    (u, t) => wool.FrontAt((u * 2 - 1) * Opening(t), Math.Min(Mix(1.385, 1.13, t), 1.372), 0.0025),
                    flipped: true
                ),
            0.028
        );
        body.AddOn(
            wool,
            Dyes.Plain("edge"),
            m =>
            {
                Both((_, sign) => m.Band(wool, Line(7, t => wool.FrontAt(sign * Opening(t), Mix(1.372, 1.13, t))), 0.0115, 0.0065));
                m.Band(wool, Line(4, t => wool.FrontAt(0, Mix(1.13, 0.905, t))), 0.0115, 0.0065);
                m.Band(
                    wool,
                    Line(19, t => V(Math.Sin(t * 0.95 * Math.Tau) * 0.16, 0.902, Math.Cos(t * 0.95 * Math.Tau) * 0.135)),
                    0.0155,
                    0.0093,
                    closed: true
                );
            },
            0.028
        );
        body.AddOn(
            wool,
            Dyes.Plain("brass"),
            m =>
            {
                for (var i = 0; i < 4; i++)
                    m.Button(wool.FrontAt(0.002, 1.105 - i * 0.048, 0.007), 0.012);
            }
        );
    }

    static void SkirtAndPetticoat(Sculpture body)
    {
        Vector3 Bell(double u, double t, double inside = 0, double folds = 1)
        {
            var radius =
                0.078
                + 0.1 * Smooth(0, 0.36, t)
                + 0.01 * t
                + 0.125 * Math.Pow(t, 3.4)
                + folds * (0.001 + 0.011 * t) * Math.Cos(u * Math.Tau * 10)
                - inside;
            return V(Math.Sin(u * Math.Tau) * radius, Mix(1.02, Hem, t), Math.Cos(u * Math.Tau) * radius * 0.88);
        }

        body.AddCloth(
            Dyes.Stripes("skirt", at => (1.02 - at.Y) / (1.02 - Hem) * 0.98),
            m => m.Sheet(40, 9, (u, t) => Bell(u, t), closed: true, flipped: true),
            Skirt.BonesAt
        );
        body.AddCloth(
            Dyes.Plain("lining"),
            // Hung on the skirt's own points, or the two would come through each other wherever she sits.
            m => m.Sheet(40, 8, (u, t) => t == 0 ? Bell(u, 1) : Bell(u, 1 - t * 8 / 9, 0.02, folds: 0), closed: true, flipped: true),
            Skirt.BonesAt
        );
        body.AddCloth(
            Dyes.Plain("frill"),
            m =>
            {
                // From inside too: when she sits, one looks into her skirt.
                m.Sheet(40, 1, (u, t) => Frill(u, t), closed: true, flipped: true);
                m.Sheet(40, 1, (u, t) => Frill(u, t, 0.003), closed: true);
            },
            Skirt.BonesAt
        );

        Vector3 Frill(double u, double t, double inside = 0) =>
            Bell(u, Mix(0.93, 1, t), 0.032 + inside, folds: 0) with
            {
                Y = (float)(Hem + Mix(0.04, -0.022, t)),
            };
    }

    static void Leg(Sculpture body, int side)
    {
        Vector3 hip = Bones.Rest[(int)Bone.LeftThigh + side],
            knee = Bones.Rest[(int)Bone.LeftShin + side],
            ankle = Bones.Rest[(int)Bone.LeftFoot + side];
        var calf = ankle + V(0, 0.22, -0.008);
        body.Add(
            new Clay(0.01)
                .On(Bone.LeftThigh + side)
                .Cone(knee + V(0, 0.16, 0), knee, 0.052, 0.045)
                .On(Bone.LeftShin + side)
                .Cone(knee, calf, 0.044, 0.048)
                .Cone(calf, ankle, 0.048, 0.029),
            Dyes.Stripes("stocking", at => at.Y / 0.09),
            0.013,
            220,
            softness: 0.03
        );
        body.Add(
            new Clay(0.02)
                .On(Bone.Hips)
                .Ball(V(0, hip.Y, 0), V(0.05, 0.04, 0.04))
                .On(Bone.LeftThigh + side)
                .Cone(hip + V(0, -0.13, 0), knee + V(0, 0.1, 0), 0.038, 0.05)
                .Ring(knee + V(0, 0.075, 0), 0.046, 0.046, 0.013, 0.01),
            Dyes.Plain("cream"),
            0.016,
            130,
            softness: 0.03
        );

        double length = Bones.Measures.Foot;
        body.Add(
            new Clay(0.03)
                .On(Bone.LeftFoot + side)
                .Cone(ankle + V(0, 0.06, -0.01), ankle + V(0, -0.035, 0), 0.038, 0.036)
                .Ball(V(ankle.X, 0.035, length * 0.22), V(0.037, 0.032, length * 0.36), melt: 0.03)
                .Cone(V(ankle.X, 0.028, length * 0.45), V(ankle.X, 0.024, length * 0.74), 0.026, 0.01, 0.03)
                .Cone(V(ankle.X, 0.05, -0.012), V(ankle.X, 0.012, -0.014), 0.026, 0.018, 0.01)
                .Ring(ankle + V(0, 0.075, -0.012), 0.036, 0.036, 0.008, 0.004)
                .Cut(V(0, 0.004, 0), V(0, -1, 0), 0.004),
            Dyes.Plain("boot"),
            0.011,
            240
        );
    }
}
