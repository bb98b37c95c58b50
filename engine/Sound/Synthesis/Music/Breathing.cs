using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// An instrument that is blown, bowed or sung: one breath runs through the whole line. Its settings:
/// t: how fast the partials get weaker; u: strength of the even partials below f Hz;
/// p: resonances in Hz; q: their strength; l, c: the sound fades below l Hz and above c Hz;
/// a: attack; r: release; v: vibrato in semitones; j: tremolo in beats per second; n: players at once;
/// w: breath noise; s: seconds of each slide; b: how clearly bow or tongue separates the notes.
/// </summary>
sealed class Breathing : Musician
{
    const int Size = 2048,
        Strengths = 3;
    const double TongueTouches = 0.04;

    readonly double tilt,
        even,
        evenBelow,
        fadeBelow,
        fadeAbove,
        attack,
        release,
        vibrato,
        wind,
        slide,
        tongue,
        tremolo,
        ring;
    readonly double[] resonances;
    readonly int players;
    readonly System.Collections.Concurrent.ConcurrentDictionary<int, float[][]> tables = [];

    public Breathing(Layer layer)
    {
        var dice = new Dice("");
        double Of(char key, double otherwise) => layer.Value(key, otherwise, dice);
        tilt = Of('t', 0.7);
        even = Of('u', 1);
        evenBelow = Of('f', 20000);
        fadeBelow = Of('l', 0);
        fadeAbove = Of('c', 7000);
        resonances = layer.Points('p');
        ring = Of('q', 1.6);
        attack = Of('a', 0.03);
        release = Of('r', 0.06);
        vibrato = Of('v', 0.12);
        players = (int)Of('n', 1);
        wind = Of('w', 0.02);
        slide = Of('s', 0.018);
        tongue = Of('b', 0.3);
        tremolo = Of('j', 0);
    }

    internal override void Play(IReadOnlyList<Note> notes, float[] track, Dice dice)
    {
        foreach (var voice in notes.GroupBy(n => n.Voice))
        {
            var line = voice.OrderBy(n => n.At).ToArray();
            for (var i = 0; i < players; i++)
                Play(line, track, dice.Split(), i == 0 ? 0 : 0.07 * dice.Swing(), 1 / Sqrt(players));
        }
    }

    void Play(Note[] line, float[] track, Dice dice, double detuned, double gain)
    {
        Wander drift = new(dice.Split(), 1.3),
            shake = new(dice.Split(), 5),
            puff = new(dice.Split(), 7);
        var noise = new Noise(dice.Split());
        var hiss = new Splitter();
        var late = players > 1 ? 0.02 * dice.Share() : 0;
        double phase = dice.Share(),
            swing = dice.Share() * 6,
            beat = dice.Share(),
            loud = 0,
            key = line[0].Key,
            held = 0,
            blend = 1;
        float[][] now = Table(line[0].Key),
            before = now;
        double rise = 1 - Exp(-1 / (attack * 0.4 * AudioClip.Rate)),
            fall = 1 - Exp(-1 / (release * 0.3 * AudioClip.Rate)),
            move = 1 - Exp(-1 / (slide * 0.5 * AudioClip.Rate));
        int index = -1,
            from = Wave.Samples(line[0].At + late),
            end = Min(track.Length, Wave.Samples(line[^1].At + line[^1].Seconds + late + release * 3));
        for (var i = from; i < end; i++)
        {
            var time = i / (double)AudioClip.Rate - late;
            if (index + 1 < line.Length && time >= line[index + 1].At)
            {
                index++;
                // A note after a rest starts almost at its pitch, with only a short slide.
                if (loud < 0.02)
                    key = line[index].Key - 0.4 * slide / 0.02;
                before = now;
                now = Table(line[index].Key);
                blend = 0;
                held = 0;
                hiss.Set(Min(9000, line[index].Hertz * 2.2), 0.8);
            }
            var note = line[Max(0, index)];
            var isOn = time < note.At + note.Seconds;
            held += 1.0 / AudioClip.Rate;
            // Long notes swell a little and then grow softer.
            var wanted = isOn ? note.Strength * (0.86 + 0.2 * Sin(PI * Min(1, held / Max(0.35, note.Seconds)))) : 0;
            loud += (wanted - loud) * (wanted > loud ? rise : fall);
            if (loud < 1e-4 && !isOn)
                continue;

            key += (note.Key - key) * move;
            swing += 2 * PI * (5.3 + 0.4 * shake.Next()) / AudioClip.Rate;
            var semitones = key + detuned + 0.035 * drift.Next() + vibrato * Min(1, held * held * 12) * Sin(swing);
            phase += Note.HertzOf(semitones) / AudioClip.Rate;
            if (phase >= 1)
                phase -= 1;
            if (blend < 1)
                blend = Min(1, blend + 1 / (0.02 * AudioClip.Rate));

            var sound = Read(now, phase, loud);
            if (blend < 1)
                sound = sound * blend + Read(before, phase, loud) * (1 - blend);
            hiss.Run(noise.White());
            sound += hiss.Peak * wind * (1.2 + puff.Next() + 4 * Exp(-held * 40));
            if (tremolo > 0)
            {
                beat += tremolo * (1 + 0.1 * shake.Next()) / AudioClip.Rate;
                sound *= 0.45 + 0.55 * Abs(Sin(PI * beat));
            }
            // The player's tongue, or a new bow stroke, separates the notes, but smoothly enough not to click.
            if (index > 0 && held < TongueTouches)
                sound *= 1 - tongue * (0.5 - 0.5 * Cos(2 * PI * held / TongueTouches));
            track[i] += (float)(sound * loud * gain * 0.5);
        }
    }

    static double Read(float[][] table, double phase, double strength)
    {
        double place = phase * Size,
            which = Clamp(strength, 0, 1) * (Strengths - 1);
        int at = (int)place,
            low = Min((int)which, Strengths - 2);
        double share = place - at,
            louder = which - low;
        double a = table[low][at] + (table[low][at + 1] - table[low][at]) * share,
            b = table[low + 1][at] + (table[low + 1][at + 1] - table[low + 1][at]) * share;
        return a + (b - a) * louder;
    }

    /// <summary>
    /// Returns one period of the wave at this key, for soft, normal and hard playing. The resonances are the same for all keys.
    /// </summary>
    float[][] Table(double key) =>
        tables.GetOrAdd(
            (int)Round(key),
            rounded =>
            {
                var hertz = Note.HertzOf(rounded);
                var dice = new Dice("wave");
                var phases = Enumerable.Range(0, 200).Select(_ => dice.Below(Size)).ToArray();
                return
                [
                    .. Enumerable
                        .Range(0, Strengths)
                        .Select(strength =>
                        {
                            var wave = new double[Size];
                            for (var k = 1; k < 200 && k * hertz < 15000; k++)
                            {
                                var height = Partial(k, hertz, tilt + 0.45 - 0.35 * strength);
                                for (var i = 0; i < Size; i++)
                                    wave[i] += height * sine[(i * k + phases[k]) & (Size - 1)];
                            }
                            var level = Sqrt(wave.Sum(x => x * x) / Size) + 1e-9;
                            return (float[])[.. wave.Append(wave[0]).Select(x => (float)(x / level))];
                        }),
                ];
            }
        );

    double Partial(int k, double hertz, double falls)
    {
        var f = k * hertz;
        var height = Pow(k, -falls);
        if (k % 2 == 0 && f < evenBelow)
            height *= even;
        foreach (var resonance in resonances)
            height *= 1 + ring / (1 + Pow((f - resonance) / (0.22 * resonance), 2));
        if (f > fadeAbove)
            height *= Pow(fadeAbove / f, 4);
        if (f < fadeBelow)
            height *= Pow(f / fadeBelow, 1.5);
        return height;
    }

    static readonly double[] sine = [.. Enumerable.Range(0, Size).Select(i => Sin(2 * PI * i / Size))];
}
