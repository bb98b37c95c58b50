/*
 * Builds bookcases, racks and cabinets whose backs stand at z = 0 and whose fronts face +z. The
 * closed ones first call Case for the outer body and then fill it row by row, with a board and its
 * contents at a height worked out from the row number. Rack has no body; its planks and their
 * solid boxes both take their heights from RackHeight, so that what is seen and what is solid
 * agree. Colours and kinds of goods are picked by remainders of row and column numbers, which
 * gives variety that is the same on every build.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Furniture that holds books, jars and boxes.</summary>
static class Shelves
{
    /// <summary>A carved bookcase, with books on all shelves but one.</summary>
    public static Piece Bookcase(string name, double width, double height = 2.12) =>
        new(
            name,
            m =>
            {
                const double Depth = 0.32;
                // One row for each full 0.35 of height after 0.3 is taken off: 2.12 gives 5.2, so
                // 5 rows. The rows then share the height evenly, here 1.88 / 5 = 0.376 each.
                var rows = (int)((height - 0.3) / 0.35);
                Case(m, width, height, Depth, DarkWalnut);
                for (var row = 0; row < rows; row++)
                {
                    var y = 0.12 + row * (height - 0.24) / rows;
                    m.Use(Wood, DarkWalnut);
                    m.Box(0, y - 0.022, Depth / 2, width - 0.06, 0.022, Depth - 0.03, 0.003, Faces.Back | Faces.Ends);
                    // The second row from the top leaves 0.26 free at its right end for a vase.
                    // With 5 rows that is row 3; with a single row the test is never true and no
                    // vase is drawn.
                    var gap = row == rows - 2 ? 0.26 : 0;
                    m.BookRow(-width / 2 + 0.04, width / 2 - 0.04 - gap, y, 0.16, (height - 0.24) / rows - 0.05);
                    if (gap == 0)
                        continue;
                    m.Use(Gloss, Bottle);
                    m.Lathe(width / 2 - 0.16, y, 0.17, Curve.Soft(3, (0.04, 0), (0.07, 0.07), (0.03, 0.16), (0.045, 0.21)), 12);
                }
            }
        )
        {
            Solids = [new(width, height, 0.32, 0.16)],
        };

    /// <summary>An open rack of planks. The things on it are separate pieces.</summary>
    public static Piece Rack(string name, double width, double height, double depth, int rows, Color wood) =>
        new(
            name,
            m =>
            {
                m.Use(RawWood, wood);
                foreach (var x in BothSides)
                foreach (var z in (ReadOnlySpan<double>)[0.03, depth - 0.03])
                    m.Box(x * (width / 2 - 0.025), 0, z, 0.05, height, 0.045, 0.005, Faces.Bottom);
                // RackHeight gives the upper side of a plank, so the box starts its own thickness
                // of 0.028 lower. The first plank is at 0.14 and the last at height - 0.04: a
                // height of 1.80 with 4 rows gives 0.14, 0.68, 1.22 and 1.76. With one row the
                // divisor is held at 1, which avoids a division by zero.
                for (var row = 0; row < rows; row++)
                    m.Box(0, RackHeight(height, rows, row) - 0.028, depth / 2, width, 0.028, depth, 0.005);
            }
        )
        {
            // Each plank has a solid box of its own, so that a player can reach between the planks.
            Solids =
            [
                .. Enumerable
                    .Range(0, rows)
                    .Select(row => new Solid(0, RackHeight(height, rows, row) - 0.028, depth / 2, width, 0.028, depth)),
            ],
            Top = (0, RackHeight(height, rows, Math.Min(1, rows - 1)), depth / 2),
        };

    /// <summary>The height of the upper side of one of the planks in a rack.</summary>
    public static double RackHeight(double height, int rows, int row) => 0.14 + row * (height - 0.18) / Math.Max(1, rows - 1);

    /// <summary>A board on two brackets.</summary>
    public static Piece Board(string name, double width, double depth, Color wood) =>
        new(
            name,
            m =>
            {
                m.Use(Wood, wood);
                // The board hangs below y = 0, so its upper side is the zero height of the piece
                // and things can be set on it without an offset.
                m.Box(0, -0.026, depth / 2, width, 0.026, depth, 0.006, Faces.Back);
                // The bracket's outline is drawn in x and y with negative x. The yaw of 90 degrees
                // turns that into +z, so the bracket points out from the wall under the board.
                foreach (var x in BothSides)
                    using (m.At(x * (width / 2 - 0.10), -0.026, 0, yaw: 90))
                        m.Plate(
                            [(0, 0), (-depth * 0.8, 0), (-depth * 0.5, -0.05), (-0.03, -depth * 0.8), (0, -depth * 0.8)],
                            -0.011,
                            0.011,
                            0.003,
                            hasBack: true
                        );
            }
        )
        {
            Top = (0, 0, depth / 2),
        };

    /// <summary>
    /// Draws the body shared by the closed cabinets: foot, back, top board, sides and crest. The
    /// sides start at 0.10, hidden in the foot that rises to 0.124, and end under the top board at
    /// height - 0.05. The top board is 0.05 wider than the body, and the crest stands above height,
    /// so the piece is taller than the number passed in. The wood is still the current material on
    /// return, and callers set their own before they add goods.
    /// </summary>
    public static void Case(MeshBuilder m, double width, double height, double depth, Color wood)
    {
        m.Use(Wood, wood);
        // The foot covers the edge of the lowest board.
        m.Box(0, 0, depth / 2, width, 0.124, depth, 0.006, Faces.Back | Faces.Bottom);
        m.Box(0, 0.10, 0.010, width - 0.06, height - 0.14, 0.02, 0, Faces.Back);
        m.Box(0, height - 0.05, depth / 2 + 0.01, width + 0.05, 0.05, depth + 0.02, 0.014, Faces.Back);
        foreach (var x in BothSides)
            m.Box(x * (width / 2 - 0.018), 0.10, depth / 2, 0.036, height - 0.15, depth, 0.005, Faces.Back | Faces.UpDown);
        m.Crest(0, height, width, 0.16 + width * 0.04, 0.045, depth - 0.04);
    }

    public static readonly Piece ChinaCabinet = new(
        "ChinaCabinet",
        m =>
        {
            const double Width = 1.35,
                Height = 2.05;
            Case(m, Width, Height, 0.40, Walnut);
            m.Use(Wood, Walnut);
            // The closed lower part fills the body up to 0.72. Its front is at z = 0.385, and the
            // panels are laid 0.002 before it.
            m.Box(0, 0.10, 0.20, Width - 0.07, 0.62, 0.37, 0.004, Faces.Back);
            using (m.At(0, 0, 0.387))
                m.Panels(-Width / 2 + 0.03, Width / 2 - 0.03, 0.13, 0.70);
            for (var row = 0; row < 3; row++)
            {
                var y = 0.73 + row * 0.42;
                m.Use(Wood, Walnut);
                // The lowest row stands on the closed part, which ends at 0.72, so only the rows
                // above it need a board.
                if (row > 0)
                    m.Box(0, y - 0.018, 0.19, Width - 0.07, 0.018, 0.34, 0.002, Faces.Back | Faces.Ends);
                for (var i = 0; i < 5; i++)
                {
                    // Colour follows a remainder of 3 and shape a remainder of 2, so the pairs
                    // repeat only after 6 places. Jars and plates alternate along a row and from
                    // one row to the next. A pitch of 78 degrees makes the plates stand almost
                    // upright, leaning back.
                    m.Use(Gloss, (i + row) % 3 == 0 ? Plum : Porcelain);
                    if ((i + row) % 2 == 0)
                        m.Lathe(-0.50 + i * 0.25, y, 0.20, [(0.04, 0), (0.07, 0.05), (0.05, 0.12), (0.06, 0.16), (0, 0.17)], 10);
                    else
                        using (m.Tipped(-0.50 + i * 0.25, y + 0.11, 0.08, pitch: 78))
                            m.Lathe(0, 0, 0, [(0.05, 0), (0.105, 0.014), (0.06, 0.006), (0, 0.006)], 14);
                }
            }
            m.Use(Wood, Walnut);
            // These are the upright frames of two doors. The inner ones are 0.036 wide and centred
            // at -0.02 and 0.02, which leaves a slit of 0.004 where the doors meet. The thin bars
            // at 0.325 further down stand halfway between the frames of each door.
            foreach (var x in (ReadOnlySpan<double>)[-0.63, -0.02, 0.02, 0.63])
                m.Box(x, 0.72, 0.39, 0.036, 1.26, 0.024, 0.005);
            foreach (var y in (ReadOnlySpan<double>)[0.72, 1.95])
                m.Box(0, y, 0.39, Width - 0.08, 0.036, 0.024, 0.005);
            foreach (var x in (ReadOnlySpan<double>)[-0.325, 0.325])
                m.Box(x, 0.75, 0.39, 0.014, 1.20, 0.014, 0.003);
            m.Knob(-0.03, 1.30, 0.402, 0.012);
            m.Knob(0.03, 1.30, 0.402, 0.012);
        }
    )
    {
        Solids = [new(1.38, 2.05, 0.42, 0.21)],
    };

    /// <summary>Things that she took from her class, each with a label, behind wire.</summary>
    public static readonly Piece Confiscated = new(
        "Confiscated",
        m =>
        {
            const double Width = 1.10,
                Height = 1.62,
                Depth = 0.36;
            Case(m, Width, Height, Depth, Oak);
            // The boards are 0.37 apart, at 0.12, 0.49, 0.86 and 1.23.
            for (var row = 0; row < 4; row++)
            {
                var y = 0.12 + row * 0.37;
                m.Use(Wood, Oak);
                m.Box(0, y - 0.02, Depth / 2, Width - 0.07, 0.02, Depth - 0.03, 0.003, Faces.Back | Faces.Ends);
                for (var i = 0; i < 4; i++)
                {
                    var x = -0.38 + i * 0.25;
                    // The colour moves on by two places per row, but the kind of toy in the switch
                    // below by one. Each row therefore shows all four kinds, and a kind changes
                    // its colour from row to row. Toys needs at least 5 entries.
                    var color = Palette.Toys[(i + row * 2) % 5];
                    m.Use(Gloss, color);
                    switch ((i + row) % 4)
                    {
                        case 0:
                            m.Ball(x, y + 0.075, 0.18, 0.15, 4);
                            break;
                        case 1:
                            m.Lathe(
                                x,
                                y,
                                0.18,
                                [(0, 0), (0.012, 0.02), (0.070, 0.07), (0.060, 0.09), (0.010, 0.10), (0.010, 0.14), (0, 0.14)],
                                12
                            );
                            break;
                        case 2:
                            m.Box(x, y + 0.025, 0.18, 0.17, 0.055, 0.085, 0.012);
                            m.Box(x - 0.01, y + 0.08, 0.18, 0.09, 0.045, 0.075, 0.014);
                            m.Use(Matt, Soot);
                            // Wheels are drawn only on the side towards the viewer. They start at
                            // z = 0.225, just outside the car's body, which ends at 0.2225, and
                            // with a radius of 0.024 at that height they touch the board.
                            foreach (var wheel in (ReadOnlySpan<double>)[-0.05, 0.05])
                                using (m.Tipped(x + wheel, y + 0.024, 0.225, pitch: 90))
                                    m.Lathe(0, 0, 0, [(0.024, 0), (0.024, 0.010), (0, 0.012)], 9);
                            break;
                        default:
                            m.Tube(
                                Curve.Through(
                                    3,
                                    (x - 0.05, y, 0.18),
                                    (x - 0.04, y + 0.12, 0.18),
                                    (x, y + 0.18, 0.18),
                                    (x + 0.04, y + 0.12, 0.18),
                                    (x + 0.05, y, 0.18)
                                ),
                                0.010,
                                6
                            );
                            break;
                    }
                    // The label hangs before the front edge of the board. Its red line is centred
                    // 0.002 further out, so that it lies on the label and not inside it.
                    m.Use(Matt, Ivory);
                    m.Box(x, y - 0.018, Depth - 0.008, 0.08, 0.026, 0.002, 0, Faces.Back);
                    m.Use(Matt, Tomato);
                    m.Box(x, y - 0.008, Depth - 0.006, 0.05, 0.004, 0.001, 0, Faces.Back);
                }
            }
            m.Use(Metal, Iron);
            // The wires stand at the front of the case. Counting from 1 to 8 in ninths of the
            // width leaves out both edges, where the sides already are.
            for (var i = 1; i < 9; i++)
                m.Bar((-Width / 2 + i * Width / 9, 0.12, Depth), (-Width / 2 + i * Width / 9, Height - 0.06, Depth), 0.004, 3);
            for (var i = 1; i < 6; i++)
                m.Bar((-Width / 2 + 0.04, 0.12 + i * 0.24, Depth), (Width / 2 - 0.04, 0.12 + i * 0.24, Depth), 0.004, 3);
            m.Use(Metal, Brass);
            m.Box(0, 0.80, Depth + 0.004, 0.07, 0.06, 0.022, 0.006);
            // The shackle starts and ends at 0.855, a little inside the lock's body, which reaches
            // up to 0.86.
            m.Tube(
                Curve.Through(
                    3,
                    (-0.022, 0.855, Depth + 0.015),
                    (-0.020, 0.90, Depth + 0.015),
                    (0.020, 0.90, Depth + 0.015),
                    (0.022, 0.855, Depth + 0.015)
                ),
                0.006,
                5
            );
        }
    )
    {
        Solids = [new(1.12, 1.62, 0.38, 0.19)],
    };

    /// <summary>Sheets and towels, folded with a ruler.</summary>
    public static readonly Piece Linen = new(
        "Linen shelf",
        m =>
        {
            const double Width = 0.95,
                Height = 1.9,
                Depth = 0.40;
            Case(m, Width, Height, Depth, Oak);
            Color[] cloth = [Ivory, Lilac, Cream, Mustard, Ivory, Bottle];
            for (var row = 0; row < 4; row++)
            {
                var y = 0.12 + row * 0.43;
                m.Use(Wood, Oak);
                m.Box(0, y - 0.02, Depth / 2, Width - 0.07, 0.02, Depth - 0.03, 0.003, Faces.Back | Faces.Ends);
                // Piles hold 4 or 3 cloths. Since row + pile decides, a full pile always stands
                // beside and above a lower one.
                for (var pile = 0; pile < 2; pile++)
                for (var i = 0; i < 4 - (row + pile) % 2; i++)
                {
                    // The whole-number division i / 2 gives two cloths in a row the same colour:
                    // the first pile is Ivory, Ivory, Lilac, Lilac. The remainder is needed,
                    // because row 3, pile 1 and i = 2 would give index 6, one past the end.
                    m.Use(Fabric, cloth[(row + pile * 2 + i / 2) % cloth.Length]);
                    // Each cloth is 0.060 thick and the step is 0.062, so a thin line shows
                    // between the folds. A pile of 4 takes about 0.25 of the 0.43 between boards.
                    m.Box(-0.21 + pile * 0.42, y + i * 0.062, 0.20, 0.37, 0.060, 0.31, 0.022);
                }
            }
        }
    )
    {
        Solids = [new(0.97, 1.9, 0.42, 0.21)],
        Top = (0.2, 0.62, 0.2),
    };
}
