/// <summary>Says where and how a thing is attached to the teacher's body.</summary>
public class EnemyHandObject : Component
{
    public CustomBodyParts bodyPartToAttachWith;
    public Vector3 localPosition,
        localEulerAngles,
        localScale = Vector3.One;

    public void Initialize()
    {
        Object.LocalPosition = localPosition;
        Object.LocalAngles = localEulerAngles;
        Object.LocalScale = localScale;
    }
}

/// <summary>The parts of the teacher's body that things can be attached to.</summary>
public enum CustomBodyParts
{
    LeftHand,
    RightHand,
    Face,
    Head,
    FootRight,
    FootLeft,
    Torso,
    Spine,
    SpineMiddle,
}
