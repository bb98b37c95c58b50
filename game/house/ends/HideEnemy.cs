/// <summary>She is gone, and something else comes to life.</summary>
public class HideEnemy : Component
{
    public bool once;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY || once)
            return;
        once = true;
        other.Object.Active = false;
        Get<Animator>()?.Enabled = true;
    }
}
