/// <summary>Lets events play sounds by number.</summary>
[Spare("Things make their own sounds when they move, break or are used")]
public class SoundUtility : Component
{
    public List<AudioClip?> Sounds = [];

    public void PlaySoundOneShot(int index)
    {
        // An empty list plays nothing. Otherwise the index must lie between 0 and Count - 1.
        if (Sounds.Count > 0)
            SoundManager.instance?.PlaySingle(Sounds[index], 1);
    }
}
