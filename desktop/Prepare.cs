using System.Diagnostics;

namespace Desktop;

/// <summary>Computes light, pictures and sounds in advance, so that nobody has to wait for them during play.</summary>
static class Prepare
{
    /// <param name="scene">Prepares only the shapes and the light of this scene's rooms.</param>
    public static int All(string? scene)
    {
        Launch.Begin();
        var clock = Stopwatch.StartNew();
        if (scene != null && !Scenes.Names.Contains(scene))
        {
            Console.Error.WriteLine($"There is no scene \"{scene}\". Scenes: {string.Join(", ", Scenes.Names)}");
            return 1;
        }
        if (scene != null)
        {
            Rooms(scene);
            return 0;
        }

        // Everything is made in the order in which a new player needs it.
        Rooms(nameof(SceneNames.GamePlay_OptimizeEnv));
        // Each of these things is kept on disk once it is made, so it is enough to ask for all of them once.
        var things = Resources.Paths.ToList().ConvertAll(Resources.Get<object>);
        var widgets = things
            .OfType<SceneObject>()
            .Concat(Scenes.Names.ToArray().SelectMany(Scenes.Build))
            .SelectMany(root => root.AllInChildren<Image>());
        foreach (
            var picture in things
                .OfType<Picture>()
                .Union(widgets.Select(image => image.Picture).OfType<Picture>().Where(shown => shown.Draw == null))
        )
            _ = picture.Pixels;
        Content.SoundLibrary.Prepare();
        foreach (var name in Scenes.Numbered.Intersect(Scenes.Names).Union(Scenes.Names).ToArray())
            Rooms(name);
        Content.Services.ChapterFiles.Offer();
        Preparation.NoteComplete();
        Console.WriteLine($"Prepared {Prepared.Made} things in {clock.Elapsed.TotalSeconds:0.0} s, kept in {Prepared.Folder}");
        return 0;

        void Rooms(string name) =>
            Preparation.Make(
                name,
                (done, all, room) => Console.WriteLine($"{name}: {room}, {done} of {all} after {clock.Elapsed.TotalSeconds:0} s")
            );
    }

    /// <summary>
    /// Starts a second process, which prepares what is still missing while the game runs.
    /// The game can't do that itself, because a process can hold only one scene at a time.
    /// </summary>
    public static Process? StartBeside()
    {
        if (Preparation.IsComplete || Preparation.IsHasty)
            return null;
        var start = Itself.With("prepare-beside");
        start.RedirectStandardInput = true;
        return Process.Start(start);
    }

    /// <summary>
    /// Prepares everything in the processor time that the game leaves free, and ends when the game does, even if it crashes.
    /// </summary>
    public static int Beside()
    {
        Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.Idle;
        Preparation.IsIdle = true;
        Console.SetOut(TextWriter.Null);
        new Thread(() =>
        {
            Console.In.ReadToEnd();
            Environment.Exit(0);
        })
        {
            IsBackground = true,
        }.Start();
        return All(null);
    }
}
