/// <summary>Removes its object some time after it was switched on. What differs is how content says the time.</summary>
public abstract class SelfRemoval : Component
{
    protected abstract float Seconds { get; }

    protected override void OnEnabled() => Later(nameof(DestroyMyself), Seconds);
    protected override void OnDisabled() => Cancel(nameof(DestroyMyself));

    public void DestroyMyself() => Object.Destroy();
}

/// <summary>Counts whole seconds.</summary>
public class AutoDestroy : SelfRemoval
{
    public int destroyTime = 4;
    protected override float Seconds => destroyTime;
}

public class AutoDestroyDatatypeFloat : SelfRemoval
{
    public float destroyTime = 4;
    protected override float Seconds => destroyTime;
}

public class DestroyWithDelay : SelfRemoval
{
    public float waitToDestroy;
    protected override float Seconds => waitToDestroy;

    public void Destroywithwait() => DestroyMyself();
}

/// <summary>Counts from its start, whatever is switched off meanwhile; 0 keeps the object.</summary>
public class SelfDestruct : Component
{
    public float selfdestruct_in = 4;

    protected override void OnStart()
    {
        if (selfdestruct_in != 0) Object.Destroy(selfdestruct_in);
    }
}
