/// <summary>Her chase ends, and this comes to where she is.</summary>
public class LevelDetectOnEnable : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance?.neighbourController is not { } she)
            return;
        she.StopContinuousChase();
        Position = she.Position;
    }
}
