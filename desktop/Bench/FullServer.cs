using System.Diagnostics;
using System.Net;
using LiteNetLib;

namespace Desktop;

/// <summary>One server on this machine with 500 rooms of two players, each of whom sends 15 poses a second.</summary>
static class FullServer
{
    const int Players = 1000,
        PosesASecond = 15,
        Seconds = 6,
        PoseBytes = 26;

    /// <returns>The milliseconds within which 99 of 100 poses reach the other player,
    /// as the median over several seconds. A lost pose counts as infinitely late.</returns>
    /// <remarks>
    /// It is the median because a machine that is busy for a moment spoils only one second, while a slow server spoils them all.
    /// </remarks>
    public static double? SlowRelay()
    {
        using var server = RoomServer.Start(IPAddress.Loopback, 0)!;
        var took = Enumerable.Range(0, Seconds).Select(static _ => new List<double>()).ToArray();
        var (began, arrived) = (0L, 0);
        var entered = 0;
        var lines = new List<NetManager>();
        var partners = new Dictionary<NetManager, NetManager>();
        var events = new EventBasedNetListener();
        events.NetworkReceiveEvent += (peer, packet, _, _) =>
        {
            var bytes = packet.GetRemainingBytesSpan();
            if (bytes[0] == (byte)Message.Rooms)
                peer.Send([(byte)Message.Create, 0, 2, 1], DeliveryMethod.ReliableOrdered);
            else if (bytes[0] == (byte)Message.Entered)
                entered++;
            else if (bytes[0] == (byte)Message.From && bytes.Length > PoseBytes)
            {
                var left = BitConverter.ToInt64(bytes[2..]);
                var second = Math.Min((int)Stopwatch.GetElapsedTime(began, left).TotalSeconds, Seconds - 1);
                took[second].Add(Stopwatch.GetElapsedTime(left).TotalMilliseconds);
                arrived++;
            }
            else if (bytes[0] == (byte)Message.From)
                partners[(NetManager)peer.NetManager] = lines[BitConverter.ToInt32(bytes[2..])];
        };

        // All players share this thread. With two threads each, they would measure the machine's scheduler instead.
        var clock = Stopwatch.StartNew();
        while (entered < Players && clock.Elapsed.TotalSeconds < 60)
        {
            for (var i = 0; i < 20 && lines.Count < Players; i++)
                lines.Add(Player(events, server.Port));
            foreach (var line in lines)
                Serve(line, 15);
        }

        var sent = 0;
        Span<byte> pose = stackalloc byte[PoseBytes];
        pose[0] = (byte)Message.ToOthers;
        var under = new Queue<(NetManager To, long Since)>();
        Introduce(lines, partners);
        began = Stopwatch.GetTimestamp();
        for (clock.Restart(); clock.Elapsed.TotalSeconds < Seconds || under.Count > 0; )
        {
            for (; sent < Math.Min(clock.Elapsed.TotalSeconds, Seconds) * Players * PosesASecond; sent++)
            {
                var from = lines[sent % Players];
                BitConverter.TryWriteBytes(pose[1..], Stopwatch.GetTimestamp());
                from.FirstPeer.Send(pose, DeliveryMethod.Unreliable);
                from.ManualUpdate(1000f / PosesASecond);
                under.Enqueue((partners[from], Stopwatch.GetTimestamp()));
            }
            // Polls only players to whom a pose is on its way, in the order in which the poses were sent.
            while (under.TryPeek(out var next))
            {
                var before = arrived;
                next.To.PollEvents();
                if (arrived == before && Stopwatch.GetElapsedTime(next.Since).TotalMilliseconds < 100)
                    break;
                under.Dequeue();
            }
        }
        lines.ForEach(line => line.Stop());
        return took.Select(SlowOf).Order().ElementAt(Seconds / 2);

        static double SlowOf(List<double> second)
        {
            second.Sort();
            return second.ElementAtOrDefault(Players * PosesASecond * 99 / 100) is > 0 and var slow ? slow : double.PositiveInfinity;
        }
    }

    static NetManager Player(EventBasedNetListener events, int port)
    {
        var line = RoomServer.NewLine(events);
        line.PacketPoolSize = 8;
        line.StartInManualMode(IPAddress.Loopback, IPAddress.IPv6Loopback, 0);
        line.Connect(new IPEndPoint(IPAddress.Loopback, port), [1, (byte)'b']);
        return line;
    }

    /// Each player sends his partner his number and receives his partner's.
    static void Introduce(List<NetManager> lines, Dictionary<NetManager, NetManager> partners)
    {
        foreach (var (number, line) in lines.Index())
            line.FirstPeer.Send([(byte)Message.ToOthers, .. BitConverter.GetBytes(number)], DeliveryMethod.ReliableOrdered);
        for (var clock = Stopwatch.StartNew(); partners.Count < lines.Count && clock.Elapsed.TotalSeconds < 20; )
            foreach (var line in lines)
                Serve(line, 15);
    }

    static void Serve(NetManager line, float milliseconds)
    {
        line.PollEvents();
        line.ManualUpdate(milliseconds);
    }
}
