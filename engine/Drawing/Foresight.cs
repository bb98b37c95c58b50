using System.Diagnostics;

namespace Engine;

/// <summary>Makes shapes and pictures in advance, so that the game doesn't stutter when a thing is shown for the first time.</summary>
public static class Foresight
{
    const int MillisecondsAPicture = 4,
        ManyCorners = 2000;

    static readonly Queue<Component> unseen = [];
    static Task furnishing = Task.CompletedTask;
    static Task? fall;
    static int? dueAt;
    static bool isGoingOn;

    /// <summary>True while the game has a window. Without one, nothing is ever drawn.</summary>
    internal static bool IsNeeded
    {
        get;
        set
        {
            field = value;
            unseen.Clear();
        }
    }

    /// <summary>True while another thread is preparing the shapes of the furniture.</summary>
    internal static bool IsFurnishing => !furnishing.IsCompleted;

    /// <summary>
    /// Prepares the shapes and pictures of everything below an object, even of things
    /// that are switched off. This takes a while, so it belongs behind a loading screen.
    /// </summary>
    public static void Of(SceneObject root)
    {
        if (!IsNeeded)
            return;
        SceneIsSet();
        foreach (var shown in root.AllInChildren<Component>())
            Make(shown);
    }

    /// <summary>
    /// Called when a scene or a level has just been built. Its sky and lamps are in place two
    /// steps later. The next frame then gets the rooms ready to be drawn, which can take a long time.
    /// </summary>
    internal static void SceneIsSet()
    {
        dueAt = Time.Step + 2;
        unseen.Clear();
    }

    /// <summary>True once a new scene or level is in place, so that the next frame has to prepare its rooms for drawing.</summary>
    internal static bool IsDue => Time.Step >= dueAt;

    /// <summary>
    /// Lists everything that might be shown later in the scene. From now
    /// on, the shapes and pictures of these things are made bit by bit.
    /// </summary>
    internal static void LookAround()
    {
        dueAt = null;
        Pages.KeepSpare();
        // Making what hasn't been prepared yet would take far longer than a frame.
        if (Preparation.IsLazy || !Preparation.IsComplete)
            return;

        fall ??= Task.Run(Solver.Rehearse);
        var models = World.FindAll<Model>(activeOnly: false).Where(model => model.Mesh != null).ToLookup(model => model.IsMerged);
        // Loads the sky now, because a player who begins indoors may first see it in the middle of a joke.
        foreach (var sky in World.FindAll<Sky>(activeOnly: false))
            Textures.Of(sky.Material?.Picture);
        // Any joke can fling dirt, and painting the blots takes as long as three frames, so every level loads them in advance.
        Textures.Of(Dirt.Patterns);
        // People come first, because they take longest and could turn up at any moment.
        foreach (var person in models[false].OfType<SkinnedModel>())
            Make(person);
        foreach (var face in World.FindAll<Face>(activeOnly: false))
            Make(face);
        foreach (var shown in World.FindAll<Component>(activeOnly: false))
            if (
                shown is Model { IsMerged: false } or Particles
                // A house takes up so much memory that large pictures, which might never be shown, aren't loaded in advance.
                || shown is Image { Picture: { } picture } && (!picture.IsLarge || !models.Contains(true))
            )
                unseen.Enqueue(shown);
        // Rooms are drawn without the individual shapes of their furniture, but a camera that looks for a clear view needs those shapes.
        furnishing = furnishing.ContinueWith(_ => Furnish(models[true]), TaskContinuationOptions.LongRunning);
        isGoingOn = true;
    }

    /// <summary>Prepares a few more things while the player looks at those that are ready.</summary>
    internal static void GoOn()
    {
        if (isGoingOn && unseen.Count == 0 && !IsFurnishing)
        {
            isGoingOn = false;
            // The preparation leaves garbage behind. Play itself makes so little that the
            // runtime wouldn't collect any before the level ends.
            Memory.CollectBeside();
        }
        var began = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(began).TotalMilliseconds < MillisecondsAPicture && unseen.TryDequeue(out var shown))
            if (!shown.IsDestroyed)
            {
                Make(shown);
                // Prepares large things for Sightlines too; otherwise a camera that looks past such a thing would have to wait.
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
            // Stops, because the next scene has begun and needs the time.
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
