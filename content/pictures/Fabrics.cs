/*
 * Computes the colours of cloth point by point, mostly by laying distance shapes over a ground
 * colour in an `Ink`, where later coats cover earlier ones. Coordinates are first folded or tiled,
 * so that one motif serves many places. `Quilt` returns a function made for its colours, while the
 * others are colour functions themselves. `Doily` and `Lace` also set alpha, for holes and for
 * thin net.
 */
using static Content.Pictures.Floors;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Woven things: covers, curtains, carpets, lace.</summary>
static class Fabrics
{
    /// <summary>
    /// The product of the sines gives light and dark spots in a chequered layout. Twelve whole
    /// waves fit each way, so opposite edges meet.
    /// </summary>
    public static Color Weave(double u, double v) =>
        Grey(0.93 + 0.05 * Math.Sin(u * Math.Tau * 12) * Math.Sin(v * Math.Tau * 12) + 0.04 * (Noise.Cloud(u, v, 16, 16, 2, 1) - 0.5));

    public static Color Pile(double u, double v) => Grey(0.86 + 0.22 * (Noise.Cloud(u, v, 40, 40, 3, 1) - 0.5));

    public static Color Gingham(double u, double v)
    {
        bool across = Wrap(u * 4, 1) < 0.5,
            down = Wrap(v * 4, 1) < 0.5;
        Color white = "FBF1DA",
            gold = "D9A030";
        // Where two stripes cross the cloth is full gold, where only one runs it is about half
        // gold, and elsewhere it is white. At u = 0.05, v = 0.2 only `across` holds, which gives
        // the blend.
        var ink = new Ink(
            across && down ? gold
            : across || down ? white.Towards(gold, 0.48f)
            : white
        );
        ink.Shade(0.97 + 0.03 * Math.Sin(u * Math.Tau * 32) * Math.Sin(v * Math.Tau * 32));
        return ink;
    }

    /// <summary>A quilt of stitched patches, each with a diamond on it.</summary>
    public static Drawn.Function Quilt(Color one, Color other, Color diamond, Color otherDiamond) =>
        (u, v) =>
        {
            // Addition binds tighter than `&`, so this tests whether column plus row is even. At u
            // = 0.3, v = 0.6 it is 1 + 2, so the patch takes the `other` colours.
            var even = ((int)(u * 4) + (int)(v * 4) & 1) == 0;
            var p = new Spot(Tile(u * 4, 1), Tile(v * 4, 1));
            var ink = new Ink(even ? one : other);
            var inner = Math.Abs(p.X) + Math.Abs(p.Y) - 0.36;
            ink.Coat(even ? diamond : otherDiamond, inner, 0.02);
            // Darkens towards the seam: `p` is measured from the middle of the patch, so 0.5 less
            // its larger coordinate is the distance to the nearest side.
            ink.Shade(0.80 + 0.2 * Rise(0, 0.10, 0.5 - Math.Max(Math.Abs(p.X), Math.Abs(p.Y))));
            // `inner` is zero on the diamond's outline, so this shades a groove along both sides
            // of it, like a line of stitching.
            ink.Shade(0.9 + 0.1 * Rise(0, 0.08, Math.Abs(inner)));
            return ink;
        };

    /// <summary>A long carpet. `u` runs across its whole width.</summary>
    public static Color Runner(double u, double v)
    {
        const double Edge = 0.006;
        var ink = new Ink("5C3468");
        var rim = Math.Min(u, 1 - u);
        var p = new Spot(Math.Abs(u - 0.5), Tile(v * 2, 1));
        // The outline of a long lozenge. The factors stretch it: it reaches 0.25 / 1.4 = 0.18
        // aside, but 0.25 / 0.62 = 0.40 of a repeat along the carpet.
        ink.Coat("D39A2E", Math.Abs(p.X * 1.4 + Math.Abs(p.Y) * 0.62 - 0.25) - 0.012, Edge);
        var heart = p.X * 1.9 + Math.Abs(p.Y) - 0.13;
        ink.Coat(Palette.OldLace, heart, Edge);
        // Adding to a distance shrinks the shape, so the pale lozenge below stays visible as a
        // rim.
        ink.Coat("8F4F7E", heart + 0.05, Edge);
        ink.Coat("D39A2E", Math.Abs(rim - 0.09) - 0.022, Edge);
        ink.Coat("3A1F45", Math.Abs(rim - 0.02) - 0.022, Edge);
        ink.Shade(0.90 + 0.2 * Noise.Cloud(u, v, 70, 70, 2, 3));
        return ink;
    }

    /// <summary>The large rug, 2.9 by 2.1 metres: a sun in the middle, fans in the corners, flowers all round.</summary>
    public static Color Rug(double u, double v)
    {
        const double HalfWidth = 1.45,
            HalfDepth = 1.05,
            Edge = 0.005;
        Color plum = "5B3163",
            cream = "EFDDB4",
            gold = "CF9A35",
            wine = "7A3F63",
            teal = "4A7C77";
        // Works in metres from the middle, so that circles stay round although the rug is not
        // square. The corner u = 1, v = 1 becomes (1.45, 1.05).
        var p = new Spot((u - 0.5) * 2 * HalfWidth, (v - 0.5) * 2 * HalfDepth);
        var folded = new Spot(Math.Abs(p.X), Math.Abs(p.Y));
        double side = HalfWidth - folded.X,
            end = HalfDepth - folded.Y,
            rim = Math.Min(side, end);

        var ink = new Ink(plum);
        ink.Coat("8B5B90", Math.Abs(Tile(p.X, 0.2)) + Math.Abs(Tile(p.Y, 0.2)) - 0.026, Edge);

        // Measured from a point 0.30 inside both rims and growing towards the middle. Since
        // `folded` has no sign, the one fan appears in all four corners.
        var corner = new Spot(HalfWidth - 0.30 - folded.X, HalfDepth - 0.30 - folded.Y);
        var fan = corner.Length - 0.44 - 0.02 * Math.Cos(corner.Angle * 16);
        ink.Coat(gold, fan, Edge);
        ink.Coat(cream, Math.Abs(fan + 0.05) - 0.012, Edge);
        ink.Coat(wine, corner.Length - 0.27, Edge);
        for (var i = 0; i < 4; i++)
            ink.Coat(cream, Leaf(corner, Ray(0.2 + i * 0.39, 0.05), Ray(0.2 + i * 0.39, 0.25), 0.03), Edge);

        // The sun has the same proportions as the rug.
        var sun = new Spot(p.X * 0.787, p.Y * 1.118);
        var petals = sun.Length - 0.56 - 0.03 * Math.Cos(sun.Angle * 16);
        // The cream shape is 0.018 larger and lies under the gold one, which leaves a thin cream
        // rim around the petals.
        ink.Coat(cream, petals - 0.018, Edge);
        ink.Coat(gold, petals, Edge);
        ink.Coat(wine, sun.Length - 0.43 - 0.02 * Math.Cos(sun.Angle * 8), Edge);
        for (var i = 0; i < 16; i++)
            ink.Coat(
                i % 2 == 0 ? cream : "D8A844",
                Leaf(sun, Ray(i * Math.Tau / 16, 0.17), Ray(i * Math.Tau / 16, i % 2 == 0 ? 0.41 : 0.34), 0.036),
                Edge
            );
        ink.Coat(cream, sun.Length - 0.15, Edge);
        ink.Coat(teal, sun.Length - 0.125, Edge);
        ink.Coat(gold, sun.Length - 0.06, Edge);

        // The border starts afresh: setting the colour discards the ground and whatever part of
        // the fans or sun reached this far.
        if (rim < 0.30)
        {
            ink.Color = cream;
            // Flowers follow whichever rim is nearer. The added 17 is 100 steps of 0.17, so it
            // keeps the coordinate positive without moving the pattern.
            var flower = new Spot(Tile((end < side ? p.X : p.Y) + 17, 0.17), rim - 0.165);
            ink.Coat(wine, Flower(flower, 0.042, 6, 0.33), Edge);
            ink.Coat("D8A844", flower.Length - 0.018, Edge);
            ink.Coat(teal, Leaf((Math.Abs(flower.X), Math.Abs(flower.Y)), (0.085, 0), (0.045, 0.058), 0.012), Edge);
            ink.Coat(teal, Math.Abs(rim - 0.285) - 0.014, Edge);
            ink.Coat(gold, Math.Abs(rim - 0.258) - 0.008, Edge);
            // Covers everything from the rim to 0.078, so the gold line at 0.040 must come after
            // it.
            ink.Coat("4B2654", rim - 0.078, Edge);
            ink.Coat(gold, Math.Abs(rim - 0.040) - 0.009, Edge);
        }
        ink.Shade(0.92 + 0.16 * Noise.Cloud(u, v, 190, 140, 2, 3));
        return ink;

        static Spot Ray(double angle, double length) => (Math.Cos(angle) * length, Math.Sin(angle) * length);
    }

    /// <summary>A round crocheted mat, clear where the holes are.</summary>
    public static Color Doily(double u, double v)
    {
        var p = new Spot(u * 2 - 1, v * 2 - 1);
        double reach = p.Length,
            angle = p.Angle;
        // The absolute cosine has 20 peaks in a full turn, so the edge is scalloped between 0.93
        // and 0.98.
        var solid = reach < 0.93 + 0.05 * Math.Abs(Math.Cos(angle * 10));
        ReadOnlySpan<(double Ring, int Count, double Size, double Shift, double Squash)> holes =
        [
            (0.87, 40, 0.025, 0.5, 1),
            (0.74, 20, 0.062, 0, 1),
            (0.60, 20, 0.045, 0.5, 1),
            (0.46, 12, 0.075, 0, 0.8),
            (0.30, 12, 0.035, 0.5, 1),
            (0.17, 6, 0.05, 0, 1),
        ];
        foreach (var hole in holes)
        {
            // Finds the place within one hole's share of the ring, then converts it back to a
            // length along the arc, so that holes stay round. In the ring at 0.74, 20 holes are
            // 0.23 apart. A shift of 0.5 moves them half a step.
            var around = Tile(angle / Math.Tau * hole.Count + hole.Shift, 1) * Math.Tau * reach / hole.Count;
            // A squash below 1 understates the radial distance and so lengthens the hole: 0.075 /
            // 0.8 gives 0.094 inwards and outwards.
            if (new Spot(around, (reach - hole.Ring) * hole.Squash).Length < hole.Size)
                solid = false;
        }
        var white = 0.95 + 0.05 * Math.Cos(reach * 60);
        // Holes keep the thread's colour and only lose alpha, so pixels averaged across an edge do
        // not turn dark.
        return Grey(0.985 * white, 0.96 * white, 0.90 * white).WithAlpha(solid ? 1 : 0);
    }

    /// <summary>A half-transparent net curtain with flowers.</summary>
    public static Color Lace(double u, double v)
    {
        var threads = Math.Max(Math.Abs(Math.Sin(u * Math.PI * 48)), Math.Abs(Math.Sin(v * Math.PI * 48)));
        var alpha = 0.30 + 0.18 * Rise(0.90, 1, threads);
        for (var row = 0; row < 2; row++)
        {
            // The second pass is moved by half a tile both ways, which sets its flowers in the
            // gaps between those of the first.
            var p = new Spot(Tile(u * 2 + row * 0.5, 1), Tile(v * 2 + row * 0.5, 1));
            // The test on length leaves the middle of each flower as plain net.
            if (Flower(p, 0.17, 6, 0.3) < 0 && p.Length > 0.05)
                alpha = 0.82;
            if (Leaf(p.Folded, (0.1, 0.2), (0.28, 0.3), 0.035) < 0)
                alpha = 0.75;
        }
        return new Color(1, 0.985f, 0.95f, (float)alpha);
    }
}
