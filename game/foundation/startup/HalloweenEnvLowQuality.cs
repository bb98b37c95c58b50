/// <summary>Measures the device again, because the Halloween house is the heaviest to draw.</summary>
public class HalloweenEnvLowQuality : Component
{
    protected override void OnEnabled() => RenderSettingsManager.instance?.CalculateSystemScore();
}
