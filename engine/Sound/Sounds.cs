using System.Numerics;

namespace Engine;

/// <summary>A clip that is being played, with or without a source. Its position follows the game's steps, not the sound device.</summary>
sealed class Playback
{
    public AudioClip Asked = null!,
        Clip = null!;
    public AudioSource? Source;
    public double At;
    public float Volume = 1,
        Pitch = 1;

    /// <summary>True for the source's own clip, false for a clip played over it.</summary>
    public bool IsMain;

    public bool IsHeld,
        IsOver,
        Loops,
        IgnoresPause,
        IsMusic;
    public bool InSpace;
    public Vector3 Place;
    public float Near = 1,
        Far = 18;

    /// <summary>The clip's channel in the mixer, or null while it has none.</summary>
    public Channel? Channel;

    /// <summary>The first layer of the same piece of music, which the others stay in time with.</summary>
    public Playback? Leader;

    public float Seconds => Asked.Seconds;
}

/// <summary>
/// All sounds that are playing. Keeps track of their positions even in silent play, and tells the mixer what to do if there is a device.
/// </summary>
static class Sounds
{
    /// The highest pitch allowed. A downloaded chapter could ask for any pitch, and the mixer has no time to check it.
    const float Highest = 16;

    static readonly List<Playback> playing = [];
    static readonly Stack<Playback> spare = [];

    public static Playback Start(AudioClip clip, AudioSource? source = null, bool isMain = false)
    {
        if (!spare.TryPop(out var playback))
            playback = new();
        playback.Asked = clip;
        playback.Clip = clip.Next();
        playback.Source = source;
        playback.IsMain = isMain;
        playback.At = 0;
        playback.Volume = 1;
        playback.Pitch = 1;
        playback.IsHeld = false;
        playback.IsOver = false;
        playback.Loops = false;
        playback.IgnoresPause = false;
        playback.IsMusic = false;
        playback.InSpace = false;
        playback.Near = 1;
        playback.Far = 18;
        playback.Leader = null;
        playing.Add(playback);
        return playback;
    }

    public static void EndOneShots(AudioSource source)
    {
        foreach (var playback in playing)
            if (playback.Source == source && !playback.IsMain)
                playback.IsOver = true;
    }

    /// <summary>Runs once per step, after all callbacks.</summary>
    public static void Frame()
    {
        Music.Frame();
        if (Speaker.IsOpen)
            Hearing.BeginStep();
        var kept = 0;
        for (var i = 0; i < playing.Count; i++)
        {
            var playback = playing[i];
            Follow(playback);
            if (Speaker.IsOpen)
                Hearing.Show(playback);
            Advance(playback);
            if (playback.IsOver)
                Forget(playback);
            else
                playing[kept++] = playback;
        }
        playing.RemoveRange(kept, playing.Count - kept);
    }

    /// <summary>
    /// Updates a playing clip from the settings of its source. After the source is destroyed, the sound carries on unchanged.
    /// </summary>
    static void Follow(Playback playback)
    {
        if (playback.Source is not { IsDestroyed: false } source)
            return;
        if (playback.IsMain)
        {
            playback.Loops = source.Loop;
            if (source.Clip != playback.Asked)
                playback.IsOver = true;
        }
        playback.Pitch = source.Pitch > 0 ? MathF.Min(source.Pitch, Highest) : 0;
        playback.IgnoresPause = source.IgnoresPause;
        playback.InSpace = source.InSpace;
        playback.Near = source.NearDistance;
        playback.Far = source.FarDistance;
        if (playback.InSpace)
            playback.Place = source.Position;
    }

    public static bool IsWaiting(Playback playback) => playback.IsHeld || Sound.IsPaused && !playback.IgnoresPause;

    static void Advance(Playback playback)
    {
        if (IsWaiting(playback))
            return;
        playback.At += Time.RealDelta * playback.Pitch;
        if (playback.At < playback.Seconds - 1e-4)
            return;
        if (playback.Loops && playback.Seconds > 0)
            playback.At %= playback.Seconds;
        else
            playback.IsOver = true;
    }

    static void Forget(Playback playback)
    {
        playback.Source?.Ended(playback);
        playback.Channel?.Release(playback);
        playback.Source = null;
        playback.Channel = null;
        playback.Leader = null;
        spare.Push(playback);
    }

    /// <summary>Ends all sounds when a new game begins.</summary>
    internal static void Clear()
    {
        foreach (var playback in playing)
            Forget(playback);
        playing.Clear();
        Sound.Reset();
        Music.Reset();
        Acoustics.Forget();
    }
}
