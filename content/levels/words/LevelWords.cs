using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// <summary>One thing that the player is told to do. The instruction is always the first step that isn't done.</summary>
/// <param name="LookIn">The place that its hint names.</param>
/// <param name="Until">It is done by this, and the footsteps lead there. The last step needs none.</param>
sealed record Step(string Say, string LookIn, Deed? Until = null)
{
    /// <summary>Done while he carries the thing, and for good once it is used where it is wanted.</summary>
    public Step(string Say, string LookIn, SceneObject item)
        : this(Say, LookIn) => Item = item.Get<ItemCollection>() ?? throw new ArgumentException($"{item.Name} can't be carried");

    public ItemCollection? Item { get; }

    /// <summary>What the footsteps lead to, one after the other.</summary>
    public IEnumerable<SceneObject> LeadsTo
    {
        get =>
            field
            ?? (
                Item != null ? [Item.Object]
                : Until is { Parts.Length: > 0 } all ? all.Parts.Select(part => part.Guide)
                : Until != null ? [Until.Guide]
                : []
            );
        init;
    }

    /// <summary>What twinkles while this is to do.</summary>
    public IEnumerable<WantedThing> Things => Item != null ? [new() { thing = Item.Object }] : Until?.Things ?? [];

    /// <summary>What it says once only one of its parts is left, only two, and so on.</summary>
    public string[] Left { get; init; } = [];

    /// <summary>A second hint, for another star.</summary>
    public string? Hint { get; init; }

    /// <summary>It names the nearest hiding place, to which the footsteps lead.</summary>
    public bool IsTakingCover { get; init; }

    /// <summary>He may get round it, so it is also over once a later step is done.</summary>
    public bool IsOnTheWay { get; init; }
}

/// <summary>A padlock or boards that a level brings.</summary>
sealed record Lock(DoorLockInfo? Door = null, WindowLockInfo? Window = null, ChockeyLockInfo? Closet = null);

/// <summary>The words in which levels are written.</summary>
static partial class LevelWords
{
    const float OpeningSeconds = 4.4f;

    static readonly Dictionary<Start, Spot> starts = new()
    {
        [Start.Street] = On(8, 0, 41, 180),
        [Start.Path] = On(8, 0, 34, 180),
        [Start.Drive] = On(20, 0, 31, 180),
        [Start.WestGarden] = On(-6, 0, 17, 90),
        [Start.BackGarden] = On(-2, 0, 7, 85),
    };

    /// <summary>A level's template. Whatever its steps, her day or its parts name comes along by itself.</summary>
    /// <param name="herDay">She begins at the first of these, and the opening shot shows her there. After the last she chooses for herself.</param>
    /// <param name="glimpse">What will be rigged; the opening shot ends on it.</param>
    /// <param name="opening">In place of the usual opening shot.</param>
    /// <param name="comesLookingAfter">Seconds until she goes looking for the player; never, where she has a task without end.</param>
    /// <param name="parts">What nothing else names: wrong things, scenery.</param>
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
        // What the house and a level bring touches only if one of them counts as moving.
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
                contexualHints = [.. steps.Select((step, i) => Hints(step, steps[..i]))],
                doorsToLock = [.. (locks ?? []).Select(each => each.Door).OfType<DoorLockInfo>()],
                windowsToLock = [.. (locks ?? []).Select(each => each.Window).OfType<WindowLockInfo>()],
                chockeysToLock = [.. (locks ?? []).Select(each => each.Closet).OfType<ChockeyLockInfo>()],
            }
        );
        PlanHerDay(level, herDay, opening ?? UsualOpening(glimpse), comesLookingAfter);
        var guides = steps.SelectMany(step => step.LeadsTo).ToList();
        var deeds = steps.Select(step => step.Until).OfType<Deed>().SelectMany(deed => new[] { deed.Object, deed.Done });
        template.With([.. guides.Concat(deeds).Select(thing => thing.Root).Where(top => top != template).Distinct()]);
        if (WhyNobodyWins(steps, template, named: Reel.Gather(template)) is { } reason)
            throw new ArgumentException($"Nobody can win {name}: {reason}");

        level.footstepsTargetItems = guides;
        // The footsteps pass over a target that is neither a thing, a door nor a mark of theirs.
        foreach (var guide in guides.Where(guide => LevelData.FootstepsPointOf(guide) == null))
            guide.Add<FootManagerCallings>();

        level.levelItems = template.AllInChildren<ItemCollection>();
        var watched = steps.Select(step => Watched(step, template)).ToList();
        for (var i = 1; i < watched.Count; i++)
            watched[i].firstTarget = watched[i - 1].firstTarget + watched[i - 1].targetCount;
        template.Add(new LevelSteps { steps = watched });
        return template;
    }

    /// <summary>Nothing if somebody can, as far as this can be told without playing.</summary>
    /// <param name="named">Only these can be switched on by something.</param>
    static string? WhyNobodyWins(Step[] steps, SceneObject template, HashSet<SceneObject> named)
    {
        if (Array.Find(steps, step => step.Until is { } deed && !named.Contains(deed.Done)) is { } open)
            return $"nothing that he does fulfils \"{open.Say}\"";
        var lastDeed = Array.FindLast(steps, step => step.Until != null);
        return
            lastDeed == null || template.AllInChildren<Component>().Exists(part => part is LevelFilm { BadNews: null } or FadedEndCinematic)
            ? null
            : $"no film wins it after \"{lastDeed.Say}\"; let what she answers to that say Wins(film)";
    }

    // -- locks

    public static Lock Locked(Door door, doorKeyColor key) => new(Door: new() { doorIndex = (int)door, doorkeyColor = key });

    public static Lock Locked(Closet closet, doorKeyColor key) => new(Closet: new() { chockeyIndex = (int)closet, chockeykeyColor = key });

    public static Lock Boarded(Window window) => new(Window: new() { windowIndex = (int)window });

    // -- steps

    /// <summary>The last step of a level in which she still has eyes for him on her way to the prank.</summary>
    public static Step TakesCover => new("Hide", "") { IsTakingCover = true, LeadsTo = [On(8, 0, 18).Put(new("Hiding place"))] };

    /// <summary>The last step where nothing can happen to him any more.</summary>
    public static Step Watches(string what) => new(what, "");

    /// <summary>Names the place, for a star if he couldn't know it yet; what the store sells can be bought there too.</summary>
    static ContextualHints Hints(Step step, Step[] before)
    {
        // Nobody pays for what doesn't help him now.
        if (step.LookIn == "")
            return new(step.Say);
        var item = step.Item?.itemName ?? ItemName.NONE;
        var place = new Hint
        {
            hint = "Look in: " + step.LookIn + WayUpTo(step.LookIn),
            costToReveal = IsNews(step, before) ? 1 : 0,
            itemToPurchase = item,
            hasBuyOption = Array.Exists(Resources.Get<InventoryItem[]>("Catalog")!, i => i.itemName == item && i.price > 0),
        };
        return new(step.Say) { hints = step.Hint == null ? [place] : [place, new() { hint = step.Hint, costToReveal = 1 }] };
    }

    /// <summary>The place has a word that neither the instruction nor an earlier step has.</summary>
    static bool IsNews(Step step, Step[] before)
    {
        var known = Words(step.Say).Concat(before.SelectMany(earlier => Words($"{earlier.Say} {earlier.LookIn}"))).ToHashSet();
        return !Words(step.LookIn).All(known.Contains);

        static IEnumerable<string> Words(string text) =>
            text.Split([' ', ',', ':', ';']).Where(word => word.Length > 0 && !joints.Contains(word));
    }

    /// <summary>Words that name no place.</summary>
    static readonly HashSet<string> joints = ["the", "her", "a", "in", "on", "at", "by", "to", "of"];

    /// <summary>Which of the many doors upstairs it is, as seen from the head of the stairs.</summary>
    static string WayUpTo(string place) =>
        Array.Find(doorsUpstairs, door => place.StartsWith(door.Room)) is { Room: not null } found ? $". Upstairs: {found.Is}" : "";

    static readonly (string Room, string Is)[] doorsUpstairs =
    [
        ("her bedroom", "ahead left"),
        ("the guest room", "ahead right"),
        ("the dressing room", "first right"),
        ("the bathroom", "back left"),
        ("the foster room", "far back left"),
        ("the children's room", "far back left"),
    ];

    static LevelStep Watched(Step step, SceneObject template)
    {
        var watched = new LevelStep
        {
            targetCount = step.LeadsTo.Count(),
            left = [.. step.Left],
            hidingPlace = step.IsTakingCover ? step.LeadsTo.Single() : null,
            things = [.. step.Things],
            isOnTheWay = step.IsOnTheWay,
            marks = step.Until == null ? [] : [step.Until.Done],
        };
        if (step.Item is not { } item)
            return watched;
        watched.carried = item.itemName;
        watched.marks =
        [
            .. watched.marks,
            .. template
                .AllInChildren<ItemPlacer>()
                .SelectMany(target => target.enable_itemBasedObjectsHandling_OnPlacement)
                .Where(use => use.dependencyItem == item.itemName)
                .SelectMany(use => use.objectsToManipulate.OfType<SceneObject>()),
        ];
        if (watched.marks.Count > 0)
            template.With(Spare(item.Object, [.. watched.marks]));
        return watched;
    }

    /// <summary>Lays the thing in its place again whenever it is lost, until all these marks are on. The item of a step has one by itself.</summary>
    public static SceneObject Spare(SceneObject item, params SceneObject[] until)
    {
        var spare = item.Copy().Hidden();
        spare.LocalPosition = item.Position;
        spare.LocalRotation = item.Rotation;
        var keeper = Group($"Spare {item.Name}", default, spare);
        keeper.Add(
            new SpareItem
            {
                item = item.Get<ItemCollection>()!,
                spare = spare,
                neededUntil = [.. until],
            }
        );
        return keeper;
    }

    // -- her day

    public static Chore Does(TaskName task) => task;

    /// <summary>A task of the level's own.</summary>
    public static Chore Does(Enemy_States state, Spot at, double seconds)
    {
        var chore = new Chore(TaskName.IdleForCatLevel).At(at).For(seconds);
        chore.It.Object.Name = state.ToString();
        chore.It.taskName = TaskName.None;
        chore.It.animationOnReachNavigationPoint = state;
        return chore;
    }

    /// <summary>The last task of her day: if she gets there before the prank has called her, the film shows what she finds and the level is lost.</summary>
    public static Chore TooLate(Chore task, Reel film, Answer unless, string advice = "")
    {
        var shown = Lost(film, "Too late!", advice);
        shown.Get<LevelFilm>()!.mark = task.It.Object;
        var there = Volume("She is there", task.It.Position, new(1.2f, 1.8f, 1.2f));
        there.Add(new ActionOnEnemyTrigger { objectsToEnable = [shown] });
        // From the call on, not from when she sets out: she may leave him some seconds to get away.
        unless.It.Object.Add(new ManipulateObjectsOnEnable { ObjectsToDisable = [Group("NotReady", default, there)], timeToDisable = [0] });
        return task.OnArrival(0, there);
    }

    /// <summary>Switched on, it ends the task at hand and makes this her next one.</summary>
    public static SceneObject SheGoesOnTo(Chore task) =>
        new SceneObject("Her next task").Hidden().With(new NextTask { task = task.It.taskName, point = task.It });

    static Reel UsualOpening(Role? glimpse) =>
        glimpse == null
            ? Film(OpeningSeconds, At(0, Wide().From(30)), At(2, Medium().From(15)))
            : Film(
                OpeningSeconds,
                At(0, Wide().From(30)),
                At(1.5, Medium().From(15)),
                At(3, Insert(glimpse).From(20, above: 14).Room(1.5))
            );

    /// <summary>Her first task comes twice: once briefly, for the opening shot.</summary>
    static void PlanHerDay(LevelData level, Chore[] day, Reel opening, int? comesLookingAfter)
    {
        const int Endless = 600;
        var first = (day.FirstOrDefault() ?? TaskName.yawn).Point;
        var shot = first.Copy().Hidden().Named("Opening").Get<Task>()!;
        shot.taskName = TaskName.None;
        shot.timeForDoingTask = opening.Seconds;
        shot.objectsToEnableOnNavEnd = [opening.On(new OpeningShot(), "Opening shot").Object];
        shot.timeForEnableObjectsOnNavEnd = [0];
        shot.enemyObjectsToDisableOnNavEnd = [];
        // He can't move yet.
        shot.shouldDetectOnStartNavigation = shot.shouldDetectOnReachNavigationPoint = false;

        level.NeighbourStartPosition = new Spot(first.Position, first.Angles.Y).Put(new("Her start"));
        level.enemyTasksInLevels =
        [
            new()
            {
                taskName = TaskName.None,
                taskNumberInSequence = 1,
                point = shot,
            },
            .. day.Select((chore, i) => chore.Step(i + 2)),
        ];
        level.remainingTimeValueForMovingToPlayer =
            comesLookingAfter ?? (day.Any(chore => chore.Point.Get<Task>()!.timeForDoingTask >= Endless) ? Endless : 80);
    }

    internal static AudioClip? Line(string? name) => name == null ? null : Clip(name);
}
