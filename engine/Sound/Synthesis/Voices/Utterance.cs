/*
 * Turns a line written in sounds into mono samples between two stages of work. The constructor
 * expands the text and builds the gestures, tracks with one value per millisecond for pitch,
 * loudness, resonances and noise. Render then makes the pulses of the vocal cords from them,
 * filters these through throat and mouth, adds the bursts, and finishes with fades and loudness.
 * The stages draw from one shared dice, so reordering them, or adding a draw, changes how a given
 * seed sounds.
 */
using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// A line that is ready to be spoken. Its length and lip movements are
/// known at once; the voice itself is computed on request.
/// </summary>
/// <remarks>
/// The text is written in sounds (see <see cref="Sounding.Read"/>). *4 means four
/// words of babble, and text in quotes is translated from a written language.
/// </remarks>
public sealed class Utterance
{
    /// <summary>
    /// Cords computes this many pulse samples for each output sample, and Coarser reduces them
    /// again. The cutoff in LowPass is chosen for 4, so the two have to change together.
    /// </summary>
    const int Finer = 4;
    const double RollsPerSecond = 27;

    readonly Person person;
    readonly Mood mood;
    readonly Dice dice;
    readonly Gestures gestures;

    /// <summary>
    /// Translation comes first because it takes the whole text, then babble is filled in, and only
    /// then is the result read as sounds.
    /// </summary>
    public Utterance(Person person, Mood mood, string text, string seed, int variation = 0)
    {
        this.person = person;
        this.mood = mood;
        dice = new Dice(seed, variation);
        if (text.Contains('"'))
            text = Language.Translate(person, text.Trim('"', ' '));
        // The count is the single digit after the star: "*4 ta" becomes four words of babble
        // followed by " ta". The search starts afresh each time because the replacement shifts the
        // positions.
        for (var star = text.IndexOf('*'); star >= 0; star = text.IndexOf('*'))
            text = text[..star] + Language.Babble(person, text[star + 1] - '0', dice) + text[(star + 2)..];
        gestures = new(Sounding.Read(text, person, mood, dice), person, mood, dice.Split());
    }

    public double Seconds => gestures.Seconds;
    public LipShape[] Lips => gestures.Lips;

    public float[] Render()
    {
        // Rounded down, so that the last sample still lies within the gestures.
        var count = (int)(Seconds * AudioClip.Rate);
        var (cords, open, pitch) = Cords(count);
        var sound = Throat(cords, open, pitch);
        // Bursts are added after the throat because they have filters of their own and must not
        // ring through its resonances.
        AddBursts(sound);
        // Fading comes before the loudness is set, so that the level is measured on the sound as
        // it will be heard.
        Wave.Fade(sound, 0.002, 0.02);
        Loudness.Set(mood.Loudness, isLong: false, sound);
        return sound;
    }

    /// <summary>A moment in the spoken line. Reads the value of any track at that moment, blending between milliseconds.</summary>
    readonly struct Moment(int sample)
    {
        /// <summary>
        /// The long 1000L matters: as an int, the product would overflow beyond 2,147,483 samples.
        /// </summary>
        readonly int frame = (int)(sample * 1000L / AudioClip.Rate);
        readonly double share = sample * 1000.0 / AudioClip.Rate % 1;

        public int Frame => frame;

        /// <summary>
        /// At position 12.25 this gives three quarters of track[12] and one quarter of track[13].
        /// From the last entry on, it holds the last value instead of reading past the end.
        /// </summary>
        public double Of(double[] track) => frame + 1 < track.Length ? track[frame] + (track[frame + 1] - track[frame]) * share : track[^1];
    }

    /// <summary>
    /// Returns the pulses of the vocal cords, how far the cords are open, and their pitch. The
    /// pulses are computed at a higher sample rate than the final sound, so that high pitches stay clean.
    /// </summary>
    (float[] Sound, float[] Open, double[] Pitch) Cords(int count)
    {
        Wander tremble = new(dice.Split(), 4.2),
            flutter = new(dice.Split(), 9),
            sway = new(dice.Split(), 1.7);
        var fine = new float[count * Finer];
        var open = new float[count];
        var pitches = new double[count];
        double effort = Clamp(mood.Effort, 0, 1),
            rough = Clamp(person.Roughness + mood.Roughness, 0, 1.5);
        // Effort tightens the cords and breath loosens them: without breath, effort 0 gives 2.05,
        // 0.4 gives 1.39 and 1 gives 0.4.
        var slackness = 2.05 - 1.65 * effort + 0.5 * mood.Breath;
        // phase is the position within one cycle of the cords, from 0 to 1. uneven and strength
        // belong to the current cycle, and vibrato is an angle in radians.
        double phase = 0,
            uneven = 1,
            strength = 1,
            voiced = 0,
            vibrato = dice.Share() * 6;
        var isOdd = false;
        for (var i = 0; i < count; i++)
        {
            var now = new Moment(i);
            var voice = now.Of(gestures.Voice);
            // Vibrato sets in only once a note has been held for a while.
            voiced = voice > 0.3 ? Min(1, voiced + 1 / (0.22 * AudioClip.Rate)) : Max(0, voiced - 1 / (0.03 * AudioClip.Rate));
            vibrato += 2 * PI * (5.4 + 0.5 * sway.Next()) / AudioClip.Rate;
            var swing = Sin(vibrato);
            // Squaring voiced delays the vibrato further: 0.11 s into a note voiced is 0.5, but
            // the vibrato has only a quarter of its depth.
            var semitones =
                now.Of(gestures.Semitones)
                + (person.Vibrato + mood.Vibrato) * voiced * voiced * swing
                + 0.22 * tremble.Next()
                + 0.10 * flutter.Next();
            // Twelve semitones double the pitch. Throat needs the pitch too, to keep the first
            // resonance above it.
            var hertz = pitches[i] = person.Pitch * Pow(2, semitones / 12);
            var pulse = new Glottis.Tone(slackness - 0.35 * (voice - 0.8) + 0.12 * swing);
            for (var k = 0; k < Finer; k++)
            {
                phase += hertz * uneven / (AudioClip.Rate * Finer);
                if (phase >= 1)
                {
                    // Subtracting 1 rather than setting 0 keeps the remainder, so the pitch
                    // doesn't drift. Pitch and strength get new deviations only here, since a jump
                    // within a pulse would be heard as a click.
                    phase -= 1;
                    isOdd = !isOdd;
                    uneven = 1 + (0.006 + 0.03 * rough * rough) * dice.Bell();
                    // Above a roughness of 0.25, pulses alternate between stronger and weaker,
                    // which doubles the period and adds a growl an octave below. A roughness of
                    // 0.75 makes them differ by 0.14 either way.
                    strength = 1 + (0.012 + 0.16 * rough) * dice.Bell() + (isOdd ? 0.28 : -0.28) * Max(0, rough - 0.25);
                }
                fine[i * Finer + k] = (float)(pulse.At(phase) * voice * strength);
            }
            // Never reaches 0: even closed cords let 0.22 of the breath through. While open, the
            // value rises from 0.25 to 1 and falls back.
            open[i] = (float)(phase < pulse.OpenFor ? 0.25 + 0.75 * Sin(PI * phase / pulse.OpenFor) : 0.22);
        }
        return (Coarser(fine, count), open, pitches);
    }

    /// <summary>Sends the voice through the nose and ten resonances of throat and mouth, one after another, and adds the hisses.</summary>
    float[] Throat(float[] cords, float[] open, double[] pitch)
    {
        var effort = Clamp(mood.Effort, 0, 1);
        // Scales the resonances: a shorter throat or a smile raises them, a full smile by 6%.
        var size = person.Throat * (1 + 0.06 * mood.Smile);
        var rings = new Ring[10];
        Splitter nose = new(),
            hiss = new(),
            hissEdge = new();
        var noise = dice.Split();
        OnePole dull = new(9000 * person.Shine * (0.6 + effort)),
            air = new(1800),
            breath = new(3200);
        OnePole clear = new(2200 * Sqrt(size)),
            bright = new(4200 * Sqrt(size));
        Wander jaw = new(dice.Split(), 7.0 / 16),
            tongue = new(dice.Split(), 6.0 / 16);
        // Each trill starts at this point of its roll, where about 94% of the sound still passes,
        // so it doesn't begin with a sudden gap.
        var trill = 0.32;
        var sound = new float[cords.Length];
        for (var i = 0; i < sound.Length; i++)
        {
            var now = new Moment(i);
            double voice = now.Of(gestures.Voice),
                nasal = now.Of(gestures.Nose);
            // Setting the filters is costly, so it happens once in 16 samples. Sample 0 is among
            // them, which matters because a ring that has not been set has a gain of 0 and is
            // silent.
            if (i % 16 == 0)
            {
                // A living mouth is never still, and its resonances are damped each time the vocal cords open.
                var f1 = now.Of(gestures.F1) * size * (1 + 0.10 * (effort - 0.4)) * (1 + 0.025 * jaw.Next());
                // A resonance below the sung pitch would leave the note thin, so it is lifted
                // along: at 600 Hz, the 335 Hz of an "i" becomes 618. The lift ends at 1500 Hz.
                f1 = Max(f1, Min(pitch[i] * 1.03, 1500));
                // The second and third resonance keep their distance from the one below, even
                // after the first has been lifted. With f1 at 618, f2 is at least 729.
                var f2 = Max(now.Of(gestures.F2) * size * (1 + 0.02 * tongue.Next()), f1 * 1.18);
                var f3 = Max(now.Of(gestures.F3) * size, f2 * 1.12);
                var wider = 1 + 1.2 * Max(0, nasal - 0.3);
                rings[0].Set(f1, (55 + 40 * mood.Breath + 0.03 * f1) * wider * (1 + 1.1 * Max(0, open[i] - 0.25)));
                rings[1].Set(f2, (82 + 0.012 * f2) * wider);
                rings[2].Set(f3, 125 * wider);
                // The upper seven resonances don't depend on the sound being spoken. They lie 1080
                // Hz apart, from 3900 to 10380 Hz for a size of 1.
                for (var k = 3; k < rings.Length; k++)
                    rings[k].Set((3900 + (k - 3) * 1080) * size, (150 + 75 * (k - 3)) * Max(1, size));
                nose.Set(now.Of(gestures.NosePitch) * size, 0.9);
                // The square root makes hisses follow the throat less than vowels do: a size of
                // 1.21 raises them by only 10%.
                var hissPitch = Max(300, now.Of(gestures.HissPitch)) * Sqrt(size);
                hiss.Set(Min(15000, hissPitch), Max(0.35, now.Of(gestures.HissNarrowness)));
                hissEdge.Set(Min(16000, hissPitch * 1.25), 0.7);
            }

            double shut = 1;
            // Trills is read without the clamping that Moment.Of does, so it needs an entry for
            // each millisecond in which a sample falls.
            if (gestures.Trills[now.Frame])
            {
                trill += RollsPerSecond / AudioClip.Rate;
                // Runs from 0.12, with the tongue or lips nearly closed, at whole values of trill,
                // up to 1 halfway between them.
                shut = 1 - 0.88 * Pow(0.5 + 0.5 * Cos(2 * PI * trill), 2.2);
            }
            else
                trill = 0.32;

            // The breath of person and mood accompanies the voice and fades with it below a voice
            // of about 0.77. Only the breath of the gestures is heard without voice.
            var breathing = now.Of(gestures.Breath) * 1.1 + (person.Breath * 0.10 + mood.Breath * 0.34) * Min(1, voice * 1.3);
            var source = dull.Low(cords[i]);
            source += air.High(source) * 1.2 * person.Shine;
            source += breath.Low(noise.Swing()) * breathing * open[i] * (voice > 0.05 ? 1 : 1.6) * 0.55;
            // Interrupting the source before the resonances lets them ring on through the gaps.
            // The hiss is added later and isn't interrupted.
            source *= shut;

            nose.Run(source);
            // Takes the band around the nose's pitch out of the voice, in proportion to how nasal
            // the sound is.
            source -= nose.Peak * nasal;
            for (var k = 0; k < rings.Length; k++)
                source = rings[k].Run(source);
            source += clear.High(source) * 0.9 + bright.High(source) * 2.2 * person.Shine;

            hiss.Run(noise.Swing());
            hissEdge.Run(hiss.Peak);
            // In voiced sounds such as "z", the hiss pulses with the cords; in voiceless ones it
            // is steady.
            var hissing = (hiss.Peak * 0.45 + hissEdge.Peak * 0.8) * now.Of(gestures.Hiss) * (voice > 0.15 ? open[i] * 1.4 : 1) * 3.4;
            sound[i] = (float)(source + hissing);
        }
        return sound;
    }

    void AddBursts(float[] sound)
    {
        var noise = dice.Split();
        foreach (var burst in gestures.Bursts)
        {
            Splitter body = new(),
                edge = new();
            var hertz = Min(14000, burst.Hertz * Sqrt(person.Throat));
            body.Set(hertz, Max(0.5, burst.Narrowness));
            edge.Set(hertz * 1.5, 0.8);
            // Three decay times long, after which the burst has faded to about 5%.
            int from = (int)(burst.Frame * (AudioClip.Rate / 1000.0)),
                length = (int)(burst.Seconds * AudioClip.Rate * 3);
            for (var i = 0; i < length && from + i < sound.Length; i++)
            {
                body.Run(noise.Swing());
                edge.Run(body.Peak + noise.Swing() * 0.25);
                // The ramp over the first 20 samples keeps the burst from starting with a click.
                sound[from + i] += (float)(
                    (body.Peak * 0.9 + edge.Peak * 0.5)
                    * Exp(-i / (burst.Seconds * AudioClip.Rate))
                    * burst.Strength
                    * Min(1, i / 20.0)
                    * 3.6
                );
            }
        }
    }

    /// <summary>A resonance of throat or mouth. It never changes how loud the lowest pitches are.</summary>
    struct Ring
    {
        /// <summary>
        /// The last two outputs are the ring's memory. As this is a struct, it must be run in place
        /// in its array, because a copy would keep the memory to itself.
        /// </summary>
        double gain,
            back1,
            back2,
            last,
            beforeLast;

        public void Set(double hertz, double width)
        {
            if (hertz > 17000)
            {
                // With these values, Run passes the sound through unchanged.
                gain = 1;
                back1 = 0;
                back2 = 0;
                return;
            }
            // The share of the ringing that is left after one sample. A wider resonance dies away
            // faster.
            var keep = Exp(-PI * width / AudioClip.Rate);
            back2 = -keep * keep;
            back1 = 2 * keep * Cos(2 * PI * hertz / AudioClip.Rate);
            // For a constant input, the output settles at exactly that input, which is why rings
            // can be chained without changing the lowest pitches.
            gain = 1 - back1 - back2;
        }

        public double Run(double x)
        {
            var now = gain * x + back1 * last + back2 * beforeLast;
            beforeLast = last;
            last = now;
            return now;
        }
    }

    static readonly float[] low = LowPass();

    static float[] LowPass()
    {
        const int reach = 32;
        // The cutoff as a share of half the fine rate. With Finer at 4, it is 0.45 of the final
        // sample rate, just below the half that can be represented.
        const double share = 0.225;
        // A windowed sinc. The middle weight is given directly, since the formula would divide 0
        // by 0 there.
        var weights = Enumerable
            .Range(-reach, 2 * reach + 1)
            .Select(t =>
                (t == 0 ? share : Sin(PI * share * t) / (PI * t)) * (0.42 + 0.5 * Cos(PI * t / reach) + 0.08 * Cos(2 * PI * t / reach))
            )
            .ToArray();
        // The weights add up to 1, so the level is kept.
        return [.. weights.Select(w => (float)(w / weights.Sum()))];
    }

    /// <summary>
    /// Filters before dropping samples, because pitches too high for the final rate would otherwise
    /// fold back as false tones.
    /// </summary>
    static float[] Coarser(float[] fine, int count)
    {
        var padded = new float[fine.Length + low.Length + Finer];
        // The shift by half the filter centres the weights on fine[i * Finer], so the result isn't
        // delayed.
        fine.CopyTo(padded, low.Length / 2);
        var coarse = new float[count];
        for (var i = 0; i < count; i++)
        {
            var sum = 0f;
            for (var k = 0; k < low.Length; k++)
                sum += padded[i * Finer + k] * low[k];
            coarse[i] = sum;
        }
        return coarse;
    }
}
