using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>The first byte of every packet between a player and the room server.</summary>
public enum Message : byte
{
    // to the server
    Create = 1,
    Join,
    JoinAny,
    Close,
    ToOthers,
    ToAll,

    // from the server
    Rooms = 32,
    Entered,
    CreateRefused,
    JoinRefused,
    JoinAnyRefused,
    PlayerCame,
    PlayerWent,
    From,
}

/// <summary>Fills a packet. Throws if something doesn't fit, because that is the caller's mistake.</summary>
public ref struct PacketWriter(Span<byte> room)
{
    /// <summary>No packet is larger than this, so that none needs to be sent in pieces.</summary>
    public const int MostBytes = 400;

    readonly Span<byte> room = room;
    int length;

    public readonly ReadOnlySpan<byte> Written => room[..length];

    public void Add<T>(T value)
        where T : unmanaged => Add(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value)));

    public void Add(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        Add(checked((byte)bytes.Length));
        Add(bytes.AsSpan());
    }

    public void Add(scoped ReadOnlySpan<byte> bytes)
    {
        bytes.CopyTo(room[length..]);
        length += bytes.Length;
    }
}

/// <summary>
/// Reads a packet that anybody may have written. It never throws: after the first mistake it is unsound and returns only zeros.
/// </summary>
public ref struct PacketReader(ReadOnlySpan<byte> bytes)
{
    /// No place in any game is this many metres from the origin, and larger numbers would overflow in the physics.
    const float Farthest = 10_000;

    public ReadOnlySpan<byte> Rest { get; private set; } = bytes;
    public bool IsSound { get; private set; } = true;

    /// <summary>True if everything expected was there, and nothing more.</summary>
    public readonly bool IsWhole => IsSound && Rest.IsEmpty;

    public byte Byte() => Next<byte>();

    public int Int() => Next<int>();

    public bool Bool() => Byte() != 0;

    public float Float()
    {
        var number = Next<float>();
        IsSound &= float.IsFinite(number);
        return IsSound ? number : 0;
    }

    /// <summary>Reads an angle in degrees.</summary>
    public float Angle()
    {
        var angle = Float();
        IsSound &= MathF.Abs(angle) <= 360;
        return IsSound ? angle : 0;
    }

    public Vector3 Place()
    {
        var place = new Vector3(Float(), Float(), Float());
        IsSound &= place.Length() < Farthest;
        return IsSound ? place : default;
    }

    public string Text() => Encoding.UTF8.GetString(Take(Byte()));

    unsafe T Next<T>()
        where T : unmanaged => Take(sizeof(T)) is { IsEmpty: false } taken ? MemoryMarshal.Read<T>(taken) : default;

    ReadOnlySpan<byte> Take(int count)
    {
        IsSound &= count <= Rest.Length;
        if (!IsSound)
            return [];
        var taken = Rest[..count];
        Rest = Rest[count..];
        return taken;
    }
}
