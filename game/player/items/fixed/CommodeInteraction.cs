/*
 * Plays a sound after the inherited handling of each use.
 */
namespace Gloomhall_5;

/// <summary>A toilet that flushes.</summary>
public class CommodeInteraction : EnvironmentInteractable
{
    public AudioSource? Sound;

    public override void OnInteraction()
    {
        base.OnInteraction();
        // A missing source skips only the sound.
        if (Sound.Exists())
            Sound.Play();
    }
}
