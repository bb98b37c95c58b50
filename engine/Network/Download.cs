using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>One errand of <see cref="Downloads"/>. Its work is done on other threads; whoever waits for it calls <see cref="Advance"/> once a frame.</summary>
public sealed class Download : IDisposable
{
    readonly CancellationTokenSource cancel = new();
    readonly IEnumerator<Task> steps;
    Task running = Task.CompletedTask;

    /// <param name="work">Gives one piece of work after the other; each may build on the one before.</param>
    internal Download(Func<Download, IEnumerable<Task>> work) => steps = work(this).GetEnumerator();

    public bool IsDone { get; private set; }
    public float Progress { get; internal set; }

    /// <summary>Why it failed, when it did.</summary>
    public string? Error { get; private set; }

    /// <summary>It failed because the file that came is damaged, or holds what no chapter may.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>It came whole, but the disk is full, or keeps nothing for another reason.</summary>
    public bool HasNoRoom { get; internal set; }

    /// <summary>What it brought, when it didn't.</summary>
    public StoredFile? Found { get; internal set; }

    public Bundle? Bundle { get; internal set; }

    /// <summary>Ends what runs when the other side has been silent for so long.</summary>
    internal CancellationToken Within(float seconds)
    {
        cancel.CancelAfter(TimeSpan.FromSeconds(seconds));
        return cancel.Token;
    }

    /// <summary>The other side has done its part; the game may take its time with the next.</summary>
    internal void Answered() => cancel.CancelAfter(Timeout.Infinite);

    public void Advance()
    {
        if (IsDone || !running.IsCompleted && !Downloads.IsInStep)
            return;
        try
        {
            running.GetAwaiter().GetResult();
            if (steps.MoveNext())
                running = steps.Current;
            else
                Dispose();
        }
        catch (Exception e) when (IsFromOutside(e))
        {
            IsDamaged = e is InvalidDataException;
            Error = e is OperationCanceledException ? "the server is silent" : e.Message;
            Dispose();
        }
    }

    static bool IsFromOutside(Exception e) =>
        e
            is IOException
                or InvalidDataException
                or UnauthorizedAccessException
                or HttpRequestException
                or HttpListenerException
                or SocketException
                or OperationCanceledException;

    /// <summary>Stops it; nothing goes on in the background.</summary>
    public void Dispose()
    {
        IsDone = true;
        cancel.Cancel();
        steps.Dispose();
    }
}
