using System.Numerics;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A player's hand for headless play: it finds widgets as a person does, and
/// uses them through the same key and pointer events.</summary>
/// <remarks>Each action takes a few steps. Keep the game running until <see cref="IsBusy"/> is false.</remarks>
public static partial class Hand
{
    public static bool IsBusy => Input.IsComing;

    /// <summary>Presses the button with this text or object name.</summary>
    public static void Press(string textOrName) =>
        Press(
            (
                Find(textOrName)
                ?? throw new InvalidOperationException(
                    $"There is no button \"{textOrName}\" to press now; in reach are {string.Join(", ", InReach().Select(b => $"\"{TextOn(b)}\" ({b.Name})"))}"
                )
            ).Object
        );

    public static void Press(SceneObject widget)
    {
        WidgetLayer.Arrange();
        if (WidgetLayer.PressPoint(widget) is not { } pixel)
            throw new InvalidOperationException($"{widget.Path} can't be pressed: it is hidden, or something covers it");

        // A captured pointer is freed first, so that it can reach the buttons.
        if (Input.IsCaptured)
        {
            Input.Feed(InputKind.KeyDown, Key.LeftAlt);
            Input.Feed(InputKind.NextStep);
        }
        var free = Input.IsCaptured;
        Input.Feed(InputKind.PointerTo, pixel);
        Input.Feed(InputKind.PointerDown);
        Input.Feed(InputKind.PointerUp);
        if (free)
            Input.Feed(InputKind.KeyUp, Key.LeftAlt);
    }

    /// <summary>Drags the pointer across the window, spread over several steps.</summary>
    public static void Drag(Vector2 from, Vector2 to, int steps = 5)
    {
        Input.Feed(InputKind.PointerTo, from);
        Input.Feed(InputKind.PointerDown);
        for (var i = 1; i <= steps; i++)
        {
            Input.Feed(InputKind.NextStep);
            Input.Feed(InputKind.PointerTo, Vector2.Lerp(from, to, i / (float)steps));
        }
        Input.Feed(InputKind.PointerUp);
    }

    public static void Press(Key key)
    {
        Input.Feed(InputKind.KeyDown, key);
        Input.Feed(InputKind.KeyUp, key);
    }

    public static void Hold(Key key) => Input.Feed(InputKind.KeyDown, key);

    public static void LetGo(Key key) => Input.Feed(InputKind.KeyUp, key);

    /// <summary>Returns the button in reach with this text or object name.</summary>
    public static Button? Find(string textOrName)
    {
        var all = InReach();
        return all.Find(b => Same(TextOn(b), textOrName)) ?? all.Find(b => Same(b.Name, textOrName));

        static bool Same(string a, string b) => string.Equals(a, b, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>All usable buttons that a person could press now, topmost first.</summary>
    public static List<Button> InReach() => Uncovered().Where(button => !Modal.IsTooNew(button.Object)).ToList();

    /// <summary>True if anything has just appeared or been uncovered, and therefore still ignores presses.</summary>
    public static bool IsTooEarly => Modal.HasJustClosed || Uncovered().Any(button => Modal.IsTooNew(button.Object));

    static IEnumerable<Button> Uncovered() =>
        WidgetLayer.Buttons().Where(button => button.IsUsable && WidgetLayer.PressPoint(button.Object) != null);

    /// <summary>The words on a button, without markup.</summary>
    public static string TextOn(Button button) =>
        Marks().Replace(string.Join(' ', button.Object.AllInChildren<Label>(activeOnly: true).Select(l => l.Text)), "").Trim();

    [GeneratedRegex("</?[a-z]+(=[^>]*)?>")]
    private static partial Regex Marks();
}
