/// <summary>Begins the level at the place of a tagged thing, and stays there.</summary>
public class AssignPosition : Component
{
    /// <summary>The tag.</summary>
    public string ObjectToFollow = "";

    protected override void OnStart()
    {
        if (World.WithTag(ObjectToFollow) is { } thing)
            Position = thing.Position;
        else
            Log.Error($"{this} finds nothing with the tag \"{ObjectToFollow}\"");
    }
}
