/*
 * Builds the garments, curtains and remains of a burning dress as meshes, and recolours her cloth
 * for two states of undress. The dress parts share coordinates that hang down from the hanger: the
 * waist is at -0.56 and the hem at -1.2, and the scorch mark reuses these heights. The burnt skirt
 * and the curtains are sheets computed from two fractions, u across and v down. The skirt gets its
 * holes from a painted cut-out picture, while both curtains go through one builder that asks a
 * function for the edges at each height.
 */
using Content.Pictures;
using SkiaSharp;

namespace Content.Levels;

/// What she wears in the course of the level: her Sunday dress, the remains of it, her underwear, and the bedroom's curtain.
static partial class BurningClothes
{
    /// <summary>
    /// The zero alpha of skirt, lining and frill makes these parts see-through, which leaves room
    /// for separate meshes such as the burnt skirt or the bloomers. The first two wool colours
    /// repeat charcoal and singedBlue, so change them together to keep the cloth and the meshes
    /// alike.
    /// </summary>
    static readonly Material charred =
            People
                .Vorla.Dyes.With(
                    "Vorla in her burnt dress",
                    "wool: 3E3A46 10, 5C93B4 34, F6D3B8 36",
                    "edge: 4A4250",
                    "cream: F3E6D2",
                    "brass: F3E6D2",
                    "stocking: F6D3B8",
                    "skirt: 00000000",
                    "lining: 00000000",
                    "frill: 00000000"
                )
                .Cloth,
        underneath =
            People
                .Vorla.Dyes.With(
                    "Vorla in her underwear",
                    "wool: F06A9C 40, FFFFFF 4, F6D3B8 36",
                    "edge: FFFFFF",
                    "cream: FFF6EC",
                    "brass: FFFFFF",
                    "stocking: F6D3B8",
                    "skirt: 00000000",
                    "lining: 00000000",
                    "frill: 00000000"
                )
                .Cloth;

    // -- her Sunday dress

    static void HangerAndCollar(MeshBuilder m)
    {
        Hanger(m);
        m.Use(Surfaces.Satin, Color.White);
        // Squaring i bends the row into a collar: the middle puff sits lowest and furthest
        // forward, at height -0.2 and z 0.08, and the outer ones at -0.119 and 0.035.
        for (var i = -3; i <= 3; i++)
            m.Puff(i * 0.04, -0.2 + i * i * 0.009, 0.08 - i * i * 0.005, 0.07, 0.09, 0.04, 2, 3);
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        m.Puff(-0.04, -0.23, 0.11, 0.08, 0.055, 0.03, 2, 3);
        m.Puff(0.04, -0.23, 0.11, 0.08, 0.055, 0.03, 2, 3);
    }

    static void Hanger(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Tube(Curve.Through(4, (0, -0.12, 0), (0, -0.04, 0), (0.04, 0.01, 0), (0, 0.06, 0), (-0.04, 0.02, 0)), 0.009);
        m.Use(Surfaces.Satin, Palette.Pine);
        m.Tube(Curve.Line((0, -0.11, 0), (0.25, -0.23, 0), (-0.25, -0.23, 0)), 0.016, closed: true);
    }

    static void Gown(MeshBuilder m)
    {
        // Stays in force until the method returns, so every part is squashed to 45% of its depth.
        // That is why the sleeves are given a depth of 0.4, which ends up as 0.18.
        using var flat = m.Stretched(1, 1, 0.45);
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        // The profile runs from hem to neck and starts and ends at radius 0, which closes the
        // dress at both ends. The 32 steps give each of the 8 pleats four; far fewer would be too
        // coarse to show them.
        m.Lathe(
            0,
            0,
            0,
            [(0, -1.2), (0.45, -1.2), (0.38, -0.9), (0.12, -0.56), (0.19, -0.32), (0.18, -0.2), (0, -0.14)],
            32,
            angle => 1 + 0.09 * Math.Sin(angle * 8),
            exact: true
        );
        foreach (var side in BothSides)
            m.Puff(side * 0.25, -0.27, 0, 0.2, 0.22, 0.4, 2, 4);
        m.Use(Surfaces.Satin, Color.White);
        m.Tube(Curve.Ring(0, -0.56, 0, 0.13, 16), 0.035, closed: true);
        for (var i = 0; i < 22; i++)
            m.Ball(Math.Sin(i * Math.Tau / 22) * 0.45, -1.2, Math.Cos(i * Math.Tau / 22) * 0.45, 0.13, 4);
    }

    /// <summary>The dress, missing one sleeve and the belt.</summary>
    static void BurntGown(MeshBuilder m)
    {
        using var flat = m.Stretched(1, 1, 0.45);
        m.Use(Surfaces.Satin, singedBlue);
        // The profile starts at the waist with an open end. It reaches 0.02 below the top of the
        // skirt, and the charcoal ring covers the join.
        m.Lathe(0, 0, 0, [(0.12, -0.58), (0.19, -0.32), (0.18, -0.2), (0, -0.14)], 32, exact: true);
        m.Puff(-0.25, -0.27, 0, 0.2, 0.22, 0.4, 2, 4);
        m.Use(Surfaces.Matt, charcoal);
        m.Puff(0.19, -0.26, 0, 0.08, 0.15, 0.3, 2, 4);
        m.Tube(Curve.Ring(0, -0.56, 0, 0.125, 16), 0.025, closed: true);
        // The skirt has its origin at the waist, so it is moved down to -0.56. It is still inside
        // the flattened scope and is squashed with the rest.
        using (m.At(0, -0.56, 0))
            BurntSkirt(m);
    }

    static readonly Color singedBlue = "5C93B4",
        charcoal = "3E3A46";

    /// <summary>The dress from its waist down. It has no back, so that the room shows through the holes.</summary>
    static void BurntSkirt(MeshBuilder m)
    {
        m.Use(burntSatin, Color.White);
        m.Sheet(
            54,
            10,
            (u, v) =>
            {
                // The angle runs from -2 to 2 radians, about 229 degrees in all, with u = 0.5 at
                // the front. The remaining 131 degrees are the open back.
                var (sin, cos) = Math.SinCos((u * 2 - 1) * 2);
                // The radius grows quickly at first, from 0.14 at the waist to 0.46 at the hem.
                // The nine folds are multiplied by v, so they fade out towards the waist, where
                // the skirt has to fit the bodice.
                var away = (0.14 + 0.32 * Math.Pow(v, 0.55)) * (1 + 0.09 * v * Math.Cos(u * 9 * Math.Tau));
                return new((float)(sin * away), (float)(-0.68 * v), (float)(cos * away * 0.9));
            },
            flipped: true
        );
    }

    /// <summary>
    /// Stands below singedBlue and charcoal, which DrawBurns reads; static fields are set in
    /// textual order, so both have their values before this picture is created.
    /// </summary>
    static readonly Material burntSatin = new("Burnt satin")
    {
        Picture = new("Burnt satin", 1024, 512, DrawBurns),
        Kind = SurfaceKind.CutOut,
        TwoSided = true,
        Roughness = 0.7f,
    };

    /// <summary>The cloth is still blue at the waist. Below it, embers eat their way round the holes and along the hem.</summary>
    static void DrawBurns(SKCanvas canvas)
    {
        // Gathers the ragged hem and all the holes in one path, which then serves both to cut the
        // cloth and to draw the burns along every edge.
        using var gone = new SKPath();
        // The hem's outline closes at y 620, 108 pixels below the canvas. The widest stroke
        // reaches only 60 pixels from its line, so the closing edge never shows.
        gone.MoveTo(-60, 620);
        // Even points are the tongues of cloth that hang down to 484 or 500, and odd points the
        // notches burnt up to between 372 and 444. The remainders only scatter the heights: i = 1
        // gives 372 + 5 * 12 = 432, and i = 3 gives 384.
        for (var i = 0; i <= 22; i++)
            gone.LineTo(-40 + i * 50, i % 2 == 0 ? 500 - i * 7 % 4 * 8 : 372 + i * 5 % 7 * 12);
        gone.LineTo(1084, 620);
        gone.Close();
        foreach (
            var (x, y, size) in (ReadOnlySpan<(int, int, int)>)
                [(410, 240, 62), (600, 330, 40), (570, 130, 22), (300, 340, 26), (730, 200, 50), (190, 190, 34), (880, 320, 36)]
        )
        {
            for (var i = 0; i < 24; i++)
            {
                var angle = i * MathF.Tau / 24;
                var (sin, cos) = MathF.SinCos(angle);
                // The two waves keep the radius between 0.58 and 1.22 times size. The hole's own
                // position shifts their phase, so each hole has a different shape, yet the same
                // one at every drawing.
                var away = size * (0.9f + 0.2f * MathF.Sin(angle * 2 + x) + 0.12f * MathF.Sin(angle * 5 + y));
                SKPoint corner = new(x + sin * away, y + cos * away);
                // MoveTo starts a new contour; a line instead would tie the hole to the outline
                // before it.
                if (i == 0)
                    gone.MoveTo(corner);
                else
                    gone.LineTo(corner);
            }
            gone.Close();
        }
        using SKPaint cloth = Brush.Fall(60, 420, singedBlue, charcoal),
            soot = Brush.Line(charcoal.WithAlpha(0.6f), 120),
            rim = Brush.Line(charcoal, 74),
            ash = Brush.Line("C9C2CE", 30),
            embers = Brush.Line("FF6A1E", 16);
        // Clearing obeys the clip, so it has to come first for the holes to become transparent
        // too.
        canvas.Clear(SKColors.Transparent);
        canvas.ClipPath(gone, SKClipOperation.Difference);
        canvas.DrawPaint(cloth);
        // Half of each stroke falls into the clipped holes, so 60, 37, 15 and 8 pixels remain.
        // Painted from wide to narrow, they leave embers at the edge, then ash, then char, then
        // soot fading into the cloth.
        foreach (var burn in (SKPaint[])[soot, rim, ash, embers])
            canvas.DrawPath(gone, burn);
    }

    static void PuffSleeve(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, singedBlue);
        m.Puff(0, 0, 0, 0.17, 0.17, 0.17, 2, 5);
    }

    /// <summary>A ring of lace, the only part of the dress that survives the fire.</summary>
    static void Lace(MeshBuilder m)
    {
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 14);
            // Puffs 2, 7 and 12 are the three scorched ones.
            m.Use(Surfaces.Satin, i % 5 == 2 ? "5A4A52" : Color.White);
            m.Puff(sin * 0.1, -0.02, cos * 0.1, 0.062, 0.05, 0.062, 2, 4);
        }
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        foreach (var side in BothSides)
            m.Puff(side * 0.045, -0.04, 0.135, 0.085, 0.06, 0.03, 2, 4);
    }

    /// <summary>Frilly bloomers from her hips to above her knees. She has a heart after all: there are five on the cloth.</summary>
    static void Bloomers(MeshBuilder m)
    {
        const double Knee = -0.3;
        m.Use(Surfaces.Satin, "FFF6EC");
        m.Puff(0, -0.02, 0, 0.4, 0.3, 0.34, 2.4, 8);
        foreach (var side in BothSides)
        {
            var x = side * 0.105;
            m.Use(Surfaces.Satin, "FFF6EC");
            m.Puff(x, -0.15, 0, 0.235, 0.34, 0.27, 2.3, 8);
            m.Use(Surfaces.Satin, "FF8FB4");
            m.Tube(Curve.Ring(x, Knee, 0, 0.068, 16), 0.018, closed: true);
            m.Use(Surfaces.Satin, Color.White);
            for (var i = 0; i < 12; i++)
                m.Ball(x + Math.Sin(i * Math.Tau / 12) * 0.085, Knee - 0.035, Math.Cos(i * Math.Tau / 12) * 0.085, 0.05, 2);
        }
        m.Use(Surfaces.Satin, "E8304A");
        // The hearts lie on the front of the puffs: z 0.136 is just past half the legs' depth of
        // 0.27, and 0.17 is half the depth of the hips. Move them if those sizes change, or they
        // sink into the cloth or float. The yaw turns the outer ones to follow the curve.
        foreach (
            var (x, y, z, yaw) in (ReadOnlySpan<(double, double, double, double)>)
                [
                    (-0.13, -0.14, 0.136, -8),
                    (0.13, -0.14, 0.136, 8),
                    (0, 0.03, 0.17, 0),
                    (-0.145, 0.01, 0.128, -34),
                    (0.145, 0.01, 0.128, 34),
                ]
        )
            using (m.At(x, y, z, yaw))
                Heart(m);

        static void Heart(MeshBuilder m)
        {
            // Two ovals lean apart at the top and cross at the bottom, which makes the two lobes
            // and the point of a heart.
            foreach (var side in BothSides)
                using (m.Tipped(side * 0.016, 0, 0, roll: side * -42))
                    m.Puff(0, 0, 0, 0.042, 0.085, 0.022, 2, 4);
        }
    }

    /// Distances in metres from the centre of the rail to her hands, and to the cords that hang from it.
    const double GripAt = 0.66,
        CordAt = 0.78;

    /// <summary>The curtain rail. The origin is its centre, which is also the origin of the curtains.</summary>
    static void Rail(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.DarkWalnut);
        // The rail ends 0.06 beyond the cords, at 0.84, where the knobs centred at 0.88 hide its
        // ends.
        m.Bar((-CordAt - 0.06, 0, 0), (CordAt + 0.06, 0, 0), 0.02, 10);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Metal, Palette.Brass);
            m.Ball(side * (CordAt + 0.1), 0, 0, 0.1, 5);
            m.Use(Surfaces.Satin, Palette.Plum);
            m.Bar((side * CordAt, 0, 0), (side * CordAt, -0.16, 0), 0.012);
            m.Ball(side * CordAt, -0.17, 0, 0.06, 4);
            m.Lathe(
                side * CordAt,
                -0.32,
                0,
                [(0, 0), (0.05, 0), (0.036, 0.08), (0.016, 0.14)],
                14,
                angle => 1 + 0.12 * Math.Sin(angle * 9),
                exact: true
            );
        }
    }

    /// <summary>The curtain as a dress: pulled in at her waist, and as wide as a ball gown below.</summary>
    static void ClosedCurtain(MeshBuilder m)
    {
        // Half the width goes from 0.56 at the rail to 0.17 here and back to 0.52 at the hem,
        // which also swings 0.2 forwards. Max stops each term on the other side of the waist,
        // where Math.Pow would get a negative base and return NaN. The 1.2 has to equal Length in
        // Curtain.
        const double Waist = 0.34;
        Curtain(
            m,
            down =>
            {
                var below = Math.Pow(Math.Max(0, down - Waist) / (1.2 - Waist), 0.7);
                return (0, 0.17 + 0.39 * Math.Pow(Math.Max(0, 1 - down / Waist), 1.5) + 0.35 * below, 0.2 * below);
            },
            round: 0.14
        );
    }

    /// <summary>The curtain, tied back on both sides like that of a stage.</summary>
    static void OpenCurtain(MeshBuilder m)
    {
        // Both branches give 0.43 to 0.6 at this height, so the cloth has no step. Above it the
        // inner edge sweeps in to 0.16 at the rail; below it the half widens again, to about 0.34
        // and 0.69 at the hem.
        const double Tie = 0.52;
        Curtain(
            m,
            down =>
            {
                var away = Math.Abs(1 - down / Tie);
                return down < Tie ? (0.43 - 0.27 * Math.Pow(away, 1.8), 0.6, 0) : (0.43 - 0.07 * away, 0.6 + 0.07 * away, 0);
            },
            round: 0
        );
        m.Use(Surfaces.Satin, Palette.Plum);
        // The bands sit at 0.515, the middle of the gathered cloth. The extra 0.05 is the gap that
        // Curtain leaves below the rail.
        foreach (var side in BothSides)
            using (m.At(side * 0.515, -0.05 - Tie, 0))
            using (m.Stretched(1, 1, 0.6))
                m.Tube(Curve.Ring(0, 0, 0, 0.1, 18), 0.024, closed: true);
    }

    /// <param name="edges">
    /// For a height in metres below the rail, returns how far from the centre each half of the curtain begins and ends,
    /// and how far in front of the rail it hangs.
    /// </param>
    /// <param name="round">How far the outer edge of a half is wrapped round her.</param>
    static void Curtain(MeshBuilder m, Func<double, (double Inner, double Outer, double Ahead)> edges, double round)
    {
        const int Folds = 5;
        const double Length = 1.2;
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Metal, Palette.Brass);
            // The rings are spread over the width at the rail, at the middle of each fold. There
            // the cosine that shapes the cloth is -1, so each ring is above the back of a fold.
            var top = edges(0);
            for (var i = 0; i < Folds; i++)
                using (m.Tipped(side * (top.Inner + (top.Outer - top.Inner) * (i + 0.5) / Folds), -0.018, 0, yaw: 90, pitch: 90))
                    m.Tube(Curve.Ring(0, 0, 0, 0.04, 14), 0.008, closed: true);
            m.Use(Surfaces.Drape, Color.White);
            // Eight steps across make up each fold. Multiplying by side mirrors one half and so
            // reverses which way its faces point; flipped turns them back. Of the 18 steps down,
            // only v = 17/18 and 1 lie above 0.93 and become the plum border.
            m.Sheet(
                Folds * 8,
                18,
                (u, v) =>
                {
                    var (inner, outer, ahead) = edges(v * Length);
                    // Wraps the cloth round her, more strongly towards the outer edge. At u = 1 it
                    // cancels ahead, so that edge ends up round behind the rail whatever the
                    // height. The first factor grows from 0 at the rail to 1 a quarter of the way
                    // down, which keeps the top straight.
                    var back = Math.Min(1, v * 4) * (round + ahead) * u * u;
                    return new(
                        (float)(side * (inner + u * (outer - inner))),
                        (float)(-0.05 - v * Length),
                        (float)(ahead - back + (0.014 + 0.03 * v) * Math.Cos(u * Folds * Math.Tau))
                    );
                },
                1,
                Length,
                flipped: side > 0,
                paint: (u, v) =>
                    v > 0.93 ? Palette.Plum : ((Color)"E8AE48").Towards("FFECB0", (float)(0.5 + 0.5 * Math.Cos(u * Folds * Math.Tau)))
            );
        }
    }

    /// <summary>The plump pillow on which the dress is laid out.</summary>
    static void Bolster(MeshBuilder m)
    {
        using var leans = m.Tipped(0, 0, 0, pitch: 34);
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0, 0, 0.74, 0.3, 0.6, 2.5, 8);
        m.Use(Surfaces.Satin, Palette.Plum);
        // The piping passes through 0.37 and 0.3, half the pillow's width and depth, so it runs
        // along the seam. Adjust both together.
        m.Tube(
            Curve.Closed(
                6,
                (-0.34, 0, -0.27),
                (0, 0, -0.3),
                (0.34, 0, -0.27),
                (0.37, 0, 0),
                (0.34, 0, 0.27),
                (0, 0, 0.3),
                (-0.34, 0, 0.27),
                (-0.37, 0, 0)
            ),
            0.018,
            closed: true
        );
    }

    /// <summary>The dress has burnt its own shape into the quilt, sleeves and all.</summary>
    static void Scorch(MeshBuilder m)
    {
        (double X, double Y)[] half =
        [
            (0.08, -0.12),
            (0.2, -0.14),
            (0.36, -0.2),
            (0.35, -0.36),
            (0.2, -0.36),
            (0.13, -0.56),
            (0.36, -0.9),
            (0.46, -1.2),
        ];
        // The outline is drawn upright, like the hanging dress, and the pitch of -90 degrees lays
        // it flat. The mirrored half is added in reverse, from hem to neck, so that the outline
        // goes round once without crossing itself.
        m.Use(Surfaces.Matt, "2E2830");
        using (m.Tipped(0, 0, 0, pitch: -90))
            m.Plate([.. half, .. half.Reverse().Select(point => (-point.X, point.Y))], 0, 0.012);
    }

    static void Ashes(MeshBuilder m)
    {
        for (var i = 0; i < 16; i++)
        {
            // The root together with a turn of 2.4 radians per puff spreads the heap evenly,
            // without visible rows. The last puff lies about 0.35 from the middle.
            var away = 0.09 * Math.Sqrt(i);
            m.Use(
                Surfaces.Matt,
                i % 5 == 4 ? charcoal
                    : i % 2 == 0 ? "B5AEBC"
                    : "D2CCD8"
            );
            // Height falls from 0.2 in the middle to about 0.08 at the edge, which makes a mound.
            // It would turn negative from i = 41 on, so a larger heap needs a gentler slope.
            m.Puff(Math.Sin(i * 2.4) * away, 0.01, Math.Cos(i * 2.4) * away, 0.22, 0.2 - 0.35 * away, 0.2, 2, 4);
        }
    }
}
