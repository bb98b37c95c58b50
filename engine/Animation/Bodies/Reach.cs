using System.Numerics;

namespace Engine;

/// <summary>Leads a palm, a sole or a paw from its place in the pose to a point in the world, and back.</summary>
sealed class Reach(Bone limb)
{
    public Bone Limb => limb;

    SceneObject? goal;
    Vector3 beside,
        shift,
        shiftBefore;
    float began,
        seconds,
        strength;
    bool turns;

    public bool IsOver => goal == null && Time.Now >= began + seconds;

    /// <param name="to">Null gives the limb back to the pose.</param>
    /// <param name="at">The point, in that object's own space.</param>
    /// <param name="share">How far the limb goes from its place in the pose (0) to the point (1).</param>
    /// <param name="isTurned">True if the limb is also turned like that object.</param>
    public void Begin(SceneObject? to, Vector3 at, float within, float share = 1, bool isTurned = false)
    {
        goal = to;
        beside = at;
        shiftBefore = shift;
        began = Time.Now;
        seconds = within;
        strength = share;
        turns = isTurned;
    }

    float Progress => Eases.At(Ease.InOutSine, seconds > 0 ? Math.Clamp((Time.Now - began) / seconds, 0, 1) : 1);

    /// <summary>Changes the pose so that the limb gets as close to its goal as it should be by now.</summary>
    public void Add(Span<float> pose, Skeleton skeleton, Joints joints, SceneObject body)
    {
        var from = skeleton.Touch(limb, joints);
        var missing = goal.Exists() ? (body.ToLocalPoint(goal.ToWorldPoint(beside)) - from) * strength : default;
        shift = Vector3.Lerp(shiftBefore, missing, Progress);
        // A hand turns with its forearm, so the first try leaves the palm a little off the point.
        for (var tries = 0; tries < 2; tries++)
        {
            Turn(skeleton, joints, body);
            skeleton.Shift(limb, from + shift - skeleton.Touch(limb, joints), pose, joints);
            skeleton.Solve(pose, joints);
        }
    }

    /// <summary>
    /// Turns the limb about the wrist or ankle. A pose can't store this turn,
    /// so it is applied after the pose has been solved for the last time.
    /// </summary>
    public void Turn(Skeleton skeleton, Joints joints, SceneObject body)
    {
        if (!turns || !goal.Exists())
            return;
        var wanted = Quaternion.Inverse(body.Rotation) * goal.Rotation;
        var lacking = wanted * Quaternion.Inverse(joints.TurnOf(limb) * skeleton.Hold(limb).Turn);
        joints.TurnWithCarried(limb, Quaternion.Slerp(Quaternion.Identity, lacking, strength * Progress));
    }
}
