/*
 * Draws the models for one level, each method adding shapes to the MeshBuilder it is given. Use
 * picks the surface and colour for the shapes after it, so the order of calls matters. Tilts and
 * turns last only as long as their using block. Both hair methods go through Spikes and differ
 * just in colour, and CrackedScreen and Hollow share one outline.
 */
using Content.HouseParts;
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class BrokenTv
{
    /// <summary>
    /// The electric current. It runs out of the screen, into his bottle, and out of him on all sides. He stands at the origin.
    /// </summary>
    static void Current(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "FFC81E");
        Zigzag((-0.95, 0.8, -0.5), (-0.5, 0.8, 0.05), 0.03);
        Zigzag((-0.8, 0.62, -0.5), (-0.5, 0.7, 0.05), 0.022);
        for (var i = 0; i < 4; i++)
        {
            // The angles are -88, -40, 8 and 56 degrees from straight up, so the sparks fan from
            // his left-hand side of the model over the top, with none below. Each runs from an
            // inner oval to a larger one.
            var (sin, cos) = Math.SinCos((i * 48 - 88) * Math.PI / 180);
            Zigzag((sin * 0.36, 0.8 + cos * 0.44, -0.1), (sin * 0.62, 0.8 + cos * 0.7, -0.1), 0.026);
        }

        void Zigzag((double X, double Y, double Z) from, (double X, double Y, double Z) to, double thick)
        {
            // The two kinks lie to either side of the straight line, at 40% and 55% of its length.
            // From (0, 0) to (1, 0) they are at (0.4, 0.25) and (0.55, -0.2). The sideways push
            // uses x and y alone, so a line along z would stay straight.
            double x = to.X - from.X,
                y = to.Y - from.Y,
                z = to.Z - from.Z;
            m.Tube(
                Curve.Line(
                    from,
                    (from.X + x * 0.4 - y * 0.25, from.Y + y * 0.4 + x * 0.25, from.Z + z * 0.4),
                    (from.X + x * 0.55 + y * 0.2, from.Y + y * 0.55 - x * 0.2, from.Z + z * 0.55),
                    to
                ),
                thick,
                5,
                swell: along => 0.15 + Math.Sin(along * Math.PI)
            );
        }
    }

    /// <summary>A light bulb that he holds by the cap.</summary>
    static void Bulb(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        // The cap ends at -0.035 + 0.055 = 0.02, the height where the glass and the wire begin.
        // Move all three together.
        m.Lathe(0, -0.035, 0, [(0.012, 0), (0.026, 0.012), (0.026, 0.055), (0, 0.055)], 18);
        for (var thread = 0; thread < 3; thread++)
            m.Tube(Curve.Ring(0, -0.018 + thread * 0.015, 0, 0.027, 18), 0.006, closed: true);
        // The wire glows, and the glass round it is clear.
        m.Use(Surfaces.Glow, "FFB81E");
        m.Tube(
            Curve.Line(
                (-0.012, 0.02, 0),
                (-0.026, 0.09, 0),
                (-0.013, 0.07, 0),
                (0, 0.095, 0),
                (0.013, 0.07, 0),
                (0.026, 0.09, 0),
                (0.012, 0.02, 0)
            ),
            0.0055
        );
        m.Use(Surfaces.Glow, "FFE05A");
        m.Puff(0, 0.098, 0, 0.07, 0.08, 0.07, 2, 6);
        m.Use(Surfaces.Glass, "FFF4C090");
        m.Lathe(0, 0.02, 0, Curve.Soft(4, (0.024, 0), (0.034, 0.02), (0.066, 0.08), (0.05, 0.13), (0, 0.145)), 28);
        m.Use(Surfaces.Glow, "FFE88A");
        // The bulb has no rays on the side next to his face.
        for (var ray = -1; ray <= 3; ray++)
        {
            // The angles run from -0.62 to 1.86 radians, about -36 to 107 degrees from straight up
            // towards +x, which leaves the -x side bare.
            var (sin, cos) = Math.SinCos(ray * 0.62);
            m.Bar((sin * 0.1, 0.1 + cos * 0.1, 0), (sin * 0.15, 0.1 + cos * 0.15, 0), 0.006);
        }
    }

    static void JorysSpikes(MeshBuilder m) => Spikes(m, "E8843A");

    static void WelnasSpikes(MeshBuilder m) => Spikes(m, "5E3A38");

    /// <summary>
    /// Spikes of hair that cover the back and top of a head, but not the face. The origin is the centre of the head.
    /// </summary>
    static void Spikes(MeshBuilder m, Color hair)
    {
        // Turning 137.5 degrees each time, the golden angle, keeps spikes from lining up. The
        // square root spreads them evenly from the crown at 0 down to about 86 degrees.
        for (var i = 0; i < 26; i++)
            using (m.At(0, 0, 0, i * 137.5))
            using (m.Tipped(0, 0, 0, pitch: Math.Sqrt(i / 26.0) * 88))
            {
                // The first ten spikes, down to about 52 degrees, go all the way round. Lower ones
                // are left out within about 78 degrees of the front: spike 10 is turned to 295,
                // whose cosine is 0.42, so it is skipped, while spike 12 at 210 stays.
                if (Math.Cos(i * 137.5 * Math.PI / 180) > 0.2 && i > 9)
                    continue;
                m.Use(Surfaces.Satin, hair);
                // The lengths cycle through 0.15, 0.18 and 0.21, so the hair looks ragged.
                m.Lathe(0, 0.1, 0, [(0.034, 0), (0.026, 0.08), (0, 0.15 + i % 3 * 0.03)], 7, exact: true);
            }
    }

    static void CrackedScreen(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "5E7F92");
        m.Plate(Curve.Oval(0, 0, 0.61, 0.44, 28, 0.35), -0.02, 0.01, 0.004, hasBack: true, round: true);
        m.Use(Surfaces.Glow, "E8F6FF");
        for (var i = 0; i < 9; i++)
        {
            // Nine steps of 0.7 radians make 6.3, almost exactly a full turn, so the last crack's
            // link meets the first crack. The cracks lie at z 0.012, just in front of the glass at
            // 0.01, or they would be buried in it.
            var (sin, cos) = Math.SinCos(i * 0.7);
            var (nextSin, nextCos) = Math.SinCos(i * 0.7 + 0.7);
            m.Tube(Curve.Line((0.03, 0, 0.012), (sin * 0.14 + cos * 0.03, cos * 0.1, 0.012), (sin * 0.29, cos * 0.21, 0.012)), 0.005, 4);
            m.Bar((sin * 0.14 + cos * 0.03, cos * 0.1, 0.012), (nextSin * 0.1, nextCos * 0.08, 0.012), 0.004, 4);
        }
    }

    static void Hollow(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "15121A");
        // This is the same oval as in CrackedScreen, so a change of size belongs in both.
        m.Plate(Curve.Oval(0, 0, 0.61, 0.44, 28, 0.35), -0.01, 0, 0, round: true);
    }

    static void EyesInTheDark(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Glow, "FFF6D8");
            m.Puff(side * 0.07, 0, 0, 0.1, 0.13, 0.02, 2, 3);
            m.Use(Surfaces.Matt, Palette.Ink);
            // The pupils sit 0.01 nearer the middle, lower and further forward than the whites, so
            // they show and look slightly inwards.
            m.Puff(side * 0.06, -0.01, 0.01, 0.04, 0.055, 0.016, 2, 3);
        }
    }

    static void Spring(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ivory);
        // A step of 0.785 is an eighth of a turn, so 56 steps make seven coils, 0.336 long,
        // starting at z 0.
        m.Tube(
            [.. Enumerable.Range(0, 57).Select(i => new Vector3(MathF.Sin(i * 0.785f) * 0.05f, MathF.Cos(i * 0.785f) * 0.05f, i * 0.006f))],
            0.009,
            5
        );
    }

    /// <summary>Her television without its insides, so that there is room for a head. The origin is the centre of the screen.</summary>
    static void HollowSet(MeshBuilder m)
    {
        var opening = Curve.Oval(0, 0, 0.56, 0.46, 28, 0.35);
        m.Use(Surfaces.Wood, Palette.Walnut);
        m.Frame(opening, [(0.02, -0.2), (0.02, 0.155), (0.08, 0.155), (0.08, -0.2)], round: true);
        // The boxes leave the opening free: it reaches 0.23 up and down, and these begin at 0.24.
        foreach (var y in (ReadOnlySpan<double>)[-0.34, 0.24])
            m.Box(0.06, y, -0.02, 0.92, 0.1, 0.36, 0.03);
        m.Box(-0.34, -0.34, -0.02, 0.12, 0.68, 0.36, 0.03);
        m.Box(0.41, -0.34, -0.02, 0.22, 0.68, 0.36, 0.03);
        m.Use(Surfaces.Satin, Palette.OldLace);
        m.Frame(opening, [(0, 0.1), (0, 0.165), (0.01, 0.175), (0.04, 0.175), (0.05, 0.16)], round: true);
        m.Use(Surfaces.Matt, "15121A");
        // This dark back is 0.06 larger than the opening each way, so it closes the hole behind
        // without a gap at the rim.
        m.Plate(Curve.Oval(0, 0, 0.62, 0.52, 28, 0.35), -0.21, -0.2, 0, hasBack: true, round: true);
        m.Use(Surfaces.Metal, Palette.Brass);
        foreach (var y in (ReadOnlySpan<double>)[0.18, 0.06])
            m.Knob(0.42, y, 0.16, 0.032);
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var i = 0; i < 5; i++)
            m.Box(0.42, -0.22 + i * 0.04, 0.152, 0.09, 0.012, 0.004, 0);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Metal, Palette.Steel);
            // The aerials start at 0.32, inside the case, whose top is at 0.34.
            m.Bar((side * 0.2, 0.32, -0.05), (side * 0.42, 0.75, -0.05), 0.009);
            m.Ball(side * 0.42, 0.75, -0.05, 0.04);
        }
    }

    static void Remote(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Steel);
        m.Box(-0.03, -0.02, 0.12, 0.085, 0.04, 0.26, 0.012);
        for (var i = 0; i < 4; i++)
        {
            // Palette.Toys needs at least four colours here.
            m.Use(Surfaces.Gloss, Palette.Toys[i]);
            m.Ball(-0.03, 0.022, 0.22 - i * 0.035, 0.035, 2);
        }
    }
}
