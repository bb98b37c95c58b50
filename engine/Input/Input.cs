using System.Numerics;

namespace Engine;

public enum Key
{
    None, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9, Space, Enter, Escape, Tab, Backspace, Left, Right, Up, Down,
    LeftShift, LeftAlt, LeftControl, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>Keys and pointer, as the window or the pilot feeds them. An edge is seen in exactly one game step, and in the next physics step after it.</summary>
public static class Input
{
    public static bool IsDown(Key key) => false;
    public static bool WasPressed(Key key) => false;
    public static bool WasReleased(Key key) => false;

    /// <summary>The pointer in pixels from the upper left, and how far it moved since the last step.</summary>
    public static Vector2 Pointer { get; private set; }

    public static Vector2 PointerMove { get; private set; }
    public static float Wheel { get; private set; }
    public static bool IsPointerDown { get; private set; }
    public static bool PointerPressed { get; private set; }
    public static bool PointerReleased { get; private set; }

    /// <summary>The pointer is hidden and turns the view.</summary>
    public static bool IsCaptured { get; set; }

    internal static void BeginStep() { }
}
