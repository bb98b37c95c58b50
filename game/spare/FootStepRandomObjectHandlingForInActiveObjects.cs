/// <summary>For a level that contains one of several objects at random: leads the footsteps to that object's targets.</summary>
[Spare("Footsteps lead to the thing itself, wherever it was put")]
public class FootStepRandomObjectHandlingForInActiveObjects : Component
{
    /// <summary>Where the footsteps lead if one particular random object is in the level, and where the arrow hangs there.</summary>
    public class GameObjectReference
    {
        public List<SceneObject> targetItems = [],
            targetItemsArrow = [];
    }

    public FootstepsGuideManager? footStepGuideManager;
    public LevelData? currentLevelData;
    public SceneObject?[] randomObjects = [];
    public SceneObject? randomObjectGotActiveAsTarget,
        randomObjectGotActivePositionArrow;

    /// <summary>One entry for each of the <see cref="randomObjects"/>, in the same order.</summary>
    public GameObjectReference[] gameObjectReferences = [];

    protected override void OnWake()
    {
        currentLevelData = Get<LevelData>();
        footStepGuideManager = World.Find<FootstepsGuideManager>();
    }

    protected override void OnStart() => UpdateFootstepsTargetItems();

    public static int GetActiveObjectIndexFromArray(SceneObject?[] objects) =>
        Array.FindIndex(objects, o => o is { Active: true, IsDestroyed: false });

    public void UpdateFootstepsTargetItems()
    {
        var found = GetActiveObjectIndexFromArray(randomObjects);
        Logger.Log("Active " + found);
        if (found < 0 || found >= gameObjectReferences.Length)
            return;
        if (currentLevelData is { } level)
        {
            level.footstepsTargetItems = [.. gameObjectReferences[found].targetItems];
            level.footstepsTargetItemsPosition = [.. gameObjectReferences[found].targetItemsArrow];
            level.FindFootstepsAnew();
        }
        footStepGuideManager?.initialization();
    }
}
