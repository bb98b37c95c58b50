/// <summary>Lives as long as the game and frees what nobody uses when memory runs low.</summary>
public class LowMemory : Component
{
    protected override void OnStart()
    {
        Scenes.Keep(Object);
        Device.MemoryIsLow += FreeMemory;
        Time.StepsPerSecond = 30;
    }

    protected override void OnDestroyed() => Device.MemoryIsLow -= FreeMemory;

    static void FreeMemory() => GC.Collect();
}
