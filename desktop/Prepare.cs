using System.Diagnostics;

namespace Desktop;

/// <summary>Makes ahead what takes long to compute (light, pictures, sounds), so that the first start is as fast as the next ones.</summary>
static class Prepare
{
    public static int All()
    {
        Launch.Begin();
        var clock = Stopwatch.StartNew();
        // Whoever makes such a thing keeps it, so it is enough to ask for everything once.
        foreach (var path in Resources.Paths.ToList()) Resources.Get<object>(path);
        Content.SoundLibrary.Prepare();
        Console.WriteLine($"Prepared in {clock.Elapsed.TotalSeconds:0.0} s, kept in {Prepared.Folder}");
        return 0;
    }
}
