namespace Engine;

/// <summary>
/// Moves a body from pose to pose. Loose parts follow a little late and
/// the face moves a little early, so that not everything moves at once.
/// </summary>
public sealed class PoseClip : Clip
{
    readonly record struct Key(float Time, Pose Pose, Ease Ease);

    Key[] keys = [];

    PoseClip() { }

    internal static PoseClip Read(string name, string text, Moves moves)
    {
        var keys = new List<Key>();
        var script = Script.Read(
            text,
            (time, key) =>
            {
                var words = key.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (!Pace.Read(words[^1], out var ease) && words.Length > 1)
                    throw new FormatException($"\"{key}\" should be a pose and how to come into it, in the clip \"{name}\"");
                keys.Add(new(time, moves.Pose(words[0]), ease));
            }
        );
        if (keys.Count == 0)
            throw new FormatException($"The clip \"{name}\" has no pose");
        return new()
        {
            Name = name,
            Script = script,
            keys = [.. keys.OrderBy(k => k.Time)],
        };
    }

    /// <summary>Writes the pose at a given time.</summary>
    /// <param name="looped">True if the clip has looped at least once.
    /// When it begins again, parts that lag behind still show its end.</param>
    internal void Sample(float time, bool looped, Span<float> pose, bool young)
    {
        foreach (var (start, end, delay) in Channels.Runs)
        {
            var (from, to, share) = Around(Shifted(time - delay, looped));
            ReadOnlySpan<float> a = (young ? from.Young : from).Values,
                b = (young ? to.Young : to).Values;
            for (var i = start; i < end; i++)
                pose[i] = a[i] + (b[i] - a[i]) * share;
        }
    }

    float Shifted(float time, bool looped)
    {
        if (Script.LoopsFrom is not { } start)
            return Math.Clamp(time, 0, Length);
        if (time >= Length)
            return start + (time - Length);
        return time < start && looped ? time + Length - start : MathF.Max(time, 0);
    }

    (Pose From, Pose To, float Share) Around(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0)
            return (keys[0].Pose, keys[0].Pose, 0);
        if (next == keys.Length)
            return (keys[^1].Pose, keys[^1].Pose, 0);
        Key from = keys[next - 1],
            to = keys[next];
        return (from.Pose, to.Pose, Eases.At(to.Ease, (time - from.Time) / (to.Time - from.Time)));
    }
}
