namespace Engine;

/// <summary>A computed sound. Its samples are made when first heard, away from the game; its length is known before, so that silent play keeps time.</summary>
public sealed class AudioClip : Asset
{
    public const int Rate = 44100;

    /// <summary>Where sounds lie among the resources.</summary>
    public const string Folder = "Sounds/";

    const float LongSeconds = 0.5f;

    static readonly List<AudioClip> loadedLong = [];

    readonly Func<short[]> make;
    Task<short[]>? loading;
    int lastVariation = -1;

    /// <param name="make">Gives the samples at <see cref="Rate"/>; with two channels left and right take turns. It may run on any thread.</param>
    public AudioClip(string name, float seconds, Func<short[]> make, int channels = 1)
    {
        Name = name;
        Seconds = seconds;
        Channels = channels;
        this.make = make;
    }

    /// <summary>A sound that is a little different each time: one of these is heard, never the same twice running.</summary>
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
        ?? throw new ArgumentException($"There is no sound \"{name}\"; most like it are {WrongName.Like(name, Names)}");

    static IEnumerable<string> Names => Resources.Paths.Where(path => path.StartsWith(Folder)).Select(path => path[Folder.Length..]);

    /// <summary>Its length; the longest of its variations if it has some.</summary>
    public float Seconds { get; }

    public int Channels { get; }
    public AudioClip[] Variations { get; } = [];

    /// <summary>Who is heard when too much sounds at once: the higher one.</summary>
    public int Rank { get; init; }

    /// <summary>How much of the room around it is heard, 0 for none.</summary>
    public float Echo { get; init; } = 0.2f;

    /// <summary>The mouth of who speaks this clip, in order of time.</summary>
    public LipShape[] Lips { get; init; } = [];

    /// <summary>What is said, for those who read along; empty for mere sounds.</summary>
    public string Caption { get; init; } = "";

    /// <summary>The samples. Asking for them waits until they are made.</summary>
    public short[] Samples => Load().GetAwaiter().GetResult();

    /// <summary>Begins to make the samples, if nobody did yet.</summary>
    public Task<short[]> Load()
    {
        lock (loadedLong)
        {
            if (loading == null && Seconds > LongSeconds)
                loadedLong.Add(this);
            return loading ??= Task.Run(make);
        }
    }

    /// <summary>All music and speech together is too large to be kept from scene to scene; steps and clicks are. What is being heard goes on; the rest is read again when it is wanted.</summary>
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
        // Steps on by 1 to n-1 places, so that none is heard twice running; the game's own chance stays as it is.
        var step = 1 + (int)((uint)(Time.Step * 2654435761u) >> 8) % (Variations.Length - 1);
        lastVariation = (lastVariation + step + (lastVariation < 0 ? 1 : 0)) % Variations.Length;
        return Variations[lastVariation];
    }
}

/// <summary>From this millisecond on the mouth has this shape (closed _, a, e, o, u, or f: lip under the teeth), 0 to 1 open.</summary>
public readonly record struct LipShape(int At, char Shape, float Opening);
