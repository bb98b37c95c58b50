namespace Content.Widgets;

/// <summary>
/// Shows which part of a list can be seen, and scrolls the list when it is pressed or dragged.
/// It is hidden while the whole list fits.
/// </summary>
sealed class ScrollBar : Component, IPointerTarget
{
    const float Shortest = 60;

    [Required]
    public ScrollView View = null!;

    [Required]
    public Rect Grip = null!;

    [Required]
    public FadeGroup Seen = null!;

    /// The direction in which the list scrolls: 0 is across, 1 is up.
    int Axis => View.MovesUp ? 1 : 0;

    /// <summary>How far the grip can move.</summary>
    float Way => Get<Rect>()!.Size[Axis] - Grip.SizeDelta[Axis];

    protected override void OnLateFrame()
    {
        var share = View.Get<Rect>()!.Size[Axis] / MathF.Max(1, View.Inside!.Get<Rect>()!.Size[Axis]);
        Seen.Alpha = share < 1 ? 1 : 0;
        var size = Grip.SizeDelta;
        size[Axis] = MathF.Max(Shortest, MathF.Round(MathF.Min(1, share) * Get<Rect>()!.Size[Axis]));
        Grip.SizeDelta = size;
        var place = Vector2.Zero;
        place[Axis] = (View.At[Axis] - 0.5f) * Way;
        Grip.AnchoredPosition = place;
    }

    bool IPointerTarget.TakesDrag => true;

    void IPointerTarget.PointerDown() => FollowPointer();

    void IPointerTarget.Dragged(Vector2 by) => FollowPointer();

    void FollowPointer()
    {
        var pointer = Object.ToLocalPoint(InParents<Canvas>()!.FromPixel(Input.Pointer));
        var at = View.At;
        at[Axis] = pointer[Axis] / MathF.Max(1, Way) + 0.5f;
        View.StopMoving();
        View.At = at;
    }
}
