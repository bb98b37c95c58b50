/// <summary>Adds a few extra objects of one kind to the level, a moment after it has begun.</summary>
public class SpawnRandomObjects : Component
{
    public string objectToSpawnItem = "ItemsToSpawn\\";
    public int numberOfObjectsToSpwn = 1;
    public float waitBeforeSpawn = 0.2f;
    public SceneObject[] pointsToSpawnOn = [];

    /// <summary>If true, nothing is added on weak devices.</summary>
    public bool isGameplaySpawning;

    protected override void OnStart()
    {
        if (!(isGameplaySpawning && Constant.isLowEndDevice) && CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            Later(nameof(SpawnObjects), waitBeforeSpawn);
    }

    public void SpawnObjects()
    {
        var template = Resources.Has(objectToSpawnItem) ? Resources.Get<SceneObject>(objectToSpawnItem) : null;
        foreach (var point in pointsToSpawnOn.Take(numberOfObjectsToSpwn))
            template?.CloneAt(point);
        // Logged only once, however many things are missing.
        if (numberOfObjectsToSpwn > (template == null ? 0 : pointsToSpawnOn.Length))
            Logger.LogError("Error Spawning: " + Name);
    }

    public void ClearMemory() => GC.Collect(0, GCCollectionMode.Optimized);
}
