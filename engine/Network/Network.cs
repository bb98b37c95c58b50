using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine;

/// <summary>What happened to the connection. <see cref="Network.Told"/> reports it between two steps.</summary>
public enum NetworkNews
{
    Connected,
    ConnectFailed,
    ConnectionLost,
    Disconnected,
    LobbyJoined,
    LobbyLeft,
    RoomsListed,
    RoomCreated,
    RoomJoined,
    RoomLeft,
    CreateFailed,
    JoinFailed,
    JoinAnyFailed,
    PlayerJoined,
    PlayerLeft,
    ObjectMade,
}

/// <summary>
/// This player's connection to a <see cref="RoomServer"/>. It has its own thread, so it stays alive while the game stands still.
/// </summary>
public static partial class Network
{
    /// <summary>The address of the room server. Without it no connection can be made.</summary>
    public static DnsEndPoint? Server { get; set; }

    /// <summary>True if only other windows on this machine can join the rooms.</summary>
    public static bool IsOnlyHere { get; set; }

    /// <summary>Called before each attempt to connect, in time to start a server on this machine.</summary>
    public static Action? Connecting { get; set; }

    public static event Action<NetworkNews>? Told;

    public static bool IsConnected { get; private set; }
    public static bool IsInRoom => players.Count > 0;
    public static int PlayerCount => players.Count;

    /// <summary>This player's number in his room.</summary>
    public static int Me { get; private set; }

    /// <summary>True for the player who has been in the room longest.</summary>
    public static bool IsMaster => IsInRoom && players[0] == Me;

    /// <summary>How many rooms the lobby offered.</summary>
    public static int ListedRooms { get; private set; }

    /// <summary>Why the last connection failed or was lost.</summary>
    public static string Problem { get; private set; } = "";

    /// <summary>How many bytes this connection has sent, including the headers of its packets.</summary>
    public static long BytesSent => line?.Statistics is { } sent ? sent.BytesSent + sent.PacketsSent * HeaderBytes : 0;

    const int HeaderBytes = 28;

    static readonly List<int> players = [];
    static readonly Queue<NetworkNews> news = [];
    static NetManager? line;
    static NetPeer? server;
    static Task<IPAddress[]>? lookUp;
    static string version = "";

    /// <summary>Connects and enters the lobby. Players only meet others with the same version.</summary>
    public static void Connect(string version)
    {
        if (line != null)
            return;
        if (Server == null || !Device.IsOnline)
        {
            Fail(NetworkNews.ConnectFailed, Server == null ? "no server is set" : "this machine is offline");
            return;
        }
        Connecting?.Invoke();
        Network.version = version;
        var events = new EventBasedNetListener();
        events.PeerDisconnectedEvent += (peer, why) =>
        {
            // An earlier connection can still report its own end.
            if (peer == server)
                Fail(IsConnected ? NetworkNews.ConnectionLost : NetworkNews.ConnectFailed, $"{why.Reason}");
        };
        events.NetworkReceiveEvent += (peer, packet, _, _) => Hear(peer, packet.GetRemainingBytesSpan());
        line = RoomServer.NewLine(events);
        line.EnableStatistics = true;
        line.MaxConnectAttempts = 20;
        // The name is looked up in the background, because a slow name service mustn't hold up the game.
        lookUp = Dns.GetHostAddressesAsync(Server.Host, AddressFamily.InterNetwork);
    }

    /// <summary>Leaves the room and the server. Does nothing without a connection.</summary>
    public static void Disconnect()
    {
        if (line == null)
            return;
        if (IsInRoom)
            news.Enqueue(NetworkNews.RoomLeft);
        news.Enqueue(NetworkNews.Disconnected);
        HangUp();
    }

    // -- rooms

    /// <param name="name">Empty for a room that can only be found by <see cref="JoinAnyRoom"/>.</param>
    public static void CreateRoom(string name, int size, bool isListed = true) => AskForRoom(Message.Create, name, size, isListed);

    public static void JoinRoom(string name) => AskForRoom(Message.Join, name, 0, false);

    public static void JoinAnyRoom(int size) => AskForRoom(Message.JoinAny, "", size, true);

    /// <summary>Closes the room, so that nobody can find or join it any more.</summary>
    public static void CloseRoom() => Send([(byte)Message.Close]);

    static void AskForRoom(Message how, string name, int size, bool isListed)
    {
        var packet = new PacketWriter(stackalloc byte[PacketWriter.MostBytes]);
        packet.Add(how);
        packet.Add(name);
        packet.Add((byte)size);
        packet.Add(isListed);
        Send(packet.Written);
    }

    static void Send(ReadOnlySpan<byte> packet, DeliveryMethod how = DeliveryMethod.ReliableOrdered)
    {
        if (!IsConnected)
            return;
        server!.Send(packet, how);
        line!.TriggerUpdate();
    }

    // -- between two steps

    internal static void Step()
    {
        if (lookUp is { IsCompleted: true } found)
            Dial(found);
        line?.PollEvents();
        TellNews();
    }

    static void Dial(Task<IPAddress[]> found)
    {
        lookUp = null;
        if (!found.IsCompletedSuccessfully || found.Result is not [var address, ..] || !line!.Start())
        {
            Fail(NetworkNews.ConnectFailed, $"{Server!.Host} can't be reached");
            return;
        }
        var packet = new PacketWriter(stackalloc byte[PacketWriter.MostBytes]);
        packet.Add(version);
        server = line.Connect(new IPEndPoint(address, Server!.Port), packet.Written);
    }

    static void Hear(NetPeer from, ReadOnlySpan<byte> bytes)
    {
        var packet = new PacketReader(bytes);
        var message = (Message)packet.Byte();
        var number = packet.Byte();
        // Ignores packets that were still on their way when an earlier connection was closed.
        if (from != server || !packet.IsSound)
            return;
        switch (message)
        {
            case Message.Rooms when !IsConnected:
                IsConnected = true;
                ListedRooms = number;
                Tell(NetworkNews.Connected, NetworkNews.LobbyJoined, NetworkNews.RoomsListed);
                break;
            case Message.Entered when !IsInRoom && packet.Rest.Contains(number):
                Me = number;
                foreach (var player in packet.Rest)
                    players.Add(player);
                Tell(
                    IsMaster
                        ? [NetworkNews.LobbyLeft, NetworkNews.RoomCreated, NetworkNews.RoomJoined]
                        : [NetworkNews.LobbyLeft, NetworkNews.RoomJoined]
                );
                break;
            case Message.CreateRefused or Message.JoinRefused or Message.JoinAnyRefused:
                Tell(NetworkNews.CreateFailed + (message - Message.CreateRefused));
                break;
            case Message.PlayerCame when IsInRoom && !players.Contains(number):
                players.Add(number);
                Tell(NetworkNews.PlayerJoined);
                break;
            case Message.PlayerWent when number != Me && players.Remove(number):
                RemoveObjectsOf(number);
                Tell(NetworkNews.PlayerLeft);
                break;
            case Message.From when players.Contains(number):
                Take(number, packet.Rest);
                break;
        }
    }

    /// Reports news at once, so that news and remote calls are heard in the order in which they arrived.
    static void Tell(params ReadOnlySpan<NetworkNews> happened)
    {
        foreach (var each in happened)
            news.Enqueue(each);
        TellNews();
    }

    static void TellNews()
    {
        while (news.TryDequeue(out var next))
        {
            try
            {
                Told?.Invoke(next);
            }
            catch (Exception e)
            {
                Log.Failure(null, e);
            }
        }
    }

    static void Fail(NetworkNews how, string why)
    {
        Problem = why;
        news.Enqueue(how);
        Disconnect();
    }

    static void HangUp()
    {
        line?.Stop();
        line = null;
        server = null;
        lookUp = null;
        IsConnected = false;
        players.Clear();
        made.Clear();
    }

    /// <summary>Ends the connection when a run of the game ends. The others in the room hear of it at once.</summary>
    internal static void Reset()
    {
        HangUp();
        news.Clear();
        Told = null;
        Server = null;
        Connecting = null;
    }
}
