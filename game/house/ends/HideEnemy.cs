/// <summary>Makes the teacher disappear when she enters this trigger, and starts the trigger's own animation.</summary>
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
