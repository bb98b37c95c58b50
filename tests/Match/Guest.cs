/*
 * Connects to a room server with nothing but the network library, so that tests can send it
 * packets byte by byte. Sends and Calls pack their arguments with Packet; Hears and IsSentAway
 * poll the line until what they wait for has happened. Packets are received only during that
 * polling and stay in a list until somebody asks for their kind.
 */
using System.Net;
using LiteNetLib;

namespace Tests;

/// <summary>A client of the server that isn't the game and can send anything.</summary>
sealed class Guest : IDisposable
{
    // The kinds of packets that players send each other.
    public const byte Make = 1,
        Pose = 2,
        Call = 3;

    readonly NetManager line;
    readonly NetPeer server;
    readonly List<byte[]> heard = [];

    public Guest(RoomServer at, string version = PhotonConnectionManager.Version)
    {
        var events = new EventBasedNetListener();
        // Copies the bytes, because AutoRecycle takes the packet back after the event.
        events.NetworkReceiveEvent += (_, packet, _, _) => heard.Add(packet.GetRemainingBytes());
        line = new(events) { AutoRecycle = true, IPv6Enabled = false };
        line.Start(IPAddress.Loopback, IPAddress.IPv6Loopback, 0);
        server = line.Connect(new IPEndPoint(IPAddress.Loopback, at.Port), Packet(version));
        // Doesn't return before the server has sent its rooms, so a guest whom it refuses fails
        // here.
        Hears(Message.Rooms);
    }

    public void Dispose() => line.Stop();

    public Guest Sends(params object[] parts)
    {
        server.Send(Packet(parts), DeliveryMethod.ReliableOrdered);
        return this;
    }

    /// <summary>Calls an operation of the match, as the other player's game does.</summary>
    public Guest Calls(string operation, params object[] values) => Sends([Message.ToOthers, Call, 1, operation, .. values]);

    /// <returns>The guest's number in the room, which the server chose.</returns>
    public byte Enters() => Sends(Message.Create, "", (byte)2, true).Hears(Message.Entered)[1];

    /// <summary>
    /// Takes the oldest packet of this kind and leaves the others, so a second call waits for
    /// another one.
    /// </summary>
    public byte[] Hears(Message message)
    {
        Until(() => heard.Exists(p => p[0] == (byte)message), $"{message}");
        var packet = heard.Find(p => p[0] == (byte)message)!;
        heard.Remove(packet);
        return packet;
    }

    public void IsSentAway() => Until(() => server.ConnectionState == ConnectionState.Disconnected, "the end of the connection");

    void Until(Func<bool> holds, string what) =>
        Assert.True(
            SpinWait.SpinUntil(
                () =>
                {
                    line.PollEvents();
                    return holds();
                },
                TimeSpan.FromSeconds(20)
            ),
            $"Waited in vain for {what}"
        );

    /// <summary>
    /// The type of an argument decides its size: int and float take four bytes, text a length byte
    /// and its ASCII codes, so at most 255 characters. Enums, bytes and truth values take one.
    /// (byte)2, "ab", true become 2, 2, 97, 98, 1, whereas a plain 2 would take four bytes, so the
    /// casts in the calls matter.
    /// </summary>
    static byte[] Packet(params object[] parts) =>
        [
            .. parts.SelectMany(part =>
                part switch
                {
                    string text => [(byte)text.Length, .. System.Text.Encoding.ASCII.GetBytes(text)],
                    int number => BitConverter.GetBytes(number),
                    float number => BitConverter.GetBytes(number),
                    byte[] bytes => bytes,
                    _ => [Convert.ToByte(part)],
                }
            ),
        ];
}
