/// <summary>A puff or a splash that is gone after a few seconds.</summary>
public class AutoDestroyDatatypeFloat : SelfRemoval
{
    public float destroyTime = 4;
    protected override float Seconds => destroyTime;
}
