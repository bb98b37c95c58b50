namespace Whiskrun;

/// <summary>The teacher's voice, which reads out her letter to the cat.
/// It pauses for a second before each line, and never cuts a line short.</summary>
public class BaseVoiceOverManager : Component
{
    public static BaseVoiceOverManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Null means the source on this object.</summary>
    public AudioSource? audioSrc;

    AudioSource Voice => audioSrc ??= Get<AudioSource>()!;

    protected override void OnWake() => instance ??= this;

    public void PlayAudioClip(AudioClip line)
    {
        if (Voice.IsPlaying)
            return;
        Voice.Clip = line;
        PlayBaseAudio();
    }

    public void PlayBaseAudio() => Later(nameof(Speak), 1);

    void Speak() => Voice.Play();
}
