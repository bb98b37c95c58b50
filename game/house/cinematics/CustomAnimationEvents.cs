/// <summary>Calls events in parallel, each after its own delay.</summary>
public class CustomAnimationEvents : Component
{
    public List<UEventsClass> eventsOnStart = [];

    public void StartAnimation() => InvokeCutomEventsLists(eventsOnStart);

    public void InvokeCutomEventsLists(List<UEventsClass> events)
    {
        // Doesn't wait for one event before starting the next: delays of 2 and 5 seconds end 2 and
        // 5 seconds after this call, whatever their order in the list.
        foreach (var each in events)
            InvokeCustomEvent(each);
    }

    public void InvokeCustomEvent(UEventsClass? each)
    {
        if (each != null)
            Run(each.CallSceneEventProceed());
    }

    public void EventLogger(string text) => Logger.LogError(text);
}
