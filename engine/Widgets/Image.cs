using SkiaSharp;

namespace Engine;

public enum FillKind { None, Across, Up, Round }

/// <summary>Shows a picture, tinted; it can be filled in part.</summary>
public class Image : Widget
{
    [Authored] float fill = 1;

    public Picture? Picture;
    public FillKind Fill;

    /// <summary>Kept within 0 and 1.</summary>
    public float FillAmount { get => fill; set => fill = Math.Clamp(value, 0, 1); }

    /// <summary>Takes the picture's own size.</summary>
    public void SetNativeSize() => throw new NotImplementedException();

    protected internal override int Look => throw new NotImplementedException();
    protected internal override void Paint(SKCanvas canvas, float width, float height) => throw new NotImplementedException();
}
