/// <summary>Lives as long as the game and frees what nobody uses when memory runs low.</summary>
public class LowMemory : Component
{
    protected override void OnStart()
    {
        Scenes.Keep(Object);
        Memory.RanLow += FreeMemory;
        Time.StepsPerSecond = 30;
    }

    protected override void OnDestroyed() => Memory.RanLow -= FreeMemory;

    static void FreeMemory() => GC.Collect();
}
