/// <summary>Calls the teacher to one of several places after a delay, when the level's events ask for it.</summary>
public class RedirectPointsManager : Component
{
    public List<RedirectPoint> redirectPoints = [];
    public bool isRoutineRunning;

    /// <summary>
    /// The latest countdown for each entry, kept so that StopRedirectPoint can stop it.
    /// </summary>
    readonly Dictionary<RedirectPoint, Routine> pending = [];

    public void ShowRedirectPoint(int identity)
    {
        foreach (var point in With(identity))
        {
            pending[point] = Run(Reveal(point));
            isRoutineRunning = true;
        }
    }

    /// <summary>
    /// Stops only the waiting: a place that is already switched on stays on until
    /// HideRedirectPointt.
    /// </summary>
    public void StopRedirectPoint(int identity)
    {
        foreach (var point in With(identity))
            if (pending.Remove(point, out var reveal))
                reveal.Stop();
        isRoutineRunning = false;
    }

    public void HideRedirectPointt(RedirectToMe point) => point.Object.Active = false;

    /// <summary>
    /// Compares by number, so 3 picks the entries marked C. Several entries may share an identity,
    /// and an unknown number picks none.
    /// </summary>
    IEnumerable<RedirectPoint> With(int identity) => redirectPoints.Where(p => (int)p.redirectPointIdentity == identity);

    IEnumerator<Wait> Reveal(RedirectPoint point)
    {
        yield return Wait.Seconds(point.waitTime);
        // Switching the object on is what runs its OnEnabled, and so the call itself.
        if (point.redirectPoint.Exists())
            point.redirectPoint.Object.Active = true;
        isRoutineRunning = false;
    }
}

public class RedirectPoint
{
    public SubIdentity redirectPointIdentity;
    public RedirectToMe? redirectPoint;
    public float waitTime;
}
