/// <summary>A while after the level has begun, a hidden thing of the house is seen.</summary>
public class EnableLevelObject : Component
{
    public string LevelObjectName = "";
    public float WaitToEnableObject;

    protected override void OnStart() => Run(EnableObject());

    public IEnumerator<Wait> EnableObject()
    {
        yield return Wait.Seconds(WaitToEnableObject);
        World.WithName(LevelObjectName)?.Get<Model>()?.Enabled = true;
    }
}
