/// <summary>The thuds, squeaks and whistles of what she does. Her clips call them, so each comes exactly on its beat.</summary>
public class Foley : Component
{
    [Required]
    public AudioSource source = null!;

    public void Hear(string sound) => source.PlayOnce(AudioClip.Named(sound));
}
