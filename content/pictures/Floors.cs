/*
 * Computes the colours of floors, walls and other hard surfaces point by point. Most laid surfaces
 * first find which board, block or tile holds the point, use its whole-number position to pick a
 * tone from `Noise.At`, and then darken or glaze the joints by the distance to the nearest edge.
 * Joints come late so that they cover the surface beneath. Methods that take colours or a
 * roughness return a function made for them. `Cell` finds the stones for `Flags`, and `Planks`
 * takes its grain from `Wood`.
 */
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Floors, and other things made of wood, stone and fired clay.</summary>
static class Floors
{
    /// <summary>Boards with their grain from left to right, nearly white, so that the mesh's colour decides which wood it is.</summary>
    public static Color Wood(double u, double v)
    {
        var bend = Noise.Cloud(u, v, 2, 3, 2, 5) * 0.35;
        // Five rings cross the height, bent by noise so that the lines are not straight.
        var ring = Wrap(v * 5 + bend * 1.6 + 0.05 * Noise.Cloud(u, v, 3, 9, 2, 9), 1);
        // Within a ring the tone rises slowly up to 0.75 and drops quickly from 0.86, which gives
        // the sharp dark line of real grain. The finer noise adds fibres, drawn out along the
        // board.
        var grey =
            0.80
            + 0.13 * Rise(0, 0.75, ring) * (1 - Rise(0.86, 1, ring))
            + 0.12 * (Noise.Cloud(u, v, 3, 64, 2, 1) - 0.5)
            + 0.07 * (Noise.Cloud(u, v, 5, 140, 1, 3) - 0.5)
            + 0.10 * Noise.Cloud(u, v, 1, 2, 2, 12)
            - 0.05;
        return Grey(grey, grey * 0.985, grey * 0.96);
    }

    /// <summary>Herringbone of blocks one unit wide and four long; the picture holds 16 units each way.</summary>
    public static Color Parquet(double u, double v)
    {
        double x = u * 16,
            y = v * 16;
        // The second remainder makes negative differences positive: column 2 in row 5 gives -3, so
        // step 5.
        int column = (int)Math.Floor(x),
            row = (int)Math.Floor(y),
            step = ((column - row) % 8 + 8) % 8;
        var lies = step < 4;
        // The first four steps belong to a lying block and the other four to a standing one.
        // `along` runs from 0 to 4 and `across` from 0 to 1 in either. In column 2, row 5, `along`
        // is 2 plus the fraction of y, so that block starts in row 3.
        var (along, across) = lies ? (step + x - column, y - row) : (7 - step + y - row, x - column);
        var (startColumn, startRow) = lies ? (column - step, row) : (column, row - (7 - step));
        // Wrapping at 16 gives a block cut by the picture's edge the same number on both sides.
        // Lying blocks end at 255, so the 1000 keeps standing ones apart from them.
        var block = (startColumn % 16 + 16) % 16 * 16 + (startRow % 16 + 16) % 16 + (lies ? 0 : 1000);

        var tone = Noise.At(block, 3);
        // Moves each block to another place in the noise, so that the grain does not run on from
        // one block into the next.
        double gu = along * 0.5 + tone * 20,
            gv = across * 0.42 + tone * 33;
        var ring = Wrap(gv * 2.6 + Noise.Soft(gu * 1.1, gv * 2, 999, 999, block % 7) * 1.2, 1);
        var grain =
            0.84
            + 0.1 * Rise(0, 0.75, ring) * (1 - Rise(0.86, 1, ring))
            + 0.13 * (Noise.Soft(gu * 2.5, gv * 26, 999, 999, block % 7 + 1) - 0.5);

        var ink = new Ink(new Color(0.93f, 0.90f, 0.87f).Towards(Color.White, (float)tone));
        ink.Shade((0.86 + 0.14 * Noise.At(block, 9)) * grain);
        var edge = Math.Min(Math.Min(along, 4 - along), Math.Min(across, 1 - across));
        ink.Shade(0.62 + 0.38 * Rise(0.005, 0.055, edge));
        // A faint bright line beside the joint, strongest at 0.05 from the edge and gone at 0.02
        // and 0.11, makes the rim look rounded.
        ink.Shade(1 + 0.10 * Rise(0.11, 0.05, edge) * Rise(0.02, 0.05, edge));
        return ink;
    }

    /// <summary>Long boards with dark gaps, for rooms she spent nothing on.</summary>
    public static Color Planks(double u, double v)
    {
        const int Rows = 6;
        var row = (int)(v * Rows);
        // Each row has its own shift, so that the end joints do not line up.
        double shift = Noise.At(row, 5),
            across = v * Rows - row,
            along = Wrap(u + shift, 1);
        var ink = new Ink(Wood(Wrap(u * 0.9 + shift * 3, 1), Wrap(v + Noise.At(row, 2), 1)));
        ink.Shade(0.88 + 0.14 * Noise.At(row, 8));
        ink.Shade(0.45 + 0.55 * Rise(0.0, 0.05, Math.Min(across, 1 - across)));
        // `along` spans the whole picture but `across` only one row of six, so the end gap needs a
        // far smaller limit to look similarly narrow.
        ink.Shade(0.5 + 0.5 * Rise(0.0, 0.004, Math.Min(along, 1 - along)));
        // Both folds together put four nails at each joint: one on either side of it, above and
        // below the middle of the board. The factor 12 makes up for the different scales of the
        // two directions.
        ink.Coat("55453A", new Spot((Math.Min(along, 1 - along) - 0.012) * 12, Math.Abs(across - 0.5) - 0.28).Length - 0.035, 0.03);
        return ink;
    }

    /// <summary>Two by two large tiles, veined like marble.</summary>
    public static Drawn.Function Checker(Color dark, Color light) =>
        (u, v) =>
        {
            double x = Wrap(u * 2, 1),
                y = Wrap(v * 2, 1);
            var isDark = ((int)(u * 2) + (int)(v * 2) & 1) == 1;
            var ink = new Ink(isDark ? dark : light);
            ink.Shade(0.95 + 0.10 * Noise.Cloud(u, v, 5, 5, 4, isDark ? 1 : 7));
            // Veins run where the noise passes through 0.5 and fade out within 0.03 of it. They
            // lighten dark tiles by up to a tenth and darken light ones by half as much.
            ink.Shade(1 + (isDark ? 0.10 : -0.05) * Rise(0.03, 0, Math.Abs(Noise.Cloud(u, v, 4, 4, 4, 22) - 0.5)));
            ink.Glaze("8D7A6A", 1 - Rise(0.004, 0.012, Math.Min(Math.Min(x, 1 - x), Math.Min(y, 1 - y))));
            return ink;
        };

    /// <summary>White tiles with cut corners and small dark ones between them.</summary>
    public static Color Octagons(double u, double v)
    {
        double x = Wrap(u * 3, 1),
            y = Wrap(v * 3, 1),
            left = Math.Min(x, 1 - x),
            top = Math.Min(y, 1 - y);
        var ink = new Ink("F4EDE0");
        ink.Shade(0.97 + 0.04 * Noise.At((int)(u * 3), (int)(v * 3)));
        ink.Glaze("B9AEA2", 1 - Rise(0.008, 0.022, Math.Min(left, top)));
        // Below zero within a triangle at each corner of a tile. The triangles of four neighbours
        // meet and form one small diamond.
        var corner = left + top - 0.24;
        ink.Glaze("B9AEA2", 1 - Rise(0.012, 0.03, corner));
        // Must follow the joint colour, which has just filled the whole corner. It covers only the
        // inside and leaves a thin joint around the dark tile.
        ink.Glaze("7D5589", 1 - Rise(-0.012, 0, corner));
        return ink;
    }

    /// <summary>Glazed wall tiles, two by two, nearly white.</summary>
    public static Color WallTiles(double u, double v)
    {
        double x = Wrap(u * 2, 1),
            y = Wrap(v * 2, 1),
            edge = Math.Min(Math.Min(x, 1 - x), Math.Min(y, 1 - y));
        var grey = 0.965 + 0.03 * Noise.At((int)(u * 2), (int)(v * 2), 4);
        // The upper and left rims catch the light, and the others are in shade.
        grey *= 1 + 0.04 * Rise(0.10, 0.05, edge) * (x + y < 1 ? 1 : -1);
        var ink = new Ink(Grey(grey));
        ink.Glaze("BDB8B3", 1 - Rise(0.012, 0.03, edge));
        return ink;
    }

    /// <summary>Flat stones of many shapes with moss between them.</summary>
    public static Drawn.Function Flags(Color light, Color dark, Color joint) =>
        (u, v) =>
        {
            var (id, edge) = Cell(u * 5, v * 5, 5, 0.62);
            var ink = new Ink(light.Towards(dark, (float)Noise.At(id, 4)));
            // The second factor lightens a band just inside the joint, as if the stone's rim were
            // worn round.
            ink.Shade((0.92 + 0.14 * Noise.Cloud(u, v, 12, 12, 4, 2)) * (1 + 0.08 * Rise(0.16, 0.07, edge)));
            ink.Glaze(joint, 1 - Rise(0.05, 0.10, edge));
            return ink;
        };

    public static Drawn.Function Bricks(Color one, Color other, Color mortar) =>
        (u, v) =>
        {
            var row = (int)(v * 8);
            // Odd rows are moved by half a brick.
            double x = u * 3 + row % 2 * 0.5,
                y = v * 8 - row,
                across = x - Math.Floor(x);
            // The remainder gives a brick cut by the right edge the same tone as its other half on
            // the left. In row 1, u = 0.95 gives x = 3.35 and u = 0.05 gives 0.65, and both count
            // as column 0.
            var ink = new Ink(one.Towards(other, (float)Noise.At((int)Math.Floor(x) % 3, row, 5)));
            ink.Shade(0.9 + 0.2 * Noise.Cloud(u, v, 24, 24, 3, 2));
            // A brick is a third of the picture wide and an eighth high, about 2.7 to 1, so the
            // factor makes upright and level joints about equally thick.
            var edge = Math.Min(Math.Min(across, 1 - across) * 2.8, Math.Min(y, 1 - y));
            ink.Glaze(mortar, 1 - Rise(0.05, 0.13, edge + 0.03 * Noise.Cloud(u, v, 30, 30, 2, 4)));
            return ink;
        };

    /// <summary>Plaster and other things that are only a little uneven.</summary>
    public static Drawn.Function Rough(double unevenness, int size) =>
        (u, v) =>
            Grey(
                0.95
                    + unevenness * (Noise.Cloud(u, v, size, size, 6, 1) - 0.5)
                    + unevenness * 0.5 * (Noise.Cloud(u, v, size * 12, size * 12, 2, 4) - 0.5)
            );

    /// <summary>Grains of sand, some of them dark and some bright.</summary>
    public static Color Sand(double u, double v)
    {
        var grain = Noise.Cloud(u, v, 84, 84, 1, 3) - 0.5;
        // Only the extremes of the noise show: values above 0.2 darken a grain, and values below
        // -0.2 brighten it.
        return Grey(0.94 + 0.1 * (Noise.Cloud(u, v, 5, 5, 2, 8) - 0.5) - 0.15 * Rise(0.2, 0.36, grain) + 0.1 * Rise(0.2, 0.34, -grain));
    }

    /// <summary>Returns the nearest of some scattered points, and the distance to the border between its cell and the next.</summary>
    public static (int Id, double Edge) Cell(double x, double y, int count, double scatter)
    {
        double nearest = 9,
            second = 9;
        var id = 0;
        // Each cell holds one point, moved from its middle by `scatter`, so the nearest may lie in
        // a neighbouring cell and all nine must be searched.
        for (var j = -1; j <= 1; j++)
        for (var i = -1; i <= 1; i++)
        {
            int column = (int)Math.Floor(x) + i,
                row = (int)Math.Floor(y) + j;
            // The wrapped indices choose the noise while the plain ones give the position, so the
            // pattern repeats after `count` cells without a seam.
            int whole = (column % count + count) % count,
                wholeRow = (row % count + count) % count;
            var distance = new Spot(
                column + 0.5 + scatter * (Noise.At(whole, wholeRow, 1) - 0.5) - x,
                row + 0.5 + scatter * (Noise.At(whole, wholeRow, 2) - 0.5) - y
            ).Length;
            if (distance < nearest)
            {
                // The old nearest must be saved as the second before it is overwritten.
                second = nearest;
                nearest = distance;
                id = whole * count + wholeRow;
            }
            else if (distance < second)
                second = distance;
        }
        // The difference is 0 where two points are equally near, which is the border, and grows
        // towards the middle of the cell.
        return (id, second - nearest);
    }

    public static Color Grey(double grey) => new((float)grey, (float)grey, (float)grey);

    public static Color Grey(double r, double g, double b) => new((float)r, (float)g, (float)b);
}
