public class DestroyWithDelay : SelfRemoval
{
    public float waitToDestroy;
    protected override float Seconds => waitToDestroy;

    public void Destroywithwait() => DestroyMyself();
}
