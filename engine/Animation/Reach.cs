using System.Numerics;

namespace Engine;

/// <summary>Leads a palm or a sole from where the pose has it to a point of the world, and back.</summary>
sealed class Reach(Bone limb)
{
    public Bone Limb => limb;

    SceneObject? goal;
    Vector3 beside,
        shift,
        shiftBefore;
    float began,
        seconds;

    public bool IsOver => goal == null && Time.Now >= began + seconds;

    /// <param name="to">Nothing gives the limb back to the pose.</param>
    /// <param name="at">In that object's own space.</param>
    public void Begin(SceneObject? to, Vector3 at, float within)
    {
        goal = to;
        beside = at;
        shiftBefore = shift;
        began = Time.Now;
        seconds = within;
    }

    /// <summary>Changes the pose by what the limb still misses.</summary>
    public void Add(Span<float> pose, Biped skeleton, Joints joints, SceneObject body)
    {
        var from = skeleton.Touch(limb, joints);
        var missing = goal.Exists() ? body.ToLocalPoint(goal.ToWorldPoint(beside)) - from : default;
        var share = seconds > 0 ? Math.Clamp((Time.Now - began) / seconds, 0, 1) : 1;
        shift = Vector3.Lerp(shiftBefore, missing, Eases.At(Ease.InOutSine, share));
        // A hand turns with its forearm, so the first try leaves the palm a little beside the point.
        for (var tries = 0; tries < 2; tries++)
        {
            skeleton.Shift(limb, from + shift - skeleton.Touch(limb, joints), pose, joints);
            skeleton.Solve(pose, joints);
        }
    }
}
