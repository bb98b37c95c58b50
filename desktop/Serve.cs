using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Runs the game's server until it is told to stop. Only this machine can reach it, unless --listen says otherwise.</summary>
static class Serve
{
    public static int Run(string[] words)
    {
        Log.Written += Console.Error.WriteLine;
        Launch.Begin();
        var at = new IPEndPoint(IPAddress.Loopback, Server.UsualPort);
        string? store = null;
        foreach (var option in words.Chunk(2))
        {
            if (option is ["--listen", var host] && IPAddress.TryParse(host, out var address) && address.AddressFamily == at.AddressFamily)
                at.Address = address;
            else if (option is ["--port", var number] && ushort.TryParse(number, out var port))
                at.Port = port;
            else if (option is ["--store", var folder] && Directory.Exists(folder))
                store = folder;
            else
                return Refuse(
                    $"serve can't use \"{string.Join(' ', option)}\". It takes --listen 0.0.0.0, --port NUMBER and --store FOLDER."
                );
        }
        if (store == null)
        {
            Content.Services.ChapterFiles.Offer();
            store = Downloads.Store;
        }

        try
        {
            using var server = new Server(at, store);
            using var rooms = RoomServer.Start(at.Address, server.Address.Port);
            if (rooms == null)
                return Refuse(
                    $"The port {server.Address.Port} is taken, perhaps by a game on this machine that looked for a match in the last minute. Choose another --port."
                );
            var reached = at.Address.Equals(IPAddress.Any) ? Dns.GetHostName() : server.Address.Host;
            Console.WriteLine($"Serving rooms and {store}. Players put this into their settings: server = {reached}:{server.Address.Port}");
            WaitForTheEnd();
            return 0;
        }
        catch (Exception e) when (e is HttpListenerException or SocketException)
        {
            return Refuse($"The server can't listen at {at}: {e.Message}. Choose another --port or --listen.");
        }
    }

    // -- without a server in the settings, games on the same machine meet in local rooms

    const int IdleSeconds = 20;

    /// <summary>Tells the game which server has the rooms for matches.</summary>
    public static void NameRooms()
    {
        Network.Server = Server.Named ?? new(IPAddress.Loopback.ToString(), Server.UsualPort);
        Network.IsOnlyHere = Server.Named == null;
        if (Network.IsOnlyHere)
            Network.Connecting = StartRooms;
    }

    /// Starts the room server in its own process; otherwise the rooms would close as soon as this game does.
    /// If the server is already running, the new process ends at once.
    static void StartRooms()
    {
        var start = Itself.With("rooms");
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        Process.Start(start)?.Dispose();
    }

    /// <summary>Runs the server for rooms on this machine for as long as somebody is using it.</summary>
    public static int RoomsWhileUsed()
    {
        // Ctrl+C and a closed terminal are meant for the game that started this process, so they are ignored here.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => signal.Cancel = true);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, signal => signal.Cancel = true);
        using var rooms = RoomServer.Start(IPAddress.Loopback, Server.UsualPort);
        for (var idle = 0; rooms != null && idle < IdleSeconds; idle = rooms.PlayerCount > 0 ? 0 : idle + 1)
            Thread.Sleep(1000);
        return 0;
    }

    static void WaitForTheEnd()
    {
        using var told = new ManualResetEventSlim();
        using var term = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        told.Wait();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            told.Set();
        }
    }

    static int Refuse(string problem)
    {
        Console.Error.WriteLine(problem);
        return 2;
    }
}
