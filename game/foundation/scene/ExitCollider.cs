/// <summary>The trigger for leaving by the front door.
/// It stops the sounds of the house, and the trigger for coming in replaces it.</summary>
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
