/// <summary>Slows the game's time while it is switched on, and whenever it is told to.</summary>
public class TimesDillation : Component
{
    public float targetTimeScale,
        originalTimeScale;

    protected override void OnEnabled()
    {
        originalTimeScale = Time.Scale;
        SetTimeScale(targetTimeScale);
    }

    public void SetTimeScale(float scale) => Time.Hold(this, scale);

    public void RestoreOriginalTimeScale() => Time.Release(this);
}
