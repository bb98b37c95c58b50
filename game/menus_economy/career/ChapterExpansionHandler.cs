/// <summary>A chapter's tab, which slides towards the page while its levels are shown there.</summary>
public class ChapterExpansionHandler : Component
{
    public bool isCompressed = true;

    /// <summary>What slides, and its place when closed and when open.</summary>
    [Required]
    public Rect outline = null!;

    public float outlineClosedPos_x,
        outlineOpenPos_x;
    public float timeForExpandCompress = 0.22f;

    /// <summary>Points from the open tab to its page.</summary>
    public SceneObject? openArrow;

    public void Expand() => Slide(open: true);

    public void Compress() => Slide(open: false);

    void Slide(bool open)
    {
        if (isCompressed != open)
            return;
        isCompressed = !open;
        openArrow.Switch(open);
        Tween.Move(outline, new Vector2(open ? outlineOpenPos_x : outlineClosedPos_x, 0), new() { Time = timeForExpandCompress });
    }
}
