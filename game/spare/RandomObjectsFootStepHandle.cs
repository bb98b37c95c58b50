/// <summary>Finds the one active object in a list, and adds it to the targets of the footsteps guide.</summary>
[Spare("Footsteps lead to the thing itself, wherever it was put")]
public class RandomObjectsFootStepHandle : Component
{
    public FootstepsGuideManager? footStepGuideManager;
    public LevelData? currentLevelData;

    /// <summary>The objects to look through, only one of which is active.</summary>
    public SceneObject?[] randomObjects = [];

    /// <summary>The active one of `randomObjects`, and its first child, where the arrow is shown.</summary>
    public SceneObject? randomObjectGotActiveAsTarget,
        randomObjectGotActivePositionArrow;

    public float getRandomObjWithDelay;

    protected override void OnWake()
    {
        currentLevelData = Get<LevelData>();
        footStepGuideManager = World.Find<FootstepsGuideManager>();
        Later(nameof(GetActiveRandomObjectWithDelay), getRandomObjWithDelay);
    }

    public static SceneObject? GetActiveObjectFromArray(SceneObject?[] objects) =>
        Array.Find(objects, o => o is { Active: true, IsDestroyed: false });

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
            if (found.ChildCount > 0)
                level.footstepsTargetItemsPosition.Add(randomObjectGotActivePositionArrow = found.Child(0));
            level.FindFootstepsAnew();
        }
        footStepGuideManager?.initialization();
        Logger.Log("Found an active object: " + found.Name);
    }
}
