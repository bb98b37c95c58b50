/// <summary>An event that is called after a while.</summary>
public class UEvents
{
    /// <summary>Seconds until the event is called.</summary>
    public float timeForSceneE;

    public SceneEvent? uEvent;

    /// <summary>The caller has to run this as a routine.</summary>
    public IEnumerator<Wait> CallUEvent()
    {
        yield return Wait.Seconds(timeForSceneE);
        uEvent?.Invoke();
    }
}
