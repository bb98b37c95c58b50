/// <summary>The pointer as those see it who turn things with it.</summary>
static class Pointer
{
    /// <summary>Speeds of turning were tuned for a unit of twenty pixels.</summary>
    public const float UnitsPerPixel = 0.05f;

    /// <summary>How far the mouse turns the view: as far in the side modes as in the house.</summary>
    public static float DegreesPerPixel => 0.048f * Saved.LookSensitivity.Value;

    /// <summary>It is held down, and not on a button.</summary>
    public static bool IsPressedInWorld => Input.IsPointerDown && WidgetLayer.UnderPointer == null;
}
