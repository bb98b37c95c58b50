using System.Numerics;

namespace Engine;

/// <summary>Receives the pointer and key events of its object: those of the widgets
/// on it and below it, or those of its collider in the world.</summary>
public interface IPointerTarget
{
    void PointerDown() { }
    void PointerUp() { }

    /// <summary>Called when the pointer has been pressed and released over the same widget.</summary>
    void PointerClicked() { }

    void PointerEntered() { }
    void PointerLeft() { }

    /// <summary>True if the target handles drags that begin on it or on anything inside it. If
    /// a button inside is pressed and dragged, it isn't clicked.</summary>
    bool TakesDrag => false;

    void DragBegan() { }

    /// <param name="by">In pixels, y downwards.</param>
    void Dragged(Vector2 by) { }

    void DragEnded() { }

    /// <summary>Called when the wheel is turned over the target. Returns true if the target made use of it.</summary>
    bool Scrolled(float turns) => false;
}

/// <summary>Passes presses, drags and keys to the widgets, once per step.</summary>
/// <remarks>
/// A press acts when it ends, and only if its button can still be reached then: a page may have come up over it
/// in the meantime, even by another press in the same step.
/// </remarks>
static class WidgetPointer
{
    /// A drag begins only after this many pixels, because hands tremble.
    const float DragBegins = 10;

    /// How far an arrow key moves a slider, as a fraction of its length.
    const float SliderStep = 0.1f;

    static SceneObject? over,
        pressed,
        dragged;

    /// The widget selected with the arrow keys. Until the pointer moves,
    /// this widget counts as being under it, and Enter clicks the widget.
    static SceneObject? chosen;

    static Vector2 pressedAt;
    static readonly List<Button> heldByKey = [];

    /// True if a listener may have changed what can be reached since the widgets were last arranged.
    static bool isStale;

    /// <summary>The object under the free pointer, whether or not that object reacts to it.</summary>
    public static SceneObject? Under { get; private set; }

    public static void Step()
    {
        WidgetLayer.Arrange();
        Choose();
        LookUnderPointer();

        var target = TargetAbove(Under);
        if (target != over)
        {
            Tell(over, static t => t.PointerLeft());
            Tell(over = target, static t => t.PointerEntered());
        }
        if ((chosen == null ? Input.PointerPressed : Input.WasPressed(Key.Enter)) && !Modal.IsTooNew(target))
            Press(target);
        if (pressed != null && chosen == null)
            Drag();
        if (pressed != null && !(chosen == null ? Input.IsPointerDown : Input.IsDown(Key.Enter)))
            LetGo(clicks: chosen == null ? Input.PointerReleased : Input.WasReleased(Key.Enter));
        if (Input.Wheel != 0)
            Scroll();
        if (Input.WasPressed(Key.Escape))
            GoBack();
        Keys();
        // Things in the world are pressed next, unless a widget is in front of them.
        if (isStale)
            LookUnderPointer();
    }

    static void LookUnderPointer()
    {
        Refresh();
        Under = LookPad.Catches(out var pad) ? pad : chosen ?? WidgetLayer.At(Input.Pointer);
    }

    static void Refresh()
    {
        if (isStale)
            WidgetLayer.Arrange();
        isStale = false;
    }

    static bool IsReached(Button button)
    {
        Refresh();
        return WidgetLayer.HearsKeys(button.Object);
    }

    static void Press(SceneObject? target)
    {
        pressed = target;
        pressedAt = Input.Pointer;
        Hold(target, true);
        Tell(target, static t => t.PointerDown());
    }

    static void Drag()
    {
        if (dragged == null)
        {
            if (Vector2.Distance(pressedAt, Input.Pointer) < DragBegins || TargetAbove(pressed!, mustDrag: true) is not { } taker)
                return;
            dragged = taker;
            if (taker != pressed)
            {
                Hold(pressed, false);
                Tell(pressed, static t => t.PointerUp());
            }
            Tell(dragged, static t => t.DragBegan());
        }
        Tell(dragged, static t => t.Dragged(Input.PointerMove));
    }

    static void LetGo(bool clicks)
    {
        var was = pressed;
        var drag = dragged;
        pressed = dragged = null;
        if (drag != null)
            Tell(drag, static t => t.DragEnded());
        if (drag != null && drag != was)
            return;
        Hold(was, false);
        Tell(was, static t => t.PointerUp());
        LookUnderPointer();
        if (clicks && TargetAbove(Under) == was)
            Click(was);
    }

    static void Scroll()
    {
        for (var at = Under; at != null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is IPointerTarget { } target && component.IsRunning && target.Scrolled(Input.Wheel))
                    return;
    }

    // -- the arrow keys move from one usable widget to the next

    public static void ForgetChoice() => chosen = null;

    static void Choose()
    {
        var isTaken = LookPad.Catches(out _);
        if (isTaken || Input.PointerMove != default || Input.PointerPressed || chosen != null && WidgetLayer.PressPoint(chosen) == null)
            chosen = null;

        var way = new Vector2(Pressed(Key.Right) - Pressed(Key.Left), Pressed(Key.Down) - Pressed(Key.Up));
        if (way == default || isTaken)
            return;
        if (way.X != 0 && chosen?.Get<Slider>() is { IsUsable: true } slider)
            slider.Value += way.X * SliderStep * (slider.Max - slider.Min);
        else
            chosen = WidgetLayer.NextChoice(chosen, way) ?? chosen;

        static int Pressed(Key key) => Input.WasPressed(key) ? 1 : 0;
    }

    // -- each key presses the topmost reachable button that has it

    /// <summary>
    /// One press of Escape does only one thing: it reaches the game only if no
    /// button uses it, and no page is waiting for an answer or has just closed.
    /// </summary>
    static void GoBack()
    {
        if (WidgetLayer.HasModal || Modal.HasJustClosed)
            Input.Take(Key.Escape);
        foreach (var button in WidgetLayer.Buttons())
        {
            if (!button.IsWayBack && button.Key != Key.Escape || !WidgetLayer.HearsKeys(button.Object))
                continue;
            Input.Take(Key.Escape);
            if (Modal.IsTooNew(button.Object))
                return;
            Tell(button.Object, static t => t.PointerDown());
            Tell(button.Object, static t => t.PointerUp());
            Click(button.Object);
            return;
        }
    }

    static void Keys()
    {
        for (var i = 0; i < heldByKey.Count; )
        {
            var button = heldByKey[i];
            if (Input.IsDown(button.Key) && button.IsRunning)
            {
                i++;
                continue;
            }
            heldByKey.RemoveAt(i);
            button.IsHeld = false;
            Tell(button.Object, static t => t.PointerUp());
            if (!button.ClicksAtOnce && Input.WasReleased(button.Key) && IsReached(button))
                Click(button.Object);
        }
        // After a slow frame, several key presses can arrive at once.
        foreach (var key in Input.Typed)
            Press(key);
    }

    static void Press(Key key)
    {
        Refresh();
        for (var i = WidgetLayer.Keyed.Count - 1; i >= 0; i--)
        {
            var button = WidgetLayer.Keyed[i];
            if (
                button.Key != key
                || !Input.WasPressed(key)
                || button.Key == Key.Enter && chosen != null
                || IsTaken(button.Key)
                || !WidgetLayer.HearsKeys(button.Object)
                || Modal.IsTooNew(button.Object)
            )
                continue;
            heldByKey.Add(button);
            button.IsHeld = true;
            Tell(button.Object, static t => t.PointerDown());
            if (button.ClicksAtOnce)
                Click(button.Object);
            return;
        }
    }

    static bool IsTaken(Key key)
    {
        foreach (var button in heldByKey)
            if (button.Key == key)
                return true;
        return false;
    }

    static void Click(SceneObject? target)
    {
        if (!target.Exists())
            return;
        if (target.Get<Button>() is { } button)
            Button.LastPressed = button;
        Tell(target, static t => t.PointerClicked());
    }

    static void Hold(SceneObject? target, bool held)
    {
        if (target?.Get<Button>() is { } button)
            button.IsHeld = held;
    }

    // -- finding the target

    static SceneObject? TargetAbove(SceneObject? at, bool mustDrag = false)
    {
        for (; at != null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is IPointerTarget target && component.IsRunning && (!mustDrag || target.TakesDrag))
                    return at;
        return null;
    }

    public static void Tell(SceneObject? listener, Action<IPointerTarget> what)
    {
        if (!listener.Exists())
            return;
        isStale = true;
        for (var i = 0; i < listener.ComponentList.Count; i++)
        {
            if (listener.ComponentList[i] is not IPointerTarget target || !listener.ComponentList[i].IsRunning)
                continue;
            try
            {
                what(target);
            }
            catch (Exception e)
            {
                Log.Failure(listener.ComponentList[i], e);
            }
        }
    }

    public static void Reset()
    {
        over = pressed = dragged = chosen = Under = null;
        heldByKey.Clear();
        isStale = false;
    }
}
