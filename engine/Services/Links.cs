using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>
/// Pages outside the game, by name. Their addresses are in the settings
/// file. If a page has no address, the game shows its own text instead.
/// </summary>
public static class Links
{
    static readonly Dictionary<string, Uri> addresses = [];

    /// <summary>The names of all pages requested in this run.</summary>
    public static List<string> Asked { get; } = [];

    /// <summary>Opens a page in the browser. Without an address or a browser, the game shows its own page.</summary>
    /// <returns>True if the page was opened in the browser.</returns>
    public static bool Open(string name)
    {
        Asked.Add(name);
        if (addresses.TryGetValue(name, out var address) && Browse(address))
            return true;
        LocalPage.Open(name, address?.AbsoluteUri ?? name);
        return false;
    }

    static bool Browse(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Exception e) when (e is Win32Exception or FileNotFoundException or PlatformNotSupportedException)
        {
            Log.Warn($"No browser opens {address}: {e.Message}");
            return false;
        }
    }

    public static string? Address(string name) => addresses.GetValueOrDefault(name)?.AbsoluteUri;

    /// <summary>Sets the address of a page. Only web addresses are accepted, never files or programs.</summary>
    public static bool Set(string name, string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "http"))
            return false;
        addresses[name] = uri;
        return true;
    }

    internal static void Reset()
    {
        addresses.Clear();
        Asked.Clear();
    }
}
