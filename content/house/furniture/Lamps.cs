/*
 * Builds hanging, standing and wall-mounted lights, and a light switch in two parts. Each is a
 * Piece whose callback draws on a builder, with Use choosing the surface for the shapes that
 * follow. Hanging lamps are drawn downwards from y = 0 and standing ones upwards from it. Where
 * Bulb is set, its first number is a height in those same coordinates, so it has to move with the
 * glowing parts. Table and Standing both hand their builder to Shade, which adds the shade around
 * the top of the stem.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

static class Lamps
{
    /// <summary>A six-sided lantern on a chain; y = 0 is the ceiling.</summary>
    public static readonly Piece Lantern = new(
        "Lantern",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, -0.03, 0, [(0.010, 0), (0.030, 0.004), (0.065, 0.024), (0.065, 0.030)], 12);
            m.Bar((0, -0.03, 0), (0, -0.46, 0), 0.006, 5);
            // Cap, base and glass are turned with just six segments, which makes them six-sided.
            // The number must match the six bars below, which are spaced a sixth of a turn apart.
            m.Lathe(0, -0.58, 0, [(0.150, 0), (0.158, 0.010), (0.090, 0.060), (0.050, 0.085), (0.012, 0.120)], 6, exact: true);
            m.Lathe(0, -0.90, 0, [(0, -0.05), (0.014, -0.030), (0.040, -0.012), (0.105, 0), (0.105, 0.014)], 6, exact: true);
            for (var i = 0; i < 6; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / 6);
                m.Bar((c * 0.100, -0.89, s * 0.100), (c * 0.146, -0.575, s * 0.146), 0.007, 4);
            }
            m.Use(Glow, "FFE9B4");
            // The glass widens from 0.092 to 0.136 and so keeps inside the bars, which lean out
            // from 0.100 to 0.146. It ends at -0.58, where the cap begins.
            m.Lathe(0, -0.885, 0, [(0.092, 0), (0.136, 0.305)], 6, exact: true);
        }
    )
    {
        Bulb = (-0.75, 1.2),
    };

    /// <summary>A chandelier with brass arms, candles and glass drops; y = 0 is the ceiling.</summary>
    public static readonly Piece Chandelier = new(
        "Chandelier",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, -0.03, 0, [(0.010, 0), (0.030, 0.004), (0.070, 0.024), (0.070, 0.030)], 12);
            m.Bar((0, -0.03, 0), (0, -0.34, 0), 0.007, 5);
            m.Lathe(
                0,
                -0.74,
                0,
                [(0, -0.05), (0.020, -0.02), (0.050, 0.02), (0.030, 0.08), (0.022, 0.16), (0.060, 0.22), (0.030, 0.30), (0.014, 0.40)],
                12
            );
            for (var i = 0; i < 6; i++)
            {
                var (s, c) = Math.SinCos(i * Math.Tau / 6);
                // Each pass ends with glass, so brass has to be chosen again or the later arms
                // would be drawn in glass.
                m.Use(Metal, Brass);
                // The arm ends at radius 0.34 and height -0.57, where the drip pan starts. Candle
                // and flame are stacked on that point: the candle's tip is at -0.55 + 0.082 =
                // -0.468, just where the flame begins. Moving the arm's end means moving these
                // too.
                m.Tube(
                    Curve.Through(
                        3,
                        (c * 0.03, -0.62, s * 0.03),
                        (c * 0.16, -0.70, s * 0.16),
                        (c * 0.30, -0.66, s * 0.30),
                        (c * 0.34, -0.57, s * 0.34)
                    ),
                    0.010,
                    5
                );
                m.Lathe(c * 0.34, -0.57, s * 0.34, [(0.012, 0), (0.045, 0.014), (0.040, 0.018), (0.014, 0.020)], 8);
                m.Use(Matt, Ivory);
                m.Lathe(c * 0.34, -0.55, s * 0.34, [(0.013, 0), (0.013, 0.08), (0, 0.082)], 6);
                m.Use(Glow, "FFE9B4");
                m.Lathe(c * 0.34, -0.468, s * 0.34, [(0, 0), (0.013, 0.016), (0.008, 0.036), (0, 0.056)], 6);
                m.Use(Gloss, "DCEAF2");
                m.Lathe(c * 0.24, -0.775, s * 0.24, [(0, 0), (0.013, 0.018), (0, 0.060)], 5, exact: true);
                m.Lathe(c * 0.34, -0.645, s * 0.34, [(0, 0), (0.012, 0.016), (0, 0.052)], 5, exact: true);
            }
        }
    )
    {
        Bulb = (-0.55, 1.6),
    };

    /// <summary>A glass bowl close to the ceiling.</summary>
    public static readonly Piece Bowl = new(
        "Ceiling lamp",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, -0.05, 0, [(0.20, 0), (0.21, 0.02), (0.10, 0.05)], 16);
            m.Use(Glow, "FFF0CC");
            // The glass ends at -0.04 with radius 0.195, a little inside the brass ring, which
            // starts at -0.05 with radius 0.20. That hides its upper edge.
            m.Lathe(0, -0.15, 0, Curve.Soft(3, (0, 0), (0.10, 0.014), (0.17, 0.055), (0.195, 0.11)), 16);
            m.Use(Metal, Brass);
            // The knob reaches up to -0.145, slightly into the glass whose lowest point is -0.15,
            // so the two look joined.
            m.Lathe(0, -0.185, 0, [(0, 0), (0.014, 0.016), (0.010, 0.040)], 7);
        }
    )
    {
        Bulb = (-0.35, 1.1),
    };

    /// <summary>A table lamp with a fringed shade.</summary>
    public static readonly Piece Table = new(
        "Lamp",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(
                0,
                0,
                0,
                [
                    (0.075, 0),
                    (0.075, 0.012),
                    (0.030, 0.030),
                    (0.018, 0.060),
                    (0.034, 0.110),
                    (0.024, 0.170),
                    (0.012, 0.200),
                    (0.010, 0.300),
                ],
                12
            );
            // The stem ends at 0.30, inside the shade that spans 0.24 to 0.42, so its open end is
            // hidden.
            Shade(m, 0.24, 0.155, 0.085, 0.18);
        }
    )
    {
        Bulb = (0.42, 0.7),
    };

    /// <summary>A tall floor lamp to put beside a chair.</summary>
    public static readonly Piece Standing = new(
        "Floor lamp",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(
                0,
                0,
                0,
                [(0.15, 0), (0.15, 0.016), (0.050, 0.040), (0.020, 0.070), (0.016, 0.50), (0.030, 0.54), (0.016, 0.58), (0.013, 1.42)],
                14
            );
            Shade(m, 1.34, 0.25, 0.13, 0.28);
        }
    )
    {
        Solids = [new(0.2, 1.4, 0.2)],
        Bulb = (1.46, 0.9),
    };

    /// <summary>A plate on the wall, with a lever in the centre that tips up and down.</summary>
    public static readonly Piece SwitchPlate =
            new(
                "Switch plate",
                m =>
                {
                    // The plate is square and white, because players mistook a round brass one for a coin.
                    m.Use(Satin, Plum);
                    // The three boxes are layers with fronts at 0.008, 0.015 and 0.016, each ahead
                    // of the last. The plate is centred on the origin, so the lever belongs there
                    // too.
                    m.Box(0, -0.075, 0.004, 0.11, 0.15, 0.008, 0.003);
                    m.Use(Gloss, Ivory);
                    m.Box(0, -0.067, 0.010, 0.094, 0.134, 0.010, 0.004);
                    m.Use(Satin, Plum);
                    m.Box(0, -0.032, 0.0145, 0.030, 0.064, 0.003, 0.001);
                }
            ),
        SwitchLever =
            new(
                "Switch lever",
                m =>
                {
                    m.Use(Gloss, Ivory);
                    // The bar starts at the origin, so turning the piece about its origin tips the
                    // lever like a hinge. It is apart from SwitchPlate so that it can move while
                    // the plate stays still.
                    m.Bar((0, 0, 0), (0, 0, 0.040), 0.010, 8);
                    m.Ball(0, 0, 0.042, 0.013, 2);
                }
            );

    /// <summary>
    /// Draws a shade whose lower rim is at y, with radius wide below and narrow above. It leaves
    /// the gold fabric as the current surface, so a caller that draws more must call Use first.
    /// </summary>
    static void Shade(MeshBuilder m, double y, double wide, double narrow, double height)
    {
        m.Use(Glow, "F3B755");
        // The two middle points pull the sides inwards in a soft curve. For the table lamp the
        // radii are 0.155, about 0.118, about 0.098 and 0.085.
        m.Lathe(0, y, 0, Curve.Soft(3, (wide, 0), (wide * 0.76, height * 0.35), (narrow * 1.15, height * 0.75), (narrow, height)), 16);
        m.Use(Glow, "FFE3A6");
        // The lining is 2 percent narrower and 0.001 higher than the outside, so the two surfaces
        // don't coincide. It is drawn from the inside, for a view up into the shade.
        m.Lathe(0, y + 0.001, 0, [(wide * 0.98, 0), (narrow * 0.98, height)], 16, inside: true);
        m.Use(Fabric, Plum);
        // This band straddles the upper edge, 0.006 to each side, and the next one covers the
        // lower edge. Both are 0.004 wider than the rim, so they lie on top of it.
        m.Lathe(0, y + height - 0.006, 0, [(narrow + 0.004, 0), (narrow + 0.004, 0.012)], 16);
        m.Lathe(0, y - 0.004, 0, [(wide + 0.004, 0), (wide + 0.003, 0.014)], 16);
        m.Use(Fabric, Gold);
        for (var i = 0; i < 16; i++)
        {
            var (s, c) = Math.SinCos(i * Math.Tau / 16);
            // The tassels hang from y - 0.002 down to y - 0.030. Their tops are tucked into the
            // lower band, which starts at y - 0.004, so those faces are left out.
            m.Box(c * wide, y - 0.030, s * wide, 0.012, 0.028, 0.012, 0.004, Faces.Top);
        }
    }

    /// <summary>Two candles on a wall.</summary>
    public static readonly Piece Sconce = new(
        "Sconce",
        m =>
        {
            m.Use(Metal, Brass);
            m.Plate(Curve.Oval(0, 0, 0.10, 0.22, 12), 0, 0.016, 0.005, round: true);
            foreach (var side in BothSides)
            {
                // The surface is chosen inside the loop because the first side ends with the
                // glowing one. Each cup starts where its arm ends, so these two points must change
                // together.
                m.Use(Metal, Brass);
                m.Tube(Curve.Through(3, (0, -0.03, 0.01), (side * 0.08, -0.09, 0.08), (side * 0.13, 0.02, 0.12)), 0.009, 5);
                m.Use(Glow, "FFE0A8");
                m.Lathe(side * 0.13, 0.02, 0.12, [(0.02, 0), (0.055, 0.04), (0.045, 0.10), (0.06, 0.14)], 9);
            }
        }
    );

    /// <summary>A bulb on a wire.</summary>
    public static readonly Piece Bulb = new(
        "Bare bulb",
        m =>
        {
            m.Use(Matt, Soot);
            m.Bar((0, 0, 0), (0, -0.55, 0), 0.005, 4);
            m.Lathe(0, -0.62, 0, [(0.018, 0), (0.022, 0.05), (0.008, 0.08)], 9);
            m.Use(Glow, "FFE6A8");
            // The bulb's neck reaches -0.615, slightly into the socket that starts at -0.62, so no
            // gap shows.
            m.Lathe(0, -0.72, 0, [(0, 0), (0.030, 0.014), (0.036, 0.045), (0.018, 0.095), (0.016, 0.105)], 12);
            m.Use(Satin, Bottle);
            m.Lathe(0, -0.64, 0, [(0.20, 0), (0.19, 0.015), (0.05, 0.09), (0.02, 0.10)], 16);
            m.Use(Matt, Ivory);
            // A pale lining, drawn from the inside, sits 0.001 above the shade's lower edge and is
            // narrower by 0.005, so it is seen from below without touching the green outside.
            m.Lathe(0, -0.639, 0, [(0.195, 0), (0.05, 0.075)], 16, inside: true);
        }
    )
    {
        Bulb = (-0.68, 1.7),
    };
}
