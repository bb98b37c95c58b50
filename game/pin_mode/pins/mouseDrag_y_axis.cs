namespace PullTheString;

/// <summary>A handle that follows the pointer up and down.</summary>
public class mouseDrag_y_axis : Component, IPointerTarget
{
    /// <summary>Metres per pixel.</summary>
    public float dragSpeed = 1;
    public float MinPos,
        MaxPos;

    public bool TakesDrag => true;

    public void Dragged(Vector2 by) => Position = Position with { Y = Math.Clamp(Position.Y - by.Y * dragSpeed, MinPos, MaxPos) };
}
