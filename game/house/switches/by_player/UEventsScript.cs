/// <summary>Calls its events in parallel, each after its own delay.</summary>
public class UEventsScript : Component
{
    public List<UEvents> events = [];

    protected override void OnStart()
    {
        foreach (var each in events)
            Run(each.CallUEvent());
    }
}
