namespace PullTheString;

/// <summary>Something that somebody said.
/// The bubble stays inside the window, disappears after a while, and comes back for the close-up.</summary>
sealed class SpeechBubble : Component
{
    const float Seconds = 2.5f;

    float age;

    protected override void OnLateFrame()
    {
        var sign = InParents<Canvas>()!;
        sign.Enabled = (age += Time.Delta) < Seconds || InParents<CloseUp>()!.Shows(sign.Position);
        var rect = Get<Rect>()!;
        var at = (Camera.Main!.ToScreen(sign.Position).X - Screen.Width / 2f) / sign.Scale;
        var room = MathF.Max(0, Screen.Width / 2f / sign.Scale - rect.SizeDelta.X / 2 - 24);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = Math.Clamp(at, -room, room) - at };
    }
}
