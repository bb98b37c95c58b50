/*
 * Runs a real Server on the loopback address, with a temporary folder as its store. The two
 * chapter files are built once for the whole process, and each instance puts them into its own
 * store before its server starts. Serves then points a started game to that server, and Impostor
 * can later swap the address for a listener that sends raw bytes. Dispose has to run at the end,
 * because it ends the session, frees the ports and deletes the folder.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Content.Episodes;
using Content.Services;

namespace Tests;

/// <summary>The real server, with its own store of two chapters, which are made from levels that normally come with the game.</summary>
sealed class TestServer : IDisposable
{
    /// <summary>
    /// The copies made by "with" leave the game's own chapters as they are. Indexes count from 0
    /// here, so Plain is the fifth mission of the third chapter.
    /// </summary>
    public static readonly Chapter Plain = Chapters.All[2] with { Missions = [Chapters.All[2].Missions[4]] },
        WithFilms = Chapters.All[10] with { Missions = [new("Mouse trap", "", "Ep1Lvl2Free")] };

    /// <summary>
    /// Runs at the first use and keeps just the bytes, so its folder can go at once. The order
    /// matters: 0 is Plain and 1 is WithFilms.
    /// </summary>
    static readonly Lazy<byte[][]> files = new(() =>
    {
        Launch.Begin();
        var folder = Directory.CreateTempSubdirectory("chapters");
        byte[][] written =
        [
            .. new[] { Plain, WithFilms }.Select(chapter => File.ReadAllBytes(ChapterFiles.Write(chapter, folder.FullName))),
        ];
        folder.Delete(recursive: true);
        return written;
    });

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("server");
    readonly Server server;
    TcpListener? impostor;
    int days;

    public TestServer()
    {
        Offers(Plain, files.Value[0]);
        Offers(WithFilms, files.Value[1]);
        // Port 0 lets the system pick a free port, so servers of several tests or processes don't
        // collide. Address tells which one it was.
        server = new(new(IPAddress.Loopback, 0), Store);
    }

    public static byte[] PlainFile => files.Value[0];
    public string Store => Path.Combine(folder.FullName, "store");
    public DnsEndPoint Address => server.Address;

    public static string PathOf(Chapter chapter) => new DLCHandler().PathOf(ChapterFiles.Record(chapter));

    /// <summary>Puts a newer copy of a chapter into the store.</summary>
    public void Offers(Chapter chapter, byte[] file)
    {
        var path = Path.Combine(Store, PathOf(chapter));
        WholeFile.Write(path, file);
        // Sets the time by hand, a day later with each call, since two quick writes might
        // otherwise carry the same time and not count as newer.
        File.SetLastWriteTimeUtc(path, new DateTime(2030, 1, 1).AddDays(days++));
    }

    /// <summary>Makes the game that has just started use this server and its two chapters.</summary>
    public Pilot Serves(Pilot pilot)
    {
        Assert.Null(Settings.Take("server", $"localhost:{Address.Port}"));
        DLCHandler.Instance!.chaptersData = [ChapterFiles.Record(Plain), ChapterFiles.Record(WithFilms)];
        var records = EpisodeMetaManager.instance!;
        // Chapters and missions count from 1 here, so (3, 5) is the mission in Plain and (11, 1)
        // is the one in WithFilms.
        records.GetSpecificLevelMeta(3, 5)!.isFromDLC = true;
        records.GetSpecificLevelMeta(11, 1)!.levelNames = ["Ep1Lvl2Free"];
        records.GetSpecificLevelMeta(1, 2)!.levelNames = [];
        return pilot;
    }

    /// <summary>Puts something else in the server's place, which gives every request this answer, then hangs up or falls silent.</summary>
    public void Impostor(string head, byte[] body, bool hangsUp)
    {
        var listener = impostor = new(IPAddress.Loopback, 0);
        listener.Start();
        Server.Named = new("127.0.0.1", ((IPEndPoint)listener.LocalEndpoint).Port);
        // Nobody awaits this loop. It serves one visitor after another until Stop in Dispose makes
        // the pending accept fail.
        System.Threading.Tasks.Task.Run(async () =>
        {
            while (true)
            {
                using var visitor = await listener.AcceptTcpClientAsync();
                var request = new byte[4096];
                var wire = visitor.GetStream();
                await wire.ReadAtLeastAsync(request, 4);
                await wire.WriteAsync(Encoding.ASCII.GetBytes(head));
                // Only a request that starts with G, such as GET, gets the body; a HEAD request
                // gets the head alone.
                if (request[0] == 'G')
                    await wire.WriteAsync(body);
                // Falls silent by waiting for another byte. If the visitor closes the connection
                // instead, the read returns without an exception and the next visitor gets his
                // turn.
                if (!hangsUp)
                    await wire.ReadAtLeastAsync(request, 1, throwOnEndOfStream: false);
            }
        });
    }

    public void Dispose()
    {
        // The session ends while its server still answers, and the folder goes last because the
        // store lies in it.
        Session.End();
        impostor?.Stop();
        server.Dispose();
        folder.Delete(recursive: true);
    }
}
