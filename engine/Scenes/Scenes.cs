namespace Engine;

/// <summary>Loads scenes by name or path. The new scene replaces the old one at the end of the step.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> builders = [];
    static readonly Dictionary<string, string> namesByPath = [];
    static readonly List<string> ofThisRun = [];
    static readonly List<SceneObject> kept = [];
    static SceneLoading? next;

    /// How many of the kept objects, counted from the first, are older than the active scene.
    static int keptFromLast;

    /// <summary>The names of the game's scenes, in the order in which their rooms are prepared.</summary>
    public static IReadOnlyList<string> Numbered { get; set; } = [];

    public static string Active { get; private set; } = "";
    public static IEnumerable<string> Names => builders.Keys;

    /// <summary>The step in which the active scene began.</summary>
    internal static int BegunInStep { get; private set; } = Never;

    const int Never = -1000;

    /// <summary>Called with the new scene's objects, so that an open window can show them. It stays set from run to run.</summary>
    internal static Action<IReadOnlyList<SceneObject>>? Shows { get; set; }

    /// <summary>
    /// Called when the old scene ends, so that an open window can draw it
    /// once more before the next scene is built, which can take a while.
    /// </summary>
    internal static Action? Ends { get; set; }

    /// <summary>Raised with the new scene's objects as they were authored, before any of them wakes.</summary>
    public static event Action<IReadOnlyList<SceneObject>>? Built;

    /// <summary>Raised after the new scene's objects have woken.</summary>
    public static event Action<string>? Loaded;

    /// <summary>Raised after the old scene's objects have been told that they are being destroyed.</summary>
    public static event Action? Unloaded;

    /// <summary>Registers a scene until this run ends.</summary>
    public static void Register(string path, Func<IEnumerable<SceneObject>> build)
    {
        Add(path, build);
        ofThisRun.Add(Resources.Clean(path));
    }

    internal static void Add(string path, Func<IEnumerable<SceneObject>> build)
    {
        path = Resources.Clean(path);
        var name = path.Split('/')[^1];
        if (!builders.TryAdd(name, build))
            throw new InvalidOperationException($"Two scenes are called \"{name}\". Give one of them another name.");
        namesByPath[path] = name;
    }

    /// <summary>Returns the scene's objects as they were authored, without loading it.</summary>
    public static IReadOnlyList<SceneObject> Build(string name) => [.. builders[name]()];

    /// <param name="scene">The scene's name, or the full path under which it was registered.</param>
    public static SceneLoading Load(string scene)
    {
        var name = namesByPath.GetValueOrDefault(Resources.Clean(scene), scene);
        if (!builders.ContainsKey(name))
            Log.Error($"There is no scene \"{name}\". Scenes: {string.Join(", ", builders.Keys)}");
        return next = new(name);
    }

    /// <summary>Keeps a root object alive when the scene changes.</summary>
    public static void Keep(SceneObject root)
    {
        root.Detach();
        if (!kept.Contains(root))
            kept.Add(root);
    }

    /// <summary>
    /// Keeps the first component of a kind alive for the whole run, and destroys any that later scenes add. Returns the first one.
    /// </summary>
    public static T KeepFirst<T>(T? first, T newcomer)
        where T : Component
    {
        if (first == null)
            Keep(newcomer.Object);
        else
            newcomer.Object.Destroy();
        return first ?? newcomer;
    }

    public static bool IsKept(SceneObject sceneObject) => kept.Contains(sceneObject.Root);

    /// <summary>True if the object was already there before the active scene began.</summary>
    internal static bool IsOlderThanScene(SceneObject sceneObject) => kept.IndexOf(sceneObject.Root) is >= 0 and var i && i < keptFromLast;

    internal static void Frame()
    {
        if (next is not { MayBegin: true } loading)
            return;
        next = null;
        if (!builders.TryGetValue(loading.Name, out var build))
            return;

        Ends?.Invoke();
        Unload();
        // Saves now, because building a scene can take a while, and what the player has earned must not wait for that.
        Preferences.Settle();
        Active = loading.Name;
        var roots = build().ToList();
        Shows?.Invoke(roots);
        Built?.Invoke(roots);
        World.PlaceAll(roots);
        BegunInStep = Time.Step;
        loading.IsDone = true;
        Loaded?.Invoke(Active);
    }

    internal static void Unload()
    {
        kept.RemoveAll(k => k.IsDestroyed);
        keptFromLast = kept.Count;
        World.RemoveAll(World.Roots.Where(r => !kept.Contains(r)).ToArray());
        Navigation.Forget();
        AudioClip.GiveUpLong();
        Unloaded.Raise();
        Runaway.Forgive();
    }

    internal static void Reset()
    {
        foreach (var path in ofThisRun)
        {
            namesByPath.Remove(path, out var name);
            builders.Remove(name!);
        }
        ofThisRun.Clear();
        next = null;
        kept.Clear();
        keptFromLast = 0;
        Active = "";
        BegunInStep = Never;
        Built = null;
        Loaded = null;
        Unloaded = null;
    }
}

/// <summary>A scene that is being loaded. It can be held back until the caller is ready for it.</summary>
public sealed class SceneLoading(string name)
{
    public string Name => name;
    public bool MayBegin { get; set; } = true;
    public bool IsDone { get; internal set; }
}
