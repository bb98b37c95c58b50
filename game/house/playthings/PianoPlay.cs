namespace Gloomhall_5;

/// <summary>The piano that nobody is allowed to touch. It plays one of its phrases.</summary>
public class PianoPlay : EnvironmentInteractable
{
    const int Once = 0,
        Looping = 1;

    public AudioClip[] PianoSounds = [];

    /// <summary>0 plays the phrase once, 1 repeats it.</summary>
    public int audioType;

    /// <summary>Seconds until the piano falls silent: the first when a phrase is played once, the second when it repeats.</summary>
    public float TimeToDisableSoundRange,
        LoopDisableSoundRange;

    public override void OnInteraction()
    {
        if (objectCollider.Exists())
            objectCollider.Enabled = isIterative;
        if (!_audioSource.Exists() || PianoSounds.Length == 0)
            return;
        _audioSource.Clip = Chance.Of(PianoSounds);
        _audioSource.Enabled = true;
        _audioSource.Loop = audioType == Looping;
        _audioSource.Play();

        // Cancels the silence that was due after the previous phrase, because it would cut this phrase short.
        Cancel(nameof(DisableSoundRangeCollider));
        if (audioType is Once or Looping)
            Later(nameof(DisableSoundRangeCollider), audioType == Looping ? LoopDisableSoundRange : TimeToDisableSoundRange);
    }

    public void DisableSoundRangeCollider()
    {
        if (_audioSource.Exists())
            _audioSource.Enabled = false;
    }
}
