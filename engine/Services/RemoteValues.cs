namespace Engine;

/// <summary>
/// Tuning values that a phone would get from a server. They are read from the file
/// that ships with the game, then from "remote.txt" in the data folder, which takes precedence.
/// </summary>
public static class RemoteValues
{
    const string Name = "remote.txt";

    static readonly Dictionary<string, string> values = [];
    static FileSystemWatcher? watcher;

    /// <summary>Raised on the main thread when the values have arrived, and again when the file changes.</summary>
    public static event Action? Arrived;

    /// <summary>
    /// Asks for the values. They arrive a moment later, even without a connection, because their files are on this machine.
    /// </summary>
    public static void Fetch()
    {
        Answers.After(0.3f, Read);
        if (watcher == null && DataFolder.Path is { } folder && Directory.Exists(folder))
            Watch(folder);
    }

    static void Watch(string folder)
    {
        watcher = new(folder, Name);
        // Many editors write a new file and then rename it to the old one's name, so renaming counts as a change too.
        watcher.Changed += ReadAgain;
        watcher.Renamed += ReadAgain;
        try
        {
            watcher.EnableRaisingEvents = true;
        }
        catch (IOException e)
        {
            // The system limits how many files can be watched, and other programs may have used up that number.
            Log.Warn($"Changes of {Name} will count from the next start on, because they can't be watched: {e.Message}");
        }
    }

    public static string Get(string key, string otherwise) => values.GetValueOrDefault(key, otherwise);

    /// <summary>Sets a value as if it came from the server, whether or not the others have arrived yet.</summary>
    public static void Set(string key, string value) => set[key] = values[key] = value;

    static readonly Dictionary<string, string> set = [];

    static void ReadAgain(object sender, FileSystemEventArgs change) => Answers.Post(Read);

    static void Read()
    {
        values.Clear();
        foreach (var (_, name, value) in KeptText.Parse(Resources.Text("remote.txt")))
            values[name] = value;
        foreach (var (name, value) in KeptText.Read(Name))
            values[name] = value;
        foreach (var (name, value) in set)
            values[name] = value;
        Arrived.Raise();
    }

    internal static void Reset()
    {
        watcher?.Dispose();
        watcher = null;
        values.Clear();
        set.Clear();
        Arrived = null;
    }
}
