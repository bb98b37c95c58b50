/// <summary>Takes things of the house away for a level, by their names.</summary>
public class FindAndDisable : Component
{
    public List<string> objectsToDisableNames = [];

    protected override void OnEnabled()
    {
        foreach (var name in objectsToDisableNames)
        {
            if (World.WithName(name) is { } found)
                found.Active = false;
            else
                Logger.Log(name + " object is not found.");
        }
    }
}
