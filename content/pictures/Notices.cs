/*
 * Paints flat pictures with writing, one point at a time: a method takes (u, v), stretches it to
 * the picture's proportions as `p`, and lays coats on an Ink that starts as the paper colour.
 * Later coats cover earlier ones, so the order of the calls is the order of the layers. Shapes are
 * distances below 0 inside: Math.Min joins two, Math.Max keeps their overlap, and Math.Abs(d) - t
 * turns one into an outline. Words go through Lettering.Write, which leaves a character without
 * strokes blank, as it does a space. RoomSign differs in returning a painting function for a given
 * text.
 */
using static Content.Pictures.Lettering;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Everything there is to read on her walls and lawns: rules, charts, a calendar full of Mondays.</summary>
static class Notices
{
    /// <summary>A plan of house and garden for her guests under twelve.</summary>
    public static Color WhereToPlay(double u, double v)
    {
        // y grows downwards from -1 to 1, and x runs from -1.3 to 1.3, so shapes keep their
        // proportions on a picture 1.3 times as wide as it is high.
        Spot p = (u * 2.6 - 1.3, v * 2 - 1);
        const double Edge = 0.012;
        var ink = new Ink("F6EBD0");
        ink.Shade(0.95 + 0.08 * Noise.Cloud(u, v, 9, 7, 3, 2));
        Write(ref ink, p, "WHERE CHILDREN", (0, -0.88), 0.16, "5B2F66", centered: true);
        Write(ref ink, p, "MAY PLAY", (0, -0.64), 0.16, "5B2F66", centered: true);
        ink.Coat("C3D69A", Box(p, (0, 0.26), 1.10, 0.58, 0.03), Edge);
        (double X, double Y, double Wide, double High)[] rooms =
        [
            (-0.62, 0.06, 0.24, 0.26),
            (-0.62, 0.50, 0.24, 0.18),
            (-0.26, 0.18, 0.12, 0.50 - 0.12),
            (0.10, 0.00, 0.24, 0.20),
            (0.10, 0.44, 0.24, 0.24),
        ];
        // A room is given by its centre and half its size, as Box expects. Neighbours share a
        // wall: the first ends at y = 0.06 + 0.26 = 0.32, where the second begins at 0.50 - 0.18.
        foreach (var (x, y, wide, high) in rooms)
        {
            var room = Box(p, (x, y), wide, high);
            ink.Coat("FBF4E2", room, Edge);
            ink.Coat("5B2F66", Math.Abs(room) - 0.014, Edge);
            double across = wide * 0.62,
                down = high * 0.62;
            // The cross reaches 62% of the way from the centre to the walls, so it never touches
            // them.
            ink.Coat(
                "D8402F",
                Math.Min(Line(p, (x - across, y - down), (x + across, y + down)), Line(p, (x - across, y + down), (x + across, y - down)))
                    - 0.020,
                Edge
            );
        }
        ink.Coat("3E9A46", Box(p, (0.96, 0.70), 0.035, 0.035), Edge);
        // A shaft and two short strokes meet at the arrow's tip (0.92, 0.60), just short of the
        // green patch, whose upper left corner is at (0.925, 0.665).
        ink.Coat(
            "D8402F",
            Math.Min(
                Line(p, (0.74, 0.34), (0.92, 0.60)),
                Math.Min(Line(p, (0.92, 0.60), (0.92, 0.48)), Line(p, (0.92, 0.60), (0.81, 0.56)))
            ) - 0.014,
            Edge
        );
        Write(ref ink, p, "HERE", (0.76, 0.14), 0.13, "D8402F", centered: true);
        return ink;
    }

    /// <summary>A chart to measure children by. None of its results is a good one.</summary>
    public static Color Growth(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 6);
        const double Edge = 0.03;
        var ink = new Ink(((Color)"FFF3CF").Towards("F9D98A", (float)v));
        // Folding x mirrors the stripe, so one distance paints both side borders, where x is
        // beyond 0.90 or -0.90.
        ink.Coat(Palette.SkyBlue, 0.90 - p.Folded.X, Edge);
        // The marks run from y = 0.3 to 0.3 + 27 * 0.2 = 5.7, and every fifth one, starting with
        // the first, is longer.
        for (var mark = 0; mark < 28; mark++)
            ink.Coat(Palette.Timber, Line(p, (-0.86, 0.3 + mark * 0.2), (mark % 5 == 0 ? -0.40 : -0.64, 0.3 + mark * 0.2), 0.018), Edge);
        ReadOnlySpan<(string Says, double At, Color Color)> results =
        [
            ("TOO", 0.45, Palette.Tomato),
            ("TALL", 0.80, Palette.Tomato),
            ("STILL", 2.45, Palette.Teal),
            ("NO", 2.80, Palette.Teal),
            ("TOO", 4.65, "8A4FA0"),
            ("SMALL", 5.00, "8A4FA0"),
        ];
        // The words must fit between the long marks, which end at x = -0.40, and the border at
        // 0.90. SMALL, the widest, takes 5 * 0.8 * 0.27 = 1.08, from -0.30 to 0.78.
        foreach (var (says, at, color) in results)
            Write(ref ink, p, says, (0.24, at), 0.27, color, weight: 0.11, centered: true, edge: Edge);
        return ink;
    }

    /// <summary>Cross-stitch on linen.</summary>
    public static Color Sampler(double u, double v)
    {
        const int Columns = 48,
            Rows = 40;
        // The whole numbers name the stitch that holds this point. The tests below choose one
        // thread for the entire stitch, and a later match replaces an earlier one.
        int x = (int)(u * Columns),
            y = (int)(v * Rows);
        var ink = new Ink("F1E6CC");
        ink.Shade(0.94 + 0.05 * Math.Sin(u * Columns * Math.Tau) * Math.Sin(v * Rows * Math.Tau));

        Color? thread = null;
        if (Stitched("SHHH!", x, y, 9, 9))
            thread = "6B2F72";
        int side = Math.Min(x - 2, Columns - 3 - x),
            end = Math.Min(y - 2, Rows - 3 - y);
        // The smaller value is 0 only on the rectangle through columns 2 and 45 and rows 2 and 37;
        // outside it the value is negative, so the lines stop at the corners.
        if (Math.Min(side, end) == 0)
            thread = (x + y) % 3 == 0 ? "D99A2B" : "8A4F8F";
        // A house, symmetrical about column 24. Its roof widens from 1 stitch in row 21 to 9 in
        // row 25, the walls below are 9 wide, and the door comes after them because it replaces
        // wall stitches.
        int across = Math.Abs(x - 24),
            down = y - 21;
        if (down is >= 0 and < 5 && across <= down)
            thread = "8A4F8F";
        if (down is >= 5 and < 11 && across <= 4)
            thread = "D99A2B";
        if (down is >= 8 and < 11 && across <= 1)
            thread = "5A3524";
        // Taking the distance from 12 a second time puts a tree on both sides of the house, at
        // columns 12 and 36. The whole-number division widens it only on every second row.
        int tree = Math.Abs(across - 12);
        if (down is >= 0 and < 9 && tree <= down / 2)
            thread = "5E8A50";
        if (down is >= 9 and < 11 && tree == 0)
            thread = "6B4527";
        if (y == 32 && x is > 6 and < 41)
            thread = "5E8A50";
        if (y == 6 && x is > 6 and < 41 && x % 4 == 1)
            thread = "C9483A";
        if (thread is { } color)
        {
            double fx = u * Columns - x,
                fy = v * Rows - y;
            // The two terms are 0 on the diagonals of the stitch, so their minimum draws an X. In
            // the middle of a side, such as (0.5, 0), it is 0.5 - 0.28 = 0.22, and the linen stays
            // bare.
            ink.Coat(color, Math.Min(Math.Abs(fx - fy), Math.Abs(fx + fy - 1)) - 0.28, 0.12);
        }
        return ink;

        // Letters are five by seven stitches, made from the strokes of `Lettering`.
        static bool Stitched(string text, int x, int y, int left, int top)
        {
            // The right side needs no test, because Write paints nothing beyond the last letter.
            if (y < top || y > top + 6 || x < left)
                return false;
            var ink = new Ink(Color.Black);
            // Tests one stitch by writing the text in white on black at that spot. A letter takes
            // 6 stitches, 5 and a gap. Column 4 falls at 0.61 and its stroke at 0.66, within the
            // weight of 0.07; column 5, at 0.75, misses it.
            Write(ref ink, ((x - left) / 6.0 * 0.8 + 0.08, (y - top) / 6.0), text, (0, 0), 1, Color.White, weight: 0.07, edge: 0.001);
            return ink.Color.R > 0.5f;
        }
    }

    public static Color Rules(double u, double v)
    {
        Spot p = (u, v * 1.43);
        var ink = new Ink("F6ECD4");
        ink.Shade(0.96 + 0.06 * Noise.Cloud(u, v, 5, 7, 4, 2));
        ink.Coat(Palette.Plum, Math.Abs(Box(p, (0.5, 0.715), 0.45, 0.665)) - 0.008, 0.005);
        Write(ref ink, p, "HOUSE", (0.5, 0.12), 0.13, Palette.Plum, weight: 0.10, centered: true, edge: 0.005);
        Write(ref ink, p, "RULES", (0.5, 0.29), 0.13, Palette.Plum, weight: 0.10, centered: true, edge: 0.005);
        ReadOnlySpan<string> lines = ["1. NO.", "2. NO.", "3. STOP IT.", "4. SEE 1."];
        for (var i = 0; i < lines.Length; i++)
            Write(ref ink, p, lines[i], (0.13, 0.56 + i * 0.17), 0.085, Palette.DarkPlum, weight: 0.08, edge: 0.005);
        return ink;
    }

    public static Color Diploma(double u, double v)
    {
        Spot p = (u * 1.39, v);
        var ink = new Ink("FBF1DA");
        ink.Coat(Palette.Gilt, Math.Abs(Box(p, (0.695, 0.5), 0.64, 0.44)) - 0.012, 0.006);
        Write(ref ink, p, "STRICTEST", (0.695, 0.16), 0.12, Palette.DarkPlum, centered: true, edge: 0.006);
        Write(ref ink, p, "TEACHER", (0.695, 0.34), 0.12, Palette.DarkPlum, centered: true, edge: 0.006);
        Write(ref ink, p, "31 YEARS RUNNING", (0.695, 0.56), 0.065, "8A6A48", centered: true, edge: 0.006);
        // The seal's rim swings between 0.0675 and 0.0825, so the gold disc of 0.045 leaves a red
        // border all round.
        ink.Coat("C9382E", Flower(p - (0.30, 0.80), 0.075, 12, 0.10), 0.006);
        ink.Coat(Palette.Gold, (p - (0.30, 0.80)).Length - 0.045, 0.006);
        ink.Coat(Palette.DarkPlum, Line(p, (0.75, 0.82), (1.15, 0.80), 0.004), 0.006);
        return ink;
    }

    public static Color Blackboard(double u, double v)
    {
        Spot p = (u * 2, v);
        var ink = new Ink("3E5A50");
        ink.Shade(0.92 + 0.2 * Noise.Cloud(u, v, 5, 4, 4, 2));
        // The chalk takes on up to half of the board's colour, varying from point to point, so
        // that the strokes look grainy.
        var chalk = ((Color)"EFEBDD").Towards("3E5A50", (float)(0.5 * Noise.Cloud(u, v, 120, 60, 2, 1)));
        for (var i = 0; i < 4; i++)
            Write(ref ink, p, "I WILL NOT GIGGLE", (0.10 + 0.012 * i, 0.10 + i * 0.19), 0.105, chalk, weight: 0.07, edge: 0.012);
        // Somebody got bored in the last line.
        Write(ref ink, p, "I WILL", (0.17, 0.86), 0.09, chalk, weight: 0.07, edge: 0.012);
        Spot face = p - (1.78, 0.72);
        ink.Coat(chalk, Math.Abs(face.Length - 0.12) - 0.007, 0.01);
        ink.Coat(chalk, (face.Folded - (0.04, -0.03)).Length - 0.012, 0.01);
        // Only the part of the ring more than 0.02 below the face's centre is kept, which makes a
        // smile.
        ink.Coat(chalk, Math.Max(Math.Abs(face.Length - 0.07) - 0.006, 0.02 - face.Y), 0.01);
        return ink;
    }

    /// <summary>A calendar on which every day is a Monday.</summary>
    public static Color Calendar(double u, double v)
    {
        // The upper 42% is another picture; dividing v by 0.42 stretches that strip to the full
        // range from 0 to 1.
        if (v < 0.42)
            return Prints.School(dusk: false)(u, v / 0.42);
        var ink = new Ink("FFF8E8");
        ink.Coat("C9483A", Box((u, v), (0.5, 0.475), 0.5, 0.04));
        Write(ref ink, (u, v * 1.42), "MONDAY", (0.5, 0.645), 0.062, Color.White, weight: 0.10, centered: true, edge: 0.008);
        if (u is < 0.06 or > 0.94 || v is < 0.55 or > 0.96)
            return ink;
        double x = (u - 0.06) / 0.88 * 7,
            y = (v - 0.55) / 0.41 * 5;
        // Within the grid of 7 by 5 days, `day` is the position from the centre of its own cell,
        // so one box is repeated for all of them.
        Spot day = (Tile(x, 1), Tile(y, 1));
        ink.Coat("6B5A66", Box(day, (0, 0), 0.16, 0.20, 0.06), 0.12);
        // The cell numbers limit the ring to the middle day. With its soft edge it reaches 0.40 +
        // 0.05 + 0.04 = 0.49, just inside the cell's 0.5.
        if ((int)x == 3 && (int)y == 2)
            ink.Coat("E8503A", Math.Abs(day.Length - 0.40) - 0.05, 0.08);
        return ink;
    }

    public static Color EyeChart(double u, double v)
    {
        Spot p = (u, v * 1.45);
        var ink = new Ink("FBF8F0");
        ReadOnlySpan<(string Text, double Top, double Height)> lines =
        [
            ("I", 0.08, 0.24),
            ("SEE", 0.40, 0.17),
            ("WHAT", 0.65, 0.13),
            ("YOU DO", 0.85, 0.095),
            ("THERE", 1.02, 0.07),
            ("YES YOU", 1.15, 0.05),
        ];
        foreach (var row in lines)
            Write(ref ink, p, row.Text, (0.5, row.Top), row.Height, Palette.Ink, weight: 0.10, centered: true, edge: 0.006);
        return ink;
    }

    /// <summary>Two shoe prints, crossed out.</summary>
    public static Color KeepOff(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2 - 1);
        var ink = new Ink("F5E8C8");
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-0.18, -0.14), (0.24, 0.02)])
        {
            ink.Coat("5A2E66", Oval(p, (x, y), 0.16, 0.26));
            ink.Coat("5A2E66", Oval(p, (x, y + 0.44), 0.11, 0.12));
        }
        ink.Coat("C9382E", Math.Abs(p.Length - 0.82) - 0.075);
        // The ends of the bar are 0.81 from the centre, inside the ring's band from 0.745 to
        // 0.895, so the two join without a gap.
        ink.Coat("C9382E", Line(p, (-0.57, -0.57), (0.57, 0.57), 0.07));
        return ink;
    }

    /// <summary>An enamel door sign with a golden border, twice as wide as it is high. Each word has a line of its own.</summary>
    public static Drawn.Function RoomSign(string says)
    {
        const double Wide = 2.08,
            Line = 0.4;
        // Words and letter size are worked out once and kept by the returned function. A letter is
        // 0.8 of its height wide, so a single word takes at most 2.15 * 0.8 = 1.72 of the 1.90
        // between the borders; ten letters give a height of 0.215.
        var words = says.Split(' ');
        // A single word is written as large as will fit.
        var letter = words.Length > 1 ? 0.25 : Math.Min(0.42, 2.15 / says.Length);
        return (u, v) =>
        {
            Spot p = (u * Wide, v);
            var ink = new Ink(Palette.DarkPlum);
            ink.Coat(Palette.Gold, Math.Abs(Box(p, (Wide / 2, 0.5), Wide / 2 - 0.09, 0.41)) - 0.012, 0.01);
            for (var i = 0; i < words.Length; i++)
            {
                // Centres the block of lines on 0.5: two words start at 0.175 and 0.575. `Line` is
                // the spacing here, not the method of Shape.
                var top = 0.5 - letter / 2 + (i - (words.Length - 1) / 2.0) * Line;
                Write(ref ink, p, words[i], (Wide / 2, top), letter, Palette.Ivory, weight: 0.11, centered: true);
            }
            return ink;
        };
    }

    public static Color Newspaper(double u, double v)
    {
        Spot p = (u, v * 1.33);
        var ink = new Ink("ECE6DA");
        Write(ref ink, p, "DAILY FROWN", (0.5, 0.05), 0.095, Palette.Ink, weight: 0.10, centered: true, edge: 0.006);
        ink.Coat(Palette.Ink, Math.Abs(p.Y - 0.19) - 0.004, 0.004);
        Write(ref ink, p, "FUN BANNED", (0.5, 0.23), 0.085, Palette.Ink, weight: 0.09, centered: true, edge: 0.006);
        ink.Coat("9A948C", Box(p, (0.28, 0.53), 0.20, 0.15), 0.006);
        ink.Coat("D8D2C8", Oval(p, (0.28, 0.50), 0.07, 0.10), 0.006);
        ink.Coat("55505A", Oval(p, (0.28, 0.40), 0.06, 0.05), 0.006);
        // Grey bars stand for the columns of text, leaving out the photograph's corner. Noise
        // blanks about one in seven pieces, 1/14 wide, as gaps between words: a distance of 1
        // hides the bar, while -1 leaves it as it is.
        if (p.Y is > 0.38 and < 1.27 && (p.X > 0.53 || p.Y > 0.72) && p.X is > 0.07 and < 0.93)
            ink.Coat(
                "8A857E",
                Math.Max(Math.Abs(Tile(p.Y, 0.036)) - 0.007, Noise.At((int)(p.Y / 0.036), (int)(p.X * 14), 2) < 0.14 ? 1 : -1),
                0.006
            );
        return ink;
    }
}
