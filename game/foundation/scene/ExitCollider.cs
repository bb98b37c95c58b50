/// <summary>The way out at the front door: the sounds of the house end, and the way in takes its place.</summary>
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
