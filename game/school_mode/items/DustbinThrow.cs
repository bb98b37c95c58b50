/// <summary>A dustbin that spills its contents when it is thrown.</summary>
public class DustbinThrow : Component
{
    public List<SceneObject> itemsInside = [];

    /// <summary>Templates of the litter that lies around the dustbin afterwards.</summary>
    public SceneObject? paperPrefab,
        juicePrefab,
        bananaPeelPrefab;
    public float spawnRadius = 1.5f;

    public void ShowTrash()
    {
        foreach (var trash in itemsInside)
        {
            var spilt = trash.Clone(position: Position + Vector3.UnitY * 0.2f);
            spilt.Active = true;
            spilt.Get<Body>()!.Velocity = Chance.InSphere(1.5f) + Vector3.UnitY;
            spilt.Destroy(30);
        }
    }

    public void SpawnTrash()
    {
        foreach (var litter in (ReadOnlySpan<SceneObject?>)[paperPrefab, juicePrefab, bananaPeelPrefab])
            litter?.Clone(position: (Position + Object.Forward * 0.5f + Chance.InSphere(spawnRadius)) with { Y = 0 });
    }
}
