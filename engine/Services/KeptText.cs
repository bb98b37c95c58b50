using System.Text;

namespace Engine;

/// <summary>Small files in the data folder that people may read and edit: "name = value" lines, with comments after "#".</summary>
static class KeptText
{
    public static IEnumerable<(int Line, string Name, string Value)> Parse(string text)
    {
        var number = 0;
        foreach (var line in text.Split('\n'))
        {
            number++;
            var said = line.Split(" #")[0].Trim();
            if (said.Length == 0 || said[0] == '#')
                continue;
            var at = said.IndexOf('=');
            yield return at < 0 ? (number, said, "") : (number, said[..at].Trim(), said[(at + 1)..].Trim());
        }
    }

    /// <summary>Returns the values of a file. There are none if the file doesn't exist or can't be read.</summary>
    public static Dictionary<string, string> Read(string file)
    {
        var values = new Dictionary<string, string>();
        if (DataFolder.Path != null && File.Exists(DataFolder.File(file)))
            foreach (var (_, name, value) in Parse(Text(DataFolder.File(file))))
                values[name] = value;
        return values;
    }

    /// <summary>Returns the text of a file, or an empty string if the file can't be read or is damaged.</summary>
    public static string Text(string path)
    {
        try
        {
            var text = File.ReadAllText(path);
            const char unreadable = '\uFFFD';
            if (!text.Any(static sign => sign == unreadable || char.IsControl(sign) && !char.IsWhiteSpace(sign)))
                return text;
            Log.Warn($"{path} is damaged, so the game goes on without it; it is kept as {DataFolder.PutAside(path)}");
            return "";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{path} can't be read: {e.Message}");
            return "";
        }
    }

    /// <summary>Replaces the whole file in one step, so that a crash can't leave half of it.</summary>
    public static void Write(string file, IEnumerable<KeyValuePair<string, string>> values)
    {
        var text = new StringBuilder();
        foreach (var (name, value) in values)
            text.Append(name).Append(" = ").Append(value).Append('\n');
        Write(file, text.ToString());
    }

    public static void Write(string file, string text)
    {
        if (!DataFolder.CanWrite)
            return;
        try
        {
            File.WriteAllText(DataFolder.File(file + ".new"), text);
            File.Move(DataFolder.File(file + ".new"), DataFolder.File(file), overwrite: true);
        }
        catch (Exception e) when (Disk.Refused(e))
        {
            Log.Once($"{DataFolder.File(file)} can't be written: {e.Message}");
        }
    }
}
