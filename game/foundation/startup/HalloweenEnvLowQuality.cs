/// <summary>Measures the device again, since the Halloween house is the heaviest.</summary>
public class HalloweenEnvLowQuality : Component
{
    protected override void OnEnabled() => RenderSettingsManager.instance?.CalculateSystemScore();
}
