/*
 * Describes meshes of food, some life-sized and some as big as a person, along with a fork and a
 * jar. Simple shapes go straight into the MeshBuilder; the bitten strawberry and the sticky
 * handful are first formed as Clay, by adding and cutting, and then turned into a surface by
 * Moulded. Both strawberries share their colour, Seeds and Greens, and the popcorn meshes here
 * share Kernel. Origins differ, from a palm to the teeth or the tip of the nose, and whoever
 * places a mesh relies on them.
 */
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>Food for the films, to be eaten or to stick to hands and hair.</summary>
static partial class Looks
{
    static readonly Color BerryRed = "EE1E28";

    /// <summary>
    /// Runs from the tip up to the top, and the radius of 0 at both ends closes the shape. Seeds
    /// reads entries 2 to 6 as its rows, so changing a point also moves seeds. Static fields are
    /// set in the order they are written, so keep this above the meshes that use it.
    /// </summary>
    static readonly (double Radius, double Height)[] berry =
    [
        (0, -0.08),
        (0.014, -0.074),
        (0.03, -0.046),
        (0.041, -0.02),
        (0.048, 0.002),
        (0.05, 0.022),
        (0.042, 0.038),
        (0, 0.044),
    ];

    /// <summary>A strawberry. Without its pointed tip and pale seeds, it would look like a tomato. The origin is its centre.</summary>
    public static readonly Mesh Strawberry = Of(
        "Strawberry",
        m =>
        {
            m.Use(Gloss, BerryRed);
            m.Lathe(0, 0, 0, berry, 20, exact: true);
            Seeds(m, _ => true);
            Greens(m);
        }
    );

    /// <summary>The strawberry after a bite.</summary>
    public static readonly Mesh BittenStrawberry = Of(
        "Bitten strawberry",
        m =>
        {
            // Two separate solids are needed: left gets bitten, while whole stays uncut to tell
            // how deep a point lay under the old skin. Flesh must therefore return a new Clay at
            // each call.
            Clay whole = Flesh(),
                left = Flesh();
            // The three bites overlap, leaving tooth ridges between them. Their 0.07 along z
            // exceeds the fruit's radius of 0.049, so they go right through. The flat cut
            // afterwards removes what is left of the tip.
            foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-0.036, -0.05), (0, -0.038), (0.036, -0.054)])
                left.CutBall(V(x, y, 0.006), V(0.024, 0.036, 0.07), 0.003);
            left.Cut(V(0, -0.055, 0), -Vector3.UnitY);
            m.Use(Gloss, Color.White);
            m.Moulded(
                left,
                0.005,
                at => whole.Distance(at) > -0.004f ? BerryRed : ((Color)"FF8474").Towards("FFF0E8", -whole.Distance(at) * 30)
            );
            // A seed needs flesh within 0.006, or it would float in the bite. The height limit
            // also drops rows 2 and 3, at -0.046 and -0.02, and keeps rows 4 to 6.
            Seeds(m, at => left.Distance(at) < 0.006f && at.Y > -0.012f);
            Greens(m);
        }
    );

    static Clay Flesh() => new Clay(0.02).Cone(V(0, 0.006, 0), V(0, -0.064, 0), 0.049, 0.014);

    static void Seeds(MeshBuilder m, Predicate<Vector3> isThere)
    {
        m.Use(Satin, "FFE07A");
        for (var row = 2; row < 7; row++)
        for (var i = 0; i < 7; i++)
        {
            // Dividing by 7.0 keeps the fractions of a degree. Odd rows are turned by 26 degrees,
            // about half the step of 51.4, so seeds sit between those of the next row.
            var turn = i * 360 / 7.0 + row % 2 * 26;
            var (radius, height) = berry[row];
            using (m.At(0, height, 0, turn))
                if (isThere(Vector3.Transform(V(0, 0, radius), Turn.Yaw((float)turn)) + V(0, height, 0)))
                    m.Puff(0, 0, radius, 0.0065, 0.011, 0.005, 2, 2);
        }
    }

    static void Greens(MeshBuilder m)
    {
        m.Use(Matt, "5CB82E");
        // Broad flat leaves, because thin ones would look like a spider's legs.
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0.046, 0, i * 360 / 7.0))
            using (m.Tipped(0, 0, 0, pitch: 16))
                m.Puff(0, 0, 0.03, 0.026, 0.007, 0.06, 2, 3);
        m.Tube(Curve.Through(3, (0, 0.045, 0), (0.002, 0.065, 0), (0.012, 0.085, 0)), 0.006, 6);
    }

    /// <summary>A sausage that reaches from her chin to her ankles.</summary>
    public static readonly Mesh Sausage = Of(
        "Sausage",
        m =>
        {
            m.Use(Gloss, "D8552E");
            m.Lathe(
                0,
                0.14,
                0,
                [(0, 0), (0.11, 0.03), (0.19, 0.12), (0.225, 0.28), (0.225, 1.14), (0.19, 1.3), (0.11, 1.39), (0, 1.42)],
                28
            );
        }
    );

    /// <summary>Half a hot dog bun, as tall as she is.</summary>
    public static readonly Mesh Bun = Of(
        "Bun",
        m =>
        {
            m.Use(Satin, "DE9C4C");
            m.Puff(0, 0.78, 0, 0.36, 1.42, 0.52, 2.6, 8);
            m.Use(Matt, "F8E4B4");
            // The crumb is narrower and lower than the crust, but moved 0.03 along z and only 0.02
            // less deep, so it comes through at the front alone and leaves a brown edge.
            m.Puff(0, 0.78, 0.03, 0.3, 1.3, 0.5, 2.6, 8);
        }
    );

    /// <summary>A wavy line of mustard, from her chest down.</summary>
    public static readonly Mesh Mustard = Of(
        "Mustard",
        m =>
        {
            m.Use(Gloss, "FFC81E");
            // Fifty points climb from 0.42 to about 1.28, with nearly five waves that swing 0.1 to
            // either side.
            m.Tube([.. Enumerable.Range(0, 50).Select(i => new Vector3(MathF.Sin(i * 0.62f) * 0.1f, 0.42f + i * 0.0175f, 0))], 0.028, 8);
        }
    );

    /// <summary>A fork. The origin is where it is held.</summary>
    public static readonly Mesh Fork = Of(
        "Fork",
        m =>
        {
            m.Use(Metal, Steel);
            m.Bar((0, -0.12, 0), (0, 0.2, 0), 0.014, 7);
            m.Bar((-0.05, 0.2, 0), (0.05, 0.2, 0), 0.014, 7);
            for (var i = -1; i <= 1; i++)
                m.Bar((i * 0.048, 0.2, 0), (i * 0.048, 0.34, 0), 0.011, 6);
        }
    );

    public static readonly Color GlueColor = "E4F4FF";

    public static readonly Mesh HandfulOfHoney = Handful("Handful of honey", "FFB01E");

    /// <summary>Something sticky that drips; the origin is the palm.</summary>
    static Mesh Handful(string name, Color color) =>
        Of(
            name,
            m =>
            {
                var lump = new Clay(0.025).Ball(default, V(0.058, 0.036, 0.058));
                // The drips start inside the lump, at -0.01, and belong to the same Clay, so
                // Moulded gives them one continuous skin. Unequal lengths keep them from looking
                // like a fringe.
                foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.035, 0.07), (0.008, 0.12), (0.042, 0.05)])
                    lump.Drips(V(x, -0.01, 0), length, 0.014);
                m.Use(Gloss, color);
                m.Moulded(lump, 0.011);
            }
        );

    public static readonly Mesh HoneyJar = Of(
        "Honey jar",
        m =>
        {
            Turned(m, "FFB52E", (0, 0), (0.075, 0), (0.085, 0.03), (0.085, 0.13), (0.07, 0.16));
            Turned(m, "FFF4DC", (0.072, 0.155), (0.078, 0.16), (0.078, 0.185), (0.066, 0.185), (0.064, 0.16), (0, 0.155));
            // The label is 0.002 wider than the glass, or it would disappear in it. It stays
            // between 0.03 and 0.13, where the side of the jar is straight.
            Turned(m, Ivory, (0.087, 0.045), (0.087, 0.11));
        }
    );

    /// <summary>Popcorn in hair that stands on end; the origin is the tip of the nose.</summary>
    public static readonly Mesh PopcornInHair = Of(
        "Popcorn in hair",
        m =>
        {
            for (var i = 0; i < 26; i++)
                using (m.Tipped(0, 0.04, HeadMiddle - 0.03, -90 + Math.Sqrt(i) * 13, i * 137.5))
                    Kernel(m, i, 0, 0, 0.3 + i % 3 * 0.03);
        }
    );

    /// <summary>A handful of popcorn; the origin is the palm.</summary>
    public static readonly Mesh PopcornInHand = Of(
        "Popcorn in hand",
        m =>
        {
            for (var i = 0; i < 5; i++)
                Kernel(m, i, Math.Sin(i * 1.3) * 0.03, i % 3 * 0.022, Math.Cos(i * 1.3) * 0.03);
        }
    );

    /// <summary>
    /// Three overlapping balls make one lumpy kernel. The number only picks the colour: 0, 4, 8 and
    /// so on are yellower.
    /// </summary>
    static void Kernel(MeshBuilder m, int number, double x, double y, double z)
    {
        m.Use(Satin, number % 4 == 0 ? "FFD76A" : "FFF6DC");
        m.Ball(x, y, z, 0.036, 2);
        m.Ball(x + 0.024, y + 0.018, z + 0.01, 0.03, 2);
        m.Ball(x - 0.02, y + 0.02, z + 0.008, 0.028, 2);
    }

    /// <summary>The bag of popcorn that the classmates put in the microwave.</summary>
    public static readonly Mesh PopcornBag = Of(
        "Popcorn bag",
        m =>
        {
            for (var i = 0; i < 10; i++)
                using (m.At(0, 0, 0, i * 36))
                {
                    m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                    m.Sheet(
                        2,
                        2,
                        (u, v) =>
                        {
                            // A strip spans PI / 5, which is the 36 degrees that the loop turns
                            // by, so the ten strips meet edge to edge. An even number of them is
                            // needed for the two colours to alternate all the way round.
                            var angle = (0.5 - u) * Math.PI / 5;
                            var away = 0.085 + v * 0.03;
                            return new((float)(Math.Sin(angle) * away), (float)v * 0.24f, (float)(Math.Cos(angle) * away));
                        },
                        flipped: true
                    );
                }
            for (var i = 0; i < 20; i++)
                Kernel(m, i, Math.Sin(i * 2.4) * 0.024 * Math.Sqrt(i), 0.27 - i * 0.002, Math.Cos(i * 2.4) * 0.024 * Math.Sqrt(i));
        }
    );

    /// <summary>A carrot held between the teeth, which are at the origin. Its leaves point ahead.</summary>
    public static readonly Mesh Carrot = Of(
        "Carrot",
        m =>
        {
            // The carrot is built upright along y, and this tilt, which lasts to the end of the
            // function, lays it forward along z with its leaves slightly raised. Its tip starts at
            // -0.03, so it is a little way inside the mouth.
            using var _ = m.Tipped(0, 0, 0, pitch: 80);
            m.Use(Satin, "FF7A14");
            m.Lathe(0, -0.03, 0, [(0, 0), (0.035, 0.01), (0.055, 0.17), (0.05, 0.21), (0, 0.23)], 14);
            m.Use(Matt, Lime);
            foreach (var roll in (int[])[-35, 0, 35])
                using (m.Tipped(0, 0.19, 0, roll: roll))
                    m.Puff(0, 0.07, 0, 0.04, 0.15, 0.04, 2, 3);
        }
    );
}
