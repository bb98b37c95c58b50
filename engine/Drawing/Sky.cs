using System.Numerics;

namespace Engine;

/// <summary>The open air: what is seen behind everything, and the light that comes
/// from it. A scene without a sky has a clear morning.</summary>
public sealed class Sky : Component
{
    internal static readonly List<Sky> Running = [];
    static readonly Sky morning = new();

    /// <summary>The colours straight above, at the horizon and below it.</summary>
    public Color Above = "2F92E6",
        Rim = "CDEBF5",
        Below = "9DB884";

    /// <summary>
    /// A picture of the whole sky, shown instead of the colours.
    /// The material's "_Rotation" turns it by that many degrees, and its glow brightens it.
    /// </summary>
    public Material? Material;

    /// <summary>The direction in which the sun shines outdoors (pitch down, yaw). Each room has a sun of its own.</summary>
    public Vector2 Sun = new(33, 139);

    public Color SunTint = new(1, 0.90f, 0.72f);

    /// <summary>1 by day, and a little at night, for the moonlight.</summary>
    public float SunStrength = 1;

    /// <summary>The colour and strength of the light that falls through windows.</summary>
    public Color WindowTint = new(0.86f, 0.95f, 1.06f);

    public float WindowStrength = 1;

    /// <summary>The colour into which everything outdoors fades, and the fraction that fades per metre.</summary>
    public Color Fog = "BDE0FF";

    public float FogDensity = 0.0022f;

    public float Exposure = 1;

    // -- weather and time of day. They only tint the traced light, so nothing has to be traced again when they change

    /// <summary>How much light comes from the sun and the sky, in red, green and blue, compared with a clear day.</summary>
    public Vector3 Daylight = Vector3.One;

    /// <summary>The fraction of the direct sunlight that gets through the clouds.</summary>
    public float Sunshine = 1;

    /// <summary>
    /// How much snow and rain there is on still things outdoors, from 0 to 1.
    /// Snow makes their upper sides white; rain makes them dark and glossy.
    /// </summary>
    public float Snow,
        Wetness;

    public static Sky Current => Running.Count > 0 ? Running[^1] : morning;

    internal Vector3 SunFrom => -Vector3.Transform(Vector3.UnitZ, Turn.Of(Sun.X, Sun.Y));
    internal Vector3 SunIndoors => new Vector3(SunTint.R, SunTint.G, SunTint.B) * 6.6f * SunStrength;
    internal Vector3 SunColor => SunIndoors * 0.45f;
    internal Vector3 ThroughWindows => new Vector3(WindowTint.R, WindowTint.G, WindowTint.B) * WindowStrength;
    internal Vector3 FogLight => new Vector3(Fog.R * Fog.R, Fog.G * Fog.G, Fog.B * Fog.B) * 1.9f;
    internal Vector3 LightAbove => new Vector3(0.42f, 0.62f, 0.95f) * WindowStrength;
    internal Vector3 LightRim => new Vector3(0.75f, 0.82f, 0.85f) * WindowStrength;

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);
}
