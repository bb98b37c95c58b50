/*
 * Relays UDP datagrams over the loopback address through one socket and one background thread. The
 * constructor starts the loop, which drops each arriving packet or queues it by due time, then
 * sends what is due. Dispose only raises a flag; the thread itself closes the socket once queue
 * and socket are empty.
 */
using System.Net;
using System.Net.Sockets;

namespace Tests;

/// <summary>Sits between one player and the server, and delays or loses packets in both directions.</summary>
public sealed class BadLine : IDisposable
{
    readonly UdpClient socket = new(new IPEndPoint(IPAddress.Loopback, 0));
    readonly Random dice = new(1);

    public int Milliseconds { get; set; }
    public double Loss { get; set; }
    public int Port => ((IPEndPoint)socket.Client.LocalEndPoint!).Port;

    public BadLine(int serverPort) => new Thread(() => Carry(new(IPAddress.Loopback, serverPort))) { IsBackground = true }.Start();

    public void Dispose() => isEnding = true;

    volatile bool isEnding;

    void Carry(IPEndPoint server)
    {
        var onTheWay = new PriorityQueue<(byte[] Packet, IPEndPoint To), long>();
        IPEndPoint? player = null,
            from = null;
        // The last packets of a player who leaves still get through.
        while (!isEnding || onTheWay.Count > 0 || socket.Available > 0)
        {
            if (socket.Client.Poll(1000, SelectMode.SelectRead))
            {
                var packet = socket.Receive(ref from);
                if (!from.Equals(server))
                    player = from;
                // With Loss 0 nothing is dropped, with 1 everything is. Milliseconds 100 delays a
                // packet by 100 to 125, so a later one may overtake it.
                if (dice.NextDouble() >= Loss)
                    onTheWay.Enqueue(
                        (packet, from.Equals(server) ? player! : server),
                        Environment.TickCount64 + Milliseconds + dice.Next(Milliseconds / 4 + 1)
                    );
            }
            while (onTheWay.TryPeek(out var next, out var due) && due <= Environment.TickCount64)
                socket.Send(onTheWay.Dequeue().Packet, next.To);
        }
        socket.Dispose();
    }
}
