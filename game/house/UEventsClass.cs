/// <summary>An event that is called some seconds after it was asked for.</summary>
public class UEventsClass
{
    public float timeToCallEvent;
    public SceneEvent? eventToCall;

    /// <summary>The caller has to run this as a routine.</summary>
    public IEnumerator<Wait> CallSceneEventProceed()
    {
        yield return Wait.Seconds(timeToCallEvent);
        Invoke();
    }

    public void Invoke() => eventToCall?.Invoke();
}
