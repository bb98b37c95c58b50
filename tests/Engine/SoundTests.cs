/*
 * Tests sources, speech, rooms and music by stepping the game and looking at their state or at
 * recorded sound. Tests without Sound.OpenRecorder check state and timing alone; the others let
 * Sound.Record fill buffers in which left and right samples alternate. Tone makes sine clips,
 * Source and Humming place them in the world, and Listen steps the game while it measures each
 * ear. Reading Samples beforehand makes a clip's data at once, since playing doesn't wait for it.
 * Dispose closes the sound before it ends the session.
 */
using Engine.Synthesis;
using static Tests.Rig;

namespace Tests;

/// Which sounds play, for how long, and how much of them reaches the ears.
public class SoundTests : IDisposable
{
    public SoundTests() => Session.Begin([], []);

    public void Dispose()
    {
        Sound.Close();
        Session.End();
    }

    static AudioClip Tone(float seconds, float hertz = 440, Action? made = null) =>
        new(
            $"tone {hertz}",
            seconds,
            () =>
            {
                made?.Invoke();
                return
                [
                    .. Enumerable
                        .Range(0, (int)(seconds * AudioClip.Rate))
                        .Select(i => (short)(8000 * MathF.Sin(i * hertz * MathF.Tau / AudioClip.Rate))),
                ];
            }
        )
        {
            Echo = 0,
        };

    static AudioSource Source(AudioClip? clip, Action<AudioSource>? fill = null)
    {
        var made = new SceneObject("radio");
        // The source is filled before its object enters the world, so clip and PlaysOnWake are set
        // by the time it wakes.
        var source = made.Add<AudioSource>(s =>
        {
            s.Clip = clip;
            fill?.Invoke(s);
        });
        World.Place(made);
        return source;
    }

    /// A source in the world that plays its clip without end.
    static AudioSource Humming(AudioClip clip) => Source(clip, source => source.InSpace = source.Loop = true);

    [Theory]
    [InlineData("nothing", 30)]
    [InlineData("time stands still", 30)]
    [InlineData("twice as fast", 15)]
    [InlineData("held for 10 steps", 40)]
    [InlineData("all held for 10 steps", 40)]
    [InlineData("object off and on", 5)]
    [InlineData("source off and on", 5)]
    [InlineData("another clip set", 5)]
    [InlineData("stopped", 5)]
    [InlineData("loop", 99)]
    public void A_clip_takes_its_time_without_a_device(string what, int stepsItTakes)
    {
        var wasMade = false;
        // With PlaysOnWake the source would start over when its object is switched on again, so it
        // is off in that case; the case of the source itself clears it further down.
        var source = Source(Tone(1, made: () => wasMade = true), s => s.PlaysOnWake = what != "object off and on");
        source.Play();
        source.Loop = what == "loop";
        if (what == "time stands still")
            Time.Hold(source, 0);
        if (what == "twice as fast")
            source.Pitch = 2;

        var lasted = 0;
        for (var step = 0; step < 99; step++)
        {
            // Five steps have been played here. A pause from step 5 to step 15 moves the end from
            // 30 to 40.
            if (step == 5)
            {
                if (what.StartsWith("held"))
                    source.Pause();
                if (what.StartsWith("all held"))
                    Sound.IsPaused = true;
                if (what.StartsWith("object off"))
                    source.Object.Active = false;
                if (what.StartsWith("source off"))
                {
                    source.PlaysOnWake = false;
                    source.Enabled = false;
                }
                if (what == "another clip set")
                    source.Clip = Tone(9);
                if (what == "stopped")
                    source.Stop();
                source.Object.Active = source.Enabled = true;
            }
            if (step == 15)
            {
                if (what.StartsWith("held"))
                    source.Resume();
                Sound.IsPaused = false;
            }
            // Keeps the last step in which it still played, so a gap before that doesn't show; 99
            // means that it was still playing at the end.
            if (source.IsPlaying || what.StartsWith("held") && step is >= 5 and < 15)
                lasted = step + 1;
            GameLoop.Step();
        }
        Assert.Equal(stepsItTakes, lasted);
        // Without a device the length given to the clip is enough, and its samples must not be
        // made.
        Assert.False(wasMade);
    }

    [Fact]
    public void The_mouth_follows_the_line_through_a_pause()
    {
        var teacher = new SceneObject("teacher");
        var voice = new SceneObject("voice");
        voice.SetParent(teacher);
        voice.Add<AudioSource>();
        var speech = teacher.Add<Speech>();
        World.Place(teacher);
        var line = new AudioClip("line", 1, () => []) { Lips = [new(0, '_', 0), new(200, 'a', 0.9f), new(600, 'o', 0.5f)] };

        speech.Say(line);
        Assert.Equal(('_', 0), speech.Mouth);
        // Eight steps are about 267 ms, past the a at 200. The pause adds nothing, 12 more steps
        // make 667 ms, past the o at 600, and the last 12 go beyond the clip's one second.
        Steps(8);
        Assert.Equal(('a', 0.9f), speech.Mouth);
        speech.Pause();
        Steps(30);
        Assert.Equal((false, '_'), (speech.IsSpeaking, speech.Mouth.Shape));
        speech.Resume();
        Steps(12);
        Assert.Equal(('o', 0.5f), speech.Mouth);
        Steps(12);
        Assert.Equal((false, '_'), (speech.IsSpeaking, speech.Mouth.Shape));
        Assert.Same(line, speech.Current);
        // A line that has run out stays Current, but resuming doesn't start it over.
        speech.Resume();
        Assert.False(speech.IsSpeaking);
    }

    [Fact]
    public void No_variation_is_heard_twice_running()
    {
        var speaker = World.Place(new SceneObject("parrot"));
        speaker.Add<AudioSource>();
        var speech = speaker.Add<Speech>();
        // Each variation has its own mouth shape from its very start, so Mouth tells which one was
        // chosen.
        var lines = new AudioClip("lines", [.. "aeo".Select(mouth => new AudioClip("line", 0.1f, () => []) { Lips = [new(0, mouth, 1)] })]);
        var said = "";
        for (var i = 0; i < 60; i++)
        {
            speech.Say(lines);
            said += speech.Mouth.Shape;
            // One step is shorter than the line's 0.1 s, so each new line cuts off the one before.
            Steps(1);
        }
        Assert.DoesNotMatch("aa|ee|oo", said);
        Assert.Equal(3, said.Distinct().Count());
    }

    /// How loud the sound is in each ear during the next steps of the game.
    static (float Left, float Right) Listen(int steps = 6)
    {
        // One step's worth of sound: a thirtieth of a second for two ears.
        var stretch = new float[2 * AudioClip.Rate / 30];
        float left = 0,
            right = 0;
        for (var step = 0; step < steps; step++)
        {
            GameLoop.Step();
            Sound.Record(stretch);
            for (var i = 0; i < stretch.Length; i += 2)
            {
                left += stretch[i] * stretch[i];
                right += stretch[i + 1] * stretch[i + 1];
            }
        }
        // The sum is divided by the steps and not by the samples, so these values can be compared
        // with each other but are no usual sample levels.
        return (MathF.Sqrt(left / steps), MathF.Sqrt(right / steps));
    }

    [Fact]
    public void A_place_is_heard_by_side_distance_and_door()
    {
        Sound.OpenRecorder();
        Sound.Listener = World.Place(new SceneObject("ears"));
        Room MakeRoom(float x)
        {
            var made = new SceneObject("room");
            var room = made.Add(new Room { Space = new(new(-3, 0, -3), new(3, 3, 3)) });
            World.Place(made, new(x, 0, 0));
            return room;
        }
        // One room reaches from x = -3 to 3, the other from 3.2 to 9.2, with the thickness of a
        // wall between.
        Room here = MakeRoom(0),
            there = MakeRoom(6.2f);
        var leaf = World.Place(new SceneObject("leaf"));
        World
            .Place(new SceneObject("door"))
            .Add(
                new Opening
                {
                    From = here,
                    To = there,
                    Leaf = leaf,
                }
            );
        var tone = Tone(9, 1500);
        _ = tone.Samples;

        var source = Humming(tone);
        source.Play();
        source.Position = new(2.5f, 0, 0);
        // The result is thrown away, so that the volumes can settle at the new place before the
        // next call measures them.
        Listen();
        var near = Listen();
        Assert.True(near.Right > 1.5f * near.Left, $"{near}");

        // The source is now in the other room and is heard through the opening, first with the
        // leaf turned aside and then with it shut.
        source.Position = new(4, 0, 0);
        leaf.Angles = new(0, 90, 0);
        Listen(12);
        var open = Listen();
        leaf.Angles = default;
        Listen(12);
        var shut = Listen();
        Assert.True(near.Right > open.Right && open.Right > 4 * shut.Right && shut.Right > 0, $"{near} {open} {shut}");

        source.Position = new(40, 0, 0);
        Listen(60);
        Assert.InRange(Listen().Left, 0, 1e-6f);
    }

    [Fact]
    public void What_is_heard_everywhere_is_as_loud_as_it_was_made()
    {
        Sound.OpenRecorder();
        var tone = Tone(2, 1000);
        var made = Loudness.Loudest([.. tone.Samples.Select(sample => sample / 32768f)]);
        Sound.Play(tone);
        GameLoop.Step();
        var heard = new float[AudioClip.Rate * 2];
        Sound.Record(heard);
        float[] left = [.. heard.Where((_, i) => i % 2 == 0)],
            right = [.. heard.Where((_, i) => i % 2 == 1)];
        Assert.InRange(Loudness.Loudest(left, right), made - 1, made + 1);
    }

    [Fact]
    public void A_sound_played_once_runs_to_its_end_though_its_object_is_off_and_pauses_do_not_click()
    {
        Sound.OpenRecorder();
        Sound.Listener = new SceneObject();
        var tone = Tone(1, 60);
        _ = tone.Samples;
        var source = Source(tone);
        source.Object.Active = false;
        // An inactive object keeps Play silent, while PlayOnce below is heard.
        source.Play();
        Assert.Equal((0, 0), Listen());
        source.PlayOnce(tone);
        Assert.True(Listen().Left > 0);

        var sound = new float[2 * AudioClip.Rate / 30];
        float before = 0,
            steepest = 0;
        for (var step = 0; step < 30; step++)
        {
            Sound.IsPaused = step is > 3 and < 8;
            GameLoop.Step();
            Sound.Record(sound);
            for (var i = 0; i < sound.Length; i += 2)
            {
                if (step > 0 || i > 0)
                    steepest = MathF.Max(steepest, MathF.Abs(sound[i] - before));
                before = sound[i];
            }
        }
        // The lower bound shows that a tone was heard, the upper one that pausing makes no jump:
        // cut off at full swing, this tone of 8000 out of 32768 could jump by 0.24.
        Assert.InRange(steepest, 0.0005f, 0.006f);
        // After 6 steps in Listen and 30 here, 4 of them paused, 32 have been played, more than
        // the clip's 30, so the sound has ended.
        Assert.Equal(0, before, tolerance: 1e-6);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Layers_of_music_keep_step_and_rise_with_danger()
    {
        // Two layers that cancel each other out as long as they play in step.
        short[] Wave(int sign) => [.. Enumerable.Range(0, 2 * AudioClip.Rate).Select(i => (short)(sign * 6000 * MathF.Sin(i * 0.11f)))];
        using var second = new ManualResetEventSlim();
        Resources.Register("Sounds/music_test", () => new AudioClip("a", 2, () => Wave(1)));
        Resources.Register(
            "Sounds/music_test_1",
            () =>
                new AudioClip(
                    "b",
                    2,
                    () =>
                    {
                        // Holds back the second layer while the game plays the first, so these
                        // samples must be made on another thread than the game's.
                        second.Wait();
                        return Wave(-1);
                    }
                )
        );
        Sound.OpenRecorder();
        Sound.Listener = new SceneObject();
        _ = Resources.Get<AudioClip>("Sounds/music_test")!.Samples;
        Music.Play("test", fade: 0.1f);
        Listen(10);
        var calm = Listen();
        second.Set();
        // Returns once the second layer is made; it then has to join at the place that the first
        // has reached.
        _ = Resources.Get<AudioClip>("Sounds/music_test_1")!.Samples;
        Music.Danger = 1;
        Listen(10);
        var danger = Listen();
        // In step, the two layers cancel out. A layer one sample late is off by 0.11 radians and
        // would leave about 11 percent, well over the 1 percent allowed.
        Assert.True(calm.Left > 1 && danger.Left < 0.01f * calm.Left, $"{calm} {danger}");

        Music.Stop(0.1f);
        // The fade takes three steps, so ten are enough for complete silence.
        Listen(10);
        Assert.Equal((0, 0), Listen());
    }

    [Theory]
    [InlineData(1e6f)]
    [InlineData(-2)]
    [InlineData(float.NaN)]
    public void No_pitch_reads_beyond_the_samples(float pitch)
    {
        Sound.OpenRecorder();
        var tone = Tone(0.2f);
        _ = tone.Samples;
        Source(
                tone,
                s =>
                {
                    s.Loop = true;
                    s.Pitch = pitch;
                }
            )
            .Play();
        // A single infinite or NaN sample would spread into the sum of squares and show here.
        Assert.True(float.IsFinite(Listen(30).Left));
    }

    [Fact]
    public void Steady_sound_allocates_nothing()
    {
        Sound.OpenRecorder();
        Sound.Listener = World.Place(new SceneObject("ears"));
        var tone = Tone(0.2f);
        _ = tone.Samples;
        var source = Humming(tone);
        source.Play();
        var stretch = new float[2 * AudioClip.Rate / 30];
        void Play()
        {
            source.PlayOnce(tone);
            GameLoop.Step();
            Sound.Record(stretch);
        }
        // The first rounds may still allocate while buffers grow and code runs for the first time;
        // only the 60 after them are measured. Each clip lasts six steps and a new one starts at
        // each step, so several play at once.
        for (var i = 0; i < 60; i++)
            Play();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 60; i++)
            Play();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
