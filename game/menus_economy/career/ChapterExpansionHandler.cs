/// <summary>Where the open chapter is, as seen from a tab. `Self` means the tab's own chapter, or that no chapter is open;
/// `Previous` is a chapter above the tab, and `Next` one below it.</summary>
public enum CurrentExpendedRelativeChapter
{
    Self,
    Previous,
    Next,
}

/// <summary>A chapter's tab. It slides towards the page while its levels are shown there, and the tabs below make room.</summary>
public class ChapterExpansionHandler : Component
{
    public bool isCompressed = true;

    /// <summary>The part that slides, and its x position when closed and when open.</summary>
    [Required]
    public Rect outline = null!;

    public float outlineClosedPos_x,
        outlineOpenPos_x;

    /// <summary>The y position of the tab: normally, and while a tab above it is open.</summary>
    public float selfExpandPos,
        previousExpandPos;

    public float timeForExpandCompress = 0.22f;

    /// <summary>Points from the open tab to its page.</summary>
    public SceneObject? openArrow;

    public void Expand(CurrentExpendedRelativeChapter open) => Slide(open, compressed: false);

    public void Compress(CurrentExpendedRelativeChapter open) => Slide(open, compressed: true);

    void Slide(CurrentExpendedRelativeChapter open, bool compressed)
    {
        isCompressed = compressed;
        openArrow.Switch(!compressed);
        var x = compressed ? outlineClosedPos_x : outlineOpenPos_x;
        var y = open == CurrentExpendedRelativeChapter.Previous ? previousExpandPos : selfExpandPos;
        Tween.Move(outline, new Vector2(x, y), new() { Time = timeForExpandCompress });
    }
}
