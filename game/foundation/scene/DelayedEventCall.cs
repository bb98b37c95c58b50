/// <summary>Calls an event some time after this component is switched on.</summary>
public class DelayedEventCall : Component
{
    public SceneEvent eventToCall = new();
    public float callTime = 10;

    protected override void OnEnabled() => Later(nameof(CallEvent), callTime);

    public void CallEvent() => eventToCall.Invoke();
}

/// <summary>A delayed call on an object that wakes only after the player has pressed Play.</summary>
public class DelayEventCallAfterPlayButtonPress : DelayedEventCall;
