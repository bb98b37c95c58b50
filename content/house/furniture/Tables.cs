/*
 * Builds tables and other low wooden furniture as Piece objects, some fixed and some sized by
 * arguments. A lambda draws the mesh, while Solids and Top repeat the outer measurements in an
 * initializer, so a change of size has to be made in both; Top lies at the height of the main
 * solid. Pieces that stand against a wall run from about z = 0 at the back towards positive z, and
 * the free-standing ones are centred on the origin. Boxes are placed by their base, so a board's
 * base plus its thickness gives its upper surface.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Things with a top and legs.</summary>
static class Tables
{
    /// <summary>A narrow table with a drawer, to stand against a wall.</summary>
    public static Piece Console(string name, double width = 0.95, double depth = 0.36, double height = 0.78) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, Walnut);
                m.Box(0, height - 0.03, depth / 2, width, 0.03, depth, 0.010, Faces.Back);
                m.Box(0, height - 0.15, depth / 2 - 0.005, width - 0.08, 0.12, depth - 0.05, 0.006, Faces.Top | Faces.Back);
                // The drawer front lies flush on the box behind it: at depth 0.36 that box is
                // centred at 0.175 and 0.31 deep, so it ends at 0.33, which is depth - 0.030.
                using (m.At(0, 0, depth - 0.030))
                    m.Panel(-width * 0.28, height - 0.145, width * 0.28, height - 0.035);
                // The back edge is at z = 0, so front and back legs need their own z values, while
                // left and right are mirrored by sign.
                foreach (var x in BothSides)
                foreach (var z in (ReadOnlySpan<double>)[0.045, depth - 0.055])
                    m.Leg(x * (width / 2 - 0.065), 0, z, height - 0.03, 0.030, Walnut);
                m.Knob(0, height - 0.09, depth - 0.018, 0.016);
            }
        )
        {
            Solids = [new(width, height, depth, depth / 2)],
            Top = (0, height, depth / 2),
        };

    /// <summary>A small round table on a single leg.</summary>
    public static readonly Piece Side = new(
        "SideTable",
        m =>
        {
            m.Use(Wood, Walnut);
            m.Lathe(0, 0.545, 0, [(0.05, 0), (0.215, 0.004), (0.235, 0.014), (0.235, 0.026), (0.225, 0.032), (0, 0.032)], 20);
            // The column ends at 0.12 + 0.43 = 0.55, which is 0.005 inside the top, so the two
            // join without a gap.
            m.Lathe(0, 0.12, 0, [(0.030, 0), (0.042, 0.04), (0.022, 0.10), (0.034, 0.24), (0.020, 0.32), (0.045, 0.43)], 10);
            for (var i = 0; i < 3; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / 3 + 0.5);
                // Each foot starts inside the column and runs down to radius 0.23. The swell thins
                // it from 1.2 to 0.7 of its thickness on the way.
                m.Tube(
                    Curve.Through(3, (0, 0.15, 0), (c * 0.10, 0.13, s * 0.10), (c * 0.19, 0.03, s * 0.19), (c * 0.23, 0.012, s * 0.23)),
                    0.018,
                    6,
                    swell: static t => 1.2 - 0.5 * t
                );
            }
        }
    )
    {
        Solids = [new(0.44, 0.577, 0.44)],
        Top = (0, 0.577, 0),
    };

    /// <summary>A table on four turned legs, with or without a shelf below.</summary>
    public static Piece Four(string name, double width, double depth, double height, Color wood, bool hasShelf = false) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, wood);
                m.Box(0, height - 0.035, 0, width, 0.035, depth, 0.012);
                // The frame reaches 0.005 into the board above, which hides its upper face. Width
                // and depth must stay above 0.16, or the legs would swap sides: at width 1.2 they
                // stand at -0.52 and 0.52.
                m.Box(0, height - 0.12, 0, width - 0.14, 0.09, depth - 0.14, 0.006, Faces.Top);
                foreach (var x in BothSides)
                foreach (var z in BothSides)
                    m.Leg(x * (width / 2 - 0.08), 0, z * (depth / 2 - 0.08), height - 0.035, 0.036, wood);
                // No Use call comes before the shelf, so it takes the surface in force after the
                // legs.
                if (hasShelf)
                    m.Box(0, 0.13, 0, width - 0.14, 0.022, depth - 0.14, 0.006);
            }
        )
        {
            Solids = [new(width, height, depth)],
            Top = (0, height, 0),
        };

    /// <summary>Her dressing table: three mirrors, two wings of drawers.</summary>
    public static readonly Piece Vanity = new(
        "Vanity",
        m =>
        {
            // These constants end with the lambda; Solids and Top below repeat their values as
            // plain numbers.
            const double Width = 1.26,
                Depth = 0.48,
                Height = 0.74;
            m.Use(Wood, Walnut);
            m.Box(0, Height - 0.03, Depth / 2, Width, 0.03, Depth, 0.012, Faces.Back);
            foreach (var side in BothSides)
            {
                var x = side * (Width / 2 - 0.21);
                // The wing runs from 0.12 up to 0.71, the underside of the top, and its front lies
                // at Depth - 0.030, where the drawer panels are set.
                m.Box(x, 0.12, Depth / 2 - 0.01, 0.36, Height - 0.15, Depth - 0.04, 0.006, Faces.Back | Faces.Top);
                // Drawers are 0.175 high and repeat every 0.185, which leaves a gap of 0.01. The
                // third runs from 0.505 to 0.680, and each knob sits at mid-height of its drawer.
                for (var row = 0; row < 3; row++)
                {
                    using (m.At(x, 0, Depth - 0.030))
                        m.Panel(-0.165, 0.135 + row * 0.185, 0.165, 0.310 + row * 0.185);
                    m.Knob(x, 0.222 + row * 0.185, Depth - 0.018, 0.014);
                    // Puts walnut back after the knob, ready for the next drawer's panel.
                    m.Use(Wood, Walnut);
                }
                foreach (var z in (ReadOnlySpan<double>)[0.05, Depth - 0.07])
                foreach (var foot in (ReadOnlySpan<double>)[-0.14, 0.14])
                    m.Leg(x + foot, 0, z, 0.13, 0.026);
                m.Use(Wood, Walnut);
            }
            // The middle drawer spans -0.23 to 0.23, and the wings begin at 0.24 on either side,
            // so its ends are hidden.
            m.Box(0, Height - 0.13, Depth / 2, 0.46, 0.10, Depth - 0.06, 0.006, Faces.Back | Faces.Top | Faces.Ends);

            Glass(0, 0.05, 0, 0.50, 0.78);
            // The side mirrors have opposite yaw and mirrored x; change both calls together to
            // keep the pair symmetrical.
            Glass(-0.44, 0.10, 24, 0.30, 0.58);
            Glass(0.44, 0.10, -24, 0.30, 0.58);

            void Glass(double x, double z, double yaw, double width, double height)
            {
                // The outline is in shares of width and height, so all three mirrors keep one
                // form: the centre one goes straight up to 0.546, then narrows to its peak at
                // 0.78.
                using (m.At(x, Height + 0.02, z, yaw))
                {
                    (double, double)[] shape =
                    [
                        (-width / 2, 0),
                        (width / 2, 0),
                        (width / 2, height * 0.70),
                        (width * 0.30, height * 0.90),
                        (0, height),
                        (-width * 0.30, height * 0.90),
                        (-width / 2, height * 0.70),
                    ];
                    m.Use(Wood, DarkWalnut);
                    // The layers stack along z: wood from -0.016 to 0, then glass from 0 to 0.004.
                    m.Plate(shape, -0.016, 0, 0.002, hasBack: true);
                    m.Use(Mirror, "93A0AC");
                    m.Plate(shape, 0, 0.004, 0.001);
                    m.Use(Metal, Gilt);
                    m.Frame(shape, [(-0.010, 0.004), (-0.006, 0.016), (0.010, 0.020), (0.022, 0.010), (0.022, -0.016)]);
                    m.Crest(0, height + 0.008, 0.10, 0.05, 0.016);
                }
            }
        }
    )
    {
        // The second solid stands on the first and covers the mirrors, ending at z = 0.12. Top
        // lies at z = 0.32, so things put there clear it.
        Solids = [new(1.26, 0.74, 0.48, 0.24), new(0, 0.74, 0.06, 1.1, 0.7, 0.12)],
        Top = (0.12, 0.74, 0.32),
    };

    /// <summary>A bedside table: one drawer, one door, one secret.</summary>
    public static Piece Bedside(string name) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, Walnut);
                m.Box(0, 0.08, 0.19, 0.44, 0.51, 0.36, 0.006, Faces.Back | Faces.Top);
                m.Box(0, 0.59, 0.195, 0.50, 0.03, 0.40, 0.010, Faces.Back);
                // The body's front is at 0.19 + 0.18 = 0.37. The lower panel is the door, with its
                // knob near one edge; the upper is the drawer, with its knob in the middle.
                using (m.At(0, 0, 0.37))
                {
                    m.Panel(-0.205, 0.10, 0.205, 0.42);
                    m.Panel(-0.205, 0.44, 0.205, 0.58);
                }
                m.Knob(0, 0.51, 0.38, 0.015);
                m.Knob(0.15, 0.28, 0.38, 0.015);
                // Legs are 0.09 high and the body starts at 0.08, so they overlap by 0.01.
                foreach (var x in (ReadOnlySpan<double>)[-0.19, 0.19])
                foreach (var z in (ReadOnlySpan<double>)[0.04, 0.34])
                    m.Leg(x, 0, z, 0.09, 0.022);
            }
        )
        {
            Solids = [new(0.50, 0.62, 0.40, 0.20)],
            Top = (0, 0.62, 0.20),
        };

    /// <summary>A step below a low window, for climbing in and out.</summary>
    public static readonly Piece Step = new(
        "Step",
        m =>
        {
            m.Use(Wood, Oak);
            m.Box(0, 0.22, 0.17, 0.90, 0.035, 0.34, 0.010, Faces.Back);
            foreach (var x in (ReadOnlySpan<double>)[-0.38, 0.38])
                m.Box(x, 0, 0.16, 0.04, 0.22, 0.28, 0.006, Faces.UpDown | Faces.Back);
            // The bar exactly fills the space between the side boards, whose inner faces are at
            // -0.36 and 0.36, so its ends never show.
            m.Box(0, 0.10, 0.16, 0.72, 0.06, 0.03, 0.005, Faces.Ends);
        }
    )
    {
        Solids = [new(0.90, 0.255, 0.34, 0.17)],
        Top = (0, 0.255, 0.17),
    };
}
