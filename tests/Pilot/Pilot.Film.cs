using System.Runtime.CompilerServices;

namespace Tests;

/// What `tools/film` shows of a script besides its opening and its steps. In an ordinary test these methods only wait.
public sealed partial class Pilot
{
    /// <summary>Adds a picture of this very moment to the sheet that `tools/film` writes.</summary>
    public Pilot Shows()
    {
        Shoot.Current?.Shows();
        return this;
    }

    /// <summary>Leaves everything before this off the film's sheet of pictures, such as the walk to a device.</summary>
    public Pilot BeginsFilm()
    {
        Shoot.Current?.Forgets();
        return this;
    }

    /// <summary>Leaves everything after this off the film's sheet of pictures.</summary>
    public Pilot EndsFilm()
    {
        Shoot.Current?.Ends();
        return this;
    }

    /// <summary>Waits, and shows these seconds on the film's sheet of pictures.</summary>
    public Pilot Watches(float seconds, int frames = Shoot.FramesOfEnding)
    {
        var from = Shoot.Now;
        Waits(seconds);
        Shoot.Current?.Shows(from, Shoot.Now, frames);
        return this;
    }

    /// <summary>Waits until a condition is true, and shows the last seconds before that on the film's sheet of pictures.</summary>
    /// <param name="butLast">Seconds at the very end to leave out, because by then everything is going back to its place.</param>
    public Pilot WatchesUntil(
        Func<bool> holds,
        float within = Patience,
        float lastSeconds = 7,
        int frames = Shoot.FramesOfEnding,
        float butLast = 0,
        [CallerArgumentExpression(nameof(holds))] string what = ""
    )
    {
        var from = Shoot.Now;
        WaitsUntil(holds, within, what);
        var until = Shoot.Now - (int)(butLast * Time.StepsPerSecond);
        Shoot.Current?.Shows(Math.Max(from, until - (int)(lastSeconds * Time.StepsPerSecond)), until, frames);
        return this;
    }
}
