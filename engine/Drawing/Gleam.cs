using System.Numerics;

namespace Engine;

/// <summary>
/// Coloured light that a fire, a disco ball or a spell throws on people and movable things nearby. In films,
/// where the camera darkens the room behind people (see <see cref="Camera.Stages"/>), this light tints that room as well.
/// </summary>
/// <remarks>This light costs next to nothing, because it leaves out things that never move.</remarks>
public sealed class Gleam : Component
{
    internal static readonly List<Gleam> Running = [];

    /// <summary>The colours of the light. If there are several, the light fades from one to the next.</summary>
    public Color[] Colors = [Color.White];

    public float Strength = 1,
        Reach = 3;

    /// <summary>If above 0, the light is a flash that fades out within this time.</summary>
    public float Seconds;

    float begun;

    Vector3 Now
    {
        get
        {
            const float ColorsASecond = 2;
            var turn = Time.Now * ColorsASecond;
            var (one, next) = (Colors[(int)turn % Colors.Length], Colors[((int)turn + 1) % Colors.Length]);
            var color = one.Towards(next, turn % 1);
            var left = Seconds > 0 ? MathF.Max(0, 1 - (Time.Now - begun) / Seconds) : 1;
            return new Vector3(color.R * color.R, color.G * color.G, color.B * color.B) * (Strength * left);
        }
    }

    /// <summary>How much of this light reaches a given position.</summary>
    Vector3 At(Vector3 place)
    {
        var near = MathF.Max(0, 1 - Vector3.Distance(place, Position) / Reach);
        return near > 0 ? Now * near * near : default;
    }

    /// <summary>How much light reaches a given position from all gleams together.</summary>
    internal static Vector3 AllAt(Vector3 place)
    {
        var sum = Vector3.Zero;
        foreach (var gleam in Running)
            sum += gleam.At(place);
        return sum;
    }

    /// <summary>Adds all gleams to the light that reaches a position from east, west, above, below, north and south.</summary>
    internal static void AddTo(Vector3[] light, Vector3 place, float exposure)
    {
        foreach (var gleam in Running)
        {
            var arrives = gleam.At(place) / exposure;
            if (arrives == default)
                continue;
            var from = Vector3.Normalize(gleam.Position - place + new Vector3(1e-5f));
            for (var axis = 0; axis < 3; axis++)
            {
                light[axis * 2] += arrives * MathF.Max(0.12f, from[axis]);
                light[axis * 2 + 1] += arrives * MathF.Max(0.12f, -from[axis]);
            }
        }
    }

    protected internal override void OnEnabled()
    {
        Running.Add(this);
        begun = Time.Now;
    }

    protected internal override void OnDisabled() => Running.Remove(this);
}
