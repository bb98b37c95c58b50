/*
 * Saves a dictionary of integers, floats and text as tab-separated lines and reads it back. Text
 * and Escape build what Parse and Unescape take apart, so a change on one side needs its match on
 * the other. Write completes the new file under a temporary name before swapping it in, and the
 * file it replaces becomes the backup. Parse rejects contents that are cut short or altered; Read
 * then tries the backup and, failing that, returns an empty dictionary.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// The preferences on disk: one line per value (type, key and value), then a last line that proves the file is complete.
/// </summary>
static class PreferenceFile
{
    const string Name = "preferences.txt",
        LastGood = "preferences.old.txt",
        Fresh = "preferences.new.txt";

    /// <summary>Reads the file, or the last good copy if it is damaged. A damaged file is renamed, never deleted.</summary>
    public static Dictionary<string, object> Read()
    {
        foreach (var name in (ReadOnlySpan<string>)[Name, LastGood])
        {
            var path = DataFolder.File(name);
            if (!File.Exists(path))
                continue;
            try
            {
                var values = Parse(File.ReadAllText(path));
                if (name == LastGood)
                    Log.Warn($"Saved progress comes from the copy of {File.GetLastWriteTime(path):g}");
                return values;
            }
            catch (Exception e) when (e is FormatException or IOException or UnauthorizedAccessException)
            {
                // PutAside renames the file while this message is being built. Once the damaged
                // main file is out of the way, the next Write has nothing to replace, so it leaves
                // the good backup alone.
                Log.Error($"The saved progress in {path} is damaged ({e.Message}); it is kept as {DataFolder.PutAside(path)}");
            }
        }
        return [];
    }

    public static void Write(Dictionary<string, object> values)
    {
        string fresh = DataFolder.File(Fresh),
            path = DataFolder.File(Name);
        using (var file = new FileStream(fresh, FileMode.Create))
        {
            file.Write(Encoding.UTF8.GetBytes(Text(values)));
            // The contents must reach the disk before the rename; otherwise a power cut could
            // leave the final name on an incomplete file.
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(fresh, path, DataFolder.File(LastGood));
        else
            File.Move(fresh, path);
    }

    // -- the text format

    internal static string Text(Dictionary<string, object> values)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in values)
            text.Append(
                    value switch
                    {
                        int => "int",
                        float => "float",
                        _ => "text",
                    }
                )
                .Append('\t')
                .Append(Escape(key))
                .Append('\t')
                .Append(Escape(Convert.ToString(value, CultureInfo.InvariantCulture)!))
                .Append('\n');
        // For a single value, the last line holds "end", 1 and eight hexadecimal digits, which are
        // the first four bytes of the hash of the lines above it.
        return $"{text}end\t{values.Count}\t{Sum(text.ToString())}\n";
    }

    /// <summary>Returns a checksum. It reveals damaged letters and digits, which could otherwise pass for real progress.</summary>
    static string Sum(string lines) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(lines.Replace("\r", ""))), 0, 4);

    internal static Dictionary<string, object> Parse(string text)
    {
        var values = new Dictionary<string, object>();
        var lines = text.Split('\n');
        for (var i = 0; i < lines.Length; i++)
        {
            switch (lines[i].TrimEnd('\r').Split('\t'))
            {
                case ["int", var key, var value] when int.TryParse(value, CultureInfo.InvariantCulture, out var number):
                    values[Unescape(key)] = number;
                    break;
                case ["float", var key, var value] when float.TryParse(value, CultureInfo.InvariantCulture, out var number):
                    values[Unescape(key)] = number;
                    break;
                case ["text", var key, var value]:
                    values[Unescape(key)] = Unescape(value);
                    break;
                case ["end", _, var sum]:
                    // Split removed the line breaks, so they are put back to hash the same lines
                    // that Text did. Sum drops carriage returns, so converted line endings still
                    // match.
                    return sum == Sum(string.Concat(lines[..i].Select(line => line + '\n')))
                        ? values
                        : throw new FormatException("it is not as it was written");
                // Files of earlier versions have no checksum.
                case ["end", var count] when count == values.Count.ToString(CultureInfo.InvariantCulture):
                    return values;
                default:
                    throw new FormatException($"line {i + 1} can't be read");
            }
        }
        // Reached when the text stops within a value that still parses, such as 12 cut to 1. If it
        // stops right after a line break, the empty last piece already fails in the default case.
        throw new FormatException("its end is missing");
    }

    static string Escape(string text)
    {
        var plain = true;
        foreach (var c in text)
            plain &= c >= ' ' && c != '\\' && !char.IsSurrogate(c);
        if (plain)
            return text;

        var escaped = new StringBuilder();
        foreach (var c in text)
            if (c == '\\')
                escaped.Append(@"\\");
            else if (c == '\n')
                escaped.Append(@"\n");
            else if (c < ' ' || char.IsSurrogate(c))
                escaped.Append(@"\u").Append(((int)c).ToString("X4"));
            else
                escaped.Append(c);
        return escaped.ToString();
    }

    static string Unescape(string text)
    {
        if (!text.Contains('\\'))
            return text;
        var plain = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\')
                plain.Append(text[i]);
            else if (text.AsSpan(i + 1).StartsWith("u") && i + 6 <= text.Length)
            {
                // An escape is six characters long, so i moves on by five and the loop adds one.
                // Digits that aren't hexadecimal throw a FormatException, which Read treats as
                // damage.
                plain.Append((char)int.Parse(text.AsSpan(i + 2, 4), NumberStyles.HexNumber));
                i += 5;
            }
            else if (++i < text.Length)
                plain.Append(text[i] == 'n' ? '\n' : text[i]);
        }
        return plain.ToString();
    }
}
