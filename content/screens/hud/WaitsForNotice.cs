namespace Content.Screens;

/// <summary>A lesson's card leaves the place to a short message, and is back after it.</summary>
sealed class WaitsForNotice : Component
{
    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Toast.current is { IsShown: true } ? 0 : 1;
}
