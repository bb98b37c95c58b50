using System.Numerics;

namespace Engine;

/// <summary>
/// A light that can be switched on and off. Its light on things that never move is traced in advance and stored as a separate layer.
/// </summary>
public sealed class Lamp : Component
{
    internal static readonly List<Lamp> Running = [];

    public Color Color = new(1, 0.62f, 0.28f);
    public float Strength = 0.85f,
        Radius = 0.06f;

    /// <summary>Lamps with the same layer name are switched together and stored as one.</summary>
    public string Layer = "";

    public float Flicker;

    /// <summary>
    /// Coloured glass in front of the lamp. It tints the light that has already been traced, so that nothing needs to be traced again.
    /// </summary>
    public Vector3 Shade = Vector3.One;

    internal Vector3 Light => new Vector3(Color.R, Color.G, Color.B) * Strength;

    /// <summary>The room that the lamp lights, or null outdoors.</summary>
    internal Room? Home => Object.InParents<Room>();

    internal string LayerName => Layer != "" ? Layer : Object.Path;

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);
}
