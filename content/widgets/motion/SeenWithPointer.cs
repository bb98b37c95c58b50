namespace Content.Widgets;

/// <summary>Seen only while the pointer is free: what a mouse player needs no more once he looks around with it.</summary>
sealed class SeenWithPointer : Component
{
    protected override void OnEnabled()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = Input.IsCaptured ? 0 : 1;
    }

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha += Math.Clamp((Input.IsCaptured ? 0 : 1) - fade.Alpha, -0.1f, 0.1f);
    }
}
