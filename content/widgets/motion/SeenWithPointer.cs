namespace Content.Widgets;

/// <summary>Shown only while the pointer is free, because a player who walks with the keys has no use for it.</summary>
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
