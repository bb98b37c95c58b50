/// <summary>Sets the steps a second of its scene.</summary>
[Spare("Steps keep their own pace")]
public class TargetFrameRate : Component
{
    public int FrameRate = 60;

    protected override void OnWake() => Time.StepsPerSecond = FrameRate;
}
