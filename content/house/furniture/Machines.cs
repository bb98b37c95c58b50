/*
 * Builds a television and its picture, a piano, a radio, a laptop, a treadmill and a pair of
 * dumbbells as static Piece values. Dials, glass and pictures are laid a few thousandths in front
 * of what they cover, so their depths have to be changed together. Tv and TvPicture are separate
 * pieces in one coordinate system and only line up when both are placed at the same spot. Where a
 * tilted part carries a screen, its pivot and pitch are repeated in a second m.Tipped block, so
 * both calls must stay equal.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Things with knobs, keys and screens.</summary>
static class Machines
{
    /// <summary>A wooden television on legs; its picture is a separate part.</summary>
    public static readonly Piece Tv = new(
        "TV",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Box(0, 0, 0.22, 1.16, 0.05, 0.42, 0.010, Faces.Back);
            foreach (var x in (ReadOnlySpan<double>)[-0.48, 0.48])
            foreach (var z in (ReadOnlySpan<double>)[0.06, 0.37])
                m.Leg(x, 0, z, 0.46, 0.026);
            m.Use(Wood, Walnut);
            m.Box(0, 0.44, 0.22, 1.10, 0.05, 0.42, 0.010);
            m.Box(0, 0.49, 0.23, 0.92, 0.60, 0.38, 0.035, Faces.Bottom);
            m.Use(Satin, OldLace);
            // Each front layer starts inside the one behind and ends a little further forward: the
            // cabinet at 0.42, the surround at 0.430, the glass at 0.436.
            m.Plate(Curve.Oval(-0.09, 0.79, 0.70, 0.52, 28, 0.35), 0.41, 0.430, 0.008, round: true);
            m.Use(Gloss, "2E3A44");
            m.Plate(Curve.Oval(-0.09, 0.79, 0.60, 0.43, 28, 0.35), 0.42, 0.436, 0.004, round: true);
            m.Use(Satin, DarkWalnut);
            m.Box(0.355, 0.56, 0.41, 0.13, 0.46, 0.015, 0.005, Faces.Back);
            foreach (var y in (ReadOnlySpan<double>)[0.94, 0.83])
                m.Knob(0.355, y, 0.425, 0.024);
            m.Use(Matt, Soot);
            for (var i = 0; i < 5; i++)
                m.Box(0.355, 0.60 + i * 0.035, 0.425, 0.09, 0.010, 0.002, 0, Faces.Back);
            m.Use(Metal, Steel);
            m.Bar((-0.03, 1.09, 0.2), (-0.26, 1.48, 0.2), 0.004, 4);
            m.Bar((0.03, 1.09, 0.2), (0.20, 1.50, 0.2), 0.004, 4);
            m.Use(Gloss, Soot);
            m.Ball(0, 1.09, 0.2, 0.08);
        }
    )
    {
        Solids = [new(1.12, 1.1, 0.44, 0.22)],
        Top = (0.3, 1.09, 0.2),
    };

    /// <summary>
    /// Centred on the glass of Tv at (-0.09, 0.79) and 0.002 in front of it. It is smaller than the
    /// glass, 0.50 by 0.37 against 0.60 by 0.43, so a dark border remains.
    /// </summary>
    public static readonly Piece TvPicture = new(
        "Screen",
        m =>
        {
            m.Use(Paintings.Lit, "A8A8A8");
            m.Picture(-0.09, 0.79, 0.438, 0.50, 0.37, Paintings.DuckFilm);
        }
    );

    /// <summary>An upright piano with its lid open.</summary>
    public static readonly Piece Piano = new(
        "Piano",
        m =>
        {
            const double Width = 1.46;
            m.Use(Wood, DarkWalnut);
            m.Box(0, 0.04, 0.17, Width - 0.06, 1.14, 0.30, 0.010, Faces.Back);
            m.Box(0, 1.18, 0.17, Width + 0.03, 0.035, 0.34, 0.010, Faces.Back);
            m.Box(0, 0, 0.17, Width, 0.05, 0.34, 0.008, Faces.Back | Faces.Bottom);
            // Moves the origin to the front face of the body, 0.17 + 0.30 / 2 = 0.32. The two rows
            // of panels leave 0.60 to 0.84 free for the keyboard.
            using (m.At(0, 0, 0.32))
            {
                m.Panels(-Width / 2 + 0.04, Width / 2 - 0.04, 0.08, 0.60);
                m.Panels(-Width / 2 + 0.04, Width / 2 - 0.04, 0.84, 1.15);
            }
            m.Box(0, 0.62, 0.44, Width, 0.06, 0.28, 0.010);
            foreach (var x in BothSides)
            {
                m.Box(x * (Width / 2 - 0.03), 0.68, 0.44, 0.06, 0.10, 0.28, 0.014, Faces.Bottom);
                m.Leg(x * (Width / 2 - 0.06), 0, 0.52, 0.62, 0.034);
            }
            m.Use(Gloss, Ivory);
            m.Box(0, 0.68, 0.49, Width - 0.13, 0.018, 0.15, 0.003, Faces.Bottom);
            m.Use(Gloss, Soot);
            const int Keys = 36;
            var key = (Width - 0.13) / Keys;
            // i counts the gaps between white keys, so it runs from 1 to 35. Leaving out
            // remainders 0 and 3 gives the usual groups of two and three black keys: gaps 1 and 2,
            // then 4, 5 and 6, then 8 and 9. Gap 1 lies at (1 - 18) * 0.0369 = -0.63.
            for (var i = 1; i < Keys; i++)
                if (i % 7 is not (0 or 3))
                    m.Box((i - Keys / 2.0) * key, 0.698, 0.455, key * 0.5, 0.010, 0.085, 0.002, Faces.Bottom | Faces.Back);
            m.Use(Paintings.Material);
            using (m.Tipped(0, 0.98, 0.365, pitch: -12))
                m.Picture(0, 0, 0, 0.24, 0.30, Paintings.Rules);
            m.Use(Metal, Brass);
            foreach (var x in (ReadOnlySpan<double>)[-0.06, 0.06])
                m.Puff(x, 0.05, 0.36, 0.04, 0.015, 0.10, 3, 2);
            foreach (var x in (ReadOnlySpan<double>)[-0.52, 0.52])
            {
                m.Tube(Curve.Through(3, (x, 0.92, 0.32), (x, 0.89, 0.40), (x, 0.94, 0.43)), 0.008, 5);
                m.Use(Matt, Ivory);
                m.Lathe(x, 0.94, 0.43, [(0.012, 0), (0.012, 0.11), (0, 0.113)], 6);
                // Brings back the brass for the next bracket, since the candle changed the
                // material.
                m.Use(Metal, Brass);
            }
        }
    )
    {
        Solids = [new(1.5, 1.2, 0.56, 0.28)],
        Top = (0, 1.215, 0.17),
    };

    /// <summary>A round-topped wireless set.</summary>
    public static readonly Piece Radio = new(
        "Radio",
        m =>
        {
            m.Use(Wood, Walnut);
            (double, double)[] front =
            [
                (-0.21, 0),
                (0.21, 0),
                (0.21, 0.20),
                (0.17, 0.31),
                (0.09, 0.375),
                (0, 0.395),
                (-0.09, 0.375),
                (-0.17, 0.31),
                (-0.21, 0.20),
            ];
            m.Plate(front, -0.10, 0.10, 0.012, hasBack: true, round: true);
            m.Use(Fabric, Gold);
            m.Plate(Curve.Oval(0, 0.255, 0.24, 0.18, 20), 0.098, 0.103, 0.001, round: true);
            m.Use(Wood, DarkWalnut);
            // The bars get shorter towards the sides but stay centred on 0.255: the bottom rises
            // by 0.010 for each step while the length shrinks by 0.020. At i = 2 the bar is 0.124
            // long and starts at 0.193.
            for (var i = -2; i <= 2; i++)
                m.Box(i * 0.042, 0.255 - 0.082 + Math.Abs(i) * 0.010, 0.103, 0.010, 0.164 - Math.Abs(i) * 0.020, 0.006, 0.002, Faces.Back);
            m.Use(Glow, "A88A4A");
            m.Box(0, 0.105, 0.100, 0.22, 0.040, 0.004, 0.001, Faces.Back);
            m.Use(Matt, Tomato);
            m.Box(0.03, 0.106, 0.104, 0.004, 0.038, 0.001, 0, Faces.Back);
            foreach (var x in (ReadOnlySpan<double>)[-0.13, 0, 0.13])
                m.Knob(x, 0.052, 0.100, 0.017);
        }
    )
    {
        Top = (0, 0.395, 0),
    };

    /// <summary>An open laptop, as strict as its owner.</summary>
    public static readonly Piece Laptop = new(
        "Laptop",
        m =>
        {
            m.Use(Satin, Lilac);
            m.Box(0, 0, 0, 0.34, 0.018, 0.24, 0.006, Faces.Bottom);
            using (m.Tipped(0, 0.016, -0.12, pitch: -14))
                m.Box(0, 0, 0, 0.34, 0.235, 0.012, 0.005);
            m.Use(Satin, DarkPlum);
            m.Box(0, 0.018, -0.02, 0.30, 0.002, 0.12, 0.001, Faces.Bottom);
            m.Box(0, 0.018, 0.085, 0.09, 0.002, 0.05, 0.001, Faces.Bottom);
            m.Use(Paintings.Lit);
            // The frame of the lid again, so the screen leans with it; 0.0075 is 0.0015 in front
            // of the lid's face at 0.006.
            using (m.Tipped(0, 0.016, -0.12, pitch: -14))
                m.Picture(0, 0.122, 0.0075, 0.31, 0.20, Paintings.Screen);
        }
    );

    public static readonly Piece Treadmill = new(
        "Treadmill",
        m =>
        {
            m.Use(Satin, DarkPlum);
            m.Box(0, 0.02, -0.05, 0.72, 0.12, 1.62, 0.030, Faces.Bottom);
            m.Use(Matt, Soot);
            m.Box(0, 0.14, -0.08, 0.48, 0.012, 1.46, 0.004, Faces.Bottom);
            m.Use(Satin, Plum);
            foreach (var x in (ReadOnlySpan<double>)[-0.33, 0.33])
            {
                m.Tube(Curve.Through(3, (x, 0.10, 0.72), (x, 0.60, 0.66), (x, 1.05, 0.58)), 0.028, 7);
                m.Tube(Curve.Through(3, (x, 1.03, 0.58), (x, 0.98, 0.34), (x, 0.94, 0.16)), 0.020, 7);
            }
            using (m.Tipped(0, 1.08, 0.57, pitch: -32))
                m.Puff(0, 0, 0, 0.74, 0.24, 0.09, 6, 3);
            m.Use(Paintings.Lit);
            // The yaw of 180 turns the picture towards negative z, the way the handrails lead. In
            // the turned frame, 0.047 lies just beyond the console's half depth of 0.045.
            using (m.Tipped(0, 1.08, 0.57, pitch: -32, yaw: 180))
                m.Picture(0, 0.02, 0.047, 0.28, 0.14, Paintings.Screen);
            m.Use(Gloss, Tomato);
            using (m.Tipped(0, 1.08, 0.57, pitch: -32))
                m.Ball(0.24, 0, -0.045, 0.06);
        }
    )
    {
        // Two boxes, deck and console, leave the space between 0.16 and 0.9 open. The first three
        // numbers are the position and the last three the size.
        Solids = [new(0, 0, -0.05, 0.72, 0.16, 1.62), new(0, 0.9, 0.60, 0.76, 0.3, 0.16)],
        Top = (0, 0.155, -0.1),
    };

    /// <summary>Dumbbells of two kilos each. She counts them as ten.</summary>
    public static readonly Piece Dumbbells = new(
        "Dumbbells",
        m =>
        {
            // z does three jobs: it sets the dumbbell's place, its yaw (0.20 * 60 = 12 degrees)
            // and its colour. The roll of 90 lays the lathe's axis flat, and the centre height of
            // 0.06 equals the largest radius, so the weights touch the ground.
            foreach (var z in (ReadOnlySpan<double>)[0, 0.20])
                using (m.Tipped(0, 0.06, z, roll: 90, yaw: z * 60))
                {
                    m.Use(Metal, Steel);
                    m.Lathe(0, -0.09, 0, [(0.014, 0), (0.014, 0.18)], 8);
                    m.Use(Satin, z > 0 ? Plum : Pink);
                    // Each weight is 0.06 thick and starts at its lower end, so -0.13 and 0.07
                    // give a symmetrical pair that covers the handle's ends at 0.09 either way.
                    foreach (var y in (ReadOnlySpan<double>)[-0.13, 0.07])
                        m.Lathe(0, y, 0, [(0, 0), (0.056, 0.004), (0.060, 0.030), (0.056, 0.056), (0, 0.060)], 12);
                }
        }
    );
}
