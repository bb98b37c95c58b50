using System.Globalization;
using System.Net;

namespace Engine;

/// <summary>Offers the bundles of one folder over HTTP, and nothing else.</summary>
sealed class FileShelf : IDisposable
{
    public const string Prefix = "/chapters/",
        Ending = ".bundle";

    readonly HttpListener listener = new();
    readonly string store;

    public FileShelf(IPAddress address, int port, string store)
    {
        this.store = store;
        listener.Prefixes.Add($"http://{(address.Equals(IPAddress.Any) ? "+" : address)}:{port}/");
        listener.Start();
        _ = Listen();
    }

    async Task Listen()
    {
        try
        {
            while (true)
                _ = Answer(await listener.GetContextAsync().ConfigureAwait(false));
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            if (listener.IsListening)
                Log.Warn("The server has stopped listening: " + e.Message);
        }
    }

    async Task Answer(HttpListenerContext visit)
    {
        var (asked, answer) = (visit.Request, visit.Response);
        try
        {
            // A client that announces a body may never send it. With any other status,
            // the server would wait for the body; with this one, it hangs up.
            if (asked.HasEntityBody)
                answer.StatusCode = (int)HttpStatusCode.RequestEntityTooLarge;
            else if (asked.HttpMethod is not ("GET" or "HEAD"))
                answer.StatusCode = (int)HttpStatusCode.MethodNotAllowed;
            else if (FileAt(asked.Url!.AbsolutePath) is { } path)
                await Send(path, answer, withBody: asked.HttpMethod == "GET").ConfigureAwait(false);
            else
                answer.StatusCode = (int)HttpStatusCode.NotFound;
            answer.Close();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or HttpListenerException or ObjectDisposedException)
        {
            // Usually the player has cancelled the download. If not, his own game tells him what went wrong.
            answer.Abort();
        }
    }

    static async Task Send(string path, HttpListenerResponse answer, bool withBody)
    {
        using var file = File.OpenRead(path);
        answer.ContentType = "application/octet-stream";
        answer.ContentLength64 = file.Length;
        answer.Headers["Last-Modified"] = File.GetLastWriteTimeUtc(file.SafeFileHandle).ToString("R", CultureInfo.InvariantCulture);
        if (withBody)
            await file.CopyToAsync(answer.OutputStream).ConfigureAwait(false);
    }

    string? FileAt(string address) =>
        address.StartsWith(Prefix, StringComparison.Ordinal)
        && Inside(store, Uri.UnescapeDataString(address[Prefix.Length..])) is { } path
        && path.EndsWith(Ending, StringComparison.Ordinal)
        && new FileInfo(path) is { Exists: true, LinkTarget: null }
            ? path
            : null;

    /// <summary>Returns the file at a path that can't be trusted, or null if the path leads out of the folder.</summary>
    public static string? Inside(string folder, string path)
    {
        if (path.Contains('\0'))
            return null;
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        var full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal) ? full : null;
    }

    public void Dispose() => listener.Abort();
}
