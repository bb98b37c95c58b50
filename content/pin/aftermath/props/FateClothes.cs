/*
 * Builds pictures of clothes, washing, wild hair and soot as static fields, so they are all set up
 * together when the class is first used. The clay ones pass SVG path strings through Of, which
 * puts "fate " before the name and hands the parts to Large; the shapes lie around the origin,
 * with y growing downwards. Mane and Fringe work out the spiky outlines for Frizz and FrizzFront
 * while those fields are being set. Smears is not clay: it gives Picture a delegate that paints
 * blurred strokes on a 256 by 256 canvas.
 */
using SkiaSharp;
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>What people wear or hang up to dry in the jokes after a lost pin puzzle, and what is on their heads and faces.</summary>
static class FateClothes
{
    /// <summary>
    /// Static fields are set in the order they are written, and StrawHat, Peg and Sock read this
    /// colour while they are built, so it must stay above them.
    /// </summary>
    static readonly Color straw = "F2CC62";

    /// <summary>
    /// Parts are listed from back to front, so their order matters: the drops of DampBloomers come
    /// before the cloth. Its waistband lies exactly on the rail: the rail from (-44, -41) to (56,
    /// 4) falls 0.45 per unit, which gives y -37 at x -35 and y -10 at x 25, the ends of the band.
    /// WarmBloomers follows its own rail to within a unit, so move rail, band and bow together.
    /// Bare Wood is the colour from FateClay, not Tone.Wood, and the argument name "Line:" has
    /// nothing to do with the picture Line.
    /// </summary>
    public static readonly Picture GoldCrown = Of(
            "crown",
            new Puff(Tone.Gold, "M-34 30-37-10-17 8 0-22 17 8 37-10 34 30z", Soft: 5),
            new("E5303C", Ball(0, 17, 7)),
            new("4FA9D8", Ball(-20, 18, 4.5f)),
            new("4FA9D8", Ball(20, 18, 4.5f))
        ),
        Wings = Of(
            "wings",
            new Puff("DDF1FF", "M-8 0Q-34-44-52-32-60-6-8 8z", Soft: 5, Thick: 7),
            new("DDF1FF", "M8 0Q34-44 52-32 60-6 8 8z", Soft: 5, Thick: 7),
            new("B4DDF6", "M-8 8Q-36 2-42 18-32 34-8 14z", Soft: 5, Thick: 6),
            new("B4DDF6", "M8 8Q36 2 42 18 32 34 8 14z", Soft: 5, Thick: 6)
        ),
        StrawHat = Of(
            "straw hat",
            new Puff(straw, "M-46 20Q0 6 46 20 40 32 0 30T-46 20z", Soft: 4),
            new("E0B040", "M-24 18Q-22-26 0-26T24 18Q0 26-24 18z", Soft: 4),
            new(Tone.Tomato.Face, "M-24 12Q0 20 24 12", Line: 7)
        ),
        ShowerCap = Of(
            "cap",
            new Puff("F59ABF", "M-40 26Q-46-30 0-34T40 26Q0 14-40 26z", Soft: 5),
            new("FFFFFF", Ball(-18, -6, 5), Thick: 3),
            new("FFFFFF", Ball(8, -16, 5), Thick: 3),
            new("FFFFFF", Ball(22, 4, 5), Thick: 3),
            new("E56A9A", "M-40 26Q0 12 40 26", Line: 9)
        ),
        Bib = Of(
            "bib",
            new Puff("FFFFFF", "M-34-30Q0-10 34-30Q48 34 0 42Q-48 34-34-30z", Soft: 6, Thick: 8),
            new("F2506E", "M-37-22Q-48 32 0 40Q48 32 37-22", Line: 4),
            new("FFD83A", "M-16 4Q-8 20 16 10Q12 26-2 24T-16 4z", Soft: 4)
        ),
        BananaSuit = Of(
            "banana suit",
            new Puff("FFD83A", "M-21-46Q-44 4-10 46H12Q24 6 22-46 0-36-21-46z", Soft: 5),
            new("E9A81E", "M-7-36Q-24 6-3 43M11-37Q10 6 6 43", Line: 2.5f),
            new(Tone.Wood.Lip, "M-6 47H9", Line: 6)
        ),
        BananaTop = Of(
            "banana top",
            new Puff("FFD83A", "M-40 36Q-34-14-4-26H8Q36-12 40 36 20 12 0 12T-40 36z", Soft: 5),
            new(Tone.Wood.Lip, "M2-28 4-44", Line: 11)
        ),
        Bonnet = Of(
            "bonnet",
            new Puff("FFB5CC", "M-34 20A37 37 0 1 1 34 20", Line: 13),
            new("FFFFFF", "M-27 22Q-40 14-31 4-41-6-29-14-30-28-16-27-9-39 0-31 9-39 16-27 30-28 29-14 41-6 31 4 40 14 27 22", Line: 6),
            new("F2506E", "M0 44-19 34-21 54z", Soft: 5),
            new("F2506E", "M0 44 19 34 21 54z", Soft: 5),
            new("C9304E", Ball(0, 44, 5))
        ),
        Swaddle = Of(
            "swaddling clothes",
            new Puff("6DB8E4", "M-15-40Q0-30 22-42 26-6 15 22 10 44 0 49-10 48-17 30-28-4-15-40z", Soft: 6, Thick: 20),
            new("8CD0F2", "M-13 46Q4 46 12 34 6 26-18 22-18 36-13 46z", Soft: 5, Thick: 9),
            new("A8DEF7", "M-19 30Q6 36 17 18 16 6-22 2-24 18-19 30z", Soft: 5, Thick: 9),
            new("8CD0F2", "M-23 10Q4 18 18 0 20-12-20-16-25-2-23 10z", Soft: 5, Thick: 9),
            new("B8E7FB", "M-22-8Q4 0 21-18 24-30 22-42 0-30-15-40-21-24-22-8z", Soft: 5, Thick: 9),
            new("FFFFFF", "M-22-8Q4 0 21-18M-23 10Q4 18 18 0M-19 30Q6 36 17 18", Line: 3.5f, Thick: 3),
            new(
                "FFD23E",
                Ball(-8, -22, 3) + Ball(9, -26, 3) + Ball(-12, 4, 3) + Ball(7, 2, 3) + Ball(-6, 24, 3) + Ball(10, 20, 3),
                Thick: 2
            )
        ),
        Dummy = Of("dummy", new Puff("4FA9D8", Ball(0, -4, 40, 28)), new("FFD23E", Ball(0, 8, 20), Line: 9)),
        Line = Of("line", new Puff("E9D3A0", "M-50-2Q0 4 50-2", Line: 1.6f)),
        Peg = Of("peg", new Puff(straw, "M-12-44H12L8 44H-8z", Soft: 5), new("8793AD", "M-16-8H16", Line: 7)),
        Sock = Of(
            "sock",
            new Puff("FFE07A", "M-18-44H10V6Q36 14 36 30T4 40-18 16z", Soft: 5),
            new("3F7FD8", "M-18-30H10M-18-10H10", Line: 8),
            new(straw, "M-4-48V-34", Line: 8)
        ),
        DampBloomers = Of(
            "damp bloomers",
            new Puff(Wood, "M-44-41 56 4", Line: 4.5f),
            new("3FA8F0", Ball(-35, 46, 3, 5) + Ball(25, 54, 3, 5)),
            new("F58AB0", "M-35-37 25-10Q42 12 34 34H16Q8 12-5-3-14 8-25 26H-43Q-52-6-35-37z", Soft: 4, Thick: 8),
            new("FFFFFF", Dots((-27, -22), (-9, -15), (16, -4), (-38, -6), (-22, 0), (14, 14), (30, 14), (-34, 13)), Thick: 2),
            new("FFFFFF", "M-48 34Q-41 41-34 34-27 41-20 34M11 42Q18 49 25 42 32 49 39 42", Line: 7),
            new("E5506A", "M-43 28H-25M16 36H34", Line: 5),
            new("FFD9E6", "M-35-37 25-10", Line: 7),
            new("E5506A", "M-5-24-13-36-18-22zM-5-24 3-12 8-26z", Soft: 3, Thick: 6)
        ),
        WarmBloomers = Of(
            "bloomers full of warm air",
            new Puff(Wood, "M-54-46 56 4", Line: 4.5f),
            new("F58AB0", "M-44-40Q-10-36 14-14 54-4 36 32H18Q14 8-2-4-22 0-30 26H-48Q-70-10-44-40z", Soft: 4),
            new("FFFFFF", Dots((-40, -24), (-20, -20), (6, -10), (-48, -4), (-30, -4), (24, 4), (38, 6), (-40, 14), (26, 20)), Thick: 2),
            new("FFFFFF", "M-53 34Q-46 41-39 34-32 41-25 34M13 40Q20 47 27 40 34 47 41 40", Line: 7),
            new("E5506A", "M-48 28H-30M18 34H36", Line: 5),
            new("FFD9E6", "M-45-41 15-14", Line: 7),
            new("E5506A", "M-15-27-23-39-28-25zM-15-27-7-15-2-29z", Soft: 3, Thick: 6)
        ),
        BloomersAloft = Of(
            "bloomers that fly",
            new Puff(Wood, "M-55-42H55", Line: 4),
            new("F58AB0", "M-24-44Q0-48 24-44 60-38 55-4 54 16 46 30H28Q26 2 0-8-26 2-28 30H-46Q-54 16-55-4-60-38-24-44z", Soft: 4),
            new("D9628E", "M0-40V-10M-14-42-20-30M14-42 20-30", Line: 2.2f, Thick: 1),
            new(
                "FFFFFF",
                Dots((-32, -30), (-12, -22), (12, -22), (32, -30), (-45, -12), (-26, -8), (26, -8), (45, -12), (-38, 10), (38, 10)),
                Thick: 2
            ),
            new("FFFFFF", "M-51 39Q-44 46-37 39-30 46-23 39M23 39Q30 46 37 39 44 46 51 39", Line: 7),
            new("E5506A", "M-46 32H-28M28 32H46", Line: 5),
            new("FFD9E6", "M-25-45Q0-49 25-45", Line: 8),
            new("E5506A", "M0-45-13-38-13-52zM0-45 13-52 13-38z", Soft: 3, Thick: 6)
        ),
        Windswept = Of(
            "bun in a gale",
            new Puff("FFC93A", "M-18-36-30-50", Line: 4),
            new(
                "4A2940",
                "M-40 34Q-44 6-24-14-10-30-4-48 6-30 3-18 14-38 32-46 30-28 20-14 36-24 53-24 42-8 28 2 40 0 50 8 34 22 14 26 0 42-20 44z",
                Soft: 4
            ),
            new(
                "6E4460",
                "M-30 28Q-30 4-12-12-4-22-3-34 2-16-4-4 10-24 24-34 18-14 8 0 24-14 40-18 26 0 12 10 26 6 38 10 22 18 4 20-10 32-22 34z",
                Soft: 3
            ),
            new("E9E0EA", "M-22 24Q-6-4 20-26M-12 28Q8 8 34-12", Line: 2.5f),
            new("E5303C", "M-40 28Q-26 46-6 38", Line: 6)
        ),
        Frizz = Of(
            "frizz",
            new Puff("A8481A", Mane(47, 6), Soft: 5),
            new("E0702A", Mane(42, -6), Soft: 5),
            new("F59A44", Mane(33, 4), Soft: 5)
        ),
        FrizzFront = Of("frizz above the brow", new Puff("E0702A", Fringe(42), Soft: 5), new("F59A44", Fringe(32), Soft: 5));

    /// <summary>Smears left by sooty fingers, clear of the eyes and mouth.</summary>
    public static readonly Picture Smears = new(
        "fate smears",
        256,
        256,
        static canvas =>
        {
            // The smears are broad and askew; otherwise they would look like whiskers.
            foreach (
                var (x, y, along, down, wide) in ((float, float, float, float, float)[])
                    [
                        (64, 158, 22, -12, 24),
                        (74, 168, 16, -8, 14),
                        (176, 146, 10, 14, 20),
                        (150, 38, 34, 9, 20),
                        (168, 52, 22, 6, 12),
                        (128, 138, 5, 1, 15),
                    ]
            )
            {
                // Each smear needs its own brush because the widths differ, and it is disposed
                // before the next pass. Separate strokes also build up: where the first two
                // overlap, two layers of 0.36 cover about 1 - 0.64 * 0.64 = 0.59 of what is below.
                using var soot = Brush.Line(((Color)"3B3632").WithAlpha(0.36f), wide);
                soot.Blur(4);
                // The third and fourth numbers are offsets, not an end point: the first smear runs
                // from (64, 158) to (86, 146), and a negative "down" makes it rise.
                canvas.DrawLine(x, y, x + along, y + down, soot);
            }
        }
    );

    /// <summary>Hair that stands on end, from ear to ear: a mane of spikes.</summary>
    static string Mane(float length, float turned)
    {
        // Counts the spikes. Twice as many steps plus one give 27 corners, so the outline starts
        // and ends in a valley, with the 13 tips at odd i.
        const int Points = 13;
        var corners = Enumerable
            .Range(0, 2 * Points + 1)
            .Select(i =>
            {
                // The angles run from -212 to 32 degrees, centred on -90, which is straight up, so
                // both ends hang 32 degrees below the horizontal. Tips are about 18.8 degrees
                // apart; the turns of 6 and -6 in Frizz therefore shift the second layer by 12
                // degrees, and the darker tips show between the lighter ones.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-212 + i * 244f / (2 * Points) + turned));
                // Even corners are valleys. For odd ones, i * 5 % 4 alternates between 1 and 3, so
                // tips lose 2 or 6 units in turn: length 47 gives tips at 45 and 41 and valleys at
                // 29.1.
                var reach = i % 2 == 0 ? length * 0.62f : length - i * 5 % 4 * 2;
                // The invariant culture keeps the decimal point, since a decimal comma would split
                // one number into two in path data. Mane(47, 6) starts with "-26.2 26.8".
                return FormattableString.Invariant($"{reach * cos:0.#} {14 + reach * sin:0.#}");
            });
        return $"M{string.Join('L', corners)}z";
    }

    /// <summary>The spikes of hair that stand up above the brow.</summary>
    static string Fringe(float length)
    {
        // Seven spikes take 15 corners, again with a valley at both ends.
        const int Points = 7;
        var corners = Enumerable
            .Range(0, 2 * Points + 1)
            .Select(i =>
            {
                // This fan is flatter than the mane: it runs from -184 to 4 degrees, so its ends
                // lie just below the horizontal through y 12.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-184 + i * 188f / (2 * Points)));
                var reach = i % 2 == 0 ? length * 0.66f : length - i * 5 % 4 * 2;
                return FormattableString.Invariant($"{reach * cos:0.#} {12 + reach * sin:0.#}");
            });
        // The tail draws the lower edge from right to left as an arch that peaks at (0, -8) and
        // leaves the brow free. It does not scale with length: at 42 the spikes begin near (-27.7,
        // 13.9), a short step from the tail's end at (-26, 10), while at 32 the valleys beside the
        // middle spike reach only y -8.5. A shorter fringe would cut into the arch unless the tail
        // changes too.
        return $"M{string.Join('L', corners)}Q22-8 0-8T-26 10z";
    }
}
