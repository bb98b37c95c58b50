/// <summary>How a thing is attached to her body.</summary>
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

/// <summary>The parts of her body that things can be attached to.</summary>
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
