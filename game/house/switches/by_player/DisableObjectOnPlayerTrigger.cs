/// <summary>
/// Hides objects when the player enters, each after the delay at its index, and can show them again
/// at once when he leaves. Unless it is repetitive, entering also turns off a collider so that it
/// acts only once.
/// </summary>
public class DisableObjectOnPlayerTrigger : Component
{
    public SceneObject?[] objectsToDisable = [];
    public float[] delayToDisable = [];
    public Collider? ColliderToDetect;
    public bool IsRepititive,
        enableOnExit;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        for (var i = 0; i < objectsToDisable.Length; i++)
            DelayedSwitch.Run(this, [objectsToDisable[i]], [delayToDisable.ElementAtOrDefault(i)], false);
        // A collider found on this object is stored in the field for later entries.
        if (!IsRepititive && (ColliderToDetect ??= Get<Collider>()) is { } volume)
            volume.Enabled = false;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && enableOnExit)
            objectsToDisable.Switch(true);
    }

    public void EnableObject(SceneObject shown) => shown.Active = true;
}
