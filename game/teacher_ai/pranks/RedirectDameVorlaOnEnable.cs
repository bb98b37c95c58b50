/// <summary>Calls her here as it comes on, and knows her stop at the sauna.</summary>
public class RedirectDameVorlaOnEnable : RedirectToMe
{
    public WayPoint? SaunaWaypoint;
}
