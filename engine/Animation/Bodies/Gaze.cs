using System.Numerics;

namespace Engine;

/// <summary>
/// Turns the eyes towards what somebody is watching.
/// The head helps where the eyes can't reach, and gives up on things behind the back.
/// </summary>
sealed class Gaze
{
    const float EyesAside = 34,
        EyesUp = 32,
        Farthest = 110,
        Seconds = 0.25f;

    float share,
        twist;

    /// <param name="target">Direction from the head, in the body's own axes.</param>
    public void Add(Span<float> pose, Vector3? target, bool overShoulder, float seconds)
    {
        float aside = 0,
            down = 0;
        if (target is { } to)
        {
            aside = MathF.Atan2(to.X, to.Z) * 180 / MathF.PI;
            down = -MathF.Atan2(to.Y, new Vector2(to.X, to.Z).Length()) * 180 / MathF.PI;
        }
        // If the target is straight behind, the figure keeps looking over the same shoulder.
        if (MathF.Abs(aside) > Farthest && aside * twist < 0)
            aside += 360 * MathF.Sign(twist);
        twist = float.Lerp(twist, overShoulder ? aside : 0, MathF.Min(1, 2 * seconds / Seconds));
        // Somebody who is sitting or lying can only turn the trunk.
        var onFeet = Math.Clamp(1 + pose[Channels.Hip + 1] * 2.5f - pose[Channels.Air], 0, 1);
        var whole = twist * 0.55f * onFeet;
        pose[Channels.Turn] += whole;
        pose[Channels.Spine + 1] += (twist - whole) * 0.3f;
        pose[Channels.Chest + 1] += (twist - whole) * 0.3f;
        aside -= whole;

        var watches = target != null && (overShoulder || MathF.Abs(aside) < Farthest);
        share = Math.Clamp(share + (watches ? seconds : -seconds) / Seconds, 0, 1);
        if (share == 0)
            return;

        // Subtracts how far the pose already turns the head.
        foreach (var bend in turns)
        {
            down -= pose[bend];
            aside -= pose[bend + 1];
        }
        float headAside = Math.Clamp(aside * 0.7f, -50, 50),
            headDown = Math.Clamp(down * 0.6f, -30, 30);
        if (!watches)
        {
            headAside = 0;
            headDown = 0;
            aside = 0;
            down = 0;
        }
        pose[Channels.Neck + 1] += headAside * 0.4f * share;
        pose[Channels.Head + 1] += headAside * 0.6f * share;
        pose[Channels.Head] += headDown * share;
        Lead(ref pose[Channels.Gaze], (aside - headAside) / EyesAside);
        Lead(ref pose[Channels.Gaze + 1], (headDown - down) / EyesUp);
    }

    static readonly int[] turns = [Channels.Pelvis, Channels.Spine, Channels.Chest, Channels.Neck, Channels.Head];

    void Lead(ref float gaze, float to) => gaze += (Math.Clamp(to, -1, 1) - gaze) * share;
}
