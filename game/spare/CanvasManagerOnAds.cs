/// <summary>Takes all screens out of the way of an ad, and brings back those that were shown.</summary>
[Spare("An ad covers the whole window")]
public class CanvasManagerOnAds : Component
{
    [Fresh]
    public List<Canvas> activeCanvases = [];

    public void DisableAllActiveCanvases()
    {
        activeCanvases = World.FindAll<Canvas>().FindAll(canvas => canvas.IsRunning);
        activeCanvases.ForEach(canvas => canvas.Enabled = false);
    }

    public void EnablePreviouslyDisabledCanvases() => activeCanvases.ForEach(canvas => canvas.Enabled = true);
}
