using System.Numerics;

namespace Engine;

/// <summary>A flat strip that always faces the camera: an aim line, a rope, or the trail of something that flies.</summary>
public sealed class Ribbon : Component
{
    internal static readonly List<Ribbon> Running = [];

    /// <summary>The points that the strip runs through, in world coordinates.</summary>
    public List<Vector3> Points = [];

    public float Width = 0.05f,
        EndWidth = 0.05f;
    public Color Color = Color.White,
        EndColor = Color.White;
    public SurfaceKind Kind = SurfaceKind.Clear;

    /// <summary>If above 0, the strip follows the object, and ends where the object was this many seconds ago.</summary>
    public float Seconds;

    readonly Queue<(Vector3 Place, float At)> past = [];

    internal void Follow()
    {
        if (Seconds <= 0)
            return;
        past.Enqueue((Position, Time.Now));
        while (past.TryPeek(out var oldest) && oldest.At < Time.Now - Seconds)
            past.Dequeue();
        Points.Clear();
        foreach (var (place, _) in past)
            Points.Add(place);
        Points.Reverse();
    }

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled()
    {
        Running.Remove(this);
        past.Clear();
    }
}
