/*
 * Draws one plate and three piles of them: upright, toppling and fallen. The piles are computed
 * plate by plate when the class is initialised, and the plates that should lie in front are
 * produced last. Tilted plates get their outline from Dish, while broken ones place each corner
 * with Turned, which rotates a point around the plate's middle.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>The pile of plates that comes down in one of the jokes after a lost pin puzzle.</summary>
static class FatePlates
{
    /// <summary>
    /// PlatePile goes from the bottom up, 9.3 per plate. Slide puts the lowest plate at 4 and the
    /// ninth at 4 - 19.2 + 4 = -11.2.
    /// </summary>
    public static readonly Picture Plate = Of(
            "plate",
            new Puff("FFFFFF", Ball(0, 0, 44, 14), Thick: 5),
            new("9AD6F2", Ball(0, -1, 28, 7), Line: 3)
        ),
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
        BentPile = Of("plates that topple", [.. BentPlates()]),
        PlateHeap = Of("heap of plates", [.. HeapedPlates()]);

    /// <summary>How far a plate of the pile is out of line with the lowest one: the higher, the worse.</summary>
    static float Slide(int plate) => plate * 7 % 3 * 2 - 0.3f * plate * plate + 4;

    /// <summary>A pile of plates that bends over from one head to another.</summary>
    static IEnumerable<Puff> BentPlates()
    {
        const int Plates = 11;
        float x = -26,
            y = 40;
        for (var plate = 0; plate < Plates; plate++)
        {
            // Runs from 0 degrees for the first plate to 125 for the last, about 58 for the middle
            // one. The float in the divisor prevents integer division, and there must be at least
            // two plates.
            var leans = 125 * MathF.Pow(plate / (Plates - 1f), 1.1f);
            yield return new("FFFFFF", Dish(x, y, leans, 19, 4), Thick: 4);
            yield return new("5FB0E0", Dish(x, y, leans, 14, 2.2f), Line: 1.4f);
            // Moves 7.5 at right angles to this plate: straight up at first, and downwards again
            // once the lean exceeds 90 degrees.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(leans));
            (x, y) = (x + 7.5f * sin, y - 7.5f * cos);
        }
    }

    /// <summary>The plates as they fell: some lie flat, some lean, and those in front are in pieces.</summary>
    static IEnumerable<Puff> HeapedPlates()
    {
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
            // The same outline 3 lower serves as the plate's shaded edge.
            yield return new("A9BFD8", Dish(x, y + 3, leans, across, up), Thick: 3);
            yield return new("FFFFFF", Dish(x, y, leans, across, up), Thick: 4);
            yield return new("5FB0E0", Dish(x, y, leans, across * 0.74f, up * 0.7f), Line: 2, Thick: 1);
        }
        foreach (var piece in (Puff[])[.. BrokenDish(-32, 40, -14), .. BrokenDish(34, 41, 16), .. BrokenDish(-2, 38, 172)])
            yield return piece;
    }

    /// <summary>Half of a plate, with a jagged edge.</summary>
    static Puff[] BrokenDish(float x, float y, float turned)
    {
        // The arc keeps the half above the cut, and the line zigzags back along it. A turn of 172
        // puts that half almost upside down.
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

        string On(float aside, float down) => Turned(x, y, turned, aside, down);
    }

    static string Dish(float x, float y, float turned, float across, float up)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
        // Two half ellipses, from one end of the long axis to the other and back.
        return FormattableString.Invariant(
            $"M{x - across * cos} {y - across * sin}A{across} {up} {turned} 1 0 {x + across * cos} {y + across * sin}A{across} {up} {turned} 1 0 {x - across * cos} {y - across * sin}z"
        );
    }

    static string Turned(float x, float y, float turned, float aside, float down)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turned));
        // Rounds to tenths: (21, 0) on the piece at (34, 41), turned by 16, becomes "54.2 46.8".
        return FormattableString.Invariant($"{x + aside * cos - down * sin:0.#} {y + aside * sin + down * cos:0.#}");
    }
}
