using Gloomhall_5;

/// <summary>The sound of her heels on the floor, which tells a player behind a door where she is.</summary>
public class Heels : Component
{
    [Required]
    public AudioSource source = null!;

    [Required]
    public AudioClip usualStep = null!;

    public List<StepSound> stepSounds = [];

    /// <summary>Called by her walking clips.</summary>
    public void HeelDown() => source.PlayOnce(StepSound.At(Position, stepSounds) ?? usualStep);
}
