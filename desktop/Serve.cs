using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Runs the game's server until it is told to end. Only this machine can reach it, unless --listen says otherwise.</summary>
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
            Content.Services.ChapterFiles.Refresh(store = Downloads.Store);

        try
        {
            using var server = new Server(at, store);
            Console.WriteLine(
                $"Serving {store}. Players put this into their settings: server = {server.Address.Host}:{server.Address.Port}"
            );
            WaitForTheEnd();
            return 0;
        }
        catch (Exception e) when (e is HttpListenerException or SocketException)
        {
            return Refuse($"The server can't listen at {at}: {e.Message}. Choose another --port or --listen.");
        }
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
