using System.Numerics;

namespace Engine;

/// <summary>How a surface looks. The colour of a point is picture x tint x the mesh's own colour.</summary>
public sealed class Material : Asset
{
    /// <summary>Used where no material is given.</summary>
    internal static readonly Material Plain = new("plain");

    public Material() { }

    public Material(string name) => Name = name;

    public Picture? Picture;

    /// <summary>How many metres of a surface one picture covers. Shapes read this value when they are made.</summary>
    public float Tile = 1;

    /// <summary>
    /// True if the picture has a grain that runs from left to right, like wood; shapes run the grain along their longest side.
    /// </summary>
    public bool HasGrain;

    public Color Tint = Color.White;
    public SurfaceKind Kind;

    /// <summary>0 is a mirror, 1 is chalk.</summary>
    public float Roughness = 0.9f;

    /// <summary>How strongly the surface reflects the room.</summary>
    public float Shine = 0.02f;

    public bool Metal;
    public bool TwoSided;

    /// <summary>How much the surface itself glows, from 0 to 1, as lamps and screens do.</summary>
    public float Glow;

    public Dirt? Dirt;

    public Vector2 PictureOffset;
    public Vector2 PictureScale = Vector2.One;

    /// <summary>
    /// Shader values by name: "_Opacity", "_Blend" (how much of the tint shows) and "_Outline" (metres of white border).
    /// </summary>
    public Dictionary<string, float> Numbers = [];

    public float Number(string name, float otherwise = 0) => Numbers.GetValueOrDefault(name, otherwise);

    /// <summary>Returns a copy for a single model, so that changes don't affect the others.</summary>
    public Material Own()
    {
        var own = (Material)MemberwiseClone();
        own.Numbers = new(Numbers);
        return own;
    }
}

public enum SurfaceKind
{
    Solid,

    /// Has holes where the picture is clear, like lace and leaves.
    CutOut,

    /// As transparent as its alpha says, like glass and water.
    Clear,

    /// Adds its light to what is behind it, like flames, sparks and sun shafts.
    Light,

    /// Not affected by light or shade, like the sky and screens.
    Flat,

    /// Exactly as its picture was painted, and as transparent as its alpha says, like the flat pieces of a picture book.
    Painted,

    /// Covers the window and turns what a camera with <see cref="Camera.SeesDrops"/> draws into one smooth, glossy liquid.
    Liquid,
}
