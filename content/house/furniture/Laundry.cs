/*
 * Builds laundry props as Piece values, each made from a name and a lambda that draws into the
 * builder m. Within a lambda, m.Use sets the material for the shapes that follow, so the order of
 * the calls decides the colours. Five pieces are shared static fields; Line is a method because
 * its shape depends on the length passed in. Where Solids and Top are given, they repeat the drawn
 * sizes as plain numbers, so they have to be changed along with the shapes.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What gets washed, what it is washed in, and where it dries.</summary>
static class Laundry
{
    public static readonly Piece Basket = new(
        "LaundryBasket",
        m =>
        {
            m.Use(Carpet, Honey);
            m.Lathe(0, 0, 0, [(0.20, 0), (0.26, 0.56)], 14);
            // The rings follow the slope of the wall, which widens from 0.20 to 0.26 over a height
            // of 0.56, so by about 0.011 for each 0.1 step. Row 5 sits at 0.56 with radius 0.26,
            // right on the rim.
            for (var row = 0; row < 6; row++)
                m.Tube(Curve.Ring(0, 0.06 + row * 0.1, 0, 0.205 + row * 0.011, 14), 0.016, 4, closed: true);
            foreach (
                var (x, z, color) in (ReadOnlySpan<(double, double, Color)>)[(-0.07, 0, Lilac), (0.08, 0.05, Ivory), (0.02, -0.08, Plum)]
            )
            {
                m.Use(Fabric, color);
                m.Puff(x, 0.58 + x * 0.3, z, 0.32, 0.2, 0.3, 2.4, 3);
            }
            m.Use(Fabric, Mustard);
            m.Tube(Curve.Through(3, (0, 0.66, 0.08), (0.02, 0.62, 0.27), (0.02, 0.34, 0.29), (0.1, 0.27, 0.29)), 0.032, 6);
        }
    )
    {
        Solids = [new(0.5, 0.66, 0.5)],
        Top = (0, 0.7, 0),
    };

    public static readonly Piece TowelStand = new(
        "TowelStand",
        m =>
        {
            m.Use(Wood, Walnut);
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            {
                m.Box(x, 0, 0, 0.05, 0.05, 0.3, 0.01, Faces.Bottom);
                m.Lathe(x, 0.05, 0, [(0.024, 0), (0.016, 0.1), (0.022, 0.5), (0.016, 0.9), (0.03, 0.95), (0, 1.0)], 8);
            }
            m.Bar((-0.36, 0.92, 0), (0.36, 0.92, 0), 0.014, 6);
            foreach (var (x, length, color) in (ReadOnlySpan<(double, double, Color)>)[(-0.16, 0.66, Teal), (0.17, 0.5, Pink)])
            {
                m.Use(Fabric, color);
                // The centre depends on the length so that the top edge stays at 0.955, just over
                // the bar at 0.92. The 0.66 towel hangs from 0.955 down to 0.295.
                m.Puff(x, 0.955 - length / 2, 0, 0.3, length, 0.07, 8, 3);
                m.Use(Fabric, Ivory);
                m.Box(x, 1.04 - length, 0, 0.29, 0.035, 0.074, 0.004);
            }
        }
    )
    {
        Solids = [new(0.78, 1, 0.3)],
    };

    /// <summary>Her bloomers and stockings, on a line from wall to wall, high above everybody's head.</summary>
    public static Piece Line(double length) =>
        new(
            "Bloomers",
            m =>
            {
                // The line sags as a parabola: 2.62 in the middle and 2.82 at both ends, whatever
                // the length. With a length of 4, x = 1 gives 2.62 + 0.2 * 0.25 = 2.67. The length
                // must not be zero, and has to be at least 3.5 for the washing to fit, since the
                // garments hang at fixed x and the outermost leg reaches 1.75.
                double Height(double x) => 2.62 + 0.2 * Math.Pow(2 * x / length, 2);
                m.Use(Matt, Ivory);
                m.Tube(
                    Curve.Through(6, (-length / 2, Height(length / 2), 0), (0, Height(0), 0), (length / 2, Height(length / 2), 0)),
                    0.006,
                    4
                );
                foreach (var (x, color) in (ReadOnlySpan<(double, Color)>)[(-1.2, Pink), (0.15, Ivory), (1.45, Lilac)])
                {
                    m.Use(Fabric, color);
                    m.Puff(x, Height(x) - 0.12, 0, 0.52, 0.26, 0.08, 4, 3);
                    foreach (var side in BothSides)
                    {
                        // The colour is set again here because the side before ended on the wooden
                        // peg.
                        m.Use(Fabric, color);
                        m.Puff(x + side * 0.15, Height(x) - 0.30, 0, 0.3, 0.36, 0.1, 2.6, 3);
                        m.Use(Fabric, Plum);
                        m.Puff(x + side * 0.16, Height(x) - 0.48, 0, 0.22, 0.05, 0.09, 3, 2);
                        m.Use(Wood, Oak);
                        m.Box(x + side * 0.2, Height(x) - 0.05, 0, 0.018, 0.09, 0.09, 0.003);
                    }
                }
                foreach (var x in (ReadOnlySpan<double>)[-0.62, -0.44, 0.72, 0.9])
                    for (var ring = 0; ring < 5; ring++)
                    {
                        m.Use(
                            Fabric,
                            ring % 2 == 0
                                ? x < 0
                                    ? Mustard
                                    : Teal
                                : Ivory
                        );
                        // Rings are 0.11 high but only 0.09 apart, so they overlap. The last one
                        // is wider and pushed 0.035 sideways to make the foot.
                        m.Puff(x + (ring == 4 ? 0.035 : 0), Height(x) - 0.05 - ring * 0.09, 0, ring == 4 ? 0.16 : 0.09, 0.11, 0.04, 5, 2);
                    }
            }
        );

    /// <summary>Bathroom scales that always show two kilos too few.</summary>
    public static readonly Piece Scales = new(
        "Scales",
        m =>
        {
            m.Use(Gloss, Teal);
            m.Box(0, 0, 0, 0.36, 0.07, 0.40, 0.02, Faces.Bottom);
            m.Use(Metal, Brass);
            m.Bar((0, 0.05, -0.16), (0, 0.95, -0.16), 0.02, 7);
            m.Plate(Curve.Oval(0, 1.08, 0.32, 0.32, 18), -0.19, -0.13, 0.008, hasBack: true, round: true);
            m.Use(Pictures.Paintings.Material);
            m.OvalPicture(0, 1.08, -0.128, 0.27, 0.27, Pictures.Paintings.Clock);
        }
    )
    {
        // The box stands at z = -0.16 around the column and dial, and leaves most of the low
        // footplate outside.
        Solids = [new(0.34, 1.2, 0.1, -0.16)],
    };

    public static readonly Piece Mangle = new(
        "Mangle",
        m =>
        {
            m.Use(Metal, Steel);
            m.Lathe(0, 0, 0, [(0.28, 0), (0.35, 0.52), (0.37, 0.54), (0.33, 0.54), (0.32, 0.44)], 16);
            m.Use(Satin, Ivory);
            // The washing is spread as a spiral: 2.4 radians per ball and a radius growing with
            // the square root of i cover the disc evenly. The centres reach 0.07 * sqrt(11) =
            // 0.23, inside the inner wall at about 0.32.
            for (var i = 0; i < 12; i++)
                m.Ball(Math.Cos(i * 2.4) * 0.07 * Math.Sqrt(i), 0.5, Math.Sin(i * 2.4) * 0.07 * Math.Sqrt(i), m.Between(0.14, 0.22), 2);
            m.Use(Satin, Bottle);
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
                m.Box(x, 0, 0, 0.05, 1.0, 0.12, 0.01);
            m.Frame(Curve.Oval(0.42, 0.85, 0.3, 0.3, 12), [(0, 0.06), (0, 0.09), (0.03, 0.09), (0.03, 0.06)], round: true);
            m.Use(Wood, Pine);
            foreach (var y in (ReadOnlySpan<double>)[0.78, 0.9])
                m.Bar((-0.34, y, 0), (0.34, y, 0), 0.055, 9);
            m.Use(Fabric, Lilac);
            m.Puff(0, 0.7, 0.07, 0.4, 0.34, 0.03, 8, 2);
        }
    )
    {
        Solids = [new(0.76, 1, 0.7)],
    };

    /// <summary>Sheets on a line, still dripping.</summary>
    public static readonly Piece Washing = new(
        "Washing",
        m =>
        {
            m.Use(Matt, Ivory);
            m.Tube(Curve.Through(6, (-1.5, 2.2, 0), (0, 2.08, 0), (1.5, 2.2, 0)), 0.005, 4);
            foreach (
                var (x, width, length, color) in (ReadOnlySpan<(double, double, double, Color)>)
                    [(-0.95, 0.8, 1.0, Ivory), (0.0, 0.5, 0.62, Lilac), (0.80, 0.9, 1.05, Cream)]
            )
            {
                m.Use(Drape, color);
                // The top edge is level and taken from the sheet's centre x, so at -0.95 it hangs
                // at 2.10 + 0.036 = 2.136. The ripple is multiplied by v, which keeps the pegged
                // edge straight and lets the hem swing by up to 0.03.
                m.Sheet(
                    10,
                    6,
                    (u, v) =>
                        new(
                            (float)(x + (u - 0.5) * width),
                            (float)(2.10 + 0.04 * x * x - v * length),
                            (float)(0.03 * Math.Sin(u * 13) * v + 0.01)
                        ),
                    width,
                    length
                );
                m.Use(Wood, Oak);
                foreach (var pin in (ReadOnlySpan<double>)[-0.45, 0.45])
                    m.Box(x + pin * width, 2.06 + 0.04 * x * x, 0.01, 0.016, 0.08, 0.022, 0.003);
            }
        }
    );
}
