using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// A coil or a ruler that goes "dzoing": the push runs round a loop in which high pitches travel faster. Settings: f rounds per
/// second, d seconds, k how far high pitches get ahead in each stage of a round, n stages per round, h milliseconds of contact.
/// </summary>
sealed class Spring : Model
{
    readonly double rounds,
        seconds,
        faster,
        contact;
    readonly int stages;

    public Spring(Layer layer, Dice dice)
        : base(dice)
    {
        rounds = layer.Value('f', 40, dice);
        seconds = layer.Value('d', 0.9, dice);
        faster = layer.Value('k', 0.62, dice);
        contact = layer.Value('h', 0.5, dice) / 1000;
        stages = (int)layer.Value('n', 60, dice);
        Length = Wave.Samples(seconds);
    }

    protected override void Fill(float[] sound)
    {
        double[] last = new double[stages],
            lastOut = new double[stages];
        var loop = new double[Max(8, (int)(Rate / rounds - stages * (1 - faster) / (1 + faster)))];
        OnePole soft = new(6500),
            thin = new(90);
        var keeps = -Pow(10, -3 / (seconds * rounds));
        int width = Max(2, Wave.Samples(contact)),
            place = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var wave = soft.Low(loop[place]);
            for (var k = 0; k < stages; k++)
            {
                var passed = -faster * wave + last[k] + faster * lastOut[k];
                last[k] = wave;
                lastOut[k] = wave = passed;
            }
            var push = i < width ? (0.5 - 0.5 * Cos(2 * PI * i / width)) * (1 + 0.5 * Dice.Swing()) : 0;
            loop[place] = wave = push + wave * keeps;
            if (++place == loop.Length)
                place = 0;
            sound[i] = (float)thin.High(wave);
        }
        Wave.Fade(sound, 0, 0.05);
    }
}
