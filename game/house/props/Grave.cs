/// <summary>A grave that he can dig up: the mound goes, and a key lies there.</summary>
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
