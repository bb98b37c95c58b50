/*
 * Builds a girl from clay shapes, tubes and bands that hang on bones. Model returns the whole
 * figure, Arms returns only her arms, on bones of their own, and Leg adds a single leg to whatever
 * sculpture it is given. The jumper must be shaped before the dungarees, because Dungarees lays
 * the straps on that same clay. In the same way, the cloth must be complete before the buttons and
 * the pocket ask it where its front is. Clothes find their colours by row name in Dyes, which
 * throws for a name it lacks.
 */
using Content.Pictures;
using static Content.People.Forms;

namespace Content.People;

/// <summary>The girl: a woolly cloud of hair over yellow and teal.</summary>
static class Welna
{
    /// <summary>
    /// The curls, the hollow for the face and the pompoms are placed relative to this height. The
    /// head is built without it, so changing it moves only the hair.
    /// </summary>
    const double Face = 0.985;

    static readonly Color skin = Palette.WelnasSkin,
        blush = "c9543f",
        hair = Palette.WelnasHair;

    /// <summary>
    /// The white row must stay although no garment here asks for it: Dyes.Tinted, which colours the
    /// hair, looks it up and would throw without it. In the sleeve row the parts add up to 7, so
    /// the first colour takes 4/7 of each run.
    /// </summary>
    public static readonly Dyes Dyes = new(
        "Welna's clothes",
        """
        white: ffffff
        sleeve: ffc93c 4, 2a9d8f 1, fff6e0 1, 2a9d8f 1
        cuff: ffc545
        sock: fbeed6 3, d63f34 1
        dungarees: 2f9c95
        boot: f0705a
        sole: fff1da
        """
    );

    public static readonly FaceShape FaceShape = Children.FaceShape(
        skin,
        blush,
        iris: "7a4a26",
        brow: "3a2122",
        lip: "8a3a34",
        lashes: 0.11,
        browHeight: 0.064,
        browTravel: 0.024,
        browLift: 0.009
    );

    public static Sculpture Arms()
    {
        var arms = new Sculpture();
        arms.AddArms(Children.OwnArms, skin, Dyes, stripes: 0.94, fineness: 3.6);
        return arms;
    }

    public static Sculpture Model()
    {
        var body = new Sculpture();
        body.AddHead(FaceShape, blush);
        Hair(body);
        var jumper = new Clay(0.05)
            .On(Bone.Chest)
            .Ball(V(0, 0.66, 0), V(0.116, 0.105, 0.094))
            .On(Bone.Spine)
            .Ball(V(0, 0.565, 0.004), V(0.112, 0.095, 0.096));
        body.Add(jumper, Dyes.Plain("cuff"), 0.013, 420, softness: 0.03);
        body.Add(
            Bone.Chest,
            Dyes.Plain("cuff"),
            m => m.Tube(RingAcross(V(0, 0.768, -0.004), Vector3.UnitY, 0.05, 18), 0.016, 7, closed: true)
        );
        body.AddArms(Children.Bones, skin, Dyes, stripes: 0.94);
        Dungarees(body, jumper);
        Both((side, _) => Leg(body, side));
        return body;
    }

    /// <summary>
    /// Side is 0 for the left and 1 for the right. It is added to a left bone, which relies on the
    /// right bone coming directly after it in Bone.
    /// </summary>
    public static void Leg(Sculpture body, int side, double fineness = 1)
    {
        body.AddLeg(side, null, Dyes, sock: 0.185, stripes: 0.05, fineness);
        body.AddShoe(Children.Bones, side, Dyes.Plain("boot"), Dyes.Plain("sole"), 0.043, shaft: 0.035, fineness);
        var ankle = Children.Bones.Rest[(int)Bone.LeftFoot + side];
        body.Add(
            Bone.LeftFoot + side,
            Dyes.Plain("sole"),
            m => m.Tube(RingAcross(ankle + V(0, 0.055, -0.005), Vector3.UnitY, 0.038), 0.011, 6, closed: true)
        );
    }

    /// Rings of curls round the head, and two big pompoms.
    static void Hair(Sculpture body)
    {
        var coat = Dyes.Tinted(hair);
        // The fixed seed gives the same curls each time she is built.
        var random = new Random(5);
        var curls = new Clay(0.01).On(Bone.Head).Ball(V(0, Face + 0.03, -0.035), V(0.146, 0.146, 0.136));
        // Each ring has a number of curls, an angle above the horizontal and a shift in steps. The
        // half steps put the curls of one ring over the gaps of the ring below.
        foreach (var (count, degrees, shift) in ((int, double, double)[])[(11, 14, 0), (11, 38, 0.5), (8, 62, 0), (4, 84, 0.5)])
            for (var i = 0; i < count; i++)
            {
                var (up, flat) = Math.SinCos(degrees * Math.PI / 180);
                var (x, z) = Math.SinCos((i + shift) / count * Math.Tau);
                var way = V(x * flat, up, z * flat);
                // In the lowest ring this drops five of the eleven curls, those within 72 degrees
                // of straight ahead.
                if (degrees < 20 && way.Z > 0.3)
                    continue; // no curls in front of the face
                // Curls at the front are raised, and those furthest forward are also pushed back,
                // which keeps the fringe off the face. In the ring at 38 degrees, the four front
                // curls have a Z of 0.52 or 0.76 and get both; the next ones, at 0.11, get
                // neither.
                var place =
                    V(0, Face + 0.018 + (way.Z > 0.2 ? 0.036 : 0), -0.014 - (way.Z > 0.5 ? 0.022 : 0)) + way * V(0.15, 0.148, 0.146);
                curls.Ball(place, 0.036 + 0.007 * random.NextDouble());
            }
        // Three balls fill the nape. The ball that is cut away then opens the hair for the face,
        // from 0.04 forwards.
        curls
            .Ball(V(0.09, Face - 0.06, -0.095), 0.05)
            .Ball(V(-0.09, Face - 0.06, -0.095), 0.05)
            .Ball(V(0, Face - 0.07, -0.115), 0.055)
            .CutBall(V(0, Face - 0.04, 0.15), V(0.135, 0.125, 0.11), 0.015);
        body.Add(curls, coat, 0.011, 1300);

        Both(
            (_, sign) =>
            {
                var middle = V(sign * 0.17, Face + 0.15, -0.03);
                // The pompom hangs on the hair bone and its tie on the head, so the pompom can
                // swing while the tie stays put.
                body.Add(Pompom(new Clay(0.01).On(Bone.Hair), middle, 0.062, 0.056, 0.031, 14), coat, 0.012, 460);
                body.Add(
                    Bone.Head,
                    Dyes.Plain("boot"),
                    m => m.Tube(RingAcross(V(sign * 0.122, Face + 0.115, -0.028), V(sign * 0.8, 0.6, 0), 0.034), 0.013, 7, closed: true)
                );
            }
        );
    }

    static void Dungarees(Sculpture body, Clay jumper)
    {
        var cloth = new Clay(0.04)
            .On(Bone.Chest)
            .Ball(V(0, 0.61, 0.004), V(0.122, 0.09, 0.106))
            .On(Bone.Spine)
            .Ball(V(0, 0.545, 0.002), V(0.122, 0.07, 0.106))
            .On(Bone.Hips)
            .Ball(V(0, 0.485, 0.002), V(0.118, 0.08, 0.104), melt: 0.06);
        Both(
            (side, sign) =>
            {
                Vector3 hip = Children.Bones.Rest[(int)Bone.LeftThigh + side],
                    knee = Children.Bones.Rest[(int)Bone.LeftShin + side] + V(sign * 0.008, 0, 0);
                cloth.On(Bone.LeftThigh + side).Cone(hip + V(0, -0.01, 0), knee + V(0, 0.03, 0), 0.06, 0.06, 0.02);
                cloth.On(Bone.LeftShin + side).Cone(knee + V(0, 0.03, 0), knee + V(0, -0.035, 0), 0.06, 0.058, 0.01);
                body.Add(
                    Bone.LeftShin + side,
                    Dyes.Plain("cuff"),
                    m => m.Tube(RingAcross(knee + V(0, -0.078, 0), Vector3.UnitY, 0.047, 18), 0.017, 7, closed: true)
                );
            }
        );
        // The chest ball reaches up to 0.70; cutting at 0.668 gives the bib a straight upper edge,
        // just above the buttons.
        cloth.Cut(V(0, 0.668, 0), V(0, 1, 0), 0.008);
        body.Add(cloth, Dyes.Plain("dungarees"), 0.013, 900, softness: 0.03);

        Both(
            (_, sign) =>
            {
                body.AddOn(
                    jumper,
                    Dyes.Plain("dungarees"),
                    m =>
                        m.Band(
                            jumper,
                            Line(
                                8,
                                t =>
                                {
                                    // The angle runs over the shoulder from front to back. At 1.05
                                    // the strap starts at a height of 0.71 and 0.095 forwards, at
                                    // 0 it peaks at 0.765, and at -1.2 it ends 0.10 behind.
                                    var (sin, cos) = Math.SinCos(Mix(1.05, -1.2, t));
                                    return V(sign * Mix(0.058, 0.066, cos), 0.655 + cos * 0.11, sin * 0.11);
                                }
                            ),
                            0.016,
                            0.0067
                        ),
                    0.03
                );
                body.AddOn(cloth, Dyes.Plain("sole"), m => m.Button(cloth.FrontAt(sign * 0.057, 0.652, 0.004), 0.012), 0.03);
            }
        );
        body.AddOn(
            cloth,
            Dyes.Plain("boot"),
            m =>
                m.Sheet(
                    6,
                    5,
                    (u, t) =>
                    {
                        // The distance to the nearest rim lifts the pocket off the cloth: not at
                        // all at the sides and bottom, fully from 1/12 inwards. The extra 0.05
                        // keeps the middle of the upper rim 0.0027 out, so it looks open.
                        var edge = Math.Min(Math.Min(u, 1 - u), Math.Min(t + 0.05, 1 - t));
                        return cloth.FrontAt(
                            (u * 2 - 1) * 0.04 * (1 - 0.25 * t * t),
                            Mix(0.622, 0.568, t),
                            0.0045 * Math.Min(1, 12 * edge)
                        );
                    },
                    flipped: true
                ),
            0.03
        );
    }
}
