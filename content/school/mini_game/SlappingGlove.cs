namespace Content.School;

/// <summary>A glove that hovers in front of the teacher, winds up, slaps her left and right, and disappears.</summary>
sealed class SlappingGlove : Component
{
    /// <summary>The glove's keyframes:
    /// the time, how far its cuff is beside her and in front of her, how far it turns and leans, and its size.</summary>
    static readonly (float At, Vector2 Place, float Yaw, float Lean, float Size)[] keys =
    [
        (0, new(0.1f, 0.5f), 0, 0, 1),
        (0.35f, new(0.45f, 0.15f), 0, -10, 1.6f),
        (0.88f, new(0.6f, 0.1f), -50, -35, 1.6f),
        (1, new(0.17f, 0.06f), -60, 14, 1.6f),
        (1.16f, new(0.14f, 0.06f), -60, 16, 1.6f),
        (1.23f, new(-0.5f, 0.35f), 50, 35, 1.6f),
        (1.31f, new(-0.17f, 0.06f), 60, -14, 1.6f),
        (1.7f, new(-0.14f, 0.06f), 60, -16, 1.6f),
        (1.85f, new(0.5f, 0.35f), 0, -45, 1.4f),
        (2, new(0.7f, 0.3f), 0, -60, 0.01f),
    ];

    /// <summary>How many seconds the glove has already been hovering when it is first shown.</summary>
    public float hasHovered;

    float began,
        lastSeen = -1;

    protected override void OnEnabled()
    {
        // A slap hides everything on her and shows the glove again in the same frame. That must not restart the glove's movement.
        if (Time.Now - lastSeen > 0.1f || Time.Now - began > 1.2f)
            began = Time.Now - hasHovered;
    }

    protected override void OnLateFrame()
    {
        lastSeen = Time.Now;
        var time = Time.Now - began;
        var next = 1;
        while (next < keys.Length - 1 && keys[next].At < time)
            next++;
        var (from, to) = (keys[next - 1], keys[next]);
        var share = Math.Min(1, (time - from.At) / (to.At - from.At));
        var place = Vector2.Lerp(from.Place, to.Place, share);
        Object.LocalPosition = new(place.X, 1.42f, place.Y);
        Object.LocalRotation = Turn.Of(0, 0, float.Lerp(from.Lean, to.Lean, share)) * Turn.Yaw(float.Lerp(from.Yaw, to.Yaw, share));
        Object.LocalScale = new(float.Lerp(from.Size, to.Size, share));
    }
}
