using System.Numerics;

namespace Engine;

/// <summary>Puts an object on a bone of the figure above it. In a hand, things stand as they were modelled while the hand is held out as for a handshake.</summary>
public sealed class OnBone : Component
{
    public Bone Bone;

    /// <summary>Shift from the bone's usual place, in the rest pose.</summary>
    public Vector3 Offset;

    Quaternion placed = Quaternion.Identity,
        hold;

    internal bool IsLimp => leadsBone || Get<Body>() is { IsFree: true };

    internal bool CarriesSomething =>
        Object.ChildCount > 0 || leadsBone || Object.ComponentList.Count > 1 && Get<Body>() is not { IsFixed: true };

    bool isFree,
        leadsBone;

    /// <summary>A free body leads the bone from the step on after it was put where the bone is.</summary>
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

    /// <summary>Gives true if somebody turned the object since it was placed, and turns the bone alike.</summary>
    internal bool TurnBone(Joints joints)
    {
        if (MathF.Abs(Quaternion.Dot(placed, Object.LocalRotation)) > 0.9999999f)
            return false;
        // Told in the bone's own axes, so that it adds to what the bones above it were turned.
        var own = Quaternion.Inverse(placed) * Object.LocalRotation;
        var now = joints.TurnOf(Bone) * hold;
        joints.TurnWithCarried(Bone, now * own * Quaternion.Inverse(now));
        return true;
    }
}
