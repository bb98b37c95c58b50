namespace Engine;

/// <summary>Saved values by key: integers, floats and text. Reading never fails.</summary>
/// <remarks>
/// A change reaches the disk within a second, whatever the game does next, so killing the program loses only the last second.
/// Changes made in the same step (a price paid, and what it bought) reach the disk together.
/// </remarks>
public static class Preferences
{
    const int WriteAfter = 400;

    /// The values as the game sees them, and the keys that the current step has changed.
    static readonly Dictionary<string, object> values = [];
    static readonly HashSet<string> touched = [];

    /// The values after the last completed step. Only these are written, so the game and the writer never wait for each other.
    static readonly Dictionary<string, object> settled = [];
    static bool isUnwritten;

    static readonly Lock writing = new();
    static readonly AutoResetEvent changed = new(false);

    static bool isInStep,
        savesAfterStep;

    // Uses its own thread, because the whole thread pool could be busy tracing light.
    static Preferences() => new Thread(KeepWriting) { IsBackground = true, Name = "Preferences" }.Start();

    /// <summary>Raised when the values have changed and are about to be written.</summary>
    public static event Action? Settled;

    public static IReadOnlyDictionary<string, object> All => values;

    public static int GetInt(string key, int otherwise = 0) => Get(key) is int value ? value : otherwise;

    public static float GetFloat(string key, float otherwise = 0) => Get(key) is float value ? value : otherwise;

    public static string GetText(string key, string otherwise = "") => Get(key) as string ?? otherwise;

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetFloat(string key, float value) => Set(key, value);

    public static void SetText(string key, string value) => Set(key, value);

    public static bool Has(string key) => values.ContainsKey(key);

    public static void Delete(string key)
    {
        if (values.Remove(key))
            Touch(key);
    }

    /// <summary>Writes to disk now, or as soon as the current step is over.</summary>
    public static void Save()
    {
        if (isInStep)
            savesAfterStep = true;
        else
            Write();
    }

    /// <summary>Reads the values from the data folder. Without a folder, all values are lost when the game ends.</summary>
    internal static void Open(string? folder)
    {
        lock (writing)
        {
            Write();
            DataFolder.Open(folder);
            values.Clear();
            settled.Clear();
            isUnwritten = false;
            if (DataFolder.Path == null)
                return;
            foreach (var (key, value) in PreferenceFile.Read())
                values[key] = settled[key] = value;
        }
    }

    static object? Get(string key) => values.GetValueOrDefault(key);

    static void Set(string key, object value)
    {
        if (value.Equals(Get(key)))
            return;
        values[key] = value;
        Touch(key);
    }

    // -- saving to the disk what a step of the game has changed

    internal static void BeginStep() => isInStep = true;

    internal static void EndStep()
    {
        isInStep = false;
        Settle();
        if (savesAfterStep)
            Write();
        savesAfterStep = false;
    }

    static void Touch(string key)
    {
        touched.Add(key);
        if (!isInStep)
            Settle();
    }

    /// <summary>Hands the changed values to the thread that writes them to the disk.</summary>
    internal static void Settle()
    {
        if (touched.Count == 0)
            return;
        Settled?.Invoke();
        lock (settled)
        {
            foreach (var key in touched)
                if (Get(key) is { } value)
                    settled[key] = value;
                else
                    settled.Remove(key);
            isUnwritten = true;
        }
        touched.Clear();
        changed.Set();
    }

    static void KeepWriting()
    {
        while (changed.WaitOne())
        {
            Thread.Sleep(WriteAfter);
            Write();
        }
    }

    static void Write()
    {
        lock (writing)
        {
            if (TakeUnwritten() is not { } copy)
                return;
            try
            {
                PreferenceFile.Write(copy);
            }
            catch (Exception e) when (Disk.Refused(e))
            {
                DataFolder.WhyNothingIsSaved = "the disk is full or can't be written";
                Log.Once(
                    $"Progress can't be saved in {DataFolder.Path}: {e.Message}. Make room there or start with --data and another folder."
                );
                isUnwritten = true;
                changed.Set();
            }
        }
    }

    static Dictionary<string, object>? TakeUnwritten()
    {
        lock (settled)
        {
            if (!isUnwritten || !DataFolder.CanWrite)
                return null;
            isUnwritten = false;
            return new(settled);
        }
    }
}
