using System.Reflection;

namespace Tests;

/// <summary>Checks that a mode leaves the main menu as it found it, and saves nothing under another mode's keys.</summary>
sealed class Leftovers
{
    const string MainGame = "the main game";

    /// What all modes share: his coins and energy, when he came and went, and the ways into the house that she remembers.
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

    /// The mode that first saved something under each key.
    readonly Dictionary<string, string> owners = [];

    public void Watch(SideMode mode, Action visit)
    {
        var menu = Menu();
        var saved = Preferences.All.ToDictionary();
        // A veteran's save has every key from the start, so for him a key belongs to the first mode that changes it.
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

    /// <summary>Components that still listen to the game's lasting events after their scene is gone, and so are never released.</summary>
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
