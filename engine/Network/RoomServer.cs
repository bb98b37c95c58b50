using System.Net;
using LiteNetLib;

namespace Engine;

/// <summary>
/// Brings players together in rooms and passes on what they send each
/// other. It never looks inside the packets and knows nothing of the game.
/// </summary>
/// <remarks>
/// Players only meet others with the same version. Anyone who sends nonsense or floods the server is disconnected; the others play on.
/// </remarks>
public sealed class RoomServer : IDisposable
{
    const int MostPlayers = 4000,
        LargestRoom = 16;

    /// A player sends about 20 packets a second.
    /// `PacketsInStore` allows for packets that pile up while a connection stalls and then arrive together.
    const float PacketsPerSecond = 400,
        PacketsInStore = 2000;

    /// Packets that wait for a player who doesn't answer mustn't fill the memory.
    const int MostWaiting = 4000;

    sealed class Player(NetPeer peer, string version)
    {
        public NetPeer Peer => peer;
        public string Version => version;
        public Room? Room;
        public byte Number;
        public float Allowance = PacketsInStore;
        public long CountedAt = Environment.TickCount64;
    }

    sealed class Room(string version, string name, int size, bool isListed)
    {
        public string Version => version;
        public string Name => name;
        public int Size => size;
        public bool IsListed => isListed;
        public List<Player> Players { get; } = [];
        public byte LastNumber;
    }

    readonly NetManager line;
    readonly Thread thread;

    /// The rooms that can still be joined. All other rooms are known only to their players.
    readonly List<Room> open = [];

    volatile bool isEnding;
    bool hasSent;

    public int Port => line.LocalPort;
    public int PlayerCount => line.ConnectedPeersCount;

    /// <param name="port">0 for any free port.</param>
    /// <returns>Null if the port is taken.</returns>
    public static RoomServer? Start(IPAddress address, int port)
    {
        var server = new RoomServer();
        if (!server.line.Start(address, IPAddress.IPv6Loopback, port))
            return null;
        server.thread.Start();
        return server;
    }

    RoomServer()
    {
        var events = new EventBasedNetListener();
        events.ConnectionRequestEvent += Admit;
        events.PeerDisconnectedEvent += (peer, _) => Leave(peer);
        events.NetworkReceiveEvent += (peer, packet, _, how) => Hear(peer, packet.GetRemainingBytesSpan(), how);
        line = NewLine(events);
        thread = new(Serve) { IsBackground = true, Name = "Rooms" };
    }

    /// <summary>Creates one end of a connection. Both sides use the same settings.</summary>
    public static NetManager NewLine(EventBasedNetListener events)
    {
        // Silences the library, which would write to the terminal by itself. Everything that matters reaches us as an event.
        NetDebug.Logger = new Silence();
        return new(events)
        {
            AutoRecycle = true,
            IPv6Enabled = false,
            MaxFragmentsCount = 1,
            DisconnectTimeout = 8000,
        };
    }

    sealed class Silence : INetLogger
    {
        public void WriteNet(NetLogLevel level, string text, params object[] values) { }
    }

    public void Dispose()
    {
        isEnding = true;
        thread.Join();
        line.Stop();
    }

    void Serve()
    {
        while (!isEnding)
        {
            line.PollEvents();
            if (hasSent)
                line.TriggerUpdate();
            hasSent = false;
            Thread.Sleep(PlayerCount == 0 ? 10 : 1);
        }
    }

    // -- coming and going

    void Admit(ConnectionRequest request)
    {
        var packet = new PacketReader(request.Data.GetRemainingBytesSpan());
        var version = packet.Text();
        if (!packet.IsWhole || PlayerCount >= MostPlayers)
        {
            request.RejectForce();
            return;
        }
        if (request.Accept() is not { } peer)
            return;
        var player = new Player(peer, version);
        peer.Tag = player;
        Tell(player, Message.Rooms, (byte)Math.Min(open.Count(r => r.IsListed && r.Version == version), byte.MaxValue));
    }

    void Leave(NetPeer peer)
    {
        if (peer.Tag is not Player player)
            return;
        peer.Tag = null;
        if (player.Room is not { } room)
            return;
        room.Players.Remove(player);
        if (room.Players.Count == 0)
            open.Remove(room);
        foreach (var other in room.Players)
            Tell(other, Message.PlayerWent, player.Number);
    }

    void Hear(NetPeer peer, ReadOnlySpan<byte> bytes, DeliveryMethod how)
    {
        if (peer.Tag is not Player player || bytes.Length <= PacketWriter.MostBytes && MaySend(player) && Obey(player, bytes, how))
            return;
        Leave(peer);
        peer.Disconnect();
    }

    static bool MaySend(Player player)
    {
        var now = Environment.TickCount64;
        player.Allowance = MathF.Min(PacketsInStore, player.Allowance + (now - player.CountedAt) / 1000f * PacketsPerSecond) - 1;
        player.CountedAt = now;
        return player.Allowance >= 0;
    }

    /// <returns>True if the packet made sense.</returns>
    bool Obey(Player player, ReadOnlySpan<byte> bytes, DeliveryMethod how)
    {
        var packet = new PacketReader(bytes);
        var message = (Message)packet.Byte();
        switch (message)
        {
            case Message.ToOthers or Message.ToAll:
                PassOn(player, packet.Rest, how, alsoBack: message == Message.ToAll);
                return true;
            case Message.Close:
                open.Remove(player.Room!);
                return packet.IsWhole;
            case Message.Create or Message.Join or Message.JoinAny:
                var name = packet.Text();
                var size = packet.Byte();
                var isListed = packet.Bool();
                if (!packet.IsWhole || size > LargestRoom || size == 0 && message != Message.Join)
                    return false;
                // A second request while the first answer is on its way changes nothing.
                if (player.Room == null)
                    FindRoom(player, message, new(player.Version, name, size, isListed));
                return true;
            default:
                return false;
        }
    }

    // -- rooms

    void FindRoom(Player player, Message asked, Room wanted)
    {
        var found = open.Find(r =>
            r.Version == wanted.Version && (wanted.Name == "" ? r.IsListed && r.Size == wanted.Size : r.Name == wanted.Name)
        );
        if (asked == Message.Create && found == null)
        {
            open.Add(wanted);
            Enter(player, wanted);
        }
        // Somebody who asks for a new unnamed room enters an existing one of the same size if there is one.
        // Otherwise two players who find the lobby empty at the same moment would each wait alone.
        else if (found != null && (asked != Message.Create || wanted is { Name: "", IsListed: true }))
            Enter(player, found);
        else
            Tell(player, asked - Message.Create + Message.CreateRefused, 0);
    }

    void Enter(Player player, Room room)
    {
        player.Room = room;
        player.Number = ++room.LastNumber;
        foreach (var other in room.Players)
            Tell(other, Message.PlayerCame, player.Number);
        room.Players.Add(player);
        if (room.Players.Count == room.Size || room.LastNumber == byte.MaxValue)
            open.Remove(room);
        Send(player, [(byte)Message.Entered, player.Number, .. room.Players.Select(p => p.Number)], DeliveryMethod.ReliableOrdered);
    }

    void PassOn(Player from, ReadOnlySpan<byte> content, DeliveryMethod how, bool alsoBack)
    {
        if (from.Room is not { } room)
            return;
        Span<byte> packet = stackalloc byte[content.Length + 2];
        packet[0] = (byte)Message.From;
        packet[1] = from.Number;
        content.CopyTo(packet[2..]);
        foreach (var to in room.Players)
            if (alsoBack || to != from)
                Send(to, packet, how == DeliveryMethod.Unreliable ? how : DeliveryMethod.ReliableOrdered);
    }

    void Tell(Player player, Message message, byte number) => Send(player, [(byte)message, number], DeliveryMethod.ReliableOrdered);

    void Send(Player player, ReadOnlySpan<byte> packet, DeliveryMethod how)
    {
        if (how != DeliveryMethod.Unreliable && player.Peer.GetPacketsCountInReliableQueue(0, true) > MostWaiting)
            player.Peer.Disconnect();
        else
            player.Peer.Send(packet, how);
        hasSent = true;
    }
}
