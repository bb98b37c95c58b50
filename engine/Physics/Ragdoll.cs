using System.Numerics;

namespace Engine;

/// <summary>Gives a figure the bodies and joints with which it can go limp and be thrown about.</summary>
/// <remarks>
/// The bodies start fixed and with their colliders off, and follow the animation. To let the figure
/// fall, free the bodies and switch their colliders on. To give it back to its animator, fix them again.
/// </remarks>
public static class Ragdoll
{
    /// <param name="Width">Metres of width for each metre of length.</param>
    /// <param name="Share">The part's fraction of the whole mass, from 0 to 1.</param>
    /// <param name="Leans">How many degrees the part can lean in any direction; 0 for a part that bends only forward or back.</param>
    sealed record Part(Bone Bone, Bone End, Bone? Holder, float Width, float Share, float Leans = 0);

    static readonly Part[] parts =
    [
        new(Bone.Hips, Bone.Spine, null, 1.3f, 0.22f),
        new(Bone.Spine, Bone.Neck, Bone.Hips, 0.6f, 0.28f, 35),
        new(Bone.Head, Bone.Hair, Bone.Spine, 0.9f, 0.1f, 40),
        .. Both(Bone.LeftArm, Bone.LeftForearm, Bone.Spine, 0.3f, 0.04f, 85),
        .. Both(Bone.LeftForearm, Bone.LeftHand, Bone.LeftArm, 0.3f, 0.04f),
        .. Both(Bone.LeftThigh, Bone.LeftShin, Bone.Hips, 0.35f, 0.07f, 60),
        .. Both(Bone.LeftShin, Bone.LeftFoot, Bone.LeftThigh, 0.3f, 0.05f),
    ];

    static Part[] Both(Bone bone, Bone end, Bone holder, float width, float share, float leans = 0)
    {
        var side = holder >= Bone.LeftShoulder ? 1 : 0;
        return [new(bone, end, holder, width, share, leans), new(bone + 1, end + 1, holder + side, width, share, leans)];
    }

    /// <summary>Adds the parts to the figure's object. Returns their bodies, the hips first.</summary>
    public static List<Body> Give(SceneObject figure, Skeleton skeleton, float mass)
    {
        var bodies = new Dictionary<Bone, Body>();
        foreach (var part in parts)
        {
            var limb = figure.Child(part.Bone.ToString()) ?? new SceneObject(part.Bone.ToString());
            if (limb.Get<OnBone>() == null)
                limb.Add(new OnBone { Bone = part.Bone });
            if (limb.Parent == null)
                limb.SetParent(figure, keepWorldPose: false);
            limb.LocalPosition = skeleton.Rest[(int)part.Bone];

            var way = skeleton.Rest[(int)part.End] - skeleton.Rest[(int)part.Bone];
            var length = way.Length();
            limb.Add(
                new CapsuleCollider
                {
                    Center = way / 2,
                    Axis = way / length,
                    Radius = length * part.Width / 2,
                    Height = length * (1 + part.Width / 2),
                    Enabled = false,
                }
            );
            bodies[part.Bone] = limb.Add(
                new Body
                {
                    IsFixed = true,
                    Mass = mass * part.Share,
                    SpinDrag = 1,
                    TopSpeed = 15,
                }
            );
            if (part.Holder is not { } holder)
                continue;
            limb.Add<Joint>(joint =>
            {
                joint.To = bodies[holder];
                joint.Rest = Quaternion.Identity;
                joint.Axis = way / length;
                joint.Least = -30;
                joint.Most = part.Leans;
                if (part.Leans > 0)
                    return;

                // Knees bend back, elbows forward.
                var isKnee = part.End is Bone.LeftFoot or Bone.RightFoot;
                joint.IsHinge = true;
                joint.Axis = isKnee ? Vector3.UnitX : Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
                joint.Least = 0;
                joint.Most = 130;
            });
        }
        if (figure.Get<Limpness>() == null)
            figure.Add<Limpness>();
        return [.. bodies.Values];
    }
}
