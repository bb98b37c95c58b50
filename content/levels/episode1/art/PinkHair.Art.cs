/*
 * Builds the props, hair, textures and materials for a level about hair that turns pink. Most
 * methods draw one model into a MeshBuilder, where a shape takes the material of the last Use and
 * disposable placements nest. Static fields hold the colours and materials that several models
 * share, and the snapshots of two children in tutus, which are made by dressing a child with the
 * Tutu model. Larger models reuse smaller ones: PinkMop contains Shock, and FlamingoNeck carries
 * FlamingoHead. Field initializers run from top to bottom, so a field must stand below those it
 * reads.
 */
using Content.People;
using Content.Pictures;
using static Content.People.Forms;

namespace Content.Levels;

/// Models and pictures of the level with the pink hair.
static partial class PinkHair
{
    static readonly Color pink = "FF5FB0",
        lather = "FFB0DC";

    /// <summary>
    /// Reads pink, which must therefore be declared above. The locks of hair pick from these by
    /// index, modulo three.
    /// </summary>
    static readonly Color[] shades = [pink, "FF7CC0", "F850A8"];

    /// <summary>
    /// Shared by both materials below, so her hair has the same pink in and out of the shower.
    /// </summary>
    static readonly string[] pinkRows = ["hair: ff5fb0 5, ff8fca 2", "bun: ff5fb0 7, ff8fca 4"];

    static readonly Material pinkHair = Vorla.Dyes.With("Pink hair", pinkRows).Cloth,
        pinkInTheShower = Vorla.BathingDress.With("Pink hair in the shower", pinkRows).Cloth,
        floss = new("Pink curls") { Roughness = 0.8f, Glow = 0.14f };

    static readonly Picture label =
            new(
                "Shampoo label",
                240,
                160,
                canvas =>
                {
                    canvas.Clear(Palette.Ivory.ToSkia());
                    new Sketch(canvas, 3)
                        .Write("SHAMPOO", 120, 108, 30, Palette.Plum)
                        .Oval(120, 54, 32, 32, "BFE6F7")
                        .Oval(166, 66, 18, 18, "BFE6F7")
                        .Oval(80, 40, 13, 13, "BFE6F7");
                }
            ),
        suds =
            new(
                "Pink suds",
                960,
                540,
                canvas =>
                {
                    canvas.Clear(((Color)"FF9CCF").ToSkia());
                    // A fixed seed gives the same bubbles each time the picture is drawn. Adding
                    // or reordering calls to Next changes them all.
                    var chance = new Random(5);
                    using SkiaSharp.SKPaint skin = Brush.Fill("FFC2E2"),
                        rim = Brush.Line(Color.White, 3),
                        light = Brush.Fill(Color.White);
                    for (var i = 0; i < 260; i++)
                    {
                        // Next leaves out its upper bound, so the radius is 12 to 57. Centres may
                        // lie near the border, where the canvas cuts the bubbles off.
                        float x = chance.Next(960),
                            y = chance.Next(540),
                            radius = chance.Next(12, 58);
                        // Fill, rim and highlight are drawn bubble by bubble, so later bubbles
                        // cover earlier ones whole.
                        canvas.DrawCircle(x, y, radius, skin);
                        canvas.DrawCircle(x, y, radius, rim);
                        // The canvas counts y downwards, so this is the upper left. A bubble of
                        // radius 50 gets a highlight of radius 8, 20 to the left and 20 up.
                        canvas.DrawCircle(x - radius * 0.4f, y - radius * 0.4f, radius * 0.16f, light);
                    }
                }
            );

    static void Bottle(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8F6F4");
        m.Puff(0, 0.15, 0.02, 0.21, 0.3, 0.12, 4);
        m.Use(Surfaces.Gloss, Palette.Teal);
        // The cap starts at 0.29, slightly below the bottle's top at 0.3, which leaves no gap.
        m.Lathe(0, 0.29, 0.02, [(0.04, 0), (0.04, 0.06), (0, 0.062)]);
        m.Use(new Material("Shampoo label") { Picture = label });
        // The bottle's front is at 0.02 + 0.06 = 0.08, so the label floats just before it. Its
        // sides keep the picture's ratio of 240 to 160.
        m.Picture(0, 0.15, 0.086, 0.17, 0.113, new(0, 0, 1, 1));
    }

    static void Filling(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, pink);
        // Slightly larger than the bottle in each direction, so the pink covers it when both are
        // drawn in one place. Its front, at 0.083, stays behind the label at 0.086.
        m.Puff(0, 0.15, 0.02, 0.218, 0.304, 0.126, 4);
    }

    /// <summary>A shower curtain that reaches up to her chin.</summary>
    static void Curtain(MeshBuilder m)
    {
        m.Use(Surfaces.Drape, "8FDCE8");
        m.Sheet(
            96,
            2,
            static (u, v) =>
            {
                // u runs once round her and v from top to bottom, which takes the height from 1.4
                // down to 0.02.
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                // Sixteen folds, between 0.475 and 0.525 from the middle. The 96 steps give six to
                // a fold; with many fewer, the folds would turn jagged.
                var away = 0.5 + 0.025 * Math.Sin(u * Math.Tau * 16);
                return new((float)(sin * away), (float)(1.4 - v * 1.38), (float)(cos * away));
            },
            3,
            1.4,
            flipped: true
        );
        m.Use(Surfaces.Metal, Palette.Brass);
        // Eight points on a circle of radius 0.5, the curtain's mean radius; 0.354 is 0.5 times
        // the sine of 45 degrees.
        m.Tube(
            Curve.Closed(
                6,
                (0.5, 1.42, 0),
                (0.354, 1.42, 0.354),
                (0, 1.42, 0.5),
                (-0.354, 1.42, 0.354),
                (-0.5, 1.42, 0),
                (-0.354, 1.42, -0.354),
                (0, 1.42, -0.5),
                (0.354, 1.42, -0.354)
            ),
            0.014,
            closed: true
        );
        m.Use(Surfaces.Satin, "FFFDFB");
        // Foam in a spiral: 2.4 radians is close to the golden angle, so the balls spread without
        // forming rows. Their centres go from 0.08 to 0.399 out, inside the curtain.
        for (var i = 0; i < 30; i++)
            m.Ball(
                Math.Sin(i * 2.4) * (0.08 + i * 0.011),
                1.38 + m.Between(-0.03, 0.04),
                Math.Cos(i * 2.4) * (0.08 + i * 0.011),
                m.Between(0.16, 0.24)
            );
    }

    static void Turban(MeshBuilder m)
    {
        // TowelOnHerNape uses the same placement. Change both, or the two parts of the towel come
        // apart.
        using var back = m.Tipped(0, 0.24, -0.03, pitch: -10);
        // Five rolls from bottom to top, widest in the middle. They are 0.2 high but only 0.09
        // apart, so they overlap, and they tilt by 8 degrees to alternate sides.
        double[] widths = [0.36, 0.46, 0.52, 0.44, 0.28];
        foreach (var (i, width) in widths.Index())
        {
            m.Use(Surfaces.Fabric, i % 2 == 0 ? Color.White : Palette.SkyBlue);
            using (m.Tipped(0, 0.03 + i * 0.09, 0, roll: i % 2 * 16 - 8))
                m.Puff(0, 0, 0, width, 0.2, width * 0.9, 2.4, 4);
        }
    }

    /// <summary>The part of the towel that hides the hair at her nape, so that no pink shows too early.</summary>
    static void TowelOnHerNape(MeshBuilder m)
    {
        using var back = m.Tipped(0, 0.24, -0.03, pitch: -10);
        m.Use(Surfaces.Fabric, Palette.SkyBlue);
        m.Puff(0, -0.08, -0.06, 0.3, 0.3, 0.26, 2.4, 4);
    }

    /// <summary>The towel from her hair as it flies off, still wound up.</summary>
    static void Towel(MeshBuilder m)
    {
        const int Stripes = 12;
        // Each stripe is a sheet of its own, because a sheet has one material.
        for (var i = 0; i < Stripes; i++)
        {
            // A lambda captures the loop's variable itself, not its value. The copy gives each
            // sheet its own number.
            var stripe = i;
            m.Use(Surfaces.Drape, i % 2 == 0 ? Color.White : Palette.SkyBlue);
            m.Sheet(
                6,
                4,
                (u, v) =>
                {
                    // Position along the whole towel, from 0 to 1. A stripe ends at u = 1 where
                    // the next begins at u = 0, so the edges meet.
                    var along = (stripe + u) / Stripes;
                    var (sin, cos) = Math.SinCos(along * Math.Tau * 1.7);
                    // The spiral makes 1.7 turns while it widens from 0.14 to 0.38, with a ripple
                    // of 0.03 on top.
                    var away = 0.14 + 0.24 * along + 0.03 * Math.Sin(v * 5 + along * 20);
                    return new((float)(sin * away), (float)(0.35 - along * 0.6 - v * 0.2), (float)(cos * away));
                }
            );
        }
    }

    /// <summary>Her bun, sprung open: thick locks in all directions.</summary>
    static void Shock(MeshBuilder m)
    {
        m.Use(floss, pink);
        m.Puff(0, 0.13, -0.01, 0.36, 0.34, 0.34, 2, 4);
        for (var i = 0; i < 52; i++)
        {
            m.Use(floss, shades[i % 3]);
            // Later locks, which grow lower down, are shorter: 0.56 for i = 0 and 0.407 for i =
            // 51. The last term varies neighbours by up to 0.06.
            var length = 0.56 - i * 0.003 + i % 3 * 0.03;
            // The root spreads the locks evenly over the dome instead of crowding them at the
            // crown: i = 13 already leans by 48 degrees. The last ones reach about 95, just below
            // level. The yaw is the golden angle, so no two locks line up.
            using (m.Tipped(0, 0.08, -0.02, pitch: Math.Sqrt(i / 52.0) * 96, yaw: i * 137.5))
                m.Tube(
                    Curve.Through(4, (0, 0, 0), (0.03, length * 0.4, 0), (-0.025, length * 0.72, 0), (0.035, length, 0)),
                    0.05,
                    8,
                    swell: static along => 0.75 + 0.45 * Math.Sin(along * Math.PI * 0.8) - along * 0.85
                );
        }
    }

    /// <summary>Pink hair for a child. It covers all of his own, and has a parting.</summary>
    static void PinkMop(MeshBuilder m)
    {
        m.Use(floss, pink);
        m.Puff(0, 0.08, -0.02, 0.48, 0.36, 0.46, 2, 6);
        // Seven strands of fringe, 0.02 apart at the parting and 0.085 at the tips.
        for (var i = -3; i <= 3; i++)
        {
            // The 3 is added because % keeps the sign in C#, and a negative index would throw.
            m.Use(floss, shades[(i + 3) % 3]);
            m.Tube(
                Curve.Through(4, (i * 0.02, 0.2, 0.14), (i * 0.045, 0.12, 0.21), (i * 0.07, 0.04, 0.21), (i * 0.085, 0.01, 0.18)),
                0.05,
                8,
                swell: static along => 1.1 - along * 0.7
            );
        }
        using (m.At(0, 0.06, -0.03, scale: 0.85))
            Shock(m);
    }

    /// <summary>
    /// The hair grows from the top of her head, so that it leaves her face free at any size.
    /// It has wavy locks all round, no two alike.
    /// </summary>
    static void CandyFloss(MeshBuilder m)
    {
        const int Locks = 76;
        m.Use(floss, pink);
        // The locks run 0.42 from this ball's centre, just outside its radius of 0.41. It fills
        // the gaps between them.
        m.Ball(0, 0.38, -0.04, 0.82, 6);
        for (var i = 0; i < Locks; i++)
        {
            // Gives the shades 0, 2, 0, 1, 0, 1, 2 and then repeats, which looks less regular than
            // plain i % 3.
            m.Use(floss, shades[i * 5 % 7 % 3]);
            var turn = i * MathF.Tau / Locks;
            var wave = Enumerable
                .Range(0, 25)
                .Select(k =>
                {
                    // The angle from the crown goes from 0.1 to 2.93 radians, nearly to the bottom
                    // of the ball. The sine, down, scales the distance from the axis, and the
                    // cosine, away, the height.
                    var (down, away) = MathF.SinCos(0.1f + k * 0.118f);
                    // Sways the lock by up to 0.13 radians to either side. The term with i shifts
                    // the phase, so neighbours wave differently.
                    var (x, z) = MathF.SinCos(turn + 0.13f * MathF.Sin(k * 0.75f + i * 2.4f));
                    return new Vector3(x * down * 0.42f, 0.38f + away * 0.42f, z * down * 0.42f - 0.04f);
                });
            // The query is lazy and runs here, while i still has this lock's value. Moving this
            // out of the loop would change the waves.
            m.Tube([.. wave], 0.03 + i % 4 * 0.004, 7, swell: static along => 0.25 + 0.8 * Math.Sin(along * Math.PI));
        }
    }

    /// <summary>Long splinters that spread from where her scream hit the mirror. Some have fallen out.</summary>
    static void Cracks(MeshBuilder m)
    {
        (double X, double Y) hit = (0.07, 0.06);
        (double X, double Y)[] rim =
        [
            (0.26, 0.2),
            (0.15, 0.33),
            (0, 0.43),
            (-0.2, 0.28),
            (-0.26, 0.05),
            (-0.26, -0.2),
            (-0.1, -0.31),
            (0.12, -0.31),
            (0.26, -0.24),
            (0.26, 0),
        ];
        // Each crack runs from the hit to a point on the rim, with one bend about halfway. The
        // modulo lets the last one take the first as its neighbour.
        for (var i = 0; i < rim.Length; i++)
        {
            (double X, double Y) to = rim[i],
                next = rim[(i + 1) % rim.Length],
                bend = Between(hit, to, 0.45 + i % 3 * 0.1, i % 2 * 0.05 - 0.025);
            m.Use(Surfaces.Satin, Palette.Ink);
            m.Tube(Curve.Line((hit.X, hit.Y, 0), (bend.X, bend.Y, 0), (to.X, to.Y, 0)), 0.0045, 4);
            m.Use(Surfaces.Glow, Color.White);
            // A thin white line beside the dark one, moved by 0.006, reads as light on the edge of
            // the glass.
            m.Tube(Curve.Line((hit.X + 0.006, hit.Y, 0), (bend.X + 0.006, bend.Y, 0), (to.X, to.Y, 0)), 0.0025, 4);
            // Only cracks 1, 4 and 7 go on to get a dark gap, a triangle between this crack and
            // the next.
            if (i % 3 != 1)
                continue;
            m.Use(Surfaces.RawWood, Palette.Ink);
            m.Plate([Between(hit, to, 0.3, 0), Between(hit, to, 0.85, 0.01), Between(hit, next, 0.6, 0)], -0.002, 0.003, 0.001);
        }

        // Goes the given part of the way from a to b, then adds aside to both x and y, so the
        // shift is diagonal. For i = 1 the bend is at (0.07 + 0.08 * 0.55 + 0.025, 0.06 + 0.27 *
        // 0.55 + 0.025), or (0.139, 0.2335).
        static (double X, double Y) Between((double X, double Y) a, (double X, double Y) b, double part, double aside) =>
            (a.X + (b.X - a.X) * part + aside, a.Y + (b.Y - a.Y) * part + aside);
    }

    // -- the flamingo, which sits facing forwards

    static readonly Color plumage = "FF86B4";

    static void FlamingoBody(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, plumage);
        m.Puff(0, 0.1, 0, 0.27, 0.24, 0.4, 2, 4);
        for (var i = -1; i <= 1; i++)
            using (m.Tipped(i * 0.05, 0.14, -0.18, pitch: 28, yaw: i * 16))
                m.Puff(0, 0, -0.06, 0.08, 0.05, 0.2, 2, 3);
        foreach (var side in BothSides)
        {
            m.Tube(Curve.Through(4, (side * 0.07, 0.02, 0), (side * 0.075, -0.1, 0.03), (side * 0.075, -0.2, -0.01)), 0.014, 8);
            m.Puff(side * 0.075, -0.205, 0.03, 0.075, 0.025, 0.11, 2, 3);
        }
    }

    static void FlamingoWing(MeshBuilder m)
    {
        // Each feather lies lower and further back than the one before. The test for the last
        // comes first, since 3 is odd and would otherwise get the plumage colour.
        for (var i = 0; i < 4; i++)
        {
            m.Use(
                Surfaces.Satin,
                i == 3 ? Palette.Ink
                    : i % 2 == 0 ? "FF5F9C"
                    : plumage
            );
            using (m.Tipped(0, 0.03 - i * 0.025, -0.02 - i * 0.03, pitch: 12))
                m.Puff(0, 0, -0.03, 0.05, 0.1, 0.26, 2, 3);
        }
    }

    static void FlamingoNeck(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, plumage);
        // Starts inside the body's front, so the joint is hidden, and ends at the back of the head
        // placed below.
        m.Tube(Curve.Through(8, (0, 0.12, 0.14), (0, 0.18, 0.28), (0, 0.3, 0.26), (0, 0.4, 0.16), (0, 0.5, 0.2)), 0.036, 10);
        using (m.At(0, 0.5, 0.22))
            FlamingoHead(m);
    }

    static readonly Color glue = "7FD8E2";

    /// <summary>Glue all over a child's hair, running down.</summary>
    static void CapOfGlue(MeshBuilder m)
    {
        var cap = new Clay(0.05).Ball(V(0, 0, 0), V(0.225, 0.1, 0.215)).Ball(V(0.03, 0.08, 0.01), V(0.12, 0.06, 0.11));
        foreach (
            var (turn, length) in (ReadOnlySpan<(double, double)>)
                [(-92, 0.2), (-58, 0.07), (-20, 0.01), (20, 0.03), (56, 0.05), (92, 0.15), (150, 0.2), (210, 0.16)]
        )
        {
            // Zero degrees is straight ahead. The drips near it are the shortest, 0.01 and 0.03,
            // which keeps the glue out of his face.
            var (sin, cos) = Math.SinCos(turn * Math.PI / 180);
            cap.Drips(V(sin * 0.21, -0.02, cos * 0.2), length, 0.03);
        }
        m.Use(Surfaces.Gloss, glue);
        m.Moulded(cap, 0.02);
    }

    /// <summary>Glue round the left side of her bun, which has touched his hair.</summary>
    static void BlotOfGlue(MeshBuilder m)
    {
        var blot = new Clay(0.06);
        for (var i = 0; i < 3; i++)
        {
            // Three lumps at -118, -92 and -66 degrees on a circle of radius 0.155 round (0.15,
            // -0.02). The middle one lands at x = -0.005, so the origin is at the left edge of the
            // bun.
            var (sin, cos) = Math.SinCos((-118 + i * 26) * Math.PI / 180);
            blot.Ball(V(sin * 0.155 + 0.15, 0.02, cos * 0.155 - 0.02), V(0.045, 0.05 + i % 2 * 0.02, 0.045));
        }
        m.Use(Surfaces.Gloss, glue);
        m.Moulded(blot.Drips(V(0.02, 0, 0.07), 0.1, 0.022).Drips(V(-0.005, 0, 0), 0.17, 0.024), 0.016);
    }

    /// <summary>The string of glue between her bun and the child's head. It sags, and has round ends.</summary>
    static void RopeOfGlue(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, glue);
        // The cubic term flares the rope towards its ends: 2.225 times the thickness at the start,
        // 0.85 in the middle. The root acts only on the last sixth and closes the far end to zero;
        // at 0.9 the factor is about 0.81.
        m.Tube(
            Curve.Through(10, (0, 0, 0), (0, -0.04, 0.15), (0, -0.07, 0.3), (0, -0.05, 0.45), (0, 0, 0.57)),
            0.06,
            18,
            swell: static along =>
                (0.85 + (along < 0.5 ? 11 : 3) * Math.Pow(Math.Abs(along - 0.5), 3)) * Math.Sqrt(Math.Min(1, (1 - along) * 6))
        );
    }

    static void FlamingoHead(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, plumage);
        m.Puff(0, 0, 0, 0.13, 0.14, 0.16, 2, 3);
        m.Use(Surfaces.Gloss, Palette.Ivory);
        m.Tube(Curve.Through(5, (0, 0, 0.05), (0, 0, 0.13), (0, -0.03, 0.17)), 0.034, 8);
        m.Use(Surfaces.Gloss, Palette.Ink);
        // Begins just inside the end of the ivory part, and tapers to 0.4 of its thickness.
        m.Tube(Curve.Through(5, (0, -0.025, 0.165), (0, -0.07, 0.18), (0, -0.1, 0.165)), 0.031, 8, swell: along => 1 - along * 0.6);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Ball(side * 0.052, 0.03, 0.035, 0.06);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.073, 0.03, 0.045, 0.03);
        }
    }

    /// <summary>Her glasses, the only part of her face that her hair hasn't covered.</summary>
    static void GlassesInTheHair(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.14, 0, 0, 0.2, 0.2, 0.12, 2, 4);
            m.Use(Surfaces.Gloss, "7FB23A");
            // Nearer the middle than the white, 0.12 against 0.14, so she squints slightly
            // inwards.
            m.Puff(side * 0.12, 0.01, 0.05, 0.085, 0.085, 0.04, 2, 6);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.12, 0.01, 0.065, 0.045, 0.045, 0.03, 2, 6);
            m.Use(Surfaces.Gloss, Palette.Tomato);
            // The ring is made lying flat, and the pitch stands it up to face forwards.
            using (m.Tipped(side * 0.14, 0, 0.05, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.115, 24), 0.018, closed: true);
        }
        // Takes the red that the loop set last. Its ends reach past the rings' inner edges at
        // 0.025, so it joins them.
        m.Bar((-0.04, 0.03, 0.06), (0.04, 0.03, 0.06), 0.016);
    }

    static void Tutu(MeshBuilder m)
    {
        for (var i = 0; i < 3; i++)
        {
            m.Use(floss, i == 1 ? Color.White : "FFB3D9");
            // Shifts the ruffles of each layer by one radian, so that they don't line up. Each
            // layer is also 0.06 lower and 0.05 wider than the one above.
            var turn = i;
            m.Lathe(
                0,
                0.1 - i * 0.06,
                0,
                [(0.1, -0.05), (0.3, -0.07), (0.44 + i * 0.05, -0.16), (0.46 + i * 0.05, -0.13), (0.3, 0), (0.1, 0.05)],
                72,
                angle => 1 + 0.06 * Math.Sin(angle * 18 + turn),
                exact: true
            );
        }
    }

    static readonly Material joryInATutu = Ballerina("Jory"),
        welnaInATutu = Ballerina("Welna");

    /// <summary>
    /// Turns a snapshot of the child, dressed by InATutu, into a cut-out material, so the photo
    /// needs only one flat picture.
    /// </summary>
    static Material Ballerina(string who) =>
        new($"{who} in a tutu")
        {
            Kind = SurfaceKind.CutOut,
            Glow = 0.25f,
            Picture = Snapshots.Of(who, "pink_cygnet", 384, 0, InATutu),
        };

    static void InATutu(SceneObject child) => child.With(Prop(Tutu, (0, 0.46, 0), 0.62));

    static void JoryInATutu(MeshBuilder m) => OnThePhoto(m, joryInATutu);

    static void WelnaInATutu(MeshBuilder m) => OnThePhoto(m, welnaInATutu);

    static void OnThePhoto(MeshBuilder m, Material child)
    {
        m.Use(child, Color.White);
        // Shows the whole snapshot on a square, in white so that its colours stay as they are.
        m.Picture(0, 0.035, 0.014, 0.69, 0.69, new(0, 0, 1, 1));
    }

    static void Tiara(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // Seven spikes from -60 to 60 degrees. Their height falls from 0.15 in the middle to 0.075
        // at the ends.
        for (var i = -3; i <= 3; i++)
            using (m.At(0, 0.3, 0, yaw: i * 20))
                m.Lathe(0, 0, 0.14, [(0.028, 0), (0, 0.15 - Math.Abs(i) * 0.025)], 6);
    }
}
