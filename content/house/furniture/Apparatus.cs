/*
 * Defines a written board, a still and a tank as static pieces, each a name with a function that
 * draws its shapes into a mesh builder. Use sets the surface for the shapes that follow it, so the
 * order of calls decides what is copper and what glows. The board's surface, Slate, takes its
 * picture from Formula, which works out the colour of one point at a time. The still and the tank
 * stand on y = 0, while the board is drawn around its own middle.
 */
using Content.Pictures;
using static Content.Pictures.Lettering;
using static Content.Pictures.Palette;
using static Content.Pictures.Shape;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Her research into giggling, as far as it has come.</summary>
static class Apparatus
{
    static readonly Material Slate = new("Slate") { Picture = Drawn.Single("formula", 768, 384, Formula), Roughness = 0.8f };

    public static readonly Piece Board = new(
        "Formula",
        m =>
        {
            m.Use(Slate);
            m.Picture(0, 0, 0.012, 2.2, 1.1, new(0, 0, 1, 1));
            m.Use(Wood, Oak);
            m.Frame(Curve.Rectangle(-1.1, -0.55, 1.1, 0.55), [(0, 0.01), (0, 0.03), (0.05, 0.03), (0.055, 0)]);
            // The frame ends 0.055 outside the board, at y = -0.605. The ledge fills -0.62 to
            // -0.595 and so covers that edge.
            m.Box(0, -0.62, 0.04, 2.2, 0.025, 0.08, 0.005);
        }
    );

    static Color Formula(double u, double v)
    {
        // The picture is twice as wide as it is high, so doubling u gives both axes the same unit
        // and keeps circles round. The 2.2 by 1.1 board has the same ratio. Positions below run
        // from 0 to 2 across and 0 to 1 down.
        Spot p = (u * 2, v);
        var ink = new Ink("2F3F56");
        ink.Shade(0.9 + 0.25 * Noise.Cloud(u, v, 5, 4, 4, 2));
        Color chalk = "EFEBDD",
            yellow = "F5D66B",
            red = "F58C7A";
        Write(ref ink, p, "ANTI-GIGGLE POWDER", (1, 0.07), 0.105, yellow, weight: 0.09, centered: true);
        Write(ref ink, p, "3 x CABBAGE", (0.1, 0.31), 0.08, chalk);
        Write(ref ink, p, "+ 1 MONDAY", (0.1, 0.46), 0.08, chalk);
        Write(ref ink, p, "- ALL CAKE", (0.1, 0.61), 0.08, chalk);
        Write(ref ink, p, "= SILENCE!", (0.1, 0.80), 0.095, red, weight: 0.1);
        // Before and after.
        foreach (var (x, mood) in (ReadOnlySpan<(double, double)>)[(1.22, 1), (1.74, -1)])
        {
            // Coat takes a distance that is negative inside the shape. The mouth is a ring of
            // radius 0.1, cut to the part where mouth.Y * mood exceeds 0.05. Mood 1 keeps the
            // lower arc, a smile; mood -1 keeps the upper arc, a frown. Moving the frown's circle
            // down by 0.15 puts both mouths 0.05 to 0.10 below the middle of the face.
            Spot face = p - (x, 0.56),
                mouth = face - (0, mood > 0 ? 0 : 0.15);
            ink.Coat(chalk, Math.Abs(face.Length - 0.17) - 0.008, 0.008);
            ink.Coat(chalk, (face.Folded - (0.06, -0.04)).Length - 0.016, 0.008);
            ink.Coat(mood > 0 ? yellow : red, Math.Max(Math.Abs(mouth.Length - 0.1) - 0.008, 0.05 - mouth.Y * mood), 0.008);
        }
        Write(ref ink, p, "NOW", (1.22, 0.81), 0.07, chalk, centered: true);
        Write(ref ink, p, "SOON", (1.74, 0.81), 0.07, chalk, centered: true);
        return ink;
    }

    /// <summary>A cabbage is boiled at one end, and something pink drips out at the other.</summary>
    public static readonly Piece Still = new(
        "Still",
        m =>
        {
            m.Use(Metal, Iron);
            for (var i = 0; i < 3; i++)
                m.Bar(
                    (-0.45 + Math.Cos(i * 2.1) * 0.17, 0, Math.Sin(i * 2.1) * 0.17),
                    (-0.45 + Math.Cos(i * 2.1) * 0.11, 0.2, Math.Sin(i * 2.1) * 0.11),
                    0.01,
                    5
                );
            m.Use(Glow, SkyBlue);
            m.Lathe(-0.45, 0.02, 0, [(0.03, 0), (0.04, 0.04), (0, 0.14)], 8);
            m.Use(Metal, Copper);
            m.Lathe(-0.45, 0.16, 0, Curve.Soft(2, (0.08, 0), (0.2, 0.1), (0.19, 0.26), (0.06, 0.38), (0.03, 0.56)), 14);
            // The coil has eight points to a turn, so the 49 points make six turns while x runs
            // from -0.32 to 0.256 and the axis sinks from 0.66 to 0.468. The tube starts inside
            // the pot's neck and ends at 0.34, just above the flask's mouth at 0.14 + 0.17 = 0.31.
            m.Tube(
                [
                    new(-0.45f, 0.7f, 0),
                    .. Enumerable
                        .Range(0, 49)
                        .Select(i => new Vector3(
                            -0.32f + i * 0.012f,
                            0.66f - i * 0.004f + MathF.Cos(i * MathF.PI / 4) * 0.09f,
                            MathF.Sin(i * MathF.PI / 4) * 0.09f
                        )),
                    new(0.36f, 0.5f, 0),
                    new(0.38f, 0.34f, 0),
                ],
                0.014,
                5
            );
            m.Use(Glow, Pink);
            m.Lathe(0.38, 0, 0, [(0.13, 0), (0.135, 0.02), (0.08, 0.14)], 12);
            m.Use(Gloss, "D6E8EC");
            m.Lathe(0.38, 0.14, 0, [(0.08, 0), (0.03, 0.1), (0.035, 0.17)], 12);
            m.Use(Wood, Oak);
            m.Box(0.1, 0, 0.22, 0.36, 0.07, 0.07, 0.005);
            // Reads the first five toy colours, so the palette must have at least that many. The
            // tubes start at 0.02, sunk into the 0.07 high block.
            for (var i = 0; i < 5; i++)
            {
                m.Use(Glow, Palette.Toys[i] * 0.85f);
                m.Bar((-0.04 + i * 0.07, 0.02, 0.22), (-0.04 + i * 0.07, 0.2, 0.22), 0.016, 6);
            }
        }
    );

    /// <summary>A prize cabbage, kept alive in green broth.</summary>
    public static readonly Piece Tank = new(
        "Tank",
        m =>
        {
            m.Use(Metal, Copper);
            m.Lathe(0, 0, 0, [(0.46, 0), (0.46, 0.1), (0.4, 0.16), (0.4, 0.6), (0.44, 0.64), (0.44, 0.7), (0, 0.7)], 18, exact: true);
            m.Lathe(0, 1.75, 0, [(0, 0), (0.44, 0), (0.44, 0.08), (0.3, 0.24), (0.07, 0.32), (0.07, 1.25)], 18, exact: true);
            m.Use(Glow, "4E9A2E");
            m.Lathe(0, 0.7, 0, [(0.38, 0), (0.38, 1.05)], 18, inside: true);
            m.Use(Satin, "BFE58A");
            m.Ball(0, 1.22, 0, 0.44, 4);
            for (var i = 0; i < 6; i++)
                using (m.Tipped(0, 1.04, 0, pitch: 32, yaw: i * 60))
                    m.Puff(0, 0.16, 0.08, 0.3, 0.36, 0.1, 2.2, 2);
            m.Use(Glow, "E4FBC8");
            // Steps of 2.4 radians scatter the bubbles around the cabbage instead of lining them
            // up. They climb from 0.8 to 1.625, within the broth's 0.7 to 1.75, and their centres
            // stay inside its radius of 0.38.
            for (var i = 0; i < 12; i++)
                m.Ball(Math.Cos(i * 2.4) * 0.29, 0.8 + i * 0.075, Math.Sin(i * 2.4) * 0.29, m.Between(0.03, 0.06), 2);
            m.Use(Metal, Brass);
            // The rods stand between the broth at 0.38 and the rim at 0.44, and run 0.01 into the
            // lid, which starts at 1.75.
            for (var i = 0; i < 4; i++)
                m.Bar(
                    (Math.Cos(i * Math.Tau / 4) * 0.41, 0.7, Math.Sin(i * Math.Tau / 4) * 0.41),
                    (Math.Cos(i * Math.Tau / 4) * 0.41, 1.76, Math.Sin(i * Math.Tau / 4) * 0.41),
                    0.018,
                    6
                );
        }
    )
    {
        Solids = [new(0.86, 2, 0.86)],
    };
}
