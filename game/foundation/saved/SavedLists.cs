using System.Text.Json;

/// <summary>Saves lists as JSON, without white space and with the members in the order of their declaration.</summary>
public static class SavedLists
{
    static readonly JsonSerializerOptions fields = new() { IncludeFields = true };

    /// <summary>Returns an empty list if nothing is saved, or if the text is damaged.
    /// Damaged text is first copied to another key, so that nothing overwrites it.</summary>
    public static List<T> ReadList<T>(this SavedText saved)
    {
        if (saved.Value.Length == 0)
            return [];
        try
        {
            return JsonSerializer.Deserialize<List<T?>>(saved.Value, fields)?.OfType<T>().ToList() ?? [];
        }
        catch (JsonException e)
        {
            saved.SetAside(e.Message);
            return [];
        }
    }

    /// <summary>Copies unreadable text to another key, so that it isn't lost.</summary>
    public static void SetAside(this SavedText saved, string why)
    {
        var aside = saved.Key + "_damaged";
        Preferences.SetText(aside, saved.Value);
        Log.Warn($"The saved \"{saved.Key}\" can't be read and starts again from nothing; its text is kept under \"{aside}\": {why}");
    }

    public static void WriteList<T>(this SavedText saved, List<T> list) => saved.Value = JsonSerializer.Serialize(list, fields);
}
