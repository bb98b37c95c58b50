namespace Engine;

/// <summary>
/// Stops things that would never end by themselves: an event that raises
/// itself, a thing that switches itself on and off, a level that copies itself.
/// </summary>
/// <remarks>This is for downloaded chapters, which anybody could have made. The game's own content stays far below each limit.</remarks>
static class Runaway
{
    /// How many levels deep events, switches and copies can set each other off, and how many parents a copy can have.
    /// The stack could take far more.
    const int MostDeep = 100;

    /// How many calls, objects and components can be set off by others in one step.
    const int MostInAStep = 20_000;

    /// How many objects can be alive at the same time.
    const int MostAlive = 50_000;

    static int step,
        depth,
        reached;
    static bool isCut;
    static string told = "";

    /// <summary>
    /// Call this when an event or a switch begins.
    /// Returns false if it must be skipped, because the things that set it off would never end.
    /// </summary>
    public static bool Begins(object? what)
    {
        if (step != Time.Step)
            Forgive();
        if (depth == 0)
            isCut = false;
        else if (isCut)
            return false;
        else if (depth >= MostDeep || ++reached > MostInAStep)
        {
            Cut($"{what} is set off without end, so it was stopped");
            return false;
        }
        depth++;
        return true;
    }

    public static void Ends() => depth--;

    /// <summary>Counts the objects and components that a switch turns on or off, if something else has set off that switch.</summary>
    public static void Reaches(List<SceneObject> objects)
    {
        if (depth > 1)
            foreach (var each in objects)
                reached += 1 + each.ComponentList.Count;
    }

    /// <exception cref="InvalidOperationException">The scene has no room for another living copy.</exception>
    public static void CheckCopy(SceneObject original, SceneObject? parent)
    {
        var above = 0;
        for (var at = parent; at != null; at = at.Parent)
            above++;
        if (above < MostDeep && World.Alive + SizeOf(original) <= MostAlive)
            return;
        reached = MostInAStep;
        Cut($"{original} is copied without end, so it was stopped");
        throw new InvalidOperationException("there is no room for another copy");

        static int SizeOf(SceneObject at)
        {
            var size = 1;
            foreach (var child in at.ChildList)
                size += SizeOf(child);
            return size;
        }
    }

    /// <summary>
    /// Starts counting from 0 again. Call this when a new step or scene begins, because what the last one set off no longer matters.
    /// </summary>
    public static void Forgive() => (step, depth, reached) = (Time.Step, 0, 0);

    static void Cut(string problem)
    {
        isCut = true;
        if (told != problem)
            Log.Error(told = problem);
    }
}
