namespace Content.Screens;

/// <summary>Hides a lesson's card while a short message is in its place.</summary>
sealed class WaitsForNotice : Component
{
    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Toast.current is { IsShown: true } ? 0 : 1;
}
