/// <summary>Switches off things of the house during a level, found by their names.</summary>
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
