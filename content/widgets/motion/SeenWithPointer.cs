namespace Content.Widgets;

/// <summary>
/// Shows a control that needs the pointer only while the pointer is free, and hides it while the pointer turns the view.
/// </summary>
sealed class SeenWithPointer : Component
{
    const float Fading = 0.1f;

    static float Wanted => LookPad.IsPointerFreed ? 1 : 0;

    protected override void OnEnabled() => Get<FadeGroup>()!.Alpha = Wanted;

    protected override void OnFrame()
    {
        var fade = Get<FadeGroup>()!;
        fade.Alpha += Math.Clamp(Wanted - fade.Alpha, -Fading, Fading);
    }
}
