/*
 * Measures the samples of clips fetched by name and of speech made from text, and compares them
 * with limits for loudness, endings, loop seams, lips and length. The constructor turns
 * Prepared.Folder to a new temporary folder before Launch.Begin. Dispose ends the session before
 * it puts the old folder back and deletes the temporary one.
 */
using Content;
using Engine.Synthesis;

namespace Tests;

/// The sounds as players hear them: loud enough, varied, free of clicks, and in time with the speaker's lips.
public class SoundLibraryTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so this still reads the old folder.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName,
        before = Prepared.Folder;

    public SoundLibraryTests()
    {
        Prepared.Folder = folder;
        Launch.Begin();
    }

    public void Dispose()
    {
        Session.End();
        Prepared.Folder = before;
        Directory.Delete(folder, recursive: true);
    }

    static AudioClip Clip(string name) => AudioClip.Named(name);

    /// <summary>
    /// Brings 16-bit samples into the range from -1 to 1, so 16384 becomes 0.5.
    /// </summary>
    static float[] Heard(AudioClip clip) => [.. clip.Samples.Select(s => s / 32768f)];

    [Theory]
    [InlineData("ui_hover", -33)]
    [InlineData("step_wood", -31)]
    [InlineData("vorla_mutter", -28)]
    [InlineData("ui_press", -27)]
    [InlineData("drawer", -25)]
    [InlineData("vorla_step_wood", -24)]
    [InlineData("coin", -24)]
    [InlineData("door_close", -21)]
    [InlineData("vorla_talk", -21)]
    [InlineData("slip", -20)]
    [InlineData("vorla_scold", -16)]
    [InlineData("vorla_scream", -15)]
    [InlineData("crash_dishes", -15)]
    [InlineData("explosion", -12)]
    public void Each_sound_is_as_loud_as_its_kind_in_every_variation(string name, double loudness)
    {
        var clip = Clip(name);
        Assert.InRange(clip.Variations.Length, 3, 9);
        Assert.All(
            clip.Variations,
            variation =>
            {
                var heard = Heard(variation);
                Assert.InRange(Loudness.Loudest(heard), loudness - 1, loudness + 1);
                // This holds only for a single channel, because the samples of all channels are
                // counted.
                Assert.Equal(variation.Seconds, heard.Length / (float)AudioClip.Rate, 0.001f);
                // A sound that breaks off away from zero clicks. The limit is about 65 steps of a
                // 16-bit sample.
                Assert.InRange(Math.Abs(heard[^1]), 0, 0.002f);
            }
        );
        Assert.NotEqual(clip.Variations[0].Samples, clip.Variations[1].Samples);
    }

    [Theory]
    [InlineData("clock_tick")]
    [InlineData("spray")]
    [InlineData("bees")]
    [InlineData("fridge_hum")]
    [InlineData("vorla_steps_run")]
    [InlineData("tv")]
    public void Loops_pass_their_seam_without_a_click(string name)
    {
        var clip = Clip(name);
        // The channels alternate in the samples. Only the first is kept, or a difference between
        // channels would look like a bend.
        var heard = Heard(clip).Where((_, i) => i % clip.Channels == 0).ToArray();
        // A click in a sound is a bend in its curve that is sharper than nearly all others.
        float Bend(int i) => Math.Abs(heard[i % heard.Length] - 2 * heard[(i + 1) % heard.Length] + heard[(i + 2) % heard.Length]);
        var bends = Enumerable.Range(0, heard.Length).Select(Bend).Order().ToArray();
        // Bend wraps round, so the first two of these three bends reach across the seam and the
        // third begins right behind it. They may be as sharp as the bend at 99.9 percent of the
        // sorted list. In very quiet loops that could be next to nothing, so 1/8192, four 16-bit
        // steps, is allowed in any case.
        Assert.InRange(Enumerable.Range(heard.Length - 2, 3).Max(Bend), 0, Math.Max(bends[(int)(bends.Length * 0.999)], 1 / 8192f));
    }

    [Fact]
    public void The_mouth_makes_the_sounds_that_are_heard()
    {
        var line = SoundLibrary.Line("vorla", "Who moved my lipstick?");
        Assert.Equal("Who moved my lipstick?", line.Caption);
        Assert.Equal(SoundLibrary.Line("vorla", "Who moved my lipstick?").Samples, line.Samples);
        Assert.Equal(line.Lips.OrderBy(l => l.At), line.Lips);
        // Lips are timed in milliseconds, the clip in seconds.
        Assert.InRange(line.Lips[^1].At, 0, line.Seconds * 1000);
        Assert.Equal(('_', 0f), (line.Lips[^1].Shape, line.Lips[^1].Opening));

        var spoken = new Utterance(new Person("she f205 t1 s1 : ma"), new Mood("plain t0>0 a0 s1 e.5 h1 -20"), "mamofami", "test");
        // Each m closes the lips, the f has a shape of its own, the i is shown as e, and a closed
        // mouth ends the word.
        Assert.Equal("_a_ofa_e_", string.Concat(spoken.Lips.Select(l => l.Shape)));
        var sound = spoken.Render();
        // Closed lips muffle the bright part of the voice.
        double Bright(LipShape lip) => Enumerable.Range((lip.At + 65) * 44, 25 * 44).Average(i => Math.Pow(sound[i] - sound[i + 1], 2));
        // Bright averages the squared steps between neighbouring samples over 25 ms, from 65 ms
        // after the lips change, at 44 samples a millisecond. Take(8) leaves out the ninth shape,
        // the closed mouth at the end. The brightest closed moment is held against the dullest
        // open one, so no average can hide a bad one.
        double shut = spoken.Lips.Take(8).Where(l => l.Shape == '_').Max(Bright),
            open = spoken.Lips.Where(l => l.Shape is 'a' or 'o').Min(Bright);
        Assert.True(open > 3 * shut, $"{open} {shut}");
    }

    [Fact]
    public void Layers_of_one_music_have_one_length()
    {
        // Distinct leaves one value only if the lengths are exactly equal; layers that differ
        // would drift apart when they loop together.
        var layers = new[] { "music_sneak", "music_sneak_1", "music_sneak_2" }.Select(name => Clip(name).Seconds).Distinct();
        Assert.Single(layers);
        Assert.All(new[] { "menu", "chase", "win", "fail", "halloween" }, theme => Assert.True(Clip("music_" + theme).Seconds > 30));
    }
}
