/// <summary>Covers the whole window with a colour, and clears it again.</summary>
public abstract class FullScreenFade : Component
{
    const int OverAll = 1000;

    public float speedScale = 1;
    public Color fadeColor = Color.Black;
    public FadeCurve fadeInCurve = new(1, 0),
        fadeOutCurve = new(0, 1);

    /// <summary>How much of the window is covered, 0 to 1.</summary>
    public float alpha;

    [Fresh]
    public bool isFading;

    Image? cover;

    protected void Draw()
    {
        if (cover == null && alpha > 0)
            cover = MakeCover();
        if (cover == null)
            return;
        cover.Color = fadeColor.WithAlpha(alpha);
        cover.Object.Active = alpha > 0;
    }

    Image MakeCover()
    {
        var sheet = new SceneObject("Fade");
        sheet.Add(new Canvas { Order = OverAll });
        var area = new SceneObject("Cover");
        area.SetParent(sheet, keepWorldPose: false);
        area.Add(
            new Rect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                SizeDelta = Vector2.Zero,
            }
        );
        var image = area.Add<Image>();
        image.TakesPointer = false;
        sheet.SetParent(Object, keepWorldPose: false);
        return image;
    }
}

/// <summary>A change from one value to another, with a gentle start and end.</summary>
public readonly record struct FadeCurve(float From, float To)
{
    /// <param name="time">From 0 at the start of the change to 1 at its end.</param>
    public float At(float time) => From + (To - From) * Eases.Smooth(time);
}
