using System.Numerics;

namespace Engine;

/// <summary>A model whose vertices follow bones. The figure sets the bones
/// once per step, and each frame blends the last two steps.</summary>
public sealed class SkinnedModel : Model
{
    Matrix4x4[] bones = [];

    /// <summary>How each bone has moved from the rest pose of the mesh, in the object's own space.</summary>
    public Matrix4x4[] Bones
    {
        get
        {
            Drawn?.Invoke();
            return bones;
        }
        set => bones = value;
    }

    /// <summary>The bones one step earlier.</summary>
    public Matrix4x4[] EarlierBones { get; set; } = [];

    /// <summary>Called when the model is drawn, because the figure computes the bones only then.</summary>
    internal Action? Drawn { get; set; }

    /// <summary>Larger than the box of the rest pose, because limbs can reach outside it.</summary>
    public override Box WorldBounds =>
        base.WorldBounds is var still && Mesh != null ? new(still.Min - new Vector3(0.5f), still.Max + new Vector3(0.5f)) : still;
}
