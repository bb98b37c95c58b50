namespace Engine;

/// <summary>Stops what would never end by itself: an event that raises itself, a thing that switches itself on and off, a level that copies itself.</summary>
/// <remarks>A downloaded chapter may come from anybody. The game's own content stays far below each limit.</remarks>
static class Runaway
{
    /// How deep events, switches and copies may set off one another, and how deep a copy may hang. Far from the end of the stack.
    const int MostDeep = 100;

    /// How many calls, objects and components may be set off by others in one step.
    const int MostInAStep = 20_000;

    /// How many objects may be alive at a time.
    const int MostAlive = 50_000;

    static int step,
        depth,
        reached;
    static bool isCut;
    static string told = "";

    /// <summary>An event or a switch begins. Returns false if it must be left out, because whatever set it off has no end.</summary>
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

    /// <summary>Counts everything that a switch sets off.</summary>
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

    /// <summary>A new step or scene begins, which has nothing to do with what the last one set off.</summary>
    public static void Forgive() => (step, depth, reached) = (Time.Step, 0, 0);

    static void Cut(string problem)
    {
        isCut = true;
        if (told != problem)
            Log.Error(told = problem);
    }
}
