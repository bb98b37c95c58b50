using System.Numerics;

namespace Engine;

/// <summary>One drop of a liquid that flows in the plane of x and y. Solid boxes that cross the plane hold it; triggers that do notice it.</summary>
/// <remarks>Drops and bodies don't meet. A camera that <see cref="Camera.SeesDrops"/> lets them flow together into one smooth shape.</remarks>
public sealed class Drop : Component
{
    public float Radius = 0.116f;

    /// <summary>0 runs like water, 1 creeps like porridge.</summary>
    public float Thickness = 0.05f;

    public Color Color = Color.White;
    public bool IsShown = true;

    /// <summary>Drawn as this picture, on its own, in place of flowing together with its neighbours: pebbles.</summary>
    public Picture? Picture;

    /// <summary>Metres a second.</summary>
    public Vector2 Velocity;

    /// <summary>How far its colour is seen from its middle.</summary>
    public float Reach => Radius * 3;

    /// <summary>The triggers that it was in at the last step.</summary>
    internal readonly List<Collider> Inside = [];

    protected internal override void OnEnabled() => Drops.Add(this);

    protected internal override void OnDisabled() => Drops.Remove(this);
}

/// <summary>On a trigger it hears the drops that enter; on a drop, in every step, those with another tag that touch it.</summary>
public interface IHearsDrops
{
    void Touched(Drop drop);
}
