/*
 * Models dressing-room pieces, each from a name and a callback that draws into a MeshBuilder.
 * Shawl, Hats, HatBoxes and Cheval are shared static fields, while Screen and Gown make a new
 * Piece for the material or colours they are given. The callbacks depend on order: Use holds for
 * the shapes after it, and a using block changes position or scale only until it ends. Where a
 * piece has Solids, their sizes are written by hand and have to be changed along with the shapes.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Her folding screen, gowns, hats and hat boxes.</summary>
static class Finery
{
    /// <summary>The height of a tailor's dummy's neck, where the shawl goes.</summary>
    public const float NeckHeight = 1.52f;

    public static readonly Piece Shawl = new(
        "Shawl",
        m =>
        {
            // The shawl is modelled at the height where it is worn, from 1.12 to 1.45, and not
            // around its own origin. Its profile never reaches radius 0, so it stays open at the
            // neck and below.
            m.Use(Quilt);
            using (m.Stretched(1, 1, 0.82))
                m.Lathe(0, 1.12, 0, [(0.29, 0), (0.27, 0.14), (0.21, 0.26), (0.07, 0.33)], 18, static a => 1 + 0.04 * Math.Sin(a * 9));
        }
    );

    /// <summary>
    /// The field is readonly but its elements are not, so code that shares this array must not
    /// replace them.
    /// </summary>
    public static readonly Piece[] Hats =
    [
        Hat("Sunday hat", Plum, Gold),
        Hat("Garden hat", Mustard, Tomato),
        Hat("Funeral hat", Soot, Pink),
    ];

    /// <summary>
    /// The underside of the brim is at y 0, so a hat can be put straight onto a surface.
    /// </summary>
    static Piece Hat(string name, Color felt, Color band) =>
        new(
            name,
            m =>
            {
                m.Use(Fabric, felt);
                m.Lathe(0, 0, 0, [(0, 0), (0.24, 0), (0.24, 0.015), (0.12, 0.03), (0.11, 0.14), (0, 0.16)], 16);
                m.Use(Fabric, band);
                // The band stays about 0.004 outside the crown, which narrows at nearly the same
                // rate over this height.
                m.Lathe(0, 0.03, 0, [(0.124, 0), (0.12, 0.045)], 16, exact: true);
                // The swell gives the feather its shape: 0.3 of the radius at both ends and 1.3 in
                // the middle. It starts inside the band, which hides its root.
                m.Tube(
                    Curve.Through(3, (0.11, 0.06, 0), (0.17, 0.22, -0.03), (0.12, 0.36, -0.12)),
                    0.025,
                    5,
                    swell: static t => 0.3 + Math.Sin(t * Math.PI)
                );
            }
        );

    public static readonly Piece HatBoxes = new(
        "HatBoxes",
        m =>
        {
            // The height at which the next box stands. It ends at 0.30 + 0.24 + 0.22 + 0.16 =
            // 0.92, the height of the solid, so the two must change together.
            var y = 0.0;
            foreach (
                var (radius, height, color) in (ReadOnlySpan<(double, double, Color)>)
                    [(0.28, 0.30, Plum), (0.24, 0.24, Mustard), (0.19, 0.22, Pink), (0.14, 0.16, Teal)]
            )
            {
                m.Use(Satin, color);
                // Each box stands a little further to the side than the one below: the second is
                // shifted by 0.30 * 0.04 = 0.012. The wall stops 0.05 short of the box's full
                // height, and the lid, which closes at radius 0, fills the rest.
                m.Lathe(y * 0.04, y, 0, [(radius, 0), (radius, height - 0.05)], 16, exact: true);
                m.Use(Satin, Ivory);
                m.Lathe(
                    y * 0.04,
                    y + height - 0.05,
                    0,
                    [(radius, 0), (radius + 0.01, 0), (radius + 0.01, 0.05), (0, 0.05)],
                    16,
                    exact: true
                );
                // Only now, because wall and lid both count from the bottom of this box.
                y += height;
            }
        }
    )
    {
        Solids = [new(0.54, 0.92, 0.54)],
    };

    /// <summary>A folding screen with three leaves, and a stocking thrown over one of them.</summary>
    public static Piece Screen(Material paper) =>
        new(
            "Folding screen",
            m =>
            {
                // The outer leaves turn by 28 degrees in opposite directions. Their inner posts
                // are 0.235 from the centre, and 0.235 * sin 28° is about 0.11, so the offset of
                // 0.11 brings those posts back to z 0, where they meet the middle leaf.
                for (var i = -1; i <= 1; i++)
                    using (m.At(i * 0.47, 0, i == 0 ? 0 : 0.11, yaw: i * -28))
                    {
                        m.Use(paper);
                        m.Box(0, 0.16, 0, 0.46, 1.50, 0.016, 0);
                        m.Use(Wood, DarkWalnut);
                        foreach (var side in BothSides)
                            m.Box(side * 0.235, 0, 0, 0.035, 1.70, 0.035, 0.005);
                        m.Box(0, 0.12, 0, 0.46, 0.05, 0.03, 0.005);
                        m.Crest(0, 1.64, 0.48, 0.16, 0.03, -0.015, hasBack: true);
                    }
                m.Use(Fabric, Mustard);
                // Drawn outside the loop, in the coordinates of the middle leaf, which isn't
                // turned. The curve rises behind the leaf, crosses it at 1.78 and hangs down in
                // front.
                m.Tube(
                    Curve.Through(3, (0.1, 1.5, -0.04), (0.1, 1.78, 0), (0.1, 1.5, 0.05), (0.11, 1.12, 0.05), (0.19, 1.04, 0.05)),
                    0.035,
                    6
                );
            }
        )
        {
            // The last value moves the solid forwards, so that it covers z -0.03 to 0.23 and takes
            // in the angled leaves.
            Solids = [new(1.4, 1.7, 0.26, 0.1)],
        };

    /// <summary>A gown or a coat on a hook in the wall.</summary>
    public static Piece Gown(string name, Color cloth, Color trim) =>
        new(
            name,
            m =>
            {
                m.Use(Metal, Brass);
                m.Knob(0, 1.86, 0.01, 0.025);
                m.Use(Fabric, cloth);
                // The stretch also shrinks the offset, so the body is centred at z 0.2 * 0.4 =
                // 0.08. Sleeves and trim are drawn outside it and use true depths.
                using (m.Stretched(1, 1, 0.4))
                    m.Lathe(
                        0,
                        0.55,
                        0.2,
                        [(0.30, 0), (0.24, 0.45), (0.17, 0.72), (0.23, 1.08), (0.19, 1.20), (0.03, 1.30)],
                        18,
                        static a => 1 + 0.07 * Math.Sin(a * 8)
                    );
                foreach (var side in BothSides)
                {
                    m.Use(Fabric, cloth);
                    m.Tube(Curve.Through(3, (side * 0.18, 1.72, 0.08), (side * 0.28, 1.48, 0.09), (side * 0.29, 1.12, 0.10)), 0.06, 7);
                    m.Use(Fabric, trim);
                    m.Ball(side * 0.29, 1.11, 0.10, 0.14);
                    m.Tube(
                        Curve.Through(3, (side * 0.06, 1.82, 0.11), (side * 0.09, 1.62, 0.17), (0, 1.28, 0.16), (side * 0.06, 0.98, 0.19)),
                        0.024,
                        6
                    );
                }
            }
        );

    /// <summary>A free-standing mirror in which she can see all of herself at once.</summary>
    public static readonly Piece Cheval = new(
        "Cheval glass",
        m =>
        {
            m.Use(Wood, Walnut);
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            {
                m.Box(x, 0, 0, 0.06, 0.07, 0.42, 0.012, Faces.Bottom);
                m.Lathe(x, 0.07, 0, [(0.03, 0), (0.02, 0.1), (0.028, 0.6), (0.02, 1.05), (0.035, 1.1), (0, 1.18)], 8);
            }
            // Tips frame and glass together about a point 1.05 high, between the posts, with the
            // top leaning back. The oval is centred there and reaches 0.81 up and down, which
            // keeps it clear of the floor.
            using (m.Tipped(0, 1.05, 0, pitch: -7))
            {
                m.Plate(Curve.Oval(0, 0, 0.66, 1.62, 26), -0.02, 0.012, 0.006, hasBack: true, round: true);
                m.Use(Mirror, "93A0AC");
                // The glass is 0.10 smaller than the frame in both directions, which leaves a
                // wooden rim of 0.05 at the sides, top and bottom.
                m.Plate(Curve.Oval(0, 0, 0.56, 1.52, 26), 0.01, 0.016, 0.001, round: true);
            }
        }
    )
    {
        Solids = [new(0.78, 1.85, 0.4)],
    };
}
