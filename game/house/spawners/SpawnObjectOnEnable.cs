/// <summary>When first shown, puts a copy of another object beside itself and disappears.</summary>
public class SpawnObjectOnEnable : Component
{
    [Required]
    public SceneObject objectToSpawn = null!;

    /// <summary>If true, a new copy is made each time this object is shown, not just the first time.</summary>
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
