/// <summary>Counts whole seconds.</summary>
public class AutoDestroy : SelfRemoval
{
    public int destroyTime = 4;
    protected override float Seconds => destroyTime;
}
