/// <summary>Passes it on after a while.</summary>
public class DelayedEventCall : Component
{
    public SceneEvent eventToCall = new();
    public float callTime = 10;

    protected override void OnEnabled() => Later(nameof(CallEvent), callTime);

    public void CallEvent() => eventToCall.Invoke();
}

/// <summary>The same. Time stands still until the player goes on from the objective screen, so the while begins there.</summary>
public class DelayEventCallAfterPlayButtonPress : DelayedEventCall;
