using System.Numerics;

namespace Engine;

/// <summary>
/// A doorway, window or stairwell, through which one room can be seen from another. If there is no second room, it leads outdoors.
/// </summary>
/// <remarks>The object stands in the middle of the hole's lower edge, between the two
/// faces of the wall, and looks out of the first room.</remarks>
public sealed class Opening : Component
{
    internal static readonly List<Opening> Running = [];

    public Room? From,
        To;
    public Vector2 Size = new(1, 2.35f);

    /// <summary>The thickness of the wall or floor. Only needed if things in the room beyond reach into the hole, as stairs do.</summary>
    public float Depth;

    /// <summary>True if daylight falls in through the hole.</summary>
    public bool IsWindow;

    /// <summary>The door that closes the hole. While it is shut, nothing can be seen through the hole.</summary>
    public SceneObject? Leaf;

    /// The pose of the closed leaf. Every leaf is built closed.
    Matrix4x4? shut;

    internal bool IsShut => Leaf.Exists() && Leaf.ActiveInScene && IsNear(Leaf.ToWorld, shut ??= Leaf.ToWorld);

    static bool IsNear(in Matrix4x4 a, in Matrix4x4 b) =>
        Vector3.DistanceSquared(a.Translation, b.Translation) < 1e-4f && a.M11 * b.M11 + a.M12 * b.M12 + a.M13 * b.M13 > 0.9995f;

    /// <summary>The four corners of the hole, in order around its rim.</summary>
    internal (Vector3, Vector3, Vector3, Vector3) Corners
    {
        get
        {
            var pose = Object.ToWorld;
            return (At(-0.5f, 0), At(0.5f, 0), At(0.5f, 1), At(-0.5f, 1));
            Vector3 At(float across, float up) => Vector3.Transform(new(across * Size.X, up * Size.Y, 0), pose);
        }
    }

    /// <summary>The corners of the hole, on the side from which a viewer looks into the room.</summary>
    internal (Vector3, Vector3, Vector3, Vector3) RimBefore(Room? into)
    {
        var (a, b, c, d) = Corners;
        var nearer = Object.Forward * (into == To ? -Depth / 2 : Depth / 2);
        return (a + nearer, b + nearer, c + nearer, d + nearer);
    }

    internal Box Bounds
    {
        get
        {
            var (a, b, c, d) = Corners;
            return Box.Around([a, b, c, d]);
        }
    }

    /// <summary>
    /// True if the eye is on the side from which the hole shows the room
    /// <paramref name="into"/>, or the outdoors if that is null.
    /// </summary>
    internal bool LeadsAway(Vector3 eye, Room? into)
    {
        // On the threshold both rooms can be seen.
        const float Threshold = 0.3f;
        var beyond = Vector3.Dot(eye - Position, Object.Forward);
        return into == To ? beyond < Threshold : beyond > -Threshold;
    }

    /// <summary>True if the eye is inside the hole or close to it, as on the upper steps of a
    /// stairwell. The rim doesn't frame the view from there.</summary>
    internal bool IsAround(Vector3 eye)
    {
        const float Close = 0.1f;
        var way = eye - Position;
        var up = Vector3.Dot(way, Object.Up);
        return MathF.Abs(Vector3.Dot(way, Object.Forward)) <= Depth / 2 + Close
            && MathF.Abs(Vector3.Dot(way, Object.Right)) <= Size.X / 2
            && up >= 0
            && up <= Size.Y;
    }

    protected internal override void OnEnabled()
    {
        Running.Add(this);
        if (Leaf.Exists())
            shut ??= Leaf.ToWorld;
    }

    protected internal override void OnDisabled() => Running.Remove(this);
}
