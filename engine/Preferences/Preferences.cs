namespace Engine;

/// <summary>Saved values by key: whole numbers, numbers and text. Reads never fail.</summary>
/// <remarks>A change reaches the disk within a second, also while the game stands still, so that killing the program loses no more.</remarks>
public static class Preferences
{
    const int WriteAfter = 500,
        TryAgainAfter = 5000;

    static readonly Dictionary<string, object> values = [];
    static readonly Lock writing = new();
    static readonly Timer writer = new(_ => SaveBetweenSteps());
    static bool isChanged;

    /// <summary>Held for a whole game step, so that what a step changes (a price, and what was bought) reaches the disk together.</summary>
    internal static readonly object Stepping = new();

    public static int GetInt(string key, int otherwise = 0) => Get(key) is int value ? value : otherwise;

    public static float GetFloat(string key, float otherwise = 0) => Get(key) is float value ? value : otherwise;

    public static string GetText(string key, string otherwise = "") => Get(key) as string ?? otherwise;

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetFloat(string key, float value) => Set(key, value);

    public static void SetText(string key, string value) => Set(key, value);

    public static bool Has(string key) => values.ContainsKey(key);

    public static void Delete(string key)
    {
        lock (values)
            if (values.Remove(key))
                Changed();
    }

    /// <summary>Writes to disk now; otherwise it happens within a second of a change.</summary>
    public static void Save()
    {
        lock (writing)
            Write(TakeChanged());
    }

    static void SaveBetweenSteps()
    {
        Dictionary<string, object>? copy;
        lock (Stepping)
        {
            writing.Enter();
            copy = TakeChanged();
        }
        // The game goes on while the disk works.
        try
        {
            Write(copy);
        }
        finally
        {
            writing.Exit();
        }
    }

    static Dictionary<string, object>? TakeChanged()
    {
        lock (values)
        {
            if (!isChanged || !DataFolder.CanWrite)
                return null;
            isChanged = false;
            return new(values);
        }
    }

    static void Write(Dictionary<string, object>? copy)
    {
        if (copy == null)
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
            lock (values)
                isChanged = true;
            writer.Change(TryAgainAfter, Timeout.Infinite);
        }
    }

    /// <summary>Takes the values of the data folder; without one they last as long as the run.</summary>
    internal static void Open(string? folder)
    {
        Save();
        lock (writing)
            lock (values)
            {
                DataFolder.Open(folder);
                values.Clear();
                isChanged = false;
                if (DataFolder.Path == null)
                    return;
                foreach (var (key, value) in PreferenceFile.Read())
                    values[key] = value;
            }
    }

    static object? Get(string key) => values.GetValueOrDefault(key);

    static void Set(string key, object value)
    {
        lock (values)
        {
            if (values.TryGetValue(key, out var old) && old.Equals(value))
                return;
            values[key] = value;
            Changed();
        }
    }

    static void Changed()
    {
        if (!isChanged)
            writer.Change(WriteAfter, Timeout.Infinite);
        isChanged = true;
    }
}
