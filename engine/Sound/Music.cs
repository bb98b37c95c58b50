namespace Engine;

/// <summary>The background music: one theme at a time. A theme can have further layers that come in as danger rises.</summary>
/// <remarks>
/// The theme "sneak" is the clip "Sounds/music_sneak". Its layers are "Sounds/music_sneak_1" and so on, all of the same length.
/// </remarks>
public static class Music
{
    const int MostLayers = 4;

    sealed class Layer
    {
        public Playback? Playback;
        public float Loudness,
            Goal,
            PerSecond;
    }

    static readonly List<Layer> layers = [];
    static readonly List<Layer> current = [];

    /// <summary>The theme that is playing, or null.</summary>
    public static string? Theme { get; private set; }

    /// <summary>
    /// How many layers are heard on top of the first one. With 1.5, the first of them is at full volume and the second at half.
    /// </summary>
    public static float Danger { get; set; }

    public static float Volume { get; set; } = 1;

    /// <summary>Starts a theme while the previous one fades out. If it is already playing, it just goes on.</summary>
    public static void Play(string theme, float fade = 1.2f)
    {
        if (theme == Theme)
            return;
        Stop(fade);
        Theme = theme;
        for (var i = 0; i < MostLayers; i++)
        {
            var path = AudioClip.Folder + "music_" + theme + (i == 0 ? "" : $"_{i}");
            if (!Resources.Has(path) || Resources.Get<AudioClip>(path) is not { } clip)
            {
                if (i == 0)
                    Log.Once($"There is no music \"{theme}\" ({path})");
                break;
            }
            var layer = new Layer { Playback = Sounds.Start(clip), PerSecond = 1 / MathF.Max(0.01f, fade) };
            layer.Playback.Loops = true;
            layer.Playback.IsMusic = true;
            if (i > 0)
                layer.Playback.Leader = current[0].Playback;
            layers.Add(layer);
            current.Add(layer);
        }
    }

    public static void Stop(float fade = 1.2f)
    {
        Theme = null;
        foreach (var layer in current)
        {
            layer.Goal = 0;
            layer.PerSecond = 1 / MathF.Max(0.01f, fade);
        }
        current.Clear();
    }

    internal static void Frame()
    {
        for (var i = 0; i < current.Count; i++)
            current[i].Goal = i == 0 ? 1 : Math.Clamp(Danger - i + 1, 0, 1);
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            var layer = layers[i];
            var most = layer.PerSecond * Time.RealDelta;
            layer.Loudness += Math.Clamp(layer.Goal - layer.Loudness, -most, most);
            layer.Playback!.Volume = layer.Loudness * Volume;
            if (layer.Loudness > 0 || current.Contains(layer))
                continue;
            layer.Playback.IsOver = true;
            layers.RemoveAt(i);
        }
    }

    internal static void Reset()
    {
        layers.Clear();
        current.Clear();
        Theme = null;
        Danger = 0;
        Volume = 1;
    }
}
