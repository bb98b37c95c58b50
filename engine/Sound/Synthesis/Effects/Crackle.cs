using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// The crackle of a fire or an old record, made of a few loud clicks among many soft ones. Settings:
/// r clicks per second, f their average pitch, s how many octaves they are spread over, d seconds.
/// </summary>
sealed class Crackle : Model
{
    const int Longest = 1800;
    readonly double seconds,
        rate,
        pitch,
        octaves;

    public Crackle(Layer layer, Dice dice)
        : base(dice)
    {
        seconds = layer.Value('d', 4, dice);
        rate = layer.Value('r', 25, dice);
        pitch = layer.Value('f', 2500, dice);
        octaves = layer.Value('s', 1.2, dice);
        Length = Wave.Samples(seconds) + Longest;
    }

    protected override void Fill(float[] sound)
    {
        for (var at = 0.0; (at += -Log(1 - Dice.Share()) / rate) < seconds; )
        {
            double strength = Min(12, Pow(1 - Dice.Share(), -0.75)) * 0.08,
                hertz = pitch * Pow(2, octaves * Dice.Swing()),
                ringing = Dice.Between(0.002, 0.012);
            Mode snap = new(hertz, ringing, 1),
                wood = new(hertz * 0.37, ringing * 2.5, 0.6);
            int from = Wave.Samples(at),
                contact = 2 + Dice.Below(30);
            for (var i = 0; i < Longest && from + i < sound.Length; i++)
            {
                var push = i < contact ? Dice.Swing() : 0;
                sound[from + i] += (float)((snap.Run(push) + wood.Run(push)) * strength);
            }
        }
    }
}
