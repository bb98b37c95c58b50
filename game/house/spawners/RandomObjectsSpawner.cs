/// <summary>Puts copies of a thing at some of the spawn positions, chosen at random, but never two at the same position.</summary>
public class RandomObjectsSpawner : Component
{
    public SceneObject[] spawnPositions = [];

    [Required]
    public SceneObject ObjectToSpawnPrefab = null!;

    public float numberOfObjectsToSpawn;

    [Fresh]
    public List<SceneObject> spawnedPosition = [];

    List<SceneObject>? free;

    protected override void OnStart()
    {
        for (var i = 0; i < numberOfObjectsToSpawn && i <= spawnPositions.Length; i++)
            SpawnObjectAtPosition();
    }

    public void SpawnObjectAtPosition()
    {
        free ??= [.. spawnPositions];
        if (free.Count == 0)
        {
            Log.Once($"{this} is asked for more copies than it has places");
            return;
        }
        var chosen = Chance.Of(free);
        ObjectToSpawnPrefab.CloneAt(chosen);
        free.RemoveAll(place => place == chosen);
        spawnedPosition.Add(chosen);
    }

    public bool IsSpawnedPosition(SceneObject place) => spawnedPosition.Contains(place);
}
