/*
 * Builds the drawn props of the fates as static Picture fields, with no image files behind them.
 * The smaller ones are lists of Puff parts, each a colour and an SVG path, which go from back to
 * front through Of to Puffed.Large. The larger scenes, from Water to Smears, hand Picture a size
 * and a callback that paints on a Skia canvas with brushes from Brush. Helpers such as Ball, Dish,
 * Mane and WebBetween compute path strings, and helpers such as BathOf or EaselWith return parts
 * that several pictures can build on. Static fields are set in the order in which they stand, so
 * the shared colours must stay above the pictures that use them.
 */
using SkiaSharp;

namespace PullTheString;

/// <summary>The clay things that only fates need.</summary>
// csharpier-ignore
static class FateProps
{
    /// <summary>
    /// These are read while the pictures below are being built, both directly and inside helpers
    /// such as EaselWith and MarshmallowsOf. Moved below those pictures, they would still hold
    /// their default value at that moment, and the parts would get no proper colour.
    /// </summary>
    static readonly Color tin = "DDE3EE",
        tinShade = "9AA6C0",
        wood = "B8713E",
        straw = "F2CC62",
        rope = "E9D3A0";

    /// <summary>
    /// A closed ellipse around (x, y), from its leftmost point along two half arcs and back.
    /// Without a height above 0 it is a circle. Ball(0, 16, 46, 13) gives "M-46 16a46 13 0 1 0 92
    /// 0a46 13 0 1 0 -92 0z". The arcs are relative and each path closes itself, so several balls
    /// can be joined with + into the path of one part. The invariant culture keeps the decimal
    /// point, since a decimal comma would be read as a separator between two numbers.
    /// </summary>
    static string Ball(float x, float y, float across, float up = 0) =>
        FormattableString.Invariant(
            $"M{x - across} {y}a{across} {(up > 0 ? up : across)} 0 1 0 {2 * across} 0a{across} {(up > 0 ? up : across)} 0 1 0 {-2 * across} 0z"
        );

    /// <summary>
    /// The order of the parts is the order of depth: the first lies at the back and later ones
    /// cover it. Moving a part in a list therefore changes what hides what.
    /// </summary>
    static Picture Of(string name, params Puff[] parts) => Puffed.Large("fate " + name, parts);

    /// <summary>Of a hedgehog that is curled up: rings, each over the one behind it.</summary>
    static Puff[] Spines()
    {
        // From the outermost ring to the innermost, since later parts lie on top. The rings are
        // full shapes, not hollow ones, so each must be smaller than the one before it or it would
        // hide that one. The tips of the second reach 41, which is beyond the notches of the first
        // at 49 * 0.74 = 36.3, so the points of neighbouring rings mesh.
        return [Ring("5A3A2A", 49, 24), Ring("7C5236", 41, 20), Ring("A06E48", 32, 17), Ring("C08C5E", 22, 12), Ring("DDB080", 12, 8)];

        // A star with count tips, drawn as one closed path of 2 * count corners around (0, 0).
        static Puff Ring(Color color, float reach, int count)
        {
            var outline = "";
            // Tips and notches take turns, hence two corners for each spine: 24 spines make 48
            // corners.
            for (var i = 0; i < 2 * count; i++)
            {
                // A step of PI / count leads once around in 2 * count corners. Adding reach only
                // turns the ring, so that the spines of different rings don't all line up: 49
                // steps of 7.5 degrees are 367.5, so the first tip stands at 7.5 degrees, while 41
                // steps of 9 degrees put that of the next ring at 9.
                var (sin, cos) = MathF.SinCos((i + reach) * MathF.PI / count);
                // Even corners are tips and odd ones are notches at 74% of the reach. The count of
                // corners is even, so the last is a notch and the closing line back to the first
                // tip looks like the other sides.
                var far = i % 2 == 0 ? reach : reach * 0.74f;
                // The first corner needs M and the others L. The factor 0.92 makes the ball a
                // little flatter than wide. For the first ring, corner 0 lands near (48.6, 5.9).
                outline += FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')}{far * cos} {far * sin * 0.92f}");
            }
            return new(color, outline + "z", Soft: 1, Thick: 9);
        }
    }

    /// <summary>Without eyes and mouth.</summary>
    static Puff[] HedgehogsFace() =>
        [
            .. Spines(),
            new("B07A4C", Ball(-21, -8, 8) + Ball(21, -8, 8)),
            new("FBDDB2", "M0 4Q8-12 20-6 32 2 27 18 20 34 0 35-20 34-27 18-32 2-20-6-8-12 0 4z", Soft: 5, Thick: 12),
            new("F59A8A", Ball(-19, 20, 5, 4) + Ball(19, 20, 5, 4), Thick: 2),
            new(Tone.Ink, Ball(0, 18, 6, 5)),
            new("FBDDB2", Ball(-17, 38, 7, 6) + Ball(17, 38, 7, 6)),
        ];

    /// <summary>
    /// The parts use coordinates around (0, 0), with y growing downwards, and mostly stay within
    /// about 60 of it. In the paths a minus sign also separates numbers, pairs that follow an M are
    /// lines, and T continues a curve with its control point mirrored. Where coins lie on one
    /// another, each row is a separate Coins call: within a call the centres must be at least twice
    /// the radius apart, as in CoinBath with 12 for a radius of 5.8. PlatePile sets its plates 9.3
    /// apart in height and takes their shift to the side from Slide.
    /// </summary>
    public static readonly Picture Bread = Of(
            "toast on a plate",
            new Puff("FFFFFF", Ball(0, 16, 46, 13), Thick: 6),
            new("A9612F", "M-34 16-39 2Q-48-10-22-12H22Q48-10 39 2L34 16z", Soft: 5, Thick: 8),
            new("FFDF9A", "M-29 8-33-1Q-38-9-20-9H20Q38-9 33-1L29 8z", Soft: 4, Thick: 4)
        ),
        Straw = Of(
            "straw",
            new Puff("F2506E", "M-26 50H-4Q6 50 6 40V-34L18-50", Line: 5),
            new("FFFFFF", "M-17 50H-12M6 38V33M6 24V19M6 10V5M6-4V-9M6-18V-23M6-32 8-37M14-45 17-49", Line: 5)
        ),
        Marshmallows = Of("marshmallows", MarshmallowsOf("FFF8EC", "F7DDB0")),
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
            new Puff(Tone.Tomato.Face, "M-36-30H36V52H-36z", Soft: 4, Thick: 8),
            new("FFD23E", "M-8-32H8V54H-8z", Soft: 1, Thick: 3)
        ),
        GiftLid = Of(
            "lid",
            new Puff("F47A6C", "M-42 6H42V26H-42z", Soft: 4, Thick: 8),
            new("FFD23E", "M-8 5H8V27H-8z", Soft: 1, Thick: 3),
            new("FFBE2E", "M0 4Q-26-40-40-32-48-8-36 0-18 8 0 4z", Soft: 5),
            new("FFBE2E", "M0 4Q26-40 40-32 48-8 36 0 18 8 0 4z", Soft: 5),
            new("FFD23E", Ball(0, 1, 9, 8))
        ),
        YarnBall = Of(
            "yarn",
            new Puff("C9477A", Ball(0, 0, 43)),
            new("F08AB2", "M-40-12Q-20-44 10-42M-43 0Q-18-38 24-36M-43 11Q-14-28 34-27M-39 21Q-8-18 41-15M-33 30Q0-8 43-3", Line: 8),
            new("E56A9A", "M-24 36Q4 4 42 9M-14 41Q10 16 38 20M-3 43Q14 28 32 30", Line: 8),
            new("F7B0CC", "M-36-24Q-16 6-20 38M-27-34Q-4 0-8 42", Line: 7),
            new("E56A9A", "M34 26Q50 36 46 46", Line: 5)
        ),
        Knitting = Of(
            "knitting",
            new Puff(tin, "M-40-34 20 12M40-34-20 12", Line: 5),
            new("E56A9A", "M-24-4H24V40H-24z", Soft: 6, Thick: 8),
            new("F59ABF", "M-20 8-10 16 0 8 10 16 20 8M-20 22-10 30 0 22 10 30 20 22", Line: 4)
        ),
        Scarf = Of(
            "long piece of knitting",
            new Puff("E56A9A", "M-14-40H14V6Q16 24 8 40 0 54-12 50-24 44-14 26-14 16-14 6z", Soft: 5, Thick: 8),
            new(
                "F7B0CC",
                "M-11-32-4-26 4-32 11-26M-11-18-4-12 4-18 11-12M-11-4-4 2 4-4 11 2M-11 10-4 16 4 10 11 16M-14 28-6 32 2 26 8 30M-14 42-6 44 2 40",
                Line: 3
            ),
            new(tin, "M-26-56 14-34M26-56-14-34", Line: 3.4f)
        ),
        LooseWool = Of("thread", new Puff("E56A9A", "M-46 8Q-20 34 4 10T46 0", Line: 5)),
        Sketch = Of("easel with a sketch", [.. EaselWith()]),
        Caricature = Of(
            "easel with a caricature",
            [
                .. EaselWith(),
                new(Tone.Ink, "M-6-19V-18M7-19V-18", Line: 4, Thick: 1),
                new(Tone.Ink, "M-19-33-2-26M20-33 3-26", Line: 3.4f, Thick: 1),
                new("7CB84A", "M0-18-20-6 0-5z", Soft: 3, Thick: 3),
                new("7A2440", "M-12 0H14L10 12H-8z", Soft: 2, Thick: 1),
                new("FFFFFF", "M-11 0-8 7-4 0zM-3 0 1 7 5 0zM6 0 10 7 13 0zM-7 12-4 8 0 12zM2 12 6 8 9 12z", Thick: 1),
            ]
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
        Platter = Of("platter", new Puff(tin, Ball(0, 14, 54, 17), Thick: 6), new("F2F5FA", Ball(0, 12, 44, 12), Thick: 2)),
        Salad = Of(
            "salad",
            new Puff(
                "4FA83A",
                "M-46 12Q-50-6-36-2-34-16-22-8-16-18-6-8 2-18 10-8 22-18 26-6 38-14 40 0 50-2 46 12 24 26 0 26T-46 12z",
                Soft: 4
            ),
            new("8FD65A", "M-38 12Q-40 2-28 4-22-6-12 4-2-6 8 4 18-4 26 4 38 0 38 12 20 20 0 20T-38 12z", Soft: 4, Thick: 8),
            new("E5303C", Ball(-27, 15, 8)),
            new("E5303C", Ball(24, 15, 8)),
            new("FFB51E", Ball(-2, 18, 7))
        ),
        Pepper = Of(
            "pepper mill that is shaken",
            new Puff("3B2A30", Dots((-30, 26), (-18, 34), (-34, 42), (-8, 44), (-22, 50), (2, 30)), Thick: 2),
            new(wood, "M-14 10-22-6 12-30 26-12z", Soft: 8),
            new(tin, "M-24 2-12 16", Line: 9),
            new("8C5430", Ball(28, -30, 10))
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
            new("F2506E", "M0 44-19 34-21 54z", Soft: 5),
            new("F2506E", "M0 44 19 34 21 54z", Soft: 5),
            new("C9304E", Ball(0, 44, 5))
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
            new(Tone.Gold, "M-24-12H24V10H-24z", Soft: 2, Thick: 4),
            new(Tone.Wood.Lip, "M-15-5H15M-11 3H11", Line: 3)
        ),
        Frizz = Of(
            "frizz",
            new Puff("A8481A", Mane(47, 6), Soft: 5),
            new("E0702A", Mane(42, -6), Soft: 5),
            new("F59A44", Mane(33, 4), Soft: 5)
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
        EmptyTub = Tub("empty tub", "C5CCDA"),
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
        Cobweb = Of(
            "cobweb",
            new Puff("FFFFFF", WebBetween((-52, 0), (-4, -18), (46, -27), (28, 8), (14, 22), (-19, 27)), Line: 2.2f),
            new(Tone.Ink, "M14 22V40", Line: 1.6f),
            new(Tone.Ink, "M2 38Q6 42 14 46 22 42 26 38M1 48 14 47 27 48M4 56 14 50 24 56", Line: 2),
            new("4A3D66", Ball(14, 47, 8)),
            new("FFFFFF", Ball(11, 45, 2.6f) + Ball(17, 45, 2.6f), Thick: 1),
            new(Tone.Ink, "M11.5 45.5V46M17.5 45.5V46", Line: 2.2f, Thick: 1)
        ),
        Drip = Of(
            "tap",
            new Puff(tinShade, "M-40-20H4Q20-20 20 0", Line: 14),
            new(Tone.Tomato.Face, "M-26-38H-4M-15-38V-22", Line: 8),
            new("5FC4FA", "M20 6Q34 26 34 34A14 13 0 1 1 6 34Q6 26 20 6z", Soft: 3)
        ),
        Paintbrush = Of(
            "brush",
            new Puff(wood, "M-44 18 20-8", Line: 6),
            new(tin, "M18-7 28-11", Line: 9),
            new("7CB84A", "M28-18 46-20 32-4z", Soft: 5)
        ),
        Throne = Of(
            "throne",
            new Puff(Tone.Gold, "M-26 8V-30L0-46 26-30V8z", Soft: 4, Thick: 8),
            new("C9303C", "M-19 8V-26L0-38 19-26V8z", Soft: 3, Thick: 5),
            new("C9303C", "M-24 6H24V20H-24z", Soft: 5, Thick: 10),
            new(Tone.Gold, "M-28 18H28V30H-28z", Soft: 3, Thick: 7),
            new(Tone.Gold, "M-29-2V34M29-2V34", Line: 9),
            new(Tone.Gold, Ball(-29, -5, 6)),
            new(Tone.Gold, Ball(29, -5, 6))
        ),
        Dipper = Of(
            "dipper",
            new Puff(wood, "M0 46V-14", Line: 6),
            new("F2A01E", Ball(0, -28, 14, 18)),
            new("B8713E", "M-12-36H12M-14-28H14M-12-20H12", Line: 3)
        ),
        HiveWithTap = Of(
            "hive with a tap",
            [
                .. Toys.HiveOf(),
                new(Tone.Wood.Deep, Ball(24, 8, 9, 9), Thick: 2),
                new("B8C0D4", "M26 8H44Q50 8 50 14V20", Line: 8),
                new(Tone.Tomato.Face, "M37 8V-6M30-7H44", Line: 6),
            ]
        ),
        HoneyDrip = Of(
            "honey drip",
            new Puff("F5A81C", "M-6-50H6Q5-20 3 10V34Q14 34 18 39 12 46 0 46T-18 39Q-14 34-3 34V10Q-5-20-6-50z", Soft: 2, Thick: 8),
            new("F5A81C", "M-26 44Q0 34 26 44 20 50 0 50T-26 44z", Soft: 3, Thick: 5),
            new("FFE9A0", "M-2-44V26", Line: 2, Thick: 2)
        ),
        Hoist = Of(
            "hoist",
            new Puff("D8B070", "M-40-52H28M28-46 4 33M28-46 52 33", Line: 2),
            new(wood, Ball(-40, -50, 5)),
            new(wood, Ball(28, -50, 5)),
            new(tin, Ball(-40, -50, 2)),
            new(tin, Ball(28, -50, 2)),
            new(wood, "M2 36H54", Line: 5)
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
        Chicks = Of(
            "chicks",
            new Puff("6A5A86", "M-30-4-34-18-26-8-20-18-18-4zM14-8 10-22 18-12 24-22 26-8z", Soft: 2),
            new("6A5A86", Ball(-25, 14, 19, 20)),
            new("6A5A86", Ball(20, 10, 20, 22)),
            new("FF9A24", "M-38 14-25 4-12 14-25 32z", Soft: 3, Thick: 5),
            new("B0243A", "M-33 15-25 10-17 15-25 26z", Soft: 2, Thick: 2),
            new("FF9A24", "M6 11 20 0 34 11 20 30z", Soft: 3, Thick: 5),
            new("B0243A", "M12 12 20 6 28 12 20 24z", Soft: 2, Thick: 2),
            new("FFFFFF", "M-33 3V4M-17 3V4M11-1V0M29-1V0", Line: 9),
            new(Tone.Ink, "M-33 3V4M-17 3V4M11-1V0M29-1V0", Line: 5)
        ),
        Table = Of(
            "table",
            new Puff(
                "FFFDF6",
                "M-56-16H56V34Q48 44 40 34 32 44 24 34 16 44 8 34 0 44-8 34-16 44-24 34-32 44-40 34-48 44-56 34z",
                Soft: 2,
                Thick: 6
            ),
            new(
                "F9C3C3",
                "M-48-12V32M-32-12V26M-16-12V32M0-12V26M16-12V32M32-12V26M48-12V32M-56-6H56M-56 7H56M-56 20H56",
                Line: 5,
                Thick: 0.8f
            ),
            new(
                "EE8B90",
                string.Concat(
                    from x in (int[])[-48, -32, -16, 0, 16, 32, 48]
                    from y in (int[])[-6, 7, 20]
                    select $"M{x - 2.5f} {y - 2.5f}h5v5h-5z"
                ),
                Thick: 0.8f
            ),
            new(
                "E5606A",
                "M-56 26Q-48 36-40 26-32 36-24 26-16 36-8 26 0 36 8 26 16 36 24 26 32 36 40 26 48 36 56 26",
                Line: 3,
                Thick: 0.8f
            ),
            new("FFFFFF", "M-56-17H56", Line: 5)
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
        CakeRest = Of(
            "rest of the cake",
            new Puff("4FA9D8", "M-20-10V-26", Line: 6),
            new("FF9A24", "M-20-46Q-12-36-20-30-28-36-20-46z", Soft: 3),
            new("F9DFA6", "M-39 0H8Q4 6 13 8 13 18 24 16 29 25 39 21V30Q0 42-39 30z", Soft: 3, Thick: 6),
            new("C9793F", "M-40 0H2Q-3 9 7 13 8 24 20 22 26 32 40 27V30Q0 44-40 30z", Soft: 4, Thick: 12),
            new("FFF3DC", "M-39 18Q-14 26 8 27", Line: 6),
            new("FF9CC4", "M-42-6Q-18-17 10-15 0-10 5-3-6 0-1 9-3 22-10 22-14 20-16 12-26 24-30 10-38 26-42 8z", Soft: 5)
        ),
        Crumbs = Of(
            "crumbs",
            new Puff("C9793F", Ball(-34, -6, 7) + Ball(-8, 22, 8) + Ball(22, 2, 6) + Ball(-26, 40, 5)),
            new("FF9CC4", Ball(-14, -22, 8) + Ball(12, -16, 5) + Ball(-40, 20, 6) + Ball(10, 42, 6)),
            new("FFF3DC", Ball(-16, 4, 5) + Ball(30, 24, 5))
        ),
        EmptyPan = Of(
            "empty pan",
            new Puff("5A4A42", "M30 12 48 6", Line: 8),
            new("4A3D46", "M-42 2H36Q34 24-4 24T-42 2z", Soft: 5),
            new("8A7A86", "M-38 3H32", Line: 4, Thick: 2)
        ),
        SlidingEgg = Of(
            "egg that slides",
            new Puff(
                "FFFFFF",
                "M-44 0Q-40-24-14-22 6-34 28-20 48-12 42 8 36 20 32 8 26 6 22 16 20 40 12 38 6 34 8 14-4 6-14 14-18 30-26 26-30 18-30 8-42 14-44 0z",
                Soft: 5,
                Thick: 8
            ),
            new("FFB51E", Ball(0, -8, 14, 11))
        ),
        Wound = Of(
            "wound up in wool",
            [
                new("C9477A", "M-41-42Q0-32 41-42L42 38Q0 50-42 38z", Soft: 5),
                .. Enumerable
                    .Range(0, 11)
                    .Select(i => new Puff(
                        i % 3 == 1 ? "E56A9A" : "F59ABF",
                        FormattableString.Invariant(
                            $"M{-43 + i % 2} {i * 7.6f - 41}Q-32 {i * 7.6f - 33 + i % 3} 0 {i * 7.6f - 32} 32 {i * 7.6f - 34 + i % 2 * 2} {43 - i % 3} {i * 7.6f - 42}"
                        ),
                        Line: 7
                    )),
                new("F7B0CC", "M-42-30Q-10-2 42 10M-42 26Q0 28 41-20M-40-4Q-6 28 34 38", Line: 6),
            ]
        ),
        Blower = Of(
            "leaf blower",
            new Puff("3F4660", "M-2 0 50 16 47 32-8 24z", Soft: 4, Thick: 14),
            new("2C3148", "M46 14 43 34", Line: 6),
            new("2C3148", "M-38 2Q-40-26-16-27 2-27 4-4", Line: 7),
            new("F2762B", "M-48 12Q-48-8-24-8T4 12Q4 32-20 32T-48 12z", Soft: 5),
            new("FFD9A8", "M-38 4-30 22M-29 1-21 24M-20 1-13 22", Line: 3, Thick: 2)
        ),
        Hedgehog = Of("curled hedgehog", Spines()),
        SleepingHedgehog = Of(
            "sleeping hedgehog",
            [.. HedgehogsFace(), new(Tone.Ink, "M-16 8Q-10 14-4 8M4 8Q10 14 16 8M-7 26Q0 31 7 26", Line: 2.4f, Thick: 2)]
        ),
        WakingHedgehog = Of(
            "waking hedgehog",
            [
                .. HedgehogsFace(),
                new("FFFFFF", Ball(-10, 8, 7.5f, 8.5f) + Ball(10, 8, 7.5f, 8.5f), Thick: 4),
                new(Tone.Ink, Ball(-8.5f, 9.5f, 4.2f) + Ball(8.5f, 9.5f, 4.2f), Thick: 2),
                new("8A3A34", "M-12 24Q0 40 12 24Q0 28-12 24z", Thick: 2),
            ]
        ),
        DroppedHoist = Of(
            "hoist on the bin",
            new Puff("D8B070", "M-40-52H28M28-46 4 52M28-46 52 52M-40-46Q-43-32-40-20T-40 4", Line: 2),
            new(wood, Ball(-40, -50, 5)),
            new(wood, Ball(28, -50, 5)),
            new(tin, Ball(-40, -50, 2)),
            new(tin, Ball(28, -50, 2)),
            new("D8B070", Ball(-40, 6, 3)),
            new(wood, "M2 55H54", Line: 5)
        ),
        ToastedMarshmallows = Of("toasted marshmallows", MarshmallowsOf("F2B566", "9C5A24")),
        PaperBin = Of("waste-paper bin", BinOf()),
        PlateHeap = Of("heap of plates", [.. HeapedPlates()]),
        BentPile = Of("plates that topple", [.. BentPlates()]),
        FullFridge = Of(
            "full fridge",
            [
                .. FridgeOf(),
                new("E5303C", Ball(-14, -36, 5) + Ball(-3, -36, 5), Thick: 6),
                new(Tone.Wood.Lip, "M-14-40-13-44M-3-40-2-44", Line: 1.5f),
                new("5FBE3E", "M-13-42Q-9-46-6-42-10-39-13-42zM-2-42Q2-46 5-42 1-39-2-42z", Thick: 2),
                new("FFFFFF", "M10-31V-38Q13-40 13-44H18Q18-40 21-38V-31z", Soft: 2, Thick: 6),
                new("4FA9D8", "M12.5-45H18.5M11-35H20", Line: 3, Thick: 2),
                new("FFC93E", "M-20-8V-16L-1-22V-8z", Soft: 1, Thick: 4),
                new("D98F1A", Ball(-14, -12, 2) + Ball(-6, -16, 2.2f) + Ball(-6, -10.5f, 1.4f), Thick: 1),
                new("C9793F", "M3-8V-16H20V-8z", Soft: 2, Thick: 6),
                new("FF9CC4", "M2-16Q11-23 21-16L20-11 16-14 12-10 8-14 3-11z", Soft: 2, Thick: 5),
                new("E5303C", Ball(11, -23, 3)),
                new("DDE3EE", "M-20 13.5H9", Line: 2.5f),
                new("C9702E", "M-18 11Q-21 0-10-2 0-2 2 5L1 11z", Soft: 3),
                new("E08A42", "M-12 10Q-14 3-6 3 2 4 6 1L7 3Q2 8-2 11z", Soft: 2, Thick: 5),
                new("FFF3DC", Ball(8, 0, 1.8f) + Ball(9.5f, 3, 1.8f), Thick: 4),
                new("6FC04A", Ball(16, 8.5f, 6)),
                new("C8EBA0", "M16 14V4M16 10 12 6M16 11 20 7", Line: 1, Thick: 1),
                new("8C5699", Ball(-16, 26, 3.4f) + Ball(-9, 26, 3.4f) + Ball(-12.5f, 31.5f, 3.4f), Thick: 5),
                new("A56CB4", Ball(-19.5f, 31, 3) + Ball(-5.5f, 31, 3) + Ball(-9, 35, 3) + Ball(-16, 35, 3), Thick: 5),
                new("3FA24E", "M0 25H22Q21 37 11 37T0 25z", Soft: 2, Thick: 6),
                new("F2555E", "M2.5 25H19.5Q18 34 11 34T2.5 25z", Soft: 1, Thick: 4),
                new(Tone.Ink, "M7 27V28M11 29V30M15 27V28", Line: 1.6f, Thick: 1),
            ]
        ),
        EatenFridge = Of(
            "fridge that was eaten empty",
            [
                .. FridgeOf(),
                new("FFF3DC", "M-2 14H6Q2 9 6 4H-2Q2 9-2 14z", Soft: 1.5f, Thick: 5),
                new("E5303C", "M-3 14Q2 15 7 14M-3 3Q2 5 7 3", Line: 3),
                new(Tone.Wood.Lip, "M2 2 4-2", Line: 1.8f),
            ]
        ),
        JorysBelly = Of(
            "Jory's full belly",
            BellyIn("E8432C", new Puff("FFF0D8", "M-43-14Q0 2 43-14M-46 7Q0 27 46 7M-38 28Q0 46 38 28", Line: 7, Thick: 1))
        ),
        WelnasBelly = Of("Welna's full belly", BellyIn("1FA890", new Puff("F47A4C", "M-13 12H13V26Q0 34-13 26z", Soft: 3, Thick: 3))),
        Magnet = Of("magnet", MagnetOf()),
        Wings = Of(
            "wings",
            new Puff("DDF1FF", "M-8 0Q-34-44-52-32-60-6-8 8z", Soft: 5, Thick: 7),
            new("DDF1FF", "M8 0Q34-44 52-32 60-6 8 8z", Soft: 5, Thick: 7),
            new("B4DDF6", "M-8 8Q-36 2-42 18-32 34-8 14z", Soft: 5, Thick: 6),
            new("B4DDF6", "M8 8Q36 2 42 18 32 34 8 14z", Soft: 5, Thick: 6)
        ),
        DampBloomers = Of(
            "damp bloomers",
            new Puff(wood, "M-44-41 56 4", Line: 4.5f),
            new("F58AB0", "M-34-36 24-10 36 30H10L-3-4-16 30H-42z", Soft: 4, Thick: 8),
            new("FFFFFF", Dots((-26, -20), (-8, -16), (16, -2), (-29, 0), (-16, 6), (20, 16), (-31, 18)), Thick: 2),
            new("FFFFFF", "M-42 31Q-36 38-29 31-22 38-16 31M10 31Q16 38 23 31 30 38 36 31", Line: 6),
            new("FFD9E6", "M-35-37 25-10", Line: 7)
        ),
        WarmBloomers = Of(
            "bloomers full of warm air",
            new Puff(wood, "M-54-46 56 4", Line: 4.5f),
            new("F58AB0", "M-44-40Q-10-36 14-14 42 4 26 30H0Q-6 12-11 10-17 12-22 30H-50Q-66-10-44-40z", Soft: 4),
            new("FFFFFF", Dots((-40, -22), (-18, -20), (8, -8), (-46, 0), (-24, 2), (24, 8), (0, 4), (-37, 18), (14, 20)), Thick: 2),
            new("FFFFFF", "M-50 31Q-43 38-36 31-29 38-22 31M0 31Q7 38 13 31 20 38 26 31", Line: 6),
            new("FFD9E6", "M-45-41 15-14", Line: 7)
        ),
        BloomersAloft = Of(
            "bloomers that fly",
            new Puff("F58AB0", "M-24-44Q0-48 24-44 58-38 54-4 52 20 42 34H15Q16 6 0 2-16 6-15 34H-42Q-52 20-54-4-58-38-24-44z", Soft: 4),
            new("D9628E", "M0-40V0M-14-42-20-30M14-42 20-30", Line: 2.2f, Thick: 1),
            new(
                "FFFFFF",
                Dots(
                    (-30, -28),
                    (-12, -18),
                    (12, -18),
                    (30, -28),
                    (-44, -10),
                    (-26, -4),
                    (26, -4),
                    (44, -10),
                    (-38, 14),
                    (-24, 20),
                    (24, 20),
                    (38, 14)
                ),
                Thick: 2
            ),
            new("FFFFFF", "M-44 37Q-37 45-30 37-23 45-14 37M14 37Q23 45 30 37 37 45 44 37", Line: 8),
            new("FFD9E6", "M-25-45Q0-49 25-45", Line: 8),
            new("E5506A", "M0-45-13-52-13-38zM0-45 13-52 13-38z", Soft: 3, Thick: 6)
        ),
        LampShade = Of(
            "lampshade",
            new Puff("FF7FA6", "M-22-34H22L46 28Q0 40-46 28z", Soft: 3, Thick: 16),
            new("FFC2D4", "M-13-30-26 30M13-30 26 30M0-31V33", Line: 4, Thick: 2),
            new("FFE38A", "M-46 28Q0 40 46 28", Line: 7),
            new("FFE38A", "M-22-34H22", Line: 6),
            new("FFE38A", "M-38 34V42M-26 37V45M-13 39V47M0 40V48M13 39V47M26 37V45M38 34V42", Line: 4)
        ),
        Loops = Of(
            "a few turns of wool",
            new Puff("E56A9A", "M-27-4Q0 12 27-6M-22 14Q0 26 22 12", Line: 6),
            new("F59ABF", "M-25-22Q0-6 25-24M-24 32Q0 44 24 30", Line: 6)
        ),
        TautWool = Of("taut wool", new Puff("E56A9A", "M-50 6 50-8", Line: 4)),
        BareBath = Of("bare bath", BathOf()),
        FlyingCoins = Of(
            "coins that fly to a magnet",
            [
                .. Coins(9.5f, (-22, -40), (-1, -28), (20, -12), (-22, -6), (-4, 34)),
                .. Coins(9.5f, (-33, -25), (-34, 9), (-15, -17), (-16, 19), (2, -4)),
                .. Coins(9.5f, (7, 25), (19, 9), (38, 17)),
                .. Coins(9.5f, (28, 28), (49, 33)),
            ]
        ),
        FrizzFront = Of("frizz above the brow", new Puff("E0702A", Fringe(42), Soft: 5), new("F59A44", Fringe(32), Soft: 5)),
        CoinBath = Of(
            "bath full of coins",
            [
                new Puff("F0A81E", "M-42-24Q-30-40 0-43T42-24z", Soft: 5, Thick: 6),
                .. Coins(5.8f, (-12, -39), (0, -41), (12, -39)),
                .. Coins(5.8f, (-24, -33), (-12, -34), (0, -35), (12, -34), (24, -33)),
                .. Coins(5.8f, (-30, -28), (-18, -29), (-6, -30), (6, -30), (18, -29), (30, -28)),
                .. Coins(5.8f, (-37, -23), (-24.5f, -24), (-12, -24), (0, -25), (12, -24), (24.5f, -24), (37, -23)),
                .. BathOf(),
            ]
        ),
        Rope = Of("rope", new Puff("D8B070", "M0-55V34", Line: 1.9f), new("D8B070", Ball(0, 34, 2.6f))),
        GoldCrown = Of(
            "crown",
            new Puff(Tone.Gold, "M-34 30-37-10-17 8 0-22 17 8 37-10 34 30z", Soft: 5),
            new("E5303C", Ball(0, 17, 7)),
            new("4FA9D8", Ball(-20, 18, 4.5f)),
            new("4FA9D8", Ball(20, 18, 4.5f))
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
        // Over the top of a head, from where it runs down.
        Droppings = Of(
            "droppings",
            new Puff(
                "FFFDF6",
                "M-36 0Q-34-20-14-24-4-32 8-25 32-24 37-2 42 10 36 24 30 32 26 20 24 8 18 8 12 9 12 17 8 24 4 16 2 6-6 7-14 8-15 18-16 27-22 27-28 26-28 18-28 10-34 12-40 8-36 0z",
                Soft: 6,
                Thick: 12
            )
        ),
        Eggs = Of(
            "eggs",
            new Puff("DDEBD8", "M-26-24Q-8-10-8 8T-26 30-44 8-26-24z", Soft: 4),
            new("CFE3E8", "M18-28Q38-12 38 8T18 32-2 8 18-28z", Soft: 4)
        ),
        Rook = Of(
            "rook",
            new Puff("F2A01E", "M2 26V44M-8 46H12M14 26V44M6 46H24", Line: 4),
            new("3B3050", "M-10 6-52 20-46 26-54 33-44 37-46 44-8 28z", Soft: 4, Thick: 8),
            new("4A3D66", "M32-20Q42 16 12 30-16 36-24 16-16-8 8-18z", Soft: 6),
            new("4A3D66", "M12-34 2-48 17-43 18-56 28-40z", Soft: 3, Thick: 6),
            new("4A3D66", Ball(24, -24, 18)),
            new("7A68A6", "M14-4Q18 20-8 24L-38 26-30 19-40 14-29 9-36 2Q-10-12 14-4z", Soft: 4, Thick: 9),
            new("C9781A", "M38-18 52-13 37-9z", Soft: 3, Thick: 5),
            new(Tone.Honey.Face, "M37-33Q54-30 57-17L37-15z", Soft: 3, Thick: 8),
            new("FFFFFF", Ball(27, -28, 7.5f)),
            new(Tone.Night, Ball(29.5f, -27, 3.4f)),
            new("3B3050", "M18-37 35-33", Line: 4)
        ),
        Trumpet = Of(
            "trumpet",
            new Puff("DB8F1B", "M-28 0V20Q-28 28-20 28H10Q18 28 18 20V0", Line: 6),
            new(Tone.Gold, "M-48 0H24", Line: 7),
            new(Tone.Gold, "M16-5Q36-8 50-36V36Q36 8 16 5z", Soft: 3),
            new("A8641A", Ball(50, 0, 7, 35), Thick: 3),
            new(Tone.Gold, "M-50-5V5", Line: 8),
            new("FFF3DC", "M-14-10V24M-3-10V24M8-10V24", Line: 7),
            new("E5303C", "M-14-14V-13M-3-14V-13M8-14V-13", Line: 9)
        ),
        Note = Of(
            "note",
            new Puff("C9203C", "M-20 26V-30L28-40V16", Line: 8),
            new("C9203C", "M-20-32 28-42V-26L-20-16z", Soft: 2, Thick: 5),
            new("C9203C", Ball(-31, 28, 14, 11)),
            new("C9203C", Ball(17, 18, 14, 11))
        ),
        EmptyHat = Of("empty hat", HatOf()),
        RichHat = Of(
            "hat full of coins",
            [
                .. Coins(11, (-11, -44), (11, -45)),
                .. Coins(11, (-23, -30), (0, -32), (23, -31)),
                .. Coins(11, (-34, -17), (-12, -18), (11, -18), (34, -17)),
                .. HatOf(),
            ]
        ),
        PouringPurse = Of(
            "purse that is poured out",
            [
                .. Coins(8, (-4, 22), (7, 36), (-5, 50)),
                new("B83272", "M-12 0-20 13Q0 18 20 13L12 0z", Soft: 3, Thick: 6),
                new("F2569A", "M-12 1Q-42-8-36-32-28-54 0-54T36-32Q42-8 12 1z", Soft: 6),
                new("F2D48A", "M-14 0Q0 5 14 0", Line: 6),
                .. Coins(13, (0, -27)),
            ]
        ),
        EmptySpoon = Of(
            "empty spoon",
            new Puff(tin, "M-46 4H12", Line: 6),
            new(tin, Ball(28, 4, 20, 11)),
            new(tinShade, Ball(28, 3, 14, 6), Thick: 2)
        ),
        ChilliSpoon = Of(
            "chilli on a spoon",
            new Puff(tin, "M-46 4H12", Line: 6),
            new(tin, Ball(28, 4, 20, 11)),
            new("E5202C", "M6-14Q6 6 26 4 50 0 56-34 46-18 32-20 14-26 6-14z", Soft: 5),
            new("4FA83A", "M0-14Q4-26 16-22 18-14 12-10 4-8 0-14z", Soft: 3, Thick: 5),
            new("4FA83A", "M4-18Q-2-26-8-28", Line: 5)
        ),
        FireBreath = Of(
            "fire from her mouth",
            new Puff(
                "FF5A24",
                "M40 52Q34 20 46 0 36 4 34 10 36-16 20-34 22-20 14-14 12-40-12-54-4-36-12-28-26-46-46-44-32-34-32-22-44-26-54-20-36-12-30 0-36 2-44 8-10 12 10 30 26 42 40 52z",
                Soft: 3,
                Thick: 9
            ),
            new(
                "FF9A24",
                "M39 50Q28 22 32 6 24 10 22 14 20-10 6-24 8-10 0-6-12-26-28-32-20-20-20-10-28-12-36-10-20-2-12 8 16 26 39 50z",
                Soft: 3,
                Thick: 7
            ),
            new("FFE04A", "M38 48Q22 26 20 14 14 14 12 16 6 0-8-10-6 0-8 4 18 24 38 48z", Soft: 3, Thick: 5)
        ),
        Boulder = Of(
            "boulder",
            new Puff("7E7C86", "M-46 6-40-18-16-42 16-36 40-20 47 12 30 38-20 42z", Soft: 8, Thick: 14),
            new("D9D6D6", "M-39-16-16-40 14-35 20-20-4-2-24-4z", Soft: 5, Thick: 6),
            new("ABA8B0", "M-44 6-39-14-25-2-6 0 2 22-18 39z", Soft: 5, Thick: 6),
            new("92909A", "M-2-1 21-18 39-18 45 10 22 16 4 20z", Soft: 5, Thick: 6)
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
        );

    /// <summary>
    /// CoinBath puts these parts after its coins, so that the front of the bath hides the lower
    /// edge of the lowest row: those coins reach down to about -17, while the bath begins at -22.
    /// In the golden wave only the first bow has a control point of its own. Each T mirrors the one
    /// before, which makes the bows go down and up by turns.
    /// </summary>
    static Puff[] BathOf() =>
        [
            new("E5506A", "M-45-22H45Q45 40 32 42H-32Q-45 40-45-22z", Soft: 5, Thick: 9),
            new("FFE7B0", "M-47-22H47", Line: 6),
            new(Tone.Gold, "M-40 8Q-30 18-20 8T0 8 20 8 40 8", Line: 3),
            new(Tone.Gold, "M-34 44H-22M22 44H34", Line: 9),
        ];

    /// <summary>Its door stands open.</summary>
    static Puff[] FridgeOf() =>
        [
            new("6FC4B6", "M-26-50-46-42V50L-26 42z", Soft: 3, Thick: 6),
            new("8FDCCF", "M-27-52H28V46H-27z", Soft: 6, Thick: 9),
            new("FFF2C4", "M-21-46H22V38H-21z", Soft: 3, Thick: 2),
            new("8CC9D8", "M-22-29H23M-22-6H23M-22 16H23", Line: 3, Thick: 3),
        ];

    /// <summary>The clothes are tight over it, and a napkin tells what went in.</summary>
    static Puff[] BellyIn(Color clothes, Puff pattern) =>
        [
            new(clothes, "M-15-42Q0-34 15-42 46-26 46 6 44 44 0 44T-46 6Q-46-26-15-42z", Soft: 4),
            pattern,
            new("FFFDF6", "M-17-41Q0-32 17-41 30-24 22-8 0 10-22-8-30-24-17-41z", Soft: 4, Thick: 3),
            new("B8552A", "M-12-24Q-6-30-2-25 6-28 7-21 3-14-3-16-6-8-9-15-14-18-12-24z", Soft: 2, Thick: 1.5f),
            new("E5303C", Ball(12, -13, 3), Thick: 1.5f),
        ];

    /// <summary>
    /// Sketch shows these parts alone, and Caricature adds its exaggerations after them, so they
    /// land on top of the face. Their coordinates are fitted to this drawing: the pupils at y -19
    /// sit inside the glasses around y -20. Whoever moves the face or the paper here must move
    /// those parts too. The paper comes after the legs to cover them, and the ledge comes last,
    /// just below the paper's lower edge at 19.
    /// </summary>
    static Puff[] EaselWith() =>
        [
            new("8C5430", "M0-50V46", Line: 5),
            new(wood, "M-12-50-36 51M12-50 36 51", Line: 6),
            new("FFF3DC", "M-34-46H34V19H-34z", Soft: 2, Thick: 3),
            new("6A2A52", "M-8-34Q-14-45 1-44T13-34z", Soft: 3, Thick: 2),
            new("9ED36A", "M-18-28Q0-38 20-28 24-10 9 10 2 17-5 10-22-10-18-28z", Soft: 2, Thick: 2),
            new("FFFFFF", Ball(-8, -20, 7) + Ball(9, -20, 7), Thick: 1),
            new("E5303C", Ball(-8, -20, 7.5f) + Ball(9, -20, 7.5f), Line: 2.4f, Thick: 1),
            new(wood, "M-38 22H38", Line: 6),
        ];

    /// <summary>
    /// The body narrows from 34 on either side at the top to 26 at the bottom, and the stripes lean
    /// inwards with it, from 23 to 17. The yellow rim comes last because it covers the upper edge
    /// of the body.
    /// </summary>
    static Puff[] BinOf() =>
        [
            new("2F8F86", "M-34-2H34L26 50Q0 55-26 50z", Soft: 4, Thick: 14),
            new("57BFB0", "M-23 4-17 47M-8 4-6 49M8 4 6 49M23 4 17 47", Line: 5, Thick: 3),
            new("FFD23E", "M-36-2H36", Line: 7),
        ];

    /// <summary>It lies on its crown and waits for coins.</summary>
    static Puff[] HatOf() =>
        [
            new("34548C", "M-29-6H29L33 44Q0 52-33 44z", Soft: 3, Thick: 16),
            new("E5303C", "M-29 4Q0 11 29 4", Line: 9),
            new("4A70B4", "M-47-8Q0 4 47-8", Line: 10),
        ];

    /// <summary>
    /// One shape for the fresh and the toasted ones, which differ only in these two colours. The
    /// stick comes first and starts at -44, inside the first marshmallow, so its end stays hidden
    /// and it shows only between the two and to the right. The crust runs 1 to the left of each
    /// left edge, at -51 and -25, and has to move along with the marshmallows.
    /// </summary>
    static Puff[] MarshmallowsOf(Color sugar, Color crust) =>
        [
            new(wood, "M-44 0H50", Line: 3.5f),
            new(sugar, "M-50-13H-32V13H-50z", Soft: 7, Thick: 18),
            new(sugar, "M-24-13H-6V13H-24z", Soft: 7, Thick: 18),
            new(crust, "M-51-10V8M-25-10V8", Line: 4, Thick: 2),
        ];

    /// <summary>
    /// A horseshoe that is open at the top. The white tips share the x of the arms, 22 to either
    /// side, and their Line of 17, so they continue the arms at the same width. Change these in
    /// both parts together.
    /// </summary>
    static Puff[] MagnetOf() =>
        [new("E5303C", "M-22-22V2Q-22 26 0 26T22 2V-22", Line: 17), new("FFFFFF", "M-22-36V-28M22-36V-28", Line: 17)];

    /// <summary>
    /// All dots become one path, so a pattern needs a single part and a single colour. Each has a
    /// radius of 3.5, which means that centres closer than 7 would overlap. No places give an empty
    /// path.
    /// </summary>
    static string Dots(params (float X, float Y)[] places) => string.Concat(places.Select(at => Ball(at.X, at.Y, 3.5f)));

    /// <summary>Threads to all these places from their middle, and two rounds that sag between them.</summary>
    static string WebBetween(params (float X, float Y)[] ends)
    {
        // One spoke to each end, all from (0, 0), which is the middle of the web whatever the ends
        // are. The ends must therefore lie around that point, and in order, because the rounds
        // below connect neighbours in the list. Cobweb hangs its spider from the fifth end, at
        // (14, 22), so that place occurs in two parts.
        var web = string.Concat(ends.Select(end => FormattableString.Invariant($"M0 0L{end.X} {end.Y}")));
        // The rounds cross each spoke at 42% and 78% of its length. Neither reaches the ends, so
        // the tips of the spokes stick out beyond the web.
        foreach (var round in (float[])[0.42f, 0.78f])
            for (var i = 0; i < ends.Length; i++)
            {
                // The remainder leads from the last end back to the first and closes the round.
                // Without it the index would run past the array.
                var (from, to) = (ends[i], ends[(i + 1) % ends.Length]);
                // The control point is (from + to) * 0.36 * round. With 0.5 it would lie halfway
                // between both spokes and the thread would be straight. A smaller factor pulls it
                // towards the middle, so the thread sags inwards. Between (-52, 0) and (-4, -18),
                // the inner round has its control point near (-8.5, -2.7) instead of (-11.8,
                // -3.8).
                var sag = 0.36f * round;
                // Every thread starts with an M of its own, so none depends on where the one
                // before it ended.
                web += FormattableString.Invariant(
                    $"M{from.X * round} {from.Y * round}Q{(from.X + to.X) * sag} {(from.Y + to.Y) * sag} {to.X * round} {to.Y * round}"
                );
            }
        return web;
    }

    /// <summary>Side by side, for those that overlap would have holes.</summary>
    static Puff[] Coins(float across, params (float X, float Y)[] places) =>
        [
            new(Tone.Gold, string.Concat(places.Select(at => Ball(at.X, at.Y, across))), Thick: across * 0.4f),
            new("DB8F1B", string.Concat(places.Select(at => Ball(at.X, at.Y, across * 0.6f))), Line: across * 0.16f),
        ];

    /// <summary>Of the fish tank. It stays behind the diver, or he would be grey.</summary>
    public static readonly Picture Water = new(
        "fate water",
        620,
        620,
        static canvas =>
        {
            // The water gets darker with depth, over heights that roughly match the body of water
            // below.
            using var water = Brush.Fall(60, 600, "7FDCFA", "1F8FDC");
            // The last two sizes are width and height, so the water ends at x 600 and y 600. That
            // fits the glass of Tank, which runs from 20 to 600 and has the same corner radius of
            // 26. The two pictures are laid over one another with the diver between them, so their
            // measures must change together.
            canvas.DrawRoundRect(20, 70, 580, 530, 26, 26, water);
            // Daylight falls in from above.
            canvas.ClipRect(new(20, 74, 600, 540));
            // Pale and blurred, so the beams stay soft. They start at y 40 and end at y 560,
            // outside the clip from 74 to 540, which cuts off their blurred ends. The clip is set
            // only after the water has been drawn, or it would cut the water's rounded corners as
            // well.
            using var beam = Brush.Soft(Color.White.WithAlpha(0.2f), 9);
            // Each beam is a slanted shape that is twice as wide below as above, with its middle
            // moved 110 to the left. The first runs from 120 to 166 at the top and from -13 to 79
            // at the bottom, where the clip removes what lies left of the tank. Even widths keep
            // all these numbers whole, so the plain interpolation has no decimal separator to
            // write.
            foreach (var (x, wide) in ((float, float)[])[(120, 46), (250, 90), (430, 60)])
                canvas.DrawPath(SKPath.ParseSvgPathData($"M{x} 40H{x + wide}L{x + 1.5f * wide - 110} 560H{x - 0.5f * wide - 110}z"), beam);
        }
    );

    /// <summary>A fish tank in which somebody can dive.</summary>
    public static readonly Picture Tank = new(
        "fate tank",
        620,
        620,
        static canvas =>
        {
            // The water's surface seen at a slant, at about the height where the body of Water
            // begins. It spans x 22 to 598, and the glass drawn later covers both ends. Nothing
            // here fills the tank, because this picture lies in front of the diver and has to let
            // him show.
            using (var surface = Brush.Fill(((Color)"D8F6FF").WithAlpha(0.75f)))
                canvas.DrawOval(310, 72, 288, 9, surface);
            // The gravel is closed along the bottom with rounded corners, so that it stays within
            // the rounded corners of the glass.
            using (var gravel = Brush.Fall(520, 600, "F2D9A0", "B98A5E"))
                canvas.DrawPath(
                    SKPath.ParseSvgPathData("M22 540Q120 496 230 524T430 516 598 536V570Q598 598 570 598H50Q22 598 22 570z"),
                    gravel
                );
            // The place and height of each weed. All are rooted at y 530, on the gravel that is
            // already drawn, and stand in pairs near the sides, which leaves the middle free for
            // the diver.
            foreach (var (x, tall) in ((int, int)[])[(84, 150), (112, 100), (520, 130), (548, 190)])
            {
                // This only spreads the two greens: 150, 130 and 190 leave 10 and get the dark
                // one, while 100 leaves 0 and gets the light one. A new brush for each weed is
                // needed because the colour differs.
                using var weed = Brush.Line(tall % 20 == 10 ? "3F9A5A" : "5FBE6E", 13);
                // Two bows of half the height each. The first swings left and t mirrors it to the
                // right. These are whole-number divisions: for 150 the path is "q-22-37
                // 0-75t0-75", which ends at y 380. An even height is needed for both halves to add
                // up to it.
                canvas.DrawPath(SKPath.ParseSvgPathData($"M{x} 530q-22-{tall / 4} 0-{tall / 2}t0-{tall / 2}"), weed);
            }
            // Reflections on the pane, so they come after gravel and weeds, and in front of
            // whoever is in the tank.
            using (var gleam = Brush.Soft(Color.White.WithAlpha(0.55f), 5))
            {
                // The corner radius is half the width, which makes both ends of the streak round.
                canvas.DrawRoundRect(46, 110, 16, 250, 8, 8, gleam);
                canvas.DrawRoundRect(76, 110, 7, 150, 4, 4, gleam);
            }
            // One line down the left side, along the bottom and up the right side. It has no upper
            // edge, so the tank is open where somebody dives in.
            using (var glass = Brush.Line(((Color)"F0FBFF").WithAlpha(0.9f), 9))
                canvas.DrawPath(SKPath.ParseSvgPathData("M20 20V574Q20 600 46 600H574Q600 600 600 574V20"), glass);
            // This brush comes last because its lines cover the ends of the glass and its foot.
            using var rim = Brush.Line("5FA8C0", 14);
            // Two short caps, centred near the upper ends of the panes at x 20 and 600. They must
            // not be joined, or they would close the opening.
            canvas.DrawLine(16, 20, 28, 20, rim);
            canvas.DrawLine(592, 20, 604, 20, rim);
            // The foot lies at y 606 and is 14 wide, so it ends at 613, within the picture's 620.
            canvas.DrawLine(30, 606, 590, 606, rim);
        }
    );

    /// <summary>Large enough for somebody to sit in it.</summary>
    public static readonly Picture SoapBubble = new(
        "fate soap bubble",
        320,
        320,
        static canvas =>
        {
            // The film is barely there, with an alpha of 0.12 at the top and 0.34 at the bottom,
            // so that whoever sits inside stays visible through it.
            using (var film = Brush.Fall(20, 300, ((Color)"FFFFFF").WithAlpha(0.12f), ((Color)"FF9AD8").WithAlpha(0.34f)))
                canvas.DrawCircle(160, 160, 140, film);
            // Three rings that touch or overlap slightly, so no gap shows between the colours:
            // their bands run from 128 to 140, from 139.5 to 146.5 and from 123 to 129. The
            // outermost edge stays inside the 160 that the picture has on each side of its centre.
            foreach (var (round, wide, color) in ((float, float, Color)[])[(134, 12, "8FF0FF"), (143, 7, "FFFFFF"), (126, 6, "FFA6E4")])
            {
                using var rim = Brush.Line(color.WithAlpha(0.85f), wide);
                canvas.DrawCircle(160, 160, round, rim);
            }
            // Two short arcs of light, at the upper left and the lower right, drawn last so that
            // they lie over film and rings.
            using var gleam = Brush.Line(Color.White, 18);
            canvas.DrawPath(SKPath.ParseSvgPathData("M62 130Q76 82 118 62M240 234Q228 248 214 256"), gleam);
        }
    );

    /// <summary>Out of a watering can: a few thin threads that fall in bows and burst.</summary>
    public static readonly Picture Sprinkle = new(
        "fate sprinkle",
        256,
        256,
        static canvas =>
        {
            // Each thread has a starting height at x 12 and an end point. The higher it starts,
            // the farther it goes: from 118 it reaches x 92, from 46 it reaches x 208. That keeps
            // the bows beside one another, fanned out, instead of crossing.
            foreach (var (from, x, y) in ((float, float, float)[])[(118, 92, 214), (96, 124, 176), (72, 164, 152), (46, 208, 150)])
            {
                // The control point lies 70% of the way across and 16 above the start, so the
                // water first rises a little and then falls steeply. For (118, 92, 214) it is at
                // about (68, 102). Other threads give fractions, such as 118.4 for the one to x
                // 164, so the text must be written with a decimal point.
                using var bow = SKPath.ParseSvgPathData(
                    FormattableString.Invariant($"M12 {from}Q{12 + (x - 12) * 0.7f} {from - 16} {x} {y}")
                );
                // First the broad dark thread, then the same path again with the narrow light one.
                // Of 20 units the light takes 9, which leaves a dark edge of 5.5 on each side. In
                // the other order the light would vanish.
                using (var water = Brush.Line("3A9FEA", 20))
                    canvas.DrawPath(bow, water);
                using (var light = Brush.Line("BFEBFF", 9))
                    canvas.DrawPath(bow, light);
                // Two drops beside the end of the thread, one to each side and slightly above it,
                // where the water bursts.
                using var drop = Brush.Fill("3A9FEA");
                canvas.DrawCircle(x - 15, y - 13, 8, drop);
                canvas.DrawCircle(x + 16, y - 9, 7, drop);
            }
        }
    );

    /// <summary>Of painted lips: a print on the cheek, not a mouth.</summary>
    public static readonly Picture Kiss = new(
        "fate kiss",
        256,
        256,
        static canvas =>
        {
            // The canvas is turned around the picture's centre before anything is drawn,
            // counter-clockwise because the angle is negative. All the shapes below can thus be
            // given upright and symmetrical around x 128, and lips and creases tilt together.
            canvas.RotateDegrees(-18, 128, 128);
            // Blurred and not quite opaque, so it looks like colour that rubbed off on skin. Both
            // lips share this brush.
            using (var rouge = Brush.Soft(((Color)"E8285C").WithAlpha(0.7f), 4))
            {
                // The upper lip, with its dip at (128, 84). Its lower edge passes y 112 in the
                // middle, and the lower lip begins at 140, which leaves a strip of bare skin
                // between the two.
                canvas.DrawPath(
                    SKPath.ParseSvgPathData("M30 116Q74 54 110 70L128 84 146 70Q182 54 226 116 176 104 128 112 80 104 30 116z"),
                    rouge
                );
                canvas.DrawPath(SKPath.ParseSvgPathData("M48 142Q88 134 128 140 168 134 208 142 172 196 128 196T48 142z"), rouge);
            }
            // Lips have creases.
            using var crease = Brush.Line(Color.White.WithAlpha(0.6f), 3);
            // With DstOut the brush removes what is already on the canvas and adds nothing, so
            // only its alpha counts and not its white. An alpha of 0.6 leaves 40% of the rouge.
            // The lips must be drawn before it, and where there is no rouge a crease changes
            // nothing. Anything else drawn earlier on the same canvas would be cut too.
            crease.BlendMode = SKBlendMode.DstOut;
            // Pairs at equal distances from the middle at 128: 62, 42 and 21 to either side. None
            // lies at the middle itself.
            foreach (var x in (int[])[66, 86, 107, 149, 170, 190])
            {
                // Creases of the upper lip lean towards the middle as they go down: from x 66 to
                // 128 - 62 * 0.85 = 75.3.
                canvas.DrawLine(x, 82, 128 + (x - 128) * 0.85f, 104, crease);
                // The lower lip takes up the crease where the upper one left it, at 75.3, and
                // brings it closer to the middle, to 128 - 62 * 0.6 = 90.8. Both lines must use
                // the same 0.85, or the creases would no longer match across the gap.
                canvas.DrawLine(128 + (x - 128) * 0.85f, 148, 128 + (x - 128) * 0.6f, 182, crease);
            }
        }
    );

    /// <summary>Lamplight.</summary>
    public static readonly Picture Glow = new(
        "fate glow",
        256,
        256,
        static canvas =>
        {
            // Two discs around the same centre. Where the small one lies over the large one the
            // light adds up: alphas of 0.5 and 0.7 leave 0.5 * 0.3 of what is behind, so about 85%
            // is covered. The large disc ends 40 before the picture's edge, which leaves room for
            // its blur.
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
                // A smear is one short, broad line that lets the skin show through. Neighbours
                // such as the first two overlap, and there the soot becomes darker, up to an alpha
                // of about 0.59.
                using var soot = Brush.Line(((Color)"3B3632").WithAlpha(0.36f), wide);
                // The blur takes away the hard edge of the line. It is set on the brush before
                // drawing, since it has no effect on lines that are already there.
                soot.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
                // The last two measures are an offset and not an end point: the first smear goes
                // from (64, 158) to (86, 146).
                canvas.DrawLine(x, y, x + along, y + down, soot);
            }
        }
    );

    /// <summary>How far a plate of the pile lies beside the lowest one: the higher, the worse.</summary>
    static float Slide(int plate) => plate * 7 % 3 * 2 - 0.3f * plate * plate + 4;

    /// <summary>Hair that stands on end, from ear to ear: a mane of points.</summary>
    static string Mane(float length, float turned)
    {
        // The number of tips. The loop below also makes a notch before each of them and one after
        // the last.
        const int Points = 13;
        // With 13 tips these are 27 corners, from 0 to 26. The even ones are notches, so the hair
        // begins and ends with a notch at either ear.
        var corners = Enumerable
            .Range(0, 2 * Points + 1)
            .Select(i =>
            {
                // The angles run from -212 to 32 degrees. With y pointing down, -90 is straight
                // up, which is also the middle of that range, so the mane is symmetrical and
                // reaches 32 degrees below the horizontal on both sides. The turn tilts all of it:
                // Frizz gives its three layers 6, -6 and 4 degrees, so that their tips don't cover
                // one another.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-212 + i * 244f / (2 * Points) + turned));
                // Notches lie at 62% of the length. For tips, i * 5 % 4 is worked out from left to
                // right and gives 1 or 3 by turns, so they are 2 or 6 shorter than the length.
                // With 47 that means 45, 41, 45 and so on, which looks less regular than equal
                // points. A short length must stay well above 6 for tips to remain tips.
                var reach = i % 2 == 0 ? length * 0.62f : length - i * 5 % 4 * 2;
                // The centre of the hair lies at y 14. One decimal is enough at this size and
                // keeps the path short. For Mane(47, 6) the first corner is "-26.2 26.8".
                return FormattableString.Invariant($"{reach * cos:0.#} {14 + reach * sin:0.#}");
            });
        // The corners carry no letters of their own: Join puts an L between them, and M starts the
        // path. The z then draws a straight line from one ear to the other.
        return $"M{string.Join('L', corners)}z";
    }

    /// <summary>The part of such hair that grows above the brow.</summary>
    static string Fringe(float length)
    {
        // Fewer tips than in Mane, over a narrower arc, so each is broader: 15 corners in steps of
        // about 13.4 degrees.
        const int Points = 7;
        var corners = Enumerable
            .Range(0, 2 * Points + 1)
            .Select(i =>
            {
                // From -184 to 4 degrees, again with -90, straight up, in the middle. The ends lie
                // only just below the horizontal, because this part stops at the sides of the
                // brow.
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-184 + i * 188f / (2 * Points)));
                // The same play of long and short tips as in Mane. With 42 the tips reach 40 or 36
                // and the notches about 27.7. The first and the last tip are both long, which
                // keeps the two sides alike.
                var reach = i % 2 == 0 ? length * 0.66f : length - i * 5 % 4 * 2;
                return FormattableString.Invariant($"{reach * cos:0.#} {12 + reach * sin:0.#}");
            });
        // Unlike Mane, the path doesn't close with a straight line. From the last notch it bends
        // back through (0, -8) to (-26, 10), where T mirrors the first bow. The lower edge thus
        // arches upwards and leaves the brow bare. These end points are fixed while the corners
        // depend on the length, so z bridges the small distance to the first notch, which lies
        // near (-27.7, 13.9) for 42.
        return $"M{string.Join('L', corners)}Q22-8 0-8T-26 10z";
    }

    /// <summary>The pile bows from one head to another.</summary>
    static IEnumerable<Puff> BentPlates()
    {
        // The number of plates also sets the bend, because the lean below is spread over all of
        // them. The last one leans 125 degrees whatever the number is, as long as it is more than
        // 1.
        const int Plates = 11;
        // The middle of the lowest plate. From here the position moves on with each plate, so each
        // depends on those before it.
        float x = -26,
            y = 40;
        for (var plate = 0; plate < Plates; plate++)
        {
            // The lean grows from 0 to 125 degrees. The 1f matters, since with whole numbers the
            // division would give 0 for all but the last plate. The power of 1.1 bends the foot of
            // the pile a little less than an even spread would: plate 5 leans about 58 degrees
            // instead of 62.5.
            var leans = 125 * MathF.Pow(plate / (Plates - 1f), 1.1f);
            // The plate is handed out before the position moves on. Its blue ring follows at once,
            // so the next plate covers both.
            yield return new("FFFFFF", Dish(x, y, leans, 19, 4), Thick: 4);
            yield return new("5FB0E0", Dish(x, y, leans, 14, 2.2f), Line: 1.4f);
            // The next plate lies 7.5 along the direction in which this one faces. At 0 degrees
            // that is straight up, from y 40 to 32.5. At 90 it would be sideways, and beyond that
            // the pile goes down again, which is what makes it topple.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(leans));
            (x, y) = (x + 7.5f * sin, y - 7.5f * cos);
        }
    }

    /// <summary>Half of a plate, with a jagged edge.</summary>
    static Puff[] BrokenDish(float x, float y, float turned)
    {
        // The arc runs from one end of the long axis over the top to the other, and the jagged
        // line leads back through four corners. The distance of 42 is twice the radius of 21, so
        // the arc is just half an ellipse. If rounding makes the ends lie slightly farther apart,
        // SVG enlarges the radii to fit. The angle is written as it comes, and the callers pass
        // whole degrees. At 172 the piece lies almost upside down.
        return
        [
            new(
                "FFFFFF",
                $"M{On(-21, 0)}A21 16 {turned} 0 1 {On(21, 0)}L{On(10, -4)} {On(4, 5)} {On(-5, -4)} {On(-11, 4)}z",
                Soft: 1,
                Thick: 4
            ),
            new("5FB0E0", $"M{On(-14, -2)}A14 10 {turned} 0 1 {On(14, -2)}", Line: 2, Thick: 1),
        ];

        // Corners are given as if the plate lay level at (0, 0). This turns and moves them, so the
        // numbers above stay readable. The arcs need the same angle once more, because their radii
        // don't turn along with the end points.
        string On(float aside, float down) => Turned(x, y, turned, aside, down);
    }

    /// <summary>
    /// Turns a point around (0, 0), then moves it to (x, y), and writes it as a pair for a path.
    /// Because y points down, positive degrees turn clockwise, as they do in the arcs of SVG. The
    /// angle comes in degrees, which is what those arcs take too.
    /// </summary>
    static string Turned(float x, float y, float turned, float aside, float down)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
        // For (-32, 40), -14 degrees and the corner (-21, 0) the result is "-52.4 45.1".
        return FormattableString.Invariant($"{x + aside * cos - down * sin:0.#} {y + aside * sin + down * cos:0.#}");
    }

    /// <summary>As they fell: some lie flat, some lean, and those in front are in pieces.</summary>
    static IEnumerable<Puff> HeapedPlates()
    {
        // From back to front: the plates at the top of the heap come first and those below lie
        // over them. The values are the middle, the lean in degrees and both radii. The smaller
        // the last one is, the more the plate is seen from its edge.
        foreach (
            var (x, y, leans, across, up) in ((float, float, float, float, float)[])
                [
                    (2, -26, -14, 17, 5),
                    (-15, -12, -48, 18, 9),
                    (17, -12, 38, 18, 12),
                    (0, -10, 6, 20, 6),
                    (-30, 12, -62, 19, 8),
                    (33, 12, 56, 19, 11),
                    (-12, 8, 12, 22, 7),
                    (15, 9, -10, 22, 8),
                    (-22, 27, -8, 24, 7),
                    (22, 28, 8, 25, 8),
                    (0, 20, 24, 19, 15),
                ]
        )
        {
            // The same plate 3 lower in blue grey. It must come before the white one, under which
            // it shows as a shaded lower edge that sets the plate off from those behind it.
            yield return new("A9BFD8", Dish(x, y + 3, leans, across, up), Thick: 3);
            yield return new("FFFFFF", Dish(x, y, leans, across, up), Thick: 4);
            // The painted ring is smaller in both directions but keeps the middle and the lean of
            // its plate, so it stays parallel to the edge.
            yield return new("5FB0E0", Dish(x, y, leans, across * 0.74f, up * 0.7f), Line: 2, Thick: 1);
        }
        // The pieces come after all whole plates because they lie in front. Each is two parts, the
        // white half and its blue ring.
        foreach (var piece in (Puff[])[.. BrokenDish(-32, 40, -14), .. BrokenDish(34, 41, 16), .. BrokenDish(-2, 38, 172)])
            yield return piece;
    }

    /// <summary>
    /// Like Ball, but for an ellipse that leans. Its path goes from one end of the long axis to the
    /// other and back. Those ends have to be turned here, since the angle in an arc turns only the
    /// radii. Dish(-26, 40, 0, 19, 4) gives "M-45 40A19 4 0 1 0 -7 40A19 4 0 1 0 -45 40z".
    /// </summary>
    static string Dish(float x, float y, float turned, float across, float up)
    {
        // Sine and cosine need radians, while the arcs below take the angle in degrees as it is.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
        return FormattableString.Invariant(
            $"M{x - across * cos} {y - across * sin}A{across} {up} {turned} 1 0 {x + across * cos} {y + across * sin}A{across} {up} {turned} 1 0 {x - across * cos} {y - across * sin}z"
        );
    }

    /// <summary>
    /// What floats goes between the water and the tub, so the tub's front and its rim hide whatever
    /// hangs below the surface. With nothing to float, the list is simply empty. The water is a
    /// flat oval from y -22 to -10. The tub covers its lower part, so only a strip shows above the
    /// rim, and the empty tub uses the same oval in grey. The feet come before the body, which
    /// hides where they join it.
    /// </summary>
    static Picture Tub(string name, Color water, params Puff[] floating) =>
        Of(
            name,
            [
                new Puff(water, Ball(0, -16, 42, 6), Thick: 3),
                .. floating,
                new(Tone.Gold, "M-30 32Q-42 36-38 47H-26M30 32Q42 36 38 47H26", Line: 7),
                new("8F78DC", "M-45-13H45Q47 34 24 38H-24Q-47 34-45-13z", Soft: 5, Thick: 30),
                new(Tone.Gold, "M-38 6Q-28 17-18 6-9 17 0 6 9 17 18 6 28 17 38 6", Line: 3, Thick: 2),
                new("FFFFFF", "M-47-14H47", Line: 9),
            ]
        );
}
