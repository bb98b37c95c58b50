// Levels put some things in one of several places; the footsteps guide has to lead to the right one.

/// <summary>Adds the thing that is there to the guide's targets.</summary>
public class RandomObjectsFootStepHandle : Component
{
    public FootstepsGuideManager? footStepGuideManager;
    public LevelData? currentLevelData;

    /// <summary>All places; one of them is active.</summary>
    public SceneObject?[] randomObjects = [];

    /// <summary>The thing found, and where the arrow hangs: its first child.</summary>
    public SceneObject? randomObjectGotActiveAsTarget, randomObjectGotActivePositionArrow;

    public float getRandomObjWithDelay;

    protected override void OnWake()
    {
        currentLevelData = Get<LevelData>();
        footStepGuideManager = World.Find<FootstepsGuideManager>();
        Later(nameof(GetActiveRandomObjectWithDelay), getRandomObjWithDelay);
    }

    public static SceneObject? GetActiveObjectFromArray(SceneObject?[] objects) => Array.Find(objects, o => o is { Active: true, IsDestroyed: false });

    public void GetActiveRandomObjectWithDelay()
    {
        if (GetActiveObjectFromArray(randomObjects) is not { } found)
        {
            Logger.Log("No active objects found.");
            return;
        }
        randomObjectGotActiveAsTarget = found;
        if (currentLevelData is { } level)
        {
            level.footstepsTargetItems.Add(found);
            if (found.ChildCount > 0) level.footstepsTargetItemsPosition.Add(randomObjectGotActivePositionArrow = found.Child(0));
            level.FindFootstepsAnew();
        }
        footStepGuideManager?.initialization();
        Logger.Log("Found an active object: " + found.Name);
    }
}

/// <summary>Puts the targets of the variant that is there in place of the guide's.</summary>
public class FootStepRandomObjectHandlingForInActiveObjects : Component
{
    /// <summary>The targets of one variant, and where the arrow hangs over each.</summary>
    public class GameObjectReference
    {
        public List<SceneObject> targetItems = [], targetItemsArrow = [];
    }

    public FootstepsGuideManager? footStepGuideManager;
    public LevelData? currentLevelData;
    public SceneObject?[] randomObjects = [];
    public SceneObject? randomObjectGotActiveAsTarget, randomObjectGotActivePositionArrow;

    /// <summary>One for each of the places.</summary>
    public GameObjectReference[] gameObjectReferences = [];

    protected override void OnWake()
    {
        currentLevelData = Get<LevelData>();
        footStepGuideManager = World.Find<FootstepsGuideManager>();
    }

    protected override void OnStart() => UpdateFootstepsTargetItems();

    public static int GetActiveObjectIndexFromArray(SceneObject?[] objects) => Array.FindIndex(objects, o => o is { Active: true, IsDestroyed: false });

    public void UpdateFootstepsTargetItems()
    {
        var found = GetActiveObjectIndexFromArray(randomObjects);
        Logger.Log("Active " + found);
        if (found < 0 || found >= gameObjectReferences.Length) return;
        if (currentLevelData is { } level)
        {
            level.footstepsTargetItems = [.. gameObjectReferences[found].targetItems];
            level.footstepsTargetItemsPosition = [.. gameObjectReferences[found].targetItemsArrow];
            level.FindFootstepsAnew();
        }
        footStepGuideManager?.initialization();
    }
}
