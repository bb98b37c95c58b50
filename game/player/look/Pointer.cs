/// <summary>The pointer, for components that turn things with it.</summary>
static class Pointer
{
    /// <summary>The speeds of turning were tuned for units of twenty pixels.</summary>
    public const float UnitsPerPixel = 0.05f;

    /// <summary>How far the mouse turns the view, which is the same in the side modes and in the house.</summary>
    public static float DegreesPerPixel => 0.048f * Saved.LookSensitivity.Value;

    /// <summary>True while the pointer is pressed, but not on a button.</summary>
    public static bool IsPressedInWorld => Input.IsPointerDown && WidgetLayer.UnderPointer == null;
}
