using static Content.Pictures.Lettering;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>What hangs framed on her walls, and other printed or painted things: dials, signs, screens.</summary>
static class Prints
{
    /// <summary>Her old school on its hill, with a cloud of its own.</summary>
    public static Drawn.Function School(bool dusk) =>
        (u, v) =>
        {
            Spot p = (u * 1.4, v);
            const double Edge = 0.008;
            var ink = new Ink(
                dusk
                    ? ((Color)"7B5C92").Towards("F0B070", (float)Math.Clamp(v * 1.8, 0, 1))
                    : ((Color)"9DB8B8").Towards("F2D8A0", (float)Math.Clamp(v * 1.7, 0, 1))
            );
            ink.Coat(dusk ? "FFE9B0" : "FFF4D0", (p - (1.0, 0.24)).Length - 0.06, Edge);
            ink.Coat(dusk ? "6B5A86" : "8FA68E", 0.52 - 0.10 * Math.Sin(u * 5 + 0.6) - 0.05 * Math.Sin(u * 11) - v, Edge);
            ink.Coat(dusk ? "4B4468" : "6B8A5C", 0.66 - 0.07 * Math.Sin(u * 4.2 + 2.4) - v, Edge);

            Color roof = dusk ? "3A2446" : "6B3E70",
                wall = dusk ? "B89A8A" : "EAD9B4",
                window = dusk ? "FFD98A" : "7B5A3A";
            ink.Coat(wall, Box(p, (0.45, 0.58), 0.13, 0.07), Edge);
            ink.Coat(roof, Leaf(p, (0.28, 0.515), (0.62, 0.515), 0.06, 0.6), Edge);
            ink.Coat(wall, Box(p, (0.53, 0.50), 0.034, 0.15), Edge);
            ink.Coat(
                roof,
                Math.Max(Math.Abs(p.X - 0.53) - 0.05 * Math.Max(0, (p.Y - 0.18) / 0.17), Math.Max(p.Y - 0.35, 0.18 - p.Y)),
                Edge
            );
            for (var i = 0; i < 4; i++)
                ink.Coat(window, Box(p, (0.35 + i * 0.04, 0.585), 0.011, 0.020), Edge);
            ink.Coat(window, Box(p, (0.53, 0.44), 0.012, 0.022, 0.01), Edge);

            // Nowhere else does it rain.
            for (var i = 0; i < 5; i++)
                ink.Coat(dusk ? "5A4A70" : "8E97A6", Oval(p, (0.36 + i * 0.075, 0.13 - 0.02 * (i % 2)), 0.065, 0.045), Edge);
            for (var i = 0; i < 9; i++)
                ink.Coat(
                    dusk ? "8A7AA8" : "AEB8C4",
                    Line(p, (0.34 + i * 0.042, 0.20 + 0.03 * (i % 3)), (0.325 + i * 0.042, 0.24 + 0.03 * (i % 3)), 0.002),
                    0.005
                );

            ink.Coat(dusk ? "35324E" : "4E6E48", 0.80 - 0.05 * Math.Sin(u * 3.5 + 4) + 0.02 * Math.Sin(u * 17) - v, Edge);
            for (var i = 0; i < 5; i++)
            {
                Spot foot = (0.08 + i * 0.30 + 0.05 * Noise.At(i, 1), 0.84);
                ink.Coat(dusk ? "2A2840" : "3E5B3C", Leaf(p, foot, foot - (0, 0.24), 0.036, 0.6), Edge);
            }
            if (v > 0.66)
                ink.Coat("D9BE8C", Math.Abs(u - 0.38 - 0.18 * Math.Sin((v - 0.6) * 6)) - 0.10 * (v - 0.63), Edge);
            ink.Shade(0.93 + 0.14 * Noise.Cloud(u, v, 40, 28, 2, 8));
            return ink;
        };

    /// <summary>Her idea of a still life: one cabbage, one fork.</summary>
    public static Color Cabbage(double u, double v)
    {
        Spot p = (u * 2.46 - 1.23, v * 2 - 1);
        var ink = new Ink(((Color)"6B5444").Towards("2E2226", (float)Math.Clamp((p + (0.5, 0.4)).Length * 0.6, 0, 1)));
        ink.Coat("8A6A48", 0.42 - p.Y, 0.01);
        ink.Coat("F4EDE0", Oval(p, (0, 0.52), 0.78, 0.20), 0.012);
        ink.Coat("C9BFD0", Math.Abs(Oval(p, (0, 0.52), 0.70, 0.165)) - 0.010, 0.012);
        ReadOnlySpan<(double X, double Y, double Size, string Green)> leaves =
        [
            (-0.30, 0.22, 0.36, "5E8446"),
            (0.32, 0.20, 0.36, "567A42"),
            (-0.14, 0.06, 0.36, "7FA45A"),
            (0.17, 0.07, 0.35, "88AE62"),
            (0.01, 0.20, 0.30, "A8C87E"),
        ];
        foreach (var leaf in leaves)
        {
            Spot own = p - (leaf.X, leaf.Y);
            var rim = Flower(own, leaf.Size, 9, 0.05);
            ink.Coat(leaf.Green, rim, 0.012);
            if (rim < 0)
                ink.Shade(1.10 - 0.5 * (own + (0.12, 0.16)).Length);
            for (var vein = -2; vein <= 2; vein++)
                ink.Coat(
                    ((Color)leaf.Green).Towards("E8F0C8", 0.55f),
                    Math.Max(Line(own, (0, leaf.Size), (vein * 0.12, -0.7 * leaf.Size + 0.05 * Math.Abs(vein)), 0.006), rim),
                    0.008
                );
        }
        ink.Coat("C9CDD6", Line(p, (0.95, 0.72), (0.95, 0.05), 0.020), 0.01);
        for (var i = -1; i <= 1; i++)
            ink.Coat("C9CDD6", Line(p, (0.95 + i * 0.045, 0.05), (0.95 + i * 0.045, -0.16), 0.012), 0.01);
        ink.Shade(0.95 + 0.1 * Noise.Cloud(u, v, 30, 24, 2, 3));
        return ink;
    }

    /// <summary>Her flagship. Even the waves keep their rows.</summary>
    public static Color Ship(double u, double v)
    {
        Spot p = (u * 2.66 - 1.33, v * 2 - 1);
        const double Edge = 0.012;
        var ink = new Ink(((Color)"5E7C96").Towards("F6CF92", (float)Math.Clamp(v * 1.7, 0, 1)));
        ink.Coat("FFF0C4", Oval(p, (0.82, -0.10), 0.17, 0.17), Edge);
        ink.Glaze("8C6A86", 0.55 * Rise(0.52, 0.72, Noise.Cloud(u, v, 7, 12, 3, 6)) * (1 - v));
        ReadOnlySpan<string> water = ["7FA6A8", "5B8A94", "417480", "2F5E6C", "234A58"];
        for (var row = 0; row < water.Length; row++)
        {
            if (row == 2)
                Flagship(ref ink, p);
            var crest = 0.16 + row * 0.17 - 0.055 * Math.Abs(Math.Sin(p.X * 6.5 + row * 1.57));
            ink.Coat(water[row], crest - p.Y, Edge);
            ink.Coat("E4EFEA", Math.Abs(p.Y - crest - 0.012) - 0.007, Edge);
        }
        ink.Shade(0.94 + 0.12 * Noise.Cloud(u, v, 36, 27, 2, 8));
        return ink;

        static void Flagship(ref Ink ink, Spot p)
        {
            ink.Coat("5A3426", Math.Max(Oval(p, (-0.16, 0.16), 0.62, 0.42), 0.17 - p.Y), Edge);
            ink.Coat("5A3426", Box(p, (-0.60, 0.10), 0.13, 0.12), Edge);
            ink.Coat("D9A23A", Math.Max(Math.Abs(p.Y - 0.22) - 0.018, Oval(p, (-0.16, 0.16), 0.62, 0.42)), Edge);
            foreach (var (x, top) in (ReadOnlySpan<(double, double)>)[(-0.46, -0.52), (-0.06, -0.80), (0.28, -0.46)])
            {
                ink.Coat("3E2620", Line(p, (x, 0.2), (x, top), 0.014), Edge);
                var height = 0.06 - top;
                for (var sail = 0; sail < 2; sail++)
                {
                    Spot middle = (x + 0.05, top + height * (0.32 + sail * 0.42));
                    var belly = new Spot(p.X - 0.06 * (1 - Math.Pow((p.Y - middle.Y) / (height * 0.2), 2)), p.Y);
                    ink.Coat(sail == 0 ? "8A5294" : "F6ECD6", Box(belly, middle, 0.11 + sail * 0.05, height * 0.18, 0.02), Edge);
                }
                ink.Coat("E5503C", Leaf(p, (x, top), (x - 0.20, top - 0.05), 0.035), Edge);
            }
            Write(ref ink, p, "V", (0.055, -0.62), 0.17, "F3CE6A", weight: 0.11, centered: true);
        }
    }

    /// <summary>An apple for the teacher, marked.</summary>
    public static Color Apple(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2.4 - 1.2);
        const double Edge = 0.012;
        var ink = new Ink(((Color)"6C8074").Towards("2A3A38", (float)Math.Clamp((p + (0.4, 0.5)).Length * 0.55, 0, 1)));
        ink.Coat("9A6B42", 0.50 - p.Y, Edge);
        ink.Coat("7C5232", Math.Abs(p.Y - 0.52) - 0.018, Edge);
        ink.Glaze("20181C", 0.5 * (1 - Rise(-0.06, 0.16, Oval(p, (0.16, 0.70), 0.62, 0.12))));
        // The ruler stands to attention behind it.
        ink.Coat("E8BE62", Box(p, (0.70, -0.14), 0.085, 0.74, 0.01), Edge);
        for (var mark = 0; mark < 17; mark++)
            ink.Coat(
                "6A4428",
                Line(p, (0.785, -0.82 + mark * 0.085), (0.785 - (mark % 4 == 0 ? 0.09 : 0.05), -0.82 + mark * 0.085), 0.006),
                Edge
            );
        Spot own = (p.X + 0.08, p.Y - 0.16);
        var skin = Math.Min(Oval(own.Folded, (0.19, 0), 0.33, 0.46), Oval(own, (0, 0.12), 0.40, 0.42));
        ink.Coat("C9362E", skin, Edge);
        if (skin < 0)
            ink.Shade(1.22 - 0.62 * (own + (0.20, 0.22)).Length);
        ink.Coat("F7B7A0", Math.Max(Leaf(own, (-0.36, 0.02), (-0.20, -0.30), 0.05), skin), 0.04);
        ink.Coat("4A2E22", Line(own, (0, -0.36), (0.07, -0.62), 0.020), Edge);
        ink.Coat("6E9A4E", Leaf(own, (0.06, -0.52), (0.38, -0.66), 0.085), Edge);
        ink.Coat("E9DCC0", Line(own, (0.05, -0.55), (0.30, 0.10), 0.006), Edge);
        ink.Coat("FBF3DF", Box(p, (0.24, 0.36), 0.20, 0.135, 0.02), Edge);
        Write(ref ink, p, "C+", (0.255, 0.27), 0.18, "C9362E", weight: 0.10, centered: true);
        ink.Shade(0.95 + 0.1 * Noise.Cloud(u, v, 24, 30, 2, 4));
        return ink;
    }

    /// <summary>A plan of house and garden for her guests under twelve.</summary>
    public static Color WhereToPlay(double u, double v)
    {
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
        foreach (var (x, y, wide, high) in rooms)
        {
            var room = Box(p, (x, y), wide, high);
            ink.Coat("FBF4E2", room, Edge);
            ink.Coat("5B2F66", Math.Abs(room) - 0.014, Edge);
            double across = wide * 0.62,
                down = high * 0.62;
            ink.Coat(
                "D8402F",
                Math.Min(Line(p, (x - across, y - down), (x + across, y + down)), Line(p, (x - across, y + down), (x + across, y - down)))
                    - 0.020,
                Edge
            );
        }
        ink.Coat("3E9A46", Box(p, (0.96, 0.70), 0.035, 0.035), Edge);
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

    /// <summary>A chart to measure children by. It has no good result.</summary>
    public static Color Growth(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 6);
        const double Edge = 0.03;
        var ink = new Ink(((Color)"FFF3CF").Towards("F9D98A", (float)v));
        ink.Coat("5DB9EC", 0.90 - p.Folded.X, Edge);
        for (var mark = 0; mark < 28; mark++)
            ink.Coat("6A4258", Line(p, (-0.86, 0.3 + mark * 0.2), (mark % 5 == 0 ? -0.40 : -0.64, 0.3 + mark * 0.2), 0.018), Edge);
        ReadOnlySpan<(string Says, double At, string Color)> results =
        [
            ("TOO", 0.45, "E5503C"),
            ("TALL", 0.80, "E5503C"),
            ("STILL", 2.45, "2BB5B0"),
            ("NO", 2.80, "2BB5B0"),
            ("TOO", 4.65, "8A4FA0"),
            ("SMALL", 5.00, "8A4FA0"),
        ];
        foreach (var (says, at, color) in results)
            Write(ref ink, p, says, (0.24, at), 0.27, color, weight: 0.11, centered: true, edge: Edge);
        return ink;
    }

    /// <summary>Cross-stitch on linen.</summary>
    public static Color Sampler(double u, double v)
    {
        const int Columns = 48,
            Rows = 40;
        int x = (int)(u * Columns),
            y = (int)(v * Rows);
        var ink = new Ink("F1E6CC");
        ink.Shade(0.94 + 0.05 * Math.Sin(u * Columns * Math.Tau) * Math.Sin(v * Rows * Math.Tau));

        Color? thread = null;
        if (Stitched("SHHH!", x, y, 9, 9))
            thread = "6B2F72";
        int side = Math.Min(x - 2, Columns - 3 - x),
            end = Math.Min(y - 2, Rows - 3 - y);
        if (Math.Min(side, end) == 0)
            thread = (x + y) % 3 == 0 ? "D99A2B" : "8A4F8F";
        int across = Math.Abs(x - 24),
            down = y - 21;
        if (down is >= 0 and < 5 && across <= down)
            thread = "8A4F8F";
        if (down is >= 5 and < 11 && across <= 4)
            thread = "D99A2B";
        if (down is >= 8 and < 11 && across <= 1)
            thread = "5A3524";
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
            ink.Coat(color, Math.Min(Math.Abs(fx - fy), Math.Abs(fx + fy - 1)) - 0.28, 0.12);
        }
        return ink;

        // Letters of five by seven stitches, taken from the strokes.
        static bool Stitched(string text, int x, int y, int left, int top)
        {
            if (y < top || y > top + 6 || x < left)
                return false;
            var ink = new Ink(Color.Black);
            Write(ref ink, ((x - left) / 6.0 * 0.8 + 0.08, (y - top) / 6.0), text, (0, 0), 1, Color.White, weight: 0.07, edge: 0.001);
            return ink.Color.R > 0.5f;
        }
    }

    public static Color Rules(double u, double v)
    {
        Spot p = (u, v * 1.43);
        var ink = new Ink("F6ECD4");
        ink.Shade(0.96 + 0.06 * Noise.Cloud(u, v, 5, 7, 4, 2));
        ink.Coat("6A3B72", Math.Abs(Box(p, (0.5, 0.715), 0.45, 0.665)) - 0.008, 0.005);
        Write(ref ink, p, "HOUSE", (0.5, 0.12), 0.13, "6A3B72", weight: 0.10, centered: true, edge: 0.005);
        Write(ref ink, p, "RULES", (0.5, 0.29), 0.13, "6A3B72", weight: 0.10, centered: true, edge: 0.005);
        ReadOnlySpan<string> lines = ["1. NO.", "2. NO.", "3. STOP IT.", "4. SEE 1."];
        for (var i = 0; i < lines.Length; i++)
            Write(ref ink, p, lines[i], (0.13, 0.56 + i * 0.17), 0.085, "47264F", weight: 0.08, edge: 0.005);
        return ink;
    }

    public static Color Diploma(double u, double v)
    {
        Spot p = (u * 1.39, v);
        var ink = new Ink("FBF1DA");
        ink.Coat("C9923A", Math.Abs(Box(p, (0.695, 0.5), 0.64, 0.44)) - 0.012, 0.006);
        Write(ref ink, p, "STRICTEST", (0.695, 0.16), 0.12, "47264F", centered: true, edge: 0.006);
        Write(ref ink, p, "TEACHER", (0.695, 0.34), 0.12, "47264F", centered: true, edge: 0.006);
        Write(ref ink, p, "31 YEARS RUNNING", (0.695, 0.56), 0.065, "8A6A48", centered: true, edge: 0.006);
        ink.Coat("C9382E", Flower(p - (0.30, 0.80), 0.075, 12, 0.10), 0.006);
        ink.Coat("E9BE62", (p - (0.30, 0.80)).Length - 0.045, 0.006);
        ink.Coat("47264F", Line(p, (0.75, 0.82), (1.15, 0.80), 0.004), 0.006);
        return ink;
    }

    public static Color Blackboard(double u, double v)
    {
        Spot p = (u * 2, v);
        var ink = new Ink("3E5A50");
        ink.Shade(0.92 + 0.2 * Noise.Cloud(u, v, 5, 4, 4, 2));
        var chalk = ((Color)"EFEBDD").Towards("3E5A50", (float)(0.5 * Noise.Cloud(u, v, 120, 60, 2, 1)));
        for (var i = 0; i < 4; i++)
            Write(ref ink, p, "I WILL NOT GIGGLE", (0.10 + 0.012 * i, 0.10 + i * 0.19), 0.105, chalk, weight: 0.07, edge: 0.012);
        // Somebody got bored in the last line.
        Write(ref ink, p, "I WILL", (0.17, 0.86), 0.09, chalk, weight: 0.07, edge: 0.012);
        Spot face = p - (1.78, 0.72);
        ink.Coat(chalk, Math.Abs(face.Length - 0.12) - 0.007, 0.01);
        ink.Coat(chalk, (face.Folded - (0.04, -0.03)).Length - 0.012, 0.01);
        ink.Coat(chalk, Math.Max(Math.Abs(face.Length - 0.07) - 0.006, 0.02 - face.Y), 0.01);
        return ink;
    }

    /// <summary>All days are Mondays.</summary>
    public static Color Calendar(double u, double v)
    {
        if (v < 0.42)
            return School(dusk: false)(u, v / 0.42);
        var ink = new Ink("FFF8E8");
        ink.Coat("C9483A", Box((u, v), (0.5, 0.475), 0.5, 0.04));
        Write(ref ink, (u, v * 1.42), "MONDAY", (0.5, 0.645), 0.062, Color.White, weight: 0.10, centered: true, edge: 0.008);
        if (u is < 0.06 or > 0.94 || v is < 0.55 or > 0.96)
            return ink;
        double x = (u - 0.06) / 0.88 * 7,
            y = (v - 0.55) / 0.41 * 5;
        Spot day = (Tile(x, 1), Tile(y, 1));
        ink.Coat("6B5A66", Box(day, (0, 0), 0.16, 0.20, 0.06), 0.12);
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
            Write(ref ink, p, row.Text, (0.5, row.Top), row.Height, "2F2A34", weight: 0.10, centered: true, edge: 0.006);
        return ink;
    }

    /// <summary>The pane of the back door: a thistle in lead.</summary>
    public static Color StainedGlass(double u, double v)
    {
        Spot p = (u * 2 - 1, (v - 0.5) * 3.2);
        var f = p.Folded;
        var color = (Color)"F4E3B0";
        var lead = Math.Min(Math.Abs(Tile(f.X + p.Y * 0.5 + 0.25, 0.5)), Math.Abs(Tile(f.X - p.Y * 0.5 + 0.25, 0.5))) * 0.9;
        Pane("7FB069", Leaf(f, (0, 0.95), (0.62, 0.25), 0.15));
        Pane("6FA05C", Leaf(p, (0, 1.5), (0, 0.1), 0.05));
        Pane("B25AA6", Leaf(f, (0, 0.15), (0.52, -0.55), 0.20));
        Pane("F0B33C", Leaf(p, (0, 0.2), (0, -0.85), 0.24));
        lead = Math.Min(lead, Math.Min(1 - f.X, 1.6 - Math.Abs(p.Y)));
        return ((Color)"3A3038").Towards(color, (float)Rise(0.018, 0.038, lead));

        void Pane(Color glass, double edge)
        {
            if (edge < 0)
                color = glass * (float)(0.92 + 0.16 * Noise.Cloud(u, v, 7, 11, 3, 3));
            lead = Math.Min(lead, Math.Abs(edge));
        }
    }

    public static Color Clock(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2 - 1);
        Color black = "3B2440",
            gold = "B98A35";
        var ink = new Ink("F8EFD8");
        ink.Shade(1.04 - 0.10 * p.Length);
        ink.Coat(gold, Math.Abs(p.Length - 0.90) - 0.012);
        ink.Coat(gold, Math.Abs(p.Length - 0.62) - 0.006);
        for (var minute = 0; minute < 60; minute++)
        {
            var way = Hand(minute / 60.0);
            ink.Coat(black, Line(p, way * 0.92, way * 0.96, 0.006));
            if (minute % 5 != 0)
                continue;
            Spot side = (way.Y * 0.035, -way.X * 0.035);
            if (minute % 15 != 0)
                ink.Coat(black, Line(p, way * 0.70, way * 0.84, 0.017));
            else
                foreach (var sign in BothSides)
                    ink.Coat(black, Line(p, way * 0.67 + side * sign, way * 0.85 + side * sign, 0.016));
        }
        // A quarter past seven: bedtime.
        Spot hour = Hand(7.25 / 12),
            quarter = Hand(0.25);
        ink.Coat(black, Leaf(p, hour * -0.08, hour * 0.46, 0.045));
        ink.Coat(black, Leaf(p, quarter * -0.1, quarter * 0.70, 0.034));
        ink.Coat(gold, p.Length - 0.05);
        return ink;

        static Spot Hand(double turn) => (Math.Sin(turn * Math.Tau), -Math.Cos(turn * Math.Tau));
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
        ink.Coat("C9382E", Line(p, (-0.57, -0.57), (0.57, 0.57), 0.07));
        return ink;
    }

    public static Color DuckFilm(double u, double v)
    {
        Spot p = ((u * 2 - 1) * 1.33, v * 2 - 1);
        const double Edge = 0.02;
        var ink = new Ink(((Color)"8FD3EE").Towards("D8F1E6", (float)Math.Clamp(v * 1.6, 0, 1)));
        ink.Coat("6FB56A", 0.02 - p.Y - 0.10 * Math.Sin(p.X * 2.2), Edge);
        ink.Coat("3F9CC4", 0.22 - p.Y, Edge);
        if (p.Y > 0.22)
            ink.Glaze(Color.White, 0.25 * Rise(0.6, 0.8, Noise.Soft(p.X * 3, p.Y * 18, 99, 99, 3)));
        Color yellow = "FFD23E";
        ink.Coat(yellow, Oval(p, (-0.05, 0.32), 0.42, 0.20), Edge);
        ink.Coat(yellow, Oval(p, (0.30, 0.0), 0.19, 0.18), Edge);
        ink.Coat(yellow, Leaf(p, (-0.30, 0.30), (-0.62, 0.10), 0.09), Edge);
        ink.Coat("F1B520", Leaf(p, (-0.30, 0.26), (0.12, 0.36), 0.09), Edge);
        ink.Coat("F07A2E", Leaf(p, (0.44, 0.02), (0.66, 0.05), 0.055), Edge);
        ink.Coat("2A2030", Oval(p, (0.35, -0.04), 0.032, 0.036), Edge);
        ink.Shade(1.1 - 0.12 * p.Length * p.Length);
        return ink;
    }

    public static Color Newspaper(double u, double v)
    {
        Spot p = (u, v * 1.33);
        var ink = new Ink("ECE6DA");
        Write(ref ink, p, "DAILY FROWN", (0.5, 0.05), 0.095, "2F2A34", weight: 0.10, centered: true, edge: 0.006);
        ink.Coat("2F2A34", Math.Abs(p.Y - 0.19) - 0.004, 0.004);
        Write(ref ink, p, "FUN BANNED", (0.5, 0.23), 0.085, "2F2A34", weight: 0.09, centered: true, edge: 0.006);
        ink.Coat("9A948C", Box(p, (0.28, 0.53), 0.20, 0.15), 0.006);
        ink.Coat("D8D2C8", Oval(p, (0.28, 0.50), 0.07, 0.10), 0.006);
        ink.Coat("55505A", Oval(p, (0.28, 0.40), 0.06, 0.05), 0.006);
        if (p.Y is > 0.38 and < 1.27 && (p.X > 0.53 || p.Y > 0.72) && p.X is > 0.07 and < 0.93)
            ink.Coat(
                "8A857E",
                Math.Max(Math.Abs(Tile(p.Y, 0.036)) - 0.007, Noise.At((int)(p.Y / 0.036), (int)(p.X * 14), 2) < 0.14 ? 1 : -1),
                0.006
            );
        return ink;
    }

    /// <summary>What her machines show: a curve that goes down, as marks should.</summary>
    public static Color Screen(double u, double v)
    {
        Spot p = (u * 1.6, v);
        Color green = "7CF0A8";
        var ink = new Ink("123528");
        ink.Coat("1E5A42", Math.Min(Math.Abs(Tile(p.X, 0.1)), Math.Abs(Tile(p.Y, 0.1))) - 0.0015, 0.004);
        var at = Math.Clamp((p.X - 0.12) / 0.9, 0, 1);
        if (p.X is > 0.12 and < 1.02)
            ink.Coat(green, Math.Abs(p.Y - 0.22 - 0.5 * at - 0.06 * Math.Sin(at * 21)) - 0.012, 0.01);
        Write(ref ink, p, "FUN", (1.12, 0.18), 0.15, green, edge: 0.01);
        Write(ref ink, p, "0%", (1.20, 0.42), 0.20, "F2C24A", weight: 0.10, edge: 0.01);
        ink.Shade(0.92 + 0.08 * Math.Sin(v * 400));
        return ink;
    }

    /// <summary>The secret she guards below the house: she won the dancing contest, and liked it.</summary>
    public static Color Dance(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2 - 1);
        var ink = new Ink(((Color)"B0568E").Towards("47264F", (float)Math.Clamp(p.Length * 0.7, 0, 1)));
        var beam = p - (0, -1.3);
        ink.Glaze("FFD98A", 0.35 * (Wrap(beam.Angle * 3.2, 1) < 0.5 ? 1 : 0) * Rise(1.2, -0.2, p.Y));
        for (var i = 0; i < 22; i++)
            ink.Coat(
                ((ReadOnlySpan<string>)["FFCF3A", "5DB9EC", "F78FB3", "8CC63F"])[i % 4],
                Box(p, (Noise.At(i, 1) * 2 - 1, Noise.At(i, 2) * 2 - 1), 0.022, 0.014, 0.004),
                0.012
            );
        Color skirt = "70405F",
            cardigan = "2F7F7B",
            skin = "F6D3B8",
            hair = "563149",
            red = "DA4A3A";
        ink.Coat(skirt, Math.Max(Math.Abs(p.X + 0.05) - 0.10 - 0.75 * (p.Y - 0.10), Math.Max(0.10 - p.Y, p.Y - 0.62)), 0.012);
        ink.Coat("F1B23A", Math.Max(Math.Abs(p.Y - 0.54) - 0.018, Math.Abs(p.X + 0.05) - 0.43), 0.012);
        ink.Coat("4A2A40", Line(p, (-0.12, 0.62), (-0.16, 0.84), 0.032), 0.012);
        ink.Coat("4A2A40", Line(p, (0.14, 0.60), (0.40, 0.76), 0.032), 0.012);
        ink.Coat(cardigan, Oval(p, (-0.05, -0.03), 0.17, 0.22), 0.012);
        ink.Coat(cardigan, Line(p, (-0.16, -0.12), (-0.46, -0.46), 0.045), 0.012);
        ink.Coat(cardigan, Line(p, (0.06, -0.12), (0.40, 0.02), 0.045), 0.012);
        ink.Coat(skin, Oval(p, (-0.50, -0.51), 0.055, 0.055), 0.012);
        ink.Coat(skin, Oval(p, (0.45, 0.04), 0.055, 0.055), 0.012);
        ink.Coat(hair, Oval(p, (-0.02, -0.72), 0.10, 0.10), 0.012);
        ink.Coat(hair, Oval(p, (-0.03, -0.47), 0.155, 0.18), 0.012);
        ink.Coat(skin, Oval(p, (-0.03, -0.42), 0.125, 0.16), 0.012);
        ink.Coat(red, Math.Abs(Oval((Math.Abs(p.X + 0.03), p.Y), (0.062, -0.45), 0.052, 0.040)) - 0.010, 0.010);
        ink.Coat("7A2430", Math.Max(Oval(p, (-0.03, -0.36), 0.065, 0.065), -0.36 - p.Y), 0.010);
        Write(ref ink, p, "1.", (0.56, -0.80), 0.34, "FFCF3A", weight: 0.10, edge: 0.012);
        return ink;
    }
}
