using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// Many tiny contacts, as of gravel, leaves, crumbs or shards. Settings: n grains over d seconds,
/// k how strongly they crowd at the start, f average pitch, s octaves of spread, l milliseconds per grain.
/// </summary>
sealed class Dust : Model
{
    readonly int grains;
    readonly double spread,
        pitch,
        octaves,
        early,
        grain;

    public Dust(Layer layer, Dice dice)
        : base(dice)
    {
        grains = (int)layer.Value('n', 20, dice);
        spread = layer.Value('d', 0.1, dice);
        pitch = layer.Value('f', 3000, dice);
        octaves = layer.Value('s', 1, dice);
        early = layer.Value('k', 1.6, dice);
        grain = layer.Value('l', 3, dice) / 1000;
        Length = Wave.Samples(spread + grain * 8 + 0.01);
    }

    protected override void Fill(float[] sound)
    {
        for (var n = 0; n < grains; n++)
        {
            double when = Pow(Dice.Share(), early) * spread,
                strength = (Pow(Dice.Share(), 2.2) * 0.9 + 0.08) * 0.5;
            double hertz = pitch * Pow(2, octaves * Dice.Swing()),
                seconds = grain * Dice.Between(0.5, 2);
            Mode low = new(hertz, seconds * 3, 1),
                high = new(hertz * Dice.Between(1.5, 2.3), seconds * 2, 0.6);
            int from = Wave.Samples(when),
                end = Min(sound.Length, from + Wave.Samples(seconds * 3.5)),
                contact = Wave.Samples(seconds * 0.35);
            for (var i = from; i < end; i++)
            {
                var push = i - from < contact ? Dice.Swing() * 0.5 : 0;
                sound[i] += (float)((low.Run(push) + high.Run(push)) * strength);
            }
        }
    }
}
