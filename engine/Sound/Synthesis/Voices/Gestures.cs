/*
 * Turns a line of sounds into tracks with one value per millisecond for resonances, voice, breath,
 * hiss, nose, pitch and mouth opening, plus a list of bursts and a list of lip shapes. The
 * constructor does all the work, and its order matters. Form writes the sounds from left to right,
 * because a hard stop may delay the sound after it, and gathers the accents that Intone reads.
 * FillGaps then gives untouched frames a throat shape, Intone lays the pitch, Smooth blends the
 * borders, and MoveLips reads the smoothed opening.
 */
using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// How the throat, the vocal cords and the lips move during a line, millisecond by millisecond.
/// They move smoothly from one sound to the next, and start moving before the sound is heard.
/// </summary>
sealed class Gestures
{
    /// <summary>The noise of a closed mouth popping open.</summary>
    public readonly record struct Burst(int Frame, double Hertz, double Narrowness, double Strength, double Seconds);

    /// <summary>
    /// Seconds of quiet before the first sound and after the last one.
    /// </summary>
    const double Lead = 0.03,
        Rest = 0.12;

    readonly List<Sounding> line;
    readonly Person person;
    readonly Mood mood;
    readonly Dice dice;
    /// <summary>
    /// Filled by Form and read by Intone. The number already stored also lowers the next accent.
    /// </summary>
    readonly List<(double At, double Width, double Height)> accents = [];

    /// <summary>
    /// One frame lasts a millisecond. The two extra frames keep index (int)(Seconds * 1000) + 1
    /// inside the tracks.
    /// </summary>
    public readonly int Frames;
    public readonly double Seconds;
    public double[] F1,
        F2,
        F3,
        Voice,
        Breath,
        Hiss,
        HissPitch,
        HissNarrowness,
        Nose,
        NosePitch,
        Semitones,
        Opening;
    public readonly bool[] Trills;
    public readonly List<Burst> Bursts = [];

    public Gestures(List<Sounding> line, Person person, Mood mood, Dice dice)
    {
        this.line = line;
        this.person = person;
        this.mood = mood;
        this.dice = dice;
        var end = Lead;
        foreach (var sound in line)
        {
            // This writes into the caller's Sounding objects, and Release may later delay and
            // shorten some of them, so a line does not keep its first timing.
            sound.At = end;
            end += sound.Seconds;
        }
        Seconds = end + Rest;
        Frames = (int)(Seconds * 1000) + 2;
        double[] Track() => new double[Frames];
        F1 = Track();
        F2 = Track();
        F3 = Track();
        Voice = Track();
        Breath = Track();
        Hiss = Track();
        HissPitch = Track();
        HissNarrowness = Track();
        Nose = Track();
        NosePitch = Track();
        Semitones = Track();
        Opening = Track();
        Trills = new bool[Frames];

        for (var i = 0; i < line.Count; i++)
            Form(i);
        FillGaps();
        Intone(end);
        Smooth();
        Lips = [.. MoveLips(end)];
    }

    public LipShape[] Lips { get; }

    /// <summary>
    /// The result can equal Frames, so it serves as an exclusive end for a loop and not as an
    /// index.
    /// </summary>
    int Frame(double seconds) => Min(Frames, (int)(seconds * 1000));

    /// <summary>Returns the nearest vowel before or after a sound, or null.</summary>
    Phone? Neighbour(int from, int step)
    {
        for (var i = from + step; i >= 0 && i < line.Count; i += step)
            if (line[i].Kind == PhoneKind.Vowel)
                return line[i].Phone;
        return null;
    }

    void Form(int index)
    {
        var sound = line[index];
        var phone = sound.Phone;
        // A consonant leans on the vowel that follows. At the end of a line it takes the one
        // before, and in a line without vowels the neutral '@'.
        var next = Neighbour(index, 1) ?? Neighbour(index, -1) ?? Phone.All['@'];
        var (f1, f2, f3) = Throat(sound, next, Neighbour(index, -1) ?? next);
        // A stop without a hiss pitch of its own follows the vowel beside it: an f2 of 2000 gives
        // a burst at 2100 hertz.
        var hissPitch = phone.Kind == PhoneKind.Stop && phone.HissPitch == 0 ? f2 * 1.05 : phone.HissPitch;
        int from = Frame(sound.At),
            to = Frame(sound.At + sound.Seconds);
        // No vowel is ever formed in exactly the same way twice.
        var drawl = dice.Between(0.94, 1.06);
        for (var k = from; k < to; k++)
        {
            var share = (k - from) / (double)Max(1, to - from);
            F1[k] = f1 * drawl;
            // F2 moves against F1: a drawl of 1.04 raises F1 by 4% and lowers F2 by 4%.
            F2[k] = f2 * (2 - drawl);
            F3[k] = f3;
            // A vowel is loudest 22% of the way in, with a factor of 1.12, and sinks to about 0.71
            // at its end. Other sounds stay level.
            Voice[k] =
                phone.Voice
                * sound.Strength
                * (sound.IsStressed ? 1.15 : 0.88)
                * (phone.Kind == PhoneKind.Vowel ? 0.62 + 0.5 * Exp(-2.2 * Abs(share - 0.22)) : 1);
            // The breath of 'H' swells and dies away as half a sine wave, back at zero after about
            // 95% of the sound.
            Breath[k] = phone.Breath * sound.Strength * (sound.Letter == 'H' ? Sin(PI * Min(1, share * 1.05)) : 1);
            // A stop is silent while the mouth is shut. Its noise comes from the burst that
            // Release adds.
            Hiss[k] = phone.Kind == PhoneKind.Stop ? 0 : phone.Hiss * sound.Strength;
            HissPitch[k] = hissPitch;
            HissNarrowness[k] = phone.HissNarrowness;
            Opening[k] = phone.Opening * (phone.Kind == PhoneKind.Breath ? next.Opening : 1) * (0.55 + 0.45 * Min(1.2, sound.Strength));
            (NosePitch[k], Nose[k]) = phone.Kind == PhoneKind.Nasal ? (phone.HissPitch, 0.93) : (900, person.Nose);
            Trills[k] |= phone.Kind == PhoneKind.Trill;
        }
        // Release must run before the next sound is formed, since it may move that sound's start.
        if (phone.Kind == PhoneKind.Stop)
            Release(index, hissPitch);
        if (
            phone.Kind is PhoneKind.Vowel or PhoneKind.Nasal
            && sound.Semitones == null
            && (index + 1 == line.Count || line[index + 1].Kind is PhoneKind.Silence or PhoneKind.Breath)
        )
            FadeAway(from, to);
        if (phone.Kind == PhoneKind.Vowel && sound.IsStressed)
        {
            // One accent in four dips instead of rising, and each is a little lower than the previous one.
            var height =
                mood.Accent * (1 - 0.07 * accents.Count) * (dice.Share() < 0.25 ? dice.Between(-0.55, -0.3) : dice.Between(0.5, 1.6));
            // The accent peaks 42% into the vowel. Its width is at least 70 milliseconds, so a
            // vowel of 0.1 seconds gets 0.07 and not 0.062.
            accents.Add((sound.At + sound.Seconds * 0.42, Max(0.07, sound.Seconds * 0.62), height));
        }
    }

    /// <summary>Returns the resonances of the throat. Those of consonants lean towards the neighbouring vowels.</summary>
    static (double F1, double F2, double F3) Throat(Sounding sound, Phone next, Phone before)
    {
        var phone = sound.Phone;
        // In silence the throat stays near the last vowel, with F1 lowered by a tenth.
        if (phone.Kind == PhoneKind.Silence)
            return (before.F1 * 0.9, before.F2, before.F3);
        // An F1 of zero means that the phone has no throat shape of its own, so F3 is borrowed
        // along with F1.
        double f1 = phone.F1 == 0 ? next.F1 : phone.F1,
            f3 = phone.F1 == 0 ? next.F3 : phone.F3;
        var f2 =
            phone.F2 != 0 ? phone.F2
            : phone.Kind != PhoneKind.Stop ? next.F2
            : next.F2 * (next.F2 > 1700 ? 1.05 : 1.12);
        // F2 moves part of the way to the vowel. If a stop has no F2 and the vowel's is 1000, it
        // starts at 1120: 'k' stays there, 'p' goes to 1066 and 't' to 1090.
        if (phone.Kind is PhoneKind.Nasal or PhoneKind.Stop or PhoneKind.Hiss or PhoneKind.Liquid or PhoneKind.Trill)
            f2 +=
                (next.F2 - f2)
                * (
                    sound.Letter is 'm' or 'p' or 'b' or 'f' or 'v' ? 0.45
                    : sound.Letter is 'k' or 'g' ? 0
                    : 0.25
                );
        return (f1, f2, f3);
    }

    /// <summary>
    /// Adds the burst that follows a consonant such as p or d, then breath
    /// before the voice begins. The breath is longer after p, t and k.
    /// </summary>
    void Release(int index, double hissPitch)
    {
        var sound = line[index];
        var isHard = sound.Letter is 'p' or 't' or 'k';
        var breath = isHard ? 0.034 : 0.009;
        var at = (int)((sound.At + sound.Seconds) * 1000);
        Bursts.Add(
            new(
                at,
                hissPitch,
                sound.Phone.HissNarrowness,
                sound.Phone.Hiss * sound.Strength * (0.8 + 0.5 * mood.Effort),
                isHard ? 0.012 : 0.007
            )
        );
        // After a hard stop the breath falls from 0.6 to about 0.1 in 34 milliseconds. Max keeps
        // any louder breath already in the track.
        for (var k = at; k < Min(Frames, at + (int)(breath * 1000)); k++)
            Breath[k] = Max(Breath[k], isHard ? 0.5 * (1 - (k - at) / (breath * 1000)) + 0.1 : 0.12);
        if (!isHard || index + 1 == line.Count || line[index + 1].Kind is not (PhoneKind.Vowel or PhoneKind.Liquid))
            return;
        // The next sound starts 27 milliseconds later and gives up that time, so its voice waits
        // for the breath. It keeps at least 30 milliseconds, and may then overlap the sound after
        // it, which overwrites the shared frames.
        var next = line[index + 1];
        next.At += breath * 0.8;
        next.Seconds = Max(0.03, next.Seconds - breath * 0.8);
    }

    /// <summary>Lets the voice fade into a breath during the last sound.</summary>
    void FadeAway(int from, int to)
    {
        // The first half stays untouched. The voice then drops slowly at first, down to about 22%,
        // while up to 0.10 of breath is added.
        var middle = from + (to - from) / 2;
        for (var k = middle; k < to; k++)
        {
            var share = (k - middle) / Max(1.0, (to - from) / 2);
            Voice[k] *= 1 - 0.78 * share * share;
            Breath[k] += 0.10 * share;
        }
    }

    /// <summary>
    /// A frame with F1 at zero was not reached by Form, as in the lead, the rest or the delay after
    /// a hard stop. Copying the previous frame, from left to right, keeps Smooth from dragging the
    /// resonances towards zero. Voice is left alone, so these frames stay unvoiced.
    /// </summary>
    void FillGaps()
    {
        var first = line.Count > 0 && line[0].Phone.F1 > 0 ? line[0].Phone : Phone.All['@'];
        for (var k = 0; k < Frames; k++)
        {
            if (F1[k] != 0)
                continue;
            (F1[k], F2[k], F3[k], HissPitch[k]) =
                k > 0 ? (F1[k - 1], F2[k - 1], F3[k - 1], HissPitch[k - 1]) : (first.F1, first.F2, 2800, 3000);
            NosePitch[k] = 900;
            HissNarrowness[k] = 1;
        }
    }

    /// <summary>
    /// Sets the pitch: the mood's tune over the whole phrase, a small dip and
    /// then a rise on every stressed vowel, and any notes that were set by hand.
    /// </summary>
    void Intone(double end)
    {
        // Wander steps at the audio rate by default. Here it is asked once per frame, hence 1000
        // steps per second.
        var drift = new Wander(dice.Split(), 2.3, stepsPerSecond: 1000);
        for (var k = 0; k < Frames; k++)
        {
            var t = k / 1000.0;
            // The tune runs from 0 at the first sound to 1 at the end of the last. Max avoids
            // dividing by zero when the line is empty.
            var semitones = drift.Next() * mood.Accent * 0.32 + mood.Tune.At((t - Lead) / Max(0.1, end - Lead));
            foreach (var (at, width, height) in accents)
            {
                // The dip is centred 1.5 widths before the peak and is 0.4 times as deep. With a
                // width of 0.1 seconds it comes 150 milliseconds earlier. A negative height turns
                // both upside down.
                double hill = (t - at) / width,
                    dip = hill + 1.5;
                semitones += height * (Exp(-hill * hill * 1.6) - 0.4 * Exp(-dip * dip * 1.3));
            }
            Semitones[k] = semitones;
        }
        // Notes set by hand replace the tune, drift and accents, so they must be written after
        // them.
        foreach (var sound in line)
        {
            if (sound.Semitones is not { } set)
                continue;
            int from = Frame(sound.At),
                to = Frame(sound.At + sound.Seconds);
            for (var k = from; k < to; k++)
                Semitones[k] = set.At((k - from) / (double)Max(1, to - from));
        }
        // Hard consonants make the vowel start higher, soft ones lower.
        for (var i = 0; i + 1 < line.Count; i++)
        {
            // The shift starts at 1.5 semitones up, or 1 down after a voiced consonant, and
            // shrinks to about 37% in 45 milliseconds. Notes set by hand are spared.
            if (line[i].Kind is not (PhoneKind.Stop or PhoneKind.Hiss) || line[i + 1].Semitones != null)
                continue;
            var from = Frame(line[i + 1].At);
            for (var k = from; k < Min(Frames, from + 150); k++)
                Semitones[k] += (line[i].Phone.Voice > 0 ? -1 : 1.5) * Exp(-(k - from) / 45.0);
        }
    }

    /// <summary>
    /// HissPitch, HissNarrowness and Trills are left out, so they change abruptly where one sound
    /// meets the next.
    /// </summary>
    void Smooth()
    {
        F1 = Smooth(F1, 34);
        F2 = Smooth(F2, 44);
        F3 = Smooth(F3, 46);
        Voice = Smooth(Voice, 13);
        Breath = Smooth(Breath, 13);
        Hiss = Smooth(Hiss, 15);
        Nose = Smooth(Nose, 70);
        NosePitch = Smooth(NosePitch, 12);
        Semitones = Smooth(Semitones, 42);
        Opening = Smooth(Opening, 48);
    }

    /// <summary>Smooths a track with two moving averages, which spread each value over <paramref name="width"/> milliseconds.</summary>
    static double[] Smooth(double[] track, int width)
    {
        // Each pass averages 2 * reach + 1 frames. A width of 44 gives a reach of 11 and a window
        // of 23, and two passes spread a value over 45 frames.
        var reach = Max(1, width / 4);
        for (var pass = 0; pass < 2; pass++)
        {
            var smooth = new double[track.Length];
            double sum = 0;
            var count = 0;
            // Starting before zero fills the running sum, so frame 0 already holds the average of
            // frames 0 to reach. Near the edges, count covers just the frames that exist.
            for (var i = -reach; i < track.Length; i++)
            {
                if (i + reach < track.Length)
                {
                    sum += track[i + reach];
                    count++;
                }
                if (i - reach - 1 >= 0)
                {
                    sum -= track[i - reach - 1];
                    count--;
                }
                if (i >= 0)
                    smooth[i] = sum / count;
            }
            track = smooth;
        }
        return track;
    }

    /// <summary>Lips move a little ahead of the sound and hold each shape long enough to be seen. Closed lips are never skipped.</summary>
    List<LipShape> MoveLips(double end)
    {
        const int ahead = 45,
            shortest = 45;
        var lips = new List<LipShape> { new(0, '_', 0) };
        for (var i = 0; i < line.Count; i++)
        {
            var sound = line[i];
            var at = Max(0, (int)(sound.At * 1000) - ahead);
            var shape = sound.Phone.Mouth == Phone.LikeNext ? (Neighbour(i, 1) ?? Phone.All['a']).Mouth : sound.Phone.Mouth;
            // The opening is read at the middle of the sound, from the smoothed track.
            var opening =
                shape == '_' || sound.Kind == PhoneKind.Silence
                    ? 0
                    : Opening[Min(Frames - 1, (int)((sound.At + sound.Seconds / 2) * 1000))];
            opening = Min(1, opening * (0.8 + 0.5 * mood.Effort));
            var last = lips[^1];
            // If the last shape began at 200 and this one at 230, a closed '_' or 'f' stays and
            // this one waits until 245. Any other shape is dropped and this one starts at 200.
            // Times therefore never run backwards, and the first closed shape is never removed.
            if (at - last.At < shortest && lips.Count > 1)
            {
                if (last.Shape is '_' or 'f')
                    at = last.At + shortest;
                else
                {
                    at = last.At;
                    lips.RemoveAt(lips.Count - 1);
                }
            }
            // The last entry is looked up again, because the removal above may have uncovered an
            // older one. An almost equal shape is merged into it.
            if (lips[^1].Shape != shape || Abs(lips[^1].Opening - opening) >= 0.12)
                lips.Add(new(at, shape, (float)opening));
        }
        // The mouth closes at the end, at least 50 milliseconds after the last shape.
        lips.Add(new(Max(lips[^1].At + 50, (int)(end * 1000) - 10), '_', 0));
        return lips;
    }
}
