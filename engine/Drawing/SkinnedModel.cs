using System.Numerics;

namespace Engine;

/// <summary>A model whose points follow bones. The figure writes the bones once a step; the picture blends between two steps.</summary>
public sealed class SkinnedModel : Model
{
    Matrix4x4[] bones = [];

    /// <summary>From the rest pose of the mesh to the pose now, in the object's own space.</summary>
    public Matrix4x4[] Bones
    {
        get
        {
            Drawn?.Invoke();
            return bones;
        }
        set => bones = value;
    }

    /// <summary>The same one step earlier.</summary>
    public Matrix4x4[] EarlierBones { get; set; } = [];

    /// <summary>Tells the figure that somebody looks, since it works out bones only then.</summary>
    internal Action? Drawn { get; set; }

    /// <summary>Limbs reach out of the box of the rest pose.</summary>
    public override Box WorldBounds =>
        base.WorldBounds is var still && Mesh != null ? new(still.Min - new Vector3(0.5f), still.Max + new Vector3(0.5f)) : still;
}
