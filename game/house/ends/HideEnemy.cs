/// <summary>Makes the teacher disappear when she enters this trigger, and starts an animation.</summary>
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
