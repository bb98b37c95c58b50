using System.Runtime.CompilerServices;

namespace Tests;

/// What a film of the script shows beside its opening and its steps. In a test these words only wait.
public sealed partial class Pilot
{
    /// <summary>This very moment is on the sheet.</summary>
    public Pilot Shows()
    {
        Shoot.Current?.Shows();
        return this;
    }

    /// <summary>Nothing that came before is on the sheet: the way to a device, say.</summary>
    public Pilot BeginsFilm()
    {
        Shoot.Current?.Forgets();
        return this;
    }

    /// <summary>Nothing that comes later is on the sheet.</summary>
    public Pilot EndsFilm()
    {
        Shoot.Current?.Ends();
        return this;
    }

    /// <summary>Waits, and the sheet shows these seconds in so many frames.</summary>
    public Pilot Watches(float seconds, int frames = Shoot.FramesOfEnding)
    {
        var from = Shoot.Now;
        Waits(seconds);
        Shoot.Current?.Shows(from, Shoot.Now, frames);
        return this;
    }

    /// <summary>Waits until something holds, and the sheet shows the last seconds before it.</summary>
    /// <param name="butLast">Seconds at the very end that it leaves out, since everything goes back to its place in them.</param>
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
