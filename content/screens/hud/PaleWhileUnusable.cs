/*
 * Sets the button's opacity anew in every late frame, halved while unusable.
 */
namespace Content.Screens;

sealed class PaleWhileUnusable : Component
{
    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Get<Button>()!.IsUsable ? 1 : 0.5f;
}
