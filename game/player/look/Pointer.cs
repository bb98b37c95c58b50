/// <summary>The mouse pointer, for components that use it to turn things.</summary>
static class Pointer
{
    /// <summary>Converts mouse movement from pixels to the units of twenty pixels for which the turning speeds were tuned.</summary>
    public const float UnitsPerPixel = 0.05f;

    /// <summary>How far the mouse turns the view. This is the same in the house and in all other modes.</summary>
    public static float DegreesPerPixel => 0.048f * Saved.LookSensitivity.Value;

    /// <summary>True while the pointer is pressed anywhere but on a button.</summary>
    public static bool IsPressedInWorld => Input.IsPointerDown && WidgetLayer.UnderPointer == null;
}
