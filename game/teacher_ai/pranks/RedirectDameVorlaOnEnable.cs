/// <summary>Calls her here as soon as it is switched on. It also knows her place in the sauna.</summary>
public class RedirectDameVorlaOnEnable : RedirectToMe
{
    public WayPoint? SaunaWaypoint;
}
