/// <summary>Says how a thing sits on her.</summary>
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

/// <summary>Where on her body things can hang.</summary>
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
