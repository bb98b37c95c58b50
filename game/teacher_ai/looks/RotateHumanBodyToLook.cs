/// <summary>Turns a part of the teacher's body towards something, whatever else she is doing.</summary>
public class RotateHumanBodyToLook : Component
{
    public string bodyPartToRotate = "Chest";
    public SceneObject? target;
    public Vector3 offset;
    public Animator? anim;
    public SceneObject? part;

    protected override void OnEnabled()
    {
        anim = Get<Animator>();
        part = anim?.Bone(bodyPartToRotate);
    }

    protected override void OnLateFrame()
    {
        if (!part.Exists() || !target.Exists())
            return;
        part.LookAt(target.Position);
        part.Rotation *= Turn.Of(offset);
    }
}
