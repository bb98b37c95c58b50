using static InLevel;

/// <summary>Her chase ends, and this comes to where she is.</summary>
public class LevelDetectOnEnable : Component
{
    protected override void OnEnabled()
    {
        Hub.neighbourController.StopContinuousChase();
        Position = Hub.neighbourController.Position;
    }
}
