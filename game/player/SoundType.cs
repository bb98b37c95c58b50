/// <summary>The occasions on which an item or the player makes a sound.</summary>
public enum SoundType
{
    THROW_NOISE,
    APPLY_SOUND,
    PERISH_SOUND,
    ON_APPLY_SOUND,
    ON_INTERACT,
    WALK,
    RUN,
    JUMP_VOICE,
    FALL_VOICE,
    HURT,
}

public enum AudioPlayType
{
    PLAY_ONE_SHOT,
    LOOP_SOUND,
}

/// <summary>An entry in the sound list of an item or of the player.</summary>
public class AudioClipType
{
    public string name = "";
    public AudioClip? audioClip;
    public SoundType clipType;
    public AudioPlayType audioPlayType;

    /// <summary>How long a looping sound lasts, in seconds.</summary>
    public float loopTime;
}
