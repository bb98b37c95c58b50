using System.Diagnostics;

/// <summary>Times a level for a developer. The plus key starts and stops the watch;
/// time flies while the right shift key is held.</summary>
[Spare("It is a tool for developers")]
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
