/// <summary>Notices the teacher, but doesn't change her pose.</summary>
[Spare("It does nothing by design")]
public class ChangeAnimation : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(Change), 4);
    }

    public void Change() { }
}
