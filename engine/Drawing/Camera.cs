using System.Numerics;

namespace Engine;

/// <summary>An eye. Cameras with a higher order are drawn over the others, each in its own part of the window.</summary>
public sealed class Camera : Component
{
    public float FieldOfView = 60, Near = 0.05f;

    /// <summary>Hides people, items and props beyond it, never house, ground or sky; at 1 nothing is drawn.</summary>
    public float Far = 35;

    /// <summary>Left, top, width and height as shares of the window.</summary>
    public Vector4 Viewport = new(0, 0, 1, 1);

    public int Order;
    public int LayerMask = Layers.Everything;

    /// <summary>Above 0: no perspective, this many metres from top to bottom.</summary>
    public float FlatHeight;

    /// <summary>Draws into this picture in place of the window.</summary>
    public RenderPicture? Target;

    /// <summary>The camera whose view fills the window: the enabled one tagged "MainCamera" or "PlayerCam" with the highest order.</summary>
    public static Camera? Main => throw new NotImplementedException();

    /// <summary>Where a point is seen, in pixels from the upper left; Z is the distance, negative behind the camera.</summary>
    public Vector3 ToScreen(Vector3 world) => throw new NotImplementedException();

    /// <summary>The ray through a pixel.</summary>
    public (Vector3 From, Vector3 Direction) RayThrough(Vector2 pixel) => throw new NotImplementedException();

    public bool Sees(Box bounds) => throw new NotImplementedException();
}

/// <summary>A picture that a camera draws and others show.</summary>
public sealed class RenderPicture(int width, int height) : Asset
{
    public int Width => width;
    public int Height => height;
}

/// <summary>The window, or what stands for it in headless play.</summary>
public static class Screen
{
    public static int Width { get; set; } = 1280;
    public static int Height { get; set; } = 720;

    /// <summary>As of a phone that shows the same picture.</summary>
    public static float DotsPerInch => MathF.Sqrt(Width * Height / 9f);

    /// <summary>Turns the window upright (9:16) or back (16:9).</summary>
    public static bool IsPortrait { get; set; }
}
