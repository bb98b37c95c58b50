using System.Numerics;

namespace Engine;

/// <summary>
/// One drop of a liquid that flows in the plane of x and y. Solid boxes that
/// cross the plane stop the drop, and triggers that cross the plane detect it.
/// </summary>
/// <remarks>
/// Drops and bodies pass through each other. A camera with <see cref="Camera.SeesDrops"/> draws drops as one smooth shape.
/// </remarks>
public sealed class Drop : Component
{
    public float Radius = 0.116f;

    /// <summary>0 runs like water, 1 creeps like porridge.</summary>
    public float Thickness = 0.05f;

    public Color Color = Color.White;
    public bool IsShown = true;

    /// <summary>Draws the drop as this picture instead of letting it flow together with its neighbours. For pebbles.</summary>
    public Picture? Picture;

    /// <summary>In metres per second.</summary>
    public Vector2 Velocity;

    /// <summary>How far from the centre of the drop its colour can be seen.</summary>
    public float Reach => Radius * 3;

    /// <summary>The triggers that the drop was in at the last step.</summary>
    internal readonly List<Collider> Inside = [];

    protected internal override void OnEnabled() => Drops.Add(this);

    protected internal override void OnDisabled() => Drops.Remove(this);
}

/// <summary>
/// On a trigger, called for each drop that enters. On a drop, called in every step for each drop with another tag that touches it.
/// </summary>
public interface IHearsDrops
{
    void Touched(Drop drop);
}
