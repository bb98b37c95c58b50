/// <summary>Moves a sign that hangs in the world to where it covers no widget and no widget covers it.</summary>
public class HangsClear : Component
{
    /// Room for what sticks out of a widget, such as the cap of its key, in canvas units.
    const float Gap = 35;

    /// <summary>The sign's arrow, if it has one that points down. It turns, so that it still points at the place when the sign has moved.</summary>
    public SceneObject? arrow;

    float height;

    protected override void OnWake()
    {
        foreach (var part in Object.Children)
            if (part.Get<Rect>() is { } area)
                height = MathF.Max(height, area.AnchoredPosition.Y + area.SizeDelta.Y / 2);
    }

    protected override void OnEnabled() => Hang();

    protected override void OnLateFrame() => Hang();

    void Hang()
    {
        var sign = Get<Canvas>()!;
        sign.Shift = default;
        if (
            Camera.Main?.ToScreen(Position) is not { Z: > 0 } foot
            || foot.X < 0
            || foot.X > Screen.Width
            || foot.Y < 0
            || foot.Y > Screen.Height
        )
            return;
        var half = height / 2 * sign.Scale;
        var middle = new Vector2(foot.X, foot.Y - half);
        sign.Shift = OffscreenMarker.MakeRoom(middle, half + Gap * sign.Scale) - middle;
        if (arrow == null)
            return;
        var way = arrow.Get<Rect>()!.AnchoredPosition * new Vector2(-1, 1) * sign.Scale - sign.Shift;
        arrow.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)));
    }
}
