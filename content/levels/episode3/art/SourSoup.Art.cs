/*
 * Builds the props of a scene with soup, sugar, vinegar and a flower, plus a lipstick print shaped
 * to a head. Each method draws into the builder it receives, using the material last set with
 * m.Use, inside whatever placement is open at the time. The two printed materials are static
 * fields, and tagPrint serves both the bottle and the tag. Most thin layers, such as labels and
 * liquids, are kept apart by offsets of a few millimetres or less, so change a size together with
 * the layer that lies on it.
 */
using Content.Gags;
using Content.People;
using Content.Pictures;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// Models unique to this level.
static partial class SourSoup
{
    /// <summary>The print of her lips, in lipstick, on his cheek.</summary>
    static void Kissed(MeshBuilder m)
    {
        var skull = Children.Skull();
        var head = Children.Bones.Rest[(int)Bone.Head];
        var (sin, cos) = Math.SinCos(0.25);
        m.Use(StockProps.Lipstick, Color.White);
        m.Sheet(
            14,
            10,
            (u, v) =>
            {
                double x = (u - 0.5) * 0.17,
                    y = (0.5 - v) * 0.1275;
                // The print is first tilted by 0.25 radians, then wrapped round an upright
                // cylinder of radius 0.16. Dividing by 0.15 turns a sideways distance into an
                // angle. The middle of the sheet has x and y 0, so it lands at 0.78 radians, about
                // halfway between straight ahead and the side.
                var (aside, ahead) = Math.SinCos(0.78 + (x * cos - y * sin) / 0.15);
                // Onto takes the cylinder point to the skull, and subtracting head makes the
                // result relative to the head bone's rest position.
                return skull.Onto(new((float)aside * 0.16f, (float)(0.935 + x * sin + y * cos), (float)ahead * 0.16f), 0.003) - head;
            },
            StockProps.Lipstick.Tile,
            StockProps.Lipstick.Tile
        );
    }

    /// <summary>The word on the bottle runs down from the neck, so that it can be read while the bottle lies on its side.</summary>
    static void OpenVinegar(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "8A5A34");
        m.Lathe(0, 0, 0, [(0, 0), (0.05, 0), (0.058, 0.01), (0.058, 0.21), (0.05, 0.235), (0.021, 0.28), (0.019, 0.335)], 24);
        m.Tube(Curve.Ring(0, 0.335, 0, 0.019, 16), 0.007, closed: true);
        m.Use(Surfaces.Matt, Palette.Ivory);
        // The paper has radius 0.0588 against the bottle's 0.058, and the print below has 0.0598,
        // so each layer lies just outside the one beneath. Paper and print both span heights 0.015
        // to 0.205 and have to be moved together.
        m.Lathe(0, 0.015, 0, [(0.0588, 0), (0.0588, 0.19)], 24, exact: true);
        m.Use(tagPrint, Color.White);
        m.Sheet(
            2,
            10,
            (u, v) =>
                new((float)Math.Sin((v - 0.5) * 1.1) * 0.0598f, (float)(0.205 - u * 0.19), (float)Math.Cos((v - 0.5) * 1.1) * 0.0598f),
            tagPrint.Tile,
            tagPrint.Tile
        );
    }

    static readonly Material sugarPrint = new("Sugar box")
    {
        Picture = new(
            "Sugar box",
            256,
            384,
            static canvas =>
            {
                canvas.Clear(SkiaSharp.SKColor.Parse("2F7FD8"));
                var label = new Sketch(canvas);
                label.Write("SUGAR", 128, 40, 48, Color.White);
                // Each pair is the top corner of a sugar cube 108 wide and 116 high, drawn as a
                // top and two side faces. The cube at (128, 148) comes last because it reaches
                // down to 264 and must cover parts of the lower two, which start at 236.
                foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(72, 236), (184, 236), (128, 148)])
                    label
                        .Shape($"M{x} {y}l54 27l-54 27l-54-27Z", "FFFFFF")
                        .Shape($"M{x - 54} {y + 27}l54 27v62l-54-27Z", "DCE8FA")
                        .Shape($"M{x + 54} {y + 27}l-54 27v62l54-27Z", "B4C8EA");
            }
        ),
    };

    /// <summary>A box of sugar, open at the top.</summary>
    static void SugarBox(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "2F7FD8");
        m.Box(0, 0, 0, 0.18, 0.27, 0.09, 0.008);
        m.Use(Surfaces.Matt, Color.White);
        // The box itself is solid. This white slab ends at 0.274, just above the box's 0.27, and
        // so passes for sugar seen through an open top.
        m.Box(0, 0.262, 0, 0.15, 0.012, 0.065, 0.004);
        m.Use(sugarPrint, Color.White);
        m.Picture(0, 0.135, 0.0465, 0.17, 0.255, new(0, 0, 1, 1));
    }

    static void Lump(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "FFFDF6");
        m.Box(0, 0, 0, 0.07, 0.07, 0.07, 0.008);
    }

    /// <summary>The heap of sugar that rises out of the soup.</summary>
    static void Lumps(MeshBuilder m)
    {
        // The turn comes from x, so lumps at different x look tumbled but come out the same on
        // every build: x 0.1 gives 40 degrees.
        foreach (var (x, y, z) in heap)
            using (m.At(x, y, z, yaw: x * 400))
                Lump(m);
    }

    static readonly Material tagPrint = Lettered("VINEGAR", Palette.Ink);

    static void Tag(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Box(0, 0.07, 0.06, 0.24, 0.09, 0.004, 0.001);
        m.Use(tagPrint, Color.White);
        m.Picture(0, 0.115, 0.064, 0.24, 0.08, new(0, 0, 1, 1));
    }

    static void Spoon(MeshBuilder m) => Spoon(m, sour);

    static void SweetSpoon(MeshBuilder m) => Spoon(m, Color.White);

    static void Spoon(MeshBuilder m, Color taste)
    {
        m.Use(Surfaces.Gloss, Palette.Ivory);
        m.Bar((0, 0, -0.04), (0, 0, 0.18), 0.009);
        m.Puff(0, 0, 0.22, 0.07, 0.022, 0.1, 2, 4);
        m.Use(Surfaces.Gloss, taste);
        m.Puff(0, 0.01, 0.22, 0.055, 0.018, 0.08, 2, 3);
    }

    static void Soup(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Porcelain);
        m.Lathe(0, 0, 0, [(0.09, 0), (0.1, 0.02), (0.18, 0.08), (0.2, 0.14), (0.21, 0.145), (0.19, 0.14), (0.17, 0.1)], 24);
        m.Use(Surfaces.Gloss, Palette.SkyBlue);
        m.Tube(Curve.Ring(0, 0.143, 0, 0.203, 24), 0.01, closed: true);
        m.Use(Surfaces.Gloss, "F2A93B");
        // At this height the bowl's inner wall has a radius of about 0.178 and its outer wall
        // about 0.192. A surface of 0.185 therefore ends inside the china, with no gap and nothing
        // showing outside.
        m.Lathe(0, 0.115, 0, [(0.185, 0), (0, 0.002)], 20);
        for (var i = 0; i < 9; i++)
        {
            m.Use(Surfaces.Satin, i % 2 == 0 ? Palette.Orange : Palette.Bottle);
            // Each piece is 2.4 radians on from the last and 0.016 further out, a spiral from the
            // centre to 0.128, well within the rim.
            m.Puff(Math.Sin(i * 2.4) * i * 0.016, 0.122, Math.Cos(i * 2.4) * i * 0.016, 0.04, 0.025, 0.04, 3, 2);
        }
    }

    static void TurnedSoup(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, sour);
        // Lies 0.005 above the surface that Soup draws, and is slightly wider because the bowl
        // widens upwards.
        m.Lathe(0, 0.12, 0, [(0.186, 0), (0, 0.002)], 20);
        for (var i = 0; i < 5; i++)
            m.Ball(Math.Sin(i * 1.3) * 0.11, 0.122, Math.Cos(i * 1.3) * 0.11, 0.05);
    }

    static void Vase(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.SkyBlue);
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.05, 0), (0.085, 0.07), (0.035, 0.17), (0.05, 0.22)), 16);
    }

    static void Stem(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "4F9A3A");
        m.Bar((0, -0.02, 0), (0, 0.36, 0), 0.012);
        foreach (var side in BothSides)
            using (m.Tipped(0, 0.1, 0, roll: side * 55))
                m.Puff(0, 0.08, 0, 0.08, 0.16, 0.015, 2, 3);
    }

    /// <summary>The flower hangs its head, and has hardly any petals left.</summary>
    static void Wilted(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "8A9A3E");
        m.Tube(
            Curve.Through(8, (0, -0.02, 0), (0, 0.16, 0), (-0.02, 0.3, 0), (-0.09, 0.36, 0.01), (-0.16, 0.3, 0.02), (-0.17, 0.18, 0.03)),
            0.013
        );
        foreach (var side in BothSides)
            using (m.Tipped(0, 0.1, 0, roll: side * 150))
                m.Puff(0, 0.08, 0, 0.06, 0.15, 0.015, 2, 3);
        // This placement has no block of its own, so it lasts to the end of the method, and the
        // petals below are turned within it. Roll 172 puts the flower almost upside down.
        using var head = m.Tipped(-0.17, 0.2, 0.04, roll: 172);
        m.Use(Surfaces.Satin, "5A3420");
        m.Puff(0, 0.06, 0, 0.13, 0.13, 0.07, 2, 4);
        m.Use(Surfaces.Satin, "D8A02E");
        foreach (var turn in (ReadOnlySpan<double>)[-62, 20, 128])
            using (m.Tipped(0, 0.06, 0, roll: turn))
                m.Puff(0, 0.105, 0, 0.05, 0.11, 0.02, 2, 3);
    }

    static void Petal(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "F2B830");
        m.Puff(0, 0, 0, 0.05, 0.11, 0.016, 2, 4);
    }

    static void Bloom(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "6B3E22");
        m.Puff(0, 0.08, 0, 0.13, 0.13, 0.07, 2, 4);
        m.Use(Surfaces.Satin, Palette.Sun);
        // Twelve steps of 30 degrees close the circle. A petal reaches from 0.05 to 0.16 from the
        // centre, so its root is hidden in the middle, whose radius is 0.065.
        for (var i = 0; i < 12; i++)
            using (m.Tipped(0, 0.08, 0, roll: i * 30))
                m.Puff(0, 0.105, 0, 0.052, 0.11, 0.025, 2, 3);
    }
}
