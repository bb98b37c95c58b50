/// <summary>Effects and sounds around the player that power-ups of the capture-the-flag game switch on.</summary>
public class PlayerVFX_SFX : Component
{
    [Required]
    public AudioSource PowerupAudioSource = null!;

    [Required]
    public SceneObject StealthVFX = null!,
        SpeedVFX = null!,
        MagnetVFX = null!,
        CheckpointVFX = null!,
        seeThroughVFX = null!,
        MagnetTimeline = null!;

    public SceneObject? ShieldVFX,
        ShieldTimeline;

    [Required]
    public AudioClip StartSpeedSFX = null!;

    public AudioClip? LoopSpeedSFX,
        ShieldOnSFX,
        ShieldLoopSFX,
        ShieldOffSFX;
}
