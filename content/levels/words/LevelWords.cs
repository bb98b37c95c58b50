using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// <summary>A padlock or boards that a level adds to the house.</summary>
sealed record Lock(DoorLockInfo? Door = null, WindowLockInfo? Window = null, ChockeyLockInfo? Closet = null);

/// <summary>The vocabulary in which levels are written.</summary>
static partial class LevelWords
{
    static readonly Dictionary<Start, Spot> starts = new()
    {
        [Start.Street] = On(8, 0, 41, 180),
        [Start.Path] = On(8, 0, 34, 180),
        [Start.Drive] = On(20, 0, 31, 180),
        [Start.WestGarden] = On(-6, 0, 17, 90),
        [Start.BackGarden] = On(-2, 0, 7, 85),
    };

    /// <summary>The places that the player sees when the level begins, so no hint sells them.</summary>
    static readonly Dictionary<Start, string> inView = new()
    {
        [Start.Street] = "the gate",
        [Start.Path] = "the porch in the front garden, at the end of the path",
        [Start.Drive] = "her car in the carport",
        [Start.WestGarden] = "the side garden",
        [Start.BackGarden] = "the back garden",
    };

    /// <summary>A level's template. Everything that its steps, her day or its parts refer to is included automatically.</summary>
    /// <param name="herDay">Her tasks. The opening shot shows her at the first one. After the last one, she chooses her own.</param>
    /// <param name="glimpse">The thing that will be rigged. The opening shot ends on it.</param>
    /// <param name="opening">Replaces the usual opening shot.</param>
    /// <param name="comesLookingAfter">
    /// Seconds until she goes looking for the player. By default 80, or 600 if one of her tasks never ends.
    /// </param>
    /// <param name="parts">Objects that nothing else refers to, such as wrong items and scenery.</param>
    public static SceneObject Level(
        string name,
        Start playerAt,
        Chore[] herDay,
        Step[] steps,
        Role? glimpse = null,
        Reel? opening = null,
        Lock[]? locks = null,
        GameSeasonType season = GameSeasonType.Normal,
        int? comesLookingAfter = null,
        SceneObject[]? parts = null
    )
    {
        var template = new SceneObject(name).With([.. (parts ?? []).Where(part => part.Parent == null)]);
        // Colliders only notice each other if one of them belongs to a body, so the level's things share this one.
        template.Add(new Body { IsFixed = true });
        var level = template.Add(
            new LevelData
            {
                gameSeasonForLevel = season,
                PlayerStartPosition = starts[playerAt].Put(new("Player start")),
                fullScreenEndTaskNum = 1,
                skipCinematicWaitTime = 1,
                giveInstructionInStart = true,
                Instructions = [.. steps.Select(step => step.Say)],
                contexualHints = [.. steps.Select((step, i) => Hints(step, steps[..i], inView[playerAt]))],
                doorsToLock = [.. (locks ?? []).Select(each => each.Door).OfType<DoorLockInfo>()],
                windowsToLock = [.. (locks ?? []).Select(each => each.Window).OfType<WindowLockInfo>()],
                chockeysToLock = [.. (locks ?? []).Select(each => each.Closet).OfType<ChockeyLockInfo>()],
            }
        );
        PlanHerDay(level, herDay, opening ?? UsualOpening(glimpse), comesLookingAfter);
        PlanHisSteps(level, steps);
        return template;
    }

    // -- locks

    public static Lock Locked(Door door, doorKeyColor key) => new(Door: new() { doorIndex = (int)door, doorkeyColor = key });

    public static Lock Locked(Closet closet, doorKeyColor key) => new(Closet: new() { chockeyIndex = (int)closet, chockeykeyColor = key });

    public static Lock Boarded(Window window) => new(Window: new() { windowIndex = (int)window });

    internal static AudioClip? Line(string? name) => name == null ? null : Clip(name);
}
