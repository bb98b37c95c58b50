using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Delivers answers from services and other threads, which don't follow the
/// game's clock. They arrive between two steps, whatever the time scale.
/// </summary>
public static class Answers
{
    static readonly ConcurrentQueue<Action> posted = [];
    static readonly List<(double At, Action Answer)> coming = [];

    /// <summary>Runs something on the game's own thread. Any thread may call this.</summary>
    public static void Post(Action answer) => posted.Enqueue(answer);

    /// <summary>Runs the answer after this many real seconds; 0 means in the next step.</summary>
    internal static void After(float seconds, Action answer) => coming.Add((Time.ExactReal + seconds, answer));

    internal static void Arrive()
    {
        while (posted.TryDequeue(out var answer))
            Raise(answer);
        for (var i = 0; i < coming.Count; i++)
        {
            if (coming[i].At > Time.ExactReal)
                continue;
            var answer = coming[i].Answer;
            coming.RemoveAt(i--);
            Raise(answer);
        }
    }

    static void Raise(Action answer)
    {
        try
        {
            answer();
        }
        catch (Exception e)
        {
            Log.Failure(answer.Target as Component, e);
        }
    }

    internal static void Clear()
    {
        posted.Clear();
        coming.Clear();
    }
}
