namespace Whiskrun;

/// <summary>A voice from off the picture. It takes a second's breath before each line, and lets none cut another short.</summary>
public class BaseVoiceOverManager : Component
{
    public static BaseVoiceOverManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>The one on its own object, unless another is set.</summary>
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
