/// <summary>Notices her, and leaves her pose as it is.</summary>
[Spare("By its own rules it does nothing")]
public class ChangeAnimation : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Later(nameof(Change), 4);
    }

    public void Change() { }
}
