using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// The sound of a thing being struck. A short push makes its material ring at its own pitches. Settings: f lowest pitch,
/// h milliseconds of contact (short is bright), d a factor for how long it rings, c number of contacts, n number of pitches.
/// </summary>
sealed class Hit : Model
{
    readonly Material material;
    readonly double lowest,
        contact,
        lasting;
    readonly int contacts,
        most;

    public Hit(Layer layer, Dice dice)
        : base(dice)
    {
        if (!Material.All.TryGetValue(layer.Material, out material!))
            throw new FormatException($"There is no material \"{layer.Material}\"");
        lowest = layer.Value('f', 300, dice);
        contact = layer.Value('h', 1, dice) / 1000;
        lasting = layer.Value('d', 1, dice);
        contacts = (int)layer.Value('c', 1, dice);
        most = (int)layer.Value('n', 40, dice);
        Length = Wave.Samples(Min(6, Ringing(lowest) * 0.9 + 0.05 + contact));
    }

    double Ringing(double hertz) => Min(material.Longest, 2.2 / material.Loss / hertz) * lasting;

    protected override void Fill(float[] sound)
    {
        var push = Push();
        var sum = new double[sound.Length];
        // The point that is struck decides how strong each pitch is. This is what makes the variations differ.
        double place = Dice.Between(0.12, 0.45),
            power = 0;
        foreach (var ratio in material.Ratios.Take(most))
        {
            var hertz = lowest * ratio * (1 + 0.012 * Dice.Swing());
            if (hertz > 15500)
                break;
            var strength = (0.25 + Abs(Sin(PI * Sqrt(ratio) * place)) * (0.6 + 0.4 * Dice.Share())) / Pow(ratio, 0.25);
            if (Dice.Share() < 0.5)
                strength = -strength;
            power += strength * strength;
            if (material.Split == 0)
                Ring(sum, push, hertz, strength * 1.2);
            else
            {
                Ring(sum, push, hertz, strength * 0.6);
                Ring(sum, push, hertz * (1 + material.Split * Dice.Between(0.5, 1.5)), strength * 0.4);
            }
        }
        AddHighs(sum, Sqrt(power));
        var level = 1 / Sqrt(power + 1e-9);
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)(sum[i] * level);
    }

    /// <summary>Returns the push that makes the thing ring: one raised cosine, roughened.
    /// Loose things touch several times within a few milliseconds.</summary>
    double[] Push()
    {
        var width = Max(2, Wave.Samples(contact));
        var push = new double[Length];
        for (var k = 0; k < contacts; k++)
        {
            var at = k == 0 ? 0 : Wave.Samples(Dice.Between(0.002, 0.004 + 0.006 * contacts));
            var strength = (k == 0 ? 1 : Dice.Between(0.2, 0.7)) * 2 / width;
            for (var i = 0; i < width && at + i < push.Length; i++)
                push[at + i] += strength * (0.5 - 0.5 * Cos(2 * PI * (i + 0.5) / width)) * (1 + 0.35 * Dice.Swing());
        }
        return push;
    }

    void Ring(double[] sum, double[] push, double hertz, double strength)
    {
        var seconds = Ringing(hertz) * Dice.Between(0.8, 1.2);
        var mode = new Mode(hertz, seconds, strength);
        var end = Min(sum.Length, Wave.Samples(seconds * 1.1 + contact) + 50);
        for (var i = 0; i < end; i++)
            sum[i] += mode.Run(push[i]);
    }

    /// <summary>Adds what a few pitches can't provide: the many higher ones, as noise, and the dry click of the first touch.</summary>
    void AddHighs(double[] sum, double strength)
    {
        OnePole soft = new(Min(14000, 2.4 / contact)),
            thin = new(lowest * 2.2);
        var rise = 1.0 / Max(2, Wave.Samples(contact));
        double hiss = material.Hiss * strength * 0.8,
            hissKeeps = Exp(-6.9078 / Max(0.006, Ringing(lowest * 9) * 0.7) / Rate);
        double click = material.Hiss * strength * 0.35 * Min(1, 0.0016 / contact),
            clickKeeps = Exp(-1 / (0.0013 * Rate));
        double risen = 0,
            last = 0;
        for (var i = 0; i < sum.Length && hiss > 1e-6; i++)
        {
            risen = Min(1, risen + rise);
            var noise = Dice.Swing();
            sum[i] += thin.High(soft.Low(noise)) * hiss * risen + (noise - last) * click;
            last = noise;
            click *= clickKeeps;
            hiss *= hissKeeps;
        }
    }
}
