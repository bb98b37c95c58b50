/// <summary>Switches a level's camera off when the teacher enters this trigger.</summary>
public class DisableCamera : Component
{
    public SceneObject? CameraReference;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && CameraReference.Exists())
            CameraReference.Active = false;
    }
}
