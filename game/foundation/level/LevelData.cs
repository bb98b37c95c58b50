using Gloomhall_5;
using static InLevel;

/// <summary>An item that moves the instructions forward when it is picked up, and back when it is dropped.</summary>
public class ItemContextPair
{
    public ItemName itemName;

    /// <summary>The index of the instruction shown when the item is picked up.</summary>
    public int contextToUpdate;
}

/// <summary>Turns a template into a level: who starts where, what the teacher does, what the player is told, and what is locked.</summary>
public class LevelData : Component
{
    // -- the start

    [Required]
    public SceneObject PlayerStartPosition = null!,
        NeighbourStartPosition = null!;

    public GameSeasonType gameSeasonForLevel;

    /// <summary>Things that appear or disappear some seconds after the level is built. The seconds are in the two arrays below.</summary>
    public SceneObject?[] objectsToShowOnStart = [],
        objectsToHideOnStart = [];

    [Beside(nameof(objectsToShowOnStart))]
    public float[] timeBeforeObjectsAppearance = [];

    [Beside(nameof(objectsToHideOnStart))]
    public float[] timeBeforeObjectsDisappearance = [];

    /// <summary>True if the HUD is shown when the opening shot ends.</summary>
    public bool showHUDInStart = true;

    public bool canSkipeCinematic = true;
    public int skipCinematicWaitTime = 2;
    public bool hasGenericAnimationCinematics;

    // -- what the player is told

    public List<string> Instructions = [];
    public bool giveInstructionInStart;
    public List<ItemContextPair> itemContextPairs = [];
    public ContextsQueue? contextQueue;

    /// <summary>The hints, in one group per instruction.</summary>
    public List<ContextualHints> contexualHints = [];

    public bool hasAccessToPreviosHints;
    public bool IsTutorialLevel;

    /// <summary>The things that the footsteps guide leads to, the places where its arrow hangs over them (if the level sets any),
    /// and the points where the footsteps end.</summary>
    public List<SceneObject> footstepsTargetItems = [],
        footstepsTargetItemsPosition = [],
        footstepsTargetPoints = [];

    // -- items and locks

    public List<ItemCollection> levelItems = [],
        AlternativelevelItems = [];

    /// <summary>If true, items from the player's stock take their settings from <see cref="AlternativelevelItems"/>.</summary>
    public bool alternative;

    /// <summary>Whether each item placed so far was the right one.</summary>
    public List<bool> favourablePoints = [];

    public List<DoorLockInfo> doorsToLock = [];
    public List<WindowLockInfo> windowsToLock = [];
    public List<ChockeyLockInfo> chockeysToLock = [];

    // -- the teacher

    public List<EnemyTasksInLevel> enemyTasksInLevels = [];

    /// <summary>Seconds until the teacher comes looking for the player.</summary>
    public int remainingTimeValueForMovingToPlayer = 80;

    public float delayForEnemyMovement;

    /// <summary>The number of the teacher's task at which her opening shot ends.</summary>
    public int fullScreenEndTaskNum = 3;

    /// <summary>Replaces the teacher's own animator rules in this level.</summary>
    public AnimatorRules? animatorForLevel;

    /// <summary>If true, the teacher wanders like a ghost, at the speed and distance from the player set below.</summary>
    public bool isBotMode;

    public float EnemySpeed,
        DistanceFromPlayerForRandomMovement;

    public ContextsQueue? ContextsQueue => contextQueue;

    protected override void OnWake()
    {
        if (footstepsTargetItems.Count > 0)
            AssignFootstepsItemsToTargetPoint();
    }

    public void RegisterContextQueue(ContextsQueue queue) => contextQueue = queue;

    public void StageSeason(bool isDLC)
    {
        // The rainy chapter borrows its levels from other chapters, and makes it rain in all of them.
        const int RainyEpisode = 5;
        var season = Constant.currentEpisode == RainyEpisode && !Constant.isEventsBasedGame ? GameSeasonType.Rainy : gameSeasonForLevel;
        Hub.environmentManager.AlterEnvironment(season, isDLC);
    }

    /// <summary>Puts the teacher where this level wants her, and switches her on.</summary>
    public void PlaceTeacher()
    {
        Hub.wayPointMovement.remainingTimeValue = remainingTimeValueForMovingToPlayer;
        Hub.neighbor.MoveTo(NeighbourStartPosition.Position, NeighbourStartPosition.Rotation);
        Hub.neighbor.Active = true;
        if (animatorForLevel != null)
            Hub.neighbourController.EnemyAnimator.Rules = animatorForLevel;
    }

    // -- things that appear and disappear at the start

    public void StartObjectManipulation()
    {
        DelayedSwitch.Run(this, objectsToShowOnStart, timeBeforeObjectsAppearance, true);
        DelayedSwitch.Run(this, objectsToHideOnStart, timeBeforeObjectsDisappearance, false);
    }

    /// <summary>Called when the opening film is skipped. Leaves everything as if the film had played to its end.</summary>
    public void ImmediateObjectManipulation()
    {
        StopAll();
        objectsToShowOnStart.Switch(true);
        objectsToHideOnStart.Switch(false);
    }

    // -- items

    public ItemCollection? CheckForLevelBasedItem(ItemName itemName) => levelItems.Find(i => i.itemName == itemName);

    public ItemCollection? CheckForLevelBasedItemAlternative(ItemName itemName) => AlternativelevelItems.Find(i => i.itemName == itemName);

    public void AddToFavourablePoints(bool b) => favourablePoints.Add(b);

    public void RemoveFromFavourablePoints(bool b) => favourablePoints.Remove(b);

    /// <summary>Returns whether the player has placed a wrong item.</summary>
    public bool HasNegativeScenario() => favourablePoints.Contains(false);

    // -- instructions that follow the items

    /// <summary>Moves the instructions forward after an item has been picked up or put on.</summary>
    public void UpdateContextByItem(ItemName itemName)
    {
        if (itemContextPairs.Find(p => p.itemName == itemName) is not { } pair)
            return;
        Logger.Log("Updating ");
        RevealInstruction(pair.contextToUpdate);
    }

    /// <summary>Shows an instruction, or lets it wait for those that it depends on.</summary>
    public void RevealInstruction(int index)
    {
        if (contextQueue.Exists())
            contextQueue.RevealInstruction(index);
        else
            ShowInstruction(index);
    }

    /// <summary>Moves the instructions one step back after an item has been dropped.</summary>
    public void ContextByItemDrop(ItemName itemName)
    {
        if (!itemContextPairs.Exists(p => p.itemName == itemName))
            return;
        Logger.Log("Updating ");
        ShowInstruction(Constant.previousInstructionIndex);
    }

    static void ShowInstruction(int index) => Hub.mhud.instructionManager.ShowNextInstruction(index);

    // -- footsteps guide

    /// <summary>The components that the footsteps guide can lead to, each with the point where the footsteps end.
    /// If an object has several of them, the one that comes first in this list counts.</summary>
    static readonly Func<SceneObject, SceneObject?>[] footstepsTargets =
    [
        Target<ItemCollection>(t => t.footStepTargetTransform),
        Target<ItemPlacer>(t => t.footStepTargetTransform),
        Target<FixedItemsInteractable>(t => t.footStepTargetTransform),
        Target<ClosetDoorsOpen>(t => t.footStepTargetTransform),
        Target<InteractableDoor>(t => t.footStepTargetTransform),
        Target<DoorManual>(t => t.footStepTargetTransform),
        Target<FootManagerCallings>(t => t.footStepTargetTransform),
        Target<EnvironmentInteractable>(_ => null),
    ];

    static Func<SceneObject, SceneObject?> Target<T>(Func<T, SceneObject?> point)
        where T : Component => target => target.Get<T>() is { } found ? point(found) ?? found.Object : null;

    /// <summary>Returns the point where the footsteps to this target end, or null if there is no such point.</summary>
    public static SceneObject? FootstepsPointOf(SceneObject target) =>
        footstepsTargets.Select(find => find(target)).FirstOrDefault(point => point != null);

    /// <summary>Finds the point where the footsteps to each target end.</summary>
    public void AssignFootstepsItemsToTargetPoint()
    {
        foreach (var target in footstepsTargetItems)
            if (FootstepsPointOf(target) is { } found)
                footstepsTargetPoints.Add(found);
        Later(nameof(CheckFootSteps), 4);
    }

    /// <summary>Call this after changing the targets.</summary>
    public void FindFootstepsAnew()
    {
        footstepsTargetPoints.Clear();
        if (footstepsTargetItems.Count > 0)
            AssignFootstepsItemsToTargetPoint();
    }

    /// <summary>Call this when a lost thing is replaced by a copy, so that the footsteps lead to the copy.</summary>
    public void Replace(SceneObject lost, SceneObject fresh)
    {
        Get<LevelSteps>()?.Replace(lost, fresh);
        LeadTo(fresh, insteadOf: lost);
    }

    /// <summary>Makes the footsteps lead to another thing. Does nothing if they never led to the first one.</summary>
    public void LeadTo(SceneObject thing, SceneObject insteadOf)
    {
        if (footstepsTargetItems.IndexOf(insteadOf) is not (>= 0 and var target))
            return;
        footstepsTargetItems[target] = thing;
        if (target < footstepsTargetPoints.Count)
            footstepsTargetPoints[target] = FootstepsPointOf(thing)!;
    }

    /// <summary>Starts the footsteps guide as soon as the guide exists.</summary>
    public void CheckFootSteps()
    {
        if (FootstepsGuideManager.instance is { } guide)
            guide.CallInit();
        else
            Later(nameof(CheckFootSteps), 2);
    }
}
