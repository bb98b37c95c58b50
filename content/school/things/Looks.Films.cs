using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>Things that appear only in the films.</summary>
static partial class Looks
{
    /// <summary>A picture frame wide enough for a head and shoulders; the origin is its centre.</summary>
    public static readonly Mesh GoldFrame = Of(
        "Gold frame",
        m =>
        {
            m.Use(Metal, Gilt);
            m.Frame(
                Curve.Rectangle(-0.33, -0.37, 0.33, 0.37),
                [(0, 0.01), (0.01, 0.03), (0.03, 0.034), (0.045, 0.02), (0.075, 0.03), (0.1, 0.055), (0.125, 0.04), (0.13, 0)]
            );
            // Carved leaves at the corners, and a shell on top.
            foreach (var (x, y) in ((int, int)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            foreach (var turn in (int[])[-50, 0, 50])
                using (m.Tipped(x * 0.41, y * 0.45, 0.05, roll: -x * (90 - y * 45) + turn))
                    m.Puff(0, 0.045, 0, 0.055, 0.12, 0.04, 2, 4);
            for (var i = -2; i <= 2; i++)
                using (m.Tipped(0, 0.45, 0.05, roll: i * 34))
                    m.Puff(0, 0.06, 0, 0.05, 0.13, 0.04, 2, 4);
        }
    );

    /// <summary>A flower big enough to be smelt from across a room; the origin is where it is held.</summary>
    public static readonly Mesh Flower = Of(
        "Flower",
        m =>
        {
            m.Use(Matt, "4FA040");
            m.Tube(Curve.Through(3, (0, -0.1, 0), (0.01, 0, 0), (0, 0.13, 0)), 0.013, 6);
            m.Puff(0.05, 0.01, 0, 0.1, 0.045, 0.02, 2, 3);
            for (var petal = 0; petal < 9; petal++)
                using (m.Tipped(0, 0.18, 0.01, roll: petal * 40))
                {
                    m.Use(Satin, Color.White);
                    m.Puff(0, 0.075, 0, 0.05, 0.1, 0.025, 2, 3);
                }
            m.Use(Satin, Sun);
            m.Puff(0, 0.18, 0.015, 0.08, 0.08, 0.05, 2, 4);
        }
    );

    /// <summary>The flower after it has smelt a fart bomb.</summary>
    public static readonly Mesh WiltedFlower = Of(
        "Wilted flower",
        m =>
        {
            m.Use(Matt, "8A8A3A");
            m.Tube(Curve.Through(6, (0, -0.1, 0), (0.01, 0.05, 0), (0.05, 0.13, 0), (0.11, 0.11, 0), (0.13, 0.03, 0)), 0.013, 6);
            m.Use(Matt, "CFB98A");
            for (var petal = 0; petal < 7; petal++)
                using (m.Tipped(0.13, 0.01, 0.01, roll: 180 + (petal - 3) * 17))
                    m.Puff(0, 0.085, petal % 2 * 0.015, 0.045, 0.12, 0.02, 2, 3);
            m.Use(Matt, "A8742E");
            m.Puff(0.13, 0.015, 0.015, 0.08, 0.07, 0.05, 2, 4);
        }
    );

    /// <summary>An open umbrella; its handle is at the origin.</summary>
    public static readonly Mesh Umbrella = Of(
        "Umbrella",
        m =>
            Canopy(
                m,
                tip: 1.06,
                (way, taut) =>
                    (0.62 * Math.Sin(way * Math.PI / 2) * (1 - 0.08 * way * way * taut), 0.56 + 0.42 * Math.Cos(way * Math.PI / 2))
            )
    );

    /// <summary>The umbrella after a gust from below: its ribs point up, and the cloth hangs between them.</summary>
    public static readonly Mesh BlownUmbrella = Of(
        "Blown umbrella",
        m =>
            Canopy(
                m,
                tip: 0.72,
                (way, taut) => (0.6 * Math.Sin(way * Math.PI / 2), 0.57 + 0.38 * Math.Pow(way, 1.8) - 0.15 * way * way * taut)
            )
    );

    /// <param name="cloth">Returns how far from the stick the cloth is, and how high.
    /// Its first argument runs from 0 at the stick to 1 at the rim, the second from 0 at a rib to 1 halfway between two ribs.</param>
    static void Canopy(MeshBuilder m, double tip, Func<double, double, (double Away, double Height)> cloth)
    {
        m.Use(Wood, Walnut);
        m.Tube(Curve.Through(4, (0.1, -0.08, 0), (0.08, -0.14, 0), (0.03, -0.14, 0), (0, -0.06, 0), (0, tip, 0)), 0.014, 7);
        for (var i = 0; i < 8; i++)
            using (m.At(0, 0, 0, i * 45 + 22))
            {
                m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                foreach (var isLining in (bool[])[false, true])
                    // The lining is a little smaller, because otherwise it would show through at the seams.
                    m.Sheet(8, 12, (u, v) => At(u, v) * (isLining ? 0.988f : 1), flipped: !isLining);
                m.Use(Satin, Tomato);
                m.Tube([.. Enumerable.Range(0, 9).Select(step => At(step / 8.0, 1))], 0.011, 6);
                m.Use(Metal, Steel);
                m.Tube([.. Enumerable.Range(1, 8).Select(step => At(0, step / 8.0) * 0.975f)], 0.007, 5);
                m.Use(Satin, Walnut);
                var end = At(0, 1);
                m.Ball(end.X, end.Y, end.Z, 0.03, 3);
            }

        Vector3 At(double u, double v)
        {
            var (sin, cos) = Math.SinCos((u - 0.5) * Math.PI / 4);
            var (away, height) = cloth(v, Math.Sin(u * Math.PI));
            return new((float)(sin * away), (float)height, (float)(cos * away));
        }
    }

    /// <summary>The umbrella when it is closed. Its tip is 0.82 metres from the hand.</summary>
    public static readonly Mesh FoldedUmbrella = Of(
        "Folded umbrella",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Tube(Curve.Through(4, (0.1, -0.08, 0), (0.08, -0.14, 0), (0.03, -0.14, 0), (0, -0.06, 0), (0, 0.82, 0)), 0.014, 7);
            for (var i = 0; i < 8; i++)
                using (m.At(0, 0, 0, i * 45))
                {
                    m.Use(Satin, i % 2 == 0 ? Tomato : Ivory);
                    m.Tube(Curve.Through(4, (0, 0.1, 0.062), (0, 0.2, 0.05), (0, 0.74, 0.012)), 0.026, 7, swell: t => 1.1 - t * 0.7);
                }
        }
    );

    /// <summary>The wire on which a mirror ball hangs from the ceiling.</summary>
    public static readonly Mesh Wire = Of(
        "Wire",
        m =>
        {
            m.Use(Metal, Iron);
            m.Bar((0, 0.1, 0), (0, 1.5, 0), 0.006, 6);
        }
    );

    /// <summary>A soap bubble as big as a head.</summary>
    public static readonly Mesh SoapBubble = Of(
        "Soap bubble",
        m =>
        {
            // The bubble is drawn as a rim with highlights, because a ball would hide the person behind it.
            m.Use(Glow, "E4F8FF");
            m.Tube(People.Forms.RingAcross(default, Vector3.UnitZ, 0.15, 28), 0.0055, 6, closed: true);
            m.Use(Glow, "8FD8FF");
            m.Tube(People.Forms.RingAcross(default, Vector3.UnitZ, 0.138, 28), 0.005, 6, closed: true);
            m.Use(Glow, Color.White);
            using (m.Tipped(0, 0, 0, pitch: -35, yaw: 30))
                m.Puff(0, 0, 0.13, 0.07, 0.04, 0.012, 2, 4);
            using (m.Tipped(0, 0, 0, pitch: 30, yaw: -32))
                m.Puff(0, 0, 0.13, 0.03, 0.02, 0.01, 2, 3);
        }
    );

    /// <summary>An ironing board long enough for her. The origin is on its top.</summary>
    public static readonly Mesh IroningBoard = Of(
        "Ironing board",
        m =>
        {
            m.Use(Fabric, SkyBlue);
            m.Puff(0, -0.03, 0, 2.3, 0.06, 0.5, 6, 8);
            m.Use(Satin, Ivory);
            for (var i = -4; i <= 4; i++)
                m.Box(i * 0.24, -0.045, 0.22, 0.05, 0.03, 0.035, 0.01);
            m.Use(Metal, Steel);
            foreach (var side in BothSides)
                m.Tube(Curve.Line((side * 0.6, -0.05, side * 0.06), (-side * 0.6, -0.62, side * 0.06)), 0.022, 8);
        }
    );

    /// <summary>A wall with a niche behind a picture frame. Once she has been ironed flat, she stands in the niche like a portrait.
    /// The origin is the centre of the frame.</summary>
    public static readonly Mesh PictureWall = Of(
        "Picture wall",
        m =>
        {
            m.Use(Plaster, "7AD6EE");
            m.Wall(-5, 5, -1.7, 3, [new(-0.4, -0.52, 0.4, 0.52)]);
            // A pedestal below the frame hides her legs when she leans out of the picture.
            m.Use(Satin, Ivory);
            m.Box(0, -1.7, 0.06, 1.06, 1.06, 0.18, 0.02);
            m.Box(0, -0.66, 0.07, 1.18, 0.06, 0.22, 0.02);
            m.Use(Matt, Color.White);
            m.Wall(-0.7, 0.7, -0.7, 0.7, [], -0.08);
        }
    );

    /// <summary>The kind of moustache that people paint on pictures.</summary>
    public static readonly Mesh InkMoustache = Of("Ink moustache", m => Levels.Moustache.Curled(m, Palette.Ink, at => at));

    public static readonly Mesh InkBrush = Of("Ink brush", m => Teaser.PropLooks.PaintBrush(m, Palette.Ink));

    /// <summary>Strings of glue from a saddle at the origin to a palm that is being pulled away backwards, along -z.</summary>
    public static readonly Mesh GlueStrings = Of(
        "Glue strings",
        m =>
        {
            var glue = new Clay(0.02).Ball(V(0, 0, 0), V(0.06, 0.05, 0.05)).Ball(V(0, 0, -0.31), V(0.05, 0.055, 0.02));
            foreach (var (x, sag) in (ReadOnlySpan<(double, double)>)[(-0.02, 0.025), (0.025, -0.005), (0, -0.05)])
            {
                var middle = V(x, sag, -0.16);
                glue.Cone(V(x, sag * 0.7, -0.02), middle, 0.026, 0.009).Cone(middle, V(x, sag * 0.7, -0.3), 0.009, 0.024);
            }
            m.Use(Gloss, GlueColor);
            m.Moulded(glue, 0.01);
        }
    );

    /// <summary>A tower of sand, shaped in a bucket, to wear on a head.</summary>
    public static readonly Mesh SandTower = Of(
        "Sand tower",
        m =>
        {
            m.Use(Machines.Sand, Machines.WetSand);
            m.Lathe(0, 0, 0, [(0.22, 0), (0.16, 0.2), (0.19, 0.22), (0.19, 0.26), (0, 0.26)], 24, exact: true);
            foreach (var at in Ring(7))
                m.Box(at.X * 1.6, 0.25, at.Z * 1.6, 0.07, 0.08, 0.07, 0.01);
        }
    );

    /// <summary>A wall of sand, as high as the chests of the children behind it.</summary>
    public static readonly Mesh SandWall = Of(
        "Sand wall",
        m =>
        {
            m.Use(Machines.Sand, Machines.WetSand);
            m.Box(0, 0, 0, 2, 0.5, 0.16, 0.02);
            for (var i = -4; i <= 4; i++)
                m.Box(i * 0.23, 0.48, 0, 0.13, 0.12, 0.16, 0.02);
        }
    );

    /// <summary>Candles for the top of a cake.</summary>
    public static readonly Mesh Candles = Of(
        "Candles",
        m =>
        {
            foreach (var (i, at) in Ring(6).Index())
            {
                m.Use(Satin, Palette.Toys[i % 5]);
                m.Bar((at.X, 0, at.Z), (at.X, 0.12, at.Z), 0.013, 7);
            }
        }
    );

    public static readonly Mesh CandleFlames = Of(
        "Candle flames",
        m =>
        {
            foreach (var at in Ring(6))
            {
                m.Use(Glow, "FF7A10");
                m.Lathe(at.X, 0.12, at.Z, [(0, 0), (0.022, 0.022), (0.016, 0.05), (0, 0.1)], 10);
            }
        }
    );

    static Vector3[] Ring(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / count), 0, MathF.Cos(i * MathF.Tau / count)) * 0.1f),
        ];

    /// <summary>The cord by which a sign hangs from a neck; the origin is the centre of the sign.</summary>
    public static readonly Mesh Cord = Of(
        "Cord",
        m =>
        {
            m.Use(Matt, Tomato);
            m.Tube(
                Curve.Through(
                    5,
                    (-0.27, 0.16, 0.01),
                    (-0.13, 0.4, -0.12),
                    (-0.07, 0.47, -0.3),
                    (0, 0.48, -0.37),
                    (0.07, 0.47, -0.3),
                    (0.13, 0.4, -0.12),
                    (0.27, 0.16, 0.01)
                ),
                0.014,
                7
            );
        }
    );

    /// <summary>A stick to hold up a sign with; the origin is the hand.</summary>
    public static readonly Mesh Stick = Of(
        "Stick",
        m =>
        {
            m.Use(Wood, Honey);
            m.Bar((0, -0.08, 0), (0, 0.25, 0), 0.014, 6);
        }
    );

    /// <summary>Two boards that lean against each other; the origin is the floor between them.</summary>
    public static readonly Mesh WetFloorSign = Of(
        "Wet floor sign",
        m =>
        {
            var words = Boards.Written("wet floor", 0.34, 0.34, Sun, Soot, 0.085, "WET", "FLOOR");
            foreach (var yaw in (int[])[0, 180])
                using (m.At(0, 0, 0, yaw: yaw))
                using (m.Tipped(0, 0, 0.13, pitch: -13))
                {
                    m.Use(Gloss, Sun);
                    m.Box(0, 0, 0, 0.4, 0.56, 0.025, 0.012);
                    m.Use(words);
                    m.Picture(0, 0.29, 0.014, 0.34, 0.34, new(0, 0, 1, 1));
                }
            m.Use(Gloss, Sun);
            m.Bar((-0.1, 0.57, 0), (0.1, 0.57, 0), 0.025, 8);
        }
    );

    /// <summary>A spring, 0.6 metres long, along z.</summary>
    public static readonly Mesh Spring = Of(
        "Spring",
        m =>
        {
            m.Use(Metal, Steel);
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 181)
                        .Select(i => new Vector3(
                            MathF.Sin(i * MathF.Tau / 18) * 0.07f,
                            MathF.Cos(i * MathF.Tau / 18) * 0.07f,
                            i * 0.6f / 180
                        )),
                ],
                0.012,
                8
            );
        }
    );

    /// <summary>A piece of chalk too short to write with.</summary>
    public static readonly Mesh ChalkStub = Of(
        "Chalk stub",
        m =>
        {
            m.Use(Matt, Color.White);
            m.Bar((0, 0, 0), (0, 0.15, 0), 0.028, 10);
        }
    );

    /// <summary>A rose for a dancer to hold between the teeth, which are at the origin.</summary>
    public static readonly Mesh Rose = Of(
        "Rose",
        m =>
        {
            m.Use(Matt, "3F9040");
            m.Bar((0.13, 0, 0), (-0.14, 0, 0), 0.011, 6);
            m.Puff(0.07, 0.03, 0, 0.07, 0.05, 0.02, 2, 3);
            m.Use(Satin, "E8202C");
            for (var i = 0; i < 5; i++)
                using (m.Tipped(-0.17, 0, 0, pitch: i * 72))
                    m.Puff(0, 0.03, 0, 0.09, 0.06, 0.07, 2, 4);
            m.Use(Satin, "FF5058");
            m.Ball(-0.205, 0, 0, 0.06, 3);
        }
    );

    /// <summary>A wig of colourful streamers; the origin is the tip of the nose.</summary>
    public static readonly Mesh PartyWig = Of(
        "Party wig",
        m =>
        {
            const int Curls = 110;
            for (var i = 0; i < Curls; i++)
            {
                // The curls cover the head evenly, and leave an opening for the face.
                var up = 1 - (i + 0.5) / Curls * 1.5;
                var angle = i * 137.5 * Math.PI / 180;
                var away = Math.Sqrt(1 - up * up);
                var (x, z) = (Math.Sin(angle) * away, Math.Cos(angle) * away);
                if (z > 0.2 && up < 0.14 && Math.Abs(x) < 0.78)
                    continue;
                m.Use(Satin, Palette.Toys[(int)Math.Floor((x + 1) * 2.499) % 5]);
                m.Ball(x * 0.28, 0.09 + up * 0.33, HeadMiddle + z * 0.25, 0.12, 3);
            }
        }
    );

    /// <summary>A new front for the vending machine, with room for a child behind its pane.</summary>
    public static readonly Mesh ShopWindow = Of(
        "Shop window",
        m =>
        {
            const double Z = 0.62,
                Deep = 0.46;
            m.Use(Satin, "BFE6F6");
            m.Box(0.12, 0.6, 0.48, 0.8, 1, 0.02);
            m.Use(Gloss, "2F86D0");
            m.Box(0, 0, Z, 1.12, 0.6, Deep, 0.04);
            m.Box(0, 1.54, Z, 1.12, 0.4, Deep, 0.04);
            m.Box(-0.4, 0.5, Z, 0.32, 1.1, Deep, 0.03);
            m.Box(0.53, 0.5, Z, 0.07, 1.1, Deep, 0.03);
            m.Use(Boards.Written("soda", 0.96, 0.26, Tomato, Ivory, 0.17, "SODA"));
            m.Picture(0, 1.74, 0.856, 0.96, 0.26, new(0, 0, 1, 1));
            m.Use(Satin, Soot);
            m.Box(0.12, 0.2, 0.85, 0.72, 0.26, 0.02, 0.01);
            m.Use(Gloss, Sun);
            for (var i = 0; i < 4; i++)
                m.Box(-0.4, 0.8 + i * 0.17, 0.85, 0.16, 0.1, 0.05, 0.015);
            foreach (var x in (double[])[-0.17, 0.42])
                for (var i = 0; i < 3; i++)
                {
                    using (m.At(x, 0.62 + i * 0.3, 0.72, scale: 1.4))
                        Can(m, Palette.Toys[(i + (x > 0 ? 2 : 0)) % 5]);
                    m.Use(Satin, Ivory);
                    m.Box(x, 0.6 + i * 0.3, 0.72, 0.15, 0.02, 0.14);
                }
            // Reflections on the pane.
            m.Use(Glow, Color.White);
            foreach (var (x, wide) in ((double, double)[])[(0.32, 0.022), (0.27, 0.01)])
                m.Bar((x, 1.3, 0.84), (x + 0.12, 1.5, 0.84), wide / 2, 5);
        }
    );

    /// <summary>The globe, with somebody's head inside; the origin is the neck.</summary>
    public static readonly Mesh GlobeOnAHead = Of(
        "Globe on a head",
        m =>
        {
            const double Round = 0.33,
                Open = 42,
                Middle = 0.13;
            foreach (var inside in (bool[])[false, true])
            {
                m.Use(Satin, inside ? "3A74A8" : SkyBlue);
                m.Sheet(
                    40,
                    20,
                    (u, v) =>
                    {
                        var away = (Open + v * (180 - Open)) * Math.PI / 180;
                        var around = u * Math.Tau;
                        var size = inside ? Round - 0.012 : Round;
                        return new(
                            (float)(Math.Sin(away) * Math.Cos(around) * size),
                            (float)(Math.Sin(away) * Math.Sin(around) * size + Middle),
                            (float)(Math.Cos(away) * size)
                        );
                    },
                    flipped: !inside
                );
            }
            m.Use(Metal, Gilt);
            var rim = Math.Sin(Open * Math.PI / 180) * Round;
            m.Tube(
                People.Forms.RingAcross(new(0, (float)Middle, (float)(Math.Cos(Open * Math.PI / 180) * Round)), Vector3.UnitZ, (float)rim),
                0.014,
                8,
                closed: true
            );
            m.Use(Satin, Lime);
            foreach (
                var (pitch, yaw, wide, high) in ((int, int, double, double)[])
                    [
                        (-58, 10, 0.2, 0.14),
                        (-20, 80, 0.16, 0.24),
                        (18, 68, 0.1, 0.12),
                        (-25, -75, 0.2, 0.18),
                        (24, -80, 0.14, 0.2),
                        (-10, 165, 0.26, 0.22),
                        (30, 140, 0.12, 0.1),
                    ]
            )
                using (m.Tipped(0, Middle, 0, pitch, yaw))
                    m.Puff(0, 0, Round - 0.012, wide, high, 0.05, 2.4, 4);
        }
    );

    /// <summary>A pointer. The origin is where it is held, and the tip is 0.8 metres away.</summary>
    public static readonly Mesh Pointer = Of(
        "Pointer",
        m =>
        {
            m.Use(Wood, Honey);
            m.Bar((0, -0.12, 0), (0, 0.76, 0), 0.012, 7);
            m.Use(Gloss, Tomato);
            m.Ball(0, 0.78, 0, 0.045, 3);
        }
    );

    /// <summary>The position of the rod's tip, relative to where the rod is held.</summary>
    public static readonly Vector3 RodsTip = new(0, 0.42f, 0.66f);

    public const float LineLength = 0.44f;

    /// <summary>A rod that dangles something in front of a nose.
    /// The origin is where it is held, and a <see cref="Line"/> hangs from <see cref="RodsTip"/>.</summary>
    public static readonly Mesh Rod = Of(
        "Rod",
        m =>
        {
            m.Use(Satin, Honey);
            m.Bar((0, -0.07, -0.11), (0, RodsTip.Y, RodsTip.Z), 0.014, 8);
            m.Use(Gloss, Tomato);
            m.Ball(0, RodsTip.Y, RodsTip.Z, 0.026);
        }
    );

    /// <summary>The rod's line, which hangs down from the origin.</summary>
    public static readonly Mesh Line = Of(
        "Line",
        m =>
        {
            m.Use(Matt, "2458E0");
            m.Bar((0, 0, 0), (0, -LineLength, 0), 0.01, 7);
        }
    );

    /// <summary>The back of a green pullover, pulled up by a hook at the origin.</summary>
    public static readonly Mesh PulledUp = Of(
        "Pulled up",
        m =>
        {
            m.Use(Matt, "1F9E3A");
            m.Lathe(0, 0, 0, [(0, -0.1), (0.08, -0.1), (0.045, -0.05), (0.022, 0), (0.012, 0.03), (0, 0.03)], 14);
        }
    );
}
