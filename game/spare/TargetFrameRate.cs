/// <summary>Sets how many steps per second the game takes in its scene.</summary>
[Spare("The whole game takes the same number of steps a second")]
public class TargetFrameRate : Component
{
    public int FrameRate = 60;

    protected override void OnWake() => Time.StepsPerSecond = FrameRate;
}
