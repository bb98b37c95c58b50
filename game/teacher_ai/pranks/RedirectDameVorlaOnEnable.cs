/// <summary>Calls the teacher here as soon as it is switched on. Also stores her place in the sauna, but nothing reads it.</summary>
public class RedirectDameVorlaOnEnable : RedirectToMe
{
    public WayPoint? SaunaWaypoint;
}
