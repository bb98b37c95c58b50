/*
 * Mixes the notes of one score layer into two finished channels. Each player or drum first gets a
 * mono track of its own, which is measured, panned into both ears and sent, by its echo, to one
 * reverb they share. The radio tone, the loop or fade and the final loudness follow only when
 * everything is mixed, because they work on the whole sound.
 */
using static System.Math;

namespace Engine.Synthesis;

/// <summary>The players and drums on a stage. They turn scores into sound.</summary>
public sealed class Band(IReadOnlyDictionary<string, Musician> players, IReadOnlyDictionary<string, Effect> drums)
{
    /// <summary>Returns one layer in stereo. Whatever still rings at the end of a loop is mixed into its beginning.</summary>
    public float[][] Play(Score score, int layer)
    {
        var count = Wave.Samples(score.Written);
        var length = count + Wave.Samples(Score.RingsOn);
        float[] left = new float[length],
            right = new float[length],
            stage = new float[length];
        // An unknown name gets key 60 here, so that the check below can name both player and score
        // in its error.
        var tracks = score.Notes(layer, name => players.TryGetValue(name, out var player) ? player.Home : 60);
        foreach (var ((name, role, level), notes) in tracks)
        {
            var track = new float[length];
            var dice = new Dice(score.Name + name + role, layer);
            double side,
                echo;
            if (role == "beat")
            {
                // The code of the last letter picks one of five places from -0.32 to 0.32: k is
                // 107, 107 % 5 = 2, so it stands in the middle.
                side = name[^1] % 5 * 0.16 - 0.32;
                echo = 0.22;
                Drum(name, notes, track, dice);
            }
            else
            {
                if (!players.TryGetValue(name, out var player))
                    throw new FormatException($"Nobody called {name} plays in {score.Name}");
                side = player.Side;
                echo = player.Echo;
                player.Play(notes, track, dice);
            }
            // The players are balanced by how loud people find them, not by their peaks.
            var gain = Wave.FromDecibels(-24 + level - Loudness.Whole(track));
            // The squares of both factors add up to 2 at any angle: side 0 gives 1 and 1, side -1
            // gives 1.41 and 0.
            var angle = (side + 1) * PI / 4;
            Wave.Add(left, track, 0, gain * Cos(angle) * Sqrt(2));
            Wave.Add(right, track, 0, gain * Sin(angle) * Sqrt(2));
            Wave.Add(stage, track, 0, gain * echo);
        }
        new Reverb(Space.Stage).Add(stage, left, right);

        float[][] ears = [left, right];
        if (score.IsRadio)
            foreach (var ear in ears)
                Narrow(ear);
        ears = score.Loops ? [.. ears.Select(e => Wave.Loop(e, count, isNoise: false))] : [.. ears.Select(e => Wave.Fade(e, 0, 1.2))];
        // This must follow the loop or fade, which changes the loudness. It alters the arrays in
        // place.
        Loudness.Set(score.Loudness[layer], isLong: score.Loops, ears);
        return ears;
    }

    void Drum(string name, List<Note> notes, float[] track, Dice dice)
    {
        if (!drums.TryGetValue(name, out var drum))
            throw new FormatException($"There is no drum \"{name}\"");
        var strokes = Enumerable.Range(0, drum.Variations).Select(drum.Dry).ToArray();
        foreach (var stroke in strokes)
            Wave.Scale(stroke, 0.5 / Max(1e-6, Wave.Peak(stroke)));
        var last = 0;
        foreach (var note in notes)
        {
            // Never the same stroke twice in a row if there are several: with four, the step is 1
            // to 3, so 1 leads to 2, 3 or 0.
            last = (last + 1 + dice.Below(strokes.Length - 1)) % strokes.Length;
            Wave.Add(track, strokes[last], Wave.Samples(note.At), note.Strength * note.Strength);
        }
    }

    /// <summary>Makes music sound like a small loudspeaker in a wooden box.</summary>
    static void Narrow(float[] sound)
    {
        // The first two cut what is below them, the others what is above. They carry state, so
        // each ear needs its own set.
        OnePole low = new(380),
            lower = new(300),
            high = new(2600),
            higher = new(3400);
        for (var i = 0; i < sound.Length; i++)
            sound[i] = (float)Wave.Soften(2.5 * higher.Low(high.Low(lower.High(low.High(sound[i])))));
    }
}
