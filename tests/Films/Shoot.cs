using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tests;

/// <summary>Films a script by playing it twice: unseen, to learn which moments matter, and again, drawing only those.</summary>
sealed class Shoot
{
    public const int FramesOfEnding = 9;

    /// The most frames on a sheet. If there are more, some of those added by `Notes` are left out, but none of those added by `Shows`.
    const int MostFrames = 13;

    public sealed record Frame(SKBitmap Picture, float Seconds);

    readonly SortedSet<int> shown = [],
        noted = [];
    readonly List<Frame> frames = [];

    /// The steps to draw; empty in the rehearsal.
    readonly SortedSet<int> wanted;

    /// The step counts at which the script called `BeginsFilm`. When the script is played again to be drawn, its count is set
    /// to the same number there, because what comes before, such as the search for a rival, can take longer or shorter.
    readonly List<int> beginnings = [];
    readonly List<int>? rehearsed;
    Photographer? photographer;
    int steps;

    Shoot(SortedSet<int> wanted, List<int>? rehearsed = null) => (this.wanted, this.rehearsed) = (wanted, rehearsed);

    /// <summary>Null while the script runs as a test.</summary>
    public static Shoot? Current { get; private set; }

    /// <summary>How many steps the script has played for this film so far.</summary>
    public static int Now => Current?.steps ?? 0;

    /// <summary>Returns the frames of a script; if it fails, those up to the failure.</summary>
    public static (List<Frame> Frames, Exception? Failure) Of(Action script)
    {
        var rehearsal = new Shoot([]);
        if (rehearsal.Plays(script) != null)
            rehearsal.Shows(rehearsal.steps - 4 * Time.StepsPerSecond, rehearsal.steps, 3);
        var take = new Shoot(rehearsal.Moments(), rehearsal.beginnings);
        var failure = take.Plays(script);
        if (failure == null && take.steps != rehearsal.steps)
            failure = new InvalidOperationException($"The script doesn't repeat: it took {rehearsal.steps} steps, then {take.steps}");
        return (take.frames, failure);
    }

    Exception? Plays(Action script)
    {
        Current = this;
        Photographer.IsWatching = true;
        try
        {
            script();
            return null;
        }
        catch (Exception e)
        {
            return e;
        }
        finally
        {
            Current = null;
            Photographer.IsWatching = false;
            photographer?.Dispose();
        }
    }

    int end = int.MaxValue;

    SortedSet<int> Moments()
    {
        if (shown.Count == 0)
            Shows();
        var moments = new SortedSet<int>(shown.Where(Happened));
        var others = noted.Where(n => Happened(n) && !moments.Any(m => Math.Abs(m - n) < 3)).ToArray();
        var room = Math.Clamp(MostFrames - moments.Count, 0, others.Length);
        for (var i = 0; i < room; i++)
            moments.Add(others[i * (others.Length - 1) / Math.Max(1, room - 1)]);
        return moments;

        bool Happened(int step) => step >= 1 && step <= Math.Min(steps, end);
    }

    // -- called by the pilot

    public void GameBegins()
    {
        photographer?.Dispose();
        photographer = wanted.Count > 0 ? new() : null;
        // Renders as finely as a graphics card would in a large window, whatever this machine has.
        Quality.Share = 1.5f;
    }

    /// <summary>True while a script waits for something outside the game.
    /// Steps taken during this wait don't count, because their number varies.</summary>
    public bool IsWaiting;

    public void Step()
    {
        if (IsWaiting || !wanted.Contains(++steps))
            return;
        var pixels = photographer!.Take();
        var picture = new SKBitmap(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Marshal.Copy(pixels, 0, picture.GetPixels(), pixels.Length);
        frames.Add(new(picture, (steps - wanted.Min) / (float)Time.StepsPerSecond));
    }

    /// <summary>Suggests the opening for the film's sheet of pictures, as soon as it has faded in.</summary>
    public void Opens() => Notes(inSteps: Time.StepsPerSecond * 3 / 2);

    /// <summary>Suggests a moment for the film's sheet of pictures. It is shown only if there is room.</summary>
    public void Notes(int inSteps = 0) => noted.Add(steps + inSteps);

    public void Shows() => shown.Add(steps);

    /// <summary>Spreads frames evenly; the last one is at the end.</summary>
    public void Shows(int from, int to, int count)
    {
        for (var i = 1; i <= count; i++)
            shown.Add(from + (int)((to - from) * (i - 0.5f) / (count - 0.5f)));
    }

    /// <summary>Leaves everything that comes later off the film's sheet of pictures.</summary>
    public void Ends() => end = steps;

    public void Forgets()
    {
        if (rehearsed != null && beginnings.Count < rehearsed.Count)
            steps = rehearsed[beginnings.Count];
        beginnings.Add(steps);
        shown.Clear();
        noted.Clear();
    }
}
