/// <summary>Lives as long as the game, and frees unused memory when the device is running out of memory.</summary>
public class LowMemory : Component
{
    protected override void OnStart()
    {
        Scenes.Keep(Object);
        Device.MemoryIsLow += Memory.GiveBack;
        Time.StepsPerSecond = 30;
    }

    protected override void OnDestroyed() => Device.MemoryIsLow -= Memory.GiveBack;
}
