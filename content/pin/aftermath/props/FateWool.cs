using static System.FormattableString;
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>Wool, from the ball to the scarf.</summary>
static class FateWool
{
    public static readonly Picture YarnBall = Of(
            "yarn",
            new Puff("2C66B4", Ball(0, 0, 43)),
            new("5FA6EC", Strands(-24, -40, 40), Line: 3),
            new("8CC4F7", Strands(52, -17, 9), Line: 3),
            new("3F8CDC", Strands(100, 10, 30), Line: 3),
            new("3F8CDC", "M34 26Q50 36 46 46", Line: 3)
        ),
        Knitting = Of("knitting", [new(Tin, "M-40-34 20 12M40-34-20 12", Line: 5), .. Knitted(-4, 24, 15, rows: 3)]),
        Scarf = Of("long piece of knitting", [new(Tin, "M-24-56 13-31M24-56-13-31", Line: 3), .. Knitted(-42, 18, 11.5f, rows: 6)]),
        LooseWool = Of("thread", new Puff("3F8CDC", "M-46 8Q-20 34 4 10T46 0", Line: 5)),
        TautWool = Of("taut wool", new Puff("3F8CDC", "M-50 6 50-8", Line: 4)),
        FirstTurns = Of("the first turns of wool", new Puff("2C66B4", Around(-16, 4), Line: 4), new("7FBEF5", Around(-16, 4), Line: 3)),
        Wound = Of(
            "wound up in wool",
            new Puff("2C66B4", "M-37-40Q0-30 37-40 44-22 43-6 41 18 31 38 0 50-31 38-41 18-43-6-44-22-37-40z", Soft: 5),
            new("5FA6EC", Around(-40, 38), Line: 3),
            new("8CC4F7", "M-37-30Q-6 6 42 14M-39-25Q-8 11 42 19M-40-20Q-10 16 41 24M-42 12Q4 14 37-28M-42 17Q6 19 39-23", Line: 3)
        );

    /// <summary>Turns of wool round a ball, one beside the other, from one distance from its middle to another.</summary>
    static string Strands(float turned, float from, float to)
    {
        const float Radius = 42;
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(turned));
        var path = "";
        for (var at = from; at <= to; at += 4)
        {
            var half = MathF.Sqrt(Radius * Radius - at * at);
            Vector2 begin = Vector2.Transform(new(-half, at), turn),
                bend = Vector2.Transform(new(0, at + 0.28f * half), turn),
                end = Vector2.Transform(new(half, at), turn);
            path += Invariant($"M{begin.X:0.#} {begin.Y:0.#}Q{bend.X:0.#} {bend.Y:0.#} {end.X:0.#} {end.Y:0.#}");
        }
        return path;
    }

    /// <summary>Turns of wool round her and her arms, so that both ends of each are behind her.</summary>
    static string Around(float from, float to)
    {
        var path = "";
        for (var y = from; y <= to; y += 4)
        {
            // Widest at her elbows.
            var half = 43 - 12 * MathF.Pow(MathF.Abs(y + 8) / 46, 2.5f);
            path += Invariant(
                $"M{-half:0.#} {y:0.#}Q{-half * 0.8f:0.#} {y + 8:0.#} 0 {y + 9:0.#} {half * 0.8f:0.#} {y + 8:0.#} {half:0.#} {y:0.#}"
            );
        }
        return path;
    }

    /// <summary>Broad stripes of stitches, and a fringe.</summary>
    static Puff[] Knitted(float top, float half, float high, int rows)
    {
        const int Stitches = 5;
        var wide = half * 2 / Stitches;
        return
        [
            new("B4DAFB", Each(Stitches, i => $"M{i * wide - half + wide / 2} {top + rows * high - 2}v{high * 0.8f}"), Line: wide * 0.4f),
            .. Enumerable.Range(0, rows).SelectMany(Row),
        ];

        Puff[] Row(int row)
        {
            var (wool, stitch) = row % 2 == 0 ? ("3F8CDC", "9CCBF8") : ("FFF3D6", "E2BE86");
            var y = top + row * high;
            return
            [
                new(wool, Invariant($"M{-half} {y}H{half}V{y + high}H{-half}z"), Soft: 2, Thick: 5),
                new(
                    stitch,
                    Each(
                        Stitches,
                        i =>
                            $"M{i * wide - half + wide * 0.18f} {y + high * 0.3f}l{wide * 0.32f} {high * 0.42f} {wide * 0.32f} {-high * 0.42f}"
                    ),
                    Line: wide * 0.2f
                ),
            ];
        }

        static string Each(int count, Func<int, FormattableString> path) =>
            string.Concat(Enumerable.Range(0, count).Select(i => Invariant(path(i))));
    }
}
