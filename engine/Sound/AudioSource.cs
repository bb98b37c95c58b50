using System.Numerics;

namespace Engine;

/// <summary>Where a sound comes from.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip;
    public float Volume = 1, Pitch = 1;
    public bool Loop, PlaysOnWake, IsMute;

    /// <summary>Heard from its place in the world; otherwise everywhere alike.</summary>
    public bool InSpace;

    /// <summary>Full loudness up to the first distance, silence from the second.</summary>
    public float NearDistance = 1, FarDistance = 18;

    public bool IsPlaying => false;
    public float At => 0;

    /// <summary>Plays <see cref="Clip"/> from its start.</summary>
    public void Play() => throw new NotImplementedException();

    /// <summary>Plays a clip once over whatever runs; it sounds to its end even if the object is switched off.</summary>
    public void PlayOnce(AudioClip? clip, float volume = 1) => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();
}

/// <summary>Speaks clips and moves the mouth of the face below it with their lips.</summary>
public sealed class Speech : Component
{
    public AudioSource? Source;
    public AudioClip? Current => null;
    public bool IsSpeaking => false;

    /// <summary>The mouth shape now (_ a e o u f) and how far it is open, 0 to 1.</summary>
    public (char Shape, float Opening) Mouth => ('_', 0);

    public void Say(AudioClip? line) => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
}

/// <summary>Sounds that need no object, and what holds for all.</summary>
public static class Sound
{
    /// <summary>Holds all sounds where they are.</summary>
    public static bool IsPaused { get; set; }

    public static float Volume { get; set; } = 1;

    public static void Play(AudioClip? clip, float volume = 1) => throw new NotImplementedException();
    public static void PlayAt(AudioClip? clip, Vector3 position, float volume = 1) => throw new NotImplementedException();
}

static class Sounds
{
    public static void Frame() { }
}
