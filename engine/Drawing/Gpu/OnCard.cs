namespace Engine;

/// <summary>What the graphics card holds for pictures, meshes and bodies. The runtime doesn't free that, so it is given up when no scene shows it any more.</summary>
abstract class OnCard
{
    static readonly List<OnCard> kinds = [];

    protected static int Stage { get; private set; }

    protected OnCard() => kinds.Add(this);

    /// <summary>Gives up what the stage that ends now didn't need.</summary>
    public static void NextStage()
    {
        foreach (var kind in kinds)
            kind.GiveUp(unused: true);
        Stage++;
    }

    /// <summary>Gives up the bodies of a scene that has ended; its pictures and meshes may be wanted again.</summary>
    public static void NextScene()
    {
        foreach (var kind in kinds)
            kind.GiveUp(unused: false);
    }

    /// <summary>The window is gone with all that it held.</summary>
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
