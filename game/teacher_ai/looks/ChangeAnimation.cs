/// <summary>Notices her, and leaves her pose as it is.</summary>
public class ChangeAnimation : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(Change), 4);
    }

    public void Change() { }
}
