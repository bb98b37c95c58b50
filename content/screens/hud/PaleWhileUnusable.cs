namespace Content.Screens;

/// <summary>Makes a button pale while it can't be used.</summary>
sealed class PaleWhileUnusable : Component
{
    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Get<Button>()!.IsUsable ? 1 : 0.5f;
}
