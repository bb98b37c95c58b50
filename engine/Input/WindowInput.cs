using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Feeds what is done at the real window, and hides the pointer while it is captured.</summary>
public static class WindowInput
{
    /// The window's keys in the order of ours.
    static readonly (KeyboardKey From, Key To)[] keys =
    [
        .. Range(KeyboardKey.A, Key.A, 26), .. Range(KeyboardKey.Zero, Key.D0, 10), .. Range(KeyboardKey.Kp0, Key.D0, 10), .. Range(KeyboardKey.F1, Key.F1, 12),
        (KeyboardKey.Space, Key.Space), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Tab, Key.Tab), (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down), (KeyboardKey.LeftShift, Key.LeftShift), (KeyboardKey.LeftAlt, Key.LeftAlt),
        (KeyboardKey.LeftControl, Key.LeftControl), (KeyboardKey.RightShift, Key.RightShift), (KeyboardKey.Equal, Key.Plus), (KeyboardKey.KpAdd, Key.Plus),
    ];

    static readonly HashSet<KeyboardKey> down = [];
    static bool isCaptured, hasFocus = true, isPointerDown;
    static Vector2 pointer;

    /// <summary>Call it once a picture, after the window took in its events.</summary>
    public static void Poll()
    {
        var focus = Raylib.IsWindowFocused();
        if (focus != hasFocus)
        {
            hasFocus = focus;
            down.Clear();
            isPointerDown = false;
            Input.Feed(focus ? InputKind.FocusGained : InputKind.FocusLost);
        }
        if (focus) Keys();
        Pointer();
    }

    static void Keys()
    {
        // A tap that came and went between two pictures is only in this queue.
        for (var pressed = Raylib.GetKeyPressed(); pressed != 0; pressed = Raylib.GetKeyPressed()) Press((KeyboardKey)pressed);

        foreach (var (from, to) in keys)
        {
            var isDown = Raylib.IsKeyDown(from);
            if (isDown) Press(from);
            else if (down.Remove(from)) Input.Feed(InputKind.KeyUp, to);
        }
    }

    static void Press(KeyboardKey key)
    {
        foreach (var (from, to) in keys)
            if (from == key && down.Add(key)) Input.Feed(InputKind.KeyDown, to);
    }

    static void Pointer()
    {
        if (isCaptured != Input.IsCaptured)
        {
            isCaptured = Input.IsCaptured;
            if (isCaptured) Raylib.DisableCursor();
            else Raylib.EnableCursor();
            pointer = Raylib.GetMousePosition();
        }

        var now = Raylib.GetMousePosition();
        if (now != pointer) Input.Feed(isCaptured ? InputKind.PointerBy : InputKind.PointerTo, isCaptured ? now - pointer : now);
        pointer = now;

        var pressed = Raylib.IsMouseButtonDown(MouseButton.Left);
        if (pressed != isPointerDown) Input.Feed(pressed ? InputKind.PointerDown : InputKind.PointerUp);
        isPointerDown = pressed;

        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero) Input.Feed(InputKind.Wheel, wheel);
    }

    static IEnumerable<(KeyboardKey, Key)> Range(KeyboardKey from, Key to, int count) =>
        Enumerable.Range(0, count).Select(i => (from + i, to + i));
}
