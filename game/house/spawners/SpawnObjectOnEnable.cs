/// <summary>Takes a thing's place until it is switched on; then it leaves a copy of the thing beside itself and disappears.</summary>
public class SpawnObjectOnEnable : Component
{
    [Required]
    public SceneObject objectToSpawn = null!;

    /// <summary>If true, a new copy is left each time, not just the first time.</summary>
    public bool respawnEveryTime;

    protected override void OnWake()
    {
        if (!respawnEveryTime)
            objectToSpawn.Clone(Object.Parent);
    }

    protected override void OnEnabled()
    {
        if (respawnEveryTime)
            objectToSpawn.Clone(Object.Parent);
        Object.Active = false;
    }
}
