public class AutoDestroyDatatypeFloat : SelfRemoval
{
    public float destroyTime = 4;
    protected override float Seconds => destroyTime;
}
