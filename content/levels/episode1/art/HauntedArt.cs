/*
 * Builds low-level meshes for a haunted-house level by calling a shared MeshBuilder, which holds
 * the current material and the current placement. Each shape takes the material of the last Use,
 * so the order of calls decides the colours. Placements from At, Tipped and Stretched nest, and
 * last until they are disposed. The whole clown, the giant one and his two heads share Suit, Skull
 * and EyeOn, so a change to one of these shows in several models. Mending leaves its placement
 * open for its caller, which adds the eyes and then closes it.
 */
using Content.Items;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>Two paintings, before and after they come to life, and a china clown: whole, in pieces, and mended.</summary>
static class HauntedArt
{
    // -- the paintings

    public static void General(MeshBuilder m) => Painting(m, Paintings.General, Color.White, Gilt);

    public static void Aunt(MeshBuilder m) => Painting(m, Paintings.Aunt, Color.White, Gilt);

    public static void DeadGeneral(MeshBuilder m) => Haunted(m, Paintings.General);

    public static void DeadAunt(MeshBuilder m) => Haunted(m, Paintings.Aunt);

    /// <summary>
    /// The tint colours the picture and the second colour its frame, so one model serves both the
    /// normal and the haunted paintings.
    /// </summary>
    static void Painting(MeshBuilder m, Vector4 part, Color tint, Color frame)
    {
        m.Use(Paintings.Material, tint);
        m.Picture(0, 0, 0.014, 0.72, 0.9, part);
        m.Use(Satin, frame);
        // The rectangle's corners are half of the picture's 0.72 by 0.9, so the frame starts
        // exactly at its edge. Change both together.
        m.Frame(Curve.Rectangle(-0.36, -0.45, 0.36, 0.45), [(0, 0.012), (0.02, 0.03), (0.05, 0.046), (0.075, 0.034), (0.08, 0)]);
    }

    static void Haunted(MeshBuilder m, Vector4 part)
    {
        // The strings convert to Color. The same part of the picture material is drawn again under
        // a green tint, so no second image is needed.
        Painting(m, part, "70FF9A", DarkPlum);
        m.Use(Matt, Palette.Soot);
        m.Puff(0, -0.12, 0.016, 0.15, 0.09, 0.012, 2, 3);
        m.Use(Gloss, Ivory);
        // Each fang is a cone of pairs of radius and height: radius 0 at y -0.17, widening to
        // 0.018 at y -0.085, so the point hangs down.
        foreach (var side in BothSides)
            m.Lathe(side * 0.04, -0.17, 0.03, [(0, 0), (0.018, 0.085)], 6);
        m.Use(Matt, Ivory);
        // A cobweb hangs from (0.4, 0.49). Its four threads are 0.3 long and 30 degrees apart,
        // from straight left (i = 0) to straight down (i = 3).
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.PI / 6);
            m.Bar((0.4, 0.49, 0.05), (0.4 - cos * 0.3, 0.49 - sin * 0.3, 0.05), 0.003, 4);
            // Cross threads join the top thread to the side one at equal distances from the
            // corner: 0.085, 0.17 and 0.255, all within the threads' 0.3. At i = 0 the thread
            // would have no length, so it is skipped.
            if (i > 0)
                m.Bar((0.4 - i * 0.085, 0.49, 0.05), (0.4, 0.49 - i * 0.085, 0.05), 0.003, 4);
        }
    }

    public static void Eyeball(MeshBuilder m)
    {
        m.Use(Glow, "FFF6C8");
        m.Ball(0, 0, 0, 0.145, 4);
        m.Use(Gloss, Palette.Soot);
        // The ball's radius is 0.0725. The pupil is centred at 0.062 and is 0.03 deep, so its
        // front, at 0.077, just breaks through the surface.
        m.Puff(0, 0, 0.062, 0.062, 0.062, 0.03, 2, 3);
    }

    // -- the clown, a metre tall

    public static void Clown(MeshBuilder m)
    {
        Suit(m);
        using (m.At(0, 0.72, 0))
            ClownHead(m);
        // Both the roll and the shapes inside Arm are multiplied by side, which makes the two arms
        // mirror images about the shoulders.
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.12, 0.55, 0, roll: side * -80))
                Arm(m, side);
    }

    static void Suit(MeshBuilder m)
    {
        m.Use(Gloss, SkyBlue);
        m.Lathe(0, 0.06, 0, Curve.Soft(4, (0.09, 0), (0.18, 0.08), (0.215, 0.2), (0.19, 0.34), (0.12, 0.48), (0.05, 0.54)), 40);
        m.Use(Gloss, Sun);
        // Two rings of eight dots. The first is at height 0.23, the second at 0.38 and turned by
        // half a step, 22.5 degrees, so that its dots sit between those below. They lie closer to
        // the axis there because the suit narrows.
        for (var i = 0; i < 16; i++)
            using (m.At(0, 0, 0, i * 45 + (i < 8 ? 45 : 22.5)))
                m.Puff(0, i < 8 ? 0.23 : 0.38, i < 8 ? 0.205 : 0.188, 0.07, 0.07, 0.02, 2, 4);
        using (m.At(0, 0.55, 0))
            Ruff(m);
        m.Use(Gloss, Tomato);
        foreach (var side in BothSides)
            using (m.At(side * 0.07, 0, 0, side * 28))
                m.Puff(0, 0.045, 0.1, 0.13, 0.09, 0.3, 2.3, 4);
    }

    static void Arm(MeshBuilder m, double side)
    {
        m.Use(Gloss, SkyBlue);
        m.Tube(Curve.Through(4, (0, -0.02, 0), (side * 0.15, 0.01, 0.02), (side * 0.22, 0.13, 0.07)), 0.04);
        m.Use(Gloss, Porcelain);
        m.Ball(side * 0.23, 0.17, 0.08, 0.095);
        // Four fingers, at -1.5, -0.5, 0.5 and 1.5. The offsets are symmetrical about zero, so
        // they need no factor of side to mirror.
        for (var i = -1.5; i < 2; i++)
            m.Tube(
                Curve.Through(3, (side * 0.23, 0.18, 0.08), (side * 0.23 + i * 0.034, 0.255, 0.095), (side * 0.23 + i * 0.045, 0.26, 0.15)),
                0.014,
                6
            );
    }

    public static void ClownHead(MeshBuilder m)
    {
        Skull(m);
        m.Use(Gloss, Tomato);
        // These points lie 0.130 to 0.134 from the centre of the skull, whose radius is 0.13, so
        // the mouth follows its surface. Points further in would sink out of sight.
        m.Tube(
            Curve.Through(
                4,
                (-0.09, -0.015, 0.093),
                (-0.06, -0.07, 0.095),
                (0, -0.095, 0.095),
                (0.06, -0.07, 0.095),
                (0.09, -0.015, 0.093)
            ),
            0.013
        );
        foreach (var side in BothSides)
        {
            m.Use(Gloss, SkyBlue);
            m.Puff(side * 0.05, 0.045, 0.108, 0.062, 0.066, 0.03, 2, 3);
            m.Use(Gloss, Palette.Soot);
            m.Ball(side * 0.047, 0.04, 0.12, 0.022, 2);
            m.Bar((side * 0.014, 0.095, 0.09), (side * 0.085, 0.08, 0.085), 0.009, 5);
        }
    }

    /// <summary>The china clown's head with hat, hair and nose, but no face yet.</summary>
    static void Skull(MeshBuilder m, double hat = 1)
    {
        m.Use(Gloss, Porcelain);
        m.Ball(0, 0, 0, 0.26, 6);
        using (m.At(0, 0, 0.14))
            Nose(m);
        // The stretch is opened inside the placement, so it works from the brim and a squashed hat
        // still sits at 0.11. With a factor of 0.55 the cone is 0.0715 high instead of 0.13.
        using (m.At(0, 0.11, 0))
        using (m.Stretched(1, hat, 1))
            Hat(m);
        m.Use(Matt, Orange);
        // Three tufts a side, at heights 0.09, 0.04 and -0.01. The middle one stands out further,
        // at 0.16 instead of 0.12.
        foreach (var side in BothSides)
            for (var i = 0; i < 3; i++)
                m.Ball(side * (0.12 + i % 2 * 0.04), 0.09 - i * 0.05, -0.02, 0.1, 5);
    }

    static void Nose(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Ball(0, 0, 0, 0.07, 4);
    }

    static void Hat(MeshBuilder m)
    {
        m.Use(Gloss, Plum);
        m.Lathe(0, 0, 0, [(0.075, 0), (0.008, 0.13)], 12);
        m.Use(Gloss, Sun);
        m.Ball(0, 0.135, 0, 0.04);
    }

    static void Ruff(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(0, 0, 0, [(0.06, 0), (0.18, 0.015), (0.18, 0.04), (0.05, 0.07)], 48, Frill, exact: true);
        // The baubles sit at half steps, where Frill is at an extreme. Even ones are on the
        // crests, 0.18 * 1.12 = 0.2016 from the axis, and odd ones in the hollows, at 0.18 * 0.88
        // = 0.1584. The count must stay twice the number of waves.
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = Math.SinCos(Math.Tau * (i + 0.5) / 24);
            var edge = 0.18 * Frill(Math.Tau * (i + 0.5) / 24);
            // Set anew on each pass, because the creases below change the material.
            m.Use(Gloss, Tomato);
            m.Ball(cos * edge, 0.03, sin * edge, 0.038, 4);
            m.Use(Matt, "D8B8D0");
            // Only the hollows get a crease, which runs from the neck out to the bauble.
            if (i % 2 == 1)
                m.Bar((cos * 0.06, 0.066, sin * 0.06), (cos * edge, 0.041, sin * edge), 0.003, 4);
        }

        // Twelve waves round the ruff, which scale the radius between 0.88 and 1.12. The lathe and
        // the baubles both use it, so they stay together.
        static double Frill(double angle) => 1 + 0.12 * Math.Sin(angle * 12);
    }

    public static void Shard(MeshBuilder m)
    {
        // The plate is outlined upright in x and y, and this lays it flat.
        using (m.Tipped(0, 0, 0, pitch: -90))
        {
            m.Use(Gloss, SkyBlue);
            m.Plate([(-0.12, -0.08), (0.13, -0.1), (0.06, 0.01), (0.09, 0.12), (-0.07, 0.07)], -0.015, 0.015, 0.004, hasBack: true);
            m.Use(Gloss, Sun);
            // The dot is 0.04 thick and the plate 0.03, so it stands out by 0.005 on both faces.
            m.Puff(-0.01, -0.01, 0, 0.07, 0.07, 0.04, 2, 2);
        }
    }

    // -- the same clown, mended and grown into a giant

    /// <summary>The mended clown's body, from the floor to the ruff.</summary>
    public static void Mended(MeshBuilder m)
    {
        using (m.At(0, 0, 0, scale: Giant))
            Suit(m);
    }

    /// <summary>The clown's belly, which is all she sees of him at first.</summary>
    public static void Belly(MeshBuilder m)
    {
        m.Use(Satin, SkyBlue);
        // The front of this shape is at -0.8 + 2 / 2 = 0.2, and the dots below sit at 0.19, half
        // sunk into it.
        m.Puff(1.5, 2, -0.8, 12, 9, 2, 7, 10);
        m.Use(Satin, Sun);
        // Four rows of nine. The divisions are whole numbers, so i / 9 is the row, and odd rows
        // shift by half a step. For i = 10, x is (1 - 4 + 0.5) * 0.52 = -1.3 and y is 1.39.
        for (var i = 0; i < 36; i++)
            m.Puff((i % 9 - 4 + i / 9 % 2 * 0.5) * 0.52, 0.95 + i / 9 * 0.44, 0.19, 0.2, 0.2, 0.05, 2, 4);
    }

    /// <summary>The clown's head, cracked and glued together again, gazing down with love. The origin is at the neck.</summary>
    public static void MendedHead(MeshBuilder m)
    {
        // Keeps the head's placement and scale open until the method ends, so the eyes below are
        // given in the small clown's measures.
        using var whole = Mending(m);
        foreach (var side in BothSides)
            using (EyeOn(m, side))
            {
                m.Use(Gloss, Color.White);
                m.Puff(0, -0.003, 0.006, 0.09, 0.1, 0.03, 2, 6);
                m.Use(Gloss, Palette.Soot);
                // The sideways shift isn't multiplied by side, so both pupils look the same way
                // instead of squinting.
                m.Puff(0.014, -0.018, 0.016, 0.048, 0.056, 0.018, 2, 6);
                m.Use(Gloss, Color.White);
                m.Ball(0.022, -0.006, 0.024, 0.014, 4);
                // The eyelids are half shut.
                m.Use(Satin, SkyBlue);
                // The lid's front, at 0.029, covers the white (0.021) and the pupil (0.025). Its
                // lower edge, at 0.003, stays just above the glint.
                m.Puff(0, 0.032, 0.008, 0.102, 0.058, 0.042, 2, 6);
            }
    }

    /// <summary>The clown's mended head, lost in bliss.</summary>
    public static void BlissfulHead(MeshBuilder m)
    {
        using var whole = Mending(m);
        foreach (var side in BothSides)
            using (EyeOn(m, side))
            {
                m.Use(Matt, Palette.Soot);
                // The line sags in the middle, like the lashes of a shut eye, and lies on the blue
                // socket that Mending has drawn.
                m.Tube(Curve.Through(5, (-0.046, -0.008, 0.011), (0, -0.032, 0.017), (0.046, -0.008, 0.011)), 0.006);
            }
    }

    /// <summary>Places parts at the centre of an eye, on the curve of the skull.</summary>
    static MeshBuilder.Placing EyeOn(MeshBuilder m, double side) => m.Tipped(side * 0.0475, 0.0357, 0.1066, pitch: -17, yaw: side * 24);

    /// <summary>The clown's whole mended head, except for the pupils and lids of its eyes.</summary>
    static MeshBuilder.Placing Mending(MeshBuilder m)
    {
        // The skull's radius is 0.13, so lifting it by that much times the scale puts its lowest
        // point at the origin.
        var whole = m.At(0, 0.13 * Giant, 0, scale: Giant);
        Skull(m, hat: 0.55);
        // EyeOn's position is 0.122 times the direction 24 degrees aside and 17 up: (0.0475,
        // 0.0357, 0.1066). If the angles or the skull's size change, work it out again.
        foreach (var side in BothSides)
            using (EyeOn(m, side))
            {
                m.Use(Satin, SkyBlue);
                m.Puff(0, 0, 0, 0.108, 0.122, 0.03, 2, 6);
                // Pleading eyebrows.
                m.Use(Matt, "8A3A18");
                m.Tube(Curve.Through(4, (side * -0.018, 0.088, 0), (side * 0.012, 0.084, 0), (side * 0.044, 0.064, 0)), 0.008);
            }
        m.Use(Matt, Pink);
        m.Puff(0.085, -0.03, 0.08, 0.055, 0.045, 0.03, 2, 4);
        m.Use(Gloss, Tomato);
        // The swell makes the lips 0.6 times as thick at the corners and 1.3 times in the middle.
        m.Tube(
            Curve.Through(
                5,
                (-0.078, -0.035, 0.105),
                (-0.045, -0.07, 0.108),
                (0, -0.084, 0.105),
                (0.045, -0.07, 0.108),
                (0.078, -0.035, 0.105)
            ),
            0.012,
            swell: static along => 0.6 + 0.7 * Math.Sin(along * Math.PI)
        );
        m.Use(Matt, Crack);
        // Each pair is degrees aside and degrees up from the middle of the face. The next two
        // cracks start at the third and fourth points of this one, and so branch off it.
        OnSkull((-38, 62), (-46, 48), (-34, 38), (-50, 24), (-44, 10), (-56, -4));
        OnSkull((-34, 38), (-26, 30));
        OnSkull((-50, 24), (-64, 20));
        OnSkull((-38, -34), (-30, -44), (-40, -54));
        // Plasters where the hammer hit the clown.
        m.Use(Matt, "F0A878");
        // The outer placement turns towards the spot, the inner one moves out to the surface and
        // rolls there. The rolls differ by 90 degrees, so the plasters form a cross.
        foreach (var roll in (ReadOnlySpan<double>)[35, -55])
            using (m.Tipped(0, 0, 0, pitch: 8, yaw: -54))
            using (m.Tipped(0, 0, 0.128, roll: roll))
                m.Puff(0, 0, 0, 0.08, 0.026, 0.016, 4, 5);
        // Still open on purpose: the caller must dispose it, or everything drawn later stays on
        // the giant's head.
        return whole;

        // Takes a point just under the surface in front and turns it into place. Up is negated
        // because a negative pitch turns upwards.
        void OnSkull(params (double Yaw, double Up)[] way) =>
            m.Tube(
                Array.ConvertAll(way, static at => Vector3.Transform(new(0, 0, 0.1295f), Turn.Of((float)-at.Up, (float)at.Yaw))),
                0.004,
                5
            );
    }

    public static void UnderHerBack(MeshBuilder m) =>
        Sleeve(m, new(-1, 0.1f, 0.05f), Vector3.UnitY, (0.3, 1.36, 0.05), (0.74, 1.2, 0.25), (0.78, 1.12, 0.65), (0.52, 1.16, 1.0));

    public static void UnderHerKnees(MeshBuilder m) =>
        Sleeve(m, new(0.1f, 1, 0), Vector3.UnitX, (-0.3, 1.36, 0.05), (-0.72, 1.08, 0.3), (-0.66, 0.9, 0.85), (-0.42, 0.95, 1.26));

    /// <summary>One of the clown's sleeves, and the gloved hand that holds her.</summary>
    /// <param name="fingers">The direction in which the fingers point.</param>
    /// <param name="across">The direction from one finger to the next.</param>
    static void Sleeve(MeshBuilder m, Vector3 fingers, Vector3 across, params (double X, double Y, double Z)[] way)
    {
        var line = Curve.Through(6, way);
        m.Use(Gloss, SkyBlue);
        m.Tube(line, 0.13, 16);
        m.Use(Gloss, Sun);
        // Leaves out three points at either end, which keeps the dots off the cuff.
        for (var i = 3; i < line.Length - 3; i += 4)
            m.Ball(line[i].X, line[i].Y + 0.075, line[i].Z + 0.09, 0.13, 4);
        var wrist = line[^1];
        // Measured over the last two steps of the curve, so the hand continues the line of the
        // sleeve. The curve needs at least three points.
        var ahead = Vector3.Normalize(wrist - line[^3]);
        m.Use(Gloss, Porcelain);
        m.Tube([wrist - ahead * 0.03f, wrist + ahead * 0.05f], 0.155, 16);
        var palm = wrist + ahead * 0.12f;
        m.Ball(palm.X, palm.Y, palm.Z, 0.25, 6);
        // The last finger is the thumb.
        foreach (var (aside, length) in (ReadOnlySpan<(float, float)>)[(-0.08f, 0.25f), (0, 0.28f), (0.08f, 0.26f), (0.15f, 0.12f)])
        {
            // The offset grows from 0.7 of aside at the root to the whole of it at the tip, so the
            // fingers fan out: 0.056 to 0.08 for the third.
            var root = palm + across * aside * 0.7f;
            m.Tube(
                [
                    root,
                    root + across * aside * 0.2f + fingers * length * 0.4f + Vector3.UnitZ * 0.06f,
                    root + across * aside * 0.3f + fingers * length * 0.75f + Vector3.UnitZ * 0.06f,
                    root + across * aside * 0.3f + fingers * length + Vector3.UnitZ * 0.02f,
                ],
                0.046,
                12
            );
        }
    }

    /// <summary>The heart that swells on the tip of the clown's hat.</summary>
    public static void Heart(MeshBuilder m)
    {
        m.Use(Gloss, "F0304A");
        Hits.Heart(m, 0.42);
    }

    /// <summary>
    /// Body and head are scaled by the same number, so that they fit each other.
    /// </summary>
    const double Giant = 2.7;

    static readonly Color Crack = "5A4A58";
}
