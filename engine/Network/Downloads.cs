using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>A file on the server: where it is, and when it was last changed.</summary>
public sealed record StoredFile(string Address, DateTime Updated);

/// <summary>
/// Fetches bundles from the server. A new bundle replaces the player's old copy only when it has arrived whole and undamaged.
/// </summary>
public static class Downloads
{
    /// The longest that the main thread works on downloads in one frame, unless a single step takes longer.
    const int MillisecondsAFrame = 6;

    static readonly Lazy<HttpClient> client = new(() =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = false }) { Timeout = Timeout.InfiniteTimeSpan }
    );

    /// <summary>The folder whose files the game's own server offers.</summary>
    public static string Store { get; set; } = "";

    /// <summary>
    /// Writes this build's files into <see cref="Store"/>, if they aren't there yet. Called before the game's own server is asked.
    /// </summary>
    public static Action? FillStore { get; set; }

    public static float BytesPerSecond { get; set; }

    /// <summary>Seconds to wait for a silent server.</summary>
    public static float Patience { get; set; }

    /// <summary>
    /// If true, each frame waits until the current piece of a download is done, so that a game without a window always runs the same way.
    /// </summary>
    public static bool IsInStep { get; set; }

    /// <summary>Asks the server for the address of a file, and when that file was last changed.</summary>
    public static Download Find(string path) => new(download => Ask(download, path));

    /// <summary>Fetches a file, reads it, and saves it on the player's disk.</summary>
    public static Download Fetch(string path, string address) => new(download => Transfer(download, path, address));

    /// <summary>Reads the copy that was saved on the player's disk.</summary>
    public static Download Load(string path) => new(download => Open(download, () => ReadKept(path)));

    static IEnumerable<Task> Ask(Download download, string path)
    {
        if (Server.Named == null)
            FillStore?.Invoke();
        yield return Task.Run(async () =>
        {
            var server = Server.Find();
            // A server that listens at an IP address answers only to that address, not to its host name.
            var numbers = await Dns.GetHostAddressesAsync(server.Host, AddressFamily.InterNetwork, download.Within(Patience));
            var address = new UriBuilder(
                "http",
                numbers.FirstOrDefault()?.ToString() ?? server.Host,
                server.Port,
                FileShelf.Prefix + path
            ).Uri;
            using var answer = await client.Value.SendAsync(new(HttpMethod.Head, address), download.Within(Patience));
            var updated = answer.EnsureSuccessStatusCode().Content.Headers.LastModified;
            download.Found = updated is { Year: > 1601 } time
                ? new(address.AbsoluteUri, time.UtcDateTime)
                : throw new IOException("the server doesn't say how old its copy is");
        });
    }

    static IEnumerable<Task> Transfer(Download download, string path, string address)
    {
        var asking = Task.Run(async () =>
        {
            var came = await client.Value.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, download.Within(Patience));
            download.Answered();
            return came;
        });
        yield return asking;
        using var answer = asking.Result;
        if (answer.EnsureSuccessStatusCode().Content.Headers.ContentLength is not (> 0 and <= Bundle.MostBytes and var length))
            throw new InvalidDataException("it is too large, or of no known size");

        var file = GC.AllocateUninitializedArray<byte>((int)length);
        var body = answer.Content.ReadAsStream();
        for (var came = 0; came < file.Length; )
        {
            if (!Device.IsOnline && !Server.IsOwn)
                throw new IOException("the connection was lost");
            // A server that sends only a trickle doesn't fill a piece in time, so it counts as silent.
            var piece = file.AsMemory(came, Math.Clamp((int)(BytesPerSecond * Time.RealDelta), 1, file.Length - came));
            yield return Task.Run(async () =>
            {
                await body.ReadExactlyAsync(piece, download.Within(Patience));
                download.Answered();
            });
            came += piece.Length;
            download.Progress = came / (float)file.Length;
        }

        foreach (var step in Open(download, () => file))
            yield return step;
        yield return Task.Run(() => Keep(download, path, file));
    }

    static IEnumerable<Task> Open(Download download, Func<byte[]> file)
    {
        var words = Vocabulary.OfTheGame;
        var opening = Task.Run(() => new BundleReader(file(), words));
        yield return opening;
        var reader = opening.Result;
        for (var frame = Stopwatch.StartNew(); reader.BorrowNext(); )
        {
            if (IsInStep || frame.ElapsedMilliseconds < MillisecondsAFrame)
                continue;
            yield return Task.CompletedTask;
            frame.Restart();
        }
        yield return Task.Run(() => download.Bundle = reader.Read());
    }

    // -- the copies of chapters that are kept on the player's machine

    static string KeptAt(string path) => DataFolder.File("chapters", path);

    static byte[] ReadKept(string path) =>
        DataFolder.Path != null && new FileInfo(KeptAt(path)) is { Exists: true, Length: <= Bundle.MostBytes } kept
            ? File.ReadAllBytes(kept.FullName)
            : throw new IOException("no copy was kept");

    static void Keep(Download download, string path, byte[] file)
    {
        // If the folder can't be written to, the game has already said so at its start. The chapter is then played from memory.
        if (!DataFolder.CanWrite)
            return;
        try
        {
            WholeFile.Write(KeptAt(path), file);
        }
        catch (Exception e) when (Disk.Refused(e))
        {
            download.HasNoRoom = true;
            throw;
        }
    }

    internal static void Reset()
    {
        Server.Reset();
        Store = Path.Combine(AppContext.BaseDirectory, "chapters");
        BytesPerSecond = 4_000_000;
        FillStore = null;
        Patience = 5;
        IsInStep = true;
    }
}
