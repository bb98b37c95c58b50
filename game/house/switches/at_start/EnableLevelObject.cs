/// <summary>Shows a hidden thing in the house some time after the level has begun.</summary>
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
