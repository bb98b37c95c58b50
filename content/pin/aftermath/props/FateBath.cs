/*
 * Makes the pictures for bathing jokes in two ways. Small props are lists of coloured outlines
 * around a centre of 0 0, while the jets, the tank, its water and the soap bubble are painted
 * directly onto a canvas in pixels, with y growing downwards. In both, what is painted later
 * covers what came before. The tank and its water are separate pictures of the same size with
 * matching edges, so that a person can be placed between them; a change to the outline of one has
 * to be repeated in the other.
 */
using SkiaSharp;
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>Everything for the baths in the jokes after a lost pin puzzle, in a tub or in a fish tank.</summary>
static class FateBath
{
    /// <summary>
    /// This has to stay above the tubs: static fields are initialised in the order of the text, and
    /// the tubs would otherwise get a default colour.
    /// </summary>
    static readonly Color lilac = "8F78DC";

    /// <summary>
    /// The two tubs differ only in the colour of their water. Sprout and flower both have the foot
    /// of their stem at 0 48, so one can take the other's place. The flower's eight petals are 45
    /// degrees apart, 20 from its centre and 11 in radius, which leaves a hole of radius 9 that the
    /// brown ball of 13 covers. The straw's white dashes repeat coordinates of its red line, so
    /// both must change together.
    /// </summary>
    public static readonly Picture BathTub = Tub("tub", "62CBFF", lilac),
        EmptyTub = Tub("empty tub", "C5CCDA", lilac),
        Drip = Of(
            "tap",
            new Puff(TinShade, "M-40-20H4Q20-20 20 0", Line: 14),
            new(Tone.Tomato.Face, "M-26-38H-4M-15-38V-22", Line: 8),
            new("5FC4FA", "M20 6Q34 26 34 34A14 13 0 1 1 6 34Q6 26 20 6z", Soft: 3)
        ),
        Foam = Of(
            "foam",
            new Puff(
                "E6F3FF",
                "M-50 22Q-56 4-38 0-36-16-18-12-6-28 10-14 26-22 34-4 52-2 50 22 40 34 24 28 8 40-8 30-28 38-34 28-48 30-50 22z",
                Soft: 4,
                Thick: 14
            ),
            new("FFFFFF", "M-36 12Q-34-2-18-2-8-14 6-4 22-10 28 4 36 12 26 18 8 24-8 18-30 24-36 12z", Soft: 4, Thick: 9)
        ),
        Duck = Of(
            "duck",
            new Puff("FFD23E", "M-40 4Q-34 36 2 36T38 6Q14 14 4 2-20 12-40 4z", Soft: 5),
            new("FFD23E", Ball(14, -12, 20)),
            new("F2762B", "M30-14 47-8 30-2z", Soft: 3),
            new(Tone.Ink, Ball(19, -17, 3.5f))
        ),
        LeavingDuck = Of(
            "duck with a suitcase",
            new Puff("FFD23E", "M-54 10Q-48 38-16 38T18 12Q-2 18-12 10-32 18-54 10z", Soft: 5),
            new("FFD23E", Ball(-2, -8, 19)),
            new(Tone.Ink, Ball(4, -12, 3.5f)),
            new("8A4A28", "M30 4V-4H42V4", Line: 4),
            new("F2762B", "M13-10 37-4 13 3z", Soft: 3),
            new("B8683A", "M18 4H56V34H18z", Soft: 4, Thick: 9),
            new("7A4020", "M27 4V34M47 4V34", Line: 4, Thick: 2),
            new("FFF3DC", "M32 14H42V22H32z", Soft: 1, Thick: 2),
            new("34548C", "M-16-26Q-16-48-2-48T12-26z", Soft: 4, Thick: 10),
            new("34548C", "M-24-26H20", Line: 6),
            new("E5303C", "M-15-31H11", Line: 5, Thick: 2)
        ),
        WateringCan = Of(
            "watering can",
            new Puff("3F9A8A", "M-10-24Q-14-48-34-36T-40 4", Line: 6),
            new("5FC0AE", "M-36-20H0V28H-36z", Soft: 8, Thick: 20),
            new("5FC0AE", "M-2 14 34-14", Line: 9),
            new("3F9A8A", "M28-26 44-8", Line: 9)
        ),
        Sprout = Of(
            "sprout",
            new Puff("3FA24E", "M0 48V18", Line: 7),
            new("5FBE3E", "M0 20Q-10-6-34 0-24 22 0 20zM0 18Q10-12 36-4 24 20 0 18z", Soft: 4)
        ),
        Bloom = Of(
            "flower",
            [
                new Puff("3FA24E", "M0 48V0", Line: 6),
                new("3FA24E", "M0 34Q-14 12-32 20-20 38 0 34zM0 28Q14 6 32 14 20 32 0 28z", Soft: 3),
                .. Enumerable
                    .Range(0, 8)
                    .Select(i => new Puff("FFD23E", Ball(20 * MathF.Cos(i * MathF.Tau / 8), -20 + 20 * MathF.Sin(i * MathF.Tau / 8), 11))),
                new("A65A24", Ball(0, -20, 13)),
            ]
        ),
        Straw = Of(
            "straw",
            new Puff("F2506E", "M-26 50H-4Q6 50 6 40V-34L18-50", Line: 5),
            new("FFFFFF", "M-17 50H-12M6 38V33M6 24V19M6 10V5M6-4V-9M6-18V-23M6-32 8-37M14-45 17-49", Line: 5)
        );

    /// <summary>Water from a watering can: a few thin jets that fall in arcs and burst into drops.</summary>
    public static readonly Picture Sprinkle = new(
        "fate sprinkle",
        256,
        256,
        static canvas =>
        {
            // Each jet is given by its starting height at the left edge and the point where it
            // ends. The higher it starts, the farther it reaches.
            foreach (var (from, x, y) in ((float, float, float)[])[(118, 92, 214), (96, 124, 176), (72, 164, 152), (46, 208, 150)])
            {
                // The control point is 70% of the way across and 16 above the start, so the jet
                // rises slightly before it falls. The first one runs from 12 118 by way of 68 102
                // to 92 214.
                using var bow = SKPath.ParseSvgPathData(
                    FormattableString.Invariant($"M12 {from}Q{12 + (x - 12) * 0.7f} {from - 16} {x} {y}")
                );
                using (var water = Brush.Line("3A9FEA", 20))
                    canvas.DrawPath(bow, water);
                // The narrower light line goes on top of the dark one, of which an edge of 5.5
                // stays visible on both sides.
                using (var light = Brush.Line("BFEBFF", 9))
                    canvas.DrawPath(bow, light);
                using var drop = Brush.Fill("3A9FEA");
                // The two drops sit to the left and right of the jet's end and a little above it,
                // as if they had bounced off.
                canvas.DrawCircle(x - 15, y - 13, 8, drop);
                canvas.DrawCircle(x + 16, y - 9, 7, drop);
            }
        }
    );

    /// <summary>The water in the fish tank. It is drawn behind the person in the tank; in front, it would turn him grey.</summary>
    public static readonly Picture Water = new(
        "fate water",
        620,
        620,
        static canvas =>
        {
            using var water = Brush.Fall(60, 600, "7FDCFA", "1F8FDC");
            // The body of water spans 20 to 600 across and 70 to 600 down, like the glass of the
            // tank. It is painted before the clipping below, which would cut off its lower part
            // and the rounded corners there.
            canvas.DrawRoundRect(20, 70, 580, 530, 26, 26, water);
            // Daylight falls in from above.
            canvas.ClipRect(new(20, 74, 600, 540));
            using var beam = Brush.Soft(Color.White.WithAlpha(0.2f), 9);
            // Each beam becomes twice as wide on its way down and drifts 110 to the left. The
            // first is 120 to 166 at the top and -13 to 79 at the bottom; the clipping removes
            // whatever lies outside the water.
            foreach (var (x, wide) in ((float, float)[])[(120, 46), (250, 90), (430, 60)])
                canvas.Outline($"M{x} 40H{x + wide}L{x + 1.5f * wide - 110} 560H{x - 0.5f * wide - 110}z", beam);
        }
    );

    /// <summary>A fish tank in which somebody can dive.</summary>
    public static readonly Picture Tank = new(
        "fate tank",
        620,
        620,
        static canvas =>
        {
            // This tint has as much red in it as skin has; otherwise skin would turn green.
            using (var depth = Brush.Fall(72, 600, ((Color)"C4D4FF").WithAlpha(0), ((Color)"C4D4FF").WithAlpha(0.1f)))
                canvas.DrawRoundRect(22, 72, 576, 526, 26, 26, depth);
            // The surface is a flat oval from 22 to 598, centred on the upper edge of the tint.
            using (var surface = Brush.Fill(((Color)"D8F6FF").WithAlpha(0.75f)))
                canvas.DrawOval(310, 72, 288, 9, surface);
            // The gravel comes before the weeds, whose roots at 530 lie below its wavy upper edge
            // and would otherwise be buried.
            using (var gravel = Brush.Fall(488, 600, "F2D9A0", "B98A5E"))
                canvas.Outline("M22 508Q120 464 230 492T430 484 598 504V570Q598 598 570 598H50Q22 598 22 570z", gravel);
            foreach (var (x, tall) in ((int, int)[])[(84, 150), (112, 100), (520, 130), (548, 190)])
            {
                // The remainder only varies the green: heights of 150, 130 and 190 leave 10 and
                // get the darker one, while 100 leaves 0 and gets the lighter one.
                using var weed = Brush.Line(tall % 20 == 10 ? "3F9A5A" : "5FBE6E", 13);
                // The second half mirrors the bend of the first, which gives an S. Each half
                // climbs half the height, so a weed of 150 ends at 380.
                canvas.Outline($"M{x} 530q-22-{tall / 4} 0-{tall / 2}t0-{tall / 2}", weed);
            }
            // The third number is used as the radius, so a bubble of 13 is 26 wide.
            using (var air = Brush.Line(((Color)"E8FBFF").WithAlpha(0.8f), 4))
                foreach (
                    var (x, y, across) in ((int, int, int)[])
                        [(430, 300, 13), (452, 220, 9), (420, 150, 15), (470, 400, 8), (130, 330, 9), (112, 250, 13)]
                )
                    canvas.DrawCircle(x, y, across, air);
            using (var gleam = Brush.Soft(Color.White.WithAlpha(0.55f), 5))
            {
                canvas.DrawRoundRect(46, 110, 16, 250, 8, 8, gleam);
                canvas.DrawRoundRect(76, 110, 7, 150, 4, 4, gleam);
            }
            // The outline is left open at the top, so no glass crosses the surface. It comes after
            // water tint and gravel and covers their edges.
            using (var glass = Brush.Line(((Color)"F0FBFF").WithAlpha(0.9f), 9))
                canvas.Outline("M20 20V574Q20 600 46 600H574Q600 600 600 574V20", glass);
            // The rim caps both upper ends of the glass and forms the base. At 606 and 14 thick,
            // the base ends at 613, just inside the picture's 620.
            using var rim = Brush.Line("5FA8C0", 14);
            canvas.DrawLine(16, 20, 28, 20, rim);
            canvas.DrawLine(592, 20, 604, 20, rim);
            canvas.DrawLine(30, 606, 590, 606, rim);
        }
    );

    /// <summary>A soap bubble that is large enough to sit in.</summary>
    public static readonly Picture SoapBubble = new(
        "fate soap bubble",
        320,
        320,
        static canvas =>
        {
            // The film is faint enough for somebody behind it to show through. Its colours run
            // from 20 to 300, exactly the top and bottom of the circle.
            using (var film = Brush.Fall(20, 300, ((Color)"FFFFFF").WithAlpha(0.12f), ((Color)"FF9AD8").WithAlpha(0.34f)))
                canvas.DrawCircle(160, 160, 140, film);
            // The widths are chosen so that the rings overlap slightly: they cover 123 to 129, 128
            // to 140 and 139.5 to 146.5. A change to one radius or width can open a gap.
            foreach (var (round, wide, color) in ((float, float, Color)[])[(134, 12, "8FF0FF"), (143, 7, "FFFFFF"), (126, 6, "FFA6E4")])
            {
                using var rim = Brush.Line(color.WithAlpha(0.85f), wide);
                canvas.DrawCircle(160, 160, round, rim);
            }
            using var gleam = Brush.Line(Color.White, 18);
            canvas.Outline("M62 130Q76 82 118 62M240 234Q228 248 214 256", gleam);
        }
    );

    /// <summary>
    /// Paints a tub from back to front: water, whatever floats in it, feet, enamel and rim. The
    /// enamel begins at -13 and the rim covers about -18.5 to -9.5, so only the parts of floating
    /// things above that can be seen, and they look immersed. Of the water, which spans -22 to -10,
    /// just a narrow strip remains. Without floating things, the list is simply empty.
    /// </summary>
    public static Picture Tub(string name, Color water, Color enamel, params Puff[] floating) =>
        Of(
            name,
            [
                new Puff(water, Ball(0, -16, 42, 6), Thick: 3),
                .. floating,
                new(Tone.Gold, "M-30 32Q-42 36-38 47H-26M30 32Q42 36 38 47H26", Line: 7),
                new(enamel, "M-45-13H45Q47 34 24 38H-24Q-47 34-45-13z", Soft: 5, Thick: 30),
                new(Tone.Gold, "M-38 6Q-28 17-18 6-9 17 0 6 9 17 18 6 28 17 38 6", Line: 3, Thick: 2),
                new("FFFFFF", "M-47-14H47", Line: 9),
            ]
        );
}
