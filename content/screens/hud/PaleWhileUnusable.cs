namespace Content.Screens;

/// <summary>A button that has nothing to do now is pale.</summary>
sealed class PaleWhileUnusable : Component
{
    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Get<Button>()!.IsUsable ? 1 : 0.5f;
}
