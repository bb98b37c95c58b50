/*
 * Passes a level's clips to one audio source, either once or as a loop, and checks the sound
 * switch at each call.
 */
namespace PullTheString;

/// <summary>Plays the clips of a level by index, while sound is on.</summary>
public class PlaySound : Component
{
    [Required]
    public AudioSource source = null!;
    public AudioClip[] clips = [];

    public void PlayClip(int index)
    {
        if (PreferenceHandler.IsSoundOn)
            source.PlayOnce(clips[index]);
    }

    /// <summary>
    /// The loop occupies the source's own clip, so a second loop replaces the first.
    /// </summary>
    public void PlayloopClip(int index)
    {
        if (!PreferenceHandler.IsSoundOn)
            return;
        source.Clip = clips[index];
        source.Loop = true;
        source.Play();
    }

    public void StoploopClip()
    {
        if (!PreferenceHandler.IsSoundOn)
            return;
        source.Stop();
        source.Loop = false;
        source.Clip = null;
    }
}
