/// <summary>Slows down the game's clock when it is switched on. Events can change the speed and restore it.</summary>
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
