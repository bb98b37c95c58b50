/// <summary>Lays out the items that can be thrown in the boss fight, and shuffles them now and then.</summary>
public class BossModeItemSpawner : Component
{
    public List<SceneObject> itemSpawnPoints = [];

    [Beside(nameof(itemSpawnPoints))]
    public List<SceneObject> itemSpawnPointsArrow = [];

    [Beside(nameof(itemSpawnPoints))]
    public List<PickableItemNew> itemToSpawn = [];

    public IEnumerator<Wait> SpawnRandomItem()
    {
        while (true)
        {
            yield return Wait.Seconds(2);
            SpawnObjectsAtRandom();
            yield return Wait.Seconds(50);
        }
    }

    public void SpawnObjectsAtRandom()
    {
        List<PickableItemNew> pool = [.. itemToSpawn];
        foreach (var (number, point) in itemSpawnPoints.Index())
        {
            var item = Chance.Of(pool);
            pool.Remove(item);
            item.arrow = itemSpawnPointsArrow[number];
            item.LieAt(point);
        }
    }
}
