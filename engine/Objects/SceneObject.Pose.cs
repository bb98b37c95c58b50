using System.Numerics;

namespace Engine;

/// Where an object is: x east, y up, z north; yaw 0 looks north, 90 looks east; a positive pitch looks down.
public sealed partial class SceneObject
{
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool worldIsStale = true;

    /// <summary>
    /// Grows whenever the object or a parent moves. Anything that was computed from the pose is out of date once this number has changed.
    /// </summary>
    public int PoseVersion { get; private set; }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            RememberPose();
            localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value)
                return;
            RememberPose();
            localRotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            RememberPose();
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>Pitch, yaw and roll in degrees. When read, each is in [0, 360).</summary>
    public Vector3 LocalAngles
    {
        get => Turn.Angles(localRotation);
        set => LocalRotation = Turn.Of(value);
    }

    public Vector3 Angles
    {
        get => Turn.Angles(Rotation);
        set => Rotation = Turn.Of(value);
    }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (worldIsStale)
            {
                toWorld = LocalMatrix(localPosition, localRotation, localScale);
                if (Parent != null)
                    toWorld *= Parent.ToWorld;
                worldIsStale = false;
            }
            return toWorld;
        }
    }

    public Vector3 Position
    {
        get => Parent == null ? localPosition : ToWorld.Translation;
        set
        {
            if (Parent == null)
            {
                LocalPosition = value;
                return;
            }
            Matrix4x4.Invert(Parent.ToWorld, out var toParent);
            LocalPosition = Vector3.Transform(value, toParent);
        }
    }

    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>The scale in the world. It is exact unless a turned object is below an unevenly scaled one.</summary>
    public Vector3 WorldScale => Parent == null ? localScale : localScale * Parent.WorldScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 ToLocalPoint(Vector3 world)
    {
        Matrix4x4.Invert(ToWorld, out var toLocal);
        return Vector3.Transform(world, toLocal);
    }

    public void LookAt(Vector3 point)
    {
        if (Vector3.DistanceSquared(point, Position) > 1e-10f)
            Rotation = Turn.Towards(point - Position);
    }

    public void MoveTo(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    // -- blending between two game steps

    Vector3 earlierPosition;
    Quaternion earlierRotation;
    Vector3 earlierScale;
    int movedInStep = -1;

    /// <summary>True if this object itself moved in the last finished game step.</summary>
    public bool MovedLately => movedInStep == Time.Step;

    /// <summary>
    /// The pose to draw, <paramref name="share"/> of the way from the previous step to the latest. Jumps aren't blended.
    /// </summary>
    public Matrix4x4 DrawnPose(float share)
    {
        if (!AnyMovedLately())
            return ToWorld;
        var own = DrawnLocalPose(share);
        return Parent == null ? own : own * Parent.DrawnPose(share);
    }

    /// <summary>Returns the pose to draw, in the parent's space.</summary>
    internal Matrix4x4 DrawnLocalPose(float share) =>
        LookPad.TurnedAhead == this
            ? LocalMatrix(
                localPosition,
                Quaternion.Inverse(Parent?.Rotation ?? Quaternion.Identity) * LookPad.TurnAhead(Rotation),
                localScale
            )
        : MovedLately && !IsJump()
            ? LocalMatrix(
                Vector3.Lerp(earlierPosition, localPosition, share),
                Quaternion.Slerp(earlierRotation, localRotation, share),
                Vector3.Lerp(earlierScale, localScale, share)
            )
        : LocalMatrix(localPosition, localRotation, localScale);

    /// <summary>Moves the object without showing it on its way there.</summary>
    internal void Jump(Vector3 position)
    {
        earlierPosition = localPosition = position;
        MarkMoved();
    }

    bool AnyMovedLately()
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.MovedLately || at == LookPad.TurnedAhead)
                return true;
        return false;
    }

    bool IsJump() =>
        Vector3.DistanceSquared(earlierPosition, localPosition) > BlendLimit * BlendLimit
        || MathF.Abs(Quaternion.Dot(earlierRotation, localRotation)) < 0.9239f; // the cosine of half of 45 degrees

    /// <summary>
    /// How far the object can move in one step before that counts as a jump,
    /// which isn't blended: a metre for things in the world, more for widgets.
    /// </summary>
    public float BlendLimit { get; set; } = 1;

    void RememberPose()
    {
        if (!IsAlive || movedInStep == Time.Step)
            return;
        movedInStep = Time.Step;
        earlierPosition = localPosition;
        earlierRotation = localRotation;
        earlierScale = localScale;
    }

    /// <summary>True if the object has colliders that need to be told when it next moves.</summary>
    internal bool TellsColliders { get; set; }

    void MarkMoved()
    {
        worldIsStale = true;
        PoseVersion++;
        if (TellsColliders)
            Colliders.HasMoved(this);
        foreach (var child in children)
            child.MarkMoved();
    }

    static Matrix4x4 LocalMatrix(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var matrix = Matrix4x4.CreateFromQuaternion(rotation);
        if (scale != Vector3.One)
        {
            matrix.M11 *= scale.X;
            matrix.M12 *= scale.X;
            matrix.M13 *= scale.X;
            matrix.M21 *= scale.Y;
            matrix.M22 *= scale.Y;
            matrix.M23 *= scale.Y;
            matrix.M31 *= scale.Z;
            matrix.M32 *= scale.Z;
            matrix.M33 *= scale.Z;
        }
        matrix.Translation = position;
        return matrix;
    }

    internal void CopyPoseFrom(SceneObject other)
    {
        localPosition = other.localPosition;
        localRotation = other.localRotation;
        localScale = other.localScale;
        BlendLimit = other.BlendLimit;
        worldIsStale = true;
    }
}
