/// <summary>Something that happens after a while.</summary>
public class UEvents
{
    /// <summary>Seconds before it.</summary>
    public float timeForSceneE;

    public SceneEvent? uEvent;

    /// <summary>For the caller to run as its own routine.</summary>
    public IEnumerator<Wait> CallUEvent()
    {
        yield return Wait.Seconds(timeForSceneE);
        uEvent?.Invoke();
    }
}
