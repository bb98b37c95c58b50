/// <summary>A thing that vanishes after a wait, or as soon as it is told to.</summary>
public class DestroyWithDelay : SelfRemoval
{
    public float waitToDestroy;
    protected override float Seconds => waitToDestroy;

    public void Destroywithwait() => DestroyMyself();
}
