/// <summary>Fits its canvas to the screen's height more closely on wide screens than on narrow ones.</summary>
[Spare("Sheets fit themselves into any window")]
public class CanvasScaleToWidth : Component
{
    protected override void OnStart()
    {
        var ratio = Screen.Width / (float)Screen.Height;
        if (ratio != 1.5f && Get<Canvas>() is { } canvas)
            canvas.MatchHeight = ratio > 1.5f ? 0.5f : 0.2f;
    }
}
