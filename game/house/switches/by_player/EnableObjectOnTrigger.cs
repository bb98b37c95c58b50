/// <summary>Shows a thing when the teacher enters this trigger.</summary>
public class EnableObjectOnTrigger : Component
{
    public float WaitToEnableObject;
    public SceneObject? ObjectToEnable;
    public Collider? ColliderToDetect;
    public bool IsRepititive;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        // DelayedSwitch.Run takes arrays, so the single object and its delay are wrapped.
        if (ObjectToEnable != null)
            DelayedSwitch.Run(this, [ObjectToEnable], [WaitToEnableObject], true);
        // There is no fallback to this object's own collider: with ColliderToDetect empty, it acts
        // on every entry, whatever IsRepititive says.
        if (!IsRepititive && ColliderToDetect.Exists())
            ColliderToDetect.Enabled = false;
    }
}
