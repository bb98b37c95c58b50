/*
 * Builds the props of a fire scene as meshes and paints the pictures that some of them carry. A
 * mesh method picks a surface with Use and then adds shapes in local coordinates, so each shape
 * takes the surface chosen last before it. Curved cloth and hulls come from local functions that
 * turn two fractions into a point, and their trims call the same functions to stay on the edge.
 * The newspapers and the last page are flat instead: a static material holds a drawing routine
 * that leaves a torn outline on a canvas, and a short method puts that material on a rectangle.
 */
using Content.Pictures;
using SkiaSharp;

namespace Content.Levels;

/// <summary>The book and the newspaper before and after the fire, a toy, and the pram in which she is rocked to sleep.</summary>
static partial class BurningBook
{
    /// <summary>A pram that is far too short for her.</summary>
    static void Pram(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        // The hull needs no separate floor, because at down = 1 all its points meet at (0, 0.2,
        // 0.02).
        m.Sheet(40, 14, Hull, flipped: true, closed: true);
        m.Use(Surfaces.Satin, Palette.Ivory);
        // The trim samples Hull at down = 0, so it follows the rim exactly. The 48 samples stop at
        // 47/48 because closed joins the last to the first; a sample at 1 would double the first
        // point.
        m.Tube([.. Enumerable.Range(0, 48).Select(i => Hull(i / 48.0, 0))], 0.03, 10, closed: true);
        // The hood is folded back to leave room for her head.
        m.Use(Surfaces.Satin, "E8508E");
        // All five arches share one pivot and differ only in pitch, from -58 to -110 in steps of
        // 13, which fans them out like a folded hood.
        for (var fold = 0; fold < 5; fold++)
            using (m.Tipped(0, 0.68, -0.34, pitch: -58 - fold * 13))
                m.Tube(
                    Curve.Through(
                        5,
                        (-0.35, 0, 0),
                        (-0.33, 0.22, 0),
                        (-0.2, 0.36, 0),
                        (0, 0.4, 0),
                        (0.2, 0.36, 0),
                        (0.33, 0.22, 0),
                        (0.35, 0, 0)
                    ),
                    0.075,
                    10
                );
        m.Use(Surfaces.Fabric, Palette.Ivory);
        using (m.Tipped(0, 0.76, -0.42, pitch: -25))
            m.Puff(0, 0, 0, 0.5, 0.4, 0.14, 3, 6);
        Blanket(m);
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Tube(
            Curve.Through(
                4,
                (-0.26, 0.5, 0.46),
                (-0.25, 0.66, 0.74),
                (-0.22, 0.72, 0.88),
                (0.22, 0.72, 0.88),
                (0.25, 0.66, 0.74),
                (0.26, 0.5, 0.46)
            ),
            0.016
        );
        // Rings and bars are laid out flat around the vertical axis, and the roll of 90 degrees
        // stands them up as wheels with the axle running sideways. The centre height of 0.17
        // equals the ring's 0.145 plus the tube's 0.025, so change these together.
        foreach (var side in BothSides)
        foreach (var z in (ReadOnlySpan<double>)[-0.28, 0.4])
            using (m.Tipped(side * 0.31, 0.17, z, roll: 90))
            {
                m.Use(Surfaces.Satin, Palette.Ivory);
                m.Tube(Curve.Ring(0, 0, 0, 0.145, 20), 0.025, closed: true);
                m.Use(Surfaces.Gloss, Palette.Sun);
                m.Ball(0, 0, 0, 0.07);
                // Each bar runs right through the hub, so three bars at 0, 60 and 120 degrees look
                // like six spokes.
                for (var spoke = 0; spoke < 3; spoke++)
                    using (m.At(0, 0, 0, yaw: spoke * 60))
                        m.Bar((-0.14, 0, 0), (0.14, 0, 0), 0.009);
            }

        // The shape of a boat that rises towards both ends.
        static Vector3 Hull(double round, double down)
        {
            // SinCos returns the sine first. Hence round = 0 is the end with the handle, with its
            // rim at z 0.58 and height 0.74, and round = 0.25 is the middle of a side, at x 0.36
            // and height 0.64.
            var (aside, along) = Math.SinCos(round * Math.Tau);
            // Valid for down from 0 to 1; beyond 1 the root of a negative number gives NaN. The
            // exponent keeps the walls steep: halfway down, the hull still has about 91% of its
            // width.
            var narrows = Math.Sqrt(1 - Math.Pow(down, 2.6));
            // Math.Pow gives NaN for a negative base with a fractional exponent, so the power is
            // taken of the absolute value and the sign is put back afterwards.
            return new(
                (float)(0.36 * aside * narrows),
                (float)(0.64 + 0.1 * along * along - down * (0.44 + 0.1 * along * along)),
                (float)(0.02 + 0.56 * Math.Sign(along) * Math.Pow(Math.Abs(along), 0.8) * narrows)
            );
        }
    }

    /// <summary>A blanket that covers her belly and knees, and hangs down in scallops on both sides.</summary>
    static void Blanket(MeshBuilder m)
    {
        m.Use(Surfaces.ChildQuilt);
        m.Sheet(48, 28, On, 1.5, 0.9, flipped: true);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        // Here side is the across value itself: 0 and 1 are the two hanging edges. The 29 points
        // use the same 28 steps as the sheet, which keeps the trim on the scallops.
        foreach (var side in (ReadOnlySpan<int>)[0, 1])
            m.Tube([.. Enumerable.Range(0, 29).Select(i => On(side, i / 28.0))], 0.024, 8);
        // The top of the blanket is folded down below her chin.
        for (var fold = 0; fold < 2; fold++)
            m.Tube([.. Enumerable.Range(0, 49).Select(i => On(i / 48.0, 0.02 + fold * 0.07) * new Vector3(1.03f, 1.01f, 1))], 0.045, 8);

        static Vector3 On(double across, double along)
        {
            // Turns across into an angle from -90 to 90 degrees: 0 on top of her, and the ends at
            // the hanging edges.
            var angle = (across - 0.5) * Math.PI;
            // The knees are a bump centred at along = 0.62, where the top reaches about 0.97. The
            // sixth power keeps foot near zero until the end, where the top sinks to about 0.73.
            // The hem has five scallops between 0.5 and 0.535, and drop blends from top (0) to hem
            // (1), staying small over the middle so that the cloth lies flat before it falls.
            double knees = Math.Exp(-Math.Pow((along - 0.62) / 0.24, 2)),
                foot = Math.Pow(along, 6),
                top = 0.86 + 0.12 * knees - 0.14 * foot,
                hem = 0.5 + 0.035 * Math.Abs(Math.Sin(along * Math.PI * 5)),
                drop = Math.Pow(Math.Abs(Math.Sin(angle)), 4);
            // The ripple of 0.012 is scaled by drop, so only the hanging sides wave and the top
            // stays smooth.
            return new(
                (float)(
                    Math.Sign(angle) * (0.45 * Math.Pow(Math.Abs(Math.Sin(angle)), 0.8) + 0.012 * drop * Math.Sin(along * Math.PI * 10))
                ),
                (float)(top + (hem - top) * drop),
                (float)(-0.14 + along * 0.66)
            );
        }
    }

    /// <summary>Her bun, burnt to a frizz.</summary>
    static void Frizz(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3E3644");
        m.Puff(0, 0.09, 0, 0.36, 0.26, 0.36, 2, 8);
        for (var tuft = 0; tuft < 12; tuft++)
        {
            // Tufts 0 to 7 form an outer ring at 45 degree steps. Tufts 8 to 11 stand more upright
            // inside it; their angles start at 720, a whole number of turns, and so fall on 0, 90,
            // 180 and 270.
            var isInner = tuft > 7;
            using (m.At(0, 0.08, 0, tuft * (isInner ? 90 : 45)))
            using (m.Tipped(0, 0, 0, pitch: isInner ? 14 : 46))
            {
                // The remainder is taken first, so lengths cycle through 0.27, 0.31 and 0.35.
                var length = 0.27 + tuft % 3 * 0.04;
                m.Use(Surfaces.Matt, tuft % 2 == 0 ? "3E3644" : "6A5E72");
                m.Tube(
                    Curve.Through(4, (0, 0.06, 0), (0.03, length * 0.5, 0.01), (-0.02, length * 0.8, 0), (0.03, length, -0.02)),
                    0.075,
                    9,
                    swell: along => 1.05 - along
                );
            }
        }
    }

    static readonly Material singed = Newsprint("Singed newspaper", hasHole: false),
        burntThrough = Newsprint("Newspaper with a hole", hasHole: true);

    static void FrontPage(MeshBuilder m) => Broadsheet(m, singed);

    static void HoledPage(MeshBuilder m) => Broadsheet(m, burntThrough);

    static void Broadsheet(MeshBuilder m, Material print)
    {
        m.Use(print, Color.White);
        m.Picture(0, 0, 0, 0.72, 0.7, new(0, 0, 1, 1));
    }

    /// <summary>
    /// DrawNews uses pixel coordinates made for this 432 by 420 canvas. Broadsheet's 0.72 by 0.7
    /// has the same proportions, so the print is not stretched.
    /// </summary>
    static Material Newsprint(string name, bool hasHole) =>
        new(name)
        {
            Picture = new(name, 432, 420, canvas => DrawNews(canvas, hasHole)),
            Kind = SurfaceKind.CutOut,
            TwoSided = true,
        };

    static void DrawNews(SKCanvas canvas, bool hasHole)
    {
        using SKPath edge = SKPath.ParseSvgPathData(
                "M10 96L30 62 26 34 62 12H366L384 40 412 52 406 84 422 110V408H330L300 394 262 408 214 398 170 410 128 394 96 408H10Z"
            ),
            hole = SKPath.ParseSvgPathData(
                "M216 118L258 134 296 132 310 176 334 214 320 256 326 302 288 330 262 366 214 360 170 368 146 330 108 304 114 258 98 212 124 178 134 134 178 134Z"
            );
        using SKPaint paper = Brush.Fill("F4EEDC"),
            print = Brush.Line("77727C", 6),
            scorched = Brush.Line(((Color)"A8642A").WithAlpha(0.3f), 34),
            charred = Brush.Line("2E1E1A", 20),
            embers = Brush.Line("FF7A1E", 4),
            soot = Brush.Soft("2E1E1A", 12);
        // Clips add up and stay in force to the end of the method, so all that follows, headline
        // included, is confined to the paper that is left.
        canvas.ClipPath(edge);
        if (hasHole)
            canvas.ClipPath(hole, SKClipOperation.Difference);
        canvas.DrawPaint(paper);
        // Three columns of 15 lines. The remainder binds before the subtraction, so a line is 92
        // to 110 pixels long: at y = 124 it is 868 % 20 = 8 short, which gives 102.
        for (var y = 124; y < 390; y += 18)
        for (var x = 36; x < 390; x += 124)
            canvas.DrawLine(x, y, x + 110 - y * 7 % 20, y, print);
        // On the holed page this circle lies inside the hole and is clipped away, so it shows only
        // on the other one.
        canvas.DrawCircle(216, 246, 52, soot);
        canvas.DrawPath(edge, scorched);
        // The strokes are centred on the outline and the clip hides the half inside the hole.
        // Going from wide to narrow leaves bands of 17, 10 and 2 pixels, with the embers right at
        // the rim.
        if (hasHole)
            foreach (var burn in (SKPaint[])[scorched, charred, embers])
                canvas.DrawPath(hole, burn);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(20, 20), (416, 24), (130, 424), (300, 420)])
            canvas.DrawCircle(x, y, 46, soot);
        Strokes.Write(canvas, "DAILY FROWN", 46, Palette.Ink, 216, 68);
    }

    static void OpenBook(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.At(0, 0, 0, yaw: side * -18))
            {
                m.Use(Surfaces.Satin, "7B2F4A");
                m.Box(side * 0.13, 0, -0.03, 0.27, 0.36, 0.016);
                m.Use(Surfaces.Matt, Palette.Cream);
                m.Box(side * 0.12, 0.02, 0, 0.235, 0.32, 0.045, 0.012);
                m.Use(Surfaces.Matt, Palette.Ink);
                // The front of the pages is at z 0.0225, so lines centred at 0.023 stand out just
                // enough to be seen.
                for (var line = 0; line < 7; line++)
                    m.Box(side * 0.125, 0.06 + line * 0.036, 0.023, m.Between(0.12, 0.17), 0.012, 0.002, 0);
            }
    }

    /// <summary>
    /// Must stay above the material that uses it: static fields are initialised in textual order,
    /// and the material would otherwise receive null.
    /// </summary>
    static readonly Picture lastWords = new(
        "The End",
        320,
        220,
        static canvas =>
        {
            using var edge = SKPath.ParseSvgPathData(
                "M18 40L60 14 104 30 160 10 214 28 268 12 304 50 290 104 308 160 270 204 206 190 150 210 96 192 40 206 12 156 28 100Z"
            );
            using SKPaint paper = Brush.Fill("FFF6DE"),
                scorched = Brush.Line(((Color)"A8642A").WithAlpha(0.35f), 44),
                charred = Brush.Line("3A2620", 12),
                print = Brush.Line("8A8078", 5);
            canvas.DrawPath(edge, paper);
            // The clip holds the wide scorch inside the page, where 22 of its 44 pixels show. It
            // is lifted again before the charred line, which is meant to straddle the outline at
            // its full width of 12.
            canvas.Save();
            canvas.ClipPath(edge);
            canvas.DrawPath(edge, scorched);
            canvas.Restore();
            canvas.DrawPath(edge, charred);
            // The last lines of the story, then "The End" and the page number.
            for (var line = 0; line < 4; line++)
                canvas.DrawLine(56, 46 + line * 14, line == 3 ? 170 : 264 - line * 11 % 16, 46 + line * 14, print);
            Strokes.Write(canvas, "The End", 50, Palette.Ink, 160, 134);
            Strokes.Write(canvas, "313", 18, Palette.Ink, 160, 178);
        }
    );

    static readonly Material page = new("Last page")
    {
        Picture = lastWords,
        Kind = SurfaceKind.CutOut,
        TwoSided = true,
    };

    static void LastPage(MeshBuilder m)
    {
        m.Use(page, Color.White);
        m.Picture(0, 0, 0, 0.54, 0.37, new(0, 0, 1, 1));
    }

    static void Ash(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "5A5560");
        // The sine makes five lobes that vary the radius by a tenth, 0.27 to 0.33 at the base. The
        // factor must be a whole number for the outline to meet itself after a full turn.
        m.Lathe(0, 0, 0, [(0.3, 0), (0.18, 0.08), (0.07, 0.22), (0, 0.26)], 18, angle => 1 + 0.1 * Math.Sin(angle * 5));
    }

    static void Pig(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        m.Puff(0, 0.12, 0, 0.2, 0.19, 0.26, 2, 4);
        m.Puff(0, 0.11, 0.135, 0.08, 0.065, 0.06, 3, 3);
        foreach (var side in (ReadOnlySpan<double>)[-0.055, 0.055])
        {
            m.Lathe(side, 0.19, 0.06, [(0.03, 0), (0, 0.06)], 6);
            // One long puff per side serves as both the front and the back foot. Centred at 0.03
            // and 0.06 high, it rests on y = 0.
            m.Puff(side, 0.03, 0, 0.05, 0.06, 0.17, 3, 3);
        }
        m.Use(Surfaces.Gloss, Palette.Ink);
        foreach (var side in BothSides)
            m.Ball(side * 0.04, 0.165, 0.105, 0.026, 2);
    }
}
