using static Content.People.Forms;

namespace Content.People;

/// <summary>Legs and tails of animals.</summary>
static class Beasts
{
    static readonly Bone[][] legs =
    [
        [Bone.LeftArm, Bone.LeftForearm, Bone.LeftHand],
        [Bone.RightArm, Bone.RightForearm, Bone.RightHand],
        [Bone.LeftThigh, Bone.LeftShin, Bone.LeftFoot],
        [Bone.RightThigh, Bone.RightShin, Bone.RightFoot],
    ];

    /// <summary>
    /// Keeps a moving leg from pulling at the skin of the belly and of the other legs. On short-legged animals, these are very close.
    /// This also makes the joints crisp.
    /// </summary>
    public static List<(Bone, float)> EachLegAlone(Vector3 at, List<(Bone Bone, float Weight)> moved) =>
        moved.ConvertAll(own =>
        {
            var strangers = moved.Where(m => !Adjoin(own.Bone, m.Bone)).Aggregate(1f, (left, m) => left * (1.02f - m.Weight));
            return (own.Bone, MathF.Pow(own.Weight, LegOf(own.Bone) < 0 ? 1 : 2.5f) * strangers);
        });

    /// Bones of the same leg adjoin. The trunk adjoins only the upper part of each leg.
    static bool Adjoin(Bone one, Bone other)
    {
        int leg = LegOf(one),
            otherLeg = LegOf(other);
        return leg == otherLeg || (leg < 0 && legs[otherLeg][0] == other) || (otherLeg < 0 && legs[leg][0] == one);
    }

    static int LegOf(Bone bone) => Array.FindIndex(legs, leg => leg.Contains(bone));

    /// <param name="thigh">Half the size of a hind leg's thigh.</param>
    /// <param name="paw">Half the size of a paw.</param>
    public static void AddLegs(
        this Clay trunk,
        FourLegged bones,
        double shoulder,
        double shin,
        Vector3 thigh,
        double hindShin,
        Vector3 paw
    ) =>
        Both(
            (side, _) =>
            {
                Vector3 At(Bone left) => bones.Rest[(int)left + side];
                trunk.On(Bone.LeftArm + side).Cone(At(Bone.LeftArm) - V(0, 0.01, 0), At(Bone.LeftForearm), shoulder, shin, 0.03);
                trunk.On(Bone.LeftForearm + side).Cone(At(Bone.LeftForearm), At(Bone.LeftHand) + V(0, 0.005, 0), shin, shin * 0.9, 0.01);
                trunk.On(Bone.LeftHand + side).Ball(At(Bone.LeftHand) + V(0, 0.005, 0.015), paw, melt: 0.01);
                trunk.On(Bone.LeftThigh + side).Ball(At(Bone.LeftThigh) + V(0, -0.03, 0.012), thigh, melt: 0.03);
                trunk
                    .On(Bone.LeftShin + side)
                    .Cone(At(Bone.LeftShin), At(Bone.LeftFoot) + V(0, 0.005, 0), hindShin, hindShin * 0.85, 0.015);
                trunk.On(Bone.LeftFoot + side).Ball(At(Bone.LeftFoot) + V(0, 0.005, 0.017), paw, melt: 0.01);
            }
        );

    /// <param name="line">The positions of the tail's four joints and its tip.</param>
    public static void AddTail(this Sculpture body, Vector3[] line, double root, double tip, Coat coat, int triangles)
    {
        var tail = new Clay(0.02);
        for (var i = 0; i < 4; i++)
            tail.On(Bone.Tail1 + i).Cone(line[i], line[i + 1], Mix(root, tip, i / 4.0), Mix(root, tip, (i + 1) / 4.0));
        body.Add(tail, coat, root * 0.42, triangles, softness: root * 0.8);
    }
}
