/// <summary>The trigger for leaving by the front door.
/// It stops the sounds of the house, then gives way to the trigger for coming back in.</summary>
public class ExitCollider : Component
{
    public AudioSource? internalSound;
    public AudioClip? exitSound;
    public SceneObject? entranceCollider;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        internalSound?.Stop();
        entranceCollider.Switch(true);
        Sound.PlayAt(exitSound, Position);
        Object.Active = false;
    }
}
