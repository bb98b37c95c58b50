/// <summary>Halloween has music of its own, when the remote configuration says so.</summary>
public class BGSoundHandler : Component
{
    public AudioSource? audioSource;
    public AudioClip? halloweenClip,
        normalClip;

    protected override void OnEnabled() => audioSource?.PlayAny([Constant.useSeperateMusicForHalloween ? halloweenClip : normalClip]);
}
