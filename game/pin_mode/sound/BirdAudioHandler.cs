namespace PullTheString;

/// <summary>Plays a bird's calls in turn. They ignore the sound switch.</summary>
public class BirdAudioHandler : Component
{
    public AudioClip[] clips = [];

    int ind;

    public void PlaySound()
    {
        var source = Get<AudioSource>()!;
        source.Clip = clips[ind++ % clips.Length];
        source.Play();
    }
}
