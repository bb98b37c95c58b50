/*
 * Computes wallpaper colours point by point, without any state kept between points. Each function
 * starts an Ink with the ground colour, may shade it, and then lays coats over it, so a later coat
 * covers an earlier one and the order of the calls is part of the design. A coat's shape is given
 * as a signed distance, negative inside, which is why subtracting a number from a distance widens
 * a line. Thistles, Sprigs, Flowers and Crests return a function that remembers its colours,
 * whereas Sums and Sweets have fixed colours and are painting functions themselves. Tile and Wrap
 * repeat a motif within the picture, and their periods must fit the repeat a whole number of times
 * or the seam shows.
 */
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>The rooms' wallpapers. Each function returns the colour at a point of one repeat, where u and v go from 0 to 1.</summary>
static class Wallpapers
{
    /// <summary>Tall thistles in two staggered rows between wavy lines. A repeat is one and a half times as high as it is wide.</summary>
    public static Drawn.Function Thistles(Color ground, Color motif, Color gold) =>
        (u, v) =>
        {
            // The ground goes down first because the coats below only cover parts of it.
            var ink = new Ink(ground);
            // The 180 and 4 appear twice, as the scale of the point and as the period of the
            // noise, and must be changed together so that the streaks meet at the seam. Many steps
            // across and few down stretch the noise into fine upright threads. Noise from 0 to 1
            // would give a factor from 0.985 to 1.015.
            ink.Shade(1 + 0.03 * (Noise.Soft(u * 180, v * 4, 180, 4) - 0.5));
            // Measures height in widths of the repeat, so that shapes keep their proportions in a
            // picture that is 1.5 times as high as wide.
            var y = v * 1.5;

            // Swings between 0.015 and 0.485, so 0.5 - wave does too, and the two mirrored lines
            // come close to each other without touching. One full turn over v makes top and bottom
            // join.
            var wave = 0.25 + 0.235 * Math.Cos(Math.Tau * v);
            // The sideways distance is too long where the line slants. At its steepest the line
            // moves 0.235 * 6.28 / 1.5 = 0.98 across for 1 down, which calls for a factor of about
            // 0.71, hence 0.72. The last two terms let the half-width swell from 0.001 to 0.011,
            // in six whole beats over the height of 1.5.
            var line = Math.Abs(Math.Abs(Tile(u, 1)) - (0.5 - wave)) * 0.72 - 0.006 - 0.005 * Math.Cos(Math.Tau * y * 4);
            ink.Coat(ground.Towards(motif, 0.85f), line, 0.006);

            // The second row is shifted by half the width and by 0.75, half of the height 1.5,
            // which puts its thistles in the gaps of the first.
            for (var row = 0; row < 2; row++)
            {
                // The period 1.5 must equal the range of y, or plants would be cut at the seam.
                // Folding mirrors the point about the upright axis, so leaves listed for one side
                // appear on both.
                var p = new Spot(Tile(u + row * 0.5, 1), Tile(y + row * 0.75, 1.5)).Folded;
                ReadOnlySpan<double> parts =
                [
                    Leaf(p, (0, 0.02), (0, -0.40), 0.055),
                    Leaf(p, (0.02, 0.02), (0.13, -0.30), 0.042),
                    Leaf(p, (0.03, 0.05), (0.20, -0.16), 0.036),
                    Oval(p, (0, 0.09), 0.085, 0.075),
                    Leaf(p, (0.02, 0.20), (0.21, 0.06), 0.04),
                    Leaf(p, (0.01, 0.33), (0.17, 0.22), 0.032),
                    Line(p, (0, 0.1), (0, 0.44), 0.010),
                ];
                // The parts are merged into one distance and coated once, so overlapping leaves
                // and stem have a single common edge.
                ink.Coat(motif, Nearest(parts), 0.006);
                ReadOnlySpan<double> shine =
                [
                    Leaf(p, (0, -0.05), (0, -0.27), 0.014),
                    Oval(p, (0, 0.09), 0.035, 0.03),
                    Oval(p, (0, -0.45), 0.014, 0.02),
                ];
                // The gilding has to follow the motif, which would otherwise cover the streak and
                // the spot inside it. The tiny oval at -0.45 lies beyond the leaf tip at -0.40,
                // directly on the ground.
                ink.Coat(motif.Towards(gold, 0.75f), Nearest(shine), 0.006);
            }
            return ink;
        };

    /// <summary>Two stripes, a thin line at their edge and a sprig on the darker one.</summary>
    public static Drawn.Function Sprigs(Color light, Color dark, Color line, Color sprig) =>
        (u, v) =>
        {
            // Position within one pair of stripes, of which two fit in a repeat: u = 0.3 and u =
            // 0.8 both give 0.6, which is on the dark stripe.
            var x = Wrap(u * 2, 1);
            var ink = new Ink(x < 0.5 ? light : dark);
            ink.Shade(1 + 0.03 * (Noise.Soft(u * 200, v * 6, 200, 6) - 0.5));
            // Both lines run on the light stripe, 0.03 in from its edges at 0 and 0.5, and the
            // smaller distance draws them in one coat.
            ink.Coat(line, Math.Min(Math.Abs(x - 0.03), Math.Abs(x - 0.47)) - 0.010);
            // The middle of the dark stripe, which spans 0.5 to 1, is 0.75. The sprig stays well
            // within 0.25 of it, so x needs no further tiling.
            var p = new Spot(x - 0.75, Tile(v * 2, 1)).Folded;
            ReadOnlySpan<double> parts =
            [
                Leaf(p, (0, 0.1), (0, -0.2), 0.045),
                Leaf(p, (0, 0.1), (0.12, -0.08), 0.03),
                Line(p, (0, 0.1), (0, 0.24), 0.008),
            ];
            ink.Coat(sprig, Nearest(parts), 0.012);
            return ink;
        };

    /// <summary>Small flowers with a leaf each, alternating between two colours.</summary>
    public static Drawn.Function Flowers(Color ground, Color one, Color other) =>
        (u, v) =>
        {
            var ink = new Ink(ground);
            // Each pass fills a grid of four by four and the second is shifted by half a cell both
            // ways, which gives 32 flowers in two colours.
            for (var row = 0; row < 2; row++)
            {
                var p = new Spot(Tile(u * 4 + row * 0.5, 1), Tile(v * 4 + row * 0.5, 1));
                ink.Coat(row == 0 ? one : other, Flower(p, 0.10, 5, 0.35), 0.03);
                // A plain disc of radius 0.04 forms the flower's centre, so it must come after the
                // petals. The point isn't folded here, which leaves the flower with one leaf on
                // one side.
                ink.Coat(ground.Towards(Color.White, 0.5f), p.Length - 0.04, 0.03);
                ink.Coat("9FB08A", Leaf(p, (0.1, 0.1), (0.26, 0.2), 0.035), 0.03);
            }
            return ink;
        };

    /// <summary>Rows of pointed arches, each holding a drop: the shape that crowns her furniture.</summary>
    public static Drawn.Function Crests(Color ground, Color motif, Color gold) =>
        (u, v) =>
        {
            var ink = new Ink(ground);
            ink.Shade(0.97 + 0.06 * Noise.Cloud(u, v, 3, 3, 3, 4));
            for (var row = 0; row < 2; row++)
            {
                var p = new Spot(Tile(u * 2 + row * 0.5, 1), Tile(v * 2 + row * 0.5, 1)).Folded;
                var arch = Leaf(p, (0, 0.52), (0, -0.50), 0.44, 0.62);
                // Taking the absolute value turns the filled arch into its outline, 0.022 to
                // either side of the edge.
                ink.Coat(motif, Math.Abs(arch) - 0.022, 0.02);
                ink.Coat(motif, Leaf(p, (0, 0.22), (0, -0.24), 0.10, 0.9), 0.02);
                ink.Coat(motif, Leaf(p, (0.05, 0.28), (0.24, 0.05), 0.045), 0.02);
                // Lies within the drop, so it is coated after it.
                ink.Coat(motif.Towards(gold, 0.7f), Oval(p, (0, 0.05), 0.028, 0.05), 0.02);
            }
            return ink;
        };

    /// <summary>What she thinks cheers children up: ruled lines, a margin, and sums.</summary>
    public static Color Sums(double u, double v)
    {
        var ink = new Ink("E4DCE4");
        ink.Shade(0.98 + 0.04 * Noise.Cloud(u, v, 6, 6, 3, 2));
        // Multiplying by 8 gives eight ruled lines, and dividing by 8 brings the distance back to
        // the scale of the picture, in which the half-width 0.0022 is meant.
        ink.Coat("B7BFD6", Math.Abs(Tile(v * 8, 1)) / 8 - 0.0022, 0.003);
        ink.Coat("D9A0A8", Math.Abs(u - 0.06) - 0.003, 0.003);
        ReadOnlySpan<string> lines =
        [
            "7 x 8 = 56",
            "9 x 6 = 54",
            "SIT STILL",
            "8 x 8 = 64",
            "6 x 7 = 42",
            "NO LAUGHING",
            "9 x 9 = 81",
            "12 - 5 = 7",
        ];
        // Picks the text for this strip of the picture, so v must stay below 1. The 8 here, the
        // eight strings and the 0.125 below belong together: v = 0.3 gives row 2, "SIT STILL", at
        // height 0.05 within its strip.
        var row = (int)(v * 8);
        // Only the text of the point's own strip is tested. The indent cycles through 0.12, 0.19
        // and 0.26, all to the right of the margin at 0.06.
        Lettering.Write(
            ref ink,
            (u, Wrap(v, 0.125)),
            lines[row],
            (0.12 + row % 3 * 0.07, 0.032),
            0.066,
            "A79BB4",
            weight: 0.055,
            edge: 0.004
        );
        return ink;
    }

    /// <summary>Sweet-shop stripes with wrapped sweets between them.</summary>
    public static Color Sweets(double u, double v)
    {
        var x = Wrap(u * 4, 1);
        var ink = new Ink(x < 0.5 ? (Color)"F7E6DA" : "EDBEC6");
        // The colours change at 0.5 and where x wraps from 1 to 0. Taking the smaller of x and 1 -
        // x draws the latter line from both sides.
        ink.Coat("D98FA4", Math.Min(Math.Abs(x - 0.5), Math.Min(x, 1 - x)) - 0.012, 0.02);
        // Every other column is lowered by half a cell. The column number runs from 0 to 4 over
        // the repeat, and as 0 and 4 are both even, the sweets match at the seam; an odd number of
        // columns would break that.
        var p = new Spot(Tile(u * 4 + 0.25, 1), Tile(v * 4 + Math.Floor(u * 4 + 0.25) % 2 * 0.5, 1));
        // The fold makes both twisted ends of the wrapper out of one leaf. They start at 0.08,
        // under the sweet of radius 0.13 that is coated next.
        ink.Coat("9A7CA6", Leaf(p.Folded, (0.08, 0), (0.34, 0), 0.10, 0.6), 0.02);
        ink.Coat("C86A86", Oval(p, (0, 0), 0.13, 0.12), 0.02);
        ink.Coat("F7E6DA", Math.Abs(Oval(p, (0, 0), 0.07, 0.065)) - 0.014, 0.02);
        return ink;
    }

    /// <summary>
    /// Joins shapes into one, since a point is inside the union when its smallest distance is
    /// negative: 0.02 and -0.01 give -0.01. An empty list gives double.MaxValue, farther away than
    /// any shape.
    /// </summary>
    static double Nearest(ReadOnlySpan<double> distances)
    {
        var nearest = double.MaxValue;
        foreach (var distance in distances)
            nearest = Math.Min(nearest, distance);
        return nearest;
    }
}
