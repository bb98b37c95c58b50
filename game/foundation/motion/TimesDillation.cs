/// <summary>Changes the game's time while it is switched on, and puts back what it found.</summary>
public class TimesDillation : Component
{
    public float targetTimeScale,
        originalTimeScale;

    protected override void OnEnabled()
    {
        originalTimeScale = Time.Scale;
        SetTimeScale(targetTimeScale);
    }

    protected override void OnDisabled() => RestoreOriginalTimeScale();

    public void SetTimeScale(float scale) => Time.Scale = scale;

    public void RestoreOriginalTimeScale() => Time.Scale = originalTimeScale;
}
