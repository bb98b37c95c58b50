// Clips call these, and they make things happen in the level.

/// <summary>Runs its events side by side, each after its time.</summary>
public class CustomAnimationEvents : Component
{
    public List<UEventsClass> eventsOnStart = [];

    public void StartAnimation() => InvokeCutomEventsLists(eventsOnStart);

    public void InvokeCutomEventsLists(List<UEventsClass> events)
    {
        // Each event gets a routine of its own, so all delays count from the same moment: events
        // with 1 and 3 seconds fire at 1 and 3, not at 1 and 4.
        foreach (var each in events) InvokeCustomEvent(each);
    }

    public void InvokeCustomEvent(UEventsClass? each)
    {
        // An empty entry in a list is passed over, and the rest still run.
        if (each != null) Run(each.CallSceneEventProceed());
    }

    public void EventLogger(string text) => Logger.LogError(text);
}

/// <summary>Somebody struts, trips, rolls and falls.</summary>
public class CatWalkAnimationEvents : CustomAnimationEvents
{
    public List<UEventsClass> eventOnStartTripping = [], eventOnBeingTripped = [], eventOnRolling = [], eventOnFalling = [];

    public void EventOnStartTripping() => InvokeCutomEventsLists(eventOnStartTripping);
    public void EventOnBeingTripped() => InvokeCutomEventsLists(eventOnBeingTripped);
    public void EventOnRolling() => InvokeCutomEventsLists(eventOnRolling);
    public void EventOnFalling() => InvokeCutomEventsLists(eventOnFalling);
}

/// <summary>
/// Lets a clip show an object for particleDuration seconds. The clip only has to call
/// VisibleParticleObject, which schedules the hiding itself.
/// </summary>
public class SimpleAnimationEvents : Component
{
    public SceneObject? particleObject;
    public float particleDuration = 1;

    public void VisibleParticleObject()
    {
        if (!particleObject.Exists()) return;
        particleObject.Active = true;
        Later(nameof(DisableParticleObject), particleDuration);
    }

    public void DisableParticleObject()
    {
        // Checked again, since the object may have been destroyed during the wait.
        if (particleObject.Exists()) particleObject.Active = false;
    }
}

/// <summary>The names are the triggers of his animator.</summary>
public enum GoblinAnimation { AskingForGold, TakingGoldMedalion, TellingNextStep, TalkingWithStirring }

/// <summary>
/// Sets off one animation of the goblin each time this is enabled, so goblinAnimationState has to
/// be chosen before that; changing it later has no effect until the next enabling.
/// </summary>
public class GoblinAnimationHandler : Component
{
    public SceneObject? goblin;
    public GoblinAnimation goblinAnimationState;

    /// <summary>
    /// The enum member's name is itself the trigger's name, so renaming one means renaming the
    /// other.
    /// </summary>
    protected override void OnEnabled() => goblin?.Get<Animator>()?.Trigger(goblinAnimationState.ToString());
}
