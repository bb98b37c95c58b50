/*
 * Builds pictures of food, cutlery, fridges and full bellies as static fields, so they are all set
 * up together when the class is first used. The clay ones pass their parts through Of; where
 * pictures have a body in common, MarshmallowsOf, FridgeOf or BellyIn returns a fresh array of
 * parts, and the caller supplies colours, slips in a pattern or adds more parts after the shared
 * ones. Coordinates lie around the origin with y growing downwards, and parts are listed from back
 * to front. Sneeze alone is painted by a delegate, on a 256 by 256 canvas with its origin at the
 * top left.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>Food and cutlery in the jokes after a lost pin puzzle, and what food does to people.</summary>
static class FateFood
{
    /// <summary>
    /// The 21 small squares of Table sit on the crossings of the check: their x and y lists repeat
    /// the positions of the stripes, and each square starts 2.5 left of and above its crossing, so
    /// change stripes and lists together. Pan and EmptyPan repeat the same handle and body, as
    /// EmptySpoon and ChilliSpoon repeat the same spoon, so an edit to one belongs in the other as
    /// well. In FullFridge the food stands just above the shelves that FridgeOf draws at y -29, -6
    /// and 16: the milk ends at -31 and the cheese at -8.
    /// </summary>
    public static readonly Picture Table = Of(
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
        Fork = Of("fork", new Puff(Tin, "M0 44V-6M-12-42V-16Q-12-4 0-4T12-16V-42M0-42V-6", Line: 7)),
        Cup = Of(
            "cup",
            new Puff("FFFFFF", "M24-18Q46-18 44-2T20 12", Line: 7),
            new("FFFFFF", "M-32-26H26Q26 26-3 26T-32-26z", Soft: 4),
            new("F2506E", "M-28-8H22", Line: 5),
            new("FFFFFF", "M-40 36H34", Line: 8)
        ),
        Platter = Of("platter", new Puff(Tin, Ball(0, 14, 54, 17), Thick: 6), new("F2F5FA", Ball(0, 12, 44, 12), Thick: 2)),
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
            new(Wood, "M-14 10-22-6 12-30 26-12z", Soft: 8),
            new(Tin, "M-24 2-12 16", Line: 9),
            new("8C5430", Ball(28, -30, 10))
        ),
        Apple = Of(
            "apple",
            new Puff("E5303C", "M0-22Q34-34 36 2 30 38 0 34-30 38-36 2-34-34 0-22z", Soft: 4),
            new(Tone.Wood.Lip, "M0-22 6-40", Line: 6)
        ),
        Bread = Of(
            "toast on a plate",
            new Puff("FFFFFF", Ball(0, 16, 46, 13), Thick: 6),
            new("A9612F", "M-34 16-39 2Q-48-10-22-12H22Q48-10 39 2L34 16z", Soft: 5, Thick: 8),
            new("FFDF9A", "M-29 8-33-1Q-38-9-20-9H20Q38-9 33-1L29 8z", Soft: 4, Thick: 4)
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
        Dipper = Of(
            "dipper",
            new Puff(Wood, "M0 46V-14", Line: 6),
            new("F2A01E", Ball(0, -28, 14, 18)),
            new("B8713E", "M-12-36H12M-14-28H14M-12-20H12", Line: 3)
        ),
        Pan = Of(
            "pan",
            new Puff("5A4A42", "M30 12 48 6", Line: 8),
            new("4A3D46", "M-42 2H36Q34 24-4 24T-42 2z", Soft: 5),
            new("FFFFFF", "M-34 0Q-28-14-6-12 22-16 28 0 10 8-4 4-24 10-34 0z", Soft: 5, Thick: 7),
            new("FFB51E", Ball(-4, -8, 11, 9))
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
        EmptySpoon = Of(
            "empty spoon",
            new Puff(Tin, "M-46 4H12", Line: 6),
            new(Tin, Ball(28, 4, 20, 11)),
            new(TinShade, Ball(28, 3, 14, 6), Thick: 2)
        ),
        ChilliSpoon = Of(
            "chilli on a spoon",
            new Puff(Tin, "M-46 4H12", Line: 6),
            new(Tin, Ball(28, 4, 20, 11)),
            new("E5202C", "M6-14Q6 6 26 4 50 0 56-34 46-18 32-20 14-26 6-14z", Soft: 5),
            new("4FA83A", "M0-14Q4-26 16-22 18-14 12-10 4-8 0-14z", Soft: 3, Thick: 5),
            new("4FA83A", "M4-18Q-2-26-8-28", Line: 5)
        ),
        Marshmallows = Of("marshmallows", MarshmallowsOf("FFF8EC", "F7DDB0")),
        ToastedMarshmallows = Of("toasted marshmallows", MarshmallowsOf("F2B566", "9C5A24")),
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
        WelnasBelly = Of("Welna's full belly", BellyIn("1FA890", new Puff("F47A4C", "M-13 12H13V26Q0 34-13 26z", Soft: 3, Thick: 3)));

    /// <summary>A sneeze with pepper in it, from the left.</summary>
    public static readonly Picture Sneeze = new(
        "fate sneeze",
        256,
        256,
        static canvas =>
        {
            // The bound must match the divisor 15 in the body: further passes would push "along"
            // past 1, and the puffs would soon run off the right edge. Fifteen is also three full
            // rounds of the five directions that "aside" goes through, so each direction gets
            // three puffs. They are drawn from the mouth outwards, so the larger, fainter ones lie
            // over the smaller ones.
            for (var i = 0; i < 15; i++)
            {
                // Adding 1 to i lets "along" run from 1/15 to exactly 1, and the f keeps the
                // division from being cut to whole numbers, which would give 0 until the last
                // pass. For "aside", i * 7 % 5 goes 0, 2, 4, 1, 3 and repeats; less 2 and times
                // 0.2, that makes -0.4, 0, 0.4, -0.2 and 0.2. Multiplying by "along" turns these
                // into five straight rays that spread from one point, and the jumping order keeps
                // neighbouring puffs from lining up. "along" has to be declared first because
                // "aside" uses it.
                float along = (i + 1) / 15f,
                    aside = (i * 7 % 5 - 2) * 0.2f * along;
                // The breath thins out as it travels: the alpha falls from about 0.92 at the first
                // puff to 0.45 at the last, while the softness grows from about 3.3 to 8. Both
                // depend on the puff, so each pass makes and disposes its own brush.
                using var breath = Brush.Soft(Color.White.WithAlpha(0.95f - 0.5f * along), 3 + 5 * along);
                // The rays start at (16, 128), the middle of the left edge. The first puff lies
                // near (29, 123) with radii of about 11.6 and 7; the last lies at (216, 168) with
                // radii 34 and 22, so it ends at x 250, only 6 units from the edge. The lowest, at
                // i = 12, is centred near y 197 and reaches about 217. Raising any of these
                // numbers can cut the cloud off at the border.
                canvas.DrawOval(16 + 200 * along, 128 + 200 * aside, 10 + 24 * along, 6 + 16 * along, breath);
            }
            // One brush serves all seven grains because they share colour and size. They come
            // after the loop so that they lie on top of the breath instead of being veiled by it.
            // Their places are fixed and don't follow the formula for the puffs, so a change to
            // the cloud's spread means moving them by hand.
            using var pepper = Brush.Fill("3B2A30");
            foreach (var (x, y) in ((float, float)[])[(96, 98), (128, 152), (160, 76), (182, 128), (206, 182), (226, 96), (152, 196)])
                canvas.DrawCircle(x, y, 6, pepper);
        }
    );

    /// <summary>
    /// Fresh and toasted marshmallows differ only in the two colours passed in, so both keep the
    /// same outline. The stick comes first and is hidden where the marshmallows cover it; it shows
    /// between x -32 and -24 and again to the right of -6. The crust is a stroke down each left
    /// side, at x -51 and -25, one unit outside the edges at -50 and -24, so it has to move along
    /// with them. BellyIn below works in the same way, but places the caller's pattern between
    /// clothes and napkin, so the napkin covers whatever reaches under it.
    /// </summary>
    static Puff[] MarshmallowsOf(Color sugar, Color crust) =>
        [
            new(Wood, "M-44 0H50", Line: 3.5f),
            new(sugar, "M-50-13H-32V13H-50z", Soft: 7, Thick: 18),
            new(sugar, "M-24-13H-6V13H-24z", Soft: 7, Thick: 18),
            new(crust, "M-51-10V8M-25-10V8", Line: 4, Thick: 2),
        ];

    /// <summary>A fridge with its door open.</summary>
    static Puff[] FridgeOf() =>
        [
            new("6FC4B6", "M-26-50-46-42V50L-26 42z", Soft: 3, Thick: 6),
            new("8FDCCF", "M-27-52H28V46H-27z", Soft: 6, Thick: 9),
            new("FFF2C4", "M-21-46H22V38H-21z", Soft: 3, Thick: 2),
            new("8CC9D8", "M-22-29H23M-22-6H23M-22 16H23", Line: 3, Thick: 3),
        ];

    /// <summary>A full belly under tight clothes, with a napkin that shows what went in.</summary>
    static Puff[] BellyIn(Color clothes, Puff pattern) =>
        [
            new(clothes, "M-15-42Q0-34 15-42 46-26 46 6 44 44 0 44T-46 6Q-46-26-15-42z", Soft: 4),
            pattern,
            new("FFFDF6", "M-17-41Q0-32 17-41 30-24 22-8 0 10-22-8-30-24-17-41z", Soft: 4, Thick: 3),
            new("B8552A", "M-12-24Q-6-30-2-25 6-28 7-21 3-14-3-16-6-8-9-15-14-18-12-24z", Soft: 2, Thick: 1.5f),
            new("E5303C", Ball(12, -13, 3), Thick: 1.5f),
        ];
}
