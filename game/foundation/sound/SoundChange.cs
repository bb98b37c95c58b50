/// <summary>The trigger for coming in by the front door.
/// It stops the sounds of the night, then gives way to the trigger for leaving.</summary>
public class SoundChange : Component
{
    public AudioSource? nightSound;
    public AudioClip? internalSound;
    public SceneObject? exitCollider;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        nightSound?.Stop();
        exitCollider.Switch(true);
        Sound.PlayAt(internalSound, Position);
        Object.Active = false;
    }
}
