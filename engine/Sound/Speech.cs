namespace Engine;

/// <summary>Speaks clips and reports the mouth shapes that go with them.</summary>
public sealed class Speech : Component
{
    /// <summary>The source of the voice. If none is set, uses the source on the first child, or else the one on this object.</summary>
    public AudioSource? Source;

    AudioSource? Voice =>
        Source.Exists()
            ? Source
            : Source = (Object.ChildCount > 0 ? Object.Child(0).Get<AudioSource>() : null) ?? Object.Get<AudioSource>();

    /// <summary>The line spoken last, even if it is over.</summary>
    public AudioClip? Current { get; private set; }

    public bool IsSpeaking => Current != null && Voice is { IsPlaying: true } voice && voice.Clip == Current;
    public bool IsPaused { get; private set; }

    /// <summary>The current mouth shape (_ a e o u f) and how far the mouth is open, 0 to 1.</summary>
    public (char Shape, float Opening) Mouth
    {
        get
        {
            if (!IsSpeaking || Voice!.Heard is not { } heard)
                return ('_', 0);
            var at = Voice.At * 1000;
            if (heard.Lips.Length == 0)
                return Murmur(at);
            var now = 0;
            while (now + 1 < heard.Lips.Length && heard.Lips[now + 1].At <= at)
                now++;
            return (heard.Lips[now].Shape, heard.Lips[now].Opening);
        }
    }

    /// <summary>Moves the mouth for a sound without known lip shapes.</summary>
    static (char, float) Murmur(float at) => ((int)(at / 170) % 2 == 0 ? 'a' : 'e', 0.35f + 0.35f * MathF.Sin(at / 55));

    /// <summary>Stops the previous line and speaks this one from the start.</summary>
    public void Say(AudioClip? line)
    {
        Stop();
        Current = line;
        Play();
    }

    /// <summary>Continues after a pause, or speaks the last line again.</summary>
    public void Play()
    {
        if (Voice is not { } voice)
            return;
        if (IsPaused && voice.Clip == Current)
            voice.Resume();
        else
        {
            voice.Clip = Current;
            voice.Play();
        }
        IsPaused = false;
    }

    public void Pause()
    {
        if (!IsSpeaking)
            return;
        Voice!.Pause();
        IsPaused = true;
    }

    /// <summary>Continues after a pause. Otherwise it does nothing.</summary>
    public void Resume()
    {
        if (IsPaused)
            Play();
    }

    public void Stop()
    {
        IsPaused = false;
        if (Voice is { } voice && voice.Clip == Current)
            voice.Stop();
    }
}
