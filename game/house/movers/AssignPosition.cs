/// <summary>Moves to the position of a tagged object at the start of the level, and stays there.</summary>
public class AssignPosition : Component
{
    /// <summary>The tag of the object to move to.</summary>
    public string ObjectToFollow = "";

    protected override void OnStart()
    {
        if (World.WithTag(ObjectToFollow) is { } thing)
            Position = thing.Position;
        else
            Log.Error($"{this} finds nothing with the tag \"{ObjectToFollow}\"");
    }
}
