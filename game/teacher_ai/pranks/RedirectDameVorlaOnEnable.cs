public class RedirectDameVorlaOnEnable : RedirectToMe
{
    public WayPoint? SaunaWaypoint;
}
