using static InLevel;

namespace Gloomhall_5;

/// <summary>An item that is put down at once, facing the way the player is looking.</summary>
public class FixedPointItem : ItemCollection
{
    /// <summary>How far the item leans, in degrees.</summary>
    public float extraRotationTAdd = 8;

    public Vector3 defaultEulerAngle = new(-90, 0, 0);

    /// <summary>If true, putting the item down shows and hides the same objects as using it.</summary>
    public bool useOnInteractionOnPlacement;

    public bool addExtraRotation = true;

    public override void ApplyObjectOnPoint(Vector3 point, float time, Vector3 eulerAngles, bool FollowRotation)
    {
        Tween.Stop(Object, TweenKind.Move);
        Position = point;
        if (addExtraRotation)
        {
            var yaw = UtilityMethods.ClampedEulerAngles(Hub.playerCam?.Angles ?? default).Y;
            Rotation = Turn.Of(defaultEulerAngle with { Y = yaw }) * Turn.Of(extraRotationTAdd, 0);
            Object.LocalScale = Vector3.One;
            RigidbodyHandlingForPlacement();
        }
        else if (FollowRotation)
            Object.Angles = eulerAngles;

        if (!useOnInteractionOnPlacement)
            return;
        ManipulateActivationObjects();
        ManipulateDeActivationObjects();
    }

    public virtual void RigidbodyHandlingForPlacement()
    {
        Run(Toggle_Kinmatic(false, 0));
        Run(Toggle_Kinmatic(true, rigidBodyDeactivationTime));
    }
}
