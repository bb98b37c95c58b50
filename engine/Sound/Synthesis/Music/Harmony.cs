/*
 * Tells basses and accompanists which keys to play at a time, counted in eighths from the start of
 * the part. The constructor lists the chords in order of time, and each request uses the latest
 * one that has begun. Voicings are worked out once per home key and kept.
 */
namespace Engine.Synthesis;

/// <summary>The chords of one part of a piece of music, for basses and accompanists to play from.</summary>
sealed class Harmony
{
    readonly List<(double At, Chord Chord)> chords = [];
    readonly Dictionary<double, int[][]> voices = [];

    /// <param name="next">The bars that follow, so that the bass can lead into them.</param>
    public Harmony(string[] bars, string[] next, int bar)
    {
        for (var i = 0; i <= bars.Length; i++)
        {
            // The extra round adds the first bar of the next part, so that one must have chords.
            var names = (i < bars.Length ? bars[i] : next[0]).Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var k = 0; k < names.Length; k++)
                chords.Add((i * bar + k * bar / (double)names.Length, new(names[k])));
        }
    }

    int IndexAt(double at) => chords.FindLastIndex(c => c.At <= at + 1e-6);

    public int[] Bass(char sign, double at, double home)
    {
        var index = IndexAt(at);
        var chord = chords[index].Chord;
        var low = Near(chord.Bass, home);
        if (sign == 'a')
        {
            // One semitone short of the next bass: from 38 to 43 it plays 42. An unchanged bass
            // gives one above.
            var goal = Near(chords[Math.Min(index + 1, chords.Count - 1)].Chord.Bass, home);
            return [goal > low ? goal - 1 : goal + 1];
        }
        return
        [
            sign switch
            {
                '8' => low + 12,
                '3' or '5' or '7' => Near((chord.Root + chord.Step(sign - '0')) % 12, home + 2),
                _ => low,
            },
        ];
    }

    public int[] Tones(char sign, double at, double home)
    {
        if (!voices.TryGetValue(home, out var all))
        {
            all = new int[chords.Count][];
            for (var i = 0; i < all.Length; i++)
                all[i] = chords[i].Chord.Voices(home, i == 0 ? null : all[i - 1]);
            voices[home] = all;
        }
        var tones = all[IndexAt(at)];
        // Sign 5 gives index 1, an octave up. Other signs return the stored array itself, so
        // callers mustn't change it.
        return char.IsDigit(sign) ? [tones[(sign - '1') % 3] + 12 * ((sign - '1') / 3)] : tones;
    }

    /// <summary>
    /// The result lies from 6 below home to 5 above: tone 7 near 41 is 43.
    /// </summary>
    static int Near(int tone, double home) => (int)home - 6 + ((tone - (int)home + 6) % 12 + 12) % 12;
}
