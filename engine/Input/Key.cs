/*
 * Numbers the keys, gives their labels, and packs groups of them into a set where a key's number
 * is its bit. The order of the enum matters: Cap counts digits from D0, and WindowInput pairs
 * whole runs by counting up, so A to Z, D0 to D9 and F1 to F12 must each stay unbroken.
 */
namespace Engine;

// csharpier-ignore
public enum Key
{
    None,
    A,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
    K,
    L,
    M,
    N,
    O,
    P,
    Q,
    R,
    S,
    T,
    U,
    V,
    W,
    X,
    Y,
    Z,
    D0,
    D1,
    D2,
    D3,
    D4,
    D5,
    D6,
    D7,
    D8,
    D9,
    Space,
    Enter,
    Escape,
    Tab,
    Backspace,
    Left,
    Right,
    Up,
    Down,
    LeftShift,
    LeftAlt,
    LeftControl,
    RightShift,
    Plus,
    F1,
    F2,
    F3,
    F4,
    F5,
    F6,
    F7,
    F8,
    F9,
    F10,
    F11,
    F12,
}

/// <summary>The names of keys as the player reads them on buttons.</summary>
public static class KeyNames
{
    /// <summary>The label on the key.</summary>
    public static string Cap(this Key key) =>
        key switch
        {
            Key.None => "",
            >= Key.D0 and <= Key.D9 => ((char)('0' + (key - Key.D0))).ToString(),
            Key.Escape => "Esc",
            Key.Left => "←",
            Key.Right => "→",
            Key.Up => "↑",
            Key.Down => "↓",
            Key.LeftShift or Key.RightShift => "Shift",
            Key.LeftAlt => "Alt",
            Key.LeftControl => "Ctrl",
            Key.Plus => "+",
            _ => key.ToString(),
        };
}

/// <summary>A set of keys, with one bit for each.</summary>
struct KeySet
{
    /// <summary>
    /// Key number n owns bit n, up to 62 for F12. Shifts wrap at 128, so a key numbered 128 would
    /// share the bit of None.
    /// </summary>
    UInt128 bits;

    public readonly bool IsEmpty => bits == 0;

    public readonly bool Has(Key key) => (bits >> (int)key & 1) != 0;

    public void Add(Key key) => bits |= UInt128.One << (int)key;

    public void Remove(Key key) => bits &= ~(UInt128.One << (int)key);

    public void Add(KeySet others) => bits |= others.bits;

    public void Clear() => bits = 0;
}
