using System.Numerics;

namespace Engine;

/// <summary>
/// Draws the scene as seen from its object. Cameras with a higher order are drawn over the others, each in its own part of the window.
/// </summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> Running = [];

    public float FieldOfView = 60,
        Near = 0.05f;

    /// <summary>Hides people, items and props that are farther away, but never the
    /// house, the ground or the sky. At 1 or less, the camera draws nothing at all.</summary>
    public float Far = 35;

    /// <summary>Left, top, width and height as fractions of the window.</summary>
    public Vector4 Viewport = new(0, 0, 1, 1);

    public int Order;

    /// <summary>From 0 to 1: how much the picture streaks outwards from its centre, as if the player were dizzy.</summary>
    public float MotionBlur;

    /// <summary>
    /// The least light in which people are shown; 1 is a bright room. Where
    /// it is darker, a light from the camera makes up the difference.
    /// </summary>
    public float FillLight;

    /// <summary>Light from behind that draws a bright rim round people; 1 is strong.</summary>
    public float RimLight;

    /// <summary>From 0 to 1: how dark the room gets behind <see cref="Focus"/> and how blurred behind <see
    /// cref="SharpUntil"/>, so that nothing distracts from the person in focus.</summary>
    public float Stages;

    /// <summary>Metres in front of the camera.</summary>
    public float Focus = 3,
        SharpUntil = 3;

    public int LayerMask = Layers.Everything;

    /// <summary>If above 0, the camera draws without perspective, and shows this many metres from top to bottom.</summary>
    public float FlatHeight;

    /// <summary>
    /// Draws four pixels for each pixel on the screen. For views with few things in them, where rough edges would be noticed.
    /// </summary>
    public bool IsFine;

    /// <summary>Draws into this picture instead of the window.</summary>
    public RenderPicture? Target;

    /// <summary>Draws only drops, as soft blots, into its target. A <see cref="SurfaceKind.Liquid"/> surface gives them an edge.</summary>
    public bool SeesDrops;

    /// <summary>
    /// Draws only opaque people and things into its target. Their edges are smooth and the background is transparent,
    /// so that the picture can be shown among widgets.
    /// </summary>
    public bool CutsOut;

    /// <summary>Draws only one frame in this many, which saves time in small views.</summary>
    public int DrawsEvery = 1;

    /// <summary>The camera whose view fills the window: the enabled one tagged
    /// "MainCamera" or "PlayerCam" with the highest order.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var camera in Running)
                if (camera.Target == null && camera.Tag is "MainCamera" or "PlayerCam" && camera.Order >= (main?.Order ?? int.MinValue))
                    main = camera;
            return main;
        }
    }

    /// <summary>True while another camera draws over the whole picture of this one, as a film does.</summary>
    public bool IsCovered
    {
        get
        {
            foreach (var other in Running)
                if (other.Target == null && other.Order > Order && other.Far > 1 && other.Viewport == new Vector4(0, 0, 1, 1))
                    return true;
            return false;
        }
    }

    /// <summary>
    /// Where a point appears in the window, in pixels from the top left; Z is the distance, negative behind the camera.
    /// </summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var clip = Vector4.Transform(new Vector4(world, 1), Eye.ToClip);
        var distance = Vector3.Dot(world - Position, Object.Forward);
        var (left, top, width, height) = Pixels;
        var w = FlatHeight > 0 ? 1 : MathF.Max(MathF.Abs(clip.W), 1e-6f) * MathF.Sign(clip.W);
        return new(left + (clip.X / w + 1) / 2 * width, top + (1 - clip.Y / w) / 2 * height, distance);
    }

    public (Vector3 From, Vector3 Direction) RayThrough(Vector2 pixel)
    {
        var (left, top, width, height) = Pixels;
        float x = (pixel.X - left) / width * 2 - 1,
            y = 1 - (pixel.Y - top) / height * 2;
        var half = FlatHeight > 0 ? FlatHeight / 2 : MathF.Tan(FieldOfView * MathF.PI / 360);
        var aside = Object.Right * (x * half * width / height) + Object.Up * (y * half);
        return FlatHeight > 0 ? (Position + aside, Object.Forward) : (Position, Vector3.Normalize(Object.Forward + aside));
    }

    public bool Sees(Box bounds) => Far > 1 && Eye.Sees(bounds);

    /// <summary>Copies the six planes that bound what the camera sees, facing inwards: left, right, bottom, top, near and far.</summary>
    public void CopyPlanes(Span<Vector4> to) => Eye.CopyPlanes(to);

    /// <summary>Tells a component when its model comes into view or goes out of sight.</summary>
    internal static void Notice(Component component)
    {
        var isSeen = component.Get<Model>() is { IsRunning: true } model && AnySees(model);
        if (component.WasSeen == isSeen)
            return;
        component.WasSeen = isSeen;
        component.OnSeen(isSeen);
    }

    static bool AnySees(Model model)
    {
        foreach (var camera in Running)
            if ((camera.LayerMask >> model.Object.Layer & 1) != 0 && camera.Sees(model.WorldBounds))
                return true;
        return false;
    }

    /// <summary>What the camera films. If something solid would hide it, the camera moves closer.</summary>
    public SceneObject? Subject;

    /// <summary>The layers whose solid things can hide the subject.</summary>
    public int HiddenBy = Layers.Everything;

    internal Matrix4x4 DrawnPose(float share)
    {
        var pose = Object.DrawnPose(share);
        if (!Subject.Exists())
            return pose;
        var from = Subject.DrawnPose(share).Translation;
        var way = pose.Translation - from;
        var length = way.Length();
        if (Physics.Ray(from, way, length + 0.2f, HiddenBy) is { } wall)
            pose.Translation = from + way / length * MathF.Max(0.35f, wall.Distance - 0.2f);
        return pose;
    }

    internal Eye Eye
    {
        get
        {
            var (_, _, width, height) = Pixels;
            return new(Object.ToWorld, this, width / height);
        }
    }

    (float Left, float Top, float Width, float Height) Pixels =>
        Target is { } target
            ? (0, 0, target.Width, target.Height)
            : (Viewport.X * Screen.Width, Viewport.Y * Screen.Height, Viewport.Z * Screen.Width, Viewport.W * Screen.Height);

    /// <summary>How far this camera has adapted to the light around it.</summary>
    internal Adaptation Adaptation { get; private set; } = null!;

    /// <summary>False until the camera has drawn for the first time. Its target may still show what another camera saw.</summary>
    internal bool HasDrawn { get; set; }

    protected internal override void OnEnabled()
    {
        HasDrawn = false;
        Adaptation = new();
        Running.Add(this);
    }

    protected internal override void OnDisabled() => Running.Remove(this);
}
