/// <summary>Moves a sign that hangs in the world to where it covers no widget and no widget covers it.</summary>
public class HangsClear : Component
{
    /// Room for what sticks out of a widget, such as the cap of its key, in canvas units.
    const float Gap = 35;

    /// <summary>The sign's arrow, if it has one that points down to the thing below the sign.
    /// When the sign has moved, the arrow turns, so that it still points at the thing.</summary>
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
        arrow?.LocalAngles = new(0, 0, TurnToThing(new Vector2(foot.X, foot.Y) + sign.Shift, sign));
    }

    /// <summary>Returns the angle at which the arrow points at the thing, or 0 if the arrow points at it anyway or covers it.</summary>
    float TurnToThing(Vector2 tip, Canvas sign)
    {
        var rect = arrow!.Get<Rect>()!;
        if (sign.Shift.Length() < 1 || Camera.Main!.ToScreen(Object.Parent!.Position) is not { Z: > 0 } thing)
            return 0;
        var way = new Vector2(thing.X, thing.Y) - tip + rect.AnchoredPosition.Y * sign.Scale * Vector2.UnitY;
        return way.Length() < rect.SizeDelta.Y / 2 * sign.Scale ? 0 : float.RadiansToDegrees(MathF.Atan2(way.X, way.Y));
    }
}
