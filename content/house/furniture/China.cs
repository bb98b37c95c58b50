/*
 * Builds tableware and food as Piece values, with three helpers that draw into the caller's mesh
 * at a given spot. TeaSet uses Pot and Cup, CupAndSaucer is Cup at the origin, and both Setting
 * and Cup draw their plate through Plate. The helpers set materials and leave the last one in
 * force, so a caller must call m.Use before it draws more of its own. Round shapes come from
 * m.Lathe, whose profile is a list of radius and height pairs, and drinks are thin discs closed at
 * the axis.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Things to eat and drink from.</summary>
static class China
{
    /// <summary>Pot, cup and sugar on a lace mat. She has counted the biscuits.</summary>
    public static readonly Piece TeaSet = new(
        "TeaSet",
        m =>
        {
            m.LaceMat(0, 0.003, 0, 0.22);
            Pot(m, -0.03, 0.005, 0.02);
            Cup(m, 0.13, 0.005, 0.08);
            m.Use(Gloss, Porcelain);
            m.Lathe(0.09, 0.005, -0.12, [(0.030, 0), (0.085, 0.010), (0.095, 0.016), (0.050, 0.008), (0, 0.006)], 16);
            m.Use(Matt, Pine);
            // The biscuits overlap in a zigzag at x = 0.060, 0.086 and 0.112, with the middle one
            // 0.03 further forward. They start at 0.012, just above the dish's centre at 0.011.
            for (var i = 0; i < 3; i++)
                m.Lathe(0.09 + i * 0.026 - 0.03, 0.012, -0.12 + i % 2 * 0.03, [(0.026, 0), (0.028, 0.006), (0, 0.010)], 10);
        }
    );

    public static readonly Piece CupAndSaucer = new("Cup", m => Cup(m, 0, 0, 0));

    /// <summary>A place setting for one: plate, knife, fork, folded napkin.</summary>
    public static readonly Piece Setting = new(
        "Setting",
        m =>
        {
            Plate(m, 0, 0, 0, 0.125);
            m.Use(Gloss, Lilac);
            // The lilac band follows the slope of the plate a hair above it: at radius 0.105 the
            // plate is about 0.0134 high and the band 0.0135. A new plate radius would need a new
            // band.
            m.Lathe(0, 0.010, 0, [(0.105, 0.0035), (0.109, 0.0055), (0.113, 0.0060)], 20, exact: true);
            m.Use(Metal, Steel);
            m.Box(-0.165, 0, 0, 0.014, 0.004, 0.20, 0.001, Faces.Bottom);
            m.Box(0.165, 0, -0.03, 0.010, 0.004, 0.14, 0.001, Faces.Bottom);
            // Three tines start at z = 0.04, exactly where the handle ends.
            for (var i = -1; i <= 1; i++)
                m.Box(0.165 + i * 0.007, 0, 0.075, 0.004, 0.004, 0.07, 0, Faces.Bottom);
            m.Use(Fabric, Mustard);
            // The function scales the radius by 0.6 to 1.0 and repeats three times in a turn,
            // which gives the napkin three folds.
            m.Lathe(0, 0.012, 0, [(0.050, 0), (0.044, 0.030), (0.014, 0.070), (0, 0.100)], 9, static a => 0.8 + 0.2 * Math.Cos(a * 3));
        }
    );

    /// <summary>A glass filled to the line, never above.</summary>
    public static readonly Piece Glass = new(
        "Glass",
        m =>
        {
            m.Use(Gloss, "BFE0EA");
            m.Lathe(
                0,
                0,
                0,
                [(0.030, 0), (0.030, 0.004), (0.005, 0.010), (0.004, 0.070), (0.026, 0.095), (0.034, 0.130), (0.030, 0.165)],
                12
            );
            m.Use(Gloss, Wine);
            // The drink's radius of 0.033 stays just inside the glass, which is about 0.034 wide
            // at this height.
            m.Lathe(0, 0.132, 0, [(0.033, 0), (0, 0.001)], 12);
        }
    )
    {
        Top = (0, 0.15, 0),
    };

    /// <summary>Breakfast for those who sat still.</summary>
    public static readonly Piece Cereal = new(
        "Cereal",
        m =>
        {
            m.Use(Satin, "159A9A");
            m.Box(0, 0, 0, 0.20, 0.30, 0.07, 0.003);
            m.Use(Paintings.Material);
            // Draws the picture on the front and, turned by 180, on the back. It lies at 0.0358,
            // just outside the box's face at 0.035, so that the two surfaces do not coincide.
            foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
                using (m.At(0, 0, 0, yaw))
                    m.Picture(0, 0.15, 0.0358, 0.195, 0.295, Paintings.Cereal);
        }
    );

    public static readonly Piece Bowl = new(
        "Bowl",
        m =>
        {
            m.Use(Gloss, Porcelain);
            m.Lathe(0, 0, 0, [(0.040, 0), (0.042, 0.008), (0.082, 0.050), (0.092, 0.066), (0.084, 0.064), (0.040, 0.018), (0, 0.014)], 16);
            m.Use(Gloss, Ivory);
            // The disc's edge ends within the thickness of the bowl, which at this height runs
            // from about 0.069 inside to 0.080 outside, so no gap shows around the milk.
            m.Lathe(0, 0.048, 0, [(0.076, 0), (0, 0.001)], 14);
            ReadOnlySpan<string> rings = ["E8503A", "FFD23E", "55B848", "FF9B28"];
            for (var i = 0; i < 9; i++)
            {
                m.Use(Matt, rings[i % 4]);
                // Each ring turns 2.4 radians on from the last and moves out with the square root
                // of its number, which spreads them evenly. Ring 0 is in the middle and ring 8 is
                // 0.059 out, so with its own 0.010 it stays on the milk.
                m.Lathe(
                    Math.Cos(i * 2.4) * 0.012 * Math.Sqrt(i * 3),
                    0.048,
                    Math.Sin(i * 2.4) * 0.012 * Math.Sqrt(i * 3),
                    [(0.010, 0), (0.010, 0.006), (0.003, 0.007)],
                    6,
                    exact: true
                );
            }
        }
    )
    {
        Top = (0, 0.05, 0),
    };

    /// <summary>
    /// Only the widths scale with radius; the rim is 0.016 high and the centre 0.006 for each size.
    /// Cup relies on that centre height.
    /// </summary>
    static void Plate(MeshBuilder m, double x, double y, double z, double radius)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(
            x,
            y,
            z,
            [(radius * 0.55, 0), (radius * 0.97, 0.012), (radius, 0.016), (radius * 0.93, 0.016), (radius * 0.62, 0.007), (0, 0.006)],
            20
        );
    }

    /// <summary>
    /// Draws the saucer first and stands the cup 0.006 higher, on the saucer's centre. The three
    /// coordinates give the underside of the saucer.
    /// </summary>
    static void Cup(MeshBuilder m, double x, double y, double z)
    {
        Plate(m, x, y, z, 0.068);
        m.Use(Gloss, Porcelain);
        m.Lathe(x, y + 0.006, z, [(0.020, 0), (0.022, 0.006), (0.036, 0.026), (0.041, 0.054), (0.036, 0.050), (0.030, 0.044)], 14);
        m.Tube(
            Curve.Through(3, (x + 0.037, y + 0.050, z), (x + 0.062, y + 0.050, z), (x + 0.058, y + 0.026, z), (x + 0.034, y + 0.022, z)),
            0.0045,
            5
        );
        m.Use(Gloss, "7A4A2A");
        // The cup's inner wall stops at radius 0.030 with no floor below it, so this disc of tea
        // also closes the cup. It lies at the same height as that inner edge, y + 0.050.
        m.Lathe(x, y + 0.050, z, [(0.036, 0), (0, 0.001)], 12);
    }

    /// <summary>
    /// The spout points to negative x and the handle to positive x. The body ends in an open mouth
    /// of radius 0.040, which the lid of radius 0.046 covers.
    /// </summary>
    static void Pot(MeshBuilder m, double x, double y, double z)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(x, y, z, Curve.Soft(3, (0.045, 0), (0.085, 0.035), (0.088, 0.075), (0.055, 0.118), (0.040, 0.122)), 18);
        // The spout narrows from 1.25 to 0.75 times its radius, from about 0.019 at the body to
        // 0.011 at the tip.
        m.Tube(
            Curve.Through(4, (x - 0.075, y + 0.045, z), (x - 0.120, y + 0.065, z), (x - 0.138, y + 0.115, z)),
            0.015,
            7,
            swell: static t => 1.25 - 0.5 * t
        );
        m.Tube(
            Curve.Through(4, (x + 0.062, y + 0.105, z), (x + 0.125, y + 0.110, z), (x + 0.125, y + 0.050, z), (x + 0.080, y + 0.035, z)),
            0.008,
            6
        );
        m.Use(Gloss, Plum);
        m.Lathe(x, y + 0.118, z, [(0.046, 0), (0.038, 0.014), (0.012, 0.022), (0.008, 0.030), (0.015, 0.038), (0, 0.050)], 14);
        m.Lathe(x, y + 0.050, z, [(0.0885, 0), (0.0895, 0.006), (0.0885, 0.012)], 18, exact: true);
    }
}
