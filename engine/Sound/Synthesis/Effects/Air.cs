using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// Wind, rustling cloth, hissing or flowing water, made from noise in a band of pitches that can move. Settings: f pitch, q narrowness,
/// a attack, s hold, d fade-out, c colour (0 white, 1 pink, 2 brown), w turbulence that changes r times per second, u swells per second.
/// </summary>
sealed class Air : Model
{
    static readonly Curve middle = new(1000);
    readonly Curve pitch;
    readonly double narrowness,
        attack,
        hold,
        fading,
        turbulence,
        turns,
        swells;
    readonly int colour;

    public Air(Layer layer, Dice dice)
        : base(dice)
    {
        pitch = layer.Curve('f', middle, dice);
        narrowness = layer.Value('q', 0.8, dice);
        attack = layer.Value('a', 0.004, dice);
        hold = layer.Value('s', 0, dice);
        fading = layer.Value('d', 0.1, dice);
        turbulence = layer.Value('w', 0.25, dice);
        turns = layer.Value('r', 14, dice);
        swells = layer.Value('u', 0, dice);
        colour = (int)layer.Value('c', 1, dice);
        Length = Wave.Samples(attack + hold + fading * 0.95);
    }

    protected override void Fill(float[] sound)
    {
        var noise = new Noise(Dice.Split());
        Wander force = new(Dice.Split(), turns),
            bend = new(Dice.Split(), turns * 0.6);
        Splitter first = new(),
            second = new();
        var level = 1.4 * Sqrt(Max(1, narrowness));
        for (var i = 0; i < sound.Length; i++)
        {
            var t = i / Rate;
            var hiss =
                colour == 0 ? noise.White()
                : colour == 1 ? noise.Pink() * 1.6
                : noise.Brown() * 3;
            double pushed = force.Next(),
                bent = bend.Next();
            if ((i & 7) == 0)
            {
                var hertz = pitch.At(i / (double)sound.Length) * Pow(2, turbulence * bent * 0.6);
                first.Set(hertz, narrowness);
                second.Set(hertz * 1.02, Max(0.5, narrowness * 0.8));
            }
            first.Run(hiss);
            second.Run(first.Peak);
            var strength = Envelope(t, attack, hold, fading) * (1 + turbulence * pushed);
            if (swells > 0)
                strength *= 1 + 0.9 * Sin(2 * PI * swells * t);
            sound[i] = (float)(second.Peak * strength * level);
        }
    }
}
