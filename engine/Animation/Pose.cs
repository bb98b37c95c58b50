namespace Engine;

/// <summary>How a body holds itself at a given moment.</summary>
public sealed class Pose
{
    readonly float[] values = new float[Channels.Count];

    /// Which values the pose's text sets. Only these count when this pose is laid over another.
    readonly bool[] named = new bool[Channels.Count];

    public ReadOnlySpan<float> Values => values;

    /// <summary>The same pose on a young face, which draws some expressions in its own way.</summary>
    internal Pose Young
    {
        get => field ?? this;
        set;
    }

    public float this[int channel] => values[channel];

    /// <summary>Sets the values of a group such as "arm" (both arms) or "arml" (the left one).</summary>
    internal bool Set(string group, ReadOnlySpan<float> numbers)
    {
        var found = false;
        foreach (var (start, count) in Channels.Named(group))
        {
            found = numbers.Length <= count;
            for (var i = 0; i < numbers.Length && i < count; i++)
            {
                values[start + i] = numbers[i];
                named[start + i] = true;
            }
        }
        return found;
    }

    internal void LayOver(Pose top) => Take(top, top.named);

    /// <summary>Copies one part of the body, such as the arms, from another pose.</summary>
    internal void Take(Pose from, bool[] part)
    {
        for (var i = 0; i < values.Length; i++)
            if (part[i])
            {
                values[i] = from.values[i];
                named[i] = true;
            }
    }

    /// <summary>Makes this pose stronger or weaker by moving it away from a calm one or towards it.</summary>
    internal void Exaggerate(Pose calm, float strength)
    {
        var still = Channels.Mask("still");
        for (var i = 0; i < values.Length; i++)
            if (!still[i])
                values[i] = calm.values[i] + (values[i] - calm.values[i]) * strength;
    }

    internal Pose Mirrored()
    {
        var mirrored = new Pose();
        Channels.Mirror(values, mirrored.values);
        Array.Fill(mirrored.named, true);
        return mirrored;
    }
}
