/*
 * Holds the pictures of furniture, tools and other props, nearly all of them as fixed lists of
 * puffs in which later entries cover earlier ones. The easel and the bin come from helpers that
 * return puffs, and the telephone cord gets its outline from a loop, since it has too many points
 * to write by hand. The glow is the exception: it is painted with soft circles on a canvas. The
 * puff pictures are built when the class is initialised, so the helpers must not depend on static
 * fields declared further down.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>Furniture, tools and other things in the jokes after a lost pin puzzle.</summary>
static class FateThings
{
    /// <summary>
    /// Some pictures share coordinates and should change together. Caricature draws its eyes, nose
    /// and mouth over the face from EaselWith, so moving that face means moving them too. GiftBox
    /// and GiftLid both have a ribbon from -8 to 8, which lines up when the lid sits centred above
    /// the box. Hoist and DroppedHoist have their wheels at the same places, (-40, -50) and (28,
    /// -50), but the plank is 19 lower in the second, at 55 instead of 36, and the rope's free end
    /// hangs down on the left.
    /// </summary>
    public static readonly Picture Throne = Of(
            "throne",
            new Puff(Tone.Gold, "M-26 8V-30L0-46 26-30V8z", Soft: 4, Thick: 8),
            new("C9303C", "M-19 8V-26L0-38 19-26V8z", Soft: 3, Thick: 5),
            new("C9303C", "M-24 6H24V20H-24z", Soft: 5, Thick: 10),
            new(Tone.Gold, "M-28 18H28V30H-28z", Soft: 3, Thick: 7),
            new(Tone.Gold, "M-29-2V34M29-2V34", Line: 9),
            new(Tone.Gold, Ball(-29, -5, 6)),
            new(Tone.Gold, Ball(29, -5, 6))
        ),
        Plinth = Of(
            "plinth",
            new Puff("B9B3C4", "M-42-22H42V34H-42z", Soft: 3, Thick: 7),
            new("CFC9D8", "M-47-24H47", Line: 10),
            new("CFC9D8", "M-47 36H47", Line: 10),
            new(Tone.Gold, "M-24-12H24V10H-24z", Soft: 2, Thick: 4),
            new(Tone.Wood.Lip, "M-15-5H15M-11 3H11", Line: 3)
        ),
        Stool = Of("stool", new Puff(Wood, "M-28-20-36 42M28-20 36 42M-32 14H32", Line: 9), new("E0A060", "M-38-24H38", Line: 14)),
        Post = Of("post", new Puff(Wood, "M0-46V48M-44-25 44-4", Line: 5)),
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
        Paintbrush = Of(
            "brush",
            new Puff(Wood, "M-44 18 20-8", Line: 6),
            new(Tin, "M18-7 28-11", Line: 9),
            new("7CB84A", "M28-18 46-20 32-4z", Soft: 5)
        ),
        Newspaper = Of(
            "newspaper",
            new Puff("FFFBEF", "M-46-30 0-24 46-30V32L0 38-46 32z", Soft: 3, Thick: 4),
            new("8B8096", "M0-22V36M-40-12-8-8M-40-2-8 2M-40 8-8 12M-40 18-8 22M10 14 40 10M10 24 40 20", Line: 3),
            new("C9443F", "M10-10 40-14V2L10 6z", Thick: 3)
        ),
        LampShade = Of(
            "lampshade",
            new Puff("FF7FA6", "M-22-34H22L46 28Q0 40-46 28z", Soft: 3, Thick: 16),
            new("FFC2D4", "M-13-30-26 30M13-30 26 30M0-31V33", Line: 4, Thick: 2),
            new("FFE38A", "M-46 28Q0 40 46 28", Line: 7),
            new("FFE38A", "M-22-34H22", Line: 6),
            new("FFE38A", "M-38 34V42M-26 37V45M-13 39V47M0 40V48M13 39V47M26 37V45M38 34V42", Line: 4)
        ),
        GiftBox = Of(
            "box",
            new Puff(Tone.Tomato.Face, "M-36-30H36V52H-36z", Soft: 4, Thick: 8),
            new("FFD23E", "M-8-32H8V54H-8z", Soft: 1, Thick: 3)
        ),
        GiftLid = Of(
            "lid",
            new Puff("F47A6C", "M-42 6H42V26H-42z", Soft: 4, Thick: 8),
            new("FFD23E", "M-8 5H8V27H-8z", Soft: 1, Thick: 3),
            new("FFBE2E", "M0 4Q-14-30-25-27-32-12-24-2-12 8 0 4zM0 4Q12 8 24-2 32-12 25-27 14-30 0 4z", Soft: 5, Thick: 9),
            new("C97F12", "M-10-4Q-18-20-23-19-25-10-21-5-15 0-10-4zM10-4Q15 0 21-5 25-10 23-19 18-20 10-4z", Soft: 2, Thick: 2),
            new("FFD23E", Ball(0, 1, 7, 7))
        ),
        Megaphone = Of(
            "megaphone",
            new Puff("8C2F3A", "M10 8 14 34", Line: 8),
            new("FFFFFF", "M44-7 12-13V15L44 9z", Soft: 4),
            new(Tone.Tomato.Face, "M16-14-32-38V40L16 16z", Soft: 4),
            new("FFFFFF", Ball(-32, 1, 12, 42), Thick: 4),
            new("7A2430", Ball(-33, 1, 8, 34), Thick: 2)
        ),
        Hoist = Of(
            "hoist",
            new Puff("D8B070", "M-40-52H28M28-46 4 33M28-46 52 33", Line: 2),
            new(Wood, Ball(-40, -50, 5)),
            new(Wood, Ball(28, -50, 5)),
            new(Tin, Ball(-40, -50, 2)),
            new(Tin, Ball(28, -50, 2)),
            new(Wood, "M2 36H54", Line: 5)
        ),
        DroppedHoist = Of(
            "hoist on the bin",
            new Puff("D8B070", "M-40-52H28M28-46 4 52M28-46 52 52M-40-46Q-43-32-40-20T-40 4", Line: 2),
            new(Wood, Ball(-40, -50, 5)),
            new(Wood, Ball(28, -50, 5)),
            new(Tin, Ball(-40, -50, 2)),
            new(Tin, Ball(28, -50, 2)),
            new("D8B070", Ball(-40, 6, 3)),
            new(Wood, "M2 55H54", Line: 5)
        ),
        Rope = Of("rope", new Puff("D8B070", "M0-55V34", Line: 1.9f), new("D8B070", Ball(0, 34, 2.6f))),
        PaperBin = Of("waste-paper bin", BinOf()),
        Blower = Of(
            "leaf blower",
            new Puff("3F4660", "M-2 0 50 16 47 32-8 24z", Soft: 4, Thick: 14),
            new("2C3148", "M46 14 43 34", Line: 6),
            new("2C3148", "M-38 2Q-40-26-16-27 2-27 4-4", Line: 7),
            new("F2762B", "M-48 12Q-48-8-24-8T4 12Q4 32-20 32T-48 12z", Soft: 5),
            new("FFD9A8", "M-38 4-30 22M-29 1-21 24M-20 1-13 22", Line: 3, Thick: 2)
        ),
        Telephone = Of(
            "telephone without a receiver",
            new Puff("C21F3C", "M-30-14V-34M30-14V-34M-42-36H-20M20-36H42", Line: 8),
            new("E5303C", "M-26-18H26Q34 14 48 34 50 44 40 44H-40Q-50 44-48 34-34 14-26-18z", Soft: 5, Thick: 16),
            new("FFF3DC", Ball(0, 14, 21), Thick: 4),
            new(Tone.Ink, Dots((0, -1), (11, 5), (15, 16), (9, 26), (-11, 5), (-15, 16), (-9, 26)), Thick: 1),
            new(Tone.Gold, Ball(0, 14, 6), Thick: 3)
        ),
        Cord = Of("telephone cord", new Puff("E5303C", Coil(), Line: 3)),
        Boulder = Of(
            "boulder",
            new Puff("7E7C86", "M-46 6-40-18-16-42 16-36 40-20 47 12 30 38-20 42z", Soft: 8, Thick: 14),
            new("D9D6D6", "M-39-16-16-40 14-35 20-20-4-2-24-4z", Soft: 5, Thick: 6),
            new("ABA8B0", "M-44 6-39-14-25-2-6 0 2 22-18 39z", Soft: 5, Thick: 6),
            new("92909A", "M-2-1 21-18 39-18 45 10 22 16 4 20z", Soft: 5, Thick: 6)
        );

    /// <summary>The soft glow around a lamp.</summary>
    public static readonly Picture Glow = new(
        "fate glow",
        256,
        256,
        static canvas =>
        {
            // The wide, weaker circle comes first and the small, stronger one on top, so the light
            // is brightest in the middle and falls off in two steps. Both are centred on the 256
            // by 256 canvas, and the wide one leaves at least 40 to each edge, which gives the
            // soft rim room to fade.
            foreach (var (across, strength) in ((float, float)[])[(88, 0.5f), (48, 0.7f)])
            {
                // Each circle has its own brush, released at the end of its round.
                using var light = Brush.Soft(((Color)"FFF3A0").WithAlpha(strength), 16);
                canvas.DrawCircle(128, 128, across, light);
            }
        }
    );

    /// <summary>A coiled cord that sags between the lower left and the upper right.</summary>
    static string Coil()
    {
        var outline = "";
        // Includes 240, so that the last point lies exactly at the end of the cord. That makes 241
        // points, about 14 for each turn of the coil, enough for the straight pieces to look
        // round.
        for (var i = 0; i <= 240; i++)
        {
            // The share of the cord that is done, from 0 to 1. The divisor is a float, because
            // integer division would give 0 for all points but the last.
            var way = i / 240f;
            // The angle makes 17 full turns along the cord. As that is a whole number, the coil
            // ends at the same side of its circle as it began.
            var (sin, cos) = MathF.SinCos(way * 17 * MathF.Tau);
            // A circle of 4.5 around a point that moves evenly to the right but rises with the
            // square of the way, which makes the cord sag: halfway, that point is at (0, 22),
            // while a straight line would pass through (0, 0). The first point gives "M-39.5 44"
            // and the last "L48.5 -44". No separator is needed between points, as each starts with
            // a letter.
            outline += FormattableString.Invariant(
                $"{(i == 0 ? 'M' : 'L')}{-44 + 88 * way + 4.5f * cos:0.#} {44 - 88 * way * way + 4.5f * sin:0.#}"
            );
        }
        return outline;
    }

    /// <summary>
    /// The legs come first, so that the paper covers them, and the ledge last, so that it overlaps
    /// the paper's lower edge at 19. The two lenses are joined into one outline; their middles are
    /// 17 apart and each reaches 7, so they don't overlap. Each call makes new puffs.
    /// </summary>
    static Puff[] EaselWith() =>
        [
            new("8C5430", "M0-50V46", Line: 5),
            new(Wood, "M-12-50-36 51M12-50 36 51", Line: 6),
            new("FFF3DC", "M-34-46H34V19H-34z", Soft: 2, Thick: 3),
            new("6A2A52", "M-8-34Q-14-45 1-44T13-34z", Soft: 3, Thick: 2),
            new("9ED36A", "M-18-28Q0-38 20-28 24-10 9 10 2 17-5 10-22-10-18-28z", Soft: 2, Thick: 2),
            new("FFFFFF", Ball(-8, -20, 7) + Ball(9, -20, 7), Thick: 1),
            new("E5303C", Ball(-8, -20, 7.5f) + Ball(9, -20, 7.5f), Line: 2.4f, Thick: 1),
            new(Wood, "M-38 22H38", Line: 6),
        ];

    /// <summary>
    /// The slats lean inwards like the sides, from 23 at the top to 17 at the bottom, and the rim
    /// comes last to cover the upper edge.
    /// </summary>
    static Puff[] BinOf() =>
        [
            new("2F8F86", "M-34-2H34L26 50Q0 55-26 50z", Soft: 4, Thick: 14),
            new("57BFB0", "M-23 4-17 47M-8 4-6 49M8 4 6 49M23 4 17 47", Line: 5, Thick: 3),
            new("FFD23E", "M-36-2H36", Line: 7),
        ];
}
