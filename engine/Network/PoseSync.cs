using System.Numerics;

namespace Engine;

/// <summary>Moves another player's object as he moves it, with a short delay that hides late and lost packets.</summary>
/// <remarks>While this is switched off on a copy, the copy stays where it is.</remarks>
public sealed class PoseSync : Component
{
    internal readonly record struct Sample(float Time, Vector3 Position, float Yaw);

    const int SentEvery = 2,
        Kept = 64;

    /// How many seconds a copy stays behind the newest pose, so that three poses in a row can be lost without a hitch.
    const float Behind = 0.25f;

    /// In seconds. A copy that is further behind, for example after the window
    /// was minimised, jumps ahead, because catching up would take too long.
    const float TooFarBehind = 2;

    /// In metres per second. Nobody runs that fast, so anybody who moves faster must have been teleported.
    const float Leap = 20;

    readonly List<Sample> samples = new(Kept);
    NetworkView view = null!;
    float shown;

    protected internal override void OnWake() => view = Get<NetworkView>()!;

    protected internal override void OnFrame()
    {
        if (!view.IsMine)
            Follow();
    }

    protected internal override void OnLateFrame()
    {
        if (view is { IsMine: true, Owner: > 0 } && Time.Step % SentEvery == 0)
            Network.SendPose(view, new(Time.RealNow, Position, Turn.PitchYaw(Object.Forward).Yaw));
    }

    internal void Arrive(Sample sample)
    {
        if (samples.Count > 0 && sample.Time <= samples[^1].Time)
            return;
        if (samples.Count == Kept)
            samples.RemoveAt(0);
        samples.Add(sample);
    }

    void Follow()
    {
        if (samples.Count == 0)
            return;
        var newest = samples[^1].Time;
        var lag = newest - shown;
        // The other player's clock and ours never quite agree, so ours runs a little faster or slower.
        // Until a newer pose arrives, his figure stands still here instead of guessing where he goes.
        shown =
            lag > TooFarBehind
                ? newest - Behind
                : MathF.Min(newest, shown + Time.RealDelta * Math.Clamp(1 + (lag - Behind) * 2, 0.5f, 1.4f));
        while (samples.Count > 1 && samples[1].Time <= shown)
            samples.RemoveAt(0);

        var from = samples[0];
        var to = samples.Count > 1 ? samples[1] : from;
        var seconds = to.Time - from.Time;
        var share =
            seconds <= 0 || Vector3.Distance(from.Position, to.Position) > Leap * seconds
                ? 0
                : Math.Clamp((shown - from.Time) / seconds, 0, 1);
        Position = Vector3.Lerp(from.Position, to.Position, share);
        Rotation = Turn.Yaw(from.Yaw + Turn.Signed(to.Yaw - from.Yaw) * share);
    }
}
