public class ChangeAnimation : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(Change), 4);
    }

    public void Change() { }
}
