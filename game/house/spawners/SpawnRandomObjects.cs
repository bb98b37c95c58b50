/// <summary>Lays out some extra things of one kind, a moment after the level has begun.</summary>
public class SpawnRandomObjects : Component
{
    public string objectToSpawnItem = "ItemsToSpawn\\";
    public int numberOfObjectsToSpwn = 1;
    public float waitBeforeSpawn = 0.2f;
    public SceneObject[] pointsToSpawnOn = [];

    /// <summary>A weak machine does without them.</summary>
    public bool isGameplaySpawning;

    protected override void OnStart()
    {
        if (!(isGameplaySpawning && Constant.isLowEndDevice) && CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            Later(nameof(SpawnObjects), waitBeforeSpawn);
    }

    public void SpawnObjects()
    {
        for (var i = 0; i < numberOfObjectsToSpwn; i++)
            if (i < pointsToSpawnOn.Length && Resources.Has(objectToSpawnItem))
                Resources.Get<SceneObject>(objectToSpawnItem)!.CloneAt(pointsToSpawnOn[i]);
            else
                Logger.LogError("Error Spawning: " + Name);
    }

    public void ClearMemory() => GC.Collect(0, GCCollectionMode.Optimized);
}
