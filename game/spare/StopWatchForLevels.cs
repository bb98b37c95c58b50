using System.Diagnostics;

/// <summary>Times a level for a developer: the plus key starts and stops the watch, the right shift key lets time fly while it is held.</summary>
[Spare("It is for whoever tunes the game")]
public class StopWatchForLevels : Component
{
    const float Fast = 20;

    public Stopwatch? stopWatch;
    public Label? stopWatchText;

    protected override void OnStart() => stopWatch = new();

    protected override void OnFrame()
    {
        if (stopWatch == null)
            return;
        if (Input.WasPressed(Key.Plus))
        {
            if (stopWatch.IsRunning)
                stopWatch.Stop();
            else
                stopWatch.Start();
        }
        if (Input.WasPressed(Key.RightShift))
            Time.Hold(this, Fast);
        if (Input.WasReleased(Key.RightShift))
            Time.Release(this);
        if (stopWatchText.Exists())
            stopWatchText.Text = $"Time: {stopWatch.Elapsed}:{stopWatch.ElapsedMilliseconds}";
    }
}
