using static System.Math;

namespace Engine.Synthesis;

/// <summary>How a thing rings when it is struck.</summary>
/// <param name="Ratios">Its pitches, as multiples of the lowest.</param>
/// <param name="Loss">How much energy it loses to internal friction. A pitch rings for 2.2 / loss / pitch seconds.</param>
/// <param name="Longest">The longest that any pitch rings, in seconds.</param>
/// <param name="Split">Round things have each pitch twice, slightly apart, so that the two beat. This is the gap, as a fraction.</param>
/// <param name="Hiss">How loud the many pitches are that are too high to be computed one by one.</param>
sealed record Material(double[] Ratios, double Loss, double Longest, double Split, double Hiss)
{
    public static readonly Dictionary<string, Material> All = new()
    {
        ["plank"] = new(Plate(3.1, 34), 0.060, 0.20, 0, 0.30),
        ["panel"] = new(Plate(1.9, 34), 0.045, 0.26, 0, 0.22),
        ["box"] = new(Plate(1.35, 30), 0.050, 0.18, 0, 0.25),
        ["block"] = new(Bar, 0.022, 0.14, 0, 0.15),
        ["stone"] = new(Plate(1.2, 24), 0.070, 0.06, 0, 0.45),
        ["plastic"] = new(Plate(1.6, 20), 0.075, 0.09, 0, 0.2),
        ["china"] = new(Bowl(9), 0.0042, 0.55, 0.006, 0.20),
        ["glass"] = new(Bowl(9), 0.0020, 1.1, 0.004, 0.12),
        ["clay"] = new(Bowl(7), 0.014, 0.30, 0.008, 0.30),
        ["ice"] = new(Plate(1.5, 34), 0.011, 0.42, 0.002, 0.30),
        ["steel"] = new(Plate(1.7, 34), 0.0022, 1.3, 0.003, 0.10),
        ["tin"] = new(Plate(1.15, 40), 0.0060, 0.45, 0.004, 0.22),
        ["iron"] = new([.. Bar.Concat(Plate(2.4, 14).Select(r => r * 1.31)).Order()], 0.0032, 0.9, 0.003, 0.15),
        ["coin"] = new([1, 1.73, 2.328, 3.91, 4.11, 6.30, 6.71, 7.34, 9.1, 9.9, 11.3, 12.9], 0.0012, 0.75, 0.004, 0.05),
        ["bell"] = new([0.5, 1, 1.183, 1.506, 2, 2.514, 2.662, 3.011, 4.166, 5.433, 6.796, 8.215], 0.0006, 3.2, 0.0016, 0.02),
        ["handbell"] = new([1, 2.0, 3.0, 3.93, 5.2, 6.6, 8.1, 9.7], 0.0006, 2.2, 0.0022, 0.03),
        ["gong"] = new(Plate(1.02, 40), 0.0011, 4.5, 0.006, 0.10),
        ["body"] = new(Skin, 0.30, 0.11, 0, 0.35),
        ["skin"] = new(Skin, 0.05, 0.30, 0, 0.2),
        ["string"] = new([.. Enumerable.Range(1, 24).Select(k => k * Sqrt(1 + 0.0004 * k * k))], 0.0035, 1.6, 0.001, 0.05),
    };

    static double[] Bar => [1, 2.756, 5.404, 8.933, 13.34, 18.64];
    static double[] Skin => [1, 1.594, 2.136, 2.296, 2.653, 2.918, 3.156, 3.501, 3.6, 4.06, 4.15];

    /// <summary>Returns the pitches of a rectangular plate that is <paramref name="longer"/> times as long as it is wide.</summary>
    static double[] Plate(double longer, int count)
    {
        var squares = from i in Enumerable.Range(1, 15) from j in Enumerable.Range(1, 15) select i * i + j * j * longer * longer;
        var lowest = squares.Order().Take(count).ToArray();
        return [.. lowest.Select(s => s / lowest[0])];
    }

    static double[] Bowl(int count)
    {
        var ratios = new List<double>();
        for (var k = 2; k < count + 2; k++)
        {
            var ratio = (k * k - 1) / 3.0 * Pow(k * k / 4.0, 0.18);
            ratios.Add(ratio);
            if (k > 2)
                ratios.Add(ratio * 1.47);
        }
        return [.. ratios.Order()];
    }
}
