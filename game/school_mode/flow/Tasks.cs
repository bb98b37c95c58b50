namespace badStundent;

/// <summary>
/// A task in a level. Exactly one of its flags is true and says what the player has to do, such as hit the teacher.
/// For each flag, two numbers say how many times he has done it, and how many times he must.
/// </summary>
// csharpier-ignore
public class Tasks
{
    public string taskDescription = "";

    /// <summary>Whether hints only point at items with the type and one of the names below.</summary>
    public bool shouldUseCustomizedHint;
    public PickableTypes hintPickableType;

    /// <summary>An object that is hidden when the task is done.</summary>
    public SceneObject? taskRelatedItems;

    /// <summary>The items that count for this task when they are thrown.</summary>
    public List<ItemsEnums> thrownItemName = [];

    public bool throwOrBrakeItems,
        throwItemsOnTeacher,
        throwItemsOnKid,
        shouldScratchTeacher,
        shouldScratchKid,
        throwBottle,
        tamperVending,
        microwaveBlast,
        foodFight,
        ketchup,
        firecrackerBlast,
        sliderTask,
        rockingHorseTask,
        confettiLauncherTask,
        fartBombTask,
        plungerTask;

    public int itemsToBrakeOrThrown,
        itemsToBeThrownOnTeacher,
        itemsToBeThrownOnKid,
        scratchTeacher,
        scratchKid,
        noOfBottleThrow,
        noOfTamperVending,
        noOfMicrowaveBlast,
        noOfFoodFight,
        noOfKetchup,
        noOfFirecrackerBlast,
        noOfSlider,
        noOfRockingHorse,
        noOfConfettiLauncher,
        noOfFartBomb,
        noOfPlunger;

    public int NoOfBreakableOrThrownItems,
        NoOfItemsThrownOnTeacher,
        NoOfItemsThrownOnKid,
        totalNoOfScratches,
        totalNoOfScratchesKid,
        totalNoBottleThrow,
        totalNoOfTamperVending,
        totalNoOfMicrowaveBlast,
        totalNoOfFoodFight,
        totalNoOfKetchup,
        totalNoOfFirecrackerBlast,
        totalNoOfSlider,
        totalNoOfRockingHorse,
        totalNoOfConfettiLauncher,
        totalNoOfFartBomb,
        totalNoOfPlunger;

    /// <summary>True while the prank is set and only waits for its victims.</summary>
    public bool isSet;

    /// <summary>True if the player has paid for this task's hint, which he can then see again as often as he likes.</summary>
    public bool isHintPaid;

    /// <summary>True once the player has been given this task's hint for nothing. It then stays free, wherever he goes.</summary>
    public bool wasHintFree;

    public TaskKind Kind => field ??= TaskKind.All.Last(kind => kind.IsOn(this));
    public bool IsDone => Kind.Done(this) >= Kind.Needed(this);

    /// <summary>Whether the player himself still has to do something for this task.</summary>
    public bool IsOpen => !IsDone && !isSet;

    public bool IsScratch => shouldScratchKid || shouldScratchTeacher;

    /// <summary>
    /// Returns whether an item is right for this task. Any item is, unless the task asks for a certain one.
    /// In that case the name has to match too, because the vase and the puzzle cube have the same type.
    /// </summary>
    public bool Takes(PickableItemNew item) =>
        !shouldUseCustomizedHint || item.itemType == hintPickableType && thrownItemName.Contains(NameOf(item));

    /// <summary>From now on, makes hints lead to this item.</summary>
    public void AsksFor(PickableItemNew item) => (hintPickableType, thrownItemName) = (item.itemType, [NameOf(item)]);

    static ItemsEnums NameOf(PickableItemNew item) => item.Thing.Get<PickableItem>()!.itemName;
}

/// <summary>
/// A kind of task, with its three fields in <see cref="Tasks"/>: whether a task is of this kind,
/// how many times it has been done, and how many times it must be.
/// </summary>
// csharpier-ignore
public sealed record TaskKind(TaskKind.Field<bool> IsOn, TaskKind.Field<int> Done, TaskKind.Field<int> Needed)
{
    public delegate ref T Field<T>(Tasks task);

    public static readonly TaskKind Throw =
            new(t => ref t.throwOrBrakeItems, t => ref t.itemsToBrakeOrThrown, t => ref t.NoOfBreakableOrThrownItems),
        HitTeacher = new(t => ref t.throwItemsOnTeacher, t => ref t.itemsToBeThrownOnTeacher, t => ref t.NoOfItemsThrownOnTeacher),
        HitKid = new(t => ref t.throwItemsOnKid, t => ref t.itemsToBeThrownOnKid, t => ref t.NoOfItemsThrownOnKid),
        ScratchTeacher = new(t => ref t.shouldScratchTeacher, t => ref t.scratchTeacher, t => ref t.totalNoOfScratches),
        ScratchKid = new(t => ref t.shouldScratchKid, t => ref t.scratchKid, t => ref t.totalNoOfScratchesKid),
        Puddle = new(t => ref t.throwBottle, t => ref t.noOfBottleThrow, t => ref t.totalNoBottleThrow),
        Vending = new(t => ref t.tamperVending, t => ref t.noOfTamperVending, t => ref t.totalNoOfTamperVending),
        Microwave = new(t => ref t.microwaveBlast, t => ref t.noOfMicrowaveBlast, t => ref t.totalNoOfMicrowaveBlast),
        FoodFight = new(t => ref t.foodFight, t => ref t.noOfFoodFight, t => ref t.totalNoOfFoodFight),
        Ketchup = new(t => ref t.ketchup, t => ref t.noOfKetchup, t => ref t.totalNoOfKetchup),
        Sandpit = new(t => ref t.firecrackerBlast, t => ref t.noOfFirecrackerBlast, t => ref t.totalNoOfFirecrackerBlast),
        Slide = new(t => ref t.sliderTask, t => ref t.noOfSlider, t => ref t.totalNoOfSlider),
        Horse = new(t => ref t.rockingHorseTask, t => ref t.noOfRockingHorse, t => ref t.totalNoOfRockingHorse),
        Confetti = new(t => ref t.confettiLauncherTask, t => ref t.noOfConfettiLauncher, t => ref t.totalNoOfConfettiLauncher),
        FartBomb = new(t => ref t.fartBombTask, t => ref t.noOfFartBomb, t => ref t.totalNoOfFartBomb),
        Plunger = new(t => ref t.plungerTask, t => ref t.noOfPlunger, t => ref t.totalNoOfPlunger);

    public static readonly TaskKind[] All =
    [
        Throw,
        HitTeacher,
        HitKid,
        ScratchTeacher,
        ScratchKid,
        Puddle,
        Vending,
        Microwave,
        FoodFight,
        Ketchup,
        Sandpit,
        Slide,
        Horse,
        Confetti,
        FartBomb,
        Plunger,
    ];
}
