/*
 * Builds the meshes and two flat pictures for a birthday scene out of plain numbers. A public
 * method takes a MeshBuilder and adds one model to it: Use picks the surface for the shapes that
 * follow, so a Use call has to stay ahead of its shapes, and At or Tipped moves the frame until
 * its using ends. Walls, Spring and Drip are the shared parts, and chocolate is the shared colour.
 * Apart from Party, the models are built round an origin of their own, so whoever places them
 * supplies the position.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>Her party for one, her chests, and a present with a chocolate tart on a spring.</summary>
static class BirthdayArt
{
    static readonly Color chocolate = "4E2E1A";

    /// <summary>
    /// The picture is 768 by 128, which is 6 to 1. Greeting and Banner rely on the same ratio, so
    /// change the three together or the letters are stretched.
    /// </summary>
    static readonly Material banner = new("Banner") { Picture = Drawn.Single("happy birthday to me", 768, 128, Greeting) };

    public static readonly Picture Egg = Strokes.Centred(
        "egg in the face",
        512,
        static canvas =>
        {
            // A raw egg that has hit something, and runs down.
            const string White =
                "M-40 -170C40 -205 150 -150 165 -60C222 -20 200 62 150 90C146 130 130 196 106 216C84 228 70 200 76 160C60 128 30 146 20 190"
                + "C14 238 -24 242 -28 196C-38 150 -80 152 -100 110C-172 112 -202 40 -160 -20C-192 -112 -112 -172 -40 -170Z";
            const string Yolk = "M-12 -74C62 -86 96 -12 72 32C66 72 44 134 24 138C2 138 6 90 -16 66C-74 50 -86 -54 -12 -74Z";
            // The outline goes first and the fill covers its inner half, so that only the outer
            // part of the line shows. The yolk follows in the same way, on top of the white.
            canvas.Svg(Brush.Line("E4D3B4", 14), White);
            canvas.Svg(Brush.Fall(-180, 230, Color.White, Ivory), White);
            canvas.Svg(Brush.Line("F0A32A", 10), Yolk);
            canvas.Svg(Brush.Fall(-80, 130, Sun, Orange), Yolk);
            canvas.Svg(Brush.Line(Color.White.WithAlpha(0.8f), 15), "M-38 -14C-38 -34 -26 -46 -8 -50");
        }
    );

    static Color Greeting(double u, double v)
    {
        // The ink starts as the background colour, so a point that no letter touches comes out as
        // Sun.
        var ink = new Pictures.Ink(Sun);
        // u runs from 0 to 1 over a picture six times as wide as it is high. Multiplied by 6 it
        // has the same scale as v, and the middle of the text is then at 3.
        Lettering.Write(ref ink, (u * 6, v), "HAPPY BIRTHDAY TO ME", (3, 0.34), 0.33, Plum, weight: 0.13, centered: true);
        return ink;
    }

    public static void Banner(MeshBuilder m)
    {
        m.Use(banner, Color.White);
        m.Picture(0, 0, 0, 2.7, 0.45, new(0, 0, 1, 1));
    }

    /// <summary>The decorations for her party.
    /// They use the coordinates of the house, so that everything is in its place in the dining room.</summary>
    public static void Party(MeshBuilder m)
    {
        // Fourteen pennants on each side hang in two swags of seven. The sine is 0 at i = 0 and i
        // = 7, and about 0.97 at i = 3 and 4, where a pennant hangs 0.195 lower.
        foreach (var x in (ReadOnlySpan<double>)[10.2, 15.75])
            for (var i = 0; i < 14; i++)
                using (m.At(x, 2.75 - Math.Sin(i % 7 * Math.PI / 7) * 0.2, 12.9 + i * 0.34, yaw: 90))
                {
                    m.Use(Matt, Palette.Toys[i % 5]);
                    m.Plate([(-0.15, 0), (0, -0.28), (0.15, 0)], -0.003, 0.003, 0, hasBack: true);
                }
        foreach (var (x, z) in (ReadOnlySpan<(double, double)>)[(15.2, 17.2), (14.4, 13), (11.9, 13)])
            using (m.At(x, 0.7, z))
            {
                // The strings meet at the origin of Balloons, 0.7 above the floor. The bar carries
                // them down from there.
                Balloons(m);
                m.Bar((0, -0.7, 0), (0, 0, 0), 0.005, 4);
            }
        // Her cake, at the other end of the table.
        for (var tier = 0; tier < 3; tier++)
        {
            m.Use(Satin, tier == 1 ? Ivory : Pink);
            // A tier is 0.12 high and the next begins 0.12 further up, at 0.76, 0.88 and 1.00, so
            // no gap shows. The radii are 0.22, 0.165 and 0.11.
            m.Lathe(13, 0.76 + tier * 0.12, 14.2, [(0.22 - tier * 0.055, 0), (0.22 - tier * 0.055, 0.11), (0, 0.12)], 20);
        }
    }

    public static void Balloons(MeshBuilder m)
    {
        for (var i = 0; i < 3; i++)
        {
            // A step of 2.1 radians is about a third of a circle, which keeps the three balloons
            // apart. A string ends 0.15 below the middle of its balloon, inside the skin.
            var (sin, cos) = Math.SinCos(i * 2.1);
            m.Use(Gloss, Palette.Toys[i * 2 % 5]);
            m.Puff(sin * 0.17, 0.95 + i * 0.14, cos * 0.1, 0.3, 0.37, 0.3, 2, 4);
            m.Use(Matt, Ivory);
            m.Bar((0, 0, 0), (sin * 0.17, 0.8 + i * 0.14, cos * 0.1), 0.004, 4);
        }
    }

    // -- the chests

    public static void Chest(MeshBuilder m)
    {
        m.Use(Wood, Oak);
        Walls(m, 0.8, 0.4, 0.6, 0.04);
        m.Use(Metal, Brass);
        foreach (var x in (ReadOnlySpan<double>)[-0.28, 0.28])
            m.Box(x, 0, 0.3, 0.06, 0.4, 0.02);
        m.Box(0, 0.26, 0.3, 0.12, 0.13, 0.03);
    }

    public static void ChestLid(MeshBuilder m)
    {
        // The lid reaches from about z = 0 forwards, while the chest has its middle at z = 0. The
        // origin is thus at the back edge, and a turn about it opens the lid like a hinge.
        m.Use(Wood, Walnut);
        m.Puff(0, 0.07, 0.3, 0.84, 0.17, 0.64, 6, 4);
        m.Use(Metal, Brass);
        foreach (var x in (ReadOnlySpan<double>)[-0.28, 0.28])
            m.Puff(x, 0.07, 0.3, 0.06, 0.19, 0.66, 6, 3);
    }

    static void Walls(MeshBuilder m, double width, double height, double depth, double thick)
    {
        m.Box(0, 0, 0, width, thick, depth);
        foreach (var side in (ReadOnlySpan<double>)[-0.5, 0.5])
        {
            // Taking the thickness off first keeps the outside flush with the floor: for a width
            // of 0.8 and a thickness of 0.04 the middle is at 0.38 and the outer face at 0.4.
            m.Box(side * (width - thick), 0, 0, thick, height, depth);
            m.Box(0, 0, side * (depth - thick), width, height, thick);
        }
    }

    public static void Glove(MeshBuilder m)
    {
        Spring(m, 0.55, 0);
        m.Use(Gloss, Tomato);
        m.Puff(0, 0.72, 0, 0.26, 0.3, 0.22, 2.6, 4);
        m.Puff(0.13, 0.67, 0.04, 0.1, 0.17, 0.11, 2, 3);
        m.Use(Matt, Ivory);
        m.Lathe(0, 0.52, 0, [(0.09, 0), (0.1, 0.08)]);
    }

    static void Spring(MeshBuilder m, double height, double ahead)
    {
        m.Use(Metal, Steel);
        // Sixty points, 0.7 radians apart, make about six and a half turns. The square of i bends
        // the spring forwards slowly at first and more near the top: halfway up it has moved a
        // quarter of ahead. The last point is i = 59, so the wire stops just short of the full
        // height.
        m.Tube(
            Curve.Line([
                .. Enumerable
                    .Range(0, 60)
                    .Select(i => (Math.Sin(i * 0.7) * 0.07, i * height / 60, Math.Cos(i * 0.7) * 0.07 + i * i * ahead / 3600)),
            ]),
            0.012,
            5
        );
    }

    // -- the present

    public static void Box(MeshBuilder m)
    {
        m.Use(Gloss, "7A4FB8");
        Walls(m, 0.44, 0.32, 0.44, 0.015);
        m.Use(Gloss, Sun);
        // The same ribbon is drawn on the front face, at half of 0.44, and turned by 90 degrees
        // for the other three.
        for (var yaw = 0; yaw < 360; yaw += 90)
            using (m.At(0, 0, 0, yaw))
                m.Box(0, 0, 0.22, 0.08, 0.32, 0.008, 0.002);
    }

    public static void Lid(MeshBuilder m)
    {
        m.Use(Gloss, "7A4FB8");
        m.Box(0, 0, 0, 0.48, 0.07, 0.48, 0.012);
        m.Use(Gloss, Sun);
        // The ribbons are 0.005 higher than the lid and stick out 0.005 at their ends, so they are
        // not buried in it. The bow stands on their top, at 0.075.
        m.Box(0, 0, 0, 0.08, 0.075, 0.49, 0.004);
        m.Box(0, 0, 0, 0.49, 0.075, 0.08, 0.004);
        Items.FoodLooks.Bow(m, 0.075, 0.16);
    }

    public static void TartOnSpring(MeshBuilder m)
    {
        Spring(m, 0.58, 0.08);
        // The tilted frame lasts to the end of the method, so crust, filling and cream lean
        // together. Its origin repeats the height and ahead given to Spring; change both or the
        // tart leaves its spring.
        using var tipped = m.Tipped(0, 0.58, 0.08, pitch: 32);
        m.Use(Satin, Honey);
        // The sine makes ten flutes in the crust, and 40 segments give four to a flute. With far
        // fewer the waves would be lost.
        m.Lathe(0, 0, 0, [(0, 0), (0.18, 0), (0.24, 0.07), (0.21, 0.07)], 40, static a => 1 + 0.04 * Math.Sin(a * 10), exact: true);
        m.Use(Gloss, chocolate);
        m.Puff(0, 0.07, 0, 0.42, 0.13, 0.42, 2, 4);
        m.Use(Satin, Ivory);
        for (var i = 0; i < 8; i++)
            m.Ball(Math.Sin(i * Math.Tau / 8) * 0.18, 0.11, Math.Cos(i * Math.Tau / 8) * 0.18, 0.07);
    }

    // -- her party hat, the candle that replaces it, and the icing that hits her and the wall

    public static void Hat(MeshBuilder m)
    {
        for (var i = 0; i < 5; i++)
        {
            m.Use(Satin, i % 2 == 0 ? Teal : Sun);
            // The upper radius of a ring is the lower radius of the next: 0.125 to 0.101, then
            // 0.101 to 0.077. A change to 0.024 has to be made in both places.
            m.Lathe(0, i * 0.06, 0, [(0.125 - i * 0.024, 0), (0.101 - i * 0.024, 0.06)], 16);
        }
        m.Use(Matt, Pink);
        m.Ball(0, 0.32, 0, 0.08);
    }

    public static void Candle(MeshBuilder m)
    {
        for (var band = 0; band < 5; band++)
        {
            m.Use(Gloss, band % 2 == 0 ? SkyBlue : Ivory);
            m.Lathe(0, band * 0.036, 0, [(0, 0), (0.026, 0), (0.026, 0.036), (0, 0.036)], 14, exact: true);
        }
    }

    public static void Flame(MeshBuilder m)
    {
        m.Use(Glow, "FFC23A");
        m.Lathe(0, -0.01, 0, Curve.Soft(4, (0, 0), (0.026, 0.03), (0.012, 0.075), (0, 0.11)), 12);
    }

    public static void Icing(MeshBuilder m)
    {
        m.Use(Gloss, chocolate);
        // The heights are measured from a point below the icing, near the level of her nose, and
        // +z is the way she faces.
        m.Puff(0, 0.3, 0.03, 0.32, 0.15, 0.29, 2.2, 4);
        m.Use(Gloss, Pink);
        m.Puff(0, 0.45, -0.04, 0.35, 0.26, 0.34, 2.2, 4);
        // The cherry is on her nose.
        m.Use(Gloss, Tomato);
        m.Ball(0, 0.125, 0.235, 0.06);
        m.Use(Gloss, chocolate);
        foreach (
            var (x, y, z, length) in (ReadOnlySpan<(double, double, double, double)>)
                [(-0.14, 0.28, 0.09, 0.08), (0.145, 0.28, 0.08, 0.05), (-0.07, 0.27, 0.16, 0.04), (0.05, 0.27, 0.165, 0.06)]
        )
            Drip(m, x, y, z, length);
        m.Use(Satin, Ivory);
        m.Lathe(-0.07, 0.35, 0.11, [(0.07, 0), (0.075, 0.03), (0.04, 0.06), (0.045, 0.08), (0, 0.13)], 10);
        for (var i = 0; i < 22; i++)
        {
            m.Use(Gloss, Palette.Toys[i % 5]);
            // The remainder scatters the sprinkles without chance: the yaw goes -85, -38, 9, 56,
            // -67 and stays between -85 and 84. As a sprinkle lies 0.16 ahead of the axis, they
            // cover only the front.
            using (m.Tipped(0, 0.27 + i * 0.01, 0.01, yaw: i * 47 % 170 - 85))
                m.Bar((-0.012, 0, 0.16), (0.012, (i % 3 - 1) * 0.015, 0.16), 0.007, 4);
        }
    }

    public static void Drips(MeshBuilder m)
    {
        m.Use(Gloss, chocolate);
        m.Puff(0, 0.11, 0.02, 0.36, 0.14, 0.22, 2.2, 4);
        // The remainder varies the lengths: 0.19, 0.14, 0.29, 0.24 and 0.19 for i from -2 to 2.
        // Adding 5 keeps it from going negative. The square of i moves the outer drips back round
        // the curve.
        for (var i = -2; i <= 2; i++)
            Drip(m, i * 0.055, 0.11, 0.125 - i * i * 0.008, 0.14 + (i + 5) * 7 % 4 * 0.05);
        for (var i = 0; i < 9; i++)
        {
            m.Use(Gloss, Palette.Toys[i % 5]);
            m.Ball(-0.12 + i * 0.03, 0.125 + i % 2 * 0.025, 0.125 - Math.Abs(i - 4) * 0.008, 0.026, 2);
        }
        m.Use(Satin, Color.White);
        foreach (var x in (ReadOnlySpan<double>)[-0.13, 0.13])
            m.Lathe(x, 0.16, 0.02, [(0.06, 0), (0.065, 0.03), (0.035, 0.05), (0, 0.1)], 10);
    }

    static void Drip(MeshBuilder m, double x, double y, double z, double length)
    {
        // The drip hangs from the given point, and the length is taken off y, so it has to be
        // positive. The bead covers the lower end.
        m.Bar((x, y, z), (x, y - length, z), 0.014, 6);
        m.Puff(x, y - length, z, 0.04, 0.05, 0.04, 2, 2);
    }

    public static void Splats(MeshBuilder m)
    {
        for (var i = 0; i < 12; i++)
        {
            m.Use(
                Gloss,
                i % 3 == 0 ? chocolate
                    : i % 3 == 1 ? Ivory
                    : Pink
            );
            // Even splats go to the left and odd ones to the right, further out and smaller as i
            // grows: x = -0.25 with size 0.16 first, x = 0.745 with size 0.061 last. The middle
            // stays free.
            var (x, y, size) = ((i % 2 * 2 - 1) * (0.25 + i * 0.045), Math.Cos(i * 2.4) * 0.55, 0.16 - i * 0.009);
            // Waves of 3, 5 and 7 whole periods close the outline without a step, and x, y and i
            // shift them so that the shapes differ. Together they change the reach by at most 0.26
            // of the size, so it can't fall to zero.
            var rim = Enumerable
                .Range(0, 40)
                .Select(k =>
                    (
                        Angle: k * Math.Tau / 40,
                        Reach: size
                            * (
                                1
                                + 0.13 * Math.Sin(k * Math.Tau / 40 * 3 + x * 9)
                                + 0.08 * Math.Sin(k * Math.Tau / 40 * 5 + y * 7)
                                + 0.05 * Math.Sin(k * Math.Tau / 40 * 7 + i)
                            )
                    )
                );
            m.Plate([.. rim.Select(p => (x + Math.Cos(p.Angle) * p.Reach, y + Math.Sin(p.Angle) * p.Reach))], 0, 0.01, 0);
            // Twice the size is longer than the widest reach of 1.26 sizes, so the drip comes out
            // below the splat.
            Drip(m, x, y, 0, size * 2);
        }
    }
}
