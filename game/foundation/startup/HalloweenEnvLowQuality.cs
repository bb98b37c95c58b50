/// <summary>Rates the device's power again, because the Halloween house is the hardest to draw.</summary>
public class HalloweenEnvLowQuality : Component
{
    protected override void OnEnabled() => RenderSettingsManager.instance?.CalculateSystemScore();
}
