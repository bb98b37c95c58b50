namespace Engine;

/// <summary>Keeps track of the pictures, meshes and bodies on the graphics card. The runtime doesn't
/// free that memory, so it is freed here once no scene needs it any more.</summary>
abstract class OnCard
{
    static readonly List<OnCard> kinds = [];

    protected static int Stage { get; private set; }

    protected OnCard() => kinds.Add(this);

    /// <summary>Called when a scene with rooms begins. Frees whatever hasn't been used since the previous such scene began.</summary>
    public static void NextStage()
    {
        foreach (var kind in kinds)
            kind.GiveUp(unused: true);
        Stage++;
    }

    /// <summary>Frees the memory of people's bodies when a scene has ended, but not that of pictures and meshes,
    /// which may be needed again.</summary>
    public static void NextScene()
    {
        foreach (var kind in kinds)
            kind.GiveUp(unused: false);
    }

    /// <summary>Forgets everything, because it was lost when the window closed.</summary>
    public static void ForgetAll()
    {
        foreach (var kind in kinds)
            kind.Forget();
    }

    protected abstract void GiveUp(bool unused);

    protected abstract void Forget();
}

sealed class OnCard<TThing, THeld>(Func<TThing, THeld> make) : OnCard
    where TThing : class
    where THeld : IDisposable
{
    readonly Dictionary<TThing, (THeld Held, int UsedIn)> known = new(ReferenceEqualityComparer.Instance);

    public THeld Of(TThing thing)
    {
        if (!known.TryGetValue(thing, out var found))
            known[thing] = found = (make(thing), Stage);
        else if (found.UsedIn != Stage)
            known[thing] = (found.Held, Stage);
        return found.Held;
    }

    protected override void GiveUp(bool unused)
    {
        foreach (var (thing, (held, usedIn)) in known)
        {
            if (thing is not Component { IsDestroyed: true } && !(unused && usedIn != Stage))
                continue;
            held.Dispose();
            known.Remove(thing);
        }
    }

    protected override void Forget() => known.Clear();
}
