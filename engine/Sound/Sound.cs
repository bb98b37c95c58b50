using System.Numerics;

namespace Engine;

/// <summary>Plays sounds that need no object, and holds the settings for all sounds.</summary>
public static class Sound
{
    /// <summary>True while all sounds are paused, except those of sources that ignore the pause.</summary>
    public static bool IsPaused { get; set; }

    public static float Volume { get; set; } = 1;

    /// <summary>True if there is a device to hear the sounds. Without one, clips are silent but last just as long.</summary>
    public static bool IsHeard => Speaker.IsOpen;

    /// <summary>The object that hears the sounds: the main camera, unless another object is set.</summary>
    public static SceneObject? Listener { get; set; }

    /// <param name="ignoresPause">True for a sound that is heard while all others are paused, like the clicks of a pause screen.</param>
    public static void Play(AudioClip? clip, float volume = 1, bool ignoresPause = false)
    {
        if (clip == null)
            return;
        var playback = Sounds.Start(clip);
        playback.Volume = volume;
        playback.IgnoresPause = ignoresPause;
    }

    public static void PlayAt(AudioClip? clip, Vector3 position, float volume = 1)
    {
        if (clip == null)
            return;
        var playback = Sounds.Start(clip);
        playback.Volume = volume;
        playback.InSpace = true;
        playback.Place = position;
    }

    /// <summary>
    /// Opens the sound device, if there is one. Without one the game is silent, but every clip lasts just as long.
    /// </summary>
    public static void Open() => Speaker.Open();

    public static void Close() => Speaker.Close();

    /// <summary>Plays into memory instead of on a device. After each step, call <see cref="Record"/> to get the sound.</summary>
    public static void OpenRecorder() => Speaker.OpenRecorder();

    /// <summary>Fills the buffer with what is heard next, left and right samples alternating, at <see cref="AudioClip.Rate"/>.</summary>
    public static void Record(Span<float> stereo) => Speaker.Mixer.Fill(stereo);

    internal static void Reset()
    {
        IsPaused = false;
        Volume = 1;
        Listener = null;
    }
}
