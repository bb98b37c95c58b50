/// <summary>Lets events play a prop's sounds by index.</summary>
public class PropSoundEffects : Component
{
    public List<AudioClip?> propClips = [];
    public AudioSource? source;

    protected override void OnStart() => source = Get<AudioSource>();

    public void PlaySoundEffect(int index)
    {
        // With three clips, index 5 plays clip 2 and -1 plays clip 0. An empty list would make
        // Clamp throw.
        if (source.Exists() && propClips.Count > 0)
            source.PlayOnce(propClips[Math.Clamp(index, 0, propClips.Count - 1)]);
    }
}
