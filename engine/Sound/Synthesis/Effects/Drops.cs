using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// Bubbles in water. Like a real bubble, each has its own pitch, and fades faster the smaller
/// it is. Settings: n bubbles over d seconds, k how strongly they crowd at the start, f average
/// pitch, s octaves of spread, u how far their pitch climbs, l a factor for how long they sing.
/// </summary>
sealed class Drops : Model
{
    readonly int count;
    readonly double spread,
        pitch,
        octaves,
        early,
        climb,
        lasting;

    public Drops(Layer layer, Dice dice)
        : base(dice)
    {
        count = (int)layer.Value('n', 10, dice);
        spread = layer.Value('d', 0.5, dice);
        pitch = layer.Value('f', 900, dice);
        octaves = layer.Value('s', 1, dice);
        early = layer.Value('k', 1.3, dice);
        climb = layer.Value('u', 0.15, dice);
        lasting = layer.Value('l', 1, dice);
        Length = Wave.Samples(spread + 0.35 * lasting);
    }

    protected override void Fill(float[] sound)
    {
        for (var n = 0; n < count; n++)
        {
            double hertz = pitch * Pow(2, octaves * Dice.Swing()),
                radius = 3 / hertz;
            var loss = (0.13 / radius + 0.0072 / Pow(radius, 1.5)) / lasting;
            var strength = Pow(pitch / hertz, 0.6) * Pow(Dice.Share(), 1.5) + 0.05;
            // Few bubbles rise to the surface; the others stay where they are, and so does their pitch.
            var rise = climb * loss * (Dice.Share() < 0.35 ? Dice.Between(0.5, 1.3) : Dice.Between(0, 0.12));
            double phase = 0,
                left = strength,
                keeps = Exp(-loss / Rate);
            var from = Wave.Samples(Pow(Dice.Share(), early) * spread);
            for (var i = from; i < sound.Length && left > strength * 0.001; i++, left *= keeps)
            {
                var t = (i - from) / Rate;
                phase += 2 * PI * hertz * (1 + rise * t) / Rate;
                sound[i] += (float)(Sin(phase) * left * Min(1, t * hertz * 0.7));
            }
        }
    }
}
