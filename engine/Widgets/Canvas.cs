using System.Numerics;

namespace Engine;

/// <summary>A sheet of widgets on top of the game's picture. Its units are the pixels
/// of a window of the reference size, counted from the centre.</summary>
/// <remarks>
/// All sheets share one coordinate space, so that widgets can fly from one to another. A canvas inside another one is a group that
/// can be switched off as a component, and brought forward by its own <see cref="Order"/>.
/// </remarks>
public sealed class Canvas : Component
{
    internal static readonly List<Canvas> Running = [];

    public Vector2 Reference = new(1920, 1080);

    /// <summary>Which side of the reference size fills the window: 0 the width, 1 the height,
    /// and anything between a mix of both. Below 0, the whole reference size fits into the window.</summary>
    public float MatchHeight = -1;

    /// <summary>Canvases with a higher order are on top and get the pointer first.
    /// With order 0, a canvas inside another has the order of the outer one.</summary>
    public int Order;

    /// <summary>
    /// True if the canvas is a label in the world, drawn where the main camera sees its object, instead of covering the window.
    /// </summary>
    public bool InWorld;

    /// <summary>False if everything on the canvas is only there to be seen, so that whatever is behind it can be pressed.</summary>
    public bool TakesPointer = true;

    /// <summary>How far a label in the world is drawn from where the camera sees its object, in pixels; positive is right and down.</summary>
    public Vector2 Shift;

    /// <summary>True if the canvas isn't inside another canvas.</summary>
    internal bool IsSheet => InWorld || Object.Parent?.InParents<Canvas>() == null;

    /// <summary>Window pixels per canvas unit.</summary>
    public float Scale
    {
        get
        {
            if (!IsSheet)
                return Object.Parent!.InParents<Canvas>()!.Scale;
            float across = Screen.Width / Reference.X,
                up = Screen.Height / Reference.Y;
            return MatchHeight < 0 ? MathF.Min(across, up) : across * MathF.Pow(up / across, MatchHeight);
        }
    }

    /// <summary>The size of the window in canvas units.</summary>
    public Vector2 Size => InWorld ? default : new Vector2(Screen.Width, Screen.Height) / Scale;

    /// <summary>Converts a pixel (from the top left of the window) to a position in canvas units.</summary>
    public Vector3 FromPixel(Vector2 pixel) => new((pixel.X - Screen.Width / 2f) / Scale, (Screen.Height / 2f - pixel.Y) / Scale, 0);

    /// <summary>Returns the matrix that turns the sheet's units into pixels, for a frame between the last two steps.</summary>
    internal Matrix3x2 ToPixels(float share)
    {
        var scale = Scale;
        if (InWorld)
        {
            // A sheet that the camera doesn't see shrinks to nothing.
            if (
                Camera.Main is not { IsCovered: false } camera
                || (camera.LayerMask >> Object.Layer & 1) == 0
                || camera.ToScreen(Object.Position) is not { Z: > 0 } at
            )
                return default;
            return new(scale, 0, 0, -scale, at.X + Shift.X, at.Y + Shift.Y);
        }
        var toWindow = new Matrix3x2(scale, 0, 0, -scale, Screen.Width / 2f, Screen.Height / 2f);
        return Object.Parent == null ? WidgetLayer.Flat(Object.DrawnLocalPose(share)) * toWindow : toWindow;
    }

    /// <summary>Undoes any movement by the sheet's parents, so that its widgets stay in the space that all sheets share.</summary>
    internal void StayAtOrigin()
    {
        if (InWorld || Object.Parent == null || Object.ToWorld.IsIdentity)
            return;
        Object.Jump(default);
        Object.Rotation = Quaternion.Identity;
        Object.LocalScale = Vector3.One / Object.Parent.WorldScale;
        Object.Position = default;
    }

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);

    /// <summary>True while an object and all canvases around it are switched on.</summary>
    internal static bool Shows(SceneObject widget)
    {
        if (!widget.ActiveInScene)
            return false;
        var held = false;
        for (var at = widget; at != null; at = at.Parent)
        {
            if (at.Get<Canvas>() is not { } canvas)
                continue;
            if (!canvas.IsRunning)
                return false;
            held = true;
        }
        return held;
    }
}
