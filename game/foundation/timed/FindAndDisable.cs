/// <summary>Finds objects of the house by name and switches them off for the level.</summary>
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
