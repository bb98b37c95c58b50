/// <summary>Shows objects when the player enters this trigger.</summary>
public class EnableObjectOnPlayerTrigger : Component
{
    public SceneObject?[] objectsToEnable = [];
    public float[] delayToEnable = [];
    public Collider? ColliderToDetect;

    /// <summary>If true, the objects are shown each time the player enters, not just the first time.</summary>
    public bool IsRepititive;

    public bool disableOnExit;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        for (var i = 0; i < objectsToEnable.Length; i++)
            DelayedSwitch.Run(this, [objectsToEnable[i]], [delayToEnable.ElementAtOrDefault(i)], true);
        if (!IsRepititive && (ColliderToDetect ?? Get<Collider>()) is { } volume)
            volume.Enabled = false;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && disableOnExit)
            objectsToEnable.Switch(false);
    }
}
