/// <summary>The countdown of the flag-capture game.</summary>
public class LevelTimer : Component
{
    public event Action<string, Color>? OnTimerTick;
    public event Action? OnTimerEnd;
}
