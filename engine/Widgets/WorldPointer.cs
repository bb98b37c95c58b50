/*
 * Follows one press at a time: Step picks the object under the pointer when a press begins, keeps
 * it in a static field, and sends it the later drag, release and click calls, even after the
 * pointer has moved off it.
 */
using System.Numerics;

namespace Engine;

/// <summary>Passes presses and drags to things in the world, as long as no widget except the look pad
/// covers them. A captured pointer presses whatever is in the centre of the picture.</summary>
static class WorldPointer
{
    const float Reach = 100;
    static SceneObject? pressed;
    static bool isDragged;

    public static void Step()
    {
        if (Input.PointerPressed)
        {
            pressed = UnderPointer();
            isDragged = false;
            WidgetPointer.Tell(pressed, static t => t.PointerDown());
        }
        if (pressed == null)
            return;
        if (Input.PointerMove != default)
        {
            // DragBegan goes out once per press, in the first step with movement and just before
            // the first Dragged.
            if (!isDragged)
                WidgetPointer.Tell(
                    pressed,
                    static t =>
                    {
                        if (t.TakesDrag)
                            t.DragBegan();
                    }
                );
            isDragged = true;
            WidgetPointer.Tell(
                pressed,
                static t =>
                {
                    if (t.TakesDrag)
                        t.Dragged(Input.PointerMove);
                }
            );
        }
        if (Input.IsPointerDown)
            return;

        if (isDragged)
            WidgetPointer.Tell(
                pressed,
                static t =>
                {
                    if (t.TakesDrag)
                        t.DragEnded();
                }
            );
        WidgetPointer.Tell(pressed, static t => t.PointerUp());
        // A click needs a release over the object that was pressed. A drag that ends there counts
        // too, as isDragged isn't checked.
        if (Input.PointerReleased && pressed == UnderPointer())
            WidgetPointer.Tell(pressed, static t => t.PointerClicked());
        pressed = null;
    }

    static SceneObject? UnderPointer()
    {
        if (WidgetPointer.Under is { } widget && widget.Get<LookPad>() == null || Camera.Main is not { } camera)
            return null;
        var pixel = Input.IsCaptured ? new Vector2(Screen.Width, Screen.Height) / 2 : Input.Pointer;
        var (from, direction) = camera.RayThrough(pixel);
        // An object without an IPointerTarget gives null; the search doesn't go on behind it.
        return Physics.Ray(from, direction, Reach) is { } hit && hit.Object.Get<IPointerTarget>() != null ? hit.Object : null;
    }

    /// <summary>
    /// Drops the press without sending DragEnded or PointerUp, so Step does nothing until the next
    /// press.
    /// </summary>
    public static void Reset() => pressed = null;
}
