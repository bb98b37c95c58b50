using System.Numerics;

namespace Engine;

/// <summary>The place of a widget, hung on its parent's edges by anchors (0,0 lower left, 1,1 upper right); y grows upwards.</summary>
/// <remarks>It sets the object's local position, in units of the canvas; tweens and code may write that position too.</remarks>
public sealed class Rect : Component
{
    [Authored] Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), offset, sizeDelta = new(100);

    public Vector2 AnchorMin { get => anchorMin; set => anchorMin = value; }
    public Vector2 AnchorMax { get => anchorMax; set => anchorMax = value; }
    public Vector2 Pivot { get => pivot; set => pivot = value; }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition { get => offset; set => offset = value; }

    /// <summary>The size where both anchors are the same point; else what is added to the space between them.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => sizeDelta = value; }

    /// <summary>The size now, in canvas units.</summary>
    public Vector2 Size => throw new NotImplementedException();
}
