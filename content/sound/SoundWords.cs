namespace Content;

/// <summary>How all content calls for a sound of the <see cref="SoundLibrary"/>.</summary>
static class SoundWords
{
    public static AudioClip Clip(string name) => AudioClip.Named(name);

    public static AudioClip[] Clips(params string[] names) => [.. names.Select(Clip)];
}
