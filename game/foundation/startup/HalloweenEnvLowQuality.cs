/// <summary>Lowers the picture quality again on a weak device, because the Halloween house is the hardest to draw.</summary>
public class HalloweenEnvLowQuality : Component
{
    protected override void OnEnabled() => RenderSettingsManager.instance?.CalculateSystemScore();
}
