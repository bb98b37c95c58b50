namespace Content.Match;

/// <summary>The camera of the HUD's small picture, which looks over the opponent's shoulder.
/// If a wall is close behind him, the camera looks from another side instead; otherwise, the picture would show only his back.</summary>
sealed class FindsRoom : Component
{
    /// If the camera were nearer than this, in metres, the opponent would fill the whole picture.
    const float Enough = 1.4f;

    Camera camera = null!;
    Vector3 behind;
    float pitch,
        side;

    protected override void OnWake()
    {
        camera = Get<Camera>()!;
        behind = Object.LocalPosition;
        pitch = Object.LocalAngles.X;
    }

    protected override void OnFrame()
    {
        if (!camera.Enabled || RoomAt(side) is var room && room >= Enough)
            return;
        foreach (var other in (ReadOnlySpan<float>)[0, 180, 90, 270])
            if (RoomAt(other) > MathF.Max(room, Enough))
            {
                side = other;
                Object.LocalPosition = PlaceAt(side);
                Object.LocalAngles = new(pitch, side, 0);
                return;
            }
    }

    Vector3 PlaceAt(float side) => Vector3.Transform(behind, Turn.Yaw(side));

    float RoomAt(float side)
    {
        var from = camera.Subject!.Position;
        var way = Vector3.Transform(PlaceAt(side), Object.Parent!.ToWorld) - from;
        return Physics.Ray(from, way, way.Length(), camera.HiddenBy)?.Distance ?? way.Length();
    }
}
