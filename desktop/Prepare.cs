using System.Diagnostics;

namespace Desktop;

/// <summary>Makes ahead what takes long to compute (light, pictures, sounds), so that the first start is as fast as the next ones.</summary>
static class Prepare
{
    /// <param name="scene">Makes only the rooms of this scene.</param>
    public static int All(string? scene)
    {
        Launch.Begin();
        var clock = Stopwatch.StartNew();
        if (scene != null && !Scenes.Names.Contains(scene))
        {
            Console.Error.WriteLine($"There is no scene \"{scene}\". Scenes: {string.Join(", ", Scenes.Names)}");
            return 1;
        }
        foreach (var name in scene == null ? Scenes.Names.ToArray() : [scene])
            Preparation.Make(
                Scenes.Build(name),
                (done, all, room) => Console.WriteLine($"{name}: {room}, {done} of {all} after {clock.Elapsed.TotalSeconds:0} s")
            );
        if (scene != null)
            return 0;

        // Whoever makes such a thing keeps it, so it is enough to ask for everything once.
        foreach (var path in Resources.Paths.ToList())
            if (Resources.Get<object>(path) is Picture picture)
                _ = picture.Pixels;
        Content.SoundLibrary.Prepare();
        Console.WriteLine($"Prepared in {clock.Elapsed.TotalSeconds:0.0} s, kept in {Prepared.Folder}");
        return 0;
    }
}
