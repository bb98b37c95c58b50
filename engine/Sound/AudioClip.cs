namespace Engine;

/// <summary>
/// A computed sound. Its samples are made in the background when it is first
/// heard. Its length is known before that, so that timing is right even without sound.
/// </summary>
public sealed class AudioClip : Asset
{
    public const int Rate = 44100;

    /// <summary>The resource folder of all sounds.</summary>
    public const string Folder = "Sounds/";

    const float LongSeconds = 0.5f;

    static readonly List<AudioClip> loadedLong = [];

    readonly Func<short[]> make;
    Task<short[]>? loading;
    int lastVariation = -1;

    /// <param name="make">Returns the samples at <see cref="Rate"/>; in stereo,
    /// left and right samples alternate. It may run on any thread.</param>
    public AudioClip(string name, float seconds, Func<short[]> make, int channels = 1)
    {
        Name = name;
        Seconds = seconds;
        Channels = channels;
        this.make = make;
    }

    /// <summary>A sound with several variations. Each time one of them is played, never the same one twice in a row.</summary>
    public AudioClip(string name, params AudioClip[] variations)
        : this(name, variations.Max(v => v.Seconds), () => variations[0].Samples, variations[0].Channels)
    {
        Variations = variations;
        Rank = variations[0].Rank;
        Echo = variations[0].Echo;
        Caption = variations[0].Caption;
    }

    public static AudioClip Named(string name) =>
        Resources.Get<AudioClip>(Folder + name)
        ?? throw new ArgumentException($"There is no sound \"{name}\"; the most similar are {WrongName.Like(name, Names)}");

    static IEnumerable<string> Names => Resources.Paths.Where(path => path.StartsWith(Folder)).Select(path => path[Folder.Length..]);

    /// <summary>The length of the clip, or of its longest variation.</summary>
    public float Seconds { get; }

    public int Channels { get; }
    public AudioClip[] Variations { get; } = [];

    /// <summary>How important the sound is. When there are too many at once, those with the highest ranks are heard.</summary>
    public int Rank { get; init; }

    /// <summary>How strongly the room echoes this sound; 0 means not at all.</summary>
    public float Echo { get; init; } = 0.2f;

    /// <summary>The mouth shapes of the person who speaks this clip, in chronological order.</summary>
    public LipShape[] Lips { get; init; } = [];

    /// <summary>The words that are spoken, for players who read along. Empty for plain sounds.</summary>
    public string Caption { get; init; } = "";

    /// <summary>The samples. Reading this waits until they have been made.</summary>
    public short[] Samples => Load().GetAwaiter().GetResult();

    /// <summary>Starts making the samples, if that hasn't happened yet.</summary>
    public Task<short[]> Load()
    {
        lock (loadedLong)
        {
            if (loading == null && Seconds > LongSeconds)
                loadedLong.Add(this);
            return loading ??= Task.Run(make);
        }
    }

    /// <summary>
    /// Frees the samples of long clips, because all music and speech together is too large to keep
    /// from scene to scene. Clips that are playing go on; the rest are loaded again when needed.
    /// </summary>
    internal static void GiveUpLong()
    {
        lock (loadedLong)
        {
            foreach (var clip in loadedLong)
                clip.loading = null;
            loadedLong.Clear();
        }
    }

    /// <summary>The clip to play this time.</summary>
    internal AudioClip Next()
    {
        if (Variations.Length < 2)
            return Variations.Length == 0 ? this : Variations[0];
        // Moves on by 1 to n-1 positions, so that no variation is heard twice in a row.
        // The choice doesn't use the game's random numbers, so the game plays the same with or without sound.
        var step = 1 + (int)((uint)(Time.Step * 2654435761u) >> 8) % (Variations.Length - 1);
        lastVariation = (lastVariation + step + (lastVariation < 0 ? 1 : 0)) % Variations.Length;
        return Variations[lastVariation];
    }
}

/// <summary>
/// The shape of the mouth from millisecond <paramref name="At"/> on (closed _, a, e, o, u, or f: lower lip under the teeth),
/// and how far the mouth is open, 0 to 1.
/// </summary>
public readonly record struct LipShape(int At, char Shape, float Opening);
