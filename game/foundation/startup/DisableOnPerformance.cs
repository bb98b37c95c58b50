/// <summary>Leaves its object out on devices of some classes.</summary>
public class DisableOnPerformance : Component
{
    public List<DevicePerformance> performanceThreshold = [];

    protected override void OnStart()
    {
        if (performanceThreshold.Contains(Constant.myPerformance))
            Object.Active = false;
    }
}
