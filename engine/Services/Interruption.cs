namespace Engine;

/// <summary>A sheet of the platform's own over the whole window, as a phone lays them over a game: an ad, the privacy question. While one is open the whole game stands still.</summary>
abstract class Interruption
{
    static readonly Queue<Interruption> open = [];

    public static bool IsOpen => open.Count > 0;

    /// <summary>Runs the open sheet in place of the game; false when there is none.</summary>
    public static bool Step()
    {
        if (!open.TryPeek(out var sheet))
            return false;
        sheet.Frame(Time.RealDelta);
        return true;
    }

    protected abstract void Frame(float seconds);

    protected void Open() => open.Enqueue(this);

    /// <summary>Lets the game go on; it hears of the outcome in its next step.</summary>
    protected void Close(Action tell)
    {
        open.Dequeue();
        Answers.Post(tell);
    }

    public static void Clear() => open.Clear();
}
