using System.Reflection;

namespace Tests;

/// <summary>Sees to it that a mode leaves the main menu as it found it, and saves nothing under a key of another.</summary>
sealed class Leftovers
{
    const string MainGame = "the main game";

    /// What belongs to all: his coins and energy, when he came and went, and the ways into the house that she remembers.
    static readonly string[] common =
    [
        Saved.Coins.Key,
        Saved.Energy.Key,
        Saved.MenuStarts.Key,
        Saved.GameClosedAt.Key,
        Saved.GameOpenedAt.Key,
        Saved.EntranceDoors.Key,
        .. Rhythm.SavedKeys,
    ];

    /// Who was the first to save under each key.
    readonly Dictionary<string, string> owners = [];

    public void Watch(SideMode mode, Action visit)
    {
        var menu = Menu();
        var saved = Preferences.All.ToDictionary();
        // A veteran has all keys from the start, so the first to change one owns it.
        foreach (var key in saved.Keys.Where(_ => !Veteran.IsPlaying))
            owners.TryAdd(key, MainGame);

        visit();

        var leftBehind = Menu().Except(menu).ToList();
        foreach (var key in saved.Keys.Union(Preferences.All.Keys).Except(common))
        {
            if (Equals(saved.GetValueOrDefault(key), Preferences.All.GetValueOrDefault(key)))
                continue;
            owners.TryAdd(key, mode.SavesAs);
            if (owners[key] != mode.SavesAs)
                leftBehind.Add($"\"{key}\" of {owners[key]} is changed");
        }
        Assert.True(leftBehind.Count == 0, $"After \"{mode.Name}\": {string.Join("; ", leftBehind)}");
    }

    static string[] Menu()
    {
        var loops = World.FindAll<AudioSource>().Where(source => source is { IsPlaying: true, Loop: true });
        // A mode may keep its ad manager for the next visit, but only one.
        var keptTwice = World.Roots.Where(Scenes.IsKept).CountBy(root => root.Name).Where(kept => kept.Value > 1);
        return
        [
            $"time runs at {Time.Scale}",
            $"window upright {Screen.IsPortrait}, pointer caught {Input.IsCaptured}",
            $"sound at {Sound.Volume}, paused {Sound.IsPaused}",
            $"music {Music.Theme} at {Music.Volume}, danger {Music.Danger}",
            $"loops {string.Join(' ', loops.Select(source => source.Clip!.Name).Order())}",
            $"ads by {MediationHandler.Instance?.GetType().Name}",
            $"kept twice {string.Join(' ', keptTwice)}",
            $"still listening {string.Join(' ', ListenersThatAreGone())}",
        ];
    }

    /// <summary>Who hears the game's lasting events though his scene was left: he stays in memory for ever, and is told of every change.</summary>
    public static IEnumerable<string> ListenersThatAreGone() =>
        from type in typeof(Launch).Assembly.GetTypes().Concat(typeof(GameLoop).Assembly.GetTypes())
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where typeof(Delegate).IsAssignableFrom(field.FieldType)
        from listener in (field.GetValue(null) as Delegate)?.GetInvocationList() ?? []
        let component = listener.Target as Component
        where component is { IsDestroyed: true }
        select $"{component.GetType().Name} to {type.Name}.{field.Name}";
}
