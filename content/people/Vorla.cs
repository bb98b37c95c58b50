/*
 * Gives Vorla her skeleton, skirt cage and face, and builds her head, hair, bun and glasses. Model
 * starts a Sculpture, shapes the head under the name "Face", then switches to "Body" for hair,
 * clothes, legs and hands. Skull is the common ground: the drawn face, the modelled head and the
 * roll of hair are all fitted to it. Steam stands apart from Model and draws into a mesh of its
 * own, but repeats the placing of the lenses in Glasses.
 */
using Content.Pictures;
using static Content.People.Forms;

namespace Content.People;

/// <summary>
/// Dame Vorla is shaped like a school handbell: her bun is the handle, her skirt the bell.
/// Only her glasses, hair ring and brooch are red.
/// </summary>
static partial class Vorla
{
    const double Face = 1.725; // everything on the head is measured from here

    /// The hem is high enough to show her stockings; otherwise her boots would seem to belong to somebody else.
    const double Hem = 0.36;

    /// <summary>The height of the centre of her face.</summary>
    public const double FaceHeight = Face;

    /// <summary>
    /// FaceShape reads skin, so this has to stay above it. Her hands are coloured by the "skin" dye
    /// instead, so a new skin colour has to be set in both places.
    /// </summary>
    static readonly Color skin = Palette.HerSkin,
        blush = Palette.HerBlush;

    /// <summary>
    /// Bones takes this cage when it is made, so it has to be declared first. HipHeight and
    /// KneeHeight repeat Hip and Knee in Bones, and Depth repeats the flattening of the skirt in
    /// SkirtAndPetticoat; change them in pairs.
    /// </summary>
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

    public static Sculpture Model()
    {
        var body = new Sculpture { Model = "Face" };
        var head = Head(body);
        // What is added from here on belongs to the body; only Head, with the skin and eyeballs,
        // comes before the switch.
        body.Model = "Body";
        Hair(body);
        Bun(body);
        Glasses(body);
        Blouse(body);
        Cardigan(body);
        SkirtAndPetticoat(body);
        Both((side, _) => Leg(body, side));
        Both((side, _) => body.AddHand(Bones, side, Dyes.Plain("skin"), 0.82, 330));
        return body;
    }

    /// The head without nose and ears. Her drawn face is projected onto it.
    public static Clay Skull()
    {
        // Three balls make the crown, the jaw and the chin, and two more the cheeks. The melts are
        // as large as the smaller balls or larger, so these show as soft swellings and not as
        // lumps. Callers get new clay and may add to it.
        var skull = new Clay(0.05)
            .On(Bone.Head)
            .Ball(V(0, Face + 0.04, -0.005), V(0.12, 0.14, 0.128))
            .Ball(V(0, Face - 0.06, 0.022), V(0.084, 0.11, 0.09), melt: 0.06)
            .Ball(V(0, Face - 0.158, 0.066), V(0.036, 0.03, 0.032), melt: 0.055);
        Both((_, sign) => skull.Ball(V(sign * 0.068, Face - 0.042, 0.07), V(0.04, 0.032, 0.04), melt: 0.055));
        return skull;
    }

    /// <summary>
    /// Eye is given for one side only; Glasses and Steam mirror it by multiplying x with sign. The
    /// surface is the bare skull, so that the drawn face doesn't bend over the nose.
    /// </summary>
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
        // The neck follows its own bone. It reaches up to 1.605, well inside the jaw, and starts
        // at 1.365, inside the blouse, so that no gap shows at either end.
        head.On(Bone.Neck).Cone(V(0, 1.365, -0.012), V(0, 1.605, -0.008), 0.037, 0.04, 0.03);
        body.Add(
            head,
            FaceShape.Coat(at =>
            {
                // Both changes this one variable twice, so the second cheek and ear are painted
                // over the first pair, and the nose comes last.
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

    /// Her hair is combed back from a padded roll. One pale strand runs through the roll and the bun.
    static void Hair(Sculpture body)
    {
        // The angle round the head becomes 0 to 1, with 0.5 at the front; the jump at the back is
        // one whole round. The height is added so that the strands slant: 0.1 higher shifts them
        // by 0.045.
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
                // The angle goes to 110 degrees on either side, so the arch bends past its widest
                // point and ends at about the height of Face, by the ears.
                var angle = (t * 2 - 1) * 1.92;
                var at = V(Math.Sin(angle) * 0.13, Face + 0.05 + Math.Cos(angle) * 0.145, 0);
                // This puts the point on the same sloping plane that cuts the hair, so the roll
                // covers the cut edge. A point 0.1 above line comes 0.1 * 0.07 / 0.125 = 0.056
                // further forward.
                at.Z = line.Z - (at.Y - line.Y) * forward.Y / forward.Z;
                return skull.Onto(at, 0.006);
            }
        );
        // The roll is fullest on top and about 0.55 as thick at the ends. Clamp keeps the sine
        // from reaching zero there.
        body.Add(Bone.Head, coat, m => m.Tube(roll, 0.025, 8, swell: t => 0.48 + 0.52 * Math.Sin(Math.PI * Math.Clamp(t, 0.04, 0.96))));
    }

    /// The bun is round, like a ball of wool.
    static void Bun(Sculpture body)
    {
        var middle = V(0, Face + 0.262, -0.06);
        var tilt = Turn.Of(-14, 0, -24);
        var back = Quaternion.Inverse(tilt);
        // Tells how far along the winding a point lies. It is first turned back into the bun's
        // upright position; then a full turn, or a climb of 1 / 9.5 = 0.105, adds one. The relief
        // and the dye both use it, so the colours follow the strands.
        double Wound(Vector3 at)
        {
            at = Vector3.Transform(at - middle, back);
            return Math.Atan2(-at.X, at.Z) / Math.Tau + at.Y * 9.5;
        }

        var bun = new Clay(0.03)
            .On(Bone.Hair)
            .Ball(middle, V(0.138, 0.118, 0.13), tilt)
            .Cone(V(0, Face + 0.13, -0.04), middle, 0.08, 0.07, 0.02);
        // The cosine repeats with each whole step of Wound, so the jump in the angle leaves no
        // seam. The power makes broad ridges with narrow grooves, from 0.0028 above the surface to
        // 0.0112 below. The last factor keeps the stem under the bun smooth.
        bun.Relief = at =>
            0.014f * (MathF.Pow(MathF.Abs(MathF.Cos((float)(Wound(at) * Math.PI))), 0.55f) - 0.8f) * Smooth(Face + 0.14, Face + 0.19, at.Y);
        body.Add(bun, Dyes.Round("bun", Wound), 0.0095, 800);

        body.Add(
            Bone.Hair,
            Dyes.Plain("red"),
            m => m.Tube(RingAcross(V(0, Face + 0.168, -0.046), V(0, 1, -0.12), 0.086, 18), 0.017, 7, closed: true)
        );
        // Both ends are given from the middle of the bun and lie outside its half width of 0.138,
        // so the pencils stick out on both sides.
        Pencil(V(0.19, 0.085, 0.05), V(-0.18, -0.02, 0), "pencil1");
        Pencil(V(-0.15, 0.13, 0.05), V(0.18, -0.04, 0), "pencil2");

        void Pencil(Vector3 rubber, Vector3 tip, string dye)
        {
            var way = Vector3.Normalize(tip - rubber);
            rubber = rubber + middle;
            tip = tip + middle;
            // The shaft needs no caps, because the wood and the rubber begin exactly at its ends
            // and close them.
            body.Add(Bone.Hair, Dyes.Plain(dye), m => m.Tube([rubber, tip], 0.0085, 6, capped: false));
            body.Add(Bone.Hair, Dyes.Plain("wood"), m => m.Tube([tip, tip + way * 0.028f], 0.0085, 6, swell: t => 1 - t * 0.85));
            body.Add(Bone.Hair, Dyes.Plain("rubber"), m => m.Tube([rubber, rubber - way * 0.016f], 0.01, 6));
        }
    }

    static void Glasses(Sculpture body) =>
        Both(
            (_, sign) =>
            {
                // Steam works out the same centre and yaw, so change both or the steam will drift
                // off the lenses.
                var middle = FaceShape.Eye * V(sign, 1, 1) + V(sign * 0.002, -0.004, 0.036);
                var turn = Turn.Yaw(sign * 12);
                var rim = Line(
                    23,
                    t =>
                    {
                        var (y, x) = Math.SinCos(t * 23 / 24 * Math.Tau);
                        // The direction (0.76, 0.65) has a length of about 1, so the wing is at
                        // most 0.021, up and outwards. The fourth power keeps it to that corner,
                        // and Max stops the opposite corner from growing one too.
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
                        // The arm starts at the second point of the rim, 15 degrees above its
                        // outer side, and ends beside the ear.
                        m.Tube([rim[1], V(sign * 0.126, Face + 0.03, 0.06), V(sign * 0.134, Face + 0.018, -0.01)], 0.0042, 5);
                        // The bridge crosses the middle, so it is made for one side only;
                        // otherwise two would lie in the same place.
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

    /// <summary>Steam on her glasses, which hides her eyes. It goes on the bone that carries the glasses.</summary>
    public static void Steam(MeshBuilder m)
    {
        m.Use(new Material("Steamed glass") { Roughness = 0.35f, Glow = 0.35f }, "EAF3F6");
        Both(
            (_, sign) =>
            {
                // Steam hangs on the glasses' bone, so its place is counted from that bone's rest
                // position and not from the ground.
                var lens = FaceShape.Eye * V(sign, 1, 1) + V(sign * 0.002, -0.004, 0.036) - Bones.Rest[(int)Bone.Glasses];
                // The tilt ends with the using block, so the second lens doesn't inherit the first
                // one's place and turn.
                using (m.Tipped(lens.X, lens.Y, lens.Z, yaw: sign * 12))
                    m.Puff(0, 0, 0, 0.094, 0.096, 0.012, 2, 8);
            }
        );
    }
}
