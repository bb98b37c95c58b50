using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// Things that stick and slip, such as a creaking hinge or a squeaking shoe. Each slip shakes a
/// material. Settings: r slips per second, j unevenness, h milliseconds per slip, y groups of slips
/// per second, f pitch of the material, d seconds, a attack, m a factor for how long the material rings.
/// </summary>
sealed class Rub : Model
{
    static readonly Curve even = new(90);
    readonly Material material;
    readonly Curve rate;
    readonly double pitch,
        seconds,
        unevenness,
        slip,
        attack,
        lasting,
        groups;

    public Rub(Layer layer, Dice dice)
        : base(dice)
    {
        material = Material.All[layer.Material];
        rate = layer.Curve('r', even, dice);
        pitch = layer.Value('f', 400, dice);
        seconds = layer.Value('d', 0.5, dice);
        unevenness = layer.Value('j', 0.1, dice);
        slip = layer.Value('h', 0.4, dice) / 1000;
        attack = layer.Value('a', 0.06, dice);
        lasting = layer.Value('m', 1, dice);
        groups = layer.Value('y', 0, dice);
        Length = Wave.Samples(seconds + 0.12);
    }

    protected override void Fill(float[] sound)
    {
        var push = Slips();
        foreach (var ratio in material.Ratios.Take(27))
        {
            var hertz = pitch * ratio * (1 + 0.03 * Dice.Swing());
            if (hertz > 12000)
                break;
            var mode = new Mode(
                hertz,
                Min(material.Longest, 2.2 / material.Loss / hertz) * lasting,
                (0.4 + 0.6 * Dice.Share()) / Pow(ratio, 0.2)
            );
            for (var i = 0; i < sound.Length; i++)
                sound[i] += (float)mode.Run(push[i]);
        }
    }

    double[] Slips()
    {
        int count = Wave.Samples(seconds),
            width = Max(2, Wave.Samples(slip));
        var push = new double[Max(Length, count + width)];
        Wander force = new(Dice.Split(), 9),
            speed = new(Dice.Split(), 7);
        double phase = 1,
            group = Dice.Share(),
            groupSpeed = 1,
            groupForce = 1;
        for (var i = 0; i < count; i++)
        {
            double pressed = force.Next(),
                hurried = speed.Next();
            // A groaning hinge slips in bursts, no two of which are equally long or loud.
            if (groups > 0 && (group += groups * groupSpeed / Rate) >= 1)
            {
                group -= 1;
                groupSpeed = Dice.Between(0.6, 1.6);
                groupForce = Dice.Between(0.35, 1.2);
            }
            phase += rate.At(i / (double)count) * Pow(2, hurried * unevenness * 2) / Rate;
            if (phase < 1)
                continue;

            phase -= 1 + unevenness * Dice.Swing();
            var strength =
                (groups > 0 ? groupForce * (0.08 + Pow(Sin(PI * group), 2)) : 1)
                * Exp(1.3 * pressed)
                * (1 + 1.6 * Dice.Swing() * unevenness)
                * Envelope(i / Rate, attack, Max(0, seconds - attack * 3), attack * 6)
                * 2
                / width;
            for (var k = 0; k < width; k++)
            {
                var shape = k < width * 0.7 ? k / (width * 0.7) : -2 * (1 - k / (double)width);
                push[i + k] += strength * shape * (1 + 0.4 * Dice.Swing());
            }
        }
        return push;
    }
}
