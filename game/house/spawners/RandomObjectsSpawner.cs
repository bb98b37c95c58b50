/// <summary>Scatters copies of a thing over some of its places, never two on one.</summary>
public class RandomObjectsSpawner : Component
{
    public SceneObject[] spawnPositions = [];

    [Required]
    public SceneObject ObjectToSpawnPrefab = null!;

    public float numberOfObjectsToSpawn;

    [Fresh]
    public List<SceneObject> spawnedPosition = [];

    protected override void OnStart()
    {
        for (var i = 0; i < numberOfObjectsToSpawn; i++)
            SpawnObjectAtPosition();
    }

    public void SpawnObjectAtPosition()
    {
        var free = Array.FindAll(spawnPositions, place => !IsSpawnedPosition(place));
        if (free.Length == 0)
        {
            Log.Once($"{this} is asked for more copies than it has places");
            return;
        }
        var chosen = Chance.Of(free);
        ObjectToSpawnPrefab.CloneAt(chosen);
        spawnedPosition.Add(chosen);
    }

    public bool IsSpawnedPosition(SceneObject place) => spawnedPosition.Contains(place);
}
