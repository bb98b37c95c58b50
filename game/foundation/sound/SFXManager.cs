/// <summary>Plays its sounds, each after its own delay, so they can overlap.</summary>
public class SFXManager : Component
{
    public class SoundEffect
    {
        public AudioClip? audioClip;
        public float volume = 1,
            delay;
        public bool loop;

        /// <summary>How many seconds a looping sound lasts; 0 means as long as its object exists.</summary>
        public float loopTime;
    }

    public List<SoundEffect> soundEffects = [];

    protected override void OnEnabled()
    {
        foreach (var effect in soundEffects)
            Run(Play(effect));
    }

    IEnumerator<Wait> Play(SoundEffect effect)
    {
        yield return Wait.Seconds(effect.delay);
        var place = new SceneObject("Sound");
        place.SetParent(Object, keepWorldPose: false);
        place
            .Add(
                new AudioSource
                {
                    Clip = effect.audioClip,
                    Volume = effect.volume,
                    Loop = effect.loop,
                }
            )
            .Play();

        var length = effect.loop ? effect.loopTime : effect.audioClip?.Seconds ?? 0;
        if (effect.loop && length <= 0)
            yield break;
        yield return Wait.Seconds(length);
        place.Destroy();
    }
}
