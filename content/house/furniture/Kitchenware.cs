/*
 * Builds small models out of turned profiles, boxes, tubes and rounded lumps. Each model is a
 * Piece made from a name and a callback, and the callback draws on the builder it is handed. Use
 * sets the surface for the shapes after it, so moving a shape past a Use changes its look. Lathe
 * takes a start point and pairs of radius and height above that point, while Box takes the height
 * of its underside. Jars is a method because its name and count vary; the others are static
 * fields, set once.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Things that stand or hang in her kitchen.</summary>
static class Kitchenware
{
    public static readonly Piece Pot = new(
        "Pot",
        m =>
        {
            m.Use(Gloss, Mustard);
            m.Lathe(0, 0, 0, [(0.10, 0), (0.115, 0.01), (0.118, 0.13), (0.124, 0.135), (0.118, 0.145)], 18);
            // The lid starts at 0.143, just under the pot's rim at 0.145, and is slightly wider
            // than the rim's top, so no gap shows between them. The knob below sinks into the lid
            // in the same way: it starts at 0.178 and the lid ends at 0.179.
            m.Lathe(0, 0.143, 0, [(0.120, 0), (0.085, 0.028), (0, 0.036)], 18);
            m.Use(Gloss, Soot);
            m.Lathe(0, 0.178, 0, [(0.010, 0), (0.020, 0.016), (0, 0.026)], 8);
            foreach (var x in BothSides)
                m.Tube(
                    Curve.Through(
                        3,
                        (x * 0.115, 0.10, -0.04),
                        (x * 0.155, 0.105, -0.025),
                        (x * 0.155, 0.105, 0.025),
                        (x * 0.115, 0.10, 0.04)
                    ),
                    0.009,
                    5
                );
        }
    )
    {
        Top = (0, 0.15, 0),
    };

    public static readonly Piece Kettle = new(
        "Kettle",
        m =>
        {
            m.Use(Metal, Copper);
            m.Lathe(0, 0, 0, Curve.Soft(3, (0.090, 0), (0.110, 0.03), (0.100, 0.10), (0.050, 0.155), (0.040, 0.16)), 18);
            m.Lathe(0, 0.157, 0, [(0.044, 0), (0.034, 0.014), (0.008, 0.020), (0.014, 0.036), (0, 0.044)], 12);
            // The spout starts inside the body, which hides its open end. The swell factor falls
            // from 1.3 at t = 0 to 0.7 at t = 1, so it narrows towards the tip.
            m.Tube(Curve.Through(3, (0.085, 0.06, 0), (0.140, 0.10, 0), (0.165, 0.16, 0)), 0.018, 7, swell: static t => 1.3 - 0.6 * t);
            m.Use(Wood, DarkWalnut);
            m.Tube(Curve.Through(4, (-0.075, 0.13, 0), (-0.070, 0.22, 0), (0, 0.25, 0), (0.070, 0.22, 0), (0.075, 0.13, 0)), 0.009, 6);
        }
    );

    /// <summary>Jars in a row, the smallest at the end.</summary>
    public static Piece Jars(string name, int count) =>
        new(
            name,
            m =>
            {
                for (var i = 0; i < count; i++)
                {
                    // Sizes run 1, 0.9, 0.8 and so on, reaching 0 at i = 10, so count must not
                    // exceed 10. A count of 0 draws nothing.
                    var size = 1 - 0.10 * i;
                    m.Use(Gloss, Porcelain);
                    // Jars stand 0.135 apart, and half the row's length is taken off to centre it
                    // on x = 0: three jars stand at -0.135, 0 and 0.135.
                    m.Lathe(
                        i * 0.135 - (count - 1) * 0.0675,
                        0,
                        0,
                        [(0.040 * size, 0), (0.054 * size, 0.012), (0.054 * size, 0.115 * size), (0.044 * size, 0.130 * size)],
                        12
                    );
                    m.Use(Gloss, Plum);
                    // The lid shrinks with its jar, but the knob's measurements are fixed, so
                    // knobs are equally wide on big and small jars.
                    m.Lathe(
                        i * 0.135 - (count - 1) * 0.0675,
                        0.128 * size,
                        0,
                        [(0.048 * size, 0), (0.048 * size, 0.016), (0.012, 0.026), (0.014, 0.042), (0, 0.048)],
                        12
                    );
                }
            }
        );

    public static readonly Piece Jam = new(
        "Jam",
        m =>
        {
            for (var i = 0; i < 3; i++)
            {
                m.Use(Gloss, "B3262E");
                // The remainder is taken before the multiplication, so only the middle jar moves
                // 0.02 along z and the row looks less stiff.
                m.Lathe(i * 0.11 - 0.11, 0, i % 2 * 0.02, [(0.034, 0), (0.040, 0.008), (0.040, 0.085), (0.030, 0.098)], 12);
                m.Use(Gingham);
                // The first profile point lies 0.016 below the start, so the cloth hangs over the
                // jar's edge. The last argument varies its radius by 5 percent either way, and the
                // whole number 9 lets the ripple join up after a full turn.
                m.Lathe(
                    i * 0.11 - 0.11,
                    0.094,
                    i % 2 * 0.02,
                    [(0.050, -0.016), (0.036, 0.004), (0.030, 0.012), (0, 0.014)],
                    14,
                    static a => 1 + 0.05 * Math.Cos(a * 9)
                );
            }
        }
    );

    public static readonly Piece Bread = new(
        "Bread",
        m =>
        {
            m.Use(RawWood, Honey);
            m.Box(0, 0, 0, 0.40, 0.020, 0.24, 0.008);
            m.Use(Matt, "B8743A");
            // The sine lifts and lowers the crust by 0.006. One wave is about 0.105 long, so the
            // 0.24 loaf gets a little over two.
            m.Puff(-0.04, 0.075, 0, 0.24, 0.12, 0.13, 3, 5, static p => p with { Y = p.Y + 0.006f * MathF.Sin(p.X * 60) });
            m.Use(Matt, "F0D9A8");
            // The cast gives the bracketed list a type, which foreach needs. Each slice is drawn
            // about its own origin inside using, so its tilt ends before the next one is placed.
            foreach (var i in (ReadOnlySpan<int>)[0, 1])
                using (m.Tipped(0.12 + i * 0.03, 0.030 + i * 0.012, 0, pitch: 0, roll: 80))
                    m.Puff(0, 0, 0, 0.11, 0.014, 0.11, 4, 2);
            m.Use(Metal, Steel);
            // The board's top is at 0.020, so the blade at 0.021 clears it and the two surfaces
            // don't flicker. The handle overlaps the blade's end by 0.005.
            m.Box(0.02, 0.021, 0.095, 0.19, 0.003, 0.022, 0.001);
            m.Use(Wood, DarkWalnut);
            m.Box(-0.12, 0.018, 0.095, 0.10, 0.016, 0.020, 0.005);
        }
    );

    /// <summary>Copper pans in order of size; one hook is empty.</summary>
    public static readonly Piece Pans = new(
        "Pans",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Box(0, 0, 0.012, 1.05, 0.07, 0.024, 0.006, Faces.Back);
            for (var i = 0; i < 5; i++)
            {
                var x = -0.42 + i * 0.21;
                m.Use(Metal, Brass);
                m.Tube(Curve.Through(3, (x, 0.03, 0.024), (x, 0.015, 0.050), (x, 0.030, 0.064)), 0.005, 4);
                // The skip comes after the hook is drawn, so the fourth hook stays but has no
                // handle or pan.
                if (i == 3)
                    continue;
                var radius = 0.105 - i * 0.011;
                m.Bar((x, 0.02, 0.045), (x, -0.15, 0.040), 0.008, 5);
                m.Use(Metal, Copper);
                // The centre lies one radius below the handle's end at -0.15, so a pan of whatever
                // size meets its handle: the first has radius 0.105 and its centre at -0.255. The
                // pitch of 90 turns the lathe's axis away from the wall.
                using (m.Tipped(x, -0.15 - radius, 0.030, pitch: 90))
                    m.Lathe(0, 0, 0, [(radius, 0), (radius * 0.94, 0.050), (0, 0.052)], 16);
            }
        }
    );

    /// <summary>The blades of the ceiling fan, which turns slowly above the table.</summary>
    public static readonly Piece FanBlades = new(
        "Blades",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, -0.07, 0, [(0, 0), (0.05, 0.01), (0.085, 0.04), (0.085, 0.08), (0.03, 0.10)], 14);
            for (var i = 0; i < 4; i++)
                using (m.At(0, 0, 0, yaw: i * 90))
                using (m.Tipped(0, -0.025, 0.10, roll: 9))
                {
                    m.Use(Wood, Walnut);
                    using (m.Tipped(0, 0, 0, pitch: 90))
                        m.Plate([(-0.045, 0), (0.045, 0), (0.075, 0.44), (0, 0.50), (-0.075, 0.44)], -0.006, 0.006, 0.003, hasBack: true);
                }
        }
    );

    /// <summary>
    /// The rod is a Piece apart from FanBlades, so the blades can turn while it stays still. It
    /// hangs down from y = 0.
    /// </summary>
    public static readonly Piece FanRod = new(
        "Fan",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, -0.05, 0, [(0.012, 0), (0.06, 0.03), (0.06, 0.05)], 12);
            m.Bar((0, -0.04, 0), (0, -0.30, 0), 0.012, 6);
        }
    );

    public static readonly Piece Fruit = new(
        "Fruit",
        m =>
        {
            m.Use(Gloss, Bottle);
            // The profile climbs the outside to 0.085 and comes back down the inside to the
            // centre, which gives the bowl thickness.
            m.Lathe(0, 0, 0, [(0.06, 0), (0.055, 0.012), (0.14, 0.070), (0.15, 0.085), (0.13, 0.075), (0.04, 0.022), (0, 0.02)], 18);
            ReadOnlySpan<string> colors = ["B5363A", "D9A030", "7FA046", "B5363A", "D9A030"];
            for (var i = 0; i < 5; i++)
            {
                m.Use(Gloss, colors[i]);
                // Four fruits sit a quarter turn apart, as 1.57 is about half of pi, and the fifth
                // rests on them in the middle. The loop needs five entries in colors.
                m.Puff(
                    i == 4 ? 0 : Math.Cos(i * 1.57) * 0.060,
                    i == 4 ? 0.145 : 0.090,
                    i == 4 ? 0 : Math.Sin(i * 1.57) * 0.060,
                    0.085,
                    0.080,
                    0.085,
                    2.2,
                    4
                );
            }
        }
    );

    /// <summary>A scale that finds every portion too large.</summary>
    public static readonly Piece Scale = new(
        "Scale",
        m =>
        {
            m.Use(Gloss, Plum);
            m.Puff(0, 0.08, 0, 0.18, 0.16, 0.13, 5, 3);
            m.Use(Paintings.Material);
            // The body is 0.13 deep, so its front is at 0.065 and the dial lies 0.0015 ahead of
            // it.
            m.OvalPicture(0, 0.085, 0.0665, 0.105, 0.105, Paintings.Clock, 16);
            m.Use(Metal, Steel);
            m.Lathe(0, 0.16, 0, [(0.02, 0), (0.02, 0.03), (0.10, 0.045), (0.12, 0.07), (0.095, 0.055), (0, 0.042)], 16);
        }
    );

    public static readonly Piece Bin = new(
        "Bin",
        m =>
        {
            m.Use(Gloss, Mustard);
            m.Lathe(0, 0, 0, [(0.14, 0), (0.16, 0.02), (0.17, 0.52), (0.175, 0.53), (0.175, 0.55)], 18);
            m.Lathe(0, 0.55, 0, [(0.178, 0), (0.14, 0.06), (0.03, 0.085), (0.03, 0.11), (0, 0.115)], 18);
            m.Use(Satin, Iron);
            m.Box(0, 0.015, 0.19, 0.08, 0.018, 0.07, 0.006);
        }
    )
    {
        // The width of 0.34 is twice the body's radius of 0.17. Top is just below the tip of the
        // lid's knob, at 0.665.
        Solids = [new(0.34, 0.6, 0.34)],
        Top = (0, 0.66, 0),
    };
}
