/*
 * Draws wool in its stages: a ball, knitting on needles, a scarf, loose and taut threads, and
 * turns of wool around something. Nearly all outlines are fixed, with darker strands or shapes
 * below lighter ones. Only the wound-up shape computes its strands, in a loop that runs when the
 * class is initialised.
 */
using static Content.Widgets.Puffed;
using static PullTheString.FateClay;

namespace PullTheString;

/// <summary>The wool in one of the jokes after a lost pin puzzle, from the ball to the scarf.</summary>
static class FateWool
{
    /// <summary>
    /// Wound lays 11 strands over a dark shape, 7.6 apart and 7 thick, so that a little of the dark
    /// shows between them. The remainders of i by 2 and 3 shift ends and curves by a unit or two, a
    /// pattern that repeats only after six strands; strands 1, 4, 7 and 10 are darker. Strand 0
    /// starts at -43 -41, sags to 0 -32 and ends at 43 -42.
    /// </summary>
    public static readonly Picture YarnBall = Of(
            "yarn",
            new Puff("2C66B4", Ball(0, 0, 43)),
            new("5FA6EC", "M-40-12Q-20-44 10-42M-43 0Q-18-38 24-36M-43 11Q-14-28 34-27M-39 21Q-8-18 41-15M-33 30Q0-8 43-3", Line: 8),
            new("3F8CDC", "M-24 36Q4 4 42 9M-14 41Q10 16 38 20M-3 43Q14 28 32 30", Line: 8),
            new("B4DAFB", "M-36-24Q-16 6-20 38M-27-34Q-4 0-8 42", Line: 7),
            new("3F8CDC", "M34 26Q50 36 46 46", Line: 5)
        ),
        Knitting = Of(
            "knitting",
            new Puff(Tin, "M-40-34 20 12M40-34-20 12", Line: 5),
            new("3F8CDC", "M-24-4H24V40H-24z", Soft: 6, Thick: 8),
            new("7FBEF5", "M-20 8-10 16 0 8 10 16 20 8M-20 22-10 30 0 22 10 30 20 22", Line: 4)
        ),
        Scarf = Of(
            "long piece of knitting",
            new Puff("3F8CDC", "M-14-40H14V6Q16 24 8 40 0 54-12 50-24 44-14 26-14 16-14 6z", Soft: 5, Thick: 8),
            new(
                "B4DAFB",
                "M-11-32-4-26 4-32 11-26M-11-18-4-12 4-18 11-12M-11-4-4 2 4-4 11 2M-11 10-4 16 4 10 11 16M-14 28-6 32 2 26 8 30M-14 42-6 44 2 40",
                Line: 3
            ),
            new(Tin, "M-26-56 14-34M26-56-14-34", Line: 3.4f)
        ),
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
                        FormattableString.Invariant(
                            $"M{-43 + i % 2} {i * 7.6f - 41}Q-32 {i * 7.6f - 33 + i % 3} 0 {i * 7.6f - 32} 32 {i * 7.6f - 34 + i % 2 * 2} {43 - i % 3} {i * 7.6f - 42}"
                        ),
                        Line: 7
                    )),
                new("B4DAFB", "M-42-30Q-10-2 42 10M-42 26Q0 28 41-20M-40-4Q-6 28 34 38", Line: 6),
            ]
        );
}
