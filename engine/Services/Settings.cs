using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// An entry that the settings file can contain. <paramref name="Set"/> takes the entry's value, and returns false if it is invalid.
/// </summary>
public sealed record Setting(string Name, string Example, string Wants, Func<string, bool> Set);

/// <summary>
/// The settings file in the data folder, which players and testers edit by hand.
/// The first start creates it with every entry commented out.
/// </summary>
public static class Settings
{
    public const string FileName = "settings.txt";

    const int MostSeconds = 120;

    /// <summary>All entries; the game may add its own before the file is read.</summary>
    public static List<Setting> Known { get; } =
    [
        Text("window", "1280x720", "a size from 320x240 to 7680x4320", SetWindow),
        Switch("online", "yes", on => Device.IsOnline = on),
        Number("device.memory", "16000", "megabytes", n => Device.MemoryMegabytes = n),
        Number("device.processors", "8", "a whole number", n => Device.Processors = n),
        Number("device.megahertz", "3000", "a whole number", n => Device.ProcessorMegahertz = n),
        Text("device.model", "Desktop", "a name", name => (Device.Model = name).Length > 0),
        Switch("ads.fill", "yes", on => Ads.Settings.Fills = on),
        Switch("ads.open", "yes", on => Ads.Settings.Opens = on),
        Seconds("ads.load-seconds", "1", s => Ads.Settings.LoadSeconds = s),
        Seconds("ads.show-seconds", "5", s => Ads.Settings.ShowSeconds = s),
        Switch("ads.closed-early", "no", on => Ads.Settings.ClosedEarly = on),
        Switch("ads.instant", "no", on => Ads.Settings.Instant = on),
        Switch("consent.required", "yes", on => Consent.Settings.IsRequired = on),
        // How often ads and offers come up without being asked for, in all modes.
        Switch("unasked.rationed", "yes", on => Rhythm.Settings.IsKept = on),
        Number("unasked.quiet-start", "15", "minutes", n => Rhythm.Settings.QuietStart = n),
        Number("unasked.ads-apart", "10", "minutes", n => Rhythm.Settings.AdsApart = n),
        Number("unasked.offers-apart", "5", "minutes", n => Rhythm.Settings.OffersApart = n),
        Number("unasked.most-in-an-hour", "4", "a whole number", n => Rhythm.Settings.MostInAnHour = n),
        Text("server", "192.168.0.2:7707", "the host, or host:port, where the command serve runs", Server.Name),
        Number("downloads.bytes-per-second", "4000000", "a whole number", n => Downloads.BytesPerSecond = n),
    ];

    /// <summary>
    /// Applies the entries of the settings file, or of another file if one is given, and logs any that are invalid.
    /// </summary>
    public static void Read(string? otherFile = null)
    {
        if (otherFile == null && DataFolder.Path == null)
            return;
        var path = otherFile ?? DataFolder.File(FileName);
        if (otherFile == null && !File.Exists(path))
        {
            KeptText.Write(FileName, Template());
            return;
        }
        foreach (var (line, name, value) in KeptText.Parse(KeptText.Text(path)))
        {
            var problem = Take(name, value);
            if (problem != null)
                Log.Warn($"{path}, line {line}: {problem}");
        }
    }

    /// <summary>Sets an entry. Returns null, or the reason why the entry can't be set.</summary>
    public static string? Take(string name, string value)
    {
        if (name.StartsWith("link."))
            return Links.Set(name[5..], value) ? null : $"{name} wants a web address, not \"{value}\"";
        if (Known.Find(s => s.Name == name) is not { } setting)
            return $"there is no setting \"{name}\"; there are {string.Join(", ", Known.Select(s => s.Name))}";
        return setting.Set(value) ? null : $"{name} wants {setting.Wants}, not \"{value}\"";
    }

    static string Template()
    {
        var text = new StringBuilder("# Settings of the game. Take the # away from a line to make it count.\n\n");
        foreach (var setting in Known)
            text.Append($"#{setting.Name} = {setting.Example} # {setting.Wants}\n");
        return text.Append("#link.NAME = https://example.org # where a page of the menus is\n").ToString();
    }

    static bool SetWindow(string size)
    {
        if (size.Split('x') is not [var across, var down] || !int.TryParse(across, out var width) || !int.TryParse(down, out var height))
            return false;
        if (width is < 320 or > 7680 || height is < 240 or > 4320)
            return false;
        Screen.Width = width;
        Screen.Height = height;
        return true;
    }

    // -- kinds of entries

    public static Setting Text(string name, string example, string wants, Func<string, bool> set) => new(name, example, wants, set);

    public static Setting Switch(string name, string example, Action<bool> set) =>
        new(
            name,
            example,
            "yes or no",
            text =>
            {
                if (text is not ("yes" or "no"))
                    return false;
                set(text == "yes");
                return true;
            }
        );

    public static Setting Number(string name, string example, string wants, Action<int> set) =>
        new(
            name,
            example,
            wants,
            text =>
            {
                if (!int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
                    return false;
                set(number);
                return true;
            }
        );

    public static Setting Seconds(string name, string example, Action<float> set) =>
        new(
            name,
            example,
            $"seconds from 0 to {MostSeconds}",
            text =>
            {
                if (
                    !float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds)
                    || seconds is not (>= 0 and <= MostSeconds)
                )
                    return false;
                set(seconds);
                return true;
            }
        );
}
