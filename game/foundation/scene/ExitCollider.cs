/// <summary>The way out at the front door. It stops the sounds of the house, and the way in takes its place.</summary>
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
