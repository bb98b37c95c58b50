/// <summary>A grave that makes a sound once, when the player first steps on it.</summary>
public class GraveSoundEffect : Component
{
    public SoundManager? soundmanager;

    protected override void OnStart() => soundmanager = World.Find<SoundManager>();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        if (Get<BoxCollider>() is { } box)
            box.Enabled = false;
        soundmanager?.PlaySound(SoundManager.SoundEfect.GRAVE_SOUND);
        Object.Active = false;
    }
}
