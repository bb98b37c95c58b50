/// <summary>Plays its sound whenever the hit effect is shown.</summary>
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
