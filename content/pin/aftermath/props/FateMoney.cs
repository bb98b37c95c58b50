/*
 * Builds the pictures of coins, baths, a hat, a purse and instruments, each from a list of puffs
 * with a colour and an outline in path syntax. Later puffs cover earlier ones, so the order of the
 * entries is part of the drawing. Private helpers return groups of puffs that are spread into
 * those lists: coins that face the viewer, a tilted coin, and the hat. The pictures are built
 * once, in the order of their declaration, when the class is initialised.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>Things for the jokes about money after a lost pin puzzle: coins, a bath full of them, a busker's hat and trumpet.</summary>
static class FateMoney
{
    /// <summary>
    /// Has to stand above the pictures: static fields are initialised from top to bottom, and both
    /// baths read it while they are built.
    /// </summary>
    static readonly Color rose = "E5506A";

    /// <summary>
    /// Each call of Coins joins its coins into one outline, so coins that overlap need separate
    /// calls. In CoinBath the middles are at least 12 apart within a row, but the rows are only
    /// about 5 or 6 apart, so each row is its own call, with the nearest row last. In RichHat the
    /// hat follows the coins, to hide their lower parts.
    /// </summary>
    public static readonly Picture BareBath = FateBath.Tub("bare bath", "A8324A", rose),
        CoinBath = FateBath.Tub(
            "bath full of coins",
            "F0A81E",
            rose,
            [
                new Puff("F0A81E", "M-42-16Q-30-32 0-35T42-16z", Soft: 5, Thick: 6),
                .. Coins(5.8f, (-12, -31), (0, -33), (12, -31)),
                .. Coins(5.8f, (-24, -25), (-12, -26), (0, -27), (12, -26), (24, -25)),
                .. Coins(5.8f, (-30, -20), (-18, -21), (-6, -22), (6, -22), (18, -21), (30, -20)),
                .. Coins(5.8f, (-37, -15), (-24.5f, -16), (-12, -16), (0, -17), (12, -16), (24.5f, -16), (37, -15)),
            ]
        ),
        Magnet = Of(
            "magnet",
            new Puff("E5303C", "M-22-22V2Q-22 26 0 26T22 2V-22", Line: 17),
            new("FFFFFF", "M-22-36V-28M22-36V-28", Line: 17)
        ),
        FlyingCoins = Of(
            "coins that fly to a magnet",
            [
                .. Tumbling(-44, 4, 9, 0.9f, 20),
                .. Tumbling(-36, -14, 8, 0.4f, 60),
                .. Tumbling(-25, 2, 6, 0.8f, -30),
                .. Tumbling(-19, -26, 10, 0.75f, -25),
                .. Tumbling(-5, -12, 7, 0.3f, 10),
                .. Tumbling(3, -33, 8, 0.95f, 0),
                .. Tumbling(18, -20, 10.5f, 0.6f, 40),
                .. Tumbling(27, -36, 6, 0.35f, -50),
                .. Tumbling(36, -10, 8, 0.85f, -15),
                .. Tumbling(22, 2, 6, 0.45f, 75),
                .. Tumbling(44, 8, 9.5f, 0.4f, -35),
                .. Tumbling(30, 20, 8, 0.9f, 10),
                .. Tumbling(45, 28, 7, 0.7f, 30),
                .. Tumbling(33, 38, 9, 0.45f, -10),
            ]
        ),
        CaughtCoins = Of(
            "coins on a magnet",
            [
                .. Tumbling(14, -34, 10, 0.5f, 30),
                .. Tumbling(34, -6, 11, 0.45f, 80),
                .. Tumbling(16, 34, 10, 0.5f, -30),
                .. Tumbling(-8, -30, 12, 0.8f, -20),
                .. Tumbling(-10, 30, 12, 0.8f, 25),
                .. Tumbling(24, -20, 12, 0.9f, 20),
                .. Tumbling(24, 15, 13, 0.9f, -15),
                .. Tumbling(6, -12, 13, 0.95f, 0),
                .. Tumbling(4, 14, 12, 0.9f, 0),
                .. Tumbling(-14, -10, 11, 0.7f, 60),
                .. Tumbling(-16, 9, 11, 0.85f, -40),
            ]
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
        Tuba = Of(
            "tuba",
            new Puff("C97F18", "M-34-21H-26Q-10-21-10-4V8", Line: 6),
            new("E09A22", "M-6 6Q-32 2-32 24T-6 45 18 28 2 6", Line: 11),
            new("C97F18", "M-20 22Q-20 33-6 33T8 22", Line: 6),
            new(Tone.Gold, "M21.8-43.6Q16-14-9-2L4 15Q28 3 54.2-.4z", Soft: 5),
            new("FFE08A", "M54.2-.4A27 12 53 1 0 21.8-43.6A27 12 53 1 0 54.2-.4z", Thick: 5),
            new("DB8F1B", "M51.8-3.6A23 9 53 1 0 24.2-40.4A23 9 53 1 0 51.8-3.6z", Thick: 3),
            new("7A3F14", "M42.6-9.2A14 5 53 1 0 25.4-30.8A14 5 53 1 0 42.6-9.2z", Thick: 2),
            new("FFF3DC", "M-16 12V27M-7 12V27M2 12V27", Line: 6),
            new("E5303C", "M-16 8V9M-7 8V9M2 8V9", Line: 8),
            new("FFE08A", "M-35-24V-18", Line: 6)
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
        );

    /// <summary>Coins side by side. They mustn't overlap, because the overlap would be drawn as a hole.</summary>
    static Puff[] Coins(float across, params (float X, float Y)[] places) =>
        [
            new(Tone.Gold, string.Concat(places.Select(at => Ball(at.X, at.Y, across))), Thick: across * 0.4f),
            new("DB8F1B", string.Concat(places.Select(at => Ball(at.X, at.Y, across * 0.6f))), Line: across * 0.16f),
            new("FFF6C8", string.Concat(places.Select(at => Ball(at.X - across * 0.2f, at.Y - across * 0.2f, across * 0.16f)))),
        ];

    /// <summary>A coin in the air.</summary>
    /// <param name="open">How much of its face can be seen: 1 is all of it.</param>
    static Puff[] Tumbling(float x, float y, float across, float open, float turned)
    {
        // From back to front: a dark disc 1.5 lower, the gold face at 96 % of the size, and a ring
        // at 62 %. The strip of the dark disc that stays visible below the gold is the coin's
        // edge.
        return [new("C97F18", Face(1, 1.5f)), new(Tone.Gold, Face(0.96f, 0)), new("DB8F1B", Face(0.62f, 0), Line: across * 0.14f)];

        string Face(float share, float down)
        {
            // SinCos needs radians, but the arcs below take the same angle in degrees.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
            // Half axes of the ellipse. Only the second is shortened by `open`: a coin of 10 that
            // is 0.5 open becomes 10 by 5.
            var (wide, tall) = (share * across, share * across * open);
            // From the middle to one end of the long axis. As y grows downwards, a positive turn
            // lowers the right end: 10 across at 30 degrees gives 8.66 to the right and 5 down.
            var (right, low) = (wide * cos, wide * sin);
            // Two half ellipses, because an arc that ends where it starts draws nothing. The
            // invariant culture keeps the decimal point, since a comma would separate numbers. For
            // the coin at (3, -33), 8 across and not turned, the dark disc runs from -5 -31.5 to
            // 11 -31.5 and back.
            return FormattableString.Invariant(
                $"M{x - right} {y + down - low}A{wide} {tall} {turned} 1 0 {x + right} {y + down + low}A{wide} {tall} {turned} 1 0 {x - right} {y + down - low}z"
            );
        }
    }

    /// <summary>A hat that lies on its crown and waits for coins.</summary>
    static Puff[] HatOf() =>
        [
            new("34548C", "M-29-6H29L33 44Q0 52-33 44z", Soft: 3, Thick: 16),
            new("E5303C", "M-29 4Q0 11 29 4", Line: 9),
            new("4A70B4", "M-47-8Q0 4 47-8", Line: 10),
        ];
}
