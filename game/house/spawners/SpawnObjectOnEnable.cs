/// <summary>Stands in for a thing: switched on, it leaves a copy beside itself and goes.</summary>
public class SpawnObjectOnEnable : Component
{
    [Required]
    public SceneObject objectToSpawn = null!;

    /// <summary>A new copy each time, not only the first.</summary>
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
