/// <summary>Plays Halloween's own music if the remote configuration says so, and otherwise the normal music.</summary>
public class BGSoundHandler : Component
{
    public AudioSource? audioSource;
    public AudioClip? halloweenClip,
        normalClip;

    protected override void OnEnabled() => audioSource?.PlayAny([Constant.useSeperateMusicForHalloween ? halloweenClip : normalClip]);
}
