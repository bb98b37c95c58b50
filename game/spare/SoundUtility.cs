/// <summary>Sounds that events play by number.</summary>
[Spare("Things sound by themselves when they move, break or are used")]
public class SoundUtility : Component
{
    public List<AudioClip?> Sounds = [];

    public void PlaySoundOneShot(int index)
    {
        if (Sounds.Count > 0)
            SoundManager.instance?.PlaySingle(Sounds[index], 1);
    }
}
