/*
 * Dresses the shared child's body as a boy with freckles, tousled hair, jumper and shorts. Model
 * builds the whole figure, Arms only the enlarged pair that he sees of himself, and Leg a single
 * leg that can also be made finer for a close view. Head, arms, legs and shoes come from the
 * extension methods in Children, which take his colours and look up dyes by name. The remaining
 * clothes are modelled here around the joints of Children.Bones.
 */
using Content.Pictures;
using static Content.People.Forms;

namespace Content.People;

/// <summary>The boy: a tuft that never lies down, and a striped jumper.</summary>
static class Jory
{
    /// <summary>
    /// Has to equal the face height in Children, since freckles and hair are placed on the head
    /// built there.
    /// </summary>
    const double Face = 0.985;

    static readonly Color skin = Palette.JorysSkin,
        blush = "ef8a6e",
        hair = Palette.JorysHair,
        tips = "f2a04c";

    /// <summary>
    /// Children looks up sleeve, cuff and sock by these names, so renaming an entry here is not
    /// enough.
    /// </summary>
    public static readonly Dyes Dyes = new(
        "Jory's clothes",
        """
        white: ffffff
        sleeve: e2472f 3, fff1da 1
        cuff: e2472f
        sock: fff1da 5, e2472f 2, fff1da 2
        shorts: 43557c
        hem: 39486a
        shoe: f7bd3a
        sole: fff1da
        """
    );

    public static readonly FaceShape FaceShape = Children.FaceShape(
        skin,
        blush,
        iris: "6a8fb8",
        brow: "a84f22",
        lip: "b4604a",
        lashes: 0.06,
        browHeight: 0.069,
        browTravel: 0.034,
        browLift: 0.006
    );

    /// <summary>
    /// Uses the larger skeleton, so these arms do not fit the body from Model.
    /// </summary>
    public static Sculpture Arms()
    {
        var arms = new Sculpture();
        arms.AddArms(Children.OwnArms, skin, Dyes, stripes: 0.266, fineness: 3.6);
        return arms;
    }

    public static Sculpture Model()
    {
        var body = new Sculpture();
        body.AddHead(FaceShape, blush);
        // AddHead leaves Body selected, so Face is chosen again for the freckles and Body restored
        // for the rest.
        body.Model = "Face";
        Freckles(body);
        body.Model = "Body";
        Hair(body);
        Jumper(body);
        body.AddArms(Children.Bones, skin, Dyes, stripes: 0.266);
        Shorts(body);
        Both((side, _) => Leg(body, side));
        return body;
    }

    public static void Leg(Sculpture body, int side, double fineness = 1)
    {
        // The left sock ends at 0.19 and the right one at 0.115, as if it had slipped down.
        body.AddLeg(side, skin, Dyes, sock: side == 0 ? 0.19 : 0.115, stripes: 0.06, fineness);
        body.AddShoe(Children.Bones, side, Dyes.Plain("shoe"), Dyes.Plain("sole"), 0.042, fineness: fineness);
    }

    static void Freckles(Sculpture body)
    {
        Color freckle = "d98a5e";
        body.Add(
            Bone.Head,
            FaceShape.Coat(_ => freckle),
            m =>
                Both(
                    (_, sign) =>
                    {
                        foreach (var (x, y) in ((double, double)[])[(0.062, -0.052), (0.08, -0.044), (0.074, -0.064)])
                        {
                            // Asks the smooth skull how far forward it is at this spot and sinks
                            // the centre by 0.001, so that about half of the tiny ball shows.
                            var z = FaceShape.Surface.Depth((float)(sign * x), (float)(Face + y));
                            m.Ball(sign * x, Face + y, z - 0.001, 0.0042, 1);
                        }
                    }
                )
        );
    }

    /// Thick locks on a cap of hair.
    static void Hair(Sculpture body)
    {
        var head = V(0, Face, 0);
        // The cap's top lies about 0.017 above the skull's. The first cut opens it for the face
        // and the second trims it below. The locks follow after the cuts, so their tips beside the
        // face are not carved away.
        var locks = new Clay(0.022)
            .On(Bone.Head)
            .Ball(head + V(0, 0.034, -0.022), V(0.159, 0.153, 0.152))
            .CutBall(head + V(0, -0.02, 0.12), V(0.185, 0.132, 0.15), 0.012)
            .CutBall(head + V(0, -0.115, 0), V(0.2, 0.075, 0.2), 0.012);
        foreach (
            var (from, to, thick, thin) in ((Vector3, Vector3, double, double)[])
                [
                    (V(0.02, 0.155, 0.06), V(0.085, 0.15, 0.13), 0.04, 0.012),
                    (V(-0.02, 0.15, 0.06), V(-0.05, 0.138, 0.145), 0.036, 0.012),
                    (V(-0.07, 0.13, 0.04), V(-0.128, 0.092, 0.088), 0.036, 0.012),
                    (V(0.08, 0.12, 0.03), V(0.14, 0.086, 0.072), 0.034, 0.012),
                    (V(0.12, 0.05, -0.02), V(0.166, 0.008, 0.03), 0.03, 0.011),
                    (V(-0.12, 0.05, -0.02), V(-0.166, 0.008, 0.03), 0.03, 0.011),
                    (V(0.01, 0.16, -0.03), V(0.065, 0.255, 0.01), 0.04, 0.01),
                    (V(-0.02, 0.16, -0.04), V(-0.02, 0.235, -0.085), 0.038, 0.01),
                    (V(-0.05, 0.15, -0.01), V(-0.095, 0.215, 0), 0.034, 0.01),
                    (V(0.05, 0.05, -0.14), V(0.06, -0.03, -0.185), 0.04, 0.012),
                    (V(-0.05, 0.05, -0.14), V(-0.05, -0.03, -0.185), 0.04, 0.012),
                ]
        )
        {
            // The middle of a lock is pushed 0.014 away from the head, so it curves instead of
            // running straight. Both cones share this point and its width, slightly more than the
            // average: for 0.04 and 0.012 it is 0.030 instead of 0.026.
            var bow = head + (from + to) / 2 + Vector3.Normalize(from) * 0.014f;
            locks.Cone(head + from, bow, thick, (thick + thin) * 0.58).Cone(bow, head + to, (thick + thin) * 0.58, thin, 0.015);
        }
        // Tone replaces the plain white: hair turns to the tip colour between 0.12 and 0.25 above
        // the face, so only the locks that stand up on top get it fully.
        body.Add(locks, Dyes.Plain("white") with { Tone = at => hair.Towards(tips, Smooth(Face + 0.12, Face + 0.25, at.Y)) }, 0.011, 1100);
    }

    static void Jumper(Sculpture body)
    {
        var jumper = new Clay(0.05)
            .On(Bone.Chest)
            .Ball(V(0, 0.66, 0), V(0.118, 0.105, 0.096))
            .On(Bone.Spine)
            .Ball(V(0, 0.565, 0.006), V(0.126, 0.095, 0.108))
            .Cut(V(0, 0.496, 0), V(0, -1, 0), 0.012);
        // The pattern repeats every 0.085, the same as on the sleeves, where 0.266 of the arm
        // length 0.32 gives 0.085. Change both together.
        body.Add(jumper, Dyes.Stripes("sleeve", at => at.Y / 0.085 + 0.1), 0.013, 560, softness: 0.03);
        body.Add(
            Bone.Chest,
            Dyes.Plain("cuff"),
            m => m.Tube(RingAcross(V(0, 0.768, -0.004), Vector3.UnitY, 0.05, 18), 0.016, 7, closed: true)
        );
        // The waistband lies on the jumper's surface just above its cut edge at 0.496. The line
        // covers 0.95 of a turn and closing it bridges the last 18 degrees; a full turn would put
        // the last point on the first.
        body.AddOn(
            jumper,
            Dyes.Plain("cuff"),
            m =>
                m.Band(
                    jumper,
                    Line(19, t => V(Math.Sin(t * 0.95 * Math.Tau) * 0.12, 0.502, Math.Cos(t * 0.95 * Math.Tau) * 0.1)),
                    0.014,
                    0.0084,
                    closed: true
                ),
            0.03
        );
    }

    static void Shorts(Sculpture body)
    {
        var shorts = new Clay(0.025).On(Bone.Hips).Ball(V(0, 0.475, 0.002), V(0.116, 0.07, 0.1));
        Both(
            (side, sign) =>
            {
                Vector3 hip = Children.Bones.Rest[(int)Bone.LeftThigh + side],
                    knee = Children.Bones.Rest[(int)Bone.LeftShin + side];
                // The legs go into the same clay as the seat, so the shorts can only be added to
                // the body after both sides are done.
                shorts.On(Bone.LeftThigh + side).Cone(hip + V(0, -0.01, 0), knee + V(sign * 0.006, 0.07, 0), 0.062, 0.058, 0.02);
                // The hem rings the leg 0.03 above the knee, 0.04 below the end point of the cone,
                // and finishes its rounded end.
                body.Add(
                    Bone.LeftThigh + side,
                    Dyes.Plain("hem"),
                    m => m.Tube(RingAcross(knee + V(sign * 0.006, 0.03, 0), Vector3.UnitY, 0.05, 16), 0.014, 6, closed: true)
                );
            }
        );
        body.Add(shorts, Dyes.Plain("shorts"), 0.012, 480, softness: 0.03);
    }
}
