using Gloomhall_5;
using static InLevel;

/// <summary>One step of a level, and how to tell that it is done.</summary>
public class LevelStep
{
    /// <summary>The step is done once one of these objects is switched on.</summary>
    public List<SceneObject> marks = [];

    /// <summary>The step also counts as done while the player is carrying this item.</summary>
    public ItemName carried = ItemName.NONE;

    /// <summary>The level's own item of that name. One that the player has bought does as well.</summary>
    public SceneObject? own;

    /// <summary>True if the step only makes later steps possible, such as "Open the gate".
    /// It is skipped once a later step is done.</summary>
    public bool isOnTheWay;

    /// <summary>True if the step only serves to get hold of the thing that the next step asks for.
    /// It is skipped if he has bought that thing.</summary>
    public bool isToFetch;

    /// <summary>
    /// Which of the level's footsteps targets belong to this step: the index of the first, and how many there are.
    /// </summary>
    public int firstTarget,
        targetCount;

    /// <summary>For each target, what is switched on once he has been there; null if he needs it till the step is done.</summary>
    public List<SceneObject?> visited = [];

    public List<WantedThing> things = [];

    /// <summary>The instructions: the first is shown while one thing is left to do, the second while two are left, and so on.</summary>
    public List<string> left = [];

    /// <summary>How he lures her away once more if she has come back too early, such as "throw another stone"; null if he hasn't lured her.</summary>
    public string? luresHerAgain;

    /// <summary>If the player has to hide in this step, this marker moves to the hiding place that he is told about.</summary>
    public SceneObject? hidingPlace;

    /// <summary>True if he has to hide only until something has happened. The instruction then
    /// says what he is waiting for, and only the hint names the hiding place.</summary>
    public bool isWaiting;

    /// <summary>The instruction for the rest of the step; null while no part of the step is done.</summary>
    public string? SaysNow => left.ElementAtOrDefault(things.Count(static thing => !thing.IsDone) - 1);
}

/// <summary>A thing that the player has to pick up or use.</summary>
public class WantedThing
{
    public SceneObject? thing;

    /// <summary>Switched on once the player has used the thing.</summary>
    public SceneObject? done;

    public bool IsDone => done is { Active: true };
    public bool IsWaiting => thing.Exists() && thing.ActiveInScene && !IsDone;

    public static Vector3 MiddleOf(SceneObject thing) => thing.Get<Collider>()?.WorldBounds.Center ?? thing.Position;
}

/// <summary>Makes the instruction, the hints and the footsteps always show the first unfinished step,
/// whatever order the player does the steps in, and whatever he drops.</summary>
public class LevelSteps : Component
{
    /// Seconds until the nearest item is chosen again, because the player may have moved.
    const float NamesAnewAfter = 1;

    public List<LevelStep> steps = [];

    int shown,
        seen;

    float comparedAt;

    public LevelStep Current => steps[shown];

    /// <summary>The things that the current instruction mentions.</summary>
    public List<WantedThing> Wanted => Current.things;

    /// <summary>The level's targets that he could go to now, by their indices. Things that belong together may be fetched in any order;
    /// otherwise, only the first counts. There are none if he has what he needs in his school bag.</summary>
    public List<int> Open
    {
        get
        {
            if (IsInHisBag)
                return [];
            var (first, count) = (Current.firstTarget, Current.targetCount);
            var left = Enumerable.Range(first, count).Where(target => Current.visited[target - first] is not { Active: true });
            return [.. Wanted.Count > 1 ? left : left.Take(1)];
        }
    }

    public bool IsToHide => Current.hidingPlace != null;

    /// <summary>True if he has to hide only until something has happened.</summary>
    public bool IsToWait => Current.isWaiting;

    /// <summary>True if he only has to take the thing that the step asks for out of his school bag.</summary>
    public bool IsInHisBag => IsInBag(Current);

    /// The thing that the step asks for, if he has left it somewhere. The level's own instruction may say where it was at first.
    ItemCollection? Mislaid =>
        Current is { own: not null, things: [{ thing: { IsDestroyed: false } thing }] }
        && thing.Get<ItemCollection>() is { IsMislaid: true, isInteractable: true } item
            ? item
            : null;

    protected override void OnStart() => Every(nameof(Look), 0.2f, 0.2f);

    public void Look()
    {
        // While an item is being used, it is briefly neither carried nor in place. So a change counts only if two checks in a row agree.
        var before = seen;
        seen = FirstToDo();
        if (seen != before || Player.IsDown)
            return;
        if (seen != shown || Time.Now >= comparedAt + NamesAnewAfter)
            AskForTheNearest(steps[seen]);
        if (seen != shown)
        {
            shown = seen;
            Adviser.Forget();
            Hub.mhud.instructionManager.ShowNextInstruction(shown);
            Get<LevelData>()?.contextQueue?.RevealInstruction(shown);
        }
        if (Current.hidingPlace is { } place && Adviser.Now.Spot is { } spot)
            place.Position = spot.spawnPoint.Position;
        var says =
            IsToHide && !IsToWait ? Adviser.Now.Line
            : IsInHisBag ? $"Take the {InventoryList.instance!.GetItem(Current.carried)!.Title.ToLowerInvariant()} out of your bag (I)"
            : Mislaid is { } item ? $"Pick up the {item.toolTipTex.ToLowerInvariant()} again"
            : Current.SaysNow ?? Get<LevelData>()?.Instructions.ElementAtOrDefault(shown);
        if (says != null)
            Hub.mhud.instructionManager.Reword(shown, says);
    }

    /// <summary>If the step asks for an item, makes it mean the nearest one: the level's own, or one of the same name
    /// that the player has left somewhere, such as one that he bought.</summary>
    void AskForTheNearest(LevelStep step)
    {
        comparedAt = Time.Now;
        if (step is not { own: { } own, things: [{ thing: { } asked } wanted] })
            return;
        var nearest = Nearest([.. ItemCollection.LeftBehind(step.carried).Append(own).Distinct().Where(item => item.Exists())]);
        if (nearest == null || nearest == asked)
            return;
        wanted.thing = nearest;
        Get<LevelData>()?.LeadTo(nearest, insteadOf: asked);
    }

    /// <summary>Returns the thing with the shortest way to it, not counting ways through locked doors.</summary>
    static SceneObject? Nearest(List<SceneObject> things)
    {
        if (things.Count < 2)
            return things.FirstOrDefault();
        var barred = DoorManual.Barred();
        var way = new List<Vector3>();
        return things.MinBy(thing =>
            Navigation.Path(Player.Position, thing.Position, way, barred) ? Navigation.Length(way) : float.MaxValue
        );
    }

    /// <summary>Call this when a lost thing is replaced by a copy.</summary>
    public void Replace(SceneObject lost, SceneObject fresh)
    {
        foreach (var step in steps.Where(step => step.own == lost))
            step.own = fresh;
        foreach (var wanted in steps.SelectMany(step => step.things).Where(wanted => wanted.thing == lost))
            wanted.thing = fresh;
    }

    /// <summary>The item that the player is carrying and still has to use, or NONE.</summary>
    public ItemName NextToUse =>
        steps.Find(step => Needs(step.carried) && Hub.inventoryManager.IsItemInInventory(step.carried))?.carried ?? ItemName.NONE;

    /// <summary>Returns whether the player still has to use this item.</summary>
    public bool Needs(ItemName item) => item != ItemName.NONE && steps.Exists(step => step.carried == item && !IsMarked(step));

    /// <summary>Returns whether the player has used this item for everything that the level wanted it for.</summary>
    public bool IsDoneWith(ItemName item) => !Needs(item) && steps.Exists(step => step.carried == item);

    int FirstToDo()
    {
        var first = steps.Count - 1;
        bool isLaterDone = false,
            isNextDone = false;
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var isDone = IsDone(steps[i]);
            if (!isDone && !(steps[i].isOnTheWay && isLaterDone) && !(steps[i].isToFetch && isNextDone))
                first = i;
            isLaterDone |= HasBeenThere(steps[i]);
            isNextDone = isDone || IsInBag(steps[i]);
        }
        return first;
    }

    static bool IsDone(LevelStep step) => IsMarked(step) || step.carried != ItemName.NONE && Hub.inventoryManager.HasTaken(step.carried);

    /// <summary>Whether he has left the thing that the step asks for in his school bag. What he has packed comes into his pockets by itself.
    /// A thing that is also good for something else doesn't count, because he may want to keep it and fetch the level's own.</summary>
    static bool IsInBag(LevelStep step) =>
        Economy.Wallet.GetItemCount(step.carried) > 0
        && !InventoryManager.Packed.Contains(step.carried)
        && InventoryList.instance?.GetItem(step.carried) is { isOneEnough: true };

    /// <summary>Whether the player has been where the step leads. If he only bought the thing that it asks for,
    /// he may still be outside the house.</summary>
    static bool HasBeenThere(LevelStep step) =>
        IsMarked(step) || step.carried != ItemName.NONE && Hub.inventoryManager.HasFound(step.carried);

    static bool IsMarked(LevelStep step) => step.marks.Exists(static mark => mark.Active);
}
