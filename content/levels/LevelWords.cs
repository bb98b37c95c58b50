namespace Content.Levels;

/// <summary>Where the player begins. All gardens are connected, so every key that lies outdoors can be reached from each.</summary>
enum Start { Street, Path, Drive, WestGarden, BackGarden }

/// <summary>The words in which levels are written.</summary>
static partial class LevelWords
{
    static readonly Dictionary<Start, (Vector3 At, float Yaw)> starts = new()
    {
        [Start.Street] = (new(8, 0, 41), 180),
        [Start.Path] = (new(8, 0, 34), 180),
        [Start.Drive] = (new(20, 0, 31), 180),
        [Start.WestGarden] = (new(-6, 0, 17), 90),
        [Start.BackGarden] = (new(-2, 0, 7), 45),
    };

    /// <summary>She begins every day in the hall.</summary>
    static readonly (Vector3 At, float Yaw) herStart = (new(7, 0, 16), 0);

    /// <summary>A level's template.</summary>
    /// <param name="herDay">What she does after her first yawn; then she chooses for herself.</param>
    /// <param name="comesLookingAfter">Seconds until she goes looking for the player.</param>
    /// <param name="steps">What the player is told, one after the other, and the place that the hint for it names.</param>
    /// <param name="doors">Locked doors by their number in the house, and the colour of their key.</param>
    /// <param name="windows">Boarded windows by their number.</param>
    /// <param name="closets">Locked closets by their number, and the colour of their key.</param>
    /// <param name="parts">Everything the level brings along.</param>
    public static SceneObject Level(
        string name, Start playerAt, TaskName[] herDay, (string Say, string LookIn)[] steps,
        (int Door, doorKeyColor Key)[]? doors = null, int[]? windows = null, (int Closet, doorKeyColor Key)[]? closets = null,
        int comesLookingAfter = 80, params SceneObject[] parts)
    {
        var template = new SceneObject(name);
        foreach (var part in parts) part.SetParent(template);
        // What the house and a level bring touches only if one of them counts as moving.
        template.Add<Body>(b => b.IsFixed = true);
        template.Add<LevelData>(level =>
        {
            level.PlayerStartPosition = Place(template, "Player start", starts[playerAt]);
            level.NeighbourStartPosition = Place(template, "Her start", herStart);
            level.enemyTasksInLevels = [.. herDay.Prepend(TaskName.yawn).Select((task, i) => new EnemyTasksInLevel { taskName = task, taskNumberInSequence = i + 1 })];
            level.remainingTimeValueForMovingToPlayer = comesLookingAfter;
            level.fullScreenEndTaskNum = 1;
            level.giveInstructionInStart = true;
            level.Instructions = [.. steps.Select(s => s.Say)];
            level.contexualHints = [.. steps.Select(s => new ContextualHints(s.Say) { hints = [new() { hint = "Look in: " + s.LookIn, costToReveal = 1 }] })];
            level.doorsToLock = [.. (doors ?? []).Select(d => new DoorLockInfo { doorIndex = d.Door, doorkeyColor = d.Key })];
            level.windowsToLock = [.. (windows ?? []).Select(w => new Gloomhall_5.WindowLockInfo { windowIndex = w })];
            level.chockeysToLock = [.. (closets ?? []).Select(c => new ChockeyLockInfo { chockeyIndex = c.Closet, chockeykeyColor = c.Key })];
        });
        return template;
    }

    static SceneObject Place(SceneObject parent, string name, (Vector3 At, float Yaw) pose)
    {
        var place = new SceneObject(name) { LocalPosition = pose.At, LocalRotation = Turn.Yaw(pose.Yaw) };
        place.SetParent(parent);
        return place;
    }
}
