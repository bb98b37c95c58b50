using System.Diagnostics;

namespace Engine;

/// <summary>Makes shapes and pictures ahead, so that a thing that is shown for the first time holds no picture up.</summary>
public static class Foresight
{
    const int MillisecondsAPicture = 4,
        ManyCorners = 2000;

    static readonly Queue<Component> unseen = [];
    static Task furnishing = Task.CompletedTask;
    static Task? fall;
    static int? dueAt;
    static bool isGoingOn;

    /// <summary>A window is open. Without one, nothing is ever looked at.</summary>
    internal static bool IsNeeded
    {
        get;
        set
        {
            field = value;
            unseen.Clear();
        }
    }

    /// <summary>Another thread is looking at the furniture.</summary>
    internal static bool IsFurnishing => !furnishing.IsCompleted;

    /// <summary>All that hangs below an object, also what is switched off; for behind a loading screen.</summary>
    public static void Of(SceneObject root)
    {
        if (!IsNeeded)
            return;
        SceneIsSet();
        foreach (var shown in root.AllInChildren<Component>())
            Make(shown);
    }

    /// <summary>A scene or a level has just been put up. Once it has started, with its own sky and lamps, one picture may take its time.</summary>
    internal static void SceneIsSet()
    {
        dueAt = Time.Step + 2;
        unseen.Clear();
    }

    /// <summary>The next picture is that one.</summary>
    internal static bool IsDue => Time.Step >= dueAt;

    /// <summary>Notes what is hidden in the scene, to make it from now on.</summary>
    internal static void LookAround()
    {
        dueAt = null;
        // What is not prepared yet would take far longer than a picture.
        if (Preparation.IsLazy || !Preparation.IsComplete)
            return;

        fall ??= Task.Run(Solver.Rehearse);
        var models = World.FindAll<Model>(activeOnly: false).Where(model => model.Mesh != null).ToLookup(model => model.IsMerged);
        // Who begins indoors sees the sky late, perhaps in the middle of a joke.
        foreach (var sky in World.FindAll<Sky>(activeOnly: false))
            Textures.Of(sky.Material?.Picture);
        // Any joke may fling dirt. To paint its blots anew takes as long as three pictures, so no level gives them up.
        Textures.Of(Dirt.Patterns);
        // People first, who take longest and may come at once.
        foreach (var person in models[false].OfType<SkinnedModel>())
            Make(person);
        foreach (var face in World.FindAll<Face>(activeOnly: false))
            Make(face);
        foreach (var shown in World.FindAll<Component>(activeOnly: false))
            if (
                shown is Model { IsMerged: false } or Particles
                // Beside a house there is no room for posters that may never be shown.
                || shown is Image { Picture: { } picture } && (!picture.IsLarge || !models.Contains(true))
            )
                unseen.Enqueue(shown);
        // Rooms are drawn without their furniture's own shapes, but a camera that looks for a free view needs those.
        furnishing = furnishing.ContinueWith(_ => Furnish(models[true]), TaskContinuationOptions.LongRunning);
        isGoingOn = true;
    }

    /// <summary>Makes a few more things, while the player looks at what is there already.</summary>
    internal static void GoOn()
    {
        if (isGoingOn && unseen.Count == 0 && !IsFurnishing)
        {
            isGoingOn = false;
            // Play makes so little garbage that all of this would lie about to its end.
            Memory.CollectBeside();
        }
        var began = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(began).TotalMilliseconds < MillisecondsAPicture && unseen.TryDequeue(out var shown))
            if (!shown.IsDestroyed)
            {
                Make(shown);
                // A camera that looks past a large thing would have to wait for its shape.
                if (
                    shown is Model { Mesh: not null, Parts: [.., var last] } model and not SkinnedModel
                    && last.Start + last.Count > ManyCorners
                )
                    furnishing = furnishing.ContinueWith(_ => Sightlines.Foresee(model));
            }
    }

    static void Make(Component shown)
    {
        switch (shown)
        {
            case Model { Mesh: not null } model:
                foreach (var part in model.Parts)
                    Textures.Of(model.MaterialAt(part.Slot)?.Picture);
                break;
            case Face face:
                face.Shape?.Surface.Foresee();
                break;
            case Particles cloud:
                Textures.Of(cloud.Picture);
                break;
            case Image image:
                image.Prepare();
                break;
        }
    }

    static void Furnish(IEnumerable<Model> furniture)
    {
        const long MostGarbage = 48 << 20;
        var collectedAt = GC.GetAllocatedBytesForCurrentThread();
        foreach (var piece in furniture)
        {
            // The next scene has begun, and needs the time.
            if (piece.IsDestroyed)
                return;
            Sightlines.Foresee(piece);
            if (GC.GetAllocatedBytesForCurrentThread() - collectedAt < MostGarbage)
                continue;
            collectedAt = GC.GetAllocatedBytesForCurrentThread();
            Memory.CollectBeside();
        }
    }
}
