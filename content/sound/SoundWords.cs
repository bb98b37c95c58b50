namespace Content;

/// <summary>Shorthand for the sounds of the <see cref="SoundLibrary"/>.</summary>
static class SoundWords
{
    public static AudioClip Clip(string name) => AudioClip.Named(name);

    /// <summary>The sound that a thing or a person makes on the given occasion.</summary>
    public static AudioClipType Clip(SoundType when, string name) =>
        new()
        {
            clipType = when,
            name = name,
            audioClip = Clip(name),
        };

    public static AudioClip[] Clips(params string[] names) => [.. names.Select(Clip)];
}
