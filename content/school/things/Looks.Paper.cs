using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>The paper roll that comes out of a calculator, both in the machine and wrapped round a child.</summary>
static partial class Looks
{
    const float PaperWidth = 0.085f;

    /// <summary>The paper of the roll, printed with one sum after another.</summary>
    static readonly Material bill = new("Bill")
    {
        TwoSided = true,
        Picture = Drawn.Pattern(
            "bill",
            96,
            256,
            (u, v) =>
            {
                var ink = new Ink("FBF6EA");
                Lettering.Write(ref ink, ((1 - v) * 3, 1 - u), "2+2=5", (1.5, 0.38), 0.48, "33427A", 0.12, centered: true, edge: 0.03);
                // The edges are pink, so that each turn of the paper round a limb stands out from the next.
                return Math.Abs(u - 0.5) > 0.45 ? new Ink("F59AA6") : ink;
            }
        ),
    };

    /// <summary>The roll at the upper end of a calculator, with its first few centimetres sticking out.</summary>
    static void PaperRoll(MeshBuilder m)
    {
        m.Use(Satin, "FBF6EA");
        m.Bar((-0.075, 0.045, -0.165), (0.075, 0.045, -0.165), 0.045, 16);
        m.Use(Satin, "2F6FD0");
        foreach (var side in BothSides)
            m.Puff(side * 0.085, 0.03, -0.15, 0.02, 0.08, 0.1, 3, 4);
        m.Use(bill);
        m.Sheet(1, 8, (u, v) => V((u - 0.5) * 0.13, 0.085 + v * 0.1, -0.15 - 0.05 * Math.Sin(v * 3)), 1, 1.4);
    }

    /// <summary>A strip of paper, wound round a limb from one end to the other.</summary>
    static void Wound(MeshBuilder m, Vector3 from, Vector3 to, double turns, Func<double, (double Wide, double Deep)> girth)
    {
        var along = Vector3.Normalize(to - from);
        var aside = Vector3.Cross(along, Vector3.UnitZ);
        m.Use(bill);
        m.Sheet(
            4,
            (int)(turns * 20),
            (across, way) =>
            {
                var (sin, cos) = Math.SinCos(way * turns * Math.Tau);
                var (wide, deep) = girth(way);
                // Each turn overlaps the previous one.
                var lies = 1.08 - across * 0.1;
                return Vector3.Lerp(from, to, (float)way)
                    + along * ((float)(across - 0.5) * PaperWidth + 0.016f * (float)Math.Sin(way * turns * 4.4))
                    + aside * (float)(sin * wide * lies)
                    + Vector3.UnitZ * (float)(cos * deep * lies);
            },
            1,
            turns * girth(0.5).Wide * Math.Tau / PaperWidth / 3,
            // The paper is darker in the shadow of the next turn.
            paint: (across, _) => Color.White * (float)(1 - 0.3 * Smooth(0.35, 0.75, across))
        );
    }

    /// <summary>A strip of paper that flies round somebody before it settles on him; the origin is the floor.</summary>
    public static readonly Mesh FlyingBill = Of(
        "Flying bill",
        m => Wound(m, V(0, 0.3, 0), V(0, 0.74, 0), 2.3, way => (0.4 - way * 0.08, 0.36 - way * 0.06))
    );

    /// <summary>A child wrapped up in paper, bone by bone from the knees up.</summary>
    public static readonly (Bone Bone, Mesh Look)[] MummysWraps =
    [
        (Bone.Hips, Of("Wrapped hips", m => Wound(m, V(0, -0.15, 0), V(0, 0.1, 0), 4.2, way => (0.18 - way * 0.035, 0.164 - way * 0.03)))),
        (
            Bone.Chest,
            Of(
                "Wrapped chest",
                m => Wound(m, V(0, -0.14, 0), V(0, 0.12, 0), 4.2, way => (0.146 - way * way * 0.06, 0.126 - way * way * 0.055))
            )
        ),
        .. WrappedArm(0),
        .. WrappedArm(1),
        (
            Bone.Head,
            Of(
                "Wrapped head",
                m =>
                {
                    const double Size = 0.2;
                    // The paper runs from the brow to the crown, round the cheeks, and under the chin.
                    using (m.Tipped(0, 0.175, -0.003, pitch: -13))
                        Wound(
                            m,
                            V(0, 0.095, 0),
                            V(0, 0.165, 0),
                            2.4,
                            way => Size * Math.Cos(Math.Asin((0.095 + way * 0.07) / Size)) is var r ? (r, r) : default
                        );
                    RoundTheHead(m, pitch: 84, roll: 0, up: 0);
                    Wound(m, V(0, -0.03, 0.01), V(0, 0.015, 0.01), 1.6, _ => (0.125, 0.125));
                }
            )
        ),
    ];

    /// <summary>The first turn of the paper round a head; the origin is the tip of the nose.</summary>
    public static readonly Mesh HeadOfTheBill = Of(
        "Head of the bill",
        m =>
        {
            using (m.At(0, -0.15, -0.15))
                RoundTheHead(m, pitch: -10, roll: 9);
            m.Use(bill);
            m.Sheet(1, 10, (u, v) => V(0.16 + v * 0.17, 0.13 + u * PaperWidth + 0.03 * Math.Sin(v * 7), -0.15 - v * 0.08), 1, 2.5);
        }
    );

    static void RoundTheHead(MeshBuilder m, double pitch, double roll, double up = 0.1)
    {
        const double Size = 0.178;
        var away = Math.Sqrt(Size * Size - up * up);
        using var _ = m.Tipped(0, 0.18, -0.015, pitch, 0, roll);
        Wound(m, V(0, up - 0.01, 0), V(0, up + 0.01, 0), 1.1, _ => (away + 0.008, away));
    }

    static IEnumerable<(Bone, Mesh)> WrappedArm(int side)
    {
        var bones = People.Children.Bones;
        foreach (
            var (name, bone, length) in ((string, Bone, float)[])
                [("upper arm", Bone.LeftArm, bones.Measures.UpperArm), ("forearm", Bone.LeftForearm, bones.Measures.Forearm)]
        )
            yield return (
                bone + side,
                Of($"Wrapped {name} {side}", m => Wound(m, default, bones.ArmWay(side) * length, 2.6, _ => (0.054, 0.054)))
            );
    }
}
