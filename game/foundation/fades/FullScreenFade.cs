/// <summary>A way from one value to another that starts and ends gently.</summary>
public readonly record struct FadeCurve(float From, float To)
{
    /// <param name="time">0 to 1.</param>
    public float At(float time)
    {
        var t = Math.Clamp(time, 0, 1);
        return From + (To - From) * t * t * (3 - 2 * t);
    }
}

/// <summary>Covers the whole window with a colour, and clears it again.</summary>
public abstract class FullScreenFade : Component
{
    const int OverAll = 1000;

    public float speedScale = 1;
    public Color fadeColor = Color.Black;
    public FadeCurve fadeInCurve = new(1, 0), fadeOutCurve = new(0, 1);

    /// <summary>How much of the window is covered, 0 to 1.</summary>
    public float alpha;

    [Fresh] public bool isFading;

    Image? cover;

    protected void Draw()
    {
        if (cover == null && alpha > 0) cover = MakeCover();
        if (cover == null) return;
        cover.Color = fadeColor.WithAlpha(alpha);
        cover.Object.Active = alpha > 0;
    }

    Image MakeCover()
    {
        var sheet = new SceneObject("Fade");
        sheet.Add<Canvas>(c => c.Order = OverAll);
        var area = new SceneObject("Cover");
        area.SetParent(sheet, keepWorldPose: false);
        area.Add<Rect>(r => (r.AnchorMin, r.AnchorMax, r.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero));
        var image = area.Add<Image>();
        image.TakesPointer = false;
        sheet.SetParent(Object, keepWorldPose: false);
        return image;
    }
}

/// <summary>The fade that scenes ask for by name.</summary>
public class ScreenFade : FullScreenFade
{
    public static ScreenFade? instance { get => field.IfExists(); private set; }

    public ScreenFade() => speedScale = 0.7f;

    protected override void OnWake() => instance = this;

    /// <summary>The picture appears. Nothing happens while another fade runs.</summary>
    public void FadeIn() => Fade(fadeInCurve);

    /// <summary>The picture is covered. Nothing happens while another fade runs.</summary>
    public void FadeOut() => Fade(fadeOutCurve);

    void Fade(FadeCurve curve)
    {
        if (!isFading) Run(Steps(curve));
    }

    IEnumerator<Wait> Steps(FadeCurve curve)
    {
        isFading = true;
        for (var time = 0f; time < 1;)
        {
            time += Time.Delta * speedScale;
            alpha = curve.At(time);
            Draw();
            yield return Wait.NextFrame;
        }
        isFading = false;
    }
}

/// <summary>Fades in or out each time it is switched on.</summary>
public class CameraFade : FullScreenFade
{
    public bool isFadeIn = true;

    FadeCurve activeCurve;
    float time;

    protected override void OnEnabled()
    {
        (activeCurve, time, isFading) = (isFadeIn ? fadeInCurve : fadeOutCurve, 0, true);
        alpha = activeCurve.From;
        Draw();
    }

    protected override void OnFrame()
    {
        if (!isFading) return;
        time += Time.Delta * speedScale;
        alpha = activeCurve.At(time);
        Draw();
        isFading = time < 1;
    }
}
