using Gloomhall_5;
using static InLevel;

/// <summary>Builds the chosen level: picks its template, places everyone, and locks the entrances that the teacher remembers.</summary>
public class LevelSpawner : Component
{
    /// <summary>Once a level has been played this often, the entrances that the player has used are locked, not just trapped.</summary>
    const int PlaysUntilLocked = 3;

    public static int currentLevel = 1;

    public LevelData? currentLevelObject;

    /// <summary>The parent of the energy drinks around the house.</summary>
    [Required]
    public SceneObject energyDrinks = null!;

    /// <summary>
    /// The parent of the coloured keys around the house. A key appears only if it opens something that is locked.
    /// </summary>
    [Required]
    public SceneObject keys = null!;

    /// <summary>True once the level is built. The objective screen waits for that.</summary>
    public bool isLevelInstantiated;

    public bool isDLC;

    /// <summary>True if this is a tutorial level in its guided version.</summary>
    public bool currentLevelPlayedIsTutorial;

    /// <summary>Every entrance that the player has ever used, listed once. Saved when the level ends.</summary>
    [Fresh]
    public List<DoorLockInfo> doorsUsedForPlayerEnterance = [];

    [Fresh]
    public List<WindowLockInfo> windowsUsedForPlayerEnterance = [];

    bool entrancesAreLoaded;

    static LevelsList? Level => EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, currentLevel);

    public bool IsCurrentLevelTutorial => Level is { isTutorialLevel: true };

    protected override void OnWake()
    {
        if (Constant.ReplayLevel > 0)
        {
            Constant.CurrLevel = Constant.ReplayLevel;
            Constant.ReplayLevel = 0;
        }
        currentLevel = Constant.CurrLevel;
    }

    protected override void OnStart()
    {
        Hub.mhud.EnergyCanFlyAnimation.Active = false;
        Logger.Log($"Current Episode: {Constant.currentEpisode}");
        Logger.Log($"Current Level: {currentLevel}");
        // Drops doors whose key has a non-existent colour; otherwise they would be saved again.
        doorsUsedForPlayerEnterance = Saved.EntranceDoors.ReadList<DoorLockInfo>().FindAll(door => Enum.IsDefined(door.doorkeyColor));
        windowsUsedForPlayerEnterance = Saved.EntranceWindows.ReadList<WindowLockInfo>();
        entrancesAreLoaded = true;

        if (EnergyManager.Instance is { } energy)
        {
            foreach (var leftOver in World.FindAll<LevelData>())
                leftOver.Object.Destroy();
            if (energy.isUnlimitedEnergyMode)
                ToggleEnergyDrinks(false);
        }
        if (Constant.isVideoBaseChapter)
            foreach (var film in new[] { "Start", "Success", "Fail" })
                DLCHandler.Instance?.GetSaveVideo($"Ep{Constant.currentEpisode}Lvl{currentLevel}{film}");

        if (Constant.isEventsBasedGame)
            CreateEventsLevel();
        else
            CreateLevel();
    }

    protected override void OnDisabled()
    {
        if (!entrancesAreLoaded)
            return;
        Logger.Log("Start Data saving....");
        Saved.EntranceDoors.WriteList(doorsUsedForPlayerEnterance);
        Saved.EntranceWindows.WriteList(windowsUsedForPlayerEnterance);
        Logger.Log("Data saved successfully.");
    }

    // -- choosing the level's template

    void CreateLevel()
    {
        if (Level is not { levelNames.Count: > 0 } level)
        {
            GiveUp($"episode {Constant.currentEpisode} has no template for level {currentLevel}");
            return;
        }
        currentLevelPlayedIsTutorial = level.isTutorialLevel && !PreferenceManager.IsTutorialLevelPlayed(currentLevel - 1);
        var name = PickVariation(level, currentLevelPlayedIsTutorial);
        isDLC = level.isFromDLC;
        if (isDLC)
        {
            Logger.Log("Level from DLC");
            if (currentLevelPlayedIsTutorial)
                Logger.Log("Level name from DLC " + name);
            DLCHandler.Instance?.GetLevel(name);
            return;
        }
        Logger.Log("Level from Resources" + (currentLevelPlayedIsTutorial ? " " + name : ""));
        if (Resources.Get<SceneObject>("Levels/" + name) is { } template)
            InitLevel(template);
        else
            GiveUp($"there is no template \"Levels/{name}\"");
    }

    /// <summary>Returns the template to play: the first one if guided, otherwise a random one of the others.</summary>
    public static string PickVariation(LevelsList level, bool guided)
    {
        if (guided)
            return level.levelNames[0];
        var first = level.isTutorialLevel ? 1 : 0;
        return level.levelNames[Math.Min(Chance.Between(first, level.levelNames.Count), level.levelNames.Count - 1)];
    }

    void CreateEventsLevel()
    {
        var path = "EventsBasedLevels/Level" + PreferenceManager.getCurrentEventBasedLevel();
        currentLevelObject = Resources.Clone(path)?.Get<LevelData>();
        if (currentLevelObject == null)
            Log.Error($"The events level can't be built: there is no template \"{path}\"");
        Run(StandsStillUntilHerShot());
    }

    /// In a hunt, her opening shot begins a moment after he could already walk.
    IEnumerator<Wait> StandsStillUntilHerShot()
    {
        Controls.Take(this, Control.Walk);
        while (!Hub.wayPointMovement.isCameraEnlarged)
            yield return Wait.NextFrame;
        Controls.GiveBack(this);
    }

    // -- building the level

    public void InitLevel(SceneObject template)
    {
        try
        {
            if (template.Clone().Get<LevelData>() is { } level)
                Build(level);
            else
                GiveUp($"the template {template.Name} is no level: it has no LevelData");
        }
        // Catches everything, because otherwise the objective screen would wait for the level forever.
        catch (Exception e)
        {
            GiveUp(e.ToString());
        }
    }

    static void GiveUp(string why)
    {
        Log.Error($"The level can't be built: {why}");
        World.Find<LoadingScreen>()?.GiveUp("The level could not be built");
    }

    void Build(LevelData level)
    {
        currentLevelObject = level;
        level.StageSeason(isDLC);
        level.StartObjectManipulation();
        Tell(level);
        level.PlaceTeacher();
        SetPlayerPosition();
        if (level.giveInstructionInStart)
            Hub.mhud.instructionManager.ShowNextInstruction(0);
        if (level.isBotMode)
            LetHerWander(level);
        Hub.neighbourController.SetEnemyTasksForLevel(level.enemyTasksInLevels, level.delayForEnemyMovement);
        ReportStart();
        Hub.chockeyLockManager.LockChockeys(level.chockeysToLock);
        // The clock is stopped until the player leaves the objective screen, so most of this delay passes after he has left it.
        Later(nameof(TaskToDoWithDelayAfterLevelSpawn), 1.5f);
        Foresight.Of(currentLevelObject!.Object);
        isLevelInstantiated = true;
    }

    static void Tell(LevelData level)
    {
        Hub.hintManager.contexualHints = level.contexualHints;
        Hub.mhud.EnableAssistant();
        Hub.assistant.Run(Hub.assistant.CheckCinematicSkipButtonStatus(level.skipCinematicWaitTime));
        Constant.InstructionsCount = Constant.levelCatches = 0;
        Hub.mhud.instructionManager.instructions = level.Instructions;
    }

    static void LetHerWander(LevelData level)
    {
        Hub.wayPointMovement.isGhost = true;
        Hub.wayPointMovement.maxDistanceFromPLayer = level.DistanceFromPlayerForRandomMovement;
        Hub.neighbourController.NavAgent.Speed = level.EnemySpeed;
        // The film at the end of the previous level may have switched her sight off, and here she has no task that switches it on again.
        Hub.neighbourController.EnableLineOfSight();
    }

    void ReportStart()
    {
        var phase = Constant.Phase + Constant.CurrLevel + (currentLevelPlayedIsTutorial ? "Tutorial" : "");
        if (!Constant.isEventsBasedGame)
            Constant.LogProgressionEvent(GAProgressionStatus.Start, Constant.World, Constant.Point, phase, 0);
        var chosen = EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, PreferenceManager.getCurrentLevel());
        Constant.FirebaseLevelProgressionEvent(LevelProgressionStatus.level_start, Constant.currentEpisode, chosen?.name ?? "");
    }

    // -- what the teacher remembers

    /// <summary>Locks whatever the level wants locked, and puts traps and locks on the entrances that the player has used before.
    /// In the first level of a chapter, nothing is locked.</summary>
    public void TaskToDoWithDelayAfterLevelSpawn()
    {
        // The level may be built long before the player taps to start. Until then, it doesn't count as being played.
        if (LoadingScreen.HidesTheLevel)
        {
            Later(nameof(TaskToDoWithDelayAfterLevelSpawn), 0.2f);
            return;
        }
        DLCHandler.Instance?.ReleaseAssetBundleMemory();
        if (Constant.CurrLevel > 1 && currentLevelObject is { } level)
            LockTheHouse(level);
        LayKeys();
    }

    /// <summary>Returns whether a lock pick may open something in the current level. This can be asked before the level is built.
    /// Once the level is being played, only the padlocks that are still locked count, and never those of her cells, which are empty.</summary>
    public static bool HasPadlocks()
    {
        if (Constant.isEventsBasedGame)
            return false;
        if (GameManager.Instance is { levelSpawner.currentLevelObject: not null } && !LoadingScreen.HidesTheLevel)
            return World
                .FindAll<Gloomhall_5.Padlock>()
                .Exists(padlock =>
                    padlock is { isInteractable: true, Object.ActiveInScene: true }
                    && padlock.OpensWith(ItemName.LOCKPICK)
                    && padlock.InParents<CageLockManager>() == null
                );
        // The number of plays is saved when a level ends, so the current one isn't counted yet.
        var plays = Saved.LevelPlays.ReadList<int>().ElementAtOrDefault(Constant.CurrLevel - 1) + 1;
        var locksDoors = Constant.CurrLevel > 1;
        if (locksDoors && plays >= PlaysUntilLocked && Saved.EntranceDoors.ReadList<DoorLockInfo>().Count > 0)
            return true;
        var level = EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel);
        // A downloaded level can't be read before it is loaded, so it might have one.
        if (level is null or { isFromDLC: true })
            return true;
        return level
            .levelNames.Select(name => Resources.Get<SceneObject>("Levels/" + name)?.Get<LevelData>())
            .OfType<LevelData>()
            .Any(data =>
                locksDoors && data.doorsToLock.Count > 0
                || data.chockeysToLock.Count > 0
                || data.Object.AllInChildren<Gloomhall_5.Padlock>().Count > 0
            );
    }

    void LockTheHouse(LevelData level)
    {
        var plays = Hub.enemyAI.levelPlayIterations.ElementAtOrDefault(Constant.CurrLevel - 1);
        var doors = Hub.doorLockManager;
        var knownDoors = doorsUsedForPlayerEnterance.FindAll(d => doors.allDoors.ElementAtOrDefault(d.doorIndex) != null);
        var windows = Hub.windowLockManager;
        var knownWindows = windowsUsedForPlayerEnterance.FindAll(w => windows.allWindows.ElementAtOrDefault(w.windowIndex) != null);
        if (plays >= PlaysUntilLocked)
        {
            level.doorsToLock.AddRange(knownDoors);
            level.windowsToLock.AddRange(knownWindows);
        }
        if (plays >= 1)
        {
            doors.PlaceTrapsNearDoors(knownDoors);
            windows.PlaceTrapsNearWindows(knownWindows);
        }
        doors.LockDoors(level.doorsToLock);
        windows.LockWindows(level.windowsToLock);
    }

    void LayKeys()
    {
        var locks = World.FindAll<Padlock>();
        foreach (var key in keys.Children)
            if (key.Get<ItemCollection>() is { } item)
                key.Active = locks.Any(padlock => padlock.dependencyItems.Contains(item.itemName));
    }

    // -- for other components

    /// <summary>Remembers that the player has completed a tutorial level's guided version.</summary>
    public void CheckForTutorialLevel()
    {
        if (IsCurrentLevelTutorial)
            PreferenceManager.SetTutorialLevelPlayed(currentLevel - 1);
    }

    public void ToggleEnergyDrinks(bool on) => energyDrinks.Active = on;

    public void SetPlayerPosition()
    {
        if (currentLevelObject?.PlayerStartPosition is { } start)
            Hub.player?.MoveTo(start.Position, start.Rotation);
    }
}
