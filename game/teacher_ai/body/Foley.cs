/// <summary>The thuds, squeaks and whistles that go with what she does. Her clips trigger them, so each is exactly on time.</summary>
public class Foley : Component
{
    [Required]
    public AudioSource source = null!;

    public void Hear(string sound) => source.PlayOnce(AudioClip.Named(sound));
}
