using System.Numerics;

namespace Engine;

/// <summary>A sheet over the picture that holds widgets. Its units are those of a
/// window of the reference size, counted from its middle.</summary>
/// <remarks>
/// All sheets share one space, so that widgets can fly from one to another. A canvas inside another one is a group that can be
/// switched off as a component, and lifted by its own <see cref="Order"/>.
/// </remarks>
public sealed class Canvas : Component
{
    internal static readonly List<Canvas> Running = [];

    public Vector2 Reference = new(1920, 1080);

    /// <summary>Which side of the reference size fills the window: 0 its width, 1 its
    /// height, in between a mix. Below 0, both sides fit in.</summary>
    public float MatchHeight = -1;

    /// <summary>Canvases with a higher order are on top and get the pointer first.
    /// A canvas inside another canvas stays in its place at 0.</summary>
    public int Order;

    /// <summary>
    /// True if the canvas is a label in the world, drawn where the main camera sees its object, instead of covering the window.
    /// </summary>
    public bool InWorld;

    /// <summary>True if the canvas isn't inside another canvas.</summary>
    internal bool IsSheet => InWorld || Object.Parent?.InParents<Canvas>() == null;

    /// <summary>Pixels of the window for one unit.</summary>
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

    /// <summary>The place of a pixel (from the upper left of the window) in the space of the widgets.</summary>
    public Vector3 FromPixel(Vector2 pixel) => new((pixel.X - Screen.Width / 2f) / Scale, (Screen.Height / 2f - pixel.Y) / Scale, 0);

    /// <summary>Turns the sheet's own units into pixels, for a frame between the last two steps.</summary>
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
            return new(scale, 0, 0, -scale, at.X, at.Y);
        }
        var toWindow = new Matrix3x2(scale, 0, 0, -scale, Screen.Width / 2f, Screen.Height / 2f);
        return Object.Parent == null ? WidgetLayer.Flat(Object.DrawnLocalPose(share)) * toWindow : toWindow;
    }

    /// <summary>Undoes what moving parents did to the sheet, so that its widgets stay in the space that all sheets share.</summary>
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

    /// <summary>True while an object and all canvases that hold it are switched on.</summary>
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
