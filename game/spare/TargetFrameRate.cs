/// <summary>Sets how many steps a second its scene takes.</summary>
[Spare("The whole game takes the same number of steps a second")]
public class TargetFrameRate : Component
{
    public int FrameRate = 60;

    protected override void OnWake() => Time.StepsPerSecond = FrameRate;
}
