/*
 * Models a comic skeleton that stands in for her skin and clothes. The static mesh is put together
 * from pairs of a bone and a builder: the builder draws its piece in rest-pose coordinates, and
 * the bone is the one that carries it. Under attaches that mesh to a hidden child object along
 * with an InPlaceOf, which turns her visible models off when the object is shown and back on when
 * it is hidden. Positions come from Vorla's face height and rest joints, while spine, ribs and
 * pelvis are given as plain heights that have to be adjusted by hand if her measures change.
 */
using Content.Gags;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;

namespace Content.People;

/// <summary>
/// What can be seen of her during an electric shock: her bones, her eyes, her glasses and her bun.
/// They are modelled in her rest pose.
/// </summary>
static class HerSkeleton
{
    public const string Name = "Skeleton";
    const double Face = Vorla.FaceHeight;
    static readonly Material bone = new("Bone") { Roughness = 0.5f, Shine = 0.06f };
    static readonly Color white = "DDD5E2",
        hollow = "2B1C44";

    /// <summary>
    /// Keep this below bone, white and hollow: static fields are set in textual order, and the
    /// builders read those three.
    /// </summary>
    static readonly Mesh mesh = MovedBy(
        "Her skeleton",
        [(Bone.Head, Skull), (Bone.Hair, Bun), (Bone.Neck, Neck), (Bone.Chest, Ribs), .. Limbs()]
    );

    /// <summary>Adds her skeleton, hidden at first. While it is shown, it takes the place of her skin and clothes.</summary>
    public static SceneObject Under(SceneObject her)
    {
        // Hidden before the components are added, so that InPlaceOf does not take her models away
        // yet.
        var bones = her.Part(Name).Hidden();
        bones.Add(new SkinnedModel { Mesh = mesh, CastsShadow = false });
        string[] parts = ["Face", "LeftEye", "RightEye"];
        // Her own model and these three children have to exist already, because the lookups are
        // not checked. InPlaceOf remembers only the models that it turned off itself, and turns
        // just those on again.
        bones.Add(new InPlaceOf { others = [her.Get<Model>()!, .. parts.Select(part => her.Child(part)!.Get<Model>()!)] });
        return bones;
    }

    static void Skull(MeshBuilder m)
    {
        const double Socket = 0.05;
        var skull = new Clay(0.04)
            .Ball(V(0, Face + 0.06, -0.008), V(0.126, 0.128, 0.126))
            .Ball(V(0, Face - 0.055, 0.05), V(0.07, 0.07, 0.062), melt: 0.06)
            .Ball(V(0, Face - 0.1, 0.07), V(0.05, 0.03, 0.042), melt: 0.03);
        foreach (var side in BothSides)
            skull.Ball(V(side * 0.083, Face - 0.042, 0.062), V(0.032, 0.022, 0.04), melt: 0.03);
        // The sockets are cut after the last ball, so that no later clay fills them.
        foreach (var side in BothSides)
            skull.CutBall(V(side * Socket, Face + 0.014, 0.128), V(0.041, 0.044, 0.05), 0.012);
        // Use sets the material and colour for the shapes that follow, until the next Use.
        m.Use(bone, white);
        // Bone darkens to hollow around the eyes: fully within 0.04 of the socket's centre, not at
        // all beyond 0.052.
        m.Moulded(skull, 0.0085, at => white.Towards(hollow, Smooth(0.052, 0.04, FromEye(at))));

        // The skeleton's jaw hangs wide open.
        m.Use(bone, white);
        // The two halves of the jaw meet at the chin, where X is 0, and thicken on the way from
        // 0.7 to 1.2 times the given width.
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(
                    4,
                    (side * 0.09, Face - 0.05, 0.012),
                    (side * 0.084, Face - 0.14, 0.03),
                    (side * 0.058, Face - 0.212, 0.072),
                    (0, Face - 0.232, 0.1)
                ),
                0.019,
                10,
                swell: t => 0.7 + 0.5 * t
            );
        m.Use(Matt, hollow);
        m.Puff(0, Face - 0.15, 0.025, 0.13, 0.15, 0.08, 2.4, 5);
        m.Use(Gloss, Color.White);
        // Seven upper and seven lower teeth on an arc, 0.3 radians apart, so the outermost stand
        // about 52 degrees to either side.
        for (var i = -3; i <= 3; i++)
        {
            var (sin, cos) = Math.SinCos(i * 0.3);
            m.Puff(sin * 0.056, Face - 0.13, 0.05 + cos * 0.056, 0.016, 0.032, 0.016, 4, 3);
            m.Puff(sin * 0.052, Face - 0.2, 0.04 + cos * 0.054, 0.015, 0.028, 0.015, 4, 3);
        }

        foreach (var side in BothSides)
        {
            m.Use(Matt, hollow);
            // The depth is read from the finished skull, so the nostrils stay on its surface when
            // the clay changes.
            var nostril = skull.FrontAt(side * 0.0095, Face - 0.055);
            using (m.Tipped(nostril.X, nostril.Y, nostril.Z, roll: side * 22))
                m.Puff(0, 0, 0, 0.016, 0.04, 0.01, 2, 4);
            m.Use(Gloss, Color.White);
            // White, iris and pupil are stacked so that each stands out before the last: their
            // fronts lie at about 0.123, 0.126 and 0.1295.
            m.Ball(side * Socket, Face + 0.014, 0.094, 0.058, 6);
            m.Use(Gloss, "5E9A2E");
            m.Puff(side * Socket, Face + 0.014, 0.12, 0.026, 0.026, 0.012, 2, 4);
            m.Use(Matt, hollow);
            m.Ball(side * Socket, Face + 0.014, 0.125, 0.009, 3);
        }
        using (m.At(0, Face - 0.038, 0.06))
            StockProps.HerGlasses(m);

        // Folding X to its positive side lets one socket centre serve both eyes.
        static double FromEye(Vector3 at) => Vector3.Distance(at with { X = MathF.Abs(at.X) }, V(Socket, Face + 0.014, 0.1));
    }

    static void Bun(MeshBuilder m)
    {
        // The shift and scale hold until the method returns, and so apply to the shared bun drawn
        // next.
        using var _ = m.At(0, Face + 0.165, -0.045, scale: 1.2);
        Bonkfest.Booth.Bun(m);
    }

    static void Neck(MeshBuilder m) => Vertebrae(m, 1.385, 1.56, -0.008);

    /// <summary>
    /// Vertebrae are 0.029 high at steps of 0.036, which leaves gaps of 0.007. The upper limit is
    /// not included: from 1.385 to 1.56 there are five, the last at 1.529.
    /// </summary>
    static void Vertebrae(MeshBuilder m, double from, double to, double z)
    {
        m.Use(bone, white);
        for (var y = from; y < to; y += 0.036)
        {
            m.Puff(0, y, z, 0.058, 0.029, 0.052, 3, 5);
            foreach (var side in BothSides)
                m.Ball(side * 0.032, y, z - 0.004, 0.023, 4);
        }
    }

    /// <summary>
    /// The whole spine below the neck is drawn here, so it moves with the chest, down to 0.94.
    /// </summary>
    static void Ribs(MeshBuilder m)
    {
        Vertebrae(m, 0.94, 1.37, -0.045);
        m.Puff(0, 1.265, 0.098, 0.036, 0.18, 0.024, 3, 5);
        foreach (var side in BothSides)
        {
            m.Tube(
                Curve.Through(4, (side * 0.014, 1.352, 0.092), (side * 0.06, 1.372, 0.07), (side * 0.125, 1.348, 0.012)),
                0.0145,
                10,
                swell: t => 1.1 - 0.3 * Math.Sin(t * Math.PI)
            );
            for (var rib = 0; rib < 5; rib++)
            {
                // Ribs are widest in the middle: the reach is 0.122 for the first, 0.14 for the
                // third and 0.12 for the fifth.
                var (y, reach) = (1.33 - rib * 0.047, 0.106 + 0.034 * Math.Sin(0.5 + rib * 0.55));
                m.Tube(
                    Curve.Through(
                        4,
                        (side * 0.02, y + 0.008, -0.055),
                        (side * reach * 0.75, y + 0.012, -0.055),
                        (side * reach, y - 0.004, 0.008),
                        (side * reach * 0.72, y - 0.022, 0.075),
                        (side * 0.012, y - 0.012, 0.1)
                    ),
                    0.0145,
                    10
                );
            }
        }
    }

    static void Pelvis(MeshBuilder m)
    {
        var pelvis = new Clay(0.03).Ball(V(0, 0.93, -0.03), V(0.04, 0.05, 0.03));
        foreach (var side in BothSides)
            pelvis
                .Ball(V(side * 0.075, 0.945, 0), V(0.062, 0.055, 0.045), Turn.Of(0, 0, (float)side * 25))
                .Ball(V(side * 0.05, 0.885, 0.03), 0.026);
        m.Use(bone, white);
        m.Moulded(pelvis, 0.012);
    }

    static IEnumerable<(Bone, Action<MeshBuilder>)> Limbs()
    {
        yield return (Bone.Hips, Pelvis);
        for (var side = 0; side < 2; side++)
        {
            // The table names left bones only; adding side gives the right ones, which relies on
            // right following left directly in Bone.
            foreach (
                var (from, to, thick) in ((Bone, Bone, double)[])
                    [
                        (Bone.LeftArm, Bone.LeftForearm, 0.018),
                        (Bone.LeftForearm, Bone.LeftHand, 0.016),
                        (Bone.LeftHand, Bone.LeftThumb, 0.009),
                        (Bone.LeftThumb, Bone.LeftThumbTip, 0.009),
                        (Bone.LeftThigh, Bone.LeftShin, 0.022),
                        (Bone.LeftShin, Bone.LeftFoot, 0.019),
                        (Bone.LeftFoot, Bone.LeftToes, 0.019),
                    ]
            )
                yield return Limb(from + side, At(from + side), At(to + side), thick);
            // Relies on the order of Bone: left and right knuckle, left and right joint, then the
            // next finger. So +2 leads from knuckle to joint and +4 to the next finger, three for
            // each hand.
            for (var finger = Bone.LeftFinger1 + side; finger <= Bone.RightFinger3; finger += 4)
            {
                Vector3 knuckle = At(finger),
                    joint = At(finger + 2);
                yield return Limb(Bone.LeftHand + side, At(Bone.LeftHand + side), knuckle, 0.009);
                yield return Limb(finger, knuckle, joint, 0.009);
                // There is no further joint to aim at, so the fingertip continues straight on for
                // 0.9 of the previous length.
                yield return Limb(finger + 2, joint, joint + (joint - knuckle) * 0.9f, 0.008);
            }
        }

        static Vector3 At(Bone bone) => Vorla.Bones.Rest[(int)bone];
    }

    /// <summary>A bone with two knobs at each end, the kind that every dog knows.</summary>
    static (Bone, Action<MeshBuilder>) Limb(Bone moved, Vector3 from, Vector3 to, double thick) =>
        (
            moved,
            m =>
            {
                var way = Vector3.Normalize(to - from);
                // The limb must not run exactly along Z, nor have zero length: the vector would
                // then have no direction and normalising it would give NaN.
                var across = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ)) * (float)thick * 0.85f;
                m.Use(bone, white);
                m.Tube([from, to], thick, 10);
                // Knob centres lie one thickness inside the ends. With a radius of 1.35
                // thicknesses the knobs still reach a little past the joint and cover it.
                foreach (var end in (Vector3[])[from + way * (float)thick, to - way * (float)thick])
                foreach (var side in BothSides)
                {
                    var knob = end + across * (float)side;
                    m.Ball(knob.X, knob.Y, knob.Z, thick * 2.7, 4);
                }
            }
        );
}
