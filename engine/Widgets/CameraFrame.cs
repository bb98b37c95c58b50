namespace Engine;

/// <summary>Lets a camera draw into the part of the window that this widget covers.</summary>
public sealed class CameraFrame : Component
{
    public Camera? Camera;

    protected internal override void OnLateFrame()
    {
        if (Camera.Exists() && WidgetLayer.PartOfWindow(Object) is { } part) Camera.Viewport = part;
    }
}
