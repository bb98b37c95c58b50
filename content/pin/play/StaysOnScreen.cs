namespace PullTheString;

/// <summary>Slides a speech bubble inwards when its speaker stands at the edge of the window.</summary>
sealed class StaysOnScreen : Component
{
    protected override void OnLateFrame()
    {
        var sign = InParents<Canvas>()!;
        var rect = Get<Rect>()!;
        var at = (Camera.Main!.ToScreen(sign.Position).X - Screen.Width / 2f) / sign.Scale;
        var room = MathF.Max(0, Screen.Width / 2f / sign.Scale - rect.SizeDelta.X / 2 - 24);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = Math.Clamp(at, -room, room) - at };
    }
}
