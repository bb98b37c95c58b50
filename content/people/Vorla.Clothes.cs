/*
 * Holds the colours of Vorla's outfits and shapes her blouse, cardigan, skirt and legs. Model
 * calls the building methods with the sculpture they add to, and they take joints from Bones, the
 * cloth's bones from Skirt and the lower edge from Hem. The shapes are the same for every outfit:
 * a costume only gives other colours to the names in Dyes, so those names are the link between the
 * two. Trimmings are laid on a finished lump of clay with FrontAt, so the clay has to be complete
 * before they are placed.
 */
using static Content.People.Forms;

namespace Content.People;

/// <summary>What she wears, what else hangs in her wardrobe, and how it is cut.</summary>
static partial class Vorla
{
    /// <summary>
    /// This has to stay above BathingDress, UsualClothes and Costumes, which are made from it,
    /// because static fields are set in the order they are written. In "wool" the numbers add up to
    /// 80 here and also in the bathing dress: five pairs of 8, then 4 and 36.
    /// </summary>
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
        skin: f6d3b8
        skirt: 70405f 76, e9b04a 2, 70405f 3, 5a2c4b 16, e9b04a 3
        boot: 4a2a40
        hair: 563149 22, 4a2940 2, 5d3650 16, 4a2940 2, 563149 16, 4a2940 2, 5d3650 15, e4d8e6 5, 5d3650 2, e4d8e6 1, 4a2940 2, 563149 12, 4a2940 2, 5d3650 16, 4a2940 2, 563149 20
        bun: 563149 7, 5d3650 6, 4a2940 1, e9e0ea 3, 4a2940 1, 563149 3
        lining: 6b3558
        frill: fbf0dc
        """
    );

    /// <summary>Her bathing dress: blue and white stripes from neck to knee, with bare arms and legs.</summary>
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

    /// <summary>The other outfits in her wardrobe. As in her usual clothes, only her glasses, hair ring and brooch are red.</summary>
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

    static void Blouse(Sculpture body)
    {
        // Most of this lump is hidden inside the cardigan. What shows is the neck, which rises to
        // 1.435 while the wool ends near 1.37. The blouse seen in the cardigan's opening is a
        // separate patch, made in Cardigan.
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
                        // The wave is multiplied by t, so the collar starts as a plain circle that
                        // fits the neck (0.044 against 0.043) and is frilled only towards its free
                        // edge, where the radius runs between 0.052 and 0.064.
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

    /// <summary>
    /// Below the shoulder a sleeve follows its own bone and bends only at the elbow;
    /// otherwise her arms would curve like hoses.
    /// </summary>
    static List<(Bone, float)> StiffSleeves(Vector3 at, List<(Bone Bone, float Weight)> bones)
    {
        // The exponent stays 1 up to 0.17 from the middle, so the body keeps its soft weights, and
        // climbs to 3.5 at 0.23, out on the sleeve.
        var stiffness = Mix(1, 3.5, Smooth(0.17, 0.23, Math.Abs(at.X)));
        // A power above 1 widens the gap between weights: 0.8 and 0.2 become about 0.458 and
        // 0.0036, so a lead of 4 to 1 grows to 128 to 1. Equal weights stay equal, which is why
        // the elbow can still bend. The results no longer add up to 1.
        return bones.ConvertAll(bone => (bone.Bone, (float)Math.Pow(bone.Weight, stiffness)));
    }

    static void Cardigan(Sculpture body)
    {
        // Body and sleeves are one lump, so that they melt together at the shoulders. On names the
        // bone for the shapes after it, so a shape put in a different place in the chain may
        // follow the wrong bone.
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
                // The same ball is made for the upper arm and again for the forearm, so both bones
                // have clay at the elbow and share the bend.
                wool.On(Bone.LeftArm + side).Ball(elbow, V(0.04, 0.04, 0.04), melt: 0.01);
                wool.On(Bone.LeftForearm + side)
                    .Ball(elbow, V(0.04, 0.04, 0.04), melt: 0.002)
                    .Cone(elbow, wrist - along * 0.02f, 0.036, 0.033, 0.01);
                // This ring sits where the wool ends, 0.02 before the wrist, and hides its edge.
                // The narrower cream ring after it lies nearer the hand and looks like the
                // blouse's cuff.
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
        // The hips reach down to 0.85, and this cuts them level at 0.895. The hem band at 0.902
        // covers the cut, so move both together.
        wool.Cut(V(0, 0.895, 0), V(0, -1, 0), 0.01);
        // The stripes run up the body first and then down the sleeves, so that another outfit can have a striped body and bare arms.
        var knit = Dyes.Stripes(
            "wool",
            at =>
                Mix(
                    0.02 + (at.Y - 0.88),
                    0.8,
                    Smooth(0.11, 0.17, Math.Abs(at.X)) * Math.Max(Smooth(1.05, 1.15, at.Y), Smooth(0.2, 0.24, Math.Abs(at.X)))
                )
        );
        // On the chest at y = 1.2 the knit reads its stripes at 0.02 + 0.32 = 0.34, and beyond
        // 0.24 from the middle at 0.8. The test of height keeps the hips, which are as wide as the
        // start of the sleeves, from being coloured as sleeves.
        body.Add(wool, knit, 0.0125, 1450, softness: 0.028, also: StiffSleeves);

        // The cardigan isn't cut open: a patch of blouse lies on the wool, and bands hide its edge.
        double Opening(double t) => Mix(0.06, 0.001, Math.Pow(t, 0.85));
        // Min holds the top row at 1.372, where the edge bands begin; otherwise it would lie at
        // 1.385 and stick out above them. The lift of 0.0025 keeps the patch from sinking into the
        // wool.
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
                // The loop covers 0.95 of a turn and closed adds the last stretch, so no point is
                // doubled.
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
            // The radius grows from about 0.078 at the waist to 0.313 at the hem, mostly near the
            // bottom because of the power 3.4. Ten folds deepen on the way down, from 0.001 to
            // 0.012. The hem should stay close to Skirt.HemWidth, 0.31, since that cage moves the
            // cloth.
            var radius =
                0.078
                + 0.1 * Smooth(0, 0.36, t)
                + 0.01 * t
                + 0.125 * Math.Pow(t, 3.4)
                + folds * (0.001 + 0.011 * t) * Math.Cos(u * Math.Tau * 10)
                - inside;
            // The factor 0.88 flattens the bell from front to back and matches Skirt.Depth.
            return V(Math.Sin(u * Math.Tau) * radius, Mix(1.02, Hem, t), Math.Cos(u * Math.Tau) * radius * 0.88);
        }

        body.AddCloth(
            Dyes.Stripes("skirt", at => (1.02 - at.Y) / (1.02 - Hem) * 0.98),
            m => m.Sheet(40, 9, (u, t) => Bell(u, t), closed: true, flipped: true),
            Skirt.BonesAt
        );
        body.AddCloth(
            Dyes.Plain("lining"),
            // The lining uses the skirt's own vertices; otherwise the two would poke through each other when she sits.
            m =>
            {
                // The rows run upwards from the hem, which turns the sheet's face inwards though
                // it is flipped like the skirt. The first row is the skirt's own hem; the next, at
                // t = 1/8, falls on 8/9, the skirt's next row, and so on up to 1/9.
                m.Sheet(40, 8, (u, t) => t == 0 ? Bell(u, 1) : Bell(u, 1 - t * 8 / 9, 0.02, folds: 0), closed: true, flipped: true);
                // The frill has a lining too, because the inside of her skirt can be seen when she sits.
                m.Sheet(40, 1, (u, t) => Frill(u, t, 0.003), closed: true);
            },
            Skirt.BonesAt
        );
        body.AddCloth(Dyes.Plain("frill"), m => m.Sheet(40, 1, (u, t) => Frill(u, t), closed: true, flipped: true), Skirt.BonesAt);

        // Only the radius comes from Bell. The height is replaced and runs from 0.04 above the hem
        // to 0.022 below it, so the upper edge stays hidden and a narrow strip shows.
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
        // The stocking starts 0.16 above the knee, higher than the frilled cuff of the white leg
        // at 0.075, so no gap opens between them. The cones share their radius at the calf, 0.048.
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
        // Lengths follow the foot's measure: with 0.23 the toe cone ends at z = 0.17. The sole and
        // heel have fixed heights above the ground, and the cut at 0.004 makes them flat
        // underneath.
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
