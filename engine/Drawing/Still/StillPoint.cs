using System.Numerics;

namespace Engine;

/// <summary>A vertex of a still thing, in world coordinates, with everything that its look depends on except the light.</summary>
struct StillPoint
{
    public Vector3 Position,
        Normal;
    public Vector2 Uv;
    public Vector3 Paint;
    public float Shine,
        Roughness,
        Glow;

    /// <summary>How opaque a see-through thing is, from 0 to 1; -1 for solid things.</summary>
    public float Opacity;

    /// <summary>The flat patch that the vertex is on, or -1 if its light is stored at the vertex itself.</summary>
    public int Patch;

    /// <summary>The vertex's position on its room's light map, in texels.</summary>
    public Vector2 MapPlace;
}

/// <summary>
/// A flat piece of wall, floor or furniture whose light is kept as a picture, so that a few triangles can carry fine shadows.
/// </summary>
struct Patch
{
    /// <summary>A corner of the patch, and its two edges in metres.</summary>
    public Vector3 Corner,
        Across,
        Up;

    public Vector3 Normal;

    /// <summary>The patch's position and size on the light map.</summary>
    public int Left,
        Top,
        Width,
        Height;

    /// <summary>The centre of a texel, in world coordinates. The outermost texels are on the
    /// edges, so that neighbouring patches never mix.</summary>
    public readonly Vector3 At(int x, int y) => Corner + Across * (x / (Width - 1f)) + Up * (y / (Height - 1f));
}

/// <summary>What surfaces must have in common to be drawn together. Colours, shine and light are stored in the vertices.</summary>
readonly record struct SurfaceLook(
    SurfaceKind Kind,
    Picture? Picture,
    bool IsShiny,
    bool TwoSided,
    Vector2 PictureScale,
    Vector2 PictureOffset
)
{
    public bool IsClear => Kind is SurfaceKind.Clear or SurfaceKind.Light;

    public static SurfaceLook Of(Material material) =>
        new(
            material.Kind,
            material.Picture,
            material.Shine > 0.03f,
            material.TwoSided || material.Kind == SurfaceKind.CutOut,
            material.PictureScale,
            material.PictureOffset
        );

    public void Write(BinaryWriter to)
    {
        to.Write((int)Kind);
        to.Write(Picture == null ? "" : KeptPictures.Keep(Picture));
        to.Write(IsShiny);
        to.Write(TwoSided);
        to.WriteAll([PictureScale, PictureOffset]);
    }

    public static SurfaceLook Read(BinaryReader from, IEnumerable<Picture> originals)
    {
        var kind = (SurfaceKind)from.ReadInt32();
        var picture = from.ReadString();
        var isShiny = from.ReadBoolean();
        var twoSided = from.ReadBoolean();
        var area = from.ReadAll<Vector2>();
        return new(kind, picture == "" ? null : KeptPictures.Find(picture, originals), isShiny, twoSided, area[0], area[1]);
    }
}
