using Gloomhall_5;

namespace Content.Levels;

/// <summary>Where the player begins. All gardens are connected, so every key that lies outdoors can be reached from each.</summary>
enum Start
{
    Street,
    Path,
    Drive,
    WestGarden,
    BackGarden,
}

/// <summary>One thing that the player is told to do.</summary>
/// <param name="LookIn">The place that its hint names.</param>
/// <param name="Until">Taking this begins the next step; dropping it leads back.</param>
sealed record Step(string Say, string LookIn, ItemName Until = ItemName.NONE);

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
    /// <param name="steps">What the player is told, one after the other.</param>
    /// <param name="doors">Locked doors by their number in the house, and the colour of their key.</param>
    /// <param name="windows">Boarded windows by their number.</param>
    /// <param name="closets">Locked closets by their number, and the colour of their key.</param>
    /// <param name="parts">Everything the level brings along.</param>
    public static SceneObject Level(
        string name,
        Start playerAt,
        TaskName[] herDay,
        Step[] steps,
        (int Door, doorKeyColor Key)[]? doors = null,
        int[]? windows = null,
        (int Closet, doorKeyColor Key)[]? closets = null,
        GameSeasonType season = GameSeasonType.Normal,
        int comesLookingAfter = 80,
        SceneObject[]? parts = null
    )
    {
        var template = new SceneObject(name);
        foreach (var part in parts ?? [])
            part.SetParent(template);
        // What the house and a level bring touches only if one of them counts as moving.
        template.Add(new Body { IsFixed = true });
        template.Add<LevelData>(level =>
        {
            level.gameSeasonForLevel = season;
            level.PlayerStartPosition = Place(template, "Player start", starts[playerAt]);
            level.NeighbourStartPosition = Place(template, "Her start", herStart);
            level.enemyTasksInLevels =
            [
                .. herDay
                    .Prepend(TaskName.yawn)
                    .Select((task, i) => new EnemyTasksInLevel { taskName = task, taskNumberInSequence = i + 1 }),
            ];
            level.remainingTimeValueForMovingToPlayer = comesLookingAfter;
            level.fullScreenEndTaskNum = 1;
            level.giveInstructionInStart = true;
            level.Instructions = [.. steps.Select(s => s.Say)];
            level.contexualHints = [.. steps.Select(s => new ContextualHints(s.Say) { hints = [Hint(s)] })];
            level.itemContextPairs =
            [
                .. steps
                    .Index()
                    .Where(s => s.Item.Until != ItemName.NONE)
                    .Select(s => new ItemContextPair { itemName = s.Item.Until, contextToUpdate = s.Index + 1 }),
            ];
            level.levelItems = template.AllInChildren<ItemCollection>();
            level.footstepsTargetItems =
            [
                .. level.levelItems.Select(i => i.Object),
                .. template.AllInChildren<ItemPlacer>().Select(t => t.Object),
            ];
            level.doorsToLock = [.. (doors ?? []).Select(d => new DoorLockInfo { doorIndex = d.Door, doorkeyColor = d.Key })];
            level.windowsToLock = [.. (windows ?? []).Select(w => new WindowLockInfo { windowIndex = w })];
            level.chockeysToLock =
            [
                .. (closets ?? []).Select(c => new ChockeyLockInfo { chockeyIndex = c.Closet, chockeykeyColor = c.Key }),
            ];
        });
        return template;
    }

    /// <summary>Names the place for a star; what the store sells can be bought there too.</summary>
    static Hint Hint(Step step) =>
        new()
        {
            hint = "Look in: " + step.LookIn,
            costToReveal = 1,
            itemToPurchase = step.Until,
            hasBuyOption = Array.Exists(Resources.Get<InventoryItem[]>("Catalog")!, i => i.itemName == step.Until && i.price > 0),
        };

    static SceneObject Place(SceneObject parent, string name, (Vector3 At, float Yaw) pose)
    {
        var place = new SceneObject(name) { LocalPosition = pose.At, LocalRotation = Turn.Yaw(pose.Yaw) };
        place.SetParent(parent);
        return place;
    }
}
