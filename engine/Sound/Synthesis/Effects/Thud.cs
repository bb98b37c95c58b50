using static System.Math;

namespace Engine.Synthesis;

/// <summary>The low thud of a floor, a body or a blast: a falling tone. Settings: f pitch, a attack, d seconds, k how hard.</summary>
sealed class Thud : Model
{
    static readonly Curve falling = new(110, 55);
    readonly Curve pitch;
    readonly double fading,
        attack,
        hardness;

    public Thud(Layer layer, Dice dice)
        : base(dice)
    {
        pitch = layer.Curve('f', falling, dice);
        fading = layer.Value('d', 0.15, dice);
        attack = layer.Value('a', 0.002, dice);
        hardness = layer.Value('k', 1.2, dice);
        Length = Wave.Samples(fading * 1.05 + attack);
    }

    protected override void Fill(float[] sound)
    {
        double phase = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = i / Rate;
            phase += 2 * PI * pitch.At(Sqrt(t / (fading + attack))) / Rate;
            sound[i] = (float)(Wave.Soften(Sin(phase) * hardness) * Envelope(t, attack, 0, fading) * 0.9);
        }
    }
}
