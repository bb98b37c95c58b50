using static InLevel;

/// <summary>Ends her chase as soon as this is switched on, and moves this object to where she is.</summary>
public class LevelDetectOnEnable : Component
{
    protected override void OnEnabled()
    {
        Hub.neighbourController.StopContinuousChase();
        Position = Hub.neighbourController.Position;
    }
}
