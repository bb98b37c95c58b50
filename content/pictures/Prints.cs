/*
 * Computes the colour of one point (u, v) at a time for views, still lifes, a clock dial and
 * screen pictures. Each method stretches the point to the proportions of its painting, fills an
 * Ink with a ground colour and coats shapes over it from back to front, so the order of the lines
 * decides what hides what. StainedGlass is the exception: it collects a colour and a distance, and
 * mixes them once at the end. Points don't depend on each other, so whatever is scattered must
 * come out the same for each of them.
 */
using static Content.Pictures.Lettering;
using static Content.Pictures.Shape;

namespace Content.Pictures;

/// <summary>Views and still lifes that hang framed on her walls, the dial of her clocks, and what screens show.</summary>
static class Prints
{
    /// <summary>Her old school on its hill, with a cloud of its own.</summary>
    public static Drawn.Function School(bool dusk) =>
        (u, v) =>
        {
            // The height is 1 and the width 1.4, close to the 470 by 338 pixels of the painting.
            // Hills and path use plain u and v, the other shapes use p.
            Spot p = (u * 1.4, v);
            const double Edge = 0.008;
            var ink = new Ink(
                dusk
                    ? ((Color)"7B5C92").Towards("F0B070", (float)Math.Clamp(v * 1.8, 0, 1))
                    : ((Color)"9DB8B8").Towards("F2D8A0", (float)Math.Clamp(v * 1.7, 0, 1))
            );
            ink.Coat(dusk ? "FFE9B0" : "FFF4D0", (p - (1.0, 0.24)).Length - 0.06, Edge);
            // Horizon minus v is below zero under the horizon, because v grows downwards. The
            // nearer hills come later and cover the farther ones.
            ink.Coat(dusk ? "6B5A86" : "8FA68E", 0.52 - 0.10 * Math.Sin(u * 5 + 0.6) - 0.05 * Math.Sin(u * 11) - v, Edge);
            ink.Coat(dusk ? "4B4468" : "6B8A5C", 0.66 - 0.07 * Math.Sin(u * 4.2 + 2.4) - v, Edge);

            Color roof = dusk ? "3A2446" : "6B3E70",
                wall = dusk ? "B89A8A" : "EAD9B4",
                window = dusk ? "FFD98A" : "7B5A3A";
            ink.Coat(wall, Box(p, (0.45, 0.58), 0.13, 0.07), Edge);
            ink.Coat(roof, Leaf(p, (0.28, 0.515), (0.62, 0.515), 0.06, 0.6), Edge);
            ink.Coat(wall, Box(p, (0.53, 0.50), 0.034, 0.15), Edge);
            // The spire's half width grows from 0 at y = 0.18 to 0.05 at y = 0.35, where the tower
            // begins. Halfway, at 0.265, it is 0.025.
            ink.Coat(
                roof,
                Math.Max(Math.Abs(p.X - 0.53) - 0.05 * Math.Max(0, (p.Y - 0.18) / 0.17), Math.Max(p.Y - 0.35, 0.18 - p.Y)),
                Edge
            );
            for (var i = 0; i < 4; i++)
                ink.Coat(window, Box(p, (0.35 + i * 0.04, 0.585), 0.011, 0.020), Edge);
            ink.Coat(window, Box(p, (0.53, 0.44), 0.012, 0.022, 0.01), Edge);

            // The school's own cloud. It doesn't rain anywhere else.
            for (var i = 0; i < 5; i++)
                ink.Coat(dusk ? "5A4A70" : "8E97A6", Oval(p, (0.36 + i * 0.075, 0.13 - 0.02 * (i % 2)), 0.065, 0.045), Edge);
            // Each drop leans 0.015 to the left on its way down, and i % 3 staggers them over
            // three heights, so that they don't form a row.
            for (var i = 0; i < 9; i++)
                ink.Coat(
                    dusk ? "8A7AA8" : "AEB8C4",
                    Line(p, (0.34 + i * 0.042, 0.20 + 0.03 * (i % 3)), (0.325 + i * 0.042, 0.24 + 0.03 * (i % 3)), 0.002),
                    0.005
                );

            // The nearest hill comes after the school, so that the building stands behind it.
            ink.Coat(dusk ? "35324E" : "4E6E48", 0.80 - 0.05 * Math.Sin(u * 3.5 + 4) + 0.02 * Math.Sin(u * 17) - v, Edge);
            for (var i = 0; i < 5; i++)
            {
                // The shift depends on i alone, so all points agree on where the tree stands. A
                // fresh random number here would tear it apart.
                Spot foot = (0.08 + i * 0.30 + 0.05 * Noise.At(i, 1), 0.84);
                ink.Coat(dusk ? "2A2840" : "3E5B3C", Leaf(p, foot, foot - (0, 0.24), 0.036, 0.6), Edge);
            }
            // The path widens towards the viewer: its half width is 0.003 at v = 0.66 and 0.037 at
            // the lower edge.
            if (v > 0.66)
                ink.Coat("D9BE8C", Math.Abs(u - 0.38 - 0.18 * Math.Sin((v - 0.6) * 6)) - 0.10 * (v - 0.63), Edge);
            ink.Shade(0.93 + 0.14 * Noise.Cloud(u, v, 40, 28, 2, 8));
            return ink;
        };

    /// <summary>Her idea of a still life: one cabbage, one fork.</summary>
    public static Color Cabbage(double u, double v)
    {
        // 2.46 by 2 units for 368 by 300 pixels, with the origin in the middle.
        Spot p = (u * 2.46 - 1.23, v * 2 - 1);
        var ink = new Ink(((Color)"6B5444").Towards("2E2226", (float)Math.Clamp((p + (0.5, 0.4)).Length * 0.6, 0, 1)));
        ink.Coat("8A6A48", 0.42 - p.Y, 0.01);
        ink.Coat("F4EDE0", Oval(p, (0, 0.52), 0.78, 0.20), 0.012);
        ink.Coat("C9BFD0", Math.Abs(Oval(p, (0, 0.52), 0.70, 0.165)) - 0.010, 0.012);
        // Listed from back to front: the dark outer leaves first, the pale heart last.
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
            // Only points on this leaf are shaded, or the leaves and the table behind it would
            // change too. The light comes from the upper left: the factor is 1.00 at the leaf's
            // middle and falls to the lower right.
            if (rim < 0)
                ink.Shade(1.10 - 0.5 * (own + (0.12, 0.16)).Length);
            // Five veins fan out from the foot of the leaf. Cutting them with rim keeps them from
            // running over its wavy edge.
            for (var vein = -2; vein <= 2; vein++)
                ink.Coat(
                    ((Color)leaf.Green).Towards("E8F0C8", 0.55f),
                    Math.Max(Line(own, (0, leaf.Size), (vein * 0.12, -0.7 * leaf.Size + 0.05 * Math.Abs(vein)), 0.006), rim),
                    0.008
                );
        }
        ink.Coat(Palette.Steel, Line(p, (0.95, 0.72), (0.95, 0.05), 0.020), 0.01);
        for (var i = -1; i <= 1; i++)
            ink.Coat(Palette.Steel, Line(p, (0.95 + i * 0.045, 0.05), (0.95 + i * 0.045, -0.16), 0.012), 0.01);
        ink.Shade(0.95 + 0.1 * Noise.Cloud(u, v, 30, 24, 2, 3));
        return ink;
    }

    /// <summary>Her flagship. Even the waves are in neat rows.</summary>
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
            // The ship goes in after two rows of waves. The remaining three are coated over it, so
            // that the hull sits in the water.
            if (row == 2)
                Flagship(ref ink, p);
            // Math.Abs turns the sine into a row of round humps. A step of 1.57, a quarter turn,
            // puts the humps of one row over the dips of the next.
            var crest = 0.16 + row * 0.17 - 0.055 * Math.Abs(Math.Sin(p.X * 6.5 + row * 1.57));
            ink.Coat(water[row], crest - p.Y, Edge);
            ink.Coat("E4EFEA", Math.Abs(p.Y - crest - 0.012) - 0.007, Edge);
        }
        ink.Shade(0.94 + 0.12 * Noise.Cloud(u, v, 36, 27, 2, 8));
        return ink;

        static void Flagship(ref Ink ink, Spot p)
        {
            // Only the part of the oval below y = 0.17 is kept, which gives the hull a flat deck.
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
                    // Shifts the sail to the right by 0.06 at half height and by only about 0.011
                    // at its upper and lower edges, so that it looks filled with wind.
                    var belly = new Spot(p.X - 0.06 * (1 - Math.Pow((p.Y - middle.Y) / (height * 0.2), 2)), p.Y);
                    ink.Coat(sail == 0 ? "8A5294" : "F6ECD6", Box(belly, middle, 0.11 + sail * 0.05, height * 0.18, 0.02), Edge);
                }
                ink.Coat(Palette.Tomato, Leaf(p, (x, top), (x - 0.20, top - 0.05), 0.035), Edge);
            }
            // Stands on the upper sail of the middle mast. Its x of 0.055 allows for the belly of
            // the sail, and it has to follow the sails.
            Write(ref ink, p, "V", (0.055, -0.62), 0.17, "F3CE6A", weight: 0.11, centered: true);
        }
    }

    /// <summary>An apple for the teacher. She has marked it: C+.</summary>
    public static Color Apple(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2.4 - 1.2);
        const double Edge = 0.012;
        var ink = new Ink(((Color)"6C8074").Towards("2A3A38", (float)Math.Clamp((p + (0.4, 0.5)).Length * 0.55, 0, 1)));
        ink.Coat("9A6B42", 0.50 - p.Y, Edge);
        ink.Coat("7C5232", Math.Abs(p.Y - 0.52) - 0.018, Edge);
        // The shadow has its full strength of 0.5 well inside the oval and fades out by 0.16
        // outside it.
        ink.Glaze("20181C", 0.5 * (1 - Rise(-0.06, 0.16, Oval(p, (0.16, 0.70), 0.62, 0.12))));
        // A ruler stands to attention behind the apple.
        ink.Coat("E8BE62", Box(p, (0.70, -0.14), 0.085, 0.74, 0.01), Edge);
        // The marks start at the ruler's right edge, 0.70 + 0.085. Every fourth one is longer,
        // 0.09 instead of 0.05.
        for (var mark = 0; mark < 17; mark++)
            ink.Coat(
                "6A4428",
                Line(p, (0.785, -0.82 + mark * 0.085), (0.785 - (mark % 4 == 0 ? 0.09 : 0.05), -0.82 + mark * 0.085), 0.006),
                Edge
            );
        Spot own = (p.X + 0.08, p.Y - 0.16);
        // The mirrored ovals make two shoulders with a dip between them: the top is at y = -0.46
        // for x = 0.19 but near -0.38 in the middle, where the stem starts.
        var skin = Math.Min(Oval(own.Folded, (0.19, 0), 0.33, 0.46), Oval(own, (0, 0.12), 0.40, 0.42));
        ink.Coat("C9362E", skin, Edge);
        if (skin < 0)
            ink.Shade(1.22 - 0.62 * (own + (0.20, 0.22)).Length);
        ink.Coat("F7B7A0", Math.Max(Leaf(own, (-0.36, 0.02), (-0.20, -0.30), 0.05), skin), 0.04);
        ink.Coat("4A2E22", Line(own, (0, -0.36), (0.07, -0.62), 0.020), Edge);
        ink.Coat("6E9A4E", Leaf(own, (0.06, -0.52), (0.38, -0.66), 0.085), Edge);
        // The string ends under the label, which is coated next and hides the end.
        ink.Coat("E9DCC0", Line(own, (0.05, -0.55), (0.30, 0.10), 0.006), Edge);
        ink.Coat("FBF3DF", Box(p, (0.24, 0.36), 0.20, 0.135, 0.02), Edge);
        Write(ref ink, p, "C+", (0.255, 0.27), 0.18, "C9362E", weight: 0.10, centered: true);
        ink.Shade(0.95 + 0.1 * Noise.Cloud(u, v, 24, 30, 2, 4));
        return ink;
    }

    /// <summary>The pane of the back door: a thistle in stained glass.</summary>
    public static Color StainedGlass(double u, double v)
    {
        Spot p = (u * 2 - 1, (v - 0.5) * 3.2);
        var f = p.Folded;
        var color = (Color)"F4E3B0";
        // Holds the distance to the nearest strip of lead, at first to slanting lines. They rise
        // by 0.5 per unit, which stretches distances by about 1.12; the factor 0.9 makes up for
        // that.
        var lead = Math.Min(Math.Abs(Tile(f.X + p.Y * 0.5 + 0.25, 0.5)), Math.Abs(Tile(f.X - p.Y * 0.5 + 0.25, 0.5))) * 0.9;
        Pane("7FB069", Leaf(f, (0, 0.95), (0.62, 0.25), 0.15));
        Pane("6FA05C", Leaf(p, (0, 1.5), (0, 0.1), 0.05));
        Pane("B25AA6", Leaf(f, (0, 0.15), (0.52, -0.55), 0.20));
        Pane("F0B33C", Leaf(p, (0, 0.2), (0, -0.85), 0.24));
        // Adds the four edges of the pane, so that it has a frame of lead.
        lead = Math.Min(lead, Math.Min(1 - f.X, 1.6 - Math.Abs(p.Y)));
        // Mixed once, after all panes: pure lead up to 0.018 from a line, pure glass from 0.038
        // on.
        return ((Color)"3A3038").Towards(color, (float)Rise(0.018, 0.038, lead));

        // Changes color and lead of the method around it, so it must be called before they are
        // mixed. A later pane replaces the colour of an earlier one, but the outlines of both
        // remain.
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
            // Points from the middle to this minute with length 1, so that the factors below are
            // distances from the middle.
            var way = Hand(minute / 60.0);
            ink.Coat(black, Line(p, way * 0.92, way * 0.96, 0.006));
            if (minute % 5 != 0)
                continue;
            // The direction turned by a right angle, to set two bars side by side. Minute 15 gets
            // such a pair, minute 5 a single bar and minute 7 only the small tick.
            Spot side = (way.Y * 0.035, -way.X * 0.035);
            if (minute % 15 != 0)
                ink.Coat(black, Line(p, way * 0.70, way * 0.84, 0.017));
            else
                foreach (var sign in BothSides)
                    ink.Coat(black, Line(p, way * 0.67 + side * sign, way * 0.85 + side * sign, 0.016));
        }
        // The clock shows a quarter past seven: bedtime.
        Spot hour = Hand(7.25 / 12),
            quarter = Hand(0.25);
        // The hour hand stands at 7.25 of 12, a quarter of the way from 7 to 8. Both hands start a
        // little behind the middle, and the gold hub covers where they cross.
        ink.Coat(black, Leaf(p, hour * -0.08, hour * 0.46, 0.045));
        ink.Coat(black, Leaf(p, quarter * -0.1, quarter * 0.70, 0.034));
        ink.Coat(gold, p.Length - 0.05);
        return ink;

        // Takes turns clockwise from the top: 0 gives (0, -1), which is up as y grows downwards,
        // and 0.25 gives (1, 0), to the right.
        static Spot Hand(double turn) => (Math.Sin(turn * Math.Tau), -Math.Cos(turn * Math.Tau));
    }

    public static Color DuckFilm(double u, double v)
    {
        Spot p = ((u * 2 - 1) * 1.33, v * 2 - 1);
        const double Edge = 0.02;
        var ink = new Ink(((Color)"8FD3EE").Towards("D8F1E6", (float)Math.Clamp(v * 1.6, 0, 1)));
        ink.Coat("6FB56A", 0.02 - p.Y - 0.10 * Math.Sin(p.X * 2.2), Edge);
        ink.Coat("3F9CC4", 0.22 - p.Y, Edge);
        // Glints belong on the water only. Noise is squeezed six times as much in y as in x, which
        // draws them out into flat streaks.
        if (p.Y > 0.22)
            ink.Glaze(Color.White, 0.25 * Rise(0.6, 0.8, Noise.Soft(p.X * 3, p.Y * 18, 99, 99, 3)));
        Color yellow = "FFD23E";
        ink.Coat(yellow, Oval(p, (-0.05, 0.32), 0.42, 0.20), Edge);
        ink.Coat(yellow, Oval(p, (0.30, 0.0), 0.19, 0.18), Edge);
        ink.Coat(yellow, Leaf(p, (-0.30, 0.30), (-0.62, 0.10), 0.09), Edge);
        ink.Coat("F1B520", Leaf(p, (-0.30, 0.26), (0.12, 0.36), 0.09), Edge);
        ink.Coat("F07A2E", Leaf(p, (0.44, 0.02), (0.66, 0.05), 0.055), Edge);
        ink.Coat("2A2030", Oval(p, (0.35, -0.04), 0.032, 0.036), Edge);
        // Brighter in the middle, at 1.1, and down to about 0.77 in the corners, like a projected
        // film.
        ink.Shade(1.1 - 0.12 * p.Length * p.Length);
        return ink;
    }

    /// <summary>The picture on her computer screens: a curve that goes down, as marks should.</summary>
    public static Color Screen(double u, double v)
    {
        Spot p = (u * 1.6, v);
        Color green = "7CF0A8";
        var ink = new Ink("123528");
        ink.Coat("1E5A42", Math.Min(Math.Abs(Tile(p.X, 0.1)), Math.Abs(Tile(p.Y, 0.1))) - 0.0015, 0.004);
        // Runs from 0 to 1 along the curve. Its height goes from y = 0.22 to about 0.77, which is
        // downwards. The thickness is measured straight up and down, so steep stretches look
        // thinner.
        var at = Math.Clamp((p.X - 0.12) / 0.9, 0, 1);
        if (p.X is > 0.12 and < 1.02)
            ink.Coat(green, Math.Abs(p.Y - 0.22 - 0.5 * at - 0.06 * Math.Sin(at * 21)) - 0.012, 0.01);
        Write(ref ink, p, "FUN", (1.12, 0.18), 0.15, green, edge: 0.01);
        Write(ref ink, p, "0%", (1.20, 0.42), 0.20, "F2C24A", weight: 0.10, edge: 0.01);
        // Scan lines: 400 / Tau is about 64 of them, or one in roughly 3 of the 200 pixels.
        ink.Shade(0.92 + 0.08 * Math.Sin(v * 400));
        return ink;
    }

    /// <summary>The secret she guards below the house: she won the dancing contest, and liked it.</summary>
    public static Color Dance(double u, double v)
    {
        Spot p = (u * 2 - 1, v * 2 - 1);
        var ink = new Ink(((Color)"B0568E").Towards(Palette.DarkPlum, (float)Math.Clamp(p.Length * 0.7, 0, 1)));
        // The lamp hangs above the upper edge. Angles around it are cut into bright and dark
        // beams, which fade towards the floor because the limits given to Rise run backwards.
        var beam = p - (0, -1.3);
        ink.Glaze("FFD98A", 0.35 * (Wrap(beam.Angle * 3.2, 1) < 0.5 ? 1 : 0) * Rise(1.2, -0.2, p.Y));
        // The confetti is coated before the dancer, so that none of it lies on her. Its places
        // depend on i alone.
        for (var i = 0; i < 22; i++)
            ink.Coat(
                ((ReadOnlySpan<Color>)[Palette.Sun, Palette.SkyBlue, Palette.Pink, Palette.Lime])[i % 4],
                Box(p, (Noise.At(i, 1) * 2 - 1, Noise.At(i, 2) * 2 - 1), 0.022, 0.014, 0.004),
                0.012
            );
        Color skirt = "70405F",
            cardigan = "2F7F7B",
            skin = Palette.HerSkin,
            hair = Palette.HerHair,
            red = Palette.HerRed;
        ink.Coat(skirt, Math.Max(Math.Abs(p.X + 0.05) - 0.10 - 0.75 * (p.Y - 0.10), Math.Max(0.10 - p.Y, p.Y - 0.62)), 0.012);
        // The hem follows the skirt: at y = 0.54 the skirt's half width is 0.10 + 0.75 * 0.44 =
        // 0.43. Change both together.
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
        // Mirrored around x = -0.03, the middle of her head, and not around 0 as Folded would do.
        ink.Coat(red, Math.Abs(Oval((Math.Abs(p.X + 0.03), p.Y), (0.062, -0.45), 0.052, 0.040)) - 0.010, 0.010);
        // Only the half of the oval below y = -0.36 is kept: a mouth wide open with laughter.
        ink.Coat("7A2430", Math.Max(Oval(p, (-0.03, -0.36), 0.065, 0.065), -0.36 - p.Y), 0.010);
        Write(ref ink, p, "1.", (0.56, -0.80), 0.34, Palette.Sun, weight: 0.10, edge: 0.012);
        return ink;
    }
}
