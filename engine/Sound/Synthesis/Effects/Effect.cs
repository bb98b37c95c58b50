using static System.Math;

namespace Engine.Synthesis;

/// <summary>A sound written as one line of text: its name, its loudness, and the layers it is made of.</summary>
/// <remarks>
/// <code>step_tiles x5 -31 echo.25 : hit stone f430~8 h.9 d1.3 | thud f170>110 d.045 g-12 | dust n10 d.09 f3600 @.03</code>
/// Before the colon: x variations, - loudness in LUFS, echo how strongly the room echoes, loop seconds, drive dB of saturation,
/// low and high cuts in Hz. In every layer: @ start in seconds, g dB, b number of repeats, t seconds between repeats,
/// e the factor by which that time and the loudness shrink each time, or z seconds over which the repeats are scattered.
/// ~ is a random spread in percent, > makes a curve over the layer's life. The other letters depend on the kind of layer.
/// </remarks>
public sealed class Effect
{
    readonly List<Layer> layers;
    readonly double loop,
        drive,
        lowCut,
        highCut;

    public string Name { get; }
    public int Variations { get; } = 1;
    public double Loudness { get; } = -24;
    public double Echo { get; }

    public Effect(string line)
    {
        var colon = line.IndexOf(':');
        var head = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = head[0];
        foreach (var word in head.Skip(1))
        {
            if (word[0] == 'x')
                Variations = (int)Layer.Number(word[1..]);
            else if (word[0] == '-')
                Loudness = Layer.Number(word);
            else if (word.StartsWith("echo"))
                Echo = Layer.Number(word[4..]);
            else if (word.StartsWith("loop"))
                loop = Layer.Number(word[4..]);
            else if (word.StartsWith("drive"))
                drive = Layer.Number(word[5..]);
            else if (word.StartsWith("low"))
                lowCut = Layer.Number(word[3..]);
            else if (word.StartsWith("high"))
                highCut = Layer.Number(word[4..]);
            else
                throw new FormatException($"The sound {Name} has the setting \"{word}\", which doesn't exist");
        }
        layers = [.. line[(colon + 1)..].Split('|').Select(text => new Layer(text))];
    }

    /// <summary>One contact, breath or tone of a layer: what sounds, at which sample it starts, and how loud it is.</summary>
    readonly record struct Part(Model Model, int At, double Gain);

    /// <summary>Returns the length without computing any samples.</summary>
    public double Seconds(int variation) => loop > 0 ? loop : Length(Plan(variation)) / (double)AudioClip.Rate;

    public float[] Render(int variation)
    {
        var sound = Dry(variation);
        if (loop > 0)
            sound = Wave.Loop(sound, Wave.Samples(loop), layers.All(l => l.Kind != "hit"));
        WithoutRumble(sound);
        if (loop == 0)
            Wave.Fade(sound, 0.0004, Min(0.02, Seconds(variation) * 0.2));
        Synthesis.Loudness.Set(Loudness, loop > 0, sound);
        return sound;
    }

    /// <summary>Mixes the layers, but doesn't loop, fade or level the result. Used for drums.</summary>
    public float[] Dry(int variation)
    {
        var parts = Plan(variation);
        var sound = new float[Max(Length(parts), loop > 0 ? Wave.Samples(loop) + 10 : 0)];
        foreach (var part in parts)
            Wave.Add(sound, part.Model.Make(), part.At, part.Gain);
        Cut(sound);
        Saturate(sound);
        return sound;
    }

    static int Length(List<Part> parts) => Max(AudioClip.Rate / 20, parts.Max(p => p.At + p.Model.Length));

    List<Part> Plan(int variation)
    {
        var parts = new List<Part>();
        for (var i = 0; i < layers.Count; i++)
        {
            var layer = layers[i];
            var dice = new Dice(Name + i, variation);
            double Draw(char key, double otherwise) => layer.Value(key, otherwise, dice);
            double at = Draw('@', 0),
                gain = Wave.FromDecibels(Draw('g', 0)),
                gap = Draw('t', 0.2),
                less = Draw('e', 0.55);
            var repeats = (int)Round(Draw('b', 1));
            for (var k = 0; k < repeats && gap >= 0.004; k++)
            {
                var model = Model.Of(layer, dice.Split());
                if (layer.Has('z'))
                {
                    var when = at + Pow(dice.Share(), 1.5) * layer.Value('z', 1, dice);
                    parts.Add(new(model, Wave.Samples(when), gain * Pow(dice.Share(), 1.3)));
                    continue;
                }
                // Something that bounces gets slower and softer. Something that rattles evenly is hit with a different strength each time.
                parts.Add(new(model, Wave.Samples(at), gain * (less >= 0.99 ? dice.Between(0.6, 1) : 1)));
                at += gap * (1 + 0.12 * dice.Swing());
                gap *= less;
                gain *= less;
            }
        }
        return parts;
    }

    void Cut(float[] sound)
    {
        if (highCut > 0)
        {
            OnePole first = new(highCut),
                second = new(highCut);
            for (var i = 0; i < sound.Length; i++)
                sound[i] = (float)second.Low(first.Low(sound[i]));
        }
        if (lowCut > 0)
        {
            OnePole first = new(lowCut),
                second = new(lowCut);
            for (var i = 0; i < sound.Length; i++)
                sound[i] = (float)second.High(first.High(sound[i]));
        }
    }

    /// <summary>Flattens the peaks, because clicks can't be made loud otherwise.</summary>
    void Saturate(float[] sound)
    {
        if (drive == 0)
            return;
        double peak = Wave.Peak(sound),
            push = Wave.FromDecibels(drive) / peak;
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)(Wave.Soften(sound[i] * push) * peak);
    }

    void WithoutRumble(float[] sound)
    {
        var cut = new OnePole(28);
        // A loop is filtered as if it had always been running; otherwise it would click where it starts again.
        if (loop > 0)
            foreach (var sample in sound)
                cut.High(sample);
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)cut.High(sound[i]);
    }
}
