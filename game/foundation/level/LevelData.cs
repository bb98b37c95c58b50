using Gloomhall_5;
using static InLevel;

/// <summary>An item that moves the instructions on when it is taken, and back when it is dropped.</summary>
public class ItemContextPair
{
    public ItemName itemName;

    /// <summary>The instruction shown when it is taken.</summary>
    public int contextToUpdate;
}

/// <summary>What makes a template a level: who starts where, what the teacher does, what the player is told, and what is locked.</summary>
public class LevelData : Component
{
    // -- the start

    [Required]
    public SceneObject PlayerStartPosition = null!,
        NeighbourStartPosition = null!;

    public GameSeasonType gameSeasonForLevel;

    /// <summary>Things that appear or disappear some seconds after the level is built. The two arrays below hold the seconds.</summary>
    public SceneObject?[] objectsToShowOnStart = [],
        objectsToHideOnStart = [];

    [Beside(nameof(objectsToShowOnStart))]
    public float[] timeBeforeObjectsAppearance = [];

    [Beside(nameof(objectsToHideOnStart))]
    public float[] timeBeforeObjectsDisappearance = [];

    /// <summary>The HUD is shown when the opening shot ends.</summary>
    public bool showHUDInStart = true;

    public bool canSkipeCinematic = true;
    public int skipCinematicWaitTime = 2;
    public bool hasGenericAnimationCinematics;

    // -- what the player is told

    public List<string> Instructions = [];
    public bool giveInstructionInStart;
    public List<ItemContextPair> itemContextPairs = [];
    public ContextsQueue? contextQueue;

    /// <summary>One group for each instruction.</summary>
    public List<ContextualHints> contexualHints = [];

    public bool hasAccessToPreviosHints;
    public bool IsTutorialLevel;

    /// <summary>The things that the footsteps guide leads to, and the points found for them.</summary>
    public List<SceneObject> footstepsTargetItems = [],
        footstepsTargetItemsPosition = [],
        footstepsTargetPoints = [];

    // -- items and locks

    public List<ItemCollection> levelItems = [],
        AlternativelevelItems = [];

    /// <summary>If true, things from the player's stock get their settings from <see cref="AlternativelevelItems"/>.</summary>
    public bool alternative;

    /// <summary>For each item placed so far, whether it was the right one.</summary>
    public List<bool> favourablePoints = [];

    public List<DoorLockInfo> doorsToLock = [];
    public List<WindowLockInfo> windowsToLock = [];
    public List<ChockeyLockInfo> chockeysToLock = [];

    // -- the teacher

    public List<EnemyTasksInLevel> enemyTasksInLevels = [];

    /// <summary>Seconds until she comes looking for the player.</summary>
    public int remainingTimeValueForMovingToPlayer = 80;

    public float delayForEnemyMovement;

    /// <summary>The number of the teacher's task at which her opening shot ends.</summary>
    public int fullScreenEndTaskNum = 3;

    /// <summary>Replaces the teacher's own animator rules in this level.</summary>
    public AnimatorRules? animatorForLevel;

    /// <summary>If true, the teacher wanders like a ghost, with the speed and the distance from the player that are set below.</summary>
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
        // This chapter borrows levels from others, and it rains in all of them.
        const int RainyEpisode = 5;
        var season = Constant.currentEpisode == RainyEpisode && !Constant.isEventsBasedGame ? GameSeasonType.Rainy : gameSeasonForLevel;
        Hub.environmentManager.AlterEnvironment(season, isDLC);
    }

    /// <summary>Puts the teacher where this level wants her, and wakes her.</summary>
    public void PlaceTeacher()
    {
        Hub.wayPointMovement.remainingTimeValue = remainingTimeValueForMovingToPlayer;
        Hub.neighbor.MoveTo(NeighbourStartPosition.Position, NeighbourStartPosition.Rotation);
        Hub.neighbor.Active = true;
        if (animatorForLevel != null)
            Hub.neighbourController.EnemyAnimator.Rules = animatorForLevel;
    }

    // -- things that come and go at the start

    public void StartObjectManipulation()
    {
        DelayedSwitch.Run(this, objectsToShowOnStart, timeBeforeObjectsAppearance, true);
        DelayedSwitch.Run(this, objectsToHideOnStart, timeBeforeObjectsDisappearance, false);
    }

    /// <summary>For a skipped opening film: leaves things as if it had been played to its end.</summary>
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

    /// <summary>Moves the instructions on after an item was taken or put on.</summary>
    public void UpdateContextByItem(ItemName itemName)
    {
        if (itemContextPairs.Find(p => p.itemName == itemName) is not { } pair)
            return;
        Logger.Log("Updating ");
        if (contextQueue.Exists())
            contextQueue.RevealInstruction(pair.contextToUpdate);
        else
            ShowInstruction(pair.contextToUpdate);
    }

    /// <summary>Moves the instructions one step back after an item was dropped.</summary>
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
    /// If an object has several of them, the first in this list counts.</summary>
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

    /// <summary>Returns the point where the footsteps to this target end; null if the target has none of these components.</summary>
    public static SceneObject? FootstepsPointOf(SceneObject target) =>
        footstepsTargets.Select(find => find(target)).FirstOrDefault(point => point != null);

    /// <summary>Finds a point for each target; called again when the targets change.</summary>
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

    /// <summary>Call this when a copy replaces a lost thing, so that the footsteps lead to the copy.</summary>
    public void Replace(SceneObject lost, SceneObject fresh)
    {
        Get<LevelSteps>()?.Replace(lost, fresh);
        if (footstepsTargetItems.IndexOf(lost) is not (>= 0 and var target))
            return;
        footstepsTargetItems[target] = fresh;
        if (target < footstepsTargetPoints.Count)
            footstepsTargetPoints[target] = FootstepsPointOf(fresh)!;
    }

    /// <summary>Starts the footsteps guide as soon as there is one.</summary>
    public void CheckFootSteps()
    {
        if (FootstepsGuideManager.instance is { } guide)
            guide.CallInit();
        else
            Later(nameof(CheckFootSteps), 2);
    }
}
