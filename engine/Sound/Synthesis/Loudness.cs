using static System.Math;

namespace Engine.Synthesis;

/// <summary>Measures how loud people find a sound (ITU-R BS.1770), in LUFS: -15 is a crash, -30 a quiet step.</summary>
public static class Loudness
{
    const double Window = 0.4,
        NothingHeard = -70;

    /// <summary>Returns the loudness of the loudest 0.4 s, which is what counts for short sounds.</summary>
    public static double Loudest(params float[][] ears) => Of(Blocks(ears).Max());

    /// <summary>Returns the loudness of the whole sound without its silent parts, which is what counts for music and loops.</summary>
    public static double Whole(params float[][] ears)
    {
        var blocks = Blocks(ears);
        var heard = blocks.Where(b => Of(b) > NothingHeard).ToArray();
        if (heard.Length == 0)
            return -99;
        var gate = Of(heard.Average()) - 10;
        return Of(heard.Where(b => Of(b) > gate).Average());
    }

    /// <summary>Brings a sound to the given loudness and rounds off its peaks.</summary>
    public static void Set(double goal, bool isLong, params float[][] ears)
    {
        // This takes two passes, because limiting the peaks makes the sound a little softer.
        for (var pass = 0; pass < 2; pass++)
        {
            var gain = Wave.FromDecibels(Min(40, goal - (isLong ? Whole(ears) : Loudest(ears))));
            foreach (var ear in ears)
                Wave.Scale(ear, gain);
            Limit(Wave.FromDecibels(-1), ears);
        }
    }

    static double Of(double power) => -0.691 + 10 * Log10(power + 1e-12);

    /// <summary>Returns the mean power of overlapping sections, weighted by how well people hear each pitch.</summary>
    static double[] Blocks(float[][] ears)
    {
        var hop = Wave.Samples(Window / 4);
        var quarters = new double[Max(4, (ears[0].Length + hop - 1) / hop)];
        foreach (var ear in ears)
        {
            var head = new Section(headShelf);
            var rumble = new Section(rumbleCut);
            for (var i = 0; i < ear.Length; i++)
            {
                var weighted = rumble.Run(head.Run(ear[i]));
                quarters[i / hop] += weighted * weighted;
            }
        }
        return
        [
            .. Enumerable
                .Range(0, quarters.Length - 3)
                .Select(i => (quarters[i] + quarters[i + 1] + quarters[i + 2] + quarters[i + 3]) / (4 * hop)),
        ];
    }

    /// <summary>Keeps peaks below a level. It looks 3 ms ahead, so it can turn the sound down before a peak arrives.</summary>
    public static void Limit(double top, params float[][] ears)
    {
        if (ears.All(e => Wave.Peak(e) <= top))
            return;
        int count = ears[0].Length,
            ahead = Wave.Samples(0.003);
        var needed = new double[count];
        for (var i = 0; i < count; i++)
        {
            double peak = 0;
            foreach (var ear in ears)
                peak = Max(peak, Abs(ear[i]));
            needed[i] = peak > top * 0.98 ? top * 0.98 / peak : 1;
        }

        var release = 1 - Exp(-1 / (0.06 * AudioClip.Rate));
        var held = LeastAhead(needed, ahead);
        double gain = 1;
        for (var i = 0; i < count; i++)
            held[i] = gain = held[i] < gain ? held[i] : gain + (held[i] - gain) * release;

        double sum = ahead;
        for (var i = 0; i < count; i++)
        {
            sum += held[i] - (i < ahead ? 1 : held[i - ahead]);
            var now = Min(sum / ahead, needed[i]);
            foreach (var ear in ears)
                ear[i] = (float)Clamp(ear[i] * now, -top, top);
        }
    }

    /// <summary>Returns, for each sample, the smallest of its own value and the next <paramref name="reach"/> ones.</summary>
    static double[] LeastAhead(double[] values, int reach)
    {
        var least = new double[values.Length];
        var candidates = new int[values.Length];
        int first = values.Length,
            last = values.Length;
        // The candidates from first to last are indices in ascending order, each with a greater value than the next.
        for (var i = values.Length - 1; i >= 0; i--)
        {
            while (first < last && values[candidates[first]] >= values[i])
                first++;
            candidates[--first] = i;
            while (candidates[last - 1] > i + reach)
                last--;
            least[i] = values[candidates[last - 1]];
        }
        return least;
    }

    /// <summary>A second-order filter.</summary>
    struct Section((double B0, double B1, double B2, double A1, double A2) c)
    {
        double in1,
            in2,
            out1,
            out2;

        public double Run(double x)
        {
            var y = c.B0 * x + c.B1 * in1 + c.B2 * in2 - c.A1 * out1 - c.A2 * out2;
            in2 = in1;
            in1 = x;
            out2 = out1;
            out1 = y;
            return y;
        }
    }

    static readonly (double, double, double, double, double) headShelf = HeadShelf(),
        rumbleCut = RumbleCut();

    static (double, double, double, double, double) HeadShelf()
    {
        double k = Tan(PI * 1681.974 / AudioClip.Rate),
            q = 0.7071752,
            high = Pow(10, 3.99984 / 20),
            middle = Pow(high, 0.4996668);
        var scale = 1 / (1 + k / q + k * k);
        return (
            (high + middle * k / q + k * k) * scale,
            2 * (k * k - high) * scale,
            (high - middle * k / q + k * k) * scale,
            2 * (k * k - 1) * scale,
            (1 - k / q + k * k) * scale
        );
    }

    static (double, double, double, double, double) RumbleCut()
    {
        double k = Tan(PI * 38.13547 / AudioClip.Rate),
            q = 0.5003270;
        var scale = 1 / (1 + k / q + k * k);
        return (1, -2, 1, 2 * (k * k - 1) * scale, (1 - k / q + k * k) * scale);
    }
}
