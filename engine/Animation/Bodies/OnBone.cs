using System.Numerics;

namespace Engine;

/// <summary>Puts an object on a bone of the figure above it. When a hand is held out as for a
/// handshake, the thing in it is upright, as it was modelled.</summary>
public sealed class OnBone : Component
{
    public Bone Bone;

    /// <summary>How far the object is from its usual place on the bone, measured in the rest pose.</summary>
    public Vector3 Offset;

    Quaternion placed = Quaternion.Identity,
        hold;

    internal bool IsLimp => leadsBone || Get<Body>() is { IsFree: true };

    internal bool CarriesSomething =>
        Object.ChildCount > 0 || leadsBone || Object.ComponentList.Count > 1 && Get<Body>() is not { IsFixed: true };

    bool isFree,
        leadsBone;

    /// <summary>
    /// If this object has a physics body that moves freely, the bone follows that body.
    /// In the first such step, the body is still put where the bone is.
    /// </summary>
    internal bool LeadBone(Skeleton skeleton, Joints joints)
    {
        var wasFree = isFree;
        isFree = Get<Body>() is { IsFree: true };
        leadsBone = isFree && wasFree;
        if (!leadsBone)
            return false;

        (var place, hold) = skeleton.Hold(Bone);
        var turn = Object.LocalRotation * Quaternion.Inverse(hold);
        joints.PutWithCarried(Bone, Object.LocalPosition - Vector3.Transform(place + Offset - skeleton.Rest[(int)Bone], turn), turn);
        placed = Object.LocalRotation;
        return true;
    }

    internal void Follow(Skeleton skeleton, Joints joints)
    {
        if (leadsBone)
            return;
        (var place, hold) = skeleton.Hold(Bone);
        Object.LocalPosition = joints.OnSkin(Bone, place + Offset);
        Object.LocalRotation = Quaternion.Normalize(joints.TurnOf(Bone) * hold);
        placed = Object.LocalRotation;
    }

    /// <summary>
    /// If the object has been turned since it was placed on the bone, turns the bone the same way. Otherwise returns false.
    /// </summary>
    internal bool TurnBone(Joints joints)
    {
        if (MathF.Abs(Quaternion.Dot(placed, Object.LocalRotation)) > 0.9999999f)
            return false;
        // The turn is in the bone's own axes, so that it adds to the turns of the bones above.
        var own = Quaternion.Inverse(placed) * Object.LocalRotation;
        var now = joints.TurnOf(Bone) * hold;
        joints.TurnWithCarried(Bone, now * own * Quaternion.Inverse(now));
        return true;
    }
}
