/// <summary>Passes it on after a while.</summary>
public class DelayedEventCall : Component
{
    public SceneEvent eventToCall = new();
    public float callTime = 10;

    protected override void OnEnabled() => Later(nameof(CallEvent), callTime);

    public void CallEvent() => eventToCall.Invoke();
}

/// <summary>A delayed call on something that only wakes once he has pressed Play.</summary>
public class DelayEventCallAfterPlayButtonPress : DelayedEventCall;
