using System.Numerics;

namespace Engine;

/// <summary>Everything that can happen on the keyboard and with the pointer.</summary>
public enum InputKind
{
    KeyDown,
    KeyUp,

    /// The pointer's new position in the window, in pixels from the top left.
    PointerTo,

    /// How far the hidden pointer moved, in pixels.
    PointerBy,

    PointerDown,
    PointerUp,
    Wheel,

    /// The window lost focus: held keys and the pointer are let go, but don't count as released.
    FocusLost,

    FocusGained,

    /// Whatever is fed after this event reaches the game one step later than what was fed before it.
    NextStep,
}

public enum TouchPhase
{
    Began,
    Moved,
    Rests,
    Ended,
}

/// <summary>The pressed pointer, seen as a finger on a screen.</summary>
/// <param name="Seconds">How long the pointer has been down, in real time.</param>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Start, float Seconds);

/// <summary>Keys and pointer, as fed by the window, or by a test that plays the game.</summary>
/// <remarks>
/// A press is seen in exactly one game step, and in the next physics step after it. The press and the release of the same thing
/// never fall in the same step, however quickly they came. What was pressed while time stands still never reaches a physics step.
/// </remarks>
public static class Input
{
    readonly record struct Event(InputKind Kind, Key Key, Vector2 Value);

    /// <summary>The input that one kind of step (game or physics) sees.</summary>
    struct View
    {
        public KeySet Pressed,
            Released;
        public bool PointerPressed,
            PointerReleased;
        public Vector2 Move;
        public float Wheel;

        public void Add(in View more)
        {
            Pressed.Add(more.Pressed);
            Released.Add(more.Released);
            PointerPressed |= more.PointerPressed;
            PointerReleased |= more.PointerReleased;
            Move += more.Move;
            Wheel += more.Wheel;
        }
    }

    static readonly Queue<Event> coming = [];
    static View frame,
        physics;
    static KeySet down,
        taken;
    static Vector2 touchStart;
    static double touchedAt;

    static ref View Seen => ref IsPhysicsStep ? ref physics : ref frame;

    // -- read by the game

    public static bool IsDown(Key key) => down.Has(key);

    public static bool WasPressed(Key key) => Seen.Pressed.Has(key) && !taken.Has(key);

    public static bool WasReleased(Key key) => Seen.Released.Has(key) && !taken.Has(key);

    /// <summary>The keys that went down in this step, in the order they were pressed.</summary>
    internal static readonly List<Key> Typed = [];

    /// <summary>
    /// Hides this press, up to its release, from everything that asks for the key later, so that one press closes only one thing.
    /// </summary>
    public static void Take(Key key) => taken.Add(key);

    /// <summary>
    /// The pointer in pixels from the top left, and how far it has moved since the last step of the same kind (game or physics).
    /// </summary>
    public static Vector2 Pointer { get; private set; }

    public static Vector2 PointerMove => Seen.Move;
    public static float Wheel => Seen.Wheel;
    public static bool IsPointerDown { get; private set; }
    public static bool PointerPressed => Seen.PointerPressed;
    public static bool PointerReleased => Seen.PointerReleased;

    /// <summary>The pressed pointer as a finger, up to and including the step in which it is lifted.</summary>
    public static Touch? Touch =>
        !IsPointerDown && !PointerReleased
            ? null
            : new(
                0,
                PointerPressed ? TouchPhase.Began
                    : PointerReleased ? TouchPhase.Ended
                    : PointerMove != default ? TouchPhase.Moved
                    : TouchPhase.Rests,
                Pointer,
                touchStart,
                (float)(Time.ExactReal - touchedAt)
            );

    /// <summary>True while the pointer is hidden and turns the view. <see cref="LookPad"/> decides this.</summary>
    public static bool IsCaptured { get; internal set; }

    public static bool HasFocus { get; private set; } = true;

    // -- fed by the window, or by a test that plays the game

    public static void Feed(InputKind kind, Key key = Key.None) => coming.Enqueue(new(kind, key, default));

    public static void Feed(InputKind kind, Vector2 value) => coming.Enqueue(new(kind, Key.None, value));

    /// <summary>True if there is input that no step has seen yet.</summary>
    public static bool IsComing => coming.Count > 0;

    /// <summary>How far the hidden pointer has moved since the last step that could turn the view: a physics step or a game step.</summary>
    internal static Vector2 ComingMove(bool forPhysics)
    {
        var move = forPhysics ? physics.Move : default;
        foreach (var each in coming)
            if (each.Kind == InputKind.PointerBy)
                move += each.Value;
        return move;
    }

    // -- steps

    /// <summary>True while a physics step is running and reads the input.</summary>
    internal static bool IsPhysicsStep { get; private set; }

    internal static void BeginStep()
    {
        frame = default;
        Typed.Clear();
        while (coming.TryPeek(out var next) && Fits(next))
        {
            coming.Dequeue();
            if (next.Kind == InputKind.NextStep)
                break;
            Apply(next);
        }
        // What the pointer does over an ad must not turn the view afterwards.
        if (Time.Scale > 0 && !GameLoop.Halted)
            physics.Add(frame);
        else
            physics = default;
    }

    internal static void BeginPhysicsStep() => IsPhysicsStep = true;

    internal static void EndPhysicsStep()
    {
        IsPhysicsStep = false;
        physics = default;
    }

    /// <summary>
    /// False if an event has to wait for the next step: a release after its press, a press after its release, or a move after a click.
    /// </summary>
    static bool Fits(in Event next) =>
        next.Kind switch
        {
            InputKind.PointerTo => !frame.PointerPressed && !frame.PointerReleased,
            InputKind.KeyUp => !frame.Pressed.Has(next.Key),
            InputKind.KeyDown => !frame.Released.Has(next.Key),
            InputKind.PointerUp => !frame.PointerPressed,
            InputKind.PointerDown => !frame.PointerReleased,
            _ => true,
        };

    static void Apply(in Event now)
    {
        switch (now.Kind)
        {
            case InputKind.KeyDown when !down.Has(now.Key):
                down.Add(now.Key);
                taken.Remove(now.Key);
                frame.Pressed.Add(now.Key);
                Typed.Add(now.Key);
                break;
            case InputKind.KeyUp when down.Has(now.Key):
                down.Remove(now.Key);
                frame.Released.Add(now.Key);
                break;
            case InputKind.PointerTo:
                frame.Move += now.Value - Pointer;
                Pointer = now.Value;
                break;
            case InputKind.PointerBy:
                frame.Move += now.Value;
                break;
            case InputKind.PointerDown when !IsPointerDown:
                IsPointerDown = frame.PointerPressed = true;
                touchStart = Pointer;
                touchedAt = Time.ExactReal;
                break;
            case InputKind.PointerUp when IsPointerDown:
                IsPointerDown = false;
                frame.PointerReleased = true;
                break;
            case InputKind.Wheel:
                frame.Wheel += now.Value.Y;
                break;
            case InputKind.FocusLost:
                HasFocus = IsPointerDown = false;
                down.Clear();
                break;
            case InputKind.FocusGained:
                HasFocus = true;
                break;
        }
    }

    internal static void Reset()
    {
        coming.Clear();
        frame = physics = default;
        down.Clear();
        taken.Clear();
        IsPhysicsStep = IsPointerDown = IsCaptured = false;
        HasFocus = true;
        Pointer = default;
    }
}
