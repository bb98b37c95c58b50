/// <summary>Plays the sound of a right or a wrong hit with the hammer whenever the effect of that hit is shown.</summary>
public class MiniGameSounds : Component
{
    public AudioClip[] hitSounds = [];
    public int soundNum;

    protected override void OnEnabled()
    {
        var source = Get<AudioSource>()!;
        source.Stop();
        source.PlayOnce(hitSounds[soundNum]);
    }
}
