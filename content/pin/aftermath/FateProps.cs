using SkiaSharp;

namespace PullTheString;

/// <summary>The clay things that only fates need.</summary>
// csharpier-ignore
static class FateProps
{
    static readonly Color tin = "DDE3EE",
        tinShade = "9AA6C0",
        wood = "B8713E",
        straw = "F2CC62",
        rope = "E9D3A0";

    static string Ball(float x, float y, float across, float up = 0) =>
        FormattableString.Invariant(
            $"M{x - across} {y}a{across} {(up > 0 ? up : across)} 0 1 0 {2 * across} 0a{across} {(up > 0 ? up : across)} 0 1 0 {-2 * across} 0z"
        );

    static Picture Of(string name, params Puff[] parts) => Puffed.Picture("fate " + name, 0, parts);

    public static readonly Picture GoldCrown = Of(
            "crown",
            new Puff(Tone.Gold, "M-40 28-44-20-20 4 0-34 20 4 44-20 40 28z", Soft: 5),
            new("E5303C", Ball(0, 12, 8)),
            new("4FA9D8", Ball(-24, 14, 5)),
            new("4FA9D8", Ball(24, 14, 5))
        ),
        Bread = Of(
            "toast",
            new Puff("B8713E", "M-34 38V-8Q-48-34-18-38H18Q48-34 34-8V38z", Soft: 6),
            new("FFD98A", "M-26 30V-8Q-36-28-14-30H14Q36-28 26-8V30z", Soft: 4, Thick: 5),
            new("F2A01E", "M-20-4Q0-20 18-4T14 20-12 18z", Soft: 6, Thick: 6)
        ),
        Straw = Of(
            "straw",
            new Puff("F2506E", "M-34 40Q-6 40-6 14V-30L18-42", Line: 9),
            new("FFFFFF", "M-6 6V0M-6-10V-16M2-35 8-38", Line: 9)
        ),
        AlarmClock = Of(
            "clock",
            new Puff(Tone.Tomato.Face, Ball(-22, -32, 13)),
            new(Tone.Tomato.Face, Ball(22, -32, 13)),
            new(Tone.Tomato.Face, Ball(0, 6, 38)),
            new(Tone.Chalk, Ball(0, 6, 28), Thick: 4),
            new(Tone.Ink, "M0-12V6L14 14", Line: 5)
        ),
        Marshmallows = Of(
            "marshmallows",
            new Puff(wood, "M-40-4 46 30", Line: 4),
            new("FFF3DC", Ball(-34, -2, 12, 10)),
            new("FFC4D6", Ball(-16, 5, 11, 10)),
            new("B8713E", "M-42 4-30 8", Line: 4)
        ),
        Duck = Of(
            "duck",
            new Puff("FFD23E", "M-40 4Q-34 36 2 36T38 6Q14 14 4 2-20 12-40 4z", Soft: 5),
            new("FFD23E", Ball(14, -12, 20)),
            new("F2762B", "M30-14 47-8 30-2z", Soft: 3),
            new(Tone.Ink, Ball(19, -17, 3.5f))
        ),
        Newspaper = Of(
            "newspaper",
            new Puff("FFFBEF", "M-46-30 0-24 46-30V32L0 38-46 32z", Soft: 3, Thick: 4),
            new("8B8096", "M0-22V36M-40-12-8-8M-40-2-8 2M-40 8-8 12M-40 18-8 22M10 14 40 10M10 24 40 20", Line: 3),
            new("C9443F", "M10-10 40-14V2L10 6z", Thick: 3)
        ),
        Pan = Of(
            "pan",
            new Puff("5A4A42", "M30 12 48 6", Line: 8),
            new("4A3D46", "M-42 2H36Q34 24-4 24T-42 2z", Soft: 5),
            new("FFFFFF", "M-34 0Q-28-14-6-12 22-16 28 0 10 8-4 4-24 10-34 0z", Soft: 5, Thick: 7),
            new("FFB51E", Ball(-4, -8, 11, 9))
        ),
        Fork = Of("fork", new Puff(tin, "M0 44V-6M-12-42V-16Q-12-4 0-4T12-16V-42M0-42V-6", Line: 7)),
        Blackboard = Of(
            "blackboard",
            new Puff(wood, "M-48-29H48V29H-48z", Soft: 3, Thick: 5),
            new("2F6A5A", "M-44-25H44V25H-44z", Thick: 2)
        ),
        Chalk = Of("chalk", new Puff("FFFFFF", "M-30 30 30-30", Line: 26)),
        GiftBox = Of(
            "box",
            new Puff(Tone.Tomato.Face, "M-38-22H38V46H-38z", Soft: 4, Thick: 8),
            new("FFD23E", "M0-22V46M-38 12H38", Line: 13),
            new("F47A6C", "M-44-36H44V-20H-44z", Soft: 4, Thick: 8),
            new("FFD23E", "M0-36V-20", Line: 13)
        ),
        Bow = Of(
            "bow",
            new Puff("FFD23E", "M0 4Q-40-36-44-8T0 4Q40-36 44-8T0 4z", Soft: 6),
            new("FFBE2E", "M0 6-22 34M0 6 22 34", Line: 11),
            new("F2A01E", Ball(0, 4, 10))
        ),
        YarnBall = Of(
            "yarn",
            new Puff("E56A9A", Ball(0, 0, 44)),
            new("F59ABF", "M-38-14Q0-40 36-20M-42 4Q0-24 42 0M-36 24Q0-6 38 20M-20 38Q6 14 28 32", Line: 5),
            new("C9477A", "M-26-34Q-40 10-10 42M6-43Q-16 6 14 42M30-30Q10 4 32 28", Line: 3.5f)
        ),
        Knitting = Of(
            "knitting",
            new Puff(tin, "M-40-34 20 12M40-34-20 12", Line: 5),
            new("E56A9A", "M-24-4H24V40H-24z", Soft: 6, Thick: 8),
            new("F59ABF", "M-20 8-10 16 0 8 10 16 20 8M-20 22-10 30 0 22 10 30 20 22", Line: 4)
        ),
        LooseWool = Of("thread", new Puff("E56A9A", "M-46 8Q-20 34 4 10T46 0", Line: 5)),
        Easel = Of(
            "easel",
            new Puff(wood, "M-10-46-30 47M10-46 30 47M0-46V40", Line: 5),
            new("FFFDF6", "M-34-44H34V18H-34z", Soft: 2, Thick: 4),
            new("8C2F5A", "M-12-22Q-18-40 0-42T12-22z", Soft: 3, Thick: 5),
            new("F4C3A2", "M-14-24H14L10 4 0 14-10 4z", Soft: 4, Thick: 5),
            new("D9503E", "M-11-15A5 5 0 1 0-1-15 5 5 0 1 0-11-15M1-15A5 5 0 1 0 11-15 5 5 0 1 0 1-15", Line: 2),
            new("E9826A", "M0-12 26-2 2 0z", Soft: 3, Thick: 6),
            new(Tone.Ink, "M-6 6Q2 2 8 7M-18-38 18-28M-12-22-2-19M12-22 2-19", Line: 2),
            new(wood, "M-38 21H38", Line: 6)
        ),
        Toothbrush = Of("toothbrush", new Puff("4FA9D8", "M-46 20 30-18", Line: 9), new("FFFFFF", "M12-20 36-32 42-22 18-8z", Soft: 5)),
        Plate = Of("plate", new Puff("FFFFFF", Ball(0, 0, 44, 14), Thick: 5), new("9AD6F2", Ball(0, -1, 28, 7), Line: 3)),
        PlatePile = Of(
            "plates",
            [
                .. Enumerable
                    .Range(0, 9)
                    .Select(i => new Puff(i % 2 == 0 ? "FFFFFF" : "5FB0E0", Ball(i * 7 % 5 * 3 - 6, 38 - i * 9.2f, 34, 6), Thick: 5)),
            ]
        ),
        Candles = Of(
            "candles",
            new Puff("4FA9D8", "M-26 44V0", Line: 8),
            new("F2506E", "M0 44V-6", Line: 8),
            new("5FBE3E", "M26 44V0", Line: 8),
            new("FF9A24", Ball(-26, -14, 7, 11)),
            new("FF9A24", Ball(0, -20, 7, 11)),
            new("FF9A24", Ball(26, -14, 7, 11))
        ),
        Twigs = Of(
            "nest",
            new Puff("8A5A34", "M-46-14Q-36 26 0 26T46-14Q0 6-46-14z", Soft: 6),
            new("C08A50", "M-40-8-10 20M-24-2 14 22M40-8 10 20M24-2-14 22M-44-12 44-4M44-12-44-4", Line: 4)
        ),
        Post = Of("post", new Puff(wood, "M0-46V48M-46-14H46", Line: 5)),
        StrawHat = Of(
            "straw hat",
            new Puff(straw, "M-46 20Q0 6 46 20 40 32 0 30T-46 20z", Soft: 4),
            new("E0B040", "M-24 18Q-22-26 0-26T24 18Q0 26-24 18z", Soft: 4),
            new(Tone.Tomato.Face, "M-24 12Q0 20 24 12", Line: 7)
        ),
        Platter = Of(
            "platter",
            new Puff(tin, Ball(0, 18, 46, 13), Thick: 6),
            new("5FBE3E", "M-38 8Q-34-14-24 2-20-18-10 0-4-20 4 0 12-18 18 2 28-14 38 8 0 26-38 8z", Soft: 4),
            new("E5303C", Ball(-24, 12, 7)),
            new("E5303C", Ball(22, 13, 7)),
            new("FFB51E", Ball(0, 14, 6))
        ),
        Apple = Of(
            "apple",
            new Puff("E5303C", "M0-22Q34-34 36 2 30 38 0 34-30 38-36 2-34-34 0-22z", Soft: 4),
            new(Tone.Wood.Lip, "M0-22 6-40", Line: 6)
        ),
        Peel = Of(
            "banana suit",
            new Puff("FFD83A", "M-22-46Q-36 10-14 44H14Q36 10 22-46 0-34-22-46z", Soft: 5),
            new("E9A81E", "M-6-34Q-14 6-4 42M10-36Q16 6 6 42", Line: 2.5f),
            new(Tone.Wood.Lip, "M-8 46H8", Line: 6)
        ),
        PeelTop = Of(
            "banana top",
            new Puff("FFD83A", "M-40 36Q-34-14-4-26H8Q36-12 40 36 20 12 0 12T-40 36z", Soft: 5),
            new(Tone.Wood.Lip, "M2-28 4-44", Line: 11)
        ),
        Bonnet = Of(
            "bonnet",
            new Puff("FFB5CC", "M-34 20A37 37 0 1 1 34 20", Line: 13),
            new("FFFFFF", "M-27 22Q-40 14-31 4-41-6-29-14-30-28-16-27-9-39 0-31 9-39 16-27 30-28 29-14 41-6 31 4 40 14 27 22", Line: 6),
            new("F2506E", "M0 44Q-22 30-22 44T0 44Q22 30 22 44T0 44z", Soft: 4)
        ),
        Dummy = Of("dummy", new Puff("4FA9D8", Ball(0, -4, 40, 28)), new("FFD23E", Ball(0, 8, 20), Line: 9)),
        Rattle = Of(
            "rattle",
            new Puff("FFFFFF", "M0 0V44", Line: 9),
            new("F2506E", Ball(0, -18, 26)),
            new("FFD23E", "M-24-18H24", Line: 8)
        ),
        Line = Of("line", new Puff(rope, "M-50-2Q0 4 50-2", Line: 1.6f)),
        Peg = Of("peg", new Puff(straw, "M-12-44H12L8 44H-8z", Soft: 5), new("8793AD", "M-16-8H16", Line: 7)),
        Sock = Of(
            "sock",
            new Puff("FFE07A", "M-18-44H10V6Q36 14 36 30T4 40-18 16z", Soft: 5),
            new("3F7FD8", "M-18-30H10M-18-10H10", Line: 8),
            new(straw, "M-4-48V-34", Line: 8)
        ),
        ShowerHead = Of(
            "shower",
            new Puff(tinShade, "M40-46H0V-26", Line: 6),
            new(tin, "M-24-12Q-20-30 0-30T24-12z", Soft: 4),
            new("62CBFF", "M-20-2-26 14M-7-2-9 18M7-2 9 18M20-2 26 14M-24 24-28 42M-9 28-11 46M9 28 11 46M24 24 28 42", Line: 4)
        ),
        ShowerCap = Of(
            "cap",
            new Puff("9AD6F2", "M-40 26Q-46-30 0-34T40 26Q0 14-40 26z", Soft: 5),
            new("FFFFFF", Ball(-18, -6, 5), Thick: 3),
            new("FFFFFF", Ball(8, -16, 5), Thick: 3),
            new("FFFFFF", Ball(22, 4, 5), Thick: 3),
            new("62B8E0", "M-40 26Q0 12 40 26", Line: 9)
        ),
        Towel = Of("towel", new Puff("FFFDF6", "M-30-40H30V40H-30z", Soft: 5, Thick: 8), new("F2506E", "M-30 20H30M-30 30H30", Line: 5)),
        Plinth = Of(
            "plinth",
            new Puff("B9B3C4", "M-42-22H42V34H-42z", Soft: 3, Thick: 7),
            new("CFC9D8", "M-47-24H47", Line: 10),
            new("CFC9D8", "M-47 36H47", Line: 10),
            new(Tone.Gold, "M-22-2H22V16H-22z", Soft: 2, Thick: 4),
            new(Tone.Wood.Lip, "M-14 4H14M-10 10H10", Line: 2.5f)
        ),
        Frizz = Of("frizz", new Puff("D9661E", Strands(46, 0), Line: 6), new("F08A34", Strands(38, 7), Line: 6)),
        Megaphone = Of(
            "megaphone",
            new Puff("8C2F3A", "M10 8 14 34", Line: 8),
            new("FFFFFF", "M44-7 12-13V15L44 9z", Soft: 4),
            new(Tone.Tomato.Face, "M16-14-32-38V40L16 16z", Soft: 4),
            new("FFFFFF", Ball(-32, 1, 12, 42), Thick: 4),
            new("7A2430", Ball(-33, 1, 8, 34), Thick: 2)
        ),
        Broom = Of(
            "broom",
            new Puff(wood, "M16-48-6 18", Line: 5),
            new(straw, "M-16 12 8 20 6 46H-34z", Soft: 4),
            new(Tone.Tomato.Face, "M-15 15 6 22", Line: 6)
        ),
        BigTub = Tub("tub", "62CBFF"),
        EmptyTub = Tub("empty tub", "C5CCDA"),
        Cobweb = Of(
            "cobweb",
            new Puff(
                "7F92AE",
                "M40-40-36-34M40-40-14 12M40-40 26 36M-14-36Q-8-18 6-8M-30-35Q-18-6 0 2 M6-8Q18-4 30 10M0 0Q16 10 27 26",
                Line: 2.6f
            ),
            new(Tone.Ink, Ball(-6, 30, 7)),
            new(Tone.Ink, "M-6 24V-2M-16 26-6 30 4 26M-16 36-6 31 4 36", Line: 2)
        ),
        Drip = Of(
            "tap",
            new Puff(tinShade, "M-40-20H4Q20-20 20 0", Line: 14),
            new(Tone.Tomato.Face, "M-26-38H-4M-15-38V-22", Line: 8),
            new("B4E8FF", "M12 6H28L20 42z", Soft: 4)
        ),
        PiggyBank = Of(
            "broken piggy",
            new Puff("F59ABF", "M-36-8-42-34-14-22z", Soft: 5),
            new("F59ABF", "M36-8 42-34 14-22z", Soft: 5),
            new("5A2440", Ball(0, -8, 38, 16), Thick: 2),
            new("F59ABF", "M-42-8-30 2-20-8-8 4 2-6 14 4 24-8 34 0 42-8Q48 44 0 46T-42-8z", Soft: 3),
            new("E56A9A", Ball(0, 22, 15, 10), Thick: 8),
            new("8C2F5A", Ball(-6, 22, 3)),
            new("8C2F5A", Ball(6, 22, 3)),
            new(Tone.Ink, "M-26 10-16 14M-26 18-16 12M26 10 16 14M26 18 16 12", Line: 3)
        ),
        Paintbrush = Of(
            "brush",
            new Puff(wood, "M-44 18 20-8", Line: 6),
            new(tin, "M18-7 28-11", Line: 9),
            new("F2569A", "M28-18 46-20 32-4z", Soft: 5)
        ),
        Moth = Of(
            "moth",
            new Puff("C9BBA6", "M-2 0Q-46-40-40 0T-2 8zM2 0Q46-40 40 0T2 8z", Soft: 5),
            new("7A6A5E", "M0-14V22", Line: 9),
            new("7A6A5E", "M0-14-10-30M0-14 10-30", Line: 3)
        ),
        Soot = Of(
            "soot",
            new Puff("4A4152", "M-46 24Q-30-4-16 2-6-26 8-10 22-16 28 4 42 4 46 24z", Soft: 6),
            new("6E6478", "M-20 10H-10M6 0H14", Line: 6)
        ),
        ModernPainting = Of(
            "modern art",
            new Puff("B87A1E", "M-48-38H48V34H-48z", Soft: 4, Thick: 9),
            new("FFF8E8", "M-39-29H39V25H-39z", Thick: 2),
            new(
                "FFC022",
                "M-34-18Q-20-28 0-22T34-16Q36-4 30 2V46Q25 54 20 46V4Q12-2 10 6V12Q5 20 0 12V6Q-6 0-10 6V24Q-14 32-18 24V0Q-34 0-34-18z",
                Soft: 3,
                Thick: 7
            ),
            new("FFE37A", Ball(-22, -10, 9), Thick: 5),
            new("FFE37A", Ball(1, -14, 9), Thick: 5),
            new("FFE37A", Ball(24, -7, 9, 10), Thick: 5),
            new("DB8F1B", Ball(-22, -10, 5), Line: 2),
            new("DB8F1B", Ball(1, -14, 5), Line: 2),
            new("DB8F1B", Ball(24, -7, 5, 6), Line: 2)
        ),
        Sold = Of("sold", new Puff("E5303C", Ball(0, 0, 42), Thick: 5), new("FFFFFF", "M-18 2-4 16 20-14", Line: 10));

    /// <summary>Lamplight.</summary>
    public static readonly Picture Glow = new(
        "fate glow",
        256,
        256,
        static canvas =>
        {
            foreach (var (across, strength) in ((float, float)[])[(88, 0.5f), (48, 0.7f)])
            {
                using var light = Brush.Soft(((Color)"FFF3A0").WithAlpha(strength), 16);
                canvas.DrawCircle(128, 128, across, light);
            }
        }
    );

    public static readonly Picture Steam = new(
        "fate steam",
        128,
        128,
        static canvas =>
        {
            using var mist = Brush.Soft(Color.White.WithAlpha(0.85f), 6);
            canvas.DrawCircle(64, 64, 40, mist);
        }
    );

    /// <summary>Hair that stands on end, from ear to ear.</summary>
    static string Strands(float length, float turned) =>
        string.Concat(
            Enumerable
                .Range(0, 15)
                .Select(i => (Angle: float.DegreesToRadians(-205 + i * 16 + turned), Long: length - i * 5 % 4 * 2.5f))
                .Select(strand =>
                    FormattableString.Invariant(
                        $"M0 14L{strand.Long * MathF.Cos(strand.Angle):0.#} {14 + strand.Long * MathF.Sin(strand.Angle):0.#}"
                    )
                )
        );

    static Picture Tub(string name, Color water) =>
        Of(
            name,
            new Puff(water, Ball(0, -16, 42, 6), Thick: 3),
            new("F2F5FA", "M-45-14H45Q45 40 32 42H-32Q-45 40-45-14z", Soft: 5, Thick: 9),
            new("FFFFFF", "M-47-14H47", Line: 7),
            new("4FA9D8", "M-42 8H42", Line: 4),
            new(tinShade, "M-34 44H34", Line: 7)
        );
}
