/// <summary>Switches its object off on devices of the listed performance classes.</summary>
public class DisableOnPerformance : Component
{
    public List<DevicePerformance> performanceThreshold = [];

    protected override void OnStart()
    {
        if (performanceThreshold.Contains(Constant.myPerformance))
            Object.Active = false;
    }
}
