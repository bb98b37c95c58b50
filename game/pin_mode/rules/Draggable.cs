namespace PullTheString;

/// <summary>Makes a lift or a handle follow the pointer equally well in windows of any size.</summary>
public sealed class Draggable : Component
{
    protected override void OnFrame()
    {
        var metresInPixel = Camera.Main!.FlatHeight / Screen.Height;
        Get<mouseDrag_y_axis>()?.dragSpeed = metresInPixel;
        Get<PinSlider>()?.dragSpeed = metresInPixel * 1.3f;
    }
}
