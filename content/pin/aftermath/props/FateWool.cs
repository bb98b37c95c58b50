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
            new("6FB2F2", "M-40-12Q-20-44 10-42M-43 0Q-18-38 24-36M-43 11Q-14-28 34-27M-39 21Q-8-18 41-15M-33 30Q0-8 43-3", Line: 8),
            new("3F8CDC", "M-24 36Q4 4 42 9M-14 41Q10 16 38 20M-3 43Q14 28 32 30", Line: 8),
            new("B4DAFB", "M-36-24Q-16 6-20 38M-27-34Q-4 0-8 42", Line: 7),
            new("3F8CDC", "M34 26Q50 36 46 46", Line: 5)
        ),
        Knitting = Of("knitting", [new(Tin, "M-40-34 20 12M40-34-20 12", Line: 5), .. Knitted(-4, 24, 15, rows: 3)]),
        Scarf = Of("long piece of knitting", [new(Tin, "M-24-56 13-31M24-56-13-31", Line: 3), .. Knitted(-42, 18, 11.5f, rows: 6)]),
        LooseWool = Of("thread", new Puff("3F8CDC", "M-46 8Q-20 34 4 10T46 0", Line: 5)),
        TautWool = Of("taut wool", new Puff("3F8CDC", "M-50 6 50-8", Line: 4)),
        Loops = Of(
            "a few turns of wool",
            new Puff("3F8CDC", "M-27-4Q0 12 27-6M-22 14Q0 26 22 12", Line: 6),
            new("7FBEF5", "M-25-22Q0-6 25-24M-24 32Q0 44 24 30", Line: 6)
        ),
        Wound = Of(
            "wound up in wool",
            [
                new("2C66B4", "M-41-42Q0-32 41-42L42 38Q0 50-42 38z", Soft: 5),
                .. Enumerable
                    .Range(0, 11)
                    .Select(i => new Puff(
                        i % 3 == 1 ? "3F8CDC" : "7FBEF5",
                        Invariant(
                            $"M{-43 + i % 2} {i * 7.6f - 41}Q-32 {i * 7.6f - 33 + i % 3} 0 {i * 7.6f - 32} 32 {i * 7.6f - 34 + i % 2 * 2} {43 - i % 3} {i * 7.6f - 42}"
                        ),
                        Line: 7
                    )),
                new("B4DAFB", "M-42-30Q-10-2 42 10M-42 26Q0 28 41-20M-40-4Q-6 28 34 38", Line: 6),
            ]
        );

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
