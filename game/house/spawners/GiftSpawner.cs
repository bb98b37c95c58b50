/// <summary>Puts gifts at the first few of its spawn points. Most are real, some are pranks.</summary>
public class GiftSpawner : Component
{
    public List<SceneObject> giftSpawnPoints = [],
        prankGifts = [],
        realGifts = [];

    protected override void OnStart() => SpawnGifts();

    public void SpawnGifts()
    {
        foreach (var place in giftSpawnPoints.Take(Chance.Between(0, giftSpawnPoints.Count) + 1))
            Chance.Of(Chance.Between(0, 100) > 40 ? realGifts : prankGifts).CloneAt(place);
    }
}
