/*
 * Builds the furnishings of a cellar as static Piece values, each made from a name and a lambda
 * that draws the shape through the mesh builder m. A call to m.Use sets the material for the
 * shapes after it, so the order of calls matters, and a using block around m.Tipped places and
 * tilts what is drawn inside it. Heights count up from y = 0, and pieces made to stand against a
 * wall start near z = 0 and reach forwards. Solids and Top repeat measures of the drawn shape as
 * plain numbers, so they must be changed along with it.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

static class CellarThings
{
    /// <summary>A chest freezer. The lid turns on a hinge of its own.</summary>
    public static readonly Piece Freezer = new(
        "Freezer",
        m =>
        {
            m.Use(Gloss, Ivory);
            foreach (var x in BothSides)
                m.Box(x * 0.62, 0.05, 0.36, 0.06, 0.80, 0.70, 0.016);
            foreach (var z in (ReadOnlySpan<double>)[0.04, 0.68])
                m.Box(0, 0.05, z, 1.22, 0.80, 0.06, 0.016);
            m.Box(0, 0.05, 0.36, 1.20, 0.10, 0.62, 0);
            m.Use(Matt, "DCEEF6");
            // The frozen filling is centred on y = 0.40 and 0.26 high, so it ends at 0.53, well
            // below the rim at 0.85. The lambda lifts or lowers each point by at most 0.02, which
            // keeps the surface under the 0.56 given as Top.
            m.Puff(
                0,
                0.40,
                0.36,
                1.18,
                0.26,
                0.60,
                6,
                5,
                static p => p with { Y = p.Y + 0.02f * MathF.Sin(p.X * 20) * MathF.Cos(p.Z * 17) }
            );
            m.Use(Satin, Plum);
            m.Box(0, 0.76, 0.715, 1.20, 0.03, 0.006, 0.002, Faces.Back);
            m.Use(Metal, Steel);
            m.Box(0.45, 0.62, 0.715, 0.12, 0.06, 0.008, 0.003, Faces.Back);
        }
    )
    {
        // The height of 0.92 is the rim at 0.85 plus the 0.07 of the closed lid, which is a piece
        // of its own.
        Solids = [new(1.30, 0.92, 0.74, 0.37)],
        Top = (0, 0.56, 0.36),
    };

    /// <summary>
    /// Drawn with its underside at y = 0 and its rear edge near z = 0, so that a turn about the x
    /// axis at the origin swings it up from the back.
    /// </summary>
    public static readonly Piece FreezerLid = new(
        "Freezer lid",
        m =>
        {
            m.Use(Gloss, Ivory);
            m.Box(0, 0, 0.36, 1.32, 0.07, 0.74, 0.022);
            m.Use(Metal, Steel);
            m.Bar((-0.12, 0.02, 0.755), (0.12, 0.02, 0.755), 0.012, 6);
        }
    );

    /// <summary>A boiler that groans at night.</summary>
    public static readonly Piece Boiler = new(
        "Boiler",
        m =>
        {
            m.Use(Satin, "8A5A4A");
            m.Lathe(0, 0.16, 0.46, [(0.40, 0), (0.42, 0.03), (0.42, 1.30), (0.36, 1.46), (0.14, 1.56), (0, 1.58)], 20);
            m.Use(Metal, Brass);
            // Both bands sit on the straight part of the body, where the radius is 0.42. They
            // start at 0.424 so that they stand just clear of the metal beneath.
            foreach (var y in (ReadOnlySpan<double>)[0.42, 1.25])
                m.Lathe(0, y, 0.46, [(0.424, 0), (0.434, 0.02), (0.424, 0.05)], 20, exact: true);
            m.Use(Metal, Iron);
            foreach (var x in (ReadOnlySpan<double>)[-0.26, 0.26])
            foreach (var z in (ReadOnlySpan<double>)[0.22, 0.70])
                m.Box(x, 0, z, 0.08, 0.20, 0.08, 0.01);
            // The flue starts at 1.70, inside the dome that ends at 0.16 + 1.58 = 1.74, so no gap
            // shows at the joint.
            m.Tube(Curve.Through(4, (0, 1.70, 0.46), (0, 2.25, 0.46), (0, 2.55, 0.30), (0, 2.60, 0.02)), 0.09, 10);
            m.Plate(Curve.Oval(0, 0.62, 0.34, 0.30, 16, 0.5), 0.84, 0.895, 0.012, round: true);
            m.Use(Glow, "F0761E");
            for (var i = -1; i <= 1; i++)
                m.Box(i * 0.07, 0.55, 0.893, 0.030, 0.14, 0.004, 0);
            m.Use(Metal, Copper);
            // Multiplying x keeps its sign, so one list of points bends both pipes outwards: 0.34
            // becomes 0.51 and then 0.544.
            foreach (var x in (ReadOnlySpan<double>)[-0.34, 0.34])
                m.Tube(Curve.Through(4, (x, 1.35, 0.46), (x * 1.5, 1.42, 0.40), (x * 1.6, 1.9, 0.12), (x * 1.6, 2.95, 0.08)), 0.030, 7);
            m.Use(Gloss, Ivory);
            // A lathe turns about the upright axis, and the pitch of 90 points that axis forwards.
            // The gauge then reaches from z = 0.86, inside the body, to 0.892.
            using (m.Tipped(0, 1.10, 0.86, pitch: 90))
                m.Lathe(0, 0, 0, [(0.075, 0), (0.075, 0.03), (0.066, 0.032), (0, 0.032)], 14);
            m.Use(Matt, Tomato);
            // The needle's back lies at 0.894 - 0.0015 = 0.8925, a hair in front of the gauge's
            // face at 0.892.
            using (m.Tipped(0, 1.10, 0.894, roll: -50))
                m.Box(0, 0, 0, 0.008, 0.055, 0.003, 0);
        }
    )
    {
        Solids = [new(0.9, 1.8, 0.9, 0.46)],
    };

    public static readonly Piece Barrel = new(
        "Barrel",
        m =>
        {
            m.Use(Wood, Oak);
            m.Lathe(0, 0, 0, Curve.Soft(3, (0.24, 0), (0.31, 0.22), (0.32, 0.42), (0.31, 0.62), (0.24, 0.84)), 16);
            // The lid lies 0.03 below the rim at 0.84, which leaves the ends of the staves
            // standing up around it.
            m.Lathe(0, 0.81, 0, [(0.235, 0), (0, 0.001)], 16);
            m.Use(Metal, Iron);
            // Each hoop has its own radius because the barrel bulges. At y = 0.10 the wood is
            // about 0.272 wide from the axis and the hoop 0.278; a change to the staves' curve
            // needs new radii here, or the hoops sink in or float.
            foreach (var (y, radius) in (ReadOnlySpan<(double, double)>)[(0.10, 0.278), (0.28, 0.320), (0.52, 0.322), (0.70, 0.290)])
                m.Lathe(0, y, 0, [(radius, 0), (radius + 0.004, 0.005), (radius + 0.002, 0.045)], 16, exact: true);
        }
    )
    {
        Solids = [new(0.6, 0.84, 0.6)],
        Top = (0, 0.82, 0),
    };

    /// <summary>A wooden crate, stamped with a date from long ago.</summary>
    public static readonly Piece Crate = new(
        "Crate",
        m =>
        {
            m.Use(RawWood, Pine);
            m.Box(0, 0, 0, 0.54, 0.42, 0.40, 0.004, Faces.Bottom);
            foreach (var y in (ReadOnlySpan<double>)[0, 0.17, 0.34])
            {
                m.Box(0, y, 0, 0.57, 0.08, 0.43, 0.006);
            }
            // The corner posts are 0.43 high and so end 0.01 above the top slats, at the height
            // given to Solids and Top.
            foreach (var x in (ReadOnlySpan<double>)[-0.26, 0.26])
            foreach (var z in (ReadOnlySpan<double>)[-0.19, 0.19])
                m.Box(x, 0, z, 0.07, 0.43, 0.07, 0.006);
        }
    )
    {
        Solids = [new(0.58, 0.43, 0.44)],
        Top = (0, 0.43, 0),
    };

    public static readonly Piece Wine = new(
        "Wine rack",
        m =>
        {
            m.Use(RawWood, DarkWalnut);
            // Six uprights 0.22 apart make five columns, and the six shelves below make five rows,
            // which gives the 25 places that the bottle loop counts through.
            for (var i = 0; i <= 5; i++)
                m.Box(-0.55 + i * 0.22, 0, 0.16, 0.025, 1.42, 0.30, 0.004);
            for (var i = 0; i <= 5; i++)
                m.Box(0, 0.06 + i * 0.27, 0.16, 1.12, 0.022, 0.30, 0.004);
            for (var i = 0; i < 25; i++)
            {
                // Leaves places 3, 10, 17 and 24 empty, so 21 bottles are drawn.
                if (i % 7 == 3)
                    continue;
                // Wine alone would mean the rack declared in this class, so the colour needs its
                // full name.
                m.Use(Gloss, i % 3 == 0 ? Palette.Wine : "3F5A3A");
                // The remainder picks the column and the whole-number division the row, so i / 5
                // must be worked out before the multiplication. Bottle 7 is in column 2 and row 1,
                // at x = 0 and y = 0.39. The pitch lays it down with its neck to the front.
                using (m.Tipped(-0.44 + i % 5 * 0.22, 0.12 + i / 5 * 0.27, 0.03, pitch: 90))
                    m.Lathe(0, 0, 0, [(0, 0), (0.038, 0.004), (0.040, 0.17), (0.014, 0.235), (0.014, 0.30), (0, 0.302)], 9);
            }
        }
    )
    {
        Solids = [new(1.14, 1.45, 0.34, 0.17)],
    };

    /// <summary>A heavy slab with a ring to lift it by. Something is hidden underneath.</summary>
    public static readonly Piece Slab = new(
        "Slab",
        m =>
        {
            m.Use(Flags, "B8ACA8");
            m.Box(0, 0, 0, 0.92, 0.045, 0.66, 0.014, Faces.Bottom);
            m.Use(Metal, Iron);
            // The ring lies flat with its middle at y = 0.056. Its tube is 0.010 thick from the
            // centre line, so it just clears the slab's top at 0.045.
            m.Tube(Curve.Ring(0.30, 0.056, 0, 0.07, 14), 0.010, 5, closed: true);
            m.Ball(0.23, 0.05, 0, 0.035, 2);
        }
    )
    {
        Top = (0, 0.05, 0),
    };

    public static readonly Piece Coal = new(
        "Coal",
        m =>
        {
            m.Use(RawWood, Bark);
            m.Box(0, 0, 0.92, 1.3, 0.34, 0.05, 0.006, Faces.Bottom);
            foreach (var x in (ReadOnlySpan<double>)[-0.65, 0.65])
                m.Box(x, 0, 0.46, 0.05, 0.34, 0.92, 0.006, Faces.Bottom);
            for (var i = 0; i < 46; i++)
            {
                m.Use(Satin, i % 3 == 0 ? "4A4650" : "35323A");
                // Both values are kept because the height below depends on them, and a second call
                // to Between need not give the same number.
                double x = m.Between(-0.54, 0.54),
                    z = m.Between(0.10, 0.82);
                // The heap is highest at the back in the middle and falls towards the front and
                // sides: 0.424 at x = 0, z = 0.10, but about 0.13 at x = 0.54, z = 0.82.
                using (m.Tipped(x, 0.10 + 0.36 * (1 - z) * (1 - Math.Abs(x)), z, m.Between(0, 90), m.Between(0, 90)))
                    m.Puff(0, 0, 0, 0.20, 0.16, 0.18, 5, 2);
            }
            // The last lump, number 45, leaves the lighter shade set, so the dark one must be
            // chosen again for the mound that fills out the heap from below.
            m.Use(Satin, "35323A");
            m.Puff(0, 0.06, 0.42, 1.24, 0.40, 0.86, 3, 3);
        }
    )
    {
        Solids = [new(1.35, 0.36, 0.95, 0.47)],
    };

    /// <summary>A wall of boards with a shelf, a little too new for this cellar. It hides the way in to her secret chamber.</summary>
    public static readonly Piece Panel = new(
        "Panel",
        m =>
        {
            m.Use(RawWood, "8C6A54");
            // Ten boards of 0.216 are set 0.22 apart, which leaves a gap of 0.004 between
            // neighbours and spans the 2.2 of the solid.
            for (var i = 0; i < 10; i++)
                m.Box(-0.99 + i * 0.22, 0, 0.10, 0.216, 2.74, 0.04, 0.004);
            foreach (var y in (ReadOnlySpan<double>)[0.12, 2.30])
                m.Box(0, y, 0.13, 2.2, 0.12, 0.03, 0.005, Faces.Back);
            // The shelf's top is at 1.33, the height at which the bottles stand. It reaches
            // forward to z = 0.31, beyond the solid, which ends at 0.14.
            m.Box(0, 1.30, 0.21, 1.5, 0.03, 0.20, 0.005);
            for (var i = 0; i < 5; i++)
            {
                m.Use(Gloss, i % 2 == 0 ? Bottle : Palette.Wine);
                m.Lathe(
                    -0.55 + i * 0.26,
                    1.33,
                    0.21,
                    [(0.035, 0), (0.040, 0.01), (0.040, 0.13), (0.014, 0.18), (0.014, 0.25), (0, 0.252)],
                    9
                );
            }
            m.Use(Metal, Brass);
            m.Ball(0.86, 1.06, 0.13, 0.05, 2);
        }
    )
    {
        Solids = [new(2.2, 2.74, 0.14, 0.07)],
        Top = (0.5, 1.33, 0.21),
    };

    /// <summary>A rat that waits for crumbs.</summary>
    public static readonly Piece Rat = new(
        "Rat",
        m =>
        {
            Color fur = "8A8290";
            m.Use(Fabric, fur);
            m.Puff(0, 0.045, -0.02, 0.085, 0.080, 0.150, 2.3, 5);
            m.Puff(0, 0.052, 0.075, 0.052, 0.050, 0.080, 2.3, 4);
            m.Use(Satin, Pink);
            // The tail tapers from 1.2 to 0.4 times its radius between the body and the tip.
            m.Tube(
                Curve.Through(4, (0, 0.030, -0.09), (0.02, 0.012, -0.15), (-0.02, 0.010, -0.20), (0.01, 0.014, -0.25)),
                0.007,
                5,
                swell: static t => 1.2 - 0.8 * t
            );
            m.Ball(0, 0.050, 0.117, 0.014, 2);
            foreach (var x in BothSides)
            {
                // The eyes at the end of each pass change the material, so pink has to be set
                // again for the second side.
                m.Use(Satin, Pink);
                m.Puff(x * 0.026, 0.086, 0.055, 0.034, 0.034, 0.010, 2.2, 3);
                foreach (var z in (ReadOnlySpan<double>)[-0.06, 0.04])
                    m.Puff(x * 0.032, 0.006, z, 0.020, 0.012, 0.032, 3, 2);
                m.Use(Gloss, Soot);
                m.Ball(x * 0.019, 0.064, 0.097, 0.011, 2);
            }
        }
    )
    {
        IsLoose = true,
    };
}
