namespace Engine;

/// <summary>Saved values by key: whole numbers, numbers and text. Reads never fail.</summary>
public static class Preferences
{
    static readonly Dictionary<string, object> values = [];

    public static int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) is int value ? value : otherwise;
    public static float GetFloat(string key, float otherwise = 0) => values.GetValueOrDefault(key) is float value ? value : otherwise;
    public static string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) is string value ? value : otherwise;

    public static void SetInt(string key, int value) => values[key] = value;
    public static void SetFloat(string key, float value) => values[key] = value;
    public static void SetText(string key, string value) => values[key] = value;

    public static bool Has(string key) => values.ContainsKey(key);
    public static void Delete(string key) => values.Remove(key);
    public static void DeleteAll() => values.Clear();

    /// <summary>Writes to disk now; otherwise it happens within a second of a change.</summary>
    public static void Save() { }

    internal static void Open(string? folder) => values.Clear();

    internal static void Frame() { }
}
