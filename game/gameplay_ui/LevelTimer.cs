/// <summary>The countdown of the capture-the-flag game; its last ten seconds are red, and tick.</summary>
public class LevelTimer : Component
{
    const float DangerSeconds = 10;

    public float levelDuration;

    [Fresh]
    public float timeRemaining;

    [Fresh]
    public bool isRunning,
        isPaused;

    [Required]
    public AudioSource tickAudioSource = null!;

    [Required]
    public AudioClip dangerTickClip = null!;

    public event Action<string, Color>? OnTimerTick;
    public event Action? OnTimerEnd;

    /// <summary>
    /// Starts at -1, which no remaining time can equal, so the first running frame builds the text.
    /// </summary>
    int shownSeconds = -1;
    string shown = "";

    /// <summary>
    /// Raises OnTimerTick on each running frame, but builds new text only when the whole second
    /// changes.
    /// </summary>
    protected override void OnFrame()
    {
        if (!isRunning || isPaused)
            return;
        timeRemaining = MathF.Max(0, timeRemaining - Time.Delta);
        if (shownSeconds != (int)timeRemaining)
            shown = FormatTime(shownSeconds = (int)timeRemaining);
        var isDanger = timeRemaining <= DangerSeconds;
        OnTimerTick?.Invoke(shown, isDanger ? new(1, 0, 0) : Color.White);
        // Without the IsPlaying check, the loop would start again on each frame of the last ten
        // seconds.
        if (isDanger && !tickAudioSource.IsPlaying)
        {
            tickAudioSource.Clip = dangerTickClip;
            tickAudioSource.Loop = true;
            tickAudioSource.Play();
        }
        if (timeRemaining > 0)
            return;
        // Stops before OnTimerEnd is raised, so a handler can start the timer again without having
        // that undone here.
        StopTimer();
        OnTimerEnd?.Invoke();
        tickAudioSource.Stop();
    }

    public void StartTimer()
    {
        ResetTimer();
        isRunning = true;
    }

    public void StopTimer() => isRunning = isPaused = false;

    /// <summary>
    /// A timer that isn't running can't become paused.
    /// </summary>
    public void PauseTimer() => isPaused = isRunning;

    public void ResumeTimer() => isPaused = false;

    /// <summary>
    /// A given duration replaces levelDuration, so later calls to StartTimer count from it too;
    /// null keeps the old one.
    /// </summary>
    public void ResetTimer(float? duration = null)
    {
        timeRemaining = levelDuration = duration ?? levelDuration;
        StopTimer();
    }

    public float GetTimeRemaining() => timeRemaining;

    public float GetUsedTime() => levelDuration - timeRemaining;

    /// <summary>
    /// Fractions are cut off before the division: 125.9 gives 125, then 2 and 5, shown as "02:05".
    /// </summary>
    public static string FormatTime(float seconds) => string.Format("{0:00}:{1:00}", (int)seconds / 60, (int)seconds % 60);
}
