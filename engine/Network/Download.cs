using System.Net;
using System.Net.Sockets;

namespace Engine;

/// <summary>
/// One job of <see cref="Downloads"/>. Other threads do the work; its owner calls <see cref="Advance"/> once a frame until it is done.
/// </summary>
public sealed class Download : IDisposable
{
    readonly CancellationTokenSource cancel = new();
    readonly IEnumerator<Task> steps;
    Task running = Task.CompletedTask;

    /// <param name="work">Returns one piece of work after another. Each can use the results of the previous ones.</param>
    internal Download(Func<Download, IEnumerable<Task>> work) => steps = work(this).GetEnumerator();

    public bool IsDone { get; private set; }
    public float Progress { get; internal set; }

    /// <summary>Why the download failed, or null.</summary>
    public string? Error { get; private set; }

    /// <summary>True if the download failed because the file is damaged, or holds something that isn't allowed in a chapter.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>True if the file arrived whole, but the disk is full or can't keep it for another reason.</summary>
    public bool HasNoRoom { get; internal set; }

    /// <summary>The file that <see cref="Downloads.Find"/> found on the server.</summary>
    public StoredFile? Found { get; internal set; }

    public Bundle? Bundle { get; internal set; }

    /// <summary>Returns a token that cancels the running work if the other side stays silent for this long.</summary>
    internal CancellationToken Within(float seconds)
    {
        cancel.CancelAfter(TimeSpan.FromSeconds(seconds));
        return cancel.Token;
    }

    /// <summary>
    /// Ends the time limit, because the other side has answered. The game can take its time with the next piece of work.
    /// </summary>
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

    /// <summary>Stops the download; nothing continues in the background.</summary>
    public void Dispose()
    {
        IsDone = true;
        cancel.Cancel();
        steps.Dispose();
    }
}
