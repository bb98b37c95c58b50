using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>The marks that blows, burns and bees leave on the skin.</summary>
static partial class Looks
{
    /// <summary>Smudges on the face, and hair that stands on end.</summary>
    public static readonly Mesh Singed = Of(
        "Singed",
        m =>
        {
            // The smudges are streaks, because round blots would look glued on.
            m.Use(Matt, "6A6470");
            foreach (
                var (pitch, yaw, roll) in ((double, double, double)[])
                    [(17, 40, 24), (26, 34, 18), (20, -38, -20), (-33, -14, 8), (-29, 16, -14)]
            )
                using (m.Tipped(0, 0, HeadMiddle, pitch, yaw, roll))
                    m.Puff(0, 0, 0.139, 0.085, 0.02, 0.03, 2, 4);
            for (var i = 0; i < 34; i++)
            {
                using var _ = m.Tipped(0, 0.04, HeadMiddle - 0.03, -90 + Math.Sqrt(i) * 12, i * 137.5);
                m.Use(Matt, i % 3 == 0 ? "77727E" : "34303A");
                m.Tube(
                    [new(0, 0, 0.12f), new(0.025f, 0, 0.21f), new(-0.025f, 0, 0.27f), new(0.015f, 0, 0.36f + i % 3 * 0.03f)],
                    0.022,
                    4,
                    swell: t => 1.1 - t
                );
            }
        }
    );

    /// <summary>The red hand that the slap glove prints on each of her cheeks, as flat as a stamp.</summary>
    public static readonly Mesh HandPrint = Of(
        "Hand print",
        m =>
        {
            var skull = People.Vorla.Skull();
            var head = People.Vorla.Bones.Rest[(int)Bone.Head];
            foreach (var side in BothSides)
                Print(m, side, (x, y) => OnCheek(side, x, y));

            // The fingers of the hand print point from the ear to the mouth, because her glasses would hide them if they pointed up.
            Vector3 OnCheek(int side, double x, double y)
            {
                var (aside, ahead) = Math.SinCos(side * (1.25 - y / 0.115));
                var height = People.Vorla.FaceHeight - 0.075 + side * x * 1.2 - y * 0.2;
                var skin = skull.Onto(V(aside * 0.14, height, ahead * 0.14), 0.005);
                return (skin - head) * People.Vorla.Bones.HeadScale - V(0, 0.15, 0.15);
            }
        }
    );

    /// <summary>The print of a hand on a rounded surface.</summary>
    /// <param name="side">Which side the thumb is on: -1 or 1.</param>
    static void Print(MeshBuilder m, int side, Func<double, double, Vector3> laid)
    {
        m.Use(Matt, "F2557A");
        Pad(0, 0, 0.0315, 0.03);
        Pad(side * 1.25, 0.04, 0.0118, 0.025);
        for (var finger = -1; finger <= 1; finger++)
            Pad(finger * 0.5, 0.05, 0.0112, 0.0294);

        // A pad that points away from the centre of the palm.
        void Pad(double lean, double away, double wide, double high)
        {
            var (sin, cos) = Math.SinCos(lean);
            m.Sheet(
                20,
                4,
                (around, inward) =>
                {
                    var (up, right) = Math.SinCos(around * Math.Tau);
                    right = Blunt(right) * wide * (1 - inward);
                    up = away + Blunt(up) * high * (1 - inward);
                    return laid(right * cos + up * sin, up * cos - right * sin);
                },
                closed: true
            );
        }

        // Rounds off the fingertips, because pointed ones would look like scratches.
        static double Blunt(double share) => Math.Sign(share) * Math.Pow(Math.Abs(share), 0.7);
    }

    /// <summary>An iron's sole with its steam holes, burnt into the brow.</summary>
    public static readonly Mesh IronMark = Of(
        "Iron mark",
        m =>
        {
            using var _ = m.Tipped(0, 0.13, -0.012, pitch: -14);
            Sole("D8402C", 1.25, 0.012);
            Sole("5E2A20", 1, 0.017);
            m.Use(Matt, "FF9C88");
            foreach (
                var (x, y) in ((double, double)[])[(0, 0.05), (-0.025, 0.015), (0.025, 0.015), (-0.032, -0.03), (0.032, -0.03), (0, -0.01)]
            )
                m.Ball(x, y, 0.016, 0.014, 3);

            void Sole(Color color, double size, double front)
            {
                m.Use(Matt, color);
                double wide = 0.056 * size,
                    tip = 0.09 * size;
                m.Plate(
                    [
                        (-wide, -0.06 * size),
                        (wide, -0.06 * size),
                        (wide * 0.93, 0.02),
                        (wide * 0.55, tip * 0.7),
                        (0, tip),
                        (-wide * 0.55, tip * 0.7),
                        (-wide * 0.93, 0.02),
                    ],
                    -0.02,
                    front,
                    0.002
                );
            }
        }
    );

    public static readonly Mesh SoreToe = Of("Sore toe", m => Lump(m, "FF5A6A", 0, 0.02, 0, 0.24, 0.22, 0.26));

    /// <summary>A nose like a tomato and lumps on both cheeks; the origin is the tip of the nose.</summary>
    public static readonly Mesh Stings = Of(
        "Stings",
        m =>
        {
            Swelling("F0503C", 0, -0.025, 0.06, 0.095);
            foreach (
                var (x, y, size) in (ReadOnlySpan<(double, double, double)>)
                    [(0.095, -0.075, 0.075), (-0.1, -0.05, 0.065), (-0.06, 0.1, 0.05)]
            )
            {
                Swelling("F58A76", x, y, -0.02, size);
                Swelling("E0402E", x * 1.05, y, size * 0.42 - 0.02, size * 0.3);
            }

            void Swelling(Color color, double x, double y, double z, double size)
            {
                m.Use(Satin, color);
                m.Ball(x, y, z, size / 2, 5);
            }
        }
    );

    /// <summary>The ring that a plunger leaves around the nose and mouth.</summary>
    public static readonly Mesh SuckerRing = Of(
        "Sucker's ring",
        m =>
        {
            m.Use(Matt, "FA6A8C");
            m.Tube(People.Forms.RingAcross(new(0, -0.02f, -0.022f), Vector3.UnitZ, 0.115, 20), 0.012, 5, closed: true);
        }
    );
}
