/// <summary>Removes its object after a number of whole seconds.</summary>
public class AutoDestroy : SelfRemoval
{
    public int destroyTime = 4;
    protected override float Seconds => destroyTime;
}
