/// <summary>A thing that vanishes after a wait, or when something asks for it.</summary>
public class DestroyWithDelay : SelfRemoval
{
    public float waitToDestroy;
    protected override float Seconds => waitToDestroy;

    public void Destroywithwait() => DestroyMyself();
}
