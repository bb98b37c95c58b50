/*
 * Holds the booth's measurements and builds its meshes. Holes, Steps, Tent and the chain of bulbs
 * in Build share the constants, so the parts fit together, and BonkfestScene places its guests by
 * the same Holes. The steps, the tent and the bulbs are handed to MeshBuilder.Later as functions,
 * and Build puts the resulting meshes on objects. Bun, Sight and Mallet aren't part of the booth:
 * other code passes them to Prop as shapes.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Bonkfest;

/// <summary>The hammer mode's booth: three painted steps full of holes, under a striped awning with a chain of bulbs.</summary>
static class Booth
{
    /// <summary>
    /// Back, 2.875, is the rear edge of the third step: its middle at 2 * 1.15 plus half a tread.
    /// The film SheGivesUp writes out the middle hole's place in numbers, so a change to Rise or
    /// Tread has to be repeated there.
    /// </summary>
    const double Rise = 0.56,
        Tread = 1.15,
        Apart = 1.6,
        Width = 7,
        Back = 2.5 * Tread,
        Eaves = 2.82;

    static readonly Color[] treads = ["F2A03C", "EE8440", "E86A44"];

    /// <summary>Four holes in front, three in the middle, and four behind.</summary>
    public static readonly Vector3[] Holes =
    [
        .. from row in Enumerable.Range(0, 3)
        let count = row == 1 ? 3 : 4
        from place in Enumerable.Range(0, count)
        select People.Forms.V((place - (count - 1) / 2.0) * Apart, row * Rise, row * Tread),
    ];

    static readonly Mesh steps = MeshBuilder.Later("Booth's steps", Steps),
        tent = MeshBuilder.Later("Booth's tent", Tent),
        red = Bulb("D8140A"),
        green = Bulb("2AB81E");

    public static SceneObject Build()
    {
        var booth = new SceneObject("Booth");
        booth.Part("Steps").Add(new Model { Mesh = steps, IsStill = true });
        booth.Part("Tent").Add(new Model { Mesh = tent, IsStill = true });

        // Seven sockets go up the left post, 19 run along the eaves and seven go up the right
        // post, 33 in all.
        Vector3[] sockets =
        [
            .. Enumerable.Range(0, 7).Select(i => People.Forms.V(-Width / 2 - 0.2, 0.1 + i * 0.38, Back - 2.1)),
            .. Enumerable.Range(0, 19).Select(i => People.Forms.V((i - 9) * 0.39, Eaves + 0.14, Back - 0.56)),
            .. Enumerable.Range(0, 7).Select(i => People.Forms.V(Width / 2 + 0.2, 0.1 + i * 0.38, Back - 2.1)),
        ];
        // Each socket gets a red and a green bulb in the same place, both hidden until the
        // controller shows one.
        booth.Add(new BulbLightController { redLights = Bulbs(red), greenLights = Bulbs(green) });
        return booth;

        SceneObject[] Bulbs(Mesh bulb) =>
            [.. sockets.Select(at => booth.Part("Bulb", at).Hidden().With(new Model { Mesh = bulb, CastsShadow = false }))];
    }

    static Mesh Bulb(Color color) =>
        MeshBuilder.Later(
            "Bulb",
            m =>
            {
                m.Use(Glow, color);
                m.Ball(0, 0, 0, 0.17, 2);
                m.Use(Glow, color.Towards(Color.White, 0.7f));
                m.Ball(0, 0.025, -0.05, 0.09, 2);
            }
        );

    static void Steps(MeshBuilder m)
    {
        for (var row = 0; row < 3; row++)
        {
            // The front edge lies half a tread before the row's middle: at -0.575, 0.575 and
            // 1.725.
            var (top, front) = (row * Rise, (row - 0.5) * Tread);
            m.Use(Satin, treads[row]);
            m.Box(0, top - 0.09, row * Tread, Width, 0.09, Tread + 0.06, 0.03);
            // The front step is tall enough to hide Dame Vorla right down to her shoes.
            var high = row == 0 ? 3.4 : Rise;
            // Fourteen boards of 0.5 fill the width of 7, and 6.5 centres them, from -3.25 to
            // 3.25.
            for (var board = 0; board < 14; board++)
            {
                m.Use(Satin, board % 2 == 0 ? "3468B8" : "4A86D4");
                m.Box((board - 6.5) * Width / 14, top - high - 0.05, front + 0.04, Width / 14, high, 0.06, 0.015);
            }
        }
        foreach (var hole in Holes)
        {
            m.Use(Matt, "1E1020");
            // The holes aren't cut out of the step: a dark disc lies 0.012 above it, so that the
            // two surfaces don't flicker through each other, and the ivory ring covers the disc's
            // edge.
            m.Lathe(hole.X, hole.Y + 0.012, hole.Z, [(0.44, 0), (0, 0.001)], 24, exact: true);
            m.Use(Satin, Ivory);
            m.Tube(Curve.Ring(hole.X, hole.Y + 0.03, hole.Z, 0.45, 24), 0.05, 6, closed: true);
        }
    }

    static void Tent(MeshBuilder m)
    {
        // The curtain is dark, so that faces stand out against it.
        m.Use(Drape, "2E4A8C");
        // 30 folds on 120 strips leave four strips to a fold, enough to hit each crest and trough;
        // with 60, each point would fall where the sine is 0 and the curtain would be flat. The
        // nearest fold stays 0.05 behind Back, where the stars hang.
        m.Sheet(120, 1, (u, t) => People.Forms.V((u - 0.5) * 16, t * 9 - 3.5, Back + 0.14 + 0.09 * Math.Sin(u * Math.Tau * 30)), 16, 9);
        m.Use(Satin, Sun);
        // The term i * 7 % 5 runs through 0, 2, 4, 1, 3, so neighbouring stars hang at different
        // heights, yet the pattern is the same each time.
        for (var i = 0; i < 22; i++)
            using (m.At((i - 10.5) * 0.56, 1.45 + i * 7 % 5 * 0.24, Back, yaw: 180))
                m.Plate(School.Looks.Star(0, 0, 0.06 + i % 3 * 0.015), 0, 0.01, 0.002);

        for (var stripe = 0; stripe < 26; stripe++)
        {
            var x = (stripe - 12.5) * 0.5;
            m.Use(Satin, stripe % 2 == 0 ? Tomato : Ivory);
            using (m.Tipped(x, Eaves + 0.2, Back - 0.42, pitch: 14))
                m.Box(0, 0, 0, 0.5, 2.4, 0.04, 0.01);
            // Takes the colour still set for the stripe, so each rounded end matches its stripe of
            // the awning.
            m.Puff(x, Eaves + 0.06, Back - 0.42, 0.5, 0.44, 0.06, 2.4, 4);
        }
        foreach (var side in BothSides)
        {
            var x = side * (Width / 2 + 0.2);
            // 18 bands of 0.32 take the post from -3.12 up to 2.64, where the gold ball sits on
            // it.
            for (var band = 0; band < 18; band++)
            {
                m.Use(Satin, band % 2 == 0 ? Tomato : Ivory);
                m.Lathe(x, -3.12 + band * 0.32, Back - 1.9, [(0.17, 0), (0.17, 0.32)], 12, exact: true);
            }
            m.Use(Metal, Gold);
            m.Ball(x, 2.8, Back - 1.9, 0.44);
            foreach (var (i, color) in Toys.Index())
            {
                m.Use(Gloss, color);
                m.Puff(x + side * (0.62 + i % 2 * 0.4), 0.3 + i * 0.42, Back - 1.3 + i % 2 * 0.2, 0.55, 0.66, 0.55, 2, 4);
            }
        }
    }

    /// <summary>A bun like Dame Vorla's, with a ribbon and two pencils. The bottom of the bun is at the origin.</summary>
    public static void Bun(MeshBuilder m)
    {
        m.Use(Satin, HerHair);
        m.Puff(0, 0.09, 0, 0.21, 0.18, 0.2, 2, 6);
        m.Use(Satin, "7A4A6A");
        for (var turn = 0; turn < 3; turn++)
            using (m.Tipped(0, 0.05 + turn * 0.045, 0, pitch: -8, roll: 16))
                m.Tube(Curve.Ring(0, 0, 0, turn == 1 ? 0.103 : 0.088, 18), 0.009, 5, closed: true);
        m.Use(Satin, Tomato);
        m.Tube(Curve.Ring(0, 0.008, 0, 0.07, 18), 0.018, 6, closed: true);
        foreach (var (side, color) in ((double, Color)[])[(1, Sun), (-1, Teal)])
        {
            m.Use(Gloss, color);
            m.Bar((side * 0.17, 0.17, 0.03), (side * -0.15, 0.06, 0.03), 0.01, 6);
        }
    }

    /// <summary>Shows where the hammer will come down.</summary>
    public static void Sight(MeshBuilder m)
    {
        // Four ticks around the target's face, which stays visible.
        m.Use(Glow, Color.White);
        foreach (var way in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY])
            m.Tube([way * 0.1f, way * 0.17f], 0.011, 4);
    }

    /// <summary>The hammer. The end of its handle is at the origin, and its head is on the left.</summary>
    public static void Mallet(MeshBuilder m)
    {
        m.Use(Wood, Honey);
        m.Bar((0.05, 0, 0), (-0.62, 0.06, 0), 0.032);
        m.Use(Satin, Teal);
        m.Bar((0.08, 0, 0), (-0.14, 0.018, 0), 0.042);
        m.Use(Gloss, Tomato);
        // The grip of (0.62, 0.13) in the Mallet component undoes this head's offset, so that the
        // underside of the head lands on the target. Moving the head here means changing grip too.
        m.Lathe(-0.62, -0.08, 0, [(0.125, 0), (0.145, 0.14), (0.125, 0.28)], 16);
        m.Use(Gloss, Sun);
        foreach (var y in (ReadOnlySpan<double>)[-0.1, 0.22])
            m.Puff(-0.62, y, 0, 0.31, 0.09, 0.31, 2.5, 4);
    }
}
