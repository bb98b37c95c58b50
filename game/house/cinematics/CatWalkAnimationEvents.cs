/// <summary>Events of an animation in which somebody struts, trips, rolls and falls.</summary>
public class CatWalkAnimationEvents : CustomAnimationEvents
{
    public List<UEventsClass> eventOnStartTripping = [],
        eventOnBeingTripped = [],
        eventOnRolling = [],
        eventOnFalling = [];

    public void EventOnStartTripping() => InvokeCutomEventsLists(eventOnStartTripping);

    public void EventOnBeingTripped() => InvokeCutomEventsLists(eventOnBeingTripped);

    public void EventOnRolling() => InvokeCutomEventsLists(eventOnRolling);

    public void EventOnFalling() => InvokeCutomEventsLists(eventOnFalling);
}
