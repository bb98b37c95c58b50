/// <summary>A level's camera goes off when she arrives here.</summary>
public class DisableCamera : Component
{
    public SceneObject? CameraReference;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && CameraReference.Exists())
            CameraReference.Active = false;
    }
}
