using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>
/// Everything that the game needs from a server, at one address. The command "serve" runs such
/// a server. If none is set, the game starts one of its own, which only this machine can reach.
/// </summary>
/// <remarks>Files use the port over TCP; a <see cref="RoomServer"/> uses it over UDP.</remarks>
public sealed class Server : IDisposable
{
    public const int UsualPort = 7707;

    static readonly Lock ownLock = new();
    static Server? own;

    readonly FileShelf files;

    /// <param name="at">With port 0 any free port is used.</param>
    /// <param name="store">The folder whose files are offered.</param>
    public Server(IPEndPoint at, string store)
    {
        // Another program may take the free port in the moment between finding and using it.
        for (var tries = at.Port == 0 ? 5 : 1; ; tries--)
        {
            Address = new(at.Address.ToString(), at.Port == 0 ? FreePort(at) : at.Port);
            try
            {
                files = new(at.Address, Address.Port, store);
                return;
            }
            catch (HttpListenerException) when (tries > 1) { }
        }
    }

    public DnsEndPoint Address { get; }

    /// <summary>The address of the server in the settings, or null if there is none.</summary>
    public static DnsEndPoint? Named { get; set; }

    /// <summary>Whether the game serves itself on this machine. It can then be reached without a connection.</summary>
    public static bool IsOwn => Named == null;

    /// <summary>
    /// Returns the address of the named server. If none is named, returns that of
    /// the game's own server, which is started now if need be. Any thread may ask.
    /// </summary>
    public static DnsEndPoint Find()
    {
        lock (ownLock)
            return Named ?? (own ??= new(new(IPAddress.Loopback, 0), Downloads.Store)).Address;
    }

    /// <summary>Takes "host" or "host:port" from the settings. Returns false for anything else.</summary>
    public static bool Name(string address)
    {
        if (
            !Uri.TryCreate("server://" + address, UriKind.Absolute, out var uri)
            || uri.Authority.Length != address.Length
            || uri.Host is "" or "0.0.0.0" or "[::]"
        )
            return false;
        Named = new(uri.IdnHost, uri.Port > 0 ? uri.Port : UsualPort);
        return true;
    }

    static int FreePort(IPEndPoint at)
    {
        using var probe = new Socket(at.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        probe.Bind(at);
        return ((IPEndPoint)probe.LocalEndPoint!).Port;
    }

    public void Dispose() => files.Dispose();

    internal static void Reset()
    {
        lock (ownLock)
        {
            own?.Dispose();
            own = null;
            Named = null;
        }
    }
}
