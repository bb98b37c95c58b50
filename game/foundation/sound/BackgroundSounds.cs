/// <summary>The two background sounds of every level, found by their objects' names.</summary>
static class BackgroundSounds
{
    public static AudioSource? House => World.WithName("Ambience Sound")?.Get<AudioSource>();
    public static AudioSource? Outside => World.WithName("exterior")?.Get<AudioSource>();

    /// <summary>Plays one of the clips at random, or stops if there are none.</summary>
    public static void PlayAny(this AudioSource source, List<AudioClip?> clips)
    {
        if (clips.Count == 0)
        {
            source.Stop();
            return;
        }
        source.Clip = Chance.Of(clips);
        source.Play();
    }
}
