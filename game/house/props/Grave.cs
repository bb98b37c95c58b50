/// <summary>A grave that the player can dig up. The mound disappears, and a key appears.</summary>
public class Grave : Component
{
    public SceneObject? key,
        grave;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && Get<BoxCollider>() is { } box)
            box.Enabled = false;
    }

    public void onDig()
    {
        grave.Switch(false);
        key.Switch(true);
    }
}
