namespace Content.Widgets;

/// <summary>Pops up with a small overshoot whenever it is shown, also while the game is paused.</summary>
sealed class Pops : Component
{
    public float After = 0;

    /// <summary>Comes from so far below its place in place of growing.</summary>
    public float FromBelow;

    protected override void OnEnabled()
    {
        var options = new TweenOptions { Time = 0.38f, Delay = After, Ease = Ease.OutBack, RealTime = true };
        if (FromBelow == 0)
        {
            Object.LocalScale = new(After > 0 ? 0 : 0.6f);
            Tween.Scale(Object, Vector3.One, options);
        }
        else if (Get<Rect>() is { } rect && !Tween.IsRunningOn(Object, TweenKind.Move))
        {
            var place = rect.AnchoredPosition;
            rect.AnchoredPosition = place - new Vector2(0, FromBelow);
            Tween.Move(rect, place, options);
        }
    }
}

/// <summary>Seen only while its button can be used; it fades in and out.</summary>
sealed class SeenWhileUsable : Component
{
    const float Fading = 0.25f;

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is not { } fade || Get<Button>() is not { } button) return;
        var wanted = button.IsUsable ? 1 : 0;
        fade.Alpha += Math.Clamp(wanted - fade.Alpha, -Fading, Fading);
    }
}

/// <summary>Seen only while the text that it belongs to says something.</summary>
sealed class SeenWithText : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade) fade.Alpha = Object.Parent?.Get<Label>() is { Text: "" } ? 0 : 1;
    }
}

/// <summary>Seen only while the pointer is free: what a mouse player needs no more once he looks around with it.</summary>
sealed class SeenWithPointer : Component
{
    protected override void OnEnabled()
    {
        if (Get<FadeGroup>() is { } fade) fade.Alpha = Input.IsCaptured ? 0 : 1;
    }

    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade) fade.Alpha += Math.Clamp((Input.IsCaptured ? 0 : 1) - fade.Alpha, -0.1f, 0.1f);
    }
}
