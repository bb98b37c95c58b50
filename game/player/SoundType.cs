/// <summary>When a sound of an item or of the player is played.</summary>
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

/// <summary>One sound in the list of an item or of the player.</summary>
public class AudioClipType
{
    public string name = "";
    public AudioClip? audioClip;
    public SoundType clipType;
    public AudioPlayType audioPlayType;

    /// <summary>Seconds that a looping sound lasts.</summary>
    public float loopTime;
}
