using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// The pulses of the vocal cords, in tables that range from a pressed voice to a sigh.
/// Each table says how fast the air flow changes while the cords open and close once.
/// </summary>
static class Glottis
{
    const int Size = 1024,
        Tables = 25;
    const double Tightest = 0.3,
        Step = 0.1;

    static readonly float[][] pulses = [.. Enumerable.Range(0, Tables).Select(i => Pulse(Tightest + i * Step))];
    static readonly double[] openShares = [.. Enumerable.Range(0, Tables).Select(i => Shape(Tightest + i * Step).OpenFor)];

    /// <param name="Return">How long the vocal cords take to close fully, as a fraction of a period.</param>
    readonly record struct Times(double Return, double Peak, double OpenFor);

    static Times Shape(double tension)
    {
        var back = Max((-1 + 4.8 * tension) / 100, 0.004);
        var skew = (22.4 + 11.8 * tension) / 100;
        var speed = skew / 4 * (0.5 + 1.2 * skew) / (0.11 * tension - back * (0.5 + 1.2 * skew));
        return new(back, 1 / (2 * speed), Min(0.97, (1 + skew) / (2 * speed)));
    }

    /// <summary>The pulse of the vocal cords at a given tension, ready to be read at any phase.</summary>
    public readonly ref struct Tone
    {
        readonly float[] looser,
            tighter;
        readonly float share;
        public readonly double OpenFor;

        public Tone(double tension)
        {
            var place = (Clamp(tension, 0.32, 2.68) - Tightest) / Step;
            var table = Min(Tables - 2, (int)place);
            tighter = pulses[table];
            looser = pulses[table + 1];
            share = (float)(place - table);
            OpenFor = openShares[table];
        }

        public float At(double phase)
        {
            var place = phase * Size;
            var i = (int)place;
            var between = (float)(place - i);
            return (tighter[i] + (tighter[i + 1] - tighter[i]) * between) * (1 - share)
                + (looser[i] + (looser[i + 1] - looser[i]) * between) * share;
        }
    }

    static float[] Pulse(double tension)
    {
        var (back, peak, open) = Shape(tension);
        double turn = PI / peak,
            closed = 1 - open,
            decay = 1 / back;
        for (var i = 0; i < 60; i++)
            decay = (1 - Exp(-decay * closed)) / back;
        decay = Max(decay, 0.01);
        double Closing(double t) => -(Exp(-decay * (t - open)) - Exp(-decay * closed)) / (decay * back);
        double Opening(double t, double growth) => -Exp(growth * (t - open)) * Sin(turn * t) / Sin(turn * open);

        // Over a whole pulse, the opening and closing flow must cancel out. Bisection finds the growth rate at which they do.
        var closingFlow = Enumerable.Range(0, 2000).Sum(i => Closing(open + (i + 0.5) / 2000 * closed)) * closed / 2000;
        double low = -40,
            high = 200,
            growth = 0;
        for (var k = 0; k < 70; k++)
        {
            growth = (low + high) / 2;
            var flow = Enumerable.Range(0, 800).Sum(i => Opening((i + 0.5) / 800 * open, growth)) * open / 800;
            if (flow + closingFlow > 0)
                low = growth;
            else
                high = growth;
        }
        return
        [
            .. Enumerable.Range(0, Size + 1).Select(i => i / (double)Size).Select(t => (float)(t < open ? Opening(t, growth) : Closing(t))),
        ];
    }
}
