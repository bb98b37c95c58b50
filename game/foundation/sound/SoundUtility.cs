/// <summary>Sounds that events play by number.</summary>
public class SoundUtility : Component
{
    public List<AudioClip?> Sounds = [];

    public void PlaySoundOneShot(int index)
    {
        if (Sounds.Count > 0)
            SoundManager.instance?.PlaySingle(Sounds[index], 1);
    }
}
