using System.Text.Json;

/// <summary>Lists that are saved as JSON text, without blanks and with the members in their declared order.</summary>
public static class SavedLists
{
    static readonly JsonSerializerOptions fields = new() { IncludeFields = true };

    /// <summary>An empty text gives an empty list. So does a damaged one, which is set aside under a key of its own before anything is written over it.</summary>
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

    /// <summary>Keeps a text that can't be read under a key of its own.</summary>
    public static void SetAside(this SavedText saved, string why)
    {
        var aside = saved.Key + "_damaged";
        Preferences.SetText(aside, saved.Value);
        Log.Warn($"The saved \"{saved.Key}\" can't be read and starts anew; its text is kept under \"{aside}\": {why}");
    }

    public static void WriteList<T>(this SavedText saved, List<T> list) => saved.Value = JsonSerializer.Serialize(list, fields);
}
