/// <summary>Switches objects on or off after delays. Levels use this everywhere.
/// Each request runs on its own and ends with the component that made it.</summary>
public static class DelayedSwitch
{
    /// <param name="delays">Game seconds for each object, in the order of the objects.</param>
    public static void Run(Component owner, IReadOnlyList<SceneObject?> objects, IReadOnlyList<float> delays, bool on)
    {
        for (var i = 0; i < objects.Count; i++)
            owner.Run(After(objects[i], DelayAt(owner, delays, i), on));
    }

    /// <summary>Does the same as <see cref="Run"/>, but an object that is listed twice gets its first delay both times.</summary>
    public static void RunByFirstPlace(Component owner, List<SceneObject?> objects, IReadOnlyList<float> delays, bool on)
    {
        foreach (var each in objects)
            owner.Run(After(each, DelayAt(owner, delays, objects.IndexOf(each)), on));
    }

    public static IEnumerator<Wait> After(SceneObject? switched, float delay, bool on)
    {
        yield return Wait.Seconds(delay);
        switched.Switch(on);
    }

    public static float DelayAt(Component owner, IReadOnlyList<float> delays, int place)
    {
        if (place < delays.Count)
            return delays[place];
        Log.Once($"{owner} has more objects than delays; the others are switched at once");
        return 0;
    }
}
