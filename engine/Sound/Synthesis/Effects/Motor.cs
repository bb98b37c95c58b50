using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// Engines and beating wings, made of slightly uneven pulses that make a body ring. Settings: r pulses per second, k pitch of the body
/// (q narrowness), c cylinders, h length of a pulse as a fraction of its period, j unevenness, n noise, w wavering, a attack, d seconds.
/// </summary>
sealed class Motor : Model
{
    static readonly Curve steady = new(40);
    readonly Curve rate;
    readonly double seconds,
        body,
        unevenness,
        attack,
        hiss,
        wavering,
        width,
        narrowness;
    readonly int cylinders;

    public Motor(Layer layer, Dice dice)
        : base(dice)
    {
        rate = layer.Curve('r', steady, dice);
        seconds = layer.Value('d', 2, dice);
        body = layer.Value('k', 160, dice);
        unevenness = layer.Value('j', 0.06, dice);
        attack = layer.Value('a', 0.02, dice);
        hiss = layer.Value('n', 0.25, dice);
        wavering = layer.Value('w', 0.15, dice);
        width = layer.Value('h', 0.3, dice);
        narrowness = layer.Value('q', 2.5, dice);
        cylinders = (int)layer.Value('c', 4, dice);
        Length = Wave.Samples(seconds);
    }

    protected override void Fill(float[] sound)
    {
        var strengths = Enumerable.Range(0, cylinders).Select(_ => 1 + 0.3 * Dice.Swing()).ToArray();
        Wander slow = new(Dice.Split(), 2.2),
            fast = new(Dice.Split(), 5);
        var noise = new Noise(Dice.Split());
        var soft = new OnePole(4200);
        Splitter low = new(),
            high = new();
        low.Set(body, narrowness);
        high.Set(body * 2.7, narrowness);
        double phase = 0,
            strength = 1;
        var cylinder = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            phase += rate.At(i / (double)sound.Length) * (1 + wavering * (0.3 * slow.Next() + 0.1 * fast.Next())) / Rate;
            if (phase >= 1)
            {
                phase -= 1;
                cylinder = (cylinder + 1) % cylinders;
                strength = strengths[cylinder] * (1 + unevenness * 2 * Dice.Swing());
            }
            var within = phase / width;
            var push = within >= 1 ? 0 : (within < 0.3 ? within / 0.3 : (1 - within) / 0.7) * strength;
            var pulse = soft.Low(push - width * 0.5 + noise.White() * hiss * (0.2 + push));
            low.Run(pulse);
            high.Run(pulse);
            sound[i] = (float)((low.Peak + high.Peak * 0.6 + pulse * 0.25) * Envelope(i / Rate, attack, seconds, 1));
        }
        Wave.Fade(sound, 0, Min(0.3, seconds * 0.1));
    }
}
