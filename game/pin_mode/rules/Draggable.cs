namespace PullTheString;

/// <summary>Lets a lift or a handle answer the pointer alike in windows of every size.</summary>
public sealed class Draggable : Component
{
    protected override void OnFrame()
    {
        var metresInPixel = Camera.Main!.FlatHeight / Screen.Height;
        Get<mouseDrag_y_axis>()?.dragSpeed = metresInPixel;
        Get<PinSlider>()?.dragSpeed = metresInPixel * 1.3f;
    }
}
