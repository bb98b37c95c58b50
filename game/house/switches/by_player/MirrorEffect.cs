/// <summary>A mirror that works only while somebody is in front of it.</summary>
public class MirrorEffect : Component
{
    [Required]
    public SceneObject camEye = null!;

    protected override void OnEnabled() => camEye.Active = false;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag is Constant.TAG.PLAYER or Constant.TAG.ENEMY)
            camEye.Active = true;
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag is Constant.TAG.PLAYER or Constant.TAG.ENEMY)
            camEye.Active = false;
    }
}
