/*
 * Compares the window's state with what was last fed and queues only the differences in Input,
 * whose steps apply them later. Poll drives it all: waiting clicks, then focus, keys and pointer.
 * The static fields remember what has been fed, not what the game has already seen. Capture goes
 * the other way: Input.IsCaptured is read here and switches the cursor.
 */
using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Feeds the game the keys and the pointer of the real window, and hides the pointer while it is captured.</summary>
public static class WindowInput
{
    /// The window's keys, each with the game's name for it.
    static readonly (KeyboardKey From, Key To)[] keys =
    [
        .. Range(KeyboardKey.A, Key.A, 26),
        .. Range(KeyboardKey.Zero, Key.D0, 10),
        .. Range(KeyboardKey.Kp0, Key.D0, 10),
        .. Range(KeyboardKey.F1, Key.F1, 12),
        (KeyboardKey.Space, Key.Space),
        (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Left, Key.Left),
        (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Up, Key.Up),
        (KeyboardKey.Down, Key.Down),
        (KeyboardKey.LeftShift, Key.LeftShift),
        (KeyboardKey.LeftAlt, Key.LeftAlt),
        (KeyboardKey.LeftControl, Key.LeftControl),
        (KeyboardKey.RightShift, Key.RightShift),
        (KeyboardKey.Equal, Key.Plus),
        (KeyboardKey.KpAdd, Key.Plus),
    ];

    /// <summary>
    /// Holds the window's keys rather than the game's, so Enter and KpEnter are tracked apart
    /// though both feed Key.Enter.
    /// </summary>
    static readonly HashSet<KeyboardKey> down = [];
    static bool isCaptured,
        hasFocus = true,
        isPointerDown;
    static Vector2 pointer;

    /// The key that has just switched full screen on or off. The game isn't told of that press.
    static KeyboardKey ownKey;

    static Vector2 Corner => new(Screen.Left, 0);

    /// <summary>Feeds the game everything that has happened since the last frame, in the order it came.</summary>
    public static void Poll()
    {
        // Must come before PollInputEvents, which empties the queue that Find searches.
        var clicks = WaitingClicks.Find();
        Raylib.PollInputEvents();
        var focus = Raylib.IsWindowFocused();
        if (focus != hasFocus)
        {
            hasFocus = focus;
            // No releases are fed, because Input lets go of everything itself on FocusLost. A key
            // still held when focus returns is fed as a new press.
            down.Clear();
            isPointerDown = false;
            Input.Feed(focus ? InputKind.FocusGained : InputKind.FocusLost);
        }
        if (focus)
            Keys();
        Pointer(clicks);
    }

    static void Keys()
    {
        // Key presses that begin and end between two frames are only in this queue.
        for (var tapped = Raylib.GetKeyPressed(); tapped != 0; tapped = Raylib.GetKeyPressed())
        {
            if (SwitchesScreen((KeyboardKey)tapped))
            {
                Screen.IsFull = !Screen.IsFull;
                // Until this key is let go, the loop at the end of Keys treats it as up, so a held
                // Enter isn't fed.
                ownKey = (KeyboardKey)tapped;
                continue;
            }
            foreach (var (from, to) in keys)
            {
                if (from != (KeyboardKey)tapped)
                    continue;
                // Does nothing unless the key was already down. Then it was released and pressed
                // again within one frame, and the game needs the release first.
                Change(from, to, false);
                Change(from, to, true);
            }
        }

        if (ownKey != KeyboardKey.Null && !Raylib.IsKeyDown(ownKey))
            ownKey = KeyboardKey.Null;
        // Also ends short taps: a key pressed above but no longer held gets its KeyUp here.
        foreach (var (from, to) in keys)
            Change(from, to, from != ownKey && Raylib.IsKeyDown(from));
    }

    /// <summary>
    /// RightAlt isn't in the table of keys, so down never holds it and the window is asked
    /// directly.
    /// </summary>
    static bool SwitchesScreen(KeyboardKey key) =>
        key == KeyboardKey.F11
        || key is KeyboardKey.Enter or KeyboardKey.KpEnter
            && (down.Contains(KeyboardKey.LeftAlt) || Raylib.IsKeyDown(KeyboardKey.RightAlt));

    static void Change(KeyboardKey from, Key to, bool isDown)
    {
        if (isDown ? down.Add(from) : down.Remove(from))
            Input.Feed(isDown ? InputKind.KeyDown : InputKind.KeyUp, to);
    }

    static void Pointer(List<(bool IsDown, Vector2 At)> clicks)
    {
        if (isCaptured != Input.IsCaptured)
        {
            isCaptured = Input.IsCaptured;
            if (isCaptured)
                Raylib.DisableCursor();
            else
                Raylib.EnableCursor();
            // Starts again from the present position, so that a jump of the cursor isn't fed as
            // movement.
            pointer = Raylib.GetMousePosition() - Corner;
        }

        foreach (var (isDown, at) in clicks)
        {
            // The position goes first, because Input takes the start of a touch from the pointer
            // at the press.
            if (!isCaptured)
                Input.Feed(InputKind.PointerTo, pointer = at - Corner);
            Button(isDown);
        }

        var now = Raylib.GetMousePosition() - Corner;
        if (now != pointer)
            Input.Feed(isCaptured ? InputKind.PointerBy : InputKind.PointerTo, isCaptured ? now - pointer : now);
        pointer = now;

        // Where Find returns nothing, this alone notices clicks. After found clicks it feeds only
        // a remaining difference.
        Button(Raylib.IsMouseButtonDown(MouseButton.Left));

        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
            Input.Feed(InputKind.Wheel, wheel);
    }

    static void Button(bool isDown)
    {
        if (isDown != isPointerDown)
            Input.Feed(isDown ? InputKind.PointerDown : InputKind.PointerUp);
        isPointerDown = isDown;
    }

    /// <summary>
    /// Both enums must run in step: from Zero and D0, i = 3 pairs Three with D3.
    /// </summary>
    static IEnumerable<(KeyboardKey, Key)> Range(KeyboardKey from, Key to, int count) =>
        Enumerable.Range(0, count).Select(i => (from + i, to + i));
}
