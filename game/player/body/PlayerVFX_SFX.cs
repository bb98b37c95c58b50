/// <summary>What power-ups of the flag-capture game switch on around the player.</summary>
public class PlayerVFX_SFX : Component
{
    public AudioSource? PowerupAudioSource;
    public SceneObject? StealthVFX,
        SpeedVFX,
        MagnetVFX,
        CheckpointVFX,
        ShieldVFX,
        seeThroughVFX,
        MagnetTimeline,
        ShieldTimeline;
    public AudioClip? StartSpeedSFX,
        LoopSpeedSFX,
        ShieldOnSFX,
        ShieldLoopSFX,
        ShieldOffSFX;
}
