/*
 * Builds hedges, clipped figures, trees, bushes and tulips. Hedge, Topiary, Bush and Crown share a
 * recipe: a body of overlapping shapes, then a call to Leaves with a function that turns two
 * numbers, u and v, into a position and a direction. Those functions take u and v to lie between 0
 * and 1 and repeat the body's measures, so a body and its leaves must change together. Tree is the
 * method that places things in a site: it puts down Trunk and hangs Crown and the disabled
 * Branches on it. Trunk and Branches both call Boughs, so that their boughs follow the same
 * curves.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Hedges, bushes and trees: soft shapes, with a few loose leaves that break up their outline.</summary>
static class Greenery
{
    public static Piece Hedge(string name, double length, double height = 1.5, double depth = 0.8, double leaves = 18) =>
        new(
            name,
            m =>
            {
                m.Use(Foliage, HedgeBody);
                // There is about one puff for every 3 of length. A length of 1 rounds to 0, so the
                // lower limit keeps such a hedge from vanishing. A length of 7 gives two puffs,
                // centred at -1.75 and 1.75 and each 3.66 wide, which overlap by 0.16 in the
                // middle.
                var pieces = Math.Max(1, (int)Math.Round(length / 3));
                // Before the ripple, each puff reaches from -0.08 to the full height, so its
                // rounded underside is sunk in the ground. The i * 2 shifts the ripple from puff
                // to puff, so that they do not look alike.
                for (var i = 0; i < pieces; i++)
                    m.Puff(
                        (i + 0.5) * length / pieces - length / 2,
                        height / 2 - 0.04,
                        0,
                        length / pieces + 0.16,
                        height + 0.08,
                        depth,
                        9,
                        4,
                        p => p * (1 + 0.035f * MathF.Sin(p.X * 4 + i * 2) * MathF.Cos(p.Y * 5 + p.Z * 3))
                    );
                m.Use(Surfaces.Leaf);
                m.Leaves(
                    (int)(length * leaves),
                    0.065,
                    (u, v) =>
                    {
                        // Leaves along the upper edges, where they show against the sky.
                        var side =
                            v < 0.34 ? -1
                            : v < 0.68 ? 1
                            : 0;
                        // The number u sets the place along the hedge, and u * 37 % 1 makes a
                        // second number from it for the drop below the edge. With u 0.1 that is
                        // 0.7, so the leaf hangs 0.05 + 0.35 below the top. Leaves on top spread
                        // over 0.38 of the depth to either side of the middle.
                        var x = (float)((u - 0.5) * length);
                        return side == 0
                            ? (new(x, (float)height, (float)((v - 0.84) * depth * 2.4)), Vector3.UnitY)
                            : (
                                new(x, (float)(height - 0.05 - u * 37 % 1 * 0.5), (float)(side * depth * 0.49)),
                                // The leaf faces sideways, as the hedge does here. If it faced up, snow would lie on it.
                                new(0, -0.1f, side)
                            );
                    },
                    Leaves
                );
            }
        )
        {
            Solids = [new(length, height, depth)],
        };

    /// <summary>A clipped figure in a pot: balls on top of each other, or a cone that ends in a point.</summary>
    public static Piece Topiary(string name, bool isCone) =>
        new(
            name,
            m =>
            {
                m.Use(Matt, Sandstone);
                m.Lathe(0, 0, 0, [(0.17, 0), (0.18, 0.03), (0.24, 0.30), (0.27, 0.32), (0.27, 0.38), (0.23, 0.38)], 14);
                m.Use(Matt, "4A3226");
                m.Lathe(0, 0.35, 0, [(0.24, 0), (0, 0.02)], 10);
                m.Use(Foliage, HedgeBody);
                // Both bodies start at or below the pot's rim at 0.38, so no gap shows. The balls
                // also reach into each other: the lowest ends near 1.02 and the next begins near
                // 0.95.
                if (isCone)
                    m.Lathe(
                        0,
                        0.38,
                        0,
                        [
                            (0.06, 0),
                            (0.36, 0.06),
                            (0.32, 0.30),
                            (0.36, 0.32),
                            (0.25, 0.66),
                            (0.28, 0.68),
                            (0.15, 1.04),
                            (0.17, 1.06),
                            (0, 1.50),
                        ],
                        14
                    );
                else
                    foreach (var (y, size) in (ReadOnlySpan<(double, double)>)[(0.68, 0.72), (1.20, 0.54), (1.58, 0.36)])
                        m.Puff(0, y, 0, size, size * 0.94, size, 2.2, 4);
                m.Use(Surfaces.Leaf);
                m.Leaves(
                    110,
                    0.07,
                    (u, v) =>
                    {
                        var (s, c) = Math.SinCos(u * Math.Tau);
                        double y,
                            radius;
                        if (isCone)
                        {
                            // The leaves follow a plain cone from a radius of 0.365 at y 0.44 to
                            // 0.02 at y 1.79, and ignore the steps in the body.
                            y = 0.44 + v * 1.35;
                            radius = 0.345 * (1 - v) + 0.02;
                        }
                        else
                        {
                            // These are the middles of the three balls and half their widths. The
                            // limits on v give the larger balls more leaves: 50, 32 and 18 percent
                            // of the range.
                            var (middle, size) =
                                v < 0.5 ? (0.68, 0.36)
                                : v < 0.82 ? (1.20, 0.27)
                                : (1.58, 0.18);
                            // The same v also gives the height within the ball, from -1 to 1. With
                            // v 0.25, v * 61 % 1 is 0.25 and up is -0.5, so the leaf sits at y
                            // 0.518 and 0.322 from the axis. The factor 0.8 keeps the root
                            // positive at both ends.
                            var up = v * 61 % 1 * 2 - 1;
                            y = middle + up * size * 0.9;
                            radius = size * Math.Sqrt(1 - up * up * 0.8);
                        }
                        return (new((float)(c * radius), (float)y, (float)(s * radius)), Vector3.Normalize(new((float)c, 0.3f, (float)s)));
                    },
                    Leaves
                );
            }
        )
        {
            Solids = [new(0.5, 1.7, 0.5)],
        };

    /// <summary>A round tree with a thick trunk. Its bare branches stay hidden until a level takes its leaves off.</summary>
    public static void Tree(Site site, string name, double height, double crown, double x, double z)
    {
        // The trunk comes first, because the other two hang on the object that Put returns. From
        // Crown and Branches only the mesh is used, so the trunk's solid box is the one that
        // counts for the tree.
        var tree = site.Put(Trunk(name, height, crown), x, z);
        tree.Part("Crown").Add(new Model { Mesh = Crown(height, crown).Mesh, IsStill = true });
        // The bare branches start disabled, as they share their space with the crown. Whatever
        // takes the leaves off has to hide Crown and enable this part.
        tree.Part("Branches").Add(new Model { Mesh = Branches(height, crown).Mesh, Enabled = false });
    }

    static Piece Trunk(string name, double height, double crown) =>
        new(
            name,
            m =>
            {
                m.Use(RawWood, Bark);
                // The trunk starts 0.1 below the ground. The last term of the swell flares the
                // foot and fades within a short way: the factor is 2.15 at the bottom, about 1.12
                // after a quarter and 0.60 at the top. A crown of 3 gives a foot with a radius of
                // 0.645.
                m.Tube(
                    Curve.Through(4, (0, -0.1, 0), (0.05, height * 0.25, 0.02), (-0.03, height * 0.5, 0), (0, height * 0.72, 0)),
                    crown * 0.10,
                    12,
                    swell: static t => 1.25 - 0.65 * t + 0.9 * Math.Pow(1 - t, 12)
                );
                Boughs(m, height, crown);
            }
        )
        {
            Solids = [new(crown * 0.3, height * 0.7, crown * 0.3)],
        };

    /// <summary>
    /// Two boughs leave the trunk on opposite sides, at slightly different heights. Branches passes
    /// a thicker value above 1, so that its copies enclose the ones in the trunk; at 1 both
    /// surfaces would coincide.
    /// </summary>
    static void Boughs(MeshBuilder m, double height, double crown, double thicker = 1)
    {
        m.Tube(
            Curve.Through(3, (0, height * 0.42, 0), (crown * 0.26, height * 0.58, 0.1), (crown * 0.38, height * 0.72, 0.1)),
            crown * 0.045 * thicker,
            6
        );
        m.Tube(
            Curve.Through(3, (0, height * 0.46, 0), (-crown * 0.24, height * 0.60, -0.1), (-crown * 0.34, height * 0.75, -0.1)),
            crown * 0.040 * thicker,
            6
        );
    }

    static Piece Branches(double height, double crown) =>
        new(
            $"Branches {height} {crown}",
            m =>
            {
                m.Use(Matt, "6A5B50");
                // The trunk's own boughs are dark, because their light was traced with leaves around them.
                // Once the leaves are gone, these thicker boughs cover the dark ones.
                Boughs(m, height, crown, thicker: 1.12);
                // This sleeve covers the upper trunk in the same way. Its factor goes from 0.86 to
                // 0.66, just above the trunk's own at the same heights, which ends at 0.60. A
                // change to the trunk's swell must be repeated here.
                m.Tube(
                    Curve.Line((-0.03, height * 0.5, 0), (0, height * 0.72, 0)),
                    crown * 0.10,
                    12,
                    swell: static t => 0.86 - 0.2 * t,
                    capped: false
                );
                float size = (float)crown,
                    tall = (float)height;
                // The first branch continues the trunk from inside its upper end, and the next two
                // continue the boughs from just before their tips. The pair after them fills the
                // front and the back, where there are no boughs.
                Grow(new(0, tall * 0.66f, 0), Vector3.UnitY, size * 0.26f, size * 0.062f, 3);
                Grow(new(size * 0.36f, tall * 0.69f, 0.1f), Vector3.Normalize(new(0.5f, 1, 0)), size * 0.2f, size * 0.044f, 2);
                Grow(new(-size * 0.33f, tall * 0.72f, -0.1f), Vector3.Normalize(new(-0.5f, 1, 0)), size * 0.2f, size * 0.04f, 2);
                foreach (var side in BothSides)
                    Grow(new(0, tall * 0.52f, 0), Vector3.Normalize(new(0, 0.9f, side)), size * 0.34f, size * 0.04f, 2);

                // Draws one branch and then calls itself for three thinner ones at its tip, until
                // forks reaches 0. With forks 3 this makes 1 + 3 + 9 + 27 = 40 tubes, and with
                // forks 2 it makes 13, so one more level costs about three times as much.
                void Grow(Vector3 from, Vector3 way, float length, float radius, int forks)
                {
                    var to = from + way * length;
                    // A branch that forks keeps 0.58 of its radius at the tip, just more than the
                    // 0.56 its children start with. The last twigs taper to 0.15. Thin ones get 4
                    // sides instead of 6.
                    m.Tube([from, to], radius, forks > 1 ? 6 : 4, swell: t => 1 - t * (forks == 0 ? 0.85 : 0.42), capped: false);
                    var first = m.Between(0, Math.Tau);
                    for (var i = 0; i < 3 && forks > 0; i++)
                    {
                        // A step of 2.1 radians is about 120 degrees, so the three children spread
                        // around the parent from a random first angle.
                        var (sin, cos) = MathF.SinCos((float)(first + i * 2.1));
                        Grow(
                            to - way * radius,
                            Vector3.Normalize(way + new Vector3(cos, 0.25f, sin) * 0.75f),
                            length * (float)m.Between(0.65, 0.9),
                            radius * 0.56f,
                            forks - 1
                        );
                    }
                }
            }
        );

    static Piece Crown(double height, double crown) =>
        new(
            $"Crown {height} {crown}",
            m =>
            {
                m.Use(Foliage, HedgeBody);
                (double X, double Y, double Z, double Size)[] balls =
                [
                    (0, 0.86, 0, 1),
                    (0.36, 0.74, 0.12, 0.66),
                    (-0.36, 0.76, -0.08, 0.70),
                    (0.06, 0.72, 0.38, 0.62),
                    (-0.05, 0.74, -0.38, 0.62),
                    (0.14, 1.03, 0.10, 0.62),
                ];
                foreach (var (x, y, z, size) in balls)
                    m.Puff(
                        x * crown,
                        y * height,
                        z * crown,
                        size * crown,
                        size * crown * 0.82,
                        size * crown,
                        2.1,
                        4,
                        p => p * (1 + 0.05f * MathF.Sin(p.X * 5) * MathF.Cos(p.Z * 6 + p.Y * 4))
                    );
                m.Use(Surfaces.Leaf);
                m.Leaves(
                    210,
                    0.12,
                    (u, v) =>
                    {
                        // Each ball gets an equal share of u. The remainder keeps the index in
                        // range if u is exactly 1, which would otherwise give 6.
                        var (x, y, z, size) = balls[(int)(u * balls.Length) % balls.Length];
                        // Within one ball u covers only a sixth of its range, and the factor 97
                        // stretches that to more than two full turns.
                        var (s, c) = Math.SinCos(u * 97);
                        // Leaves reach from -0.8 to the very top at 1, so the underside stays
                        // bare. Max guards the root against a value just below 0 from rounding.
                        double up = v * 1.8 - 0.8,
                            around = Math.Sqrt(Math.Max(0, 1 - up * up));
                        Vector3 outward = new((float)(c * around), (float)up, (float)(s * around));
                        return (
                            new Vector3((float)(x * crown), (float)(y * height), (float)(z * crown))
                                + outward * new Vector3(0.5f, 0.41f, 0.5f) * (float)(size * crown),
                            outward
                        );
                    },
                    Leaves
                );
            }
        );

    /// <summary>A loose bush, large enough to hide in.</summary>
    public static Piece Bush(string name, double size) =>
        new(
            name,
            m =>
            {
                m.Use(Foliage, HedgeBody);
                (double X, double Y, double Z, double Width, double Height, double Depth)[] balls =
                [
                    (0, 0.40, 0, 1, 0.90, 0.8),
                    (0.42, 0.28, 0.03, 0.62, 0.60, 0.6),
                    (-0.42, 0.30, -0.03, 0.66, 0.64, 0.6),
                ];
                foreach (var (x, y, z, width, height, depth) in balls)
                    m.Puff(
                        x * size,
                        y * size,
                        z * size,
                        width * size,
                        height * size,
                        depth * size,
                        2.3,
                        5,
                        p => p * (1 + 0.05f * MathF.Sin(p.X * 7) * MathF.Cos(p.Z * 6 + p.Y * 5))
                    );
                m.Use(Surfaces.Leaf);
                m.Leaves(
                    190,
                    0.065,
                    (u, v) =>
                    {
                        // All leaves touch the bush. When covered in snow, a leaf floating beside it would look like a scrap of paper.
                        var (x, y, z, width, height, depth) = balls[
                            u < 0.5 ? 0
                            : u < 0.75 ? 1
                            : 2
                        ];
                        var (s, c) = Math.SinCos(u * 97);
                        // Here up starts at -0.3, because the lower part of the bush is close to
                        // the ground.
                        double up = v * 1.3 - 0.3,
                            around = Math.Sqrt(Math.Max(0, 1 - up * up));
                        Vector3 outward = new((float)(c * around), (float)up, (float)(s * around));
                        // Halved widths turn the unit direction into a point on the ball, and 0.98
                        // pulls it just under the surface. The direction is then bent down by 0.4,
                        // so a leaf with up below 0.4 no longer faces the sky.
                        Vector3 half = new((float)width / 2, (float)height / 2, (float)depth / 2);
                        return (
                            (new Vector3((float)x, (float)y, (float)z) + outward * half * 0.98f) * (float)size,
                            outward - 0.4f * Vector3.UnitY
                        );
                    },
                    Leaves
                );
            }
        );

    /// <summary>A row of tulips in dark soil behind small stones.</summary>
    public static Piece Tulips(string name, double length) =>
        new(
            name,
            m =>
            {
                m.Use(Soil);
                m.Floor(-length / 2, 0, length / 2, 0.55, 0.03);
                m.Use(Matt, Sandstone);
                for (var x = -length / 2; x < length / 2 - 0.1; x += 0.42)
                {
                    // The last stone is cut to what is left. A length of 2 gives four stones of
                    // 0.40 and one of 0.32. The loop stops before a rest of 0.1 or less, which
                    // would make only a sliver.
                    var width = Math.Min(0.40, length / 2 - x);
                    m.Box(x + width / 2, 0, 0.58, width, 0.09 + m.Between(0, 0.02), 0.13, 0.025, Faces.Bottom | Faces.Back);
                }
                for (var i = 0; i < length / 0.17; i++)
                {
                    // The flowers stand 0.17 apart with a small random shift, and i % 3 spreads
                    // them over three rows at z 0.16, 0.29 and 0.42.
                    double x = -length / 2 + 0.08 + i * 0.17 + m.Between(-0.03, 0.03),
                        z = 0.16 + i % 3 * 0.13,
                        height = m.Between(0.24, 0.36);
                    m.Use(Surfaces.Leaf, Leaves[i % 4]);
                    m.Tube(Curve.Line((x, 0.02, z), (x, height, z)), 0.006, 3, capped: false);
                    m.Leaves(2, 0.20, (_, _) => (new((float)x, 0.03f, (float)z), Vector3.UnitY), Leaves);
                    // The remainder of i * 7 runs through 0, 2, 4, 1, 3 and starts again, so
                    // neighbours differ within each group of five. The first colour comes twice as
                    // often as the others.
                    m.Use(
                        Satin,
                        (i * 7 % 5) switch
                        {
                            0 or 3 => "B45CC0",
                            1 => Gold,
                            2 => Ivory,
                            _ => "D9A2E0",
                        }
                    );
                    // The blossom starts 0.01 below the end of the stem, which hides the stem's
                    // open top.
                    m.Lathe(x, height - 0.01, z, [(0.010, 0), (0.034, 0.03), (0.030, 0.07), (0.012, 0.095)], 6, exact: true);
                }
            }
        );
}
