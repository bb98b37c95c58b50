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

    static Picture Of(string name, params Puff[] parts) => Puffed.Large("fate " + name, parts);

    public static readonly Picture Bread = Of(
            "toast",
            new Puff("B8713E", "M-34 38V-8Q-48-34-18-38H18Q48-34 34-8V38z", Soft: 6),
            new("FFD98A", "M-26 30V-8Q-36-28-14-30H14Q36-28 26-8V30z", Soft: 4, Thick: 5),
            new("F2A01E", "M-20-4Q0-20 18-4T14 20-12 18z", Soft: 6, Thick: 6)
        ),
        Straw = Of(
            "straw",
            new Puff("F2506E", "M-30 40H0Q10 40 10 28V-28L22-44", Line: 7),
            new("FFFFFF", "M-18 40H-12M10 22V16M10 4V-2M10-14V-20M14-33 17-37", Line: 7)
        ),
        Marshmallows = Of(
            "marshmallows",
            new Puff(wood, "M-40-4 46 30", Line: 4),
            new("FFF3DC", Ball(-36, -4, 15, 13)),
            new("E8B878", "M-46-10Q-38-18-28-12", Line: 5, Thick: 2),
            new("FFC4D6", Ball(-13, 6, 14, 12))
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
            new Puff(wood, "M-34 10-40 50M34 10 40 50", Line: 6),
            new("FFFDF6", "M-40-46H40V34H-40z", Soft: 2, Thick: 4),
            new("6A2A52", "M-8-30Q-14-46 2-44T14-30z", Soft: 3, Thick: 4),
            new("9ED36A", "M-20-22Q0-34 22-22 26-2 8 24 2 30-4 24-24-2-20-22z", Soft: 3, Thick: 4),
            new("FFFFFF", Ball(-9, -12, 8), Thick: 3),
            new("FFFFFF", Ball(11, -12, 8), Thick: 3),
            new("E5303C", "M-18-12A9 9 0 1 0 0-12 9 9 0 1 0-18-12M2-12A9 9 0 1 0 20-12 9 9 0 1 0 2-12", Line: 2.5f),
            new(Tone.Ink, "M-8-11V-10M10-11V-10", Line: 4),
            new(Tone.Ink, "M-20-27-2-20M22-27 4-20M-16-40 22-34M-10-46 24-44", Line: 3),
            new("7CB84A", "M-2-8-30 8-2 6z", Soft: 4, Thick: 8),
            new(Tone.Ink, Ball(-22, 5, 2.5f)),
            new(Tone.Ink, "M-10 14H14L10 22H-6z", Soft: 2, Thick: 2),
            new("FFFFFF", "M-6 15-4 19-2 15M4 15 6 19 8 15", Line: 2.5f),
            new(wood, "M-44 37H44", Line: 6)
        ),
        Plate = Of("plate", new Puff("FFFFFF", Ball(0, 0, 44, 14), Thick: 5), new("9AD6F2", Ball(0, -1, 28, 7), Line: 3)),
        PlatePile = Of(
            "plates",
            [
                .. Enumerable
                    .Range(0, 9)
                    .SelectMany(i =>
                        (Puff[])
                            [
                                new("FFFFFF", Ball(Slide(i), 38 - i * 9.3f, 33, 6), Thick: 5),
                                new("5FB0E0", Ball(Slide(i), 37 - i * 9.3f, 25, 3.4f), Line: 2),
                            ]
                    ),
            ]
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
        Line = Of("line", new Puff(rope, "M-50-2Q0 4 50-2", Line: 1.6f)),
        Peg = Of("peg", new Puff(straw, "M-12-44H12L8 44H-8z", Soft: 5), new("8793AD", "M-16-8H16", Line: 7)),
        Sock = Of(
            "sock",
            new Puff("FFE07A", "M-18-44H10V6Q36 14 36 30T4 40-18 16z", Soft: 5),
            new("3F7FD8", "M-18-30H10M-18-10H10", Line: 8),
            new(straw, "M-4-48V-34", Line: 8)
        ),
        ShowerCap = Of(
            "cap",
            new Puff("F59ABF", "M-40 26Q-46-30 0-34T40 26Q0 14-40 26z", Soft: 5),
            new("FFFFFF", Ball(-18, -6, 5), Thick: 3),
            new("FFFFFF", Ball(8, -16, 5), Thick: 3),
            new("FFFFFF", Ball(22, 4, 5), Thick: 3),
            new("E56A9A", "M-40 26Q0 12 40 26", Line: 9)
        ),
        Plinth = Of(
            "plinth",
            new Puff("B9B3C4", "M-42-22H42V34H-42z", Soft: 3, Thick: 7),
            new("CFC9D8", "M-47-24H47", Line: 10),
            new("CFC9D8", "M-47 36H47", Line: 10),
            new(Tone.Gold, "M-22-2H22V16H-22z", Soft: 2, Thick: 4),
            new(Tone.Wood.Lip, "M-14 4H14M-10 10H10", Line: 2.5f)
        ),
        Frizz = Of(
            "frizz",
            new Puff("4A3A40", Mane(48, 4), Soft: 2, Thick: 12),
            new("D9661E", Mane(44, -3), Soft: 2, Thick: 14),
            new("F59A44", Mane(35, 3), Soft: 2, Thick: 14)
        ),
        Megaphone = Of(
            "megaphone",
            new Puff("8C2F3A", "M10 8 14 34", Line: 8),
            new("FFFFFF", "M44-7 12-13V15L44 9z", Soft: 4),
            new(Tone.Tomato.Face, "M16-14-32-38V40L16 16z", Soft: 4),
            new("FFFFFF", Ball(-32, 1, 12, 42), Thick: 4),
            new("7A2430", Ball(-33, 1, 8, 34), Thick: 2)
        ),
        BathTub = Tub("tub", "62CBFF"),
        Pot = Of(
            "pot over a fire",
            new Puff("62CBFF", Ball(0, -16, 42, 6), Thick: 3),
            new("FFF6E6", Ball(18, -20, 6, 7.5f)),
            new("F6E2C4", Ball(33, -22, 6, 7.5f)),
            new(Tone.Tomato.Face, "M-45-14H45Q46 42 30 43H-30Q-46 42-45-14z", Soft: 5, Thick: 10),
            new("F47A6C", "M-47-14H47", Line: 8),
            new("FFF3DC", "M-40 4H40", Line: 4)
        ),
        WholeEgg = Of("egg", new Puff("FFF6E6", "M0-36Q26-16 26 10T0 36-26 10 0-36z", Soft: 4)),
        EmptyTub = Tub("empty tub", "C5CCDA"),
        Cobweb = Of(
            "cobweb",
            new Puff(
                "A9B8D4",
                "M40-40-36-34M40-40-14 12M40-40 26 36M-14-36Q-8-18 6-8M-30-35Q-18-6 0 2 M6-8Q18-4 30 10M0 0Q16 10 27 26",
                Line: 1.7f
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
        Paintbrush = Of(
            "brush",
            new Puff(wood, "M-44 18 20-8", Line: 6),
            new(tin, "M18-7 28-11", Line: 9),
            new("F2569A", "M28-18 46-20 32-4z", Soft: 5)
        ),
        Moth = Of("moth", MothAt(0)),
        Throne = Of(
            "queen bee's throne",
            new Puff("DDF1FF", "M-20-14Q-46-44-54-22-52 6-22 4z", Soft: 4, Thick: 6),
            new("DDF1FF", "M20-14Q46-44 54-22 52 6 22 4z", Soft: 4, Thick: 6),
            new(Tone.Gold, "M-26 8V-30L0-46 26-30V8z", Soft: 4, Thick: 8),
            new("C9303C", "M-19 8V-26L0-38 19-26V8z", Soft: 3, Thick: 5),
            new("C9303C", "M-24 6H24V20H-24z", Soft: 5, Thick: 10),
            new(Tone.Gold, "M-28 18H28V30H-28z", Soft: 3, Thick: 7),
            new(Tone.Gold, "M-29-2V34M29-2V34", Line: 9),
            new(Tone.Gold, Ball(-29, -5, 6)),
            new(Tone.Gold, Ball(29, -5, 6))
        ),
        KneelingBee = Of(
            "kneeling bee",
            new Puff("DDF1FF", "M-6-12Q-30-46-36-22T-8 0z", Soft: 4, Thick: 6),
            new("FFCB2E", "M-40 14Q-38-14-8-12 18-10 20 18 6 34-14 32T-40 14z", Soft: 6),
            new(Tone.Ink, "M-24-8Q-30 10-22 28M-7-10Q-12 10-5 30", Line: 7),
            new("FFCB2E", Ball(24, 10, 17)),
            new(Tone.Ink, "M28-6Q32-20 42-18M22-7Q22-22 32-26M25 12Q29 16 33 12M4 30 14 40 24 38", Line: 3)
        ),
        Dipper = Of(
            "dipper",
            new Puff(wood, "M0 46V-14", Line: 6),
            new("F2A01E", Ball(0, -28, 14, 18)),
            new("B8713E", "M-12-36H12M-14-28H14M-12-20H12", Line: 3)
        ),
        HoneyDrip = Of(
            "honey drip",
            new Puff(
                "F7B52E",
                "M-9-48Q0-52 9-48 4-20 5 0 3 16 6 30 22 32 22 40 14 48 0 46-20 48-20 40-18 32-6 30-3 10-5-6-4-24-9-48z",
                Soft: 3
            )
        ),
        EggSpoon = Of(
            "egg on a spoon",
            new Puff(tin, "M42 0H-8", Line: 5),
            new(tin, Ball(-26, 4, 20, 9)),
            new("FFF6E6", "M-26-24Q-12-14-12-4T-26 8-40-4-26-24z", Soft: 4)
        ),
        Hoist = Of(
            "hoist",
            new Puff("D8B070", "M-40-52H28M28-46 4 38M28-46 52 38", Line: 2),
            new(wood, Ball(-40, -50, 5)),
            new(wood, Ball(28, -50, 5)),
            new(tin, Ball(-40, -50, 2)),
            new(tin, Ball(28, -50, 2)),
            new(wood, "M2 41H54", Line: 5)
        ),
        Cup = Of(
            "cup",
            new Puff("FFFFFF", "M24-18Q46-18 44-2T20 12", Line: 7),
            new("FFFFFF", "M-32-26H26Q26 26-3 26T-32-26z", Soft: 4),
            new("F2506E", "M-28-8H22", Line: 5),
            new("FFFFFF", "M-40 36H34", Line: 8)
        ),
        Bib = Of(
            "bib",
            new Puff("FFFFFF", "M-34-30Q0-10 34-30Q48 34 0 42Q-48 34-34-30z", Soft: 6, Thick: 8),
            new("F2506E", "M-37-22Q-48 32 0 40Q48 32 37-22", Line: 4),
            new("FFD83A", "M-16 4Q-8 20 16 10Q12 26-2 24T-16 4z", Soft: 4)
        ),
        MashSpoon = Of(
            "spoon of mash",
            new Puff(tin, "M-46 4H12", Line: 6),
            new(tin, Ball(28, 4, 20, 11)),
            new("FFE07A", "M10 0Q14-18 26-14 36-24 42-8 50-2 44 2 28 8 10 0z", Soft: 5)
        ),
        Chicks = Of(
            "chicks",
            new Puff("6A5A86", Ball(-26, 14, 17, 20)),
            new("6A5A86", Ball(18, 10, 18, 22)),
            new("FF9A24", "M-36-2-30-30-22-6-14-28-12 0z", Soft: 3),
            new("FF9A24", "M6-8 12-38 20-12 28-36 30-6z", Soft: 3),
            new("FFFFFF", "M-33 8V9M-19 8V9M10 2V3M26 2V3", Line: 8),
            new(Tone.Ink, "M-33 8V9M-19 8V9M10 2V3M26 2V3", Line: 4)
        ),
        Table = Of(
            "table",
            new Puff(
                "FFFDF6",
                "M-56-16H56V34Q48 44 40 34 32 44 24 34 16 44 8 34 0 44-8 34-16 44-24 34-32 44-40 34-48 44-56 34z",
                Soft: 2,
                Thick: 6
            ),
            new("EFE4D6", "M-42-10 -40 32M-24-10-24 34M-8-10-8 32M9-10 8 34M25-10 24 32M41-10 40 34", Line: 5, Thick: 0.6f),
            new(
                "E5606A",
                "M-56 26Q-48 36-40 26-32 36-24 26-16 36-8 26 0 36 8 26 16 36 24 26 32 36 40 26 48 36 56 26",
                Line: 3,
                Thick: 0.8f
            ),
            new("FFFFFF", "M-56-17H56", Line: 5)
        ),
        DuckBones = Of(
            "duck's bones",
            new Puff("F4F0E2", "M-38 6Q-24 30 6 26Q24 22 20 2", Line: 5),
            new("F4F0E2", "M-26 4V22M-14 2V27M-2 2V27M10 4V24", Line: 4.5f),
            new("F4F0E2", Ball(18, -14, 17)),
            new("F2762B", "M31-18 48-12 31-5z", Soft: 3),
            new(Tone.Ink, Ball(21, -17, 5), Thick: 2)
        ),
        Pocket = Of(
            "pocket",
            new Puff("F6E4BC", "M-15-42Q0-36 15-42L25 16Q26 40 0 40T-25 16z", Soft: 6, Thick: 10),
            new("C9AE7C", "M-17 14Q-16 31 0 31T17 14M-6-30-8-2M7-30 8 6", Line: 2.5f),
            new("3F5FA0", "M-16-42Q0-36 16-42", Line: 7)
        ),
        CakeHat = Of(
            "cake hat",
            new Puff("4FA9D8", "M-20-10V-26", Line: 6),
            new("FFFFFF", "M0-12V-30", Line: 6),
            new("5FBE3E", "M20-10V-26", Line: 6),
            new("FF9A24", "M-20-46Q-12-36-20-30-28-36-20-46zM0-50Q8-40 0-34-8-40 0-50zM20-46Q28-36 20-30 12-36 20-46z", Soft: 3),
            new("C9793F", "M-40 0H40V30Q0 44-40 30z", Soft: 6, Thick: 12),
            new("FFF3DC", "M-39 18Q0 30 39 18", Line: 6),
            new("FF9CC4", "M-42-6Q0-20 42-6V12Q36 24 28 10Q22 40 14 12Q6 22-2 12Q-8 32-16 12Q-26 24-30 10Q-40 26-42 8z", Soft: 5)
        ),
        Bite = Of(
            "bite of cake",
            new Puff("C9793F", "M-30-8H30L24 34H-24z", Soft: 8),
            new("FF9CC4", "M-34-10Q0-40 34-10 24 12 12-2 0 12-12-2-24 12-34-10z", Soft: 5)
        ),
        Cut = Of(
            "cut in the cake",
            new Puff("8A4F2A", "M-30-30 34-36V24Q6 38-22 36z", Soft: 2, Thick: 4),
            new("FFF3DC", "M-27 8 34-2", Line: 7, Thick: 2),
            new("FF9CC4", "M-31-28 34-34", Line: 9, Thick: 3)
        ),
        GoldRun = Of(
            "molten coins",
            new Puff(
                "FFC022",
                "M-46-14Q0-26 46-14V-2Q42 14 36 0 30-6 26 4V22Q20 32 16 22V2Q6-8 0 2-6 10-12 0-20-6-24 6V14Q-30 22-34 12V0Q-44 8-46-14z",
                Soft: 3,
                Thick: 7
            ),
            new("FFE37A", Ball(-26, -12, 10, 7), Thick: 5),
            new("FFE37A", Ball(4, -14, 10, 7), Thick: 5),
            new("FFE37A", Ball(32, -11, 9, 6), Thick: 5),
            new("DB8F1B", Ball(-26, -12, 6, 4), Line: 1.6f),
            new("DB8F1B", Ball(4, -14, 6, 4), Line: 1.6f),
            new("DB8F1B", Ball(32, -11, 5.5f, 3.5f), Line: 1.6f)
        ),
        Rope = Of("rope", new Puff("D8B070", "M0-55V50", Line: 3), new("D8B070", Ball(0, 50, 4))),
        Cabinet = Of(
            "cabinet",
            new Puff("C98F5E", "M-52-8H52V10H-52z", Soft: 3, Thick: 6),
            new("A5683C", "M-55-9H55", Line: 5),
            new("A5683C", "M0-4V8", Line: 2),
            new(Tone.Gold, "M-8 1V2M8 1V2", Line: 4)
        ),
        GoldCrown = Of(
            "crown",
            new Puff(Tone.Ink, "M-16-2Q-20-34-34-40M16-2Q20-34 34-40", Line: 3.5f),
            new(Tone.Ink, Ball(-35, -42, 6)),
            new(Tone.Ink, Ball(35, -42, 6)),
            new(Tone.Gold, "M-34 30-37-10-17 8 0-22 17 8 37-10 34 30z", Soft: 5),
            new("E5303C", Ball(0, 17, 7)),
            new("4FA9D8", Ball(-20, 18, 4.5f)),
            new("4FA9D8", Ball(20, 18, 4.5f))
        ),
        Dustpan = Of(
            "dustpan",
            new Puff("4A4152", "M-30 8Q-22-20-8-12 2-28 14-12 28-16 32 8z", Soft: 6),
            new("3F9AD0", "M-44-2-38 20H40L34 2", Line: 8),
            new("4FB0E8", "M-42 4H38L42 24H-46z", Soft: 5, Thick: 8),
            new("4FB0E8", "M-44 14-56 8", Line: 8)
        ),
        Foam = Of(
            "foam",
            new Puff("EAF6FF", Ball(-32, 10, 16)),
            new("FFFFFF", Ball(-14, 2, 19)),
            new("F2FAFF", Ball(30, 10, 17)),
            new("FFFFFF", Ball(10, 4, 20)),
            new("FFFFFF", Ball(-2, 16, 18))
        ),
        WateringCan = Of(
            "watering can",
            new Puff("3F9A8A", "M-10-24Q-14-48-34-36T-40 4", Line: 6),
            new("5FC0AE", "M-36-20H0V28H-36z", Soft: 8, Thick: 20),
            new("5FC0AE", "M-2 14 34-14", Line: 9),
            new("3F9A8A", "M28-26 44-8", Line: 9)
        ),
        Stool = Of("stool", new Puff(wood, "M-28-20-36 42M28-20 36 42M-32 14H32", Line: 9), new("E0A060", "M-38-24H38", Line: 14)),
        Gush = Of(
            "gush",
            new Puff("3FB0F2", "M-46-34Q-8-44 10 0M-46-26Q-18-30-2 12M-44-18Q-26-16-16 14M-44-40Q6-54 24 2", Line: 6),
            new("3FB0F2", Ball(12, 14, 4, 6)),
            new("3FB0F2", Ball(-1, 26, 4, 6)),
            new("3FB0F2", Ball(27, 16, 4, 6)),
            new("3FB0F2", Ball(-15, 27, 3.5f, 5))
        ),
        Hatchling = Of(
            "hatchling",
            new Puff("FFD23E", Ball(0, -4, 24)),
            new("F2762B", "M-7-4H7L0 6z", Soft: 3),
            new(Tone.Ink, "M-10-11V-10M10-11V-10", Line: 5),
            new("FFF6E6", "M-30 6-18 14-8 4 2 14 12 4 22 14 30 6Q30 42 0 42T-30 6z", Soft: 3),
            new("FFF6E6", "M-18-22-8-28 0-20 8-28 18-22Q14-44 0-44T-18-22z", Soft: 3)
        ),
        Kiss = Of(
            "kiss",
            new Puff("E5305C", "M-40-2Q-20-28 0-14 20-28 40-2 0 4-40-2z", Soft: 4, Thick: 6),
            new("E5305C", "M-36 6Q0 12 36 6 20 32 0 32T-36 6z", Soft: 4, Thick: 6)
        ),
        BobbleHat = Of(
            "bobble hat",
            new Puff("F7B8D0", Ball(0, -36, 13)),
            new("E56A9A", "M-38 22Q-38-28 0-28T38 22z", Soft: 5),
            new("F59ABF", "M-30 0-20-8-10 0 0-8 10 0 20-8 30 0", Line: 4),
            new("F59ABF", "M-38 24H38", Line: 15)
        ),
        Droppings = Of(
            "droppings",
            new Puff(
                "FFFDF6",
                "M-20-30Q0-44 20-28 34-10 22 0V24Q16 34 10 22V8Q2 2-4 10V38Q-12 48-16 36V4Q-34-10-20-30z",
                Soft: 6,
                Thick: 14
            )
        ),
        Mash = Of(
            "mash",
            new Puff(
                "FFE07A",
                "M-36-16Q-20-34 0-26 24-36 38-14 44 6 32 10 28 26 20 24 14 10 8 12V34Q0 44-8 34V12Q-16 8-20 20-30 24-32 8-46 2-36-16z",
                Soft: 6,
                Thick: 14
            )
        ),
        Eggs = Of(
            "eggs",
            new Puff("DDEBD8", "M-26-24Q-8-10-8 8T-26 30-44 8-26-24z", Soft: 4),
            new("CFE3E8", "M18-28Q38-12 38 8T18 32-2 8 18-28z", Soft: 4)
        ),
        RichMoth = Of(
            "moth with a coin",
            [
                new Puff(Tone.Ink, "M-5-4-9 14M5-4 9 14", Line: 3),
                .. MothAt(-18),
                new(Tone.Gold, Ball(0, 28, 20), Thick: 8),
                new("DB8F1B", Ball(0, 28, 12), Line: 3),
            ]
        ),
        Peeled = Of(
            "peeled banana suit",
            new Puff("FFF3C4", "M-20-46Q-30-10-20 20H20Q30-10 20-46 0-36-20-46z", Soft: 6),
            new("E8D08A", "M-6-34Q-10-10-6 14M8-34Q12-10 8 14", Line: 2),
            new("FFD83A", "M-26 6Q0 16 26 6 32 30 14 44H-14Q-32 30-26 6z", Soft: 5),
            new("FFF3C4", "M-24 10Q-46-4-46 30-34 18-20 22z", Soft: 4, Thick: 6),
            new("FFD83A", "M-24 8Q-44-8-47 28", Line: 5),
            new("FFF3C4", "M24 10Q46-4 46 30 34 18 20 22z", Soft: 4, Thick: 6),
            new("FFD83A", "M24 8Q44-8 47 28", Line: 5),
            new("FFF3C4", "M-10 8Q0 0 10 8L4 32H-4z", Soft: 4, Thick: 5),
            new(Tone.Wood.Lip, "M-8 46H8", Line: 6)
        ),
        Swaddle = Of(
            "swaddling clothes",
            new Puff("8FD0F2", "M-19-38Q0-28 19-38 28-6 18 26 12 44 0 46-12 44-18 26-28-6-19-38z", Soft: 6, Thick: 14),
            new("FFFFFF", "M-20-24Q4-14 22 2M21-24Q-2-14-23 2M-21 12Q0 20 20 14M-16 30Q0 36 16 30", Line: 4)
        ),
        Glint = Of("glint", new Puff("FFFCE8", "M0-46Q4-4 46 0 4 4 0 46-4 4-46 0-4-4 0-46z", Thick: 4)),
        Spray = Of(
            "spray of mash",
            new Puff("FFE07A", Ball(36, 0, 7, 5)),
            new("FFE07A", Ball(18, -8, 6)),
            new("FFE07A", Ball(16, 10, 7)),
            new("FFE07A", Ball(-4, -2, 8)),
            new("FFE07A", Ball(-14, 18, 6)),
            new("FFE07A", Ball(-20, -16, 7)),
            new("FFE07A", Ball(-38, 4, 9))
        );

    /// <summary>Dusty and plump, or it would be a butterfly.</summary>
    static Puff[] MothAt(float y) =>
        [
            new("C2A47C", FormattableString.Invariant($"M-3 {y - 8}Q-30 {y - 26}-46 {y + 8}-30 {y + 20}-4 {y + 14}z"), Soft: 3, Thick: 6),
            new("C2A47C", FormattableString.Invariant($"M3 {y - 8}Q30 {y - 26} 46 {y + 8} 30 {y + 20} 4 {y + 14}z"), Soft: 3, Thick: 6),
            new("7A5A40", Ball(-27, y + 2, 5), Thick: 2),
            new("7A5A40", Ball(27, y + 2, 5), Thick: 2),
            new("E9DCC0", Ball(0, y + 4, 9, 17)),
            new("FFFFFF", FormattableString.Invariant($"M-4 {y - 6}V{y - 5}M4 {y - 6}V{y - 5}"), Line: 7),
            new(Tone.Ink, FormattableString.Invariant($"M-4 {y - 6}V{y - 5}M4 {y - 6}V{y - 5}"), Line: 3),
            new("7A5A40", FormattableString.Invariant($"M-4 {y - 12}-14 {y - 24}M4 {y - 12} 14 {y - 24}"), Line: 3),
        ];

    /// <summary>Of the fish tank. It stays behind the diver, or he would be grey.</summary>
    public static readonly Picture Water = new(
        "fate water",
        620,
        520,
        static canvas =>
        {
            using var water = Brush.Fall(60, 500, "7FDCFA", "1F8FDC");
            canvas.DrawRoundRect(20, 70, 580, 430, 26, 26, water);
        }
    );

    /// <summary>A fish tank in which somebody can dive.</summary>
    public static readonly Picture Tank = new(
        "fate tank",
        620,
        520,
        static canvas =>
        {
            using (var surface = Brush.Fill(((Color)"D8F6FF").WithAlpha(0.75f)))
                canvas.DrawOval(310, 72, 288, 9, surface);
            using (var gravel = Brush.Fall(420, 500, "F2D9A0", "B98A5E"))
                canvas.DrawPath(
                    SKPath.ParseSvgPathData("M22 440Q120 396 230 424T430 416 598 436V470Q598 498 570 498H50Q22 498 22 470z"),
                    gravel
                );
            foreach (var (x, tall) in ((int, int)[])[(84, 150), (112, 100), (520, 130), (548, 190)])
            {
                using var weed = Brush.Line(tall % 20 == 10 ? "3F9A5A" : "5FBE6E", 13);
                canvas.DrawPath(SKPath.ParseSvgPathData($"M{x} 430q-22-{tall / 4} 0-{tall / 2}t0-{tall / 2}"), weed);
            }
            using (var gleam = Brush.Soft(Color.White.WithAlpha(0.55f), 5))
            {
                canvas.DrawRoundRect(46, 110, 16, 250, 8, 8, gleam);
                canvas.DrawRoundRect(76, 110, 7, 150, 4, 4, gleam);
            }
            using (var glass = Brush.Line(((Color)"F0FBFF").WithAlpha(0.9f), 9))
                canvas.DrawPath(SKPath.ParseSvgPathData("M20 20V474Q20 500 46 500H574Q600 500 600 474V20"), glass);
            using var rim = Brush.Line("5FA8C0", 14);
            canvas.DrawLine(16, 20, 28, 20, rim);
            canvas.DrawLine(592, 20, 604, 20, rim);
            canvas.DrawLine(30, 506, 590, 506, rim);
        }
    );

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

    /// <summary>Of sooty fingers, clear of eyes and mouth.</summary>
    public static readonly Picture Smears = new(
        "fate smears",
        256,
        256,
        static canvas =>
        {
            // Broad and askew, or they would be whiskers.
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
                using var soot = Brush.Line(((Color)"3A3340").WithAlpha(0.42f), wide);
                soot.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
                canvas.DrawLine(x, y, x + along, y + down, soot);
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

    /// <summary>How far a plate of the pile lies beside the lowest one: the higher, the worse.</summary>
    static float Slide(int plate) => plate * 7 % 3 * 2 - 0.3f * plate * plate + 4;

    /// <summary>Hair that stands on end, from ear to ear: a mane of points.</summary>
    static string Mane(float length, float turned)
    {
        const int Points = 17;
        var corners = Enumerable
            .Range(0, 2 * Points + 1)
            .Select(i =>
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-212 + i * 244f / (2 * Points) + turned));
                var reach = i % 2 == 0 ? length * 0.62f : length - i * 5 % 4 * 2;
                return FormattableString.Invariant($"{reach * cos:0.#} {14 + reach * sin:0.#}");
            });
        return $"M{string.Join('L', corners)}z";
    }

    static Picture Tub(string name, Color water, params Puff[] floating) =>
        Of(
            name,
            [
                new Puff(water, Ball(0, -16, 42, 6), Thick: 3),
                .. floating,
                new("F2F5FA", "M-45-14H45Q45 40 32 42H-32Q-45 40-45-14z", Soft: 5, Thick: 9),
                new("FFFFFF", "M-47-14H47", Line: 7),
                new("4FA9D8", "M-42 8H42", Line: 4),
                new(tinShade, "M-34 44H34", Line: 7),
            ]
        );
}
