/*
 * Computes the colour of one point (u, v) of an outdoor surface and keeps no state between calls.
 * Noise returns the same number for the same input, so neighbouring points agree on where a leaf
 * or tile lies. Gravel and Cobbles only choose the numbers for Stones, while Foliage and RoofTiles
 * search for the topmost leaf or tile over the point and shade that one.
 */
using static Content.Pictures.Floors;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Pictures for outdoors: plants, stones, roof tiles and the sky.</summary>
static class Grounds
{
    public static Color Grass(double u, double v)
    {
        // The clouds are stretched in opposite directions, 90 by 34 and 40 by 110 cells, and the
        // larger value wins, so streaks run both ways.
        double blades = Math.Max(Noise.Cloud(u, v, 90, 34, 2, 1), Noise.Cloud(u, v, 40, 110, 2, 6)),
            patch = Noise.Cloud(u, v, 4, 4, 3, 9) - 0.5;
        var grey = 0.80 + 0.42 * (blades - 0.55) + 0.16 * patch;
        return Grey(grey * (0.97 + 0.14 * patch), grey, grey * 0.86);
    }

    public static Color Soil(double u, double v) => ((Color)"4A3226").Towards("7B5840", (float)Noise.Cloud(u, v, 14, 14, 4, 3));

    public static Color Gravel(double u, double v) => Stones(u, v, 22, "D8CDBA", "A99C8C", joints: 0.62, round: 0.22);

    /// <summary>Sandstone cobbles, worn smooth.</summary>
    public static Color Cobbles(double u, double v) => Stones(u, v, 12, "FFDCA2", "EEA866", joints: 0.7, round: 0.3);

    static Color Stones(double u, double v, int across, Color light, Color dark, double joints, double round)
    {
        var (id, edge) = Cell(u * across, v * across, across, 0.8);
        var ink = new Ink(light.Towards(dark, (float)Noise.At(id, 3)));
        // The factor is `joints` at edge 0 and 1 from `round` on; for gravel, edge 0.11 gives 0.62
        // + 0.38 * 0.5 = 0.81.
        ink.Shade(joints + (1 - joints) * Rise(0.0, round, edge));
        return ink;
    }

    /// <summary>The leafy body of a hedge, below its loose leaves.</summary>
    public static Color Foliage(double u, double v)
    {
        double highest = -1,
            grey = 0.39;
        for (var leaf = 0; leaf < 150; leaf++)
        {
            // The offsets from the leaf's centre wrap to -0.5 to 0.5, so a leaf cut by one border
            // continues at the opposite one.
            double angle = Noise.At(leaf, 3) * Math.Tau,
                height = Noise.At(leaf, 4),
                x = Tile(u - Noise.At(leaf, 1) + 0.5, 1),
                y = Tile(v - Noise.At(leaf, 2) + 0.5, 1);
            var p = new Spot(x * Math.Cos(angle) + y * Math.Sin(angle), y * Math.Cos(angle) - x * Math.Sin(angle));
            var distance = Oval(p, (0, 0), 0.085, 0.048);
            if (distance >= 0 || height <= highest)
                continue;
            highest = height;
            grey = 0.86 * (0.72 + 0.34 * height + 0.10 * Rise(0.004, 0.012, Math.Abs(p.Y)) - 0.1 * Rise(-0.012, 0, distance));
        }
        return Grey(grey);
    }

    /// <summary>Rows of tiles with round ends, six by six.</summary>
    public static Color RoofTiles(double u, double v)
    {
        // Each row of tiles hangs over the one below it, which can be seen only between their round ends.
        for (var above = 1; ; above--)
        {
            var row = (int)Math.Floor(v * 6) - above;
            var x = u * 6 + (row & 1) * 0.5;
            var column = (int)Math.Floor(x);
            double across = x - column - 0.5,
                down = v * 6 - row;
            var end = 1.32 - 0.62 * (1 - Math.Sqrt(Math.Max(0, 1 - across * across * 3.9)));
            // The search ends at `above` = -1 at the latest: `down` is then below 0, and `end` is
            // never less than about 0.80.
            if (down >= end)
                continue;

            // Wrapped indices give a tile cut by the border the same grey on both sides: row -1
            // counts as 5.
            var ink = new Ink(
                Grey(0.80, 0.78, 0.84).Towards(Grey(1, 0.97, 1), (float)Noise.At((column % 6 + 6) % 6, (row % 6 + 6) % 6, 4))
            );
            ink.Shade(0.92 + 0.12 * Noise.Cloud(u, v, 20, 20, 3, 2));
            var rim = end - down;
            // With its limits swapped, Rise falls instead, so the bright band peaks at rim 0.05
            // and is gone at 0.02 and 0.10.
            ink.Shade(
                (0.80 + 0.20 * Rise(0, 0.10, rim))
                    * (1 + 0.12 * Rise(0.10, 0.05, rim) * Rise(0.02, 0.05, rim))
                    * (0.70 + 0.30 * Rise(0.2, 0.7, down))
            );
            return ink;
        }
    }
}
